import { day } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { due, latestUpTo } from './weigh-in';

/** Home shows it, and the platform's own formats take long to wake. */
export const weightText = (kg: number): string => `${kg.toFixed(1).replace('.', say(',', '.'))} kg`;

/** The latest weight and the way to a new one; its line stands among the charts below. */
export function weightCard(): Markup | false {
  if (!TavoModules.enabled(app.logbook(), 'progress')) return false;
  const today = day();
  const latest = latestUpTo(app.logbook(), today);
  const isHidden = app.logbook().chartPreferences?.hidden.includes('weight');
  const state = () => {
    if (due(app.logbook(), today))
      return say('Tijd voor je wekelijkse meting?', 'Time for your weekly weigh-in?');
    return latest
      ? `${say('Laatst gemeten: ', 'Last measured: ')}${formatDay(latest.date, { day: 'numeric', month: 'short' })}`
      : say('Nog geen meting', 'No measurement yet');
  };
  return html`
    <section class="card stack home-weight" aria-labelledby="home-weight-title">
      <div class="card-head">
        <h2 id="home-weight-title">${say('Voortgang', 'Progress')}</h2>
        ${app.shows('progress') && html`<button type="button" class="button is-plain is-small" data-view="progress">${say('Bekijk je voortgang', 'See your progress')}${TavoIcons.icon('arrow-right', { size: 16 })}</button>`}
      </div>
      <div class="row is-wrap">
        ${TavoIcons.tile('scale', 'calm')}
        <span class="list-text"><strong>${say('Meetmoment', 'Weigh-in')}${latest && !isHidden && html` <span class="numbers">${weightText(latest.kg)}</span>`}</strong><small>${state()}</small></span>
        <button type="button" class="button is-small" id="dashboard-measure" aria-label="${say('Meetmoment toevoegen', 'Add a weigh-in')}">${TavoIcons.icon('plus', { size: 16 })}${say('Toevoegen', 'Add')}</button>
      </div>
    </section>`;
}
