/*
 * Decides whether an unknown value can serve as a logbook, and builds an empty one. Fields that
 * may be absent are checked first, each by the part that knows it; then absent fields of version 2
 * get their defaults, the milestones and route events of the profile are handled, and the core is
 * checked last. Several steps write to the value they are given, so the core check sees the
 * logbook with its defaults filled in. A fault leaves as a thrown error.
 */
import { PelaAgendaCore } from '../agenda/calendar/agenda-core';
import { all, distinct, type Fields, isList, isNumber, isRecord } from '../ground/checks';
import { day, validDate } from '../ground/days';
import { TavoLifeCore } from '../life/life-core';
import { TavoModules } from '../modules/registry';
import { PelaDiaryCore } from '../nutrition/diary/diary-core';
import { TavoBodyCore } from '../progress/body/body-core';
import { PelaProgressCore } from '../progress/charts/progress-core';
import { validateRouteEvents } from '../progress/weight-route/events';
import { TavoRecipeReplacementsCore } from '../recipes/library/replacements-core';
import { TavoRewardsCore } from '../rewards/rewards-core';
import { PelaCoachCore } from '../training/plan/coach-core';
import type { Coaching } from '../training/plan/coach-core/types';
import { TavoInjuryCore } from '../training/safety/injury-core';
import { TavoStrengthIndex } from '../training/strength-index';
import { normalizeMilestones } from './milestones';
import {
  validateActivities,
  validateActivityDrafts,
  validateHomePreferences,
  validateIntro,
  validateOnboarding,
  validateRecipeChoices,
  validateRecipePreferences,
  validateTrainingPreferences,
  validReminderDay,
  validRun,
  validWeekly,
  validWeighIn,
} from './small-records';
import type { Household, Logbook } from './types';
import { isLetter, normalizeDraftSets, validSession, validWorkout } from './workout';

/**
 * Used for faults without a sentence of their own: a value that is not a record, or a core that
 * does not hold.
 */
const INVALID = 'Geen geldige tavomi-back-up.';

/**
 * A function rather than a constant, so that every logbook gets its own object and editing one
 * leaves the default alone.
 */
const household = (): Household => ({ adults: 2, children: 0, childPortion: 0.5 });

/**
 * Has to agree with the defaults in complete, which fills in the same values for tracker,
 * favourites, household, weekly and reminder day. A start weight of null means that none is known,
 * which validProfile accepts.
 */
export function fresh(): Logbook {
  return {
    version: 2,
    tracker: PelaDiaryCore.fresh(),
    profile: { startDate: day(), startWeight: null, milestones: [] },
    sessions: [],
    weights: [],
    runs: [],
    drafts: {},
    weekly: {},
    reminderDay: '',
    recipeFavorites: [],
    mealHousehold: household(),
  };
}

/** A list of at most 5,000 valid records that differ in one field. */
const validHistory = (list: unknown, valid: (one: unknown) => boolean, key: string): boolean =>
  isList(list, 5000) && all(list, valid) && distinct(list as Fields[], (one) => one[key]);

/**
 * Milestones are not looked at here: validate hands them to normalizeMilestones beforehand.
 */
const validProfile = (profile: unknown): boolean =>
  isRecord(profile) &&
  validDate(profile.startDate) &&
  (profile.startWeight === null || isNumber(profile.startWeight, 20, 400));

/**
 * A draft has to lie under the letter of its own plan: one with plan B under the key A is refused.
 * No drafts at all is fine.
 */
const validDrafts = (drafts: unknown): boolean =>
  isRecord(drafts) &&
  Object.entries(drafts).every(
    ([letter, draft]) => isLetter(letter) && validWorkout(draft) && draft.plan === letter,
  );

const validCore = (state: Fields): boolean =>
  state.version === 2 &&
  validProfile(state.profile) &&
  validHistory(state.sessions, validSession, 'id') &&
  validHistory(state.weights, validWeighIn, 'date') &&
  validHistory(state.runs, validRun, 'id') &&
  validReminderDay(state.reminderDay) &&
  validWeekly(state.weekly) &&
  validDrafts(state.drafts);

/** The checks of single fields, in the order in which the first fault counts. */
const fieldChecks: readonly (readonly [
  field: keyof Logbook,
  check: (value: unknown, state: Fields) => unknown,
])[] = [
  ['intro', validateIntro],
  ['onboarding', validateOnboarding],
  ['drafts', normalizeDraftSets],
  ['recipeReplacements', (value) => TavoRecipeReplacementsCore.validate(value)],
  ['strengthIndex', (value) => TavoStrengthIndex.validate(value)],
  ['injuries', (value) => TavoInjuryCore.validate(value)],
  ['bodyProgress', (value) => TavoBodyCore.validate(value)],
  ['healthProfile', (_, state) => TavoLifeCore.validate(state)],
  ['trainingPause', (_, state) => TavoLifeCore.validate(state)],
  ['homePreferences', validateHomePreferences],
  ['activityDrafts', validateActivityDrafts],
  ['modulePreferences', (value) => TavoModules.validate(value)],
  ['rewards', (value) => TavoRewardsCore.validate(value)],
  ['trainingPreferences', validateTrainingPreferences],
  ['chartPreferences', (value) => PelaProgressCore.validatePreferences(value)],
  ['agenda', (value) => PelaAgendaCore.validate(value)],
  ['coaching', (value) => PelaCoachCore.validate(value as Coaching | null)],
  ['activities', validateActivities],
];

/** Fields that older logbooks of this version lack. */
function complete(state: Fields): void {
  // Only undefined counts as missing. A tracker of null is not replaced and goes to the diary's
  // check as it is.
  if (state.tracker === undefined) state.tracker = PelaDiaryCore.fresh();
  PelaDiaryCore.validate(state.tracker);
  if (state.recipeFavorites === undefined) state.recipeFavorites = [];
  if (state.mealHousehold === undefined) state.mealHousehold = household();
  // The recipe preferences get no default, so this check also meets undefined.
  validateRecipePreferences(state.recipePreferences);
  validateRecipeChoices(state.recipeFavorites, state.mealHousehold);
  // Filled in before validCore, which passes both fields to their checks whether they were there
  // or not.
  if (state.weekly === undefined) state.weekly = {};
  if (state.reminderDay === undefined) state.reminderDay = '';
}

/**
 * Completes and repairs the logbook in place and returns it, or throws a sentence for the user at
 * the first fault. Whoever must keep the record as it was gives a copy. All checks behind this only get
 * wider: a stricter one closes the account of whoever has an older value.
 */
export function validate(value: unknown): Logbook {
  if (!isRecord(value)) throw new Error(INVALID);
  // An absent field is skipped, but null is handed to its check. What a check returns is ignored:
  // only throwing turns the logbook down.
  for (const [field, check] of fieldChecks) {
    if (value[field] !== undefined) check(value[field], value);
  }
  // Another version gets no defaults and is refused by validCore, which asks for exactly the
  // number 2.
  if (value.version === 2) complete(value);
  // A profile that is not a record is passed over here and refused by validCore below.
  if (isRecord(value.profile)) {
    normalizeMilestones(value.profile);
    validateRouteEvents(value.profile.routeEvents);
  }
  if (!validCore(value)) throw new Error(INVALID);
  return value as unknown as Logbook;
}
