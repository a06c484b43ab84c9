/*
 * Draws the line icons of the workout's buttons as inline SVG: each entry of the exported table is
 * a function that builds its markup when called. The size scales one 24-unit grid, so at 28 the
 * 2.4 stroke comes out 2.8 pixels wide.
 */
import { html, type Markup, raw } from '../../kit/markup';

/**
 * The path goes in raw, so it has to be fixed path data. The drawing is hidden from screen
 * readers; the button brings its own name.
 */
const symbol =
  (path: string, size = 24) =>
  (): Markup =>
    html`<svg viewBox="0 0 24 24" width="${size}" height="${size}" fill="none" stroke="currentColor" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${raw(path)}"/></svg>`;

/** What only the workout's own buttons show; large and heavy, to be read from a distance. */
export const symbols = {
  minus: symbol('M5 12h14', 28),
  plus: symbol('M12 5v14M5 12h14', 28),
  done: symbol('M4.5 12.5l5 5L19.5 7', 28),
  next: symbol('M4.5 12h15M13.5 6l6 6-6 6'),
  more: symbol('M5.5 12h.01M12 12h.01M18.5 12h.01'),
  swap: symbol('M4 8.5h14M14.5 5l3.5 3.5-3.5 3.5M20 15.5H6M9.5 12 6 15.5 9.5 19', 20),
  restart: symbol('M5 12a7.5 7.5 0 1 0 2.4-5.5M7.8 3v4h4'),
  sound: symbol('M4 9.5h3.5L12 5.5v13l-4.5-4H4ZM15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a8 8 0 0 1 0 11'),
  mute: symbol('M4 9.5h3.5L12 5.5v13l-4.5-4H4ZM16 9.5l5 5M21 9.5l-5 5'),
};
