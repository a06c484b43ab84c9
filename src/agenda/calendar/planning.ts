/*
 * Holds the dialogs in which meals and trainings are planned, changed and removed. One dialog
 * element serves them all: show puts a Plan in the shared variable, the dialog draws its body, and
 * its listeners hand typing and submitting to whichever plan is current. A submit handler reads
 * the form, throws a message when something is wrong, and otherwise passes a change to store,
 * which saves it, closes the dialog and shows the day. planningPresses leads the buttons here and
 * on the agenda screen to these functions; work that waits for something usually compares the
 * account again before it goes on.
 */
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { addDays, type DayString, day, monday, validDate } from '../../ground/days';
import { ask } from '../../kit/controls/confirm';
import { formatDay } from '../../kit/dates';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { type LibraryRecipe, RecipeBook } from '../../recipes/library/book';
import { holds } from '../../recipes/library/finder';
import { excludedText } from '../../recipes/library/words';
import type { Intake, Plans } from '../../training/plan/coach-core/types';
import { browseRecipes } from '../open-recipe';
import { selectDay, selectedDay } from './agenda';
import {
  type Agenda,
  type AgendaTask,
  type MealSlot,
  PelaAgendaCore,
  type PlannedMeal,
} from './agenda-core';
import { isSlot } from './agenda-core/meals';
import { dishPicture } from './items';
import { agendaNow, changeAgenda } from './store';

const { t } = TavoI18n;
const { mealSlots, mealSlot, recipeSlot, validTime } = PelaAgendaCore;
/**
 * In days. Dates of trainings older than this are dropped when another date is stored, so the list
 * does not keep growing.
 */
const KEPT = 56;

/**
 * One form or picker in the dialog. The body is built again at each draw. Only the picker has
 * typed, and chooseSlot tells it from a form by that, so a form that gained a typed handler would
 * be treated as the picker.
 */
interface Plan {
  title: string;
  body(): Markup;
  submit?(form: FormData): void;
  typed?(field: HTMLInputElement): void;
}

let plan: Plan | undefined;

/** What is to be mended stands with the button, in sight wherever the form was scrolled. */
const problem = (): Markup => html`<p class="notice is-danger" role="alert" hidden></p>`;

const dialog = dialogOf({
  id: 'agenda-dialog',
  translate: false,
  module: 'agenda',
  // Before the first show there is nothing to draw.
  draw(element) {
    if (!plan) return;
    redraw(
      element,
      html`
      <header class="dialog-head">
        <div><p class="kicker">${say('Agenda', 'Calendar')}</p><h2 id="agenda-dialog-title" tabindex="-1">${plan.title}</h2></div>
        ${closeButton()}
      </header>
      ${plan.body()}`,
    );
  },
  // The listeners sit on the dialog element and not on the form, so they keep working when its
  // contents are replaced. They look at plan when the event comes, not when they were attached.
  made(element) {
    element.addEventListener('submit', (event) => {
      // Without this the browser would send the form itself and load a page.
      event.preventDefault();
      event.stopPropagation();
      try {
        plan?.submit?.(new FormData(event.target as HTMLFormElement));
      } catch (error) {
        // The way back for every problem found while submitting: an Error thrown there ends up as
        // text in the notice, and the dialog stays open with what was filled in. The message goes
        // through t, so it may be thrown in Dutch.
        dialog.fail(t((error as Error).message));
      }
    });
    element.addEventListener('input', ({ target }) => plan?.typed?.(target as HTMLInputElement));
  },
});

/** What was typed in one form belongs to no other. */
function show(next: Plan): void {
  plan = next;
  // Emptied first, because drawing over the old form could leave typed values in fields that look
  // alike. An old error is cleared for the same reason.
  if (dialog.isOpen) dialog.element.replaceChildren();
  dialog.fail('');
  dialog.open();
}

type Kind = 'week' | 'date' | 'meal';

