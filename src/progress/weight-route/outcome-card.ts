import './outcome-card.css';
import { type DayString, day } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { closeButton, dialogOf } from '../../kit/dialog';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { route as hill } from '../../kit/route';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { derive, fullIntake, weighedUntil } from '../../nutrition/energy/known';
import { route } from '../../nutrition/energy/route';
import { dirOf, isKnown, shown, WEEKS_PER_MONTH } from '../../nutrition/energy/rules';
import { type Badge, catalogue } from '../../rewards/badges-core';
import { celebrate } from '../../rewards/confetti';
import { medal } from '../../rewards/medal';
import { nameOf } from '../../rewards/words';
import { validateRouteEvents } from './events';
import {
  achievable,
  calmPace,
  check,
  freeDay,
  isThere,
  moveGoal,
  type Outcome,
  record,
} from './outcomes';
import { losesTooFast } from './summary';

const longDay = (date: DayString): string =>
  formatDay(date, { day: 'numeric', month: 'long', year: 'numeric' });
/** A number and its unit stay on one line. */
const kilos = (kg: number): string => `${shown(kg, 1)}\u00a0kg`;
const energy = (kcal: number): string => `${shown(kcal)} kcal`;

// ---- The way over the hill: on its top, or a piece of it still ahead.

const HEIGHT = 132;
const slope = (at: number): number => 34 + 74 * (1 - Math.exp(-(((at - 0.5) / 0.32) ** 2)));

const summit = (badge: Badge): Markup => html`
  <div class="outcome-picture">
    ${medal(badge, { large: true })}
    ${hill(HEIGHT, slope, [], { walked: 0.5 })}
  </div>`;
const halfway = (): Markup => html`
  <div class="outcome-picture">${hill(
    HEIGHT,
    (at) => 104 - 78 * at ** 1.4,
    [
      { at: 0.46, state: 'here' },
      { at: 0.82, state: 'new', icon: 'calendar' },
    ],
    { walked: 0.46 },
  )}</div>`;

// ---- A goal that was reached.

function whenReached({ weight, early, date }: Outcome): string {
  const lead = say(`Je woog ${kilos(weight!)}`, `You weighed ${kilos(weight!)}`);
  const onTime = () => {
    if (early === null || early === undefined || !date) return '';
    if (early === 0) return say(' op je streefdatum', ' on your target date');
    const days = early === 1 ? say('dag', 'day') : say('dagen', 'days');
    return say(
      `, ${early} ${days} vóór je streefdatum van ${longDay(date)}`,
      `, ${early} ${days} before your target date of ${longDay(date)}`,
    );
  };
  return `${lead}${onTime()}${say('. Wat een prestatie.', '. What an achievement.')}`;
}

/** The daily target, where there is one, and whether it follows the profile. */
function dailyGoal(logbook: Logbook): { kcal: number; follows: boolean } | undefined {
  const { kcal, kcalSource } = logbook.tracker.goals;
  if (kcal === null || !TavoModules.enabled(logbook, 'diary')) return undefined;
  return { kcal, follows: kcalSource === 'profile' };
}

const nextGoal = (logbook: Logbook, today: DayString) =>
  route(fullIntake(logbook, logbook.coaching!.intake, today), today).next;

