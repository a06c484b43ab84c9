import './balance.css';
import { addDays, type DayString, day } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import type { DailyGoals, DayTotals } from '../diary/diary-core';
import { shown } from '../energy/rules';
import { isWithheld, whyWithheld } from '../energy/withheld';
import { isEnough, type Macro, macros, measuredBy, targets } from './balance-core';

const names: Record<Macro, readonly [dutch: string, english: string]> = {
  carbs: ['Koolhydraten', 'Carbs'],
  protein: ['Eiwit', 'Protein'],
  fat: ['Vet', 'Fat'],
};

/** A bar filled from the left; widths can't be written as styles under the security policy. */
export const bar = (share: number, className = 'part-bar'): Markup =>
  html`<svg class="${className}" viewBox="0 0 100 1" preserveAspectRatio="none" aria-hidden="true"><rect width="${Math.min(100, Math.max(0, share)).toFixed(1)}" height="1"/></svg>`;

/** Carbohydrates, protein and fat with their guides. `compact` leaves out what says nothing new,
 * `small` saves lines. */
export function bars(
  { values, missing }: DayTotals,
  goals: DailyGoals,
  { compact = false, small = false } = {},
): Markup {
  // Parts of what is too little for anybody guide nobody.
  const guides = targets(isEnough(goals.kcal) ? goals : { kcal: null });
  return html`<ul class="macro-bars ${small && 'is-small'}" translate="no">${macros.map((key) => {
    const guide = guides[key];
    const isPartial = missing[key] > 0;
    const amount = `${isPartial ? '≥ ' : ''}${shown(values[key])}`;
    const spoken = `${amount} g${guide ? ` / ${shown(guide)} g` : ''}${isPartial ? say(' · onvolledig', ' · incomplete') : ''}`;
    const status = () => {
      if (isPartial) return say('Onvolledig', 'Incomplete');
      if (!guide) return say('Geen richtlijn', 'No guide');
      const over = values[key] - guide;
      return over > 0
        ? `${shown(over)} ${say('g boven richtlijn', 'g above guide')}`
        : say('Richtlijn', 'Guide');
    };
    return html`
      <li>
        <span class="macro-name">${say(...names[key])}</span>
        <span class="macro-amount numbers"><b>${amount}</b>${guide ? ` / ${shown(guide)} g` : ' g'}</span>
        <span class="macro-meter" role="meter" aria-label="${say(...names[key])}" aria-valuemin="0" aria-valuemax="${Math.max(guide ?? 1, values[key])}" aria-valuenow="${values[key]}" aria-valuetext="${spoken}">${bar(guide ? (values[key] / guide) * 100 : 0)}</span>
        ${(!compact || isPartial) && html`<small class="macro-status">${status()}</small>`}
      </li>`;
  })}</ul>`;
}

/** An open ring, filled over the top from left to right. */
export function ring(
  progress: number,
  inner: Markup,
  { small = false, id = 'energy', label = '' } = {},
): Markup {
  const [size, arc] = small
    ? [96, 'M28 82.6 A40 40 0 1 1 68 82.6']
    : [160, 'M48 135.4 A64 64 0 1 1 112 135.4'];
  const filled = (Math.min(1, Math.max(0, progress || 0)) * 100).toFixed(1);
  return html`
    <div class="energy-ring${small && ' is-small'}"${label && html` role="img" aria-label="${label}"`}>
      <svg viewBox="0 0 ${size} ${size}" aria-hidden="true">
        <defs><linearGradient id="tavo-ring-${id}" x1="0" y1="1" x2="1" y2="0"><stop offset="0" class="ring-from"/><stop offset="1" class="ring-to"/></linearGradient></defs>
        <path pathLength="100" d="${arc}"/>
        ${Number(filled) > 0 && html`<path pathLength="100" stroke="url(#tavo-ring-${id})" stroke-dasharray="${filled} 100" d="${arc}"/>`}
      </svg>
      ${inner}
    </div>`;
}

/** Do 17 sep · Thu 17 Sept */
export function dayLabel(date: DayString = day()): string {
  const text = formatDay(date, { weekday: 'short', day: 'numeric', month: 'short' });
  return text[0]!.toUpperCase() + text.slice(1);
}

export function dayTitle(date?: DayString, today?: DayString): string {
  if (!date || !today || date === today) return say('Vandaag', 'Today');
  return date === addDays(today, -1) ? say('Gisteren', 'Yesterday') : dayLabel(date);
}

/** The day of the card on Home: what was eaten, what is left, and the way to other days. */
export function summary(
  totals: DayTotals,
  goals: DailyGoals,
  date: DayString,
  today: DayString,
): Markup {
  const eaten = Math.round(totals.values.kcal);
  const goal = measuredBy(app.logbook(), goals, eaten);
  const left = goal === null ? undefined : goal - eaten;
  const isToday = date >= today;
  const unit = () => {
    if (left === undefined) return say('kcal bijgehouden', 'kcal logged');
    return left >= 0
      ? say('kcal over', 'kcal remaining')
      : say('kcal boven doel', 'kcal above target');
  };
  const spoken =
    goals.kcal === null
      ? say('Geen dagdoel', 'No daily target')
      : `${shown(Math.abs(left ?? eaten))} ${unit()}`;
  const arrow = (shift: number, icon: string, label: string) =>
    html`<button type="button" class="icon-button" data-dashboard-day-shift="${shift}" aria-label="${label}" aria-describedby="food-day-date"${shift > 0 && isToday && html` disabled`}>${TavoIcons.icon(icon, { size: 18 })}</button>`;
  return html`
    <header class="food-day-head${!isToday && ' is-past'}">
      <h2>${dayTitle(date, today)}</h2>
      <button type="button" class="icon-button" data-nutrition-help aria-label="${say('Uitleg bij je dagboek', 'About your diary')}">${TavoIcons.icon('info')}</button>
      <div class="food-day-nav" data-dashboard-daynav>
        ${!isToday && html`<button type="button" class="chip" data-dashboard-day-today>${say('Vandaag', 'Today')}</button>`}
        ${arrow(-1, 'chevron-left', say('Vorige dag', 'Previous day'))}
        <span data-nutrition-date id="food-day-date">${dayLabel(date)}</span>
        ${arrow(1, 'chevron-right', say('Volgende dag', 'Next day'))}
      </div>
    </header>
    <div class="food-day-balance">
      ${ring(
        goal === null ? 0 : eaten / goal,
        html`<span class="figure" aria-hidden="true">${shown(left === undefined ? eaten : Math.abs(left))}</span><span class="energy-ring-unit" aria-hidden="true">${unit()}</span>`,
        { label: `${say('Calorieën: ', 'Calories: ')}${spoken}` },
      )}
      <div class="food-day-facts">
        <div class="food-day-numbers">
          <p><strong class="numbers">${shown(eaten)}</strong><span>${say('Gegeten', 'Eaten')}</span></p>
          <button type="button" data-view="data" data-focus-target="settings-nutrition-goals" aria-label="${say('Dagdoel aanpassen', 'Edit daily target')}"><strong class="numbers">${goals.kcal === null ? '—' : shown(goals.kcal)}</strong><span>${say('Dagdoel', 'Daily target')}</span></button>
        </div>
        ${bars(totals, goals, { compact: true, small: true })}
      </div>
    </div>
    ${isWithheld(goals) && html`<p class="small">${whyWithheld()}</p>`}`;
}
