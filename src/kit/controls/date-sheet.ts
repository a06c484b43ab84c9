/*
 * Shows a calendar sheet for a date input and hands the chosen day to `commit`, which writes it to
 * the field. The inner functions of `openDateSheet` share `month`, the month on show, and `body`,
 * which `draw` has to set before anything else can run. `drawDays` and `drawMonths` each refill
 * the whole body from `month`, so code that redraws must also put the focus back. The listeners
 * sit on the body itself and so outlast the redraws. Which view is showing isn't stored: the year
 * input is there only in the month view.
 */
import { addDays, type DayString, day, monday, ordinal, validDate } from '../../ground/days';
import { say } from '../../language';
import { formatDay, shortDay } from '../dates';
import { fill, html, type Markup } from '../markup';
import { acceptance, commit } from './fields';
import { openSheet } from './sheet';
import { symbols } from './symbols';

type Frame = Omit<Parameters<typeof openSheet>[0], 'draw'>;

// A month is counted as one number, twelve to a year, so that neighbours are one apart.
const monthOf = (value: DayString): number =>
  Number(value.slice(0, 4)) * 12 + Number(value.slice(5, 7)) - 1;
const yearOf = (month: number): number => Math.floor(month / 12);
/**
 * Days are compared as text and cut at fixed places, so a year has to fit in four digits.
 */
const firstYear = 1;
const lastYear = 9999;

/** A day of a month, or the last one when the month is shorter. */
function dayIn(month: number, date: number): DayString {
  // Day 0 of the next month is the last day of this one. Month 24289 is February 2024 (2024 * 12 +
  // 1), so asking for its day 31 gives 2024-02-29.
  const year = yearOf(month);
  // The calendar repeats every 400 years; the platform reads years below 100 as 19xx.
  const length = new Date(Date.UTC(2000 + (year % 400), (month % 12) + 1, 0)).getUTCDate();
  const two = (value: number) => String(value).padStart(2, '0');
  return `${String(year).padStart(4, '0')}-${two((month % 12) + 1)}-${two(Math.min(date, length))}`;
}

const clamp = (value: number, least: number, most: number): number =>
  Math.max(least, Math.min(most, value));

