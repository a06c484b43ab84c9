/*
 * Draws the page of one opened recipe and lets the reader change how much of it is made.
 * drawRecipe lays down a fixed frame with empty data-part slots and fills them; showPortions then
 * redraws just what depends on the amounts. A change comes in through step or takeAmounts, which
 * read the fields, check them, store the result per recipe and call showPortions again, while bad
 * input ends in refuse with the old amounts kept. Meals count in adults and children, other
 * recipes in pieces, and isMeal picks the branch. The module variables updated and chosen remember
 * between redraws what the question about the usual household should show.
 */
import { recipeAction } from '../../agenda/cooking/recipe-action';
import { TavoContentInfo } from '../../kit/content-notes';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import type { Household } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { type LibraryRecipe, RecipeBook } from './book';
import { TavoRecipeDietary } from './dietary';
import { heart, showHearts } from './favourites';
import { recipeTime } from './finder';
import { describe, forEaters } from './measures';
import { type CookedLine, PelaNutrition } from './nutrition-core';
import { nutritionTable } from './nutrition-table';
import { dish, picture } from './picture';
import { changesOf } from './replaced';
import { householdOf, openRecipe, quantityOf, view } from './state';
import { type Stepper, stepper } from './stepper';
import { amountText, eatersText, excludedText, oneOf } from './words';

const { t } = TavoI18n;

/**
 * Decides the shape of the page: a meal has a household, stored in RecipeBook.households, and
 * anything else a number of pieces, stored in view.quantities.
 */
const isMeal = ({ type }: LibraryRecipe): boolean => type === 'meals';

// ---- Amounts

/** The adult portions of a meal, or the pieces of a snack. */
const portionsOf = (recipe: LibraryRecipe): number =>
  isMeal(recipe) ? PelaNutrition.familyUnits(householdOf(recipe)) : quantityOf(recipe);

/** The lines of a recipe for a number of portions. */
const scaled = ({ ingredients, yield: made }: LibraryRecipe, portions: number) =>
  ingredients.map((line) => forEaters(line, portions / made));

/** Cooking reads these lines from the page: an amount and a name, each in a part of its own. */
function ingredient(recipe: LibraryRecipe, line: CookedLine, index: number): Markup {
  const { amount, unit, name, grams, english } = describe(line);
  const shown = english?.name ?? t(name);
  // Built from the untranslated parts, whatever language is on screen; empty parts are dropped so
  // that no double spaces arise.
  const dutch = [amount, unit, name, grams].filter(Boolean).join(' ');
  // index is the place of the line in recipe.ingredients, since scaled maps the lines one to one.
  // The replace dialog looks up the same index in the original recipe, so lines must not be sorted
  // or left out on their way here.
  return html`
    <li data-dutch="${dutch}"><span class="ingredient-amount">${amount}${unit && ` ${english?.unit ?? t(unit)}`}</span><button type="button" data-replace-ingredient="${index}" data-recipe="${recipe.id}" aria-label="${say('Ingrediënt vervangen', 'Replace ingredient')}: ${shown}"><span class="ingredient-name">${shown}${grams && html` <small>${grams}</small>`}</span>${swap}</button></li>`;
}
const swap = html`<svg viewBox="0 0 24 24" width="18" height="18" fill="none" stroke="currentColor" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="M7 7h11M14.5 3.5 18 7l-3.5 3.5M17 17H6M9.5 13.5 6 17l3.5 3.5"/></svg>`;

function yieldLabel(recipe: LibraryRecipe): readonly [dutch: string, english: string] {
  if (!isMeal(recipe)) {
    const made = quantityOf(recipe);
    // One piece takes its singular pair from oneOf; a unit without an entry there falls through to
    // the plain unit, as any count other than 1 does.
    const [dutch, english] = (made === 1 && oneOf[recipe.unit]) || [recipe.unit, t(recipe.unit)];
    return [`Voor ${made} ${dutch}`, `For ${made} ${english}`];
  }
  const { adults, children } = householdOf(recipe);
  return eatersText(adults, children);
}

