import type { DayString } from '../../ground/days';
import { formatDay, shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { amount } from './amount';
import {
  BOX,
  type ChartPoint,
  type ChartTable,
  chartFrame,
  edgeDays,
  path,
  scaleLines,
  shades,
} from './chart';

export const emptyChart = (text: string): Markup =>
  html`<div class="chart-empty">${TavoIcons.tile('chart', 'calm')}<p class="muted">${text}</p></div>`;

export interface Week {
  date: DayString;
  value?: number | null | undefined;
}

interface Scale {
  /** The least room that is kept above and below the line. */
  margin?: number;
  /** Something to get to, which has to be in the picture. */
  target?: number | undefined;
}

interface WeekChart extends Scale {
  id: string;
  label: string;
  unit: string;
  /** The unit after a 1, where that is another word. */
  one?: string;
  empty: string;
  /** The least that two values differ: what is counted has no halves. */
  step?: number;
  /** Stands right under the drawing. */
  note?: Markup;
  /** In the place of the plain table. */
  table?: ChartTable;
}

/** Where the drawing lies in its picture. */
interface Box {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

interface Place {
  x: number;
  y: number;
}

/** The weeks as points, and the stretches without a gap between them. */
function layOut(
  weeks: readonly Week[],
  { left, right, top, bottom }: Box,
  { margin, target }: Scale,
) {
  const values = weeks.flatMap(({ value }) => (typeof value === 'number' ? [value] : []));
  const all = target === undefined ? values : [...values, target];
  const [least, most] = [Math.min(...all), Math.max(...all)];
  const room = Math.max(margin ?? (most >= 100 ? 5 : 0.5), (most - least) / 5);
  const [low, high] = [Math.max(0, least - room), most + room];
  const y = (value: number) => bottom - ((bottom - top) * (value - low)) / (high - low);
  const points: (Place & { week: Week; value: number })[] = [];
  const runs: Place[][] = [];
  let previous = -2;
  for (const [index, week] of weeks.entries()) {
    const { value } = week;
    if (typeof value !== 'number') continue;
    const share = weeks.length === 1 ? 0.5 : index / (weeks.length - 1);
    const point = { x: left + (right - left) * share, y: y(value), week, value };
    points.push(point);
    if (index === previous + 1) runs.at(-1)!.push(point);
    else runs.push([point]);
    previous = index;
  }
  return { points, runs, y, scale: [low, high] as const };
}

/** Lines where there is something every week; dots bridge the weeks between. */
export function strokes(id: string, runs: readonly (readonly Place[])[], bottom: number): Markup {
  const gaps = runs.slice(1).map((run, index) => path([runs[index]!.at(-1)!, run[0]!]));
  const lines = runs.filter((run) => run.length > 1);
  return html`
    ${shades(
      id,
      lines.map((run) => `${path(run)}V${bottom}H${run[0]!.x.toFixed(1)}Z`),
    )}
    ${gaps.length > 0 && html`<path class="chart-gap" d="${gaps.join('')}"/>`}
    ${lines.length > 0 && html`<path class="chart-line" d="${lines.map(path).join('')}"/>`}`;
}

const dot = ({ x, y }: Place): Markup =>
  html`<circle class="chart-dot" cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="3.5"/>`;

/** One point for each week in which there is something to tell. */
function chart(weeks: readonly Week[], options: WeekChart): Markup {
  const { id, label, unit, one = unit, empty, note, table } = options;
  if (!weeks.some(({ value }) => typeof value === 'number')) return emptyChart(empty);
  const { points, runs, y, scale } = layOut(weeks, BOX, options);
  const told = points.map(({ x, y, value, week }): ChartPoint => {
    const when = `${say('week van', 'week of')} ${shortDay(week.date)}`;
    return { x, y, value: `${amount(value)}${unit && ` ${value === 1 ? one : unit}`}`, when };
  });
  const edge = (date: DayString) =>
    formatDay(date, { day: 'numeric', month: 'short', ...(weeks.length > 51 && yearly) });
  return chartFrame({
    id,
    label,
    points: told,
    height: BOX.height,
    note,
    ...(table && { table }),
    drawing: html`
      ${scaleLines(scale, y, amount, options.step)}
      ${strokes(id, runs, BOX.bottom)}
      ${points.length <= 32 && points.map(dot)}
      ${edgeDays(edge(weeks[0]!.date), weeks.length > 1 ? edge(weeks.at(-1)!.date) : undefined)}`,
  });
}
const yearly = { year: 'numeric' } as const;

/** The same line, small and without words: what it tells has to stand beside it. */
function small(id: string, weeks: readonly Week[], scale: Scale): Markup {
  const { points, runs, y } = layOut(weeks, { left: 5, right: 145, top: 6, bottom: 56 }, scale);
  const { target } = scale;
  const last = points.at(-1);
  return html`
    <svg class="chart-small" viewBox="0 0 150 62" aria-hidden="true">
      ${strokes(id, runs, 62)}
      ${target !== undefined && html`<path class="chart-goal" d="M5 ${y(target).toFixed(1)}H145"/>`}
      ${runs.filter((run) => run.length === 1).map(([only]) => dot(only!))}
      ${last && html`<circle class="chart-last" cx="${last.x.toFixed(1)}" cy="${last.y.toFixed(1)}" r="5"/>`}
    </svg>`;
}

/** The one chart of weeks, for whatever is followed by the week. */
export const PelaWeekly = { chart, small };
