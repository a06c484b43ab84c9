/*
 * Follows a strength workout in a real browser, from its first set to the saved session, and
 * through what can come between: a closed page, a second tab, a lost connection, a full logbook,
 * an injury. Most tests sign somebody up with a generated plan, open the workout, press the
 * buttons as a person would and then read the logbook that the browser keeps. Sets live in a draft
 * under the letter of their plan until the workout is finished or thrown away; the running clocks
 * are stored apart from it. Much is saved a moment after the press, hence the polling.
 */
import type { Page } from 'playwright-core';
import { beforeEach, describe, expect, it } from 'vitest';
import { addDays, day } from '../src/ground/days';
import type { Logbook, StrengthDraft } from '../src/logbook/types';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import type { Intake } from '../src/training/plan/coach-core/types';
import {
  confirm,
  type Device,
  fillUp,
  localLogbook,
  settledLogbook,
  untilPressable,
} from './support/app';
import { app, open } from './support/journeys';

let today = day();
// The plan and the expected dates must be of the same day, also when the tests run past midnight.
beforeEach(() => {
  today = day();
});
/**
 * One strength training of 30 minutes and no running, so that everything happens in plan A. The
 * test that needs a plan B asks for two trainings.
 */
const intake: Intake = {
  ...PelaCoachCore.defaults(),
  equipment: ['db', 'bench'],
  minutes: [30],
  sports: { strength: [30] },
  running: 0,
};

/**
 * Gives every trainee an address of their own, so that no test meets the account of another.
 */
let people = 0;
/** Somebody at home with two dumbbells and a bench, on the screen of their workout. */
async function trainee(more: Partial<Logbook> = {}): Promise<Device & { email: string }> {
  const email = `gym${++people}@example.nl`;
  // What a test passes replaces whole keys, so its own coaching takes the place of the generated
  // one. The check-in is off unless asked for, as its questions would stand before the first set.
  const logbook = settledLogbook({
    coaching: PelaCoachCore.generate(intake, today),
    trainingPreferences: { checkIn: false },
    ...more,
  });
  const device = await app.signedIn(email, { consent: 'granted', logbook });
  open.push(device);
  await toWorkout(device.page);
  return { ...device, email };
}

async function toWorkout(page: Page): Promise<void> {
  await page.goto(`${app.server.url}/?view=training&plan=A`);
  await page.waitForSelector('.workout-head');
}

const kept = async (page: Page): Promise<Logbook> => (await localLogbook(page)).data;
/**
 * Looks at plan A alone; it is of no use before a draft has been stored.
 */
const draft = async (page: Page): Promise<StrengthDraft> => (await kept(page)).drafts.A!;
/**
 * Without exact, Playwright would also take a button that merely has the name as a part of its
 * own.
 */
const act = (page: Page, name: string) =>
  page.locator('.focus-acts').getByRole('button', { name, exact: true });

/**
 * The buttons change with the state of the set, so waiting for this one by name also waits until
 * the press before it has had its effect.
 */
async function press(page: Page, name: string): Promise<void> {
  const button = act(page, name);
  await button.waitFor();
  await untilPressable(page);
  await button.click();
}

const start = (page: Page) => page.locator('.workout-foot').getByText('Start training').click();

