/*
 * Makes six logbooks at the edges of what may be stored: a bare one, and five turns of a full one.
 * For a turn, complete builds at least one record of each kind with its optional fields present,
 * picking the least, the most or a listed choice by the turn number. The result goes through JSON
 * to become a plain copy, and lengthen then pushes minimal records onto its lists, filling
 * different lists to their longest in different turns. Nothing is random, so a turn number stands
 * for the same contents in each run.
 */
import { addDays } from '../ground/days';
import type { Logbook } from './types';

// What somebody may have stored: every field at its least and its most, every choice that was ever
// offered, the longest texts and lists. Whoever has such a value must be able to open their account,
// today and in years. So never change or remove anything here, whatever a check says: only add. That
// is also why every limit is written out, and none is asked of the code that checks it.

/** With all that may be absent: the compiler names a field that the logbook has and this file hasn't. */
type Complete<T> = T extends readonly (infer Item)[]
  ? readonly Complete<Item>[]
  : T extends object
    ? { readonly [Key in keyof T]-?: Complete<Exclude<T[Key], undefined>> }
    : T;

/** A field holds one value at a time, and no logbook has room for all the longest lists. */
const TURNS = 5;

/**
 * Callers that need distinct texts of one length append a counter of fixed width: long(57) + (100
 * + at) gives 60 characters for at from 0 to 199, since 100 to 299 all have three digits.
 */
const long = (length: number): string => 'x'.repeat(length);
/**
 * The index counts from 0; a count of 0 gives an empty list without calling make.
 */
const many = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));
/**
 * Object.fromEntries loses the key names for the compiler, so the cast puts them back. make also
 * gets the place of the key, which lets neighbouring records differ within one turn.
 */
const record = <Key extends string, T>(keys: readonly Key[], make: (key: Key, at: number) => T) =>
  Object.fromEntries(keys.map((key, at) => [key, make(key, at)])) as Record<Key, T>;

/**
 * Falls on a Monday in the Gregorian calendar carried back, and also serves as the key in weekly.
 * The fillers of lengthen start in 2000, so they do not repeat this date.
 */
const FIRST = '0001-01-01';
const LAST = '9999-12-31';
/**
 * Fillers that need weeks add multiples of 7 to it, which keeps them on Mondays.
 */
const MONDAY = '2000-01-03';
/**
 * The largest finite number. Infinity would not do: JSON writes it as null.
 */
const LATEST = Number.MAX_VALUE;

/**
 * The place in this list is the at that workout and the coaching plans receive, 0 for A to 5 for
 * F.
 */
const letters = ['A', 'B', 'C', 'D', 'E', 'F'] as const;
const openSports = ['walk', 'running', 'cycling', 'rowing', 'swimming'];
/**
 * strength must stay first: sports.slice(1) and sportTasks.slice(6) rely on that to leave it out.
 */
const sports = ['strength', ...openSports, 'dance', 'boxing', 'kickboxing', 'yoga', 'pilates'];
/**
 * Six for each of the 11 sports, 66 in all, grouped by sport: sport_strength_0 to sport_strength_5
 * come first.
 */
const sportTasks = sports.flatMap((sport) => many(6, (session) => `sport_${sport}_${session}`));
/**
 * 6 letters, 66 sport tasks, run and extra make 74. The agenda slots and reward weeks take the
 * first 66 in one turn and the last 66 in another; the two overlap, so together they hold all 74.
 */
const tasks = [...letters, ...sportTasks, 'run', 'extra'];
/**
 * Nine groups of 25 make 225 exercises. The coaching plans walk through them, 6 plans of 18 in a
 * turn: turn 0 takes places 0 to 107, turn 1 takes 108 to 215, and turn 2 starts at 216 and wraps
 * round after 224, by which time all have been used.
 */
