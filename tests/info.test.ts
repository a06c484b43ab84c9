/*
 * Checks the pages about the application in Dutch and English: their language, contact address,
 * accessibility in both themes and links. The long test visits all of them first, gathering
 * section ids in a map and links within the site in a set, and compares afterwards, because a link
 * may lead to a page that comes later in the round. The other tests take an app without a contact
 * address, a browser that is too old and a script that doesn't load. The one without an address
 * starts an app of its own and closes it again.
 */
import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { ContentTopic } from '../src/kit/content-notes';
import { type App, openApp } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp({ contactEmail: 'hulp@example.nl' });
});
afterAll(() => app?.close());

const names = ['contact', 'privacy', 'abonnement', 'over-inhoud'];
/**
 * Four names give eight pages, such as contact.html and contact-en.html; the ending decides which
 * language is expected.
 */
const pages = names.flatMap((name) => [`${name}.html`, `${name}-en.html`]);

/** The sections of the page about our content to which screens lead. */
const topics: Record<ContentTopic, true> = {
  ai: true,
  controle: true,
  recepten: true,
  'dieet-allergenen': true,
  voeding: true,
  training: true,
  melden: true,
  trainingsbeelden: true,
  zwangerschap: true,
};

const sections = (page: Page) =>
  page.locator('main section').evaluateAll((all) => all.map(({ id }) => id));

async function barriers(page: Page): Promise<string[]> {
  // axe has to run inside the page, where the document is. Each finding becomes a rule with its
  // place, so a failed comparison with the empty list says where to look.
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate(() =>
    (globalThis as unknown as { axe: typeof axe }).axe.run(document, {
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
    }),
  );
  return violations.flatMap(({ id, nodes }) => nodes.map(({ target }) => `${id}: ${target}`));
}

test('everybody can read every page about the application, and every link in it arrives', async () => {
  const { page, errors } = await app.device('/contact.html');
  const found = new Map<string, string[]>();
  const links = new Set<string>();
  for (const name of pages) {
    await page.goto(`${app.server.url}/${name}`);
    expect(await page.getAttribute('html', 'lang')).toBe(name.endsWith('-en.html') ? 'en' : 'nl');
    expect(await page.locator('a[href="mailto:hulp@example.nl"]').count()).toBe(1);
    for (const theme of ['light', 'dark']) {
      await page.evaluate((theme) => {
        document.documentElement.dataset.theme = theme;
      }, theme);
      expect(await barriers(page)).toEqual([]);
    }
    found.set(`/${name}`, await sections(page));
    const addresses = await page
      .locator('a')
      .evaluateAll((all) => all.map((link) => (link as HTMLAnchorElement).href));
    // The href property is always the full address, so a link within the site starts with the
    // server's url and a mailto link drops out.
    for (const address of addresses) if (address.startsWith(app.server.url)) links.add(address);
  }

  for (const name of names)
    expect(found.get(`/${name}-en.html`), name).toEqual(found.get(`/${name}.html`));
  // The Record type makes the compiler ask for each topic, and comparing the keys as a list holds
  // the page to their order too.
  expect(found.get('/over-inhoud.html')).toEqual(Object.keys(topics));
  for (const address of links) {
    const { pathname, hash } = new URL(address);
    // The root is the application itself, which this round doesn't visit, so the map has no entry
    // for it.
    if (pathname === '/') continue;
    expect(found.has(pathname), address).toBe(true);
    if (hash) expect(found.get(pathname), address).toContain(hash.slice(1));
  }
  expect(errors).toEqual([]);
});

test('without an address of its own the page names no other', async () => {
  const plain = await openApp();
  const { page } = await plain.device('/contact.html');
  await page.waitForLoadState('networkidle');
  expect(await page.locator('a[href^=mailto]').count()).toBe(0);
  expect(await page.locator('[data-contact]').innerText()).toBe('de uitnodiging die je kreeg');
  await plain.close();
});

test('whoever has too old a browser reads what helps, in both languages', async () => {
  const { context, page } = await app.device();
  // An init script takes effect from the next load, before the page's own scripts, hence the
  // reload.
  await page.addInitScript(() => {
    CSS.supports = () => false;
  });
  await page.reload();
  await page.getByRole('heading', { name: 'Je browser is te oud' }).waitFor();
  await page.getByRole('heading', { name: 'Your browser is too old' }).waitFor();
  expect(await page.locator('body > :visible').count()).toBe(1);
  expect(await barriers(page)).toEqual([]);
  await context.close();
});

test('an application that does not arrive can be asked for again', async () => {
  // Requests handled by a service worker can pass by the route below, and the script would then
  // arrive after all.
  const { context, page } = await app.device('/contact.html', { serviceWorkers: 'block' });
  await page.route('**/assets/index-*.js', (route) => route.abort());
  await page.goto(app.server.url);
  await page.getByRole('heading', { name: 'Openen lukt even niet' }).waitFor();
  await page.unroute('**/assets/index-*.js');
  await page.getByRole('button', { name: 'Opnieuw proberen' }).click();
  await page.waitForSelector('#auth-email');
  await context.close();
});
