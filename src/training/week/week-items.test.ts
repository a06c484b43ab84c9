/*
 * Checks how the trainings of one week are worked out of a logbook, for the fixed plan and for a
 * generated personal plan. Small builders make runs, sessions and whole logbooks, and the tests
 * pass those to weekOf or plannedOn with an explicit date, so the real clock plays no part. The
 * expectations are mostly lists of ids, which show both which trainings there are and in what
 * order.
 */
import { describe, expect, it } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook, Run, StrengthSession } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import type { Intake } from '../plan/coach-core/types';
import { plannedOn, weekOf } from './week-items';

// A Wednesday; its week runs from the 15th to the 21st.
const today = '2026-06-17';
/**
 * Also the key under which this week's choices stand in `weekly`.
 */
const monday = '2026-06-15';

/**
 * The date doubles as the id, so a run made here is tied to no activity unless a test gives it
 * another id.
 */
const run = (date: string): Run => ({ id: date, date, minutes: 20, notes: '', symptoms: false });
const session = (plan: 'A' | 'B', date: string): StrengthSession => ({
  ...TrainingCore.draft(plan, TrainingCore.fresh(), date),
  duration: 2000,
});
const logbook = (more: Partial<Logbook> = {}): Logbook => ({ ...TrainingCore.fresh(), ...more });

/**
 * `minutes` comes from the default strength list and not from `more`, so a test that replaces
 * `sports` should keep three strength sessions of 45 minutes or pass `minutes` as well.
 */
function coached(more: Partial<Intake>, rest: Partial<Logbook> = {}): Logbook {
  const sports = { strength: [45, 45, 45], running: [30], yoga: [60] };
  const intake = {
    ...PelaCoachCore.defaults(),
    minutes: sports.strength,
    sports,
    openTime: ['running'],
    running: 1 as const,
    ...more,
  };
  return logbook({ coaching: PelaCoachCore.generate(intake, '2026-06-01'), ...rest });
}

const ids = (items: readonly { id: string }[]) => items.map(({ id }) => id);

describe('the fixed plan', () => {
  it('counts what was trained from Monday to Sunday', () => {
    // Both edges of the week are tried: Sunday the 14th and Monday the 22nd fall outside, while
    // Monday the 15th and Sunday the 21st count. B stays open because its only session was on the
    // 14th.
    const state = logbook({
      sessions: [session('A', monday), session('B', '2026-06-14')],
      runs: [run('2026-06-22'), run('2026-06-21')],
    });
    const { done, pending, count } = weekOf(state, today);
    expect([ids(done), ids(pending), count]).toEqual([['A', 'run'], ['B'], 3]);
  });

  it('has an extra run only in weeks that asked for one, done with the second run', () => {
    // The choice belongs to one Monday. The week of the 22nd has no entry of its own, so it falls
    // back to no extra run.
    const weekly = { [monday]: { extra: true, skipped: [] } };
    const one = weekOf(logbook({ weekly, runs: [run(monday)] }), today);
    expect([ids(one.done), ids(one.pending)]).toEqual([['run'], ['A', 'B', 'extra']]);
    const two = weekOf(logbook({ weekly, runs: [run(monday), run(today)] }), today);
    expect(ids(two.done)).toEqual(['run', 'extra']);
    expect(ids(weekOf(logbook({ weekly }), '2026-06-22').items)).toEqual(['A', 'B', 'run']);
  });

  it('lets done beat skipped, and is free when everything is skipped', () => {
    // The count is all items less the skipped ones: 3 - 3 = 0 at first. Once A is trained it no
    // longer counts as skipped, which gives 3 - 2 = 1.
    const weekly = { [monday]: { extra: false, skipped: ['A', 'B', 'run'] } };
    const free = weekOf(logbook({ weekly }), today);
    expect([free.pending, free.count]).toEqual([[], 0]);
    const trained = weekOf(logbook({ weekly, sessions: [session('A', today)] }), today);
    expect([ids(trained.done), ids(trained.skipped), trained.count]).toEqual([
      ['A'],
      ['B', 'run'],
      1,
    ]);
  });
});

