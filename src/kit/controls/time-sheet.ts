/*
 * Lets someone pick a time for an input from a column of hours and a column of minutes in a sheet.
 * Which times the field accepts is worked out once, before the sheet opens. After that `chosen`
 * holds the state: a press or a key goes through `choose`, which changes it, and `mark`, which
 * shows it in both columns. Nothing is committed to the field until a footer button is pressed.
 */
import { say } from '../../language';
import { fill, html, type Markup } from '../markup';
import { acceptance, commit } from './fields';
import { moveFocus, openSheet } from './sheet';

type Frame = Omit<Parameters<typeof openSheet>[0], 'draw'>;
type Part = 'hour' | 'minute';

const two = (value: number): string => String(value).padStart(2, '0');

export function openTimeSheet(field: HTMLInputElement, frame: Frame): void {
  const accepts = acceptance(field);
  // One entry for each minute of the day: index 605 is hour 10 and minute 5, so `10:05`.
  const times = Array.from(
    { length: 1440 },
    (_, at) => `${two(Math.floor(at / 60))}:${two(at % 60)}`,
  );
  // A set keeps the order of insertion, so the first match in `inHour` is the earliest accepted
  // time of that hour.
  const allowed = new Set(times.filter(accepts));
  const inHour = (hour: string) => [...allowed].find((time) => time.startsWith(`${hour}:`));
  // The field's own value comes first, then noon, then the earliest accepted time. When nothing is
  // accepted this stays undefined and the use button is drawn disabled.
  let chosen = [field.value, '12:00'].find((time) => allowed.has(time)) ?? [...allowed][0];

  function draw(body: HTMLElement): HTMLElement | null {
    const column = (part: Part, count: number, name: string): Markup => html`
      <div>
        <p aria-hidden="true">${name}</p>
        <div class="tavo-column" role="listbox" aria-label="${name}" data-part="${part}">
          ${Array.from({ length: count }, (_, value) => html`<button type="button" role="option" data-value="${two(value)}">${two(value)}</button>`)}
        </div>
      </div>`;
    fill(
      body,
      html`
        <p class="tavo-summary">${say('Kies het uur en de minuten.', 'Choose the hour and minutes.')}</p>
        <p class="tavo-time" aria-live="polite"></p>
        <div class="tavo-columns">
          ${column('hour', 24, say('Uur', 'Hour'))}
          ${column('minute', 60, say('Minuten', 'Minutes'))}
        </div>
        <footer class="tavo-picker-foot">
          ${!field.required && field.value !== '' && html`<button type="button" class="button is-plain" data-clear>${say('Tijd wissen', 'Clear time')}</button>`}
          <button type="button" class="button is-primary" data-use${!chosen && html` disabled`}>${say('Tijd gebruiken', 'Use time')}</button>
        </footer>`,
    );
    const rows = [...body.querySelectorAll<HTMLButtonElement>('.tavo-column button')];
    const partOf = (row: Element) => row.closest<HTMLElement>('.tavo-column')!.dataset.part as Part;

    function mark(): void {
      const [hour, minute] = chosen?.split(':') ?? [];
      body.querySelector('.tavo-time')!.textContent = chosen ?? '—';
      for (const row of rows) {
        const value = row.dataset.value!;
        const isHour = partOf(row) === 'hour';
        const selected = value === (isHour ? hour : minute);
        // An hour can be pressed while at least one of its minutes is accepted. Minutes are judged
        // within the chosen hour, so they must be marked anew when the hour changes.
        row.disabled = isHour ? !inHour(value) : !allowed.has(`${hour}:${value}`);
        row.tabIndex = selected ? 0 : -1;
        row.setAttribute('aria-selected', String(selected));
      }
    }

    function choose(row: HTMLButtonElement): void {
      const value = row.dataset.value!;
      const [hour, minute] = chosen?.split(':') ?? [];
      // A new hour keeps the minutes if it can. From `10:15`, pressing `09` when times start at
      // `09:30` tries `09:15`, which is refused, and settles on `09:30`.
      if (partOf(row) === 'minute') chosen = `${hour}:${value}`;
      else chosen = allowed.has(`${value}:${minute}`) ? `${value}:${minute}` : inHour(value);
      mark();
    }

    body.addEventListener('click', (event) => {
      const button = event.target instanceof Element ? event.target.closest('button') : null;
      if (!button) return;
      if (button.dataset.value) choose(button);
      else if ('clear' in button.dataset) commit(field, '');
      else if (chosen) commit(field, chosen);
    });
    body.addEventListener('keydown', (event) => {
      const column = event.target instanceof Element && event.target.closest('.tavo-column');
      if (!column) return;
      const row = moveFocus(
        [...column.querySelectorAll<HTMLButtonElement>('button:not(:disabled)')],
        event.key,
      );
      if (!row) return;
      // Keys that moved nothing return earlier and keep their usual effect, such as Tab.
      event.preventDefault();
      choose(row);
    });

    // Buttons have `tabIndex` 0 by default, so `mark` must run before the loop below, or each row
    // would be scrolled to.
    mark();
    for (const row of rows) {
      if (row.tabIndex === 0) row.scrollIntoView({ block: 'center' });
    }
    return body.querySelector<HTMLElement>('[data-use]');
  }

  openSheet({ ...frame, draw });
}
