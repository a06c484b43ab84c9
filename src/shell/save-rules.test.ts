// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { save } from './logbook';
import { LARGEST_LOGBOOK } from './record';
import { render } from './render';
import { change, setModules, take, takeDiary, toggleFavorite } from './save-rules';
import { shell, startState } from './state';
import { pauseModuleTraining } from './training';

vi.mock('./logbook', () => ({ save: vi.fn() }));
vi.mock('./render', () => ({ render: vi.fn() }));
vi.mock('./training', () => ({ pauseModuleTraining: vi.fn() }));

beforeEach(() => {
  vi.clearAllMocks();
  Object.assign(shell, startState(), { user: { id: 'ada', email: 'ada@example.nl' } });
});

/** A valid logbook of exactly so many bytes. */
function logbookOf(bytes: number): Logbook {
  const logbook = TrainingCore.fresh();
  const run = (notes: string) => ({
    id: crypto.randomUUID(),
    date: '2026-08-01',
    minutes: 20,
    notes,
    symptoms: false,
  });
  const size = () => Buffer.byteLength(JSON.stringify(logbook));
  // Characters are not what is counted: these take one to four bytes.
  const full = run('eé€🏃'.repeat(400));
  const count = Math.floor((bytes - size()) / (Buffer.byteLength(JSON.stringify(full)) + 1)) - 1;
  for (let index = 0; index < count; index++)
    logbook.runs.push({ ...full, id: crypto.randomUUID() });
  while (bytes - size() > 1900) logbook.runs.push(run('e'.repeat(1000)));
  const last = run('');
  logbook.runs.push(last);
  last.notes = 'e'.repeat(bytes - size());
  expect(size()).toBe(bytes);
  return logbook;
}

describe('a next logbook', () => {
  it('is taken up to the size that the cloud accepts and not one byte more', () => {
    const largest = logbookOf(LARGEST_LOGBOOK);
    take('PelaCoach', largest);
    expect(shell.state).toBe(largest);
    expect(save).toHaveBeenCalledOnce();
    expect(() => take('PelaAgenda', logbookOf(LARGEST_LOGBOOK + 1))).toThrow(
      'Je logboek nadert de opslaglimiet.',
    );
    expect(shell.state).toBe(largest);
    expect(save).toHaveBeenCalledOnce();
  });

  const trouble = 'Los eerst het opslag- of synchronisatieprobleem op.';
  it.each([
    ['TavoDevMode', { user: undefined }, trouble],
    ['TavoRecipeReplacements', { busy: true }, 'Wacht tot je account klaar is met synchroniseren.'],
    ['TavoInjuries', { conflict: true }, trouble],
    ['TavoBodyProgress', { corrupt: true }, trouble],
    ['TavoLife', { conflict: true }, 'Los eerst het synchronisatieprobleem op.'],
  ] as const)('%s is refused during %o', (module, state, message) => {
    Object.assign(shell, state);
    const before = shell.state;
    expect(() => take(module, TrainingCore.fresh())).toThrow(message);
    expect(shell.state).toBe(before);
    expect(save).not.toHaveBeenCalled();
  });

  it('is not taken when it is invalid, nor is a change that makes it so', () => {
    const before = structuredClone(shell.state);
    const bad = { ...TrainingCore.fresh(), weights: [{ date: '2026-02-31', kg: 70 }] };
    expect(() => take('PelaProgressUI', bad)).toThrow();
    expect(() =>
      change('TavoWeightRoute', (copy) => void copy.weights.push({ date: 'never', kg: 70 })),
    ).toThrow();
    expect(shell.state).toEqual(before);
    expect(save).not.toHaveBeenCalled();
  });

  it('keeps what was trained while an injury was being entered', () => {
    const draft = TrainingCore.draft('A', shell.state);
    shell.state.drafts.A = { ...draft, pausedSeconds: 90 };
    const next = structuredClone(shell.state);
    next.drafts.A!.pausedSeconds = 10;
    next.drafts.B = { ...TrainingCore.draft('B', shell.state), pausedSeconds: 5 };
    take('TavoInjuries', next);
    expect(pauseModuleTraining).toHaveBeenCalledOnce();
    expect(shell.state.drafts.A?.pausedSeconds).toBe(90);
    expect(shell.state.drafts.B?.pausedSeconds).toBe(5);
  });
});

describe('single choices', () => {
  it('do nothing while signed out, and the diary says so', () => {
    shell.user = undefined;
    toggleFavorite('soep');
    expect(shell.state.recipeFavorites).toEqual([]);
    change('TavoCooking', (copy) => void copy.recipeFavorites.push('soep'));
    expect(shell.state.recipeFavorites).toEqual([]);
    expect(() => takeDiary(shell.state.tracker)).toThrow('Log eerst in.');
    expect(save).not.toHaveBeenCalled();
  });

  it('add a favourite at the end and take it away again', () => {
    for (const recipe of ['soep', 'salade', 'soep', 'soep']) toggleFavorite(recipe);
    expect(shell.state.recipeFavorites).toEqual(['salade', 'soep']);
  });

  it('pause training when it is switched off', () => {
    const preferences = {
      version: 1,
      status: 'configured',
      enabled: ['diary'],
      legacyNoticeDismissed: true,
    } as const;
    setModules({ ...preferences, enabled: ['diary', 'training'] });
    expect(pauseModuleTraining).not.toHaveBeenCalled();
    setModules({ ...preferences, enabled: ['diary'] });
    expect(pauseModuleTraining).toHaveBeenCalledOnce();
    expect(render).toHaveBeenCalledTimes(2);
  });
});
