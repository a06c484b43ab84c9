/*
 * Runs a searchable exercise list inside a dialog that the caller has opened, with a second dialog
 * for one exercise. A single module-level `browser` holds filters and choices, and the event
 * handlers fetch it through `valid` before they act. `show` sets that state, connects the root and
 * draws it; later changes redraw as little as they can, from the results down to one button.
 * Chosen ids leave through the caller's `add`. A language change swaps the root for an empty copy
 * and runs `show` again with the old state.
 */
import { breakable } from '../../../kit/soft-breaks';
import './library.css';
import { closeButton, dialogOf } from '../../../kit/dialog';
import { TavoIcons } from '../../../kit/icons';
import { fill, html, type Markup } from '../../../kit/markup';
import { say, TavoI18n } from '../../../language';
import { TavoModules } from '../../../modules/registry';
import { type Exercise, PelaLibrary } from '..';
import { PelaLibraryMotion } from '../figures';
import { TavoExerciseImageFiles } from '../images.generated';
import { smallPicture } from '../presentation';
import { anatomy, map, mapLink, mapSymbols } from './body-map';
import { instructions } from './instructions';
import { find } from './search';

export interface Availability {
  ok: boolean;
  /** Dutch texts; empty when it is available. */
  reasons: readonly string[];
}

export interface ExerciseBrowserOptions {
  /** The open dialog that holds an element with the id `exercise-browser`. */
  container: HTMLDialogElement;
  /** Choose and add, or only look. */
  picker: boolean;
  /**
   * Stored as the owner on opening and compared later; another answer makes the browser invalid.
   */
  identity(): string | null | undefined;
  /** What the session that is being edited holds already. */
  items(): readonly { readonly id: string }[];
  /**
   * Asked again on drawing, choosing and adding, so the answer may change while the browser is
   * open.
   */
  availability(exercise: Exercise): Availability;
  error(message: string): void;
  /**
   * Gets the ids in the order of choosing, after a last check of them all. The browser does not
   * close itself afterwards.
   */
  add(ids: readonly string[]): void;
}

interface Browser {
  options: ExerciseBrowserOptions;
  owner: string | null | undefined;
  root: HTMLElement;
  search: string;
  /**
   * Empty for all groups, otherwise a key of `PelaLibrary.groups`.
   */
  group: string;
  /**
   * Empty for all levels, otherwise '1', '2' or '3': text, because it comes from a select element.
   */
  level: string;
  /** In the order in which they were chosen. */
  chosen: Set<string>;
}

/**
 * Holds for the session's own exercises and the new choices together. The message in `toggle`
 * spells the number out, so the two have to change together.
 */
const mostExercises = 18;
const { t } = TavoI18n;

let browser: Browser | undefined;
/**
 * The exercise in the detail dialog, or empty when there is none. The dialog's handlers are
 * attached apart from any exercise and find theirs through this id.
 */
let shownId = '';

/**
 * The labels are functions, so that they are worded in the language of the moment of drawing and
 * not of loading.
 */
const levels = {
  1: { bars: '▂', label: () => 'Beginner' },
  2: { bars: '▂▅', label: () => say('Medium', 'Intermediate') },
  3: { bars: '▂▅▇', label: () => say('Gevorderd', 'Advanced') },
};

/** The open browser, unless the account, the module or the dialog has changed under it. */
function valid(): Browser | undefined {
  if (!browser) return undefined;
  const { options, owner, root } = browser;
  // `contains` catches the case where the dialog is still open but its content, and with it this
  // root, has been replaced.
  const stands =
    options.identity() === owner &&
    TavoModules.active('training') &&
    options.container.open &&
    options.container.contains(root);
  // An invalid browser is only withheld here; `session` is what clears it.
  return stands ? browser : undefined;
}

const levelBadge = ({ level }: Exercise): Markup =>
  html`<span class="badge exercise-level" data-level="${level}"><span aria-hidden="true">${levels[level].bars}</span> ${levels[level].label()}</span>`;

/**
 * Without equipment the join gives an empty string, and the bodyweight text takes its place.
 */
const needs = ({ equipment }: Exercise): string =>
  equipment.map((key) => t(PelaLibrary.equipment[key])).join(' · ') ||
  say('Lichaamsgewicht', 'Bodyweight');

const inSession = (options: ExerciseBrowserOptions, id: string): boolean =>
  options.items().some((item) => item.id === id);

/**
 * The movement itself; the map of the muscles is a small mark on it. With large letters a card is as wide
 * as the screen, where the small picture would be blurred.
 */
