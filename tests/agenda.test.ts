/*
 * Plans a week in a real browser and compares what the page shows with what the local logbook
 * keeps. The first test is one long journey in which each step builds on the one before: a weekly
 * time, a move to another day, a dish, a reload and a removal. The second starts from a logbook
 * that already has a weekly time and skips one training.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { addDays, day, monday, weekday } from '../src/ground/days';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { type App, localLogbook, openApp, settledLogbook } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

const agenda = async (page: Page) => (await localLogbook(page)).data.agenda!;
/**
 * Taken again before each test, so that a run that passes midnight does not go on with the date of
 * yesterday.
 */
let today = day();
beforeEach(() => {
  today = day();
});

/** A field that opens a sheet of its own takes a value as if it was chosen there. */
const choose = (page: Page, field: string, value: string) =>
  page.locator(`#agenda-dialog [name="${field}"]`).evaluate((element, chosen) => {
    // Setting a value from code fires no event, so the change is sent by hand; it bubbles to reach
    // listeners higher up in the dialog.
    (element as HTMLInputElement).value = chosen;
    element.dispatchEvent(new Event('change', { bubbles: true }));
  }, value);

test('a week is planned, one training moves, and a dish is put on a day', async () => {
  // Still to come, and in the same week whenever there is one.
  const later = weekday(today) < 6 ? addDays(today, 1) : today;
  // The plan has to exist before signing in, as the agenda takes its training A from it.
  const coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), today);
  const { page, errors } = await app.signedIn('anna@example.nl', {
    consent: 'granted',
    logbook: settledLogbook({ coaching }),
  });
  await page.click('#main-nav [data-view=agenda]');

  await page.click('.agenda-add[data-agenda-week]');
  // A day without a time is refused with a message, and the form stays open to be completed.
  await choose(page, 'agenda-day-A', String(weekday(today)));
  await page.click('#agenda-week-form .is-primary');
  await page.getByText('Kies ook een tijd voor').waitFor();
  await choose(page, 'agenda-time-A', '19:15');
  await page.click('#agenda-week-form .is-primary');
  // A closed dialog is not visible, and Playwright waits for something visible by default, so this
  // asks for its presence alone.
  await page.waitForSelector('#agenda-dialog:not([open])', { state: 'attached' });
  expect((await agenda(page)).slots).toEqual([
    { task: 'A', weekday: weekday(today), time: '19:15' },
  ]);
  await page.locator('.agenda-item', { hasText: '19:15' }).waitFor();

  await page.click('.agenda-item [data-agenda-menu]');
  await page.click('.agenda-item [data-agenda-move]');
  await choose(page, 'date', later);
  await choose(page, 'time', '07:30');
  await page.click('#agenda-date-form .is-primary');
  await page.locator('.agenda-item', { hasText: 'deze week verplaatst' }).waitFor();
  // The move is kept as a date for this task, apart from the weekly slot saved above.
  expect((await agenda(page)).dates).toEqual([{ task: 'A', date: later, time: '07:30' }]);

  await page.click('[data-agenda-pick-meal=dinner]');
  await page.fill('#agenda-dialog [name=query]', 'zalm');
  // The count is read aloud at each letter, and not the dishes themselves.
  const told = page.locator('#agenda-dialog [role=status]');
  // Polled because the count follows the typing; the whole text has to be a number and one word,
  // so no dish may slip in.
  await expect.poll(() => told.innerText()).toMatch(/^\d+ gevonden$/);
  await page.locator('#agenda-dialog [data-agenda-meal]').first().click();
  await page.click('#agenda-meal-form [data-agenda-slot=lunch]');
  // The dish was picked for dinner, but choosing lunch in the form also sets the time, here to
  // 12:30.
  expect(await page.inputValue('#agenda-meal-form [name=time]')).toBe('12:30');
  await page.click('#agenda-meal-form .is-primary');
  await page.locator('.agenda-item', { hasText: '12:30' }).waitFor();
  // The test chose no date for the dish: it lands on the day to which the training was just moved.
  expect((await agenda(page)).meals).toMatchObject([{ slot: 'lunch', date: later, adults: 2 }]);

  // What was planned is there after the page was closed.
  await page.reload();
  await page.locator(`[data-agenda-date="${later}"]`).click();
  // The moved training at 07:30 and the lunch at 12:30.
  await expect.poll(() => page.locator('.agenda-item').count()).toBe(2);
  // The lunch is the later of the two, so its menu is the last one.
  await page.locator('.agenda-item [data-agenda-menu]').last().click();
  await page.locator('.agenda-item [data-agenda-edit]').click();
  await page.click('#agenda-meal-form [data-agenda-delete]');
  await page.click('.tavo-confirm .is-primary');
  await page.getByText('Maaltijd verwijderd.').waitFor();
  expect((await agenda(page)).meals).toEqual([]);
  expect(errors).toEqual([]);
});

test('a training is skipped for one week', async () => {
  // The constant keeps the version as the literal 1 that the logbook's type asks for, instead of
  // any number.
  const agendaOf = { version: 1 as const, meals: [], reminders: false };
  const slots = [{ task: 'A', weekday: weekday(today), time: '18:00' }];
  const logbook = settledLogbook({ agenda: { ...agendaOf, slots } });
  const { page } = await app.signedIn('bas@example.nl', { consent: 'granted', logbook });
  await page.click('#main-nav [data-view=agenda]');
  await page.click('.agenda-item [data-agenda-menu]');
  await page.click('.agenda-item [data-agenda-skip]');
  await page.click('.tavo-confirm .is-primary');
  await page.locator('.agenda-item.is-skipped', { hasText: 'Overgeslagen' }).waitFor();
  // The skip is filed under the Monday of this week, so it belongs to this week and not to the
  // weekly slot.
  expect((await localLogbook(page)).data.weekly[monday(today)]!.skipped).toEqual(['A']);
});
