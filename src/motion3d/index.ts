import './figure.css';
import { isLaidOut } from '../kit/dom';
import { later } from '../kit/later';
import { fill, html, type Markup } from '../kit/markup';
import { app } from '../modules/app';
import { TavoBodyCore } from '../progress/body/body-core';
import { demos } from './demos';
import { isPublic, report } from './report';
import type { Viewer } from './viewer';

/** The drawn figure, for where there is no 3D. */
interface FlatFigures {
  figure(id: string, name: string): Markup;
  mount(container: ParentNode): void;
}

const viewer = later(async () => (await import('./viewer')).TavoMotion3DViewer);

let flat: FlatFigures | undefined;
/** Until a browser has shown that it can't. */
let has3D = typeof WebGL2RenderingContext !== 'undefined';

/** The figure that shows a person, or is about to: a phone can't draw two. */
const live = new Map<HTMLElement, Viewer | 'loading'>();
/** Every figure on the page, and whether it is in sight. */
const watched = new Map<HTMLElement, boolean>();
let sight: IntersectionObserver | undefined;
let page: MutationObserver | undefined;

const supports = (id: string): boolean => has3D && demos.has(id);

const waiting = (target: string): Markup => html`<div class="m3-stage m3-waiting">
    <span aria-hidden="true">3D</span>
    <p>Bekijk de beweging van alle kanten.</p>
    <button type="button" class="button is-primary" data-m3-load>3D-demonstratie laden</button>
  </div>
  <figcaption class="small muted">3D-demonstratie · ${target}</figcaption>`;

/** The place of a 3D figure; the person comes when somebody can see it. */
function figure(id: string): Markup {
  const exercise = demos.get(id)?.exercise;
  if (!exercise) return html``;
  return html`<figure class="motion3d" data-motion3d="${id}" aria-label="3D-demonstratie: ${exercise.name}">${waiting(exercise.target)}</figure>`;
}

const isVisible = (element: HTMLElement): boolean => !document.hidden && isLaidOut(element);

function release(element: HTMLElement): void {
  const shown = live.get(element);
  live.delete(element);
  if (shown && shown !== 'loading') shown.dispose();
  if (element.isConnected)
    fill(element, waiting(demos.get(element.dataset.motion3d!)!.exercise.target));
}

/** Shows the first figure that somebody looks at, unless another one is looked at already. */
function showNext(): void {
  const seen = [...watched].flatMap(([element, inSight]) =>
    inSight && isVisible(element) ? [element] : [],
  );
  const next = seen.find((element) => !element.dataset.m3Error);
  if (next && !seen.some((element) => live.has(element))) void load(next);
}

/** The person who shows exercises is built like the one who looks. */
function bodyOf(): 'female' | 'male' {
  const own = !isPublic() && TavoBodyCore.model(app.logbook());
  return own === 'female' ? 'female' : 'male';
}

async function load(element: HTMLElement): Promise<void> {
  if (live.has(element)) return;
  live.set(element, 'loading');
  for (const other of [...live.keys()]) if (other !== element) release(other);
  const id = element.dataset.motion3d!;
  const { dataset } = element;
  const button = element.querySelector<HTMLButtonElement>('[data-m3-load]');
  if (button) {
    button.disabled = true;
    button.textContent = '3D laden…';
  }
  try {
    const { create } = await viewer.load();
    if (!element.isConnected) live.delete(element);
    if (live.get(element) !== 'loading') return;
    for (const name of ['m3Error', 'm3Context', 'm3Ready']) delete dataset[name];
    dataset.m3Body ??= bodyOf();
    live.set(element, create(element, id, demos.get(id)!));
  } catch (error) {
    live.delete(element);
    // The next figures are drawn at once.
    if (/WebGL/.test(String(error))) has3D = false;
    report('create', error, { exercise: id, lite: String(dataset.m3Lite === 'true') });
    if (element.isConnected) showFailure(element, id);
  }
}

/** What was drawn for the eye stays: only the person is missing. */
function showFailure(element: HTMLElement, id: string): void {
  element.dataset.m3Error = 'true';
  fill(
    element,
    html`${flat?.figure(id, demos.get(id)!.exercise.name)}
      <div class="notice">
        <span>3D kan hier niet worden geopend. Gebruik de uitvoeringsstappen of probeer het opnieuw.</span>
        <button type="button" class="button is-small" data-m3-load>Probeer lichtere 3D</button>
      </div>`,
  );
  flat?.mount(element);
}

/** Frees what has left the page. */
function collect(): void {
  for (const element of watched.keys()) {
    if (element.isConnected) continue;
    watched.delete(element);
    sight?.unobserve(element);
  }
  for (const element of [...live.keys()]) if (!element.isConnected) release(element);
}

function retryLighter({ target }: Event): void {
  const element = target instanceof Element && target.closest<HTMLElement>('[data-motion3d]');
  if (!element) return;
  release(element);
  element.dataset.m3Lite = 'true';
  void load(element);
}

/** Brings the 3D figures in a part of the page to life, each when it is first seen. */
function mount(container: ParentNode = document): void {
  collect();
  sight ??= new IntersectionObserver(
    (entries) => {
      for (const { isIntersecting, target } of entries)
        watched.set(target as HTMLElement, isIntersecting);
      showNext();
    },
    { rootMargin: '40px' },
  );
  if (!page) {
    page = new MutationObserver(collect);
    page.observe(document.body, { childList: true, subtree: true });
    document.addEventListener('tavomi-m3-retry', retryLighter);
  }
  const fresh = container.querySelectorAll<HTMLElement>('[data-motion3d]:not([data-m3-mounted])');
  for (const element of fresh) {
    element.dataset.m3Mounted = 'true';
    element.addEventListener('click', ({ target }) => {
      if (!(target as Element).closest('[data-m3-load]')) return;
      if (element.dataset.m3Error) element.dataset.m3Lite = 'true';
      void load(element);
    });
    watched.set(element, false);
    sight.observe(element);
  }
}

function dispose(): void {
  for (const element of [...live.keys()]) release(element);
  watched.clear();
  sight?.disconnect();
  page?.disconnect();
  document.removeEventListener('tavomi-m3-retry', retryLighter);
  sight = page = undefined;
}

/** Every exercise shown by a person in 3D. */
export const TavoMotion3D = {
  /** Told by the drawn figures, which stand in where there is no 3D; a workout knows more of them. */
  fallBackOn(figures: FlatFigures): void {
    flat = figures;
  },
  supports,
  figure,
  mount,
  dispose,
};
