import { beforeEach, describe, expect, it, vi } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoActiveWorkout, type WorkoutClock, type WorkoutHooks } from './active-workout';
import { openRequested, request } from './requests';
import { type SportSessions, TavoSessions, type TrainingClaim } from './sessions';

const live = vi.hoisted(() => ({ refresh: vi.fn(), askAboutTraining: vi.fn() }));
vi.mock('./live', () => live);

const now = Date.now();
let logbook: Logbook;
let clocks: Record<string, WorkoutClock>;
let sports: TrainingClaim[];
const notify = vi.fn();
const hooks = {
  clocks: () => clocks,
  persist: vi.fn(),
  seconds: ({ elapsed = 0 }) => elapsed + 60,
  sound: () => true,
  review: vi.fn(),
  open: vi.fn(),
  extend: vi.fn(),
  onScreen: () => false,
  close: vi.fn(),
  tick: vi.fn(),
} satisfies WorkoutHooks;
const running = (id: string): TrainingClaim => ({
  kind: 'sport',
  id,
  account: 'me',
  name: 'Hardlopen',
  running: true,
  review: false,
  startedAt: now - 1000,
});
const coach = {
  sessionDescriptors: () => sports,
  activeSession: () => sports[0] && { ...sports[0], kind: 'sport' as const, timers: [] as const },
  stopSession: vi.fn((id: string) => {
    sports = sports.map((one) => (one.id === id ? { ...one, running: false, review: true } : one));
  }),
  resumeSession: vi.fn(),
  close: vi.fn(),
} satisfies SportSessions;

beforeEach(() => {
  vi.clearAllMocks();
  logbook = TrainingCore.fresh();
  logbook.drafts = { A: { id: 'a', sets: [] }, B: { id: 'b', sets: [] } } as never;
  clocks = {};
  sports = [];
  Object.assign(app, {
    logbook: () => logbook,
    user: () => ({ id: 'me' }),
    opening: () => false,
    notify,
    takeParameter: () => undefined,
  });
  vi.stubGlobal('document', { getElementById: () => null });
  TavoActiveWorkout.configure(hooks);
  TavoSessions.connectSport(coach);
});

describe('one training at a time', () => {
  it('lets a training start when nothing else is going on, or when it runs already', () => {
    expect(TavoSessions.allowTraining('strength', 'a')).toBe(true);
    sports = [running('run')];
    expect(TavoSessions.allowTraining('sport', 'run')).toBe(true);
  });

  it.each<[string, WorkoutClock]>([
    ['runs', { running: true, start: now }],
    ['rests', { rest: now + 60_000 }],
    ['is paused', { sessionActive: true }],
    ['waits to be checked', { review: true }],
  ])('asks what to do with a workout that %s', async (_, clock) => {
    clocks = { a: clock };
    expect(TavoSessions.allowTraining('sport', 'run')).toBe(false);
    await vi.waitFor(() =>
      expect(live.askAboutTraining).toHaveBeenCalledWith(expect.objectContaining({ id: 'a' })),
    );
  });

  it('stops all but one of those that run, keeps their time and says so once', () => {
    sports = [running('run')];
    clocks = {
      a: { running: true, start: now, elapsed: 30 },
      b: { running: true, start: now - 9 },
    };
    TavoSessions.refresh();
    expect(clocks).toMatchObject({ a: { running: true }, b: { running: false, review: true } });
    expect(clocks.b!.elapsed).toBe(60);
    expect(coach.stopSession).toHaveBeenCalledWith('run', false);
    TavoSessions.refresh();
    expect(notify).toHaveBeenCalledTimes(1);
    expect(hooks.review).not.toHaveBeenCalled();
  });
});

describe('a session that is asked for', () => {
  it('opens when it is the one that is going on', () => {
    sports = [running('run')];
    request({ kind: 'sport', id: 'run' });
    expect(coach.resumeSession).toHaveBeenCalledWith('run');
  });

  it.each([
    ['ended', { kind: 'sport', id: 'old' }],
    ['belongs to another account', { kind: 'sport', id: 'run', account: 'you' }],
  ])('is forgotten when it %s', (_, asked) => {
    sports = [running('run')];
    request(asked);
    sports = [running('old')];
    expect(openRequested()).toBe(false);
    expect(coach.resumeSession).not.toHaveBeenCalled();
  });

  it('waits until somebody is signed in, and is read from the address', () => {
    clocks = { a: { review: true } };
    app.takeParameter = () => 'strength:a';
    app.user = () => undefined;
    expect(openRequested()).toBe(false);
    app.user = () => ({ id: 'me' }) as never;
    expect(openRequested()).toBe(true);
    expect(hooks.review).toHaveBeenCalledWith('A');
  });
});
