// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { showAppIntro } from '../home/app-intro';
import { maybeWelcome } from '../home/welcome';
import { html } from '../kit/markup';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { TavoModulesUI } from '../modules';
import { TavoModules } from '../modules/registry';
import { features } from './features';
import { save } from './logbook';
import { remind } from './prompts';
import { shell, startState } from './state';

vi.mock('./logbook', () => ({ save: vi.fn() }));
vi.mock('./views', () => ({ switchView: vi.fn(), isView: () => true }));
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
  features.tour = {
    overview: (pages) =>
      html`<h2 id="app-intro-title" tabindex="-1">${pages.length}</h2><button data-intro-details></button>`,
    page: ({ id }) =>
      html`<h2 id="app-intro-title" tabindex="-1">${id}</h2><button data-intro-next></button><button data-intro-back></button><button data-intro-finish></button>`,
  };
});

describe('the tour', () => {
  const title = () => document.querySelector('#app-intro-title')?.textContent;

  it('goes past the modules that are on, and is remembered everywhere', () => {
    signIn();
    remind();
    expect(title()).toBe('2');
    press('[data-intro-details]');
    expect(title()).toBe('recipes');
    press('[data-intro-next]');
    press('[data-intro-next]');
    expect(title()).toBe('training');
    press('[data-intro-back]');
    expect(title()).toBe('recipes');
    press('[data-intro-finish]');
    expect(isOpen('app-intro')).toBe(false);
    expect(shell.state.intro).toEqual({ tour: 'v2' });

    delete shell.state.intro;
    remind();
    expect(isOpen('app-intro')).toBe(false);
    showAppIntro();
    expect(isOpen('app-intro')).toBe(true);
  });

  it('is not for somebody with a history, and the other devices hear so', () => {
    signIn({ weights: [1, 2].map((day) => ({ date: `2026-09-0${day}`, kg: 70 })) });
    remind();
    expect(isOpen('app-intro')).toBe(false);
    expect(shell.state.intro).toEqual({ tour: 'v2' });
    expect(save).toHaveBeenCalledOnce();
  });

  it.each([
    ['unfinished questions', () => signIn({ onboarding: { version: 1, training: {} } as never })],
    ['another dialog', () => document.body.append(openDialog())],
    ['the choice of modules', choosing],
  ])('waits for %s', (_, prepare) => {
    signIn();
    prepare();
    remind();
    expect(isOpen('app-intro')).toBe(false);
    document.querySelector('#other')?.remove();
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
  const coaching = {} as Logbook['coaching'];

  it('greets somebody with a new plan on a phone, once', () => {
    signIn({ coaching });
    window.innerWidth = 390;
    maybeWelcome();
    expect(isOpen('welcome-screen')).toBe(true);
    press('[data-welcome]');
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
    press('[data-welcome]');
    expect(shell.state.intro).toBeUndefined();
    expect(localStorage.getItem(`pelaro-welcome-v1-${shell.user!.id}`)).toBe('seen');
  });
});
