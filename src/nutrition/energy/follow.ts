import { say, TavoI18n } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { finishQuestions } from '../diary/record';
import { aimsTooLow } from './aim';
import { derive, fullIntake } from './known';
import { shown } from './rules';
import { isWithheld, whyWithheld } from './withheld';

const isTargetGoal = (goal: string | undefined): boolean => goal === 'loss' || goal === 'muscle';

/** Everything the target is worked out from. */
function inputs(logbook: Logbook): string {
  const intake = logbook.coaching?.intake;
  if (!intake) return '';
  return JSON.stringify([
    fullIntake(logbook, intake),
    TavoLifeCore.leftInPeace(logbook),
    TavoModules.enabled(logbook, 'diary'),
  ]);
}

/** Whoever answers the questions anew for another goal gets the target that fits it. */
function hasNewAim(next: Logbook, previous: Logbook): boolean {
  const now = next.coaching?.intake;
  const before = previous.coaching?.intake;
  return (
    !before ||
    now?.goal !== before.goal ||
    (now.targetWeight ?? null) !== (before.targetWeight ?? null) ||
    (now.pace ?? null) !== (before.pace ?? null)
  );
}

/** Tells once the change has been kept, and only then. */
function tellLater(isKept: () => boolean, text: string): void {
  const account = accountId();
  queueMicrotask(() => {
    if (account === accountId() && isKept()) app.notify(text);
  });
}

function whyNone({ result, incomplete }: NonNullable<ReturnType<typeof derive>>): string {
  if (result) return say(result.reason, result.reasonEn ?? TavoI18n.t(result.reason));
  return incomplete
    ? say(
        'Je caloriedoel kon nog niet worden berekend: vul je gewicht, lengte, leeftijd en dagelijkse activiteit in je profiel in.',
        'Your calorie target could not be calculated yet: fill in your weight, height, age and daily activity in your profile.',
      )
    : '';
}

const isCalculated = ({ kcal, kcalSource }: Logbook['tracker']['goals']): boolean =>
  kcal !== null && kcalSource !== undefined && kcalSource !== 'manual';

/** A calculated number stops counting; one that somebody typed stays theirs. */
function withhold({ tracker }: Logbook): void {
  if (isCalculated(tracker.goals)) tracker.goals = { ...tracker.goals, kcal: null };
}

/**
 * Versions that don't reckon with what was told in the questions about calories would bring a target from
 * the profile back with the next glass of water. They leave one alone that counts as typed.
 */
function keepBack({ tracker }: Logbook): void {
  const { kcal, kcalSource } = tracker.goals;
  if (kcal === null && kcalSource === 'profile')
    tracker.goals = { ...tracker.goals, kcalSource: 'manual' };
}

/**
 * Keeps the daily target in step with a weigh-in or another change of the profile, in the same save.
 * A target that somebody chose stays; so does the choice to go without one. An old deficit is no target
 * for who is pregnant, gives the breast, or can't be given a number for another reason. `isAsked`
 * is for the end of the coach's questions: only a new aim told there takes the place of a chosen target.
 */
export function followProfile(next: Logbook, previous: Logbook, isAsked = false): void {
  if (!TavoModules.enabled(next, 'diary')) return;
  const { tracker } = next;
  const { kcal: before, kcalSource } = tracker.goals;
  const intake = next.coaching?.intake;
  const forced = isAsked && isTargetGoal(intake?.goal) && hasNewAim(next, previous);
  if (TavoLifeCore.leftInPeace(next)) {
    withhold(next);
    // Who shares their situation is told of it there, and every version reckons with that.
    if (TavoLifeCore.calorieReview(next)) return;
    keepBack(next);
    const { kcal: left } = tracker.goals;
    if (forced || left !== before)
      tellLater(() => app.logbook().tracker.goals.kcal === left, whyWithheld(next));
    return;
  }
  // No profile can bring this one back: it is asked for anew.
  if (isWithheld(tracker.goals) && tracker.goals.kcalSource === 'calculated') {
    const { kcalSource: _, ...goals } = tracker.goals;
    tracker.goals = goals;
    tracker.goalSetupDone = false;
  }
  // One from before this was minded leads to underweight too.
  const mustEnd = isCalculated(tracker.goals) && !!intake && aimsTooLow(fullIntake(next, intake));
  // And one that was withheld for a goal that no longer counts comes back.
  const isDue = isAsked || mustEnd || isWithheld(tracker.goals);
  if (!isDue && inputs(next) === inputs(previous)) return;
  const derived = derive(next);
  if (!derived || !intake) return;
  const { kcal } = derived;
  const follows = kcalSource === 'profile' || isWithheld(tracker.goals);
  if (kcal === null) {
    if (derived.result && (follows || mustEnd)) withhold(next);
    const { kcal: left } = tracker.goals;
    const reason = (forced || left !== before) && whyNone(derived);
    if (reason) tellLater(() => app.logbook().tracker.goals.kcal === left, reason);
    return;
  }
  const isOpen = before === null && !tracker.goalSetupDone && isTargetGoal(intake.goal);
  if (!follows && !forced && !isOpen) return;
  tracker.goals = { ...tracker.goals, kcal, kcalSource: 'profile' };
  tracker.goalSetupDone = true;
  if (kcal === before) return;
  finishQuestions(next);
  const aim =
    derived.result?.suggested &&
    derived.result.deficit > 0 &&
    typeof intake.targetWeight === 'number'
      ? say(
          ` en streefgewicht ${shown(intake.targetWeight, 1)} kg`,
          ` and target weight ${shown(intake.targetWeight, 1)} kg`,
        )
      : '';
  tellLater(
    () => app.logbook().tracker.goals.kcal === kcal,
    say(
      `Caloriedoel: ${shown(kcal)} kcal per dag, berekend uit je profiel${aim}.`,
      `Calorie target: ${shown(kcal)} kcal per day, calculated from your profile${aim}.`,
    ),
  );
}

/**
 * Works the target out anew where it follows the profile. Time alone can change it: once the date of a
 * goal has passed, another one comes next.
 */
export function renewTarget(next: Logbook): void {
  const { goals } = next.tracker;
  if (goals.kcal === null || goals.kcalSource !== 'profile') return;
  if (!TavoModules.enabled(next, 'diary') || TavoLifeCore.leftInPeace(next)) return;
  const kcal = derive(next)?.kcal;
  if (kcal) next.tracker.goals = { ...goals, kcal };
}
