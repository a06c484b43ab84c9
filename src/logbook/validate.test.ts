/*
 * Holds TrainingCore.validate and TrainingCore.migrate to their promises: a sound logbook comes
 * back unchanged, a faulty one is refused with a fixed Dutch sentence, and older data is
 * converted. Most tests take a new copy of a small sample, spoil one thing in it and compare the
 * message. Separate groups cover milestones, surplus fourth rows in drafts and conversion from the
 * first version. The last group damages the sample at random but repeatable places and accepts
 * just two outcomes, a stable result or a known sentence.
 */
import { describe, expect, test } from 'vitest';
import { TavoEnglish } from '../language/english';
import { TrainingCore } from '.';
import { sampleLogbook } from './sample';

// biome-ignore lint/suspicious/noExplicitAny: these tests write what the types forbid
type Loose = any;

/**
 * Four days up to the default last day run from Saturday 27 to Tuesday 30 June 2026. That gives
 * exactly one run, one weigh-in and one workout, which the cases below reach with index 0.
 */
const sample = JSON.stringify(sampleLogbook(4));
/**
 * Parsing the text anew gives each test its own copy, so damage done in one test cannot reach the
 * next.
 */
const full = (): Loose => JSON.parse(sample);
const bare = (): Loose => TrainingCore.fresh();
const INVALID = 'Geen geldige tavomi-back-up.';
const RECIPES = 'Ongeldige receptvoorkeuren.';
const MILESTONES = 'Vul voor elke mijlpaal een geldig gewicht en een unieke datum in.';

describe('a sound logbook', () => {
  test('passes unchanged, new or with every field in use', () => {
    // The expected value is a second copy, so a change that validate makes to its argument still
    // shows up as a difference.
    expect(TrainingCore.validate(bare())).toEqual(bare());
    expect(TrainingCore.validate(full())).toEqual(full());
  });

  test('gets the fields it lacks', () => {
    // Everything left out here, such as tracker, weekly and mealHousehold, has to come back with
    // the value that fresh() gives it.
    const { version, profile, sessions, weights, runs, drafts } = bare();
    const old = { version, profile, sessions, weights, runs, drafts };
    expect(TrainingCore.validate(old)).toEqual(bare());
  });
});

/**
 * Milestones have the same two fields, so this helper serves for them as well.
 */
const weighIn = (kg: number, date = '2026-01-05') => ({ date, kg });
/**
 * Puts the value at depth 3 of the onboarding record, from where the depth limit is counted in the
 * cases below.
 */
const answers = (value: unknown) => ({ version: 1, nutrition: { answers: { value }, step: 0 } });
/**
 * nested(2) gives [[1]]: the number lies as many lists deep as the argument says.
 */
const nested = (depth: number): unknown => (depth ? [nested(depth - 1)] : 1);
const many = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, i) => make(i));

