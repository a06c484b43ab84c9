/*
 * Checks the food diary in a real page: how a day changes, what can be undone, how food is found,
 * measured and typed, how own products are kept, and how the daily calorie target is set.
 * `somebody` signs in a new account with a prepared logbook, and `entry` and `diaryOf` build the
 * diary that goes into it. Tests work through the page and then read the tracker from the logbook
 * on the device, because a rounded figure on the page can hide what was stored. Tests that set the
 * clock themselves use written-out dates; the others count from `today`, which is taken anew
 * before each test.
 */
import type { Locator, Page } from 'playwright-core';
import { beforeEach, describe, expect, it } from 'vitest';
import { addDays, day } from '../src/ground/days';
import type { Logbook } from '../src/logbook/types';
import { type DiaryEntry, PelaDiaryCore } from '../src/nutrition/diary/diary-core';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import type { Intake } from '../src/training/plan/coach-core/types';
import { ableOffline, confirm, localLogbook, settledLogbook, signIn } from './support/app';
import { app, open } from './support/journeys';

/**
 * Gives each call of `somebody` an account of its own. Later steps read it again to sign in to
 * that same account, so they must come before another call.
 */
let people = 0;
async function somebody(more: Partial<Logbook> = {}, address = '/?view=diary'): Promise<Page> {
  const logbook = settledLogbook(more);
  const device = await app.signedIn(`eter${++people}@example.nl`, { consent: 'granted', logbook });
  open.push(device);
  // For '/' there is nothing more to load, as signing in has already left the page open. Other
  // addresses are loaded on top of that.
  if (address !== '/') await device.page.goto(app.server.url + address);
  await device.page.waitForSelector('#main:not([hidden])');
  return device.page;
}

const tracker = async (page: Page) => (await localLogbook(page)).data.tracker;
/**
 * The names in the order in which they are stored, so a test can check both what is there and
 * where it was put.
 */
const names = async (page: Page) => (await tracker(page)).entries.map(({ name }) => name);
const button = (page: Page, name: string | RegExp): Locator => page.getByRole('button', { name });
/** What is told, to everybody or only aloud. */
const toast = (page: Page, text: string) =>
  page.locator('[role=status]', { hasText: text }).first().waitFor();
let today = day();
beforeEach(() => {
  today = day();
});

/**
 * Each nutrient has a number, so that totals made from these entries are not marked as incomplete.
 * Tests about unknown values set a null themselves.
 */
const perUnit = {
  kcal: 50,
  protein: 1,
  carbs: 1,
  sugars: 1,
  fat: 1,
  saturated: 1,
  fiber: 1,
  salt: 1,
};
/**
 * `more` is spread last, so a test can replace what the core filled in, such as the date, the meal
 * or the quantity.
 */
const entry = (name: string, more: Partial<DiaryEntry> = {}): DiaryEntry => ({
  ...PelaDiaryCore.entry({ name, perUnit }),
  ...more,
});
/**
 * The set-up of the goal is marked as done, or the question about a calorie target could come in
 * between. The tests of the daily target start from a fresh tracker for that very reason.
 */
const diaryOf = (...entries: DiaryEntry[]): Partial<Logbook> => ({
  tracker: { ...PelaDiaryCore.fresh(), goalSetupDone: true, entries },
});