it('goes from the first set to a saved workout, with one tap a set', async () => {
  const { page } = await trainee();
  await start(page);
  const kg = page.getByRole('textbox', { name: 'Set 1, kilogram' });
  // A comma is read as the decimal sign, and one press on the button goes half a kilo up.
  await kg.fill('22,5');
  await page.getByRole('button', { name: 'Verhoog Set 1, kilogram' }).click();
  expect(await kg.inputValue()).toBe('23');
  // 501 kg is refused: no rest begins, and the same set can be finished after it is corrected to
  // 20.
  await kg.fill('501');
  await press(page, 'Set afronden');
  expect(await page.locator('.is-resting').count()).toBe(0);
  await kg.fill('20');
  await press(page, 'Set afronden');
  await page.getByRole('heading', { name: 'RUST' }).waitFor();
  await press(page, '+1 minuut');
  // The rest is a minute long, so a minute more shows 01:5x during the first ten seconds.
  await expect.poll(() => page.locator('.rest-time').innerText()).toMatch(/^01:5/);

  const count = (await draft(page)).sets[0]!.rows.length;
  // Starts at 1 because the first set is done. Each following set begins by ending the rest before
  // it.
  for (let set = 1; set < count; set++) {
    await press(page, 'Verder met je set');
    await press(page, 'Set afronden');
  }
  // The last rest leaves time to choose the next weight.
  await page.getByRole('switch', { name: 'Volgende keer zwaarder' }).click();
  await page.getByRole('button', { name: '+ 2,5 kg' }).click();
  await page.getByText('20 → 22,5 kg').first().waitFor();
  const heavier = page.getByRole('switch', { name: 'Volgende keer zwaarder' });
  // Off means the same weight next time; on again must bring back the 2.5 kg chosen before,
  // without another choice.
  await heavier.click();
  await page.getByText('Zelfde gewicht en herhalingen als vandaag.').waitFor();
  await heavier.click();
  await page.getByText('20 → 22,5 kg').first().waitFor();
  await page.click('[data-workout-close]');
  await page.click('#save-session');
  await page.getByText('Zwaar', { exact: true }).click();
  await page.fill('#finish-notes', 'Lekker bezig');
  await page.fill('#finish-duration', '25');
  await page.click('#finish-workout [type=submit]');
  await page.locator('#toast', { hasText: 'Training bewaard' }).waitFor();

  // Finishing turns the draft into a session, so the one must be gone when the other is there.
  const { sessions, drafts } = await kept(page);
  expect(drafts).toEqual({});
  expect(sessions).toHaveLength(1);
  // The 25 minutes of the form are stored as 1500 seconds.
  expect(sessions[0]).toMatchObject({
    duration: 1500,
    effort: 'zwaar',
    notes: 'Lekker bezig',
    dumbbellEach: true,
    date: today,
  });
  // The increase is kept beside the rows, which hold the 20 kg that were lifted and not the 22.5
  // of next time.
  expect(sessions[0]!.sets[0]).toMatchObject({ nextIncrease: 2.5 });
  expect(sessions[0]!.sets[0]!.rows.map(({ kg, done }) => [kg, done])).toEqual(
    Array(count).fill([20, true]),
  );
});

it('is kept in a full logbook, which goes on once something old is deleted', async () => {
  const logbook = settledLogbook({
    coaching: PelaCoachCore.generate(intake, today),
    trainingPreferences: { checkIn: false },
  });
  // Filled here and not in the helper, because the numbers of runs below are counted from this
  // very logbook.
  fillUp(logbook);
  const { page } = await trainee(logbook);
  await start(page);
  await page.getByRole('textbox', { name: 'Set 1, kilogram' }).fill('20');
  await press(page, 'Set afronden');
  await page.click('[data-workout-close]');
  await page.click('#save-session');
  await page.getByText('Zwaar', { exact: true }).click();
  await page.fill('#finish-duration', '25');
  await page.click('#finish-workout [type=submit]');
  // The workout is saved on the device even though the logbook is full; the warning that follows
  // says what to do about it.
  await expect.poll(async () => (await kept(page)).sessions.length).toBe(1);

  const advice = page.locator('#storage-warning', { hasText: 'verwijder daarna oude trainingen' });
  await advice.waitFor();

  // What the screen advises works: a backup, something old away, and the backup opens again.
  await page.click('#cloud-status');
  await page.click('[data-fold=backup] > summary');
  // The wait for the download starts together with the click, or a quick download would be over
  // before anybody listens.
  const [download] = await Promise.all([page.waitForEvent('download'), page.click('#export-data')]);
  await page.click('#main-nav [data-view=tasks]');
  await page.click('[data-open-log]');
  // Each deletion is awaited before the next, since the first row is another one once the list has
  // been drawn again.
  for (const gone of [1, 2, 3]) {
    await page.locator('[data-delete-run]').first().click();
    await confirm(page);
    await expect.poll(async () => (await kept(page)).runs.length).toBe(logbook.runs.length - gone);
  }
  // No longer dirty means that nothing waits to be sent: the three deletions made enough room.
  await expect.poll(async () => (await localLogbook(page)).dirty).toBe(false);
  await advice.waitFor({ state: 'hidden' });
  await page.keyboard.press('Escape');
  await page.click('#cloud-status');
  await page.setInputFiles('#import-file', await download.path());
  await confirm(page);
  // The backup was made before the deletions, so it brings the three runs back, and the new
  // workout is in it as well.
  await expect.poll(async () => (await kept(page)).runs.length).toBe(logbook.runs.length);
  expect((await kept(page)).sessions).toHaveLength(1);
});

