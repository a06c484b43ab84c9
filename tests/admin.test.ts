/*
 * Walks through the statistics page in a real browser, against a server and database that both
 * tests share. The first test follows an administrator from the settings to the figures, the
 * export and the way out; the second follows somebody who gets access halfway. Requests are
 * counted, held back or answered by the test itself, to reach moments that a quick server would
 * hide.
 */
import { readFile } from 'node:fs/promises';
import type { Page, Route } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type App, openApp, signIn } from './support/app';
import { sampleUsage } from './support/sample-usage';

let app: App;
beforeAll(async () => {
  app = await openApp();
  // The figures need events to count, so these are in the database before a page opens.
  await sampleUsage(app.server.db);
});
afterAll(() => app?.close());

const status = (page: Page, text: string) =>
  page.locator('.admin-status', { hasText: text }).waitFor();
const figures = (page: Page) => page.locator('.admin-figures').waitFor();

test('an administrator comes from the settings to the figures, in any language and period', async () => {
  const email = 'kantoor@example.nl';
  const { page, errors } = await app.signedIn(email);
  await app.server.makeAdmin(email);
  await page.goto(`${app.server.url}/?view=data`);
  await page.click('a[href="analytics.html"]');
  await figures(page);
  await page.locator('.admin-range', { hasText: 'voltooide dagen' }).waitFor();
  // The expected number is counted straight from the events, apart from the page. The period ends
  // yesterday in Amsterdam: on 31 March it runs from 1 to 30 March, which makes 30 completed days.
  const [row] = (
    await app.server.db.query<{ people: number }>(
      `select count(distinct actor)::integer as people from public.morsk_events,
        (select (now() at time zone 'Europe/Amsterdam')::date as today) clock
        where event <> 'error' and day between today - 30 and today - 1`,
    )
  ).rows;
  expect(await page.textContent('.admin-figures .figure')).toBe(String(row!.people));

  // Listening starts after the first figures came, so the list shows what the change of language
  // asks for: nothing, as the report on the page is merely worded anew.
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('morsk_admin_metrics_v2')) asked.push(request.postData()!);
  });
  await page.click('[data-language=en]');
  await page.locator('.admin-range', { hasText: 'completed days' }).waitFor();
  expect(asked).toEqual([]);

  // The answer for the first choice comes after that for the second.
  let late: Route | undefined;
  // Holds back the request for 90 days and lets those for other periods through.
  await page.route('**/morsk_admin_metrics_v2', (route) => {
    if (route.request().postDataJSON().p_days !== 90) return route.continue();
    late = route;
  });
  const choose = (days: string) => page.selectOption('#admin-period', days, { force: true });
  await choose('90');
  await status(page, 'Loading statistics');
  // While a report is on its way, the button to load one cannot be pressed.
  expect(await page.isDisabled('[data-admin=load]')).toBe(true);
  await choose('7');
  await figures(page);
  const range = await page.textContent('.admin-range');
  // Waiting starts before the answer is released, or it could pass unseen.
  const answered = page.waitForResponse((response) => response.request() === late!.request());
  // The held request gets the server's real answer for 90 days, so its lateness is the one thing
  // wrong with it.
  await late!.fulfill({ response: await late!.fetch() });
  await answered;
  // The page lets go of a late answer, often before all of it came. What it asks after it comes later.
  await page.evaluate(async () => void (await (await fetch('/manifest.webmanifest')).text()));
  // The page still shows the 7 days that were chosen last.
  expect(await page.textContent('.admin-range')).toBe(range);
  expect(await page.isEnabled('[data-admin=load]')).toBe(true);

  // Whoever goes on with the keyboard stays where they were, and hears that the figures came.
  const news = await page.$('#admin-news');
  // Emptied first, so that the text awaited below must come from this new load and not from an
  // earlier one.
  await news!.evaluate((line) => {
    line.textContent = '';
  });
  await page.press('[data-admin=load]', 'Enter');
  await expect.poll(() => news!.textContent()).toContain('Updated:');
  await figures(page);
  // The button is disabled during a load, which can cost it the focus; it has to have it again
  // afterwards.
  expect(await page.locator(':focus').getAttribute('data-admin')).toBe('load');

  const file = page.waitForEvent('download');
  await page.click('[data-admin=export]');
  const download = await file;
  expect(download.suggestedFilename()).toMatch(/^tavomi-metrics-\d{4}-\d\d-\d\d\.json$/);
  const saved = JSON.parse(await readFile(await download.path(), 'utf8'));
  // The export follows the period on the page, 7 days, and not the 30 it opened with.
  expect(saved).toMatchObject({ schemaVersion: 2, range: { days: 7 } });

  await page.click('[data-admin=leave]');
  await status(page, 'You are logged out.');
  expect(await page.locator('.admin-figures, .admin-controls').count()).toBe(0);
  expect(errors).toEqual([]);
});

test('whoever is no administrator sees no figure, and a failed check can be tried again', async () => {
  // A device without an account is told to sign in through the app first.
  const { page } = await app.device('/analytics.html');
  await status(page, 'Log eerst in in de app');
  await page.goto(app.server.url);
  await app.server.account('bo@example.nl', 'een fijn lang wachtwoord', { consent: 'granted' });
  await signIn(page, 'bo@example.nl');
  // Collects requests for figures from here on. Somebody without access must not even cause one,
  // so hiding the answer would not be enough.
  const reports: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('admin_metrics')) reports.push(request.url());
  });
  await page.goto(`${app.server.url}/analytics.html`);
  await status(page, 'Geen toegang.');
  expect(await page.locator('.admin-controls').count()).toBe(0);
  expect(reports).toEqual([]);

  // A check that cannot reach the server gives another message than a refusal, and leaves a button
  // to try again.
  await page.route('**/morsk_is_admin', (route) => route.abort());
  await page.click('[data-admin=start]');
  await status(page, 'kon niet worden gecontroleerd');
  // The rights are given while the check is still blocked, so the next press finds both the
  // connection and the access.
  await app.server.makeAdmin('bo@example.nl');
  await page.unroute('**/morsk_is_admin');
  await page.click('[data-admin=start]');
  await figures(page);

  // An answer in an older schema makes the page ask for the database update, and the figures
  // already shown go away.
  await page.route('**/morsk_admin_metrics_v2', (route) =>
    route.fulfill({ json: { schemaVersion: 1 } }),
  );
  await page.click('[data-admin=load]');
  await status(page, 'De nieuwe metrics-databaseupdate');
  expect(await page.locator('.admin-figures').count()).toBe(0);
});
