/*
 * Turns the answers in the talk into a picture of the week with its warnings, a list of the
 * choices behind it and two folds in which they can be changed. `draw` builds this through
 * `overview`, which works out the plans and the week proposal from the intake each time it runs;
 * no state is kept in this module. After a change `showOverview` redraws that block alone, while
 * the folds with fields stand outside it and are filled once they are open. The intake of the talk
 * is shared by all of it, so it has to be up to date before anything is redrawn.
 */
import { day } from '../../../../ground/days';
import { TavoIcons } from '../../../../kit/icons';
import { html, type Markup } from '../../../../kit/markup';
import { redraw } from '../../../../kit/redraw';
import { say, TavoI18n } from '../../../../language';
import { formatNumber } from '../../../../language/numbers';
import type { Logbook } from '../../../../logbook/types';
import { app } from '../../../../modules/app';
import { TavoModules } from '../../../../modules/registry';
import { TavoCalorieTarget } from '../../../../nutrition/energy';
import { type Exercise, PelaLibrary } from '../../../exercises';
import { TavoInjuryCore } from '../../../safety/injury-core';
import { aboutJumping, sparing } from '../../../sports/running-advice';
import { TavoStrengthIndex } from '../../../strength-index';
import { benchmarkName, isUsable } from '../../../strength-index/automatic';
import type { WeekProposal } from '../../../week/week-core';
import { TavoTrainingWeekUI } from '../../../week/week-view';
import { type Coaching, type Intake, PelaCoachCore, type Plans } from '../../coach-core';
import { apparatusOk, unsuitableInPregnancy } from '../../coach-core/exercises';
import { weekDays, weekRoute } from '../../week-picture';
import { type Pair, sportName } from '../answers';
import { mountLayoutFields } from '../layout-fields';
import { mountWeek } from '../proposed-week';
import { remedies } from '../remedies';
import { goals } from './about-you';
import { showAdvice } from './health';
import { gymStyles } from './place';
import { isHopeless, isReady, type Made, madeOf, noRunning } from './proposal';
import type { Question } from './question';
import { experiences } from './sports';
import { followSports, lengths, type Talk } from './talk-core';

/**
 * A value that isn't in the list, or is missing, gets the title of the first entry, so the list
 * must not be empty.
 */
const titleOf = (list: readonly { value: string; title: Pair }[], value: unknown): string =>
  say(...(list.find((one) => one.value === value) ?? list[0]!).title);

/** Nothing is proposed while the answers can't be used as they are. */
function proposalOf(intake: Intake, plans: Plans): WeekProposal {
  // An error in the planner becomes an empty week marked as blocked, so the warnings and choices
  // around it can still be drawn. The callers look at `blocked` and leave out the route and the
  // days.
  try {
    return TavoTrainingWeekUI.result(intake, plans);
  } catch {
    return { sessions: [], conflicts: [], score: 0, blocked: true };
  }
}

/** The minutes of all sessions together; open durations are never counted. */
function timeSummary(intake: Intake): string {
  const sports = Object.entries(intake.sports ?? {});
  // One sport without a fixed duration is enough. With strength [45, 45] and an open walk [30] the
  // result is "90 min + no fixed duration": the 30 stays out of the sum.
  const free = sports.some(([id]) => PelaCoachCore.openTime(intake, id));
  const minutes = sports
    .filter(([id]) => !PelaCoachCore.openTime(intake, id))
    .flatMap(([, sessions]) => sessions)
    .reduce((sum, one) => sum + one, 0);
  const open = say('vrije duur', 'no fixed duration');
  // Zero minutes would read as no effort at all, while it normally means that each sport in the
  // week is open. The card isn't drawn for a week without sessions.
  if (minutes === 0) return open;
  return free ? `${minutes} min + ${open}` : `${minutes} min`;
}

/**
 * Strength has its own list among the sports, so it is counted too: { strength: [45, 45], running:
 * [30] } gives 3.
 */
const countOf = ({ sports = {} }: Intake): number => Object.values(sports).flat().length;

