/*
 * Runs the dialog in which one ingredient of a recipe is replaced by a known food, a supermarket
 * product or somebody's own text. open fills the module variable context and opens the dialog,
 * whose draw builds the form from it. Typing, a chip, the online search and the scanner each
 * change the choice in context, and showChoice then tells what is known of it. save turns context
 * and form into a swap, and keep commits that to the logbook, or removes the swap when it gets
 * none. Closing clears context, so most handlers begin by checking that it is there.
 */
import { foodsOf } from './nutrition-core';
import './replace.css';
import '../../nutrition/diary/add/add.css';
import { plain } from '../../ground/text';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { accountId, app } from '../../modules/app';
import type { Action } from '../../modules/feature';
import type { OwnProduct, Product } from '../../nutrition/foods/product';
import { PelaFoodSearch } from '../../nutrition/scan/online-search';
import { openScanner } from '../../nutrition/scan/scanner';
import { type LibraryRecipe, RecipeBook } from './book';
import { hiddenBy } from './dietary-core';
import { describe } from './measures';
import { type CookedLine, PelaNutrition } from './nutrition-core';
import {
  type ProductSnapshot,
  type ReplacementNutrients,
  type Swap,
  type SwappedLine,
  TavoRecipeReplacementsCore,
} from './replacements-core';
import { type SwapFood, suggestions, swapFoods } from './swaps';
import { amountText } from './words';

const { t } = TavoI18n;

/**
 * The limit is applied after isAllowed, so excluded foods do not take up places among the matches.
 */
const MATCHES = 8;

/**
 * The state of one open dialog, from open until closed. The text in the name field and the amount
 * are not in here; save reads those from the form.
 */
interface Context {
  /**
   * Who was signed in at opening. chooseProduct and keep compare it with the present account, so a
   * choice does not end up in the logbook of another.
   */
  account: string;
  /** As it was written. */
  recipe: LibraryRecipe;
  /**
   * The place in recipe.ingredients, which is also how the update finds the line to replace.
   */
  index: number;
  /** The line that is replaced now. */
  swapped: SwappedLine | undefined;
  /** What was replaced in all recipes when the dialog opened. */
  stored: string;
  /** At most one of them is chosen; with neither the name is somebody's own text. */
  food?: string | undefined;
  product?: ProductSnapshot | undefined;
  isOnline: boolean;
}

/**
 * Set before the dialog opens and undefined again once it has closed.
 */
let context: Context | undefined;

/**
 * As text, so that two lists can be compared by content. A missing list and an empty one both give
 * [], which fits keep, as that deletes an empty list.
 */
const storedText = (): string => JSON.stringify(app.logbook().recipeReplacements ?? []);

/**
 * Finds nothing until draw has filled the dialog, so callers first make sure that context is set
 * or that the dialog is open.
 */
const part = <E extends HTMLElement = HTMLElement>(selector: string): E =>
  dialog.element.querySelector<E>(selector)!;
const nameField = (): HTMLInputElement => part('#replacement-name');
const unitField = (): HTMLSelectElement => part('#replacement-unit');
/**
 * The line as the recipe was written, even when a swap is in force; open has checked that it
 * exists.
 */
const lineOf = ({ recipe, index }: Context): CookedLine => recipe.ingredients[index]!;

/** What somebody never wants to see is not proposed in place of something else. */
function isAllowed({ food, name }: SwapFood): boolean {
  // hiddenBy judges a whole recipe, so the food is wrapped in one with a single line. The 1 g is
  // there to complete the line.
  const line: CookedLine = { food, name, amount: 1, unit: 'g' };
  return !hiddenBy({ ingredients: [line], allergens: [] }, app.logbook().recipePreferences);
}

/**
 * The property replaced is what sets a swapped line apart from an original one.
 */
const isSwapped = (line: CookedLine | undefined): line is SwappedLine =>
  line !== undefined && 'replaced' in line;

