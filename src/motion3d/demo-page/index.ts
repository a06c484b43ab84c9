/*
 * Runs the public page that shows exercises in 3D: it draws two featured choices and a button for
 * the full list, and puts the chosen exercise on the stage with its text. A choice from either
 * place ends in show, which records the id and redraws both parts. The picker dialog filters the
 * library by group and search text, which live in module variables. The code at the end runs once,
 * in order: the kit starts, the buttons are drawn, and only then is the first exercise shown.
 */
import './demo-page.css';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { startKit } from '../../kit/start';
import { say, TavoI18n } from '../../language';
import { type Exercise, PelaLibrary } from '../../training/exercises';
import { PelaLibraryMotion } from '../../training/exercises/figures';
import { demos } from '../demos';

/** Nobody is signed in here: the page shows exercises and keeps nothing. */
let shown = 'glutes_06';
/** Both stay as they are while the page lives. */
let group = '';
let search = '';

/**
 * The ids must exist in demos, because show looks them up there without a check for a missing one.
 */
const featured = [
  ['glutes_06', 'Hip thrust', 'Halter & bankje'],
  ['thighs_01', 'Squat', 'Lichaamsgewicht'],
] as const;

const count = PelaLibrary.all.length;
const find = (selector: string): HTMLElement => document.querySelector(selector)!;

const information = ({ name, target, perSide, steps, source }: Exercise): Markup => html`
  <h2>${name}</h2>
  <p><span>${target}</span>${perSide && html` · <span>Doe beide kanten.</span>`}</p>
  <ol class="exercise-steps">${steps.map((step) => html`<li>${step}</li>`)}</ol>
  <p class="small muted">De 3D-weergave laat de hoofdbeweging zien. Greep en toestelinstelling lees je hierboven.</p>
  ${source && html`<p><a href="${source}" target="_blank" rel="noopener noreferrer">Uitvoeringsbron</a></p>`}`;

/**
 * Picking something other than the featured two leaves both their buttons unpressed. The figure
 * has to be in the stage before mount is called on it.
 */
function show(id: string): void {
  shown = id;
  for (const button of document.querySelectorAll<HTMLElement>('[data-demo]'))
    button.setAttribute('aria-pressed', String(button.dataset.demo === id));
  const stage = find('#demo-stage');
  fill(stage, PelaLibraryMotion.figure(id));
  // Taken from demos and not from the library, since demos puts its own target and steps on some
  // exercises.
  const { exercise } = demos.get(id)!;
  fill(find('#demo-information'), information(exercise));
  PelaLibraryMotion.mount(stage);
}

function found(): Markup {
  const query = search.trim().toLowerCase();
  const matches = PelaLibrary.all.filter((exercise) => {
    const { name, target, area } = exercise;
    const texts = [name, target, area];
    // The texts are searched as they stand and as TavoI18n.t returns them, joined into one
    // lower-case string. A blank query matches every text, so only the group still counts.
    const spoken = [...texts, ...texts.map(TavoI18n.t)].join(' ').toLowerCase();
    return (!group || exercise.group === group) && spoken.includes(query);
  });
  if (matches.length === 0) return html`<p>Geen oefening gevonden. Probeer een andere naam.</p>`;
  return html`<ul class="list">${matches.map(
    ({ id, name, target }) => html`<li>
      <button type="button" class="list-row" data-pick="${id}"${id === shown && html` aria-current="true"`}>
        <span class="list-text"><strong>${name}</strong><small>${target}</small></span>
        ${TavoIcons.icon('chevron-right', { size: 18 })}
      </button>
    </li>`,
  )}</ul>`;
}

const chips = (): Markup =>
  html`${[['', 'Alles'], ...Object.entries(PelaLibrary.groups)].map(
    ([key, label]) =>
      html`<button type="button" class="chip" data-group="${key}" aria-pressed="${String(key === group)}">${label}</button>`,
  )}`;

const picker = dialogOf({
  id: 'demo-picker',
  anyone: true,
  focus: 'input',
  draw(element) {
    fill(
      element,
      html`<div class="dialog-head">
          <div><p class="kicker">3D-BIBLIOTHEEK</p><h2 id="demo-picker-title">Kies een oefening</h2></div>
          ${closeButton()}
        </div>
        <div class="field"><label for="demo-search">Zoeken</label>
          <input type="search" id="demo-search" autocomplete="off" value="${search}" aria-label="Oefening zoeken" placeholder="Bijvoorbeeld squat of bankdrukken"></div>
        <div class="chips" role="group" aria-label="Spiergroep">${chips()}</div>
        <div id="demo-results" aria-live="polite">${found()}</div>`,
    );
  },
  // The listeners are on the dialog element itself, so they keep working when its contents are
  // filled anew.
  made(element) {
    element.addEventListener('input', ({ target }) => {
      search = (target as HTMLInputElement).value;
      // Only the results are redrawn, so the search field keeps its focus and cursor while
      // somebody types.
      fill(find('#demo-results'), found());
    });
    element.addEventListener('click', ({ target }) => {
      const chip = (target as Element).closest<HTMLElement>('[data-group]');
      const pick = (target as Element).closest<HTMLElement>('[data-pick]');
      if (chip) {
        group = chip.dataset.group!;
        // The chips are updated in place, which leaves the keyboard focus on the one that was
        // pressed.
        for (const other of element.querySelectorAll<HTMLElement>('[data-group]'))
          other.setAttribute('aria-pressed', String(other === chip));
        fill(find('#demo-results'), found());
      } else if (pick) {
        picker.close();
        show(pick.dataset.pick!);
      }
    });
  },
});

/** The phone app's back button: it closes what is open, or leaves for the application. */
Object.assign(window, {
  PelaNativeBack(): true {
    // With several dialogs open, one call closes one of them: the last in document order.
    const open = [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1);
    if (open) open.close();
    else location.assign('./');
    return true;
  },
});

await startKit();
find('#demo-count').textContent = `${count} oefeningen`;
fill(
  find('#demo-choice'),
  html`<div class="demo-featured">${featured.map(
    ([id, name, needs], index) =>
      html`<button type="button" class="card" data-demo="${id}" aria-pressed="false"><small>0${index + 1}</small><strong>${name}</strong><span>${needs}</span></button>`,
  )}</div>
  <button type="button" class="button is-wide" id="demo-all" translate="no"></button>`,
);
find('#demo-choice').addEventListener('click', ({ target }) => {
  const choice = (target as Element).closest<HTMLElement>('[data-demo]');
  if (choice) show(choice.dataset.demo!);
  else if ((target as Element).closest('#demo-all')) picker.open();
});
/**
 * The button is drawn empty, so this must run once after the drawing and again whenever the
 * language changes.
 */
const nameAll = (): void => {
  find('#demo-all').textContent = say(
    `Alle ${count} oefeningen bekijken`,
    `View all ${count} exercises`,
  );
};
nameAll();
window.addEventListener('tavomi-language', nameAll);
// Comes after the buttons are drawn, because show marks the pressed one among them. Later the text
// is redrawn for whatever shown holds by then, so a choice made in the meantime stays.
show(shown);
// The steps of the others come a moment later.
PelaLibrary.texts().then(
  () => fill(find('#demo-information'), information(demos.get(shown)!.exercise)),
  () => {},
);
