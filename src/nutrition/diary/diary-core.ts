/*
 * Checks, scales and adds up the records of a food diary. Unchecked data goes through validate,
 * which runs the small checks on each list and hands back the same object with a type. A new entry
 * takes the same road: entry places it in an otherwise empty diary from fresh and validates that,
 * so both obey one set of rules. Amounts are stored per unit, and totals multiplies them by the
 * quantity when a day is asked for. The checks share one piece of state, the last day found valid,
 * which saves repeated work and does not change an outcome.
 */
import { type CookingReminders, TavoCookingCore } from '../../agenda/cooking/cooking-core';
import { all, type Fields, isList, isNumber, isRecord, isText } from '../../ground/checks';
import { type DayString, day, validDate } from '../../ground/days';
import { once } from '../../ground/settled';
import { since } from '../../ground/unread';
import type { OwnProduct } from '../foods/product';

/**
 * The order and names here drive the type, the nutrient check, scale and the loop in totals. A key
 * added here must also get its zero in perKey, which is written out by hand.
 */
const keys = ['kcal', 'protein', 'carbs', 'sugars', 'fat', 'saturated', 'fiber', 'salt'] as const;
export type NutrientKey = (typeof keys)[number];

/** Energy in kilocalories and seven nutrients in grams; null means unknown, never zero. */
export type NutrientSet = { kcal: number } & Record<Exclude<NutrientKey, 'kcal'>, number | null>;

const meals = ['Ontbijt', 'Lunch', 'Avondeten', 'Tussendoor'] as const;
export type MealName = (typeof meals)[number];

export interface MacroSplit {
  carbs: number;
  protein: number;
  fat: number;
}

/**
 * A kcal of null means that no energy goal is set and passes the check, while water must be a
 * number from 250 to 6000.
 */
export interface DailyGoals {
  kcal: number | null;
  water: number;
  /** "profile" follows the profile; "calculated" was once worked out from other answers. */
  kcalSource?: 'profile' | 'calculated' | 'manual';
  macroSplit?: MacroSplit;
}

/**
 * What was eaten is quantity times perUnit: 2 units of 150 kcal count as 300. An entry with a
 * recipeId must also have loggedAt, and a cookId is accepted only next to a recipeId.
 */
export interface DiaryEntry {
  id: string;
  date: DayString;
  meal: MealName;
  name: string;
  quantity: number;
  unit: string;
  /** A copy: the entry keeps its values when the product changes later. */
  perUnit: NutrientSet;
  recipeId?: string;
  loggedAt?: number;
  cookId?: string;
}

export interface WaterEntry {
  id: string;
  date: DayString;
  ml: number;
}

/** The food diary of a logbook. */
export interface Tracker {
  version: 1;
  goals: DailyGoals;
  goalSetupDone?: boolean;
  foods: OwnProduct[];
  entries: DiaryEntry[];
  water: WaterEntry[];
  cooking?: CookingReminders;
}

export interface DayTotals {
  entries: DiaryEntry[];
  /** Sums over the known values; `missing` counts the unknown ones. */
  values: Record<NutrientKey, number>;
  missing: Record<NutrientKey, number>;
  water: number;
}

interface EntryOptions {
  date?: DayString;
  meal?: MealName;
  quantity?: number;
  unit?: string;
  perUnit?: NutrientSet;
}

const MAX_FOODS = 1000;
const MAX_ENTRIES = 15_000;

type Check = (value: unknown) => boolean;

const isId: Check = (value) => typeof value === 'string' && /^[A-Za-z0-9_-]{1,80}$/.test(value);
const isFilled = (value: unknown, longest: number): boolean =>
  isText(value, longest) && value.trim() !== '';
/**
 * Optional means undefined here. A stored null is passed on to the check like any other value.
 */
const absentOr = (value: unknown, check: Check): boolean => value === undefined || check(value);

/**
 * The lower bound keeps out a quantity of zero, so an entry cannot stand for nothing eaten.
 */
const isAmount: Check = (value) => isNumber(value, 0.01, 10_000);
const isBarcode: Check = (value) => typeof value === 'string' && /^\d{14}$/.test(value);
const isLabel: Check = (value) => isText(value, 2048);

