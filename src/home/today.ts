/*
 * Makes two cards for today: the ways in, and the list of what is planned. The list joins two
 * sources, occurrences from the agenda and trainings from the plan, and turns both into a `Row` so
 * that `row` can draw them alike. `plannedToday` and `trainingsToday` are asked again at each
 * drawing, and the same two tell whether the training button is marked as asked for.
 */
import { PelaAgendaCore } from '../agenda/calendar/agenda-core';
import type { AgendaOccurrence } from '../agenda/calendar/agenda-core/occurrences';
import {
  dishPicture,
  iconOf,
  recipeOf,
  subtitleOf,
  titleOf,
  toneOf,
  warningOf,
} from '../agenda/calendar/items';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { day } from '../ground/days';
import { afterFrame } from '../kit/dom';
import { type IconName, TavoIcons, type Tone } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { say, TavoI18n } from '../language';
import { TavoLifeCore } from '../life/life-core';
import { TrainingCore } from '../logbook';
import type { PlanLetter } from '../logbook/types';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { RecipeBook } from '../recipes/library/book';
import { endPose } from '../training/plan/page/exercise-picture';
import { opens, trainingsToday } from '../training/week/tasks-of-the-week';
import { TavoTrainingCards } from '../training/week/training-cards';
import type { WeekItem } from '../training/week/week-items';

/** Everything that is planned today and not left out; nothing when the agenda is damaged. */
function plannedToday(): AgendaOccurrence[] {
  try {
    // Meals pass before `skipped` is looked at, so that mark drops the other kinds alone.
    return PelaAgendaCore.occurrences(app.logbook(), day(), 1).filter(
      (item) => item.kind === 'meal' || !item.skipped,
    );
  } catch {
    // With an empty list the cards can still be drawn, with whatever `trainingsToday` gives.
    return [];
  }
}

/**
 * A meal never counts as done: its row gets no check mark, and in `nextOf` the clock alone passes
 * it by.
 */
const isDone = (item: AgendaOccurrence): boolean => item.kind === 'sport' && item.done;

/** A training that waits today, by the agenda or by the plan. */
const trainingWaits = (): boolean =>
  trainingsToday().some(({ done }) => !done) ||
  plannedToday().some((item) => item.kind === 'sport' && !item.done);

// ---- The ways in.

interface Way {
  icon: IconName;
  tone: Tone;
  label: string;
  press: Markup;
  /** What today still asks for. */
  asked?: boolean;
}

/** One way in for each module that is on; never a single one. */
export function quickActions(): Markup | false {
  const shows = (module: string, view: string) => TavoModules.active(module) && app.shows(view);
  // The order here is the order of the buttons. A module that is off spreads an empty list and
  // leaves no gap.
  const ways: Way[] = [
    ...(TavoModules.active('diary')
      ? [
          {
            icon: 'fork' as const,
            tone: 'food' as const,
            press: html`data-diary-add`,
            label: say('Eten loggen', 'Log food'),
          },
          {
            icon: 'drop' as const,
            tone: 'water' as const,
            press: html`data-dashboard-water`,
            label: say('Water toevoegen', 'Add water'),
          },
        ]
      : []),
    ...(TavoModules.active('training')
      ? [
          {
            icon: 'dumbbell' as const,
            tone: 'strength' as const,
            label: say('Training starten', 'Start training'),
            press: html`data-view="tasks"`,
            asked: !app.training() && trainingWaits(),
          },
        ]
      : []),
    ...(shows('recipes', 'snacks')
      ? [
          {
            icon: 'apple' as const,
            tone: 'brand' as const,
            label: say('Gezonde snack zoeken', 'Find a healthy snack'),
            press: html`data-home-snacks`,
          },
        ]
      : []),
  ];
  if (ways.length === 0) return false;
  // One way is left when there is just the training or just the snacks, as the diary brings two.
  if (ways.length === 1) ways.push(secondWay(shows));
  return html`
    <nav class="home-actions" data-count="${ways.length}" aria-label="${say('Snelle acties', 'Quick actions')}">${ways.map(
      ({ icon, tone, label, press, asked }) =>
        html`<button type="button" class="${asked && 'is-asked'}" ${press}>${TavoIcons.tile(icon, tone)}<span>${label}</span></button>`,
    )}</nav>`;
}