describe('a faulty logbook is refused', () => {
  // Each case has a title, a function that spoils the state and the expected message; what the
  // function returns is ignored. Setting the length of the one-item weights list to 99 leaves 98
  // holes, which Array.prototype.every would skip. The "__proto__" keys come from JSON.parse
  // because it makes them real keys, while an object literal would set the prototype instead.
  test.each<[string, (state: Loose) => unknown, string]>([
    ['no profile', (s) => delete s.profile, INVALID],
    ['a text as profile', (s) => (s.profile = 'profile'), INVALID],
    ['another version', (s) => (s.version = 1), INVALID],
    ['two weigh-ins on a day', (s) => (s.weights = [weighIn(80), weighIn(81)]), INVALID],
    ['a weight of 19.9 kg', (s) => (s.weights = [weighIn(19.9)]), INVALID],
    ['a day that does not exist', (s) => (s.weights = [weighIn(80, '2026-02-30')]), INVALID],
    ['5,001 weigh-ins', (s) => (s.weights = many(5001, () => weighIn(80))), INVALID],
    ['a list with a hole', (s) => (s.weights.length = 99), INVALID],
    ...['', 0, false].map((plan): [string, (state: Loose) => unknown, string] => [
      `${JSON.stringify(plan)} as the personal plan`,
      (s) => (s.coaching = plan),
      'Ongeldig persoonlijk schema.',
    ]),
    ['a run of 301 minutes', (s) => (s.runs[0].minutes = 301), INVALID],
    [
      'a prototype as a week',
      (s) => (s.weekly = JSON.parse('{"__proto__":{"extra":true,"skipped":[]}}')),
      INVALID,
    ],
    [
      'an unknown task',
      (s) => (s.weekly['2026-01-05'] = { extra: false, skipped: ['sport_yoga_6'] }),
      INVALID,
    ],

    [
      'a session without a done row',
      (s) => {
        // All rows have to be cleared, since a single done row is enough for a session to count.
        for (const set of s.sessions[0].sets) for (const row of set.rows) row.done = false;
      },
      INVALID,
    ],
    ['a session of more than a day', (s) => (s.sessions[0].duration = 86_401), INVALID],
    ['a draft under another letter', (s) => (s.drafts = { B: s.drafts.A }), INVALID],
    ['a draft called "constructor"', (s) => (s.drafts = { constructor: s.drafts.A }), INVALID],
    ['a draft without exercises', (s) => (s.drafts.A.sets = []), INVALID],
    [
      'six rows',
      (s) => (s.sessions[0].sets[0].rows = many(6, () => ({ kg: 1, reps: 1, done: true }))),
      INVALID,
    ],
    ['a row of 501 kg', (s) => (s.sessions[0].sets[0].rows[0].kg = 501), INVALID],
    ['101 repetitions', (s) => (s.sessions[0].sets[0].rows[0].reps = 101), INVALID],
    ['an increase of 21 kg', (s) => (s.sessions[0].sets[0].nextIncrease = 21), INVALID],
    [
      'carried over without repetitions',
      (s) => (s.sessions[0].sets[0].carry.rows[0].reps = 0),
      INVALID,
    ],

    ['501 favourites', (s) => (s.recipeFavorites = many(501, (i) => `soep-${i}`)), RECIPES],
    ['a favourite with a capital', (s) => (s.recipeFavorites = ['Soep']), RECIPES],
    ['nobody at the table', (s) => (s.mealHousehold.adults = 0), RECIPES],
    ['whole portions for children', (s) => (s.mealHousehold.childPortion = 1), RECIPES],
    ['a repeated exclusion', (s) => (s.recipePreferences.exclude = ['nuts', 'nuts']), RECIPES],
    ['an unknown diet', (s) => (s.recipePreferences.diet = 'keto'), RECIPES],
    ['an extra recipe preference', (s) => (s.recipePreferences.extra = 1), RECIPES],

    [
      'two milestones on a day',
      (s) => (s.profile.milestones = [weighIn(70), weighIn(71)]),
      MILESTONES,
    ],
    [
      '31 milestones',
      (s) =>
        (s.profile.milestones = many(31, (i) =>
          weighIn(70, `2026-01-${String(i + 1).padStart(2, '0')}`),
        )),
      MILESTONES,
    ],

    ['a tour without "v"', (s) => (s.intro = { tour: '12' }), 'Ongeldige introgegevens.'],
    ['tour "v1234"', (s) => (s.intro = { tour: 'v1234' }), 'Ongeldige introgegevens.'],
    ['an extra key in the intro', (s) => (s.intro = { seen: true }), 'Ongeldige introgegevens.'],
    [
      'an answer of 301 characters',
      (s) => (s.onboarding = answers('x'.repeat(301))),
      'Ongeldig onboardingconcept.',
    ],
    [
      'an answer at depth 9',
      (s) => (s.onboarding = answers(nested(6))),
      'Ongeldig onboardingconcept.',
    ],
    [
      'an answer called "__proto__"',
      (s) => (s.onboarding = answers(JSON.parse('{"__proto__":1}'))),
      'Ongeldig onboardingconcept.',
    ],
    [
      'answers of over 30,000 characters',
      (s) => (s.onboarding = answers(many(100, () => 'x'.repeat(299)))),
      'Ongeldig onboardingconcept.',
    ],
    [
      'step 7 of the start questions',
      (s) =>
        (s.onboarding = {
          version: 1,
          training: {
            intake: { goal: 'health', sex: 'female', pain: [], equipment: [], minutes: [] },
            step: 7,
            firstPart: 0,
            interlude: '',
            routeRows: null,
            routeEdited: false,
          },
        }),
      'Ongeldig startvragenconcept.',
    ],
    [
      'step 4 of the nutrition questions',
      (s) => (s.onboarding.nutrition.step = 4),
      'Ongeldig voedingsconcept.',
    ],
    [
      'a seventh session of a sport',
      (s) => (s.activityDrafts = { sport_yoga_6: s.activityDrafts.sport_yoga_0 }),
      'Ongeldig sportconcept.',
    ],
    [
      '67 sport drafts',
      (s) =>
        (s.activityDrafts = Object.fromEntries(
          many(67, (i) => [`sport_${'x'.repeat(i + 1)}_0`, s.activityDrafts.sport_yoga_0]),
        )),
      'Ongeldig sportconcept.',
    ],
    [
      'a sport called "constructor"',
      (s) => (s.activities[0].sport = 'constructor'),
      'Ongeldige sportregistratie.',
    ],
    [
      'hidden Home recipes as a number',
      (s) => (s.homePreferences.recipesHidden = 1),
      'Ongeldige Home-voorkeuren.',
    ],
    ['no check-in preference', (s) => (s.trainingPreferences = {}), 'Ongeldige check-invoorkeur.'],
  ])('%s', (_, spoil, message) => {
    // The spoiling happens outside the expect, so an error in a case itself fails the test and is
    // not mistaken for a refusal.
    const state = full();
    spoil(state);
    expect(() => TrainingCore.validate(state)).toThrow(message);
  });

  // The accepted side of the limits above: five lists put the number at depth 8 where six were
  // refused, and "v123" has the full three digits. A null plan is allowed although '', 0 and false
  // are not, and an estimate may hold anything.
  test('what just fits passes', () => {
    const state = full();
    state.onboarding = answers(nested(5));
    state.intro.tour = 'v123';
    state.coaching = null;
    state.sessions[0].sets[0].estimate = 'not looked at';
    expect(() => TrainingCore.validate(state)).not.toThrow();
  });

  test('with the message of the first fault', () => {
    const state = full();
    // Four parts are faulty at once, so the messages show the order of the checks: intro first,
    // then agenda, and both before the tracker and the weigh-ins. Reordering the checks in
    // validate changes which message the user sees.
    state.intro = state.agenda = state.tracker = state.weights = null;
    expect(() => TrainingCore.validate(state)).toThrow('Ongeldige introgegevens.');
    state.intro = { welcome: true };
    expect(() => TrainingCore.validate(state)).toThrow('Ongeldige agenda.');
  });

  // Both entrances refuse these values, each with its own message: validate calls it an invalid
  // backup, migrate an unknown format.
  test.each([null, undefined, 0, 'tekst', [], {}, { version: 3 }])('%j is none', (value) => {
    expect(() => TrainingCore.validate(value)).toThrow(INVALID);
    expect(() => TrainingCore.migrate(value)).toThrow('Onbekend back-upformaat.');
  });
});