const muscles = [
  'chest',
  'back',
  'shoulders',
  'thighs',
  'glutes',
  'calves',
  'biceps',
  'triceps',
  'abs',
] as const;
/** "chest_01" to "abs_25". */
const exercises = muscles.flatMap((group) =>
  many(25, (index) => `${group}_${String(index + 1).padStart(2, '0')}`),
);
const nutrients = ['protein', 'carbs', 'sugars', 'fat', 'saturated', 'fiber', 'salt'] as const;
/**
 * A nutrient that is not known is null, not 0; kcal has a number even then. Also used by the
 * fillers for foods and entries.
 */
const unknown = { kcal: 0, ...record(nutrients, () => null) };

/** One of everything, with every field. */
function complete(turn: number): Complete<Logbook> {
  // Picks by turn, wrapping round: with three values, turns 0 to 4 give the first, second, third,
  // first, second. With five turns a sixth value would never be used. Fields with equally many
  // choices move together, and several pairs below depend on that. The const type parameter keeps
  // literals such as 'light' from widening to string.
  const one = <const Values extends readonly unknown[]>(...values: Values): Values[number] =>
    values[turn % values.length];
  // False in turns 0, 2 and 4, true in 1 and 3, for all fields that share it.
  const flag = one(false, true);
  // In step with flag: FIRST where that is false, LAST where it is true.
  const day = one(FIRST, LAST);
  // Shared by records of different kinds. Lists that start with several records put an index in
  // their ids instead: long(79) + at is 80 characters for the four entries.
  const id = one('x', long(80));
  const text = (most: number) => one('', long(most));
  // Unlike text, this starts at one character instead of none.
  const name = (most: number) => one('x', long(most));
  // All zero, all at the most, or unknown. kcal has a limit of its own: the product of a
  // replacement gets 1000, with 100 for the rest.
  const nutrition = (kcal: number, rest: number) =>
    one(
      { kcal: 0, ...record(nutrients, () => 0) },
      { kcal, ...record(nutrients, () => rest) },
      unknown,
    );

  // The choice goes by at instead of the turn, so one turn shows all five: drafts A to F get 0 to
  // 5, and F comes back to 'warming' because 5 % 5 is 0.
  const checkIn = (at: number) => ({
    choice: (['warming', 'review', 'standard', 'lighter', 'skipped'] as const)[at % 5]!,
    at: one(0, LATEST),
    answers: record(['sleep', 'energy', 'motivation', 'recheck'], () => one('good', 'low')),
    original: many(18, () => ({ id: text(50), count: one(1, 5) })),
    remaining: one(0, 300),
    startedAt: one(0, 1e14),
    targetMinutes: one(0, 600),
  });
  // min, max and target have two choices each, so they are all 1 or all 100, and min does not pass
  // max. source and basis are paired the same way: 'related' goes with from, 'profile' with sex,
  // level and weight. A kg or reps that is not filled in is '' rather than null.
  const set = () => ({
    exercise: text(50),
    name: text(100),
    timed: flag,
    variant: text(100),
    min: one(1, 100),
    max: one(1, 100),
    target: one(1, 100),
    hint: text(2000),
    rows: many(one(1, 5), () => ({
      kg: one(0, 500, ''),
      reps: one(0, 100, ''),
      done: true,
      warmup: flag,
    })),
    added: one(1, 5),
    previousKg: one(0, 500, ''),
    nextIncrease: one(0, 20),
    carry: {
      sessionId: text(100),
      variant: text(100),
      rows: many(one(1, 5), () => ({ kg: one(0, 500), reps: one(1, 100) })),
      increase: one(0, 20),
    },
    estimate: {
      kg: 20,
      reps: 10,
      unit: 'kg',
      anchor: 'chest_01',
      source: one('related', 'profile'),
      basis: one({ from: ['chest_01'] }, { sex: 'female', level: 'beginner', weight: 70 }),
    },
    swapped: flag,
    swappedFrom: 'chest_02',
    benchmarkPeriod: 'strength-1',
    legacy: flag,
  });
  // For drafts, record calls this with the letter and its place; the finished session passes 'A'
  // alone, so at is 0 there. What that session has on top, such as duration, is added by the
  // caller.
  const workout = (plan: (typeof letters)[number], at = 0) => ({
    injuryPreparedAt: one(0, 1e15),
    injuryContext: text(10_000),
    id: text(100),
    title: text(80),
    plan,
    date: day,
    week: one(1, 52),
    createdAt: one(0, 1e14),
    effort: one('licht', 'goed', 'zwaar'),
    symptoms: flag,
    notes: text(2000),
    sets: many(one(1, 18), set),
    checkIn: checkIn(at),
    pausedSeconds: one(0, 86_400),
  });

  // Three anchors, each id picked from its own string: the first gives thighs_01, glutes_25 and
  // calves_25 in turns 0 to 2. Both the intake and the strength period use them, and lengthen
  // takes them over from that period.
  const anchors = ['thighs_01 glutes_25 calves_25', 'chest_01 chest_25', 'back_01 back_25'].map(
    (ids) => ({ id: one(...ids.split(' ')), variant: name(100), mode: one('body', 'load') }),
  );
  // Three lengths meet two values, so turns 0 to 4 give six times 15, one 120, an empty list, six
  // times 120 and one 15.
  const minutes = many(one(6, 1, 0), () => one(15, 120));
  // pregnancyWeek in the intake also has two choices, which keeps them paired: 0 with false, 42
  // with true.
  const pregnant = flag;
  // The sports for which the intake holds minutes. strength drops out in turn 2, when minutes is
  // empty; boxing and kickboxing, which both end in 'boxing', drop out in turns 1 and 3, when
  // pregnant is true.
  const planned = sports.filter((sport) =>
    sport === 'strength' ? minutes.length > 0 : !(pregnant && sport.endsWith('boxing')),
  );
  // Goes into both onboarding and coaching. What describes the strength sessions derives from
  // minutes, so the lengths agree: turn 1 has one item in minutes, in sports.strength and in
  // strengthLayout.sessions.
  const intake = {
    goal: one('health', 'strength', 'muscle', 'loss'),
    sex: one('female', 'male', 'unspecified'),
    age: one(16, 100),
    weight: one(35, 300, null),
    height: one(130, 220, null),
    activity: one('sedentary', 'light', 'moderate', 'active', null),
    experience: one('beginner', 'regular', 'experienced'),
    pregnant,
    pregnancyWeek: one(0, 42),
    postpartumMonths: one(0, 36, null),
    breastfeeding: one('none', 'exclusive', 'mixed'),
    medical: flag,
    cleared: flag,
    medicalAdviceAccepted: flag,
    medicalAssumed: day,
    pain: one([], ['shoulder', 'back', 'knee', 'pelvis', 'wrist']),
    missesStrength: flag,
    sleep: one('low', 'normal'),
    trainingPlace: one('home', 'gym'),
    gymStyle: one('machines', 'mixed', 'free'),
    equipment: one(
      [],
      'db bar ez plates rack bench incline decline legcurl legext high low adjustable double handle rope ankle band pullup step ball slider abwheel landmine suspension kettlebell calfmachine legpress'.split(
        ' ',
      ),
    ),
    minutes,
    sports: record(planned, (sport) =>
      sport === 'strength' ? minutes : many(6, () => one(15, 120)),
    ),
    openTime: one([], openSports),
    cycleWeeks: one(8, 10),
    running: one(0, 1, 2),
    targetWeight: one(35, 300, null),
    pace: one(0.25, 0.5, 0.75, null),
    targetDate: one(FIRST, LAST, null),
    strengthBenchmarks: anchors,
    strengthLayout: {
      version: 1,
      mode: one('auto', 'custom'),
      sessions: minutes.map(() => ({ groups: one([], muscles) })),
      template: one('full', 'upperLower', 'hybrid', 'ppl', 'mixed'),
    },
    weekPreferences: {
      version: 1,
      mode: one('fixed', 'flexible'),
      days: one([6], [0, 1, 2, 3, 4, 5, 6]),
      preferredOff: one([], [0, 1, 2, 3, 4, 5, 6]),
      dayMinutes: record(['0', '1', '2', '3', '4', '5', '6'], () => one(15, 120)),
      fixed: [...letters, ...sportTasks.slice(6)].map((task) => ({ task, weekday: one(0, 6) })),
      intensities: record(sports.slice(1), () => one('light', 'normal', 'hard')),
    },
  } as const;
  // The parts of either macroSplit add up to 100. Used twice: as the current goals and, with a
  // date, as the first record in rewards.goals.
  const goals = {
    kcal: one(500, 6000, null),
    water: one(250, 6000),
    kcalSource: one('profile', 'calculated', 'manual'),
    macroSplit: one({ carbs: 1, protein: 1, fat: 98 }, { carbs: 98, protein: 1, fat: 1 }),
  };
  // Other fields of healthProfile follow this one: 'pregnant', in turn 2, brings dueDate and
  // checkAfter; 'recovery', in turn 3, brings endedDate. In the other turns all three are empty.
  const situation = one('unknown', 'none', 'pregnant', 'recovery');

  // Some neighbours belong together, so change their choices together. adults and children run 0
  // and 1, 12 and 12, 1 and 0, so they are not both 0; done and skipped in the agenda's history
  // are not both true; dueAt lies 7,200,000 above cookedAt.
  return {
    version: 2,
    tracker: {
      version: 1,
      goals,
      goalSetupDone: flag,
      foods: [
        {
          id,
          name: name(120),
          nameEn: text(2048),
          category: text(2048),
          unit: 'g',
          per100: nutrition(100_000, 100_000),
          portion: one(0.01, 10_000),
          portionName: 'stuk',
          note: text(2048),
          source: text(2048),
          sourceURL: text(2048),
          barcode: '00000000000000',
          brand: text(2048),
          imageURL: text(2048),
          packQuantity: 10_000,
          portionBasis: one('user', 'piece'),
          portionSourceLabel: text(2048),
          portionEstimated: true,
          portionNeedsWeight: true,
          labelEdited: true,
          aliases: one([], [long(2048)]),
          composed: one(null, { portions: 1, ingredients: [] }),
        },
      ],
      entries: (['Ontbijt', 'Lunch', 'Avondeten', 'Tussendoor'] as const).map((meal, at) => ({
        id: one(`${at}`, long(79) + at),
        date: day,
        meal,
        name: name(120),
        quantity: one(0.01, 10_000),
        unit: name(50),
        perUnit: nutrition(100_000, 100_000),
        recipeId: id,
        loggedAt: one(0, Number.MAX_SAFE_INTEGER),
        cookId: id,
      })),
      water: [{ id, date: day, ml: one(1, 3000) }],
      cooking: {
        version: 1,
        enabled: flag,
        events: [
          {
            id,
            recipeId: id,
            date: day,
            cookedAt: one(0, 1e15),
            dueAt: one(0, 1e15) + 7_200_000,
            remind: flag,
            dismissed: flag,
          },
        ],
      },
    },
    profile: {
      startDate: day,
      startWeight: one(20, 400, null),
      milestones: [{ date: FIRST, kg: one(20, 400) }],
      routeEvents: [
        {
          kg: one(-LATEST, LATEST),
          date: one(FIRST, LAST, null),
          outcome: one('reached', 'missed'),
          on: day,
          weight: one(-LATEST, LATEST, null),
        },
      ],
    },
    sessions: [
      { ...workout('A'), duration: one(0, 86_400), dumbbellEach: flag, devSample: text(100) },
    ],
    weights: [{ id: text(100), date: FIRST, kg: one(20, 400), devSample: text(100) }],
    runs: [
      {
        id: text(100),
        date: day,
        minutes: one(1, 300),
        distanceKm: one(0.01, 100, null),
        notes: text(2000),
        symptoms: flag,
        devSample: text(100),
      },
    ],
    drafts: record(letters, workout),
    weekly: { [FIRST]: { extra: flag, skipped: one([], tasks) } },
    reminderDay: one('', LAST),
    recipeFavorites: [id],
    mealHousehold: {
      adults: one(0, 12, 1),
      children: one(1, 12, 0),
      childPortion: 0.5,
    },
    intro: { welcome: flag, tour: one('v0', 'v999') },
    onboarding: {
      version: 1,
      training: {
        intake,
        step: one(0, 6),
        firstPart: one(0, 3),
        interlude: one('', 'rhythm', 'nutrition', 'family', 'food'),
        routeRows: one(null, [], [{ date: long(300), kg: long(300) }]),
        routeEdited: flag,
        reviewedSex: one('female', 'male', 'unspecified', null),
        originalSex: one('female', 'male', 'unspecified', null),
        goalSwitched: flag,
      },
      nutrition: {
        answers: record(
          many(one(0, 60), (at) => `${long(58)}${10 + at}`),
          () => long(300),
        ),
        step: one(0, 3),
      },
    },
    recipeReplacements: [
      {
        recipeId: id,
        index: one(0, 99),
        original: name(500),
        name: name(100),
        food: null,
        amount: one(Number.MIN_VALUE, 100_000),
        unit: one('g', 'ml'),
        product: {
          unit: one('g', 'ml'),
          source: one('openfoodfacts', 'label'),
          brand: text(80),
          barcode: one('00000000', '99999999999999'),
          per100: nutrition(1000, 100),
        },
      },
    ],
    strengthIndex: {
      version: 1,
      legacy: [{ date: day, strength: one(Number.MIN_VALUE, LATEST) }],
      periods: [{ id: name(100), startDate: day, startedAt: 0, anchors, devSample: text(100) }],
    },
    injuries: {
      version: 1,
      entries: (
        ['shoulder', 'elbow', 'wrist', 'back', 'hip', 'knee', 'ankle', 'leg', 'neck'] as const
      ).map((region, at) => ({
        id: one(`${at}`, long(99) + at),
        region,
        side: one('left', 'right', 'both'),
        started: FIRST,
        consentAt: day,
        cleared: flag,
        needsCare: flag,
        ended: one(null, LAST),
        updatedAt: one(0, 1e15),
      })),
    },
    bodyProgress: {
      version: 1,
      enabled: flag,
      model: one('female', 'male', null),
      offerHidden: flag,
      height: one(130, 220),
      measurements: [
        {
          date: FIRST,
          values: {
            chest: one(30, 220),
            arm: one(10, 90),
            waist: one(30, 220),
            hips: one(30, 240),
            thigh: one(15, 140),
          },
          fat: one(3, 70),
          id: text(100),
          devSample: text(100),
        },
      ],
    },
    healthProfile: {
      version: 1,
      situation,
      dueDate: situation === 'pregnant' ? LAST : '',
      endedDate: situation === 'recovery' ? FIRST : '',
      breastfeeding: one('unknown', 'none', 'exclusive', 'mixed'),
      checkAfter: situation === 'pregnant' ? FIRST : '',
      consentAt: day,
      since: { day: one('', FIRST, LAST), consentAt: day },
      trainingReview: flag,
    },
    trainingPause: {
      version: 1,
      active: flag,
      started: day,
      until: one('', LAST),
      remind: flag,
      token: name(80),
    },
    homePreferences: { recipesHidden: flag, recipesDismissedWeek: one('', LAST) },
    activityDrafts: record(sportTasks, (_, at) => ({
      elapsed: one(0, 86_400),
      updatedAt: one(0, 1e15),
      source: one('timer', 'manual'),
      draft: {
        date: day,
        minutes: text(at ? 10 : 2000),
        distance: text(at ? 10 : 2000),
        effort: text(at ? 10 : 2000),
        notes: text(at ? 10 : 2000),
      },
      checkIn: checkIn(at),
    })),
    modulePreferences: {
      version: 1,
      status: one('pending', 'configured'),
      enabled: one([], ['recipes', 'training', 'diary', 'agenda', 'progress', 'water']),
      legacyNoticeDismissed: flag,
    },
    rewards: {
      version: 1,
      started: day,
      celebrations: flag,
      seen: many(one(0, 200), (at) => long(57) + (100 + at)),
      goals: [{ ...goals, date: FIRST }],
      weeks: [{ week: MONDAY, tasks: one([], tasks.slice(0, 66), tasks.slice(-66)) }],
    },
    trainingPreferences: { checkIn: flag },
    chartPreferences: { hidden: one([], ['calories', 'water', ...sports, 'weight']) },
    agenda: {
      version: 1,
      slots: one(tasks.slice(0, 66), tasks.slice(-66)).map((task) => ({
        task,
        weekday: one(0, 6),
        time: one('00:00', '23:59'),
      })),
      meals: [
        {
          id: text(100),
          recipe: id,
          slot: one('breakfast', 'lunch', 'dinner'),
          date: day,
          time: one('00:00', '23:59'),
          adults: one(0, 12, 1),
          children: one(1, 12, 0),
        },
      ],
      reminders: flag,
      dates: tasks.map((task) => ({ task, date: FIRST, time: one('00:00', '23:59') })),
      history: [
        {
          id: text(100),
          date: day,
          time: one('00:00', '23:59'),
          task: one('A', 'run', 'extra', 'sport_yoga_5'),
          name: text(100),
          minutes: one(1, 600),
          done: one(false, true, false),
          skipped: one(false, false, true),
        },
      ],
    },
    coaching: {
      version: 1,
      complete: true,
      intake,
      startDate: day,
      plans: record(letters, (_, at) => ({
        title: text(80),
        // Titles and numbers of sets that the application chose are brought up to date.
        autoTitle: false,
        ownSets: true,
        minutes: one(15, 120),
        items: many(18, (item) => ({
          id: exercises[((turn * 6 + at) * 18 + item) % exercises.length]!,
          sets: one(1, 5),
          reps: one(1, 100),
          locked: flag,
        })),
        asked: {
          minutes,
          kept: minutes.map((_, place) => place),
          fixed: letters.map((task) => ({ task, weekday: one(0, 6) })),
          strengthLayout: intake.strengthLayout,
        },
      })),
    },
    activities: sports.map((sport, at) => ({
      id: one(`${at}`, long(98) + (10 + at)),
      task: `sport_${sport}_${one(0, 5)}`,
      sport,
      date: day,
      minutes: one(1, 600),
      distance: one(0.01, 100, null),
      effort: text(50),
      notes: text(1000),
      devSample: text(100),
    })),
    recipePreferences: {
      version: 1,
      introduced: flag,
      diet: one('all', 'vegetarian', 'vegan'),
      exclude: one(
        [],
        [
          ...(['kip', 'rund', 'varken', 'vis', 'gluten', 'crustaceans', 'eggs', 'fish'] as const),
          ...(['peanuts', 'soy', 'milk', 'nuts', 'celery', 'mustard', 'sesame'] as const),
          ...(['sulphites', 'lupin', 'molluscs'] as const),
        ],
      ),
    },
  };
}

