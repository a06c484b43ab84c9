/*
 * Connects the recipe library to the app: it draws either the open recipe or the list, and turns
 * presses, field changes and typing into changes of the shared `view` in state. Handlers change
 * `view` first and then redraw just what depends on it, from the results alone to the whole
 * screen. Opening, leaving and changing kind go through `app.navigate` with a place, and `follow`
 * turns such a place back into `view`. Scroll positions are kept under a key derived from that
 * same `view`.
 */
import './parts.css';
import './recipes.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { fill } from '../../kit/markup';
import { TavoScrollMemory } from '../../kit/scroll';
import { app } from '../../modules/app';
import type { Action, Place, Screen } from '../../modules/feature';
import { RecipeBook } from './book';
import { showHearts, toggleFavourite } from './favourites';
import { noFilters, type Order } from './finder';
import { drawList, showFilters, showResults } from './list';
import { answerUsual, backToYield, drawRecipe, step, takeAmounts } from './page';
import { drawing } from './picture';
import { chooseKind, filter, isKind, more, openRecipe, view } from './state';
import { keepPlace } from './stepper';

const section = (): HTMLElement => document.getElementById('view-snacks')!;
const results = (): void => showResults(section(), true);

/** Where the open recipe is told in the history and the address. */
const placeOf = (recipe?: string): Place => ({
  ...(recipe && { snack: recipe }),
  ...(view.filters.kind !== 'all' && { recipeKind: view.filters.kind }),
});

/**
 * Shared by `open`, which forgets a position, and `scrollKey`, which names the current one; the
 * two must agree or a reopened recipe would not start at its top.
 */
const keyOf = (recipe: string): string => `snacks:recipe:${recipe}`;

/** Follows the history to a recipe or to the list. */
export function follow({ snack, recipeKind }: Place): void {
  // An unknown kind falls back to the current one, for which `chooseKind` returns without touching
  // the filters.
  if (recipeKind !== undefined || !snack)
    chooseKind(isKind(recipeKind) ? recipeKind : view.filters.kind);
  // An id that the book doesn't know leaves no recipe open, so the list is drawn.
  view.open = snack !== undefined && RecipeBook.find(snack) ? snack : undefined;
}

function open(id: string): void {
  const recipe = RecipeBook.find(id);
  if (!recipe) return;
  // Whoever opens a recipe starts at its top; whoever comes back to it goes on where they were.
  TavoScrollMemory.forget(keyOf(id));
  app.navigate('snacks', { place: placeOf(id) });
  TavoMetrics.track('recipe_opened', { category: recipe.type });
  document.getElementById('recipe-name')?.focus({ preventScroll: true });
}

function toList(): void {
  // Read before navigating, because `follow` clears `view.open` for a place without a recipe. The
  // id is needed afterwards to put the focus back on the card that was opened.
  const last = view.open;
  app.navigate('snacks', { place: placeOf(), replace: true });
  section().querySelector<HTMLElement>(`[data-snack="${last}"]`)?.focus({ preventScroll: true });
}

/**
 * Allergens toggle within a list: with ['a', 'b'] avoided, pressing 'b' leaves ['a'] and pressing
 * 'c' gives ['a', 'b', 'c']. Other groups hold a single value, which the data attribute gives as
 * text, so the three numeric ones are converted: '30' becomes 30.
 */
function pressChip(group: string, { dataset: { value = '' } }: HTMLElement): void {
  const { avoided } = view.filters;
  if (group === 'allergen')
    filter({
      avoided: avoided.includes(value) ? avoided.filter((id) => id !== value) : [...avoided, value],
    });
  else if (group === 'time' || group === 'kcal' || group === 'protein')
    filter({ [group]: Number(value) });
  else filter({ [group]: value });
  results();
}

/** Takes one filter away, by what its chip is called. */
function unfilter(id: string): void {
  // The defaults come from `noFilters`, so taking a chip away equals never having set it. `time`
  // and `basis` go back together, and an id that matches no branch resets `protein`.
  const { source, category, time, basis, kcal, protein } = noFilters;
  if (id.startsWith('allergen-'))
    filter({ avoided: view.filters.avoided.filter((one) => `allergen-${one}` !== id) });
  else if (id === 'time') filter({ time, basis });
  else if (id === 'source') filter({ source });
  else if (id === 'category') filter({ category });
  else if (id === 'kcal') filter({ kcal });
  else filter({ protein });
  results();
}

