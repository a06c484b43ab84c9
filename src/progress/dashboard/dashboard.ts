import '../charts/chart.css';
import './dashboard.css';
import { type DayString, day, monday } from '../../ground/days';
import { formatDay, shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { amount } from '../charts/amount';
import { TavoDailyInsights } from '../charts/days';
import { type Intake, intakeOf } from '../charts/intake';
import { hideLabel, metricOf, titleOf, toneOf } from '../charts/names';
import {
  chartsOf,
  metricsOf,
  sportSeries,
  strengthSeries,
  weightSeries,
  windowRows,
} from '../charts/series';
import { PelaWeekly, type Week } from '../charts/weeks';
import { nextMilestone, weighInsUpTo } from '../weight-route/summary';

const periods = [12, 26, 52] as const;
let period: number = periods[0];

export function choosePeriod(value: string): void {
  period = periods.find((weeks) => String(weeks) === value) ?? period;
}

interface Line {
  weeks: Week[];
  label: string;
  unit: string;
  margin?: number;
  /** Told of the latest week. */
  more?: string | undefined;
}

function lineOf(logbook: Logbook, id: string, today: DayString): Line {
  if (id === 'weight') {
    const weeks = weightSeries(weighInsUpTo(logbook, today));
    return {
      weeks: weeks.map(({ date, kg }) => ({ date, value: kg })),
      label: say('Weekgemiddelde', 'Weekly average'),
      unit: 'kg',
    };
  }
  if (id === 'strength') {
    const weeks = strengthSeries(logbook, today);
    return {
      weeks: weeks.map(({ date, strength }) => ({ date, value: strength })),
      label: say('Trainingsindex', 'Training index'),
      unit: '',
      margin: 5,
      more:
        logbook.strengthIndex &&
        `${weeks.at(-1)?.matched ?? 0}/3 ${say('meetoefeningen deze week', 'benchmarks this week')}`,
    };
  }
  const [metric = 'minutes'] = metricsOf(id);
  const rows = sportSeries(logbook, id, today);
  const last = rows.findLast((week) => week[metric] !== null);
  return {
    weeks: rows.map((week) => ({ date: week.date, value: week[metric] })),
    more:
      metric === 'distance' && last && last.distanceCount < last.count
        ? `${last.distanceCount}/${last.count} ${say('sessies met afstand', 'sessions with distance')}`
        : undefined,
    ...metricOf(id, metric),
  };
}

/** How the line came on; two weeks don't make a direction. */
function changeText(values: readonly number[], unit: string): string {
  if (values.length === 1)
    return say('Je eerste week is het startpunt', 'Your first week is the starting point');
  if (values.length === 2)
    return say('Vanaf drie weken zie je een richting', 'From three weeks on you see a direction');
  const change = Math.round((values.at(-1)! - values[0]!) * 10) / 10;
  if (change === 0) return say('Gelijk aan het begin', 'Same as at the start');
  const by = `${change > 0 ? '+' : '−'}${amount(Math.abs(change))}${unit && ` ${unit}`}`;
  return `${by} ${say('in deze periode', 'in this period')}`;
}

const dayText = (date: DayString): string => formatDay(date, { day: 'numeric', month: 'short' });

interface CardText {
  label: string;
  figure: string;
  unit: string;
  picture: Markup;
  change: string;
  /** Each on a line of its own. */
  foot: readonly (string | false | undefined)[];
}

/** The whole card opens the chart; the way to hide it lies on top. */
const card = (id: string, { label, figure, unit, picture, change, foot }: CardText): Markup => html`
  <article class="card home-chart ${toneOf(id)}">
    <h3><button type="button" data-progress-chart="${id}">${titleOf(id)}</button></h3>
    <button type="button" class="icon-button" ${hideLabel(id)}>${TavoIcons.icon('eye-off', { size: 18 })}</button>
    <p class="small muted">${label}</p>
    <p class="figure">${figure}${unit && html`<small> ${unit}</small>`}</p>
    ${picture}
    <p class="small"><strong>${change}</strong></p>
    ${foot.map((line) => line && html`<p class="small muted">${line}</p>`)}
  </article>`;

function weekCard(logbook: Logbook, id: string, today: DayString): Markup | undefined {
  const { weeks, label, unit, margin, more } = lineOf(logbook, id, today);
  const shown: Week[] = windowRows(weeks, today, period);
  const known = shown.filter(({ value }) => typeof value === 'number');
  const latest = known.at(-1);
  if (!latest) return undefined;
  const target = id === 'weight' ? nextMilestone(logbook, today) : undefined;
  const values = known.map(({ value }) => value!);
  const week = `${say('Week van', 'Week of')} ${dayText(latest.date)}`;
  const isNow = latest.date === monday(today);
  return card(id, {
    label,
    unit,
    figure: amount(latest.value!),
    picture: PelaWeekly.small(`home-${id}`, shown, {
      ...(margin && { margin }),
      ...(target && { target: target.kg }),
    }),
    change: changeText(values, unit),
    foot: [
      `${week}${isNow ? say(', loopt nog', ', in progress') : ''}`,
      more,
      target && `${say('Doel', 'Goal')} ${amount(target.kg)} kg, ${shortDay(target.date)}`,
    ],
  });
}

function intakeCard(logbook: Logbook, kind: Intake, today: DayString): Markup | undefined {
  const { isOpen, noted, mean, unit, ...shown } = intakeOf(logbook, kind, 7, today);
  if (noted === 0) return undefined;
  return card(kind, {
    label: say('Gemiddeld per ingevulde dag', 'Average per logged day'),
    figure: amount(mean),
    unit,
    picture: TavoDailyInsights.small({ kind, today, ...shown }),
    change: `${noted}/7 ${say('dagen ingevuld', 'days logged')}`,
    foot: [
      shown.goal
        ? `${say('Dagdoel', 'Daily target')} ${amount(shown.goal)} ${unit}`
        : isOpen && say('Nog geen caloriedoel', 'No calorie target yet'),
    ],
  });
}

const allHidden = (): Markup => html`
  <div class="card stack">
    <div>
      <h2>${say('Je grafieken zijn verborgen', 'Your charts are hidden')}</h2>
      <p class="muted">${say('Wat je hebt genoteerd, blijft bewaard.', 'Your entries are kept.')}</p>
    </div>
    <button type="button" class="button" data-view="progress">${say('Grafieken kiezen', 'Choose charts')} →</button>
  </div>`;

/** What is still empty takes one line, not a card each. */
const waiting = (ids: readonly string[]): Markup | false => {
  const names = ids.map(titleOf);
  const last = names.pop();
  if (!last) return false;
  const list = names.length > 0 ? `${names.join(', ')} ${say('en', 'and')} ${last}` : last;
  return html`<p class="small muted">${say('Nog niets te zien van', 'Nothing to show yet for')} ${list}. ${say(
    'Zodra je iets noteert, staat het hier.',
    'Once you log something, it appears here.',
  )}</p>`;
};

/** Every chart that somebody has and didn't hide. */
function dashboard(logbook: Logbook, today: DayString = day()): Markup {
  const hidden = logbook.chartPreferences?.hidden ?? [];
  const ids = chartsOf(logbook).filter((id) => !hidden.includes(id));
  if (ids.length === 0) return allHidden();
  const cards = ids.map((id) =>
    id === 'calories' || id === 'water'
      ? intakeCard(logbook, id, today)
      : weekCard(logbook, id, today),
  );
  const some = cards.some(Boolean);
  return html`
    <div class="home-charts-head">
      <div>
        <p class="kicker">INSIGHTS</p>
        <h2>${say('Week voor week vooruit.', 'Progress, week by week.')}</h2>
      </div>
      ${
        some &&
        html`<label><span class="visually-hidden">${say('Periode', 'Period')}</span><select data-weekly-range>${periods.map(
          (weeks) =>
            html`<option value="${weeks}" ${weeks === period && 'selected'}>${weeks} ${say('weken', 'weeks')}</option>`,
        )}</select></label>`
      }
    </div>
    ${some && html`<div class="home-charts-grid">${cards.filter(Boolean)}</div>`}
    ${waiting(ids.filter((_, index) => !cards[index]))}
    ${
      some &&
      html`<p class="small muted">${say('Een stippellijn overbrugt weken zonder gegevens.', 'A dotted line bridges weeks without entries.')} ${
        hidden.length > 0
          ? say(
              'Verborgen grafieken vind je onderaan Voortgang.',
              'Find hidden charts at the bottom of Progress.',
            )
          : say('Tik op een grafiek voor de details.', 'Tap a chart for details.')
      }</p>`
    }`;
}

export const PelaProgressUI = { dashboard };
