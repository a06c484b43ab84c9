/*
 * Asks in a dialog how somebody feels before a training, and then starts the usual session or
 * offers a lighter one. `request` opens it with a context supplied by the training; from then on
 * the shared `active` holds the answers and the stage, `press` handles the clicks and `show` draws
 * the next page. Progress goes into the record behind the context, which lets `request` pick up a
 * warm-up or a review later. The warm-up and the closing burst share one timer, so a stage must
 * clear it before setting its own.
 */
import './check-in.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import { accountId } from '../../modules/app';
import { timeLabel } from '../workout/clock-core';
import { type CheckIn, type CheckInAnswer, TavoCheckInCore } from './check-in-core';
import { askBefore, asksBefore } from './check-in-preference';
import { afterLighter, afterStandard, pickOther, quotes, type Twin } from './encouragement';

type Answers = NonNullable<CheckIn['answers']>;
/**
 * Leaves out `recheck`, which is asked only after warming up.
 */
type Question = 'sleep' | 'energy' | 'motivation';

/** The training that asks, as the check-in needs to know it. */
interface CheckInContext {
  /** Names the training for this account. */
  key: string;
  /**
   * Decides the wording and the set of encouragements; the steps are the same for both.
   */
  kind: 'strength' | 'sport';
  /** It is still on the screen of the same account. */
  alive(): boolean;
  /** Something was done in it: nothing is asked any more. */
  started(): boolean;
  /**
   * Must give back what was last written: the warm-up clock is worked out from this record and not
   * from anything in `active`.
   */
  read(): CheckIn | undefined;
  /**
   * Gets a complete record each time, not a change to the previous one.
   */
  write(record: CheckIn): void;
  /** What a lighter training would be. */
  summary: string;
  /**
   * When false, the lighter button is disabled and a line explains why.
   */
  canReduce: boolean;
  /** Makes the training what was chosen; false when it can't any more. */
  apply(choice: 'standard' | 'lighter', answers: Answers): boolean;
}

/**
 * Seconds. `validate` accepts at most 300 for `remaining`, so a longer warm-up needs a higher
 * limit there, and the texts that say five minutes have to follow.
 */
const WARM_UP = 300;
/**
 * Milliseconds that the closing page stays before it goes away by itself.
 */
const BURST = 2200;

/**
 * Shown in this order, Dutch before English in each pair. The keys are stored in the record, so a
 * new one must also be known to `validate`.
 */
const questions: readonly {
  key: Question;
  text: Twin;
  good: Twin;
  low: Twin;
}[] = [
  {
    key: 'sleep',
    text: ['Hoe heb je geslapen?', 'How did you sleep?'],
    good: ['Goed', 'Well'],
    low: ['Minder goed', 'Not so well'],
  },
  {
    key: 'energy',
    text: ['Hoe is je energie?', 'How is your energy?'],
    good: ['Genoeg', 'Enough'],
    low: ['Weinig', 'Low'],
  },
  {
    key: 'motivation',
    text: ['Zin om te beginnen?', 'Ready to get going?'],
    good: ['Ja, zin in', 'Ready to go'],
    low: ['Nog niet', 'Not yet'],
  },
];

interface Active {
  context: CheckInContext;
  /**
   * The account that opened the check-in; after a switch of account its answers must not be
   * written any more.
   */
  owner: string | undefined;
  answers: Answers;
  /**
   * Only partly kept in the record, which knows just 'warming' and 'review': somebody who leaves
   * during 'reassess' comes back to the review.
   */
  stage: 'questions' | 'review' | 'warmup' | 'reassess' | 'burst';
  /** Chosen once, so that a redraw shows the same. */
  quote?: number;
  /**
   * This and the choice are filled in by `finish`, just before the burst is shown.
   */
  line?: Twin;
  choice?: 'standard' | 'lighter';
}
/**
 * Undefined while no check-in is going on; the functions below then do nothing.
 */
let active: Active | undefined;
/**
 * Ticks the warm-up clock or ends the burst, never both at once.
 */
