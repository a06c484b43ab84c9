/*
 * Drives the running application in a browser through timed sport sessions: starting, stopping,
 * correcting the time, and then saving, keeping or abandoning. Tests sign in a new account through
 * `mover`, open a task's dialog with `start`, and compare what the dialog shows with the logbook
 * that `kept` reads from the page's local storage. Because `start` loads the page anew, a second
 * call for the same task also shows what outlived the earlier page.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { day } from '../src/ground/days';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { confirm, type Device, fillUp, localLogbook, settledLogbook } from './support/app';
import { app, open } from './support/journeys';

/**
 * Makes a new address for each call of `mover`. `signedIn` reuses an account that exists, so a
 * repeated address would bring along the logbook of an earlier test.
 */
let people = 0;
/** Somebody who runs, does yoga and cycles beside a little strength training. */
async function mover({ checkIn = false, full = false } = {}): Promise<Device> {
  const sports = { strength: [30], running: [25], yoga: [45], cycling: [60] };
  // The lengths in `sports` return in the tests: yoga's 45 is the target that a tired person sees
  // change to 36.
  const intake = { ...PelaCoachCore.defaults(), sports, minutes: [30], running: 1 as const };
  const logbook = settledLogbook({
    coaching: PelaCoachCore.generate(intake, day()),
    trainingPreferences: { checkIn },
  });
  // Comes after the plan is in the logbook, since `fillUp` measures the whole logbook and adds
  // only what still fits.
  if (full) fillUp(logbook);
  const device = await app.signedIn(`mover${++people}@example.nl`, { consent: 'granted', logbook });
  open.push(device);
  return device;
}

async function start(page: Page, task: string): Promise<void> {
  await page.goto(`${app.server.url}/?view=tasks`);
  await page.locator(`[data-todo="${task}"]`).first().click();
  await page.waitForSelector('#sport-session[open]');
}
/**
 * Reads the device's own copy, so these checks don't wait for the server.
 */
const kept = async (page: Page) => (await localLogbook(page)).data;
const save = (page: Page) => page.click('#sport-form [type=submit]');

it('goes on timing a run while the page is closed, and keeps the run in both logs', async () => {
  const { page, context } = await mover();
  // Late on a Sunday the run would end in another week.
  await context.clock.install({ time: `${day()}T12:00` });
  await start(page, 'sport_running_0');
  await page.getByRole('button', { name: 'Start training' }).click();
  await page.getByRole('button', { name: 'Stop training' }).waitFor();
  // Leaves the application, so none of its scripts can count on. The 27 minutes must follow from
  // what was stored at the start.
  await page.goto('about:blank');

  await context.clock.fastForward('27:00');
  // A page in the same context shares the storage and the moved clock with the first one.
  const later = await context.newPage();
  await start(later, 'sport_running_0');
  // Only the minutes are compared, because the clock runs on while the page loads.
  expect(await later.innerText('.sport-time')).toMatch(/^27:/);
  expect(await later.innerText('.sport-advice')).toContain('Start met 10 tot 15 minuten');
  // The first press only asks to check the time; the activity is not in the logbook yet.
  await save(later);
  await later.getByRole('heading', { name: 'Controleer je trainingstijd' }).waitFor();
  expect((await kept(later)).activities ?? []).toEqual([]);

  // One second over 300 minutes is refused with a hint, and the form stays open for the next try.
  await later.fill('#sport-minutes', '300:01');
  await save(later);
  await later.getByText('Vul je duur in als minuten:seconden, bijvoorbeeld 27:05.').waitFor();
  // Half a minute shows the conversion: 27 + 30 / 60 = 27.5 minutes. The distance is typed with a
  // Dutch decimal comma and kept as the number 4.2.
  await later.fill('#sport-minutes', '27:30');
  await later.fill('#sport-distance', '4,2');
  await save(later);
  await later.locator('#toast', { hasText: 'Activiteit bewaard.' }).waitFor();
  const { activities, runs } = await kept(later);
  expect(activities).toMatchObject([
    { task: 'sport_running_0', sport: 'running', minutes: 27.5, distance: 4.2 },
  ]);
  // The run carries the activity's id after a prefix, which ties the two entries together.
  // Deleting the activity below must empty both lists.
  expect(runs).toMatchObject([
    { id: `activity-${activities![0]!.id}`, minutes: 27.5, distanceKm: 4.2 },
  ]);

  await later.goto(`${app.server.url}/?view=tasks`);
  await later.click('#week-archive-done > summary');
  await later.click('[data-open-task-log="sport_running_0"]');
  await later.locator('[data-delete-activity]').click();
  await confirm(later);
  await expect.poll(async () => (await kept(later)).runs).toEqual([]);
  expect((await kept(later)).activities).toEqual([]);
});

