import type { DayString } from '../../ground/days';
import { chooser } from '../../kit/chooser';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { PelaStrength } from '../../training/strength-index/card';
import { amount } from '../charts/amount';
import type { ChartTable } from '../charts/chart';
import { TavoDailyInsights } from '../charts/days';
import { type Intake, intakeOf } from '../charts/intake';
import { hideLabel, metricOf, titleOf, toneOf } from '../charts/names';
import {
  metricsOf,
  type SportMetric,
  type SportWeek,
  sportSeries,
  strengthSeries,
  windowRows,
} from '../charts/series';
import { PelaWeekly } from '../charts/weeks';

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

/** A list to choose the period of a chart from. */
const periodList = (
  chart: string,
  attribute: Markup,
  periods: readonly (readonly [value: string, dutch: string, english: string])[],
  chosen: string,
): Markup =>
  chooser(
    `period-${chart}`,
    attribute,
    say('Periode', 'Period'),
    periods.map(([value, dutch, english]) => [value, say(dutch, english)]),
    chosen,
  );

export const rangeOf = (chart: string, usual: string): string => ranges.get(chart) ?? usual;

export function choosePeriod(chart: string, field: Element): void {
  ranges.set(chart, (field as HTMLButtonElement | HTMLSelectElement).value);
  app.redraw();
}

export function chooseMetric(sport: string, field: Element): void {
  metrics.set(sport, (field as HTMLSelectElement).value as SportMetric);
  app.redraw();
}

const weeksOf = (range: string): number | 'all' => (range === 'all' ? 'all' : Number(range));

/** What a point of a sport's line stands for. */
const metricText = (metric: SportMetric): string =>
  ({
    distance: say(
      'Gemiddelde afstand per sessie, per week.',
      'Average distance per session, each week.',
    ),
    minutes: say(
      'Gemiddelde duur van de sessies die je in die week noteerde.',
      'Average duration of the sessions you logged that week.',
    ),
    count: say(
      'Het aantal sessies dat je in elke week noteerde.',
      'The number of sessions you logged each week.',
    ),
    totalMinutes: say(
      'De opgetelde tijd van je sessies in elke week.',
      'The total time of your sessions in each week.',
    ),
    speed: say(
      'Totale afstand gedeeld door totale tijd van sessies met afstand.',
      'Total distance divided by total time of sessions with distance.',
    ),
    pace: say(
      'Totale tijd gedeeld door totale afstand van sessies met afstand. Een lager getal betekent een hoger tempo.',
      'Total time divided by total distance of sessions with distance. A lower number means a faster pace.',
    ),
  })[metric];

/** Every week in numbers, the latest first, with how they came about. */
function weekTable(
  sport: string,
  weeks: readonly (SportWeek | { date: DayString })[],
  metric: SportMetric,
): ChartTable {
  const { label, unit } = metricOf(sport, metric);
  const hasDistance = metricsOf(sport).includes('distance');
  const isCounted = metric === 'count' || metric === 'totalMinutes';
  const columns: (readonly [string, (week: SportWeek) => number | null])[] = [
    ...(isCounted ? [] : [[`${label} (${unit})`, (week: SportWeek) => week[metric]] as const]),
    [say('Sessies', 'Sessions'), ({ count }) => count],
    ...(hasDistance
      ? [[say('Met afstand', 'With distance'), (week: SportWeek) => week.distanceCount] as const]
      : []),
    [say('Minuten', 'Minutes'), ({ totalMinutes }) => totalMinutes],
  ];
  const cell = (value: number | null): string => (value === null ? '—' : amount(value));
  return {
    title: say('Weekwaarden & uitleg', 'Weekly values & explanation'),
    about: metricText(metric),
    content: () => html`
      <p class="small muted">${say(
        'De tijd en afstand die je invult vormen de basis, pauzes meegeteld. Een week zonder sessies krijgt geen punt: een stippellijn verbindt de weken eromheen. Deze week loopt nog. De lijn laat zien wat je hebt gedaan; hoe fit of gezond je bent, lees je er niet aan af.',
        'The time and distance you enter are the basis, breaks included. A week without sessions gets no point: a dotted line connects the weeks around it. This week is still in progress. The line shows what you did; it does not tell how fit or healthy you are.',
      )}</p>
      <table>
        <caption class="visually-hidden">${titleOf(sport)}: ${label}</caption>
        <thead><tr><th scope="col">${say('Week van', 'Week of')}</th>${columns.map(([name]) => html`<th scope="col">${name}</th>`)}</tr></thead>
        <tbody>${weeks
          .toReversed()
          .map(
            (week) =>
              html`<tr><th scope="row">${shortDay(week.date)}</th>${columns.map(([, read]) => html`<td>${'count' in week ? cell(read(week)) : '—'}</td>`)}</tr>`,
          )}</tbody>
      </table>`,
  };
}

