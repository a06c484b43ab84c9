import './setup.css';
import { type DayString, day } from '../../ground/days';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { shareAnswers } from '../../life/changes-core';
import { TavoLifeCore } from '../../life/life-core';
import { life, openLife } from '../../life/open';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { type CalorieInputError, calories } from '../../training/plan/coach-core/calories';
import { TavoCalorieTargetView } from './calorie-target-view';
import { explain, type Result } from './explain';
import { setCalorieGoal } from './goal';
import { derive, latestWeight } from './known';
import {
  arrival,
  dateLabel,
  type EnergyIntake,
  heightRange,
  isSlight,
  shown,
  weightRange,
} from './rules';
import {
  type Answers,
  asked,
  intakeOf,
  isOptional,
  type Known,
  known,
  mustWait,
  type Question,
  startAnswers,
} from './setup-core';
import { warnings } from './warnings';

type Pair = readonly [dutch: string, english: string];
type Options = readonly (readonly [value: string, ...words: Pair])[];

const yesNo: Options = [
  ['false', 'Nee', 'No'],
  ['true', 'Ja / twijfel', 'Yes / unsure'],
];

const choices: Partial<Record<Question, Options>> = {
  goal: [
    ['health', 'Gewicht behouden', 'Maintain weight'],
    ['loss', 'Afvallen', 'Lose weight'],
    ['muscle', 'Spieren opbouwen', 'Build muscle'],
  ],
  sex: [
    ['female', 'Vrouw', 'Female'],
    ['male', 'Man', 'Male'],
    ['unspecified', 'Liever niet aangeven', 'Prefer not to say'],
  ],
  activity: [
    ['sedentary', 'Vooral zitten', 'Mostly sitting'],
    ['light', 'Licht actief', 'Lightly active'],
    ['moderate', 'Actief', 'Active'],
    ['active', 'Zeer actief', 'Very active'],
  ],
  pregnant: yesNo,
  medical: yesNo,
  breastfeeding: [
    ['none', 'Nee', 'No'],
    ['exclusive', 'Vrijwel volledig', 'Almost exclusively'],
    ['mixed', 'Gedeeltelijk', 'Partly'],
  ],
};

const labels: Record<Question, Pair> = {
  goal: ['Doel', 'Goal'],
  targetWeight: ['Streefgewicht (kg)', 'Target weight (kg)'],
  age: ['Leeftijd', 'Age'],
  sex: ['Geslachtsparameter voor de formule', 'Sex, for the formula'],
  weight: ['Gewicht (kg)', 'Weight (kg)'],
  height: ['Lengte (cm)', 'Height (cm)'],
  activity: ['Dagelijkse activiteit', 'Daily activity'],
  medical: ['Een medische beperking of eetstoornis?', 'A medical condition or eating disorder?'],
  pregnant: ['Ben je zwanger?', 'Are you pregnant?'],
  breastfeeding: ['Borstvoeding', 'Breastfeeding'],
};

const ranges: Partial<Record<Question, readonly [least: number, most: number]>> = {
  age: [16, 100],
  height: heightRange,
  weight: weightRange,
  targetWeight: weightRange,
};

const titles: readonly Pair[] = [
  ['Jouw doel', 'Your goal'],
  ['Over jou', 'About you'],
  ['Jouw uitgangspunt', 'Your starting point'],
  ['Jouw situatie', 'Your situation'],
];

/** Up to so many questions stand together; more come in steps. */
const TOGETHER = 3;

let facts: Known;
let answers: Answers = {};
/** Of those, what somebody said themselves: what stands there by itself would outlive its correction at the coach. */
let said: Answers = {};
let step = 0;
/** Whether the questions come in steps; settled at the opening. */
let inSteps = false;
let proposal: { result: Result; intake: EnergyIntake } | undefined;

const groupsNow = (): Question[][] => asked(facts, answers);
/** The subjects that have something to ask, by their place. */
const stepsNow = (): number[] =>
  groupsNow().flatMap((questions, place) => (questions.length > 0 ? [place] : []));

function choice(question: Question, options: Options): Markup {
  return html`<div class="answers">${options.map(
    ([value, dutch, english]) =>
      html`<label class="choice"><input type="radio" name="${question}" value="${value}" required${answers[question] === value && html` checked`}><span>${say(dutch, english)}</span></label>`,
  )}</div>`;
}