// Both tests leave the page and go on in a new tab of the same browser context, which shares the
// storage. Whatever stands there again must therefore have been stored before the first page went.
describe('a workout that is cut off', () => {
  it('stands there again with its clock and its rest', async () => {
    const { page, context } = await trainee();
    await start(page);
    await page.getByRole('textbox', { name: 'Set 1, kilogram' }).fill('12');
    await press(page, 'Set afronden');
    // The rest has begun to run, so that one that starts anew would show.
    await expect.poll(() => page.locator('.rest-time').innerText()).toMatch(/^00:5\d$/);
    // Leaves the app without closing the workout, so nothing is finished or paused by hand.
    await page.goto('about:blank');
    const again = await context.newPage();
    await toWorkout(again);
    await again.getByText('Loopt').waitFor();
    expect((await draft(again)).sets[0]!.rows[0]).toMatchObject({ kg: 12, done: true });
    await again.locator('.item.is-now .item-open').click();
    await again.getByRole('heading', { name: 'RUST' }).waitFor();
    // The rest goes on from its own end time. The wide range allows for a slow start of the new
    // tab.
    expect(await again.locator('.rest-time').innerText()).toMatch(/^(01:00|00:[3-5]\d)$/);

    // From anywhere else one tap leads back to the exercise itself.
    await again.goto(app.server.url);
    // Started from the home page, to show that the way back opens the exercise and not merely the
    // list of the workout.
    await again.click('#attention-button');
    await again.getByText('Naar de training').click();
    await again.waitForSelector('#workout-exercise[open]');
  });

  it('keeps what was typed last when the page goes away in the same moment', async () => {
    const { page, context } = await trainee();
    await start(page);
    await page.getByRole('textbox', { name: 'Set 1, kilogram' }).fill('17,5');
    // Nothing is awaited between typing and leaving, so a save that is put off for a moment has to
    // be made up for while the page goes.
    await page.evaluate(() => location.assign('about:blank'));
    const again = await context.newPage();
    await toWorkout(again);
    expect((await draft(again)).sets[0]!.rows[0]!.kg).toBe(17.5);
  });
});

// The 120 kg of the first set are also proposed for the sets after it. Mending the first to 12
// must therefore reach those too, without ending the rest that is running.
it('lets a slip be mended while the rest goes on, for the sets after it too', async () => {
  const { page } = await trainee();
  await start(page);
  await page.getByRole('textbox', { name: 'Set 1, kilogram' }).fill('120');
  await press(page, 'Set afronden');
  // While resting, a finished set is a button that names its weight and repetitions; a press opens
  // it again.
  await page.getByRole('button', { name: /^120 kg × \d+, wijzigen$/ }).click();
  await page.getByRole('textbox', { name: 'Set 1, kilogram' }).fill('12');
  await press(page, 'Terug naar mijn set');
  await page.getByText(/^12 kg × \d+$/).waitFor();
  await press(page, 'Verder met je set');
  expect(await page.getByRole('textbox', { name: 'Set 2, kilogram' }).inputValue()).toBe('12');
  // A set of the weights with 12 as its one member proves that no row still holds 120.
  expect(new Set((await draft(page)).sets[0]!.rows.map(({ kg }) => kg))).toEqual(new Set([12]));
});

it('keeps what was told at its end, and says which workout it was', async () => {
  // Two trainings a week give the plan a B, so that a draft stored under the wrong letter would
  // show.
  const { page } = await trainee({
    coaching: PelaCoachCore.generate(
      { ...intake, minutes: [30, 30], sports: { strength: [30, 30] } },
      today,
    ),
  });
  await page.goto(`${app.server.url}/?view=training&plan=B`);
  await start(page);
  await press(page, 'Set afronden');
  await page.click('[data-workout-close]');
  await page.click('#save-session');
  await page.getByText('Makkelijk', { exact: true }).click();
  await page.fill('#finish-notes', 'Bankje stond schuin');
  await page.fill('#finish-duration', '41');
  const yesterday = addDays(today, -1);
  // The date is put in by script, and the event is what tells the form of it.
  await page.locator('#finish-date').evaluate((field: HTMLInputElement, date) => {
    field.value = date;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }, yesterday);
  // The form is filled in but not sent. After loading again, its answers and the one finished set
  // must both be there.
  await page.reload();
  await page.getByText(/^1 \/ \d+ sets klaar$/).waitFor();
  // Opening plan A first, as the helper does, must not have left a draft of it.
  expect((await kept(page)).drafts.A).toBeUndefined();
  await page.click('#save-session');
  expect(await page.inputValue('#finish-notes')).toBe('Bankje stond schuin');
  expect(await page.isChecked('[name=effort][value=licht]')).toBe(true);
  expect(await page.inputValue('#finish-duration')).toBe('41');
  expect(await page.inputValue('#finish-date')).toBe(yesterday);
  // Whoever trains on has another duration.
  await page.click('#finish-workout [data-dialog-leave]');
  await page.locator('.item.is-now .item-open').click();
  await page.click('[data-workout-close]');
  await page.click('#save-session');
  // The typed 41 minutes held for a workout that was over. Opening an exercise goes on with it, so
  // the duration is proposed anew.
  expect(await page.inputValue('#finish-duration')).not.toBe('41');
});

