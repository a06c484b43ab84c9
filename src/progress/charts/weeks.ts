import type { DayString } from '../../ground/days';
import { formatDay, shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { amount } from './amount';
import { type ChartPoint, chartFrame, path, scaleLines } from './chart';

export const emptyChart = (text: string): Markup =>
  html`<div class="chart-empty">${TavoIcons.tile('chart', 'calm')}<p class="muted">${text}</p></div>`;

interface Week {
  date: DayString;
  value: number | null | undefined;
}

interface WeekChart {
  id: string;
  label: string;
  unit: string;
  empty: string;
  /** The least room that the scale keeps above and below the line. */
  margin?: number;
}

/** One point for each week in which there is something to tell; dots bridge the weeks between. */
export function weekChart(weeks: readonly Week[], options: WeekChart): Markup {
  const { id, label, unit, empty } = options;
  const values = weeks.flatMap(({ value }) => (typeof value === 'number' ? [value] : []));
  if (values.length === 0) return emptyChart(empty);
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const margin = Math.max(options.margin ?? (most >= 100 ? 5 : 0.5), (most - least) / 5);
  const [low, high] = [Math.max(0, least - margin), most + margin];
  const y = (value: number) => 151 - (110 * (value - low)) / (high - low);

  const points: ChartPoint[] = [];
  const runs: ChartPoint[][] = [];
  let previous = -2;
  for (const [index, { date, value }] of weeks.entries()) {
    if (typeof value !== 'number') continue;
    const point = {
      x: weeks.length === 1 ? 186 : 46 + (280 * index) / (weeks.length - 1),
      y: y(value),
      value: `${amount(value)}${unit && ` ${unit}`}`,
      when: `${say('week van', 'week of')} ${shortDay(date)}`,
    };
    points.push(point);
    if (index === previous + 1) runs.at(-1)!.push(point);
    else runs.push([point]);
    previous = index;
  }
  const gaps = runs.slice(1).map((run, index) => path([runs[index]!.at(-1)!, run[0]!]));
  const lines = runs.filter((run) => run.length > 1);
  const edge = (date: DayString) => formatDay(date, { day: 'numeric', month: 'short' });
  return chartFrame({
    id,
    label,
    points,
    height: 194,
    drawing: html`
      ${scaleLines([low, high], y, amount)}
      ${lines.map((run) => html`<path class="chart-area" d="${path(run)}V151H${run[0]!.x.toFixed(1)}Z"/>`)}
      <path class="chart-gap" d="${gaps.join('')}"/>
      <path class="chart-line" d="${lines.map(path).join('')}"/>
      ${points.length <= 60 && points.map(({ x, y }) => html`<circle class="chart-dot" cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="3.5"/>`)}
      <text x="42" y="186">${edge(weeks[0]!.date)}</text>
      ${weeks.length > 1 && html`<text x="330" y="186" text-anchor="end">${edge(weeks.at(-1)!.date)}</text>`}`,
  });
}
