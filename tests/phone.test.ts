/*
 * Plays a phone app around the web app and checks what the two tell each other about workouts,
 * cooking timers, reminders and who is signed in. `somebody` makes an account, puts a `PhoneApp`
 * around the browser context and signs in; the tests then act on the page and poll the fields of
 * `phone` for what arrived. Several tests clear such a field first, so that an old value can't
 * pass for a new message. They end by checking that `phone.faults` is empty.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { day } from '../src/ground/days';
import { pauseOf } from '../src/life/changes-core';
import type { Logbook } from '../src/logbook/types';
import {
  confirm,
  type Device,
  PASSWORD,
  settledLogbook,
  signIn,
  untilPressable,
} from './support/app';
import { app, open } from './support/journeys';
import { PhoneApp } from './support/phone-app';

interface Person extends Device {
  phone: PhoneApp;
  email: string;
}

let people = 0;
/**
 * Counts up for a new address per call, so that tests on the shared server don't meet each other's
 * logbooks. `more` is spread last and can replace the training preferences too.
 */
const account = async (more: Partial<Logbook> = {}): Promise<string> => {
  const email = `telefoon${++people}@example.nl`;
  const logbook = settledLogbook({ trainingPreferences: { checkIn: false }, ...more });
  await app.server.account(email, PASSWORD, { consent: 'granted', logbook });
  return email;
};

/** Somebody who signs in within the phone app. */
async function somebody(
  more: Partial<Logbook> = {},
  options: ConstructorParameters<typeof PhoneApp>[1] = {},
): Promise<Person> {
  const phone = new PhoneApp(app, options);
  const email = await account(more);
  // The application itself has to find the phone app there already.
  const device = await app.device('/icons/tavomi-app.png');
  open.push(device);
  await phone.surround(device.context);
  await device.page.goto(app.server.url);
  await signIn(device.page, email);
  return { ...device, phone, email };
}

/** As after a look at another app. */
const comeBack = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));

/** Nobody signs out while something is being sent. */
const sent = (page: Page) =>
  expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');

/**
 * Starts plan A and completes one set, which brings up the rest timer. Returning at its heading
 * means that a rest is running for the test to look at.
 */
async function rest(page: Page): Promise<void> {
  await page.goto(`${app.server.url}/?view=training&plan=A`);
  await page.locator('.workout-foot').getByText('Start training').click();
  await untilPressable(page);
  await page.click('.focus-acts [data-complete]');
  await page.getByRole('heading', { name: 'RUST' }).waitFor();
}

const cook = async (page: Page): Promise<void> => {
  await page.goto(`${app.server.url}/?view=snacks&snack=meal-pasta-kip`);
  await page.click('[data-cook-start]');
  await page.click('[data-cook-custom-toggle]');
  await page.fill('[name=timerName]', 'Rijst');
  await page.fill('[name=minutes]', '12');
  await page.click('[data-cook-custom] [type=submit]');
};

it('keeps the workout on the lock screen in step, through a reload and what another device does', async () => {
  const { page, phone, email } = await somebody();
  // Marked as failing beforehand, yet the workout is expected to reach the phone.
  phone.failing.add('workout');
  await rest(page);
  await expect.poll(() => phone.workout?.restEnd).toBeGreaterThan(Date.now());
  expect(phone.workout).toMatchObject({ account: phone.user!.id, plan: 'A', running: true });

  phone.addMinute();
  // Matches 01:10 up to 01:59, so the minute added on the phone has to show in the page's own
  // countdown.
  await expect.poll(() => page.locator('.rest-time').innerText()).toMatch(/^01:[1-5]/);
  const { restEnd } = phone.workout!;

  // Cleared, so that the same `restEnd` can come from the reloaded page alone. An equal value also
  // shows that the reload didn't start the rest again.
  phone.workout = undefined;
  await page.reload();
  await expect.poll(() => phone.workout?.restEnd).toBe(restEnd);

  // The workout is abandoned at a computer.
  await sent(page);
  const other = await app.signedIn(email);
  open.push(other);
  await other.page.goto(`${app.server.url}/?view=training&plan=A`);
  await other.page.click('[data-workout-discard]');
  await confirm(other.page);
  await sent(other.page);
  await comeBack(page);
  // `null` is the message that there is no workout; `undefined`, as set above, would mean that
  // nothing was said.
  await expect.poll(() => phone.workout).toBeNull();
  expect(phone.faults).toEqual([]);
});