let timer: ReturnType<typeof setInterval> | undefined;

/**
 * Asked again at each click and tick, because the account or the screen can change while the
 * dialog is open.
 */
const isValid = (): boolean =>
  active !== undefined && active.owner === accountId() && active.context.alive();

/** What `TavoCheckInCore` makes of the answers. */
const route = () => TavoCheckInCore.recommendation(active?.answers);

const exits = (...buttons: readonly Markup[]): Markup =>
  html`<div class="row is-wrap check-in-exits">${buttons}</div>`;
/**
 * The action must be a key of `actions`, where `press` looks it up.
 */
const button = (action: string, text: string, look = 'is-plain is-small'): Markup =>
  html`<button type="button" class="button ${look}" data-check-in="${action}">${text}</button>`;
const skip = () => button('skip', say('Deze keer overslaan', 'Skip this time'));
/**
 * Has the same action as `turnOff` and differs only in its words.
 */
const never = () => button('off', say('Niet meer vragen', 'Don’t ask again'));
const turnOff = () => button('off', say('Check-in uitzetten', 'Turn check-in off'));

interface Page {
  title: string;
  body: Markup;
}

/**
 * Also drawn after 'Antwoorden aanpassen', so earlier answers show as pressed.
 */
function ask({ answers }: Active): Page {
  // Both 'good' and 'low' are truthy, so a low answer counts as answered too.
  const answered = questions.every(({ key }) => answers[key]);
  return {
    title: say('Hoe zit je erin?', 'How are you feeling?'),
    body: html`
      <p class="muted">${say('Drie korte keuzes. Jij bepaalt hoe je vandaag traint.', 'Three quick choices. You decide how to train today.')}</p>
      ${questions.map(({ key, text, good, low }) => {
        const choice = (answer: CheckInAnswer, label: Twin) =>
          html`<button type="button" data-answer="${key}:${answer}" aria-pressed="${String(answers[key] === answer)}"><i class="check-in-mark is-${answer}" aria-hidden="true"></i>${say(...label)}</button>`;
        return html`
          <fieldset class="check-in-question">
            <legend>${say(...text)}</legend>
            <div>${choice('good', good)}${choice('low', low)}</div>
          </fieldset>`;
      })}
      <button type="button" class="button is-primary is-wide" data-check-in="continue" ${!answered && html`disabled`}>${say('Verder', 'Continue')}${TavoIcons.icon('arrow-right')}</button>
      ${exits(skip(), never())}
      <p class="small muted">${say('Helemaal vrijblijvend. Later weer aanzetten kan in Instellingen.', 'Completely optional. You can turn it back on in Settings.')}</p>`,
  };
}

/**
 * Shown for each advice except recovery. Without a `recheck` that can only be low motivation,
 * since `review` starts a ready person at once. After a good `recheck` the first text is about
 * energy while the card may still be about motivation.
 */
function ready(one: Active): Page {
  const { answers, context } = one;
  const motivates = route() === 'motivation';
  // The index is only set for low motivation; otherwise the first quote is read but not shown.
  const { lines, copy } = quotes(context.kind)[one.quote ?? 0]!;
  return {
    title: motivates
      ? say('Een zetje om te starten.', 'A little push to get started.')
      : say('Klaar voor je training.', 'Ready for your session.'),
    body: html`
      <p>${
        answers.recheck === 'good'
          ? say(
              'Je voelt je energieker na het opwarmen. Je gewone training staat klaar.',
              'You feel more energised after warming up. Your regular session is ready.',
            )
          : say(
              'Je hebt goed geslapen en genoeg energie. Alleen de zin moet nog komen.',
              'You slept well and have enough energy. Just waiting for the motivation.',
            )
      }</p>
      ${
        motivates
          ? html`<section class="card is-deep check-in-push">
              <p class="kicker">${say('Kom, we beginnen', 'Let’s get started')}</p>
              <p class="check-in-lines">${lines.map((line) => html`<span>${say(...line)}</span>`)}</p>
              <p>${say(...copy)}</p>
            </section>`
          : html`<section class="card is-deep check-in-push"><p class="check-in-lines"><span>${say('We gaan beginnen.', 'Let’s get started.')}</span></p><p>${say('Je training staat klaar.', 'Your session is ready.')}</p></section>`
      }
      <button type="button" class="button is-primary is-wide" data-check-in="standard">${say('Start mijn training', 'Start my session')}${TavoIcons.icon('arrow-right')}</button>
      ${exits(button('edit', say('Antwoorden aanpassen', 'Edit answers')), turnOff())}`,
  };
}

