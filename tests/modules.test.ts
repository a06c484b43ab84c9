/*
 * Checks how an account chooses the parts of the app it uses, and what the menu, the Home screen
 * and leftover buttons do after that choice. The app is opened once; each test signs in its own
 * account and puts it in the shared device. The hook after each test closes that device and looks
 * at its errors, so a new test has to assign device before anything else. What was chosen is read
 * back from the logbook on the device, next to what the page shows.
 */
import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { TrainingCore } from '../src/logbook';
import { type App, type Device, localLogbook, openApp } from './support/app';

let app: App;
let device: Device;

beforeAll(async () => {
  app = await openApp();
});
afterEach(async () => {
  // Closed before the check, so a test with errors does not leave its browser context open. The
  // list covers the whole test, as it is looked at only here.
  await device.context.close();
  expect(device.errors).toEqual([]);
});
afterAll(() => app?.close());

/**
 * Reads the logbook again at each call, so it also shows what was saved since the last one.
 */
const preferences = async (page: Page) => (await localLogbook(page)).data.modulePreferences;
const ready = (page: Page) => page.waitForSelector('#main:not([hidden])');

it('has a new account choose before anything else, also after a reload, by keyboard alone', async () => {
  device = await app.signedIn('nieuw@example.nl', { consent: 'granted' });
  const { page } = device;
  // Both rounds make the same checks, so a reload is no way around the question. The name of the
  // round is shown when the dialog turns out to be gone.
  for (const round of ['first', 'reloaded']) {
    if (round === 'reloaded') await page.reload();
    await ready(page);
    await page.getByRole('heading', { name: 'Wat wil je met Tavomi doen?' }).waitFor();
    // Pressed more than once because a browser may let a page hold back the first Escape and still
    // close the dialog at a later one.
    for (let times = 0; times < 3; times++) await page.keyboard.press('Escape');
    expect(await page.isVisible('#module-dialog'), round).toBe(true);
    expect(await page.getByRole('button', { name: 'Annuleren' }).count()).toBe(0);
    expect(await page.getByRole('button', { name: 'Verder' }).isDisabled()).toBe(true);
  }
  expect((await preferences(page))?.status).toBe('pending');

  // The number of tabs follows the focus order in the dialog: two to the fitness box, four more to
  // the button that confirms. Another control in between changes these counts.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  expect(await page.getByLabel('Werken aan je fitheid').isChecked()).toBe(true);
  for (let times = 0; times < 4; times++) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.waitForSelector('#module-dialog', { state: 'hidden' });
  expect(await preferences(page)).toMatchObject({ status: 'configured', enabled: ['training'] });
  // The coach asks the first question; who puts it off finds it on Home.
  await page.getByRole('heading', { name: 'Wat wil je bereiken?' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Verder met vragenlijst' }).waitFor();
  // Compared as a whole list, so a tab of a part that was not chosen fails the test too.
  expect(await page.locator('#main-nav button').allInnerTexts()).toEqual(['Home', 'Trainen']);

  await page.reload();
  await ready(page);
  expect(await page.isVisible('dialog[open]')).toBe(false);
});

it('tells an account from before the choice once, and leaves everything on', async () => {
  // Unlike the new account above, this one brings a logbook. Escape now does close the dialog, and
  // counts as keeping all five parts.
  device = await app.signedIn('trouw@example.nl', {
    consent: 'granted',
    logbook: TrainingCore.fresh(),
  });
  const { page } = device;
  await page.getByRole('heading', { name: 'Kies wat bij jou past' }).waitFor();
  await page.keyboard.press('Escape');
  const all = ['recipes', 'training', 'diary', 'agenda', 'progress'];
  expect(await preferences(page)).toMatchObject({ status: 'configured', enabled: all });
  await page.getByRole('heading', { name: 'Wat wil je bereiken?' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Verder met vragenlijst' }).waitFor();
  await page.reload();
  await ready(page);
  // Other questions may follow, this one does not return.
  expect(await page.getByRole('heading', { name: 'Kies wat bij jou past' }).count()).toBe(0);
});

it('changes the choice later, and keeps what was ticked when the language changes', async () => {
  device = await app.signedIn('anders@example.nl');
  const { page } = device;
  await page.click('#cloud-status');
  await page.click('[data-my-modules]');
  await page.uncheck('#module-dialog [value=training]');
  // What lies behind the dialog can't be pressed; the language may still change in another way.
  await page.locator('#view-data [data-language=en]').dispatchEvent('click');
  await page.getByRole('heading', { name: 'My Tavomi', level: 2 }).waitFor();
  // The unticked box has to survive the redraw in English although nothing was saved. Cancelling
  // then drops it, so the logbook still has training.
  expect(await page.isChecked('#module-dialog [value=training]')).toBe(false);
  await page.getByRole('button', { name: 'Cancel' }).click();
  expect((await preferences(page))?.enabled).toContain('training');

  await page.click('[data-my-modules]');
  await page.uncheck('#module-dialog [value=training]');
  await page.uncheck('#module-dialog [value=progress]');
  await page.getByRole('button', { name: 'Save changes' }).click();
  await page.waitForSelector('#view-home:not([hidden])');
  // With training off its tab must be gone from the menu, not merely hidden.
  expect(await page.locator('#main-nav [data-view=tasks]').count()).toBe(0);

  // Whatever is chosen, it can be installed.
  await page.click('#cloud-status');
  await page.getByRole('button', { name: 'Installation help' }).click();
  await page.waitForSelector('dialog[open]');
});

it('leads home from a button whose part went off, and does nothing else', async () => {
  device = await app.signedIn('dicht@example.nl');
  const { page } = device;
  // The button gets no listener of its own, so only a handler higher up in the page can answer it.
  // The click is dealt with before the next line runs, so it can be removed straight away.
  const press = () =>
    page.evaluate(() => {
      const button = document.createElement('button');
      button.dataset.openLog = '';
      document.querySelector('#view-data')!.append(button);
      button.click();
      button.remove();
    });
  await page.click('#cloud-status');
  // Shows first that the button works while training is on. Without this, a dialog that stays away
  // later would prove nothing.
  await press();
  await page.waitForSelector('#training-log-dialog[open]');
  await page.keyboard.press('Escape');

  await page.click('[data-my-modules]');
  await page.uncheck('#module-dialog [value=training]');
  await page.click('[data-module-save]');
  await page.click('#cloud-status');
  await press();
  // Waiting for Home first means the press has been answered by the time the dialog is looked for.
  await page.waitForSelector('#view-home:not([hidden])');
  expect(await page.isVisible('#training-log-dialog')).toBe(false);
});