it('leaves no alarm with the phone once there is nothing to ring for', async () => {
  const { page, phone } = await somebody();
  phone.failing.add('activeSessions');
  await cook(page);
  await expect.poll(() => phone.sessions?.[0]?.timers.map(({ name }) => name)).toEqual(['Rijst']);

  // Recipes are switched off, and the page that is opened next knows of no dish.
  await page.keyboard.press('Escape');
  await page.goto(`${app.server.url}/?view=data`);
  await page.click('[data-my-modules]');
  await page.uncheck('#module-dialog [value=recipes]');
  await page.click('[data-module-save]');
  await expect.poll(() => phone.sessions).toEqual([]);
  // The reloaded page has to say again that there are no sessions: an empty list counts, silence
  // doesn't.
  phone.sessions = undefined;
  await page.reload();
  await expect.poll(() => phone.sessions).toEqual([]);
  expect(phone.faults).toEqual([]);
});

it('tells the phone that somebody else is here, and in the end nobody', async () => {
  const { page, phone } = await somebody();
  await rest(page);
  await expect.poll(() => phone.workout?.running).toBe(true);
  await page.goto(`${app.server.url}/?view=data`);
  await sent(page);
  await page.click('#logout');
  await page.waitForSelector('#auth-email');
  await expect.poll(() => [phone.user, phone.workout]).toEqual([undefined, null]);

  await signIn(page, await account());
  // The second account has no drafts, so the workout of the first must not turn up in what the
  // phone gets.
  await expect.poll(() => phone.logbook?.drafts).toEqual({});
  await page.goto(`${app.server.url}/?view=data`);
  await sent(page);
  await page.click('[data-privacy-open]');
  await page.locator('dialog[open]').getByText('Uitloggen en dit apparaat wissen').click();
  await confirm(page);
  await page.waitForSelector('#auth-email');
  await expect.poll(() => phone.user).toBeUndefined();
  expect(phone.faults).toEqual([]);
});

it('has reminders planned anew after a pause, and knows that the phone is silent', async () => {
  const trainingPause = pauseOf({ duration: 'indefinite', until: '', remind: false }, day());
  const { page, phone } = await somebody({ trainingPause }, { silent: true });
  await page.goto(`${app.server.url}/?view=data`);
  await page.locator('[data-notify-state=timer]', { hasText: 'Je telefoon houdt' }).waitFor();
  expect(await page.isChecked('[data-notify=timer]')).toBe(false);
  // The page doesn't hear of this change by itself; it looks again when it becomes visible, which
  // `comeBack` imitates.
  phone.silent = false;
  await comeBack(page);
  await expect.poll(() => page.isChecked('[data-notify=timer]')).toBe(true);

  await page.locator('[data-life="pause"]').first().click();
  await page.click('[data-life-resume]');
  await expect.poll(() => phone.heard).toContain('retryReminders');
  expect(phone.logbook?.trainingPause?.active).toBe(false);
  expect(phone.faults).toEqual([]);
});

it('works in a phone app that knows little', async () => {
  // Takes away ten abilities, among them those for the workout and the cooking sessions. The page
  // has to keep working, and the logbook still carries the completed set to the phone.
  const { page, phone } = await somebody(
    {},
    {
      without: [
        ...(['request', 'session', 'login', 'logout', 'activeSessions', 'workout'] as const),
        ...(['workoutState', 'enableWorkout', 'timerAlertStatus', 'retryReminders'] as const),
      ],
    },
  );
  await rest(page);
  await cook(page);
  await page.locator('.cook-timer', { hasText: 'Rijst' }).waitFor();
  await expect.poll(() => phone.logbook?.drafts.A?.sets[0]?.rows[0]?.done).toBe(true);
  expect(phone.faults).toEqual([]);
});
