/*
 * Describes every picture as data: where the page starts, whose logbook is signed in and what is
 * done before the photograph. The first half builds people in different situations and the small
 * steps that presses, dialogs and workouts need; the list at the end combines them. The logbooks
 * are made once, while the module loads, and are dated from today, so that weeks, streaks and
 * deadlines come out the same whenever it runs. Many pictures share a logbook, so steps have to
 * cope with what an earlier picture left behind, or take a copy of their own.
 */
import type { Page } from 'playwright-core';
import type { RunningServer } from '../../server';
import { TavoDevData } from '../../src/developer/sample-data';
import { addDays, day, monday } from '../../src/ground/days';
import { sampleLogbook } from '../../src/logbook/sample';
import type { Logbook } from '../../src/logbook/types';
import { TavoModules } from '../../src/modules/registry';
import { loadRecipes } from '../../src/recipes/catalogue';
import { RecipeBook } from '../../src/recipes/library/book';
import { begin, goTo, type Stage } from '../../src/training/plan/coach/wizard/talk-core';
import { type Intake, PelaCoachCore } from '../../src/training/plan/coach-core';
import { TavoTrainingWeek } from '../../src/training/week/week-core';
import { fixedPlanLogbook, settledLogbook, untilPressable } from './app';
import { sampleTracker } from './sample-diary';
import { sampleUsage } from './sample-usage';
import { years } from './years';

/**
 * Without `logbook` nobody is signed in, which is something else than an empty record. `prepare`
 * should end by waiting for what the picture is about whenever that appears later than the last
 * press.
 */
export interface Screen {
  /** Names the picture, and chooses it: `npm run shots -- kit`. */
  name: string;
  path: string;
  /** Brings the page into the state to be photographed. */
  prepare?(page: Page): Promise<unknown>;
  /** Signs in an account with this logbook; an empty record is a fresh one. */
  logbook?: object;
  /** What the server has to hold beside that account; once. */
  furnish?(server: RunningServer, email: string): Promise<unknown>;
  /** Only what the window shows; needed for dialogs, which cover the window and not the page. */
  window?: boolean;
  /** Only this element. */
  part?: string;
}

/**
 * Several elements may match, and the first one is taken where Playwright would otherwise refuse
 * to choose. A click waits until its element is there and can be pressed, so presses in a row need
 * no waiting in between.
 */
const press = (page: Page, selector: string) => page.locator(selector).first().click();

/** For what opens by itself or is fetched on its first use. */
const dialog = (page: Page) => page.waitForSelector('dialog[open]');

/** Presses what opens a dialog. */
async function open(page: Page, selector: string): Promise<void> {
  await press(page, selector);
  // Any open dialog will do. If one was open before the press, this returns at once and says
  // nothing about the new one.
  await dialog(page);
}

/**
 * Makes a `prepare` out of selectors alone, so that simple screens need no function of their own.
 * It ends with the last click and does not wait for what that click brings about; use `opening`
 * when that is a dialog.
 */
const pressing =
  (...selectors: string[]) =>
  async (page: Page): Promise<void> => {
    // One after the other, because a later selector often exists only once the earlier press has
    // been handled.
    for (const selector of selectors) await press(page, selector);
  };

/** The last press opens a dialog. */
const opening =
  (...selectors: string[]) =>
  async (page: Page): Promise<void> => {
    // `pressing` only returns a function, hence the second call with the page.
    await pressing(...selectors)(page);
    await dialog(page);
  };

/** What a window shows of one page, by what was done there. */
const states = (
  path: string,
  logbook: object | undefined,
  prepared: Record<string, NonNullable<Screen['prepare']>>,
): Screen[] =>
  Object.entries(prepared).map(([name, prepare]) => ({
    name,
    path,
    prepare,
    window: true,
    ...(logbook && { logbook }),
  }));

/** Somebody in the tenth week of the fixed plan, who trained once this week and ran today. */
function halfway(): Logbook {
  // Read once, so that all dates below belong to the same day, even around midnight.
  const today = day();
  // 68 days with today as the last, which is why the start date lies 67 days back. That is nine
  // full weeks and five days, so today falls in the tenth week.
  const { sessions, runs, weights } = sampleLogbook(68, today);
  const now = monday(today);
  // The first A session serves as the model for this week's: below it is copied with an id, date
  // and note of its own. At least one A session must therefore be in the sample.
  const [session] = sessions.filter(({ plan }) => plan === 'A');
  const run = { id: 'run', date: today, minutes: 20.5, distanceKm: 5, notes: '', symptoms: false };
  // Sessions and runs from this Monday on are dropped and replaced by exactly one of each, so the
  // week looks the same on any weekday. The weights lose 0, 0.4 and 0.8 kg in turn, which keeps
  // the line from being too smooth.
  return settledLogbook({
    profile: { startDate: addDays(today, -67), startWeight: 84, milestones: [] },
    sessions: [
      ...sessions.filter(({ date }) => date < now),
      { ...session!, id: 'now', date: now, notes: 'Ging lekker, volgende keer iets zwaarder.' },
    ],
    runs: [...runs.filter(({ date }) => date < now), run],
    weights: weights.map(({ date, kg }, week) => ({ date, kg: kg - (week % 3) * 0.4 })),
  });
}