function outlook(logbook: Logbook, today: DayString): string {
  const next = nextGoal(logbook, today);
  const goal = dailyGoal(logbook);
  const kcal = goal && energy(goal.kcal);
  if (next) {
    const on = next.date ? say(` op ${longDay(next.date)}`, ` on ${longDay(next.date)}`) : '';
    const lead = `${say('Volgende doel', 'Next goal')}: ${kilos(next.kg)}${on}.`;
    if (!goal) return lead;
    return `${lead} ${
      goal.follows
        ? say(
            `Je caloriedoel is aangepast naar ${kcal} per dag.`,
            `Your calorie target has been adjusted to ${kcal} per day.`,
          )
        : say(
            `Je caloriedoel staat op ${kcal} per dag (zelf ingesteld).`,
            `Your calorie target is ${kcal} per day (set by you).`,
          )
    }`;
  }
  const lead = say('Dit was je streefgewicht.', 'This was your target weight.');
  const end = say(
    'Nieuw doel? Pas je route aan in je profiel.',
    'New goal? Adjust your route in your profile.',
  );
  if (!goal) return `${lead} ${end}`;
  const suited = derive(logbook, today)?.kcal;
  const maintenance = suited ? energy(suited) : say('een nieuw getal', 'a new number');
  return `${lead} ${
    goal.follows
      ? say(
          `Je caloriedoel staat nu op onderhoud: ${kcal} per dag.`,
          `Your calorie target is now maintenance: ${kcal} per day.`,
        )
      : say(
          `Je caloriedoel staat op ${kcal} per dag (zelf ingesteld); voor onderhoud is ${maintenance} passend.`,
          `Your calorie target is ${kcal} per day (set by you); ${maintenance} fits maintenance.`,
        )
  } ${end}`;
}

/** Opens what holds the route: the questions of the plan, or the settings without training. */
function profileButton(text: string, logbook: Logbook): Markup {
  const way = TavoModules.enabled(logbook, 'training')
    ? html`data-coach-intake`
    : html`data-view="data" data-focus-target="settings-profile"`;
  return html`<button type="button" class="button" data-dialog-leave ${way}>${text}</button>`;
}

const goalBadges = catalogue.filter(({ metric }) => metric === 'goalsReached');

/** The badge that comes with this goal, if there is one for so many. */
function earnedWith({ profile }: Logbook, { kg, date }: Outcome): Badge | undefined {
  const others = (profile.routeEvents ?? []).filter(
    (event) => event.outcome === 'reached' && !(event.kg === kg && event.date === date),
  );
  return goalBadges.find(({ target }) => target === others.length + 1);
}

/** Nobody is cheered on for losing weight too fast: they are told to take care. */
const calmCard = ({ kg, weight }: Outcome): Markup => html`
  <header class="dialog-head"><h2 id="route-card-title" tabindex="-1">${say(`Je hebt ${kilos(kg)} bereikt`, `You reached ${kilos(kg)}`)}</h2>${closeButton()}</header>
  <div class="dialog-body">
    <p>${say(
      `Je woog ${kilos(weight!)}. Je gewicht ging de laatste weken snel omlaag. Eet genoeg en neem rust. Val je verder af zonder dat je dat wilt, ga dan naar je huisarts.`,
      `You weighed ${kilos(weight!)}. Your weight went down quickly in the past few weeks. Eat enough and rest. If you keep losing weight without wanting to, see your GP.`,
    )}</p>
  </div>
  <footer class="dialog-foot"><button type="button" class="button is-primary" data-dialog-leave>${say('Sluiten', 'Close')}</button></footer>`;

function reachedCard(logbook: Logbook, outcome: Outcome, today: DayString): Markup {
  if (losesTooFast(logbook, today)) return calmCard(outcome);
  const hasRewards = TavoModules.rewards(logbook, 'goal');
  const badge = earnedWith(logbook, outcome);
  const name = badge && nameOf(badge);
  return html`
    <header class="outcome-head on-deep">
      <div class="dialog-head"><p class="kicker">${say('DOEL BEHAALD', 'GOAL REACHED')}</p>${closeButton()}</div>
      ${summit(badge ?? goalBadges[0]!)}
    </header>
    <div class="dialog-body">
      <h2 id="route-card-title" tabindex="-1">${say(`Je hebt ${kilos(outcome.kg)} bereikt!`, `You reached ${kilos(outcome.kg)}!`)}</h2>
      <p class="lead">${whenReached(outcome)}</p>
      ${
        hasRewards &&
        badge &&
        html`<p><strong>${say(`Beloning verdiend: ${name}.`, `Reward earned: ${name}.`)}</strong> ${say('Je vindt hem bij Beloningen.', 'You will find it under Rewards.')}</p>`
      }
      <p><strong>${say('Beloon jezelf met dit succes.', 'Reward yourself for this success.')}</strong> ${say(
        'Verwen jezelf, bijvoorbeeld met iets leuks dat je al lang wilde. Je hebt het verdiend.',
        'Treat yourself, for example to something nice you have wanted for a while. You have earned it.',
      )}</p>
      <p class="notice">${outlook(logbook, today)}</p>
    </div>
    <footer class="dialog-foot is-stacked">
      <button type="button" class="button is-primary" data-dialog-leave>${say('Ga zo door', 'Keep it up')}</button>
      ${hasRewards && html`<button type="button" class="button" data-dialog-leave data-rewards-open>${say('Beloningen', 'Rewards')}</button>`}
      ${!nextGoal(logbook, today) && profileButton(say('Nieuw doel', 'New goal'), logbook)}
    </footer>`;
}

