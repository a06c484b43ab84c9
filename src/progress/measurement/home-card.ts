import { addDays, type DayString, day, ordinal } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { WeighIn } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { due } from './weigh-in';

/** Home shows it, and the platform's own formats take long to wake. */
export const weightText = (kg: number): string => `${kg.toFixed(1).replace('.', say(',', '.'))} kg`;

/** The weigh-ins of the last twelve weeks as a line; nothing before there are two. */
function weightLine(past: readonly WeighIn[], today: DayString): Markup | false {
  const first = addDays(today, -84);
  const recent = past.filter(({ date }) => date >= first);
  if (recent.length < 2) return false;
  const weights = recent.map(({ kg }) => kg);
  const middle = (Math.min(...weights) + Math.max(...weights)) / 2;
  // Small changes stay small: the picture never spans less than two kilos.
  const span = Math.max(2, Math.max(...weights) - Math.min(...weights));
  const start = ordinal(recent[0]!.date);
  const days = ordinal(recent.at(-1)!.date) - start;
  const points = recent.map(({ date, kg }) => {
    const x = (100 * (ordinal(date) - start)) / days;
    return `${x.toFixed(1)},${(26 - (36 * (kg - middle)) / span).toFixed(1)}`;
  });
  return html`<svg class="weight-line" viewBox="0 0 100 52" preserveAspectRatio="none" aria-hidden="true">
      <polygon points="0,52 ${points.join(' ')} 100,52"/>
      <polyline points="${points.join(' ')}" vector-effect="non-scaling-stroke"/>
    </svg>`;
}

/** The latest weight with its line, and the way to a new one. */
export function weightCard(): Markup | false {
  if (!TavoModules.enabled(app.logbook(), 'progress')) return false;
  const today = day();
  const past = app
    .logbook()
    .weights.filter(({ date }) => date <= today)
    .sort((one, other) => ordinal(one.date) - ordinal(other.date));
  const latest = past.at(-1);
  const isHidden = app.logbook().chartPreferences?.hidden.includes('weight');
  const state = () => {
    if (due(app.logbook(), today))
      return say('Tijd voor je wekelijkse meting?', 'Time for your weekly weigh-in?');
    return latest
      ? `${say('Laatst gemeten: ', 'Last measured: ')}${formatDay(latest.date, { day: 'numeric', month: 'long' })}`
      : say('Nog geen meting', 'No measurement yet');
  };
  return html`
    <section class="card stack home-weight" aria-labelledby="home-weight-title">
      <div class="card-head">
        <h2 id="home-weight-title">${say('Voortgang', 'Progress')}</h2>
        ${latest && !isHidden && html`<span class="figure">${weightText(latest.kg)}</span>`}
      </div>
      ${!isHidden && weightLine(past, today)}
      <div class="row is-wrap">
        ${TavoIcons.tile('scale', 'calm')}
        <span class="list-text"><strong>${say('Meetmoment', 'Weigh-in')}</strong><small>${state()}</small></span>
        <button type="button" class="button is-small" id="dashboard-measure" aria-label="${say('Meetmoment toevoegen', 'Add a weigh-in')}">${TavoIcons.icon('plus')}${say('Toevoegen', 'Add')}</button>
      </div>
      ${app.shows('progress') && html`<button type="button" class="button is-plain is-small" data-view="progress">${say('Bekijk je voortgang', 'See your progress')}</button>`}
    </section>`;
}