// ---- Who eats along

type Amount = Omit<Stepper, 'id' | 'press' | 'field'>;

/**
 * The order counts: readHousehold takes the first field for adults and the second for children.
 * The range 0 to 12 is repeated in showAmounts and step and has to change there as well. This is a
 * function so that say picks the language at each drawing.
 */
const eaters = (): readonly Amount[] => [
  {
    name: 'adults',
    label: say('Volwassen porties', 'Adult portions'),
    less: say('Eén volwassen portie minder', 'One fewer adult portion'),
    more: say('Eén volwassen portie meer', 'One more adult portion'),
    least: 0,
    most: 12,
  },
  {
    name: 'children',
    label: say('Kinderporties', 'Child portions'),
    less: say('Eén kinderportie minder', 'One fewer child portion'),
    more: say('Eén kinderportie meer', 'One more child portion'),
    least: 0,
    most: 12,
  },
];

/**
 * The description points at recipe-amount-help, an id that both table and pieces write. The frame
 * holds one of the two, so the id occurs once in it.
 */
const amount = (one: Amount): Markup =>
  stepper({
    ...one,
    id: `recipe-${one.name}`,
    press: 'data-recipe-step',
    field: html`data-recipe-amount data-at-once aria-describedby="recipe-amount-help"`,
  });

/**
 * The slots eaters, problem and default start empty: showPortions fills the first and the last,
 * and refuse writes in problem.
 */
const table = (): Markup => html`
  <section class="laid-table" aria-labelledby="recipe-who">
    <h2 id="recipe-who">${say('Voor wie kook je?', 'Who are you cooking for?')}</h2>
    <p class="visually-hidden">${say('Kies je porties. De ingrediënten en het recepttotaal passen zich direct aan.', 'Choose your portions. Ingredients and recipe totals update straight away.')}</p>
    <div class="eaters" data-part="eaters"></div>
    <div class="portion-counts">${eaters().map(amount)}</div>
    <p class="problem" role="alert" data-part="problem" hidden></p>
    <div data-part="default"></div>
    <p class="small muted why" id="recipe-amount-help">${say(
      'Een kinderportie telt hier als een halve volwassen portie. Dit is een rekenhulp voor het koken; pas de hoeveelheid op het bord aan de trek van je kind aan.',
      'A child portion counts as half an adult portion here. This helps you scale the recipe; adjust the amount served to your child’s appetite.',
    )}</p>
  </section>`;

/**
 * Has the same problem and default slots as table, because refuse and showPortions look them up
 * for both kinds of recipe, but no slot for eaters. Its range 1 to 100 is repeated in showAmounts,
 * step and readPieces.
 */
const pieces = ({ unit }: LibraryRecipe): Markup => html`
  <section class="laid-table is-pieces">
    <div class="portion-counts">${amount({
      name: 'pieces',
      label: say(`Hoeveel ${t(unit)} wil je maken?`, `How many ${t(unit)} would you like to make?`),
      less: say('Eén minder', 'One fewer'),
      more: say('Eén meer', 'One more'),
      least: 1,
      most: 100,
    })}</div>
    <p class="problem" role="alert" data-part="problem" hidden></p>
    <div data-part="default"></div>
    <p class="small muted why" id="recipe-amount-help">${say('Ingrediënten schalen mee. Kies een heel aantal van 1 tot en met 100.', 'The ingredients scale with it. Choose a whole number from 1 to 100.')}</p>
  </section>`;

function plates(recipe: LibraryRecipe): Markup {
  const { adults, children } = householdOf(recipe);
  // Makes a callback for Array.from that ignores the value and uses the place, so that each plate
  // gets a data-plate of its own: two adults and one child give whole-0, whole-1 and is-half-0.
  const plate = (className?: string) => (_: unknown, place: number) =>
    html`<span class="plate-of" data-plate="${className ?? 'whole'}-${place}">${dish(recipe, className)}</span>`;
  return html`${Array.from({ length: adults }, plate())}${Array.from({ length: children }, plate('is-half'))}`;
}