/** Adds to each list what has no more than it must, until it is as long as it may be in its turn. */
function lengthen(logbook: Logbook, turn: number): Logbook {
  // T comes from the list alone, so the compiler then holds make to the type of that list: a
  // filler that lacks a required field does not compile. longest is the turn in which the list
  // grows to most; in the other turns one record is added.
  const fill = <T>(list: T[], longest: number, most: number) => ({
    // What complete put in counts too: sessions start with 1 and get 4999, entries start with 4
    // and get 8896. All go in as arguments of a single push, and engines limit how many a call may
    // take, so a very much longer list would have to be pushed in parts.
    with: (make: (at: number) => T) =>
      list.push(...many(turn === longest ? most - list.length : 1, make)),
  });
  // Starts a day after MONDAY, at 2000-01-04, and gives another date for each at.
  const dayAt = (at: number) => addDays(MONDAY, at + 1);
  // These are the logbook's own objects, so a push lands in it. Required lifts the question mark
  // from the top level only; deeper fields such as agenda.history still need the exclamation mark.
  const { tracker, profile, strengthIndex, agenda, rewards } = logbook as Required<Logbook>;

  // All on the same date: the id alone tells these sessions apart.
  fill(logbook.sessions, 0, 5000).with((at) => ({
    id: `${at}`,
    plan: 'A',
    date: MONDAY,
    week: 1,
    createdAt: 0,
    effort: 'goed',
    symptoms: false,
    notes: '',
    sets: [
      {
        exercise: '',
        name: '',
        variant: '',
        min: 1,
        max: 1,
        target: 1,
        hint: '',
        rows: [{ kg: '', reps: '', done: true }],
        previousKg: '',
      },
    ],
    duration: 0,
  }));
  // One date for each weigh-in, all later than the FIRST that complete used.
  fill(logbook.weights, 0, 5000).with((at) => ({ date: dayAt(at), kg: 70 }));

  fill(tracker.water, 1, 15_000).with((at) => ({ id: `${at}`, date: MONDAY, ml: 250 }));
  // distanceKm is left out here, where complete gives a number or null.
  fill(logbook.runs, 1, 5000).with((at) => ({
    id: `${at}`,
    date: MONDAY,
    minutes: 30,
    notes: '',
    symptoms: false,
  }));

  // The ids get an a, because complete numbers its 11 activities '0' to '10' in even turns and a
  // bare number would come twice.
  fill(logbook.activities!, 2, 5000).with((at) => ({
    id: `a${at}`,
    task: 'sport_yoga_0',
    sport: 'yoga',
    date: MONDAY,
    minutes: 60,
    distance: null,
    effort: '',
    notes: '',
  }));
  // A goal without kcalSource and macroSplit, and with kcal null.
  fill(rewards.goals, 2, 5000).with((at) => ({ date: dayAt(at), kcal: null, water: 2000 }));
  // at + 1 skips MONDAY, which complete has used: the first week added is 2000-01-10.
  fill(rewards.weeks, 2, 1500).with((at) => ({ week: addDays(MONDAY, 7 * (at + 1)), tasks: [] }));
  fill(strengthIndex.legacy, 2, 5000).with((at) => ({ date: dayAt(at), strength: 100 }));
  // One measured value is enough; the other four are absent rather than null.
  fill(logbook.bodyProgress!.measurements, 2, 1200).with((at) => ({
    date: dayAt(at),
    values: { arm: 30 },
  }));

  // In 'ml', as the food from complete is in 'g': both units occur in one logbook.
  fill(tracker.foods, 3, 1000).with((at) => ({
    id: `${at}`,
    name: 'x',
    unit: 'ml',
    per100: unknown,
  }));
  // No slot here, while complete gives one.
  fill(agenda.meals, 3, 2000).with((at) => ({
    id: `${at}`,
    recipe: 'x',
    date: MONDAY,
    time: '18:00',
    adults: 1,
    children: 0,
  }));
  fill(agenda.history!, 3, 2000).with((at) => ({
    id: `${at}`,
    date: MONDAY,
    time: '18:00',
    task: 'A',
    name: '',
    minutes: 1,
    done: false,
    skipped: false,
  }));
  // The task is the same throughout, so the dates must tell these apart: a week between them, from
  // MONDAY on. complete brought 74, which leaves 326 to add in turn 3.
  fill(agenda.dates!, 3, 400).with((at) => ({
    task: 'A',
    date: addDays(MONDAY, 7 * at),
    time: '18:00',
  }));
  fill(logbook.recipeFavorites, 3, 500).with((at) => `${at}`);
  // The other form of a replacement: food holds a text and product is absent, where complete has
  // food null and a product.
  fill(logbook.recipeReplacements!, 3, 1000).with((at) => ({
    recipeId: `${at}`,
    index: 0,
    original: 'x',
    name: 'x',
    food: 'x',
    amount: 1,
    unit: 'g',
  }));
  // startedAt counts from 1, as the period from complete has 0.
  fill(strengthIndex.periods, 3, 100).with((at) => ({
    id: `${at}`,
    startDate: MONDAY,
    startedAt: at + 1,
    anchors: strengthIndex.periods[0]!.anchors,
  }));
  // The i keeps these ids apart from '0' to '8', which complete uses in even turns. They end on
  // the day they start, so no second open knee entry arises beside the one that complete leaves
  // open in those turns.
  fill(logbook.injuries!.entries, 3, 200).with((at) => ({
    id: `i${at}`,
    region: 'knee',
    side: 'left',
    started: MONDAY,
    consentAt: MONDAY,
    cleared: false,
    needsCare: false,
    ended: MONDAY,
    updatedAt: 0,
  }));
  // Keeps the same distance between cookedAt and dueAt as the event from complete.
  fill(tracker.cooking!.events, 3, 100).with((at) => ({
    id: `${at}`,
    recipeId: 'x',
    date: MONDAY,
    cookedAt: at,
    dueAt: at + 7_200_000,
    remind: false,
    dismissed: false,
  }));
  // validateMilestones takes at most 30 and refuses a date that comes twice. The dates also rise
  // from FIRST on, the order into which normalizeMilestones sorts, so a round trip leaves the list
  // as it was.
  fill(profile.milestones, 3, 30).with((at) => ({ date: dayAt(at), kg: 70 }));
  // These are all alike and have no id; weight is left out, where complete has a number or null.
  fill(profile.routeEvents!, 3, 200).with(() => ({
    kg: 70,
    date: null,
    outcome: 'reached',
    on: MONDAY,
  }));

  // Of the 15,000 that are allowed, this many fit in a logbook.
  fill(tracker.entries, 4, 8900).with((at) => ({
    id: `e${at}`,
    date: MONDAY,
    meal: 'Lunch',
    name: 'x',
    quantity: 1,
    unit: 'g',
    perUnit: unknown,
  }));
  // The object that came in, changed in place. It is a JSON copy, in which the intake that
  // complete used twice has become two separate objects.
  return logbook;
}

