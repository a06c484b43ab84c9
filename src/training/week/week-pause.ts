/*
 * Lets several open trainings of the current week be skipped in one go through a dialog. Opening
 * it stores the week's Monday and draws a tick box for each pending training; every change of a
 * box then refreshes the two buttons. The ticks live only in the page until they are applied. At
 * that point the week is worked out afresh, and only the ids that are still open go on to `skip`.
 */
import { addDays, type DayString, monday as mondayOf } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { closeButton, dialogOf } from '../../kit/dialog';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { app } from '../../modules/app';
import { skip } from './tasks-of-the-week';
import { weekOf } from './week-items';

/** The week for which the dialog was opened. */
let monday: DayString;

/**
 * `draw` and `listen` are function declarations, so they can be handed over here, above the place
 * where they are written.
 */
const dialog = dialogOf({
  id: 'week-pause-dialog',
  title: 'week-pause-title',
  translate: false,
  module: 'training',
  draw,
  made: listen,
});

const boxes = (): HTMLInputElement[] => [
  ...dialog.element.querySelectorAll<HTMLInputElement>('input[name="task"]'),
];
/**
 * The names in use are "all" and "apply", matching the data attributes in `draw`. The button must
 * have been drawn before this is called.
 */
const button = (name: string): HTMLButtonElement =>
  dialog.element.querySelector<HTMLButtonElement>(`[data-week-${name}]`)!;

const longDay = (day: DayString): string => formatDay(day, { day: 'numeric', month: 'long' });

function skipLabel(count: number): string {
  if (count === 0) return say('Selecteer trainingen', 'Select sessions');
  return count === 1
    ? say('1 training overslaan', 'Skip 1 session')
    : say(`${count} trainingen overslaan`, `Skip ${count} sessions`);
}

/** Brings the buttons in line with what is ticked. */
function update(): void {
  // With 2 of 3 boxes ticked the buttons offer to skip 2 and to select all; with 3 of 3 the second
  // one offers to clear. With none ticked, applying is disabled.
  const all = boxes();
  const count = all.filter(({ checked }) => checked).length;
  button('apply').disabled = count === 0;
  button('apply').textContent = skipLabel(count);
  button('all').textContent =
    count === all.length
      ? say('Selectie wissen', 'Clear selection')
      : say('Alles selecteren', 'Select all');
}

function toggleAll(): void {
  const all = boxes();
  // A single empty box is enough to tick them all; only a full selection is cleared. Setting
  // `checked` from code fires no change event, hence the direct call to `update`.
  const tick = !all.every(({ checked }) => checked);
  for (const box of all) box.checked = tick;
  update();
}

function apply(): void {
  const chosen = boxes()
    .filter(({ checked }) => checked)
    .map(({ value }) => value);
  dialog.close();
  // Ids such as "A" come back every week. A dialog opened on Sunday and applied after midnight
  // would otherwise skip trainings of the new week that nobody chose.
  if (mondayOf() !== monday) {
    app.notify(
      say(
        'Er is een nieuwe week begonnen. Kies je trainingen opnieuw.',
        'A new week has started. Please select your sessions again.',
      ),
    );
    return;
  }
  // Some may have been done or skipped since the dialog was opened.
  const still = weekOf(app.logbook()).pending.filter(({ id }) => chosen.includes(id));
  if (still.length > 0) skip(still.map(({ id }) => id));
}

function listen(element: HTMLElement): void {
  // Listening on the dialog element covers the boxes and buttons inside it, so nothing has to be
  // attached again after a redraw.
  element.addEventListener('change', update);
  element.addEventListener('click', ({ target }) => {
    if (!(target instanceof Element)) return;
    if (target.closest('[data-week-all]')) toggleAll();
    if (target.closest('[data-week-apply]')) apply();
  });
}

function draw(element: HTMLElement): void {
  const { pending } = weekOf(app.logbook());
  redraw(
    element,
    html`
      <header class="dialog-head">
        <div>
          <p class="kicker">${say('JOUW WEEK', 'YOUR WEEK')}</p>
          <h2 id="week-pause-title" tabindex="-1">${say('Deze week verhinderd?', 'Busy this week?')}</h2>
        </div>
        ${closeButton()}
      </header>
      <div class="dialog-body">
        <p>${say('Kies welke trainingen je deze week wilt overslaan.', 'Choose the sessions you would like to skip this week.')}</p>
        <div class="row is-apart">
          <span class="small muted">${longDay(monday)} – ${longDay(addDays(monday, 6))}</span>
          <button type="button" class="button is-plain is-small" data-week-all></button>
        </div>
        <div class="stack is-tight">
          ${pending.map(
            ({ id, name, detail }) => html`
              <label class="choice"><input type="checkbox" name="task" value="${id}"><span><strong>${TavoI18n.t(name)}</strong><small>${TavoI18n.t(detail)}</small></span></label>`,
          )}
        </div>
        <p class="small muted">${say('Je vaste schema en opgeslagen trainingen blijven bewaard. Terugzetten kan via ‘Overgeslagen deze week’.', 'Your regular plan and saved workouts stay intact. Restore a session under “Skipped this week”.')}</p>
      </div>
      <footer class="dialog-foot">
        <button type="button" class="button" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
        <button type="button" class="button is-primary" data-week-apply></button>
      </footer>`,
  );
  // Both week buttons are drawn without text, and this fills them in.
  update();
}

/** Lets several trainings of this week be skipped at once. */
export function openWeekPause(): void {
  const week = weekOf(app.logbook());
  if (week.pending.length === 0) return;
  // Must be set before the dialog opens: `draw` prints the dates from it, and `apply` compares it
  // with the current Monday.
  monday = week.monday;
  dialog.open();
}

export const closeWeekPause = dialog.close;
