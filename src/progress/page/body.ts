import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { type Measure, type Moment, TavoBodyCore } from '../body/body-core';
import { amount } from '../charts/amount';

/** A change in words that judge no body: which way, and how much. The unit brings its blank. */
function changeBadge(values: readonly number[], unit: string): Markup {
  const change = values.at(-1)! - values[0]!;
  if (values.length < 2)
    return html`<p class="small muted">${say('Eerste meting', 'First measurement')}</p>`;
  const isSteady = Math.abs(change) < 0.05;
  const arrow = change < 0 ? 'arrow-down' : 'arrow-up';
  const sign = change < 0 ? '−' : '+';
  return html`<span class="badge">${TavoIcons.icon(isSteady ? 'arrow-right' : arrow, { size: 14 })}${isSteady ? `0${unit}` : `${sign}${amount(Math.abs(change))}${unit}`}</span>`;
}

const notMeasured = (): Markup =>
  html`<p class="small muted">${say('Nog niet gemeten', 'Not measured yet')}</p>`;

const cardTitle = (icon: string, name: string): Markup =>
  html`<div class="row">${TavoIcons.tile(icon, 'mint', { className: 'is-small', size: 19 })}<h3>${name}</h3></div>`;

function measureCard(moments: readonly Moment[], { id, nl, en }: Measure): Markup {
  const values = moments.flatMap(({ values }) => values[id as keyof Moment['values']] ?? []);
  const latest = values.at(-1);
  return html`
    <article class="card measure">
      ${cardTitle(id, say(nl, en))}
      <p class="figure">${latest === undefined ? '—' : html`${amount(latest)}<small> cm</small>`}</p>
      ${latest === undefined ? notMeasured() : changeBadge(values, ' cm')}
    </article>`;
}

/** Body fat is seldom measured, so its card tells when that was and asks for more. */
function fatCard(moments: readonly Moment[]): Markup {
  const values = moments.flatMap(({ fat }) => fat ?? []);
  const latest = moments.findLast(({ fat }) => fat !== undefined);
  return html`
    <article class="card measure is-fat">
      <div>
        ${cardTitle('percent', say('Vet\u00adpercentage', TavoBodyCore.fat.en))}
        <p class="figure">${latest ? html`${amount(latest.fat!)}<small>%</small>` : '—'}</p>
        ${
          latest
            ? html`<div class="row"><p class="small muted">${shortDay(latest.date)}</p>${changeBadge(values, '%')}</div>`
            : html`${notMeasured()}<p class="small muted">${say(
                'Voeg je eerste meting toe en krijg inzicht in je lichaamssamenstelling.',
                'Add your first measurement for insight into your body composition.',
              )}</p>`
        }
      </div>
      <button type="button" class="button is-small" data-add-weight="body">${TavoIcons.icon('plus', { size: 18 })}${say('Meten', 'Measure')}</button>
    </article>`;
}

const measures: readonly Measure[] = [...TavoBodyCore.points, TavoBodyCore.fat];

/** Every measure, or only those that were ever taken. */
export function measureCards(moments: readonly Moment[], onlyMeasured: boolean): Markup | false {
  const shown = measures.filter(
    ({ id }) =>
      !onlyMeasured ||
      moments.some(({ values, fat }) => (id === 'fat' ? fat : values[id as 'waist']) !== undefined),
  );
  return (
    shown.length > 0 &&
    html`<div class="measures">${shown.map((measure) => (measure.id === 'fat' ? fatCard(moments) : measureCard(moments, measure)))}</div>`
  );
}

function momentRow({ date, kg, values, fat }: Moment): Markup {
  const count = (kg === null ? 0 : 1) + Object.keys(values).length + (fat === undefined ? 0 : 1);
  const kind = () => {
    if (count > 1) return say('Volledige meting', 'Full measurement');
    return kg === null
      ? say('Lichaamsmeting', 'Body measurement')
      : say('Alleen gewicht', 'Weight only');
  };
  const counted =
    count === 1
      ? say('1 meting', '1 measurement')
      : say(`${count} metingen`, `${count} measurements`);
  return html`
    <li><button type="button" class="list-row" data-edit-weight="${date}">
      ${TavoIcons.tile('calendar', 'brand')}
      <span class="list-text"><strong>${shortDay(date)}</strong><small>${kind()} · ${counted}${kg !== null && ` · ${amount(kg)} kg`}</small></span>
      ${TavoIcons.icon('chevron-right', { size: 18 })}
    </button></li>`;
}

/** Moments to change, newest first. */
export const momentList = (moments: readonly Moment[]): Markup =>
  moments.length > 0
    ? html`<ul class="card list">${moments.toReversed().map(momentRow)}</ul>`
    : html`<p class="card muted">${say('Je eerste meetmoment verschijnt hier.', 'Your first measurement will appear here.')}</p>`;

export const addButton = (isPrimary = true): Markup =>
  html`<button type="button" class="button ${isPrimary && 'is-primary'} progress-new" data-add-weight="body">${TavoIcons.icon('plus')}${say('Nieuwe meting toevoegen', 'Add a new measurement')}</button>`;