/**
 * Unknown is allowed for the seven nutrients but not for kcal, which is why energy can be
 * multiplied elsewhere without a test for null.
 */
const isNutrientSet: Check = (value) =>
  isRecord(value) &&
  keys.every((key) => (value[key] === null ? key !== 'kcal' : isNumber(value[key], 0, 100_000)));

const isListOf = (value: unknown, longest: number, check: Check): boolean =>
  isList(value, longest) && all(value, check);

/** A portion that is the weight of one piece makes sense only for pieces that fit in the pack. */
function isPieceWeight(food: Fields): boolean {
  // The casts below rely on isFood, which has checked packQuantity before it calls this. A piece
  // of 50 g in a pack of 500 g passes; a piece of 600 g does not.
  const { portionBasis, unit, portionName, portion, packQuantity } = food;
  return (
    (portionBasis === 'user' || portionBasis === 'piece') &&
    unit === 'g' &&
    portionName === 'stuk' &&
    isAmount(portion) &&
    (packQuantity === undefined || (portion as number) <= (packQuantity as number))
  );
}

const isFood: Check = (food) =>
  isRecord(food) &&
  isId(food.id) &&
  isFilled(food.name, 120) &&
  (food.unit === 'g' || food.unit === 'ml') &&
  isNutrientSet(food.per100) &&
  absentOr(food.portion, isAmount) &&
  absentOr(food.packQuantity, isAmount) &&
  absentOr(food.barcode, isBarcode) &&
  absentOr(food.brand, isLabel) &&
  absentOr(food.imageURL, isLabel) &&
  absentOr(food.sourceURL, isLabel) &&
  absentOr(food.note, isLabel) &&
  absentOr(food.source, isLabel) &&
  absentOr(food.portionName, isLabel) &&
  (food.portionBasis === undefined || isPieceWeight(food));

/**
 * Shared by entries and water. It is set after a day has passed validDate, so equality with it is
 * proof enough.
 */
let lastDay: unknown;

/** Entries of one day stand together, so most days are those of the entry before. */
const isDay: Check = (value) => {
  if (value === lastDay) return true;
  if (!validDate(value)) return false;
  lastDay = value;
  return true;
};

const isMoment: Check = (value) => Number.isSafeInteger(value) && (value as number) >= 0;

const isEntry: Check = once(
  (entry) =>
    isRecord(entry) &&
    isId(entry.id) &&
    isDay(entry.date) &&
    (meals as readonly unknown[]).includes(entry.meal) &&
    isFilled(entry.name, 120) &&
    isAmount(entry.quantity) &&
    isFilled(entry.unit, 50) &&
    isNutrientSet(entry.perUnit) &&
    (entry.recipeId === undefined || (isId(entry.recipeId) && isMoment(entry.loggedAt))) &&
    (entry.cookId === undefined || (isId(entry.cookId) && entry.recipeId !== undefined)),
);

const isWater: Check = once(
  (entry) => isRecord(entry) && isId(entry.id) && isDay(entry.date) && isNumber(entry.ml, 1, 3000),
);

const isGoals: Check = (goals) =>
  isRecord(goals) &&
  (goals.kcal === null || isNumber(goals.kcal, 500, 6000)) &&
  isNumber(goals.water, 250, 6000);

/**
 * Three shares of at least 1 that add up to 100 leave at most 98 for one of them.
 */
const isShare: Check = (value) => Number.isInteger(value) && isNumber(value, 1, 98);

/**
 * Whole numbers make the exact comparison with 100 reliable: 40, 30 and 30 pass, 40, 30 and 29 do
 * not.
 */
function isMacroSplit(split: unknown): boolean {
  if (!isRecord(split)) return false;
  const shares = [split.carbs, split.protein, split.fat];
  return shares.every(isShare) && (shares as number[]).reduce((sum, share) => sum + share) === 100;
}

/**
 * A set drops duplicates, so it is smaller than the list as soon as one id occurs twice.
 */
const hasRepeatedId = (list: readonly { id: string }[]): boolean =>
  new Set(list.map((item) => item.id)).size < list.length;

const invalid = (): Error => new Error('Ongeldige gegevens in het voedingsdagboek.');

function fresh(): Tracker {
  return { version: 1, goals: { kcal: null, water: 2000 }, foods: [], entries: [], water: [] };
}

