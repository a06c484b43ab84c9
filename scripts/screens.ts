import type { Page } from 'playwright-core';

export interface Screen {
  /** Names the picture, and chooses it: `npm run shots -- kit`. */
  name: string;
  path: string;
  /** Brings the page into the state to be photographed. */
  prepare?(page: Page): Promise<unknown>;
  /** Signs in an account with this logbook; an empty record is a fresh one. */
  logbook?: object;
  /** Only what the window shows; needed for dialogs, which cover the window and not the page. */
  window?: boolean;
  /** Only this element. */
  part?: string;
}

const press = (page: Page, selector: string) => page.locator(selector).first().click();

/** Every screen that `npm run shots` photographs. Add yours here. */
export const screens: readonly Screen[] = [
  { name: 'sign-in', path: '/' },
  { name: 'home', path: '/', logbook: {} },
  { name: 'settings', path: '/?view=data', logbook: {} },
  { name: 'kit', path: '/kit.html', window: true },
  ...['home', 'buttons', 'fields', 'choices', 'lists', 'progress', 'icons'].map((part) => ({
    name: `kit-${part}`,
    path: '/kit.html',
    part: `#${part}`,
  })),
  {
    name: 'kit-list',
    path: '/kit.html',
    window: true,
    prepare: (page) => press(page, '#kit-country + .tavo-control'),
  },
  {
    name: 'kit-date',
    path: '/kit.html',
    window: true,
    prepare: (page) => press(page, '#kit-day + .tavo-control'),
  },
  {
    name: 'kit-months',
    path: '/kit.html',
    window: true,
    prepare: async (page) => {
      await press(page, '#kit-day + .tavo-control');
      await press(page, '[data-months]');
    },
  },
  {
    name: 'kit-time',
    path: '/kit.html',
    window: true,
    prepare: (page) => press(page, '#kit-time + .tavo-control'),
  },
  {
    name: 'kit-dialog',
    path: '/kit.html',
    window: true,
    prepare: (page) => press(page, '[data-kit="dialog"]'),
  },
  {
    name: 'kit-confirm',
    path: '/kit.html',
    window: true,
    prepare: (page) => press(page, '[data-kit="confirm"]'),
  },
  {
    name: 'kit-errors',
    path: '/kit.html',
    window: true,
    prepare: (page) => press(page, '#kit-form .is-primary'),
  },
  {
    name: 'exercises',
    path: '/library.html',
    window: true,
    prepare: (page) => press(page, '[data-open="picker"]'),
  },
  {
    name: 'exercise',
    path: '/library.html',
    window: true,
    prepare: async (page) => {
      await press(page, '[data-open="picker"]');
      await press(page, '[data-exercise-info="thighs_02"]');
    },
  },
];