/** Grams of a line that is not poured; a mix of two weighs what they weigh on average. */
function weight(line: CookedLine): number {
  const foods = foodsOf(line);
  try {
    const grams = foods.map((food) => PelaNutrition.grams(line, food));
    // Two foods that would weigh 150 g and 100 g give 125 g. Without a known food, or when a
    // weight cannot be worked out, the bare amount of the line is used as it stands.
    return grams.length > 0 ? grams.reduce((sum, one) => sum + one, 0) / grams.length : line.amount;
  } catch {
    return line.amount;
  }
}

function written(line: CookedLine): string {
  const { amount, unit, name, grams, english } = describe(line);
  return [amount, english?.unit ?? t(unit), english?.name ?? t(name), grams]
    .filter(Boolean)
    .join(' ');
}

// ---- What the dialog shows

const foodButton = ({ food, name }: SwapFood): Markup =>
  html`<button type="button" class="chip" data-replacement-food="${food}" aria-pressed="false">${t(name)}</button>`;

function content(now: Context): Markup {
  const { recipe, swapped, isOnline } = now;
  const line = lineOf(now);
  // Filtered before the suggestions are made, so they are drawn from foods that the preferences
  // allow.
  const proposals = suggestions(line, swapFoods().filter(isAllowed));
  // An earlier swap keeps its unit. Otherwise ml stays ml and all else becomes g, as the form
  // offers just these two.
  const unit = swapped?.unit ?? (line.unit === 'ml' ? 'ml' : 'g');
  // The starting amount when there is no swap yet: a line in spoons or pieces is turned into grams
  // to match the unit above. It holds for the yield of the recipe as written, not for the portions
  // now on the page, and is shown with two decimals at most, so 33.333 becomes 33.33.
  const amount = line.unit === 'ml' ? line.amount : weight(line);
  const placeholder =
    proposals.length > 0
      ? say('Of zoek iets anders…', 'Or search for something else…')
      : say('Typ een ingrediënt, bijv. kikkererwten', 'Type an ingredient, e.g. chickpeas');
  return html`
    <div class="dialog-head">
      <div><h2 id="replacement-title" tabindex="-1">${say('Ingrediënt vervangen', 'Replace ingredient')}</h2>
        <p class="muted">${t(line.name)} · ${t(recipe.name)}</p></div>
      ${closeButton()}
    </div>
    <form id="recipe-replacement-form">
      <div class="dialog-body">
        <section class="stack is-tight" aria-labelledby="replacement-what">
          <h3 id="replacement-what">${say('Kies een vervanging', 'Choose a replacement')}</h3>
          ${proposals.length > 0 && html`<div class="chips">${proposals.map(foodButton)}</div>`}
          <label class="visually-hidden" for="replacement-name">${say('Zoek of typ je eigen vervanging', 'Search or type your own replacement')}</label>
          <input type="text" id="replacement-name" name="name" required maxlength="100" autocomplete="off" placeholder="${placeholder}" value="${(swapped?.food ? t(swapped.name) : swapped?.name) ?? ''}">
          <div class="chips" data-replacement-matches></div>
          <p class="replacement-choice" role="status" hidden></p>
          <div class="ways">
            <button type="button" class="button is-small" data-replacement-online aria-controls="replacement-online" aria-expanded="${String(isOnline)}">${TavoIcons.icon('search')}${say('Supermarkt\u00adproduct zoeken', 'Search supermarket products')}</button>
            <button type="button" class="button is-small" data-replacement-scan>${TavoIcons.icon('barcode')}${say('Barcode scannen', 'Scan barcode')}</button>
          </div>
        </section>
        <section id="replacement-online"${!isOnline && html` hidden`}></section>
        <section class="stack is-tight" aria-labelledby="replacement-amount-title">
          <h3 id="replacement-amount-title">${say('Hoeveelheid', 'Amount')}</h3>
          <div class="replacement-amount">
            <label class="visually-hidden" for="replacement-amount">${say('Hoeveelheid', 'Amount')}</label>
            ${numberField({ id: 'replacement-amount', name: 'amount', value: swapped?.amount ?? Math.round(amount * 100) / 100, least: 0.01, most: 100_000, more: html`required` })}
            <label class="visually-hidden" for="replacement-unit">${say('Eenheid', 'Unit')}</label>
            <select id="replacement-unit" name="unit">${['g', 'ml'].map((one) => html`<option value="${one}"${one === unit && html` selected`}>${one}</option>`)}</select>
          </div>
          <p class="small muted">${say('Origineel:', 'Original:')} ${written(line)} · ${say('voor', 'for')} ${amountText(recipe.yield)} ${t(recipe.unit)}. ${say('Schaalt mee met je porties.', 'Scales with your servings.')}</p>
        </section>
        <p class="notice is-danger" role="alert" hidden></p>
      </div>
      <div class="dialog-foot is-stacked">
        <button type="submit" class="button is-primary">${say('Vervanging opslaan', 'Save replacement')}</button>
        ${swapped && html`<button type="button" class="button" data-replacement-restore>${say('Origineel ingrediënt herstellen', 'Restore original ingredient')}</button>`}
        <button type="button" class="button is-plain" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
      </div>
    </form>`;
}

