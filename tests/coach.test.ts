/*
 * Walks the training wizard in a browser page as a user would, and checks both the words on screen
 * and the logbook the page has stored. `device` signs in a page with a seeded logbook, `introduce`
 * and `toOverview` take it through the shared stretches of the wizard, and `logbook` reads back
 * what was kept. Tests that start halfway build a talk with `begin` and `goTo` and seed it under
 * `onboarding`; tests about an existing plan mostly seed the coaching that `planned` generates.
 * Clicks do not wait for their outcome, so a step waits for a heading, a toast or a closed dialog
 * before it reads the logbook.
 */
import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { addDays, day } from '../src/ground/days';
import type { Logbook } from '../src/logbook/types';
import { PelaLibrary } from '../src/training/exercises';
import { begin, goTo } from '../src/training/plan/coach/wizard/talk-core';
import { type Coaching, type Intake, PelaCoachCore } from '../src/training/plan/coach-core';
import { confirm, localLogbook, settledLogbook } from './support/app';
import { app, open } from './support/journeys';

/**
 * Starts from a settled logbook without a plan. `more` is spread last, so a test can put its own
 * coaching, health profile or half-finished talk in place of that.
 */
async function device(email: string, more: Partial<Logbook> = {}): Promise<Page> {
  const made = await app.signedIn(
    email,
    { consent: 'granted', logbook: settledLogbook({ coaching: null, ...more }) },
    { reducedMotion: 'reduce' },
  );
  // The last entry of `open` is therefore the device made most recently. Tests that need a second
  // tab on the same device find its context through `open.at(-1)`.
  open.push(made);
  return made.page;
}

/**
 * Reads the copy on this device at the moment of the call. A change that is still being saved is
 * missed, so callers first wait for a sign that it was kept, or poll.
 */
const logbook = async (page: Page): Promise<Logbook> => (await localLogbook(page)).data;
/**
 * The wizard shows its current question as a heading of level 2, which makes this locator the sign
 * that a step has arrived.
 */
const question = (page: Page, name: string) => page.getByRole('heading', { name, level: 2 });
/** Answers, as a thumb does: on the words. */
const say = (page: Page, answer: string) =>
  page.locator('#coach-wizard .reply:visible', { hasText: answer }).first().click();
/**
 * Only presses the button. It may be refused, or the next question may still be on its way, so
 * whoever needs the outcome waits for it.
 */
const on = (page: Page) => page.locator('.coach-foot .is-primary').click();

/**
 * Expects the wizard at its first question and leaves it at the one about the body, with strength
 * as the goal. The clicks between need no explicit wait, because the browser driver waits for each
 * element to be ready.
 */
async function introduce(page: Page, sex: string, age: string): Promise<void> {
  await question(page, 'Wat wil je bereiken?').waitFor();
  await say(page, 'Sterker worden');
  await on(page);
  await say(page, sex);
  await page.getByLabel('Leeftijd').fill(age);
  await on(page);
  await question(page, 'Wat past bij jouw lichaam?').waitFor();
}

/** Agrees to what is proposed, up to the overview, however many rooms ask something on the way. */
async function toOverview(page: Page): Promise<void> {
  // Stages are strings in an attribute of the dialog. The overview is stage '6', the same name
  // that `goTo` takes.
  const stage = () => page.getAttribute('#coach-dialog', 'data-journey-stage');
  for (let now = await stage(); now !== '6'; now = await stage()) {
    // One press has to be enough to leave a stage. Where an answer is still missing the stage
    // stays the same, and the wait below runs into its timeout instead of pressing on forever.
    await on(page);
    // Without this wait the loop could read the old stage again and press twice, skipping past a
    // stage that was never looked at.
    await page.waitForSelector(`#coach-dialog:not([data-journey-stage="${now}"])`);
  }
}

