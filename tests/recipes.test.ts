/*
 * Drives the recipe screens in a real browser against one app that opens before the tests and
 * closes after them. Each test signs in under its own address, so no test builds on the logbook of
 * another. Steps go through the page as clicks and typing; what came of them is read back from the
 * text on screen and from the logbook that the browser keeps. Within a test the order matters: the
 * dish picked early on is the one that is later altered, planned and logged.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { day } from '../src/ground/days';
import {
  type App,
  ableOffline,
  localLogbook,
  openApp,
  placeInWindow,
  scrollDownTo,
  settledLogbook,
} from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
// When openApp fails there is no app yet, and the optional call keeps a second error from covering
// the first.
afterAll(() => app?.close());

const logbook = async (page: Page) => (await localLogbook(page)).data;
/**
 * Text that isn't a plain number becomes NaN, which fails each comparison made with it.
 */
const count = (page: Page) => page.locator('.recipe-count strong').textContent().then(Number);
/**
 * evaluateAll doesn't wait, so a list that isn't there gives an empty array and no error. White
 * space is folded so that two drawings of the same list compare as equal.
 */
const lines = (page: Page) =>
  page
    .locator('#recipe-ingredient-list > li')
    .evaluateAll((items) => items.map((item) => item.textContent!.replace(/\s+/g, ' ').trim()));
/**
 * Stays text, because energy that can't be known is shown as a dash.
 */
const energy = (page: Page) => page.locator('.nutrition .energy td').last().textContent();

test('tonight’s dinner is found, cooked for three, made one’s own, noted and planned, offline too', async () => {
  const { page, errors, context } = await app.signedIn('kok@example.nl');
  await page.click('#main-nav [data-view=food]');
  await page.waitForSelector('.recipe-card');
  expect(await count(page)).toBe(478);

  await page.click('[data-recipe-kind=meals]');
  // The two spaces between the words must not keep the search from finding dishes.
  await page.fill('#recipe-search', 'linzen  ui');
  await expect.poll(() => count(page)).toBeLessThan(40);
  await page.click('[data-recipe-filters]');
  await page.click('[data-recipe-chip=time][data-value="45"]');
  await page.click('[data-recipe-chip=source][data-value=vega]');
  const found = await count(page);
  // The poll for less than 40 would accept an empty list too. This rules that out, with two
  // filters on top of the search.
  expect(found).toBeGreaterThan(0);
  await page.click('[data-recipe-unfilter=source]');
  await page.click('[data-recipe-reset]');
  // The reset empties the search and the filters but leaves the chosen kind: 372 meals are
  // counted, not the 478 of the start.
  await expect.poll(() => count(page)).toBe(372);
  expect(await page.inputValue('#recipe-search')).toBe('');
  await page.click('[data-recipe-filters]');

  // Back leads to the same place in the list, with the heart that was given.
  const card = page.locator('.recipe-card').nth(9);
  await card.locator('[data-recipe-favourite]').click();
  const id = (await card.locator('[data-snack]').getAttribute('data-snack'))!;
  // The tenth card lies below the first screen, so the click on its heart had to scroll. Without
  // that, the check on the place further down would prove nothing.
  expect(await page.evaluate(() => scrollY)).toBeGreaterThan(300);
  const place = await placeInWindow(card);
  await card.locator('[data-snack]').click();
  await page.waitForSelector('#recipe-name');
  expect(new URL(page.url()).searchParams.get('snack')).toBe(id);
  // The dish opens at the top, so the place in the list can't be a leftover: going back has to
  // restore it.
  expect(await page.evaluate(() => scrollY)).toBe(0);
  await page.goBack();
  await card.waitFor();
  await expect.poll(() => placeInWindow(card)).toBe(place);
  // What is tapped is kept a moment after it shows.
  await expect.poll(async () => (await logbook(page)).recipeFavorites).toEqual([id]);
  await page.goForward();
  await page.waitForSelector('#recipe-name');

  // Everything follows who eats along; a table without anybody changes nothing.
  const [before, forTwo] = [await lines(page), await energy(page)];
  await page.fill('#recipe-adults', '3');
  await expect.poll(() => lines(page)).not.toEqual(before);
  expect(await energy(page)).not.toBe(forTwo);
  expect(await page.textContent('#recipe-yield-label')).toBe('3 volwassenen + 0 kinderen');
  const forThree = await lines(page);
  // With the children at 0 already, this leaves nobody to eat. The lines must stay those for
  // three, the last number that was accepted, and not fall back to the ones before.
  await page.fill('#recipe-adults', '0');
  await page.getByText('Kies minstens één eter').waitFor();
  expect(await lines(page)).toEqual(forThree);
  // The field still holds the refused 0, so 3 has to return before the table is saved as the usual
  // one.
  await page.fill('#recipe-adults', '3');
  await page.click('[data-recipe-usual=yes]');
  await page.getByText('Standaard bijgewerkt.').waitFor();
  expect((await logbook(page)).mealHousehold.adults).toBe(3);

  // Index 0 is the first line of the list. The stored index and the later looks at the first line
  // depend on it.
  await page.click('[data-replace-ingredient="0"]');
  await page.fill('#replacement-name', 'tofu');
  await page.click('[data-replacement-matches] [data-replacement-food=tofu]');
  // Typed with a decimal comma, kept as the number 250.5.
  await page.fill('#replacement-amount', '250,5');
  // A replacement isn't taken while the account is being saved.
  await expect.poll(async () => (await localLogbook(page)).dirty).toBe(false);
  await page.click('#recipe-replacement-form [type=submit]');
  await page.getByText('Jouw receptvariant').waitFor();
  expect((await lines(page))[0]).toContain('tofu');
  expect((await logbook(page)).recipeReplacements).toMatchObject([
    { recipeId: id, index: 0, food: 'tofu', amount: 250.5, unit: 'g' },
  ]);

  await page.locator('[data-agenda-meal]').click();
  // Two differs from the three just saved as usual. With equal numbers the label further down
  // couldn't tell whether the plan or the household had set it.
  await page.fill('#agenda-meal-form [name=adults]', '2');
  await page.click('#agenda-meal-form .is-primary');
  await expect.poll(async () => (await logbook(page)).agenda?.meals.length).toBe(1);
  expect((await logbook(page)).agenda!.meals).toMatchObject([
    { recipe: id, date: day(), adults: 2 },
  ]);

  // The plan brings its own eaters along, without asking whether that is usual.
  await page.locator('[data-agenda-recipe]').first().click();
  await page.getByText('2 volwassenen + 0 kinderen').waitFor();
  expect(await page.locator('[data-recipe-usual]').count()).toBe(0);

  // From the day it was planned on, back leads to the dish.
  await page.goBack();
  await page.waitForSelector('.agenda-item');
  await page.goBack();
  await page.waitForSelector('#recipe-name');

  // Has to come before the connection goes, or the reload would have nothing to load the app from.
  await ableOffline(page);
  await context.setOffline(true);
  await page.reload();
  await page.waitForSelector('#recipe-name');
  // Without a connection the tofu can only come from what the device has kept.
  expect((await lines(page))[0]).toContain('tofu');
  await page.locator('[data-log-recipe]').first().click();
  await page.click('#diary-dialog button[type=submit]');
  await expect.poll(async () => (await logbook(page)).tracker.entries.length).toBe(1);
  expect((await logbook(page)).tracker.entries).toMatchObject([{ recipeId: id, date: day() }]);
  expect(errors).toEqual([]);
});