function field(question: Question): Markup {
  const options = choices[question];
  const label = say(...labels[question]);
  if (options)
    return html`<fieldset class="field"><legend>${label}</legend>${choice(question, options)}</fieldset>`;
  const [least, most] = ranges[question]!;
  const optional = isOptional(facts, answers, question);
  const value = readNumber(answers[question]);
  return html`
    <label class="field"><span>${label}${optional && html` <small class="muted">· ${say('optioneel', 'optional')}</small>`}</span>
      ${numberField({
        id: `calorie-${question}`,
        name: question,
        least,
        most,
        value,
        whole: question === 'age' || question === 'height',
        more: !optional && html`required`,
      })}
      ${
        question === 'targetWeight' &&
        html`<small>${say(
          'Voor afvallen rekenen we met ongeveer 0,5 kg per week (zo’n 500 kcal per dag onder je geschatte behoefte), of met het tempo dat je streefdatum vraagt. Voor spieropbouw met een klein overschot van 250 kcal per dag. In het voorstel zie je of je streefgewicht realistisch is en wanneer je er ongeveer bent.',
          'For weight loss we plan with about 0.5 kg per week (some 500 kcal a day below your estimated need), or with the pace that your target date asks for. For muscle gain with a small surplus of 250 kcal a day. The proposal shows whether your target is realistic and roughly when you get there.',
        )}</small>`
      }
    </label>`;
}

/** What the logbook told, so that a wrong value is seen before it is used. */
function used(): Markup | false {
  const { values, target, intake, milestones } = facts;
  const today = day();
  const word = (question: Question): string | undefined => {
    const found = choices[question]?.find(([value]) => value === values[question]);
    return found && say(found[1], found[2]);
  };
  const aim = () => {
    const goal = word('goal');
    if (!goal || !target) return goal;
    const date = intake?.targetDate ? ` · ${dateLabel(intake.targetDate)}` : '';
    return `${goal} · ${say('streefgewicht', 'target weight')} ${shown(Number(values.targetWeight), 1)} kg${date}`;
  };
  const ahead = milestones.filter(
    ({ date, kg }) =>
      date !== null && date > today && !(kg === intake?.targetWeight && date === intake.targetDate),
  );
  const measured = app.logbook().weights.length > 0;
  const rows: readonly (readonly [label: string, value: string | false | undefined])[] = [
    [
      say('Gewicht', 'Weight'),
      values.weight &&
        `${shown(Number(values.weight), 1)} kg${measured ? ` · ${say('laatste meting', 'latest weigh-in')}` : ''}`,
    ],
    [say('Lengte', 'Height'), values.height && `${shown(Number(values.height), 1)} cm`],
    [say('Leeftijd', 'Age'), values.age && `${values.age} ${say('jaar', 'years')}`],
    [say('Geslachtsparameter', 'Sex'), word('sex')],
    [say('Dagelijkse activiteit', 'Daily activity'), word('activity')],
    [say('Doel', 'Goal'), aim()],
    [
      say('Tussendoelen', 'Interim goals'),
      (values.goal === 'loss' || values.goal === 'muscle') &&
        ahead
          .map(({ date, kg }) => `${shown(kg, 1)} kg · ${dateLabel(date as DayString)}`)
          .join(', '),
    ],
  ];
  const filled = rows.filter(([, value]) => value);
  return (
    filled.length > 0 &&
    html`
    <details class="fold" data-fold="calorie-used">
      <summary>${say('Gebruikte gegevens', 'Data used')}</summary>
      <dl class="used-data">${filled.map(([label, value]) => html`<div><dt>${label}</dt><dd>${value}</dd></div>`)}</dl>
      ${
        intake &&
        TavoModules.active('training') &&
        app.asks('training') &&
        html`<button type="button" class="button is-small" data-calorie-profile data-coach-intake>${say('Gegevens aanpassen', 'Edit these details')}</button>`
      }
    </details>`
  );
}