/**
 * Goes down the choices until one applies. The last has no condition, so the caller gets a second
 * way in each case. `shows` asks for both an active module and a view that can be shown.
 */
function secondWay(shows: (module: string, view: string) => boolean): Way {
  if (shows('progress', 'progress'))
    return {
      icon: 'chart',
      tone: 'water',
      press: html`data-view="progress"`,
      label: say('Voortgang bekijken', 'See progress'),
    };
  if (shows('agenda', 'agenda'))
    return {
      icon: 'calendar',
      tone: 'brand',
      press: html`data-view="agenda"`,
      label: say('Agenda bekijken', 'Open calendar'),
    };
  if (app.shows('rewards') && TavoModules.allowed(app.logbook(), 'rewards'))
    return {
      icon: 'trophy',
      tone: 'gold',
      press: html`data-view="rewards"`,
      label: say('Beloningen bekijken', 'See rewards'),
    };
  // Without consent there is nothing more to choose.
  if (TavoPrivacy.restricted())
    return {
      icon: 'shield',
      tone: 'calm',
      label: say('Toestemming bekijken', 'Review consent'),
      press: html`data-view="data" data-focus-target="settings-privacy"`,
    };
  return {
    icon: 'gear',
    tone: 'calm',
    press: html`data-my-modules`,
    label: say('Meer modules', 'More features'),
  };
}

// ---- What is planned.

/** The first exercise of a strength session. */
function firstExercise(task: string): Markup | undefined {
  // The test has to come before the cast to a plan letter: a task such as `AB` or a lowercase `a`
  // ends here without a picture.
  if (!/^[A-F]$/.test(task)) return undefined;
  // A plan without exercises leaves `first` undefined, and the callers then fall back on a tile.
  const [first] = TrainingCore.planFor(app.logbook(), task as PlanLetter).exercises;
  return first && endPose(first.id);
}

/** The dish, or the first exercise; else the icon of what it is. */
function look(item: AgendaOccurrence): Markup {
  if (item.kind === 'meal') return dishPicture(recipeOf(item), iconOf(item));
  return firstExercise(item.task) ?? TavoIcons.tile(iconOf(item), toneOf(item));
}

/** "Krachttraining · 18:30", "Linzensoep · 18:00". */
function details(item: AgendaOccurrence): string {
  // The first part of the subtitle is enough: of `Krachttraining · 45 min` that is
  // `Krachttraining`.
  const [first] = subtitleOf(item).split(' · ');
  const label =
    item.kind === 'meal' ? TavoI18n.t(recipeOf(item)?.name ?? say('Maaltijd', 'Meal')) : first;
  // For a sport, a label that ends in a number of minutes or starts with Vrije or Open is left
  // out: `45 min` at 18:30 becomes just `18:30`. Meals are exempt, so a dish whose name starts
  // with Open keeps it.
  const isLabel = item.kind === 'meal' || !/\d+ min$|^Vrije|^Open/.test(label ?? '');
  return [isLabel && label, item.time].filter(Boolean).join(' · ');
}

/** One line of the day; the next one of it is lit. */
interface Row {
  press: Markup;
  picture: Markup;
  text: Markup;
  done: boolean;
}

const row = ({ press, picture, text, done }: Row, next: boolean): Markup => html`
  <li><button type="button" class="planned-row ${done && 'is-done'} ${next && 'is-next'}" ${press}>
    ${picture}
    <span class="list-text">${text}</span>
    ${
      done
        ? html`<span class="planned-check" role="img" aria-label="${say('Afgerond', 'Done')}">${TavoIcons.icon('check', { size: 14, stroke: 2.6 })}</span>`
        : TavoIcons.icon('chevron-right', { size: 18 })
    }
  </button></li>`;