test('an allergy is told once and kept everywhere, on a desktop in English', async () => {
  // The warnings below need a dish that falls under the exclusion of milk; another dish here may
  // leave nothing to warn about.
  const meal = { recipe: 'meal-pasta-zalm', slot: 'dinner' as const, adults: 2, children: 0 };
  const agenda = {
    version: 1 as const,
    reminders: false,
    slots: [],
    meals: [{ ...meal, id: 'planned', date: day(), time: '18:00' }],
  };
  const { page, errors } = await app.signedIn(
    'eve@example.nl',
    { consent: 'granted', logbook: settledLogbook({ agenda, recipePreferences: undefined }) },
    { viewport: { width: 1280, height: 800 }, isMobile: false },
  );
  // Put off, the questions wait on Home.
  await page.waitForSelector('#recipe-preferences-dialog[open]');
  // By keyboard nobody lands on another button when one can go no further.
  await page.locator('[data-pref-step=children][data-by="1"]').press('Enter');
  // One up and one down brings the count back to its lowest. The minus button can do no more then,
  // and the focus has to land on dialog-children.
  await page.locator('[data-pref-step=children][data-by="-1"]').press('Enter');
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('dialog-children');
  await page.click('[data-pref-next]');
  // The back button shows that the next questions are there, so Escape leaves halfway through and
  // not at the start.
  await page.waitForSelector('[data-pref-back]');
  await page.keyboard.press('Escape');
  // Whoever looks at them by the gear and leaves by Escape has answered nothing either.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('tavomi-open-module', { detail: 'snacks' })),
  );
  await page.click('button[data-recipe-preferences]');
  await page.locator('#recipe-preferences-dialog [data-pref-close]').last().waitFor();
  await page.keyboard.press('Escape');
  await page.click('#main-nav [data-view=home]');
  // That this button still stands on Home shows that neither Escape counted as an answer.
  await page.click('button[data-recipe-onboarding]');
  await page.getByText('Wat past op jouw bord?').waitFor();
  await page.click('#dialog-allergens > summary');
  await page.click('#dialog-allergens [data-value=milk]');
  await page.click('[data-pref-next]');
  // A closed dialog isn't visible, and waiting for visibility is the default, so the wait asks
  // only for its presence in the page.
  await page.waitForSelector('#recipe-preferences-dialog:not([open])', { state: 'attached' });
  expect((await logbook(page)).recipePreferences).toEqual({
    version: 1,
    introduced: true,
    diet: 'all',
    exclude: ['milk'],
  });
  // What was planned before stays, and tells it wherever it stands.
  const warning = 'Dit gerecht valt onder je uitsluitingen.';
  await page.locator('.planned-row', { hasText: warning }).waitFor();
  await page.click('#main-nav [data-view=agenda]');
  await page.locator('.agenda-item', { hasText: warning }).waitFor();

  // Written straight to storage, and picked up by the page load that follows.
  await page.evaluate(() => localStorage.setItem('tavomi-language', 'en'));
  await page.goto(`${app.server.url}/?view=snacks`);
  await page.getByText('dishes hidden by your preferences').waitFor();
  const shown = await count(page);
  expect(shown).toBeLessThan(478);

  // A product of which nothing is known may hold milk.
  const first = page.locator('[data-snack]').first();
  const id = await first.getAttribute('data-snack');
  await first.click();
  await page.click('[data-replace-ingredient="0"]');
  await page.fill('#replacement-name', 'yoghurt');
  await page.getByText('nutrition and allergens unknown').waitFor();
  // count() doesn't wait, and zero would also hold before the suggestions were drawn; hence the
  // wait for the text first. With milk excluded, yoghurt brings up no known food.
  expect(await page.locator('[data-replacement-food]').count()).toBe(0);
  await page.fill('#replacement-name', 'something from the cupboard');
  await page.getByText('nutrition and allergens unknown').waitFor();
  await page.click('#recipe-replacement-form [type=submit]');
  await page.getByText('This dish falls under your exclusions.').waitFor();
  // One ingredient without known values makes the energy of the whole dish unknown, where a sum of
  // the rest would come out too low.
  expect(await energy(page)).toBe('—');
  await page.click('[data-recipe-back]');
  // Exactly one dish fewer than before: the altered one now counts as excluded itself. The next
  // check makes sure that it is this one.
  await expect.poll(() => count(page)).toBe(shown - 1);
  expect(await page.locator(`[data-snack="${id}"]`).count()).toBe(0);

  await page.click('#main-nav [data-view=agenda]');
  await page.click('[data-agenda-pick-meal=dinner]');
  await page.waitForSelector('#agenda-dialog [data-agenda-meal]');
  // The name of the dish that is found holds neither of these words, so this search looks further
  // than names.
  await page.fill('#agenda-dialog [name=query]', 'chopped tomatoes');
  await page.getByText('Spaghetti with meat sauce').waitFor();
  // Feta is made of milk, so the exclusion has to hold in this dialog as well.
  await page.fill('#agenda-dialog [name=query]', 'feta');
  await page.getByText('No recipe found').waitFor();
  await page.keyboard.press('Escape');

  await page.click('#main-nav [data-view=home]');
  await page.click('[data-home-recipes-hide]');
  await page.click('[data-home-recipes-answer=week]');
  await page.waitForSelector('.recipes-card', { state: 'detached' });
  await page.click('#cloud-status');
  // The answer for a week hides the card for a while only, and the box below brings it back
  // sooner.
  await page.getByText('Returns automatically on Monday').waitFor();
  await page.locator('[data-home-recipes]').check();
  await expect
    .poll(async () => (await logbook(page)).homePreferences)
    .toEqual({
      recipesHidden: false,
      recipesDismissedWeek: '',
    });
  expect(errors).toEqual([]);
});

test('far down the list that the page was opened on, a card is found where it was left', async () => {
  const { page, errors } = await app.signedIn('ver@example.nl');
  await page.goto(`${app.server.url}/?view=snacks`);
  await page.waitForSelector('.recipe-card');
  // The card with index 80 is the 81st, which isn't there until more of the list has been asked
  // for.
  for (let more = 0; more < 3; more++) await page.dispatchEvent('[data-recipe-more]', 'click');
  const card = page.locator('[data-snack]').nth(80);
  await scrollDownTo(card);
  const place = await placeInWindow(card);
  // The browser's own way back and the button on the page must both end at the same place. The
  // second round starts from where the first one left the list.
  for (const back of [() => page.goBack(), () => page.click('[data-recipe-back]')]) {
    // An ordinary click may scroll the card into view first and so shift the place that was just
    // measured.
    await card.dispatchEvent('click');
    await page.waitForSelector('#recipe-name');
    await back();
    expect(await placeInWindow(card)).toBe(place);
  }
  expect(errors).toEqual([]);
});