/**
 * Shared by many screens and also spread into `following` and `keptUp`, so a change in `halfway`
 * shows on all of those.
 */
const trained = halfway();
/** Whoever puts off the coach's questions trains by the fixed plan, and always begins on Home. */
const postponed = fixedPlanLogbook();
/**
 * Goes to the plan from within the page, for somebody whose visit starts on Home whatever the
 * address says.
 */
const toPlan = (page: Page) =>
  page.evaluate(() => {
    // The button has no listener of its own and counts on the page handling clicks on `data-view`
    // higher up. It must therefore hang in the body when it is clicked, and is gone again before
    // the photograph.
    const button = document.createElement('button');
    button.dataset.view = 'plan';
    document.body.append(button);
    button.click();
    button.remove();
  });
/**
 * The starting point for people with nothing special. Later logbooks spread its `tracker` to
 * change only the water or the goals.
 */
const settled = settledLogbook();
/** Somebody with a personal plan. */
const planned = settledLogbook({
  coaching: PelaCoachCore.generate(PelaCoachCore.defaults(), day()),
});
/** Somebody who keeps a food diary. */
const eater = settledLogbook({ tracker: sampleTracker() });
/** Somebody with a full week: strength in the gym, a run and yoga. */
const sports = { strength: [45, 45, 30], running: [30], yoga: [60] };
/**
 * `minutes` has to tell the same as `sports.strength`. Whoever changes the sports, as `yearLong`
 * does, must pass both. The goal here is 8.4 kg, from 78.4 down to 70.
 */
const busy: Intake = {
  ...PelaCoachCore.defaults(),
  experience: 'regular',
  equipment: ['db', 'bench'],
  goal: 'loss',
  weight: 78.4,
  targetWeight: 70,
  sports,
  minutes: sports.strength,
  weekPreferences: TavoTrainingWeek.defaults(),
  openTime: ['running'],
};
/**
 * The plan begins today, so the whole week is still to be done.
 */
const personal = settledLogbook({ coaching: PelaCoachCore.generate(busy, day()) });

/** Somebody who was called away from one of the coach's questions. */
function talkingAt(stage: Stage): Logbook {
  // The talk starts from somebody who already has a plan, so the questions have answers to show.
  // `goTo` changes `talk` itself; its result is not used.
  const talk = begin(personal, { diary: true, recipes: false });
  goTo(talk, stage);
  // The plan is taken away again and the talk is kept under `onboarding`, which leaves it
  // unfinished at the given stage.
  return settledLogbook({ coaching: null, onboarding: { version: 1, training: talk } });
}

/** Somebody on the way to a lower weight, with everything known. */
const slimming = settledLogbook({
  coaching: PelaCoachCore.generate(
    {
      ...PelaCoachCore.defaults(),
      sex: 'female',
      age: 34,
      height: 170,
      weight: 80,
      activity: 'light',
      goal: 'loss',
      targetWeight: 70,
    },
    day(),
  ),
});
/** The same person, ten weeks on, who notes everything. */
const following: Logbook = {
  ...trained,
  coaching: slimming.coaching!,
  tracker: sampleTracker(),
  profile: {
    startDate: addDays(day(), -70),
    startWeight: 80,
    milestones: [
      { date: addDays(day(), 30), kg: 75 },
      { date: addDays(day(), 120), kg: 70 },
    ],
  },
  weights: [80, 79.6, 79.7, 78.9, 78.4, 78.6, 77.9, 77.2, 77, 76.4].map((kg, week) => ({
    date: addDays(day(), 7 * week - 65),
    kg,
  })),
  bodyProgress: {
    version: 1,
    enabled: false,
    model: null,
    measurements: [
      { date: addDays(day(), -65), values: { waist: 88, hips: 104 } },
      { date: addDays(day(), -2), values: { waist: 84.5, hips: 102 } },
    ],
  },
};
/** What was told once is not told on the next picture, unless it is kept to this one. */
const keepHere = (page: Page) => page.route('**/rpc/save_morsk_logbook*', (route) => route.abort());

