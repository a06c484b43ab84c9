/*
 * Draws the two cards about benchmarks: the present three with what was done this week, and the
 * foldable history of earlier periods. Both read the logbook and get their weeks from the same
 * series function, which is given one period at a time, so periods are never mixed into one line.
 * The drawing of charts is left to a function that the caller passes in. The labels and the
 * explanation are shared with the dialog for choosing benchmarks, so that both use the same words.
 */
import './overview.css';
import { day } from '../../ground/days';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { PelaLibrary } from '../exercises';
import type { StrengthAnchor } from './anchors';
import { benchmarkName, isUsable } from './automatic';
import { type StrengthWeek, TavoStrengthIndex } from './index';

/** Draws the weeks of one index, 100 where it began. */
export type DrawIndex = (
  weeks: readonly (Pick<StrengthWeek, 'date'> & { strength?: number | null })[],
  texts: { id: string; label: string; empty: string },
) => Markup;

/**
 * The mode tells what is measured: in body mode only repetitions are named, and any other mode is
 * described as weight times repetitions.
 */
export const modeLabel = (mode: StrengthAnchor['mode']): string =>
  mode === 'body'
    ? say('Lichaamsgewicht · herhalingen', 'Bodyweight · repetitions')
    : say('Gewicht × herhalingen', 'Weight × repetitions');

/**
 * A function and not a constant, so that the language is looked up each time the text is drawn.
 */
export const aboutBenchmarks = (): string =>
  say(
    'Meetoefeningen zijn drie vaste oefeningen, één voor benen, één voor borst en één voor rug, die je elke week herhaalt. Zo vergelijkt Tavomi steeds hetzelfde met hetzelfde en tekent het je krachtindex. De rest van je schema wisselt per oefenblok; deze drie niet. Een gemiste week telt nooit als nul.',
    'Benchmark exercises are three fixed exercises, one for legs, one for chest and one for back, that you repeat every week. That way Tavomi always compares like with like and draws your strength index. The rest of your plan changes with every exercise block; these three do not. A missed week never counts as zero.',
  );

/**
 * The data attribute is the key under which feature.ts registers the press that opens the chooser;
 * renaming it on one side leaves the button without effect.
 */
const benchmarkButton = (hasPeriod: boolean): Markup =>
  html`<button type="button" class="button is-small" translate="no" data-strength-benchmarks>${
    hasPeriod
      ? say('Meetoefeningen aanpassen', 'Change benchmark exercises')
      : say('Meetoefeningen kiezen', 'Choose benchmark exercises')
  }</button>`;

function anchorRow(logbook: Logbook, { id, mode }: StrengthAnchor, done: boolean): Markup {
  const exercise = PelaLibrary.byId.get(id);
  // An id that the library does not know counts as not fitting, so the row still appears, with the
  // warning, instead of failing.
  const fits = exercise !== undefined && isUsable(logbook, exercise);
  return html`
    <li class="list-row">
      <span class="benchmark-mark ${done && 'is-done'}">${done && TavoIcons.icon('check', { size: 18, stroke: 3, label: say('Afgerond', 'Completed') })}</span>
      <span class="list-text"><strong>${benchmarkName(id)}</strong><small>${modeLabel(mode)}</small>${
        !fits &&
        html`<small class="is-warning">${say(
          'Past nu even niet; bekijk je profiel of kies een andere',
          'Does not fit right now; check your profile or choose another',
        )}</small>`
      }</span>
    </li>`;
}