/**
 * Leaves the choice open: even with the advice to recover, the standard session can be started.
 * Warming up is offered only while there is no `recheck`, so it isn't proposed again right after
 * it.
 */
function recover({ answers, context }: Active): Page {
  const { kind, summary, canReduce } = context;
  const isStrength = kind === 'strength';
  // Chooses the opening text only and is narrower than the advice: with just bad sleep it is
  // false, and the text speaks of sleep.
  const tired = answers.energy === 'low' || answers.recheck === 'low';
  return {
    title: say('Hoe wil je trainen?', 'How would you like to train?'),
    body: html`
      <p>${
        tired
          ? say(
              'Weinig energie? Begin rustig en kijk hoe je je na het opwarmen voelt.',
              'Low energy? Start gently and see how you feel after warming up.',
            )
          : say(
              'Minder goed geslapen? Warm rustig op en kijk hoe je je voelt. Je kunt vandaag minder doen.',
              'Did not sleep well? Warm up gently and see how you feel. You can do a little less today.',
            )
      }</p>
      ${
        !answers.recheck &&
        html`<button type="button" class="card is-tint check-in-warm" data-check-in="warm">${TavoIcons.tile('flame', 'flame')}<span><strong>${say('Eerst rustig opwarmen', 'Warm up gently first')}</strong><small>${say('5 minuten · daarna opnieuw beoordelen', '5 minutes · then check how you feel')}</small></span></button>`
      }
      <section class="card is-flat">
        <p class="kicker">${say('Alleen deze training', 'Just this session')}</p>
        <p class="check-in-summary numbers">${summary}</p>
        <p class="muted">${
          isStrength
            ? say(
                'Een set minder per oefening, met minimaal één set. Je gewichten en herhalingen blijven hetzelfde.',
                'One fewer set per exercise, with at least one set. Your weights and reps stay the same.',
              )
            : say(
                'Een korter tijdsdoel voor vandaag. Je registreert na afloop de tijd die je werkelijk hebt bewogen.',
                'A shorter target for today. Afterwards, log the time you actually spent exercising.',
              )
        }</p>
      </section>
      <div class="check-in-two">
        ${button('standard', say('Standaard training volgen', 'Follow the standard session'), '')}
        <button type="button" class="button is-primary" data-check-in="lighter" ${!canReduce && html`disabled`}>${
          isStrength
            ? say('Vandaag minder sets', 'Fewer sets today')
            : say('Vandaag iets korter', 'A shorter session today')
        }</button>
      </div>
      ${
        !canReduce &&
        html`<p class="small muted">${
          isStrength
            ? say(
                'Je training heeft al het minimale aantal sets.',
                'Your session already has the minimum number of sets.',
              )
            : say(
                'Deze sport heeft geen tijdsdoel; kies zelf hoe lang je vandaag beweegt.',
                'This sport has no time target; decide for yourself how long you move today.',
              )
        }</p>`
      }
      <p class="small muted">${say('Je vaste schema verandert niet.', 'Your regular plan stays the same.')}</p>
      ${exits(button('edit', say('Antwoorden aanpassen', 'Edit answers')), turnOff())}`,
  };
}

/**
 * The time and the empty pause button are placeholders; `tick` fills them right after each drawing
 * and finds them by their data attributes.
 */