function sportCard(logbook: Logbook, sport: string, today: DayString): Markup {
  // Running is about the distance.
  const offered = sport === 'running' ? (['distance'] as const) : metricsOf(sport);
  const metric = metrics.get(sport) ?? offered[0]!;
  const rows = sportSeries(logbook, sport, today);
  const range = rangeOf(sport, '12');
  const weeks = windowRows(rows, today, weeksOf(range));
  const { label, unit } = metricOf(sport, metric);
  return html`
    ${cardHead(sport)}
    ${
      rows.length > 0 &&
      html`
        <div class="choosers">
          ${
            offered.length > 1 &&
            chooser(
              `metric-${sport}`,
              html`data-activity-metric="${sport}"`,
              say('Meetwaarde', 'Metric'),
              offered.map((one) => [one, metricOf(sport, one).label]),
              metric,
            )
          }
          ${periodList(sport, html`data-activity-range="${sport}"`, weeksRanges, range)}
        </div>`
    }
    ${PelaWeekly.chart(
      weeks.map((week) => ({ date: week.date, value: 'count' in week ? week[metric] : null })),
      {
        id: `progress-${sport}`,
        label: `${titleOf(sport)}: ${label}`,
        unit,
        ...(metric === 'count' && { margin: 1, step: 1, one: say('sessie', 'session') }),
        table: weekTable(sport, weeks, metric),
        empty:
          rows.length > 0 && !weeks.some((week) => 'count' in week)
            ? say(
                'In deze periode heb je geen sessie bewaard.',
                'You saved no session in this period.',
              )
            : metric === 'distance'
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
`;
}

function intakeCard(logbook: Logbook, kind: Intake, today: DayString): Markup {
  const range = rangeOf(kind, '14');
  const { isOpen, noted, mean, unit, ...shown } = intakeOf(logbook, kind, Number(range), today);
  const tracker = logbook.tracker;
  const any = ((kind === 'water' ? tracker?.water : tracker?.entries) ?? []).length > 0;
  return html`
    ${cardHead(kind)}
    ${any && html`<div class="choosers">${periodList(kind, html`data-daily-range="${kind}"`, daysRanges, range)}</div>`}
    ${TavoDailyInsights.chart(
      { kind, today, ...shown },
      {
        about: `${say('Gemiddeld per ingevulde dag', 'Average per logged day')}: ${amount(mean)} ${unit} · ${noted}/${shown.days.length} ${say('dagen ingevuld', 'days logged')}`,
        lead: `${goalText(shown, isOpen)} ${say('Een lege dag telt niet als nul.', 'An empty day does not count as zero.')}`,
      },
    )}`;
}

function goalText(
  { goal, isQuiet }: Pick<ReturnType<typeof intakeOf>, 'goal' | 'isQuiet'>,
  isOpen: boolean,
): string {
  if (goal)
    return isQuiet
      ? say('De lijn is je dagdoel van nu.', 'The line is your current daily target.')
      : say('Vergeleken met je dagdoel van nu.', 'Compared with your current daily target.');
  return isOpen ? say('Je hebt nog geen caloriedoel.', 'You have no calorie target yet.') : '';
}

const strengthCard = (logbook: Logbook, today: DayString): Markup =>
  PelaStrength.render(logbook, {
    tools: hideButton('strength'),
    weeks: (state, range) => windowRows(strengthSeries(state, today), today, range),
    draw: (weeks, { id, label, empty }) =>
      PelaWeekly.chart(
        weeks.map(({ date, strength }) => ({ date, value: strength })),
        { id, label, empty, unit: '', margin: 5 },
      ),
  });

/** Beside the title of a chart that isn't hidden already. */
export const hideButton = (id: string): Markup | false =>
  !app.logbook().chartPreferences?.hidden.includes(id) &&
  html`<button type="button" class="button is-plain is-small chart-hide" ${hideLabel(id)}>${TavoIcons.icon('eye-off', { size: 18 })}<span>${say('Verbergen', 'Hide')}</span></button>`;

const cardHead = (id: string): Markup =>
  html`<div class="card-head"><h2>${titleOf(id)}</h2>${hideButton(id)}</div>`;

/** One chart with its choices. */
export function chartCard(logbook: Logbook, id: string, today: DayString): Markup {
  if (id === 'strength')
    return html`<div class="stack columns is-across ${toneOf(id)}" data-progress-id="${id}">${strengthCard(logbook, today)}</div>`;
  const isIntake = id === 'calories' || id === 'water';
  return html`
    <section class="card chart-card ${toneOf(id)}" data-progress-id="${id}">
      ${isIntake ? intakeCard(logbook, id, today) : sportCard(logbook, id, today)}
    </section>`;
}