/** The benchmark exercises, with those that were done this week. */
export function benchmarkOverview(logbook: Logbook): Markup {
  // Without a period there are no anchors to list, so the card only explains the idea and offers
  // the choice.
  const period = TavoStrengthIndex.current(logbook);
  if (!period)
    return html`
      <section class="card stack benchmark-overview" translate="no">
        <h2>${say('Krachtindex met drie vaste oefeningen', 'Strength index with three fixed exercises')}</h2>
        <p>${say(
          'Tavomi kiest je meetoefeningen zodra je schema klaar is. Past dat niet? Kies ze dan zelf. Je eerdere index blijft beschikbaar in de geschiedenis.',
          'Tavomi picks your benchmarks as soon as your plan is ready. Not a good fit? Choose them yourself. Your earlier index remains available in history.',
        )}</p>
        ${benchmarkButton(false)}
      </section>`;
  // The series is asked for up to today, and its last entry is taken as this week. An empty series
  // gives undefined, which shows as 0 / 3 with no exercise marked.
  const week = TavoStrengthIndex.series(logbook, day(), period).at(-1);
  // The values are matched to the anchors by position, so both have to keep the same order.
  // Testing for a number and not for truth means that a value of 0 would still count as done.
  return html`
    <section class="card benchmark-overview" translate="no">
      <div class="card-head">
        <div>
          <h2>${say('Jouw meetoefeningen', 'Your benchmarks')}</h2>
          <p class="small muted">${say('Afgerond deze week', 'Completed this week')}</p>
        </div>
        <span class="badge numbers">${week?.matched ?? 0} / 3</span>
      </div>
      <ul class="list">${period.anchors.map((anchor, index) => anchorRow(logbook, anchor, typeof week?.values[index] === 'number'))}</ul>
      <details class="fold" data-fold="benchmarks">
        <summary>${say('Wat zijn meetoefeningen?', 'What are benchmark exercises?')}</summary>
        <div class="stack">
          <p>${aboutBenchmarks()}</p>
          <p>${say(
            'Ontbreekt een meting? Dan komt er nog geen nieuw indexpunt. Een gemiste week wordt nooit nul.',
            'Missing a measurement? No new index point is added yet. A missed week never becomes zero.',
          )}</p>
        </div>
      </details>
      ${benchmarkButton(true)}
    </section>`;
}

/** What was measured with other benchmarks, each on its own scale. */
export function benchmarkHistory(logbook: Logbook, draw: DrawIndex): Markup | false {
  const { strengthIndex } = logbook;
  // False instead of empty markup lets the caller put the result straight into its template.
  if (!strengthIndex) return false;
  const { legacy, periods } = strengthIndex;
  // The last period is the one on the main card, so it is left out here. With one period or none
  // this gives an empty list.
  const earlier = periods.slice(0, -1);
  // The legacy weeks count as a single entry however many there are. With legacy weeks and three
  // periods, two periods are earlier and the summary shows 3.
  const count = earlier.length + (legacy.length > 0 ? 1 : 0);
  if (count === 0) return false;
  // The index only serves to give each chart its own id, because several of them stand on the same
  // page.
  const chart = (weeks: Parameters<DrawIndex>[0], index: number) =>
    draw(weeks, {
      id: `benchmark-history-${index}`,
      label: say('Krachtindex', 'Strength index'),
      empty: say(
        'Geen volledige meetweek in deze periode.',
        'No complete measurement week in this period.',
      ),
    });
  // Keeps chart ids apart: legacy weeks take 0, so the earlier periods start at 1; without legacy
  // weeks they start at 0. The period numbers in the headings do not use this and begin at 1
  // either way.
  const first = legacy.length > 0 ? 1 : 0;
  // Each period is drawn by its own call with its own series, because an index of 110 in one
  // period says nothing about 110 in another that began with other exercises.
  return html`
    <details class="card fold benchmark-history is-across" translate="no" data-fold="benchmark-history">
      <summary>${say('Eerdere meetperioden', 'Earlier measurement periods')} (${count})</summary>
      <div class="stack">
        <p>${say(
          'Elke periode heeft een eigen startpunt van 100. Vergelijk geen indexwaarden tussen verschillende perioden.',
          'Each period has its own baseline of 100. Do not compare index values across different periods.',
        )}</p>
        ${legacy.length > 0 && html`<section><h3>${say('Eerdere index · alle oefeningen', 'Previous index · all exercises')}</h3>${chart(legacy, 0)}</section>`}
        ${earlier.map(
          (period, index) => html`
            <section>
              <h3>${say('Meetperiode', 'Measurement period')} ${index + 1} · ${shortDay(period.startDate)}</h3>
              <p class="small muted">${period.anchors.map(({ id }) => benchmarkName(id)).join(' / ')}</p>
              ${chart(TavoStrengthIndex.series(logbook, day(), period), first + index)}
            </section>`,
        )}
      </div>
    </details>`;
}
