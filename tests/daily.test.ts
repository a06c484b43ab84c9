/*
 * Drives the app through Playwright pages to check a user's day: the week's trainings, weighing
 * in, noting a run, and two closing checks on the settings and on wiping. A page comes from
 * `somebody`, which signs in a device with a prepared logbook and puts it on the shared `open`
 * list. The steps go through buttons, forms and events of the page, and the outcome is read both
 * from what is displayed and from the logbook stored on the device. `today` is taken again before
 * each test, so that generated plans and expected dates use the same day.
 */
import type { Page } from 'playwright-core';
import { beforeEach, describe, expect, it } from 'vitest';
import { addDays, day, weekday } from '../src/ground/days';
import type { Logbook } from '../src/logbook/types';
import { type ModuleId, TavoModules } from '../src/modules/registry';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { confirm, fixedPlanLogbook, localLogbook, settledLogbook } from './support/app';
import { app, open } from './support/journeys';

/**
 * Raised with each call of `somebody`, so that tests don't share an account. The last test reads
 * it once more to sign in a second device to the account made just before.
 */
let people = 0;
/**
 * `more` goes over a settled logbook, so a test names just what matters to it. The caller gets the
 * page and not the device, which is why the device is put on `open` here.
 */
async function somebody(more: Partial<Logbook> = {}): Promise<Page> {
  const logbook = settledLogbook(more);
  const device = await app.signedIn(`dag${++people}@example.nl`, { consent: 'granted', logbook });
  open.push(device);
  return device.page;
}

/**
 * Takes one reading and doesn't wait. A caller that expects a change to arrive later wraps it in
 * `expect.poll`, or first waits for the toast that follows saving.
 */
const logbook = async (page: Page): Promise<Logbook> => (await localLogbook(page)).data;
/**
 * Waits for the message to be visible and fails on a timeout, so there is nothing to compare
 * afterwards. `hasText` matches a part of the text, so the beginning of a message is enough.
 */
const toast = (page: Page, text: string) => page.locator('#toast', { hasText: text }).waitFor();
let today = day();
// Without this a run that passes midnight between two tests would go on with yesterday's date, and
// the expected dates would no longer match what the app stores.
beforeEach(() => {
  today = day();
});

describe('the week', () => {
  it('shows three of five trainings on Home, and is free once all are skipped', async () => {
    // One number per training: five entries make the five trainings that the button names below
    // count.
    const minutes = [45, 45, 45, 45, 45];
    const intake = { ...PelaCoachCore.defaults(), minutes, sports: { strength: minutes } };
    const coaching = PelaCoachCore.generate({ ...intake, running: 0 }, today);
    const page = await somebody({ coaching });
    expect(await page.locator('.home-week li').count()).toBe(3);
    await page.getByRole('button', { name: 'Open trainingen · 5' }).click();

    await page.click('[data-pause-week]');
    // With nothing selected there is nothing to apply, so the button starts disabled. Waiting for
    // ‘Selectie wissen’ makes sure that the selection has been handled before the button with the
    // count of 5 is pressed.
    const apply = page.locator('[data-week-apply]');
    expect(await apply.isDisabled()).toBe(true);
    await page.getByRole('button', { name: 'Alles selecteren' }).click();
    await page.getByRole('button', { name: 'Selectie wissen' }).waitFor();
    await page.getByRole('button', { name: '5 trainingen overslaan' }).click();
    await page.getByRole('heading', { name: 'Deze week is vrij.' }).waitFor();
    // Skipped trainings leave the planned number as well, which gives 0 / 0 and not 0 / 5.
    expect(await page.locator('.week-hero .figure').innerText()).toBe('0 / 0');

    // Restoring does not ask, and leaves the list open with the focus in it.
    await page.click('#week-archive-skipped summary');
    // A key press and not a click, because the focus is what matters here. The pressed button goes
    // away with its training, five minus one leaves 4, and one of those left must have the focus.
    await page.locator('[data-restore]').first().press('Enter');
    expect(await page.locator('[data-restore]').count()).toBe(4);
    expect(await page.locator('#week-archive-skipped [data-restore]:focus').count()).toBe(1);
    // Skipping from the training's own menu does ask for confirmation. The restored training joins
    // the other four again, and the poll allows for a redraw after the answer.
    await page.click('.session-more > summary');
    await page.click('[data-skip]');
    await confirm(page);
    await expect.poll(() => page.locator('[data-restore]').count()).toBe(5);
  });

  it('brings today’s own training from the bell, whichever plan it is', async () => {
    const minutes = [45, 45];
    // B falls on today and A three days later, so the bell has to go by the day and not by the
    // first plan. The remainder keeps the weekday within 0 to 6: weekday 5 gives (5 + 3) % 7 = 1.
    const fixed = [
      { task: 'B', weekday: weekday(today) },
      { task: 'A', weekday: (weekday(today) + 3) % 7 },
    ];
    // The whole week is available, so the two chosen days fit whatever day the test runs on. In
    // `weekPreferences`, `as const` keeps the version the literal 1 where TypeScript would widen
    // it to a number.
    const days = [0, 1, 2, 3, 4, 5, 6];
    const weekPreferences = { version: 1 as const, days, fixed, intensities: {} };
    const intake = { ...PelaCoachCore.defaults(), minutes, sports: { strength: minutes } };
    const coaching = PelaCoachCore.generate({ ...intake, running: 0, weekPreferences }, today);
    const page = await somebody({ coaching });
    await page.click('#attention-button');
    // As far as the types know, plan B may be missing. The expected title would then be undefined,
    // and the comparison with the text on the page fails instead of passing by accident.
    expect(await page.locator('[data-attention-item="training"] h4').innerText()).toBe(
      coaching.plans.B?.title,
    );
    await page.getByRole('button', { name: 'Naar Trainen' }).click();
    await page.getByRole('heading', { name: coaching.plans.B?.title }).waitFor();
    expect(page.url()).toContain('view=training&plan=B');
  });

  it('offers nothing that is not there', async () => {
    const page = await somebody();
    const views = ['/', '/?view=tasks', '/?view=plan', '/?view=running'];
    for (const view of views) {
      await page.goto(app.server.url + view);
      // Counting before the main part is visible could find zero on a page that is still empty,
      // which would prove nothing. The view is passed along as the message, so a failure tells
      // which address it was.
      await page.waitForSelector('#main:not([hidden])');
      const dead = page.locator('[data-calorie-estimate], [data-recipe-onboarding]');
      expect(await dead.count(), view).toBe(0);
    }
  });
});

