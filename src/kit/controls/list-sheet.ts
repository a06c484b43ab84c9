/*
 * Shows the options of a list as rows of buttons in a sheet, with a search box when there are
 * many. The options are read once, when the sheet opens; `drawRows` rebuilds the rows from them
 * after each change of the search text. A row knows its option by its place in that first reading,
 * and a click passes the option's value to `commit`. Keys either find an option by its first
 * letters or go to `moveFocus`.
 */
import { say } from '../../language';
import { fill, html, type Markup } from '../markup';
import { canChoose, commit, offered, textOf } from './fields';
import { moveFocus, openSheet } from './sheet';
import { symbols } from './symbols';

type Frame = Omit<Parameters<typeof openSheet>[0], 'draw'>;

/** Longer lists can be searched. */
const shortList = 8;
/**
 * In milliseconds; after this pause the next letter starts a new word.
 */
const forgetTypingAfter = 700;

export function openListSheet(field: HTMLSelectElement, frame: Frame): void {
  const options = offered(field);
  let typed = '';
  let typing: ReturnType<typeof setTimeout> | undefined;

  function draw(body: HTMLElement): HTMLElement | null {
    fill(
      body,
      html`
        ${options.length > shortList && html`<input type="search" placeholder="${say('Zoek in deze lijst…', 'Search this list…')}" aria-label="${say('Zoek een optie', 'Find an option')}" autocomplete="off">`}
        <div class="tavo-options" role="listbox" aria-label="${frame.title}"></div>
        <p class="tavo-none" role="status"></p>`,
    );
    const search = body.querySelector('input');
    const list = body.querySelector<HTMLElement>('.tavo-options')!;
    const none = body.querySelector<HTMLElement>('.tavo-none')!;
    const rows = () => [...list.querySelectorAll<HTMLButtonElement>('button:not(:disabled)')];

    function drawRows(): void {
      // Without a search box this is empty, and every option contains the empty text.
      const wanted = search?.value.trim().toLowerCase() ?? '';
      const shown = options.filter((option) => textOf(option).toLowerCase().includes(wanted));
      // The row that Tab reaches: the selected option if it is shown and available, otherwise the
      // first available one.
      const reachable =
        shown.find((option) => option.selected && canChoose(option)) ?? shown.find(canChoose);
      // The index counts in `options`, not in what is shown: when a search leaves the options 3
      // and 7, their rows carry 3 and 7.
      const row = (option: HTMLOptionElement): Markup =>
        html`<button type="button" role="option" data-index="${options.indexOf(option)}" aria-selected="${String(option.selected)}" tabindex="${option === reachable ? 0 : -1}"${!canChoose(option) && html` disabled`}><span>${textOf(option)}</span>${symbols.check}</button>`;
      const groups: { label: string; rows: Markup[] }[] = [];
      for (const option of shown) {
        const parent = option.parentElement;
        const label = parent instanceof HTMLOptGroupElement ? parent.label : '';
        // A new group starts when the label differs from the one before, so the order of the list
        // is kept. At the first option there is no group yet, and undefined differs even from the
        // empty label of a loose option.
        if (groups.at(-1)?.label !== label) groups.push({ label, rows: [] });
        groups.at(-1)!.rows.push(row(option));
      }
      fill(
        list,
        html`${groups.map((group) =>
          group.label
            ? html`<div role="group" aria-label="${group.label}"><p aria-hidden="true">${group.label}</p>${group.rows}</div>`
            : group.rows,
        )}`,
      );
      list.hidden = shown.length === 0;
      none.hidden = shown.length > 0;
      none.textContent = shown.length
        ? ''
        : say(
            'Geen opties gevonden. Pas je zoekopdracht aan.',
            'No options found. Try a different search.',
          );
    }

    /** Typing the first letters of an option goes to it. */
    function findTyped(key: string): void {
      clearTimeout(typing);
      typing = setTimeout(() => {
        typed = '';
      }, forgetTypingAfter);
      typed += key.toLowerCase();
      // The search starts below the focused row and then goes round from the top, so typing a
      // letter again after the pause leads to the next match.
      const all = rows();
      const after = all.indexOf(document.activeElement as HTMLButtonElement) + 1;
      const starts = (row: HTMLButtonElement) => textOf(row).toLowerCase().startsWith(typed);
      (all.slice(after).find(starts) ?? all.find(starts))?.focus();
    }

    list.addEventListener('click', (event) => {
      const row = event.target instanceof Element ? event.target.closest('button') : null;
      // The page may have changed its list while the sheet was open, so the option must still be
      // in place and available.
      const option = row && options[Number(row.dataset.index)];
      if (option?.isConnected && canChoose(option)) commit(field, option.value);
    });
    list.addEventListener('keydown', (event) => {
      if (event.ctrlKey || event.metaKey || event.altKey) return;
      // A space presses the row, unless it stands between typed words.
      if (event.key.length === 1 && (event.key !== ' ' || typed)) findTyped(event.key);
      else if (!moveFocus(rows(), event.key)) return;
      // Keys that neither type nor move the focus have returned by now and keep their normal
      // effect.
      event.preventDefault();
    });
    search?.addEventListener('input', () => {
      drawRows();
      body.scrollTop = 0;
    });
    search?.addEventListener('keydown', (event) => {
      if (event.key !== 'ArrowDown') return;
      event.preventDefault();
      (list.querySelector<HTMLElement>('[tabindex="0"]') ?? rows()[0])?.focus();
    });

    drawRows();
    list.querySelector('[aria-selected="true"]')?.scrollIntoView({ block: 'center' });
    return list.querySelector<HTMLElement>('[tabindex="0"]') ?? search;
  }

  openSheet({ ...frame, draw });
}