// Both tabs show the same draft. The first set is done in one and the second in the other, and
// each tab must take over what the other did without being loaded again.
it('goes on in whichever tab it is looked at', async () => {
  const { page, context } = await trainee();
  const other = await context.newPage();
  await toWorkout(other);
  await start(page);
  await press(page, 'Set afronden');
  await other.getByText(/^1 \/ \d+ sets klaar$/).waitFor();
  await other.getByText('Loopt').waitFor();
  await other.locator('.item.is-now .item-open').click();
  await press(other, 'Verder met je set');
  await press(other, 'Set afronden');
  // Waits until this tab shows something of the work, before its own rest is ended.
  await expect.poll(() => page.locator('.set-dot.is-done, .is-resting').count()).toBeGreaterThan(0);
  await press(page, 'Verder met je set');
  expect(await page.locator('.set-dot.is-done').count()).toBe(2);
  // Two rows are done: neither tab has written its older draft over that of the other.
  expect((await draft(page)).sets[0]!.rows.filter(({ done }) => done)).toHaveLength(2);
});

// Both tabs know of the same rest, yet one of them may sound. The test replaces two browser
// functions to count tones and to see which tab stood back, then moves the end of the rest close.
it('rings at the end of a rest in the tab in which somebody trains, and in no other', async () => {
  const { page, context } = await trainee();
  // Counts the tones in every tab of the device, and tells when one found that another rings.
  await context.addInitScript(() => {
    const { request } = LockManager.prototype;
    LockManager.prototype.request = function (
      this: LockManager,
      name: string,
      ...given: unknown[]
    ) {
      // Counts on the form with options, in which the callback comes third.
      const [options, act] = given as [LockOptions, (lock: Lock | null) => unknown];
      return request.call(this, name, options, (lock) => {
        // The callback gets null when the lock was asked for only if free and another tab holds
        // it. The tab then leaves a mark that the test can wait for.
        if (!lock && name.startsWith('tavomi-ringing')) document.body.dataset.left = 'to another';
        return act(lock);
      });
    } as typeof request;
    const { start } = OscillatorNode.prototype;
    OscillatorNode.prototype.start = function (this: OscillatorNode, when) {
      document.body.dataset.tones = String(Number(document.body.dataset.tones ?? 0) + 1);
      start.call(this, when);
    };
  });
  // An init script runs in pages that load after it was added, so the open page has to be loaded
  // again.
  await page.reload();
  await start(page);
  await press(page, 'Set afronden');
  await page.getByRole('heading', { name: 'RUST' }).waitFor();
  const other = await context.newPage();
  await toWorkout(other);
  await other.getByText('Loopt').waitFor();
  // The last second of the rest, as each tab hears it from the other.
  await page.evaluate(() => {
    const key = 'pelaro-clocks-v1';
    const clocks = JSON.parse(localStorage.getItem(key)!);
    // The rest is stored as the moment at which it ends, in milliseconds; every clock gets one
    // second more.
    for (const id of Object.keys(clocks)) clocks[id].rest = Date.now() + 1000;
    localStorage.setItem(key, JSON.stringify(clocks));
    // The browser sends a storage event to the other tabs but not to the one that wrote, so this
    // tab is told by hand.
    dispatchEvent(new StorageEvent('storage', { key }));
  });
  const tones = (tab: Page) => tab.evaluate(() => document.body.dataset.tones);
  await expect.poll(() => tones(page)).toBe('3');
  // Without this wait the other tab might be silent only because it had not come to the end of its
  // rest yet.
  await other.waitForSelector('body[data-left]');
  expect([await tones(page), await tones(other)]).toEqual(['3', undefined]);
});