describe('weighing in', () => {
  it('opens for the phone app', async () => {
    const page = await somebody();
    // There are two ways in: an event for a page that is already running, and a flag for one that
    // has yet to start. The init script sets the flag before the page's own scripts run, so it
    // takes the reload to have an effect.
    await page.evaluate(() => dispatchEvent(new Event('pelaro-open-measurement')));
    await page.waitForSelector('#weight-dialog[open]');
    await page.addInitScript(() => Object.assign(globalThis, { PelaRequestedMeasurement: true }));
    await page.reload();
    await page.waitForSelector('#weight-dialog[open]');
  });

  it('starts at the bell and ends on Home', async () => {
    const page = await somebody();
    await page.getByRole('button', { name: 'Acties · nieuw' }).press('Enter');
    await page.getByRole('button', { name: 'Meting invoeren' }).press('Enter');
    // The reminder counts as handled for today as soon as the form is opened from the bell, before
    // a weight has been saved.
    expect((await logbook(page)).reminderDay).toBe(today);
    // Typed at whatever has the focus, so this works just because the dialog puts the focus in the
    // weight field. The point is accepted as a decimal sign, while Home shows the same weight with
    // a comma.
    await page.keyboard.type('80.5');
    await page.keyboard.press('Enter');
    await toast(page, 'Meting opgeslagen; de grafiek is bijgewerkt.');
    expect((await logbook(page)).weights).toEqual([{ date: today, kg: 80.5 }]);
    expect(await page.locator('.home-weight').innerText()).toContain('80,5 kg');
    await page.click('#attention-button');
    await page.waitForSelector('#attention-center[open]');
    // Now that today has a weight, the bell has no measurement left to ask for.
    expect(await page.locator('[data-attention-item="measure"]').count()).toBe(0);
  });

  it('keeps one moment a day: adds to it, replaces after asking, and deletes as a whole', async () => {
    // An older weight gives the dialog a moment that can be edited further down and moved onto
    // today.
    const before = addDays(today, -3);
    const page = await somebody({ weights: [{ date: before, kg: 82 }] });
    const list = page.locator('#all-measurements');
    const save = page.locator('#weight-form [type=submit]');
    await page.click('#dashboard-measure');
    await save.click();
    await toast(page, 'Vul je gewicht of minimaal één lichaamsmeting in.');
    // While a modal dialog is open, the rest of the page is inert and lies behind it. The message
    // therefore has to be inside the dialog, as an open popover, to be seen.
    expect(await page.locator('#weight-dialog #toast:popover-open').count()).toBe(1);

    await page.click('#body-fields > summary');
    await page.fill('#body-input-waist', '88,5');
    await save.click();
    await toast(page, 'Meetmoment opgeslagen.');
    await page.click('#dashboard-measure');
    await list.locator('summary').click();
    const row = list.locator('li').first();
    // Today's moment comes before the one of three days ago. It has a waist and no weight yet, and
    // a dash follows the waist.
    expect(await row.innerText()).toMatch(/Taille 88,5 cm\s+—/);

    // What is measured later on the day joins what there is, and only asks where it differs.
    await page.fill('#weight-kg', '81');
    await save.click();
    await page.waitForSelector('#weight-dialog', { state: 'hidden' });
    const waist = { date: today, values: { waist: 88.5 } };
    const both = await logbook(page);
    // The weight of three days ago is still there too, so this looks for one element and doesn't
    // compare the whole list. Nothing was asked on saving, since 81 filled a gap and replaced
    // nothing.
    expect(both.weights).toContainEqual({ date: today, kg: 81 });
    expect(both.bodyProgress?.measurements).toEqual([waist]);

    await page.click('#dashboard-measure');
    // Today already has 81, so 80,5 differs and saving has to ask. After cancelling, the dialog is
    // still open with the typed number in it.
    await page.fill('#weight-kg', '80,5');
    await save.click();
    await page
      .locator('.tavo-confirm', { hasText: 'staat al iets anders: Gewicht 81,0 kg.' })
      .waitFor();
    await page.locator('.tavo-confirm button', { hasText: 'Annuleren' }).click();
    expect(await page.inputValue('#weight-kg')).toBe('80,5');

    await list.locator('summary').click();
    await page.click(`[data-edit-weight="${before}"]`);
    expect(await page.inputValue('#weight-kg')).toBe('82');
    // Setting the property from a script fires no event, so the form has to read the date at the
    // moment of saving.
    await page.locator('#weight-date').evaluate((field: HTMLInputElement, date) => {
      field.value = date;
    }, today);
    await save.click();
    // The weight of three days ago lands on a day that holds 81, hence the question. Afterwards
    // one weight is left, 82 for today: the old date is empty, and today's waist stays as it was.
    await confirm(page);
    await page.waitForSelector('#weight-dialog', { state: 'hidden' });
    const moved = await logbook(page);
    expect(moved.weights).toEqual([{ date: today, kg: 82 }]);
    expect(moved.bodyProgress?.measurements).toEqual([waist]);

    await page.click('#dashboard-measure');
    await list.locator('summary').click();
    await page.click(`[data-delete-weight="${today}"]`);
    await confirm(page);
    // Today's weight and waist were the last moment, so the list leaving the page shows that the
    // two went together.
    await list.waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    expect((await logbook(page)).weights).toEqual([]);
    // Closing the dialog must give the focus back to the button that opened it, or somebody on a
    // keyboard would lose their place.
    expect(await page.evaluate(() => document.activeElement?.id)).toBe('dashboard-measure');
  });
});