/** Keeps what was planned, and shows its day. */
function store(kind: Kind, on: DayString, change: (agenda: Agenda) => void): void {
  // Meals belong to the recipes module, the other two kinds to training. When nothing was stored
  // the dialog stays open and no success is reported.
  if (!changeAgenda(kind === 'meal' ? 'recipes' : 'training', change)) return;
  TavoMetrics.track('agenda_task_scheduled', { kind });
  dialog.close();
  // The day is chosen before going to the agenda, so that the screen opens on what was just
  // planned.
  selectDay(on);
  app.navigate('agenda');
  app.notify(say('In je agenda bewaard.', 'Saved in your calendar.'));
}

/**
 * The order of the keys is the order of the buttons.
 */
const slotNames = Object.keys(mealSlots) as MealSlot[];

const slotChoice = (attribute: string, slot: MealSlot): Markup => html`
  <div class="segments" role="group" aria-label="${say('Maaltijdmoment', 'Meal moment')}">${slotNames.map(
    (one) =>
      html`<button type="button" data-agenda-slot="${one}" data-for="${attribute}" aria-pressed="${String(one === slot)}">${t(mealSlots[one].name)}</button>`,
  )}</div>`;

/** "20 min", or "15 min · 8 u wachttijd" when most of it is waiting. */
function timeText({ active = 0, wait = 0 }: Pick<LibraryRecipe, 'active' | 'wait'>): string {
  // The limit is 120 minutes of waiting, whatever the active time. With 15 active and 480 waiting
  // the hours are named apart, as 480 / 60 = 8; with 10 and 10 the two are added up to 20.
  return wait >= 120
    ? `${active} min · ${Math.round(wait / 60)} ${say('u wachttijd', 'h waiting')}`
    : `${active + wait} min`;
}

// ---- Choosing a meal.

let picking: { slot: MealSlot; query: string } = { slot: 'dinner', query: '' };

/**
 * Whole titles per language, because the wording cannot be put together from the name of the
 * moment.
 */
const chooseTitles: Record<MealSlot, readonly [dutch: string, english: string]> = {
  breakfast: ['Ontbijt kiezen', 'Choose breakfast'],
  lunch: ['Lunch kiezen', 'Choose lunch'],
  dinner: ['Avondeten kiezen', 'Choose dinner'],
};

/** What somebody never wants to see is not planned either: it may be an allergy. */
function dishes(): LibraryRecipe[] {
  // The search is prepared once and then asked about each recipe.
  const isSought = holds(picking.query);
  return PelaAgendaCore.recipesFor(RecipeBook.recipes(), picking.slot).filter(
    (recipe) => isSought(recipe) && !RecipeBook.isExcluded(recipe),
  );
}

/** Read aloud in place of the list, which may be hundreds of dishes long. */
const count = (found: readonly LibraryRecipe[]): string =>
  say(`${found.length} gevonden`, `${found.length} found`);

function list(found: readonly LibraryRecipe[]): Markup {
  // Each button takes the moment along with the recipe, so the form that follows opens on the
  // moment that was picked here and not on the usual one of the dish.
  const { slot } = picking;
  return found.length > 0
    ? html`<div class="list">${found.map(
        (recipe) => html`
        <button type="button" class="list-row" data-agenda-meal="${recipe.id}" data-meal-slot="${slot}">
          ${dishPicture(recipe, mealSlots[slot].icon)}
          <span class="list-text"><strong>${t(recipe.name)}</strong><small>${[timeText(recipe), t(recipe.category)].filter(Boolean).join(' · ')}</small></span>
          ${TavoIcons.icon('chevron-right')}
        </button>`,
      )}</div>`
    : html`<p class="muted">${say(
        'Geen recept gevonden. Probeer een ander woord of kies een ander moment.',
        'No recipe found. Try another word or pick another moment.',
      )}</p>`;
}

/**
 * The class and the role are what typed searches for when it refreshes these two parts.
 */