/** A value that was measured and is too unlikely to plan with. */
function leftOut(): Markup | false {
  const logbook = app.logbook();
  const kg = latestWeight(logbook);
  const height = logbook.bodyProgress?.height;
  const { values } = facts;
  const texts = [
    values.weight === undefined &&
      kg !== null &&
      say(
        `Je laatste meting (${shown(kg, 1)} kg) valt buiten 35–300 kg en is niet gebruikt. Controleer die meting bij Voortgang.`,
        `Your latest weigh-in (${shown(kg, 1)} kg) is outside 35–300 kg and was not used. Check that entry under Progress.`,
      ),
    values.height === undefined &&
      typeof height === 'number' &&
      say(
        `Je opgeslagen lengte (${shown(height)} cm) valt buiten 130–220 cm en is niet gebruikt.`,
        `Your stored height (${shown(height)} cm) is outside 130–220 cm and was not used.`,
      ),
  ].filter(Boolean);
  return texts.length > 0 && html`<p class="notice">${texts.join(' ')}</p>`;
}

/** No plan to train by hears of a pregnancy that is told here: exercises on the back would stay in it. */
const wayToPlan = (): Markup | false =>
  TavoModules.active('training') &&
  !app.logbook().coaching?.intake.pregnant &&
  html`
    <p>${say(
      'Je trainingen houden nog geen rekening met een zwangerschap. Geef je situatie door, dan doen ze dat wel.',
      'Your workouts do not take a pregnancy into account yet. Share your situation and they will.',
    )}</p>
    <button type="button" class="button" data-calorie-situation>${say('Mijn situatie doorgeven', 'Share my situation')}</button>`;

function outcome(): Markup | false {
  if (!proposal) return false;
  const { result, intake } = proposal;
  if (!result) return false;
  const found = warnings(intake, { today: day(), milestones: facts.milestones });
  const reason = say(result.reason, result.reasonEn ?? TavoI18n.t(result.reason));
  if (result.suggested === null)
    return html`${!found.some(({ text }) => text === reason) && html`<p>${reason}</p>`}${TavoCalorieTargetView.warningsHTML(found)}${intake.pregnant && wayToPlan()}`;
  const { suggested, eta, pace, targetWeight } = result;
  const isHardlyAny = result.route.length === 1 && result.deficit > 0 && isSlight(pace ?? 0);
  return html`
    <div class="proposal card is-deep">
      <p class="kicker">${say('Jouw startdoel', 'Your starting target')}</p>
      <p class="figure is-huge">${shown(suggested)}<small>kcal</small></p>
      <p>${reason}</p>
      ${
        eta &&
        !isHardlyAny &&
        html`<p>${
          result.route.length > 1
            ? say(
                `Via je tussendoelen bereik je ${shown(targetWeight ?? 0, 1)} kg ${arrival(eta, day())}.`,
                `By way of your interim goals you reach ${shown(targetWeight ?? 0, 1)} kg ${arrival(eta, day())}.`,
              )
            : say(
                `Bij ongeveer ${shown(pace ?? 0, 2)} kg per week bereik je ${shown(targetWeight ?? 0, 1)} kg ${arrival(eta, day())}.`,
                `At about ${shown(pace ?? 0, 2)} kg per week you reach ${shown(targetWeight ?? 0, 1)} kg ${arrival(eta, day())}.`,
              )
        }</p>`
      }
      <button type="button" class="button is-primary is-wide" data-calorie-accept>${say('Dit startdoel gebruiken', 'Use this starting target')}</button>
    </div>
    ${TavoCalorieTargetView.warningsHTML(found)}
    ${explain(result, intake)}`;
}

function questions(): Markup {
  const groups = groupsNow();
  const places = stepsNow();
  const shownGroups = inSteps ? [places[step]!] : places;
  return html`
    ${
      inSteps &&
      html`<ol class="steps" aria-hidden="true">${places.map((_, place) => html`<li${place === step ? html` aria-current="step"` : place < step && html` class="is-done"`}></li>`)}</ol>
      <div><p class="kicker" role="status">${say(`Stap ${step + 1} van ${places.length}`, `Step ${step + 1} of ${places.length}`)}</p><h3>${say(...titles[places[step]!]!)}</h3></div>`
    }
    ${shownGroups.map((place) => groups[place]!.map(field))}`;
}

const introduction = (): string =>
  facts.intake
    ? say(
        'Tavomi rekent met de gegevens uit je profiel en je laatste meting. Klopt iets niet? Pas het aan via Gegevens aanpassen.',
        'Tavomi uses the details from your profile and your latest weigh-in. Something off? Change it via Edit these details.',
      )
    : say(
        'Een schatting op basis van je eigen gegevens. Deze gegevens veranderen je trainingsprofiel en gewichtsmetingen niet.',
        'An estimate based on your own information. This does not change your training profile or weight entries.',
      );

