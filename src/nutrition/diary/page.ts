/*
 * Draws the diary page: the selected day with its meals, and below that water, balance, the week
 * and a way to other days. Each draw calls content, which reads the logbook and the selected day
 * afresh and computes the totals once for most of the cards; the week adds up its own seven days.
 * Staged decides when the short or the full content is placed, after which move animates the
 * difference from the previous draw. Two variables outlive a draw: whether the food lists were
 * requested, and which amount was last told for which day.
 */
import './diary.css';
import { addDays, type DayString, day } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { Staged } from '../../modules/staged';
import { isJudged, measuredBy } from '../balance/balance-core';
import { explanation, guidance } from '../balance/explain';
import { bar, bars } from '../balance/overview';
import { shown } from '../energy/rules';
import { isWithheld, suitsNone, whyWithheld } from '../energy/withheld';
import { loadFoods } from '../foods';
import { foodPicture } from '../foods/pictures';
import {
  type DailyGoals,
  type DayTotals,
  type DiaryEntry,
  type MealName,
  PelaDiaryCore,
  type Tracker,
} from './diary-core';
import { diaryRecipes, recipeProduct } from './recipes';
import { selectedDay, session } from './session';
import { undoBar } from './undo-bar';
import { glass, shareText, waterCard } from './water';
import { entryName, fixed, longDay, mealName, unitText } from './words';

/**
 * Energy is never null in a valid entry, so no guard is needed. The result is not rounded here,
 * which keeps sums of many small entries exact until they are shown.
 */
const energyOf = ({ quantity, perUnit }: DiaryEntry): number => quantity * perUnit.kcal;
const sum = (entries: readonly DiaryEntry[]): number =>
  entries.reduce((total, entry) => total + energyOf(entry), 0);

/** What each meal gave, side by side; above the goal the bar is simply full. */
function energyBar(totals: DayTotals, { kcal: goal }: DailyGoals): Markup | false {
  // Without a goal, or with a goal of zero, there is nothing to measure against.
  if (!goal) return false;
  const eaten = totals.values.kcal;
  // The full width stands for the larger of goal and eaten. With a goal of 2000 and 2500 eaten it
  // stands for 2500, so the parts together fill the bar without running over.
  const whole = Math.max(goal, eaten);
  // Carried from one meal to the next inside the map, so the parts depend on the order of the
  // meals.
  let start = 0;
  const parts = PelaDiaryCore.meals.map((meal) => {
    // With 500 kcal at breakfast and a goal of 2000 this is 25. The part is drawn 24.2 wide and
    // the next one starts at 25, which leaves a gap of 0.8. A tiny share still gets a width of
    // 0.4, and a meal without energy gets no part.
    const share = (100 * sum(totals.entries.filter((entry) => entry.meal === meal))) / whole;
    const part =
      share > 0 &&
      html`<rect x="${start.toFixed(2)}" width="${Math.max(0.4, share - 0.8).toFixed(2)}" height="1"/>`;
    start += share;
    return part;
  });
  return html`
    <div class="day-energy" role="meter" aria-label="${say('Je dagdoel', 'Your daily goal')}" aria-valuemin="0" aria-valuemax="${whole}" aria-valuenow="${Math.round(eaten)}" aria-valuetext="${shown(eaten)} ${say('van', 'of')} ${shown(goal)}">
      <svg viewBox="0 0 100 1" preserveAspectRatio="none" aria-hidden="true">${parts}</svg>
    </div>`;
}