const picture = ({ id }: Exercise): Markup | undefined => {
  const file = TavoExerciseImageFiles[id];
  // With a screen of 22rem, or 352 pixels, 90vw is about 317; at two device pixels each that asks
  // for some 634, more than the small file has. At 10rem, or 160 pixels, the same screen needs 320
  // and the small file will do.
  return file === undefined
    ? undefined
    : html`<img src="${smallPicture(file)}" srcset="${smallPicture(file)} 480w, ${file} 960w" sizes="(max-width: 22rem) 90vw, 10rem" alt="" width="480" height="320" loading="lazy" decoding="async">`;
};

/**
 * The tick stands for chosen as well as for already in the session, while `aria-pressed` follows
 * the choice alone. `ok` comes from the caller, who has already asked for the availability.
 */
function selectButton({ options, chosen }: Browser, { id, name }: Exercise, ok: boolean): Markup {
  const shown = t(name);
  const taken = inSession(options, id);
  const selected = chosen.has(id);
  return html`<button type="button" class="exercise-select" data-exercise-select="${id}" aria-pressed="${String(selected)}" aria-label="${selected ? say('Deselecteer', 'Deselect') : say('Selecteer', 'Select')} ${shown}"${(taken || !ok) && html` disabled`}>${selected || taken ? '✓' : '+'}</button>`;
}

function card(current: Browser, exercise: Exercise, { ok }: Availability): Markup {
  const { options, chosen } = current;
  const { id, name, target } = exercise;
  const shown = t(name);
  const taken = options.picker && inSession(options, id);
  const selected = chosen.has(id);
  // Being in the plan goes before being unavailable. Someone who only looks never sees the first
  // remark, because `taken` needs a picker.
  const remark = taken
    ? say('Al in je schema', 'Already in your plan')
    : !ok && say('Niet beschikbaar voor je profiel', 'Unavailable for your profile');
  // The select button stands beside the open button, as one button may not hold another. `toggle`
  // relies on the card being its direct parent.
  return html`<li class="exercise-card${!ok && ' is-unavailable'}${selected && ' is-selected'}">
    <button type="button" class="exercise-open" data-exercise-info="${id}" aria-label="${say('Bekijk', 'View')} ${shown}">
      <span class="exercise-look">${picture(exercise)}</span>
      <span class="exercise-text">
        <strong>${breakable(shown)}</strong>
        <span>${t(target)}</span>
        <small>${needs(exercise)}</small>
        <span class="exercise-marks">${levelBadge(exercise)}<span class="exercise-body">${mapLink(exercise)}</span></span>
        ${remark && html`<em>${remark}</em>`}
      </span>
    </button>${options.picker && selectButton(current, exercise, ok)}
  </li>`;
}

const nothingFound = (): Markup => html`<div class="empty">
    ${TavoIcons.tile('search', 'mint', { className: 'is-large', size: 28 })}
    <h3>${say('Geen oefeningen gevonden', 'No exercises found')}</h3>
    <p>${say('Probeer een andere zoekterm of pas je filters aan.', 'Try another search or adjust your filters.')}</p>
    <button type="button" class="button" data-exercises-reset>${say('Wis filters', 'Clear filters')}</button>
  </div>`;

function drawResults(current: Browser): void {
  const { root, options } = current;
  // The availability comes back with each result, so the count and the cards below use the same
  // answer.
  const found = find(current, options.availability);
  // Unavailable exercises stay in the list and in the total. With 12 found and 9 available the
  // line names both numbers; when they are equal, only the total.
  const available = found.filter(({ availability }) => availability.ok).length;
  fill(
    root.querySelector('#library-results')!,
    html`<p class="small muted" role="status">${found.length} ${found.length === 1 ? say('oefening', 'exercise') : say('oefeningen', 'exercises')}${available < found.length && ` · ${available} ${say('beschikbaar voor jou', 'available to you')}`}</p>${
      found.length > 0
        ? html`<ul class="exercise-cards">${found.map(({ exercise, availability }) => card(current, exercise, availability))}</ul>`
        : nothingFound()
    }`,
  );
  drawFooter(current);
}

function drawFooter({ root, chosen }: Browser): void {
  const footer = root.querySelector('.exercise-footer');
  // Only a picker has a footer.
  if (!footer) return;
  fill(
    footer,
    html`<span role="status">${chosen.size > 0 ? `${chosen.size} ${say('geselecteerd', 'selected')}` : say('Kies je oefeningen', 'Choose your exercises')}</span><button type="button" class="button is-primary" data-exercises-add${chosen.size === 0 && html` disabled`}>${say('Toevoegen', 'Add')} →</button>`,
  );
}

