import { day } from '../../../ground/days';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { lineByLine } from '../../../kit/soft-breaks';
import { say, TavoI18n } from '../../../language';
import { TrainingCore } from '../../../logbook';
import { app } from '../../../modules/app';
import { PelaLibrary } from '../../exercises';
import type { DayPlan } from '../../preparation-core/plan';
import { injuryChanges as changesOf } from '../../safety/notices';
import { benchmarkOverview } from '../../strength-index/overview';
import { opens } from '../../week/tasks-of-the-week';
import { TavoTrainingWeek } from '../../week/week-core';
import { weekOf } from '../../week/week-items';
import { TavoTrainingWeekUI } from '../../week/week-view';
import { PelaCoach } from '../coach';
import { type Coaching, PelaCoachCore, type PlanItem, type PlanLetter } from '../coach-core';
import { dayName, sessionTime, weekRoute } from '../week-picture';
import { endPose } from './exercise-picture';
import { sources } from './sources';

/** So many pictures fit beside each other on a small phone. */
const STRIP = 3;

/** The buttons that change the plan. */
const planTools = (): Markup => html`
  <div class="plan-tools">
    <button type="button" class="button is-small" data-coach-intake>${TavoIcons.icon('user')}${say('Profiel aanpassen', 'Edit profile')}</button>
    <button type="button" class="button is-small" data-strength-layout>${TavoIcons.icon('filter')}${say('Mijn trainingsindeling', 'My workout split')}</button>
    ${PelaCoach.libraryButton()}
  </div>`;

/** For whoever follows the fixed plan. */
export const invitation = (): Markup => html`
  <section class="card is-tint stack" translate="no">
    <div><h2>${say('Je bestaande schema blijft beschikbaar.', 'Your existing plan stays available.')}</h2>
    <p>${say('Doorloop het profiel om materiaal, sportkeuze en trainingstijden zelf in te stellen. Je eerdere trainingen blijven bewaard.', 'Go through your profile to choose your equipment, activities and training times. Your earlier workouts are kept.')}</p></div>
    <button type="button" class="button is-primary is-wide" data-coach-intake>${say('Persoonlijk schema maken', 'Make a personal plan')}</button>
    ${PelaCoach.libraryButton()}
  </section>`;

const doneTasks = (): Set<string> => new Set(weekOf(app.logbook()).done.map(({ id }) => id));

/** What the plan asks; the week itself stands below when its days are known. */
function summary({ intake, plans }: Coaching): Markup {
  const proposal = TavoTrainingWeekUI.result(intake, plans);
  const count = Object.values(intake.sports ?? {}).flat().length;
  return html`
    <section class="card is-deep week-made" translate="no">
      <p class="kicker">${say('Jouw schema', 'Your plan')}</p>
      <p class="figure">${count} ${count === 1 ? say('sessie', 'session') : say('sessies', 'sessions')} ${say('per week', 'a week')}</p>
      <p class="small">${intake.cycleWeeks} ${say('weken per oefenblok · elke sessie heeft een eigen tijdsbudget', 'weeks per exercise block · each session has its own time budget')}</p>
      ${planTools()}
      ${!proposal.blocked && !proposal.flexible && !intake.weekPreferences ? weekRoute(proposal, doneTasks()) : html`<div class="plan-end"></div>`}
    </section>`;
}

const exerciseName = (id: string): string => TavoI18n.t(TrainingCore.exercises.get(id)?.name ?? id);

function amount({ sets, reps }: { sets: number; reps: number }, id: string): string {
  const exercise = PelaLibrary.byId.get(id);
  const unit = exercise?.timed ? 'sec' : reps === 1 ? 'rep' : 'reps';
  return `${sets} × ${reps} ${unit}${exercise?.perSide ? say(' / kant', ' / side') : ''}`;
}

const exerciseRow = (item: PlanItem): Markup => html`
  <li>${endPose(item.id)}<span class="list-text"><strong>${exerciseName(item.id)}</strong>
    <small>${amount(item, item.id)} · ${TavoI18n.t(PelaLibrary.byId.get(item.id)?.target)}${item.locked && html` · ${say('vastgezet', 'pinned')}`}</small></span></li>`;

/** The exercises at a glance, and one by one when that is asked for. */
const exerciseList = (letter: PlanLetter, items: readonly PlanItem[]): Markup => html`
  <details class="fold plan-exercises" data-fold="exercises-${letter}">
    <summary><span class="plan-strip">${items.slice(0, STRIP).map(({ id }) => endPose(id))}</span><span class="plan-count">${items.length} ${items.length === 1 ? say('oefening', 'exercise') : say('oefeningen', 'exercises')}</span></summary>
    <ol>${items.map(exerciseRow)}</ol>
  </details>`;

function sessionNote(plan: DayPlan): string {
  const { minutes, estimated, rotation } = plan;
  return `${minutes} ${say('min beschikbaar', 'min available')} · ${say('circa', 'about')} ${estimated} min · ${say('blok', 'block')} ${rotation.start}–${rotation.end}`;
}