describe('a day', () => {
  it('follows the clock, while a form keeps the day on which it was opened', async () => {
    // The moments below are written in Amsterdam time. With the zone set on the device, midnight
    // falls where the test expects it, whatever zone the machine is in.
    const zone = { timezoneId: 'Europe/Amsterdam' };
    const device = await app.signedIn('nacht@example.nl', undefined, zone);
    open.push(device);
    const { page } = device;
    await page.clock.install({ time: '2026-12-31T23:58:00+01:00' });
    await page.goto(`${app.server.url}/?view=diary`);
    const shown = (date: string) => page.locator('.day-name', { hasText: date }).waitFor();
    await shown('Vandaag');
    await page.click('[data-diary-quick]');
    await page.fill('#diary-quick-form [name=name]', 'Oliebol');
    await page.fill('#diary-quick-form [name=kcal]', '220');
    // Moves the time from 23:58 to 00:01 without running the timers of the minutes in between, so
    // the app has to notice by itself that the day has changed. The quick form stays open
    // meanwhile.
    await page.clock.setSystemTime('2027-01-01T00:01:00+01:00');
    await shown('vrijdag 1 januari');
    // Two additions shortly after each other get different dates: the form was opened on 31
    // December and keeps it, while the water goes to the day that is now shown.
    await page.locator('#diary-quick-form [type=submit]').click();
    await page.locator('[data-water-quick="200"]').click();
    await expect
      .poll(async () => (await tracker(page)).water)
      .toMatchObject([{ date: '2027-01-01' }]);
    expect((await tracker(page)).entries).toMatchObject([{ date: '2026-12-31' }]);

    // Water from Home is always for today, also for who left the choice of a glass open.
    await page.click('#main-nav [data-view=home]');
    await page.locator('[data-dashboard-water]').first().click();
    await page.locator('.is-water', { hasText: 'Voor vandaag · vrijdag 1 januari' }).waitFor();
    // The choice of a glass was opened on 1 January and is still open. Its label has to move along
    // to 2 January, or the next glass would seem to be for yesterday.
    await page.clock.setSystemTime('2027-01-02T07:30:00+01:00');
    await page.locator('.is-water', { hasText: 'Voor vandaag · zaterdag 2 januari' }).waitFor();
    // Limited to what is visible, since a bar may still exist in a view that is hidden. At this
    // point the last glass is from the day before, so there is nothing to take back.
    const undo = page.locator('.undo-bar:visible');
    expect(await undo.count()).toBe(0);
    await page.locator('[data-dashboard-water-quick="300"]').click();
    await expect
      .poll(async () => (await tracker(page)).water.map(({ date }) => date))
      .toEqual(['2027-01-01', '2027-01-02']);

    // Nothing offers to take back what was added yesterday.
    await undo.waitFor();
    // The offer made on Home is found in the diary as well, until the date moves on to 3 January
    // and it goes away.
    await button(page, 'Dagboek bekijken').click();
    await undo.waitFor();
    await page.clock.setSystemTime('2027-01-03T00:00:05+01:00');
    await shown('zondag 3 januari');
    expect(await undo.count()).toBe(0);
    await page.goto(`${app.server.url}/?view=diary`);

    // A clock that is put back, a phone that slept for long, and the nights of an hour more or less.
    for (const [moment, date] of [
      ['2026-03-29T00:00:10+01:00', 'zondag 29 maart'],
      ['2026-03-30T00:00:10+02:00', 'maandag 30 maart'],
      ['2026-10-25T00:00:10+02:00', 'zondag 25 oktober'],
      ['2026-10-26T00:00:10+01:00', 'maandag 26 oktober'],
    ] as const) {
      // The first step goes back from January 2027 to March 2026, the later ones go forward. In
      // Amsterdam 29 March has 23 hours and 25 October has 25, so adding 24 hours to midnight
      // would come out an hour beside the next one.
      await page.clock.setSystemTime(moment);
      await shown(date);
    }
  });

  it('is noted without a connection and reaches the other device', async () => {
    const page = await somebody({}, '/');
    // Has to come before the connection is cut, while the page can still fetch what it needs.
    await ableOffline(page);
    await page.context().setOffline(true);
    await button(page, 'Dagboek bekijken').click();

    await button(page, 'Toevoegen aan Ontbijt').click();
    await page.fill('#diary-search', 'volkorenbr');
    await page.locator('.found .entry').first().click();
    await button(page, 'Meer').click();
    // One press on ‘Meer’ goes from 1 slice to 2, and 2 × 35 g is 70 g.
    expect(await page.locator('.sum').innerText()).toContain('70 g');
    await button(page, 'Toevoegen aan dagboek').click();
    await toast(page, 'Bewaard in je voedingsdagboek.');

    await button(page, 'Alleen calorieën').click();
    await page.fill('#diary-quick-form [name=name]', 'Lunch onderweg');
    await page.fill('#diary-quick-form [name=kcal]', '450');
    await page.locator('#diary-quick-form [type=submit]').click();
    await page.locator('[data-water-quick="300"]').click();
    await toast(page, 'Water toegevoegd.');

    const { entries, water } = await tracker(page);
    expect(entries).toMatchObject([
      {
        name: 'Volkorenbrood',
        quantity: 2,
        unit: 'snee (≈ 35 g)',
        meal: 'Ontbijt',
        date: today,
      },
      { name: 'Lunch onderweg', quantity: 1, unit: 'portie', perUnit: { kcal: 450, fat: null } },
    ]);
    expect(water).toMatchObject([{ ml: 300, date: today }]);
    // The quick entry has calories, but its fat is null: unknown, and not zero. A total that
    // includes it can be no more than a lower bound, hence the ≥.
    expect(await page.locator('.macro-amount').first().innerText()).toContain('≥');

    await page.context().setOffline(false);
    // Until the status is ok, the cloud may not have the two entries yet, and the other device
    // would sign in to an older diary.
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
    const other = await app.signedIn(`eter${people}@example.nl`);
    open.push(other);
    expect(await names(other.page)).toEqual(['Volkorenbrood', 'Lunch onderweg']);
  });

  it('starts with a known breakfast in three taps', async () => {
    const yesterday = { date: addDays(today, -1), meal: 'Ontbijt' } as const;
    // The bread is in the diary twice, yesterday and once more without that date, but may be
    // offered a single time among the recent foods.
    const page = await somebody(
      diaryOf(entry('Volkorenbrood', yesterday), entry('Appel', yesterday), entry('Volkorenbrood')),
    );
    await button(page, 'Toevoegen aan Ontbijt').click();
    expect(await page.locator('.recent strong').allInnerTexts()).toEqual([
      'Volkorenbrood',
      'Appel',
    ]);
    // Another meal is one press away, and comes along.
    await page.click('[data-choose-meal=Lunch]');
    // The meal chosen before picking a food must be filled in on the form. Going back and choosing
    // again changes it, so ‘Ontbijt’ is what is saved in the end.
    await page.locator('.recent button').first().click();
    expect(await page.inputValue('[name=meal]')).toBe('Lunch');
    await page.locator('[data-diary-back]').click();
    await page.click('[data-choose-meal=Ontbijt]');
    await page.locator('.recent button').first().click();
    await button(page, 'Toevoegen aan dagboek').click();
    await toast(page, 'Bewaard in je voedingsdagboek.');
    // New entries are added at the end of the list, so the last one is the breakfast of today.
    expect((await tracker(page)).entries.at(-1)).toMatchObject({ meal: 'Ontbijt', date: today });
  });

  it('takes back what was added and what was deleted', async () => {
    // A newer version of the application may know more of an entry.
    const first = { ...entry('Eerst'), mood: 'blij' };
    const second = entry('Daarna');
    const page = await somebody(diaryOf(first, second));
    await page.locator(`[data-diary-edit="${first.id}"]`).click();
    expect(await page.locator('#diary-entry-form').innerText()).toContain('blijven bewaard');
    await page.fill('[name=quantity]', '2,5');
    await button(page, 'Wijziging bewaren').click();
    // `first` includes `mood`, so this also proves that a field unknown to this version survives
    // an edit. The typed 2,5 is stored as the number 2.5.
    expect((await tracker(page)).entries[0]).toMatchObject({ ...first, quantity: 2.5 });

    await page.locator(`[data-diary-edit="${first.id}"]`).click();
    await page.locator('[data-entry-remove]').click();
    expect(await names(page)).toEqual(['Daarna']);
    await button(page, 'Ongedaan maken').click();
    const { entries } = await tracker(page);
    // What is taken back goes to the end of the list and not to its old place, but keeps its id.
    // After that the offer is gone, so it can't be put back twice.
    expect(entries.map(({ id }) => id)).toEqual([second.id, first.id]);
    expect(await button(page, 'Ongedaan maken').count()).toBe(0);
    // The button that was pressed disappears with the offer. The focus must then go to a button
    // for adding, and not fall back to the body of the page.
    const focused = () => page.evaluate(() => document.activeElement!.outerHTML);
    expect(await focused()).toContain('data-diary-add');

    // The same button also works the other way round: it removes something that was just added.
    await page.locator('[data-water-quick="200"]').click();
    await button(page, 'Ongedaan maken').click();
    expect((await tracker(page)).water).toEqual([]);
  });

  // Pairs of a name for the test title and an action that replaces the logbook on the device. An
  // undo offer from before must not bring an old entry into what comes after, so each way of
  // replacing is tried separately.
  const replacing: [string, (page: Page) => Promise<unknown>][] = [
    [
      'a wipe',
      async (page) => {
        // The event is sent straight to the button, as an ordinary click would wait for it to be
        // visible, and it may be in a section that is folded. The same goes for loading the cloud
        // version below.
        await page.locator('#delete-all').dispatchEvent('click');
        await confirm(page);
        await toast(page, 'Logboek gewist');
      },
    ],
    [
      'an import',
      async (page) => {
        // The file exists in memory alone, so nothing has to be written to disk. It holds one
        // entry with another name, which shows when the import has taken place.
        const buffer = Buffer.from(JSON.stringify(settledLogbook(diaryOf(entry('Nieuw')))));
        const file = { name: 'backup.json', mimeType: 'application/json', buffer };
        await page.setInputFiles('#import-file', file);
        await confirm(page);
        await expect.poll(() => names(page)).toEqual(['Nieuw']);
      },
    ],
    [
      'loading the version of the cloud',
      async (page) => {
        await page.locator('#cloud-load').dispatchEvent('click');
        await page.locator('#sync-detail', { hasText: 'Cloudversie geladen.' }).waitFor();
      },
    ],
    [
      'signing out',
      async (page) => {
        await page.click('#logout');
        // The number is read when this function runs, after `somebody`, so it is the same person
        // who signs in again and not a new one.
        await signIn(page, `eter${people}@example.nl`);
      },
    ],
  ];
  it.each(replacing)('offers no way back after %s', async (_, replace) => {
    const old = entry('Oud');
    const page = await somebody(diaryOf(old));
    await page.locator(`[data-diary-edit="${old.id}"]`).click();
    await page.locator('[data-entry-remove]').click();
    await button(page, 'Ongedaan maken').waitFor();
    // Waits until the deletion has been synchronised, so that the replacement starts from a state
    // in which device and cloud agree.
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
    await page.click('#cloud-status');
    await page.waitForSelector('#logout');
    await replace(page);
    // Opens the diary within the running page. Loading the address would start the page afresh,
    // and a missing offer would then say little about the replacement itself.
    await page.evaluate(() => dispatchEvent(new Event('pelaro-open-diary')));
    // Waits for the diary to be drawn, water buttons included, because the count of zero below
    // would also hold for a view that is still empty.
    await page.waitForSelector('#view-diary:not([hidden]) [data-water-quick]');
    expect(await page.locator('#view-diary [data-diary-undo]').count()).toBe(0);
  });

  it('keeps the size of a recipe portion apart from its count', async () => {
    const meal = entry('Curry', { unit: 'volwassen portie', quantity: 1.5 });
    const page = await somebody(diaryOf(meal));
    await page.locator(`[data-diary-edit="${meal.id}"]`).click();
    // A stored quantity of 1.5 is shown as one portion of size 1.5, and not as one and a half
    // portions of the ordinary size.
    expect(await page.isChecked('[name=unit][value="1.5"]')).toBe(true);
    expect(await page.inputValue('[name=quantity]')).toBe('1');
    await page.locator('.portion-sizes label', { hasText: 'Klein' }).click();
    await page.fill('[name=quantity]', '4');
    await button(page, 'Wijziging bewaren').click();
    // Size and count are multiplied again on saving: 4 small portions become 3, so a small one
    // counts for 0.75. The unit and the other fields stay the same.
    expect((await tracker(page)).entries).toEqual([{ ...meal, quantity: 3 }]);
  });

  it('of the past is shown on Home while new food is of today', async () => {
    const before = addDays(today, -1);
    const page = await somebody(diaryOf(entry('Soep', { date: before })), '/');
    await page.click('.food-day [data-dashboard-day-shift="-1"]');
    await page.locator('.food-day-log', { hasText: 'Soep' }).waitFor();
    const forward = await page.locator('[data-dashboard-day-shift="1"]').boundingBox();
    // The right edge is the left position plus the width. The exclamation marks are there because
    // Playwright returns null for an element that isn't visible, and the test then fails here.
    expect(forward!.x + forward!.width).toBeLessThanOrEqual(390);
    await page.click('[data-dashboard-water]');
    await page.click('[data-dashboard-water-quick="400"]');
    // Home shows yesterday at this moment, and still the water is noted for today.
    expect((await tracker(page)).water).toMatchObject([{ date: today, ml: 400 }]);
    await page.click('[data-diary-history]');
    // The link to the diary does take the shown day along, unlike the water above.
    expect(await page.inputValue('#diary-date')).toBe(before);
    // The address of the water view leads to the diary, which starts at today again: one step back
    // gives yesterday. After the step forward the button is disabled, as there is no going past
    // today.
    await page.goto(`${app.server.url}/?view=water`);
    await page.waitForSelector('#view-diary:not([hidden])');
    await page.click('[data-diary-shift="-1"]');
    expect(await page.inputValue('#diary-date')).toBe(before);
    await page.click('[data-diary-shift="1"]');
    expect(await page.locator('[data-diary-shift="1"]').isDisabled()).toBe(true);
  });
});