/** Nothing but what each record must have. */
const bare: Logbook = {
  version: 2,
  tracker: { version: 1, goals: { kcal: null, water: 2000 }, foods: [], entries: [], water: [] },
  profile: { startDate: MONDAY, startWeight: null, milestones: [] },
  sessions: [],
  weights: [],
  runs: [],
  drafts: {},
  weekly: {},
  reminderDay: '',
  recipeFavorites: [],
  mealHousehold: { adults: 1, children: 0, childPortion: 0.5 },
  intro: {},
  onboarding: { version: 1 },
  bodyProgress: { version: 1, enabled: false, model: null, measurements: [] },
  activityDrafts: {
    sport_yoga_0: {
      elapsed: 0,
      updatedAt: 0,
      source: 'timer',
      draft: { date: MONDAY, minutes: '', distance: '', effort: '', notes: '' },
    },
  },
  agenda: { version: 1, slots: [], meals: [], reminders: false },
  coaching: {
    version: 1,
    complete: true,
    intake: {
      goal: 'health',
      sex: 'female',
      age: 30,
      weight: null,
      height: null,
      activity: null,
      experience: 'beginner',
      pregnant: false,
      pregnancyWeek: 0,
      postpartumMonths: null,
      breastfeeding: 'none',
      medical: false,
      cleared: false,
      pain: [],
      sleep: 'normal',
      equipment: [],
      minutes: [30],
      cycleWeeks: 8,
      running: 0,
    },
    startDate: MONDAY,
    plans: { A: { title: '', minutes: 30, items: [] } },
  },
};

/** Logbooks as they may be stored, each made when it is asked for: they are large. */
export const outermost: readonly (() => Logbook)[] = [
  () => bare,
  ...many(TURNS, (turn) => () => lengthen(JSON.parse(JSON.stringify(complete(turn))), turn)),
];