const warmUp = (): Page => ({
  title: say('Kom rustig op gang.', 'Ease into your session.'),
  body: html`
    <p>${say(
      'Wandel even of beweeg rustig. Deze timer is vrijblijvend; stop eerder als je dat wilt.',
      'Walk or move gently. This timer is optional; stop earlier if you prefer.',
    )}</p>
    <section class="card is-deep check-in-clock">
      <p class="kicker">${say('Rustig opwarmen', 'Gentle warm-up')}</p>
      <p class="figure numbers" role="timer" data-warm-time>05:00</p>
      <progress max="${WARM_UP}" value="0" aria-label="${say('Rustig opwarmen', 'Gentle warm-up')}"></progress>
      <button type="button" class="button" data-check-in="pause"></button>
    </section>
    ${button('reassess', say('Opnieuw beoordelen', 'Check how I feel now'), 'is-primary is-wide')}
    ${exits(button('skip', say('Naar mijn training', 'Go to my session')), never())}`,
});

/**
 * These answers need no 'Verder' button: `press` goes on to the review as soon as one is given.
 */
const reassess = (): Page => ({
  title: say('Hoe voelt het nu?', 'How do you feel now?'),
  body: html`
    <p>${say(
      'Je hebt even kunnen voelen wat erin zit. Kies daarna zelf je training.',
      'You have had a moment to see how you feel. Your session is still your choice.',
    )}</p>
    <button type="button" class="button is-primary is-wide" data-answer="recheck:good">${say('Meer energie', 'More energy')}</button>
    <button type="button" class="button is-wide" data-answer="recheck:low">${say('Nog steeds weinig energie', 'Still low on energy')}</button>
    ${exits(turnOff())}`,
});

const burst = ({ line, choice }: Active): Page => ({
  title: line ? say(...line) : '',
  body: html`
    <div class="check-in-burst" aria-hidden="true">${TavoIcons.icon('arrow-up', { size: 48, stroke: 2.4 })}${Array.from({ length: 8 }, () => html`<i></i>`)}</div>
    <p>${
      choice === 'lighter'
        ? say(
            'Aangepast voor vandaag. Je vaste schema blijft bewaard.',
            'Adjusted for today. Your regular plan is saved.',
          )
        : say('Je training staat klaar.', 'Your session is ready.')
    }</p>
    <button type="button" class="button is-primary is-wide" data-check-in="go">${say('Aan de slag', 'Let’s go')}${TavoIcons.icon('arrow-right')}</button>`,
});

/**
 * The review has two faces. The advice is worked out anew at each drawing, so a `recheck` can lead
 * from one to the other without a stage of its own.
 */
function page(one: Active): Page {
  const { stage } = one;
  if (stage === 'questions') return ask(one);
  if (stage === 'review') return route() === 'recovery' ? recover(one) : ready(one);
  if (stage === 'warmup') return warmUp();
  return stage === 'reassess' ? reassess() : burst(one);
}

const dialog = dialogOf({
  id: 'training-checkin',
  title: 'checkin-title',
  translate: false,
  module: 'training',
  // During the burst the choice has already been applied, and `skipIt` would write 'skipped' over
  // it. Leaving at an earlier stage does count as skipping.
  leave: () => (active?.stage === 'burst' ? cancel() : skipIt()),
  draw(element) {
    if (!active) return;
    const { title, body } = page(active);
    redraw(
      element,
      html`
        <header class="row check-in-bar">
          <p class="kicker">Check-in</p>
          ${closeButton()}
        </header>
        <h2 id="checkin-title" tabindex="-1">${title}</h2>
        <div class="dialog-body">${body}</div>`,
    );
    // Has to follow the redraw, because it looks up the new elements. Without it the pause button
    // would stay blank until the first interval.
    if (active.stage === 'warmup') tick();
  },
  // One listener on the dialog itself keeps working when its content is redrawn.
  made: (element) => element.addEventListener('click', press),
  closed: () => cancel(),
});

/** Ends it and writes nothing: the training is gone, or its choice is made. */
function cancel(): void {
  // Harmless without a timer. `active` is emptied before the dialog closes, so that anything
  // called by the closing finds no check-in to write to.
  clearInterval(timer);
  active = undefined;
  dialog.close();
}

