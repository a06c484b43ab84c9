/*
 * Shows the modules somebody has switched on, first as one list and then, on request, page by
 * page. The module-level step decides which of the two is drawn: -1 stands for the overview and 0
 * or higher for a page. A click is matched against a table of selectors, whose handlers change
 * step and open the dialog again, or finish the tour. The draw function works out the list of
 * modules anew and picks the markup from step. The two markup functions take the list as an
 * argument, so they can also be used apart from the dialog.
 */
import './tour.css';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import { app } from '../../modules/app';
import { type FeatureModule, type ModuleId, TavoModules } from '../../modules/registry';
import { emptyAgenda, tourCopy } from './copy';

const nameOf = ({ nl, en }: FeatureModule): string => say(nl, en);

const picture = (id: ModuleId, size: number): Markup =>
  html`<img src="/icons/features/${id}.svg" alt="" width="${size}" height="${size}">`;

/**
 * Lists each module with only its first feature; the full text is kept for the pages behind the
 * second button.
 */
function overview(pages: readonly FeatureModule[]): Markup {
  return html`
    <header class="dialog-head"><strong>Tavomi.</strong>${closeButton()}</header>
    <div class="dialog-body">
      <div>
        <p class="kicker">${say('JOUW TAVOMI', 'YOUR TAVOMI')}</p>
        <h2 id="app-intro-title" tabindex="-1">${say('Alles staat voor je klaar.', 'Everything is ready for you.')}</h2>
        <p class="muted">${say('Dit zijn de onderdelen die jij hebt gekozen. Begin waar je zin in hebt.', 'These are the features you chose. Start wherever you like.')}</p>
      </div>
      <ul class="list">${pages.map(
        (module) => html`
        <li class="list-row">${picture(module.id, 48)}
          <span class="list-text"><strong>${nameOf(module)}</strong><small>${say(...tourCopy[module.id].features[0])}</small></span></li>`,
      )}</ul>
      <p class="small muted">${say('Later iets veranderen? Dat kan via Instellingen → Mijn Tavomi.', 'Want to change something later? Go to Settings → My Tavomi.')}</p>
    </div>
    <footer class="dialog-foot is-stacked">
      <button type="button" class="button is-primary" data-intro-finish>${say('Aan de slag', 'Get started')} →</button>
      <button type="button" class="button is-plain" data-intro-details>${say('Bekijk de rondleiding', 'Explore the tour')}</button>
    </footer>`;
}

/** What only this module's small card shows. */
function detail(id: ModuleId): Markup {
  // Odd positions count as planned, so indexes 1, 3 and 5 get a tick and the other four days a
  // dot. Both strings must keep seven letters starting on Monday, or the ticks move to other days.
  if (id === 'agenda')
    return html`<div class="tour-week">${[...say('MDWDVZZ', 'MTWTFSS')].map(
      (letter, index) =>
        html`<span class="${index % 2 === 1 && 'is-planned'}">${letter}<b>${index % 2 === 1 ? '✓' : '·'}</b></span>`,
    )}</div>`;
  // A fixed drawing, not somebody's own measurements. SVG counts y downwards, so going from 46 to
  // 10 makes the line rise, and the circle sits on its last point.
  if (id === 'progress')
    return html`<svg class="tour-line" viewBox="0 0 140 56"><path class="is-grid" d="M0 10H140M0 28H140M0 46H140"/><path d="M4 46 34 38 62 41 94 22 130 10"/><circle cx="130" cy="10" r="5"/></svg>`;
  // Recipes, training and diary share these bars, as would a new module without a branch of its
  // own.
  return html`<div class="tour-bars"><i></i><i></i><i></i></div>`;
}

function illustration(id: ModuleId): Markup {
  // Read straight from tourCopy, so the picture of an agenda page stays the same when the page
  // text is replaced by emptyAgenda.
  const { card, chips } = tourCopy[id];
  return html`
    <div class="tour-picture" aria-hidden="true">
      ${picture(id, 100)}
      <div class="tour-card"><strong>${say(...card)}</strong>${detail(id)}
        <p>${chips.map((chip) => html`<span>${say(...chip)}</span>`)}</p></div>
      <span class="tour-spark">✦</span>
    </div>`;
}

/**
 * Keeps the page counter equally wide: 3 becomes 03, while 12 stays 12.
 */
const two = (number: number): string => String(number).padStart(2, '0');

