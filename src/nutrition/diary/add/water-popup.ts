/*
 * Adds water to today, by one press on a glass or by a typed amount; both end in the same
 * function, which stores and closes. While the dialog is open it watches the visible height and
 * the focus, to make room when a keyboard appears. Those listeners are added on opening and must
 * be removed on closing, because the steps share one dialog element.
 */
import { day } from '../../../ground/days';
import { html } from '../../../kit/markup';
import { say } from '../../../language';
import { labelledNumber, numberIn } from '../../fields';
import { addWater } from '../record';
import { selectDay } from '../session';
import { glassButtons } from '../water';
import { longDay } from '../words';
import { close, drawAgain, failure, head, isShown, type Step, sheet, show } from './steps';

/**
 * Asks for the day at the moment of pouring, so a dialog left open past midnight adds to the new
 * day.
 */
function pour(ml: number): void {
  addWater(ml, day());
  close();
}

/**
 * A phone keyboard takes half of the screen without the page knowing: then only the typed amount and
 * its button stay.
 */
function followKeyboard(): void {
  // Without a visual viewport the difference below is 0, and just the limit of 500 counts.
  const { height } = window.visualViewport ?? { height: innerHeight };
  const isTyping =
    sheet().contains(document.activeElement) && document.activeElement?.matches('input');
  // Of a window 800 high, 650 visible is low (150 hidden) and 700 is not (100 hidden).
  const isLow = height < 500 || innerHeight - height > 120;
  // Typing is needed to switch the class on, not to keep it: when focus moves from the field to
  // the button, the layout stays until the height returns.
  sheet().classList.toggle(
    'has-keyboard',
    (isTyping || sheet().classList.contains('has-keyboard')) && isLow,
  );
}

const step: Step = {
  look: 'is-water',
  draw: () => html`
    ${head(say('Water toevoegen', 'Add water'), undefined, `${say('Voor vandaag', 'For today')} · ${longDay(day())}`)}
    <div class="dialog-body">
      <p class="glass-choice">${say('Kies een glas om direct toe te voegen.', 'Choose a glass to add it straight away.')}</p>
      ${glassButtons('data-dashboard-water-quick')}
      <form id="diary-dashboard-water-form" class="stack">
        ${labelledNumber({ name: 'ml', label: say('Hoeveel heb je gedronken? (ml)', 'How much did you drink? (ml)'), value: 250, least: 1, most: 3000, whole: true })}
        ${failure()}
        <button type="submit" class="button is-primary is-wide">${say('Water bewaren', 'Save water')}</button>
      </form>
    </div>`,
  presses: { 'data-dashboard-water-quick': (ml) => pour(Number(ml)) },
  submit: (form) => pour(numberIn(form, 'ml')!),
  closed() {
    window.visualViewport?.removeEventListener('resize', followKeyboard);
    sheet().removeEventListener('focusin', followKeyboard);
  },
};

/** Water for today, also when the diary shows another day. */
export function water(): void {
  selectDay();
  show(step);
  // Added after `show`, which may first close another step. Opening this step twice does no harm,
  // as the same listener is not registered again.
  window.visualViewport?.addEventListener('resize', followKeyboard);
  sheet().addEventListener('focusin', followKeyboard);
}

/** Who opened it yesterday adds to today, and reads so. */
export function followDay(): void {
  // `drawAgain` redraws whichever step is open, so another form must be left alone.
  if (isShown(step)) drawAgain();
}