/** The search stays in sight while the list scrolls away under it. */
function showFirstResults({ root, options }: Browser): void {
  const box = (selector: string) => root.querySelector(selector)!.getBoundingClientRect();
  // How far the results have slid under the search field. With its bottom at 120 and their top at
  // -80 this gives 200, and scrolling back by 200 brings the top to 120.
  const covered = box('.exercise-search').bottom - box('#library-results').top;
  if (covered > 0) options.container.scrollTop -= covered;
}

const choice = (value: string, text: string, current: string): Markup =>
  html`<option value="${value}"${value === current && html` selected`}>${text}</option>`;

/**
 * Fills the whole root, search field included. Typing therefore goes through `drawResults`, which
 * leaves the field and its cursor alone.
 */
function draw(current: Browser): void {
  const { root, options, search, group, level } = current;
  fill(
    root,
    html`<p class="muted">${say('Zie welke spieren je traint. Bekijk de uitleg of kies oefeningen voor je schema.', 'See which muscles you train. View the instructions or choose exercises for your plan.')}</p>
    <div class="exercise-search">
      <label class="visually-hidden" for="exercise-search">${say('Oefeningen zoeken', 'Search exercises')}</label>
      ${TavoIcons.icon('search')}
      <input type="search" id="exercise-search" autocomplete="off" enterkeyhint="search" value="${search}" placeholder="${say('Zoek oefening, spier of materiaal…', 'Search exercise, muscle or equipment…')}">
    </div>
    <div class="fields">
      <div class="field"><label for="exercise-group">${say('Spiergroep', 'Muscle group')}</label><select id="exercise-group">${[
        choice('', say('Alle spiergroepen', 'All muscle groups'), group),
        ...Object.entries(PelaLibrary.groups).map(([key, text]) => choice(key, t(text), group)),
      ]}</select></div>
      <div class="field"><label for="exercise-level">${say('Niveau', 'Level')}</label><select id="exercise-level">${[
        choice('', say('Alle niveaus', 'All levels'), level),
        ...Object.entries(levels).map(([key, { label }]) => choice(key, label(), level)),
      ]}</select></div>
    </div>
    <p class="exercise-legend small"><i aria-hidden="true"></i>${say('Groen markeert de belangrijkste spiergroep.', 'Green marks the main muscle group.')}</p>
    ${mapSymbols(PelaLibrary.all)}
    <div id="library-results"></div>
    ${options.picker && html`<div class="exercise-footer"></div>`}`,
  );
  // Has to follow the fill, which makes the results element and the footer that this looks up.
  drawResults(current);
}

// --- Choosing ---------------------------------------------------------------

const count = ({ chosen, options }: Browser): number => chosen.size + options.items().length;

/**
 * Chooses an exercise or drops it, and tells whether that happened. On true the button in the list
 * has been replaced, so the caller has to restore the focus.
 */
function toggle(current: Browser, id: string): boolean {
  const { options, chosen } = current;
  const exercise = PelaLibrary.byId.get(id);
  if (!options.picker || !exercise || inSession(options, id)) return false;
  if (!options.availability(exercise).ok) return false;
  // `delete` tells whether the id was there, so this one call drops a choice or leads on to adding
  // it. The limit only matters for adding: with 12 in the session and 6 chosen the count is 18,
  // and a seventh is refused.
  if (!chosen.delete(id)) {
    if (count(current) >= mostExercises) {
      options.error(
        say('Maximaal 18 oefeningen per training.', 'A maximum of 18 exercises per workout.'),
      );
      return false;
    }
    chosen.add(id);
  }
  // Only this card: new ones out of sight have no height of their own yet, and the list would jump.
  const template = document.createElement('template');
  // `true` is right here, since unavailable exercises have returned above.
  fill(template, selectButton(current, exercise, true));
  // Looked up in the root, so that a choice made in the detail dialog also shows on the card
  // behind it. A card that is not in the list is passed over.
  const button = current.root.querySelector(`[data-exercise-select="${id}"]`);
  // Goes before the replacement, after which the old button has no parent any more.
  button?.parentElement?.classList.toggle('is-selected', chosen.has(id));
  button?.replaceWith(template.content);
  drawFooter(current);
  return true;
}