const results = (found: readonly LibraryRecipe[]): Markup => html`
    <p class="visually-hidden" role="status">${count(found)}</p>
    <div class="agenda-results">${list(found)}</div>`;

/**
 * The title is fixed when the plan is made, whereas the body reads picking at each draw. A change
 * of moment therefore needs a new plan and not just a new draw.
 */
const picker = (): Plan => ({
  title: say(...chooseTitles[picking.slot]),
  body: () => html`
    <div class="dialog-body">
      ${slotChoice('pick', picking.slot)}
      <label class="field agenda-search"><span class="visually-hidden">${say('Zoek gerecht', 'Search dish')}</span>
        <input type="search" name="query" maxlength="80" autocomplete="off" placeholder="${say('Zoek gerecht of ingrediënt', 'Search dish or ingredient')}"></label>
    </div>
    ${results(dishes())}
    <footer class="dialog-foot"><button type="button" class="button is-plain" data-agenda-browse="${picking.slot}">${say('Alle recepten bekijken →', 'Browse all recipes →')}</button></footer>`,
  typed({ value }) {
    picking.query = value;
    const found = dishes();
    // Only the count and the list are replaced. The search field is left alone, so the cursor
    // stays where somebody is typing.
    dialog.element.querySelector('[role=status]')!.textContent = count(found);
    redraw(dialog.element.querySelector('.agenda-results')!, list(found));
  },
});

async function pickMeal(slot: string): Promise<void> {
  const account = accountId();
  if (!TavoModules.active('recipes')) return;
  await RecipeBook.load();
  // Loading may take a while; if the account changed meanwhile, the dialog is not opened for the
  // other one.
  if (accountId() !== account) return;
  // Each opening starts with an empty search, and a moment that is not known becomes dinner.
  picking = { slot: isSlot(slot) ? slot : 'dinner', query: '' };
  show(picker());
}

// ---- Planning it.

/** The button of a slot, in the picker or in the form. */
function chooseSlot(slot: string): void {
  if (!isSlot(slot) || !plan) return;
  // In the picker another moment means another list of dishes, so all is drawn again. The search
  // text in picking is kept.
  if (plan.typed) {
    picking.slot = slot;
    plan = picker();
    dialog.draw();
    return;
  }
  const field = (name: string) =>
    dialog.element.querySelector<HTMLInputElement>(`[name="${name}"]`)!;
  const [now, time] = [field('slot'), field('time')];
  // Has to be worked out before the new moment is written, since it compares the time with the
  // standard of the old one. An empty time counts as standard too. A time that differs from that
  // standard was chosen by hand and is left alone.
  const standard =
    !time.value || time.value === mealSlots[mealSlot({ slot: now.value as MealSlot })].time;
  now.value = slot;
  // A time of one's own stays.
  if (standard) {
    time.value = mealSlots[slot].time;
    // Setting a value from code fires no event, so whatever listens for a change has to be told.
    time.dispatchEvent(new Event('change', { bubbles: true }));
  }
  // Set by hand because the form is not drawn again: its body still holds the moment it was opened
  // with, and a new draw would bring that back.
  for (const button of dialog.element.querySelectorAll<HTMLElement>('[data-agenda-slot]'))
    button.ariaPressed = String(button.dataset.agendaSlot === slot);
}

/**
 * The upper limit of 12 is the same as in the validation of the agenda record.
 */
const people = (name: string, label: string, value: number): Markup => html`
  <label class="field"><span>${label}</span>${numberField({ id: `agenda-${name}`, name, value, most: 12, whole: true, more: html`required` })}</label>`;