/**
 * Moves to a stage and opens the dialog if needed. The old timer goes first, so a caller that
 * wants one of its own must set it after this call.
 */
function show(stage: Active['stage']): void {
  clearInterval(timer);
  if (!active) return;
  active.stage = stage;
  // Twice a second, so the shown time is hardly ever more than half a second behind.
  if (stage === 'warmup') timer = setInterval(tick, 500);
  if (dialog.isOpen) {
    dialog.draw();
    dialog.element.scrollTop = 0;
    // Moves a keyboard or screen reader to the new page; the scroll position was set just above
    // and must stay.
    dialog.element.querySelector('h2')?.focus({ preventScroll: true });
  } else if (!dialog.open()) cancel();
}

/**
 * Keeps progress in the record. Without `more` the new record has no warm-up time, which also ends
 * a running warm-up.
 */
function note(choice: CheckIn['choice'], more: Partial<CheckIn> = {}): void {
  if (!active) return;
  // The answers are copied because `press` changes the object in `active` later on.
  active.context.write({ choice, at: Date.now(), answers: { ...active.answers }, ...more });
}

/**
 * Decides what follows the answers: begin at once, or show the review that goes with the advice.
 */
function review(): void {
  if (!active) return;
  // With three good answers there is nothing to discuss. After a `recheck` the page is shown all
  // the same, to tell that the usual session is ready.
  if (route() === 'ready' && !active.answers.recheck) {
    finish('standard');
    return;
  }
  // Kept when somebody edits the answers and comes back, so the quote doesn't change in between.
  if (route() === 'motivation') active.quote ??= pickOther('quote', 6);
  show('review');
}

function finish(choice: 'standard' | 'lighter'): void {
  // A lighter training is accepted only while the answers advise recovery, whichever button asked
  // for it.
  if (!active || (choice === 'lighter' && route() !== 'recovery')) return;
  const { context, answers } = active;
  // Someone who is ready or lacks motivation goes straight to the training. The burst is for those
  // who were advised to recover, also when they chose the standard session.
  const closes = choice === 'standard' && route() !== 'recovery';
  // The training may have been begun or changed meanwhile. Then the dialog closes and neither a
  // record nor a metric follows from here.
  if (!context.apply(choice, { ...answers })) {
    cancel();
    return;
  }
  // Only the choice is counted; the answers are not sent along.
  TavoMetrics.track('checkin_answered', { choice });
  if (closes) {
    cancel();
    return;
  }
  const lines = choice === 'lighter' ? afterLighter : afterStandard;
  active.choice = choice;
  active.line = lines[pickOther(choice, lines.length)]!;
  show('burst');
  // Set after `show`, which would have cleared it. Though it is an interval it fires once, because
  // `cancel` stops it.
  timer = setInterval(cancel, BURST);
}

function skipIt(): void {
  // Taken before `cancel` empties `active`. If the account or the training is gone it is
  // undefined, and nothing is written.
  const context = isValid() ? active?.context : undefined;
  cancel();
  context?.write({ choice: 'skipped', at: Date.now() });
}

/** Whole seconds of warming up that are left; it counts on while the page is away. */
function left(): number {
  // Without a record, or with one that has no time in it, the full warm-up is left.
  const { remaining = WARM_UP, startedAt = 0 } = active?.context.read() ?? {};
  // With 300 remaining and a start 90.4 seconds ago, 209.6 is left, shown as 210. A paused timer
  // has lost nothing, and a clock that was set back counts as no time passed.
  const gone = startedAt ? Math.max(0, (Date.now() - startedAt) / 1000) : 0;
  return Math.min(WARM_UP, Math.max(0, Math.ceil(remaining - gone)));
}

/**
 * Draws the clock from the record and keeps no count of its own, so a late or missed tick costs no
 * time.
 */