export function openDateSheet(field: HTMLInputElement, frame: Frame): void {
  const accepts = acceptance(field);
  const today = day();
  const chosen = validDate(field.value) ? field.value : '';
  const least = validDate(field.min) ? field.min : dayIn(firstYear * 12, 1);
  const most = validDate(field.max) ? field.max : dayIn(lastYear * 12 + 11, 31);
  // Day strings sort as text in date order. A month may be shown when at least one of its days can
  // lie in the range: with a minimum of 2024-03-15, March passes because its last day is later,
  // and February does not.
  const mayShow = (month: number): boolean =>
    yearOf(month) >= firstYear &&
    yearOf(month) <= lastYear &&
    dayIn(month, 31) >= least &&
    dayIn(month, 1) <= most;

  // Without a value the sheet starts at today's month, or at the nearest month in range: in May
  // 2025, a maximum of 2024-12-31 makes it start at December 2024.
  let month = clamp(monthOf(chosen || today), monthOf(least), monthOf(most));
  let body: HTMLElement;

  const find = (selector: string) => body.querySelector<HTMLElement>(selector);
  const monthName = (): string => formatDay(dayIn(month, 1), { month: 'long', year: 'numeric' });

  const header = (
    previous: boolean,
    middle: Markup,
    next: boolean,
    names: string[],
  ): Markup => html`
    <div class="tavo-calendar-head">
      <button type="button" class="icon-button" data-step="-1" aria-label="${names[0]}"${!previous && html` disabled`}>${symbols.left}</button>
      ${middle}
      <button type="button" class="icon-button" data-step="1" aria-label="${names[1]}"${!next && html` disabled`}>${symbols.right}</button>
    </div>`;

  function drawDays(asked?: DayString): void {
    // Six full weeks fit any month: one of 31 days that starts on a Sunday needs 6 + 31 = 37
    // cells, more than five weeks hold.
    const from = monday(dayIn(month, 1));
    const days = Array.from({ length: 42 }, (_, index) => addDays(from, index));
    // Days of the neighbouring months in the grid can be chosen too, if the field accepts them.
    const enabled = new Set(days.filter((value) => validDate(value) && accepts(value)));
    // One day at most is a tab stop; the arrow keys reach the others. The day just moved to goes
    // first, then the chosen day, today, and the first available day of this month.
    const reachable =
      [asked, chosen, today].find((value) => value && enabled.has(value)) ??
      days.find((value) => enabled.has(value) && monthOf(value) === month);
    const cell = (value: DayString): Markup => {
      const real = validDate(value);
      // The number in a cell is counted from the start of the grid, so that a cell whose value is
      // no real day still has one.
      const date = new Date(ordinal(from) * 86_400_000);
      date.setUTCDate(date.getUTCDate() + days.indexOf(value));
      const classes = [
        value === today && 'is-today',
        (!real || monthOf(value) !== month) && 'is-outside',
      ];
      const name = real
        ? formatDay(value, { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' })
        : '';
      return html`<button type="button" data-day="${value}" class="${classes.filter(Boolean).join(' ')}" aria-label="${name}" aria-pressed="${String(value === chosen)}"${value === today && html` aria-current="date"`} tabindex="${value === reachable ? 0 : -1}"${!enabled.has(value) && html` disabled`}>${date.getUTCDate()}</button>`;
    };
    const initials = say('MDWDVZZ', 'MTWTFSS').split('');
    const title = html`<button type="button" class="tavo-calendar-title" data-months aria-label="${say('Maand en jaar kiezen', 'Choose month and year')}">${monthName()}${symbols.down}</button>`;
    const canToday = accepts(today);
    const canClear = !field.required && field.value !== '';
    fill(
      body,
      html`
        <p class="tavo-summary">${chosen ? shortDay(chosen) : say('Kies de dag die je wilt gebruiken.', 'Choose the day you want to use.')}</p>
        ${header(mayShow(month - 1), title, mayShow(month + 1), [say('Vorige maand', 'Previous month'), say('Volgende maand', 'Next month')])}
        <div class="tavo-weekdays" aria-hidden="true">${initials.map((initial) => html`<span>${initial}</span>`)}</div>
        <div class="tavo-days" role="group" aria-label="${monthName()}">${days.map(cell)}</div>
        ${
          (canToday || canClear) &&
          html`<footer class="tavo-picker-foot">
            ${canClear && html`<button type="button" class="button is-plain" data-clear>${say('Datum wissen', 'Clear date')}</button>`}
            ${canToday && html`<button type="button" class="button" data-today>${say('Vandaag', 'Today')}</button>`}
          </footer>`
        }`,
    );
  }

  function drawMonths(): void {
    const year = yearOf(month);
    // Each button carries the full month number, year included, so that `press` can take it over
    // as it is.
    const names = Array.from({ length: 12 }, (_, index) => {
      const value = year * 12 + index;
      const name = formatDay(dayIn(value, 1), { month: 'short' });
      return html`<button type="button" data-month="${value}" aria-pressed="${String(value === month)}"${!mayShow(value) && html` disabled`}>${name}</button>`;
    });
    const label = say('Jaar', 'Year');
    const entry = html`<label class="tavo-year"><span>${label}</span><input type="text" inputmode="numeric" maxlength="4" autocomplete="off" aria-label="${label}" value="${year}"></label>`;
    fill(
      body,
      html`
        ${header(year > yearOf(monthOf(least)), entry, year < yearOf(monthOf(most)), [say('Vorig jaar', 'Previous year'), say('Volgend jaar', 'Next year')])}
        <div class="tavo-months">${names}</div>
        <footer class="tavo-picker-foot">
          <button type="button" class="button" data-back>${say('Terug naar kalender', 'Back to calendar')}</button>
        </footer>`,
    );
  }

  // Keeps the month and changes the year: at February 2024 the text 2030 gives 2030 * 12 + 1 =
  // 24361. A year out of range becomes the nearest one in range. Text that is no whole number
  // changes nothing and returns false.
  function showYear(text: string): boolean {
    const year = Number(text.trim());
    if (!Number.isInteger(year)) return false;
    month = clamp(year, yearOf(monthOf(least)), yearOf(monthOf(most))) * 12 + (month % 12);
    drawMonths();
    return true;
  }

  function step(button: HTMLElement): void {
    const by = Number(button.dataset.step);
    // The same two arrows serve both views: they step by a year when the year input is present,
    // and by a month otherwise.
    if (find('.tavo-year')) showYear(String(yearOf(month) + by));
    else {
      month += by;
      drawDays();
    }
    // At the end of the range the same button can't keep the focus.
    const same = find(`[data-step="${by}"]:not(:disabled)`);
    (same ?? find('[data-months], .tavo-year input'))?.focus();
  }

  function press(event: MouseEvent): void {
    const button = event.target instanceof Element ? event.target.closest('button') : null;
    if (!button) return;
    const { dataset } = button;
    if (dataset.day) commit(field, dataset.day);
    else if (dataset.step) step(button);
    else if ('today' in dataset) commit(field, today);
    else if ('clear' in dataset) commit(field, '');
    else if ('months' in dataset) {
      drawMonths();
      find('.tavo-year input')?.focus();
    } else {
      // The button back to the calendar ends up here too; it carries no month, so the one on show
      // stays.
      if (dataset.month) month = Number(dataset.month);
      drawDays();
      (find('.tavo-days [tabindex="0"]') ?? find('[data-months]'))?.focus();
    }
  }

  // Gives the day a key leads to, or undefined for keys that are not ours. Page Up on 2024-03-31
  // gives 2024-02-29, because `dayIn` shortens the date; with Shift it goes back a year.
  function destination(from: DayString, { key, shiftKey }: KeyboardEvent): DayString | undefined {
    const date = Number(from.slice(8));
    const months = shiftKey ? 12 : 1;
    switch (key) {
      case 'ArrowLeft':
        return addDays(from, -1);
      case 'ArrowRight':
        return addDays(from, 1);
      case 'ArrowUp':
        return addDays(from, -7);
      case 'ArrowDown':
        return addDays(from, 7);
      case 'Home':
        return monday(from);
      case 'End':
        return addDays(monday(from), 6);
      case 'PageUp':
        return dayIn(monthOf(from) - months, date);
      case 'PageDown':
        return dayIn(monthOf(from) + months, date);
    }
  }

  function type(event: KeyboardEvent): void {
    const target = event.target as HTMLElement;
    if (target instanceof HTMLInputElement) {
      if (event.key !== 'Enter') return;
      event.preventDefault();
      // `showYear` replaces the input that had the focus, so the focus moves on to the first
      // available month.
      if (showYear(target.value)) find('.tavo-months button:not(:disabled)')?.focus();
      return;
    }
    const next = target.dataset.day && destination(target.dataset.day, event);
    if (!next) return;
    // The key is used up even when the day turns out to be unavailable, so the sheet doesn't
    // scroll and the focus stays where it is.
    event.preventDefault();
    if (!validDate(next) || !accepts(next)) return;
    month = monthOf(next);
    drawDays(next);
    find(`[data-day="${next}"]`)?.focus();
  }

  function draw(part: HTMLElement): HTMLElement | null {
    body = part;
    body.addEventListener('click', press);
    body.addEventListener('keydown', type);
    // A year that was typed without Enter takes effect when the input loses the focus.
    body.addEventListener('change', (event) => {
      if (event.target instanceof HTMLInputElement) showYear(event.target.value);
    });
    drawDays();
    return find('.tavo-days [tabindex="0"]') ?? find('button:not(:disabled)');
  }

  openSheet({ ...frame, draw });
}