/** The week as a picture, with how much it is. */
const weekCard = (intake: Intake, proposal: WeekProposal): Markup => html`
  <section class="card is-deep week-made" data-review-summary>
    <p class="kicker">${say('Je week', 'Your week')}</p>
    <p class="figure">${countOf(intake)} ${countOf(intake) === 1 ? say('sessie', 'session') : say('sessies', 'sessions')} <small>${timeSummary(intake)}</small></p>
    <p class="small">${Object.entries(intake.sports ?? {})
      .filter(([, sessions]) => sessions.length > 0)
      .map(([id, sessions]) => `${sessions.length} × ${sportName(id)}`)
      .join(' · ')}</p>
    ${proposal.flexible || proposal.blocked ? html`<div class="week-made-end"></div>` : weekRoute(proposal)}
  </section>`;

/** Why there is no training to show, and what does help. */
function whyNothing(intake: Intake): Markup | false {
  // The order decides what is told: first what blocks the person, then a fault in the layout, and
  // only then that no exercises are left. One reason is shown at a time, and the later ones are
  // not worked out while an earlier one holds.
  const reason = PelaCoachCore.blocked(intake);
  if (reason) {
    // Whoever closed the advice, or never saw it, can still read it here and go on.
    const adviceHelps = !PelaCoachCore.blocked({ ...intake, medicalAdviceAccepted: true });
    // The button appears only if accepting the advice would by itself lift the block; for a block
    // with another cause it would lead nowhere. Somebody of 17 gets the text about school and
    // clubs, from 18 on the text that promises workouts later.
    return html`<div class="notice is-warning">${TavoIcons.icon('shield')}<div class="stack is-tight"><p>${TavoI18n.t(reason)}</p><p>${
      intake.age < 18
        ? say(
            'Je profiel kun je wel bewaren, en bewegen op school of bij een club blijft een goed idee.',
            'You can already save your profile, and being active at school or in a club is still a great idea.',
          )
        : say(
            'Je profiel kun je wel bewaren. Zodra dit geregeld is, maken we je trainingen.',
            'You can already save your profile. We will make your workouts once this is sorted out.',
          )
    }</p>${adviceHelps && html`<button type="button" class="button" data-medical-advice>${say('Advies bekijken', 'View advice')}</button>`}</div></div>`;
  }
  const made = madeOf(intake);
  if (made.fault)
    return html`
      <div class="notice is-warning">${TavoIcons.icon('shield')}<div class="stack is-tight"><p>${TavoI18n.t(made.fault)}</p>
        <button type="button" class="button" data-review-adjust="layout">${say('Trainingen aanpassen', 'Edit workouts')}</button></div></div>`;
  // False tells the overview that nothing stands in the way, and then nothing is drawn in this
  // spot.
  if (!isHopeless(made)) return false;
  // The cause changes the advice: with pain it points to a physiotherapist, otherwise to time,
  // equipment or muscle groups. The button is the same for both and is handled in `press`.
  const pain = intake.pain.length > 0;
  return html`
    <div class="notice is-warning" data-no-exercises>${TavoIcons.icon('shield')}<div class="stack is-tight">
      <p><strong>${say('Hier kan ik nu geen goede krachttraining van maken.', 'I cannot make a good strength workout from this right now.')}</strong></p>
      <p>${
        pain
          ? say(
              'Bijna elke oefening belast een plek waar je last van hebt. Een fysiotherapeut kan met je bekijken wat wel kan. Rustig wandelen of fietsen lukt vaak wel: stop als de pijn toeneemt.',
              'Nearly every exercise puts load on an area that hurts. A physiotherapist can help you find out what you can do. Easy walking or cycling is often fine: stop if the pain gets worse.',
            )
          : say(
              'Er past nog geen oefening in een training. Meer tijd, ander materiaal of andere spiergroepen helpen.',
              'No exercise fits yet. More time, other equipment or other muscle groups will help.',
            )
      }</p>
      <button type="button" class="button" data-without-strength>${say('Verder zonder krachttraining', 'Continue without strength training')}</button>
    </div></div>`;
}