/**
 * Leaves childPortion out of the comparison, so households that differ in that alone count as the
 * same.
 */
const same = (one: Household, other: Household): boolean =>
  one.adults === other.adults && one.children === other.children;

/** The recipe for which the usual household was just set. */
let updated: string | undefined;
/** Who was chosen here last; a planned meal brings its own eaters, which is no reason to ask. */
let chosen: Household | undefined;

/** Whether who eats along today does so always; or the way back to what a snack makes by itself. */
function usual(recipe: LibraryRecipe): Markup | false {
  // With a yield of 12 and 12 pieces chosen this gives false and nothing shows; at 18 pieces the
  // button back to 12 appears.
  if (!isMeal(recipe))
    return (
      quantityOf(recipe) !== recipe.yield &&
      html`<button type="button" class="button is-plain is-small" data-recipe-yield>${say('Terug naar', 'Back to')} ${recipe.yield} ${t(recipe.unit)}</button>`
    );
  // These eaters already are the usual ones, so there is nothing to ask. The confirmation shows
  // just on the recipe where answerUsual set them.
  if (same(householdOf(recipe), app.logbook().mealHousehold))
    return (
      updated === recipe.id &&
      html`<p class="usual-table" role="status">${say('Standaard bijgewerkt.', 'Default updated.')}</p>`
    );
  // Compares by identity and not with same: the question needs the very object that takeAmounts
  // read back last, and equal numbers in another object stay silent. view.quiet holds the recipes
  // for which answerUsual got a no.
  return (
    householdOf(recipe) === chosen &&
    !view.quiet.has(recipe.id) &&
    html`<div class="usual-table" role="status"><strong>${say('Standaard aanpassen?', 'Change your default?')}</strong><span><button type="button" class="button is-small is-tinted" data-recipe-usual="yes">${say('Ja, als standaard', 'Yes, from now on')}</button><button type="button" class="button is-small is-plain" data-recipe-usual="no">${say('Nee, alleen nu', 'No, just this time')}</button></span></div>`
  );
}

// ---- The parts that stay as they are

function waitLabel({ wait, method }: LibraryRecipe): string {
  // The tests run on the Dutch method and the first match wins, so their order matters: “zonder
  // oven” has to stop here before the test for oven sees it. A wait of 0 gets the plain label too,
  // but an unknown wait of null goes on to the tests below.
  if (wait === 0 || /zonder/i.test(method)) return say('Wachttijd', 'Waiting time');
  if (/vrie/i.test(method)) return say('Vriezer / wachten', 'Freezer / waiting');
  if (/oven/i.test(method)) return say('Oven / wachten', 'Oven / waiting');
  if (/koel/i.test(method)) return say('Koelen / wachten', 'Chilling / waiting');
  return say('Garen / wachten', 'Cooking / waiting');
}

/** Work is solid and waiting open, as long as they take. */
function times(recipe: LibraryRecipe): Markup {
  const { active, wait, total } = recipeTime(recipe);
  const text = (value: number | null) =>
    value === null ? say('Niet opgegeven', 'Not specified') : `${amountText(value)} min`;
  // At least 1, so that an unknown or zero total does not lead to a division by zero.
  const whole = Math.max(total ?? 0, 1);
  // A share of 100, the width of the viewBox: 15 active minutes in a total of 60 give 25. That bar
  // is drawn over the full-width waiting bar, of which the remaining 75 stay visible.
  const share = (value: number | null) => Math.round((100 * (value ?? 0)) / whole);
  return html`
    <svg class="time-bar" viewBox="0 0 100 4" preserveAspectRatio="none" aria-hidden="true"><rect class="is-wait" width="100" height="4"/><rect width="${share(active)}" height="4"/></svg>
    <dl class="recipe-times">
      <div><dt>${say('Actief bereiden', 'Active preparation')}</dt><dd>${text(active)}</dd></div>
      <div class="is-wait"><dt>${waitLabel(recipe)}</dt><dd>${text(wait)}</dd></div>
      <div class="is-total"><dt>${say('Totale tijd', 'Total time')}</dt><dd>${text(total)}</dd></div>
    </dl>`;
}

