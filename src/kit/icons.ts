import { html, type Markup } from './markup';

/** Each icon is one stroked path in a box of 24 by 24. */
const paths = {
  flame:
    'M12 3c.5 3.6 5.7 5.4 5.7 10.9a5.7 5.7 0 0 1-11.4 0c0-2.1.9-3.7 2.1-4.9.2 1.4.8 2.2 1.7 2.6C9.9 8.4 10.5 5.4 12 3Z',
  drop: 'M12 3.2c3 3.6 6 6.8 6 10.6a6 6 0 0 1-12 0c0-3.8 3-7 6-10.6ZM9.2 14.2c.1 1.5 1 2.5 2.4 2.8',
  dumbbell: 'M9 12h6M6.5 6.5H9v11H6.5ZM15 6.5h2.5v11H15ZM6.5 9H4v6h2.5M17.5 9H20v6h-2.5',
  run: 'M15.5 5.2a1.6 1.6 0 1 1-3.2 0 1.6 1.6 0 0 1 3.2 0ZM6 10.5l3.2-2.3 3.8.7-2.3 4.9 3.3 2.5-.7 4.5M10 15.5l-1.7 3.3H4.8M13 8.9l2.2 2.9h3.3',
  walk: 'M14 4.7a1.6 1.6 0 1 1-3.2 0 1.6 1.6 0 0 1 3.2 0ZM12 9l-1 5 3 2.6 1.2 4.2M11 14l-1 3.3-2.5 3.5M8 13.2l.8-3L12 9l2.5 2.8 2.5.9',
  bike: 'M9 16a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0ZM22 16a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0ZM5.5 16l3.5-7h6l3.5 7M9 9l3.5 7L15 9M12.5 16h-7M7.5 7h3M15 9l-.8-3h2.3',
  swim: 'M19.5 8.3a1.8 1.8 0 1 1-3.6 0 1.8 1.8 0 0 1 3.6 0ZM3 15.5c1.5 0 1.5 1 3 1s1.5-1 3-1 1.5 1 3 1 1.5-1 3-1 1.5 1 3 1 1.5-1 3-1M3 19.8c1.5 0 1.5 1 3 1s1.5-1 3-1 1.5 1 3 1 1.5-1 3-1 1.5 1 3 1 1.5-1 3-1M5.5 12.5l4.5-3-2.5-3 4.5-1.5 4.5 7.5',
  row: 'M3 15.5h18c-.8 2.8-2.6 4-5 4H8c-2.4 0-4.2-1.2-5-4ZM13 6.3a1.7 1.7 0 1 1-3.4 0 1.7 1.7 0 0 1 3.4 0ZM11 15.5l-.5-5 3.5 1.5 2.5-.5M20.5 6.5l-6 12.5',
  yoga: 'M13.8 5a1.8 1.8 0 1 1-3.6 0 1.8 1.8 0 0 1 3.6 0ZM12 9.5v5.5M4 15.5l3-1.3 2.2-4 2.8-.7 2.8.7 2.2 4 3 1.3M9.5 15l-4.3 2.7c-1 .7-.6 2.3.7 2.3H18.1c1.3 0 1.7-1.6.7-2.3L14.5 15',
  boxing:
    'M7 16.5C5.3 15 4.5 13 4.5 10.5A5.5 5.5 0 0 1 10 5h3.5A4.5 4.5 0 0 1 18 9.5v.5a2.5 2.5 0 0 1 1.5 2.3c0 2-1.3 3.3-2.5 4.2ZM7 16.5V20h10v-3.5M12 10h6M12 10a2.3 2.3 0 0 0 0 4.5h1.5',
  dance:
    'M14 4.6a1.6 1.6 0 1 1-3.2 0 1.6 1.6 0 0 1 3.2 0ZM6 5.5l2.5 3.7 3.8.3 3.7-.5L19 5.5M12.3 9.5l-.8 4.5L15 16l-1.5 4.8M11.5 14l-2 3-4.5.8',
  apple:
    'M12 8c-1.5-1.2-3-1.5-4.5-1C5.5 7.7 4.5 9.8 4.5 12c0 4 2.8 8.5 5.3 8.5.9 0 1.4-.5 2.2-.5s1.3.5 2.2.5c2.5 0 5.3-4.5 5.3-8.5 0-2.2-1-4.3-3-5-1.5-.5-3-.2-4.5 1ZM12 8c0-2.3 1-4 3-4.8',
  leaf: 'M5.5 18.5C3 11 8 4.5 20 4.5c0 11-6 17-14.5 14ZM4 20.5c2.5-4.5 5.5-7.5 10-10',
  fork: 'M7.5 3.5v17M4.5 3.5v4.5a3 3 0 0 0 6 0V3.5M16 20.5v-17c2.5 1.2 3.5 4 3.5 7 0 1.7-1.3 3-3.5 3',
  coffee:
    'M5 9.5h11.5v5.5a4.5 4.5 0 0 1-4.5 4.5H9.5A4.5 4.5 0 0 1 5 15ZM16.5 11h1a2.5 2.5 0 0 1 0 5h-1.2M9 6.5c1-1 0-2 1-3M12.8 6.5c1-1 0-2 1-3',
  sandwich:
    'M3.5 11.5 16 4.5c2.8 1.2 4.5 3.8 4.5 7ZM3.5 11.5v7.5h17v-7.5M3.5 15.3c1.4-1 2.8-1 4.25 0s2.85 1 4.25 0 2.8-1 4.25 0 2.85 1 4.25 0',
  cook: 'M5.5 11.5h13v5.5a3 3 0 0 1-3 3h-7a3 3 0 0 1-3-3ZM4 11.5h16M5.5 14.5H3M18.5 14.5H21M9.5 8c1-1 0-2.3 1-3.5M13.5 8c1-1 0-2.3 1-3.5',
  calendar:
    'M6.5 5.5h11a2.5 2.5 0 0 1 2.5 2.5v9.5a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 17.5V8a2.5 2.5 0 0 1 2.5-2.5ZM4 10h16M8.5 3.5v4M15.5 3.5v4M8.5 14.5h2M13.5 14.5h2',
  chart: 'M3.5 20.5h17M6 17v-4.5M12 17V5M18 17V9',
  trend: 'M3.5 17l5.5-5.5 3.5 3.5L20.5 7M15 7h5.5v5.5',
  scale:
    'M7 4h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3ZM7.5 10a6.4 6.4 0 0 1 9 0l-2 2.5h-5ZM12 12.3l1.2-2.3',
  percent: 'M18 6 6 18M9.5 7.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0ZM18.5 16.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0Z',
  clock: 'M20.5 12a8.5 8.5 0 1 1-17 0 8.5 8.5 0 0 1 17 0ZM12 7v5l3.3 2',
  timer:
    'M19.5 13.5a7.5 7.5 0 1 1-15 0 7.5 7.5 0 0 1 15 0ZM12 13.5V9.5M12 6V3M9.5 3h5M18 7.5l1.2-1.2',
  list: 'M9.5 6.5h11M9.5 12h11M9.5 17.5h11M4.5 6.5h.01M4.5 12h.01M4.5 17.5h.01',
  bolt: 'M13.5 3 5.5 13.5h5.5L10 21l8.5-10.5H13Z',
  heart:
    'M12 20C7.5 16.5 3.5 13.3 3.5 9.3A4.5 4.5 0 0 1 12 7a4.5 4.5 0 0 1 8.5 2.3c0 4-4 7.2-8.5 10.7Z',
  home: 'M4 11l8-7 8 7M6 9.5V20h12V9.5M10 20v-5.5h4V20',
  plus: 'M12 5v14M5 12h14',
  check: 'M4.5 12.5l5 5L19.5 7',
  close: 'M6 6l12 12M18 6 6 18',
  'eye-off':
    'M4.5 4.5l15 15M9.8 6.2A9 9 0 0 1 12 5.9c4.6 0 7.6 3.4 8.9 6.1a13 13 0 0 1-2.7 3.6M6.3 8a13 13 0 0 0-3.2 4c1.3 2.7 4.3 6.1 8.9 6.1a9 9 0 0 0 3.9-.9M9.9 9.9a3 3 0 0 0 4.2 4.2',
  'chevron-right': 'M9 5l7 7-7 7',
  'chevron-left': 'M15 5l-7 7 7 7',
  'chevron-down': 'M5 9l7 7 7-7',
  'arrow-right': 'M4.5 12h15M13.5 6l6 6-6 6',
  'arrow-up': 'M12 19.5v-15M6 10.5l6-6 6 6',
  'arrow-down': 'M12 4.5v15M6 13.5l6 6 6-6',
  bell: 'M5 17c1.3-1.5 1.5-3 1.5-6.5a5.5 5.5 0 0 1 11 0c0 3.5.2 5 1.5 6.5ZM10 20.3c1.2.9 2.8.9 4 0M12 5V3.3',
  gear: 'M15 12a3 3 0 1 1-6 0 3 3 0 0 1 6 0ZM10.3 3.5h3.4l.6 2.6 1.6.9 2.5-.8 1.7 3-1.9 1.8v2l1.9 1.8-1.7 3-2.5-.8-1.6.9-.6 2.6h-3.4l-.6-2.6-1.6-.9-2.5.8-1.7-3L5.8 13v-2L3.9 9.2l1.7-3 2.5.8 1.6-.9Z',
  search: 'M17 10.5a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0ZM15.2 15.2 20.5 20.5',
  filter: 'M4 7h16M7 12h10M10 17h4',
  sparkle:
    'M10 5.5l1.9 5.1L17 12.5l-5.1 1.9L10 19.5l-1.9-5.1L3 12.5l5.1-1.9ZM18.5 3l.9 2.1 2.1.9-2.1.9-.9 2.1-.9-2.1-2.1-.9 2.1-.9Z',
  sun: 'M16 12a4 4 0 1 1-8 0 4 4 0 0 1 8 0ZM12 3v1.5M12 19.5V21M3 12h1.5M19.5 12H21M5.6 5.6l1.1 1.1M17.3 17.3l1.1 1.1M18.4 5.6l-1.1 1.1M6.7 17.3l-1.1 1.1',
  trophy:
    'M7.5 4h9v5.5a4.5 4.5 0 0 1-9 0ZM7.5 6H4c0 3 1.5 5 4 5.2M16.5 6H20c0 3-1.5 5-4 5.2M12 14v3.5M8.5 20.5c0-2 1.2-3 3.5-3s3.5 1 3.5 3Z',
  target:
    'M20.5 12a8.5 8.5 0 1 1-17 0 8.5 8.5 0 0 1 17 0ZM16.5 12a4.5 4.5 0 1 1-9 0 4.5 4.5 0 0 1 9 0ZM12 12h.01',
  barcode:
    'M4 8V5.5A1.5 1.5 0 0 1 5.5 4H8M16 4h2.5A1.5 1.5 0 0 1 20 5.5V8M20 16v2.5a1.5 1.5 0 0 1-1.5 1.5H16M8 20H5.5A1.5 1.5 0 0 1 4 18.5V16M8 8.5v7M11 8.5v7M13.5 8.5v7M16 8.5v7',
  keyboard:
    'M5 6.5h14A1.5 1.5 0 0 1 20.5 8v8a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 16V8A1.5 1.5 0 0 1 5 6.5ZM7 10h.01M10.3 10h.01M13.7 10h.01M17 10h.01M8.5 14h7',
  torch:
    'M8 3.5h8v3.7l-2 3V19a1.5 1.5 0 0 1-1.5 1.5h-1A1.5 1.5 0 0 1 10 19v-8.8l-2-3ZM8 7.2h8M12 12.5v2',
  minus: 'M5 12h14',
  pencil: 'M5 19l.8-3.8L15.5 5.5l3 3L8.8 18.2ZM13.5 7.5l3 3',
  note: 'M7 3.5h7.5L19 8v10a2.5 2.5 0 0 1-2.5 2.5H7.5A2.5 2.5 0 0 1 5 18V5.5a2 2 0 0 1 2-2ZM14.5 3.5V8H19M8.5 12.5h7M8.5 16h4.5',
  user: 'M15.7 8a3.7 3.7 0 1 1-7.4 0 3.7 3.7 0 0 1 7.4 0ZM4.5 20c.5-3.8 3.3-5.8 7.5-5.8s7 2 7.5 5.8',
  muscle:
    'M4 19.5V12L6.5 4.5l4 .5v3.5l-2 .5V13c1.5-1.7 3.5-2.5 5.5-2 3.5.5 6 2.5 6 5s-2.3 4-6 4H8c-1.7 0-3-.2-4-.5ZM8.5 13c.3 1.3 1 2.2 2 2.7',
  body: 'M14 5a2 2 0 1 1-4 0 2 2 0 0 1 4 0ZM6.5 15.5V12A2.5 2.5 0 0 1 9 9.5h6a2.5 2.5 0 0 1 2.5 2.5v3.5M9.5 13v8M14.5 13v8M12 16.5V21',
  waist: 'M7 3.5c0 3.5 2 5 2 8.5s-2.5 5-2.5 8.5M17 3.5c0 3.5-2 5-2 8.5s2.5 5 2.5 8.5M5.5 12h13',
  chest: 'M9 3.5C9 5.5 6.5 6 4 7l1 5 2.5-.5v9h9v-9l2.5.5 1-5c-2.5-1-5-1.5-5-3.5M4.5 15h15',
  arm: 'M8 20.5 7.6 14.5C6.2 12 6.2 9 7.3 7a4.7 4.7 0 0 1 8.8.5c1 2.8.6 5.2-.6 7.5l-1 5.5M4 10.3h15.5',
  hips: 'M8 3.5c.3 4-3 6-3 11v6M16 3.5c-.3 4 3 6 3 11v6M12 20.5V16M3 13h18',
  thigh: 'M5 3.5C5 10 7.5 14 8 20.5M19 3.5c0 6-3 10.5-3.5 17M10.2 17.5c1 .9 2.3.9 3.3 0M3 9h18',
  water: 'M12 3.2c3 3.6 6 6.8 6 10.6a6 6 0 0 1-12 0c0-3.8 3-7 6-10.6Z',
  sleep:
    'M3.5 6v13M3.5 16h17M20.5 19v-4.5a3 3 0 0 0-3-3H10V16M8 12.3a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0ZM14.5 4H18l-3.5 4H18',
  book: 'M12 6.5C10 5 7 4.5 3.5 4.5V18c3.5 0 6.5.5 8.5 2 2-1.5 5-2 8.5-2V4.5C17 4.5 14 5 12 6.5ZM12 6.5V20',
  refresh:
    'M19.5 8.5A8.3 8.3 0 0 0 4 10M4.5 15.5A8.3 8.3 0 0 0 20 14M19.8 4v4.5h-4.5M4.2 20v-4.5h4.5',
  pause: 'M8.5 5v14M15.5 5v14',
  play: 'M7.5 4.5v15L19.5 12Z',
  external:
    'M11 4.5H7A2.5 2.5 0 0 0 4.5 7v10A2.5 2.5 0 0 0 7 19.5h10a2.5 2.5 0 0 0 2.5-2.5v-4M11.5 12.5 20 4M14.8 4H20v5.2',
  info: 'M20.5 12a8.5 8.5 0 1 1-17 0 8.5 8.5 0 0 1 17 0ZM12 11.5V16M12 8h.01',
  shield:
    'M12 3l7.5 2.5V11c0 4.8-3 8.2-7.5 10-4.5-1.8-7.5-5.2-7.5-10V5.5ZM8.5 11.8l2.5 2.5 4.5-4.8',
  lock: 'M7 10.5h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-6a2 2 0 0 1 2-2ZM8 10.5V7.5a4 4 0 0 1 8 0v3M12 14.5v2',
  language:
    'M20.5 12a8.5 8.5 0 1 1-17 0 8.5 8.5 0 0 1 17 0ZM3.5 12h17M12 3.5c2.3 2.3 3.5 5.2 3.5 8.5s-1.2 6.2-3.5 8.5c-2.3-2.3-3.5-5.2-3.5-8.5S9.7 5.8 12 3.5Z',
  palette:
    'M12 3.5a8.5 8.5 0 0 0 0 17c1.5 0 2.2-.9 2.2-2 0-1.6-1-1.8-1-3 0-1 .8-1.7 2-1.7h2c2 0 3.3-1.3 3.3-3.3C20.5 6.5 16.7 3.5 12 3.5ZM7.5 12h.01M9.5 8h.01M14.5 7.5h.01',
} as const;

