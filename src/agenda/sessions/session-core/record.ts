import { isList, isNumber, isRecord, isText, isWhole } from '../../../ground/checks';

/** One timer of a dish. */
export interface CookingTimer {
  /** "step-2-0" for the first one that step 2 names itself. */
  id: string;
  /** From 0. */
  step: number;
  seconds: number;
  /** The step named a range, and this is its upper end. */
  range?: boolean;
  /** Typed by the user. */
  name?: string;
  /** The moment at which it rings, 0 while it is not started. */
  end: number;
  /** Its ringing has been seen to. */
  done?: boolean;
}

/** What somebody is cooking on this device; an account has at most one. */
export interface CookingSession {
  id: string;
  account: string;
  recipeId: string;
  startedAt: number;
  /** From 0. */
  step: number;
  /** As the page of the recipe showed them. */
  ingredients: string[];
  quantity: string;
  substitutions?: string[];
  /** The last three in Dutch, of a dish that was started in English. */
  dutch?: Pick<CookingSession, 'ingredients' | 'quantity' | 'substitutions'> | undefined;
  timers: CookingTimer[];
  alertsAsked?: true;
}

export const MOST_TIMERS = 12;
export const LONGEST_TIMER = 172_800;

const isId = (value: unknown): boolean => typeof value === 'string' && /^[\w-]{1,180}$/.test(value);

const isTimer = (value: unknown): boolean =>
  isRecord(value) &&
  isId(value.id) &&
  isWhole(value.step, 0, Number.MAX_SAFE_INTEGER) &&
  isNumber(value.seconds, Number.MIN_VALUE, LONGEST_TIMER) &&
  isNumber(value.end, 0, Number.MAX_VALUE) &&
  (value.name === undefined || isText(value.name, 80));

const isText500 = (line: unknown): boolean => isText(line, 500);
const areWords = (value: Record<string, unknown>): boolean =>
  typeof value.quantity === 'string' &&
  (value.substitutions === undefined ||
    (isList(value.substitutions, 100) && value.substitutions.every(isText500))) &&
  isList(value.ingredients, 200) &&
  value.ingredients.every((line) => typeof line === 'string');

/** Whether what the device kept is a dish that this account is cooking. */
export function validCooking(value: unknown, account: string): value is CookingSession {
  return (
    isRecord(value) &&
    value.account === account &&
    isId(value.id) &&
    typeof value.recipeId === 'string' &&
    Number.isFinite(value.startedAt) &&
    isWhole(value.step, 0, Number.MAX_SAFE_INTEGER) &&
    areWords(value) &&
    (value.dutch === undefined || (isRecord(value.dutch) && areWords(value.dutch))) &&
    isList(value.timers, MOST_TIMERS) &&
    value.timers.every(isTimer)
  );
}