function draw(element: HTMLElement): void {
  const isLast = !inSteps || step === stepsNow().length - 1;
  redraw(
    element,
    html`
    <header class="dialog-head"><h2 id="calorie-setup-title" tabindex="-1">${say('Bereken een startdoel', 'Calculate a starting target')}</h2>${closeButton()}</header>
    <div class="dialog-body">
      ${step === 0 && html`<p class="muted">${introduction()}</p>`}
      ${used()}
      <form id="calorie-setup-form" class="stack is-loose">
        ${
          facts.situation &&
          html`<p class="notice">${TavoIcons.icon('check')}<span>${say(
            'Je opgeslagen situatie wordt gebruikt: geen zwangerschap, herstel of borstvoeding.',
            'Your saved situation is used: no pregnancy, recovery or breastfeeding.',
          )} <button type="button" class="button is-small" data-calorie-situation>${say('Mijn situatie aanpassen', 'Update my situation')}</button></span></p>`
        }
        ${leftOut()}
        ${questions()}
        <p class="notice is-warning" role="alert" hidden></p>
        <div class="row">
          ${inSteps && step > 0 && html`<button type="button" class="button" data-calorie-back>${say('Terug', 'Back')}</button>`}
          <button type="submit" class="button is-wide${!proposal && ' is-primary'}">${isLast ? say('Berekenen', 'Calculate') : say('Verder', 'Continue')}</button>
        </div>
      </form>
      <div class="stack" data-calorie-result aria-live="polite">${outcome()}</div>
      <details class="fold" data-fold="calorie-how">
        <summary>${say('Hoe werkt de schatting?', 'How is this estimated?')}</summary>
        <p class="small">${say(
          'De formule van Mifflin en St Jeor schat wat je lichaam in rust verbruikt. Een activiteitsfactor telt je werk en je beweging mee. Zie de uitkomst als een begin: houd je energie en je herstel in de gaten en stel bij als dat nodig is.',
          'The Mifflin–St Jeor equation estimates what your body uses at rest. An activity factor adds your work and your exercise. Treat the result as a starting point: keep an eye on your energy and recovery, and adjust when needed.',
        )} <a href="${TavoI18n.language() === 'en' ? 'over-inhoud-en.html' : 'over-inhoud.html'}" data-info-page="over-inhoud">${say('Bronnen en beperkingen', 'Sources and limitations')}</a></p>
      </details>
      <button type="button" class="button is-plain" data-dialog-leave>${say('Later verder', 'Continue later')}</button>
    </div>`,
  );
}

/** Answers travel with the logbook, to go on with on any device. What was `heard` at the end counts from now. */
function keepDraft(heard?: EnergyIntake): void {
  if (app.locked() || !TavoModules.active('diary')) return;
  const { values } = facts;
  if (heard) said = answers;
  const typed = Object.fromEntries(
    Object.entries(said).filter(([question]) => !(question in values)),
  );
  app.commit(
    (next) => {
      next.onboarding = { version: 1, ...next.onboarding, nutrition: { answers: typed, step } };
      if (heard) shareAnswers(next, heard);
    },
    { always: true, quiet: true },
  );
}

const names: Readonly<Record<string, Pair>> = {
  goal: ['doel', 'goal'],
  sex: ['geslachtsparameter', 'sex'],
  age: ['leeftijd (16–100)', 'age (16–100)'],
  weight: ['gewicht (35–300 kg)', 'weight (35–300 kg)'],
  height: ['lengte (130–220 cm)', 'height (130–220 cm)'],
  activity: ['dagelijkse activiteit', 'daily activity'],
  pregnant: ['zwangerschap', 'pregnancy'],
  medical: ['medische beperking', 'medical condition'],
  breastfeeding: ['borstvoeding', 'breastfeeding'],
};

function refusal(error: unknown): string {
  const { fields, message } = error as CalorieInputError;
  if (!fields) return TavoI18n.t(message);
  const list = fields.map((name) => (names[name] ? say(...names[name]) : name)).join(', ');
  return say(
    `Nog niet bruikbaar: ${list}. Bekende gegevens uit je profiel of laatste meting staan hierboven onder Gebruikte gegevens.`,
    `Not usable yet: ${list}. Values taken from your profile or latest weigh-in are listed above under Data used.`,
  );
}