export type IconName = keyof typeof paths;
export type Tone =
  'brand' | 'flame' | 'water' | 'strength' | 'cardio' | 'food' | 'calm' | 'gold' | 'mint' | 'glass';

interface IconOptions {
  size?: number;
  stroke?: number;
  className?: string;
  /** Read aloud; an icon without one is decoration. */
  label?: string;
}

const names = Object.keys(paths) as readonly IconName[];

const sports: Partial<Record<string, IconName>> = {
  strength: 'dumbbell',
  walk: 'walk',
  running: 'run',
  cycling: 'bike',
  rowing: 'row',
  swimming: 'swim',
  dance: 'dance',
  boxing: 'boxing',
  kickboxing: 'boxing',
  yoga: 'yoga',
  pilates: 'yoga',
};

function icon(name: string, options?: IconOptions): Markup {
  const path = Object.hasOwn(paths, name) ? paths[name as IconName] : paths.sparkle;
  const size = options?.size || 20;
  const { className, label } = options ?? {};
  return html`<svg viewBox="0 0 24 24" width="${size}" height="${size}" fill="none" stroke="currentColor" stroke-width="${options?.stroke || 1.8}" stroke-linecap="round" stroke-linejoin="round"${className && html` class="${className}"`}${label ? html` role="img" aria-label="${label}"` : html` aria-hidden="true"`}><path d="${path}"/></svg>`;
}

/** One set of line icons in the colour of the text around them. */
export const TavoIcons = {
  names,
  icon,

  /** An icon on a coloured rounded square; `className` takes is-small, is-large and is-round. */
  tile(name: string, tone: Tone = 'brand', options?: Omit<IconOptions, 'label'>): Markup {
    const drawing = icon(name, { size: options?.size || 22, stroke: options?.stroke || 1.9 });
    const classes = `tavo-tile tone-${tone}${options?.className ? ` ${options.className}` : ''}`;
    return html`<span class="${classes}" aria-hidden="true">${drawing}</span>`;
  },

  sport: (id?: string): IconName => (id && Object.hasOwn(sports, id) && sports[id]) || 'bolt',
};