/** What the complaints that were told do to this plan from its first day. */
function complaints(intake: Intake, made: Made): Markup {
  // Asks the injury check about these answers as if they were the plan that starts today. Only a
  // copy of the logbook gets this coaching, so looking at the overview changes nothing that is
  // stored.
  const known = { ...app.logbook(), coaching: { intake, startDate: day() } as Coaching };
  // That strength training waits is worth telling only if there is some: not for a blocked intake,
  // not without strength minutes and not when no workout could be made.
  const waits =
    !PelaCoachCore.blocked(intake) &&
    intake.minutes.length > 0 &&
    !isHopeless(made) &&
    TavoInjuryCore.paused(known);
  const remedy = remedies(made, intake.pain.length > 0);
  // `walks` holds the reason when runs have already been replaced by walks, and then the extra
  // sentence below explains the swap. Without it the reason is looked up only while running is
  // among the sports.
  const against = made.walks ?? (intake.sports?.running && noRunning(intake));
  // Each sport may have advice about jumping, but the first that has any is the one shown, so two
  // such sports don't give two notices.
  const jumping = Object.keys(intake.sports ?? {})
    .map((sport) => aboutJumping(sport, noRunning(intake)))
    .find(Boolean);
  return html`
    ${waits && html`<p class="notice is-warning">${say('Je krachttraining staat klaar, maar wacht tot je met je behandelaar hebt afgestemd wat kan. Dat geef je door bij je klachten, op Home of bij Trainen.', 'Your strength training is ready, but waits until you have discussed with your healthcare professional what you can do. Tell us under your symptoms, on Home or under Training.')}</p>`}
    ${remedy && html`<p class="notice" data-remedy="${made.remedy}">${remedy}</p>`}
    ${against && html`<p class="notice is-warning" data-against-running="${against}">${sparing(against)}${made.walks && say(' Daarom staat er wandelen in je week in plaats van hardlopen.', ' That is why your week has walks in place of runs.')}</p>`}
    ${jumping && html`<p class="notice is-warning" data-against-jumping>${jumping}</p>`}`;
}

function preview(plans: Plans, proposal: WeekProposal): Markup {
  const { flexible, unplanned = [], conflicts } = proposal;
  // The caller leaves this card out for a blocked intake, but the proposal can still be blocked on
  // its own, for example after an error in the planner. Then the heading and the edit button
  // remain and the days are left out.
  return html`
    <section class="card" data-plan-preview>
      <div class="card-head"><h3>${flexible ? say('Klaar wanneer jij dat bent', 'Ready when you are') : say('Dit past in jouw week', 'This fits your week')}</h3>
        <button type="button" class="button is-plain is-small" data-review-adjust="schedule">${say('Aanpassen', 'Edit')}</button></div>
      ${!proposal.blocked && weekDays(proposal, plans)}
      ${unplanned.length > 0 && html`<p class="notice">${say('Niet elke training past binnen je beschikbare dagen en tijden. Deze blijft ongepland; pas je tijd of dagen aan.', 'Some sessions do not fit your available days and times. They remain unplanned; adjust your time or days.')}</p>`}
      ${conflicts.length > 0 && html`<p class="notice">${say('Een paar trainingen liggen dicht op elkaar. Bekijk de verdeling en neem voldoende herstel.', 'Some sessions are close together. Review the schedule and allow enough recovery.')}</p>`}
      <p class="small muted">${
        flexible
          ? say(
              'Elke nieuwe week staan ze weer ongepland klaar, tenzij je zelf alvast een datum kiest.',
              'Every new week starts unplanned unless you have chosen a date yourself.',
            )
          : TavoModules.active('agenda')
            ? say(
                'Dagen zijn een voorstel. Een tijdstip kies je zelf in de agenda.',
                'Days are a suggestion. Choose a time in your calendar.',
              )
            : say('Dagen zijn een voorstel.', 'Days are a suggestion.')
      }</p>
    </section>`;
}

function goalText({ intake, routeRows }: Talk): string {
  const { goal, targetDate } = intake;
  const parts = [titleOf(goals, goal)];
  // Only the name of the goal is shown when that goal asks for no target, or when the intake has
  // no target yet. Everything below may therefore count on a target weight.
  if (TavoCalorieTarget.asks(goal) === 'none' || !TavoCalorieTarget.has(intake)) return parts[0]!;
  const kg = formatNumber(intake.targetWeight, 1);
  const date = targetDate ? ` ${say('op', 'on')} ${TavoCalorieTarget.dateLabel(targetDate)}` : '';
  parts.push(`${say('streefgewicht', 'target weight')} ${kg} kg${date}`);
  // The interim goals come from the rows in the talk, not from the intake. No rows means no
  // mention, so a full text reads like "goal · target weight 70 kg on a date · 3 interim goals".
  const steps = routeRows?.length ?? 0;
  if (steps > 0)
    parts.push(
      steps === 1
        ? say('1 tussendoel', '1 interim goal')
        : say(`${steps} tussendoelen`, `${steps} interim goals`),
    );
  return parts.join(' · ');
}