// ---- A date that has passed.

/** Kilograms in the wanted direction since the start. */
function progress(logbook: Logbook, today: DayString): number {
  const weighed = weighedUntil(logbook, today);
  const start = logbook.profile.startWeight ?? weighed[0]?.kg;
  const end = weighed.at(-1)?.kg;
  if (!isKnown(start) || !isKnown(end)) return 0;
  return Math.round(10 * dirOf(logbook.coaching!.intake) * (end - start)) / 10;
}

function soFar(logbook: Logbook, today: DayString): string {
  const isLoss = logbook.coaching!.intake.goal === 'loss';
  const done = progress(logbook, today);
  const kg = kilos(done);
  if (done > 0)
    return isLoss
      ? say(
          `Sinds je start ben je al ${kg} kwijt. Dat blijft staan, en dat heb jij gedaan.`,
          `Since you started you have already lost ${kg}. That stays, and you did that.`,
        )
      : say(
          `Sinds je start ben je al ${kg} aangekomen. Dat blijft staan, en dat heb jij opgebouwd.`,
          `Since you started you have already gained ${kg}. That stays, and you built that.`,
        );
  return isLoss
    ? say(
        'Gewicht gaat zelden in een rechte lijn. Een vlakke periode hoort erbij en zegt niets over de rest van je route.',
        'Weight rarely moves in a straight line. A flat spell is part of it and says nothing about the rest of your route.',
      )
    : say(
        'Spiermassa bouw je langzaam op. Een vlakke periode hoort erbij en zegt niets over de rest van je route.',
        'Muscle builds slowly. A flat spell is part of it and says nothing about the rest of your route.',
      );
}

function rate(logbook: Logbook, today: DayString): string {
  const pace = calmPace(logbook, today);
  return logbook.coaching!.intake.goal === 'muscle'
    ? say(
        `${shown(pace * WEEKS_PER_MONTH, 1)} kg per maand`,
        `${shown(pace * WEEKS_PER_MONTH, 1)} kg per month`,
      )
    : say(`${shown(pace, 2)} kg per week`, `${shown(pace, 2)} kg per week`);
}

const proposal = (logbook: Logbook, outcome: Outcome, today: DayString): DayString =>
  freeDay(logbook.profile.milestones, outcome, achievable(logbook, outcome, today));

function missedCard(logbook: Logbook, outcome: Outcome, today: DayString): Markup {
  const { kg, date, weight } = outcome;
  const on = longDay(date!);
  const there = isThere(logbook, outcome, today);
  const hasRoom = there || calmPace(logbook, today) > 0;
  const next = hasRoom ? longDay(proposal(logbook, outcome, today)) : '';
  return html`
    <header class="outcome-head on-deep">
      <div class="dialog-head"><p class="kicker">${say('STREEFDATUM VOORBIJ', 'TARGET DATE PASSED')}</p>${closeButton()}</div>
      ${halfway()}
    </header>
    <div class="dialog-body">
      <h2 id="route-card-title" tabindex="-1">${
        there
          ? say('Je bent er, iets later dan gepland', 'You got there, a little later than planned')
          : say('Nog niet gelukt, en dat is oké', 'Not there yet, and that is okay')
      }</h2>
      <p>${say(`Je doel was ${kilos(kg)} op ${on}.`, `Your goal was ${kilos(kg)} on ${on}.`)}${weight !== null && say(` Je staat nu op ${kilos(weight)}.`, ` You are now at ${kilos(weight)}.`)}</p>
      <p>${soFar(logbook, today)}</p>
      <p class="notice"><span>${!hasRoom ? noRoom() : there ? countsAfterAll(next) : newDate(logbook, kg, next, today)}</span></p>
    </div>
    <footer class="dialog-foot is-stacked">
      <p class="notice is-danger" role="alert" hidden></p>
      ${hasRoom && html`<button type="button" class="button is-primary" data-route-move>${say(`Zet de datum op ${next}`, `Set the date to ${next}`)}</button>`}
      ${profileButton(say('Zelf aanpassen', 'Change it myself'), logbook)}
      <button type="button" class="button is-plain" data-dialog-leave>${say('Later', 'Later')}</button>
    </footer>`;
}

