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

function measureCard(moments: readonly Moment[], measure: Measure): Markup {
  const { id, nl, en } = measure;
  const isFat = id === 'fat';
  const unit = isFat ? '%' : ' cm';
  const values = moments.flatMap((moment) => {
    const value = isFat ? moment.fat : moment.values[id as keyof Moment['values']];
    return value === undefined ? [] : [value];
  });
  const latest = values.at(-1);
  return html`
    <article class="card measure">
      <div class="row">${TavoIcons.tile(isFat ? 'percent' : id, 'mint', { className: 'is-small', size: 19 })}<h3>${isFat ? say('Vet\u00adpercentage', en) : say(nl, en)}</h3></div>
      <p class="figure">${latest === undefined ? '—' : html`${amount(latest)}<small>${unit}</small>`}</p>
      ${latest === undefined ? html`<p class="small muted">${say('Nog niet gemeten', 'Not measured yet')}</p>` : changeBadge(values, unit)}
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
    html`<div class="measures">${shown.map((measure) => measureCard(moments, measure))}</div>`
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
