/*
 * Shows the dialog in which an account chooses its modules, and hands the choice on to be stored.
 * Opening it fills the list of ticks; each change of a checkbox rebuilds that list from the page,
 * and update brings boxes, route, notices and save button in line with it. Only saving passes the
 * ticks on, so cancelling drops them. A forced choice uses the same dialog without a way to
 * cancel, and checkChooser closes it when the stored choice has changed meanwhile.
 */
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { dialogOf } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { hooks } from './hooks';
import { type FeatureModule, type ModuleId, TavoModules } from './registry';

/** What was on when the chooser was opened. */
let before = '';
/** A new account has to choose before anything else. */
let required = false;
/**
 * The list that counts while the dialog is open. The markup carries no ticks, so after a redraw
 * they are put back from here.
 */
let ticked: ModuleId[] = [];

/**
 * A module with an intent goes into the main group and is titled by that intent; the others go
 * under the extras with their plain name.
 */
const main = TavoModules.catalogue.filter(({ intent }) => intent);
const extra = TavoModules.catalogue.filter(({ intent }) => !intent);

/**
 * Expects an image named after the module id, so a new module needs its own file there.
 */
export const featureIcon = (id: ModuleId, size: number): Markup =>
  html`<img src="/icons/features/${id}.svg" alt="" width="${size}" height="${size}">`;

function option({ id, nl, en, intent, description }: FeatureModule): Markup {
  const title = intent ? say(...intent) : say(nl, en);
  return html`
    <label class="choice module-option">
      <input type="checkbox" name="module" value="${id}" aria-label="${title}" aria-describedby="module-${id}">
      ${featureIcon(id, 64)}
      <span><strong>${title}</strong><small id="module-${id}">${say(...description)}</small></span>
    </label>`;
}

/** The way ahead, with a place for every part: what is chosen lights up. */
const places = [
  [44, 44],
  [122, 30],
  [200, 38],
  [278, 24],
  [356, 14],
] as const;

/**
 * Ids and places are matched by index. There are five places, so a sixth module needs a sixth one:
 * taking x and y from undefined would throw.
 */
const route = (): Markup => html`
  <svg class="module-route" viewBox="0 0 400 62" aria-hidden="true">
    <path d="M-10 50C18 50 26 46 44 44S94 29 122 30s50 9 78 8 50-13 78-14 50-5 78-10 34-12 54-16"/>
    ${TavoModules.ids.map((id, index) => {
      const [x, y] = places[index]!;
      return html`<circle data-place="${id}" cx="${x}" cy="${y}" r="7"/>`;
    })}
  </svg>`;

const content = (): Markup => html`
  <header class="module-hero">
    <p class="kicker">${say('GEZOND LEVEN, OP JOUW MANIER', 'HEALTHY LIVING, YOUR WAY')}</p>
    <h2 id="module-title" tabindex="-1">${
      required
        ? say('Wat wil je met Tavomi doen?', 'What would you like to do with Tavomi?')
        : say('Mijn Tavomi', 'My Tavomi')
    }</h2>
    <p>${say('Gezonder eten, fitter worden of allebei. Kies wat jou helpt in je dagelijkse routine.', 'Eat healthier, build your fitness or both. Choose what helps your daily routine.')}</p>
    ${route()}
  </header>
  <div class="module-choices stack is-loose">
    <section class="stack" role="group" aria-labelledby="module-main">
      <h3 id="module-main">${say('Waar wil je mee aan de slag?', 'What would you like to focus on?')}</h3>
      <div class="module-options is-main">${main.map(option)}</div>
    </section>
    <section class="stack" role="group" aria-labelledby="module-extra">
      <div>
        <h3 id="module-extra">${say('Extra overzicht', 'Extra overview')}</h3>
        <p class="muted">${say('Handig als je ook wilt plannen of je ontwikkeling wilt volgen.', 'Useful if you also want to plan ahead or follow your progress.')}</p>
      </div>
      <div class="module-options">${extra.map(option)}</div>
    </section>
    ${
      hooks().read().trainingPause?.active &&
      html`<p class="notice">${TavoIcons.icon('pause')}<span>${say('Je trainingspauze blijft actief. Hervatten kan bij Instellingen → Jouw situatie.', 'Your training pause stays active. Resume in Settings → Your situation.')}</span></p>`
    }
    <p class="small muted">${say('Later aanpassen kan altijd. Uitzetten wist je registraties, favorieten en schema’s niet.', 'You can change this anytime. Turning a feature off keeps your entries, favourites and plans.')}</p>
  </div>
  <footer class="dialog-foot module-foot">
    <p class="small" data-module-pause role="status" hidden>${say('Je lopende training wordt gepauzeerd en als concept bewaard. Je kunt verdergaan als je Trainen weer aanzet.', 'Your current workout will be paused and saved as a draft. You can resume when you enable Training again.')}</p>
    <p class="small" data-module-none>${say('Kies minimaal één onderdeel om verder te gaan.', 'Choose at least one feature to continue.')}</p>
    ${!required && html`<button type="button" class="button" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>`}
    <button type="button" class="button is-primary" data-module-save>${required ? say('Verder', 'Continue') : say('Wijzigingen opslaan', 'Save changes')}</button>
  </footer>`;

