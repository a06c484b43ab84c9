import { addDays, addMonths, type DayString, ordinal } from '../../ground/days';
import { formatDay, shortDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { amount } from '../charts/amount';
import { chartFrame, path, scaleLines } from '../charts/chart';
import { emptyChart } from '../charts/weeks';
import { weighInsUpTo } from './summary';

/** The names of the months, as far as they fit; the first and the last day of a short time. */
function dateAxis(start: DayString, end: DayString, x: (date: DayString) => number): Markup[] {
  const ticks: DayString[] = [];
  if (ordinal(end) - ordinal(start) >= 56) {
    let month = addMonths(`${start.slice(0, 7)}-01`, 1);
    for (; month <= end; month = addMonths(month, 1)) {
      const last = ticks.at(-1);
      if (!last || x(month) - x(last) >= 34) ticks.push(month);
    }
  }
  if (ticks.length >= 2)
    return ticks.map(
      (date) =>
        html`<text x="${x(date).toFixed(1)}" y="192" text-anchor="middle">${formatDay(date, { month: 'short' })}</text>`,
    );
  const first = html`<text x="46" y="192">${shortDay(start)}</text>`;
  if (start === end) return [first];
  return [first, html`<text x="321" y="192" text-anchor="end">${shortDay(end)}</text>`];
}

/** Every weigh-in of so many weeks back, with the milestones and the way along them. */
export function weightChart(logbook: Logbook, range: number | 'all', today: DayString): Markup {
  const milestones = [...logbook.profile.milestones].sort((one, other) =>
    one.date < other.date ? -1 : 1,
  );
  const [first] = TrainingCore.goalPoints(logbook);
  const way = first ? [first, ...milestones.filter(({ date }) => date >= first.date)] : [];
  const weighIns = weighInsUpTo(logbook, today);
  const dates = [today, ...[...weighIns, ...way, ...milestones].map(({ date }) => date)].sort();
  const isAll = range === 'all';
  const start = isAll ? dates[0]! : addDays(today, -7 * range);
  const end = isAll ? dates.at(-1)! : today;
  const isShown = ({ date }: { date: DayString }) => date >= start && date <= end;
  const measured = weighIns.filter(isShown);
  const goals = milestones.filter(isShown);
  const route = milestones.length > 0 ? way.filter(isShown) : [];
  if (measured.length === 0)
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

  const weights = [...measured, ...goals, ...route].map(({ kg }) => kg);
  const low = Math.max(0, Math.floor(Math.min(...weights) - 2));
  const high = Math.ceil(Math.max(...weights) + 2);
  const y = (kg: number) => 172 - (134 * (kg - low)) / (high - low);
  const span = Math.max(1, ordinal(end) - ordinal(start));
  const x = (date: DayString) =>
    start === end ? 185 : 46 + (275 * (ordinal(date) - ordinal(start))) / span;
  const at = ({ date, kg }: { date: DayString; kg: number }) => ({ x: x(date), y: y(kg) });
  const line = measured.map(at);
  return html`
    ${chartFrame({
      id: 'progress-weight',
      label: say(
        'Gewicht en optionele mijlpalen over tijd',
        'Weight and optional milestones over time',
      ),
      points: measured.map((one) => ({
        ...at(one),
        value: `${amount(one.kg)} kg`,
        when: shortDay(one.date),
      })),
      height: 200,
      listed: true,
      drawing: html`
        ${scaleLines([low, high], y, amount)}
        ${line.length > 2 && html`<path class="chart-area" d="${path(line)}V172H${line[0]!.x.toFixed(1)}Z"/>`}
        ${route.length > 1 && html`<path class="chart-route" d="${path(route.map(at))}"/>`}
        ${line.length > 1 && html`<path class="chart-line" d="${path(line)}"/>`}
        ${line.length <= 60 && line.map((dot) => html`<circle class="chart-dot" cx="${dot.x.toFixed(1)}" cy="${dot.y.toFixed(1)}" r="3.5"/>`)}
        ${goals.map((goal) => {
          const aim = at(goal);
          return html`<path class="chart-aim" d="M${aim.x - 6} ${aim.y}l6-6 6 6-6 6Z"/><text class="chart-aim-text" x="${aim.x}" y="${aim.y - 13}" text-anchor="middle">${amount(goal.kg)}</text>`;
        })}
        ${dateAxis(start, end, x)}`,
    })}
    ${
      route.length > 1 &&
      html`<p class="small muted">${say(
        'De stippellijn verbindt je eigen mijlpalen; het is geen voorspelling.',
        'The dotted line connects your milestones; it is not a prediction.',
      )}</p>`
    }`;
}