const back = (): Markup =>
  html`<button type="button" class="on-photo" data-recipe-back aria-label="${say('Terug naar recepten', 'Back to recipes')}">${TavoIcons.icon('chevron-left', { size: 22, stroke: 2.2 })}<span>${say('Terug naar recepten', 'Back to recipes')}</span></button>`;

/**
 * Writes what does not change with the portions. partOf finds the data-part slots without a null
 * check, so renaming or dropping one here breaks the function that fills it. The title has
 * tabindex -1 so that a script can move the focus to it.
 */
const frame = (recipe: LibraryRecipe): Markup => html`
  <div class="recipe" data-open-recipe="${recipe.id}">
    <figure class="recipe-hero">${picture(recipe, 'page')}</figure>
    <div class="recipe-tools">
      ${back()}
      ${TavoModules.active('diary') && html`<button type="button" class="on-photo has-text" data-log-recipe="${recipe.id}">${TavoIcons.icon('plus', { size: 18, stroke: 2.4 })}${say('Portie toevoegen', 'Log a portion')}</button>`}
      ${heart(recipe, 'on-photo')}
    </div>
    <article class="recipe-sheet">
      <header class="recipe-title">
        <p class="eyebrow">${[recipe.category, recipe.method].map((word) => t(word).toUpperCase()).join(' · ')}</p>
        <h1 id="recipe-name" tabindex="-1">${t(recipe.name)}</h1>
        <div data-part="badge"></div>
        <p class="description">${t(recipe.description)}</p>
        ${times(recipe)}
        <div class="cook-action" data-part="cook"></div>
      </header>
      <div data-part="notes"></div>
      ${isMeal(recipe) ? table() : pieces(recipe)}
      <section class="ingredients" aria-labelledby="recipe-ingredients">
        <div class="section-head"><h2 id="recipe-ingredients">${say('Ingrediënten', 'Ingredients')}</h2><p id="recipe-yield-label"></p></div>
        <ul id="recipe-ingredient-list"></ul>
      </section>
      <section class="recipe-before">
        <h2>${say('Voor je begint', 'Before you start')}</h2>
        <p>${t(recipe.tip)}</p>
        <details class="fold" id="recipe-allergen-details"><summary>${say('Ingrediënten & allergenen', 'Ingredients & allergens')}</summary><div data-part="diet"></div></details>
        <p class="small muted">${say('Bereidingstijden zijn richttijden. Controleer tijdens het koken of je gerecht gaar is.', 'Preparation times are a guide. Check that your dish is cooked through.')}</p>
        ${TavoContentInfo.recipes(recipe)}
      </section>
      <section class="nutrition" aria-labelledby="recipe-nutrition" data-part="nutrition"></section>
      <div class="recipe-after">
        ${TavoModules.active('diary') && html`<button type="button" class="button is-wide" data-log-recipe="${recipe.id}">${TavoIcons.icon('plus', { stroke: 2.2 })}${say('Voeg portie toe aan dagboek', 'Add portion to diary')}</button>`}
        ${isMeal(recipe) && TavoModules.active('agenda') && html`<button type="button" class="button is-wide" data-agenda-meal="${recipe.id}">${TavoIcons.icon('calendar')}${say('In agenda plannen', 'Plan in calendar')}</button>`}
      </div>
    </article>
  </div>`;

/** What somebody should know before they choose this dish. */
function notes(recipe: LibraryRecipe): Markup {
  return html`
    ${
      RecipeBook.isExcluded(recipe) &&
      html`<div class="notice is-warning" role="status"><p>${excludedText()}</p><button type="button" class="button is-small" data-recipe-preferences>${say('Voorkeuren aanpassen', 'Change preferences')}</button></div>`
    }
    ${changesOf(recipe)}`;
}

// ---- What changes with the portions

const partOf = (section: Element, name: string): HTMLElement =>
  section.querySelector<HTMLElement>(`[data-part="${name}"]`)!;

