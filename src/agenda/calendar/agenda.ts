/*
 * Draws the agenda screen around one selected day and handles the presses that browse days, open a
 * recipe or session, skip a training or switch reminders. agendaScreen.draw calls content, which
 * asks PelaAgendaCore for the occurrences of the week; the strip, overview, cards and tiles turn
 * these into markup. The data-agenda attributes on the buttons are keys of agendaPresses here or
 * of planningPresses in planning.ts. The selected day is the only state kept in this module; the
 * rest is read again at each draw, so a change shows after a redraw.
 */
import './agenda.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { nativeShell } from '../../device/native';
import { addDays, type DayString, day, monday } from '../../ground/days';
import { ask } from '../../kit/controls/confirm';
import { formatDay } from '../../kit/dates';
import { type IconName, TavoIcons, type Tone } from '../../kit/icons';
import { html, type Markup, raw } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { breakable } from '../../kit/soft-breaks';
import { say, TavoI18n } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import { accountId, app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import { RecipeBook } from '../../recipes/library/book';
import { openTask } from '../../training/week/tasks-of-the-week';
import { choicesOf } from '../../training/week/week-items';
import { openRecipe } from '../open-recipe';
import {
  type AgendaOccurrence,
  type MealMoment,
  type MealSlot,
  PelaAgendaCore,
  type SportMoment,
} from './agenda-core';
import { dishPicture, iconOf, recipeOf, subtitleOf, titleOf, toneOf, warningOf } from './items';
import { agendaNow, changeAgenda } from './store';

/** Nothing for today, whichever day that has become: an installed application stays open for days. */
let chosen: DayString | undefined;
export const selectedDay = (): DayString => chosen ?? day();
export function selectDay(next: DayString): void {
  // Choosing today is stored as no choice at all. If 2026-03-01 were stored while it is today, the
  // screen would still stand on it after midnight; as undefined it moves on to 2026-03-02.
  chosen = next === day() ? undefined : next;
  app.redraw();
}

// ---- What it looks like.

const weekShown = (): DayString[] =>
  Array.from({ length: 7 }, (_, index) => addDays(monday(selectedDay()), index));

/**
 * The arrows shift by whole weeks, so the weekday stays selected: from Wednesday 2026-03-04 a step
 * of 7 gives Wednesday 2026-03-11.
 */
const head = (): Markup => html`
  <header class="agenda-head">
    <h2>${formatDay(selectedDay(), { month: 'long', year: 'numeric' })}</h2>
    ${selectedDay() !== day() && html`<button type="button" class="button is-small is-plain" data-agenda-today>${say('Vandaag', 'Today')}</button>`}
    <button type="button" class="icon-button" data-agenda-shift="-7" aria-label="${say('Vorige week', 'Previous week')}">${TavoIcons.icon('chevron-left')}</button>
    <button type="button" class="icon-button" data-agenda-shift="7" aria-label="${say('Volgende week', 'Next week')}">${TavoIcons.icon('chevron-right')}</button>
  </header>`;

/**
 * Only trainings carry done and skipped, so the kind has to be tested first; a meal is never
 * either.
 */
const isSkipped = (item: AgendaOccurrence): boolean => item.kind === 'sport' && item.skipped;
const isDone = (item: AgendaOccurrence): boolean => item.kind === 'sport' && item.done;

/** One dot for each kind of thing on a day. */
const dots = (items: readonly AgendaOccurrence[]): Markup[] =>
  [...new Set(items.filter((item) => !isSkipped(item)).map(toneOf))].map(
    (tone) => html`<i class="tone-${tone}"></i>`,
  );

/**
 * Seven buttons from Monday to Sunday. The dots are only colour, so the label names the full date
 * and the titles of that day for a screen reader. Skipped trainings get no dot but are still in
 * that label.
 */
const strip = (week: readonly AgendaOccurrence[]): Markup => html`
  <div class="agenda-strip">${weekShown().map((date) => {
    const items = week.filter((item) => item.date === date);
    const spoken = formatDay(date, { weekday: 'long', day: 'numeric', month: 'long' });
    return html`
      <button type="button" data-agenda-date="${date}" aria-pressed="${String(date === selectedDay())}" ${date === day() && html`aria-current="date"`}
        aria-label="${spoken}${items.length > 0 && `, ${items.map(titleOf).join(', ')}`}">
        <small>${formatDay(date, { weekday: 'short' })}</small><strong>${Number(date.slice(8))}</strong><span>${dots(items)}</span>
      </button>`;
  })}</div>`;

/**
 * The characters from position 8 are the day of the month, and Number drops the leading zero:
 * 2026-03-04 shows 4.
 */
const dateTile = (date: DayString): Markup =>
  html`<span class="agenda-date"><small>${formatDay(date, { weekday: 'short' })}</small>${Number(date.slice(8))}</span>`;

/**
 * Starts hidden and is opened by the button whose aria-controls holds this id; unfold finds it
 * that way, so the two must stay equal. Days without items are listed too, as free, and can be
 * pressed like the others.
 */
const overview = (week: readonly AgendaOccurrence[]): Markup => html`
  <div class="card list" id="agenda-overview" hidden>${weekShown().map((date) => {
    const items = week.filter((item) => item.date === date);
    return html`
      <button type="button" class="list-row agenda-row" data-agenda-goto="${date}" ${date === day() && html`aria-current="date"`} ${date === selectedDay() && html`aria-pressed="true"`}>
        ${dateTile(date)}
        <span class="list-text">${
          items.length > 0
            ? items.map(
                (item) =>
                  html`<span class="agenda-line ${isSkipped(item) && 'is-skipped'}"><i class="tone-${toneOf(item)}"></i><b>${item.time}</b> ${titleOf(item)}</span>${warningOf(item)}`,
              )
            : html`<span class="muted">${say('Vrij', 'Free')}</span>`
        }</span>
      </button>`;
  })}</div>`;

/**
 * A meal shows its dish when the recipe and a picture are known, and otherwise the icon of its
 * meal moment. A training always has an icon.
 */
const lookOf = (item: AgendaOccurrence): Markup =>
  item.kind === 'meal'
    ? dishPicture(recipeOf(item), iconOf(item))
    : TavoIcons.tile(iconOf(item), toneOf(item));

/**
 * One button as data: the name of the data attribute that picks the handler, the value that
 * handler receives, and the text to show.
 */
interface Choice {
  attribute: string;
  value: string;
  label: string;
}

/**
 * The attributes for a button that opens a menu. Each menu starts closed, hence the fixed false;
 * unfold changes it later.
 */
const menuOf = (menu: string): Markup =>
  html`data-agenda-menu="${menu}" aria-expanded="false" aria-controls="${menu}"`;

/** An item with what can be done with it; a press on the row does the main thing, or shows all. */
function row(item: AgendaOccurrence, main: Choice | undefined, choices: readonly Choice[]): Markup {
  // Built from the key of the item, as several cards stand on one page and each menu needs an id
  // of its own. The title gets the same id with "-of" behind it, so that the button for more
  // actions can be described by it.
  const menu = `agenda-menu-${item.key}`;
  const content = html`
    ${lookOf(item)}
    <span class="list-text"><small>${item.time}</small><strong id="${menu}-of">${breakable(titleOf(item))}</strong><small>${subtitleOf(item)}</small>${warningOf(item)}</span>
    ${isDone(item) && html`<span class="agenda-done" role="img" aria-label="${say('Afgerond', 'Completed')}">${TavoIcons.icon('check')}</span>`}`;
  // The attribute name is written raw, so it has to be a fixed name from this code. The value
  // passes through html as an ordinary value.
  const press = ({ attribute, value }: Choice) => html`${raw(attribute)}="${value}"`;
  // Three cases: with a main choice the row performs it; without one, but with choices, the row
  // opens the same menu as the dots button; with neither it becomes a plain div that cannot be
  // pressed.
  const pressed = main ? press(main) : choices.length > 0 && menuOf(menu);
  return html`
    <article class="card agenda-item ${isSkipped(item) && 'is-skipped'}">
      <div class="row">
        ${pressed ? html`<button type="button" class="agenda-main" ${pressed}>${content}</button>` : html`<div class="agenda-main">${content}</div>`}
        ${choices.length > 0 && html`<button type="button" class="icon-button" ${menuOf(menu)} aria-label="${say('Meer acties', 'More actions')}" aria-describedby="${menu}-of"><span aria-hidden="true">⋮</span></button>`}
      </div>
      ${choices.length > 0 && html`<div class="row is-wrap agenda-actions" id="${menu}" hidden>${choices.map((choice) => html`<button type="button" class="button is-small" ${press(choice)}>${choice.label}</button>`)}</div>`}
    </article>`;
}

function mealCard(meal: MealMoment): Markup {
  // The recipe is called gone only once there are recipes to look in. Then removing is all that is
  // left, since editing and viewing both need the recipe. While the list is still empty, the
  // normal card is shown.
  if (!recipeOf(meal) && RecipeBook.recipes().length > 0)
    return row(meal, undefined, [
      { attribute: 'data-agenda-delete', value: meal.id, label: say('Verwijderen', 'Remove') },
    ]);
  // The value is the id of the planned meal and not of the recipe: the same dish may be planned
  // more than once, with other numbers of eaters.
  const open = { attribute: 'data-agenda-recipe', value: meal.id };
  return row(meal, { ...open, label: '' }, [
    { ...open, label: say('Bekijk recept →', 'View recipe →') },
    { attribute: 'data-agenda-edit', value: meal.id, label: say('Wijzigen', 'Edit') },
  ]);
}

/** The weekly routine is part of the plan. */
const hasWeek = (): boolean => PelaAgendaCore.followsPlan(app.logbook().coaching?.intake);

function sportCard(item: SportMoment): Markup {
  // Both days are brought back to their Monday, so weeks are compared and not days. As
  // year-month-day text they sort by date.
  const [week, now] = [monday(item.date), monday(day())];
  // Ahead means that the training can still be moved: in this week or a later one, not done, not
  // skipped and not from the sample history. With today on Wednesday 2026-03-04, a training
  // planned for Monday 2026-03-02 still counts, and so does one on 2026-03-10.
  const ahead = week >= now && !item.historical && !item.done && !item.skipped;
  // Opening and skipping are for the current week only. In the example above the training of
  // 2026-03-02 can be started, while that of 2026-03-10 can only be moved.
  const startable = ahead && week === now;
  const start = { attribute: 'data-agenda-start', value: item.task, label: '' };
  // The order of this list is the order of the buttons. A training that is no longer ahead offers
  // at most the weekly routine, and a historical one offers nothing, which leaves its row without
  // a menu.
  return row(item, startable ? start : undefined, [
    ...(startable ? [{ ...start, label: say('Open sessie →', 'Open session →') }] : []),
    ...(ahead
      ? [
          {
            attribute: 'data-agenda-move',
            value: item.task,
            label: say('Andere dag', 'Another day'),
          },
        ]
      : []),
    ...(startable
      ? [
          {
            attribute: 'data-agenda-skip',
            value: item.task,
            label: say('Deze week overslaan', 'Skip this week'),
          },
        ]
      : []),
    ...(!ahead && !item.historical && hasWeek()
      ? [
          {
            attribute: 'data-agenda-week',
            value: '',
            label: say('Weekritme aanpassen', 'Change weekly routine'),
          },
        ]
      : []),
  ]);
}

const tile = (icon: IconName, tone: Tone, attribute: Markup, label: string): Markup => html`
  <button type="button" class="card agenda-add" ${attribute}>${TavoIcons.tile(icon, tone)}<span>+ ${label}</span></button>`;

/** Whoever left out the recipes or the training reads nothing about them. */
function whatIsPlanned(texts: Record<'both' | 'meals' | 'trainings', string>): string {
  if (!TavoModules.active('recipes')) return texts.trainings;
  // Recipes are known to be active here, so only the training still decides between both and
  // meals.
  return TavoModules.active('training') ? texts.both : texts.meals;
}

const invitation = (): string =>
  whatIsPlanned({
    both: say('Een maaltijd of training.', 'A meal or a workout.'),
    meals: say('Een maaltijd.', 'A meal.'),
    trainings: say('Een training.', 'A workout.'),
  });

/**
 * Meals may be added to whichever day is selected, but a training only from today on and only when
 * there is a task to plan. The tile for the routine appears when the intake follows a plan.
 */
const tiles = (): Markup => html`
  <div class="agenda-tiles">
    ${
      TavoModules.active('recipes') &&
      (Object.keys(PelaAgendaCore.mealSlots) as MealSlot[]).map((slot) => {
        const { icon, name } = PelaAgendaCore.mealSlots[slot];
        return tile(icon, 'food', html`data-agenda-pick-meal="${slot}"`, TavoI18n.t(name));
      })
    }
    ${TavoModules.active('training') && selectedDay() >= day() && PelaAgendaCore.plannable(app.logbook()).length > 0 && tile('dumbbell', 'strength', html`data-agenda-plan-day="${selectedDay()}"`, say('Sportmoment', 'Workout'))}
    ${TavoModules.active('training') && hasWeek() && tile('calendar', 'calm', html`data-agenda-week`, say('Weekritme', 'Weekly routine'))}
  </div>`;

/**
 * A row leads to the day of its item and does not open the item itself. With nothing ahead the
 * whole section is left out.
 */
const coming = (items: readonly AgendaOccurrence[]): Markup | false =>
  items.length > 0 &&
  html`
  <section class="stack">
    <div class="card-head"><h2>${say('Binnenkort', 'Coming up')}</h2>
      <button type="button" class="button is-small is-plain" data-agenda-shift="7">${say('Volgende week', 'Next week')}${TavoIcons.icon('arrow-right')}</button></div>
    <div class="card list">${items.map(
      (item) => html`
      <button type="button" class="list-row agenda-row" data-agenda-goto="${item.date}">
        ${dateTile(item.date)}
        <span class="list-text"><strong>${breakable(titleOf(item))}</strong><small>${subtitleOf(item)}</small>${warningOf(item)}</span>
        ${item.kind === 'meal' ? lookOf(item) : TavoIcons.tile(iconOf(item), toneOf(item), { className: 'is-small', size: 18 })}
      </button>`,
    )}</div>
  </section>`;

function reminders(): Markup {
  // Without a native shell the page runs in a browser, and the switch makes way for an
  // explanation. Its methods are called optionally, because a shell need not offer each of them.
  const shell = nativeShell();
  const { reminders: on } = agendaNow();
  const status = shell?.reminderStatusHTML?.();
  // The status arrives as finished HTML and is therefore put in raw. The button carries the state
  // to go to, not the present one: "off" while reminders are on.
  return html`
    ${status && raw(status)}
    <details class="card fold" data-fold="agenda-reminders">
      <summary>${say('Herinneringen & gebruik', 'Reminders & tips')}</summary>
      <div class="stack">
        <p>${say(
          'De agenda is vrijblijvend. Je kunt ook je eigen agenda gebruiken en Tavomi. openen wanneer je gaat sporten.',
          'The calendar is optional. You can also use your own calendar and open Tavomi when you work out.',
        )}</p>
        ${
          !shell
            ? html`<p class="muted">${say(
                'Meldingen bij een gesloten app werken via de geïnstalleerde Android-app. Je planning kun je hier ook bewerken.',
                'With the installed Android app you also get notifications while it is closed. You can edit your schedule here too.',
              )}</p>`
            : TavoModules.active('training') &&
              html`<button type="button" class="button" data-agenda-reminders="${on ? 'off' : 'on'}">${on ? say('Herinneringen uitzetten', 'Turn reminders off') : say('Herinner mij 30 minuten vooraf', 'Remind me 30 minutes beforehand')}</button>
              ${
                on &&
                html`<p class="muted">${say(
                  'Meldingen staan aan op dit account. Android moet meldingen toestaan. Zonder exacte timing kan Android een melding uitstellen.',
                  'Notifications are on for this account. Android has to allow them too, and may delay them unless exact timing is on.',
                )}</p>
                <button type="button" class="button is-plain" data-agenda-timing>${say('Timing van meldingen instellen', 'Set notification timing')}</button>`
              }`
        }
      </div>
    </details>`;
}

const nothingOn = (): Markup => html`
  <section class="card empty">
    ${TavoIcons.tile('calendar', 'calm', { className: 'is-large', size: 28 })}
    <h2>${say('Je agenda is leeg', 'Your calendar is empty')}</h2>
    <p>${say('Zet Recepten of Trainen aan om hier maaltijden of trainingen te plannen.', 'Enable Recipes or Training to plan meals or workouts here.')}</p>
    <button type="button" class="button is-primary" data-my-modules>${say('Mijn Tavomi', 'My Tavomi')}</button>
  </section>`;

const onPause = (): Markup => html`
  <section class="card empty">
    ${TavoIcons.tile('leaf', 'calm', { className: 'is-large', size: 28 })}
    <h2>${say('Je trainingen staan op pauze', 'Your training is paused')}</h2>
    <p>${say('Je schema blijft bewaard. Zolang je pauze duurt, staat hier niets.', 'Your plan stays saved. Nothing is planned here during your pause.')}</p>
    <button type="button" class="button is-primary" data-life="pause">${say('Pauze bekijken', 'Review pause')}</button>
  </section>`;

function content(): Markup {
  // A pause is looked at only when both modules are inactive; it decides between the card about
  // the pause and the one that suggests switching something on.
  if (!TavoModules.active('recipes') && !TavoModules.active('training'))
    return TavoLifeCore.paused(app.logbook()) ? onPause() : nothingOn();
  // The whole week is fetched once, from its Monday, and serves the strip, the overview and the
  // selected day.
  const week = PelaAgendaCore.occurrences(app.logbook(), monday(selectedDay()));
  const items = week.filter(({ date }) => date === selectedDay());
  // Starts on the day after the selected one, so nothing of that day is repeated. Skipped
  // trainings are taken out before the cut to three; the other way round they would use up places
  // and the list could come out short.
  const next = PelaAgendaCore.occurrences(app.logbook(), addDays(selectedDay(), 1), 21)
    .filter((item) => !isSkipped(item))
    .slice(0, 3);
  const today = selectedDay() === day();
  return html`
    <section class="agenda-week">${head()}${strip(week)}</section>
    <div class="stack columns">
    <div class="stack">
    <div class="card-head">
      <h2>${today ? say('Vandaag', 'Today') : formatDay(selectedDay(), { weekday: 'long', day: 'numeric', month: 'long' })}</h2>
      <button type="button" class="button is-small is-plain" data-agenda-overview aria-expanded="false" aria-controls="agenda-overview">${say('Weekoverzicht', 'Week overview')}</button>
    </div>
    ${overview(week)}
    <div class="stack is-tight agenda-day">${
      items.length > 0
        ? items.map((item) => (item.kind === 'meal' ? mealCard(item) : sportCard(item)))
        : html`<div class="card is-flat agenda-free">${TavoIcons.tile('sun', 'gold')}<p><strong>${say('Nog iets toevoegen aan deze dag?', 'Add something to this day?')}</strong><br><span class="muted">${invitation()}</span></p></div>`
    }</div>
    ${tiles()}
    </div>
    <div class="stack">
    ${coming(next)}
    ${reminders()}
    </div>
    </div>`;
}

/** Names of planned meals come with the recipes. */
function fetchRecipes(): void {
  // Also keeps drawing from going round in circles: the redraw after loading comes back here and
  // stops because the recipes are there. With no meals planned there is no name to fetch.
  if (RecipeBook.recipes().length > 0 || agendaNow().meals.length === 0) return;
  // A failed load is left silent. The meals keep their "…" and a later draw tries again.
  RecipeBook.load().then(app.redraw, () => {});
}

/**
 * The draw comes before the fetch, so the agenda is on screen without waiting for the recipes.
 * What is drawn already chose its language through say and t, hence translate is off for the
 * section.
 */
export const agendaScreen: Screen = {
  title: 'Agenda',
  intro: () =>
    whatIsPlanned({
      both: 'Je trainingen en maaltijden, dag voor dag.',
      meals: 'Je maaltijden, dag voor dag.',
      trainings: 'Je trainingen, dag voor dag.',
    }),
  draw(section) {
    section.translate = false;
    redraw(section, content());
    fetchRecipes();
  },
};

// ---- What the buttons do.

async function skip(task: string): Promise<void> {
  // Both are taken before the question is asked. While the dialog is open the day may be changed
  // or another account may sign in; the week stays the one that was meant, and a change of account
  // cancels the skip.
  const [account, week] = [accountId(), monday(selectedDay())];
  const yes = await ask({
    title: say('Deze week overslaan?', 'Skip this week?'),
    text: say(
      'Dit sportmoment deze week overslaan? Volgende week blijft staan.',
      'Skip this workout this week? Next week stays as it is.',
    ),
    proceed: say('Overslaan', 'Skip'),
  });
  if (!yes || accountId() !== account) return;
  app.commit((next) => {
    const choices = choicesOf(next, week);
    // The set keeps a task that was already skipped from being listed twice.
    choices.skipped = [...new Set([...choices.skipped, task])];
  });
}

async function remind(wanted: string): Promise<void> {
  const [account, on] = [accountId(), wanted === 'on'];
  // The shell gets its turn before the setting is stored, and only when switching on. That can
  // take a while, so the account is compared again afterwards.
  if (on) await nativeShell()?.enableAgenda?.();
  if (accountId() !== account) return;
  const changed = changeAgenda('training', (agenda) => {
    agenda.reminders = on;
  });
  // Without a stored change there is nothing to count or to announce.
  if (!changed) return;
  if (on) TavoMetrics.track('notifications_enabled', { kind: 'agenda' });
  app.notify(
    on
      ? say('Herinneringen aangezet.', 'Reminders are on.')
      : say('Herinneringen uitgezet.', 'Reminders are off.'),
  );
}

function unfold(button: HTMLElement): void {
  const part = document.getElementById(button.getAttribute('aria-controls')!);
  if (!part) return;
  part.hidden = !part.hidden;
  // One part can have two buttons, such as the row and the dots of a card, and both have to tell
  // the same state. Comparing the attribute in code avoids having to escape the id for a selector.
  for (const one of document.querySelectorAll('[aria-controls]'))
    if (one.getAttribute('aria-controls') === part.id) one.ariaExpanded = String(!part.hidden);
}

/**
 * From data attribute to handler. A handler receives the value of the attribute as text, which is
 * why the shift goes through Number, and the pressed button as second argument.
 */
export const agendaPresses: Readonly<
  Record<string, (value: string, button: HTMLElement) => unknown>
> = {
  'data-agenda-date': selectDay,
  'data-agenda-goto': selectDay,
  'data-agenda-shift': (days) => selectDay(addDays(selectedDay(), Number(days))),
  'data-agenda-today': () => selectDay(day()),
  'data-agenda-overview': (_, button) => unfold(button),
  'data-agenda-menu': (_, button) => unfold(button),
  'data-agenda-recipe'(id) {
    // Looked up at the moment of the press; a meal that has been removed since the draw does
    // nothing.
    const meal = agendaNow().meals.find((one) => one.id === id);
    if (meal) openRecipe(meal.recipe, meal);
  },
  'data-agenda-start': openTask,
  'data-agenda-skip': skip,
  'data-agenda-reminders': remind,
  'data-agenda-timing': () => nativeShell()?.agendaTiming?.(),
};
