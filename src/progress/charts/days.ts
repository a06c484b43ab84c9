/*
 * Draws the intake of each day as coloured bars, either as a full chart with texts and a legend or
 * as a bare miniature. Both go through the same layout, which sizes the bars and asks for the look
 * of each day. That look decides the colour class, and in the full chart also the words beside the
 * value. Nothing is kept here between calls: the full chart hands its points to `chartFrame`,
 * which remembers the chosen one.
 */
import type { DayString } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { amount } from './amount';
import { BOX, type ChartPoint, chartFrame } from './chart';
import { type Intake, type IntakeDay, type IntakeStatus, intakeStatus } from './intake';
import { emptyChart } from './weeks';

type Look = IntakeStatus | 'empty' | 'now';

/**
 * For calories `good` runs from 90 to 110% of the goal, so 1800 to 2200 for 2000; for water it is
 * anything from the goal up. `neutral` has two wordings, because a quiet goal does exist and is
 * only not judged.
 */
const lookText = (kind: Intake, look: Look, isQuiet: boolean): string =>
  ({
    neutral: isQuiet ? say('bijgehouden', 'logged') : say('geen dagdoel', 'no daily target'),
    low: say('onder dagdoel', 'below target'),
    good:
      kind === 'water'
        ? say('dagdoel gehaald', 'target reached')
        : say('binnen 10% van je dagdoel', 'within 10% of target'),
    high: say('boven dagdoel', 'above target'),
    excess: say('ruim boven dagdoel', 'well above target'),
    empty: say('niet ingevuld', 'no entries'),
    now: say('de dag loopt nog', 'day in progress'),
  })[look];

interface Days {
  kind: Intake;
  days: readonly IntakeDay[];
  goal: number | null;
  /** The goal judges no day. */
  isQuiet: boolean;
  today: DayString;
}

/** What stands with the table: how it went, and how it was counted. */
interface Told {
  about: string;
  lead: string;
}

/**
 * A quiet goal is passed on as null, which makes a noted day neutral although the dashed line is
 * still drawn. Today can already be good, high or excess; only a shortfall or an empty day is put
 * off.
 */
function lookOf({ date, value }: IntakeDay, { kind, goal, isQuiet, today }: Days): Look {
  const status = value === undefined ? 'empty' : intakeStatus(kind, value, isQuiet ? null : goal);
  // A day that isn't over falls short of nothing yet.
  return date === today && (status === 'empty' || status === 'low') ? 'now' : status;
}

/** Bars from left to right, on a floor at the given height. */
function layOut(all: Days, [left, right]: [number, number], floor: number, room: number) {
  const { days, goal } = all;
  const values = days.flatMap(({ value }) => (value === undefined ? [] : [value]));
  // The extra quarter keeps the goal line below the top: a goal of 2000 gives a scale to 2500, and
  // a day of 2400 stretches it to 2592. Without a goal, the 1 prevents a division by zero when the
  // values are all 0.
  const top = Math.max(goal ? goal * 1.25 : 1, ...values.map((value) => value * 1.08));
  const y = (value: number) => floor - (room * value) / top;
  const step = (right - left) / days.length;
  const x = (index: number) => left + step * (index + 0.5);
  // Seven days across 289 units get slots of 41.3 and the full 24; thirty get slots of 9.6 and
  // bars of 6.2.
  const width = Math.min(24, step * 0.64);
  const bars = days.map((day, index) => {
    // Empty and zero days keep a stub of 3, so that their colour can still be seen.
    const height = Math.max(3, floor - y(day.value ?? 0));
    return html`<rect class="chart-bar is-${lookOf(day, all)}" x="${(x(index) - width / 2).toFixed(1)}" y="${(floor - height).toFixed(1)}" width="${width.toFixed(1)}" height="${height.toFixed(1)}" rx="${Math.min(4, height / 2)}"/>`;
  });
  return { x, y, bars };
}

