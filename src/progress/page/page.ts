import './page.css';
import { type DayString, day } from '../../ground/days';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { PelaStrength } from '../../training/strength-index/card';
import { TavoBodyCore } from '../body/body-core';
import { startCharts } from '../charts/chart';
import { chartsOf } from '../charts/series';
import { weightChart } from '../weight-route/chart';
import { weightSummary } from '../weight-route/summary';
import { addButton, measureCards, momentList } from './body';
import { chartCard, hideButton, periods, rangeOf, titleOf } from './charts';
import { type Lead, leadOf } from './lead';

export { forgetCharts } from '../charts/chart';
export { chooseMetric, choosePeriod, showChart } from './charts';

export const chooseStrength = PelaStrength.choose;

startCharts();

const tabs = [
  ['overview', 'Overzicht', 'Overview'],
  ['body', 'Lichaamsmaten', 'Body measures'],
  ['measurements', 'Metingen', 'Measurements'],
] as const;
let tab: (typeof tabs)[number][0] = 'overview';

export function chooseTab(value: string, button: Element): void {
  tab = tabs.find(([id]) => id === value)?.[0] ?? tab;
  app.redraw();
  if (!button.closest('.progress-tabs')) app.reveal('.progress-tabs', false);
}

const weightRanges = [
  ['1', '1W', '1W'],
  ['4', '1M', '1M'],
  ['13', '3M', '3M'],
  ['26', '6M', '6M'],
  ['52', '1J', '1Y'],
  ['all', 'Alles', 'All'],
] as const;

function weightCard(logbook: Logbook, today: DayString): Markup {
  const { latest, status } = weightSummary(logbook, today);
  const range = rangeOf('weight', 'all');
  const badge = () => {
    if (status === 'good')
      return html`<span class="badge is-accent">${say('Goed bezig! 💪', 'Going well! 💪')}</span>`;
    return status === 'flat' && html`<span class="badge">${say('Stabiel', 'Steady')}</span>`;
  };
  return html`
    <section class="card is-deep stack progress-weight" data-progress-id="weight" aria-labelledby="progress-weight-title">
      <div class="card-head"><h2 id="progress-weight-title">${say('Gewicht', 'Weight')}</h2>${badge()}${hideButton('weight')}</div>
      ${weightChart(logbook, range === 'all' ? range : Number(range), today)}
      ${latest && periods('weight', weightRanges, range)}
      <div><button type="button" class="button is-small is-primary" data-add-weight>${TavoIcons.icon('plus')}${say('Meting toevoegen', 'Add measurement')}</button></div>
    </section>`;
}

const sectionLine = (title: string, target: string): Markup => html`
  <div class="card-head"><h2>${title}</h2><button type="button" class="button is-plain is-small" data-progress-tab="${target}" aria-label="${title}: ${say('alles bekijken', 'view all')}">${say('Alles bekijken', 'View all')}</button></div>`;

/** Charts that were put away, each with the way back. */
const hiddenCharts = (hidden: readonly string[]): Markup | false =>
  hidden.length > 0 &&
  html`
    <section class="card stack" aria-labelledby="hidden-charts-title">
      <div>
        <h2 id="hidden-charts-title">${say('Verborgen grafieken', 'Hidden charts')}</h2>
        <p class="small muted">${say('Je gegevens blijven bewaard.', 'Your data is kept.')}</p>
      </div>
      <ul class="list">${hidden.map(
        (id) =>
          html`<li class="list-row"><span class="list-text"><strong>${titleOf(id)}</strong></span><button type="button" class="button is-small" data-chart-show="${id}">${say('Weer tonen', 'Show again')}</button></li>`,
      )}</ul>
    </section>`;

const leadText = ({ sentence, more }: Lead): Markup => html`
  <div class="progress-lead"><p>${sentence}</p>${more && html`<p class="muted">${more}</p>`}</div>`;

function overview(logbook: Logbook, today: DayString): Markup {
  const all = chartsOf(logbook);
  const away = logbook.chartPreferences?.hidden ?? [];
  const shown = all.filter((id) => !away.includes(id));
  const lead = leadOf(logbook, today, shown);
  const moments = TavoBodyCore.moments(logbook, today);
  const hasWeight = shown.includes('weight');
  const weight = hasWeight && weightCard(logbook, today);
  const isFood = (id: string) => id === 'calories' || id === 'water';
  const cards = (ids: readonly string[]) => ids.map((id) => chartCard(logbook, id, today));
  const training = cards(shown.filter((id) => id !== 'weight' && !isFood(id)));
  const isTraining = lead.topic === 'strength' || lead.topic === 'training';
  const body = hasWeight && measureCards(moments, true);
  return html`
    ${leadText(lead)}
    ${isTraining ? [training, weight] : [weight, training]}
    ${body && [sectionLine(say('Lichaamsmaten', 'Body measures'), 'body'), body]}
    ${cards(shown.filter(isFood))}
    ${
      hasWeight &&
      moments.length > 0 && [
        sectionLine(say('Recente meetmomenten', 'Recent measurements'), 'measurements'),
        momentList(moments.slice(-2)),
      ]
    }
    ${hiddenCharts(all.filter((id) => away.includes(id)))}`;
}

function panel(logbook: Logbook, today: DayString): Markup {
  if (tab === 'overview') return overview(logbook, today);
  const moments = TavoBodyCore.moments(logbook, today);
  if (tab === 'body') return html`${measureCards(moments, false)}${addButton()}`;
  return html`
    ${moments.length > 0 && html`<p class="muted">${say('Tik op een meetmoment om het aan te passen.', 'Tap a measurement to edit it.')}</p>`}
    ${momentList(moments)}${addButton()}`;
}

/** How somebody is getting on. */
export const progress: Screen = {
  title: 'Voortgang',
  draw(section) {
    redraw(
      section,
      html`
        <div class="stack progress" translate="no">
          <div class="segments progress-tabs" role="group" aria-label="${say('Onderdeel van Voortgang', 'Section of Progress')}">${tabs.map(
            ([id, dutch, english]) =>
              html`<button type="button" data-progress-tab="${id}" aria-pressed="${String(id === tab)}">${say(dutch, english)}</button>`,
          )}</div>
          ${panel(app.logbook(), day())}
        </div>`,
    );
  },
};