/** Weighs in on Home, where a goal is told of that was reached or whose date has passed. */
async function weighIn(page: Page, kg: string): Promise<void> {
  // Has to be in place before the form is sent, or the weight and the news told would be saved and
  // missing from the next picture.
  await keepHere(page);
  await open(page, '#dashboard-measure');
  await page.fill('#weight-kg', kg);
  await press(page, '#weight-form [type=submit]');
  // Only a weight that settles a goal brings this card, so a `kg` that fits no milestone ends in a
  // timeout.
  await page.waitForSelector('#route-card[open]');
}
/** The same person, who likes to see it in 3D. */
const inShape: Logbook = {
  ...following,
  bodyProgress: {
    version: 1,
    enabled: true,
    model: 'female',
    height: 170,
    measurements: [
      {
        date: addDays(day(), -65),
        values: { chest: 98, arm: 31, waist: 88, hips: 104, thigh: 61 },
        fat: 34,
      },
      { date: addDays(day(), -30), values: { waist: 86, hips: 103 } },
      {
        date: addDays(day(), -2),
        values: { chest: 95, arm: 30, waist: 82.5, hips: 100, thigh: 59.5 },
        fat: 30,
      },
    ],
  },
};
/**
 * Waits for the canvas in which the body is drawn. It must be a direct child of the host.
 */
const figure = (page: Page) => page.waitForSelector('.body-host > canvas');
// Must be done before `yearLong` is called below, because that asks for the original recipes.
await loadRecipes();

/** Somebody with a year of training, food and measurements, who wants to be lighter by the summer. */
function yearLong(): Logbook {
  const today = day();
  const began = addDays(today, -365);
  // Hides the `sports` above within this function: two strength trainings instead of three,
  // walking and no yoga.
  const sports = { strength: [45, 45], running: [30], walk: [40] };
  // The plan is made as of a year ago and not as of today, so that the whole year of training can
  // fall under it.
  const logbook = settledLogbook({
    coaching: PelaCoachCore.generate({ ...busy, sports, minutes: sports.strength }, began),
    profile: {
      startDate: began,
      startWeight: 78,
      milestones: [{ date: addDays(today, 60), kg: 76 }],
    },
  });
  const recipes = RecipeBook.originals();
  // A fixed seed, so that the made-up year does not differ from run to run on the same day. What
  // is added below goes into `state`, the filled logbook, and not into `logbook`.
  const { state } = TavoDevData.generate(logbook, { recipes, weights: true, seed: 1 });
  // Of this second diary only today is used. Its earlier days would come on top of those just
  // generated, while today gets its breakfast and 500 ml of water.
  const { entries, water } = sampleTracker();
  const isToday = ({ date }: { date: string }) => date === today;
  state.tracker.goals = { kcal: 2000, water: 2000, kcalSource: 'manual' };
  state.tracker.entries.push(...entries.filter(isToday));
  state.tracker.water.push(...water.filter(isToday));
  return state;
}
/**
 * Made once, after the recipes are in, and shared by all the pictures of a full year.
 */
const experienced = yearLong();
/** What the product database would answer. */
const scanned = {
  product: {
    code: '8710400311140',
    product_name: 'Havervlokken fijn',
    brands: 'Molenhoek',
    quantity: '500 g',
    serving_size: '40 g',
    nutriments: { 'energy-kcal_100g': 371, proteins_100g: 13, carbohydrates_100g: 59 },
  },
};
/** The same, in a gym: nothing is asked before the workout. */
const lifter = { ...planned, trainingPreferences: { checkIn: false } };
/**
 * Opens training A directly. Who looks at it decides what comes first: `lifter` goes straight on,
 * `planned` is asked the check-in.
 */
const workout = '/?view=training&plan=A';
/** Opens the exercise to go on with; earlier pictures left the workout going. */
const toSet = (page: Page) => press(page, '.item.is-now .item-open');
/**
 * For buttons inside the workout, which need more patience than a plain `press`: `untilPressable`
 * has to be through before each of them.
 */
async function act(page: Page, button: string): Promise<void> {
  await untilPressable(page);
  await press(page, button);
}
/**
 * Tells how things are at this moment and does not wait, so something absent gives false instead
 * of a timeout. Ask only after a step that has already waited for the page.
 */