describe('choosing', () => {
  it('pages, filters and finds its way back', async () => {
    const page = await somebody();
    await page.click('[data-diary-add]:visible');
    await page.getByText('Typ wat je at, scan een barcode').waitFor();
    // Misspelt on purpose: the search has to suggest what was meant and still put the banana
    // first.
    await page.fill('#diary-search', 'bananne');
    await page.getByText('Bedoel je').waitFor();
    expect(await page.locator('.found .entry').first().innerText()).toContain('Banaan');
    await page.fill('#diary-search', 'banaan');
    const rows = page.locator('.found .entry');
    expect(await rows.first().innerText()).toContain('Banaan');
    await page.fill('#diary-search', 'kaas');
    // Results come 12 at a time, and asking for more adds the next 12 below the first.
    expect(await rows.count()).toBe(12);
    await page.click('[data-local-more]');
    expect(await rows.count()).toBe(24);

    await page.click('#diary-results summary');
    await button(page, 'Dranken').click();
    // The word has matches, but none among the drinks. The page must say that the filter is the
    // cause, or it would seem as if the product didn't exist.
    await page.getByText('Je filter verbergt passende producten.').waitFor();
    await button(page, 'Alle producten').click();
    // Taking the filter off starts again with the first 12, though 24 were open before.
    expect(await rows.count()).toBe(12);
    await rows.nth(3).click();
    await button(page, 'Iets anders kiezen').click();
    // Coming back from a product keeps the search text, so that nobody has to type it again.
    expect(await page.inputValue('#diary-search')).toBe('kaas');
    expect(await rows.count()).toBe(12);
  });

  it('converts what was counted into what is weighed', async () => {
    const page = await somebody();
    await page.click('[data-diary-add]:visible');
    await page.fill('#diary-search', 'volkorenbrood');
    await page.locator('.found .entry').first().click();
    const quantity = page.locator('[name=quantity]');
    await quantity.fill('2');
    await page.locator('.portion-sizes label', { hasText: 'Anders' }).click();
    // Switching to grams keeps the amount: 2 slices of 35 g become 70. Choosing a slice again
    // starts at 1, since 70 carried over as a number of slices would be far too much.
    expect(await quantity.inputValue()).toBe('70');
    await page.locator('.portion-sizes label', { hasText: 'snee' }).first().click();
    expect(await quantity.inputValue()).toBe('1');
    // Zero is refused by a message in the dialog, and nothing may have reached the diary.
    await quantity.fill('0');
    await button(page, 'Toevoegen aan dagboek').click();
    await page.locator('#diary-dialog [role=alert]', { hasText: 'groter dan 0' }).waitFor();
    expect((await tracker(page)).entries).toEqual([]);
  });
});

