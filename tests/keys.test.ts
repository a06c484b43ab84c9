/*
 * Goes through the application by keyboard and checks where the focus lands, what is announced and
 * whether the focused control can be seen. somebody signs in a new account and adds its device to
 * the shared open list. The first tests then go round in the same way: press something, compare
 * the focus, wait for the announcement. The later ones shrink the window to what is left of an
 * enlarged page and measure positions in it instead.
 */
import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { day } from '../src/ground/days';
import { PelaDiaryCore } from '../src/nutrition/diary/diary-core';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { settledLogbook, untilPressable } from './support/app';
import { app, open } from './support/journeys';

/**
 * Generated once, for the day of the run, and given to each account here. The addresses with
 * plan=A open a training from it.
 */
const coaching = PelaCoachCore.generate(
  {
    ...PelaCoachCore.defaults(),
    equipment: ['db', 'bench'],
    minutes: [30],
    sports: { strength: [30] },
    running: 0,
  },
  day(),
);
/**
 * Null means that a value isn't known, which is not the same as zero: the food has 52 kcal and
 * says nothing about the rest.
 */
const unknown = { protein: null, carbs: null, sugars: null, fat: null, saturated: null };
const perUnit = { kcal: 52, ...unknown, fiber: null, salt: null };

/**
 * Goes up with each call, so toets1, toets2 and so on never meet in one account and no test finds
 * the traces of another.
 */
let people = 0;
async function somebody(options = {}): Promise<Page> {
  const logbook = settledLogbook({ coaching, trainingPreferences: { checkIn: false } });
  // Exactly one food, so removing it empties the diary and the first remove button found is its
  // own.
  logbook.tracker.entries = [PelaDiaryCore.entry({ name: 'Appel', perUnit })];
  const account = { consent: 'granted', logbook } as const;
  const device = await app.signedIn(`toets${++people}@example.nl`, account, options);
  open.push(device);
  return device.page;
}

/** Presses what is found there as somebody without a mouse does. */
async function press(page: Page, selector: string): Promise<void> {
  // Focus and Enter instead of a click, because a click would also work on something that the
  // keyboard cannot reach.
  await page.locator(selector).first().focus();
  await page.keyboard.press('Enter');
}

/** What has the focus, by its name. */
const focused = (page: Page) =>
  expect.poll(() =>
    page.evaluate(() => {
      // The label goes before the text, as it does for a screen reader. Soft hyphens only mark
      // where a word may break and would spoil the comparison. When the focused element disappears
      // the browser falls back on the body, which is reported as lost.
      const { ariaLabel, textContent, localName } = document.activeElement!;
      return localName === 'body' ? 'lost' : (ariaLabel ?? textContent!.replaceAll('\u00ad', ''));
    }),
  );

/** In a closed dialog nothing is read aloud. */
const told = (page: Page, text: string | RegExp) =>
  page
    .locator('[role=status]:not(dialog:not([open]) *)', { hasText: text })
    .first()
    .waitFor({ state: 'attached' });

