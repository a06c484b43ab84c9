import { html, type Markup, raw } from './markup';

const paths = {
  snacks: 'M4 16.5a8 8 0 0 1 16 0ZM2.5 19.5h19M12 8.5V6.5M10.5 5.5h3M7.5 14.5a4.5 4.5 0 0 1 3-2.8',
  tasks: 'M9 12h6M6 6.5h3v11H6ZM15 6.5h3v11h-3ZM3 9.5v5M21 9.5v5',
  diary:
    'M7.5 3.5h9A2.5 2.5 0 0 1 19 6v12a2.5 2.5 0 0 1-2.5 2.5h-9A2.5 2.5 0 0 1 5 18V6a2.5 2.5 0 0 1 2.5-2.5ZM9 8.5h6M9 12h6M9 15.5h3.5',
  water: 'M12 3.5c3 3.5 5.8 6.6 5.8 10.3a5.8 5.8 0 0 1-11.6 0C6.2 10.1 9 7 12 3.5Z',
  agenda:
    'M6.5 5.5h11A2.5 2.5 0 0 1 20 8v9.5a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 17.5V8a2.5 2.5 0 0 1 2.5-2.5ZM4 10h16M8.5 3.5v4M15.5 3.5v4M8 14h3v2.5H8Z',
  progress: 'M4 4v13.5A2.5 2.5 0 0 0 6.5 20H20.5M8 15l3.5-4 3 2.5L20 7',
  home: 'M4 10.8 12 4l8 6.8V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2ZM9.5 20v-5.5h5V20',
  more: 'M4.5 7h15M4.5 12h15M4.5 17h15',
  data: 'M3.5 8h8M16.5 8h4M3.5 16h4M12.5 16h8M16.5 8a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0ZM12.5 16a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0Z',
} as const;

/** The icon of a part of the app in the main navigation; the house for anything unknown. */
export function navIcon(key: string): Markup {
  const path = Object.hasOwn(paths, key) ? paths[key as keyof typeof paths] : paths.home;
  return html`<svg viewBox="0 0 24 24" width="24" height="24" fill="none" stroke="currentColor" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${raw(path)}"/></svg>`;
}
