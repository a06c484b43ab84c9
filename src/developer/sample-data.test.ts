// @vitest-environment happy-dom
import { beforeAll, describe, expect, it, test } from 'vitest';
import { PelaAgendaCore } from '../agenda/calendar/agenda-core';
import { addDays } from '../ground/days';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';
import type { Logbook } from '../logbook/types';
import { latestWeight } from '../nutrition/energy/known';
import { strengthSeries } from '../progress/charts/series';
import { check } from '../progress/weight-route/outcomes';
import { loadRecipes } from '../recipes/catalogue';
import { RecipeBook } from '../recipes/library/book';
import { PelaCoachCore } from '../training/plan/coach-core';
import { TavoStrengthIndex } from '../training/strength-index';
import { TavoDevData } from './sample-data';

const today = '2026-07-01';
/**
 * More is spread last, so a case can replace the recipes, the day or the seed as well as add a
 * period. The fixed day and seed keep the clock out of the numbers.
 */
const make = (logbook: Logbook, more: object = {}) =>
  TavoDevData.generate(logbook, { recipes: RecipeBook.originals(), today, seed: 1, ...more });

function planned(): Logbook {
  const logbook = TrainingCore.fresh();
  logbook.profile = { ...logbook.profile, startDate: addDays(today, -20) };
  logbook.coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), addDays(today, -20));
  return logbook;
}

// Make asks for the recipes when it is called, so it has to stay inside the tests: the tables of
// the each calls are built before this hook runs.
beforeAll(loadRecipes);

test('the same seed gives the same year', () => {
  const { state, stats } = make(TrainingCore.fresh());
  expect(state.tracker.entries.slice(0, 2)).toMatchObject([
    {
      name: '[Demo] Havermout met yoghurt en fruit',
      perUnit: { kcal: 424, protein: 24, carbs: 58, fat: 8 },
    },
    {
      name: '[Demo] Wrap met kip en groenten',
      perUnit: { kcal: 594, protein: 31, carbs: 40, fat: 20 },
    },
  ]);
  // Four entries, three drinks and one planned meal a day over 365 days; the measurements are 12
  // steps of about a month plus the first day.
  expect(stats).toMatchObject({ food: 1460, water: 1095, meals: 365, bodyMeasurements: 13 });
  const trained = stats.strength + stats.running + stats.activities;
  expect(trained + stats.skipped).toBe(state.agenda!.history!.length);
  // Twelve digits of each sample id are random and do not come from the seed, so they are cut out
  // before the two texts are compared.
  const plain = (logbook: Logbook) =>
    JSON.stringify(logbook).replace(/tvdev_[\da-f]{12}/g, 'tvdev');
  expect(plain(make(TrainingCore.fresh()).state)).toBe(plain(state));
});