function dayCard(date: DayString, totals: DayTotals, goals: DailyGoals): Markup {
  const today = day();
  // A date past today is treated as today as well, so the button to the next day is disabled there
  // too.
  const isToday = date >= today;
  // One unknown value in one entry is enough to explain the ≥ sign under the bars.
  const isPartial = Object.values(totals.missing).some((count) => count > 0);
  // When this is false the energy bar is left out and the goal is merely mentioned, without a
  // comparison.
  const compares = measuredBy(app.logbook(), goals, totals.values.kcal) !== null;
  // The order of the cases matters: the reason for withholding a goal comes first, then the bare
  // goal that is not compared, and last the share of the goal. The result can be false, which
  // leaves the line out.
  const share = () => {
    if (isWithheld(goals)) return whyWithheld();
    if (goals.kcal !== null && !compares)
      return say(
        `Je dagdoel is ${shown(goals.kcal)} kcal.`,
        `Your daily target is ${shown(goals.kcal)} kcal.`,
      );
    return !suitsNone(goals) && shareText(totals.values.kcal, goals.kcal, 'kcal');
  };
  const told = share();
  // The data-count attribute holds the rounded energy as plain digits. The visible text is
  // formatted for reading, so move takes its number from the attribute, and both that attribute
  // and the class figure must stay.
  return html`
    <section class="card is-deep diary-day" aria-labelledby="diary-day-title">
      <div class="day-bar">
        <button type="button" class="icon-button" data-diary-shift="-1" aria-describedby="diary-day-title" aria-label="${say('Vorige dag', 'Previous day')}">${TavoIcons.icon('chevron-left', { size: 22 })}</button>
        <div class="day-name">
          <strong id="diary-day-title">${isToday ? say('Vandaag', 'Today') : longDay(date)}</strong>${isToday && html`<span>${longDay(date)}</span>`}
          <input type="date" id="diary-date" data-diary-date-field data-at-once required aria-label="${say('Jouw dag', 'Your day')}" max="${today}" value="${date}">
        </div>
        ${!isToday && html`<button type="button" class="day-today" data-diary-date="${today}">${say('Vandaag', 'Today')}</button>`}
        <button type="button" class="icon-button" data-diary-shift="1" aria-describedby="diary-day-title" aria-label="${say('Volgende dag', 'Next day')}"${isToday && html` disabled`}>${TavoIcons.icon('chevron-right', { size: 22 })}</button>
      </div>
      <div class="day-sum">
        <h2><span class="figure" data-count="${Math.round(totals.values.kcal)}">${shown(totals.values.kcal)}</span> ${say('kcal geregistreerd', 'kcal logged')}</h2>
        <button type="button" class="day-water" data-diary-to-water aria-label="Water: ${shown(totals.water)} ${say('van', 'of')} ${shown(goals.water)} ml">${glass('day', totals.water / goals.water)}<span><strong>${shown(totals.water)}</strong> ml</span></button>
      </div>
      ${compares && energyBar(totals, goals)}
      ${told && html`<p class="small">${told}</p>`}
      ${bars(totals, goals, { compact: true })}
      ${
        isPartial &&
        html`<p class="small">${say(
          '≥ betekent: alleen het bekende deel. Bij sommige invoer ontbreken voedingswaarden.',
          '≥ means: the known amount only. Some entries have missing nutrition values.',
        )}</p>`
      }
    </section>`;
}

/**
 * A recipe that can no longer be found is still marked as a recipe; it just has no picture.
 */
const withPicture = (entry: DiaryEntry) => ({
  name: entry.name,
  recipe: entry.recipeId !== undefined,
  picture: entry.recipeId ? recipeProduct(entry.recipeId)?.picture : undefined,
});

function entryRow(entry: DiaryEntry): Markup {
  const name = entryName(entry);
  const { protein, carbs, fat } = entry.perUnit;
  // Zero is a known value, so a drink with 0 g of all three is not marked as unknown.
  const isBare = protein === null && carbs === null && fat === null;
  return html`
    <li>
      <button type="button" class="entry" data-diary-edit="${entry.id}">
        ${foodPicture(withPicture(entry))}
        <span class="list-text"><strong>${name}</strong><small>${shown(entry.quantity, 2)} ${unitText(entry.unit)}${isBare && say(' · macro’s onbekend', ' · macros unknown')}</small></span>
        <span class="energy-of"><strong>${shown(energyOf(entry))}</strong> kcal</span>
      </button>
      <button type="button" class="entry-remove" data-diary-remove="${entry.id}" aria-label="${say(`${name} verwijderen`, `Delete ${name}`)}">${say('Verwijderen', 'Delete')}</button>
    </li>`;
}

/** A meal opens by itself when it was the last one added to. */
const isOpen = (meal: MealName, date: DayString, last: DiaryEntry | undefined): boolean =>
  session().folds.get(meal) ?? (last?.meal === meal && last.date === date);

