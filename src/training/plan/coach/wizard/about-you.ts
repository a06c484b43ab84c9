import { day } from '../../../../ground/days';
import { TavoIcons } from '../../../../kit/icons';
import { fill, html, type Markup } from '../../../../kit/markup';
import { numberText } from '../../../../kit/numbers';
import { redraw } from '../../../../kit/redraw';
import { say, TavoI18n } from '../../../../language';
import { formatNumber } from '../../../../language/numbers';
import { TavoLifeCore } from '../../../../life/life-core';
import { lifeSummary } from '../../../../life/summary';
import type { Logbook } from '../../../../logbook/types';
import { app } from '../../../../modules/app';
import { TavoCalorieTarget } from '../../../../nutrition/energy';
import { TavoCalorieTargetView } from '../../../../nutrition/energy/calorie-target-view';
import type { Goal, Intake, Sex } from '../../coach-core';
import { PelaCoachCore } from '../../coach-core';
import { settleMilestones, TavoWeightGoals, type TypedMilestone } from '../../milestone-editor';
import {
  AnswerError,
  bigNumber,
  chosen,
  extra,
  type Pair,
  type Reply,
  replies,
  typedNumber,
} from '../answers';
import type { Question, Questions } from './question';
import type { Talk } from './talk-core';

export const goals: readonly (Reply & { value: Goal })[] = [
  {
    value: 'health',
    title: ['Fitter worden', 'Get fitter'],
    text: ['Conditie & gezondheid', 'Fitness & health'],
    picture: 'heart',
  },
  {
    value: 'strength',
    title: ['Sterker worden', 'Get stronger'],
    text: ['Meer kracht', 'More strength'],
    picture: 'dumbbell',
  },
  {
    value: 'muscle',
    title: ['Spieren opbouwen', 'Build muscle'],
    text: ['Meer spiermassa', 'More muscle mass'],
    picture: 'muscle',
  },
  {
    value: 'loss',
    title: ['Afvallen', 'Lose weight'],
    text: ['Met behoud van spieren', 'While keeping your muscle'],
    picture: 'scale',
  },
];

const label: Pair = ['Jouw doel', 'Your goal'];

const goal: Question = {
  title: ['Wat wil je bereiken?', 'What do you want to achieve?'],
  label,
  lead: [
    'Je doel is het vertrekpunt van je persoonlijke plan.',
    'Your goal is the starting point for your personal plan.',
  ],
  tall: true,
  draw({ intake }) {
    const list = goals.map((one) => ({
      ...one,
      disabled: intake.pregnant && one.value === 'loss',
    }));
    return html`
      ${intake.pregnant && html`<p class="notice" data-goal-pregnant>${TavoI18n.t(TavoCalorieTarget.lossBlocked(intake))}</p>`}
      ${replies(goal.title, 'goal', list, intake.goal, { asked: true })}`;
  },
  read(fields, { intake }) {
    intake.goal = (chosen(fields, 'goal') as Goal) ?? intake.goal;
  },
};

const sexes: readonly Reply[] = [
  { value: 'female', title: ['Vrouw', 'Female'] },
  { value: 'male', title: ['Man', 'Male'] },
];

function checkAge({ age }: Intake): void {
  if (!(Number.isInteger(age) && age >= 16 && age <= 100))
    throw new AnswerError(
      'Vul je leeftijd in: 16 tot 100 jaar.',
      'Enter your age: 16 to 100 years.',
      'age',
    );
}

const person: Question = {
  title: ['Even kennismaken.', 'A little about you.'],
  label,
  lead: [
    'Voor je berekeningen, lichaamsweergave en passende vragen.',
    'For your calculations, body view and relevant questions.',
  ],
  draw: ({ intake }) => html`
    ${replies(['Geslacht', 'Sex'], 'sex', sexes, intake.sex, { className: 'is-pair' })}
    ${lifeSummary()}
    ${bigNumber({ name: 'age', label: ['Leeftijd', 'Age'], unit: ['jaar', 'years'], value: intake.age, whole: true })}
    <p class="small muted">${say(
      'Je leeftijd helpt om de veiligheidsgrenzen van je trainingsschema te bepalen.',
      'Your age helps set the safety limits of your training plan.',
    )}</p>`,
  read(fields, { intake }) {
    intake.sex = (chosen(fields, 'sex') as Sex) ?? intake.sex;
    intake.age = (typedNumber(fields.get('age')) || null) as number;
  },
  check({ intake }) {
    if (intake.sex === 'unspecified')
      throw new AnswerError(
        'Kies vrouw of man. We stellen hierna alleen de vragen die bij jou passen.',
        'Choose female or male. After this we only ask what applies to you.',
        'sex',
      );
    checkAge(intake);
  },
};