describe('milestones', () => {
  const milestones = (profile: object) => {
    // Replaces the whole profile, so it has no milestones unless the caller passes them, and the
    // start weight is null unless overridden.
    const state = { ...bare(), profile: { startWeight: null, ...profile } };
    return TrainingCore.validate(state).profile;
  };

  test('come from the goals of the first version, once', () => {
    // goal12 becomes a milestone twelve months after the start day, 2025-01-31. goal5, here equal
    // to the start weight, yields none. The old goal fields are gone from the result, so a second
    // pass finds nothing to convert.
    const goals = { startDate: '2024-01-31', startWeight: 80, goal5: 80, goal12: 70 };
    expect(milestones(goals)).toEqual({
      startDate: '2024-01-31',
      startWeight: 80,
      milestones: [{ date: '2025-01-31', kg: 70 }],
    });
    // The helper leaves the start weight at null here, and then the goals 75 and 70 give no
    // milestones.
    const untouched = { startDate: '2024-01-31', goal5: 75, goal12: 70 };
    expect(milestones(untouched).milestones).toEqual([]);
  });

  test('are stored earliest first', () => {
    // Given as June, then March; the March weight of 75 has to come out first.
    const given = [weighIn(70, '2025-06-01'), weighIn(75, '2025-03-01')];
    const { milestones: sorted } = milestones({ startDate: '2025-01-01', milestones: given });
    expect(sorted.map(({ kg }) => kg)).toEqual([75, 70]);
  });
});

