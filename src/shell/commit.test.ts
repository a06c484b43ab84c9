// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LARGEST_IMPORT } from '../device/download';
import { settle } from '../ground/settled';
import { notify } from '../kit/dom';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';
import type { Logbook } from '../logbook/types';
import type { Terms } from '../modules/app';
import { replaceLogbook } from './backup';
import { commit, keepWaiting, refusalEvents } from './commit';
import { save } from './logbook';
import { LARGEST_LOGBOOK, writeLogbook } from './record';
import { render } from './render';
import { furnish } from './room-calls';
import { shell, startState } from './state';

vi.mock('./logbook', () => ({ save: vi.fn() }));
vi.mock('./render', () => ({ render: vi.fn() }));
vi.mock('../kit/dom', async (original) => ({
  ...(await original<typeof import('../kit/dom')>()),
  notify: vi.fn(),
}));

beforeEach(() => {
  vi.clearAllMocks();
  furnish([]);
  Object.assign(shell, startState(), { user: { id: 'ada', email: 'ada@example.nl' } });
});

/** A valid logbook of exactly so many bytes. Characters are not what is counted: these take one to four. */
function logbookOf(bytes: number, letters = 'eé€🏃'): Logbook {
  const logbook = TrainingCore.fresh();
  const run = (notes: string) => ({
    id: crypto.randomUUID(),
    date: '2026-08-01',
    minutes: 20,
    notes,
    symptoms: false,
  });
  const size = () => Buffer.byteLength(JSON.stringify(logbook));
  const full = run(letters.repeat(400));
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

const untouched = (before: Logbook): void => {
  expect(shell.state).toBe(before);
  expect(save).not.toHaveBeenCalled();
  expect(render).not.toHaveBeenCalled();
};

it('is told when it is refused and nobody else tells it', () => {
  shell.conflict = true;
  const thrownBy = (act: () => void) => {
    try {
      act();
    } catch (error) {
      const event = new ErrorEvent('error', { error: error as Error, cancelable: true });
      refusalEvents.error!(event);
      return event.defaultPrevented;
    }
    return undefined;
  };
  expect(thrownBy(() => commit(() => {}, { unless: ['conflict'], because: 'Nu even niet.' }))).toBe(
    true,
  );
  expect(notify).toHaveBeenCalledWith('Nu even niet.');

  // A fault of ours is no message for people.
  vi.clearAllMocks();
  expect(thrownBy(() => JSON.parse('{'))).toBe(false);
  expect(notify).not.toHaveBeenCalled();
});

it('takes a change up to the size that the cloud accepts and not one byte more', () => {
  shell.state = logbookOf(LARGEST_LOGBOOK - 1);
  const last = (next: Logbook) => next.runs.at(-1)!;
  const grow = (next: Logbook) => {
    next.runs.splice(-1, 1, { ...last(next), notes: `${last(next).notes}e` });
  };
  expect(commit(grow)).toBe(true);
  expect(save).toHaveBeenCalledOnce();
  vi.clearAllMocks();
  const before = shell.state;
  expect(() => commit(grow)).toThrow('Je logboek is vol.');
  untouched(before);
});

describe('a logbook that is too large already', () => {
  const more = (next: Logbook) => void next.runs.push({ ...next.runs[0]!, id: 'new' });

  it.each<[what: string, change: (next: Logbook) => void, terms?: Terms]>([
    ['a deletion that makes too little room', ({ runs }) => void runs.pop()],
    ['what takes no more room', ({ runs }) => void runs.splice(0, 1, { ...runs[0]!, minutes: 30 })],
    ['what training has to heed', more, { always: true }],
  ])('takes %s', (_, change, terms) => {
    shell.state = logbookOf(LARGEST_LOGBOOK + 9000, 'abcd');
    const before = shell.state;
    expect(() => commit(more)).toThrow('vol');
    untouched(before);
    expect(commit(change, terms)).toBe(true);
  });

  it('takes a deletion that makes less room than a room of the application fills by itself', () => {
    shell.state = logbookOf(LARGEST_LOGBOOK);
    const plan = 'soep'.repeat(20);
    furnish([{ derive: ({ recipeFavorites: kept }) => void (kept.length || kept.push(plan)) }]);
    const shorten = ({ runs }: Logbook) =>
      void runs.splice(-1, 1, { ...runs.at(-1)!, notes: runs.at(-1)!.notes.slice(1) });
    expect(() => commit(more)).toThrow('vol');
    expect(commit(shorten)).toBe(true);
    expect(shell.state.recipeFavorites).toEqual([plan]);
  });

  it('takes workouts while a backup of it opens, and always what training has to heed', () => {
    const workouts: Terms = { always: 'while a backup opens' };
    shell.state = logbookOf(LARGEST_LOGBOOK + 9000, 'abcd');
    expect(commit(more, workouts)).toBe(true);
    shell.state = logbookOf(LARGEST_IMPORT - 9000, 'abcd');
    expect(() => commit(more, workouts)).toThrow('vol');
    expect(commit(more, { always: true })).toBe(true);
    expect(writeLogbook(shell.state).size).toBeLessThan(LARGEST_IMPORT);
  });

  it.each<[how: string, change: () => void]>([
    ['a change', () => commit(({ weights }) => void weights.push({ date: '2026-08-01', kg: 80 }))],
    [
      'a tap',
      () => {
        commit((next) => void next.recipeFavorites.push('soep'), { afterPaint: true });
        keepWaiting();
      },
    ],
    ['a backup', () => replaceLogbook(shell.state)],
  ])('lets go of what finished workouts were prepared with at %s', (_, change) => {
    const years = settle(() => TrainingCore.validate(sampleLogbook(700)));
    shell.state = years;
    expect(writeLogbook(years).fits).toBe(false);
    change();
    expect(writeLogbook(shell.state).fits).toBe(true);
    // Nobody sees a difference, and the next workout stands ready as it would have.
    const seen = (logbook: Logbook) => [
      logbook.sessions.map(({ sets }) => sets.map(({ hint: _, carry: __, ...set }) => set)),
      TrainingCore.draft('A', logbook, '2026-07-02').sets,
    ];
    expect(seen(shell.state)).toEqual(seen(years));
  });
});

it.each([
  ['conflict', { conflict: true }],
  ['unreadable', { corrupt: true }],
  ['syncing', { busy: true }],
] as const)('refuses during %s only who asked for that', (obstacle, state) => {
  Object.assign(shell, state);
  const before = shell.state;
  const favour = (next: Logbook) => void next.recipeFavorites.push('soep');
  expect(() => commit(favour, { unless: [obstacle], because: 'Wacht even.' })).toThrow(
    'Wacht even.',
  );
  untouched(before);
  expect(commit(favour)).toBe(true);
  expect(shell.state.recipeFavorites).toEqual(['soep']);
});

it('leaves the logbook as it was when the change is invalid, fails or nobody is signed in', () => {
  const before = shell.state;
  expect(() => commit((next) => void next.weights.push({ date: '2026-02-31', kg: 70 }))).toThrow();
  expect(() =>
    commit((next) => {
      next.recipeFavorites.push('soep');
      throw new Error('Toch niet.');
    }),
  ).toThrow('Toch niet.');
  shell.user = undefined;
  expect(commit((next) => void next.recipeFavorites.push('soep'))).toBe(false);
  untouched(before);
  expect(before.recipeFavorites).toEqual([]);
});

it('lets the rooms bring in line what follows from a change, before it is checked', () => {
  furnish([
    {
      derive(next, previous) {
        if (next.weights.length > previous.weights.length) next.reminderDay = '2026-09-01';
      },
    },
  ]);
  commit((next) => void next.weights.push({ date: '2026-09-01', kg: 70 }));
  expect(shell.state.reminderDay).toBe('2026-09-01');
});

describe('a change that waits until the screen is drawn', () => {
  /** How long a save takes on this device. */
  let cost = 0;
  const favour = (name: string) =>
    commit((next) => void next.recipeFavorites.push(name), { afterPaint: true });
  beforeEach(() => {
    vi.useFakeTimers();
    vi.mocked(save).mockImplementation(() => void vi.advanceTimersByTime(cost));
    cost = 30;
    favour('water');
    keepWaiting();
    shell.state = TrainingCore.fresh();
    vi.clearAllMocks();
  });
  afterEach(() => {
    keepWaiting();
    vi.useRealTimers();
  });

  it('is in the logbook at once and kept with those that follow quickly', () => {
    favour('soep');
    vi.advanceTimersByTime(200);
    favour('brood');
    expect(shell).toMatchObject({ state: { recipeFavorites: ['soep', 'brood'] }, dirty: true });
    vi.advanceTimersByTime(299);
    expect(save).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    expect(save).toHaveBeenCalledOnce();
    expect(render).not.toHaveBeenCalled();
  });

  it('is kept sooner where that is quick', () => {
    cost = 8;
    favour('soep');
    keepWaiting();
    favour('brood');
    vi.advanceTimersByTime(79);
    expect(save).toHaveBeenCalledOnce();
    vi.advanceTimersByTime(1);
    expect(save).toHaveBeenCalledTimes(2);
  });

  it('does not wait for ever while the taps go on', () => {
    for (let tap = 0; tap < 16; tap++) {
      commit((next) => Object.assign(next, { reminderDay: `2026-09-${10 + tap}` }), {
        afterPaint: true,
      });
      vi.advanceTimersByTime(100);
    }
    expect(save).toHaveBeenCalled();
  });

  it.each([
    ['the page is left', () => window.dispatchEvent(new Event('pagehide'))],
    [
      'the page is hidden',
      () => {
        vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
        document.dispatchEvent(new Event('visibilitychange'));
      },
    ],
    ['something else is saved', () => commit((next) => void next.recipeFavorites.push('taart'))],
  ])('is kept when %s', (_, happens) => {
    favour('soep');
    happens();
    expect(save).toHaveBeenCalledOnce();
    vi.advanceTimersByTime(5000);
    expect(save).toHaveBeenCalledOnce();
  });

  it('is made again in the logbook that another tab left', () => {
    favour('soep');
    shell.state = { ...TrainingCore.fresh(), recipeFavorites: ['brood'] };
    vi.advanceTimersByTime(300);
    expect(shell.state.recipeFavorites).toEqual(['brood', 'soep']);
    expect(render).toHaveBeenCalledOnce();
  });

  it('never reaches the logbook of somebody else', () => {
    favour('soep');
    Object.assign(shell, startState(), { key: 'bob', user: { id: 'bob', email: 'b@example.nl' } });
    vi.advanceTimersByTime(300);
    expect(shell.state.recipeFavorites).toEqual([]);
    expect(save).not.toHaveBeenCalled();
  });
});
