import { later } from '../../kit/later';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import { showChart } from '../charts/preferences';

const part = later(() => import('./dashboard'));

// The charts stand at the foot of Home. Home itself never waits for them: they are worked out once
// somebody comes near, and after that behind the frame that answers a tap.

const host = (): HTMLElement | null => document.getElementById('home-charts');
let watched: HTMLElement | undefined;
let isNear = false;
let isAsked = false;

function draw(): void {
  const place = host();
  if (!place || !isNear || !part.part || app.view() !== 'home' || !app.user()) return;
  redraw(place, part.part.PelaProgressUI.dashboard(app.logbook()));
}

function drawSoon(): void {
  if (isAsked) return;
  isAsked = true;
  requestAnimationFrame(() =>
    setTimeout(() => {
      isAsked = false;
      draw();
    }),
  );
}

let observer: IntersectionObserver | undefined;

function watch(): void {
  const place = host();
  if (place === watched) {
    if (isNear) drawSoon();
    return;
  }
  observer ??= new IntersectionObserver(
    (entries) => {
      isNear = entries.at(-1)!.isIntersecting;
      // Without a connection Home does without them until somebody comes by again.
      if (isNear) part.load().then(drawSoon, () => {});
    },
    { rootMargin: '500px 0px' },
  );
  observer.disconnect();
  isNear = false;
  watched = place ?? undefined;
  if (place) observer.observe(place);
}

/** A small picture of every chart, on Home. */
export const feature = {
  home: {
    charts: () =>
      TavoModules.enabled(app.logbook(), 'progress') &&
      app.shows('progress') &&
      html`<section id="home-charts"></section>`,
  },
  afterRedraw: (view) => {
    if (view === 'home') watch();
  },
  presses: {
    'data-chart-hide'(id) {
      showChart(id, false);
      draw();
    },
  },
  changes: {
    'data-weekly-range': within(part, ({ choosePeriod }, _, field) => {
      choosePeriod((field as HTMLSelectElement).value);
      draw();
    }),
  },
} as const satisfies Feature;
