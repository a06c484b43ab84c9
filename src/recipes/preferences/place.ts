import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';

/** The question at which somebody left the first questions about their recipes. */
export type Step = 0 | 1;

/** For as long as the page lives, in case the device keeps nothing. */
const places = new Map<string, Step>();
const keyOf = (account: string): string => `tavomi-recipe-onboarding-${account}`;

/** Somebody can choose what they want to see and for whom they cook. */
export const canEdit = (): boolean =>
  accountId() !== undefined && !app.locked() && TavoModules.enabled(app.logbook(), 'recipes');

export const isIntroduced = (): boolean => app.logbook().recipePreferences?.introduced === true;

/** Where to go on; nothing when the questions were not begun. */
export function stepLeft(): Step | undefined {
  const account = accountId();
  if (!account) return undefined;
  try {
    const kept = localStorage.getItem(keyOf(account));
    if (kept !== null) return kept === '1' ? 1 : 0;
  } catch {
    // This page remembers it.
  }
  return places.get(account);
}

export function keepStep(step: Step | undefined): void {
  const account = accountId();
  if (!account) return;
  if (step === undefined) places.delete(account);
  else places.set(account, step);
  try {
    if (step === undefined) localStorage.removeItem(keyOf(account));
    else localStorage.setItem(keyOf(account), String(step));
  } catch {
    // This page remembers it.
  }
}

/** The questions were put off and wait on Home. */
export const isPutOff = (): boolean => canEdit() && !isIntroduced() && stepLeft() !== undefined;

export const isDue = (): boolean => canEdit() && !isIntroduced() && stepLeft() === undefined;