function mealForm(recipe: LibraryRecipe, edited: PlannedMeal | undefined, wanted?: string): Plan {
  // A new meal starts with the household from the logbook, an edited one with its own eaters.
  const { adults, children } = edited ?? app.logbook().mealHousehold;
  // For a new meal the moment that was asked for comes first, then the one that suits the recipe,
  // and dinner when neither is there.
  const slot = edited
    ? mealSlot(edited)
    : isSlot(wanted)
      ? wanted
      : (recipeSlot(recipe) ?? 'dinner');
  const today = day();
  // The later of the two days, as this form of date sorts correctly as text. With 2026-03-01
  // selected and today 2026-03-04 the form starts on 2026-03-04; a selected day in the future is
  // kept.
  const date = edited?.date ?? [selectedDay(), today].sort().at(-1)!;
  return {
    title: edited
      ? say('Maaltijd aanpassen', 'Edit meal')
      : say('Aan je agenda toevoegen', 'Add to your calendar'),
    // The earliest date is normally today. A meal that already lies in the past gets its own date
    // as the limit, as the browser would otherwise refuse to submit it unchanged.
    body: () => html`
      <form id="agenda-meal-form">
        <div class="dialog-body">
          <div class="row">${dishPicture(recipe, mealSlots[slot].icon)}<p><strong>${t(recipe.name)}</strong><br><small class="muted">${timeText(recipe)}</small></p></div>
          ${RecipeBook.isExcluded(recipe) && html`<p class="notice is-warning">${excludedText()}</p>`}
          ${slotChoice('form', slot)}
          <input type="hidden" name="slot" value="${slot}">
          <div class="fields">
            <label class="field"><span>${say('Datum', 'Date')}</span><input name="date" type="date" required min="${edited?.date && edited.date < today ? edited.date : today}" value="${date}"></label>
            <label class="field"><span>${say('Tijd', 'Time')}</span><input name="time" type="time" required value="${edited?.time ?? mealSlots[slot].time}"></label>
          </div>
          <div class="fields">${people('adults', say('Volwassenen', 'Adults'), adults)}${people('children', say('Kinderen', 'Children'), children)}</div>
          <p class="small muted">${say('Kinderen tellen als een halve portie.', 'Children count as half a portion.')}${
            TavoModules.active('diary') &&
            say(
              ' Plannen voegt nog geen calorieën toe aan je dagboek.',
              ' Planning a meal does not add its calories to your diary yet.',
            )
          }</p>
        </div>
        <footer class="dialog-foot is-stacked">
          ${problem()}
          <button class="button is-primary">${edited ? say('Wijzigingen bewaren', 'Save changes') : say('Maaltijd plannen', 'Plan meal')}</button>
          ${edited && html`<button type="button" class="button is-plain is-danger" data-agenda-delete="${edited.id}">${say('Uit agenda verwijderen', 'Remove from calendar')}</button>`}
        </footer>
      </form>`,
    // An edited meal keeps its id and so replaces the stored one; a new meal gets a random id. An
    // empty number of eaters becomes 0.
    submit(form) {
      const text = (name: string) => String(form.get(name) ?? '');
      const meal: PlannedMeal = {
        id: edited?.id ?? crypto.randomUUID(),
        recipe: recipe.id,
        slot: mealSlot({ slot: text('slot') as MealSlot }),
        date: text('date'),
        time: text('time'),
        adults: readNumber(text('adults')) ?? 0,
        children: readNumber(text('children')) ?? 0,
      };
      // Only for new meals: somebody must be able to correct a meal that has already been eaten.
      if (!edited && meal.date < day()) throw new Error('Kies vandaag of een toekomstige datum.');
      store('meal', meal.date, (agenda) => {
        const stored = agenda.meals.find(({ id }) => id === meal.id);
        // The fields of the form are laid over the stored meal, so a field that the form does not
        // know survives. The meal moves to the end of the list. If it was not found, nothing is
        // filtered out and it is simply added.
        agenda.meals = [...agenda.meals.filter((one) => one !== stored), { ...stored, ...meal }];
      });
    },
  };
}