/**
 * Only for selectors that content draws, and only once it has been drawn: the result is not
 * checked for null.
 */
const part = (selector: string): HTMLElement =>
  dialog.element.querySelector<HTMLElement>(selector)!;

/** Brings everything that depends on the ticks in line with them. */
function update(): void {
  const none = ticked.length === 0;
  for (const box of dialog.element.querySelectorAll<HTMLInputElement>('[name=module]'))
    box.checked = ticked.includes(box.value as ModuleId);
  for (const place of dialog.element.querySelectorAll<SVGElement>('[data-place]'))
    place.classList.toggle('is-on', ticked.includes(place.dataset.place as ModuleId));
  part('[data-module-save]').toggleAttribute('disabled', none);
  part('[data-module-none]').hidden = !none;
  // The notice shows only when training is on in the logbook, is no longer ticked, and a workout
  // is running. Without a running workout, unticking it shows nothing.
  part('[data-module-pause]').hidden =
    !TavoModules.enabled(hooks().read(), 'training') ||
    ticked.includes('training') ||
    !hooks().trainingActive();
}

function save(): void {
  const { read, navigate, after } = hooks();
  // Guards the rule of at least one module here too, besides the disabled button; the dialog then
  // stays open.
  if (ticked.length === 0) return;
  hooks().save(TavoModules.preferences(ticked));
  TavoMetrics.track('module_set', { modules: [...ticked] });
  dialog.close();
  // The logbook is read again after saving, so that the home screen follows from the new choice
  // and not from the old one.
  navigate(TavoModules.home(read()));
  document.getElementById('page-title')?.focus({ preventScroll: true });
  after();
}

const dialog = dialogOf({
  id: 'module-dialog',
  title: 'module-title',
  translate: false,
  // While a choice is required, leaving does nothing; the dialog then closes through save or
  // checkChooser.
  leave() {
    if (!required) dialog.close();
  },
  // The order matters: new markup has no ticks and shows the notices in their starting state,
  // which update then corrects.
  draw(element) {
    element.classList.toggle('is-full', required);
    redraw(element, content());
    update();
  },
  // The listeners sit on the dialog element and not on the boxes, so they keep working when the
  // content is redrawn.
  made(element) {
    element.addEventListener('change', () => {
      const boxes = element.querySelectorAll<HTMLInputElement>('[name=module]:checked');
      // The order is that of the boxes on the page, not that in which they were ticked.
      ticked = [...boxes].map(({ value }) => value as ModuleId);
      update();
    });
    element.addEventListener('click', ({ target }) => {
      if (target instanceof Element && target.closest('[data-module-save]')) save();
    });
  },
});

/**
 * Puts status and selection into one text, so that two moments can be compared with a plain
 * equality. Status pending with training selected gives "pending,training"; a change of status
 * alone also counts as a difference.
 */
function chosen(): string {
  const logbook = hooks().read();
  return [logbook.modulePreferences?.status, ...TavoModules.selected(logbook)].join();
}

/** Lets the signed-in account choose its modules; `forced` leaves no way around it. */
export function openChooser(forced = false): void {
  // All three are set before the dialog opens, because drawing reads them. A forced choice starts
  // without ticks, and so with the save button disabled.
  before = chosen();
  required = forced;
  ticked = forced ? [] : TavoModules.selected(hooks().read());
  dialog.open();
}

export const isChoosing = (): boolean => dialog.isOpen;

/** Closes a chooser after another device chose; a first choice still has to be made. */
export function checkChooser(): void {
  if (!dialog.isOpen || chosen() === before) return;
  // An optional chooser closes at any difference, and unsaved ticks are lost. A required one stays
  // while the status is still pending, even if the selection changed.
  if (!required || hooks().read().modulePreferences?.status !== 'pending') dialog.close();
}