function tick(): void {
  if (!isValid()) {
    cancel();
    return;
  }
  const { element } = dialog;
  const time = element.querySelector('[data-warm-time]');
  const pause = element.querySelector<HTMLButtonElement>('[data-check-in="pause"]');
  // Another page is on the screen, without a clock.
  if (!time || !pause) return;
  const rest = left();
  time.textContent = timeLabel(rest);
  element.querySelector('progress')!.value = WARM_UP - rest;
  const runs = Boolean(active?.context.read()?.startedAt);
  // At zero nothing moves on by itself: the button is disabled and the person chooses when to go
  // on.
  pause.disabled = rest === 0;
  if (rest === 0) pause.textContent = say('Opwarmen afgerond', 'Warm-up complete');
  else
    pause.textContent = runs
      ? say('Pauzeren', 'Pause')
      : say('Verder opwarmen', 'Continue warming up');
}

/**
 * The keys are the values of `data-check-in` on the buttons.
 */
const actions: Readonly<Record<string, () => void>> = {
  continue() {
    // Written before the review is shown, so that the answers are still there if the page is left
    // now.
    note('review');
    review();
  },
  edit() {
    // A `recheck` outweighs sleep and energy, so if it stayed, new answers to those two would have
    // no effect.
    delete active?.answers.recheck;
    show('questions');
  },
  warm() {
    // Starts from the full time, also when an earlier warm-up was broken off.
    note('warming', { remaining: WARM_UP, startedAt: Date.now() });
    show('warmup');
  },
  // Pauses or continues. After a minute, pausing stores 240 seconds with a start of 0; continuing
  // stores the same 240 with the present time. `left` is worked out before the new record replaces
  // the one it reads.
  pause() {
    const runs = Boolean(active?.context.read()?.startedAt);
    note('warming', { remaining: left(), startedAt: runs ? 0 : Date.now() });
    tick();
  },
  reassess() {
    // Ends the warm-up in the record, so that a later `request` doesn't return to the clock.
    note('review');
    show('reassess');
  },
  standard: () => finish('standard'),
  lighter: () => finish('lighter'),
  skip: skipIt,
  // This training is skipped as well; the preference alone would leave its record open.
  off() {
    skipIt();
    askBefore(false);
  },
  go: cancel,
};

/**
 * Handles the clicks of the whole dialog. The target can be an icon inside a button, hence the
 * search upwards; buttons with neither attribute, such as one that closes, are left alone.
 */
function press({ target }: Event): void {
  const pressed = target instanceof Element && target.closest<HTMLElement>('button');
  if (!pressed || !active) return;
  const { checkIn, answer } = pressed.dataset;
  if (!checkIn && !answer) return;
  if (!isValid()) {
    cancel();
    return;
  }
  if (checkIn) {
    actions[checkIn]?.();
    return;
  }
  // "sleep:low" becomes the key 'sleep' with the answer 'low'.
  const [key, value] = answer!.split(':') as [keyof Answers, CheckInAnswer];
  active.answers[key] = value;
  // The three questions wait for 'Verder', so they only need a redraw to show what is pressed.
  if (key !== 'recheck') {
    dialog.draw();
    return;
  }
  // Stores the `recheck` too, so that coming back leads to the same advice.
  note('review');
  review();
}

/** Asks how somebody feels before a training, unless they were asked or began. */
function request(context: CheckInContext): void {
  // Calling this again for the same training leaves an open check-in alone, which keeps its
  // answers and stage.
  if (!accountId() || !asksBefore() || (active?.context.key === context.key && isValid())) return;
  const record = context.read();
  // A record of 'standard', 'lighter' or 'skipped' is final; only a warm-up or a review can be
  // taken up again.
  const open = !record || record.choice === 'warming' || record.choice === 'review';
  if (!open || context.started()) return;
  // Clears away a check-in of another training or account, including its timer, before the new one
  // takes its place.
  cancel();
  active = { context, owner: accountId(), answers: { ...record?.answers }, stage: 'questions' };
  // A review goes through `review` and not straight to its page, because the stored answers may
  // mean that the training can start at once.
  if (record?.choice === 'review') review();
  else show(record ? 'warmup' : 'questions');
}

/** The short check-in before a training; it never changes the plan. */
export const TavoCheckIn = { request, cancel };
