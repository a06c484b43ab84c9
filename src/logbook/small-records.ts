/*
 * Checks the smaller parts of a logbook while their type is still unknown. The functions named
 * validate… throw an Error with a Dutch sentence, whereas the exported valid… functions return a
 * boolean and leave the message to their caller. Within a check the order of the && terms matters:
 * the test for a record or list comes first, so that later terms can read its fields. Onboarding
 * goes through a general limit on size and shape before its two parts are looked at, because its
 * answers may be unfinished.
 */
import {
  all,
  distinct,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
  isText,
  isWhole,
  onlyKeys,
} from '../ground/checks';
import { validDate } from '../ground/days';
import { TavoCheckInCore } from '../training/safety/check-in-core';
import { PelaSports } from '../training/sports/sports';
import type { RecipeDiet, RecipeExclusion } from './types';

export const recipeDiets: readonly RecipeDiet[] = ['all', 'vegetarian', 'vegan'];

/** Four groups of meat and fish, then the fourteen allergens. */
export const recipeExclusions: readonly RecipeExclusion[] = [
  'kip',
  'rund',
  'varken',
  'vis',
  'gluten',
  'crustaceans',
  'eggs',
  'fish',
  'peanuts',
  'soy',
  'milk',
  'nuts',
  'celery',
  'mustard',
  'sesame',
  'sulphites',
  'lupin',
  'molluscs',
];

const among = (list: readonly unknown[], value: unknown): boolean => list.includes(value);
/**
 * The typeof test is needed because RegExp.test turns its argument into text first: the list
 * ['run'] would become "run" and pass as a task.
 */
const matches = (pattern: RegExp, value: unknown): boolean =>
  typeof value === 'string' && pattern.test(value);
const isDayOrEmpty = (value: unknown): boolean => value === '' || validDate(value);

/**
 * Tests the form only: sport_yoga_5 passes and sport_yoga_6 does not, but whether the sport exists
 * is not looked up here.
 */
const isSportTask = (value: unknown): boolean => matches(/^sport_[a-z]+_[0-5]$/, value);
const isTask = (value: unknown): boolean =>
  matches(/^([A-F]|run|extra)$/, value) || isSportTask(value);

export function validateIntro(intro: unknown): void {
  const valid =
    isRecord(intro) &&
    onlyKeys(intro, ['welcome', 'tour']) &&
    (intro.welcome === undefined || isBoolean(intro.welcome)) &&
    (intro.tour === undefined || matches(/^v\d{1,3}$/, intro.tour));
  if (!valid) throw new Error('Ongeldige introgegevens.');
}

/**
 * "__proto__" consists of word characters only, so the pattern in isSafeKey lets all three names
 * through. This list is what stops them.
 */
const reserved = ['__proto__', 'prototype', 'constructor'];
const isSafeKey = (key: string): boolean => /^[\w-]{1,60}$/.test(key) && !reserved.includes(key);

/** Plain bounded data: unfinished answers are kept as they are and never run through their own check. */
function isSafe(value: unknown, depth = 0): boolean {
  // The outermost value has depth 0, so an onboarding answer sits at depth 3 (onboarding,
  // nutrition, answers, value). Five lists around a number put that number at depth 8, which
  // passes; a sixth puts it at 9. The limit also ends the walk through an object that contains
  // itself.
  if (depth > 8) return false;
  if (value === null || isBoolean(value)) return true;
  if (typeof value === 'string') return value.length <= 300;
  if (typeof value === 'number') return isNumber(value, -1e9, 1e9);
  const inner = (item: unknown) => isSafe(item, depth + 1);
  if (Array.isArray(value)) return value.length <= 100 && all(value, inner);
  if (!isRecord(value)) return false;
  const keys = Object.keys(value);
  // The key is judged before the value behind it is read.
  return keys.length <= 80 && keys.every((key) => isSafeKey(key) && inner(value[key]));
}

/**
 * Looks only at what an unfinished intake must have: known choices for goal and sex, and three
 * lists. What is in the lists is bounded by isSafe alone.
 */
const validIntakeDraft = (intake: unknown): boolean =>
  isRecord(intake) &&
  among(['health', 'strength', 'muscle', 'loss'], intake.goal) &&
  among(['female', 'male', 'unspecified'], intake.sex) &&
  [intake.pain, intake.equipment, intake.minutes].every(Array.isArray);

const validTrainingDraft = (draft: unknown): boolean =>
  isRecord(draft) &&
  validIntakeDraft(draft.intake) &&
  isWhole(draft.step, 0, 6) &&
  isWhole(draft.firstPart, 0, 3) &&
  among(['', 'rhythm', 'nutrition', 'family', 'food'], draft.interlude) &&
  (draft.routeRows === null || Array.isArray(draft.routeRows)) &&
  isBoolean(draft.routeEdited);

/**
 * isSafe has to come before JSON.stringify, which would throw its own error on an object that
 * contains itself. The length is a separate limit, since many small values can each pass: 100
 * texts of 299 characters exceed 30,000 characters together. An absent part skips its own check,
 * and each part has its own message.
 */
export function validateOnboarding(onboarding: unknown): void {
  if (
    !isRecord(onboarding) ||
    onboarding.version !== 1 ||
    !onlyKeys(onboarding, ['version', 'training', 'nutrition']) ||
    !isSafe(onboarding) ||
    JSON.stringify(onboarding).length > 30_000
  )
    throw new Error('Ongeldig onboardingconcept.');
  const { training, nutrition } = onboarding;
  if (training && !validTrainingDraft(training)) throw new Error('Ongeldig startvragenconcept.');
  if (
    nutrition &&
    !(isRecord(nutrition) && isRecord(nutrition.answers) && isWhole(nutrition.step, 0, 3))
  )
    throw new Error('Ongeldig voedingsconcept.');
}

