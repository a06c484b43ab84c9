/*
 * Walks through a pregnancy, recovery after it and a training pause in the browser, and compares
 * what the screens say with the logbook kept on the device. The tests start from somebody(), which
 * signs in a new account with a settled logbook and a coaching plan, and gives back the page and a
 * way to read the logbook. The app and the list of open devices come from the journeys support.
 * Two tests first put the coach's questions at a chosen stage, and one writes to localStorage
 * itself to play a second device.
 */
import { expect, it } from 'vitest';
import { addDays, day } from '../src/ground/days';
import { pauseOf, situationOf } from '../src/life/changes-core';
import type { Logbook } from '../src/logbook/types';
import { TavoModules } from '../src/modules/registry';
import { begin, goTo } from '../src/training/plan/coach/wizard/talk-core';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { confirm, localLogbook, settledLogbook } from './support/app';
import { app, open } from './support/journeys';

/**
 * Boxing is here to be dropped: after a pregnancy is told, the first test expects only strength
 * and yoga to be left.
 */
const sports = { strength: [30], boxing: [45], yoga: [30] };
/**
 * The defaults are spread first, so the values written after them win.
 */
const intake = { ...PelaCoachCore.defaults(), sex: 'female' as const, sports, minutes: [30] };
const coaching = PelaCoachCore.generate(intake, day());

/**
 * Raised before it is used, so the first account is life1, the next life2, and no two calls in
 * this run share an address.
 */
let people = 0;
async function somebody(more: Partial<Logbook> = {}) {
  // What a test passes in comes last and so can replace the plan or the preferences given here.
  const logbook = settledLogbook({ coaching, trainingPreferences: { checkIn: false }, ...more });
  const device = await app.signedIn(`life${++people}@example.nl`, { consent: 'granted', logbook });
  open.push(device);
  const { page } = device;
  // A function and not a value: the logbook changes during a test, and each call reads it again.
  return { page, kept: async () => (await localLogbook(page)).data };
}

it('shares a pregnancy while a sport is timed, and takes all of it back', async () => {
  const { page, kept } = await somebody();
  // Starting yoga and then leaving it is what puts a draft in the logbook. Both the new situation
  // and the shorter list of sports have to leave that draft alone.
  await page.goto(`${app.server.url}/?view=tasks`);
  await page.click('[data-todo="sport_yoga_0"]');
  await page.getByRole('button', { name: 'Start training' }).click();
  await page.click('#sport-session [data-dialog-leave]');

  await page.goto(`${app.server.url}/?view=data`);
  await page.locator('[data-life="health"]').first().click();
  await page.getByText('Zwanger', { exact: true }).click();
  // Sent without consent on purpose: the dialog must refuse and say why, and the same form goes
  // through once the box is ticked.
  await page.click('#life-dialog [type=submit]');
  await page.getByText('Geef toestemming om deze gegevens op te slaan.').waitFor();
  await page.check('#life-dialog [name=consent]');
  await page.click('#life-dialog [type=submit]');
  await page.locator('#toast', { hasText: 'Situatie opgeslagen.' }).waitFor();
  const told = await kept();
  expect(told.healthProfile).toMatchObject({ situation: 'pregnant', trainingReview: true });
  expect(Object.keys(told.coaching!.intake.sports!)).toEqual(['strength', 'yoga']);
  expect(told.activityDrafts).toHaveProperty('sport_yoga_0');

  await page.locator('[data-life="health"]').first().click();
  await page.getByText('Deze gegevens verwijderen').click();
  await page.click('[data-life-remove]');
  await page.waitForSelector('#life-dialog', { state: 'hidden' });
  const after = await kept();
  // Taking it back removes the profile but does not simply restore the old intake: pregnant
  // becomes false, while medical is true.
  expect(after.healthProfile).toBeUndefined();
  expect(after.coaching!.intake).toMatchObject({ pregnant: false, medical: true });
  await page.goto(app.server.url);
  await page.getByText('Ruimte voor jezelf').waitFor();
});

it('leads from a pregnancy that is told with food to the plan, and out of it again', async () => {
  const { page, kept } = await somebody();
  await page.goto(`${app.server.url}/?view=data`);
  const goals = page.locator('#diary-settings-goals-form');
  await goals.locator('[data-calorie-estimate]').click();
  // Each answer closes one bracket and opens the next, so the first becomes
  // [name=medical][value=false]. With force, Playwright skips its check that the input itself can
  // be clicked.
  for (const answer of [
    'medical][value=false',
    'pregnant][value=true',
    'breastfeeding][value=none',
  ])
    await page.check(`#calorie-setup [name=${answer}]`, { force: true });
  await page.getByRole('button', { name: 'Berekenen' }).click();
  await page.getByRole('button', { name: 'Mijn situatie doorgeven' }).click();
  // Only consent is ticked here. That the intake then says pregnant shows that the answer given
  // with the calories was carried into this dialog.
  await page.check('#life-dialog [name=consent]');
  await page.click('#life-dialog [type=submit]');
  await page.waitForSelector('#life-dialog', { state: 'hidden' });
  expect((await kept()).coaching!.intake.pregnant).toBe(true);

  // It ended, and nobody speaks to her of milk.
  await goals.locator('[data-life="health"]').click();
  await page.getByText('Niet van toepassing', { exact: true }).click();
  await page.click('#life-dialog [type=submit]');
  const notice = goals.locator('.notice', { hasText: 'Mijn situatie doorgeven' });
  // The feeding question is still open, so the notice is there, but its text may not name
  // breastfeeding.
  expect(await notice.innerText()).not.toContain('borstvoeding');
  await notice.getByRole('button').click();
  // Answering the feeding question is what brings the calorie estimate back; waiting for its
  // button is the final check.
  await page.selectOption('#life-feeding', { label: 'Nee' });
  await page.click('#life-dialog [type=submit]');
  await goals.locator('[data-calorie-estimate]').waitFor();
});

