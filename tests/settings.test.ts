/*
 * Walks through the settings screen as one person on one page that the tests share. Each test
 * carries on with the section, language and switches that the earlier ones left, so their order
 * matters and a new test belongs where its starting state fits. What the screen claims is checked
 * against the stored logbook or the database where a setting has to last. Errors on the page are
 * looked at once, after the last test.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { type App, type Device, localLogbook, openApp } from './support/app';

let app: App;
let device: Device;
let page: Page;

beforeAll(async () => {
  app = await openApp();
  device = await app.signedIn('kiezer@example.nl', undefined, { reducedMotion: 'reduce' });
  ({ page } = device);
  await page.click('#cloud-status');
});
afterAll(async () => {
  await app?.close();
  expect(device.errors).toEqual([]);
});

/** The ids of what is shown of these. */
const shown = (selectors: readonly string[]): Promise<string[]> =>
  page.evaluate(
    (wanted) => wanted.filter((selector) => document.querySelector(selector)?.checkVisibility()),
    selectors,
  );
/**
 * fill replaces the earlier term, so searches don't pile up.
 */
const search = async (term: string) => {
  await page.fill('#settings-search', term);
  await page.press('#settings-search', 'Enter');
};
const status = () => page.innerText('#settings-search-status');

describe('the search', () => {
  const cards = [
    '#notifications-card',
    'article:has(#export-data)',
    'article:has([data-language])',
    '#metrics-card',
    '#sync-now',
    '#life-card',
    '#body-model-settings',
    'article:has([data-cooking-enabled])',
    '#diary-settings-goals-form',
  ];
  // The terms cover a typing error, three ways to write back-up and an English word on a Dutch
  // screen. The last one, "tal", is a letter short of "taal" but must find nothing.
  it.each([
    ['meldigen', ['#notifications-card']],
    ['back up', ['article:has(#export-data)']],
    ['back-up', ['article:has(#export-data)']],
    ['backup', ['article:has(#export-data)']],
    ['language', ['article:has([data-language])']],
    ['e-mail', ['#sync-now']],
    ['statistieken anoniem', ['#metrics-card']],
    ['bevalling', ['#life-card']],
    ['man', ['#body-model-settings']],
    ['gerecht', ['article:has([data-cooking-enabled])']],
    ['insights', ['#diary-settings-goals-form']],
    ['tal', []],
  ])('finds by "%s" what is meant', async (term, found) => {
    await search(term);
    // Other cards may show as well, and an empty list accepts whatever is shown. So the status
    // line decides for a term without results, and for the others fewer than the nine cards must
    // be left, or nothing was filtered.
    expect(await shown(cards)).toEqual(expect.arrayContaining(found));
    if (found.length === 0) expect(await status()).toContain('Geen resultaten');
    else expect((await shown(cards)).length).toBeLessThan(cards.length);
  });

  it('finds a word with an accent without it', async () => {
    // A card made here is certain to hold the accented word. Finding it also shows that the search
    // reads the page as it is at that moment.
    await page.evaluate(() => {
      const card = document.createElement('article');
      card.id = 'energy';
      card.textContent = 'Je calorieën per dag';
      document.querySelector('#settings-data')!.append(card);
    });
    await search('calorieen');
    expect(await shown(['#energy'])).toEqual(['#energy']);
  });

  it('takes the place of the chosen section, which does not come back', async () => {
    await search('');
    await page.click('[data-settings-filter=settings-language]');
    expect(await shown(['#settings-language', '#settings-theme'])).toEqual(['#settings-language']);
    await search('donker');
    expect(await shown(['#settings-language', '#settings-theme'])).toEqual(['#settings-theme']);
    expect(await status()).toBe('1 onderdeel gevonden');
    await page.click('[data-settings-search-clear]');
    expect(await page.evaluate(() => document.activeElement?.id)).toBe('settings-search');
    // With the search cleared both sections show. Had the earlier choice come back, only the
    // language would.
    expect(await shown(['#settings-language', '#settings-theme'])).toHaveLength(2);
    expect(await page.getAttribute('[data-settings-filter=""]', 'aria-pressed')).toBe('true');
  });

  it('gives way to a section that is asked for by name', async () => {
    await search('donker');
    // A button the app has never seen works as a link by its data attributes alone. click() runs
    // the handlers before it returns, so the button can be removed right after.
    await page.evaluate(() => {
      const link = document.createElement('button');
      link.dataset.view = 'data';
      link.dataset.focusTarget = 'settings-privacy';
      document.body.append(link);
      link.click();
      link.remove();
    });
    expect(await shown(['#settings-privacy', '#settings-theme'])).toEqual(['#settings-privacy']);
    expect(await page.inputValue('#settings-search')).toBe('');
  });
});

it('leads from one section to another that is hidden', async () => {
  // Choosing this section hides the privacy one, so the link has to change the choice too before
  // there is anything to lead to.
  await page.click('[data-settings-filter=settings-danger]');
  await page.click('[data-fold=start-over] > summary');
  await page.click('[data-focus-target=settings-privacy]');
  expect(await shown(['#settings-privacy'])).toEqual(['#settings-privacy']);
});