describe('what is typed', () => {
  it('may have its thousands separated where it is a whole number', async () => {
    const page = await somebody();
    await button(page, 'Alleen calorieën').click();
    await page.fill('#diary-quick-form [name=name]', 'Kerstdiner');
    // Calories are a whole number here, so the point separates thousands and 1.250 is stored as
    // 1250, not as one and a quarter.
    await page.fill('#diary-quick-form [name=kcal]', '1.250');
    await page.click('#diary-quick-form [type=submit]');
    await expect
      .poll(async () => (await tracker(page)).entries)
      .toMatchObject([{ perUnit: { kcal: 1250 } }]);
    await page.goto(`${app.server.url}/?view=data`);
    await page.fill('#diary-settings-goals-form [name=kcal]', '1.800');
    // A comma is accepted as a separator as well: 3,000 is read as 3000, although the comma is a
    // decimal sign in fields such as the quantity.
    await page.fill('#diary-settings-goals-form [name=water]', '3,000');
    await page.click('#diary-settings-goals-form [type=submit]');
    await toast(page, 'Dagdoelen bewaard.');
    expect((await tracker(page)).goals).toMatchObject({ kcal: 1800, water: 3000 });
  });

  it('is shown rounded, and keeps its decimals while nobody changes it', async () => {
    const eaten = entry('Stamppot', { quantity: 1.125 });
    // Values with more decimals than the form shows: 2252 / 4.184 is 538.2409… and appears as
    // 538,24, and 0.00254 appears as 0,0025. Fiber is null, to see that unknown stays unknown.
    const per100 = { ...perUnit, kcal: 2252 / 4.184, fat: 100 / 3, fiber: null, salt: 0.00254 };
    const foods = [{ id: 'koek', name: 'Koek van de bakker', unit: 'g' as const, per100 }];
    const page = await somebody({ tracker: { ...diaryOf(eaten).tracker!, foods } });
    await page.click(`[data-diary-edit="${eaten.id}"]`);
    // Saved without touching the quantity, so 1.125 has to be stored again exactly, whatever the
    // field made of it.
    await button(page, 'Wijziging bewaren').click();
    await toast(page, 'Bewaard in je voedingsdagboek.');
    expect((await tracker(page)).entries).toMatchObject([{ quantity: 1.125 }]);

    await page.click('[data-diary-add]:visible');
    await page.fill('#diary-search', 'bakker');
    await page.click('[data-custom-edit]');
    expect(await page.inputValue('#diary-custom-form [name=kcal]')).toBe('538,24');
    expect(await page.inputValue('#diary-custom-form [name=salt]')).toBe('0,0025');
    await page.fill('#diary-custom-form [name=fat]', '33,3');
    await button(page, 'Product bewaren').click();
    await toast(page, 'Eigen product bewaard.');
    // Just the fat was typed, so just the fat may change. Reading the whole form back would turn
    // 538.2409… into 538.24 and lose a little with each edit.
    expect((await tracker(page)).foods[0]!.per100).toEqual({ ...per100, fat: 33.3 });
  });
});

