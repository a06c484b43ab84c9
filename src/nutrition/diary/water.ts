import './water.css';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField } from '../../kit/numbers';
import { say } from '../../language';
import { shown } from '../energy/rules';
import type { DailyGoals, DayTotals, WaterEntry } from './diary-core';

const glasses = [
  [200, 'Normaal glas', 'Regular glass'],
  [300, 'Medium glas', 'Medium glass'],
  [400, 'Groot glas', 'Large glass'],
] as const;

/** A glass, filled for a part from 0 to 1; `name` tells it apart on the page. */
export function glass(name: string, part: number, className = ''): Markup {
  const id = `glass-${name}`;
  const top = 41 - 34 * Math.min(1, Math.max(0, part));
  return html`<svg class="glass ${className}" viewBox="0 0 40 48" aria-hidden="true">
    <clipPath id="${id}"><path d="M6.5 5h27l-3 36a3 3 0 0 1-3 2.8h-15a3 3 0 0 1-3-2.8Z"/></clipPath>
    <path class="glass-back" d="M6.5 5h27l-3 36a3 3 0 0 1-3 2.8h-15a3 3 0 0 1-3-2.8Z"/>
    ${part > 0 && html`<path class="glass-water" clip-path="url(#${id})" d="M0 ${top.toFixed(1)}q10-2.4 20 0t20 0V48H0Z"/>`}
    <path class="glass-line" d="M5 3.5h30l-3.2 38a4 4 0 0 1-4 3.7H12.2a4 4 0 0 1-4-3.7Z"/></svg>`;
}

/** One press pours a glass; `attribute` says for which day. */
export const glassButtons = (attribute: 'data-water-quick' | 'data-dashboard-water-quick') => html`
  <div class="pours" role="group" aria-label="${say('Glas water toevoegen', 'Add a glass of water')}">${glasses.map(
    ([ml, dutch, english]) =>
      html`<button type="button" ${attribute}="${ml}">${glass(`${attribute}-${ml}`, 0.7, `is-${ml}`)}<strong>+ ${ml} ml</strong><small>${say(dutch, english)}</small></button>`,
  )}</div>`;

export const shareText = (amount: number, goal: number | null, unit: string): string =>
  goal
    ? say(
        `${shown((amount / goal) * 100)}% van je ingestelde dagdoel (${shown(goal)} ${unit})`,
        `${shown((amount / goal) * 100)}% of your daily goal (${shown(goal)} ${unit})`,
      )
    : say('Stel eventueel een persoonlijk dagdoel in.', 'You can set a personal daily goal.');

const drink = ({ id, ml }: WaterEntry): Markup => html`
  <li>${shown(ml)} ml<button type="button" data-water-remove="${id}" aria-label="${say(`${shown(ml)} ml water verwijderen`, `Delete ${shown(ml)} ml of water`)}">${TavoIcons.icon('close', { size: 16 })}</button></li>`;

/** The water of a day on the diary page. */
export const waterCard = (
  { water }: DayTotals,
  goals: DailyGoals,
  drinks: readonly WaterEntry[],
): Markup => html`
  <section class="card water" id="diary-water" aria-labelledby="water-title">
    <div class="water-sum">
      <div role="meter" aria-label="Water" aria-valuemin="0" aria-valuemax="${Math.max(goals.water, water)}" aria-valuenow="${water}" aria-valuetext="${shown(water)} ${say('van', 'of')} ${shown(goals.water)}">
        <h3 id="water-title">Water</h3>
        <p><span class="figure">${shown(water)}</span> ml</p>
        <p class="small muted">${shareText(water, goals.water, 'ml')}</p>
      </div>
      ${glass('large', water / goals.water, 'is-large')}
    </div>
    ${glassButtons('data-water-quick')}
    ${drinks.length > 0 && html`<ul class="poured" aria-label="${say('Registraties', 'Entries')}">${drinks.map(drink)}</ul>`}
    <form class="field" id="diary-water-form">
      <label for="diary-ml">${say('Andere hoeveelheid (ml)', 'Other amount (ml)')}</label>
      <div class="row">${numberField({ id: 'diary-ml', name: 'ml', least: 1, most: 3000, whole: true, more: html`required placeholder="${say('Bijv. 330', 'E.g. 330')}"` })}<button type="submit" class="button">${say('Toevoegen', 'Add')}</button></div>
    </form>
    <p class="small muted">${say(
      'Alleen het water dat je hier toevoegt telt mee. Andere dranken voeg je bij voeding toe; ze veranderen deze waterteller niet.',
      'Only water added here counts towards this total. Log other drinks as food; they do not change the water counter.',
    )}</p>
  </section>`;