function splitText(intake: Intake): string {
  const { layout } = PelaCoachCore;
  const { minutes, strengthLayout } = intake;
  // Equal durations are named once, in the order in which they first occur: [45, 60, 45] gives
  // "45/60", while the count in front still says 3.
  const times = [...new Set(minutes)].join('/');
  // A custom split has no template to take a name from. For the others the layout in force is
  // asked, since that is what the workouts follow.
  const split =
    strengthLayout?.mode === 'custom'
      ? say('Eigen indeling', 'Own split')
      : say(...layout.templates[layout.inForce(intake)].name);
  return `${minutes.length} × ${say('per week', 'a week')} · ${times} min · ${split}`;
}

function placeText(intake: Intake): string {
  const { trainingPlace, equipment } = intake;
  // A gym is described by its style and the equipment list is not looked at. Any other place is
  // shown as home, with the number of pieces.
  if (trainingPlace === 'gym')
    return `${say('Sportschool', 'Gym')} · ${titleOf(gymStyles, PelaCoachCore.gymStyle(intake))}`;
  const pieces =
    equipment.length === 0
      ? say('zonder materiaal', 'no equipment')
      : equipment.length === 1
        ? say('1 materiaal', '1 piece of equipment')
        : say(`${equipment.length} materialen`, `${equipment.length} pieces of equipment`);
  return `${say('Thuis', 'At home')} · ${pieces}`;
}

/** The exercises by which progress will be measured: those that are, or that will be chosen. */
function benchmarkText(intake: Intake): string {
  // The coaching in this copy holds nothing but the new answers, so exercises are judged by what
  // was just filled in, while the rest of the logbook still counts. The cast covers the fields
  // that are left out.
  const logbook = { ...app.logbook(), coaching: { intake } } as Logbook;
  const fits = (exercise: Exercise | undefined) => !!exercise && isUsable(logbook, exercise);
  // Exercises of a period that is running go before an automatic choice, even if they no longer
  // fit; that is then said behind the names. Only without such a period are they picked here, from
  // exercises that pass `fits`.
  const period = TavoStrengthIndex.current(logbook);
  const anchors =
    period?.anchors ?? TavoStrengthIndex.autoAnchors(intake, PelaCoachCore, (one) => fits(one));
  if (!anchors)
    return say('Kies je straks zelf bij ‘Je schema’', 'You choose these under ‘Your plan’');
  const names = anchors.map(({ id }) => benchmarkName(id)).join(', ');
  // An id that the library doesn't know gives undefined, which `fits` refuses, so it counts as
  // unfit instead of vanishing from the check.
  const unfit = anchors.map(({ id }) => PelaLibrary.byId.get(id)).filter((one) => !fits(one));
  return unfit.length === 0 ? names : `${names} · ${whyUnfit(unfit, intake)}`;
}

function whyUnfit(unfit: readonly (Exercise | undefined)[], intake: Intake): string {
  const lacksEquipment = (one: Exercise) =>
    PelaCoachCore.availability(one, intake).missing.length > 0 || !apparatusOk(one, intake);
  // Equipment is named only if it explains every unfit exercise; one that is no longer in the
  // library doesn't get in the way of that. If one exercise lacks equipment and another is
  // unsuitable in pregnancy, the text below is about the pregnancy.
  if (unfit.every((one) => !one || lacksEquipment(one)))
    return say('past niet meer bij je materiaal', 'no longer fits your equipment');
  return intake.pregnant && unfit.some((one) => one && unsuitableInPregnancy(one))
    ? say('past nu niet bij je zwangerschap', 'does not suit your pregnancy for now')
    : say('past nu niet bij je situatie', 'does not suit your situation for now');
}