/** Returns the record itself, or throws a sentence for the user. */
function validate(value: unknown): Tracker {
  if (!isRecord(value)) throw invalid();
  TavoCookingCore.validate(value);
  // This changes the record that was passed in, and it happens even when a later check throws.
  delete value.cheatDays;
  // The checks with a message of their own come before the general one, otherwise the user would
  // read the vaguer sentence. A macroSplit that is present but undefined also fails, since the
  // test is for the key.
  if (isRecord(value.goals) && 'macroSplit' in value.goals && !isMacroSplit(value.goals.macroSplit))
    throw new Error('De macropercentages moeten samen 100% zijn.');
  if ('goalSetupDone' in value && typeof value.goalSetupDone !== 'boolean')
    throw new Error('Ongeldige dagdoelinstelling.');
  const sound =
    value.version === 1 &&
    isGoals(value.goals) &&
    isListOf(value.foods, MAX_FOODS, isFood) &&
    isListOf(value.entries, MAX_ENTRIES, isEntry) &&
    isListOf(value.water, MAX_ENTRIES, isWater);
  if (!sound) throw invalid();
  const tracker = value as unknown as Tracker;
  // Ids must be unique within each list. The same id in two different lists is accepted.
  if ([tracker.foods, tracker.entries, tracker.water].some(hasRepeatedId))
    throw new Error('Dubbele registratie-ID in voedingsdagboek.');
  return tracker;
}

/**
 * Builds a new set and leaves the given one alone. Unknown stays null, because multiplying null
 * would turn it into a zero.
 */
function scale(values: NutrientSet, factor: number): NutrientSet {
  const scaled = {} as Record<NutrientKey, number | null>;
  for (const key of keys) {
    const value = values[key];
    scaled[key] = value === null ? null : value * factor;
  }
  return scaled as NutrientSet;
}

const perKey = (): Record<NutrientKey, number> => ({
  kcal: 0,
  protein: 0,
  carbs: 0,
  sugars: 0,
  fat: 0,
  saturated: 0,
  fiber: 0,
  salt: 0,
});

function totals(tracker: Tracker, date: DayString): DayTotals {
  const isThen = (record: { date: DayString }) => record.date === date;
  // The filter on the exact date decides what counts, whatever since returns besides that day.
  const entries = since(tracker, 'entries', date).filter(isThen);
  const values = perKey();
  const missing = perKey();
  // For a quantity of 2 with 150 kcal and unknown fiber, kcal grows by 300, the fiber sum stays as
  // it was and missing.fiber grows by 1. The quantity plays no part in missing, which counts
  // entries.
  for (const { perUnit, quantity } of entries) {
    for (const key of keys) {
      const value = perUnit[key];
      if (value === null) missing[key] += 1;
      else values[key] += value * quantity;
    }
  }
  let water = 0;
  for (const drink of since(tracker, 'water', date)) if (isThen(drink)) water += drink.ml;
  return { entries, values, missing, water };
}

const uid = (): string => crypto.randomUUID();

/** A checked entry for a day that has come; it is added to no record. */
function entry(
  product: { name: string; perUnit?: NutrientSet },
  options: EntryOptions = {},
): DiaryEntry {
  // Read once, so that the default date and the comparison further down agree even when midnight
  // passes in between.
  const today = day();
  const { date = today, meal = 'Tussendoor', quantity = 1, unit = 'portie' } = options;
  // Before the rest: an emptied date field is no broken diary.
  if (!validDate(date)) throw new Error('Kies vandaag of een eerdere datum.');
  // Values in the options win over those of the product. The clone keeps later changes to either
  // from reaching the entry.
  const perUnit = structuredClone(options.perUnit ?? product.perUnit) as NutrientSet;
  const made: DiaryEntry = { id: uid(), date, meal, name: product.name, quantity, unit, perUnit };
  validate({ ...fresh(), entries: [made] });
  // Day strings are compared as text, which follows the calendar. A future date with a wrong
  // quantity gets the message from validate, because that runs first.
  if (date > today) throw new Error('Kies vandaag of een eerdere datum.');
  return made;
}

export const PelaDiaryCore = {
  keys,
  meals,
  day,
  date: validDate,
  fresh,
  validate,
  scale,
  totals,
  entry,
  uid,
};