export function validateHomePreferences(value: unknown): void {
  if (
    !isRecord(value) ||
    !isBoolean(value.recipesHidden) ||
    !isDayOrEmpty(value.recipesDismissedWeek)
  )
    throw new Error('Ongeldige Home-voorkeuren.');
}

/**
 * Minutes and distance are texts here, not numbers, because the form is kept as typed. In a stored
 * activity they have become numbers, and validActivity checks them as such.
 */
const validForm = (form: unknown): boolean =>
  isRecord(form) &&
  validDate(form.date) &&
  [form.minutes, form.distance, form.effort, form.notes].every((field) => isText(field, 2000));

/**
 * Elapsed time may be at most 86,400 seconds, one day. The check-in is optional, so
 * TavoCheckInCore.validate is also called with undefined and decides on that case.
 */
const validActivityDraft = (draft: unknown): boolean =>
  isRecord(draft) &&
  isNumber(draft.elapsed, 0, 86_400) &&
  isNumber(draft.updatedAt, 0, 1e15) &&
  among(['timer', 'manual'], draft.source) &&
  validForm(draft.draft) &&
  TavoCheckInCore.validate(draft.checkIn);

export function validateActivityDrafts(drafts: unknown): void {
  const valid =
    isRecord(drafts) &&
    Object.keys(drafts).length <= 66 &&
    Object.entries(drafts).every(([task, draft]) => isSportTask(task) && validActivityDraft(draft));
  if (!valid) throw new Error('Ongeldig sportconcept.');
}

export function validateTrainingPreferences(value: unknown): void {
  if (!isRecord(value) || !isBoolean(value.checkIn)) throw new Error('Ongeldige check-invoorkeur.');
}

/**
 * The lookup in byId refuses a sport called "constructor" only as long as byId inherits nothing:
 * an ordinary object would answer with its inherited function. Distance is null when there is
 * none; 0 is refused, as the lowest number is 0.01.
 */
const validActivity = (activity: unknown): boolean =>
  isRecord(activity) &&
  isText(activity.id, 100) &&
  isSportTask(activity.task) &&
  typeof activity.sport === 'string' &&
  PelaSports.byId[activity.sport] !== undefined &&
  validDate(activity.date) &&
  isNumber(activity.minutes, 1, 600) &&
  (activity.distance === null || isNumber(activity.distance, 0.01, 100)) &&
  isText(activity.effort, 50) &&
  isText(activity.notes, 1000);

/**
 * distinct comes last because the cast to Fields[] holds only once validActivity has accepted
 * every item.
 */
export function validateActivities(list: unknown): void {
  const valid =
    isList(list, 5000) && all(list, validActivity) && distinct(list as Fields[], (one) => one.id);
  if (!valid) throw new Error('Ongeldige sportregistratie.');
}

const invalidRecipes = (): Error => new Error('Ongeldige receptvoorkeuren.');

/**
 * The preferences are optional, so undefined passes, but null is refused. With repeats forbidden,
 * a valid list can hold each of the 18 exclusions once at most.
 */
export function validateRecipePreferences(value: unknown): void {
  if (value === undefined) return;
  const valid =
    isRecord(value) &&
    onlyKeys(value, ['version', 'introduced', 'diet', 'exclude']) &&
    value.version === 1 &&
    isBoolean(value.introduced) &&
    among(recipeDiets, value.diet) &&
    isList(value.exclude, recipeExclusions.length) &&
    all(value.exclude, (id) => among(recipeExclusions, id)) &&
    distinct(value.exclude, (id) => id);
  if (!valid) throw invalidRecipes();
}

/**
 * Either number may be 0 as long as someone eats: 0 adults with 1 child passes, 0 with 0 does not.
 * Both are checked as whole numbers before they are added.
 */
const validHousehold = (household: unknown): boolean =>
  isRecord(household) &&
  isWhole(household.adults, 0, 12) &&
  isWhole(household.children, 0, 12) &&
  household.adults + household.children >= 1 &&
  household.childPortion === 0.5;

export function validateRecipeChoices(favorites: unknown, household: unknown): void {
  const valid =
    isList(favorites, 500) &&
    all(favorites, (id) => matches(/^[a-z0-9-]{1,80}$/, id)) &&
    distinct(favorites, (id) => id) &&
    validHousehold(household);
  if (!valid) throw invalidRecipes();
}

export const validWeighIn = (value: unknown): boolean =>
  isRecord(value) && validDate(value.date) && isNumber(value.kg, 20, 400);

/**
 * Unlike the distance of an activity, distanceKm may be missing altogether as well as null.
 */
export const validRun = (run: unknown): boolean =>
  isRecord(run) &&
  isText(run.id, 100) &&
  validDate(run.date) &&
  isNumber(run.minutes, 1, 300) &&
  (run.distanceKm === undefined ||
    run.distanceKm === null ||
    isNumber(run.distanceKm, 0.01, 100)) &&
  isText(run.notes, 2000) &&
  isBoolean(run.symptoms);

const validChoices = (choices: unknown): boolean =>
  isRecord(choices) &&
  isBoolean(choices.extra) &&
  Array.isArray(choices.skipped) &&
  all(choices.skipped, isTask);

/**
 * The keys are checked too, so a week stored under "__proto__", which JSON.parse creates as an
 * ordinary key, fails as a date.
 */
export const validWeekly = (weekly: unknown): boolean =>
  isRecord(weekly) &&
  Object.entries(weekly).every(([monday, choices]) => validDate(monday) && validChoices(choices));

export const validReminderDay = isDayOrEmpty;