// A clock that subtracts one time of day from another would stand still or fall back when the
// device is set an hour earlier. Both the time trained and the rest have to go on as if nothing
// happened.
it('goes on counting when the device puts its clock back', async () => {
  const { page } = await trainee();
  await start(page);
  await press(page, 'Set afronden');
  await page.getByRole('heading', { name: 'RUST' }).waitFor();
  const clock = () => page.locator('.focus-clock').innerText();
  // At least two seconds must have been counted, so that a clock which starts again at zero can be
  // told apart below.
  await expect.poll(clock).toMatch(/00:0[2-9]/);
  await page.evaluate(() => {
    const { now } = Date;
    // 3,600,000 ms is one hour. The page itself keeps running, so only what asks for the date
    // notices.
    Date.now = () => now() - 3_600_000;
  });
  const before = await clock();
  // A changed text shows that the clock still runs; the next line shows that it did not begin
  // anew.
  await expect.poll(clock).not.toBe(before);
  expect(await clock()).toMatch(/00:(0[2-9]|[1-5]\d)/);
  // With the hour added to it, the rest would be far above one minute.
  expect(await page.locator('.rest-time').innerText()).toMatch(/^00:[3-5]\d$/);
});

it('is finished without a connection and sent later', async () => {
  const { page, context, email } = await trainee();
  // The connection goes before the first set, so the whole workout has to do with what the device
  // holds.
  await context.setOffline(true);
  await start(page);
  await page.getByRole('textbox', { name: 'Set 1, kilogram' }).fill('10');
  await press(page, 'Set afronden');
  await page.click('[data-workout-close]');
  await page.click('#save-session');
  await page.click('#finish-workout [type=submit]');
  await page.locator('#toast', { hasText: 'Training bewaard' }).waitFor();
  await context.setOffline(false);
  // Going online again is enough: nobody presses anything to have the workout sent.
  await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
  // A second device with the same account has no storage in common with the first, so what it
  // shows came through the server.
  const other = await app.signedIn(email);
  open.push(other);
  expect((await kept(other.page)).sessions).toHaveLength(1);
});

it('makes room for an injury, and for an exercise that is taken', async () => {
  const { page } = await trainee();
  await start(page);
  await page.click('[data-workout-close]');
  // Benchmarks are changed elsewhere.
  const { sets } = await draft(page);
  // The place in the draft is also the number in the buttons' attributes, and the same place in
  // the plan.
  const index = sets.findIndex(({ benchmarkPeriod }) => !benchmarkPeriod);
  await page.click(`[data-workout-open="${index}"]`);
  // The picture is made to fail, so that the text in its place can be seen to appear.
  await page.locator('.focus-figure img').evaluate((picture: HTMLImageElement) => {
    picture.src = 'missing.webp';
  });
  await page.getByText('Afbeelding niet beschikbaar').waitFor({ state: 'attached' });
  // One finished set is what makes the swap below ask for a confirmation.
  await press(page, 'Set afronden');
  await page.click('[data-workout-close]');

  // What was done in an exercise is not lost without a question.
  await page.click(`[data-workout-swap="${index}"]`);
  // Read before the press, as the list of choices is gone after it.
  const other = await page.locator('[data-pick] strong').first().innerText();
  await page.locator('[data-pick]').first().click();
  await page.click('[data-apply="once"]');
  await confirm(page);
  await page.locator('#toast', { hasText: `Gewisseld naar ${other}` }).waitFor();
  await expect.poll(async () => (await draft(page)).sets[index]?.name).toBe(other);
  const swapped = (await draft(page)).sets[index];
  // A swap for once changes the draft and leaves the plan alone: the plan still has the exercise
  // that the draft names as swapped from.
  expect((await kept(page)).coaching?.plans.A?.items[index]?.id).toBe(swapped!.swappedFrom);

  await page.click('.workout-head [data-view=tasks]');
  await page.click('[data-injury-open]');
  await page.click('#injury-dialog [data-add]');
  await page.getByText('Krachttraining op pauze').waitFor();
  await page.getByText('Ja — buiten de betrokken').click();
  await page.getByText('Je schema past zich aan').waitFor();
  await page.getByText('Bewaar deze gezondheidsgegevens').click();
  // Reads the stored clocks and not the screen, because the workout is not in view while the
  // injury is being told.
  const runs = () =>
    page.evaluate(() => {
      const clocks = JSON.parse(localStorage.getItem('pelaro-clocks-v1')!);
      return Object.values<{ running: boolean }>(clocks).some(({ running }) => running);
    });
  const since = (date: string) =>
    page.locator('#injury-form [name=started]').evaluate((field: HTMLInputElement, value) => {
      field.value = value;
      field.dispatchEvent(new Event('change', { bubbles: true }));
      // The browser itself would stop a date past the maximum, and the form's own message would
      // never come. The field is looked up again in case the event had it drawn anew.
      document.querySelector('#injury-form [name=started]')!.removeAttribute('max');
    }, date);
  // A notice that is refused leaves the running workout alone.
  await since('2999-01-01');
  await page.click('#injury-form [type=submit]');
  await page.getByText('Kies een geldige startdatum').waitFor();
  expect(await runs()).toBe(true);
  await since(day());
  // Now that the notice is accepted, the workout stops, and its screen shows it as paused with the
  // affected exercises held.
  await page.click('#injury-form [type=submit]');
  await page.getByText('Rekening houden met: Schouder').waitFor();
  expect(await runs()).toBe(false);
  await toWorkout(page);
  await page.getByText('Gepauzeerd').waitFor();
  expect(await page.locator('.item.is-held').count()).toBeGreaterThan(0);

  // What stands still can be changed for something that goes.
  await page.locator('.item.is-held [data-workout-swap]').first().click();
  await page.locator('#workout-swap h2').waitFor();
  await page.keyboard.press('Escape');

  await page.click('[data-injury-open]');
  await page.click('[data-end]');
  await confirm(page);
  // Once the injury has ended, every held exercise is free again.
  await expect.poll(() => page.locator('.item.is-held').count()).toBe(0);
});