function mealSection(
  meal: MealName,
  date: DayString,
  all: readonly DiaryEntry[],
  last: DiaryEntry | undefined,
): Markup {
  const entries = all.filter((entry) => entry.meal === meal);
  const isEmpty = entries.length === 0;
  // An empty meal is closed whatever was chosen before. Otherwise the choice kept in the session
  // wins, also when that is false, because ?? falls through to the last added entry only when no
  // choice was stored.
  const open = !isEmpty && isOpen(meal, date, last);
  const id = `meal-${meal}`;
  // The names stand in the line of a closed meal. Once it is open the rows below show them, so
  // they are left out.
  const names = entries.map(entryName).join(', ');
  const text = html`<span class="list-text"><strong id="${id}">${mealName(meal)}</strong><small>${
    isEmpty
      ? say('Nog niets toegevoegd.', 'Nothing added yet.')
      : `${shown(sum(entries))} kcal${open ? '' : ` · ${names}`}`
  }</small></span>`;
  // An empty meal has nothing to unfold, so its row is plain text instead of a button.
  const row = () => {
    if (isEmpty)
      return html`<div class="meal-row"><span class="plate" aria-hidden="true"></span>${text}</div>`;
    // Two pictures at most stand for the whole meal, and a single one gets a class of its own.
    const pictures = entries.slice(0, 2).map((entry) => foodPicture(withPicture(entry)));
    return html`
      <button type="button" class="meal-row" data-diary-fold="${meal}" aria-expanded="${String(open)}">
        ${!open && html`<span class="pile${pictures.length === 1 && ' is-one'}">${pictures}</span>`}${text}
      </button>`;
  };
  return html`
    <section class="meal${open && ' is-open'}" aria-labelledby="${id}">
      <div class="meal-head">
        ${row()}
        <button type="button" class="icon-button is-filled" data-diary-meal="${meal}" aria-label="${say('Toevoegen aan', 'Add to')} ${mealName(meal)}">${TavoIcons.icon('plus', { size: 22 })}</button>
      </div>
      ${open && html`<ul class="entries">${entries.map(entryRow)}</ul>`}
    </section>`;
}

/**
 * The value ends up in data-level on the columns of the week. A day without entries is none rather
 * than under, since nothing logged does not mean that nothing was eaten.
 */
type Level = 'none' | 'under' | 'within' | 'over';

/** How a day stands to the goal. */
function levelOf(kcal: number, goal: number | null, isLogged: boolean): Level {
  if (!goal || !isLogged) return 'none';
  // For a goal of 2000 the range within runs from 1800 up to and including 2100; 1799 is under and
  // 2101 is over.
  if (kcal > 1.05 * goal) return 'over';
  return kcal >= 0.9 * goal ? 'within' : 'under';
}

function weekCard(tracker: Tracker, date: DayString): Markup {
  const { kcal } = tracker.goals;
  // When the goal is not to be judged, all columns get level none and their height is measured
  // against 2000 instead.
  const goal = isJudged(app.logbook(), kcal) ? kcal : null;
  const days = Array.from({ length: 7 }, (_, index) => {
    // Index 0 is six days before the selected date and index 6 is that date itself, so the week
    // moves along with the selection instead of ending at today.
    const on = addDays(date, index - 6);
    const { entries, values } = PelaDiaryCore.totals(tracker, on);
    return { on, kcal: values.kcal, isLogged: entries.length > 0 };
  });
  // A column is filled relative to the goal or to the day itself if that is higher: 1500 of 2000
  // gives 75, and 2600 gives 100. A logged day gets at least 3, which keeps it apart from a day
  // without entries at 0.
  return html`
    <section class="card stack diary-week" aria-labelledby="diary-week-title">
      <h3 id="diary-week-title">${say('Afgelopen 7 dagen', 'Last 7 days')}</h3>
      <div class="diary-days" role="group" aria-label="${say('Afgelopen zeven dagen', 'Last seven days')}">${days.map(
        ({ on, kcal, isLogged }) => {
          const share = isLogged ? Math.max(3, (100 * kcal) / Math.max(goal ?? 2000, kcal)) : 0;
          const spoken = isLogged
            ? `${shown(kcal)} kcal`
            : say('geen voeding geregistreerd', 'no food logged');
          return html`<button type="button" data-diary-date="${on}" data-level="${levelOf(kcal, goal, isLogged)}" aria-pressed="${String(on === date)}" aria-label="${longDay(on)}: ${spoken}"><span>${formatDay(on, { weekday: 'short' })}</span>${bar(share, 'day-column')}<small>${isLogged ? shown(kcal) : '—'}</small></button>`;
        },
      )}</div>
      <p class="small muted">${say('Een streepje betekent: geen voeding ingevoerd.', 'A dash means no food was logged.')}</p>
      ${jump(tracker, date)}
    </section>`;
}

