import './calorie-target.css';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { type CalorieWarning, type RouteLine, TavoCalorieTarget } from '.';

const plain: readonly RouteLine['level'][] = ['ok', 'undated'];

const fixButton = ({ fix, kg }: RouteLine): Markup | undefined =>
  fix === undefined
    ? undefined
    : html` <button type="button" class="button is-small" data-route-date="${fix}" data-route-kg="${kg}">${say('Zet de datum op', 'Set the date to')} ${TavoCalorieTarget.dateLabel(fix)}</button>`;

const routeItem = (line: RouteLine, canFix: boolean): Markup =>
  html`<li class="${plain.includes(line.level) ? 'notice' : 'notice is-warning'}" data-route-level="${line.level}" data-route-kg="${line.kg}"><span>${line.text}${canFix && fixButton(line)}</span></li>`;

const warningItem = ({ code, text }: CalorieWarning): Markup =>
  html`<p class="notice is-warning" data-calorie-warning="${code}">${text}</p>`;

/** How a weight goal is judged, on screen. An empty list draws nothing. */
export const TavoCalorieTargetView = {
  /** Its buttons propose a date on which a goal that is too fast can be reached; only a form has them. */
  routeHTML: (lines: readonly RouteLine[], canFix = true): Markup =>
    lines.length
      ? html`<ul class="route-feedback stack is-tight" data-route-feedback-list translate="no">${lines.map((line) => routeItem(line, canFix))}</ul>`
      : html``,

  warningsHTML: (warnings: readonly CalorieWarning[]): Markup =>
    warnings.length
      ? html`<div class="stack is-tight" translate="no">${warnings.map(warningItem)}</div>`
      : html``,
};
