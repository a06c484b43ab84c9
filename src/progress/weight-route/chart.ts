import { addDays, addMonths, byDate, type DayString, ordinal } from '../../ground/days';
import { formatDay, shortDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { Logbook, WeighIn } from '../../logbook/types';
import { aimsTooLow } from '../../nutrition/energy/aim';
import { currentHeight } from '../../nutrition/energy/known';
import { amount } from '../charts/amount';
import { chartFrame, path, scaleLines } from '../charts/chart';
import { weightSeries } from '../charts/series';
import { emptyChart, strokes } from '../charts/weeks';
import { isAimless, weighInsUpTo } from './summary';

/** The years or the months, as far as they fit; the first and the last day of a short time. */
function dateAxis(start: DayString, end: DayString, x: (date: DayString) => number): Markup[] {
  const ticks: DayString[] = [];
  const days = ordinal(end) - ordinal(start);
  // Over several years the names of months would tell nothing.
  const isLong = days > 800;
  if (days >= 56) {
    const step = isLong ? 12 : 1;
    let month = addMonths(`${isLong ? `${start.slice(0, 4)}-01` : start.slice(0, 7)}-01`, step);
    for (; month <= end; month = addMonths(month, step)) {
      const last = ticks.at(-1);
      if (!last || x(month) - x(last) >= 34) ticks.push(month);
    }
  }
  if (ticks.length >= 2)
    return ticks.map(
      (date) =>
        html`<text x="${x(date).toFixed(1)}" y="176" text-anchor="middle">${formatDay(date, isLong ? { year: 'numeric' } : { month: 'short' })}</text>`,
    );
  const first = html`<text x="46" y="176">${shortDay(start)}</text>`;
  if (start === end) return [first];
  return [first, html`<text x="321" y="176" text-anchor="end">${shortDay(end)}</text>`];
}

/** More weigh-ins than this make a cloud; a line of weeks tells more. */
const MOST = 120;

interface Weight {
  date: DayString;
  kg: number;
  when: string;
}

/** Every weigh-in, or the mean of each week with the latest weigh-in at its end. */
function toldWeights(measured: readonly WeighIn[]): Weight[] {
  const told = ({ date, kg }: WeighIn): Weight => ({ date, kg, when: shortDay(date) });
  const latest = measured.at(-1);
  if (!latest || measured.length <= MOST) return measured.map(told);
  const weeks = weightSeries(measured).slice(0, -1);
  return [
    ...weeks.map(({ date, kg }) => ({
      date: addDays(date, 3),
      kg,
      when: `${say('gemiddeld, week van', 'average, week of')} ${shortDay(date)}`,
    })),
    told(latest),
  ];
}

/** The weeks of a long history in stretches without a gap; single weigh-ins may lie far apart. */
function stretches(told: readonly Weight[], isWeekly: boolean): Weight[][] {
  // From the middle of a week to the end of the next, where the latest weigh-in may lie.
  const most = isWeekly ? 10 : Number.POSITIVE_INFINITY;
  const found: Weight[][] = [];
  for (const [index, weight] of told.entries()) {
    const before = told[index - 1];
    if (before && ordinal(weight.date) - ordinal(before.date) <= most) found.at(-1)!.push(weight);
    else found.push([weight]);
  }
  return found;
}

/** Every weigh-in of so many weeks back, with the milestones and the way along them. */
export function weightChart(logbook: Logbook, range: number | 'all', today: DayString): Markup {
  const hasNoAim = isAimless(logbook, today);
  const milestones = logbook.profile.milestones
    .filter(({ date }) => !hasNoAim || date <= today)
    .sort(byDate);
  const [first] = TrainingCore.goalPoints(logbook);
  const height = currentHeight(logbook, logbook.coaching?.intake ?? { height: null });
  // What was aimed for once stays on the chart, but no line leads down to underweight.
  const isOnWay = (from: WeighIn, { date, kg }: WeighIn) =>
    date >= from.date &&
    (date > today || kg >= from.kg || !aimsTooLow({ goal: 'loss', height, targetWeight: kg }));
  const way = first ? [first, ...milestones.filter((one) => isOnWay(first, one))] : [];
  const weighIns = weighInsUpTo(logbook, today);
  const ends = [...weighIns.slice(0, 1), ...way, ...milestones];
  const dates = [today, ...ends.map(({ date }) => date)].sort();
  const isAll = range === 'all';
  const start = isAll ? dates[0]! : addDays(today, -7 * range);
  const end = isAll ? dates.at(-1)! : today;
  const isShown = ({ date }: { date: DayString }) => date >= start && date <= end;
  const measured = weighIns.filter(isShown);
  const goals = milestones.filter(isShown);
  const route = milestones.length > 0 ? way.filter(isShown) : [];
  if (measured.length === 0 && goals.length === 0)
    return emptyChart(
      weighIns.length > 0
        ? say(
            'In deze periode heb je je niet gewogen.',
            'You did not weigh yourself in this period.',
          )
        : say(
            'Je eerste gewichtsmeting wordt je startpunt.',
            'Your first weight measurement becomes your starting point.',
          ),
    );

  const told = toldWeights(measured);
  const weights = [...told, ...goals, ...route].map(({ kg }) => kg);
  const low = Math.max(0, Math.floor(Math.min(...weights) - 2));
  const high = Math.ceil(Math.max(...weights) + 2);
  const y = (kg: number) => 156 - (130 * (kg - low)) / (high - low);
  const span = Math.max(1, ordinal(end) - ordinal(start));
  const x = (date: DayString) =>
    start === end ? 185 : 46 + (275 * (ordinal(date) - ordinal(start))) / span;
  const at = ({ date, kg }: { date: DayString; kg: number }) => ({ x: x(date), y: y(kg) });
  const line = told.map(at);
  const points = [
    ...told.map((one) => ({ ...at(one), value: `${amount(one.kg)} kg`, when: one.when })),
    ...goals.map((goal) => ({
      ...at(goal),
      value: `${amount(goal.kg)} kg`,
      when: `${say('mijlpaal', 'milestone')}, ${shortDay(goal.date)}`,
    })),
  ];
  return html`
    ${chartFrame({
      id: 'progress-weight',
      label: say(
        'Gewicht en optionele mijlpalen over tijd',
        'Weight and optional milestones over time',
      ),
      points: points.sort((one, other) => one.x - other.x),
      now: points.findIndex(({ when }) => when === (told.at(-1) ?? points[0])?.when),
      height: 184,
      table: false,
      drawing: html`
        ${scaleLines([low, high], y, amount)}
        ${route.length > 1 && html`<path class="chart-route" d="${path(route.map(at))}"/>`}
        ${strokes(
          'progress-weight',
          stretches(told, measured.length > MOST).map((weights) => weights.map(at)),
          156,
        )}
        ${line.length <= 32 && line.map((dot) => html`<circle class="chart-dot" cx="${dot.x.toFixed(1)}" cy="${dot.y.toFixed(1)}" r="3.5"/>`)}
        ${goals.map((goal, index) => {
          const aim = at(goal);
          const next = goals[index + 1];
          const isFree = !next || x(next.date) - aim.x > 26;
          // Above it, this weight would seem to belong to the milestone before.
          const before = goals[index - 1];
          const isUnder = before && aim.x - x(before.date) <= 26 && goal.kg < before.kg;
          return html`<path class="chart-aim" d="M${aim.x - 6} ${aim.y}l6-6 6 6-6 6Z"/>${isFree && html`<text class="chart-aim-text" x="${aim.x}" y="${aim.y + (isUnder ? 20 : -13)}" text-anchor="middle">${amount(goal.kg)}</text>`}`;
        })}
        ${dateAxis(start, end, x)}`,
    })}
    ${
      route.length > 1 &&
      html`<p class="small muted progress-note">${say(
        'De stippellijn verbindt je eigen mijlpalen; het is geen voorspelling.',
        'The dotted line connects your milestones; it is not a prediction.',
      )}</p>`
    }`;
}