export const presses: Readonly<Record<string, Action>> = {
  'data-snack': open,
  'data-recipe-back': toList,
  'data-recipe-kind'(kind) {
    // The attribute is plain text; this check narrows it to a `Kind` before it reaches the
    // filters.
    if (!isKind(kind)) return;
    chooseKind(kind);
    app.navigate('snacks', { place: placeOf(), replace: true });
    section()
      .querySelector<HTMLElement>(`[data-recipe-kind="${kind}"]`)
      ?.focus({ preventScroll: true });
  },
  'data-recipe-favourites'() {
    filter({ favourites: !view.filters.favourites });
    app.redraw();
  },
  'data-recipe-favourite'(id) {
    toggleFavourite(id);
    showHearts(section());
    // Hearts decide which recipes are listed just while the favourites filter is on, so otherwise
    // updating the hearts is enough.
    if (view.filters.favourites && !view.open) results();
  },
  'data-recipe-filters'(_, button) {
    view.filtersOpen = !view.filtersOpen;
    button.ariaExpanded = String(view.filtersOpen);
    showFilters(section());
  },
  'data-recipe-chip': pressChip,
  'data-recipe-unfilter': unfilter,
  'data-recipe-clear'() {
    // The three named fields are taken out so that `chips` lacks them and `filter` leaves the
    // search, favourites and order as they are.
    const { query, favourites, order, ...chips } = noFilters;
    filter(chips);
    results();
  },
  'data-recipe-reset'() {
    filter(noFilters);
    app.redraw();
    section().querySelector<HTMLInputElement>('#recipe-search')!.value = '';
  },
  'data-recipe-more'() {
    // Raises the number of cards by a page of 24, so 24 becomes 48; a later `filter` call sets it
    // back to 24.
    more();
    showResults(section());
  },
  'data-recipe-step': (name, button) =>
    keepPlace(button, `recipe-${name}`, () => step(section(), name, Number(button.dataset.by))),
  'data-recipe-yield': () => backToYield(section()),
  'data-recipe-usual': (answer) => answerUsual(section(), answer === 'yes'),
};

export const changes: Readonly<Record<string, Action>> = {
  'data-recipe-order'(_, field) {
    filter({ order: (field as HTMLSelectElement).value as Order });
    results();
  },
};

function typed({ target }: Event): void {
  // One listener serves every field in the section, so the target tells which was typed in; the
  // check also gives access to `value`.
  if (!(target instanceof HTMLInputElement)) return;
  if (target.id === 'recipe-search') {
    filter({ query: target.value });
    results();
  } else if (target.matches('[data-recipe-amount]')) takeAmounts(section());
}

/** A photo that does not come gives way to the drawing of its recipe. */
function drawInstead({ target }: Event): void {
  if (!(target instanceof HTMLImageElement) || !target.matches('[data-recipe-photo]')) return;
  const frame = target.parentElement!;
  // The photo may sit in a card or in an opened recipe, which carry the id in different
  // attributes; the nearest card is tried first.
  const id =
    frame.closest<HTMLElement>('[data-snack]')?.dataset.snack ??
    frame.closest<HTMLElement>('[data-open-recipe]')?.dataset.openRecipe;
  const recipe = id && RecipeBook.find(id);
  if (!recipe) return;
  const template = document.createElement('template');
  fill(template, drawing(recipe));
  frame.querySelector('.photo-label')?.remove();
  target.replaceWith(template.content);
}

/**
 * Lets `draw` call `listen` each time while the setup runs once per element. Being weak, it
 * doesn't keep a removed element in memory.
 */
const listening = new WeakSet<HTMLElement>();

function listen(element: HTMLElement): void {
  if (listening.has(element)) return;
  listening.add(element);
  element.translate = false;
  element.addEventListener('input', typed);
  // Error events of images don't bubble, so the section can catch them only in the capture phase,
  // hence `true`.
  element.addEventListener('error', drawInstead, true);
}

/**
 * Without an open recipe the key follows the kind, so the list of each kind has its own position.
 */
const scrollKey = (): string => (view.open ? keyOf(view.open) : `snacks:${view.filters.kind}`);

export const recipesScreen: Screen = {
  title: 'Recepten',
  scrollKey,
  draw(element) {
    TavoScrollMemory.begin(scrollKey());
    listen(element);
    const recipe = openRecipe();
    document.body.classList.toggle('has-recipe', recipe !== undefined);
    if (recipe) drawRecipe(element, recipe);
    else drawList(element);
  },
};

export { forgetView } from './state';
