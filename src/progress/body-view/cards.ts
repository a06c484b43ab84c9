/*
 * Builds the parts of the body page that show figures: the measures with their small trends, the
 * strength chart and the list of moments. Callers pass in moments and training groups, and get
 * markup back; nothing here writes to the logbook. The one shared state is the chosen comparison,
 * which the compare functions set and trainingPart reads when it next draws. Histories must run
 * from old to new, since the first entry counts as the start and the last as the present.
 */
import { type DayString, day, ordinal } from '../../ground/days';
import { chooser } from '../../kit/chooser';
import { formatDay, shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import type { Logbook } from '../../logbook/types';
import { TavoModules } from '../../modules/registry';
import { type Measure, type Moment, TavoBodyCore } from '../body/body-core';
import { describeBody } from '../body/body-fields';
import { type Comparison, series, type TrainingGroup, training } from '../body/strength-core';
import { type Measured, pointHistory } from '../body/timeline-core';
import { amount } from '../charts/amount';
import { BOX, chartFrame, edgeDays, path, scaleLines } from '../charts/chart';

const { points, fat } = TavoBodyCore;

interface MeasureRow {
  id: string;
  name: string;
  unit: string;
  history: readonly Measured[];
  help?: string;
}

/** Without the year while that is this one. */
const when = (date: DayString): string =>
  date.slice(0, 4) === day().slice(0, 4)
    ? formatDay(date, { day: 'numeric', month: 'short' })
    : shortDay(date);

/** When it was measured, and what it was at first: a change is neither good nor bad here. */
function story(history: readonly Measured[], unit: string): string {
  const latest = history.at(-1);
  // Undefined for an empty history, whatever the type says, so the check on latest has to come
  // before any use of it.
  const first = history[0]!;
  if (!latest) return say('Nog niet gemeten', 'Not measured yet');
  if (history.length < 2) return when(latest.date);
  // Rounds to tenths, which also removes the noise of subtracting fractions: 80.4 after 81.2 gives
  // −0.8. The sign is chosen from the rounded number, so a change of 0.04 shows as 0 without one.
  const change = Math.round((latest.value - first.value) * 10) / 10;
  const sign = change > 0 ? '+' : change < 0 ? '−' : '';
  const since = `${say('sinds', 'since')} ${when(first.date)}`;
  return `${when(latest.date)} · ${sign}${amount(Math.abs(change))}${unit} ${since}`;
}

/** The way a value went, too small to read off: the numbers stand beside it. */
function trace(history: readonly Measured[]): Markup | false {
  // A single value has no span of days, and x would divide by zero. For the same reason the first
  // and last dates must differ.
  if (history.length < 2) return false;
  const values = history.map(({ value }) => value);
  const [low, high] = [Math.min(...values), Math.max(...values)];
  const [start, end] = [ordinal(history[0]!.date), ordinal(history.at(-1)!.date)];
  // Points are spaced by days, not by their count: measurements on days 0, 10 and 20 land at x 3,
  // 32 and 61. The lowest value sits at y 19 and the highest at 3, because y grows downwards in
  // SVG. Equal values get the middle, 11, instead of 0 / 0.
  const points = history.map(({ date, value }) => ({
    x: 3 + (58 * (ordinal(date) - start)) / (end - start),
    y: high === low ? 11 : 19 - (16 * (value - low)) / (high - low),
  }));
  // The newest point gets the dot. With a radius of 3 it just fits in the box, as the points keep
  // 3 away from its edges.
  const last = points.at(-1)!;
  return html`<svg class="body-trace" viewBox="0 0 64 22" width="52" height="22" aria-hidden="true"><path d="${path(points)}"/><circle cx="${last.x}" cy="${last.y.toFixed(1)}" r="3"/></svg>`;
}

/** One measure; pressing it tells how to take it. */
function measureRow({ id, name, unit, history, help }: MeasureRow): Markup {
  const latest = history.at(-1);
  // Weight and fat have icons under another name; for the other measures the id itself is the
  // icon's name, so a new one needs an icon to match.
  const content = html`
    ${TavoIcons.tile(id === 'weight' ? 'scale' : id === 'fat' ? 'percent' : id, 'mint', { className: 'is-small', size: 19 })}
    <strong>${name}</strong>
    ${trace(history)}
    <span class="figure">${latest ? amount(latest.value) : '—'}<small>${unit}</small></span>
    <small class="muted">${story(history, unit)}</small>`;
  const how = say('Zo meet je', 'How to measure');
  // Only a measure with help can be folded open. The others get the same content in a plain block,
  // so nothing invites a press that does nothing.
  return html`
    <li data-body-card="${id}">${
      help
        ? html`<details class="fold" data-fold="body-${id}"><summary class="body-measure">${content}<span class="visually-hidden">${how}</span></summary><p class="small"><strong>${how}.</strong> ${help}</p></details>`
        : html`<div class="body-measure">${content}</div>`
    }</li>`;
}

/** Everything that was measured up to a moment. */
export function measureRows(moments: readonly Moment[]): Markup {
  // A moment with only circumferences or fat has a null weight. It is left out rather than counted
  // as zero, which would spoil the trend.
  const weights = moments.flatMap(({ date, kg }) => (kg === null ? [] : [{ date, value: kg }]));
  const row = ({ nl, en, instruction }: Measure, id: Parameters<typeof pointHistory>[1]) => {
    // False for everything but fat. The help below is a plain template string, so the fallback to
    // an empty string keeps the word "false" out of the text.
    const more =
      id === 'fat' &&
      say(
        ' Het 3D-model wordt hiermee slanker of voller, los van je omtrekken.',
        ' It makes the 3D model leaner or fuller, independent of your circumferences.',
      );
    return measureRow({
      id,
      name: say(nl, en),
      unit: id === 'fat' ? '%' : ' cm',
      history: pointHistory(moments, id),
      help: `${say(...instruction)}${more || ''}`,
    });
  };
  return html`
    <ul class="list">
      ${measureRow({ id: 'weight', name: say('Gewicht', 'Weight'), unit: ' kg', history: weights })}
      ${points.map((point) => row(point, point.id))}
      ${row(fat, 'fat')}
    </ul>`;
}

/** What the person compares, for as long as the page is open. */
const chosen: { exercise: string; by: string } = { exercise: '', by: '' };
/**
 * Empty strings stand for no choice; trainingPart then takes the first exercise and its first
 * comparison.
 */
export function forgetComparison(): void {
  chosen.exercise = chosen.by = '';
}
/**
 * The comparison is cleared along with it, because the repetition counts on offer differ from one
 * exercise to the next.
 */
export function compareExercise(key: string): void {
  chosen.exercise = key;
  chosen.by = '';
}
export function compareBy(value: string): void {
  chosen.by = value;
}

/**
 * Offers each repetition count that was done with weight, then bodyweight if a set had 0 kg. Sets
 * of 60 kg × 8, 60 kg × 5, 65 kg × 5 and 0 kg × 12 give 5, 8 and 'bodyweight'; the 12 isn't a
 * count of its own.
 */
function comparisons({ rows }: TrainingGroup): Comparison[] {
  const loaded = new Set(rows.flatMap(({ kg, reps }) => (kg > 0 ? [reps] : [])));
  // Without a comparator numbers are sorted as text, which puts 10 before 5.
  const counts = [...loaded].sort((one, other) => one - other);
  return rows.some(({ kg }) => kg === 0) ? [...counts, 'bodyweight'] : counts;
}

const nameOf = ({ name, variant }: TrainingGroup): string =>
  variant ? `${TavoI18n.t(name)} · ${TavoI18n.t(variant)}` : TavoI18n.t(name);

/**
 * Needs a comparison that yields at least one row, as the first row is read unchecked.
 * trainingPart picks it from what comparisons offers for the same group.
 */
function performance(group: TrainingGroup, by: Comparison): Markup {
  const rows = series(group, by);
  const unit = by === 'bodyweight' ? say('herh.', 'reps') : 'kg';
  const on = ({ date, kg, reps }: (typeof rows)[number]) =>
    `${shortDay(date)} · ${amount(kg)} kg × ${reps}`;
  // A line begins with the second one.
  if (rows.length === 1)
    return html`<p class="chart-value"><strong class="figure">${amount(rows[0]!.value)} ${unit}</strong> <span>${on(rows[0]!)}</span></p>`;
  const values = rows.map(({ value }) => value);
  const [low, high] = [Math.min(...values), Math.max(...values)];
  // A fifth of the spread on either side, and at least 1: values from 60 to 80 get a scale of 56
  // to 84. Equal values of 60 get 59 to 61, so y never divides by zero. The lower end stops at 0.
  const margin = Math.max(1, (high - low) / 5);
  const scale = [Math.max(0, low - margin), high + margin] as const;
  const { left, right, top, bottom, height } = BOX;
  const y = (value: number) =>
    bottom - ((bottom - top) * (value - scale[0])) / (scale[1] - scale[0]);
  // Days set the distance between points here as well, so a long break shows as a long stretch of
  // line.
  const [first, last] = [ordinal(rows[0]!.date), ordinal(rows.at(-1)!.date)];
  const drawn = rows.map((row) => ({
    x: left + ((right - left) * (ordinal(row.date) - first)) / (last - first),
    y: y(row.value),
    value: `${amount(row.value)} ${unit}`,
    when: on(row),
  }));
  const edge = (date: DayString) => formatDay(date, { day: 'numeric', month: 'short' });
  // The same points serve the frame and the line. Above 60 of them the dots are left out and only
  // the line is drawn.
  return chartFrame({
    id: 'body-strength',
    points: drawn,
    height,
    label: say('Je geregistreerde prestaties', 'Your recorded performance'),
    drawing: html`
      ${scaleLines(scale, y, amount, by === 'bodyweight' ? 1 : undefined)}
      <path class="chart-line" d="${path(drawn)}"/>
      ${drawn.length <= 60 && drawn.map(({ x, y }) => html`<circle class="chart-dot" cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="3.5"/>`)}
      ${edgeDays(edge(rows[0]!.date), edge(rows.at(-1)!.date))}`,
  });
}

/** Everything that was lifted, by name; nothing while training is off. */
export const liftedIn = (logbook: Logbook, today: DayString): TrainingGroup[] | undefined =>
  TavoModules.enabled(logbook, 'training')
    ? training(logbook, null, today).sort((one, other) =>
        nameOf(one).localeCompare(nameOf(other), TavoI18n.locale()),
      )
    : undefined;

/** What was lifted up to a moment, beside the measurements and never mixed with them. */
export function trainingPart(lifted: readonly TrainingGroup[], until: DayString): Markup {
  // Rows after the moment are dropped, and a group that has none left goes with them. The groups
  // that remain are copies, so the caller's list can serve for another moment.
  const groups = lifted.flatMap((group) => {
    const rows = group.rows.filter(({ date }) => date <= until);
    return rows.length > 0 ? [{ ...group, rows }] : [];
  });
  // The chosen exercise may not have been done yet at an earlier moment. The first group then
  // stands in, but the choice itself is kept and returns with a later moment.
  const group = groups.find(({ key }) => key === chosen.exercise) ?? groups[0];
  const title = html`<h2>${say('Uit je trainingen', 'From your workouts')}</h2>`;
  if (!group)
    return html`${title}<p class="muted">${say('Je metingen staan op zichzelf. Zodra je passende krachtoefeningen registreert, kun je die hier bekijken.', 'Your measurements stand on their own. Relevant strength exercises will appear here once logged.')}</p>`;
  const offered = comparisons(group);
  // The choice is kept as text while repetition counts are numbers, so both are compared as text:
  // '5' finds 5. A choice that isn't offered gives way to the first.
  const by = offered.find((one) => String(one) === chosen.by) ?? offered[0]!;
  const countName = (one: Comparison) =>
    one === 'bodyweight'
      ? say('Herhalingen met lichaamsgewicht', 'Bodyweight repetitions')
      : `${one} ${one === 1 ? say('herhaling', 'repetition') : say('herhalingen', 'repetitions')}`;
  return html`
    ${title}
    <div class="choosers">
      ${chooser(
        'body-exercise',
        html`data-body-exercise data-at-once`,
        say('Oefening', 'Exercise'),
        groups.map((one) => [one.key, nameOf(one)]),
        group.key,
      )}
      ${chooser(
        'body-compare',
        html`data-body-compare data-at-once`,
        say('Vergelijken op', 'Compare by'),
        offered.map((one) => [String(one), countName(one)]),
        String(by),
      )}
    </div>
    <div><p class="small muted">${say('Beste afgeronde set', 'Best completed set')}</p>${performance(group, by)}</div>
    <p class="small muted">${say('Dezelfde oefening en variant; geen samenvoeging met andere oefeningen. Dit toont prestaties, geen gemeten spiergroei.', 'The same exercise and variation; other exercises are kept separate. This shows performance, not measured muscle growth.')}</p>`;
}

/**
 * The date is all that the two buttons carry, so it has to be enough to find the moment again.
 */
function historyRow(moment: Moment): Markup {
  const { date, kg } = moment;
  const on = shortDay(date);
  return html`
    <li class="list-row">
      <span class="list-text"><strong>${on}${kg !== null && ` · ${amount(kg)} kg`}</strong><small>${describeBody(moment) || say('Alleen gewicht', 'Weight only')}</small></span>
      <button type="button" class="icon-button" data-edit-weight="${date}" aria-label="${say('Wijzigen', 'Edit')} · ${on}">${TavoIcons.icon('pencil')}</button>
      <button type="button" class="icon-button" data-delete-weight="${date}" aria-label="${say('Verwijderen', 'Delete')} · ${on}">${TavoIcons.icon('close')}</button>
    </li>`;
}

/**
 * Newest first. toReversed makes a new array, which leaves the caller's moments in order for the
 * histories.
 */
export const historyPart = (moments: readonly Moment[]): Markup => html`
  <details class="card fold body-history" id="body-history">
    <summary>${say('Je meetmomenten', 'Your measurements')} (${moments.length})</summary>
    ${
      moments.length > 0
        ? html`<ul class="list">${moments.toReversed().map(historyRow)}</ul>`
        : html`<p class="muted">${say('Je eerste meetmoment verschijnt hier.', 'Your first measurement will appear here.')}</p>`
    }
  </details>`;
