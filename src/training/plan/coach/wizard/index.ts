import './wizard.css';
import { TavoMetrics } from '../../../../cloud/telemetry/metrics';
import { TavoMetricsCore } from '../../../../cloud/telemetry/metrics-core';
import { TavoControls } from '../../../../kit/controls';
import { afterFrame, rename, whenIdle } from '../../../../kit/dom';
import { fill, html, type Markup } from '../../../../kit/markup';
import { TavoScrollMemory } from '../../../../kit/scroll';
import { say, TavoI18n } from '../../../../language';
import { accountId, app } from '../../../../modules/app';
import { TavoModules } from '../../../../modules/registry';
import { type Intake, PelaCoachCore } from '../../coach-core';
import { AnswerError, type Pair } from '../answers';
import * as dialog from '../dialog';
import { hooks } from '../hooks';
import { saveCoaching } from '../plan-store';
import { aboutYou } from './about-you';
import { closeAdvice, health as healthQuestion } from './health';
import { heard } from './heard';
import { ofRoom, pages } from './pages';
import { place } from './place';
import { isHopeless, madeOf } from './proposal';
import type { Question } from './question';
import { openChoice, review } from './review';
import { rhythm } from './rhythm';
import { sports } from './sports';
import {
  begin,
  goTo,
  healthIn,
  keepTalk,
  neighbour,
  type Rooms,
  type Stage,
  stageOf,
  stagesOf,
  type Talk,
  withHealth,
} from './talk-core';

const questions: Partial<Record<Stage, Question>> = {
  ...aboutYou,
  ...pages,
  ...rhythm,
  '1': healthQuestion,
  '2': place,
  '3': sports,
  '6': review,
};

/** Fetches the pages that other rooms add; without them the conversation is that much shorter. */
export async function fetchPages(): Promise<void> {
  const added = app.features().flatMap(({ coachPages }) => Object.entries(coachPages ?? {}));
  await Promise.all(
    added.map(async ([stage, page]) => {
      const part = await page?.load().catch(() => undefined);
      if (part) questions[stage as 'family' | 'food'] = ofRoom(stage, part);
    }),
  );
}

/** The conversation of the account that opened it; nobody else sees or keeps anything of it. */
let talk: Talk | undefined;
/** How it began: nothing is kept of questions that were only looked at. */
let untouched = '';
/** The health that it reckons with. */
let health = '';
let owner: string | undefined;

const rooms = (): Rooms => ({
  diary: TavoModules.active('diary'),
  recipes:
    questions.family !== undefined && questions.food !== undefined && TavoModules.active('recipes'),
});

const screen = (): HTMLDialogElement | undefined => dialog.showing('wizard');
const formOf = (): HTMLFormElement | null =>
  screen()?.querySelector<HTMLFormElement>('#coach-wizard') ?? null;
const current = (): Question | undefined => talk && questions[stageOf(talk)];

// ---- What is answered is kept at once, and no answer waits for it.

/** Time for the next question to be on the screen. */
const SHOWN = 60;
let waiting: ReturnType<typeof setTimeout> | undefined;

function keepSoon(delay: number): void {
  clearTimeout(waiting);
  const keepOrTell = () => {
    // A new logbook would close the calendar or the question that was just opened.
    if (TavoControls.isOpen()) return keepSoon(300);
    try {
      keep();
    } catch (error) {
      dialog.showFailure(TavoI18n.t((error as Error).message));
    }
  };
  // A slow phone may need longer than that for the question.
  waiting = setTimeout(() => afterFrame(keepOrTell), delay);
}

/** Stores the conversation as it is, when something of it is new. */
function keep(): void {
  clearTimeout(waiting);
  if (!talk || !screen() || owner !== accountId() || app.locked()) return;
  const draft = talk;
  const stored = app.logbook().onboarding?.training;
  const now = JSON.stringify(draft);
  if (now === (stored ? JSON.stringify(stored) : untouched)) return;
  const reckoned = health;
  const isAll = reckoned === healthIn(app.logbook());
  app.commit((next) => keepTalk(next, draft, reckoned), { always: true, quiet: true });
  // What it let go of is no news to it.
  if (isAll) health = healthIn(app.logbook());
}