function add(current: Browser): void {
  const { options, chosen } = current;
  if (chosen.size === 0) return;
  // The session and the availability may have changed since the choices were made. One stale id
  // turns down the whole selection, so that never just a part of it is added.
  const stale = [...chosen].some((id) => {
    const exercise = PelaLibrary.byId.get(id);
    return !exercise || inSession(options, id) || !options.availability(exercise).ok;
  });
  // Exactly 18 may pass here, whereas `toggle` stops at 18 because it is about to add one more.
  if (stale || count(current) > mostExercises) {
    options.error(
      say(
        'Je selectie is niet meer beschikbaar. Kies je oefeningen opnieuw.',
        'Your selection is no longer available. Please choose your exercises again.',
      ),
    );
    return;
  }
  // A copy, so the receiver does not hold the set that the browser goes on using.
  options.add([...chosen]);
}

// --- One exercise -----------------------------------------------------------

function pickButton({ options, chosen }: Browser, exercise: Exercise): Markup {
  const taken = inSession(options, exercise.id);
  const selected = chosen.has(exercise.id);
  const text = taken
    ? say('Al in schema', 'Already in plan')
    : selected
      ? say('✓ Geselecteerd', '✓ Selected')
      : say('+ Selecteer oefening', '+ Select exercise');
  return html`<button type="button" class="button is-primary" data-exercise-select="${exercise.id}" aria-pressed="${String(selected)}"${(taken || !options.availability(exercise).ok) && html` disabled`}>${text}</button>`;
}

function detailOf(current: Browser, exercise: Exercise): Markup {
  const { ok, reasons } = current.options.availability(exercise);
  const photo = TavoExerciseImageFiles[exercise.id];
  // The figure speaks Dutch and is translated with the page; everything else speaks for itself.
  return html`<div class="dialog-head" translate="no">
      <span class="kicker">${t(exercise.area)}</span>
      ${closeButton()}
    </div>
    <div class="stack" translate="no">
      ${photo && html`<img class="exercise-photo" src="${photo}" alt="" width="960" height="640" decoding="async">`}
      <div class="stack is-tight">
        <h2 id="library-detail-title">${t(exercise.name)}</h2>
        <p class="muted">${t(exercise.target)}</p>
        <p>${levelBadge(exercise)}</p>
        <p class="small muted">${say('Het niveau gaat over techniek, balans en coördinatie. Het gewicht bepaalt mede hoe zwaar de oefening voelt.', 'The level describes technique, balance and coordination. The weight also affects how challenging the exercise feels.')}</p>
      </div>
      ${!ok && html`<p class="notice is-warning"><span><strong>${say('Niet beschikbaar', 'Unavailable')}:</strong> ${reasons.map(t).join(' · ')}</span></p>`}
      <p><strong>${say('Materiaal', 'Equipment')}</strong><br>${needs(exercise)}</p>
    </div>
    <div class="exercise-motion-slot">${PelaLibraryMotion.figure(exercise.id)}</div>
    <div class="stack" translate="no">
      <h3>${say('Zo voer je hem uit', 'How to do it')}</h3>
      ${instructions(exercise.id)}
    </div>
    <p class="small muted" translate="no">${t(exercise.load)}</p>
    ${current.options.picker && html`<div class="dialog-foot" translate="no">${pickButton(current, exercise)}</div>`}`;
}

/** It lives and ends with its browser, which knows whose it is. */
const detail = dialogOf({
  id: 'library-exercise-detail',
  title: 'library-detail-title',
  className: 'exercise-detail',
  anyone: true,
  focus: '[data-dialog-leave]',
  // Finds the card at the moment of returning, because a redraw may have replaced the one that was
  // clicked.
  returnTo: () =>
    valid()?.root.querySelector<HTMLElement>(`[data-exercise-info="${shownId}"]`) ?? null,
  made(element) {
    // The listener sits on the dialog itself and so outlives its content, which is filled anew for
    // each exercise.
    element.addEventListener('click', ({ target }) => {
      const exercise = PelaLibrary.byId.get(shownId);
      const current = valid();
      if (!current || !exercise) return;
      // `toggle` has already updated the card and the footer in the list, which leaves only the
      // button here. Replacing it loses the focus, so that is given to the new one.
      if ((target as Element).closest('[data-exercise-select]') && toggle(current, shownId)) {
        fill(element.querySelector('.dialog-foot')!, pickButton(current, exercise));
        element.querySelector<HTMLElement>('[data-exercise-select]')?.focus();
      }
    });
    // Captured because image errors do not bubble. A photo that fails to load disappears instead
    // of leaving an empty frame.
    element.addEventListener('error', ({ target }) => (target as Element).remove(), true);
  },
  closed() {
    // Without this `speakAnew` would reopen an exercise that has been closed.
    shownId = '';
    detail.element.replaceChildren();
    // Lets go of the figure that was there.
    PelaLibraryMotion.mount(detail.element);
  },
});