function sessionCard(letter: PlanLetter): Markup {
  const plan = TrainingCore.planFor(app.logbook(), letter, day());
  const { items = [], injuryChanges = [], injuryPaused } = plan;
  return html`
    <section class="card stack plan-letter" id="plan-${letter}" translate="no">
      <div><div class="card-head"><h2>${lineByLine(TavoI18n.t(plan.title))}</h2><button type="button" class="button is-plain is-small" data-coach-edit="${letter}" aria-label="${say('Bewerken', 'Edit')}: ${TavoI18n.t(plan.title)}">${say('Bewerken', 'Edit')}</button></div>
      <p class="small muted">${sessionNote(plan)}</p></div>
      ${items.length > 0 && exerciseList(letter, items)}
      ${items.length === 0 && html`<p class="notice is-warning">${injuryPaused || injuryChanges.length > 0 ? say('Door je blessure staat deze training nu stil. Een fysiotherapeut kan met je bekijken wat wel kan; rustig wandelen of fietsen lukt vaak.', 'This workout is on hold because of your injury. A physiotherapist can help you find out what you can do; easy walking or cycling is often fine.') : say('In deze training past nu geen oefening. Pas je tijd, materiaal of spiergroepen aan.', 'No exercise fits this workout right now. Try changing your time, equipment or muscle groups.')}</p>`}
      ${items.length > 0 && changesOf(plan)}
      ${items.length > 0 && opens({ id: letter }) === 'start' && html`<button type="button" class="button is-wide" data-go-plan="${letter}">${say('Training openen', 'Open workout')}</button>`}
    </section>`;
}

/** The sessions of other sports, each to be opened. */
function activities({ intake, plans }: Coaching): Markup {
  const sessions = PelaCoachCore.blocked(intake)
    ? TavoTrainingWeek.tasks(intake, plans).map((task) => ({ ...task, weekday: null }))
    : TavoTrainingWeekUI.result(intake, plans).sessions;
  const others = sessions.filter(({ sport }) => sport !== 'strength');
  return html`
    <section class="card" translate="no"><h2>${say('Andere activiteiten', 'Other activities')}</h2>
      ${
        others.length === 0
          ? html`<p class="muted">${say('Je hebt alleen krachttraining gekozen.', 'You chose strength training only.')}</p>`
          : html`<div class="list">${others.map((one) => {
              const siblings = intake.sports?.[one.sport]?.length ?? 1;
              const number = Number(one.id.split('_')[2]) + 1;
              const text = html`${TavoIcons.tile(TavoIcons.sport(one.sport), 'cardio')}<span class="list-text"><strong>${TavoI18n.t(one.name)}</strong><small>${siblings > 1 && `${say('Sessie', 'Session')} ${number} · `}${sessionTime(one)}${one.weekday !== null && ` · ${dayName(one.weekday)}`}</small></span>`;
              return opens({ id: one.id }) === 'start'
                ? html`<button type="button" class="list-row" data-todo="${one.id}">${text}<span>${say('Openen', 'Open')}</span>${TavoIcons.icon('arrow-right', { size: 18 })}</button>`
                : html`<div class="list-row">${text}</div>`;
            })}</div>`
      }
    </section>`;
}

const explanation = (hasStrength: boolean): Markup => html`
  <details class="fold card" id="plan-why" translate="no">
    <summary>${say('Waarom dit schema?', 'Why this plan?')}</summary>
    <div class="stack">
      <p>${say('Je schema begint bij wat jij graag doet en de tijd die je daarvoor vrij wilt maken. Of dat nu wandelen, hardlopen, fietsen, zwemmen of krachttraining is: jouw voorkeur is de basis.', 'Your plan starts with what you enjoy and the time you want to make for it. Walking, running, cycling, swimming or strength training: your preference comes first.')}</p>
      <p>${say('De geplande minuten zijn een richtlijn. Begin rustig, neem tijd voor je warming-up en houd ruimte om te herstellen. Wat je doet, hoe vaak en hoe lang verander je altijd via je profiel.', 'The planned minutes are a guideline. Start gently, take time to warm up and leave room to recover. You can always change what you do, how often and for how long in your profile.')}</p>
      ${hasStrength && html`<p>${say('Krachtoefeningen verdelen we over verschillende spiergroepen. Je tijd, materiaal, ervaring en herstel bepalen welke oefeningen en hoeveel sets er in een training passen.', 'We spread strength exercises over different muscle groups. Your time, equipment, experience and recovery decide which exercises fit into a workout, and how many sets.')}</p>`}
      <p>${say('Komt iets er een keer niet van? Sla het over. Je vaste schema blijft zoals het is, en alles wat je hebt bijgehouden blijft bewaard.', 'Can’t make a session? Skip it. Your regular plan stays as it is, and everything you logged is kept.')}</p>
      <details class="fold" id="plan-sources"><summary>${say('Onderbouwing van de app', 'What the app is based on')}</summary>${sources()}</details>
    </div>
  </details>`;

/** The personal plan: the week as a way, then what each day does. */
export function personalPlan(coaching: Coaching): Markup {
  const { intake, plans } = coaching;
  const reason = PelaCoachCore.blocked(intake);
  const letters = TrainingCore.sessionKeys(app.logbook());
  return html`
    ${summary(coaching)}
    ${reason && html`<p class="notice is-warning">${reason}</p>`}
    <div class="stack columns">
      <div class="stack">
        ${!reason && intake.weekPreferences && html`<section class="card stack" translate="no">${TavoTrainingWeekUI.view(intake, plans, doneTasks())}</section>`}
        ${letters.length > 0 && benchmarkOverview(app.logbook())}
      </div>
      <div class="stack">
        ${letters.map(sessionCard)}
        ${activities(coaching)}
        ${explanation(letters.length > 0)}
      </div>
    </div>`;
}