/** The page may be gone in a moment. */
function keepNow(): void {
  try {
    keep();
  } catch {
    // There is nobody left to tell; the answers of before are stored.
  }
}

// ---- One screen.

const progress = (stage: Stage, { label }: Question, { intake }: Talk): Markup => {
  const stages = stagesOf(intake.goal, rooms());
  const [at, count] = [stages.indexOf(stage) + 1, stages.length];
  return html`
    <div class="coach-steps"><p><strong>${say(...label)}</strong><span>${say('Stap', 'Step')} ${at} ${say('van', 'of')} ${count}</span></p>
      <progress max="${count}" value="${at}" aria-label="${say('Profiel instellen', 'Set up your profile')}"></progress></div>`;
};

const frame = (): Markup => html`
  ${dialog.topBar('wizard', html`<button type="button" class="button is-plain is-small" translate="no" data-coach-later>${say('Later verder', 'Continue later')}</button>`)}
  <section class="coach-stage"><img src="icons/onboarding/coach.webp" alt="" width="336" height="372">
    <div class="coach-says" translate="no"><h2 id="coach-title" tabindex="-1"></h2><p></p></div></section>
  <form id="coach-wizard" class="coach-talk" translate="no" novalidate>
    <div class="coach-question"></div>
    ${dialog.alertLine()}
    <footer class="coach-foot">
      <button type="button" class="button" data-coach-close>${say('Later', 'Later')}</button>
      <button type="button" class="button" data-coach-prev>${say('Terug', 'Back')}</button>
      <button type="submit" class="button is-primary"></button>
    </footer>
  </form>`;

function speak(said: Pair | undefined): void {
  const line = screen()?.querySelector('.coach-says > p');
  if (line) line.textContent = said ? say(...said) : '';
}

function showStage(): void {
  const question = current();
  if (!talk || !question) return;
  const stage = stageOf(talk);
  if (!app.logbook().coaching && !talk.interlude) {
    if (talk.step === 0) TavoMetrics.track('onboarding_started', { flow: 'training_v2' });
    TavoMetrics.track('onboarding_step', { flow: 'training_v2', step: String(talk.step) });
  }
  // The coach and the way out stay where they are from one question to the next.
  const element =
    screen() ?? dialog.showBare({ mode: 'wizard', leave: later, closed: closeAdvice }, frame());
  dialog.showFailure('');
  refused = undefined;
  const { title, lead, tall } = question;
  const why = typeof lead === 'function' ? lead(talk) : lead;
  const part = <Part extends HTMLElement>(selector: string): Part =>
    element.querySelector<Part>(selector)!;
  element.dataset.journeyStage = stage;
  // First what is small: the browser then lays out the new question once, and not at each of these.
  const heading = rename(part('#coach-title'), say(...title));
  element.scrollTop = 0;
  heading.focus({ preventScroll: true });
  speak(tall ? why : heard(stage, talk));
  part('.coach-stage').classList.toggle('is-low', !tall);
  part('[data-coach-close]').hidden = stage !== '0-0';
  part('[data-coach-prev]').hidden = stage === '0-0';
  part('.coach-foot .is-primary').textContent =
    stage === '6' ? say('Bewaar mijn plan', 'Save my plan') : `${say('Verder', 'Continue')} →`;
  fill(
    part('.coach-question'),
    html`
      ${progress(stage, question, talk)}
      <div class="coach-step">${!tall && why && html`<p class="coach-why">${say(...why)}</p>`}${question.draw(talk)}</div>`,
  );
  question.follow?.(formOf()!, talk);
  afterFrame(() => {
    const form = formOf();
    if (form && talk && current() === question) question.rest?.(form, talk);
  });
  // The overview shows the plans: they can be made while this question is read.
  const { intake } = talk;
  if (neighbour(talk, rooms(), 1) === '6') whenIdle(() => madeOf(intake));
}