it('keeps caret, scroll position and open parts when the screen is drawn anew', async () => {
  // The test before this one left a single section chosen.
  await page.click('[data-settings-filter=""]');
  await page.click('[data-fold=backup] > summary');
  await page.type('#settings-search', '...');
  // One step left of the end puts the caret at 2, so restoring the focus alone would not be enough
  // to pass.
  await page.press('#settings-search', 'ArrowLeft');
  // Without a glide the page is at 300 before the next step begins.
  await page.evaluate(() => window.scrollTo({ top: 300, behavior: 'instant' }));
  // Another language changes every part of the screen.
  await page.locator('[data-language=en]').last().dispatchEvent('click');
  await page.getByRole('heading', { name: 'Settings' }).waitFor();
  const after = await page.evaluate(() => {
    const field = document.activeElement as HTMLInputElement;
    return [field.id, field.value, field.selectionStart, Math.round(window.scrollY)];
  });
  expect(after).toEqual(['settings-search', '...', 2, 300]);
  expect(await page.isVisible('#export-data')).toBe(true);
  // The tests that follow look for Dutch texts.
  await page.locator('[data-language=nl]').last().dispatchEvent('click');

  // A later visit starts folded.
  await page.click('#main-nav [data-view=home]');
  await page.click('#cloud-status');
  expect(await page.isVisible('#export-data')).toBe(false);
});

it('changes where everything started, and the goals on the way', async () => {
  await page.click('[data-fold=milestones] > summary');
  await page.click('[data-milestone-add]');
  await page.fill('[data-milestone-kg]', '82');
  await page.fill('[data-milestone-date]', '2029-05-01');
  // The new fields come last in the list, which is why last() picks them from here on.
  await page.click('[data-milestone-add]');
  await page.locator('[data-milestone-kg]').last().fill('78,5');
  await page.locator('[data-milestone-date]').last().fill('2030-05-01');
  await page.click('[data-fold=start] > summary');
  await page.fill('#start-date', '2026-01-05');
  await page.fill('#start-weight', '84,25');
  // One submit saves the start and both goals together.
  await page.click('#profile-form [type=submit]');
  await page.getByText('Mijlpalen opgeslagen.').waitFor();
  expect((await localLogbook(page)).data.profile).toEqual({
    startDate: '2026-01-05',
    startWeight: 84.25,
    milestones: [
      { date: '2029-05-01', kg: 82 },
      { date: '2030-05-01', kg: 78.5 },
    ],
  });
  const weights = page.locator('[data-milestone-kg]');
  // The stored number 78.5 is shown with a comma again.
  expect(
    await weights.evaluateAll((all) => all.map((one) => (one as HTMLInputElement).value)),
  ).toEqual(['82', '78,5']);
});

it('says why a reminder stays off', async () => {
  const reminder = page.locator('[data-notify=measurement]');
  // click() and not check(), which fails when a box doesn't stay checked, as happens here.
  await reminder.click();
  await page.getByText('Meldingen zijn niet toegestaan.').waitFor();
  await expect.poll(() => reminder.isChecked()).toBe(false);
  expect(await reminder.isEnabled()).toBe(true);
});

it('follows what the device allows', async () => {
  const state = page.locator('[data-notify-state=timer]');
  const allow = (permission: string) =>
    page.evaluate((value) => {
      // configurable lets the second call define the permission anew; without it that call would
      // throw.
      Object.defineProperty(Notification, 'permission', { configurable: true, value });
      // Somebody comes back from the device's own settings.
      window.dispatchEvent(new Event('focus'));
      window.dispatchEvent(new Event('tavomi-timer-alerts'));
    }, permission);
  await allow('denied');
  await expect.poll(() => state.innerText()).toContain('Toestemming geweigerd');
  await allow('granted');
  await expect.poll(() => state.innerText()).toBe('Aan');
});

it('switches every reminder and sound off at once', async () => {
  // At least one switch has to be on, or the zero below would prove nothing.
  expect(await page.locator('[data-notify=sound]').isChecked()).toBe(true);
  await page.click('[data-notifications-off]');
  await expect.poll(() => page.locator('[data-notify]:checked').count()).toBe(0);
  expect(await page.locator('[data-notifications-off]').isDisabled()).toBe(true);
});

it('shares usage only once that is chosen, and says so when choosing fails', async () => {
  const usage = page.locator('[data-metrics-optin]');
  const visits = async () =>
    (await app.server.db.query('select 1 from public.morsk_opens')).rows.length;
  // Everything the tests above did on this page has left no visit behind.
  expect(await visits()).toBe(0);
  await page.route('**/morsk_set_metrics_consent', (route) => route.abort());
  await usage.click();
  await page.getByText('Je keuze kon niet in je account worden opgeslagen.').waitFor();
  await expect.poll(() => usage.isChecked()).toBe(false);
  // The second try needs the real service, so the blocked route has to go first.
  await page.unrouteAll();

  await usage.click();
  await page.getByText('Aan voor je account').waitFor();
  // What was done last arrives although the page ends.
  await page.click('#main-nav [data-view=progress]');
  await page.waitForSelector('#view-progress:not([hidden])');
  // Follows right behind the change of view, so whatever still waits to be sent has to go out as
  // the page ends.
  await page.reload();
  await expect.poll(visits).toBe(1);
  const views = async () =>
    (
      await app.server.db.query<{ view: string }>(
        "select props ->> 'view' as view from public.morsk_events where event = 'view'",
      )
    ).rows.map(({ view }) => view);
  await expect.poll(views).toContain('progress');
});