/** The way to any day on which something was noted. */
function jump(tracker: Tracker, date: DayString): Markup | false {
  const today = day();
  // Water counts too, so a day on which somebody only drank can be reached.
  const noted = [...tracker.entries, ...tracker.water].map((one) => one.date);
  // The set leaves each day once. Sorting the day strings as text puts the oldest first, and the
  // reversal brings the newest to the top.
  const days = [...new Set(noted)]
    .filter((on) => on <= today)
    .sort()
    .reverse();
  if (days.length === 0) return false;
  // A list with one choice is no use, so a single day becomes a button, or nothing when it is
  // already on screen.
  if (days.length === 1) {
    const [only] = days;
    return (
      only !== date &&
      html`<button type="button" class="button is-small" data-diary-date="${only}">${say('Bekijk ingevulde dag', 'View logged day')} ${longDay(only!, true)} →</button>`
    );
  }
  // If the selected day has no records, none of the days is marked and the select rests on its
  // first option, whose value is empty.
  return html`
    <label class="field">${say('Spring naar een ingevulde dag', 'Jump to a logged day')}
      <select data-diary-jump data-at-once>
        <option value="">${say('Dagen met registraties', 'Days with entries')}</option>
        ${days.map((on) => html`<option value="${on}"${on === date && html` selected`}>${longDay(on, true)}</option>`)}
      </select>
    </label>`;
}

/**
 * With isTop the part below the meals is left out. The rest is the same in both forms, so the full
 * content can take the place of the short one.
 */
function content(isTop = false): Markup {
  const { tracker } = app.logbook();
  const { goals } = tracker;
  const date = selectedDay();
  const totals = PelaDiaryCore.totals(tracker, date);
  // Last in the order of the list, not by date. It may belong to another day, which is why isOpen
  // compares the date too.
  const last = tracker.entries.at(-1);
  return html`
    <div class="diary-side">
      ${dayCard(date, totals, goals)}
    </div>
    <div class="diary-meals card">
      ${PelaDiaryCore.meals.map((meal) => mealSection(meal, date, totals.entries, last))}
      <button type="button" class="button is-plain is-small" data-diary-quick>${say('Alleen calorieën', 'Calories only')}</button>
    </div>
    ${!isTop && more(tracker, date, totals)}
    <div class="add-bar">
      ${undoBar()}
      <button type="button" class="button is-primary" data-diary-add>${TavoIcons.icon('plus', { size: 22, stroke: 2.2 })}${say('Eten of drinken toevoegen', 'Add food or drink')}</button>
      <button type="button" class="icon-button" data-diary-scan aria-label="${say('Scan product', 'Scan product')}">${TavoIcons.icon('barcode', { size: 26 })}</button>
    </div>`;
}

/**
 * The water records are filtered again here because the totals hold just their sum, while the
 * water card gets the separate drinks.
 */
