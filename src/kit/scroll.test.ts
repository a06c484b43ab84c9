/*
 * Tests the scroll memory against a made-up page of plain objects, without a DOM. `scrollTo` moves
 * `page.scrollY` only as far as `pageHeight` allows, and the module reads both through getters, so
 * a test can move or shorten the page at will. Frames are collected and run by hand, and timeouts
 * wait for the fake clock.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** A page of a certain height whose window shows 800 of it. */
const page = { scrollY: 0, innerHeight: 800 };
let pageHeight = 5_000;
let frames: (() => void)[] = [];
let memory: typeof import('./scroll').TavoScrollMemory;

beforeEach(async () => {
  vi.useFakeTimers();
  // The module keeps its positions and current screen in variables of its own, so each test needs
  // a fresh copy.
  vi.resetModules();
  pageHeight = 5_000;
  frames = [];
  page.scrollY = 0;
  vi.stubGlobal('window', {
    get scrollY() {
      return page.scrollY;
    },
    innerHeight: 800,
    scrollTo: vi.fn(({ top }: { top: number }) => {
      page.scrollY = Math.min(top, pageHeight - 800);
    }),
  });
  vi.stubGlobal('document', {
    documentElement: {
      get scrollHeight() {
        return pageHeight;
      },
    },
  });
  vi.stubGlobal('requestAnimationFrame', (frame: () => void) => frames.push(frame));
  memory = (await import('./scroll')).TavoScrollMemory;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('returns to where each screen was left, and begins a new one at its top', () => {
  memory.transition('home', () => {});
  page.scrollY = 700;
  expect(memory.transition('diary', () => 'drawn')).toBe('drawn');
  expect(page.scrollY).toBe(0);
  memory.transition('home', () => {});
  expect(page.scrollY).toBe(700);
  memory.transition('home', () => {}, { reset: true });
  expect(page.scrollY).toBe(0);
});

it('waits for a page that is still too short, unless something newer moved it', () => {
  memory.transition('home', () => {});
  page.scrollY = 3_000;
  const shorten = () => {
    pageHeight = 1_000;
  };
  memory.transition('diary', shorten);
  memory.transition('home', () => {});
  // A page of 1,000 with a window of 800 can't go past 200, so the restore to 3,000 is tried again
  // later.
  expect(page.scrollY).toBe(200);
  pageHeight = 5_000;
  vi.advanceTimersByTime(300);
  expect(page.scrollY).toBe(3_000);

  memory.transition('diary', shorten);
  memory.transition('home', () => {});
  // Jumping to the top raises the count of restores; the waiting retries then find a newer number
  // and do nothing.
  memory.top();
  pageHeight = 5_000;
  for (const frame of frames) frame();
  vi.advanceTimersByTime(300);
  expect(page.scrollY).toBe(0);
});

it('keeps its place through a redraw, and leaves a page that did not move alone', () => {
  memory.transition('home', () => {});
  page.scrollY = 400;
  vi.mocked(window.scrollTo).mockClear();
  memory.keep(() => {});
  expect(window.scrollTo).not.toHaveBeenCalled();
  memory.keep(() => {
    page.scrollY = 0;
  });
  expect(page.scrollY).toBe(400);
});

it('stays on the new screen, where it is, when drawing fails', () => {
  memory.transition('home', () => {});
  page.scrollY = 400;
  const fail = () => {
    throw new Error('no drawing');
  };
  expect(() => memory.transition('diary', fail)).toThrow('no drawing');
  // The place of `home` is saved before drawing starts, and the error comes before any restore, so
  // the page stays at 400.
  expect([memory.current(), page.scrollY, memory.get('home')]).toEqual(['diary', 400, 400]);
  // A redraw afterwards keeps its place again.
  memory.keep(() => {
    page.scrollY = 0;
  });
  expect(page.scrollY).toBe(400);
});