describe('the first plan', () => {
  it('is for a beginner with dumbbells at home and two evenings', async () => {
    const page = await device('begin@example.nl');
    await introduce(page, 'Vrouw', '34');
    await on(page);
    await say(page, 'Dumbbells');
    await on(page);
    await question(page, 'Hoe beweeg jij graag?').waitFor();
    await say(page, 'Hardlopen');
    await on(page);
    await question(page, 'Een plan dat met je meebeweegt.').waitFor();
    await on(page);
    // Only Tuesday and Thursday.
    for (const weekday of [0, 2, 4, 5, 6])
      await page.locator(`label:has([name="availability-${weekday}"][value=unavailable])`).click();
    await on(page);
    await question(page, 'Hoeveel tijd heb je?').waitFor();
    // One press adds five minutes to the first workout only, which is why plan A is expected to
    // hold 35 further on.
    await page.getByRole('button', { name: '5 minuten langer: Krachttraining 1' }).click();
    await toOverview(page);
    expect(await page.locator('[data-review-summary]').innerText()).toContain('2 sessies');
    // Days without a session carry `is-free`, so what remains are the days that were planned on.
    // Those must be exactly the two that were left available.
    const days = page.locator('[data-plan-preview] .week-days > li:not(.is-free) abbr');
    expect(await days.allInnerTexts()).toEqual(['Di', 'Do']);
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    await page.locator('#toast', { hasText: 'Profiel en weektaken bewaard.' }).waitFor();

    const { coaching, onboarding, strengthIndex } = await logbook(page);
    // Saving the plan ends the talk: the half-finished answers go from `onboarding` and live on in
    // `coaching.intake`.
    expect(onboarding).toBeUndefined();
    expect(strengthIndex?.periods).toHaveLength(1);
    expect(coaching?.intake).toMatchObject({ goal: 'strength', age: 34, equipment: ['db'] });
    expect(coaching?.plans.A?.minutes).toBe(35);
    for (const plan of Object.values(coaching!.plans)) {
      // Time is a ceiling and not a target: a workout may end up shorter than its minutes but
      // never longer. The lower bound on exercises keeps an almost empty plan from passing.
      expect(plan.items.length).toBeGreaterThan(2);
      expect(PelaCoachCore.duration(plan.items)).toBeLessThanOrEqual(plan.minutes);
    }
    expect(await page.locator('.home-week').innerText()).toContain('0 / 2');
    await page.goto(`${app.server.url}/?view=plan`);
    await page.getByRole('heading', { name: 'Je sporten samen in één week' }).waitFor();
  });

  it('spares a shoulder that hurts, in the gym', async () => {
    const page = await device('schouder@example.nl');
    await introduce(page, 'Man', '41');
    await page.getByText('Pijn of bewegingsbeperkingen').click();
    await say(page, 'Schouder');
    // The advice about pain has to be agreed to before the wizard lets her or him continue.
    await page.getByRole('button', { name: 'Ik begrijp het advies en wil verder' }).click();
    // The button changes its words once the agreement has been taken in. Going on before that
    // could meet a wizard that still waits for it.
    await page.getByRole('button', { name: 'Advies opnieuw bekijken' }).waitFor();
    await on(page);
    await say(page, 'Sportschool');
    await say(page, 'Vooral toestellen');
    await on(page);
    await toOverview(page);
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    const { coaching } = await logbook(page);
    // The muscle group is the part of an exercise id before the first underscore, so an id such as
    // `chest_x` counts as `chest`.
    const groups = Object.values(coaching!.plans).flatMap(({ items }) =>
      items.map(({ id }) => id.split('_')[0]),
    );
    // An empty list would also contain no shoulders, so this comes first to give the two checks
    // below something to judge.
    expect(groups.length).toBeGreaterThan(3);
    expect(groups).not.toContain('shoulders');
    // A sore shoulder rules out chest exercises too, not just those filed under the shoulders.
    expect(groups).not.toContain('chest');

    // It waits for a talk with who treats the shoulder, and goes on once that was had.
    const home = page.locator('.home-week');
    // Saving is allowed while the complaint is unsettled, but the plan stands still until the user
    // says it was discussed.
    expect(await home.innerText()).toContain('Staat stil door je klachten');
    await page.locator('[data-injury-open]').first().click();
    await page.getByRole('button', { name: 'Ja, dat is afgestemd' }).click();
    await page.locator('#toast', { hasText: 'gaat aangepast verder' }).waitFor();
    expect(await home.innerText()).not.toContain('Staat stil');
  });

  it.each([
    ['the question about your body', '1', 'Advies opnieuw bekijken'],
    ['the overview', '6', 'Advies bekijken'],
  ] as const)(
    'comes after the advice for who keeps their situation private: at %s',
    async (_, stage, view) => {
      const healthProfile = {
        version: 1,
        situation: 'unknown',
        dueDate: '',
        endedDate: '',
        breastfeeding: 'unknown',
        checkAfter: '',
        consentAt: day(),
        trainingReview: true,
      } as NonNullable<Logbook['healthProfile']>;
      // Spreading the defaults gives a complete intake, of which only the two workouts of 30
      // minutes matter here.
      const intake: Intake = { ...PelaCoachCore.defaults(), sports: { strength: [30, 30] } };
      const coaching = PelaCoachCore.generate(intake, day());
      // The talk is built from the same coaching and health profile that the device is seeded
      // with. If they differed, the wizard would resume answers that do not belong to the logbook
      // around them.
      const known = settledLogbook({ coaching, healthProfile });
      const training = begin(known, { diary: false, recipes: false });
      // Places the talk at the stage under test, so both cases meet the advice there without
      // walking through the earlier questions.
      goTo(training, stage);
      const onboarding = { version: 1, training } as const;
      const page = await device(`stil${stage}@example.nl`, { coaching, healthProfile, onboarding });
      await page.goto(`${app.server.url}/?view=data`);
      await page.locator('[data-coach-intake]').first().click();
      await page.getByRole('button', { name: view }).click();
      await page.getByRole('button', { name: 'Ik begrijp het advies en wil verder' }).click();
      await toOverview(page);
      await page.locator('[data-plan-preview] .week-days').waitFor();
      // These answers are kept while the wizard is still open, without a press on save, so the
      // logbook is polled until they appear. The situation `unknown` counts as medical, and the
      // agreement is stored beside it.
      await expect
        .poll(async () => (await logbook(page)).onboarding?.training?.intake)
        .toMatchObject({ medical: true, medicalAdviceAccepted: true });
    },
  );

  it('waits for the midwife during a pregnancy, and is gentle after that', async () => {
    const healthProfile = {
      version: 1,
      situation: 'pregnant',
      dueDate: addDays(day(), 100),
      endedDate: '',
      breastfeeding: 'none',
      checkAfter: '',
      consentAt: day(),
      trainingReview: true,
    } as NonNullable<Logbook['healthProfile']>;
    const page = await device('zwanger@example.nl', { healthProfile });
    await question(page, 'Wat wil je bereiken?').waitFor();
    // Losing weight cannot be picked as a goal during a pregnancy. It is checked here because
    // `introduce` leaves this question behind.
    expect(await page.locator('[value=loss]').isDisabled()).toBe(true);
    await introduce(page, 'Vrouw', '31');
    // The first round leaves the question about clearance unanswered on purpose. The wizard still
    // reaches the overview, but shows there what has to be discussed first.
    await on(page);
    await on(page);
    await toOverview(page);
    await page.getByText('Bespreek sporten tijdens de zwangerschap eerst').waitFor();
    // The way back keeps every answer.
    while (!(await question(page, 'Wat past bij jouw lichaam?').isVisible()))
      await page.getByRole('button', { name: 'Terug', exact: true }).click();
    // This answer becomes `cleared` in the intake. Saving the plan then also turns off
    // `trainingReview` in the health profile, which was seeded as true.
    await page.locator('[data-clearance] .reply', { hasText: 'Ja' }).click();
    await on(page);
    await on(page);
    await toOverview(page);
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    const { coaching, healthProfile: after } = await logbook(page);
    expect(after?.trainingReview).toBe(false);
    expect(coaching?.intake).toMatchObject({ pregnant: true, cleared: true });
    // Plans hold ids only, so each is looked up in the library to see how the exercise is done and
    // how hard it is.
    const exercises = Object.values(coaching!.plans).flatMap(({ items }) =>
      items.map(({ id }) => PelaLibrary.byId.get(id)!),
    );
    expect(exercises.length).toBeGreaterThan(2);
    // Nothing lying on the back or the belly may remain, and nothing above level 1. The count
    // above it matters, since no exercises at all would pass this as well.
    expect(exercises.filter(({ supine, prone, level }) => supine || prone || level > 1)).toEqual(
      [],
    );
  });

  it('says so when no exercise is left, and goes on with what does help', async () => {
    const page = await device('pijn@example.nl');
    await introduce(page, 'Vrouw', '52');
    await page.getByText('Pijn of bewegingsbeperkingen').click();
    await say(page, 'Schouder');
    await page.getByRole('button', { name: 'Ik begrijp het advies en wil verder' }).click();
    // Complaints add up. The advice was agreed to at the shoulder, and the back and the knee join
    // it without a second agreement.
    for (const place of ['Rug', 'Knie']) await say(page, place);
    await on(page);
    await on(page);
    await toOverview(page);
    await page.getByText('Hier kan ik nu geen goede krachttraining van maken.').waitFor();
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    const refusal = page.getByText('Door je klachten past er nu geen krachttraining.');
    await refusal.waitFor();
    // The save was refused as a whole, so there is still no plan rather than one without
    // exercises.
    expect((await logbook(page)).coaching).toBeNull();
    const without = page.getByRole('button', { name: 'Verder zonder krachttraining' });
    // The refusal moves the focus to the button that leads on, so someone with a keyboard or a
    // screen reader lands on the way out.
    expect(await without.evaluate((button) => button === document.activeElement)).toBe(true);
    await without.click();
    await refusal.waitFor({ state: 'hidden' });
    await page.getByText('Kijk, je plan is klaar.').waitFor();
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    // A plan without strength training is stored with empty `plans` and empty `minutes`, while the
    // other sports stay under `sports`.
    expect((await logbook(page)).coaching).toMatchObject({
      plans: {},
      // A walk takes the place of the run that was planned before the pain was told.
      intake: { sports: { walk: [25] }, minutes: [] },
    });

    // Once nothing hurts any more, the way back is told, and it leads there.
    for (const _ of ['Schouder', 'Rug', 'Knie']) {
      // Each round ends whichever complaint is listed first, so the names in the loop only set the
      // number of rounds. The dialog must be closed before the next round, or it would cover the
      // list.
      await page.locator('[data-injury-open]').first().click();
      await page.locator('[data-end]').first().click();
      await confirm(page);
      await page.waitForSelector('#injury-dialog', { state: 'hidden' });
    }
    await page.locator('#toast', { hasText: 'Wil je weer krachttraining?' }).waitFor();
    await page.goto(`${app.server.url}/?view=plan`);
    await page.getByRole('button', { name: 'Profiel aanpassen' }).click();
    // Presses on through the questions already answered. `isVisible` answers at once without
    // waiting, so it can serve as the condition of a loop.
    while (!(await question(page, 'Hoe beweeg jij graag?').isVisible())) await on(page);
    await say(page, 'Krachttraining');
    await toOverview(page);
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    // Unlike the first save in this test, there is now a plan to replace, and that is asked about
    // first.
    await confirm(page);
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    expect((await logbook(page)).coaching?.plans.A?.items.length).toBeGreaterThan(2);
  });

  it('goes on at the desk where the phone stopped', async () => {
    const phone = await device('halverwege@example.nl');
    await question(phone, 'Wat wil je bereiken?').waitFor();
    await say(phone, 'Afvallen');
    await on(phone);
    await say(phone, 'Vrouw');
    await phone.getByLabel('Leeftijd').fill('29');
    await on(phone);
    await phone.getByLabel('Huidig gewicht').fill('78,4');
    await phone.getByLabel('Lengte').fill('170');
    await on(phone);
    await question(phone, 'Jouw doel, jouw tempo.').waitFor();
    // An answer that is missing is asked for, where it belongs.
    await on(phone);
    await phone.getByText('Vul je streefgewicht in.').waitFor();
    // Types without pointing at a field. The text only lands in the target weight if the refused
    // step has moved the focus there, so this checks the focus too.
    await phone.keyboard.type('70,5');
    await phone.getByText('70,5 kg zonder datum').waitFor();
    await phone.getByText('Vul je streefgewicht in.').waitFor({ state: 'hidden' });
    // The calendar stays open while the answer before it is kept.
    const kept = async () => (await logbook(phone)).onboarding?.training?.intake.targetWeight;
    // A new value, 70 instead of 70,5, makes it possible to tell that this answer was stored while
    // the calendar was open.
    await phone.getByRole('textbox', { name: 'Streefgewicht' }).fill('70');
    await phone.getByRole('button', { name: /Wanneer wil je daar zijn/ }).click();
    await phone.locator('#tavo-picker').getByRole('button', { name: 'Volgende maand' }).click();
    // Every month has a 28th, so this picks a valid day whatever the month in which the test runs.
    await phone.locator('#tavo-picker [data-day$="-28"]').first().click();
    // The screen takes a decimal comma but the logbook holds a number, so the comparison is with
    // 70 and not with text.
    await expect.poll(kept).toBe(70);
    await phone.getByRole('textbox', { name: 'Streefgewicht' }).fill('70,5');
    // The tab is closed in the middle of it.
    await phone.close({ runBeforeUnload: false });
    // A new tab in the same context shares the phone's storage, so it can finish what the closed
    // tab left behind. The desk can only learn the last answer from the server, hence the wait for
    // status `ok` before it signs in.
    const again = await open.at(-1)!.context.newPage();
    await again.goto(app.server.url);
    await expect
      .poll(() => again.getAttribute('#cloud-status', 'data-status'), { timeout: 60_000 })
      .toBe('ok');

    // The same address on purpose: the answers read below were typed on the phone only, so they
    // must have travelled through the account.
    const desk = await device('halverwege@example.nl');
    await desk.setViewportSize({ width: 1280, height: 800 });
    await desk.getByRole('button', { name: 'Verder met vragenlijst' }).click();
    await question(desk, 'Jouw doel, jouw tempo.').waitFor();
    // The last value typed before the tab closed, not the 70 that was known to be stored earlier.
    expect(await desk.getByRole('textbox', { name: 'Streefgewicht' }).inputValue()).toBe('70,5');
    await desk.getByRole('button', { name: 'Terug' }).click();
    expect(await desk.getByLabel('Huidig gewicht').inputValue()).toBe('78,4');
    await desk.getByRole('button', { name: 'Terug' }).click();
    expect(await desk.getByLabel('Leeftijd').inputValue()).toBe('29');
  });
});