/** Says what is known of the choice: of somebody's own text that is nothing. */
function showChoice(): void {
  if (!context) return;
  const { food, product } = context;
  const name = nameField().value.trim();
  const line = part('.replacement-choice');
  line.hidden = name === '';
  // Neither a food nor a product means own text, of which no nutrition or allergens are known.
  line.classList.toggle('is-unknown', !food && !product);
  // A product goes before a food, but the two should not be set together: each chooser clears the
  // other.
  const known = product
    ? [
        say('Etiketwaarden bekend', 'Label values known'),
        `${amountText(product.per100.kcal, 0)} kcal / 100 ${product.unit}`,
        product.brand,
      ]
        .filter(Boolean)
        .join(' · ')
    : food
      ? say('Voedingswaarden worden herberekend', 'Nutrition will be recalculated')
      : say(
          'Eigen tekst: voedingswaarden en allergenen onbekend',
          'Custom text: nutrition and allergens unknown',
        );
  redraw(line, html`<strong>${name}</strong><span>${known}</span>`);
  // Goes over the suggestions and the matches alike, so a food that stands in both is marked in
  // both. Without a chosen food all of them are released.
  for (const button of dialog.element.querySelectorAll<HTMLElement>('[data-replacement-food]'))
    button.ariaPressed = String(button.dataset.replacementFood === food);
}

function showMatches(): void {
  const wanted = plain(nameField().value.trim());
  // An empty search must give an empty list, as each name includes the empty text. Names are
  // searched in Dutch and in the reader's language, so either finds the food.
  const found = wanted
    ? swapFoods()
        .filter(({ name }) => plain(`${name} ${t(name)}`).includes(wanted))
        .filter(isAllowed)
        .slice(0, MATCHES)
    : [];
  redraw(part('[data-replacement-matches]'), html`${found.map(foodButton)}`);
}

function showOnline(isOnline: boolean): void {
  if (!context) return;
  context.isOnline = isOnline;
  part('#replacement-online').hidden = !isOnline;
  part('[data-replacement-online]').ariaExpanded = String(isOnline);
}

const dialog = dialogOf({
  id: 'recipe-replacement',
  title: 'replacement-title',
  translate: false,
  module: 'recipes',
  draw(element) {
    if (!context) return;
    redraw(element, content(context));
    // Comes after the redraw, because the host and the name field it receives are made there. A
    // new drawing replaces both, so the search is mounted again each time.
    PelaFoodSearch.mount({
      host: part('#replacement-online'),
      input: nameField(),
      select: chooseProduct,
    });
    showChoice();
  },
  // Listens on the dialog itself, since the name field is replaced at each drawing; typed
  // therefore checks which field the event came from.
  made: (element) => element.addEventListener('input', typed),
  closed() {
    context = undefined;
    PelaFoodSearch.reset();
  },
});