const isShown = async (page: Page, selector: string) => (await page.locator(selector).count()) > 0;
async function toRest(page: Page): Promise<void> {
  await toSet(page);
  // A rest left by an earlier picture is used as it is. Otherwise a set is completed, which starts
  // one; doing that during a rest would be one set too many.
  if (!(await isShown(page, '.is-resting'))) await act(page, '.focus-acts [data-complete]');
}
/** The message at the end of a rest, which comes a moment later. */
async function toRestOver(page: Page): Promise<void> {
  await toRest(page);
  // Instead of sitting out the rest, its end is moved to half a second from now. The rest must
  // have begun, because without stored clocks there is nothing to go through and this throws.
  await page.evaluate(() => {
    const key = 'pelaro-clocks-v1';
    const clocks = JSON.parse(localStorage.getItem(key)!);
    for (const clock of Object.values<{ rest: number }>(clocks)) clock.rest = Date.now() + 500;
    localStorage.setItem(key, JSON.stringify(clocks));
    // Browsers send this event only to other tabs, so the page that wrote the change has to be
    // told by hand.
    dispatchEvent(new StorageEvent('storage', { key }));
  });
  // The message has to be inside the exercise dialog, as anything behind it would not be in the
  // picture.
  await page.waitForSelector('#workout-exercise > #toast');
}
/**
 * Works through all remaining sets until the exercise is marked complete, whatever number of sets
 * the plan gives.
 */
async function toNextTime(page: Page): Promise<void> {
  await toRest(page);
  // `toRest` always ends in a rest, so one is skipped before the loop. After that each round
  // completes one set and skips the rest that follows.
  await act(page, '[data-skip-rest]');
  while (!(await isShown(page, '#workout-exercise.is-complete'))) {
    await act(page, '.focus-acts [data-complete]');
    await act(page, '[data-skip-rest]');
  }
}
/**
 * The counterpart of `toRest`: shows the set with no clock running, also when an earlier picture
 * stopped in the middle of a rest.
 */
async function toSetAlone(page: Page): Promise<void> {
  await toSet(page);
  if (await isShown(page, '.is-resting')) await act(page, '[data-skip-rest]');
}
/** Somebody who has kept it up for a while, with a training and a glass still to go today. */
const keptUp = settledLogbook({
  ...trained,
  rewards: {
    version: 1,
    started: addDays(day(), -68),
    celebrations: true,
    seen: [],
    goals: [{ kcal: null, water: 2000, date: addDays(day(), -68) }],
    weeks: Array.from({ length: 10 }, (_, week) => ({
      week: addDays(monday(), -7 * week),
      tasks: ['A', 'B', 'run'],
    })),
  },
  tracker: {
    ...settled.tracker,
    water: Array.from({ length: 24 }, (_, ago) => ({
      id: `water-${ago}`,
      date: addDays(day(), -ago - (ago > 11 ? 2 : 0)),
      ml: 2000,
    })),
  },
});
/** One glass away from a week of enough water. */
const almostThere = settledLogbook({
  tracker: {
    ...settled.tracker,
    water: Array.from({ length: 7 }, (_, ago) => ({
      id: `water-${ago}`,
      date: addDays(day(), -ago),
      ml: ago ? 2000 : 1750,
    })),
  },
});
/**
 * Used for the address of the recipe as well as for the replacement in `cook`. They must stay the
 * same, or the picture shows a recipe without the 250 g of broccoli.
 */
const dinner = 'meal-collection-potato-hash-with-beef-and-green-beans';
/** Somebody who cooks for a family without pork, and has a recipe to their own taste. */
const cook = settledLogbook({
  mealHousehold: { adults: 2, children: 1, childPortion: 0.5 },
  recipePreferences: { version: 1, introduced: true, diet: 'all', exclude: ['varken', 'nuts'] },
  recipeReplacements: [
    {
      recipeId: dinner,
      index: 2,
      original: '["greenbean","sperziebonen","g",null]',
      name: 'broccoli',
      food: 'broccoli',
      amount: 250,
      unit: 'g',
    },
  ],
});

/** Somebody who plans trainings and dinners. */
const scheduled = settledLogbook({
  coaching: personal.coaching!,
  tracker: sampleTracker(),
  agenda: {
    version: 1,
    reminders: false,
    slots: [0, 2, 4].map((weekday, place) => ({ task: 'ABC'[place]!, weekday, time: '18:30' })),
    meals: [
      {
        id: 'pasta',
        recipe: 'meal-pasta-kip',
        slot: 'dinner',
        date: day(),
        time: '18:00',
        adults: 2,
        children: 1,
      },
    ],
  },
});
/** Whoever runs this Tavomi. */
const office = { ...settled };
/**
 * Deliberately not a settled logbook: with the choice of modules still pending, the dialog for it
 * opens by itself.
 */
const newcomer = { modulePreferences: TavoModules.preferences([], 'pending') };

