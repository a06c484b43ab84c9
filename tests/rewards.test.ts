/*
 * Checks in the browser that badges and goals follow from what somebody logs. Each test prepares a
 * logbook that is one entry short of an event, signs in with it, makes that entry by hand and
 * compares the screen with the stored logbook. Dates are counted from today, so the prepared days
 * stay in place whenever the tests run.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays, day } from '../src/ground/days';
import { PelaDiaryCore } from '../src/nutrition/diary/diary-core';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { type App, localLogbook, openApp, settledLogbook } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

test('the last glass of a week earns a badge, which leads to the collection', async () => {
  const today = day();
  // Six days of 2000 ml lie behind today, which stands at 1750. The quick glass of 300 brings it
  // to 2050 and completes the seven days.
  const water = Array.from({ length: 7 }, (_, ago) => ({
    id: `w${ago}`,
    date: addDays(today, -ago),
    ml: ago ? 2000 : 1750,
  }));
  const logbook = settledLogbook({
    tracker: { ...PelaDiaryCore.fresh(), goalSetupDone: true, water },
  });
  const { page, errors } = await app.signedIn('badge@example.nl', { consent: 'granted', logbook });
  await page.locator('.home-rewards').getByText('In de flow').waitFor();
  await page.click('[data-diary-history]');
  await page.locator('[data-water-quick="300"]').first().click();
  const toast = page.locator('#reward-toast');
  await toast.getByText('In de flow').waitFor();
  await toast.locator('[data-rewards-open]').click();
  await toast.waitFor({ state: 'detached' });

  await page.click('[data-reward-filter=earned]');
  const tiles = page.locator('[data-reward]');
  // The week has earned the badge for a single day as well, so there are two: water-streak-1 and
  // water-streak-7.
  expect(await tiles.count()).toBe(2);
  await page.click('[data-reward=water-streak-7]');
  await page.locator('#reward-detail').getByText('7 / 7 dagen').waitFor();
  await page.keyboard.press('Escape');

  await page.click('#view-rewards [data-reward-celebrations]');
  await page.locator('[data-reward-celebrations][aria-pressed=false]').waitFor();
  await expect
    .poll(async () => (await localLogbook(page)).data.rewards)
    .toMatchObject({ celebrations: false, seen: ['water-streak-1', 'water-streak-7'] });
  expect(errors).toEqual([]);
});

test('a weigh-in tells of a reached goal, and a date that passed gets another one', async () => {
  const today = day();
  const intake = { ...PelaCoachCore.defaults(), goal: 'loss', weight: 84 } as const;
  const passed = addDays(today, -1);
  // Yesterday's 78 kg was not reached from 84, so that one is missed, while 80 kg lies four weeks
  // ahead. The later weigh-in of 79,5 gets past 80 but not 78.
  const milestones = [
    { date: passed, kg: 78 },
    { date: addDays(today, 28), kg: 80 },
  ];
  const logbook = settledLogbook({
    coaching: PelaCoachCore.generate({ ...intake, targetWeight: 78 }, today),
    profile: { startDate: addDays(today, -60), startWeight: 84, milestones },
  });
  const { page, errors } = await app.signedIn('route@example.nl', { consent: 'granted', logbook });
  const card = page.locator('#route-card');
  const stored = async () => (await localLogbook(page)).data.profile;

  // The date that passed is told of at the first quiet moment; the benchmarks had the one before.
  await page.reload();
  await card.locator('[data-route-move]').click();
  await page.locator('#toast').getByText('Nieuwe streefdatum').waitFor();
  const { milestones: moved, routeEvents } = await stored();
  expect(routeEvents).toEqual([expect.objectContaining({ kg: 78, outcome: 'missed' })]);
  // Still two, so the missed goal was given another date and not copied.
  expect(moved).toHaveLength(2);
  // Found by its weight, since a new date may change the order. Dates are text with the year
  // first, so comparing them as text follows time.
  expect(moved.find(({ kg }) => kg === 78)!.date > today).toBe(true);

  await page.click('#dashboard-measure');
  await page.fill('#weight-kg', '79,5');
  await page.click('#weight-form [type=submit]');
  await card.getByText('Je hebt 80 kg bereikt!').waitFor();
  await card.locator('[data-rewards-open]').click();
  await page.locator('[data-reward=goal-reached-1]').getByText('Van jou').waitFor();
  expect((await localLogbook(page)).data.rewards?.seen).toContain('goal-reached-1');
  // The card has told of the goal already. The badge is stored as seen, and no toast repeats it.
  expect(await page.locator('#reward-toast').count()).toBe(0);
  expect(errors).toEqual([]);
});