function typed({ target }: Event): void {
  if (!context || target !== nameField()) return;
  // Changed text no longer stands for the food or product chosen before, so both are dropped.
  // Otherwise a new name could be saved with the values of the old choice.
  context.food = undefined;
  context.product = undefined;
  // Opens the online search at the first real text. Emptying the field does not close it again.
  if (nameField().value.trim()) showOnline(true);
  PelaFoodSearch.queryChanged();
  showMatches();
  showChoice();
}

function chooseFood(food: string): void {
  const chosen = swapFoods().find((one) => one.food === food);
  if (!context || !chosen) return;
  context.product = undefined;
  context.food = food;
  // Setting the value from a script fires no input event, so typed does not run and the choice
  // just made stays.
  nameField().value = t(chosen.name);
  redraw(part('[data-replacement-matches]'), html``);
  showChoice();
}

/** Keeps of a product what its label says. */
function snapshotOf(product: Product | OwnProduct): ProductSnapshot {
  // The two product types do not share all these properties; through the cast, what a product
  // lacks is simply undefined.
  const { labelEdited, brand, barcode, source } = product as OwnProduct & { source?: string };
  const per100: Partial<Record<string, number | null>> = { ...product.per100 };
  // A label that somebody edited counts as a label, even if it first came from openfoodfacts.
  // Nutrients without a value become null, so that unknown stays apart from 0.
  return {
    unit: product.unit as 'g' | 'ml',
    source: !labelEdited && source === 'openfoodfacts' ? 'openfoodfacts' : 'label',
    brand: (brand ?? '').slice(0, 80),
    ...(barcode && { barcode }),
    per100: Object.fromEntries(
      PelaNutrition.keys.map((key) => [key, per100[key] ?? null]),
    ) as unknown as ReplacementNutrients,
  };
}

function chooseProduct(product: Product | OwnProduct): void {
  // The search and the scanner answer later, when the dialog may have closed or the account may
  // have changed; such an answer is dropped.
  if (!context || !dialog.isOpen || context.account !== accountId()) return;
  const snapshot = snapshotOf(product);
  // Checked before anything is changed, so a product that is turned down leaves the earlier choice
  // and the form as they were.
  if (!TavoRecipeReplacementsCore.validProduct(snapshot)) {
    app.notify(
      say('Dit product mist bruikbare etiketwaarden.', 'This product has no usable label values.'),
    );
    return;
  }
  context.product = snapshot;
  context.food = undefined;
  // Cut here because maxlength limits what somebody types, not what a script fills in.
  nameField().value = product.name.slice(0, 100);
  unitField().value = snapshot.unit;
  // A value set by a script fires no change event by itself. context.product has to be set before
  // this: a settleUnit that runs on the event then finds the units equal and stops.
  unitField().dispatchEvent(new Event('change', { bubbles: true }));
  redraw(part('[data-replacement-matches]'), html``);
  showOnline(false);
  showChoice();
}

/** Products that were put in a recipe before can be scanned without a connection. */
const scannedBefore = (): OwnProduct[] =>
  (app.logbook().recipeReplacements ?? []).flatMap(({ name, product }) =>
    product?.barcode
      ? [
          {
            id: `scan-${product.barcode}`,
            name,
            barcode: product.barcode,
            unit: product.unit,
            per100: product.per100,
            ...(product.brand && { brand: product.brand }),
            ...(product.source === 'openfoodfacts' && { source: product.source }),
          } as unknown as OwnProduct,
        ]
      : [],
  );

// ---- Keeping it