const ofAgenda = (item: AgendaOccurrence): Row => ({
  press: html`data-view="agenda"`,
  picture: look(item),
  text: html`<strong>${titleOf(item)}</strong><small>${details(item)}</small>${warningOf(item)}`,
  done: isDone(item),
});

/** A training that the plan has for today at no set time: pressing it begins. */
const ofPlan = (item: WeekItem): Row => ({
  press:
    item.done || opens(item) === 'nothing' ? html`data-view="tasks"` : html`data-todo="${item.id}"`,
  picture: firstExercise(item.id) ?? TavoTrainingCards.tile(item),
  text: html`<strong>${TavoI18n.t(item.name)}</strong><small>${TavoTrainingCards.summary({ ...item, weekday: null })}</small>`,
  done: item.done,
});

/** What of today comes first from now on. */
function nextOf(
  items: readonly AgendaOccurrence[],
  now = new Date(),
): AgendaOccurrence | undefined {
  // Padding makes the strings compare like times: `09:05` comes before `18:30`, while `9:05` would
  // come after it.
  const time = `${String(now.getHours()).padStart(2, '0')}:${String(now.getMinutes()).padStart(2, '0')}`;
  // Takes the first match in the order of the list. A meal must not have passed yet, but an undone
  // sport counts at any hour: at 19:00 a training of 07:30 can be next, a meal of 18:00 cannot.
  return items.find((item) => !isDone(item) && (item.time >= time || item.kind === 'sport'));
}

/** A pause leaves nothing to plan for who keeps no recipes here: then there is nowhere to go. */
const canPlan = (): boolean => TavoModules.active('recipes') || !TavoLifeCore.paused(app.logbook());

export function plannedCard(): Markup | false {
  if (!TavoModules.active('agenda')) return false;
  const items = plannedToday();
  // A meal takes its name from its recipe, so the card is drawn at once and again after loading.
  // With recipes at hand this test fails and the loading does not repeat; a failed load leaves the
  // card as it stands.
  if (items.some(({ kind }) => kind === 'meal') && RecipeBook.recipes().length === 0)
    afterFrame(() => RecipeBook.load().then(app.redraw, () => {}));
  const inAgenda = new Set(items.map((item) => item.kind === 'sport' && item.task));
  // A training in both sources is shown once, as the agenda has it: with task `A` at 18:30 there,
  // `A` of the plan drops out. A meal puts false in the set, which equals no id.
  const trainings = trainingsToday().filter(({ id }) => !inAgenda.has(id));
  const open = trainings.find(({ done }) => !done);
  // An open training of the plan goes before anything in the agenda. The rows compare by identity,
  // so `next` must be an object out of these same two lists; a copy would light no row.
  const next = open ?? nextOf(items);
  return html`
    <section class="card home-planned">
      <div class="card-head"><h2>${say('Vandaag gepland', 'Planned today')}</h2>
        <button type="button" class="button is-small is-plain" data-view="agenda">${say('Bekijk alles', 'See all')}${TavoIcons.icon('arrow-right', { size: 16 })}</button></div>
      ${
        items.length + trainings.length > 0
          ? html`<ul>${trainings.map((item) => row(ofPlan(item), item === next))}${items.map((item) => row(ofAgenda(item), item === next))}</ul>`
          : html`<div class="home-free">${TavoIcons.tile('sun', 'gold')}<p>${say('Niets gepland vandaag. Rust is ook vooruitgang.', 'Nothing planned today. Rest is progress too.')}</p>
            ${canPlan() && html`<button type="button" class="button is-small" data-view="agenda">${say('Plan iets in', 'Plan something')}</button>`}</div>`
      }
    </section>`;
}