describe('a run', () => {
  it('is noted with its pace and found again from the week', async () => {
    const page = await somebody(fixedPlanLogbook({ trainingPreferences: { checkIn: false } }));
    await page.click('[data-todo="run"]');
    await page.locator('#sport-title', { hasText: 'Hardlopen' }).waitFor();
    await page.click('#sport-session [data-dialog-leave]');
    // Who has no personal plan yet begins on Home at each visit, so an address doesn't lead there.
    await page.evaluate(() => {
      // The button has no listener of its own, so its click works because the app handles
      // `data-view` higher up in the document. It is removed at once, so that later selectors
      // don't find it.
      const button = document.createElement('button');
      button.dataset.view = 'running';
      document.body.append(button);
      button.click();
      button.remove();
    });
    await page.fill('#run-session-minutes', '20,5');
    // Zero is below the lower limit of 0,01 and is refused without storing anything. Leaving the
    // distance empty is something else: a later test saves a run with minutes alone.
    await page.fill('#run-session-distance', '0');
    await page.click('#run-session-form [type=submit]');
    await page.locator('#run-session-form [role=alert]', { hasText: 'van 0,01 tot 100' }).waitFor();
    expect((await logbook(page)).runs).toEqual([]);

    await page.fill('#run-session-distance', '5');
    await page.click('#run-session-form [type=submit]');
    await toast(page, 'Loopmoment opgeslagen en verwerkt in je weeklijst.');
    await page.waitForSelector('#view-home:not([hidden])');
    await page.click('.home-week [data-view=tasks]');
    await page.click('#week-archive-done summary');
    await page.click('[data-open-task-log="run"]');
    const entry = page.locator('.history-selected');
    // 20,5 minutes is 20:30. Divided by 5 km that is 4.1 minutes a kilometre, and a tenth of a
    // minute is 6 seconds, hence 4:06.
    expect(await entry.innerText()).toContain('20:30 min · 5 km · 4:06 min/km');
    await entry.locator('[data-delete-run]').click();
    await confirm(page);
    await expect.poll(async () => (await logbook(page)).runs).toEqual([]);

    // This is another form than the one above. It accepts minutes without a distance, and has to
    // be empty again once the run is listed.
    await page.fill('#run-minutes', '30');
    await page.click('#run-form [type=submit]');
    await page.locator('[data-history-run]', { hasText: '30:00 min' }).waitFor();
    expect(await page.inputValue('#run-minutes')).toBe('');
  });

  it('that is half typed survives a redraw', async () => {
    const page = await somebody();
    // Installed before the page is loaded, so that the app sets its timers on this clock and they
    // can be moved ahead below.
    await page.clock.install();
    await page.goto(`${app.server.url}/?view=running`);
    await page.fill('#run-session-notes', 'Lekker gelopen');
    // The text has 14 characters, so one step back from the end puts the caret at 13. A redraw
    // that merely filled the field again would lose that position.
    await page.locator('#run-session-notes').press('ArrowLeft');
    // The field first moves into sight, above a keyboard that comes up.
    await page.clock.fastForward(600);
    // A smooth scroll would still be under way when the position is read; an instant one is at 300
    // right away.
    await page.evaluate(() => scrollTo({ top: 300, behavior: 'instant' }));
    const place = () =>
      page.evaluate(() => {
        const field = document.activeElement as HTMLTextAreaElement;
        return [field.id, field.value, field.selectionStart, scrollY];
      });
    const before = await place();
    expect(before).toEqual(['run-session-notes', 'Lekker gelopen', 13, 300]);
    // The event sets off the redraw while the page itself stays visible. Focus, text, caret and
    // scroll position must come out as they went in.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    expect(await place()).toEqual(before);
  });

  it('of an earlier day is gone from the form once it is saved', async () => {
    const page = await somebody();
    await page.goto(`${app.server.url}/?view=running`);
    const date = page.locator('#run-session-date');
    await date.evaluate(
      (field: HTMLInputElement, value) => {
        // A value set by a script fires no event, so the change is sent by hand. It bubbles as a
        // real one does, for a listener higher up in the page.
        field.value = value;
        field.dispatchEvent(new Event('change', { bubbles: true }));
      },
      addDays(today, -1),
    );
    await page.fill('#run-session-minutes', '35');
    await page.click('#run-session-form [type=submit]');
    await page.waitForSelector('#view-home:not([hidden])');
    expect((await logbook(page)).runs).toMatchObject([{ date: addDays(today, -1), minutes: 35 }]);
    // Going back shows the form again. If it still held yesterday's date, the next run would end
    // up on the wrong day.
    await page.goBack();
    await page.waitForSelector('#view-running:not([hidden])');
    expect(await page.inputValue('#run-session-minutes')).toBe('');
    expect(await date.inputValue()).toBe(today);
  });
});