function next(): void {
  if (inSteps && step < stepsNow().length - 1) {
    go(step + 1);
    return;
  }
  const logbook = app.logbook();
  if (mustWait(logbook)) {
    dialog.close();
    tellToWait();
    return;
  }
  const intake = intakeOf(facts, answers, logbook.healthProfile);
  try {
    proposal = { result: calories(intake, day()), intake };
  } catch (error) {
    proposal = undefined;
    dialog.draw();
    dialog.fail(refusal(error));
    return;
  }
  keepDraft(intake);
  dialog.draw();
  dialog.element.querySelector('[data-calorie-result]')?.scrollIntoView({ block: 'center' });
}

function go(to: number): void {
  step = to;
  proposal = undefined;
  keepDraft();
  dialog.draw();
  dialog.element.scrollTop = 0;
}

function changed({ target }: Event): void {
  const { name, value } = target as HTMLInputElement;
  if (!(name in labels) || answers[name as Question] === value) return;
  const shape = () => JSON.stringify([groupsNow(), isOptional(facts, answers, 'targetWeight')]);
  const before = shape();
  answers = { ...answers, [name]: value };
  said = { ...said, [name]: value };
  const had = proposal;
  proposal = undefined;
  dialog.fail('');
  // While somebody types nothing moves, unless another question appears or a proposal is outdated.
  if (had || before !== shape()) dialog.draw();
  keepDraft();
}

function accept(): void {
  const kcal = proposal?.result?.suggested;
  if (!kcal) return;
  // Another device may have told of a pregnancy since the proposal was made.
  if (mustWait(app.logbook())) {
    dialog.close();
    tellToWait();
    return;
  }
  const source = derive(app.logbook())?.kcal === kcal ? 'profile' : 'calculated';
  try {
    setCalorieGoal(kcal, source);
  } catch (error) {
    dialog.fail(TavoI18n.t((error as Error).message));
    return;
  }
  dialog.close();
  app.notify(say('Je dagdoel is ingesteld.', 'Your daily target is set.'));
}

const dialog = dialogOf({
  id: 'calorie-setup',
  className: 'calorie-setup',
  translate: false,
  module: 'diary',
  question: true,
  draw,
  leave() {
    keepDraft();
    dialog.close();
    app.navigate('home');
  },
  closed() {
    app.redraw();
    app.remind();
  },
  made(element) {
    element.addEventListener('input', changed);
    element.addEventListener('change', changed);
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      next();
    });
    element.addEventListener('click', ({ target }) => {
      if (!(target instanceof Element)) return;
      if (target.closest('[data-calorie-accept]')) accept();
      else if (target.closest('[data-calorie-back]')) go(step - 1);
      else if (target.closest('[data-calorie-profile]')) dialog.close();
      else if (target.closest('[data-calorie-situation]')) {
        // Closed first, it would let the next question come in between.
        void life.use(() => {
          openLife('health');
          dialog.close();
        });
      }
    });
  },
});

/** Opens the situation that speaks against a number, and tells over it why. */
function tellToWait(): void {
  const account = accountId();
  openLife('health');
  void life.use(() => {
    if (account !== accountId()) return;
    const text = say(
      'In jouw situatie berekent Tavomi geen automatisch caloriedoel. Is je situatie veranderd? Pas die hier aan.',
      'Tavomi does not calculate an automatic calorie target in your situation. Has your situation changed? Update it here.',
    );
    app.notify(text, 8000);
  });
}

/** Asks what the logbook does not know yet, and proposes a daily target. */
export function openSetup(): void {
  const logbook = app.logbook();
  if (mustWait(logbook)) {
    tellToWait();
    return;
  }
  facts = known(logbook);
  const draft = logbook.onboarding?.nutrition;
  answers = startAnswers(facts, draft?.answers);
  said = { ...draft?.answers };
  inSteps = groupsNow().flat().length > TOGETHER;
  // Who isn't young any more comes to tell their age.
  const ageStep = stepsNow().findIndex((place) => groupsNow()[place]!.includes('age'));
  const start = TavoLifeCore.care(logbook) === 'young' ? ageStep : (draft?.step ?? 0);
  step = inSteps ? Math.min(Math.max(start, 0), stepsNow().length - 1) : 0;
  proposal = undefined;
  if (dialog.open()) keepDraft();
}
