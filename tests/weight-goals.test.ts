/*
 * Checks in a real browser how a target weight, its date and the calorie goal hold together when
 * they are changed in the settings. Each test builds a logbook of somebody of 100 kg who wants to
 * lose weight, signs in with it and works through the forms. The results are read from the stored
 * logbook or from the fields themselves.
 */
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { addDays, day } from '../src/ground/days';
import type { Logbook } from '../src/logbook/types';
import { begin, goTo } from '../src/training/plan/coach/wizard/talk-core';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { type App, localLogbook, openApp, settledLogbook } from './support/app';

let today = day();
// Taken anew for each test, so that a run past midnight does not build on yesterday.
beforeEach(() => {
  today = day();
});
let app: App;

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

const losing = (): Logbook =>
  settledLogbook({
    coaching: PelaCoachCore.generate(
      { ...PelaCoachCore.defaults(), goal: 'loss', sex: 'male', height: 180, targetWeight: 95 },
      today,
    ),
    weights: [{ date: today, kg: 100 }],
  });

async function inSettings(email: string, logbook: Logbook) {
  const { page } = await app.signedIn(email, { consent: 'granted', logbook });
  await page.goto(`${app.server.url}/?view=data`);
  return page;
}

it('keeps a typed target and forgets a goal that was given up when milestones are saved', async () => {
  const logbook = losing();
  // A milestone of 55 kg that lies thirty days back: it must stay in the list, but count neither
  // as the target nor for the warning.
  const givenUp = { date: addDays(today, -30), kg: 55 };
  logbook.profile.milestones = [givenUp];
  logbook.tracker.goals = { ...logbook.tracker.goals, kcal: 2110, kcalSource: 'manual' };
  const page = await inSettings('mijlpaal@example.nl', logbook);
  const warning = page.locator('#profile-form [data-calorie-warning]');
  await page.click('[data-fold=milestones] > summary');
  await page.click('[data-milestone-add]');
  // The second row is the new one; the first holds the milestone that was given up.
  await page.locator('[data-milestone-kg]').nth(1).fill('92');
  await page.locator('[data-milestone-date]').nth(1).fill(addDays(today, 150));
  await page.click('#profile-form [type=submit]');
  await page.getByText('Mijlpalen opgeslagen.').waitFor();
  const { coaching, tracker, profile } = (await localLogbook(page)).data;
  // The target goes from 95 to the 92 of the coming milestone, while the 2110 kcal that were set
  // by hand stay.
  expect([coaching!.intake.targetWeight, tracker.goals.kcal]).toEqual([92, 2110]);
  expect(profile.milestones[0]).toEqual(givenUp);
  expect(await warning.count()).toBe(0);

  // At 1.80 m, 56 kg is a BMI of about 17.3, and now that the milestone lies ahead the warning has
  // to come.
  await page.locator('[data-milestone-kg]').nth(1).fill('56');
  await page.click('#profile-form [type=submit]');
  await warning.getByText('onder de gezonde ondergrens').waitFor();
});

it('takes the first press on the proposed date, also straight from the weight', async () => {
  const logbook = losing();
  const training = begin(logbook, { diary: true, recipes: false });
  goTo(training, '0-3');
  logbook.onboarding = { version: 1, training };
  const page = await inSettings('datum@example.nl', logbook);
  await page.locator('[data-coach-intake]').first().click();
  // From 100 to 88 kg in 42 days would be 2 kg a week, so another date is proposed.
  await page.fill('[name=targetDate]', addDays(today, 42));
  await page.fill('[name=targetWeight]', '88');
  // The weight field still has the focus, so this press also ends the typing. The delay keeps the
  // button down for 80 ms: a proposal redrawn in between would lose the click.
  await page.click('[data-route-date]', { delay: 80 });
  // The proposed 168 days are 24 weeks, which makes 12 kg half a kilo a week.
  expect(await page.inputValue('[name=targetDate]')).toBe(addDays(today, 168));
  expect(await page.getAttribute('[data-route-level]', 'data-route-level')).toBe('ok');
});
