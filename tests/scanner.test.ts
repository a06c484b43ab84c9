/*
 * Runs the barcode scanner in a browser whose camera plays a film of a barcode, while the tests
 * answer for the food service themselves. somebody() signs in a new person, puts an Answer in
 * front of the service and opens the diary. The asked list it returns tells a real lookup from
 * something the app knew already or refused. Each device also goes into open, which afterEach
 * empties, closing the device and failing the test when its page reported errors.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page, Route } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { type App, ableOffline, type Device, localLogbook, openApp } from './support/app';
import { filmBarcode } from './support/barcode-film';

const CODE = '8710400311140';
/**
 * Stored products carry the code with a zero in front, which makes the 13 digits 14.
 */
const KEY = `0${CODE}`;
let app: App;
let folder: string;
const open: Device[] = [];

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'film-'));
  const film = join(folder, 'code.y4m');
  // The film has to exist before the app opens, because its path goes into the flags the browser
  // starts with.
  await filmBarcode(film, CODE);
  app = await openApp({}, [
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  ]);
});
afterEach(async () => {
  // splice empties the list while handing it over, so no device is closed a second time after the
  // next test.
  for (const { context, errors } of open.splice(0)) {
    await context.close();
    expect(errors).toEqual([]);
  }
});
afterAll(async () => {
  await app?.close();
  await rm(folder, { recursive: true, force: true });
});

type Answer = (route: Route) => unknown;
/**
 * The markup in the name has to appear as plain text, and fat is left out so that it counts as
 * unknown.
 */
const found = {
  status: 1,
  product: {
    code: CODE,
    product_name: 'Havervlokken <b>fijn</b>',
    brands: 'Molenhoek',
    quantity: '500 g',
    serving_size: '40 g',
    nutriments: { 'energy-kcal_100g': 371, proteins_100g: 13, carbohydrates_100g: 59 },
  },
};
const json =
  (body: unknown, status = 200) =>
  (route: Route) =>
    route.fulfill({ status, contentType: 'application/json', body: JSON.stringify(body) });

/**
 * Counts on through all tests, which gives each person an address of their own.
 */
let people = 0;
async function somebody(answer: Answer, camera = true): Promise<{ page: Page; asked: string[] }> {
  const permissions = camera ? ['camera'] : [];
  const device = await app.signedIn(`scan${++people}@example.nl`, undefined, { permissions });
  open.push(device);
  const { page } = device;
  const asked: string[] = [];
  await page.route('**/.netlify/functions/food-*', async (route) => {
    // Noted before the answer is given, so requests that fail or hang count too.
    asked.push(route.request().url());
    await answer(route);
  });
  await page.click('[data-diary-history]');
  // Home has such buttons too, and stays until the diary has come.
  await page.waitForSelector('#view-diary:not([hidden])');
  return { page, asked };
}
const tracker = async (page: Page) => (await localLogbook(page)).data.tracker;
const scanner = (page: Page) => page.locator('#food-scan-dialog');

