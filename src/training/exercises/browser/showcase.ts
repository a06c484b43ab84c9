/** For development: the exercise browser, its picker and the equipment, outside the application. */

import { fill, html } from '../../../kit/markup';
import { showModally } from '../../../kit/modal';
import { startKit } from '../../../kit/start';
import { PelaLibrary } from '..';
import { PelaLibraryMotion } from '../figures';
import { ExerciseMotion } from '../figures/workout';
import { TavoExerciseCards } from '.';
import { TavoEquipmentArt } from './equipment-art';
import { startInstructions } from './instructions';

// Nothing below runs until the kit has started; a top-level await like this requires loading as a
// module.
await startKit();
startInstructions();
TavoExerciseCards.start();
TavoEquipmentArt.start();

fill(
  document.querySelector('#library')!,
  html`<div class="stack" translate="no">
    <h1>Exercise library</h1>
    <div class="row is-wrap">
      <button type="button" class="button is-primary" data-open="library">Browse</button>
      <button type="button" class="button" data-open="picker">Pick</button>
      <button type="button" class="button" data-language="nl">Nederlands</button>
      <button type="button" class="button" data-language="en">English</button>
    </div>
    <p id="picked" role="status"></p>
    <div class="grid">${TavoEquipmentArt.ids.map((id) => html`<div class="card">${TavoEquipmentArt.picture(id)}${id}</div>`)}</div>
    <details class="fold" id="motions" open><summary>Motion figures</summary><div translate="yes">${PelaLibraryMotion.figure('thighs_01')}${Object.keys(ExerciseMotion.catalog).map((id) => ExerciseMotion.figure(id, id))}</div></details>
    </div>
    <dialog id="browser-dialog"><div class="dialog-head"><h2>Oefeningen</h2><button type="button" class="icon-button" data-close aria-label="Sluiten">×</button></div><div id="exercise-browser"></div></dialog>`,
);
ExerciseMotion.mount();

/**
 * This dialog is part of the markup that `fill` has just placed, so looking it up any earlier
 * would give null.
 */
const dialog = document.querySelector<HTMLDialogElement>('#browser-dialog')!;
const picked = document.querySelector('#picked')!;
/**
 * Sixteen exercises leave room for two before the maximum of eighteen, so the limit is quickly
 * reached by hand.
 */
const session = PelaLibrary.all.slice(0, 16).map(({ id }) => ({ id }));

// One listener serves all buttons; `closest` also finds the button when the click lands on an
// element inside it.
document.addEventListener('click', ({ target }) => {
  if (!(target instanceof Element)) return;
  if (target.closest('[data-close]')) dialog.close();
  const mode = target.closest('[data-open]')?.getAttribute('data-open');
  // Clicks outside the two opening buttons end here, including those on the language buttons,
  // which carry no `data-open`.
  if (!mode) return;
  showModally(dialog);
  TavoExerciseCards.open({
    container: dialog,
    picker: mode === 'picker',
    identity: () => 'showcase',
    // Browsing starts with an empty session; only picking counts the sixteen.
    items: () => (mode === 'picker' ? session : []),
    // Refusing whatever needs the leg press puts unavailable exercises, with a reason, next to
    // available ones.
    availability: ({ equipment }) =>
      equipment.includes('legpress')
        ? { ok: false, reasons: ['Leg-pressmachine'] }
        : { ok: true, reasons: [] },
    error: (message) => {
      picked.textContent = message;
    },
    // Shows the chosen ids in place of a real session, then closes both the dialog and the browser
    // in it.
    add: (ids) => {
      picked.textContent = ids.join(' ');
      dialog.close();
      TavoExerciseCards.close();
    },
  });
});