it('pauses training and takes it up again with the questions of the coach', async () => {
  const { page, kept } = await somebody();
  await page.goto(`${app.server.url}/?view=data`);
  await page.locator('[data-life="pause"]').first().click();
  await page.getByText('Zelf een datum kiezen').click();
  // Ten days from today, worked out again for the check below: on 1 March both give 11 March.
  await page.fill('#life-until', addDays(day(), 10));
  await page.click('#life-dialog [type=submit]');
  await page.waitForSelector('#life-dialog', { state: 'hidden' });
  expect((await kept()).trainingPause).toMatchObject({ active: true, until: addDays(day(), 10) });
  await page.goto(`${app.server.url}/?view=plan`);
  await page.getByText('Ruimte voor jezelf').waitFor();
  await page.locator('[data-life="pause"]').first().click();
  // Resuming does not wipe the pause. It stays in the logbook with active set to false, and the
  // coach opens with its questions.
  await page.click('[data-life-resume]');
  await page.waitForSelector('#coach-dialog[open]');
  expect((await kept()).trainingPause).toMatchObject({ active: false });
});

it('has nothing to plan during a pause without recipes, and says why', async () => {
  const { page } = await somebody({
    modulePreferences: TavoModules.preferences(['training', 'agenda']),
    trainingPause: pauseOf({ duration: 'indefinite', until: '', remind: false }, day()),
    // Of a diary that is off now: no reason to be sent to Home.
    onboarding: { version: 1, nutrition: { answers: {}, step: 0 } },
  });
  await page.goto(`${app.server.url}/?view=agenda`);
  await page.getByText('Je trainingen staan op pauze', { exact: true }).waitFor();
  await page.locator('#main-nav [data-view="home"]').click();
  await page.locator('.home-free:visible').waitFor();
  // count() does not wait, so zero means something only because .home-free was seen first.
  expect(await page.locator('.home-free button').count()).toBe(0);
});

it('makes no plan without the pregnancy that was told on another device meanwhile', async () => {
  // The questions are begun from a logbook without a pregnancy and moved on to stage 6, so the
  // page is ready to save a plan built on the old situation.
  const training = begin(settledLogbook({ coaching }), { diary: true, recipes: false });
  goTo(training, '6');
  const { page, kept } = await somebody({ onboarding: { version: 1, training } });
  await page.goto(`${app.server.url}/?view=data`);
  await page.locator('[data-coach-intake]').first().click();
  await page.waitForSelector('#coach-dialog[data-journey-stage="6"]');
  const told = {
    situation: 'pregnant',
    dueDate: '',
    endedDate: '',
    breastfeeding: 'none',
  } as const;
  // Built here and handed over as an argument, because a function run in the page cannot reach the
  // variables of the test.
  const profile = situationOf({ ...told, followup: false, consent: true }, day());
  await page.evaluate((profile) => {
    // Found by its beginning, so the test need not know how the rest of the name is made up.
    const key = Object.keys(localStorage).find((name) => name.startsWith('morsk-v2-user-'))!;
    const record = JSON.parse(localStorage.getItem(key)!);
    record.data.healthProfile = profile;
    // Later than anything that this page did.
    record.edit += 99;
    localStorage.setItem(key, JSON.stringify(record));
    // A page gets no storage event for what it writes itself. This event, which browsers send when
    // a page returns from their back-forward cache, gives the app a moment to look again.
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  }, profile);
  // Saving has to stop on the newer situation: the page says so and goes back to stage 1, and the
  // profile is still there instead of being overwritten by what this page knew.
  await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
  await confirm(page);
  await page.getByText('Je situatie is op een ander apparaat gewijzigd.').waitFor();
  await page.waitForSelector('#coach-dialog[data-journey-stage="1"]');
  expect((await kept()).healthProfile).toMatchObject({
    situation: 'pregnant',
    trainingReview: true,
  });
});

it('goes on with the questions of the coach, which know the new situation', async () => {
  const training = begin(settledLogbook({ coaching }), { diary: true, recipes: false });
  goTo(training, '1');
  const { page, kept } = await somebody({ onboarding: { version: 1, training } });
  await page.goto(`${app.server.url}/?view=data`);
  await page.locator('[data-coach-intake]').first().click();
  // The situation is opened from within the coach here, so after saving the coach must be back at
  // stage 1 and not closed along with the other dialog.
  await page.click('#coach-dialog [data-life="health"]');
  await page.getByText('Herstel na een zwangerschap').click();
  await page.check('#life-dialog [name=consent]');
  await page.click('#life-dialog [type=submit]');
  await page.waitForSelector('#life-dialog', { state: 'hidden' });
  await page.waitForSelector('#coach-dialog[data-journey-stage="1"]');
  await page.locator('[data-clearance]:not([hidden])').waitFor();
  // Polled, as the logbook may be written a little later than the screen changes. Recovery counts
  // from month 0 and starts without clearance.
  await expect
    .poll(async () => (await kept()).onboarding?.training?.intake)
    .toMatchObject({ postpartumMonths: 0, cleared: false });
});