function showDetail(current: Browser, id: string): void {
  const exercise = PelaLibrary.byId.get(id);
  if (!exercise) return;
  shownId = id;
  fill(detail.element, detailOf(current, exercise));
  detail.open();
  // Comes last, when the markup of the figure is in the dialog.
  PelaLibraryMotion.mount(detail.element);
}

// --- Opening and closing ----------------------------------------------------

function connect(root: HTMLElement): void {
  // These listeners stay on the root while `draw` replaces what is inside it, so `connect` may run
  // only once for each root element.
  root.addEventListener('input', ({ target }) => {
    const current = valid();
    if (!current || !(target instanceof HTMLInputElement)) return;
    current.search = target.value;
    drawResults(current);
    // Measures positions, so the new results have to be in place first.
    showFirstResults(current);
  });
  root.addEventListener('change', ({ target }) => {
    const current = valid();
    if (!current || !(target instanceof HTMLSelectElement)) return;
    // The root holds two select elements, so what is not the group is the level. A third would
    // need a case of its own.
    if (target.id === 'exercise-group') current.group = target.value;
    else current.level = target.value;
    drawResults(current);
  });
  root.addEventListener('click', ({ target }) => {
    const current = valid();
    if (!current || !(target instanceof Element)) return;
    // `closest` lets a click on the picture or the text inside a button count for that button.
    const info = target.closest('[data-exercise-info]')?.getAttribute('data-exercise-info');
    const pick = target.closest('[data-exercise-select]')?.getAttribute('data-exercise-select');
    if (info) showDetail(current, info);
    else if (pick && toggle(current, pick)) {
      root
        .querySelector<HTMLElement>(`[data-exercise-select="${pick}"]`)
        ?.focus({ preventScroll: true });
    } else if (target.closest('[data-exercises-reset]')) {
      // The choices are kept; only the filters go. A full `draw` follows because the fields
      // themselves have to show the empty values.
      Object.assign(current, { search: '', group: '', level: '' });
      draw(current);
      root.querySelector<HTMLElement>('#exercise-search')?.focus();
    } else if (target.closest('[data-exercises-add]')) add(current);
  });
}

function close(): void {
  // Unset first, so that whatever the closing detail asks of `valid` finds no browser.
  browser = undefined;
  detail.close();
}

function show(options: ExerciseBrowserOptions, state: Partial<Browser> = {}): void {
  const root = options.container.querySelector<HTMLElement>('#exercise-browser');
  // Without its element in the container nothing is shown and no state is set.
  if (!root) return;
  root.translate = false;
  root.classList.add('exercise-browser');
  // The order matters: `state` replaces the defaults, and `root` comes last so that an old root
  // inside `state` cannot win. After a language change the original owner is carried along too,
  // and not asked for again.
  browser = {
    options,
    owner: options.identity(),
    search: '',
    group: '',
    level: '',
    chosen: new Set(),
    ...state,
    root,
  };
  connect(root);
  draw(browser);
}

/** The same place, filters, choices and open exercise, in the new language. */
function speakAnew(): void {
  const current = valid();
  if (!current) return;
  const id = shownId;
  // A shallow copy keeps the id and the attributes but has no children or listeners, so `show` can
  // connect it without doubling the handlers. It must be in place before `show`, which looks it up
  // by id.
  const fresh = current.root.cloneNode(false) as HTMLElement;
  current.root.replaceWith(fresh);
  show(current.options, current);
  // `show` has made a new state, so the detail is drawn from that and not from `current`.
  if (id && browser) showDetail(browser, id);
}

export const TavoExerciseCards = {
  open(options: ExerciseBrowserOptions): void {
    // Ends an earlier browser together with its detail dialog.
    close();
    show(options);
  },
  close,
  /** Called on every redraw of the application: drops a browser that has lost its ground. */
  session(): void {
    if (browser && !valid()) close();
  },
  map,
  anatomy,
  start(): void {
    // Stays for the life of the page; without a valid browser `speakAnew` does nothing.
    window.addEventListener('tavomi-language', speakAnew);
  },
};
