/*
 * Builds a fixed set of inline SVG line icons as markup, once, when the module loads. They are
 * hidden from assistive technology, so a button that shows only an icon needs a label of its own.
 */
import { html, type Markup, raw } from '../markup';

/**
 * The stroke takes `currentColor`, so an icon follows the text colour around it.
 */
const symbol = (path: string): Markup =>
  html`<svg viewBox="0 0 24 24" width="20" height="20" fill="none" stroke="currentColor" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${raw(path)}"/></svg>`;

export const symbols = {
  cross: symbol('M6.5 6.5l11 11M17.5 6.5l-11 11'),
  check: symbol('M5 12.5l4.5 4.5L19 7.5'),
  calendar: symbol(
    'M6.5 5.5h11A2.5 2.5 0 0 1 20 8v9.5a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 17.5V8a2.5 2.5 0 0 1 2.5-2.5ZM4 10h16M8.5 3.5v4M15.5 3.5v4',
  ),
  clock: symbol('M20.5 12a8.5 8.5 0 1 1-17 0 8.5 8.5 0 0 1 17 0ZM12 7v5l3.3 2'),
  down: symbol('M6 9.5l6 6 6-6'),
  left: symbol('M14.5 6l-6 6 6 6'),
  right: symbol('M9.5 6l6 6-6 6'),
};
