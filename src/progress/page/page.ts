import './page.css';
import { type DayString, day } from '../../ground/days';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { type Content, html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { TavoScrollMemory } from '../../kit/scroll';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { Staged } from '../../modules/staged';
import { PelaStrength } from '../../training/strength-index/card';
import { TavoBodyCore } from '../body/body-core';
import { bodyEntry } from '../body-view/entry';
import { amount } from '../charts/amount';
import { startCharts } from '../charts/chart';
import { titleOf } from '../charts/names';
import { showChart } from '../charts/preferences';
import { chartsOf } from '../charts/series';
import { weightChart } from '../weight-route/chart';
import { weighInsUpTo, weightSummary } from '../weight-route/summary';
import { addButton, measureCards, momentList } from './body';
import { chartCard, hideButton, rangeOf } from './charts';
import { type Lead, leadOf } from './lead';

export { forgetCharts } from '../charts/chart';
export { chooseMetric, choosePeriod } from './charts';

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

function weightCard(logbook: Logbook, today: DayString, lead: Lead): Markup {
  const { latest, first, base, status } = weightSummary(logbook, today);
  const range = rangeOf('weight', 'all');
  const badge = () => {
    if (status === 'good')
      return html`<span class="badge is-accent">${say('Goed bezig! 💪', 'Going well! 💪')}</span>`;
    if (status === 'warn')
      return html`<span class="badge is-warning">${say('Let op', 'Worth watching')}</span>`;
    return status === 'flat' && html`<span class="badge">${say('Stabiel', 'Steady')}</span>`;
  };
  const change = () => {
    // A warning says what it is about. The whole change may stand above already.
    const from = status === 'warn' ? base : lead.topic !== 'weight' && first;
    if (!latest || !from || latest === from) return false;
    const by = latest.kg - from.kg;
    const arrow = Math.abs(by) < 0.05 ? 'arrow-right' : by < 0 ? 'arrow-down' : 'arrow-up';
    return html`<p class="progress-change">${TavoIcons.icon(arrow, { size: 14 })} <strong>${amount(Math.abs(by))} kg</strong> ${say('sinds', 'since')} ${shortDay(from.date)}</p>`;
  };
  return html`
    <section class="card is-deep progress-weight chart-tone-weight is-across" data-progress-id="weight" aria-labelledby="progress-weight-title">
      <div class="card-head"><h2 id="progress-weight-title">${say('Gewicht', 'Weight')}</h2>${badge()}${hideButton('weight')}</div>
      ${change()}
      ${weightChart(logbook, range === 'all' ? range : Number(range), today)}
      ${
        latest &&
        html`<div class="segments" role="group" aria-label="${say('Periode', 'Period')}">${weightRanges.map(
          ([value, dutch, english]) =>
            html`<button type="button" data-chart-range="weight" value="${value}" aria-pressed="${String(value === range)}">${say(dutch, english)}</button>`,
        )}</div>`
      }
      <div class="progress-add"><button type="button" class="button is-small is-primary" data-add-weight>${TavoIcons.icon('plus')}${say('Meting toevoegen', 'Add measurement')}</button></div>
    </section>`;
}

const sectionLine = (title: string, target: string): Markup => html`
  <div class="card-head"><h2>${title}</h2><button type="button" class="button is-plain is-small" data-progress-tab="${target}" aria-label="${title}: ${say('alles bekijken', 'view all')}">${say('Alles bekijken', 'View all')}</button></div>`;

/** Hidden charts that are looked at all the same, for as long as the page is open. */
const viewed = new Set<string>();

export function viewHidden(id: string): void {
  if (!viewed.delete(id)) viewed.add(id);
  app.redraw();
}

/** Charts that were put away, each to be looked at or brought back. */
const hiddenCharts = (
  hidden: readonly string[],
  draw: (id: string) => Markup,
): (Markup | false)[] => [
  hidden.length > 0 &&
    html`
      <div class="progress-hidden is-across">
        <h2>${say('Verborgen grafieken', 'Hidden charts')} <span class="badge numbers">${hidden.length}</span></h2>
        <p class="small muted">${say('Je gegevens blijven bewaard. Wat je weer toont, komt ook terug op Home.', 'Your data is kept. What you show again also returns to Home.')}</p>
      </div>`,
  ...hidden.flatMap((id) => [
    html`
      <div class="card row is-wrap" data-hidden-chart="${id}">
        <strong class="list-text">${titleOf(id)}</strong>
        <button type="button" class="button is-plain is-small" data-chart-view="${id}" aria-expanded="${String(viewed.has(id))}">${say('Grafiek bekijken', 'View chart')}</button>
        <button type="button" class="button is-small" data-chart-show="${id}">${say('Weer tonen', 'Show again')}</button>
      </div>`,
    viewed.has(id) && draw(id),
  ]),
];

/** Brings one chart of the screen to the top, ready to be read on from its title. */
function reveal(id: string): void {
  const section = document.getElementById('view-progress');
  // The screen may have been opened this moment, with only its first charts.
  if (section) redraw(section, content());
  const chart = section?.querySelector(`[data-progress-id="${id}"]`);
  if (!chart) return;
  const title = chart.querySelector('h2');
  title?.setAttribute('tabindex', '-1');
  title?.focus({ preventScroll: true });
  // Where the screen was left before doesn't matter any more.
  TavoScrollMemory.top();
  chart.scrollIntoView({ block: 'start', behavior: 'instant' });
}

export function openChart(id: string): void {
  tab = 'overview';
  if (app.logbook().chartPreferences?.hidden.includes(id)) viewed.add(id);
  app.navigate('progress');
  reveal(id);
}

export function showAgain(id: string): void {
  viewed.delete(id);
  showChart(id, true);
  reveal(id);
}

const leadText = ({ sentence, more }: Lead): Markup => html`
  <div class="progress-lead is-across"><p>${sentence}</p>${more && html`<p class="muted">${more}</p>`}</div>`;

/** The cards of the overview, from top to bottom; each is drawn when it is called. */
function overview(logbook: Logbook, today: DayString): (() => Content)[] {
  const all = chartsOf(logbook);
  const away = logbook.chartPreferences?.hidden ?? [];
  const shown = all.filter((id) => !away.includes(id));
  const lead = leadOf(logbook, today, shown);
  const hasWeight = shown.includes('weight');
  const isFood = (id: string) => id === 'calories' || id === 'water';
  const card = (id: string) => () =>
    id === 'weight' ? weightCard(logbook, today, lead) : chartCard(logbook, id, today);
  const weight = hasWeight ? [card('weight')] : [];
  const food = shown.filter(isFood).map(card);
  const isSport = (id: string) => id !== 'weight' && id !== 'strength' && !isFood(id);
  const strength = shown.includes('strength') ? [card('strength')] : [];
  const sports = shown.filter(isSport).map(card);
  const isTraining = lead.topic === 'strength' || lead.topic === 'training';
  const measured = () => {
    // The latest two moments and every body measurement: the weigh-ins before tell nothing here.
    const weights = weighInsUpTo(logbook, today).slice(-2);
    const moments = TavoBodyCore.moments({ ...logbook, weights }, today);
    const body = measureCards(moments, true);
    const recent = moments.length > 0 && momentList(moments.slice(-2));
    const across = body && recent ? '' : 'is-across';
    return [
      body &&
        html`<section class="progress-part ${across}">${sectionLine(say('Lichaamsmaten', 'Body measures'), 'body')}${body}</section>`,
      recent &&
        html`<section class="progress-part ${across}">${sectionLine(say('Recente meetmomenten', 'Recent measurements'), 'measurements')}${recent}${addButton(false)}</section>`,
    ];
  };
  const body = () => hasWeight && measured();
  return [
    () => leadText(lead),
    ...(isTraining
      ? [...strength, ...sports, ...weight, body, ...food]
      : [...weight, body, ...strength, ...food, ...sports]),
    () =>
      hiddenCharts(
        all.filter((id) => away.includes(id)),
        (id) => card(id)(),
      ),
  ];
}

function panel(logbook: Logbook, today: DayString, most?: number): Content {
  if (tab === 'overview')
    return overview(logbook, today)
      .slice(0, most)
      .map((draw) => draw());
  const moments = TavoBodyCore.moments(logbook, today);
  if (tab === 'body')
    return html`<div class="stack is-across">${bodyEntry(logbook, moments.length > 0)}${measureCards(moments, false)}${addButton()}</div>`;
  return html`
    <div class="stack is-across progress-all">
      ${moments.length > 0 && html`<p class="muted">${say('Tik op een meetmoment om het aan te passen.', 'Tap a measurement to edit it.')}</p>`}
      ${momentList(moments)}${addButton()}
    </div>`;
}

const content = (most?: number): Markup => html`
  <div class="segments progress-tabs is-across" role="group" aria-label="${say('Onderdeel van Voortgang', 'Section of Progress')}">${tabs.map(
    ([id, dutch, english]) =>
      html`<button type="button" data-progress-tab="${id}" aria-pressed="${String(id === tab)}">${say(dutch, english)}</button>`,
  )}</div>
  ${panel(app.logbook(), day(), most)}`;

/** What fits a window: the sentence and two charts. */
const FIRST = 3;

const staged = new Staged('progress', content, () => content(FIRST));

/** How somebody is getting on. */
export const progress: Screen = {
  title: 'Voortgang',
  enter: (focus) => staged.enter(focus),
  draw(section) {
    section.translate = false;
    section.classList.add('columns');
    staged.draw(section);
  },
};