it('is changed on the overview itself, before it is saved', async () => {
  const talk = begin(settledLogbook({ coaching: null }), { diary: true, recipes: false });
  // Fills in the answers that the skipped questions would have asked for, so the talk can be
  // opened at the overview.
  Object.assign(talk.intake, { age: 30, sex: 'male', equipment: ['db', 'bench'] });
  goTo(talk, '6');
  const page = await device('overzicht@example.nl', { onboarding: { version: 1, training: talk } });
  await page.getByRole('button', { name: 'Verder met vragenlijst' }).click();
  const summary = page.locator('[data-review-summary]');
  await summary.getByText('3 sessies').waitFor();
  await page.getByText('Jouw keuzes bekijken').click();

  await page.getByRole('button', { name: 'Aanpassen: Krachttraining' }).click();
  await page.locator('#strength-layout-picker label', { hasText: '4×' }).click();
  // Four workouts make five sessions, so one session belongs to another sport. The three at the
  // start were thus two workouts and that one.
  await summary.getByText('5 sessies').waitFor();
  await page.getByRole('button', { name: '5 minuten langer: Training 1' }).click();
  // Only the workouts are counted in this total: 35 + 30 + 30 + 30 = 125.
  await summary.getByText('125 min').waitFor();

  await page.getByRole('button', { name: 'Aanpassen: Planning' }).click();
  await page.locator('#week-settings .chip', { hasText: 'Woensdag' }).click();
  // The preview runs from Monday to Sunday and `nth` counts from zero, so 2 is Wednesday.
  const wednesday = page.locator('[data-plan-preview] .week-days > li').nth(2);
  await expect.poll(() => wednesday.getAttribute('class')).toContain('is-free');

  // It is kept on the way, and stands there after a look at another question.
  await page.getByRole('button', { name: 'Aanpassen: Doel' }).click();
  await question(page, 'Wat wil je bereiken?').waitFor();
  // The extra five minutes sit at the first workout alone. Polling is needed because the talk is
  // stored in the background, and the reload below would lose what was not yet kept.
  await expect
    .poll(async () => (await logbook(page)).onboarding?.training?.intake.minutes)
    .toEqual([35, 30, 30, 30]);
  await page.reload();
  await page.getByRole('button', { name: 'Verder met vragenlijst' }).click();
  await question(page, 'Wat wil je bereiken?').waitFor();
});

