/*
 * Draws the strength card of the progress screen and remembers which stretch of time it covers.
 * The chosen range lives in this module: choose changes it and answers whether a redraw is due,
 * and render reads it on the next drawing. The caller hands in both the function that finds the
 * weeks and the one that draws them, so render itself decides on range, title and wording. The
 * card is followed by the benchmark overview and the history, and the history draws its charts
 * with the same function.
 */
import { chooser } from '../../kit/chooser';
import { shortDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { TavoStrengthIndex } from './index';
import { benchmarkHistory, benchmarkOverview, type DrawIndex } from './overview';

/**
 * Each key is a number of days, kept as a string because it doubles as the value of the choice:
 * 84, 182 and 364 are exact multiples of 7, so render can divide them into 12, 26 and 52 whole
 * weeks. A new key has to be a multiple of 7 too, or be handled apart like 'all'.
 */
const ranges = [
  ['84', '12 weken', '12 weeks'],
  ['182', '26 weken', '26 weeks'],
  ['364', '52 weken', '52 weeks'],
  ['all', 'Alles', 'All'],
] as const;
/**
 * Derived from the table, so a range added there is accepted here without a second list to keep
 * up.
 */
type StrengthRange = (typeof ranges)[number][0];

/**
 * Shared by all renders and not stored in the logbook, so it goes back to 12 weeks when the module
 * is loaded again.
 */
let range: StrengthRange = '84';

/** What the progress screen draws the card with. */
interface StrengthChart {
  /** The weeks of the present index, as many as the range asks for: a number, or all of them. */
  weeks(logbook: Logbook, range: number | 'all'): Parameters<DrawIndex>[0];
  draw: DrawIndex;
  /** Stands beside the title. */
  tools?: Markup | false;
}

/**
 * Used only when some week elsewhere does have an index, so the text blames the chosen period and
 * not a lack of training.
 */
const emptyPeriod = (hasBenchmarks: boolean): string =>
  hasBenchmarks
    ? say(
        'In deze periode is er geen week waarin je alle drie je meetoefeningen deed.',
        'In this period there is no week in which you did all three benchmark exercises.',
      )
    : say(
        'In deze periode heb je geen krachttraining bewaard.',
        'You saved no strength workout in this period.',
      );

/** The strength of somebody over time, for the progress screen. */
export const PelaStrength = {
  /** A choice in `[data-strength-filter]`; answers whether the card has to be drawn anew. */
  choose(value: string): boolean {
    // Looking the value up, instead of casting it, gives the narrow key type and leaves found
    // undefined for a string that is not in the table.
    const found = ranges.find(([key]) => key === value)?.[0];
    // An unknown value leaves the range as it was, and picking the present range again asks for no
    // redraw.
    if (!found || found === range) return false;
    range = found;
    return true;
  },

  render(logbook: Logbook, { weeks, draw, tools }: StrengthChart): Markup {
    // Without a period the card speaks of the previous index; this one value picks the title, the
    // empty text and the explanation, so they agree with each other.
    const period = TavoStrengthIndex.shown(logbook);
    // Weeks can be present with a strength of null or undefined, so counting rows is not enough;
    // one real number makes the list worth a choice of period.
    const isTold = (rows: ReturnType<typeof weeks>) =>
      rows.some(({ strength }) => typeof strength === 'number');
    // Turns days into weeks: '182' becomes 26. 'all' has to be passed on by itself, since
    // Number('all') is NaN.
    const shown = weeks(logbook, range === 'all' ? 'all' : Number(range) / 7);
    // Without a single week there is no period to choose.
    const hasRanges = isTold(shown) || isTold(weeks(logbook, 'all'));
    const title = period
      ? say('Krachtindex', 'Strength index')
      : say('Eerdere krachtindex', 'Previous strength index');
    // The empty text has three cases. With an index point in some other range it is about the
    // period; with none at all it tells how to start, by completing the benchmarks if there is a
    // period and by saving a first workout if there is none.
    return html`
      <section class="card chart-card strength-chart" translate="no" aria-label="${say('Krachttraining over tijd', 'Strength training over time')}">
        <div class="card-head"><h2>${title}</h2>${tools}</div>
        ${
          hasRanges &&
          html`<div class="choosers">${chooser(
            'strength-range',
            html`data-strength-filter="range"`,
            say('Periode', 'Period'),
            ranges.map(([key, dutch, english]) => [key, say(dutch, english)]),
            range,
          )}</div>`
        }
        ${draw(shown, {
          id: 'strength-progress',
          label: say('Trainingsindex', 'Training index'),
          empty: hasRanges
            ? emptyPeriod(period !== undefined)
            : period
              ? say(
                  'Rond alle drie je meetoefeningen af om de index te starten.',
                  'Complete all three benchmark exercises to start the index.',
                )
              : say('Sla je eerste krachttraining op.', 'Save your first strength workout.'),
        })}
        <details class="fold chart-explanation" data-fold="strength">
          <summary><span>${say('Hoe werkt deze grafiek?', 'How does this chart work?')}<small>${
            period
              ? `${say('Huidige meetperiode vanaf', 'Current measurement period from')} ${shortDay(period.startDate)}`
              : say(
                  'Je eerdere index blijft hier staan totdat je meetoefeningen kiest.',
                  'Your earlier index stays here until you choose benchmark exercises.',
                )
          }</small></span></summary>
          <p>${
            period
              ? say(
                  'We vergelijken elke meetoefening met de eerste week waarin alle drie zijn afgerond: dat is 100. Per oefening nemen we het weekgemiddelde van gewicht × herhalingen per werkset; bij lichaamsgewicht alleen herhalingen. De drie procentuele scores tellen even zwaar. Alleen dezelfde uitvoering en gewichtmodus tellen mee. Opwarmsets, extra oefeningen en onvolledige weken leveren geen indexpunt op. De lopende week kan nog veranderen. Dit is een trainingsindex, geen gemeten maximale spierkracht.',
                  'We compare each benchmark with the first week in which all three were completed: that is 100. For each exercise we take the weekly average of weight × repetitions per working set; with body weight only the repetitions. The three percentages count equally. Only the same variation and kind of load count. Warm-up sets, other exercises and incomplete weeks add no point. The current week can still change. This is a training index, not a measured maximum strength.',
                )
              : say(
                  'Deze eerdere index combineert de geregistreerde oefeningen en vergelijkt terugkerende uitvoeringen met hun vorige meting. De samenstelling kan per week verschillen. Kies drie vaste meetoefeningen om een nieuwe, beter vergelijkbare reeks te beginnen.',
                  'This earlier index combines the logged exercises and compares recurring variations with their previous measurement. The mix can differ from week to week. Choose three fixed benchmark exercises to start a new, more comparable series.',
                )
          }</p>
        </details>
      </section>
      ${benchmarkOverview(logbook)}
      ${benchmarkHistory(logbook, draw)}`;
  },
};