describe('what somebody noted themselves', () => {
  const used = sampleLogbook(40, today);
  // Remove takes badges out of this list that only the samples earned. An empty list has nothing
  // to lose, so the comparison at the end can be exact.
  used.rewards!.seen = [];
  used.agenda = { ...PelaAgendaCore.fresh(), slots: [{ task: 'A', weekday: 1, time: '18:00' }] };
  it.each([
    ['an empty logbook', TrainingCore.fresh()],
    ['a plan without benchmarks', planned()],
    ['a used logbook', used],
  ])('is there again when the samples are gone: %s', (_, logbook) => {
    const before = JSON.stringify(logbook);
    const { state } = make(logbook, { days: 90, weights: true });
    expect(JSON.stringify(logbook)).toBe(before);
    expect(JSON.stringify(state.coaching)).toBe(JSON.stringify(logbook.coaching));
    expect(state.strengthIndex).toEqual(logbook.strengthIndex);
    // Generating on top of samples replaces them instead of adding to them, so 30 days leave fewer
    // than the 90 before.
    const again = make(state, { days: 30 }).state;
    expect(TavoDevData.count(again)).toBeLessThan(TavoDevData.count(state));
    expect(TavoDevData.remove(again)).toEqual(logbook);
  });

  test('keeps its day: no sample is measured on it', () => {
    // In a period of 30 days the weighing days are 0, 7, 14, 21 and 28, and day 7 is 23 days back:
    // four are left. The measuring days are 0 and 29, and the first is taken: one is left.
    const [first, seventh] = [addDays(today, -30), addDays(today, -23)];
    const logbook = TrainingCore.fresh();
    logbook.weights = [{ date: seventh, kg: 80 }];
    logbook.bodyProgress = {
      version: 1,
      enabled: false,
      model: null,
      measurements: [{ date: first, values: { waist: 90 } }],
    };
    const { state, stats } = make(logbook, { days: 30, weights: true });
    expect(stats).toMatchObject({ weights: 4, bodyMeasurements: 1 });
    expect(state.weights.filter(({ date }) => date === seventh)).toEqual([
      { date: seventh, kg: 80 },
    ]);
    // Around the only weight that is known.
    expect(state.weights.every(({ kg }) => kg > 78 && kg < 85)).toBe(true);
    // With no start weight, weighing or intake there is no base to draw around, so asking for
    // weights gives none.
    expect(make(TrainingCore.fresh(), { days: 30, weights: true }).stats.weights).toBe(0);
  });
});

test('sample weights reach no goal and set no daily target', () => {
  const logbook = planned();
  logbook.coaching!.intake = { ...logbook.coaching!.intake, goal: 'loss', targetWeight: 70 };
  logbook.profile.startWeight = 80;
  // The samples fall from about 83 kg to about 80 around the start weight, past this milestone, so
  // counting them would show in the outcome of check.
  logbook.profile.milestones = [{ date: addDays(today, -5), kg: 81 }];
  const { state } = make(logbook, { weights: true });
  expect(state.weights.length).toBeGreaterThan(50);
  expect(latestWeight(state, today)).toBe(null);
  expect(check(state, today)).toEqual(check(logbook, today));
});

test('samples have a strength index of their own, also beside a real one', () => {
  const own = planned();
  const anchors = TavoStrengthIndex.autoAnchors(own.coaching!.intake, PelaCoachCore)!;
  const measuring = TavoStrengthIndex.start(own, anchors, Date.parse(`${today}T08:00`));
  TavoStrengthIndex.pinPlans(measuring.coaching!, PelaCoachCore);
  for (const logbook of [own, measuring]) {
    const { state } = make(logbook);
    const points = strengthSeries(state, today).filter(({ strength }) => strength !== null);
    expect(points.length).toBeGreaterThan(20);
    // The drawn loads climb from 8 or 10 kg to 18 or 20 over the period, so the last point has to
    // lie above the first.
    expect(points.at(-1)!.strength).toBeGreaterThan(points[0]!.strength!);
    expect(TavoStrengthIndex.current(state)).toEqual(TavoStrengthIndex.current(logbook));
  }
  // Benchmarks that are chosen meanwhile keep nothing of the samples.
  expect(TavoStrengthIndex.start(make(own).state, anchors).strengthIndex!.legacy).toEqual([]);
});

// 31 is not one of the fixed lengths, 30 February does not exist, and an empty recipe list leaves
// no meal to pick.
test.each([
  [{ days: 31 }, 'Ongeldige testperiode.'],
  [{ today: '2026-02-30' }, 'Ongeldige testperiode.'],
  [{ recipes: [] }, 'Recepten zijn nog niet geladen.'],
])('%j is refused', (options, message) => {
  expect(() => make(TrainingCore.fresh(), options)).toThrow(message);
});

test('a logbook that is nearly full takes a shorter period', () => {
  const full = sampleLogbook(500, addDays(today, -400));
  expect(() => make(full)).toThrow('Kies een kortere periode.');
  expect(make(full, { days: 30 }).stats.food).toBe(120);
});