const levels: readonly Reply[] = [
  {
    value: 'sedentary',
    title: ['Vooral zitten', 'Mostly sitting'],
    text: ['Zittend werk, weinig lopen', 'Desk work, little walking'],
  },
  {
    value: 'light',
    title: ['Licht actief', 'Lightly active'],
    text: ['Zittend werk, elke dag een wandeling', 'Desk work, a walk every day'],
  },
  {
    value: 'moderate',
    title: ['Actief', 'Active'],
    text: ['Een groot deel van de dag op de been', 'On your feet for much of the day'],
  },
  {
    value: 'active',
    title: ['Zeer actief', 'Very active'],
    text: ['Zwaar lichamelijk werk', 'Heavy physical work'],
  },
];

const inRange = (value: number | null | undefined, least: number, most: number): boolean =>
  typeof value === 'number' && value >= least && value <= most;

/** What was measured is not asked again. */
const weighed = (logbook: Logbook): boolean =>
  inRange(TavoCalorieTarget.latestWeight(logbook), 35, 300);
const measured = ({ bodyProgress }: Logbook): boolean => inRange(bodyProgress?.height, 130, 220);

const kilos = (kg: number): string => formatNumber(kg, 1);

function weightNote(intake: Intake): Markup | false {
  const logbook = app.logbook();
  const latest = TavoCalorieTarget.latestWeight(logbook);
  if (latest === null) return false;
  const kg = kilos(latest);
  return html`<p class="small muted coach-known-note">${
    weighed(logbook)
      ? say(
          `Huidig gewicht: ${kg} kg uit je laatste meting. Aanpassen doe je bij Voortgang.`,
          `Current weight: ${kg} kg from your latest weigh-in. Change it under Progress.`,
        )
      : say(
          `Je laatste meting (${kg} kg) valt buiten 35–300 kg en wordt niet gebruikt. Controleer die meting bij Voortgang.`,
          `Your latest weigh-in (${kg} kg) is outside 35–300 kg and is not used. Check that entry under Progress.`,
        )
  }${intake.height && measured(logbook) && html` ${say('Je lengte weten we ook al.', 'We already know your height too.')}`}</p>`;
}

const start: Question = {
  title: ['Waar start jij?', 'Where are you starting?'],
  label,
  lead: [
    'Met deze gegevens schatten we je dagelijkse energiebehoefte.',
    'These details help estimate your daily energy needs.',
  ],
  draw({ intake }) {
    const logbook = app.logbook();
    const optional = intake.goal !== 'loss';
    const weight = TavoCalorieTarget.currentWeight(logbook, intake);
    return html`
      <div class="big-numbers">
        ${!weighed(logbook) && bigNumber({ name: 'weight', label: ['Huidig gewicht', 'Current weight'], unit: ['kg', 'kg'], value: intake.weight ?? weight })}
        ${!measured(logbook) && bigNumber({ name: 'height', label: ['Lengte', 'Height'], unit: ['cm', 'cm'], value: intake.height, optional })}
      </div>
      ${weightNote(intake)}
      ${replies(['Je dag, buiten het sporten', 'Your day, apart from exercise'], 'activity', levels, intake.activity ?? 'light')}`;
  },
  read(fields, { intake }) {
    if (fields.has('weight')) intake.weight = typedNumber(fields.get('weight'));
    if (fields.has('height')) intake.height = typedNumber(fields.get('height'));
    const level = fields.get('activity');
    if (typeof level === 'string' && Object.hasOwn(PelaCoachCore.activities, level))
      intake.activity = level as Intake['activity'];
  },
  check({ intake }) {
    if (intake.weight !== null && !inRange(intake.weight, 35, 300))
      throw new AnswerError(
        'Controleer je gewicht: 35 tot 300 kg.',
        'Check your weight: 35 to 300 kg.',
        'weight',
      );
    const asked = intake.goal === 'loss' && !measured(app.logbook());
    if (intake.height === null ? asked : !inRange(intake.height, 130, 220))
      throw new AnswerError(
        'Controleer je lengte: 130 tot 220 cm.',
        'Check your height: 130 to 220 cm.',
        'height',
      );
  },
};

/** The goals on the way: as typed before, else those of the profile that are still ahead. */
function routeRows({ routeRows, intake }: Talk): readonly TypedMilestone[] {
  if (routeRows) return routeRows;
  const { targetDate, targetWeight } = intake;
  return app
    .logbook()
    .profile.milestones.filter(
      ({ date, kg }) => date > day() && !(date === targetDate && kg === targetWeight),
    )
    .map(({ date, kg }) => ({ date, kg: numberText(kg) }));
}