function more(tracker: Tracker, date: DayString, totals: DayTotals): Markup {
  const { goals } = tracker;
  const { fiber } = totals.values;
  return html`
    <div class="diary-more">
      ${waterCard(
        totals,
        goals,
        tracker.water.filter((one) => one.date === date),
      )}
      <section class="card stack diary-balance">
        ${guidance(totals, goals, date === day())}
        <p class="fibre"><span>${say('Vezels', 'Fibre')}</span><strong class="numbers">${totals.missing.fiber > 0 && '≥ '}${fixed(fiber)} g</strong></p>
        ${explanation()}
      </section>
      ${weekCard(tracker, date)}
      <section class="diary-goal">
        <h3>${say('Dagdoel aanpassen', 'Change daily goal')}</h3>
        <p class="muted">${say('Je vaste calorie- en waterdoel stel je in bij Instellingen.', 'Set your daily calorie and water goals in Settings.')}</p>
        <button type="button" class="button" data-view="data" data-focus-target="settings-nutrition-goals">${say('Naar Instellingen', 'Go to Settings')} →</button>
      </section>
      <p class="small muted diary-source">${say(
        'Gebaseerd op gegevens van NEVO-online versie 2025/9.0, RIVM, Bilthoven en andere gegevensbronnen.',
        'Based on data from NEVO-online version 2025/9.0, RIVM, Bilthoven and other sources.',
      )}</p>
    </div>`;
}

let loaded = false;

/** Names and pictures of foods follow as soon as their lists are there. */
function fetchFoods(): void {
  if (loaded) return;
  // Set before the loading starts, so that draws in the meantime do not request the lists again.
  loaded = true;
  // The redraw is skipped when the user has moved to another view by then.
  Promise.all([loadFoods(), diaryRecipes.load()]).then(
    () => app.view() === 'diary' && app.redraw(),
    () => {
      // After a failure the page stays as it is, and the next draw tries again.
      loaded = false;
    },
  );
}

/** What the page told last, and of which day. */
let told: { date: DayString; kcal: number } | undefined;

/** After something is added the bar grows from its old length and the number counts up. */
function move(section: HTMLElement): void {
  // Must be read before told is overwritten a few lines down.
  const before = told;
  const date = selectedDay();
  const number = section.querySelector<HTMLElement>('.day-sum .figure')!;
  const kcal = Number(number.dataset.count);
  // Stored before the early return below, so that a draw without motion also becomes the starting
  // point for the next one.
  told = { date, kcal };
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // On the first draw before is undefined and differs from the date, so nothing moves. Going to
  // another day does not count as a change of amount either.
  if (before?.date !== date || before.kcal === kcal || isCalm) return;
  const bar = section.querySelector('.day-energy > svg');
  // From 1500 to 2000 kcal the bar starts at 0.750 of its width. After a removal it starts wider
  // than it ends, with 2 as the limit, and an amount of 0 is replaced by 1 to avoid dividing by
  // zero.
  const from = `scaleX(${Math.min(2, before.kcal / (kcal || 1)).toFixed(3)})`;
  const timing = { duration: 240, easing: 'ease-out' };
  bar?.animate([{ transform: from }, { transform: 'none' }], timing);
  const start = performance.now();
  const count = (now: number): void => {
    // A new draw can replace the number while it is counting. The old loop then ends here instead
    // of running on beside the new one.
    if (!number.isConnected) return;
    // A frame can carry a time from just before start, hence the lower limit of 0. Halfway, at 120
    // ms, a change from 1500 to 2000 shows 1750; at 1 the exact end value is written and no new
    // frame is requested.
    const part = Math.min(1, Math.max(0, now - start) / timing.duration);
    number.textContent = shown(before.kcal + (kcal - before.kcal) * part);
    if (part < 1) requestAnimationFrame(count);
  };
  requestAnimationFrame(count);
}

/**
 * Evaluated when the module loads, also where matchMedia does not exist, so the call is optional.
 * The object stays up to date, and matches gives the width at the moment it is read.
 */
const isWide = globalThis.matchMedia?.('(min-width: 900px)');

/**
 * Once it stands little of it changes. Water has a view of its own, which looks for its card further
 * down.
 */
const staged = new Staged('diary', content, () =>
  app.view() === 'diary' && !isWide?.matches && !document.querySelector('.diary-more')
    ? content(true)
    : undefined,
);

export const diaryScreen: Screen = {
  title: 'Dagboek',
  enter: (focus) => staged.enter(focus),
  // The order counts: move expects the figure to be in the section and would fail on a missing
  // element, so it comes after staged.draw, which places the content. Setting translate to false
  // asks browsers not to translate this section.
  draw(section) {
    section.translate = false;
    fetchFoods();
    staged.draw(section);
    move(section);
  },
};
