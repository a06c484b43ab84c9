import './recent.css';
import type { DayString } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';

const SHOWN = 8;

/** The newest of a log that grows for years, with the rest by month behind a fold. */
export function recent<Entry extends { date: DayString }>(
  id: string,
  entries: readonly Entry[],
  list: (some: readonly Entry[]) => Markup,
): Markup {
  const earlier = entries.slice(SHOWN);
  const monthOf = ({ date }: Entry): string => date.slice(0, 7);
  const months = [...new Set(earlier.map(monthOf))];
  return html`
    ${list(entries.slice(0, SHOWN))}
    ${
      earlier.length > 0 &&
      html`<details class="fold log-earlier" data-fold="${id}" translate="no">
        <summary>${say('Eerder', 'Earlier')} · ${earlier.length}</summary>
        <div>${months.map((month) => {
          const some = earlier.filter((entry) => monthOf(entry) === month);
          return html`<h4>${formatDay(some[0]!.date, { month: 'long', year: 'numeric' })}</h4>${list(some)}`;
        })}</div>
      </details>`
    }`;
}
