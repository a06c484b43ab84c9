// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import type { NativeShell, TimerReadiness } from '../../device/native';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { alarmProblem, checkAlarms } from '../cooking/alarm-check';
import type { WorkoutClock } from './active-workout';
import { changeCooking } from './cooking-store';

/** The phone app, which keeps a copy of the workout and answers with it. */
function phone() {
  // What workout() was told, in order of arrival; null stands for no workout.
  const calls: unknown[] = [];
  const fake = {
    calls,
    copy: {} as object | null,
    sessions: [] as unknown[],
    platform: 'android' as const,
    workout: vi.fn(async (snapshot: unknown) => {
      calls.push(snapshot);
      return { workout: fake.copy, notifications: true, exact: true };
    }),
    workoutState: vi.fn(async () => ({ workout: fake.copy })),
    enableWorkout: vi.fn(async () => {}),
    activeSessions: vi.fn(async (list: unknown) => void fake.sessions.push(list)),
    timerReadiness: vi.fn(async (): Promise<TimerReadiness> => ({})),
  };
  // `satisfies` checks the fake against NativeShell but keeps its own type, so tests can still
  // reach `calls`, `copy` and the mock methods.
  return fake satisfies Partial<NativeShell>;
}

let shell: ReturnType<typeof phone>;
/**
 * Read through closures at each call, so a test can put another clock or account in place after
 * open() and the page sees it.
 */
let clock: WorkoutClock;
let account: string | undefined;
/**
 * The draft's id 'a' is also the key in clocks() and the draftId in copy(), which makes all three
 * speak of the same workout.
 */
const logbook: Logbook = {
  ...TrainingCore.fresh(),
  drafts: { A: { id: 'a', sets: [] } } as unknown as Logbook['drafts'],
};

/** The live workout as a page that was just opened has it. */
async function open() {
  // Forgets all loaded modules, so that no state of an earlier test's page lives on in the next
  // one.
  vi.resetModules();
  const { app: mine } = await import('../../modules/app');
  // After the reset a new `app` is loaded, not the one that beforeEach filled, so its stubs are
  // copied over before the workout module is used.
  Object.assign(mine, app);
  const { TavoActiveWorkout } = await import('./active-workout');
  TavoActiveWorkout.configure({
    clocks: () => ({ a: clock }),
    // Storing a change reports it at once, which is how the phone comes to hear that its rest was
    // taken over.
    persist: () => TavoActiveWorkout.changed(),
    seconds: ({ elapsed = 0 }) => elapsed,
    sound: () => true,
    review() {},
    open() {},
    extend() {},
    onScreen: () => false,
    close() {},
    tick() {},
  });
  return TavoActiveWorkout;
}

beforeEach(() => {
  shell = phone();
  account = 'me';
  clock = { running: true, start: Date.now(), rest: 0, nativeRevision: 2 };
  vi.stubGlobal('PelaNative', shell);
  localStorage.clear();
  Object.assign(app, {
    view: () => 'home',
    opening: () => false,
    logbook: () => logbook,
    user: () => account && { id: account },
    notify: vi.fn(),
    features: () => [],
  });
});

// First, while no other page has been opened.
it('tells the phone what cooks, by its names, until the alarms go off or the account leaves', {
  timeout: 120_000,
}, async () => {
  // No clock runs here, so that the list holds the dish alone.
  clock = {};
  const end = Date.now() + 60_000;
  // Timer 't' has a minute to go, while the other two ended one and two seconds after the epoch.
  // Their end is still above 0, so they stay in the list that the phone gets.
  changeCooking('me', () => ({
    id: 'c',
    account: 'me',
    recipeId: 'meal-pasta-kip',
    startedAt: 1,
    step: 0,
    ingredients: [],
    quantity: '',
    timers: [
      { id: 't', step: 0, seconds: 60, name: 'Rijst', end },
      { id: 'step-1-0', step: 1, seconds: 240, end: 1000 },
      { id: 'u', step: 0, seconds: 60, name: 'Soep', end: 2000 },
    ],
  }));
  const workout = await open();
  // Imported after open(), so that it is the same instance the opened page uses. The dish stored
  // above reaches it through localStorage.
  const { TavoSessions } = await import('./sessions');
  // The first call fails and adds nothing to shell.sessions, so the list can only arrive if a
  // later refresh sends it again.
  shell.activeSessions.mockRejectedValueOnce(new Error('busy'));
  TavoSessions.refresh();
  // A large part of the application comes with the first session.
  await vi.waitFor(() => expect(shell.activeSessions).toHaveBeenCalled(), 100_000);
  // One turn of the event loop lets the refusal be dealt with before the next refresh.
  await new Promise((answered) => setTimeout(answered));
  TavoSessions.refresh();
  await vi.waitFor(() => expect(shell.sessions).toHaveLength(1));
  // 'step-1-0' has no name of its own and gets one from its recipe step, where 240 seconds reads
  // as 4 minutes.
  expect(shell.sessions[0]).toMatchObject([
    {
      kind: 'cooking',
      id: 'c',
      language: 'nl',
      timers: [
        { id: 't', end, name: 'Rijst' },
        { id: 'step-1-0', name: expect.stringContaining('4 minuten') },
        { id: 'u', name: 'Soep' },
      ],
    },
  ]);
  // Both ended while no page was open.
  expect(app.notify).toHaveBeenCalledExactlyOnceWith(
    expect.stringMatching(/4 minuten.* · Soep · klaar$/),
  );
  // Without alerts the dish itself stays in the list; only its timers are left out.
  localStorage.setItem('tavomi-timer-alerts-me', 'off');
  TavoSessions.refresh();
  await vi.waitFor(() => expect(shell.sessions[1]).toMatchObject([{ id: 'c', timers: [] }]));
  // Nothing announces that the account left: drawn() alone has to lead to the empty list.
  account = undefined;
  workout.drawn();
  await vi.waitFor(() => expect(shell.sessions[2]).toEqual([]));
});

