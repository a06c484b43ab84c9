import type { DayString } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { amount } from './amount';
import { type ChartPoint, chartFrame } from './chart';
import { type Intake, type IntakeDay, type IntakeStatus, intakeStatus } from './intake';
import { emptyChart } from './weeks';

const statusText = (kind: Intake, status: IntakeStatus): string =>
  ({
    neutral: say('geen dagdoel', 'no daily target'),
    low: say('onder dagdoel', 'below target'),
    good:
      kind === 'water'
        ? say('dagdoel gehaald', 'target reached')
        : say('rond je dagdoel', 'near target'),
    high: say('boven dagdoel', 'above target'),
    excess: say('ruim boven dagdoel', 'well above target'),
  })[status];

/** A bar for each day, full where it came out at the goal; the dashed line is the goal. */
export function dayChart(
  kind: Intake,
  days: readonly IntakeDay[],
  goal: number | null,
  today: DayString,
): Markup {
  const values = days.flatMap(({ value }) => (value === undefined ? [] : [value]));
  if (values.length === 0)
    return emptyChart(
      kind === 'water'
        ? say(
            'Noteer wat je drinkt, dan zie je hier je dagen.',
            'Log what you drink to see your days here.',
          )
        : say(
            'Noteer wat je eet, dan zie je hier je dagen.',
            'Log what you eat to see your days here.',
          ),
    );
  const unit = kind === 'water' ? 'ml' : 'kcal';
  const top = Math.max(goal ? goal * 1.25 : 1, ...values.map((value) => value * 1.08));
  const y = (value: number) => 160 - (125 * value) / top;
  const step = 320 / days.length;
  const x = (index: number) => 15 + step * (index + 0.5);
  const width = Math.min(24, step * 0.64);
  const bar = ({ value }: IntakeDay, index: number): Markup => {
    const height = value === undefined ? 3 : Math.max(3, 160 - y(value));
    const status = value === undefined ? 'empty' : intakeStatus(kind, value, goal);
    return html`<rect class="chart-bar is-${status}" x="${(x(index) - width / 2).toFixed(1)}" y="${(160 - height).toFixed(1)}" width="${width.toFixed(1)}" height="${height.toFixed(1)}" rx="${Math.min(4, height / 2)}"/>`;
  };
  const state = (date: DayString, value: number | undefined): string => {
    const status = value === undefined ? undefined : intakeStatus(kind, value, goal);
    // A day that isn't over falls short of nothing yet.
    if (date === today && (!status || status === 'low'))
      return say('de dag loopt nog', 'day in progress');
    return status ? statusText(kind, status) : say('niet ingevuld', 'no entries');
  };
  const point = ({ date, value }: IntakeDay, index: number): ChartPoint => ({
    x: x(index),
    y: y(value ?? 0),
    value: value === undefined ? '—' : `${Math.round(value)} ${unit}`,
    when: `${formatDay(date, { weekday: 'short', day: 'numeric', month: 'short' })} · ${state(date, value)}`,
  });
  const isWeek = days.length === 7;
  const every = days.length > 14 ? 5 : 2;
  return chartFrame({
    id: `progress-${kind}`,
    label:
      kind === 'water'
        ? say('Water per dag', 'Water per day')
        : say('Calorieën per dag', 'Calories per day'),
    points: days.map(point),
    height: 194,
    drawing: html`
      ${days.map(bar)}
      ${goal && html`<path class="chart-goal" d="M15 ${y(goal).toFixed(1)}H335"/><text x="15" y="${(y(goal) - 6).toFixed(1)}">${say('doel', 'target')} ${amount(goal)}</text>`}
      ${days.map(
        ({ date }, index) =>
          (isWeek || (days.length - 1 - index) % every === 0) &&
          html`<text x="${x(index).toFixed(1)}" y="182" text-anchor="middle">${isWeek ? formatDay(date, { weekday: 'short' }) : Number(date.slice(8))}</text>`,
      )}`,
  });
}