describe('whoever uses keys and ears', () => {
  it('is told the name of each screen', async () => {
    const page = await somebody();
    await focused(page).toBe('Tavomi.');
    // The heading gets the focus and the title names the tab, and the two may differ: food is
    // headed Eten but titled Recepten.
    for (const [view, heading, title] of [
      ['tasks', 'Trainen', 'Trainen'],
      ['food', 'Eten', 'Recepten'],
      ['home', 'Tavomi.', 'Home'],
    ]) {
      await press(page, `#main-nav [data-view=${view}]`);
      await focused(page).toBe(heading);
      expect(await page.title()).toBe(`${title} · Tavomi`);
    }
  });

  it('keeps a place in the diary when its only food goes, and hears each glass', async () => {
    const page = await somebody();
    await page.goto(`${app.server.url}/?view=diary`);
    await press(page, '[data-diary-remove]');
    // The button just pressed has gone with the food, so the focus moves to undo. Enter there
    // brings the food back, and the edit further down needs it.
    await focused(page).toBe('Ongedaan maken');
    await page.keyboard.press('Enter');
    await focused(page).toBe('Eten of drinken toevoegen');
    await press(page, '[data-diary-edit]');
    await press(page, '[data-entry-remove]');
    await focused(page).toBe('Ongedaan maken');
    await told(page, 'Registratie verwijderd.');
    await press(page, '[data-water-quick="200"]');
    await told(page, 'In totaal 200 ml.');
    // The focus is still on the same button, so Enter pours another 200 ml and the total of 400
    // has to be told anew.
    await page.keyboard.press('Enter');
    await told(page, 'In totaal 400 ml.');
  });

  it('goes from set to rest to the next exercise', async () => {
    const page = await somebody();
    await page.goto(`${app.server.url}/?view=training&plan=A`);
    const names = page.locator('.item-text > strong');
    await names.first().waitFor();
    const [first, second] = (await names.allTextContents()).map((n) => n.replaceAll('\u00ad', ''));
    await press(page, '.workout-foot [data-workout-clock]');
    await focused(page).toBe(first);
    await press(page, '[data-adjust="1"]');
    await focused(page).toBe('Verhoog Set 1, kilogram');
    // The weight follows from the generated plan, so just its form is checked, with a decimal
    // comma: 12 kg fits and so does 12,5 kg.
    await told(page, /^[\d,]+ kg$/);
    await untilPressable(page);
    await press(page, '.focus-acts [data-complete]');
    await focused(page).toBe('Verder met je set');
    await told(page, 'Rust: 60 seconden.');
    await press(page, '.focus-ways [data-workout-next="1"]');
    // Going on doesn't end the rest: the second exercise has the focus while the sign of resting
    // is still there.
    await focused(page).toBe(second);
    expect(await page.locator('.is-resting').count()).toBe(1);
    await press(page, '.focus-bar [data-workout-close]');
    // Exercises count from 0, so 1 is the second, the one shown last. The focus goes back to its
    // row and not to the button that started the workout.
    await expect
      .poll(() => page.evaluate(() => document.activeElement?.getAttribute('data-workout-open')))
      .toBe('1');
  });

  it('comes from the last exercise to the end of the workout', async () => {
    const page = await somebody();
    await page.goto(`${app.server.url}/?view=training&plan=A`);
    await press(page, '.item:last-child .item-open');
    await untilPressable(page);
    await press(page, '.focus-acts [data-complete]');
    await press(page, '.focus-ways [data-workout-next="1"]');
    await focused(page).toBe('Training afronden');
  });

  it('hears how many recipes a search finds, in one sentence', async () => {
    const page = await somebody();
    await page.goto(`${app.server.url}/?view=snacks`);
    await page.fill('#recipe-search', 'linzen');
    // An empty string counts as false, so this waits until a status mentions recepten. Reading the
    // markup makes a tag inside the sentence fail the pattern, and a second status, joined with a
    // comma, fails it as well.
    const spoken = await page.waitForFunction(() =>
      [...document.querySelectorAll('[role=status]')]
        .filter(({ textContent }) => textContent.includes('recepten'))
        .map(({ innerHTML }) => innerHTML)
        .join(),
    );
    expect(await spoken.jsonValue()).toMatch(/^\d+ recepten$/);
  });

  it('hears each step of a dish, and stays at the button that leads on', async () => {
    const page = await somebody();
    await page.goto(`${app.server.url}/?view=snacks&snack=meal-pasta-kip`);
    await press(page, '[data-cook-start]');
    await told(page, 'Stap 1. ');
    for (const step of [2, 3]) {
      await press(page, '.cook-next');
      await told(page, `Stap ${step}. `);
      await focused(page).toBe('Volgende stap');
    }
    await press(page, '.cook-leave');
    await focused(page).toBe('Verder koken');
  });
});