describe('the fourth rows of an earlier plan builder', () => {
  const empty = { kg: '', reps: '', done: false };
  // Builds draft A with one exercise per entry of counts, each with that many blank rows, and
  // returns the number of rows left in the same order. For the exercise named by filled, the
  // fourth row (index 3) gets 8 repetitions, so it counts as used.
  const rowsAfter = (counts: Record<string, number>, filled?: string) => {
    const state = full();
    const [set] = state.drafts.A.sets;
    state.drafts.A.sets = Object.entries(counts).map(([exercise, count]) => ({
      ...set,
      exercise,
      rows: many(count, (i) => (exercise === filled && i === 3 ? { ...empty, reps: 8 } : empty)),
    }));
    return TrainingCore.validate(state).drafts.A?.sets.map((one) => one.rows.length);
  };

  // Blank rows beyond the third go only if the whole draft fits the pattern. A used row keeps its
  // own exercise at 4 while the other still drops to 3. Counts of 3 and 4 change nothing, and
  // neither does chest_01 with abs_01, because abs_01 does not count as a main exercise.
  test.each([
    ['go everywhere', { chest_01: 4, back_01: 4, abs_01: 5 }, undefined, [3, 3, 3]],
    ['stay where they are used', { chest_01: 4, back_01: 4 }, 'back_01', [3, 4]],
    ['stay when the counts differ', { chest_01: 3, back_01: 4 }, undefined, [3, 4]],
    ['stay with one main exercise', { chest_01: 4, abs_01: 4 }, undefined, [4, 4]],
  ])('%s', (_, counts, filled, expected) => {
    expect(rowsAfter(counts, filled)).toEqual(expected);
  });
});

describe('a logbook of the first version', () => {
  // The second exercise is called "constructor" to show that the lookup of old names does not find
  // what every object inherits: it has to get the general name 'Eerdere oefening'.
  const workout = {
    id: 'een',
    plan: 'A',
    date: '2023-05-01',
    effort: 'goed',
    notes: 'Oud',
    duration: 1800,
    sets: [
      { exercise: 'hinge', rows: [{ kg: 0, reps: 10, done: true }] },
      { exercise: 'constructor', rows: [{ kg: '', reps: '', done: false }] },
    ],
  };
  // The clone keeps the shared workout intact, whatever migrate does to its argument.
  const first = (changes: object = {}) =>
    structuredClone({
      version: 1,
      sessions: [{ ...workout, ...changes }],
      weights: [weighIn(81)],
      drafts: { A: workout, C: workout },
      runs: ['dropped'],
    });

  test('is converted', () => {
    const state = TrainingCore.migrate(first());
    expect(state).toMatchObject({ version: 2, runs: [], weights: [weighIn(81)] });
    // Draft C is dropped while A stays, and the old runs are emptied rather than converted. Fields
    // that the first version lacks get fixed values: week 1, createdAt 0 and no symptoms.
    expect(Object.keys(state.drafts)).toEqual(['A']);
    expect(state.sessions[0]).toMatchObject({ id: 'een', week: 1, createdAt: 0, symptoms: false });
    expect(state.sessions[0]?.sets).toMatchObject([
      { exercise: 'legacy_hinge', name: 'Heupbuiging naar de muur', legacy: true },
      { exercise: 'legacy_constructor', name: 'Eerdere oefening', target: 10 },
    ]);
  });

  // These have the right version number, so the refusal is about the contents and carries the
  // message of validate, not the one for an unknown format.
  test.each([{ effort: 'matig' }, { sets: null }, { sets: [null] }, { sets: [{ exercise: {} }] }])(
    'with %j is refused',
    (changes) => {
      expect(() => TrainingCore.migrate(first(changes))).toThrow(INVALID);
    },
  );
});