/** Where one colour of too much ends and the next begins. */
const limitText = (look: Look): string | false =>
  look === 'high'
    ? say(' (tot 25%)', ' (up to 25%)')
    : look === 'excess' && say(' (meer dan 25%)', ' (over 25%)');

function legend({ kind, goal, isQuiet }: Days): Markup {
  // `intakeStatus` never gives high or excess for water, so its legend leaves them out.
  const looks: Look[] = kind === 'water' ? ['good', 'low'] : ['good', 'low', 'high', 'excess'];
  return html`
    <ul class="chart-legend small muted">${(goal && !isQuiet ? looks : (['neutral'] as const)).map(
      (look) =>
        html`<li><svg viewBox="0 0 12 12" aria-hidden="true"><rect class="chart-bar is-${look}" width="12" height="12" rx="3"/></svg>${lookText(kind, look, isQuiet)}${limitText(look)}</li>`,
    )}</ul>`;
}

/** A bar for each day, in the colour of how it came out; the dashed line is the goal. */
function chart(all: Days, told: Told): Markup {
  const { kind, days, goal } = all;
  // This also holds for an empty list, so `chartFrame` is not called without points, which it
  // needs.
  if (days.every(({ value }) => value === undefined))
    return emptyChart(
      kind === 'water'
        ? say(
            'Deze dagen zijn nog leeg. Noteer wat je drinkt, dan zie je het hier.',
            'These days are still empty. Log what you drink to see it here.',
          )
        : say(
            'Deze dagen zijn nog leeg. Noteer wat je eet, dan zie je het hier.',
            'These days are still empty. Log what you eat to see it here.',
          ),
    );
  const unit = kind === 'water' ? 'ml' : 'kcal';
  // The goal is written beside the bars, which end where they like.
  const left = goal ? 46 : 15;
  const { x, y, bars } = layOut(all, [left, 335], BOX.bottom + 4, 104);
  // The dash tells a day without entries from a noted 0, as both points lie on the floor.
  const point = (day: IntakeDay, index: number): ChartPoint => ({
    x: x(index),
    y: y(day.value ?? 0),
    value: day.value === undefined ? '—' : `${amount(Math.round(day.value))} ${unit}`,
    when: `${formatDay(day.date, { weekday: 'short', day: 'numeric', month: 'short' })} · ${lookText(kind, lookOf(day, all), all.isQuiet)}`,
  });
  const isWeek = days.length === 7;
  // Counted back from the last day, which therefore keeps its label: of 30 days, indexes 29, 24
  // and so on down to 4 get a number.
  const every = days.length > 14 ? 5 : 2;
  return chartFrame({
    id: `progress-${kind}`,
    label:
      kind === 'water'
        ? say('Water per dag', 'Water per day')
        : say('Calorieën per dag', 'Calories per day'),
    points: days.map(point),
    height: BOX.height,
    drawing: html`
        ${bars}
        ${goal && html`<path class="chart-goal" d="M${left} ${y(goal).toFixed(1)}H335"/><text text-anchor="end">${[say('doel', 'target'), amount(goal)].map((text, line) => html`<tspan x="${left - 6}" y="${(y(goal) - 3 + line * 14).toFixed(1)}">${text}</tspan>`)}</text>`}
        ${days.map(
          ({ date }, index) =>
            (isWeek || (days.length - 1 - index) % every === 0) &&
            html`<text x="${x(index).toFixed(1)}" y="${BOX.height - 8}" text-anchor="middle">${isWeek ? formatDay(date, { weekday: 'short' }) : Number(date.slice(8))}</text>`,
        )}`,
    note: legend(all),
    ...told,
  });
}

/** The same bars, small and without words. */
function small(all: Days): Markup {
  const { bars, y } = layOut(all, [3, 147], 60, 54);
  return html`
    <svg class="chart-small" viewBox="0 0 150 62" aria-hidden="true">
      ${bars}
      ${all.goal && html`<path class="chart-goal" d="M3 ${y(all.goal).toFixed(1)}H147"/>`}
    </svg>`;
}

/** What was eaten or drunk by the day, against the goal of now. */
export const TavoDailyInsights = { chart, small };