async function planMeal(recipeId: string, slot?: string): Promise<void> {
  const account = accountId();
  await RecipeBook.load();
  const recipe = RecipeBook.find(recipeId);
  // Only recipes of the type meals can be planned; anything else, or an unknown id, ends here
  // without a dialog.
  if (accountId() !== account || !TavoModules.active('recipes') || recipe?.type !== 'meals') return;
  show(mealForm(recipe, undefined, slot));
}

async function editMeal(id: string): Promise<void> {
  await RecipeBook.load();
  // Looked up after loading, so the form starts from the meal as it is by then. If the meal or its
  // recipe is gone, nothing opens.
  const meal = agendaNow().meals.find((one) => one.id === id);
  const recipe = meal && RecipeBook.find(meal.recipe);
  if (meal && recipe && TavoModules.active('recipes')) show(mealForm(recipe, meal));
}

async function removeMeal(id: string): Promise<void> {
  const account = accountId();
  const yes = await ask({
    title: say('Maaltijd verwijderen?', 'Remove this meal?'),
    text: say('Deze maaltijd uit je agenda verwijderen?', 'Remove this meal from your calendar?'),
    proceed: say('Verwijderen', 'Remove'),
  });
  // The question leaves time for a change of account, and the id belongs to the agenda of the one
  // who was asked.
  if (!yes || accountId() !== account) return;
  const removed = changeAgenda('recipes', (agenda) => {
    agenda.meals = agenda.meals.filter((meal) => meal.id !== id);
  });
  // This can be reached from the edit form, whose meal no longer exists after this.
  dialog.close();
  if (removed) app.notify(say('Maaltijd verwijderd.', 'Meal removed.'));
}

// ---- Training.

const tasksNow = (): readonly AgendaTask[] => PelaAgendaCore.plannable(app.logbook());

/** "Hardlopen 2": the sessions of one sport are told apart by their number. */
const taskName = ({ id, name }: AgendaTask, tasks: readonly AgendaTask[]): string => {
  // A name that occurs once stays bare. Otherwise the number is the place among the tasks of that
  // name, counted from 1, so it depends on the order of the tasks and not on their ids.
  const alike = tasks.filter((one) => one.name === name);
  return alike.length > 1 ? `${t(name)} ${alike.findIndex((one) => one.id === id) + 1}` : t(name);
};

/** Monday to Sunday, in full. */
const weekdayNames = (): string[] =>
  Array.from({ length: 7 }, (_, index) =>
    formatDay(addDays('2026-01-05', index), { weekday: 'long' }),
  );

/** A day and a time for every training of the week. */
const scheduleFields = (
  intake: Intake | undefined,
  slots: Agenda['slots'] = [],
  plans?: Plans,
): Markup[] =>
  PelaAgendaCore.tasks(intake, plans).map((task, _, tasks) => {
    const { id, minutes, open } = task;
    const name = taskName(task, tasks);
    // Without a slot no day is marked, and the select falls back on its first option, which means
    // not planned. The option values run from 0 for Monday to 6 for Sunday, as in the stored slot.
    const slot = slots.find((one) => one.task === id);
    return html`
      <fieldset class="agenda-task">
        <legend>${name} <small class="muted">${open ? say('vrije duur', 'no fixed duration') : `${minutes} min`}</small></legend>
        <div class="fields">
          <label class="field"><span>${say('Dag', 'Day')}</span>
            <select name="agenda-day-${id}"><option value="">${say('Niet plannen', 'Don’t plan')}</option>${weekdayNames().map(
              (label, index) =>
                html`<option value="${index}" ${slot?.weekday === index && 'selected'}>${label}</option>`,
            )}</select></label>
          <label class="field"><span>${say('Tijd', 'Time')}</span>
            <input type="time" name="agenda-time-${id}" value="${slot?.time}" aria-label="${say('Tijd voor', 'Time for')} ${name}"></label>
        </div>
      </fieldset>`;
  });