const row = (name: string, value: string, more: Markup | false, action: Markup | false): Markup =>
  html`<div class="list-row"><span class="list-text"><small>${name}</small><strong>${value}</strong>${more}</span>${action}</div>`;

/**
 * All these buttons show the same word, so the label for screen readers adds the name of the row.
 */
const change = (name: string, attributes: Markup): Markup =>
  html`<button type="button" class="button is-plain is-small" ${attributes} aria-label="${say('Aanpassen', 'Edit')}: ${name}">${say('Aanpassen', 'Edit')}</button>`;

/**
 * The key says which choice is meant and is the same as in `places`. Of the keys used in the list,
 * `goal` and `place` have no entry there, so `openChoice` answers false for them.
 */
const choice = (key: string, name: string, value: string): Markup =>
  row(name, value, false, change(name, html`data-review-adjust="${key}"`));

/** Those of a running plan are changed here; the first ones are chosen when the plan is kept. */
function benchmarks(intake: Intake): Markup {
  const logbook = app.logbook();
  const name = say('Meetoefeningen', 'Benchmark exercises');
  // Both are needed: a plan that is complete and a period that is current. Otherwise the row has
  // no button and says where the exercises can be changed.
  const runs = logbook.coaching?.complete && TavoStrengthIndex.current(logbook);
  return runs
    ? row(name, benchmarkText(intake), false, change(name, html`data-strength-benchmarks`))
    : row(
        name,
        benchmarkText(intake),
        html`<small>${say('Aanpassen kan bij ‘Je schema’', 'Change it under ‘Your plan’')}</small>`,
        false,
      );
}

function choices(talk: Talk): Markup {
  const { intake } = talk;
  // Strength counts here by its minutes, not by its entry in the sports. Without minutes the rows
  // for layout, experience, place, cycle and benchmarks all disappear.
  const strength = intake.minutes.length > 0;
  // Strength has rows of its own, so it would otherwise be told twice.
  const others = Object.entries(intake.sports ?? {}).filter(([id]) => id !== 'strength');
  const flexible = intake.weekPreferences?.mode === 'flexible';
  return html`<div class="list" data-review-choices>
    ${choice('goal', say('Doel', 'Goal'), goalText(talk))}
    ${
      strength &&
      html`${choice('layout', say('Krachttraining', 'Strength training'), splitText(intake))}
      ${choice('experience', say('Ervaring', 'Experience'), titleOf(experiences, intake.experience))}
      ${choice('place', say('Waar je traint', 'Where you train'), placeText(intake))}`
    }
    ${
      others.length > 0 &&
      choice(
        'sports',
        say('Andere sporten', 'Other activities'),
        others
          .map(
            ([id, sessions]) =>
              `${sessions.length} × ${sportName(id)} · ${PelaCoachCore.openTime(intake, id) ? say('vrije duur', 'no fixed duration') : lengths(sessions)}`,
          )
          .join(', '),
      )
    }
    ${
      strength &&
      html`${choice('cycle', say('Oefeningen wisselen', 'Exercises change'), say(`Elke ${intake.cycleWeeks} weken`, `Every ${intake.cycleWeeks} weeks`))}
      ${benchmarks(intake)}`
    }
    ${choice('week', say('Planning', 'Planning'), flexible ? say('Ik plan per week · alles ongepland', 'I plan each week · all sessions unplanned') : say('Vaste dagen · ruimte voor herstel', 'Regular days · room for recovery'))}
  </div>`;
}

/**
 * The duration is worked out from the exercises in the workout, not copied from the minutes that
 * were asked for, so the two can differ.
 */
const sessionList = (plans: Plans): Markup => html`
  <div class="list">${Object.values(plans).map(
    ({ title, items }) => html`
    <div class="list-row"><span class="list-text"><strong>${TavoI18n.t(title)}</strong><small>${items.length} ${items.length === 1 ? say('oefening', 'exercise') : say('oefeningen', 'exercises')} · ${say('circa', 'about')} ${PelaCoachCore.duration(items)} min</small></span></div>`,
  )}</div>`;

/**
 * The id is how the rest of the code finds the fold, in `isOpen`, `places` and the listeners in
 * `follow`, so a new name has to be changed there as well.
 */