describe('a window enlarged to 400%', () => {
  /** Whether all of a dialog moves as it scrolls, and nothing in it scrolls by itself. */
  const scrollsWhole = (page: Page) =>
    page.evaluate(() => {
      // Takes the last open dialog, as dialogs can lie on each other. After scrolling by 90 pixels
      // the top of each part must be 90 higher; a part that sticks keeps its place and gives
      // false, and so does a dialog too short to scroll that far.
      const dialog = [...document.querySelectorAll('dialog[open]')].at(-1)!;
      const parts = [...dialog.querySelectorAll<HTMLElement>('header, footer, .coach-bar')];
      const tops = () => parts.map((part) => Math.round(part.getBoundingClientRect().top));
      dialog.scrollTop = 0;
      const before = tops();
      dialog.scrollTop = 90;
      return tops().every((top, at) => top === before[at]! - 90);
    });

  it.each([
    ['a set', '/?view=training&plan=A', ['.workout-foot [data-workout-clock]']],
    ['a step of a dish', '/?view=snacks&snack=meal-pasta-kip', ['[data-cook-start]']],
    ['the library', '/?view=plan', ['[data-coach-library]']],
    ['the water', '/', ['[data-dashboard-water]']],
  ])('scrolls %s with everything around it', async (_, address, presses) => {
    // A window of 1280 by 1024 at 400% has 320 by 256 pixels left for the page.
    const page = await somebody({ viewport: { width: 320, height: 256 }, isMobile: false });
    await page.goto(app.server.url + address);
    for (const selector of presses) await press(page, selector);
    await page.waitForSelector('dialog[open]');
    await expect.poll(() => scrollsWhole(page)).toBe(true);
  });
});

it.each([
  ['the kilos', '/?view=training&plan=A', '.workout-foot [data-workout-clock]', '[data-field=kg]'],
  ['the step', '/?view=snacks&snack=meal-pasta-kip', '[data-cook-start]', '.cook-step > li'],
])("shows %s at once in a laptop's window at twice the size", async (_, address, start, wanted) => {
  const page = await somebody({ viewport: { width: 640, height: 360 }, isMobile: false });
  await page.goto(app.server.url + address);
  await press(page, start);
  const part = page.locator(wanted).first();
  await part.waitFor();
  // Asks what lies on top 2 pixels inside the upper and lower edge. Both points must give the
  // element itself, so it fails when another element covers it or when an edge falls outside the
  // window.
  const isOnTop = (element: Element) => {
    const { left, top, bottom } = element.getBoundingClientRect();
    return [top + 2, bottom - 2].every((y) => document.elementFromPoint(left + 9, y) === element);
  };
  await expect.poll(() => part.evaluate(isOnTop)).toBe(true);
});

it.each([
  [
    'a new food',
    '/?view=diary',
    ['[data-diary-add]', '[data-diary-custom]', '[data-custom-label]'],
  ],
  [
    'a dish that is ready',
    '/?view=snacks&snack=meal-pasta-kip',
    ['[data-cook-start]', '[data-cook-step="3"]', '[data-cook-finish]'],
  ],
  ['a workout', '/?view=training&plan=A', []],
  ['an exercise', '/?view=plan', ['[data-coach-library]', '[data-exercise-info]']],
])('keeps what has the focus clear of what stays around it: %s', async (_, address, presses) => {
  const page = await somebody({ isMobile: false, reducedMotion: 'reduce' });
  await page.goto(app.server.url + address);
  for (const selector of presses) await press(page, selector);
  const covered = new Set<string>();
  // The window is 1280 by 640 and then 720 by 360, and each size is walked sixteen presses forward
  // and sixteen back.
  for (const height of [640, 360]) {
    await page.setViewportSize({ width: 2 * height, height });
    await page.locator('dialog[open] h2, .workout-bar > button').last().focus();
    // Going forward, a control tends to come in from below, where a fixed bar can cover its lower
    // edge; going back it is the upper edge.
    for (const [key, edge] of [
      ['Tab', 'bottom'],
      ['Shift+Tab', 'top'],
    ] as const)
      for (let field = 0; field < 16; field++) {
        await page.keyboard.press(key);
        const name = await page.evaluate((edge) => {
          // The words of a slider stand on its edge.
          const control = document.activeElement!.closest(
            'button, input:not([type=range]), select, summary',
          );
          if (!control) return false;
          const { left, width, top, bottom } = control.getBoundingClientRect();
          const y = edge === 'top' ? top + 4 : bottom - 4;
          const seen = document.elementFromPoint(left + width / 2, y);
          // The control counts as seen when the point hits it, something inside it or its label.
          // Outside the window the point gives null, which is contained in nothing, so the
          // control's markup is returned and ends up in the list.
          return !(control.closest('label') ?? control).contains(seen) && control.outerHTML;
        }, edge);
        if (name) covered.add(`${height} ${key}: ${name}`);
      }
  }
  expect([...covered]).toEqual([]);
});