const explanation = (): string =>
  say(
    'Met je streefgewicht en datum bepalen we je caloriedoel. Het aantal kilo’s, verdeeld over de weken, geeft je tempo; het tempo geeft je dagelijkse tekort, met 7.000 kcal per kilo. Zonder datum rekenen we met 0,5 kg per week, en nooit sneller dan 1% van je gewicht per week. Wil je spieren opbouwen, dan plannen we ongeveer 250 kcal per dag extra. Verandert je gewicht of je doel, dan beweegt je dagdoel mee.',
    'Your target weight and date set your calorie target. The kilos, spread over the weeks, give your pace; the pace gives your daily deficit, at 7,000 kcal per kilo. Without a date we plan 0.5 kg a week, and never more than 1% of your weight a week. To build muscle, we add about 250 kcal a day. When your weight or goal changes, your daily target changes with it.',
  );

const motivation = (muscle: boolean): string =>
  muscle
    ? say(
        'Spiermassa groeit rustig: 0,25–0,5 kg per maand is realistisch, sneller aankomen wordt vooral vet. Geen datum? Dan rekenen we met ongeveer 0,4 kg per maand.',
        'Muscle grows slowly: 0.25–0.5 kg per month is realistic, and gaining faster is mostly fat. No date? Then we plan about 0.4 kg per month.',
      )
    : say(
        'Kleine, haalbare stappen werken het best: 0,25–0,5 kg per week houdt je spieren en je motivatie. Geen datum? Dan rekenen we met 0,5 kg per week.',
        'Small, achievable steps work best: 0.25–0.5 kg per week keeps your muscle and your motivation. No date? Then we plan 0.5 kg per week.',
      );

const between = (muscle: boolean): string =>
  muscle
    ? say(
        'Bijvoorbeeld eerst een tussenstap over een half jaar en daarna je streefgewicht. Je caloriedoel volgt steeds het eerstvolgende doel.',
        'For example, an interim goal in six months, then your target weight. Your calorie target always follows the next goal.',
      )
    : say(
        'Bijvoorbeeld eerst 75 kg over een half jaar en daarna je streefgewicht. Je caloriedoel volgt steeds het eerstvolgende doel.',
        'For example, 75 kg in six months, then your target weight. Your calorie target always follows the next goal.',
      );