describe('own products', () => {
  it('are typed from a label, and corrected without changing what was eaten', async () => {
    const page = await somebody();
    await page.click('[data-diary-add]:visible');
    await page.click('[data-diary-custom]');
    await page.click('[data-custom-label]');
    await page.fill('#diary-custom-form [name=name]', 'Koek van de bakker');
    // Above the limit of 1000, so the form must refuse it and stay open for the correction.
    await page.fill('#diary-custom-form [name=kcal]', '1200');
    await button(page, 'Product bewaren').click();
    await page.getByText('Vul een getal in van 0 tot 1000.').waitFor();
    await page.fill('#diary-custom-form [name=kcal]', '412,5');
    await button(page, 'Product bewaren').click();
    // Fat was left empty on the label form. It is reported as unknown and stored as null, because
    // a 0 would claim that the product has none.
    await page.locator('.sum', { hasText: 'Vet onbekend' }).waitFor();
    await page.fill('[name=quantity]', '40');
    await button(page, 'Toevoegen aan dagboek').click();
    const before = await tracker(page);
    expect(before.foods).toMatchObject([{ per100: { kcal: 412.5, fat: null } }]);

    await page.click('[data-diary-add]:visible');
    await page.fill('#diary-search', 'bakker');
    await page.click('[data-custom-edit]');
    await page.fill('#diary-custom-form [name=kcal]', '300');
    // A typed 0 does count as known: the sum now says 0,0 g where it said unknown before.
    await page.fill('#diary-custom-form [name=fat]', '0');
    await button(page, 'Product bewaren').click();
    await page.locator('.sum', { hasText: '0,0 g vet' }).waitFor();
    const after = await tracker(page);
    // An entry keeps the values it was eaten with. The 40 g of before still counts with 412.5 kcal
    // per 100 g, while the product itself now has 300.
    expect(after.entries).toEqual(before.entries);
    expect(after.foods).toMatchObject([{ per100: { kcal: 300, fat: 0 }, labelEdited: true }]);
  });

  it('are composed from others and eaten again by the portion', async () => {
    const page = await somebody();
    await page.click('[data-diary-add]:visible');
    await page.click('[data-diary-custom]');
    await page.click('[data-custom-compose]');
    await page.fill('#diary-compose-form [name=name]', 'Boterham met pindakaas');
    await page.fill('#diary-compose-form [name=portions]', '2');
    for (const [food, grams] of [
      ['volkorenbrood', '300'],
      ['pindakaas', '50'],
    ] as const) {
      // Leaves the form of the dish for the search and comes back with an ingredient. This happens
      // twice, so the name and the portions typed earlier have to survive it, which is checked
      // after the loop.
      await page.click('[data-compose-add]');
      expect(await page.locator('[data-diary-scan]').count()).toBe(1);
      await page.fill('#diary-search', food);
      await page.locator('.found .entry').first().click();
      // Amounts are given in grams and not in the food's own portions, so that the weight of the
      // dish can be worked out from them.
      await page.locator('.portion-sizes label', { hasText: 'Anders' }).click();
      await page.fill('[name=quantity]', grams);
      await button(page, 'Toevoegen aan gerecht').click();
    }
    expect(await page.inputValue('#diary-compose-form [name=name]')).toBe('Boterham met pindakaas');
    // 300 g of bread and 50 g of peanut butter make 350 g, and over 2 portions that is 175 g each.
    await page.locator('.sum', { hasText: '175 g' }).waitFor();
    await button(page, 'Gerecht bewaren').click();
    await page.locator('.portion-sizes label', { hasText: 'portie' }).waitFor();
    await button(page, 'Toevoegen aan dagboek').click();
    const { entries, foods } = await tracker(page);
    // One portion is filled in to begin with, and the unit carries the weight worked out above.
    expect(entries).toMatchObject([{ quantity: 1, unit: 'portie (≈ 175 g)' }]);
    expect(foods).toMatchObject([
      { portion: 175, portionName: 'portie', composed: { portions: 2 } },
    ]);
  });
});

