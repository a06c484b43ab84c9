/*
 * Draws a foldable list of recent days, each a button with a weekday, a ring for the share of the
 * calorie goal and a mark. `week` stops without a daily calorie goal, then asks `isJudged` whether
 * days may be measured against it. It hands the days from `TavoRewardsCore.balanceDays` to
 * `dayItem`, which takes its label and mark from the status that `shownAs` chooses. When days
 * aren't judged, their goal is set to null first, and that one change removes rings, checks and
 * targets together.
 */
import { type DayString, day, weekday } from '../../ground/days';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { LifeLogbook } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { type BalanceDay, TavoRewardsCore } from '../../rewards/rewards-core';
import { shown } from '../energy/rules';
import { isJudged } from './balance-core';
import { dayLabel } from './overview';

/**
 * Both lists start on Monday, so the index that `weekday` gives has to count from Monday as 0.
 */
const letters = {
  nl: ['ma', 'di', 'wo', 'do', 'vr', 'za', 'zo'],
  en: ['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su'],
};

/** A day that missed its goal, or has none, is a day that was logged, nothing more; today is never judged. */
type Shown = 'today' | 'hit' | 'empty' | 'logged';
/**
 * A 'hit' without a goal turns into 'logged', which is how days lose their check after `week` has
 * set their goal to null. 'empty' and a real 'hit' pass through unchanged.
 */
const shownAs = ({ status, goal }: BalanceDay): Shown => {
  if (status === 'today' || status === 'today-on') return 'today';
  return status === 'miss' || (status === 'hit' && !goal) ? 'logged' : status;
};

const words: Record<Shown, readonly [dutch: string, english: string]> = {
  today: ['Vandaag, nog bezig', 'Today, in progress'],
  hit: ['Rond je dagdoel', 'Around your daily target'],
  empty: ['Niets bijgehouden', 'Nothing logged'],
  logged: ['Bijgehouden', 'Logged'],
};
const marks: Record<Shown, Markup> = {
  today: html`·`,
  hit: TavoIcons.icon('check', { size: 16, stroke: 2.6 }),
  empty: html`–`,
  logged: html`·`,
};

/** How much of its goal a day gave; more than all of it is simply full. */
const share = ({ kcal, goal }: BalanceDay): Markup | false =>
  Boolean(goal) &&
  kcal > 0 &&
  html`<svg viewBox="0 0 36 36" aria-hidden="true"><circle cx="18" cy="18" r="16.5" pathLength="100" stroke-dasharray="${Math.min(100, Math.round((100 * kcal) / goal!))} 100"/></svg>`;

/**
 * The status drives the label, the mark and the attributes for today, while `share` looks at the
 * numbers themselves. So a missed day still gets a ring: 1500 of 2000 kcal fills 75 of 100, and
 * 2600 of 2000 stops at 100.
 */
function dayItem(one: BalanceDay): Markup {
  const { date, kcal, goal } = one;
  const status = shownAs(one);
  const energy = goal ? `${shown(kcal)} / ${shown(goal)} kcal` : `${shown(kcal)} kcal`;
  return html`
    <li data-week-day="${status}"${status === 'today' && html` data-today`}>
      <button type="button" data-diary-week-day="${date}" aria-label="${dayLabel(date)} · ${say(...words[status])} · ${energy}"${status === 'today' && html` aria-current="date"`}>
        <span>${say(letters.nl[weekday(date)]!, letters.en[weekday(date)]!)}</span><i>${share(one)}${marks[status]}</i><small class="numbers">${Number(date.slice(8))}</small>
      </button>
    </li>`;
}

/** The last seven days, folded; nothing without a calorie goal. */
export function week(
  logbook: LifeLogbook & Pick<Logbook, 'tracker' | 'rewards'>,
  today: DayString = day(),
): Markup | false {
  const { kcal } = logbook.tracker.goals;
  if (!kcal) return false;
  const hasChecks = isJudged(logbook, kcal);
  return html`
    <details class="food-week" data-nutrition-week data-fold="food-week" translate="no">
      <summary>${TavoIcons.icon('calendar', { size: 18 })}${say('Jouw week bekijken', 'View your week')}</summary>
      <div class="stack is-tight">
        <p class="small muted">${say('Laatste 7 dagen', 'Last 7 days')}</p>
        <ul aria-label="${say('Laatste zeven dagen', 'Last seven days')}">${TavoRewardsCore.balanceDays(logbook, today).map((one) => dayItem(hasChecks ? one : { ...one, goal: null }))}</ul>
        ${hasChecks && html`<p class="food-week-legend small">${marks.hit}${say(...words.hit)} <span aria-hidden="true">·</span> ${say('Vandaag loopt nog', 'Today is still in progress')}</p>`}
        <p class="small muted">${hasChecks && say('Vinkje = 90–105% van je dagdoel. ', 'Check = 90–105% of your daily target. ')}${say('Tik op een dag voor je invoer.', 'Tap a day for your entries.')}</p>
      </div>
    </details>`;
}