/** The weekly rhythm that was filled in. Throws when a day lacks its time. */
const readSlots = (form: FormData, intake: Intake | undefined, plans?: Plans): Agenda['slots'] =>
  PelaAgendaCore.tasks(intake, plans).flatMap((task, _, tasks) => {
    const { id } = task;
    // The field names carry the task id and have to match those in scheduleFields.
    const [on, time] = [form.get(`agenda-day-${id}`), form.get(`agenda-time-${id}`)];
    // An empty choice leaves the task out. Monday does get through, because the form gives the
    // text "0", which is not empty; only the number 0 would count as false.
    if (!on) return [];
    if (!validTime(time))
      throw new Error(
        `${say('Kies ook een tijd voor', 'Also choose a time for')} ${taskName(task, tasks)}.`,
      );
    // Monday at half past seven comes in as "0" and "07:30" and is stored as weekday 0 with that
    // same time.
    return [{ task: id, weekday: Number(on), time }];
  });

function editWeek(): void {
  if (!TavoModules.active('training')) return;
  const { coaching } = app.logbook();
  show({
    title: say('Jouw vaste momenten', 'Your regular slots'),
    body: () => html`
      <form id="agenda-week-form">
        <div class="dialog-body">
          <p class="muted">${say(
            'Plan alleen wat je wilt. Zonder dag blijft de sessie gewoon op je weeklijst staan.',
            'Plan only what you want. A session without a day simply stays on your weekly list.',
          )}</p>
          ${scheduleFields(coaching?.intake, agendaNow().slots, coaching?.plans)}
        </div>
        <footer class="dialog-foot is-stacked">${problem()}<button class="button is-primary">${say('Weekritme opslaan', 'Save weekly routine')}</button></footer>
      </form>`,
    submit(form) {
      // Read again at submitting, since the plan may have changed while the form was open. A task
      // that has no field in the form gives null and is not planned.
      const { coaching: now } = app.logbook();
      // Done before store, so a missing time throws while nothing has been changed yet.
      const slots = readSlots(form, now?.intake, now?.plans);
      store('week', selectedDay(), (agenda) => {
        // The list is built anew from the form: a task without a day disappears, while a slot that
        // stays keeps the fields the form does not show.
        agenda.slots = slots.map((slot) => ({
          ...agenda.slots.find(({ task }) => task === slot.task),
          ...slot,
        }));
      });
    },
  });
}