/**
 * In document order, which takeAmounts passes on by position to readHousehold and readPieces.
 */
const fields = (section: Element): HTMLInputElement[] => [
  ...section.querySelectorAll<HTMLInputElement>('[data-recipe-amount]'),
];

/** What stands in the fields; while somebody types, that may be nothing yet. */
function showAmounts(section: Element, recipe: LibraryRecipe): void {
  const { adults, children } = householdOf(recipe);
  const amounts: Record<string, number> = { adults, children, pieces: quantityOf(recipe) };
  for (const field of fields(section)) {
    // Field names have to be adults, children or pieces; another name would find no amount here.
    const amount = amounts[field.name]!;
    // Writes only when the text reads as another number, so the spelling and the cursor of
    // somebody typing survive a redraw that changes nothing.
    if (readNumber(field.value) !== amount) field.value = String(amount);
    field.removeAttribute('aria-invalid');
    const [least, most] = field.name === 'pieces' ? [1, 100] : [0, 12];
    // Counts on the stepper to keep the field and its buttons under one parent, with the button
    // for less first.
    const [less, more] = field.parentElement!.querySelectorAll('button');
    less!.disabled = amount <= least!;
    more!.disabled = amount >= most!;
  }
  // The stored amounts are shown again at this point, so an earlier refusal is withdrawn, like
  // aria-invalid above.
  partOf(section, 'problem').hidden = true;
}

/**
 * Leaves the frame alone, so the fields keep their focus while amounts change. The portions are
 * worked out once and go to both the ingredient list and the nutrition table, which keeps the two
 * in step.
 */
function showPortions(section: Element, recipe: LibraryRecipe): void {
  const portions = portionsOf(recipe);
  showAmounts(section, recipe);
  // Present in the frame of a meal but not in that of a snack, hence the check.
  const eating = section.querySelector('[data-part="eaters"]');
  if (eating) redraw(eating, plates(recipe));
  redraw(partOf(section, 'default'), html`${usual(recipe)}`);
  const label = section.querySelector<HTMLElement>('#recipe-yield-label')!;
  const made = yieldLabel(recipe);
  label.textContent = say(...made);
  label.dataset.dutch = made[0];
  // scaled divides the portions by the yield: a snack that makes 12 and is set to 18 passes the
  // factor 1.5 to forEaters for each line.
  redraw(
    section.querySelector('#recipe-ingredient-list')!,
    html`${scaled(recipe, portions).map((line, index) => ingredient(recipe, line, index))}`,
  );
  redraw(partOf(section, 'nutrition'), nutritionTable(recipe, portions, householdOf(recipe)));
}

export function drawRecipe(section: HTMLElement, recipe: LibraryRecipe): void {
  // Has to come first, because the calls after it look for their slots inside this frame. It also
  // replaces the fields, which is why a change of portions goes through showPortions alone.
  redraw(section, frame(recipe));
  redraw(partOf(section, 'badge'), TavoRecipeDietary.badge(recipe));
  redraw(partOf(section, 'cook'), html`${recipeAction(recipe)}`);
  redraw(partOf(section, 'notes'), notes(recipe));
  redraw(partOf(section, 'diet'), TavoRecipeDietary.details(recipe));
  showPortions(section, recipe);
  showHearts(section);
}

// ---- Changing the portions

/** Tells what is wrong; the page keeps the amounts that it had. */
function refuse(section: Element, text: string): void {
  const line = partOf(section, 'problem');
  line.textContent = text;
  line.hidden = false;
  // Marks all fields, not just the wrong one; showAmounts takes the marks away after the next
  // accepted entry. The typed text stays in place, so it can be corrected.
  for (const field of fields(section)) field.setAttribute('aria-invalid', 'true');
}

