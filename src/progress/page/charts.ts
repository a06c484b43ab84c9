import type { DayString } from '../../ground/days';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { PelaDiaryCore } from '../../nutrition/diary/diary-core';
import { PelaSports } from '../../training/sports/sports';
import { PelaStrength } from '../../training/strength-index/card';
import { amount } from '../charts/amount';
import { dayChart } from '../charts/days';
import { type Intake, intakeDays } from '../charts/intake';
import {
  metricsOf,
  type SportMetric,
  sportSeries,
  strengthSeries,
  windowRows,
} from '../charts/series';
import { weekChart } from '../charts/weeks';

type Pair = readonly [dutch: string, english: string];

const metricLabels: Record<SportMetric, Pair> = {
  distance: ['Gem. afstand per sessie', 'Average distance per session'],
  minutes: ['Gem. duur per sessie', 'Average session duration'],
  count: ['Sessies per week', 'Sessions per week'],
  totalMinutes: ['Totale tijd per week', 'Total time per week'],
  speed: ['Gem. snelheid', 'Average speed'],
  pace: ['Tempo', 'Pace'],
};

function unitOf(sport: string, metric: SportMetric): string {
  const isSwimming = sport === 'swimming';
  return {
    distance: isSwimming ? 'm' : 'km',
    minutes: 'min',
    count: say('sessies', 'sessions'),
    totalMinutes: 'min',
    speed: say('km/u', 'km/h'),
    pace: isSwimming ? 'min/100 m' : 'min/km',
  }[metric];
}

/** What the person looks at, for as long as the page is open. */
const metrics = new Map<string, SportMetric>();
const ranges = new Map<string, string>();

const weeksRanges = [
  ['12', '12 weken', '12 weeks'],
  ['26', '26 weken', '26 weeks'],
  ['52', '52 weken', '52 weeks'],
  ['all', 'Alles', 'All'],
] as const;
const daysRanges = [
  ['7', '7 dagen', '7 days'],
  ['14', '14 dagen', '14 days'],
  ['30', '30 dagen', '30 days'],
] as const;

/** The periods of one chart; a press on one is `choosePeriod`. */
export const periods = (
  chart: string,
  list: readonly (readonly [value: string, dutch: string, english: string])[],
  chosen: string,
): Markup => html`
  <div class="segments" role="group" aria-label="${say('Periode', 'Period')}">${list.map(
    ([value, dutch, english]) =>
      html`<button type="button" data-chart-range="${chart}" value="${value}" aria-pressed="${String(value === chosen)}">${say(dutch, english)}</button>`,
  )}</div>`;

export const rangeOf = (chart: string, usual: string): string => ranges.get(chart) ?? usual;

export function choosePeriod(chart: string, button: Element): void {
  ranges.set(chart, (button as HTMLButtonElement).value);
  app.redraw();
}

export function chooseMetric(sport: string, field: Element): void {
  metrics.set(sport, (field as HTMLSelectElement).value as SportMetric);
  app.redraw();
}

const weeksOf = (range: string): number | 'all' => (range === 'all' ? 'all' : Number(range));

export function titleOf(id: string): string {
  const fixed: Record<string, Pair> = {
    calories: ['Calorieën', 'Calories'],
    water: ['Water', 'Water'],
    weight: ['Gewicht', 'Weight'],
    strength: ['Kracht', 'Strength'],
  };
  const pair = fixed[id];
  if (pair) return say(...pair);
  const [name = ''] = (PelaSports.all.find((sport) => sport.id === id)?.name ?? '').split(' · ');
  return TavoI18n.t(name);
}

