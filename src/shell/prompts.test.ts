// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { maybeWelcome } from '../home/welcome';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { TavoModulesUI } from '../modules';
import { TavoModules } from '../modules/registry';
import { PelaCoachCore } from '../training/plan/coach-core';
import { provideApp } from './app';
import { hasSeen, markSeen } from './introductions';
import { remind } from './prompts';
import { furnish } from './room-calls';
import { shell, startState } from './state';

vi.mock('./logbook', () => ({ save: vi.fn() }));
vi.mock('./render', () => ({ render: vi.fn() }));
vi.spyOn(TavoModulesUI, 'maybe').mockReturnValue(false);

const isOpen = (id: string) => document.querySelector(`#${id}[open]`) !== null;
const press = (selector: string) => document.querySelector<HTMLElement>(selector)!.click();
let account = 0;

/** Another account each time: what was seen is remembered for as long as the page lives. */
function signIn(more: Partial<Logbook> = {}): void {
  const id = `account-${++account}`;
  const state = {
    ...TrainingCore.fresh(),
    modulePreferences: TavoModules.preferences(['recipes', 'training']),
    ...more,
  };
  Object.assign(shell, startState(), { user: { id, email: `${id}@example.nl` }, state });
}

beforeEach(() => {
  for (const dialog of document.querySelectorAll('dialog')) dialog.close();
  localStorage.clear();
  vi.clearAllMocks();
  TavoModules.configure(
    () => shell.state,
    () => false,
  );
  provideApp();
  furnish([]);
});

describe('a quiet moment', () => {
  const asked = vi.fn(() => true);
  beforeEach(() => furnish([{ prompts: { tour: asked } }, { prompts: { welcome: () => false } }]));

  it('asks the first thing that opens', () => {
    const later = vi.fn(() => true);
    furnish([{ prompts: { route: later } }, { prompts: { tour: asked } }]);
    signIn();
    remind();
    expect(asked).toHaveBeenCalledOnce();
    expect(later).not.toHaveBeenCalled();
  });

  it.each([
    ['with no condition', { medical: 'false' }, false, 0],
    ['with a condition', { medical: 'true' }, false, 1],
    ['again, of who wanted no goal before', { medical: 'false' }, true, 0],
    ['of a mother who wants no goal', { breastfeeding: 'exclusive' }, true, 1],
  ])('after calories were asked about, %s', (_, answers, goalSetupDone, times) => {
    signIn({
      modulePreferences: TavoModules.preferences(['diary']),
      onboarding: { version: 1, nutrition: { answers, step: 0 } },
      tracker: { ...TrainingCore.fresh().tracker, goalSetupDone },
    });
    remind();
    expect(asked).toHaveBeenCalledTimes(times);
  });

  it.each([
    ['unfinished questions', () => signIn({ onboarding: { version: 1, training: {} } as never })],
    [
      'questions that a room keeps itself',
      () => furnish([{ prompts: { tour: asked }, halfway: () => true }]),
    ],
    ['a workout', () => furnish([{ prompts: { tour: asked }, training: () => true }])],
    ['another dialog', () => document.body.append(openDialog())],
    ['the choice of modules', choosing],
  ])('has to wait for %s', (_, prepare) => {
    signIn();
    prepare();
    remind();
    expect(asked).not.toHaveBeenCalled();
    document.querySelector('#other')?.remove();
  });
});

describe('an introduction', () => {
  it('is seen once, on every device', () => {
    signIn();
    expect(hasSeen('tour')).toBe(false);
    markSeen('tour');
    expect(shell.state.intro).toEqual({ tour: 'v2' });
    delete shell.state.intro;
    expect(hasSeen('tour')).toBe(true);
  });

  it.each([
    [1, false],
    [2, true],
  ])('after %i weigh-ins is no longer needed: %s', (count, seen) => {
    signIn({
      weights: Array.from({ length: count }, (_, day) => ({ date: `2026-09-0${day + 1}`, kg: 70 })),
    });
    expect(hasSeen('tour')).toBe(seen);
    expect(shell.state.intro).toEqual(seen ? { tour: 'v2' } : undefined);
  });
});

function openDialog(): HTMLElement {
  const dialog = document.createElement('dialog');
  dialog.id = 'other';
  dialog.open = true;
  return dialog;
}

const choosing = () => vi.mocked(TavoModulesUI.maybe).mockReturnValueOnce(true);

describe('the welcome', () => {
  const intake = PelaCoachCore.defaults();
  const coaching = PelaCoachCore.generate(intake, '2026-09-01');

  it('greets somebody with a new plan on a phone, once', () => {
    signIn({ coaching });
    window.innerWidth = 390;
    maybeWelcome();
    expect(isOpen('welcome-screen')).toBe(true);
    press('#welcome-screen [data-dialog-leave]');
    expect(shell.state.intro).toEqual({ welcome: true });
    maybeWelcome();
    expect(isOpen('welcome-screen')).toBe(false);
  });

  it.each([
    ['without a plan', {}, 390],
    ['on a wide screen', { coaching }, 1280],
    ['who was welcomed on another device', { coaching, intro: { welcome: true } }, 390],
  ])('leaves somebody alone %s', (_, logbook, width) => {
    signIn(logbook);
    window.innerWidth = width;
    maybeWelcome();
    expect(isOpen('welcome-screen')).toBe(false);
  });

  it('remembers on this device only while the logbook is in trouble', () => {
    signIn({ coaching });
    shell.conflict = true;
    window.innerWidth = 390;
    maybeWelcome();
    press('#welcome-screen [data-dialog-leave]');
    expect(shell.state.intro).toBeUndefined();
    expect(localStorage.getItem(`pelaro-welcome-v1-${shell.user!.id}`)).toBe('seen');
  });
});