function readHousehold(typed: readonly (number | undefined)[]): Household {
  const [adults, children] = typed;
  const kept = say(
    'De vorige hoeveelheden blijven staan.',
    'The previous amounts stay as they are.',
  );
  // Zero is a number and passes here; a field that could not be read is undefined and stops.
  if (adults === undefined || children === undefined)
    throw new Error(
      `${say('Vul het aantal volwassenen en kinderen in.', 'Enter the number of adults and children.')} ${kept}`,
    );
  // childPortion is fixed at 0.5, in line with the help text under the fields, which counts a
  // child as half an adult.
  const household: Household = { adults, children, childPortion: 0.5 };
  try {
    // Called for its checks: the result is dropped, and the message of what it throws is
    // translated and followed by the sentence that the old amounts stay.
    PelaNutrition.familyUnits(household);
  } catch (error) {
    throw new Error(`${t((error as Error).message)} ${kept}`);
  }
  return household;
}

function readPieces(typed: readonly (number | undefined)[]): number {
  // An unreadable field becomes 0, which fails the range check and so gets the same message as 2.5
  // or 101.
  const [count = 0] = typed;
  if (Number.isInteger(count) && count >= 1 && count <= 100) return count;
  throw new Error(
    say(
      'Vul een heel aantal van 1 tot en met 100 in. De ingrediënten hieronder staan nog op de vorige hoeveelheid.',
      'Enter a whole number from 1 to 100. The ingredients below still show the previous amount.',
    ),
  );
}

/** Takes over what stands in the fields, if somebody can eat it. */
export function takeAmounts(section: HTMLElement): void {
  const recipe = openRecipe();
  if (!recipe) return;
  const typed = fields(section).map(({ value }) => readNumber(value));
  try {
    // Both reading functions throw before set is reached, so a refused entry leaves the stored
    // amounts untouched.
    if (isMeal(recipe)) RecipeBook.households.set(recipe.id, readHousehold(typed));
    else view.quantities.set(recipe.id, readPieces(typed));
  } catch (error) {
    refuse(section, (error as Error).message);
    return;
  }
  updated = undefined;
  // Read back from the store, not copied, because usual compares by identity. For a snack this
  // plays no part, since usual returns earlier.
  chosen = RecipeBook.households.get(recipe.id);
  showPortions(section, recipe);
}

/** One more or one less than stands there; after something unreadable, than what held before. */
export function step(section: HTMLElement, name: string, by: number): void {
  const recipe = openRecipe();
  const field = fields(section).find((one) => one.name === name);
  if (!recipe || !field) return;
  const [least, most, held] = name === 'pieces' ? [1, 100, quantityOf(recipe)] : [0, 12, 0];
  const typed = readNumber(field.value);
  const from = name !== 'pieces' && typed !== undefined && Number.isFinite(typed) ? typed : held;
  // Rounds first and then keeps the result in range: 12 adults and one more gives 13, which is
  // held at 12, and 0 with one fewer stays 0.
  field.value = String(Math.min(most, Math.max(least, Math.round(from + by))));
  // Reads all fields again, so a step on the adults is refused as long as the field for children
  // holds something unreadable.
  takeAmounts(section);
}

export function backToYield(section: HTMLElement): void {
  const recipe = openRecipe();
  if (!recipe) return;
  // Removes the choice instead of writing the yield in its place, so no quantity of this recipe's
  // own is left in the view.
  view.quantities.delete(recipe.id);
  showPortions(section, recipe);
}

/** Makes who eats along today the usual household, or asks no more. */
export function answerUsual(section: HTMLElement, isUsual: boolean): void {
  const recipe = openRecipe();
  // Without amounts taken over for this recipe there is nothing to make usual, and the answer is
  // ignored.
  const household = recipe && RecipeBook.households.get(recipe.id);
  if (!household) return;
  if (isUsual) {
    app.commit(
      (next) => {
        // The new adults, children and childPortion win; other properties of the usual household
        // are kept.
        next.mealHousehold = { ...next.mealHousehold, ...household };
      },
      { quiet: true },
    );
    // Set before the redraw below, where usual finds the two households equal and shows the
    // confirmation for this recipe. The next takeAmounts clears it.
    updated = recipe.id;
  } else view.quiet.add(recipe.id);
  showPortions(section, recipe);
}