function sportCard(logbook: Logbook, sport: string, today: DayString): Markup {
  const offered = metricsOf(sport);
  const metric = metrics.get(sport) ?? offered[0]!;
  const rows = sportSeries(logbook, sport, today);
  const range = rangeOf(sport, '12');
  const weeks = windowRows(rows, today, weeksOf(range));
  const label = say(...metricLabels[metric]);
  const name = titleOf(sport);
  return html`
    ${cardHead(sport)}
    ${
      rows.length > 0 &&
      html`
        <div class="field"><label for="metric-${sport}">${say('Meetwaarde', 'Metric')}</label><select id="metric-${sport}" data-activity-metric="${sport}">${offered.map(
          (one) =>
            html`<option value="${one}" ${one === metric && 'selected'}>${say(...metricLabels[one])}</option>`,
        )}</select></div>
        ${periods(sport, weeksRanges, range)}`
    }
    ${weekChart(
      weeks.map((week) => ({ date: week.date, value: 'count' in week ? week[metric] : null })),
      {
        id: `progress-${sport}`,
        label: `${name}: ${label}`,
        unit: unitOf(sport, metric),
        ...(metric === 'count' && { margin: 1 }),
        empty:
          rows.length > 0 && offered.length > 3
            ? say(
                'Noteer een sessie met afstand om je grafiek te starten.',
                'Log a session with distance to start your chart.',
              )
            : say(
                'Na het opslaan van een sessie verschijnt je eerste punt.',
                'Your first point appears after you save a session.',
              ),
      },
    )}
    ${metric === 'pace' && html`<p class="small muted">${say('Een lager getal betekent een hoger tempo.', 'A lower number means a faster pace.')}</p>`}`;
}

function intakeCard(logbook: Logbook, kind: Intake, today: DayString): Markup {
  const tracker = logbook.tracker ?? PelaDiaryCore.fresh();
  const goal = kind === 'water' ? tracker.goals.water : tracker.goals.kcal;
  const range = rangeOf(kind, '14');
  const days = intakeDays(tracker, kind, Number(range), today);
  const noted = days.flatMap(({ value }) => (value === undefined ? [] : [value]));
  const mean = noted.reduce((sum, value) => sum + value, 0) / noted.length;
  const unit = kind === 'water' ? 'ml' : 'kcal';
  return html`
    ${cardHead(kind)}
    ${(kind === 'water' ? tracker.water : tracker.entries).length > 0 && periods(kind, daysRanges, range)}
    ${dayChart(kind, days, goal, today)}
    ${
      noted.length > 0 &&
      html`<p class="small muted">${say('Gemiddeld per ingevulde dag', 'Average per logged day')}: <strong>${amount(Math.round(mean))} ${unit}</strong> · ${noted.length}/${days.length} ${say('dagen ingevuld', 'days logged')}. ${say('Een lege dag telt niet als nul.', 'An empty day does not count as zero.')}</p>`
    }`;
}

const strengthCard = (logbook: Logbook, today: DayString): Markup =>
  PelaStrength.render(logbook, {
    tools: hideButton('strength'),
    weeks: (state, range) => windowRows(strengthSeries(state, today), today, range),
    draw: (weeks, { id, label, empty }) =>
      weekChart(
        weeks.map(({ date, strength }) => ({ date, value: strength })),
        { id, label, empty, unit: '', margin: 5 },
      ),
  });

/** Whoever would rather not see a chart has the way out beside its title. */
export const hideButton = (id: string): Markup =>
  html`<button type="button" class="button is-plain is-small chart-hide" data-chart-hide="${id}" aria-label="${titleOf(id)} ${say('verbergen', 'hide')}">${say('Verbergen', 'Hide')}</button>`;

const cardHead = (id: string): Markup =>
  html`<div class="card-head"><h2>${titleOf(id)}</h2>${hideButton(id)}</div>`;

/** One chart with its choices. */
export function chartCard(logbook: Logbook, id: string, today: DayString): Markup {
  if (id === 'strength')
    return html`<div class="stack chart-tone-strength" data-progress-id="${id}">${strengthCard(logbook, today)}</div>`;
  const isIntake = id === 'calories' || id === 'water';
  return html`
    <section class="card stack chart-tone-${isIntake ? id : 'sport'}" data-progress-id="${id}">
      ${isIntake ? intakeCard(logbook, id, today) : sportCard(logbook, id, today)}
    </section>`;
}

/** Puts a chart away, or back; what was noted stays. */
export function showChart(id: string, isShown: boolean): void {
  app.commit((next) => {
    const hidden = (next.chartPreferences?.hidden ?? []).filter((one) => one !== id);
    next.chartPreferences = { hidden: isShown ? hidden : [...hidden, id] };
  });
  app.notify(
    isShown
      ? say('Grafiek weer zichtbaar.', 'Chart visible again.')
      : say(
          'Grafiek verborgen. Onderaan deze pagina zet je hem terug.',
          'Chart hidden. Bring it back at the bottom of this page.',
        ),
  );
}