/** Every screen that `npm run shots` photographs. Add yours here. */
export const screens: readonly Screen[] = [
  { name: 'sign-in', path: '/' },
  { name: 'home', path: '/', logbook: settled },
  { name: 'home-trained', path: '/', logbook: trained },
  {
    name: 'home-busy',
    path: '/',
    logbook: scheduled,
  },
  ...Object.entries({
    home: '/',
    week: '/?view=tasks',
    agenda: '/?view=agenda',
    diary: '/?view=diary',
    progress: '/?view=progress',
    body: '/?view=body',
    rewards: '/?view=rewards',
  }).map(([name, path]) => ({ name: `year-${name}`, path, logbook: experienced })),
  {
    name: 'year-body-measures',
    path: '/?view=progress',
    logbook: experienced,
    prepare: pressing('[data-progress-tab=body]'),
  },
  {
    name: 'developer',
    path: '/?view=data',
    logbook: experienced,
    window: true,
    // Stops at the preview of what would be generated; that takes a moment after sending the form,
    // so it is waited for.
    prepare: async (page) => {
      await open(page, '[data-dev-open]');
      await press(page, '#dev-form [type=submit]');
      await page.waitForSelector('#dev-preview');
    },
  },
  { name: 'agenda', path: '/?view=agenda', logbook: scheduled },
  ...states('/?view=agenda', scheduled, {
    'agenda-dinner': pressing(
      '[data-agenda-pick-meal=dinner]',
      '#agenda-dialog [data-agenda-meal]',
    ),
    'agenda-week': pressing('.agenda-add[data-agenda-week]'),
  }),
  ...states('/?view=snacks&snack=meal-pasta-kip', settled, {
    cooking: pressing('[data-cook-start]', '.cook-next', '[data-cook-timer]'),
    // Jumps to the step marked 3 instead of walking through the recipe, and finishes from there.
    cooked: async (page) => {
      await press(page, '[data-cook-start]');
      await page.locator('[data-cook-step="3"]').first().click();
      await press(page, '[data-cook-finish]');
    },
  }),
  { name: 'tour', path: '/', logbook: { ...planned, intro: { welcome: true } }, window: true },
  { name: 'training', path: '/?view=tasks', logbook: trained },
  { name: 'training-full', path: '/?view=tasks', logbook: personal },
  { name: 'plan-fixed', path: '/', logbook: postponed, prepare: toPlan },
  { name: 'running', path: '/?view=running', logbook: trained },
  { name: 'progress', path: '/?view=progress', logbook: following },
  { name: 'progress-years', path: '/?view=progress', logbook: years(5 * 365) },
  {
    name: 'home-charts',
    path: '/',
    logbook: years(365),
    // Scrolling comes first, so that charts which are drawn only when they come into view get the
    // chance to appear.
    prepare: async (page) => {
      await page.locator('#home-charts').scrollIntoViewIfNeeded();
      await page.waitForSelector('.home-chart');
    },
  },
  { name: 'progress-start', path: '/?view=progress', logbook: settled },
  {
    name: 'goal-reached',
    path: '/',
    logbook: { ...following },
    window: true,
    // Just under the 75 kg that `following` wants to reach within 30 days, so the milestone is met
    // early. The 70 kg after it stays open.
    prepare: (page) => weighIn(page, '74,8'),
  },
  {
    name: 'goal-missed',
    path: '/',
    logbook: { ...following },
    window: true,
    // The milestone of 75 kg is due in 30 days. The clock is put on day 31 and 76 kg is entered,
    // so the date has passed with a kilo to go. Without a zone the time is read as local, and noon
    // stays well away from a change of date. The clock has to be set before the weight is entered.
    prepare: async (page) => {
      await page.clock.setFixedTime(new Date(`${addDays(day(), 31)}T12:00:00`));
      await weighIn(page, '76');
    },
  },
  { name: 'rewards', path: '/?view=rewards', logbook: keptUp },
  { name: 'rewards-start', path: '/?view=rewards', logbook: settled },
  {
    name: 'rewards-badge',
    path: '/?view=rewards',
    logbook: keptUp,
    window: true,
    prepare: opening('[data-reward=water-streak-30]'),
  },
  {
    name: 'rewards-news',
    path: '/?view=diary',
    logbook: almostThere,
    window: true,
    // Today stands at 1750 ml, and 300 more makes 2050, past the 2000 of the six days before.
    // Saving is blocked first, so the streak is still news the next time.
    prepare: async (page) => {
      await keepHere(page);
      await press(page, '[data-water-quick="300"]');
      await page.waitForSelector('#reward-toast');
    },
  },
  {
    name: 'settings-milestones',
    path: '/?view=data',
    logbook: following,
    part: '#settings-profile',
    // Opens the fold only; `part` then cuts the profile settings out of the page.
    prepare: (page) => press(page, '[data-fold=milestones] > summary'),
  },
  { name: 'settings-rewards', path: '/?view=data', logbook: keptUp, part: '#settings-modules' },
  {
    name: 'progress-body',
    path: '/?view=progress',
    logbook: following,
    prepare: pressing('.progress-tabs [data-progress-tab=body]'),
  },
  { name: 'body', path: '/?view=body', logbook: inShape, prepare: figure },
  {
    name: 'body-compared',
    path: '/?view=body',
    logbook: inShape,
    window: true,
    // The buttons are pressed only once the body is there, so that the comparison and the points
    // have something to be drawn on.
    prepare: async (page) => {
      await figure(page);
      await press(page, '[data-body-act=compare]');
      await press(page, '[data-body-act=points]');
    },
  },
  { name: 'body-invitation', path: '/?view=body', logbook: following },
  { name: 'plan-personal', path: '/?view=plan', logbook: personal },
  ...states('/?view=plan', personal, {
    'plan-editor': opening('[data-coach-edit]'),
    'plan-split': opening('[data-strength-layout]'),
  }),
  ...(['0-0', '0-1', '0-2', '0-3', '1', '2', '3', 'rhythm', '4', '5', '6'] as const).map(
    (stage) => ({
      name: `coach-${stage}`,
      path: '/',
      logbook: talkingAt(stage),
      window: true,
      // The talk does not open by itself. Home shows it as pending, and pressing that takes it up
      // at the stage in the logbook.
      prepare: (page: Page) => open(page, '[data-pending] [data-coach-intake]'),
    }),
  ),
  {
    name: 'plan-exercise',
    path: '/',
    logbook: postponed,
    window: true,
    // The plan is reached from Home first; then the first exercise in it is unfolded.
    prepare: async (page) => {
      await toPlan(page);
      await press(page, '.plan-exercise > summary');
    },
  },
  ...states('/?view=plan', trained, {
    library: opening('[data-coach-library]'),
    'library-exercise': pressing('[data-coach-library]', '[data-exercise-info="thighs_01"]'),
  }),
  { name: 'workout', path: workout, logbook: lifter },
  { name: 'workout-set', path: workout, logbook: lifter, window: true, prepare: toSetAlone },
  { name: 'workout-rest', path: workout, logbook: lifter, window: true, prepare: toRest },
  { name: 'workout-rest-over', path: workout, logbook: lifter, window: true, prepare: toRestOver },
  { name: 'workout-done', path: workout, logbook: lifter, window: true, prepare: toNextTime },
  ...states(workout, lifter, {
    'workout-all-sets': async (page) => {
      // These pictures share one workout with those above. Each therefore starts with `toSetAlone`
      // or `toRest`, which lead to a known state from wherever the last one stopped.
      await toSetAlone(page);
      await press(page, '[data-all-sets]');
    },
    'workout-menu': async (page) => {
      await toRest(page);
      await press(page, '.focus-menu > summary');
    },
    'workout-technique': async (page) => {
      await toSetAlone(page);
      await press(page, '[data-exercise-help="technique"]');
    },
    'workout-finish': async (page) => {
      // Leaves the exercise by closing the workout, and then presses save to get to the end of the
      // session.
      await toRest(page);
      await press(page, '[data-workout-close]');
      await press(page, '#save-session');
    },
  }),
  ...[0, 1].map((step) => ({
    name: step ? 'sport-check' : 'sport',
    path: '/?view=tasks',
    logbook: settledLogbook({
      coaching: PelaCoachCore.generate(busy, day()),
      trainingPreferences: { checkIn: false },
    }),
    window: true,
    // Step 0 presses nothing after opening and gives `sport`; step 1 presses the toggle twice and
    // gives `sport-check`. Each has a logbook of its own, so the first does not hand its state to
    // the second.
    async prepare(page: Page) {
      await open(page, '[data-todo="sport_running_0"]');
      for (let pressed = 0; pressed < step * 2; pressed++)
        await press(page, '[data-sport="toggle"]');
    },
  })),
  {
    name: 'life-paused',
    path: '/',
    logbook: settledLogbook({
      trainingPause: {
        version: 1,
        active: true,
        started: day(),
        until: '',
        remind: false,
        token: 'a',
      },
    }),
  },
  ...['health', 'pause'].map((kind) => ({
    name: `life-${kind}`,
    path: '/?view=data',
    logbook: settledLogbook({
      coaching: PelaCoachCore.generate({ ...PelaCoachCore.defaults(), sex: 'female' }, day()),
    }),
    window: true,
    // `kind` is both the end of the name and the value of the button, so a new entry in the list
    // needs a matching `data-life`.
    prepare: (page: Page) => open(page, `[data-life="${kind}"]`),
  })),
  {
    name: 'workout-swap',
    path: workout,
    logbook: lifter,
    window: true,
    prepare: pressing('[data-workout-swap="1"]'),
  },
  {
    name: 'check-in',
    path: workout,
    logbook: planned,
    window: true,
    // Nothing is pressed, because the check-in comes up by itself. That takes `planned`: `lifter`
    // has it switched off and would wait here in vain.
    prepare: (page) => page.waitForSelector('#training-checkin[open]'),
  },
  {
    name: 'benchmarks',
    path: '/?view=plan',
    logbook: lifter,
    window: true,
    prepare: pressing('[data-strength-benchmarks]'),
  },
  {
    name: 'injury',
    path: '/?view=tasks',
    logbook: lifter,
    window: true,
    prepare: pressing('[data-injury-open]', '#injury-dialog [data-add]'),
  },
  {
    name: 'measurement',
    path: '/',
    logbook: trained,
    window: true,
    prepare: opening('#dashboard-measure'),
  },
  ...states('/?view=tasks', trained, {
    'training-log': opening('#week-archive-done > summary', '[data-open-task-log="A"]'),
    'week-pause': opening('[data-pause-week]'),
  }),
  {
    name: 'actions',
    path: '/',
    logbook: settled,
    window: true,
    prepare: pressing('#attention-button'),
  },
  {
    name: 'push-offer',
    path: '/',
    logbook: planned,
    window: true,
    prepare: pressing('#attention-button', '[data-attention-act="push:open"]'),
  },
  {
    name: 'install-help',
    path: '/?view=data',
    logbook: settled,
    window: true,
    prepare: opening('#install-app'),
  },
  {
    name: 'update',
    path: '/',
    logbook: settled,
    window: true,
    prepare: async (page) => {
      // As when another tab takes a new version.
      await page.waitForFunction(() => navigator.serviceWorker.controller);
      // The event is sent by hand and no new worker is installed. The wait above makes sure that
      // one is already in charge, as for a page that has been in use.
      await page.evaluate(() =>
        navigator.serviceWorker.dispatchEvent(new Event('controllerchange')),
      );
    },
  },
  { name: 'recipes', path: '/?view=snacks', logbook: settled },
  {
    name: 'recipes-filters',
    path: '/?view=snacks',
    logbook: settled,
    window: true,
    prepare: pressing('[data-recipe-filters]'),
  },
  { name: 'recipe', path: `/?view=snacks&snack=${dinner}`, logbook: cook },
  {
    name: 'recipe-replace',
    path: `/?view=snacks&snack=${dinner}`,
    logbook: cook,
    window: true,
    prepare: opening('[data-replace-ingredient="1"]'),
  },
  {
    name: 'recipe-preferences',
    path: '/?view=snacks',
    logbook: cook,
    window: true,
    prepare: opening('button[data-recipe-preferences]'),
  },
  { name: 'diary', path: '/?view=diary', logbook: eater },
  { name: 'diary-empty', path: '/?view=diary', logbook: settled },
  ...states('/?view=diary', eater, {
    'diary-choose': pressing('[data-diary-meal=Ontbijt]'),
    'diary-search': async (page) => {
      await press(page, '[data-diary-add]');
      await page.fill('#diary-search', 'yog');
    },
    'diary-amount': async (page) => {
      // Part of a name in small letters has to find the yoghurt. The first result is pressed,
      // which opens the question of how much.
      await press(page, '[data-diary-add]');
      await page.fill('#diary-search', 'magere griekse');
      await press(page, '.found .entry');
    },
    'diary-own': pressing('[data-diary-add]', '[data-diary-custom]', '[data-custom-label]'),
    'diary-dish': async (page) => {
      // Goes by way of an own product to composing a dish, and names it before the first
      // ingredient is looked up. Sending the entry form at the end adds the broccoli to the dish,
      // so the picture shows one with something in it.
      await press(page, '[data-diary-add]');
      await press(page, '[data-diary-custom]');
      await press(page, '[data-custom-compose]');
      await page.fill('#diary-compose-form [name=name]', 'Ovenschotel');
      await press(page, '[data-compose-add]');
      await page.fill('#diary-search', 'broccoli');
      await press(page, '.found .entry');
      await press(page, '#diary-entry-form [type=submit]');
    },
    'diary-scan-code': async (page) => {
      await press(page, '[data-diary-scan]');
      await page.waitForSelector('#scan-code');
    },
    'diary-scanned': async (page) => {
      // The answer must be ready before the code is entered, so that no real lookup is done. It
      // carries the same code as is typed below, and 371 kcal per 100 g with servings of 40 g, or
      // 148.4 kcal each.
      await page.route('**/food-lookup*', (route) => route.fulfill({ json: scanned }));
      await press(page, '[data-diary-scan]');
      await page.fill('#scan-code', '8710400311140');
      await page.keyboard.press('Enter');
      await page.waitForSelector('#food-scan-amount');
    },
  }),
  {
    name: 'diary-goals',
    path: '/?view=data',
    logbook: slimming,
    part: '#settings-nutrition-goals',
  },
  ...states('/?view=data', slimming, {
    'calorie-setup': (page) =>
      page.locator('[data-calorie-estimate]').first().dispatchEvent('click'),
    'calorie-proposal': async (page) => {
      // Sends the click straight to the button. An ordinary click would wait until it is visible,
      // which it need not be while its section is folded.
      await page.locator('[data-calorie-estimate]').first().dispatchEvent('click');
      // Answers the questions about health in the way that lets the calculation go on. `force`
      // skips the check whether the inputs can be pressed, since styled choices may cover them.
      for (const [name, value] of Object.entries({
        medical: 'false',
        pregnant: 'false',
        breastfeeding: 'none',
      }))
        await page.locator(`[name=${name}][value=${value}]`).check({ force: true });
      await press(page, '#calorie-setup [type=submit]');
      // The proposal is shown but not accepted, so the goals in `slimming` stay as they were.
      await page.waitForSelector('[data-calorie-accept]');
    },
  }),
  {
    name: 'calorie-steps',
    path: '/?view=data',
    logbook: settled,
    window: true,
    prepare: (page) => page.locator('[data-calorie-estimate]').first().dispatchEvent('click'),
  },
  {
    name: 'calorie-question',
    path: '/',
    logbook: settledLogbook({ tracker: { ...settled.tracker, goalSetupDone: false } }),
    window: true,
    // With `goalSetupDone` set to false the question waits among the points of attention, and is
    // opened from there.
    prepare: async (page) => {
      await press(page, '#attention-button');
      await press(page, '[data-attention-act="goal:open"]');
      await page.waitForSelector('#diary-dialog[open]');
    },
  },
  {
    name: 'diary-water',
    path: '/',
    logbook: eater,
    window: true,
    prepare: pressing('[data-dashboard-water]'),
  },
  { name: 'settings', path: '/?view=data', logbook: settled },
  {
    name: 'settings-search',
    path: '/?view=data',
    // Somebody else: questions that were left open on another picture would lead Home.
    logbook: { ...settled },
    prepare: (page) => page.fill('#settings-search', 'toestemming'),
  },
  ...states('/', newcomer, {
    'first-choice': dialog,
    'first-choice-made': async (page) => {
      // Ticks two modules without confirming, so the dialog stays open with the choice in it.
      await page.check('#module-dialog [value=recipes]');
      await page.check('#module-dialog [value=diary]');
    },
  }),
  {
    name: 'modules',
    path: '/?view=data',
    logbook: settled,
    window: true,
    prepare: opening('[data-my-modules]'),
  },
  { name: 'welcome', path: '/', logbook: { ...planned, intro: {} }, window: true, prepare: dialog },
  { name: 'modules-news', path: '/', logbook: {}, window: true, prepare: dialog },
  {
    name: 'analytics',
    path: '/analytics.html',
    logbook: office,
    // `office` is a copy of `settled` for this reason: the rights of an administrator must not
    // reach the account that is refused in the next picture.
    async furnish(server, email) {
      await server.makeAdmin(email);
      await sampleUsage(server.db);
    },
    prepare: (page) => page.waitForSelector('.admin-figures'),
  },
  {
    name: 'analytics-refused',
    path: '/analytics.html',
    logbook: settled,
    // The same page for an account without those rights. The refusal comes from a request, so the
    // error has to be waited for.
    prepare: (page) => page.waitForSelector('.admin-status.is-error'),
  },
  { name: 'kit', path: '/kit.html', window: true },
  ...['home', 'buttons', 'fields', 'choices', 'lists', 'progress', 'icons'].map((part) => ({
    name: `kit-${part}`,
    path: '/kit.html',
    part: `#${part}`,
  })),
  ...states('/kit.html', undefined, {
    'kit-list': pressing('#kit-country + .tavo-control'),
    'kit-date': pressing('#kit-day + .tavo-control'),
    'kit-months': pressing('#kit-day + .tavo-control', '[data-months]'),
    'kit-time': pressing('#kit-time + .tavo-control'),
    'kit-dialog': pressing('[data-kit="dialog"]'),
    'kit-confirm': pressing('[data-kit="confirm"]'),
    'kit-errors': pressing('#kit-form .is-primary'),
  }),
  {
    name: 'demo-3d',
    path: '/demo-3d.html',
    // Looks only whether the mark is there. `waitForSelector` would by default also want the
    // element to be visible.
    prepare: (page) =>
      page.waitForFunction(() => document.querySelector('[data-m3-ready]') !== null),
  },
  ...states('/library.html', undefined, {
    exercises: pressing('[data-open="picker"]'),
    exercise: pressing('[data-open="picker"]', '[data-exercise-info="thighs_02"]'),
  }),
];