function keep(swap?: Swap): void {
  try {
    // Nothing is written if the account or the stored replacements differ from those at opening,
    // since the form was built from them. A locked app stops here too.
    if (
      !context ||
      context.account !== accountId() ||
      app.locked() ||
      storedText() !== context.stored
    )
      throw new Error(
        say(
          'Je account of voorkeuren zijn gewijzigd. Open het ingrediënt opnieuw.',
          'Your account or preferences changed. Reopen the ingredient.',
        ),
      );
    const { recipe, index } = context;
    const isKept = app.commit(
      (next) => {
        // Without a swap this is the way back to the original ingredient. If the list ends up
        // empty the property is removed altogether.
        const list = TavoRecipeReplacementsCore.update(
          next.recipeReplacements,
          recipe,
          index,
          swap,
        );
        if (list.length > 0) next.recipeReplacements = list;
        else delete next.recipeReplacements;
      },
      {
        unless: ['syncing'],
        because: say(
          'Wacht tot je account klaar is met synchroniseren.',
          'Wait until your account has finished syncing.',
        ),
      },
    );
    // The commit was held back, for instance during syncing. The dialog stays open with what was
    // filled in, so saving can be tried again.
    if (!isKept) return;
  } catch (error) {
    dialog.fail(t((error as Error).message));
    return;
  }
  // Closing clears context, so nothing after this line may rely on it.
  dialog.close();
  app.notify(say('Je receptvoorkeur is bewaard.', 'Your recipe preference is saved.'));
}

export function save(form: HTMLFormElement): void {
  if (!context) return;
  // Own text and products have no food, and the swap says so with null instead of undefined.
  const { food = null, product } = context;
  const given = new FormData(form);
  keep({
    // What everybody calls it is kept in Dutch, and shown in the language of the moment.
    name: swapFoods().find((one) => one.food === food)?.name ?? String(given.get('name')),
    food,
    amount: readNumber(given.get('amount')) ?? Number.NaN,
    unit: given.get('unit') === 'ml' ? 'ml' : 'g',
    ...(product && { product }),
  });
}

function open(recipeId: string, index: number): void {
  const account = accountId();
  // The original gives the line to replace, while find below gives the recipe as it is now, with
  // any swap. Both are read at the same index.
  const recipe = RecipeBook.originals().find(({ id }) => id === recipeId);
  // An unknown recipe or an index without an ingredient ends here, which is what allows lineOf to
  // skip the check.
  if (!account || app.locked() || !recipe?.ingredients[index]) return;
  const line = RecipeBook.find(recipeId)?.ingredients[index];
  const swapped = isSwapped(line) ? line : undefined;
  context = {
    account,
    recipe,
    index,
    swapped,
    stored: storedText(),
    isOnline: false,
    food: swapped?.food,
    product: swapped?.product && structuredClone(swapped.product),
  };
  // Has to come after context is set, because draw does nothing without it.
  dialog.open();
}

/**
 * Each key is the attribute on a button. The handler gets the attribute's value and, where needed,
 * the element: the value is text, hence Number, and the recipe comes from data-recipe.
 */
export const presses: Readonly<Record<string, Action>> = {
  'data-replace-ingredient': (index, { dataset: { recipe = '' } }) => open(recipe, Number(index)),
  'data-replacement-food': chooseFood,
  'data-replacement-online'() {
    if (!context) return;
    showOnline(!context.isOnline);
    // Moves to the name field on opening, not on closing, because the search works with what is
    // typed there.
    if (context.isOnline) nameField().focus();
  },
  'data-replacement-scan': () => openScanner({ select: chooseProduct, foods: scannedBefore }),
  'data-replacement-restore': () => keep(),
};

/** The values of a label hold for its own unit. */
export function settleUnit(): void {
  const unit = context?.product?.unit;
  // Without a product either unit will do. The comparison also ends the round that the event below
  // may start: by then the units are equal.
  if (!unit || unitField().value === unit) return;
  unitField().value = unit;
  unitField().dispatchEvent(new Event('change', { bubbles: true }));
  app.notify(
    say(
      'Gebruik de eenheid van het etiket voor een juiste berekening.',
      'Use the label unit for an accurate calculation.',
    ),
  );
}