it('asks first how somebody feels, and gives the sets back that were left out', async () => {
  const { page } = await trainee({ trainingPreferences: { checkIn: true } });
  // Counts the rows of all exercises together, so that a set left out anywhere lowers it.
  const total = async () => (await draft(page)).sets.flatMap(({ rows }) => rows).length;
  // Each question comes after the answer to the one before, so the order matters.
  for (const answer of ['Minder goed', 'Weinig', 'Ja, zin in'])
    await page.getByRole('button', { name: answer }).click();
  await page.getByRole('button', { name: 'Verder' }).click();
  await page.getByRole('button', { name: 'Eerst rustig opwarmen' }).click();
  // The warm-up counts down from five minutes.
  await expect.poll(() => page.locator('[data-warm-time]').innerText()).toMatch(/^04:5/);
  // It goes on where it was.
  await page.reload();
  await page.getByText(/^04:\d\d$/).waitFor();
  await page.getByRole('button', { name: 'Opnieuw beoordelen' }).click();
  await page.getByRole('button', { name: 'Nog steeds weinig energie' }).click();
  await page.getByRole('button', { name: 'Vandaag minder sets' }).click();
  await page.getByText('Vandaag een set minder per oefening.').waitFor();
  // The choice is stored before the sets are counted, or the number could still be that of the
  // full workout.
  await expect.poll(async () => (await draft(page)).checkIn?.choice).toBe('lighter');
  const fewer = await total();
  await page.getByRole('button', { name: 'Aan de slag' }).click();
  await page.click('[data-checkin-restore]');
  // More rows than in the lighter workout means that sets which were left out have come back.
  await expect.poll(total).toBeGreaterThan(fewer);
});

it('is thrown away only after asking', async () => {
  const { page } = await trainee();
  await start(page);
  await press(page, 'Set afronden');
  await page.click('.focus-menu > summary');
  // Escape closes the menu alone. The selector asks for both at once: the exercise still open, its
  // menu not.
  await page.keyboard.press('Escape');
  expect(await page.locator('#workout-exercise[open] .focus-menu:not([open])').count()).toBe(1);
  await page.click('.focus-menu > summary');
  await page.click('.focus-menu [data-workout-discard]');
  await confirm(page);
  await page.locator('#toast', { hasText: 'Training afgebroken' }).waitFor();
  // A workout that is thrown away leaves no session behind, although a set was finished.
  expect(await kept(page)).toMatchObject({ drafts: {}, sessions: [] });
});