const noRoom = (): string =>
  say(
    'Minder eten dan nu is niet gezond, dus er is geen ruimte om veilig verder af te vallen. Met meer beweging ontstaat die wel.',
    'Eating less than now is not healthy, so there is no room to lose more weight safely. Moving more does make room.',
  );

const countsAfterAll = (next: string): string =>
  say(
    `Zet de datum op ${next}, dan telt dit doel als behaald.`,
    `Set the date to ${next} and this goal counts as reached.`,
  );

const newDate = (logbook: Logbook, kg: number, next: string, today: DayString): Markup => html`
  <strong>${say('Wat nu werkt: een nieuwe, realistische datum.', 'What works now: a new, realistic date.')}</strong>
  ${say(
    `Bij ${rate(logbook, today)} haal je ${kilos(kg)} rond ${next}.`,
    `At ${rate(logbook, today)} you reach ${kilos(kg)} around ${next}.`,
  )}
  ${
    dailyGoal(logbook)?.follows &&
    say(
      'Tavomi stemt je caloriedoel er meteen op af.',
      'Tavomi tunes your calorie target to it right away.',
    )
  }`;

function cardHTML(logbook: Logbook, outcome: Outcome, today: DayString = day()): Markup {
  const card = outcome.outcome === 'reached' ? reachedCard : missedCard;
  return card(logbook, outcome, today);
}

/** Gives a goal another date and names the day that it became. */
function moveDate(kg: number, date: DayString | null, wanted: DayString): void {
  const before = app.logbook().tracker.goals.kcal;
  let moved = wanted;
  app.commit((next) => {
    moved = moveGoal(next, { kg, date }, wanted);
  });
  const isNew = app.logbook().tracker.goals.kcal !== before;
  const on = longDay(moved);
  const text = `${say(`Nieuwe streefdatum: ${on}.`, `New target date: ${on}.`)}${
    isNew ? say(' Je caloriedoel is bijgewerkt.', ' Your calorie target has been updated.') : ''
  }`;
  // After what is told of the calorie target by itself.
  setTimeout(() => app.notify(text));
}

let told: Outcome | undefined;

const dialog = dialogOf({
  id: 'route-card',
  translate: false,
  module: 'progress',
  draw(element) {
    const { outcome, on } = told!;
    element.dataset.outcome = outcome;
    // The plan may have been taken away on another device.
    if (app.logbook().coaching) redraw(element, cardHTML(app.logbook(), told!, on));
  },
  made: (element) => element.addEventListener('click', press),
});

function press({ target }: Event): void {
  if (!(target as Element).closest('[data-route-move]') || !told) return;
  const { kg, date, on } = told;
  try {
    moveDate(kg, date, proposal(app.logbook(), told, on));
    dialog.close();
  } catch (error) {
    dialog.fail((error as Error).message);
  }
}

function show(outcome: Outcome): void {
  told = outcome;
  const isOpen = dialog.open();
  const picture = dialog.element.querySelector('.outcome-picture');
  if (isOpen && picture && outcome.outcome === 'reached') celebrate(picture);
}

/** What becomes of the goals on the weight route. */
export const TavoWeightRoute = {
  validate: validateRouteEvents,
  check,
  record,
  achievable,
  cardHTML,
  show,
  moveDate,
};