const aim: Question = {
  title: ['Jouw doel, jouw tempo.', 'Your goal, your pace.'],
  label,
  draw(talk) {
    const { intake } = talk;
    const muscle = intake.goal === 'muscle';
    const weight = TavoCalorieTarget.currentWeight(app.logbook(), intake);
    const rows = routeRows(talk);
    const isLeft = TavoLifeCore.caredFor(intake);
    return html`
      <div class="target-head"><h3>${say('Naar welk gewicht wil je toe?', 'What weight are you aiming for?')}${(muscle || isLeft) && html` <small class="muted">${say('optioneel', 'optional')}</small>`}</h3>
        <button type="button" class="icon-button" data-info-toggle="target-weight-info" aria-expanded="false" aria-label="${say('Waarvoor gebruiken we je streefgewicht?', 'What do we use your target weight for?')}">${TavoIcons.icon('info')}</button></div>
      <p class="notice small" id="target-weight-info" hidden>${explanation()}</p>
      ${bigNumber({ name: 'targetWeight', label: ['Streefgewicht', 'Target weight'], unit: ['kg', 'kg'], value: intake.targetWeight, asked: true })}
      ${weight !== null && html`<p class="small muted target-now">${say(`Nu: ${kilos(weight)} kg`, `Now: ${kilos(weight)} kg`)}</p>`}
      <div data-target-warnings role="status"></div>
      <label class="field"><span>${say('Wanneer wil je daar zijn?', 'When would you like to be there?')} <small class="muted">${say('optioneel', 'optional')}</small></span>
        <input type="date" name="targetDate" min="${day()}" value="${intake.targetDate}">
      </label>
      <div data-route-feedback role="status"></div>
      ${!isLeft && html`<p class="small muted">${motivation(muscle)}</p>`}
      ${extra(
        'coach-route',
        ['Tussendoelen', 'Interim goals'],
        html`<p class="small muted">${between(muscle)}</p>${TavoWeightGoals.editor(rows, { compact: true })}`,
        rows.length > 0,
      )}`;
  },
  read(fields, talk, form) {
    const { intake } = talk;
    intake.targetWeight = typedNumber(fields.get('targetWeight'));
    intake.targetDate = chosen(fields, 'targetDate') ?? null;
    talk.routeRows = TavoWeightGoals.typed(form);
    talk.routeEdited = true;
  },
  follow(form, talk) {
    const { intake } = talk;
    const known = TavoCalorieTarget.fullIntake(app.logbook(), intake);
    const milestones = (talk.routeRows ?? []).flatMap(({ date, kg }) => {
      const weight = typedNumber(kg);
      return TavoCalorieTarget.isDate(date) && weight ? [{ date, kg: weight }] : [];
    });
    const trial = { ...known, milestones };
    const plausible = inRange(intake.targetWeight, 35, 300);
    const lines = plausible || milestones.length ? TavoCalorieTarget.routeFeedback(trial) : [];
    const warnings =
      plausible || TavoLifeCore.caredFor(intake)
        ? TavoCalorieTarget.warnings(trial, { route: false })
        : [];
    // Leaving a field for the button is a change too: the button has to stay under the finger.
    redraw(form.querySelector('[data-route-feedback]')!, TavoCalorieTargetView.routeHTML(lines));
    fill(
      form.querySelector('[data-target-warnings]')!,
      TavoCalorieTargetView.warningsHTML(warnings),
    );
  },
  press(button, form, { intake }) {
    TavoWeightGoals.press(button);
    const { routeDate, routeKg } = button.dataset;
    if (!routeDate) return;
    const row = [...form.querySelectorAll('[data-milestone-row]')].find(
      (one) =>
        typedNumber(one.querySelector<HTMLInputElement>('[data-milestone-kg]')!.value) ===
        Number(routeKg),
    );
    const field =
      intake.targetWeight === Number(routeKg)
        ? form.querySelector<HTMLInputElement>('[name="targetDate"]')
        : row?.querySelector<HTMLInputElement>('[data-milestone-date]');
    if (field) field.value = routeDate;
  },
  check(talk) {
    const { intake } = talk;
    // A draft from elsewhere may have come past the first questions.
    person.check?.(talk, document.createElement('form'));
    const today = day();
    const { goal, targetWeight = null, targetDate = null } = intake;
    // Nobody has to name a weight of which nothing is made.
    if (goal === 'loss' && targetWeight === null && !TavoLifeCore.caredFor(intake))
      throw new AnswerError(
        'Vul je streefgewicht in. Bij afvallen berekenen we hiermee je caloriedoel.',
        'Enter your target weight. For weight loss, it sets your calorie target.',
        'targetWeight',
      );
    TavoCalorieTarget.validate(intake);
    if (targetDate && targetDate <= today)
      throw new AnswerError(
        'Kies een datum in de toekomst voor je streefgewicht.',
        'Choose a future date for your target weight.',
        'targetDate',
      );
    checkRoute(settleMilestones(talk.routeRows ?? []), intake, today);
  },
};

function checkRoute(
  rows: readonly { date: string; kg: number }[],
  { goal, targetWeight = null, targetDate }: Intake,
  today: string,
): void {
  const refuse = (dutch: string, english: string) => {
    throw new AnswerError(dutch, english);
  };
  if (rows.some(({ date }) => date === targetDate))
    refuse(
      'Een tussendoel heeft dezelfde datum als je streefgewicht. Kies een andere datum.',
      'An interim goal has the same date as your target weight. Choose another date.',
    );
  if (targetWeight !== null && goal === 'loss' && rows.some(({ kg }) => kg <= targetWeight))
    refuse(
      'Een tussendoel ligt op of onder je streefgewicht. Maak het tussendoel hoger of je streefgewicht lager.',
      'An interim goal is at or below your target weight. Raise the interim goal or lower your target weight.',
    );
  if (targetWeight !== null && goal === 'muscle' && rows.some(({ kg }) => kg >= targetWeight))
    refuse(
      'Een tussendoel ligt op of boven je streefgewicht. Maak het tussendoel lager of je streefgewicht hoger.',
      'An interim goal is at or above your target weight. Lower the interim goal or raise your target weight.',
    );
  if (targetWeight === null && rows.length > 0)
    refuse(
      'Vul eerst je streefgewicht in als je tussendoelen wilt.',
      'Enter your target weight first if you want interim goals.',
    );
  if (rows.some(({ date }) => date <= today))
    refuse(
      'Kies voor je tussendoelen een datum in de toekomst.',
      'Choose a future date for your interim goals.',
    );
}

export const aboutYou: Questions = { '0-0': goal, '0-1': person, '0-2': start, '0-3': aim };