const fold = (id: string, title: string, content: Markup): Markup => html`
  <details class="fold card" id="${id}"><summary>${title}</summary>${content}</details>`;

/** The answers without strength training, for a week in which none can be made. */
function withoutStrength(intake: Intake): Intake {
  // Gives a copy and leaves the intake itself alone, because the overview needs the real answers
  // next to it. The session lists of the other sports are still shared with the original, so don't
  // change them in place.
  const { strength: _, ...sports } = intake.sports ?? {};
  return { ...intake, minutes: [], sports };
}

/** The choices cost more to tell than the rest, so they wait until somebody opens them. */
function overview(talk: Talk, withChoices = false): Markup {
  const made = madeOf(talk.intake);
  // Making the plans can settle answers differently, such as walks in place of runs. The record
  // has the intake that the plans belong to; without a record the answers themselves are used.
  const settled = made.record?.intake ?? talk.intake;
  const isOpen = isReady(talk.intake);
  // While no strength workouts can be made there are no plans either, so strength is taken out of
  // the week too. Otherwise the card would count sessions for which nothing exists.
  const intake = isOpen ? settled : withoutStrength(settled);
  const plans = isOpen ? (made.record?.plans ?? {}) : {};
  const proposal = proposalOf(intake, plans);
  const isWeek = countOf(intake) > 0;
  // The warnings get the intake from the talk and not the one without strength, since they have to
  // explain what is wrong with it. The choices get the settled answers with strength still in
  // them, so its rows can be used to solve the problem.
  return html`
    ${isWeek && weekCard(intake, proposal)}
    ${whyNothing(talk.intake)}
    ${complaints(talk.intake, made)}
    ${isWeek && !PelaCoachCore.blocked(intake) && preview(plans, proposal)}
    ${fold('review-choices', say('Jouw keuzes bekijken', 'Review your choices'), html`${withChoices && choices({ ...talk, intake: settled })}`)}
    ${Object.keys(plans).length > 0 && fold('review-sessions', say('Bekijk je trainingen', 'View your sessions'), sessionList(plans))}`;
}

/** Its fields are drawn when they are first looked at. */
const settings = (): Markup => html`
  ${fold('review-settings', say('Trainingsindeling & ervaring aanpassen', 'Edit training layout & experience'), html`<div data-review-layout></div>`)}
  ${fold('review-week', say('Weekverdeling in detail', 'Weekly schedule in detail'), html`<div id="review-training-week"></div>`)}`;

/**
 * A fold that isn't in the form counts as closed.
 */
const isOpen = (form: Element, id: string): boolean =>
  form.querySelector<HTMLDetailsElement>(`#${id}`)?.open ?? false;

/**
 * Whether the choices are open is asked before the block is replaced, so an open list is drawn
 * again with its new values and a closed one stays empty.
 */
const showOverview = (form: Element, talk: Talk): void =>
  redraw(form.querySelector('[data-review]')!, overview(talk, isOpen(form, 'review-choices')));

function showWeek(form: Element, talk: Talk): void {
  const host = form.querySelector('#review-training-week');
  if (!host || !isOpen(form, 'review-week')) return;
  // The week is drawn again from the changed intake first. The event then bubbles up from the host
  // as if a field had changed, so the overview can follow; `follow` recognises this host and
  // doesn't draw the week a second time.
  const changed = () => {
    showWeek(form, talk);
    host.dispatchEvent(new Event('change', { bubbles: true }));
  };
  // The days stand above it already.
  mountWeek(host, talk.intake, madeOf(talk.intake), changed, true);
}

function showLayout(form: Element, { intake }: Talk): void {
  const host = form.querySelector<HTMLElement>('[data-review-layout]')!;
  // The fields are mounted once. Doing it again at each opening or change would replace the field
  // in which somebody is typing.
  if (isOpen(form, 'review-settings') && !host.firstElementChild)
    mountLayoutFields(host, intake, false);
}

/** Where a choice is changed on the overview itself. */
const places: Readonly<Record<string, readonly [fold: string, target: string]>> = {
  week: ['review-week', '#week-settings'],
  layout: ['review-settings', '#strength-layout-picker'],
  experience: ['review-settings', '[data-layout-experience]'],
  sports: ['review-settings', '[data-layout-sports]'],
  cycle: ['review-settings', '[data-layout-cycle]'],
};