it('keeps a session for later, makes room for another one, and abandons it', async () => {
  const { page } = await mover();
  await start(page, 'sport_yoga_0');
  await page.getByRole('button', { name: 'Start training' }).click();
  await page.click('#sport-session [data-dialog-leave]');
  // Its card comes first, and tells so at once.
  await page
    .locator('.plan-card[data-plan-card="sport_yoga_0"]', { hasText: 'Verder gaan' })
    .waitFor();
  await start(page, 'sport_cycling_0');
  // Yoga is still under way, so this start is met by a question; going back must show yoga and not
  // cycling.
  await page.getByRole('button', { name: 'Start training' }).click();
  await page.click('[data-training-guard="back"]');
  await page.locator('#sport-title', { hasText: 'Yoga' }).waitFor();
  await page.getByRole('button', { name: 'Stop training' }).click();
  // A typed time makes the outcome independent of how long the test took: 12 × 60 = 720 seconds in
  // the draft.
  await page.fill('#sport-minutes', '12:00');
  await page.click('[data-sport="keep"]');
  await page.waitForSelector('#sport-session', { state: 'hidden' });
  expect((await kept(page)).activityDrafts).toMatchObject({ sport_yoga_0: { elapsed: 720 } });

  await start(page, 'sport_yoga_0');
  expect(await page.innerText('.sport-time')).toBe('12:00');
  await page.click('[data-sport="abandon"]');
  await confirm(page);
  await page.locator('#toast', { hasText: 'Er is niets bewaard' }).waitFor();
  expect((await kept(page)).activityDrafts).toEqual({});
});

it('says why a full logbook takes no draft, and leaves the session as it was', async () => {
  const { page } = await mover({ full: true });
  await start(page, 'sport_yoga_0');
  await page.getByRole('button', { name: 'Start training' }).click();
  await page.getByRole('button', { name: 'Stop training' }).click();
  await page.fill('#sport-minutes', '12:00');
  // Taken after starting and stopping, so it holds whatever those steps changed. From here on, a
  // refused action may not alter a single character.
  const before = JSON.stringify(await kept(page));
  // Both ways out need room in the logbook: keeping a draft and saving the finished activity.
  for (const action of ['[data-sport="keep"]', '#sport-form [type=submit]']) {
    await page.click(action);
    await page.getByText(/^Je logboek is vol\./).waitFor();
    expect(JSON.stringify(await kept(page))).toBe(before);
  }
  // It waits for its answer, also after the page is loaded anew.
  await start(page, 'sport_yoga_0');
  await page.getByRole('heading', { name: 'Controleer je trainingstijd' }).waitFor();
  expect(await page.inputValue('#sport-minutes')).toBe('12:00');
});

it('makes the target shorter for somebody who is tired, and gives it back', async () => {
  const { page } = await mover({ checkIn: true });
  await start(page, 'sport_yoga_0');
  for (const answer of ['sleep:low', 'energy:low', 'motivation:good'])
    await page.click(`[data-answer="${answer}"]`);
  await page.click('[data-check-in="continue"]');
  await page.getByText('45 → 36 min').waitFor();
  await page.click('[data-check-in="lighter"]');
  await page.click('[data-check-in="go"]');
  expect(await page.innerText('.sport-planned')).toContain('36 min gepland');
  // Restoring undoes the lighter choice after the check-in is over: from 36 back to the planned
  // 45.
  await page.click('[data-sport="restore"]');
  expect(await page.innerText('.sport-planned')).toContain('45 min gepland');
});

it('shows all of an answer that Tab comes to in a window enlarged to 400%', async () => {
  const { page } = await mover();
  await start(page, 'sport_running_0');
  // A window of 1280 by 1024 enlarged to 400% leaves 1280 / 4 = 320 by 1024 / 4 = 256 pixels.
  await page.setViewportSize({ width: 320, height: 256 });
  await page.focus('#sport-distance');
  await page.keyboard.press('Tab');
  // Runs inside the page, so `innerHeight` is that of the small window, and nothing from the
  // test's own scope can be used here.
  const isWhole = (answer: Element) => {
    const { top, bottom } = answer.getBoundingClientRect();
    return top >= 0 && bottom <= innerHeight;
  };
  // Measures the element around the focused control and asks again until scrolling has brought it
  // wholly into view.
  await expect.poll(() => page.locator('.effort:has(:focus)').evaluate(isWhole)).toBe(true);
});
