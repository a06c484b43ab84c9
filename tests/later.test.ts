/*
 * Drives a signed-in page in a browser while script files under /assets/ are aborted, answered
 * with 404 or held back, and checks what the visitor sees in the meantime. One app is opened
 * before the tests and shared by them, while each test asks it for a page of its own. A route
 * stays on a page until it is taken off, so the retry tests follow one order: break the files,
 * act, take the route off, then press the same button again.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type App, openApp } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
// If openApp fails, app is still undefined; the question mark keeps the cleanup from adding an
// error of its own.
afterAll(() => app?.close());

/** The worker would have everything at hand. */
const withoutWorker = { serviceWorkers: 'block' } as const;

it('offers to fetch again what did not come, and goes on from there', async () => {
  const { page, errors } = await app.signedIn('later@example.com', undefined, withoutWorker);
  // Cuts off only scripts with one of these four names: /assets/settings-x1.js is aborted,
  // /assets/index-x1.js still comes, so the page itself keeps running.
  const cut = /\/assets\/(english|settings|screens|trainings)-[^/]+\.js/;
  await page.route(cut, (route) => route.abort());
  const sheet = page.locator('#tavo-picker');
  const again = sheet.locator('.is-primary');

  await page.click('#cloud-status');
  expect(await sheet.textContent()).toContain('Controleer je verbinding');
  await sheet.getByText('Annuleren').click();
  expect(await page.isVisible('#view-home')).toBe(true);

  // The first retry happens with the route still in place, so the sheet has to come back. Only
  // after unroute may the same button lead on to the screen asked for first.
  await page.click('#cloud-status');
  await again.click();
  await sheet.waitFor();
  await page.unroute(cut);
  await again.click();
  await page.waitForSelector('#view-data #settings-language');
  expect(page.url()).toContain('view=data');

  // The language must not change halfway: while the English file is aborted the page stays nl, and
  // it turns to en only when the retry has fetched it.
  await page.route(cut, (route) => route.abort());
  await page.click('#settings-language [data-language=en]');
  await sheet.waitFor();
  expect(await page.getAttribute('html', 'lang')).toBe('nl');
  await page.unroute(cut);
  await again.click();
  await page.waitForSelector('html[lang=en]');
  expect(await page.textContent('#page-title')).toBe('Settings');

  // Opened with a screen that does not come.
  await page.route(cut, (route) => route.abort());
  // A full load starts without the modules fetched before, so the screen has to be fetched again
  // and meets the route.
  await page.goto(`${app.server.url}/?view=data`);
  await page.click('#view-data [data-view=data]');
  await sheet.waitFor();
  await page.unroute(cut);
  await again.click();
  await page.waitForSelector('#view-data #settings-language');
  expect(errors).toEqual([]);
});

it('offers to reload once the server has gone on to another version', async () => {
  const { page } = await app.signedIn('updated@example.com', undefined, withoutWorker);
  const gone = /\/assets\/(english|settings|screens|trainings)-[^/]+\.js/;
  await page.route(gone, (route) => route.fulfill({ status: 404 }));
  const isPage = (url: URL) => url.pathname === '/';
  // The real page is fetched and only the eight characters after /assets/index- are changed, so
  // index-AbCd1234 turns into index-newer-00. That makes the page on the server name another
  // script than the one running here.
  await page.route(isPage, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/(\/assets\/index-)[\w-]{8}/, '$1newer-00');
    await route.fulfill({ response, body });
  });
  const sheet = page.locator('#tavo-picker');
  const [cancel, reload] = [sheet.locator('.button').first(), sheet.locator('.is-primary')];
  await page.click('#cloud-status');
  await sheet.getByText('Tavomi is bijgewerkt').waitFor();
  // Whoever is filling something in saves that first.
  await cancel.click();
  expect(await page.isVisible('#view-home')).toBe(true);
  await page.click('#cloud-status');
  await sheet.waitFor();
  // Both routes have to go before the reload, or the new page would ask for the made-up index
  // file.
  await page.unroute(gone);
  await page.unroute(isPage);
  // Listening starts before the click, so a quick load cannot slip by unnoticed.
  await Promise.all([page.waitForEvent('load'), reload.click()]);
  await page.click('#cloud-status');
  await page.waitForSelector('#view-data #settings-language');
});

it('shows at once that a tab was heard whose screen is still coming, and tells it once', async () => {
  const { page } = await app.signedIn('tab@example.com', undefined, withoutWorker);
  let arrive = () => {};
  // A promise runs its function at once, so arrive already is the resolver on the next line.
  // Calling it lets go of the scripts waiting below, and later ones pass straight through.
  const arrived = new Promise<void>((done) => {
    arrive = done;
  });
  await page.route(/\/assets\/.*\.js/, async (route) => {
    await arrived;
    await route.continue();
  });
  const tab = page.locator('#main-nav [data-view=progress]');
  const heard = () => tab.evaluate((button) => button.classList.contains('is-coming'));
  await page.evaluate(() => {
    const told: string[] = [];
    Object.assign(globalThis, { told });
    const status = document.getElementById('screen-status')!;
    // Emptying the status is not recorded, as an empty text is falsy. So told counts messages
    // only, and a length of one proves nothing was said twice.
    new MutationObserver(() => status.textContent && told.push(status.textContent)).observe(
      status,
      { childList: true },
    );
  });
  const told = () => page.evaluate(() => (globalThis as unknown as { told: string[] }).told);
  await tab.click();
  expect(await heard()).toBe(true);
  expect(await tab.getAttribute('aria-current')).toBeNull();
  await expect.poll(told).toEqual(['Wordt geladen…']);
  arrive();
  await page.waitForSelector('#main-nav [data-view=progress][aria-current=page]');
  expect(await heard()).toBe(false);
  expect(await page.textContent('#screen-status')).toBe('');
  expect(await told()).toHaveLength(1);
});

it('never shows Dutch to who reads English', async () => {
  const { page, context } = await app.device('/', withoutWorker);
  await page.click('[data-language=en]');
  await page.waitForSelector('html[lang=en]');
  // Runs before the page's own scripts at the next load, so sampling starts with the first frames,
  // when there may be no body yet.
  await context.addInitScript(() => {
    const seen: string[] = [];
    Object.assign(globalThis, { seen });
    const look = () => {
      // biome-ignore lint/performance/useDomNodeTextContent: only what can be seen counts.
      if (document.body) seen.push(document.body.innerText);
      requestAnimationFrame(look);
    };
    look();
  });
  const looks = () => page.evaluate(() => (globalThis as unknown as { seen: string[] }).seen);
  // The English texts only come once the page has been looked at without them.
  await page.route(/\/assets\/english-/, async (route) => {
    // Holds the English file until at least six samples exist. Otherwise it could arrive before a
    // frame was seen, and finding no Dutch would prove nothing.
    await expect.poll(async () => (await looks()).length).toBeGreaterThan(5);
    await route.continue();
  });
  await page.reload();
  await page.waitForSelector('#auth-screen:not([hidden])');
  const seen = await looks();
  expect(seen.length).toBeGreaterThan(5);
  expect(seen.filter((text) => /Even geduld|openen|Inloggen/.test(text))).toEqual([]);
});