/** Opens the place of a choice; false when it is asked in a question of its own. */
export function openChoice(form: HTMLFormElement, talk: Talk, key: string): boolean {
  const place = places[key];
  if (!place) return false;
  // The fold has to be open first, since `showLayout` and `showWeek` do nothing for a closed one.
  // They are called directly because the toggle event comes later, and the target must exist now
  // to be scrolled to.
  form.querySelector<HTMLDetailsElement>(`#${place[0]}`)!.open = true;
  showLayout(form, talk);
  showWeek(form, talk);
  const target = form.querySelector<HTMLElement>(place[1]);
  // The target may itself be a fold inside the opened one; closed, it would have no visible field
  // to focus.
  if (target instanceof HTMLDetailsElement) target.open = true;
  target?.scrollIntoView({ block: 'start' });
  // Focus goes to the first field that can be used, without scrolling, so the place stays at the
  // top where the line above put it. If the target isn't there the fold is still open, and the
  // answer stays true.
  target
    ?.querySelector<HTMLElement>('input:not(:disabled), select, button')
    ?.focus({ preventScroll: true });
  return true;
}

export const review: Question = {
  title: ['Dit past in jouw week.', 'This fits your week.'],
  label: ['Jouw start', 'Your start'],
  // The folds with fields stand next to `data-review` and not in it, so redrawing the overview
  // doesn't throw away an editor that is in use.
  draw: (talk) => html`
    <div class="stack" data-review>${overview(talk)}</div>
    ${settings()}
    <p class="small muted">${say('Je kunt alles later aanpassen.', 'You can change everything later.')}</p>`,
  follow(form, talk, changed) {
    // Without `changed` this is the first call after drawing, the one moment to add listeners.
    // Adding them after each change would pile them up.
    if (!changed) {
      const drawChoices = () => {
        const isDrawn = form.querySelector('[data-review-choices]');
        // Only an open fold without its list needs drawing. The capturing listener hears the other
        // fold in the overview too, and this test keeps that from causing a redraw.
        if (isOpen(form, 'review-choices') && !isDrawn) showOverview(form, talk);
      };
      // A fold's opening doesn't bubble.
      form.querySelector('[data-review]')!.addEventListener('toggle', drawChoices, true);
      form
        .querySelector('#review-settings')!
        .addEventListener('toggle', () => showLayout(form, talk));
      form.querySelector('#review-week')!.addEventListener('toggle', () => showWeek(form, talk));
    } else if (!changed.matches('button')) {
      showOverview(form, talk);
      // Fields elsewhere, such as the layout, can change the week, so it is drawn again. A change
      // from the week itself has already done that before it sent its event.
      if (!changed.matches('#review-training-week')) showWeek(form, talk);
    }
  },
  press(button, form, talk) {
    if (button.hasAttribute('data-medical-advice')) showAdvice(form, talk);
    if (button.hasAttribute('data-strength-benchmarks')) {
      // Closing a dialog doesn't bubble, so the document listens while capturing, and just for the
      // next close. By then the form may have left the page, and in that case nothing is drawn.
      const show = () => form.isConnected && showOverview(form, talk);
      document.addEventListener('close', show, { capture: true, once: true });
    }
    if (!button.hasAttribute('data-without-strength')) return;
    const { intake } = talk;
    const others = withoutStrength(intake).sports ?? {};
    // Something has to be left to do: a walk suits nearly everybody.
    intake.sports = Object.keys(others).length > 0 ? others : { walk: [30, 30] };
    // The two walks have no fixed duration, so the card says 2 sessions with "no fixed duration"
    // and not 60 minutes.
    if (!Object.keys(others).length) intake.openTime = ['walk'];
    // Runs after the sports and open times are in place and before the overview is drawn, so both
    // work with the new week.
    followSports(intake);
    // Remembered only for somebody with pain. Strength that was dropped for another reason, such
    // as too little time, leaves no mark.
    if (intake.pain.length > 0) intake.missesStrength = true;
    showOverview(form, talk);
  },
};