function sportOn(task: string, wanted: DayString): void {
  const tasks = tasksNow();
  if (!TavoModules.active('training') || tasks.length === 0) return;
  // A day in the past becomes today, and this comes before the search below because it decides
  // which week is meant. With today 2026-03-04, a request for 2026-03-02 is treated as 2026-03-04.
  const date = wanted < day() ? day() : wanted;
  const agenda = agendaNow();
  // A date that was already set for this task in the same week. It turns the form into one for
  // moving, with the old date and time filled in and a button to take it back.
  const known = agenda.dates?.find((one) => one.task === task && monday(one.date) === monday(date));
  const weekly = agenda.slots.find((slot) => slot.task === task);
  // Only changes the words on that button: with a flexible week there is no fixed slot to go back
  // to.
  const flexible = app.logbook().coaching?.intake.weekPreferences?.mode === 'flexible';
  show({
    title: known
      ? say('Sportmoment verplaatsen', 'Move workout')
      : say('Sportmoment op een datum', 'Workout on a date'),
    body: () => html`
      <form id="agenda-date-form">
        <div class="dialog-body">
          <p class="muted">${say(
            'Je kiest alleen een datum voor die week. Dit wordt geen terugkerende afspraak.',
            'This date is for that week only. It does not repeat.',
          )}</p>
          <label class="field"><span>${say('Sportmoment', 'Workout')}</span>
            <select name="task" required>${tasks.map((one) => html`<option value="${one.id}" ${one.id === task && 'selected'}>${taskName(one, tasks)}</option>`)}</select></label>
          <div class="fields">
            <label class="field"><span>${say('Datum', 'Date')}</span><input name="date" type="date" required min="${day()}" value="${known?.date ?? date}"></label>
            <label class="field"><span>${say('Tijd', 'Time')}</span><input name="time" type="time" required value="${known?.time ?? weekly?.time ?? '18:00'}"></label>
          </div>
          ${weekly && html`<p class="small muted">${say('Vast ritme', 'Regular slot')}: ${formatDay(addDays('2026-01-05', weekly.weekday), { weekday: 'short' })} ${weekly.time}.</p>`}
        </div>
        <footer class="dialog-foot is-stacked">
          ${problem()}
          <button class="button is-primary">${known ? say('Verplaatsing bewaren', 'Save new date') : say('Op deze datum plannen', 'Plan on this date')}</button>
          ${known && html`<button type="button" class="button is-plain" data-agenda-unmove="${task}|${monday(known.date)}">${flexible ? say('Weer ongepland maken', 'Make unplanned again') : say('Terug naar weekritme', 'Back to weekly routine')}</button>`}
        </footer>
      </form>`,
    submit(form) {
      const [chosen, on, time] = ['task', 'date', 'time'].map((name) => String(form.get(name)));
      // Checked here as well as in the field, because the dialog can stay open past midnight,
      // after which the earliest date in the field is a day behind.
      if (!validDate(on) || on < day()) throw new Error('Kies vandaag of een toekomstige datum.');
      if (!validTime(time)) throw new Error('Kies ook een tijd.');
      store('date', on, (next) => {
        const dates = next.dates ?? [];
        // Searched again with the values from the form, as another task or another week may have
        // been chosen since it opened.
        const moved = dates.find((one) => one.task === chosen && monday(one.date) === monday(on));
        // Leaves out the entry that is being replaced, which keeps it to one date per task per
        // week; the validation refuses two. On 2026-03-04 the limit is 2026-01-07, and a date on
        // that very day still stays.
        const others = dates.filter((one) => one !== moved && one.date >= addDays(day(), -KEPT));
        next.dates = [...others, { ...moved, task: chosen!, date: on, time }];
      });
    },
  });
}

function backToRhythm(value: string): void {
  // The button joins the task and the Monday of the week, as in "A|2026-03-02".
  const [task, week] = value.split('|');
  const changed = changeAgenda('training', (agenda) => {
    // Removes the date of this task in that one week; its other weeks and the other tasks stay.
    // Without it the weekly slot applies again, if there is one.
    agenda.dates = (agenda.dates ?? []).filter(
      (one) => one.task !== task || monday(one.date) !== week,
    );
  });
  if (!changed) return;
  dialog.close();
  app.navigate('agenda');
  app.notify(say('Terug naar je weekritme.', 'Back to your weekly routine.'));
}

/**
 * The counterpart of agendaPresses for everything that plans. Moving starts from the selected day
 * and planning a task from today. Planning a day starts with the first task; without tasks the
 * empty id does no harm, since sportOn stops at an empty list.
 */
export const planningPresses: Readonly<
  Record<string, (value: string, button: HTMLElement) => unknown>
> = {
  'data-agenda-pick-meal': pickMeal,
  'data-agenda-slot': chooseSlot,
  'data-agenda-meal': (recipe, { dataset }) => planMeal(recipe, dataset.mealSlot),
  'data-agenda-edit': editMeal,
  'data-agenda-delete': removeMeal,
  'data-agenda-browse'(slot) {
    // Closed first, so the dialog does not stay open over the recipes.
    dialog.close();
    browseRecipes(slot);
  },
  'data-agenda-week': editWeek,
  'data-agenda-plan-task': (task) => sportOn(task, day()),
  'data-agenda-move': (task) => sportOn(task, selectedDay()),
  'data-agenda-plan-day': (on) => sportOn(tasksNow()[0]?.id ?? '', on),
  'data-agenda-unmove': backToRhythm,
};