function page(module: FeatureModule, pages: readonly FeatureModule[], index: number): Markup {
  const isOn = (id: ModuleId) => pages.some((other) => other.id === id);
  // True only for the agenda page when both modules that supply something to plan are off, for
  // example with just agenda and diary on.
  const bare = module.id === 'agenda' && !isOn('training') && !isOn('recipes');
  // The later spread wins, so a bare agenda takes body and features from emptyAgenda and keeps its
  // usual tag and title. Spreading false adds nothing, which leaves the other pages untouched.
  const { tag, title, body, features } = {
    ...tourCopy[module.id],
    ...(bare && emptyAgenda),
  };
  // With one module on, index 0 is also the last page: it then shows the finish button and no back
  // button.
  const last = index === pages.length - 1;
  return html`
    <header class="dialog-head">
      <p class="kicker">${say('ONTDEK TAVOMI', 'EXPLORE TAVOMI')} <span class="numbers">${two(index + 1)} / ${two(pages.length)}</span></p>
      <button type="button" class="icon-button" data-intro-finish aria-label="${say('Rondleiding sluiten', 'Close tour')}">${TavoIcons.icon('close')}</button>
    </header>
    <div class="dialog-body">
      ${illustration(module.id)}
      <div>
        <p class="kicker">${say(...tag)}</p>
        <h2 id="app-intro-title" tabindex="-1">${say(...title)}</h2>
        <p>${say(...body)}</p>
      </div>
      <ul class="tour-features">${features.map((line) => html`<li>${TavoIcons.icon('check', { size: 18, stroke: 2.4 })}${say(...line)}</li>`)}</ul>
      <p class="small muted">${
        last
          ? say(
              'Later aanpassen? Ga naar Instellingen → Mijn Tavomi. Je gegevens blijven bewaard.',
              'Change your choices later in Settings → My Tavomi. Your data stays saved.',
            )
          : say(
              'Jij kiest wat je gebruikt. Later aanpassen kan altijd.',
              'You choose what you use. You can change it anytime.',
            )
      }</p>
    </div>
    <footer class="dialog-foot tour-foot">
      <ol class="tour-dots" aria-label="${say('Jouw onderdelen', 'Your features')}">${pages.map(
        (one, place) =>
          html`<li aria-label="${nameOf(one)}" ${place === index && html`aria-current="step"`}></li>`,
      )}</ol>
      ${index > 0 && html`<button type="button" class="button is-plain" data-intro-back>${say('Terug', 'Back')}</button>`}
      ${
        last
          ? html`<button type="button" class="button is-primary" data-intro-finish>${say('Aan de slag', 'Get started')} →</button>`
          : html`<button type="button" class="button is-primary" data-intro-next>${say('Verder', 'Next')} →</button>`
      }
    </footer>`;
}

/** What the modules that are on do for somebody: in one overview, and page by page. */
export const TavoTour = { overview, page };

const OVERVIEW = -1;
/**
 * Outlives a closed dialog, which is why showTour resets it.
 */
let step = OVERVIEW;

/**
 * Serves both as the dialog's leave handler and as the action of the finish buttons, so the tour
 * counts as seen however far somebody got.
 */
function finish(): void {
  app.markSeen('tour');
  dialog.close();
  app.remind();
}

/**
 * The step is set before the dialog opens, because draw reads it to choose the page.
 */
function goTo(next: number): void {
  step = next;
  dialog.open();
}

/**
 * Back stops at page 0 and so doesn't lead to the overview. Next has no upper limit here, since
 * draw brings a step that is too high back to the last page.
 */
const presses: Readonly<Record<string, () => void>> = {
  '[data-intro-details]': () => goTo(0),
  '[data-intro-next]': () => goTo(step + 1),
  '[data-intro-back]': () => goTo(Math.max(0, step - 1)),
  '[data-intro-finish]': finish,
};

const dialog = dialogOf({
  id: 'app-intro',
  translate: false,
  leave: finish,
  draw(element) {
    const pages = TavoModules.catalogue.filter(({ id }) => TavoModules.enabled(app.logbook(), id));
    // Modules can be switched off between two draws, so step 4 with three pages left becomes 2.
    // Writing it back makes next and back count from the page that is really shown. With no
    // modules on, it becomes -1.
    step = Math.min(step, pages.length - 1);
    // Index -1 gives undefined, and that is what selects the overview below.
    const module = pages[step];
    redraw(element, module ? page(module, pages, step) : overview(pages));
  },
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      // Looking upwards with closest makes a click on the icon inside a button count as a press on
      // that button. The first matching selector wins.
      const pressed = Object.entries(presses).find(([selector]) =>
        (target as Element).closest(selector),
      );
      pressed?.[1]();
    }),
});

/**
 * Starts at the overview each time, also after a tour that was left halfway.
 */
export function showTour(): void {
  step = OVERVIEW;
  dialog.open();
}
