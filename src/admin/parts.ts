/*
 * Builds the small pieces of markup that lists of figures are shown with: an empty box, a table, a
 * meter and a list of bars. `table` and `bars` both fall back to the same box when there are no
 * rows. `bars` draws a `meter` per row against a whole given by the caller, for which `most` can
 * supply the largest row.
 */
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { number } from './words';

export const emptyBox = (title: string, text?: string): Markup =>
  html`<div class="admin-empty"><strong>${title}</strong>${text && html`<p class="muted">${text}</p>`}</div>`;

const nothing = (): Markup => emptyBox(say('Nog geen metingen', 'No measurements yet'));

type Cell = Markup | string;

/** The first column names the row, and stays in sight when the others are scrolled. */
export function table(
  label: string,
  columns: readonly string[],
  rows: readonly (readonly Cell[])[],
): Markup {
  // Without rows the headings are left out too.
  if (rows.length === 0) return nothing();
  return html`
    <div class="admin-table" role="region" tabindex="0" aria-label="${label}">
      <table>
        <thead><tr>${columns.map((column) => html`<th scope="col">${column}</th>`)}</tr></thead>
        <tbody>${rows.map(
          ([first, ...others]) =>
            html`<tr><th scope="row">${first}</th>${others.map((cell) => html`<td>${cell}</td>`)}</tr>`,
        )}</tbody>
      </table>
    </div>`;
}

/** A filled part of a whole; the number beside it says the same. */
export const meter = (value: number, whole: number): Markup =>
  html`<progress max="100" value="${Math.min(100, Math.max(0, (value / (whole || 1)) * 100)).toFixed(1)}" aria-hidden="true"></progress>`;

interface Bar {
  label: string;
  actors: number;
  note?: string | undefined;
}

/**
 * With a `whole` of 40, a row of 30 fills 75.0 percent. A `whole` of 0 is divided as 1, and the
 * result is held between 0 and 100.
 */
export const bars = (rows: readonly Bar[], whole: number): Markup =>
  rows.length === 0
    ? nothing()
    : html`<ul class="admin-bars">${rows.map(
        ({ label, actors, note }) => html`
          <li><span>${label}</span><span class="numbers"><strong>${number(actors)}</strong>${note && ` ${note}`}</span>${meter(actors, whole)}</li>`,
      )}</ul>`;

/** The most people that one row counts. */
export const most = (rows: readonly { actors: number }[]): number =>
  Math.max(1, ...rows.map(({ actors }) => actors));