/** Takes over what the screen holds, finished or not. */
function listen(changed?: Element): void {
  const form = formOf();
  const question = current();
  if (!form || !talk || !question) return;
  question.read?.(new FormData(form), talk, form);
  if (changed) question.follow?.(form, talk, changed);
  // On the overview a choice can still make or break the plan.
  if (changed && stageOf(talk) === '6') speak(heard('6', talk));
}

function move(direction: 1 | -1): void {
  goTo(talk!, neighbour(talk!, rooms(), direction));
  showStage();
  keepSoon(SHOWN);
}

/** The field that stopped the conversation; '' when it was about more than one. */
let refused: string | undefined;

/** Says what is still to be answered, and where. */
function refuse(error: unknown): void {
  refused = (error instanceof AnswerError && error.field) || '';
  dialog.showFailure(TavoI18n.t((error as Error).message));
  const input = refused && formOf()?.querySelector<HTMLElement>(`[name="${refused}"]`);
  if (!input) return;
  input.setAttribute('aria-invalid', 'true');
  input.focus();
}

/** What was still to be answered no longer needs saying. */
function answered(input: Element): void {
  if (refused === undefined || (refused && refused !== input.getAttribute('name'))) return;
  refused = undefined;
  for (const one of formOf()?.querySelectorAll('[aria-invalid="true"]') ?? [])
    one.removeAttribute('aria-invalid');
  dialog.showFailure('');
}

async function advance(): Promise<void> {
  const form = formOf();
  const question = current();
  if (!talk || !form || !question) return;
  if (owner !== accountId()) return dialog.close();
  if (app.locked()) {
    dialog.close();
    app.notify(
      say(
        'Los eerst het opslag- of synchronisatieprobleem op.',
        'Resolve the storage or sync problem first.',
      ),
    );
    return;
  }
  listen();
  try {
    question.check?.(talk, form);
    if (stageOf(talk) === '6') await finish();
    else {
      move(1);
      // What it keeps need not be waited for.
      afterFrame(() => question.done?.());
    }
  } catch (error) {
    refuse(error);
  }
}

/** Another device told more about somebody's health: a plan that doesn't know it would undo that. */
function askHealthAgain(): void {
  talk = withHealth(talk!, app.logbook(), rooms());
  health = healthIn(app.logbook());
  goTo(talk, '1');
  showStage();
  keepSoon(SHOWN);
  dialog.showFailure(
    say(
      'Je situatie is op een ander apparaat gewijzigd. Kijk hier nog even of alles klopt.',
      'Your situation was changed on another device. Please check here that everything is right.',
    ),
  );
}

/** Leads to the way on, which stands in the overview. */
function nothingFits({ pain }: Intake): AnswerError {
  formOf()?.querySelector<HTMLElement>('[data-without-strength]')?.focus();
  return pain.length > 0
    ? new AnswerError(
        'Door je klachten past er nu geen krachttraining. Kies ‘Verder zonder krachttraining’, dan bewaar je de rest van je plan.',
        'Your symptoms leave no strength training for now. Choose “Continue without strength training” to save the rest of your plan.',
      )
    : new AnswerError(
        'Er past nog geen oefening in een training. Kies meer tijd, ander materiaal of andere spiergroepen, of ga verder zonder krachttraining.',
        'No exercise fits in a workout yet. Choose more time, other equipment or other muscle groups, or continue without strength training.',
      );
}