describe('the daily target', () => {
  /** Somebody whose profile says everything but the situation of the moment. */
  const profile = (more: Partial<Intake>): Partial<Logbook> => {
    // These numbers come back in the written-out formula further down, so changing one of them
    // means changing the expected text too.
    const body = { sex: 'female', age: 30, height: 170, weight: 80, activity: 'light' } as const;
    const coaching = PelaCoachCore.generate(
      { ...PelaCoachCore.defaults(), ...body, ...more },
      today,
    );
    // The tracker is fresh, so the set-up of the goal is still open and Home will ask for it.
    return { coaching, tracker: PelaDiaryCore.fresh() };
  };
  // Forced, because a radio button may be covered by its own label, and Playwright would then wait
  // for it in vain.
  const answer = async (page: Page, question: string, value: string) =>
    page.locator(`[name=${question}][value=${value}]`).check({ force: true });

  it('is asked for at the start, worked out and explained', async () => {
    const page = await somebody(profile({ goal: 'loss', targetWeight: 70 }), '/');
    await page.getByRole('heading', { name: 'Wat is jouw dagelijkse caloriedoel?' }).waitFor();
    await button(page, 'Bereken een startdoel').click();
    // The profile already has the sex, age, height and weight. Three questions are left, few
    // enough to be shown without steps.
    expect(await page.locator('#calorie-setup fieldset').count()).toBe(3);
    expect(await page.locator('#calorie-setup .steps').count()).toBe(0);
    // With questions still unanswered, calculating must not lead to a proposal that can be
    // accepted.
    await button(page, 'Berekenen').click();
    expect(await page.locator('[data-calorie-accept]').count()).toBe(0);

    await answer(page, 'medical', 'false');
    await answer(page, 'pregnant', 'false');
    // Putting it off keeps the two answers given so far, and the button on Home leads back to
    // them.
    await button(page, 'Later verder').click();
    await button(page, /Verder met vragenlijst/).click();
    expect(await page.isChecked('[name=pregnant][value=false]')).toBe(true);
    await answer(page, 'breastfeeding', 'none');
    await button(page, 'Berekenen').click();
    await page.locator('#calorie-setup summary', { hasText: 'Hoe berekenen we dit?' }).click();
    // Worked out: 800 + 1062.5 − 150 − 161 = 1551.5, shown rounded as 1.552. The page has to show
    // the sum with this person's own numbers in it.
    await page
      .locator('#calorie-setup')
      .getByText('10 × 80 kg + 6,25 × 170 cm − 5 × 30 jaar − 161 = 1.552 kcal')
      .waitFor();
    await page.click('[data-calorie-accept]');
    const { data } = await localLogbook(page);
    expect(data.tracker).toMatchObject({ goalSetupDone: true, goals: { kcalSource: 'profile' } });
    // Accepting ends the questionnaire, so its half-finished state must be gone from the logbook;
    // otherwise Home would go on offering to continue.
    expect(data.onboarding).toBeUndefined();

    // A weigh-in moves it along; a number that was typed stays.
    const before = data.tracker.goals.kcal!;
    await page.click('#dashboard-measure');
    await page.fill('#weight-kg', '75');
    await page.click('#weight-form [type=submit]');
    await toast(page, 'Caloriedoel:');
    // In the formula 5 kg less means 10 × 5 = 50 kcal less, so the target has to go down with the
    // weight as long as it comes from the profile.
    expect((await tracker(page)).goals.kcal).toBeLessThan(before);
    await page.goto(`${app.server.url}/?view=data`);
    await page.fill('#diary-settings-goals-form [name=kcal]', '1700');
    await page.click('#diary-settings-goals-form [type=submit]');
    await toast(page, 'Dagdoelen bewaard.');
    // A typed number changes the source to manual, while the water goal stays. Adopting the
    // calculated target afterwards sets the source back to the profile.
    expect((await tracker(page)).goals).toEqual({ kcal: 1700, water: 2000, kcalSource: 'manual' });
    await page.click('[data-calorie-adopt]');
    expect((await tracker(page)).goals.kcalSource).toBe('profile');
  });

  it('can be left out, and is not offered where a number would do harm', async () => {
    const page = await somebody({ tracker: PelaDiaryCore.fresh() }, '/');
    await page.getByRole('heading', { name: 'Wat is jouw dagelijkse caloriedoel?' }).waitFor();
    // Closing is no answer: the question stays with the bell, where it can be declined for good.
    await button(page, 'Sluiten').click();
    await page.click('#attention-button');
    await button(page, 'Geen dagdoel').click();
    await page.click('.tavo-confirm .is-primary');
    await toast(page, 'Zonder caloriedoel verder.');
    // The two fields together tell apart somebody who wants no target from somebody who was not
    // asked yet. In both cases there may be no number.
    expect(await tracker(page)).toMatchObject({ goalSetupDone: true, goals: { kcal: null } });

    const healthProfile: Logbook['healthProfile'] = {
      version: 1,
      situation: 'none',
      breastfeeding: 'exclusive',
      dueDate: '',
      endedDate: '',
      checkAfter: '',
      consentAt: today,
      trainingReview: false,
    };
    // This profile would give a target for losing weight if the situation allowed it. The set-up
    // is marked as done so that the opening question doesn't come up first.
    const person = profile({ goal: 'loss', targetWeight: 70 });
    person.tracker!.goalSetupDone = true;
    const other = await somebody({ ...person, healthProfile }, '/?view=data');
    // The form has to be there before the offers are counted, or zero would merely mean that the
    // settings were not drawn yet.
    await other.locator('#diary-settings-goals-form').waitFor();
    expect(
      await other
        .locator('[data-calorie-plan], #diary-settings-goals-form [data-calorie-estimate]')
        .count(),
    ).toBe(0);

    // Nor is anybody asked to go on who began before the situation was shared…
    const onboarding = { version: 1, nutrition: { answers: {}, step: 0 } } as const;
    const begun = await somebody({ ...person, healthProfile, onboarding }, '/');
    await begun.locator('.home-actions').waitFor();
    expect(await button(begun, /Verder met vragenlijst/).count()).toBe(0);
    // …and a page that doesn't know of it yet opens the situation, with the reason.
    await begun.evaluate(() => {
      // Setting the dataset property creates the attribute on which the app recognises the
      // request. The click has to reach a listener higher up in the document, as the button has
      // none itself.
      const stale = document.createElement('button');
      stale.dataset.calorieEstimate = '';
      document.body.append(stale);
      stale.click();
      stale.remove();
    });
    await toast(begun, 'In jouw situatie berekent Tavomi geen automatisch caloriedoel.');
    // The modal dialog that opens must be the one about the situation, where breastfeeding is
    // mentioned, and the calorie questionnaire must have stayed closed.
    expect(await begun.locator('dialog:modal').getByText('Borstvoeding').count()).toBeGreaterThan(
      0,
    );
    expect(await begun.locator('#calorie-setup[open]').count()).toBe(0);
  });
});
