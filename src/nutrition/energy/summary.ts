import { addDays, type DayString, day } from '../../ground/days';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { calories, slowedPace } from '../../training/plan/coach-core/calories';
import { hasNoPace } from './aim';
import { TavoCalorieTargetView } from './calorie-target-view';
import { explain, type Result } from './explain';
import { fullIntake } from './known';
import { routeFeedback } from './route';
import { arrival, type EnergyIntake, has, round, safePace, shown, wholeDays } from './rules';
import { type WarningCode, warnings } from './warnings';
import { isWithheld, mayCalculate } from './withheld';

function resultOf(intake: EnergyIntake, today: DayString): Result {
  try {
    return calories(intake, today);
  } catch {
    return undefined;
  }
}

/** How fast it goes and when it ends, also while the target itself can't be calculated. */
function progress(
  result: Result,
  intake: EnergyIntake,
  today: DayString,
): { pace: number; eta: DayString } | undefined {
  if (result && result.suggested !== null && result.eta)
    return { pace: result.pace ?? 0, eta: result.eta };
  const { goal, weight, targetWeight } = intake;
  // Without a number on purpose there is no way to tell of either.
  if (result) return undefined;
  if (
    goal !== 'loss' ||
    hasNoPace(intake) ||
    !weight ||
    typeof targetWeight !== 'number' ||
    weight <= targetWeight
  )
    return undefined;
  const pace = safePace(intake);
  return { pace: round(pace, 2), eta: addDays(today, wholeDays((weight - targetWeight) / pace)) };
}

/** The number that the profile gives, with the button that takes it over. */
function proposal(
  { goals }: Logbook['tracker'],
  result: Result,
  intake: EnergyIntake,
): Markup | false {
  // The warnings above it may tell already why there is none.
  if (result && result.suggested === null)
    return (
      !(intake.goal === 'loss' && hasNoPace(intake)) &&
      html`<p class="small">${say(result.reason, result.reasonEn ?? TavoI18n.t(result.reason))}</p>`
    );
  if (!result)
    return html`<p class="small">${say(
      'Gebruik Bereken een startdoel voor een caloriedoel op basis van dit streefgewicht.',
      'Use Calculate a starting target for a calorie target based on this target weight.',
    )}</p>`;
  const isUsed = goals.kcal === result.suggested;
  return html`
    <p>${say('Berekend dagdoel', 'Calculated daily target')}: <strong>${shown(result.suggested)} kcal</strong> ${say('per dag', 'per day')}.${
      isUsed &&
      goals.kcalSource === 'profile' &&
      say(
        ' Dit is je huidige dagdoel; het verandert mee met je gewicht, streefgewicht en profiel.',
        ' This is your current daily target; it follows your weight, target weight and profile.',
      )
    }</p>
    ${!isUsed && html`<button type="button" class="button" data-calorie-adopt="${result.suggested}">${say('Gebruik dit berekende doel', 'Use this calculated target')}</button>`}
    ${explain(result, intake)}`;
}

/** What the form around a withheld target says already, or what only counts with a target. */
const toldBeside: readonly WarningCode[] = ['breastfeeding', 'postpartum', 'underweight'];

/** The plan behind a target weight; nothing for who has none. */
export function summary(logbook: Logbook, today: DayString = day()): Markup {
  const stored = logbook.coaching?.intake;
  if (!stored || !has(stored) || !['loss', 'muscle'].includes(stored.goal)) return html``;
  // A weight of which nothing is made has no dates to keep either.
  if (TavoLifeCore.leftInPeace(logbook)) return html``;
  const intake = fullIntake(logbook, stored, today);
  const result = resultOf(intake, today);
  const lines = routeFeedback(intake, today, slowedPace(intake));
  const course = progress(result, intake, today);
  const { weight } = intake;
  // Nobody is offered a number that a situation speaks against; the form around this says so.
  const isOffered = mayCalculate(logbook) && !isWithheld(logbook.tracker.goals);
  const told = warnings(intake, { today, route: false }).filter(
    ({ code }) => isOffered || !toldBeside.includes(code),
  );
  return html`
    <section class="card is-flat stack is-tight" data-calorie-plan translate="no">
      <p><strong>${say('Streefgewicht', 'Target weight')} ${shown(stored.targetWeight, 1)} kg</strong>${weight !== null && ` · ${say('nu', 'now')} ${shown(weight, 1)} kg`}${
        weight !== null &&
        course &&
        lines.length === 0 &&
        ` · ${say('bij ongeveer', 'at about')} ${shown(course.pace, 2)} kg per week ${arrival(course.eta, today)}`
      }</p>
      ${TavoCalorieTargetView.routeHTML(lines, false)}
      ${
        isOffered &&
        lines.length > 0 &&
        html`<p class="small muted">${say(
          'Je route pas je aan via Profiel aanpassen of Instellingen → Gewichtsmijlpalen; je caloriedoel volgt het eerstvolgende doel.',
          'Adjust your route via Edit profile or Settings → Weight milestones; your calorie target follows the next goal.',
        )}</p>`
      }
      ${TavoCalorieTargetView.warningsHTML(told)}
      ${isOffered && proposal(logbook.tracker, result, intake)}
    </section>`;
}