/**
 * By default a rest that the page should accept: same account and draft, and revision 3 against
 * the clock's 2. The end is computed at each call, so 50 seconds are left at that moment.
 */
const copy = (more: object = {}) => ({
  account: 'me',
  draftId: 'a',
  nativeRevision: 3,
  restDuration: 90,
  restEnd: Date.now() + 50_000,
  ...more,
});

it('takes over a rest that was changed from the notification', async () => {
  const workout = await open();
  shell.copy = copy();
  workout.changed();
  await vi.waitFor(() => expect(clock.nativeRevision).toBe(3));
  // The clock holds no fixed end to compare with here, but the seconds left: 50,000 ms ahead
  // becomes 50.
  expect(clock).toMatchObject({ restDuration: 90, restRemaining: 50 });
  expect(shell.calls[0]).toMatchObject({ draftId: 'a', exercise: 0, nativeRevision: 2 });
  // The phone hears that it was taken over, and its old answer then changes nothing.
  await vi.waitFor(() => expect(shell.calls.at(-1)).toMatchObject({ nativeRevision: 3 }));
  expect(workout.nativeAlerts()).toBe(true);
});

// Each row spoils one field of a copy that would otherwise be accepted. Revision 2 equals the
// clock's own, so equal counts as not newer.
it.each([
  ['an older one', { nativeRevision: 2 }],
  ['another workout', { draftId: 'b' }],
  ['another account', { account: 'you' }],
])('leaves alone what the phone tells of %s', async (_, more) => {
  const workout = await open();
  shell.copy = copy(more);
  workout.changed();
  // It turns true once the phone's answer has been handled. Without this wait the clock would be
  // checked too early and the test would pass on any code.
  await vi.waitFor(() => expect(workout.nativeAlerts()).toBe(true));
  expect(clock).toMatchObject({ rest: 0, nativeRevision: 2 });
});

it('keeps a rest that was changed here while the phone answered', async () => {
  const workout = await open();
  const mine = Date.now() + 120_000;
  // The rest changes after the snapshot left and before the answer is in. The revision is then
  // taken over, but the two minutes chosen here win from the 50 seconds in the copy.
  shell.workout.mockImplementationOnce(async () => {
    clock.rest = mine;
    return { workout: copy(), notifications: true, exact: true };
  });
  workout.changed();
  await vi.waitFor(() => expect(clock.nativeRevision).toBe(3));
  expect(clock.rest).toBe(mine);
});

it('tells the phone of no workout while it is paused, and of the same one again on return', async () => {
  const workout = await open();
  // Active, but neither running nor resting, which is what paused means here.
  clock = { sessionActive: true };
  workout.changed();
  await vi.waitFor(() => expect(shell.calls).toEqual([null]));
  // Nothing differs from what was told last, so this call sends nothing; the second null comes
  // from sendAgain() alone.
  workout.changed();
  workout.sendAgain();
  await vi.waitFor(() => expect(shell.calls).toEqual([null, null]));
});

it('asks each account once whether it may ring', async () => {
  const workout = await open();
  workout.started();
  workout.started();
  await vi.waitFor(() => expect(shell.enableWorkout).toHaveBeenCalledTimes(1));
  // The answer is remembered by account, so another account on the same page is asked anew.
  account = 'you';
  workout.started();
  await vi.waitFor(() => expect(shell.enableWorkout).toHaveBeenCalledTimes(2));
});

const fine = { notifications: true, channel: true, exact: true };
// The order of the checks matters: {} lacks everything yet yields 'notifications', and low volume
// goes before 'dnd'. The first three count as a problem when they are missing, the others only
// when they are false, as `fine` shows. A battery limit doesn't matter where alarmClock is true.
it.each<[string | undefined, TimerReadiness]>([
  ['notifications', {}],
  ['channel', { notifications: true, exact: true }],
  ['exact', { notifications: true, channel: true }],
  ['volume', { ...fine, alarmVolume: false, dnd: false }],
  ['dnd', { ...fine, dnd: false }],
  ['battery', { ...fine, battery: false }],
  [undefined, { ...fine, battery: false, alarmClock: true }],
  [undefined, fine],
])('finds "%s" to be what keeps the alarm silent', async (name, readiness) => {
  shell.timerReadiness.mockResolvedValueOnce(readiness);
  await checkAlarms();
  expect(alarmProblem()?.name).toBe(name);
});