describe('a personal plan', () => {
  it('lists its strength sessions and the other sports with what they ask', () => {
    const activity = {
      id: '1',
      task: 'sport_yoga_0',
      sport: 'yoga',
      date: today,
      minutes: 60,
      distance: null,
      effort: 'goed',
      notes: '',
    };
    const { items, done } = weekOf(coached({}, { activities: [activity] }), today);
    expect(ids(items)).toEqual(['A', 'B', 'C', 'sport_running_0', 'sport_yoga_0']);
    // The slice drops A and B and leaves C, running and yoga. Running is listed in `openTime`, so
    // its 30 minutes do not show, whereas yoga states its 60.
    expect(items.map(({ detail }) => detail).slice(2)).toEqual([
      expect.stringMatching(/^\d oefeningen · 45 min beschikbaar$/),
      'Vrije duur · sessie 1',
      '60 minuten · sessie 1',
    ]);
    expect(ids(done)).toEqual(['sport_yoga_0']);
  });

  it('counts a run from the running log for the first running session that is still open', () => {
    const activity = {
      id: '1',
      task: 'sport_running_0',
      sport: 'running',
      date: today,
      minutes: 60,
      distance: null,
      effort: 'goed',
      notes: '',
    };
    const sports = { strength: [45, 45, 45], running: [30, 30, 30] };
    // The id joins this run to activity 1, which already ticks off the first running session; the
    // same training must not tick off a second one. Only the separate run on Monday does that, and
    // the one on the 14th is a week too early.
    const own = { ...run(today), id: 'activity-1' };
    const week = (runs: Run[]) =>
      ids(weekOf(coached({ sports }, { activities: [activity], runs }), today).done);
    expect(week([own, run('2026-06-14')])).toEqual(['sport_running_0']);
    expect(week([own, run(monday)])).toEqual(['sport_running_0', 'sport_running_1']);
  });

  it('follows the proposed week, and a date in the agenda before that', () => {
    const preferences = { version: 1 as const, days: [0, 2, 4, 5, 6], fixed: [], intensities: {} };
    const fixed = [{ task: 'C', weekday: 0 }];
    const weekPreferences = { ...preferences, fixed };
    // The 20th is the Saturday of this week, weekday 5. The 23rd belongs to the next week and has
    // no say in this one.
    const dates = [
      { task: 'C', date: '2026-06-20', time: '10:00' },
      { task: 'C', date: '2026-06-23', time: '10:00' },
    ];
    const agenda = { version: 1 as const, slots: [], meals: [], reminders: false, dates };
    const [first] = weekOf(coached({ weekPreferences }), today).items;
    expect(first).toMatchObject({ id: 'C', weekday: 0, unplanned: false });
    // C is still the first item although it moved to Saturday: the order follows the proposal, and
    // the agenda changes only the day.
    const moved = weekOf(coached({ weekPreferences }, { agenda }), today).items[0];
    expect(moved).toMatchObject({ id: 'C', weekday: 5 });
    expect(moved?.detail).toMatch(/^Zaterdag · /);

    const waits = (date: string, rest: Partial<Logbook> = {}) =>
      ids(plannedOn(coached({ weekPreferences, sports: { strength: [45, 45, 45] } }, rest), date));
    expect([waits(monday), waits(monday, { agenda }), waits('2026-06-20', { agenda })]).toEqual([
      ['C'],
      [],
      ['C'],
    ]);
    // A skipped training is neither pending nor done, and plannedOn draws on those two lists
    // alone.
    const weekly = { [monday]: { extra: false, skipped: ['C'] } };
    expect(waits(monday, { weekly })).toEqual([]);

    const sore = coached({ weekPreferences, pain: ['knee'], medicalAdviceAccepted: true });
    expect(plannedOn(sore, monday)).toEqual([]);

    // In flexible mode the proposal gives no training a day. C is the only one with a date in the
    // agenda this week, so it alone is not unplanned.
    const flexible = { ...preferences, mode: 'flexible' as const };
    const loose = weekOf(coached({ weekPreferences: flexible }, { agenda }), today).items;
    expect(loose.filter(({ unplanned }) => !unplanned).map(({ id }) => id)).toEqual(['C']);
  });
});
