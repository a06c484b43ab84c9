import { TavoControls } from '../../kit/controls';
import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import type { DailyGoals } from '../diary/diary-core';
import { changeDiary } from '../diary/record';
import { mayCalculate } from './withheld';

/** Accounts that were asked while this page lives, in case the device keeps nothing. */
const asked = new Set<string>();
const markOf = (account: string): string => `pelaro-goal-offer-v1-${account}`;

/** Whether somebody has yet to say if they want a calorie goal; nobody is asked whom none suits. */
function goalIsOpen(): boolean {
  if (!accountId() || !TavoModules.active('diary')) return false;
  const { goals, goalSetupDone } = app.logbook().tracker;
  return !goalSetupDone && goals.kcal === null && mayCalculate(app.logbook());
}

/**
 * Whether the questions about the goal were left halfway. Who has a goal only looked at another one, and nobody
 * is asked to go on for whom none is worked out. Who wants none has no answers left, but for those that were
 * kept for what they tell, such as breastfeeding; they stay once that is over.
 */
export function questionsWait(logbook: Logbook): boolean {
  const { onboarding, tracker } = logbook;
  const toldSituation =
    TavoLifeCore.isSituation(TavoLifeCore.health(logbook)) || TavoLifeCore.ownSince(logbook) !== '';
  return (
    onboarding?.nutrition !== undefined &&
    TavoModules.enabled(logbook, 'diary') &&
    tracker.goals.kcalSource === undefined &&
    !(tracker.goalSetupDone && toldSituation) &&
    !TavoLifeCore.leftInPeace(logbook)
  );
}

function wasAsked(account: string): boolean {
  try {
    return asked.has(account) || localStorage.getItem(markOf(account)) === 'seen';
  } catch {
    return asked.has(account);
  }
}

/** Asked once for each account on a device. */
export const mayAsk = (): boolean => goalIsOpen() && !wasAsked(accountId()!);

export function noteAsked(): void {
  const account = accountId()!;
  asked.add(account);
  try {
    localStorage.setItem(markOf(account), 'seen');
  } catch {
    // This page remembers it.
  }
}

/** The question was closed without an answer; the action centre keeps it. */
export const goalPending = (): boolean => goalIsOpen() && wasAsked(accountId()!);

/** Goes on without a calorie goal. */
export const withoutGoal = (): void =>
  changeDiary((tracker) => {
    tracker.goalSetupDone = true;
  });

export async function declineGoal(): Promise<boolean> {
  const account = accountId();
  if (!goalIsOpen()) return false;
  const sure = await TavoControls.confirm(
    say(
      'Geen dagelijks caloriedoel? Tavomi vergelijkt je voeding dan niet met een doel. Instellen kan later altijd via Instellingen → Voeding & water.',
      'No daily calorie goal? Tavomi will not compare your food with a goal. You can always set one later in Settings → Nutrition & water.',
    ),
  );
  if (!sure || account !== accountId() || !goalIsOpen()) return false;
  withoutGoal();
  app.notify(say('Zonder caloriedoel verder.', 'Continuing without a calorie goal.'));
  return true;
}

/** Sets or clears the daily goal; "profile" when it may follow the profile from now on. */
export function setCalorieGoal(
  kcal: number | null,
  source: NonNullable<DailyGoals['kcalSource']> = 'manual',
): void {
  if (!TavoModules.active('diary')) return;
  changeDiary((tracker) => {
    const { kcalSource, ...goals } = tracker.goals;
    tracker.goals = { ...goals, kcal, ...(kcal !== null && { kcalSource: source }) };
    tracker.goalSetupDone = true;
  }, true);
}

/** Takes over the number that the profile gives; not while a situation speaks against one. */
export function adoptGoal(value: string): void {
  const kcal = Number(value);
  if (kcal > 0 && mayCalculate(app.logbook())) setCalorieGoal(kcal, 'profile');
}