async function finish(): Promise<void> {
  const mine = talk!;
  const { pace: _, ...intake } = structuredClone(mine.intake);
  if (intake.goal !== 'loss' && intake.goal !== 'muscle')
    Object.assign(intake, { targetWeight: null, targetDate: null });
  const made = madeOf(intake);
  const { record, fault } = made;
  if (!record) throw new Error(fault);
  if (isHopeless(made)) throw nothingFits(intake);
  const { coaching } = app.logbook();
  const question = say(
    'Je persoonlijke schema opnieuw samenstellen? Opgeslagen en begonnen trainingen blijven bewaard.',
    'Rebuild your personal plan? Saved and started workouts are kept.',
  );
  if (coaching && !(await TavoControls.confirm(question))) return;
  if (owner !== accountId() || talk !== mine) return;
  if (health !== healthIn(app.logbook())) return askHealthAgain();
  clearTimeout(waiting);
  if (!saveCoaching(record, mine)) return;
  const { trainingPlace, sports: chosen = {}, goal } = intake;
  TavoMetrics.track('intake_completed', {
    ...(trainingPlace && { place: trainingPlace }),
    ...(trainingPlace === 'gym' && { style: PelaCoachCore.gymStyle(intake) }),
    sports: TavoMetricsCore.bucketCount(Object.keys(chosen).length),
    goal,
  });
  talk = undefined;
  dialog.close();
  app.navigate('home');
  app.notify(say('Profiel en weektaken bewaard.', 'Profile and weekly tasks saved.'));
  hooks().onFinish();
}

/** Leaves the conversation where it is, to go on with it later, here or on another device. */
export function later(): void {
  listen();
  untouched = '';
  keepNow();
  talk = undefined;
  dialog.close();
  app.navigate('home');
  app.redraw();
  TavoScrollMemory.top();
}

export function back(): void {
  listen();
  move(-1);
}

/** Nothing of a conversation stays in memory for whoever comes next. */
export function forgetTalk(): void {
  clearTimeout(waiting);
  talk = undefined;
}

/** From the overview back to one of the choices. */
export function adjust(key: string): void {
  const stages: Record<string, Stage> = {
    goal: '0-0',
    place: '2',
    schedule: '4',
  };
  const stage = stages[key];
  const form = formOf();
  if (!talk || !form || openChoice(form, talk, key) || !stage) return;
  listen();
  goTo(talk, stage);
  showStage();
  keepSoon(SHOWN);
}

export function openWizard(): void {
  const account = accountId();
  if (!account || !TavoModules.active('training')) return;
  owner = account;
  talk = begin(app.logbook(), rooms());
  health = healthIn(app.logbook());
  showStage();
  listen();
  untouched = JSON.stringify(talk);
}

/**
 * Called when the situation dialog opens over the conversation. Answers what brings the conversation
 * back, with the situation as it is then; nothing while no conversation is open.
 */
export function beginHealthEdit(): ((saved: boolean) => void) | null {
  if (!talk || !screen()) return null;
  listen();
  keepNow();
  const mine = structuredClone(talk);
  const account = owner;
  return (saved) => {
    if (account !== accountId() || !TavoModules.active('training')) return;
    talk = mine;
    if (saved) {
      talk = { ...withHealth(mine, app.logbook(), rooms()), reviewedSex: mine.intake.sex };
      health = healthIn(app.logbook());
    }
    showStage();
    keepSoon(SHOWN);
  };
}

/** Once, when the coach is first needed. */
export function startWizard(element: HTMLDialogElement): void {
  element.addEventListener('submit', (event) => {
    if ((event.target as Element).id !== 'coach-wizard') return;
    event.preventDefault();
    void advance();
  });
  for (const type of ['input', 'change'] as const)
    element.addEventListener(type, ({ target }) => {
      if (!(target instanceof Element) || !target.closest('#coach-wizard')) return;
      answered(target);
      listen(target);
      keepSoon(type === 'change' ? SHOWN : 300);
    });
  element.addEventListener('click', ({ target }) => {
    const button = target instanceof Element && target.closest<HTMLElement>('button');
    const form = formOf();
    if (!button || !form?.contains(button) || !talk) return;
    const info = button.dataset.infoToggle;
    if (info) {
      const text = element.querySelector<HTMLElement>(`#${info}`)!;
      text.hidden = !text.hidden;
      button.setAttribute('aria-expanded', String(!text.hidden));
      return;
    }
    const question = current();
    if (!question?.press) return;
    question.press(button, form, talk);
    answered(button);
    listen(button);
    keepSoon(SHOWN);
  });
  window.addEventListener('pagehide', keepNow);
  document.addEventListener('visibilitychange', () => document.hidden && keepNow());
}