/** Somebody whose plan began nine weeks ago: the second exercise block has begun. */
function planned(weeks: number, changes: Partial<Intake> = {}): Coaching {
  // The same list serves as the sport's minutes and as the intake's own `minutes`, so the two
  // agree unless `changes` replaces one of them.
  const sports = { strength: [45, 45] };
  const intake: Intake = {
    ...PelaCoachCore.defaults(),
    experience: 'regular',
    equipment: ['db', 'bench'],
    sports,
    minutes: sports.strength,
    running: 0,
    ...changes,
  };
  // The start date lies whole weeks back: `planned(3)` began 21 days ago and `planned(0)` begins
  // today.
  return PelaCoachCore.generate(intake, addDays(day(), -7 * weeks));
}

describe('a plan that is there', () => {
  it('holds two workouts for a sore wrist, and again the four that were asked for once it is well', async () => {
    const talk = begin(settledLogbook({ coaching: null }), { diary: false, recipes: false });
    const sports = { strength: [60, 60, 60, 60] };
    const equipment = [...PelaCoachCore.gymEquipment];
    // The advice is already agreed to and training cleared, so the sore wrist limits the exercises
    // without stopping the wizard.
    const health = { pain: ['wrist' as const], medicalAdviceAccepted: true, cleared: true };
    // Four workouts of an hour in a fully equipped gym are asked for. This wish has to survive the
    // smaller plan that the wrist allows.
    Object.assign(talk.intake, { age: 40, sex: 'female', trainingPlace: 'gym', equipment, sports });
    Object.assign(talk.intake, { minutes: sports.strength, openTime: [], running: 0, ...health });
    goTo(talk, '6');
    const onboarding = { version: 1, training: talk } as const;
    const page = await device('pols@example.nl', { onboarding });
    await page.getByRole('button', { name: 'Verder met vragenlijst' }).click();
    await page.getByText('Daarom staan er nu 2 in je week, met wat wel kan.').waitFor();
    await page.getByText('Weekverdeling in detail').click();
    await page.getByText('Zelf dagen en zwaarte aanpassen').click();
    // Weekdays count from Monday as 0, so 5 puts workout B on Saturday.
    await page.selectOption('[name="week-fixed-B"]', '5');
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    const { plans, intake } = (await logbook(page)).coaching!;
    // Comparing with two values checks two things at once: there are exactly two workouts, and
    // both hold more than five exercises.
    expect(Object.values(plans).map(({ items }) => items.length > 5)).toEqual([true, true]);
    expect(intake.weekPreferences?.fixed).toEqual([{ task: 'B', weekday: 5 }]);

    await page.locator('[data-injury-open]').first().click();
    await page.click('[data-end]');
    await confirm(page);
    await page.locator('#toast', { hasText: 'toen je deze klacht nog had' }).waitFor();
    await page.goto(`${app.server.url}/?view=plan`);
    await page.locator('[data-strength-layout]').click();
    // The layout opens with the four workouts from the original wish, not with the two that are in
    // the plan, and saving it brings their 60 minutes back.
    await expect.poll(() => page.locator('[data-split-preview] > li').count()).toBe(4);
    await page.getByRole('button', { name: 'Wijzigingen opslaan' }).click();
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    expect((await logbook(page)).coaching?.intake.minutes).toEqual(sports.strength);
  });

  it('keeps what was changed by hand, also in a new block', async () => {
    const coaching = planned(0);
    const page = await device('hand@example.nl', { coaching });
    await page.goto(`${app.server.url}/?view=plan`);
    await page.getByRole('button', { name: 'Bewerken' }).first().click();
    await page.getByLabel('Naam').fill('Mijn maandag');
    // Taken from the seeded plan, so this is the order before any change on the page.
    const before = coaching.plans.A!.items;
    for (const index of before.keys()) await page.fill(`[name="sets-${index}"]`, '4');
    await page.locator('.edit-exercise').last().getByText('Vastzetten').click();
    // Moves the second exercise up, which swaps the first two: a, b, c becomes b, a, c. The stored
    // order is compared with exactly that.
    await page
      .getByRole('button', { name: /^Omhoog/ })
      .nth(1)
      .click();
    await page.getByRole('button', { name: 'Schema bewaren' }).click();
    // Four sets of everything take longer than there is time, so he makes more of it.
    await page.locator('.tavo-confirm').getByRole('button', { name: 'Annuleren' }).click();
    // The first attempt was answered with a question and cancelled, so the editor is still open
    // with every change in it. With 75 minutes instead of 45 the same workout is accepted without
    // asking.
    await page.fill('[name=minutes]', '75');
    await page.getByRole('button', { name: 'Schema bewaren' }).click();
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    await page.getByRole('heading', { name: 'Mijn maandag' }).waitFor();
    const stored = (await logbook(page)).coaching!;
    const items = stored.plans.A!.items;
    expect(items.map(({ id }) => id)).toEqual(
      [before[1]!, before[0]!, ...before.slice(2)].map(({ id }) => id),
    );
    expect(items.every(({ sets }) => sets === 4)).toBe(true);

    // Nine weeks later other exercises take their turn; the pinned one, the sets and the name stay.
    const later = await open.at(-1)!.context.newPage();
    // 63 days are nine full weeks, which puts a plan that began today in its tenth week and so in
    // the block of weeks 9 to 16. The clock is set before the page loads, so the app starts in
    // that week.
    await later.clock.install({ time: Date.now() + 63 * 86_400_000 });
    await later.goto(`${app.server.url}/?view=plan`);
    const card = later.locator('#plan-A');
    await card.getByText('blok 9–16').waitFor();
    expect(await card.getByRole('heading').innerText()).toBe('Mijn maandag');
    await card.locator('summary').click();
    const lines = await card.locator('ol > li').allInnerTexts();
    const names = items.map(({ id }) => PelaLibrary.byId.get(id)!.name);
    expect(lines).toHaveLength(items.length);
    expect(lines.every((line) => line.includes('4 × '))).toBe(true);
    // The last exercise is the pinned one, so it has to keep its place when the others rotate.
    expect(lines.at(-1)).toContain(names.at(-1));
    // At least one line must name a different exercise than the one saved at that place. Without
    // it, a plan that never rotated would pass all checks above.
    expect(lines.filter((line, index) => !line.includes(names[index]!)).length).toBeGreaterThan(0);
  });

  it('stays until another profile is saved, and then makes way after asking', async () => {
    const page = await device('anders@example.nl', { coaching: planned(3) });
    await page.goto(`${app.server.url}/?view=plan`);
    await page.getByRole('button', { name: 'Profiel aanpassen' }).click();
    await question(page, 'Wat wil je bereiken?').waitFor();
    await say(page, 'Spieren opbouwen');
    await page.getByRole('button', { name: 'Later verder' }).click();
    await page.getByRole('heading', { name: 'Ga verder met je profiel' }).waitFor();
    // Putting the wizard aside keeps the new goal in the talk only. The plan still has `health`,
    // the goal from the defaults.
    expect((await logbook(page)).coaching?.intake.goal).toBe('health');

    await page.getByRole('button', { name: 'Verder met vragenlijst' }).click();
    await question(page, 'Wat wil je bereiken?').waitFor();
    await toOverview(page);
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    // Declining leaves both the old plan and the overview as they were, so the next press can save
    // the same answers.
    await page.locator('.tavo-confirm').getByRole('button', { name: 'Annuleren' }).click();
    expect((await logbook(page)).coaching?.intake.goal).toBe('health');
    await page.getByRole('button', { name: 'Bewaar mijn plan' }).click();
    await confirm(page);
    await page.waitForSelector('#coach-dialog', { state: 'hidden' });
    const { coaching, onboarding } = await logbook(page);
    // The new plan starts today. Had the old one merely been altered, its start would still lie 21
    // days back.
    expect(coaching).toMatchObject({ startDate: day(), intake: { goal: 'muscle' } });
    expect(onboarding).toBeUndefined();
  });

  it('asks whether a shared situation still holds for another sex', async () => {
    const healthProfile = {
      version: 1,
      situation: 'recovery',
      dueDate: '',
      endedDate: addDays(day(), -200),
      breastfeeding: 'mixed',
      checkAfter: '',
      consentAt: day(),
      trainingReview: false,
    } as const satisfies Logbook['healthProfile'];
    const page = await device('klopt@example.nl', {
      coaching: planned(1, { sex: 'female' }),
      healthProfile,
    });
    await page.goto(`${app.server.url}/?view=plan`);
    await page.getByRole('button', { name: 'Profiel aanpassen' }).click();
    await on(page);
    await page.getByText('Mijn situatie: Herstel na een zwangerschap · Borstvoeding').waitFor();
    await say(page, 'Man');
    await on(page);
    await page.getByText('Klopt je situatie nog?').waitFor();
    // Going on is refused as long as the question about the situation is open, so the first press
    // yields a message and only the one after `Behouden` leads on.
    await on(page);
    await page.getByText('Laat eerst weten of je gedeelde situatie nog klopt.').waitFor();
    await page.getByRole('button', { name: 'Behouden' }).click();
    await on(page);
    await question(page, 'Waar train jij graag?').waitFor();
  });

  it('is not overwritten by an older copy, nor lost to a profile that may not train', async () => {
    const email = 'twee@example.nl';
    const page = await device(email, { coaching: planned(0) });
    await page.goto(`${app.server.url}/?view=plan`);
    await page.getByRole('button', { name: 'Mijn trainingsindeling' }).click();
    await page.locator('.count-choice label', { hasText: '3×' }).first().click();
    expect(await page.locator('[data-split-preview] li').count()).toBe(3);
    await page.getByRole('button', { name: 'Wijzigingen opslaan' }).click();
    await page.locator('#toast', { hasText: 'Trainingsindeling bewaard.' }).waitFor();
    // Two workouts became three, and the stored plans are keyed by letter in order.
    expect(Object.keys((await logbook(page)).coaching!.plans)).toEqual(['A', 'B', 'C']);

    const coaching = planned(0);
    // Changed after the plan was generated, so the device holds a complete plan whose profile now
    // calls for clearance first.
    coaching.intake = { ...coaching.intake, pregnant: true, pregnancyWeek: 20 };
    const other = await device('verwacht@example.nl', { coaching });
    await other.goto(`${app.server.url}/?view=plan`);
    await other.getByText('Bespreek sporten tijdens de zwangerschap eerst').first().waitFor();
    await other.getByRole('button', { name: 'Mijn trainingsindeling' }).click();
    await other.getByRole('button', { name: 'Wijzigingen opslaan' }).click();
    await other.locator('.coach-error', { hasText: 'Bespreek sporten' }).waitFor();
    // The refused save must leave the two existing workouts in place, not an empty plan.
    expect(Object.keys((await logbook(other)).coaching!.plans)).toEqual(['A', 'B']);
  });
});