it('reads a package in front of the camera, and knows it the next time without asking', async () => {
  const { page, asked } = await somebody(json(found));
  // What reads the code is kept for later once the application itself is.
  await ableOffline(page);
  await page.click('[data-diary-scan]');
  await scanner(page).getByRole('heading', { name: 'Havervlokken <b>fijn</b>' }).waitFor();
  expect(asked).toHaveLength(1);
  expect(asked[0]).toContain(`code=${CODE}`);
  // A serving of 40 g at 371 kcal and 13 g of protein per 100 g makes 148 kcal and 5,2 g. What the
  // label leaves out reads as unknown and not as 0.
  expect(await scanner(page).innerText()).toMatch(/148\s+kcal[\s\S]*5,2 g[\s\S]*— onbekend/);
  await page.click('#food-scan-amount [type=submit]');
  await page.locator('.undo-bar', { hasText: 'toegevoegd.' }).waitFor();
  const { entries, foods } = await tracker(page);
  // Values are kept per gram, so 371 per 100 g becomes 3.71. The missing fat stays null.
  expect(entries).toMatchObject([{ quantity: 40, unit: 'g', perUnit: { kcal: 3.71, fat: null } }]);
  expect(foods).toMatchObject([{ id: `scan-${KEY}`, barcode: KEY, packQuantity: 500 }]);

  // From here the product can only come from the logbook; the number of requests stays at one.
  await page.context().setOffline(true);
  await page.click('[data-diary-scan]');
  await page.locator('#food-scan-amount').waitFor();
  expect(asked).toHaveLength(1);

  // A corrected label counts from now on, wherever the product is found, and what was eaten stays.
  await page.click('[data-scan-label]');
  await page.fill('#food-scan-label [name=kcal]', '360');
  await page.click('#food-scan-label [type=submit]');
  await page.click('[data-scan-piece]');
  await page.fill('[name=pieceWeight]', '12,5');
  await page.click('[data-piece-apply]');
  await page.click('#diary-entry-form [type=submit]');
  // A piece of 12,5 g at the corrected 360 kcal per 100 g is 45 kcal. The first entry keeps the
  // values it was made with.
  const after = await tracker(page);
  expect(after.entries).toMatchObject([
    entries[0],
    { unit: 'stuk (≈ 12.5 g)', perUnit: { kcal: 45 } },
  ]);
  expect(after.foods).toMatchObject([{ per100: { kcal: 360 }, portion: 12.5, labelEdited: true }]);

  await page.context().setOffline(false);
  await page.unroute('**/.netlify/functions/food-*');
  // The service still says 371 kcal, which would make 46 for a piece. The 45 further down shows
  // that the corrected label and the weight of a piece win from a fresh answer.
  await page.route('**/food-search*', json({ products: [found.product] }));
  await page.click('[data-diary-add]:visible');
  await page.fill('#diary-search', 'havervlokken');
  await page.click('[data-online-search]');
  await page.click('[data-online-product]');
  await page.locator('.sum', { hasText: '≈ 45' }).waitFor();
  await page.click('#diary-entry-form [type=submit]');
  expect((await tracker(page)).foods).toEqual(after.foods);
});

it('has a way on when there is no camera, and returns to where somebody was', async () => {
  const { page, asked } = await somebody(json({ code: 'product_not_found' }, 404), false);
  await page.click('[data-diary-meal=Lunch]');
  await page.fill('#diary-search', 'kwark');
  await page.click('#diary-dialog [data-diary-scan]');
  await scanner(page).getByText('Geen cameratoegang.').waitFor();
  // The last digit checks the others and is 0 for this code. With a 1 the app refuses it before
  // the service is asked.
  await page.fill('#scan-code', '8710400311141');
  await page.keyboard.press('Enter');
  await scanner(page).getByText('Deze productcode klopt niet.').waitFor();
  expect(asked).toEqual([]);
  await page.fill('#scan-code', CODE);
  await page.keyboard.press('Enter');
  await scanner(page).getByText('Dit product staat nog niet in de database.').waitFor();
  await page.keyboard.press('Escape');
  // Escape closes the scanner alone. The dialog beneath it still has the typed text, and the focus
  // is back on the button that opened the scanner.
  await page.waitForSelector('#diary-dialog[open]');
  expect(await page.inputValue('#diary-search')).toBe('kwark');
  expect(await page.locator('#diary-dialog [data-diary-scan]:focus').count()).toBe(1);
});