it('offers in the settings what belongs to the modules that are on', async () => {
  // Signs in somebody with a single module on and counts three parts of the settings. The counts
  // keep the order of `selectors`, so [0, 0, 1] means that just the profile form is left.
  const cards = async (module: ModuleId) => {
    const page = await somebody({ modulePreferences: TavoModules.preferences([module]) });
    await page.click('#cloud-status');
    await page.waitForSelector('#settings-account');
    const selectors = ['[data-coach-intake]', '[data-strength-layout]', '#profile-form'];
    return Promise.all(selectors.map((one) => page.locator(`#view-data ${one}`).count()));
  };
  expect(await cards('training')).toEqual([1, 1, 1]);
  expect(await cards('progress')).toEqual([0, 0, 1]);
});

it('does not wipe a logbook that the cloud would bring back', async () => {
  const page = await somebody(fixedPlanLogbook({ weights: [{ date: today, kg: 80 }] }));
  // `somebody` has already raised the counter, so the same number here gives the same account on a
  // second device.
  const other = await app.signedIn(`dag${people}@example.nl`);
  open.push(other);
  await other.page.click('#view-home [data-view=tasks]');
  await other.page.click('[data-add-extra]');
  // The second device must have sent its change before the first one makes its own. The first then
  // works from an older copy, which is what brings up the storage warning.
  await expect.poll(() => other.page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
  await page.click('#view-home [data-view=tasks]');
  await page.click('.session-more > summary');
  await page.click('[data-skip]');
  await confirm(page);
  await page.waitForSelector('#storage-warning:not([hidden])');
  await page.click('#cloud-status');
  // The section is found by the button inside it, and `first` takes the section's own summary
  // should there be others deeper down.
  await page
    .locator('details', { has: page.locator('#delete-all') })
    .locator('summary')
    .first()
    .click();
  await page.click('#delete-all');
  // As long as the synchronisation has to be restored first, wiping is refused, and the weight
  // must still be on the device.
  await toast(page, 'Kies eerst ‘Synchronisatie herstellen’');
  expect((await logbook(page)).weights).toHaveLength(1);
});
