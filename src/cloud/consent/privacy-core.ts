// Rules of consent for health data: what counts as a choice, what is left without it, and what is
// wiped with an account.

import { isRecord, isWhole } from '../../ground/checks';
import { TrainingCore } from '../../logbook';
import type { Household, Logbook } from '../../logbook/types';
import { TavoRecipeReplacementsCore } from '../../recipes/library/replacements-core';

/** Every choice is made for one text of consent; a new text asks again. */
const VERSION = 'health-logbook-2026-09-10' as const;

export interface ConsentReceipt {
  version: typeof VERSION;
  /** "pending": never chosen. "withdrawn": recipes only. */
  status: 'pending' | 'granted' | 'withdrawn';
}

const STATUSES: readonly unknown[] = ['pending', 'granted', 'withdrawn'];
const FAVORITES = 2000;
const PREFIXES = ['morsk-', 'pelaro-', 'tavomi-'];

function receipt(value: unknown): ConsentReceipt {
  if (!isRecord(value) || value.version !== VERSION || !STATUSES.includes(value.status))
    throw new Error('Privacy configuration unavailable');
  return value as unknown as ConsentReceipt;
}

function household(value: unknown): Household | undefined {
  if (!isRecord(value) || value.childPortion !== 0.5) return undefined;
  const { adults, children } = value;
  if (!isWhole(adults, 0, 12) || !isWhole(children, 0, 12) || adults + children < 1)
    return undefined;
  return { adults, children, childPortion: 0.5 };
}

/** A copy of the value when it passes its check. */
function sound<T>(value: T | undefined, check: (copy: T) => unknown): T | undefined {
  if (value === undefined || value === null) return undefined;
  try {
    const copy = structuredClone(value);
    check(copy);
    return copy;
  } catch {
    return undefined;
  }
}

/** A new logbook with the recipe choices of another and nothing else: no health data survives. */
function recipes(source: Logbook): Logbook {
  const logbook = TrainingCore.fresh();
  logbook.modulePreferences = {
    version: 1,
    status: 'configured',
    enabled: ['recipes'],
    legacyNoticeDismissed: true,
  };
  const favorites: readonly unknown[] = Array.isArray(source.recipeFavorites)
    ? source.recipeFavorites
    : [];
  logbook.recipeFavorites = favorites
    .filter((favorite) => typeof favorite === 'string')
    .slice(0, FAVORITES);
  logbook.mealHousehold = household(source.mealHousehold) ?? logbook.mealHousehold;
  const preferences = sound(source.recipePreferences, TrainingCore.validateRecipePreferences);
  if (preferences) logbook.recipePreferences = preferences;
  const replacements = sound(source.recipeReplacements, TavoRecipeReplacementsCore.validate);
  if (replacements?.length) logbook.recipeReplacements = replacements;
  return logbook;
}

type Texts = Pick<Storage, 'length' | 'key' | 'getItem' | 'setItem' | 'removeItem'>;

/** Stores that hold several accounts in one record, and whose entry is whose. */
const shared: Record<string, (account: string, key: string, entry: unknown) => boolean> = {
  'tavomi-cooking-sessions-v1': (account, key) => key === account,
  'pelaro-sport-clocks-v1': (account, _, entry) => isRecord(entry) && entry.owner === account,
};

/** Removes what this device keeps of an account. */
function clearAccount(storage: Texts, accountId: string | undefined): void {
  if (!accountId) return;
  for (const [name, belongs] of Object.entries(shared)) {
    try {
      const entries = JSON.parse(storage.getItem(name) ?? 'null');
      if (!isRecord(entries)) continue;
      const others = Object.entries(entries).filter(
        ([key, entry]) => !belongs(accountId, key, entry),
      );
      storage.setItem(name, JSON.stringify(Object.fromEntries(others)));
    } catch {
      // Unreadable: nobody can read the account's entry from it either.
    }
  }
  // A browser may put the keys in another order whenever one is removed.
  const keys = Array.from({ length: storage.length }, (_, index) => storage.key(index) ?? '');
  for (const key of keys)
    if (key.includes(accountId) && PREFIXES.some((prefix) => key.startsWith(prefix)))
      storage.removeItem(key);
}

export const TavoPrivacyCore = { VERSION, receipt, recipes, clearAccount };