describe('whatever happens to a file', () => {
  /** Always the same numbers, so that a failure can be repeated. */
  function dice(seed: number) {
    let state = seed;
    return (sides: number): number => {
      // A linear congruential generator modulo 2^32. Math.imul keeps the low 32 bits of the
      // product, which an ordinary multiplication would lose to rounding, and >>> 0 makes the sum
      // unsigned. Seed 1 gives 1,015,568,748, about 0.236 of 2^32, so a first roll of 3 sides
      // yields 0.
      state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
      return Math.floor((state / 2 ** 32) * sides);
    };
  }

  // Kept as JSON text so that each use parses a new value, and so that "__proto__" becomes a real
  // key.
  const junk = [
    'null',
    'true',
    '-1',
    '1e308',
    '0.5',
    '""',
    '"__proto__"',
    '"constructor"',
    '"2026-02-31"',
    '[]',
    '[null]',
    '{}',
    '{"length":3}',
    '{"toString":1,"valueOf":1}',
    '{"__proto__":{"version":1}}',
  ];

  // Walks down from the top to a random place and does one piece of damage there. The object at
  // hand must have at least one key, otherwise there is nothing to pick; the walk ensures this by
  // entering only objects and lists that are not empty.
  function spoil(state: Loose, roll: (sides: number) => number): void {
    let place = state;
    for (;;) {
      const keys = Object.keys(place);
      const key = keys[roll(keys.length)]!;
      const inner = place[key];
      const isDeeper = typeof inner === 'object' && inner !== null && Object.keys(inner).length > 0;
      // Five times in six the walk goes deeper, so most damage lands inside records, yet a whole
      // branch can be hit as well. Plain values and empty objects are always hit on the spot.
      if (isDeeper && roll(6) > 0) {
        place = inner;
        continue;
      }
      // One time in four the key is deleted, which leaves a hole in a list. One time in four a
      // copy of the value lands under another name or over the first key. Otherwise junk replaces
      // the value.
      const action = roll(4);
      if (action === 0) delete place[key];
      else if (action === 1)
        place[['constructor', 'x', keys[0]!][roll(3)]!] = structuredClone(inner);
      else place[key] = JSON.parse(junk[roll(junk.length)]!);
      return;
    }
  }

  /** Every refusal is a sentence for the user, in both languages; nothing breaks by itself. */
  const sentences = new Set(TavoEnglish.map(([dutch]) => `Error: ${dutch}`));

  test('it is mended for good or refused with a sentence', () => {
    const runs = 1000;
    let refused = 0;
    for (let seed = 1; seed <= runs; seed++) {
      const roll = dice(seed);
      const state = full();
      // A roll of 0, 1 or 2 gives one, two or three faults, as the loop also runs for 0.
      for (let faults = roll(3); faults >= 0; faults--) spoil(state, roll);
      let result: string;
      try {
        result = JSON.stringify(TrainingCore.migrate(state));
      } catch (error) {
        refused++;
        // String(error) begins with the kind of error, so a TypeError from a crash is not in the
        // set and fails the test, with the seed to repeat it.
        expect(sentences, `seed ${seed}`).toContain(String(error));
        continue;
      }
      // Migrating the result again has to give the same text to the letter, key order included. A
      // repair that is finished only on a second pass fails here.
      const again = TrainingCore.migrate(JSON.parse(result));
      expect(JSON.stringify(again), `seed ${seed}`).toBe(result);
    }
    // Guards the test itself: if hardly any damage were refused, or all of it, one of the two
    // outcomes would go practically untested.
    expect(refused).toBeGreaterThan(runs / 3);
    expect(refused).toBeLessThan(runs);
  });

  test('a truncated file never becomes a logbook', () => {
    // The length stays below that of the sample, so the closing brace is always missing and
    // JSON.parse already throws. Steps of 997 characters keep the number of attempts small.
    for (let length = 0; length < sample.length; length += 997) {
      expect(() => TrainingCore.migrate(JSON.parse(sample.slice(0, length)))).toThrow();
    }
  });
});