it('tells what a busy, wrong, broken or lying service means for the person', async () => {
  let answer: Answer = json({ code: 'busy' }, 429);
  // The wrapper looks up answer at each request. Passing answer itself would fix the first one for
  // the whole test.
  const { page, asked } = await somebody((route) => answer(route), false);
  await page.click('[data-diary-scan]');
  const look = async (next: Answer, text: string) => {
    answer = next;
    await page.fill('#scan-code', CODE);
    await page.keyboard.press('Enter');
    await scanner(page).getByText(text).waitFor();
    // Brings back the field for the code, so that each round starts alike.
    await page.click('[data-scan-camera]');
    await page.waitForSelector('#scan-code');
  };
  await look(answer, 'De productdatabase is even druk.');
  // A bare string is valid JSON without a product in it and counts as not found. The lone brace in
  // the next round can't be parsed and counts as a failed lookup.
  await look(json('<html>'), 'Dit product staat nog niet in de database.');
  await look((route) => route.fulfill({ body: '{' }), 'Product niet opgehaald.');
  await look((route) => route.abort(), 'Product niet opgehaald.');
  // A valid code, but not the one that was asked for.
  const other = { ...found, product: { ...found.product, code: '96385074' } };
  await look(json(other), 'De gevonden productcode wijkt af.');
  const bare = { ...found, product: { code: CODE, product_name: 'Leeg' } };
  await look(json(bare), 'Dit product mist een naam of calorieën.');
  expect(asked).toHaveLength(6);
  // Six lookups went out. The app holds back the seventh by itself, although this answer would
  // have been good.
  await look(json(found), 'Even te veel zoekopdrachten.');
  expect(asked).toHaveLength(6);
});

it('drops a slow answer once somebody has gone on', async () => {
  let reply: (() => void) | undefined;
  const slow: Answer = (route) =>
    new Promise<void>((done) => {
      // Holds the request until reply is called. Answering may fail when the page has let go of
      // the request by then, and that must not break the test.
      reply = () => done(json(found)(route).catch(() => {}));
    });
  const { page } = await somebody(slow, false);
  await page.click('[data-diary-scan]');
  await page.fill('#scan-code', CODE);
  await page.keyboard.press('Enter');
  await scanner(page).getByText('Product opzoeken').waitFor();
  await page.click('[data-scan-label]');
  await page.fill('#food-scan-label [name=name]', 'Zelf getypt');
  // The answer arrives between two fields of the form. If it still took over the screen, the name
  // typed before it would be lost.
  reply!();
  await page.fill('#food-scan-label [name=kcal]', '100');
  await page.click('#food-scan-label [type=submit]');
  await scanner(page).getByRole('heading', { name: 'Zelf getypt' }).waitFor();
  await page.click('#food-scan-amount [type=submit]');
  expect((await tracker(page)).foods).toMatchObject([{ name: 'Zelf getypt', source: 'label' }]);
});

it('searches the product database by name when asked to', async () => {
  // Only the first two products get a code. From the third on it is undefined, which JSON leaves
  // out, so two of the ten can be offered.
  const products = Array.from({ length: 10 }, (_, place) => ({
    ...found.product,
    code: ['96385074', CODE][place],
    product_name: `Reep ${place}`,
  }));
  const { page, asked } = await somebody(json({ products }));
  await page.click('[data-diary-add]:visible');
  await page.click('[data-online-search]');
  await page.getByText('Typ eerst wat je zoekt.').waitFor();
  // However slow the machine, no second passes between the searches.
  await page.clock.setFixedTime(new Date());
  await page.fill('#diary-search', 'reep');
  await page.click('[data-online-search]');
  await page.getByText('Controleer bij merkproducten altijd het etiket.').waitFor();
  expect(await page.locator('[data-online-product]').count()).toBe(2);
  await page.fill('#diary-search', 'reepje');
  await page.click('[data-online-search]');
  await page.getByText('Wacht een paar seconden en zoek opnieuw.').waitFor();
  // Differs from the first search in capitals only, so its results return without the wait and
  // without a second request.
  await page.fill('#diary-search', 'REEP');
  await page.click('[data-online-search]');
  await page.click('[data-online-product="1"]');
  await page.click('#diary-entry-form [type=submit]');
  expect(asked).toHaveLength(1);
  expect(await tracker(page)).toMatchObject({
    foods: [{ barcode: KEY }],
    entries: [{ name: 'Reep 1', quantity: 1, unit: 'Portie (≈ 40 g)' }],
  });
});
