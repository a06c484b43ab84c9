import { TavoContentInfo } from '../../kit/content-notes';
import { tell } from '../../kit/dom';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { breakable } from '../../kit/soft-breaks';
import { say, TavoI18n } from '../../language';
import { shown } from '../../nutrition/energy/rules';
import { firstTime } from '../preferences';
import { type LibraryRecipe, RecipeBook } from './book';
import { TavoRecipeDietary } from './dietary';
import { heart, showHearts } from './favourites';
import {
  find,
  isOfKind,
  type Kind,
  kinds,
  noFilters,
  type Order,
  orders,
  perServing,
  readAhead,
  recipeTime,
  sourcesOf,
} from './finder';
import { dish, photoOf, picture } from './picture';
import { person, settleFilters, view } from './state';

const { t } = TavoI18n;

const kindNames: Record<Kind, readonly [string, string]> = {
  all: ['Alles', 'All'],
  meals: ['Maaltijden', 'Meals'],
  snacks: ['Snacks', 'Snacks'],
  breakfast: ['Ontbijt', 'Breakfast'],
  lunch: ['Lunch', 'Lunch'],
};

const orderNames: Record<Order, readonly [string, string]> = {
  name: ['Naam A–Z', 'Name A–Z'],
  time: ['Snelst klaar', 'Ready soonest'],
  active: ['Minste bereidingstijd', 'Least preparation time'],
  kcal: ['Minste kcal per portie', 'Lowest calories per serving'],
  protein: ['Meeste eiwit per portie', 'Highest protein per serving'],
};

const sourceIcons: Readonly<Record<string, string>> = {
  all: '🍽️',
  kip: '🍗',
  rund: '🥩',
  varken: '🥓',
  vis: '🐟',
  vega: '🥚',
  vegan: '🌱',
};

const steps = {
  time: [15, 30, 45, 60],
  meals: { kcal: [400, 500, 600, 800], protein: [20, 30, 40, 50] },
  snacks: { kcal: [100, 150, 200, 300], protein: [5, 8, 12, 15] },
} as const;

const pressed = (is: boolean): Markup => html` aria-pressed="${String(is)}"`;

// ---- What stands above the recipes

const isChoosy = (): boolean => {
  const { preferences } = person();
  return (
    preferences !== undefined && (preferences.diet !== 'all' || preferences.exclude.length > 0)
  );
};

/** Opens what is never shown; a dot tells that something is left out. */
function gear(): Markup {
  const label = isChoosy()
    ? say('Receptvoorkeuren (uitsluitingen actief)', 'Recipe preferences (exclusions active)')
    : say('Receptvoorkeuren', 'Recipe preferences');
  return html`<button type="button" class="round-tool${isChoosy() && ' has-dot'}" data-recipe-preferences aria-label="${label}" title="${say('Receptvoorkeuren', 'Recipe preferences')}">${TavoIcons.icon('gear', { size: 22 })}</button>`;
}

/** One dish stands for each kind: the first with a photo. */
function face(kind: Kind): LibraryRecipe | undefined {
  // The first of all recipes and the first meal would be the same picture twice.
  const offset = kinds.indexOf(kind) * 7;
  const own = RecipeBook.recipes().filter((recipe) => isOfKind(recipe, kind));
  const photographed = own.filter(photoOf);
  const from = photographed.length > 0 ? photographed : own;
  return from[offset % from.length];
}

function finder(): Markup {
  const { query, favourites, kind } = view.filters;
  return html`
    <section class="finder" aria-label="${say('Recepten zoeken', 'Search recipes')}">
      <div class="recipe-search">
        <label class="recipe-search-field">${TavoIcons.icon('search')}<span class="visually-hidden">${say('Zoek iets lekkers', 'Search for something tasty')}</span><input type="search" id="recipe-search" data-at-once maxlength="80" autocomplete="off" enterkeyhint="search" placeholder="${say('Zoek gerecht of ingrediënt', 'Search dish or ingredient')}" value="${query}"></label>
        <button type="button" class="round-tool" data-recipe-favourites${pressed(favourites)} aria-label="${say('Mijn favorieten', 'My favourites')}">${TavoIcons.icon('heart', { size: 22, className: favourites ? 'heart is-on' : 'heart' })}</button>
        ${gear()}
      </div>
      <div class="recipe-kinds" role="group" aria-label="${say('Soort recept', 'Recipe type')}">${kinds.map(
        (one) =>
          html`<button type="button" data-recipe-kind="${one}"${pressed(one === kind)}>${dish(face(one))}${say(...kindNames[one])}</button>`,
      )}</div>
    </section>`;
}

function resultsHead(): Markup {
  const { order } = view.filters;
  return html`
    <div class="recipe-results">
      <p class="recipe-count"></p>
      <button type="button" class="pill-button" data-recipe-filters aria-controls="recipe-filters" aria-expanded="${String(view.filtersOpen)}">${TavoIcons.icon('filter', { size: 18, stroke: 2 })}Filters<b hidden></b></button>
      <label class="recipe-order"><span class="visually-hidden">${say('Sorteren op', 'Sort by')}</span><select id="recipe-order" data-recipe-order data-at-once>${orders.map(
        (one) =>
          html`<option value="${one}"${one === order && html` selected`}>${say(...orderNames[one])}</option>`,
      )}</select></label>
    </div>`;
}

// ---- Filters

type Group = 'source' | 'category' | 'time' | 'basis' | 'kcal' | 'protein' | 'allergen';

const chip = (group: Group, value: string | number, label: string, className = 'chip'): Markup =>
  html`<button type="button" class="${className}" data-recipe-chip="${group}" data-value="${value}" aria-pressed="false">${label}</button>`;

const row = (group: Group, title: string, chips: readonly Markup[], more?: Markup): Markup => html`
  <div class="filter-row"><strong id="filter-${group}">${title}</strong>
    <div class="chips is-scrolling" role="group" aria-labelledby="filter-${group}">${chips}</div>${more}
  </div>`;

const allergenName = (id: string): string => {
  const [, dutch, english] = TavoRecipeDietary.allergens.find(([one]) => one === id)!;
  return say(dutch, english);
};
const sourceName = (id: string): string => {
  const [, dutch, english] = TavoRecipeDietary.sources.find(([one]) => one === id)!;
  return say(dutch, english);
};

function allergens(): Markup | false {
  const never: readonly string[] = person().preferences?.exclude ?? [];
  const left = TavoRecipeDietary.allergens.filter(([id]) => !never.includes(id));
  return (
    left.length > 0 &&
    html`
    <details class="fold allergens" id="recipe-allergens"${view.filters.avoided.length > 0 && html` open`}>
      <summary><span class="row">${TavoIcons.icon('leaf')}${say('Allergenen vermijden', 'Avoid allergens')} <span class="numbers" data-avoided></span></span></summary>
      <div class="stack is-tight">
        <div class="chips">${left.map(([id]) => chip('allergen', id, allergenName(id)))}</div>
        <p class="small muted">${TavoRecipeDietary.notes.hidden}</p>
        <p class="small muted">${TavoRecipeDietary.notes.warning}</p>
      </div>
    </details>`
  );
}

function filters(): Markup {
  const { kind } = view.filters;
  const recipes = RecipeBook.recipes();
  const available = sourcesOf(recipes, kind, person().preferences);
  const limits = kind === 'snacks' ? steps.snacks : steps.meals;
  const none = say('Geen grens', 'No limit');
  const categories = [
    ...new Set(recipes.filter(({ type }) => type === 'snacks').map(({ category }) => category)),
  ];
  return html`
      <div class="filter-row is-whole"><strong id="filter-source">${say('Eiwitbron', 'Protein source')}</strong>
        <div class="food-kinds" role="group" aria-labelledby="filter-source">${TavoRecipeDietary.sources
          .filter(([id]) => available.has(id))
          .map(
            ([id]) =>
              html`<button type="button" data-recipe-chip="source" data-value="${id}" aria-pressed="false"><span aria-hidden="true">${sourceIcons[id]}</span>${sourceName(id)}</button>`,
          )}</div>
      </div>
      ${
        kind === 'snacks' &&
        row('category', say('Soort', 'Type'), [
          chip('category', '', say('Alles', 'All')),
          ...categories.map((one) => chip('category', one, t(one))),
        ])
      }
      ${row(
        'time',
        say('Tijd', 'Time'),
        [
          chip('time', 0, say('Alle tijden', 'All times')),
          ...steps.time.map((most) => chip('time', most, `≤ ${most} min`)),
        ],
        html`<div class="basis"><span id="filter-basis">${say('Tijd telt als', 'Time measured as')}</span><div class="segments" role="group" aria-labelledby="filter-basis">${chip('basis', 'total', say('Totaal', 'Total'), '')}${chip('basis', 'active', say('Actief', 'Active'), '')}</div></div>`,
      )}
      ${row('kcal', say('Kcal per portie', 'Kcal per serving'), [
        chip('kcal', 0, none),
        ...limits.kcal.map((most) => chip('kcal', most, `≤ ${most}`)),
      ])}
      ${row('protein', say('Eiwit per portie', 'Protein per serving'), [
        chip('protein', 0, none),
        ...limits.protein.map((least) => chip('protein', least, `≥ ${least} g`)),
      ])}
      ${allergens()}
      <button type="button" class="button is-plain is-small clear" data-recipe-clear>${say('Alles wissen', 'Clear all')}</button>`;
}

/** Opens or closes the filters, which are only there while they are open. */
export function showFilters(section: HTMLElement): void {
  const panel = section.querySelector<HTMLElement>('#recipe-filters')!;
  panel.hidden = !view.filtersOpen;
  redraw(panel, view.filtersOpen ? filters() : html``);
  showChips(section);
}

/** The chosen chips; what is drawn anew meanwhile would lose its place in a row that scrolls. */
function showChips(section: HTMLElement): void {
  const { avoided, ...filters } = view.filters;
  for (const button of section.querySelectorAll<HTMLElement>('[data-recipe-chip]')) {
    const { recipeChip, value = '' } = button.dataset;
    const group = recipeChip as Group;
    const isOn = group === 'allergen' ? avoided.includes(value) : String(filters[group]) === value;
    button.ariaPressed = String(isOn);
  }
  const count = section.querySelector('[data-avoided]');
  if (count) count.textContent = avoided.length > 0 ? `(${avoided.length})` : '';
}

/** What the chips say that narrow the list, with the filters that take each away. */
function active(): { id: string; label: string }[] {
  const { time, basis, source, category, kcal, protein, avoided } = view.filters;
  const chips: (false | { id: string; label: string })[] = [
    time > 0 && {
      id: 'time',
      label: `${basis === 'active' ? say('Actief', 'Active') : say('Totale tijd', 'Total time')} ≤ ${time} min`,
    },
    source !== 'all' && {
      id: 'source',
      label: `${say('Eiwitbron', 'Protein source')}: ${sourceName(source)}`,
    },
    category !== '' && { id: 'category', label: t(category) },
    kcal > 0 && { id: 'kcal', label: `≤ ${kcal} kcal` },
    protein > 0 && { id: 'protein', label: `≥ ${protein} g ${say('eiwit', 'protein')}` },
    ...avoided.map((id) => ({
      id: `allergen-${id}`,
      label: `${say('Allergenen vermijden', 'Avoid allergens')}: ${allergenName(id)}`,
    })),
  ];
  return chips.filter((one) => one !== false);
}

function activeFilters(): Markup {
  const chips = active();
  const { query, favourites, order } = view.filters;
  const isAny = chips.length > 0 || query.trim() !== '' || favourites || order !== noFilters.order;
  return html`${chips.map(
    ({ id, label }) =>
      html`<button type="button" data-recipe-unfilter="${id}" aria-label="${say('Verwijder filter', 'Remove filter')}: ${label}">${label}${TavoIcons.icon('close', { size: 14, stroke: 2.4 })}</button>`,
  )}${isAny && html`<button type="button" class="reset" data-recipe-reset>${say('Wis filters', 'Clear filters')}</button>`}`;
}

// ---- Cards

/** From two hours on people think in hours. */
function timeText(total: number | null): string {
  if (total === null) return say('Tijd onbekend', 'Time unknown');
  return total < 120 ? `${shown(total)} min` : `${shown(total / 60, 1)} ${say('uur', 'h')}`;
}

const cardKind = ({ type, meal }: LibraryRecipe): string =>
  type === 'snacks' ? 'Snack' : meal ? say(...kindNames[meal]) : say('Hoofdgerecht', 'Main dish');

/** What a dish is, in at most three words of which the first is its kind. */
function tags(recipe: LibraryRecipe): Markup[] {
  const { kcal, protein } = perServing(recipe);
  const { total } = recipeTime(recipe);
  const { vegan, vegetarian } = TavoRecipeDietary.classify(recipe);
  const all: (false | readonly [tone: string, label: string])[] = [
    ['brand', cardKind(recipe)],
    protein !== null && protein >= 25 && ['food', say('Eiwitrijk', 'High protein')],
    vegan ? ['mint', 'Vegan'] : vegetarian && ['mint', say('Vegetarisch', 'Vegetarian')],
    total !== null && total <= 15 && ['gold', say('Snel', 'Quick')],
    kcal !== null && kcal <= 350 && ['calm', say('Licht', 'Light')],
  ];
  return all
    .filter((tag) => tag !== false)
    .slice(0, 3)
    .map(([tone, label]) => html`<span class="tag-${tone}">${label}</span>`);
}

function card(recipe: LibraryRecipe): Markup {
  const time = timeText(recipeTime(recipe).total);
  const { kcal } = perServing(recipe);
  const energy = kcal !== null && `${shown(Math.round(kcal))} kcal`;
  return html`
    <article class="recipe-card">
      <button type="button" class="recipe-open" data-snack="${recipe.id}">
        <span class="recipe-photo">${picture(recipe, 'card')}<span class="facts" aria-hidden="true"><span>${TavoIcons.icon('clock', { size: 15, stroke: 2 })}${time}</span>${energy && html`<span>${TavoIcons.icon('flame', { size: 15, stroke: 2 })}${energy}</span>`}</span></span>
        <strong>${breakable(t(recipe.name))}</strong><span class="visually-hidden">${time} ${say('totaal', 'total')}${energy && `, ${energy}`}</span>
        <span class="tags">${tags(recipe)}</span>
        ${recipe.reviewStatus === 'pending' && html`<small class="muted">${say('Nieuw · nog te controleren', 'New · awaiting review')}</small>`}
      </button>
      ${heart(recipe)}
    </article>`;
}

const cards = new WeakMap<LibraryRecipe, { language: string; element: Element }>();

/** A card is made once: filtering only moves those that are there. */
function cardOf(recipe: LibraryRecipe): Element {
  const language = TavoI18n.language();
  const known = cards.get(recipe);
  if (known?.language === language) return known.element;
  const template = document.createElement('template');
  fill(template, card(recipe));
  const element = template.content.firstElementChild!;
  cards.set(recipe, { language, element });
  return element;
}

const nothing = (): Markup => html`
  <div class="empty card">
    ${TavoIcons.tile('search', 'food')}
    <h3>${say('Geen recept gevonden.', 'No recipe found.')}</h3>
    <p>${say('Probeer een ander ingrediënt of zet de filters uit.', 'Try another ingredient or switch off the filters.')}</p>
    <button type="button" class="button" data-recipe-reset>${say('Wis filters', 'Clear filters')}</button>
  </div>`;

/** As many as a phone or a desktop shows at a time. */
const IN_SIGHT = 7;
let following: ReturnType<typeof setTimeout> | undefined;

/** Shows the cards; with `soon` those out of sight follow after the answer is on the screen. */
function showCards(grid: Element, found: readonly LibraryRecipe[], soon: boolean): void {
  clearTimeout(following);
  if (found.length === 0) {
    redraw(grid, nothing());
    return;
  }
  const all = found.slice(0, view.shown);
  const isNew = (recipe: LibraryRecipe) => !cards.has(recipe);
  const isHeavy = soon && all.slice(IN_SIGHT).some(isNew);
  if (isHeavy)
    following = setTimeout(() => {
      if (!grid.isConnected) return;
      showCards(grid, found, false);
      showHearts(grid);
    }, 60);
  const wanted = (isHeavy ? all.slice(0, IN_SIGHT) : all).map(cardOf);
  const isSame =
    wanted.length === grid.children.length &&
    wanted.every((element, place) => element === grid.children[place]);
  if (!isSame) grid.replaceChildren(...wanted);
}

// ---- The page

const hiddenNote = (count: number): Markup =>
  html`${TavoIcons.icon('leaf', { size: 18 })}<span>${count} ${
    count === 1
      ? say('gerecht verborgen door je voorkeuren', 'dish hidden by your preferences')
      : say('gerechten verborgen door je voorkeuren', 'dishes hidden by your preferences')
  }</span><button type="button" data-recipe-preferences>${say('Voorkeuren aanpassen', 'Change preferences')}</button>`;

/** Brings the results in line with the filters; everything else on the page stays as it is. */
export function showResults(section: HTMLElement, soon = false): void {
  const part = (selector: string) => section.querySelector<HTMLElement>(selector)!;
  const grid = section.querySelector('.recipe-grid');
  if (!grid) return;
  const { found, hidden } = find(RecipeBook.recipes(), view.filters, person());
  const count = part('.recipe-count');
  const before = count.textContent;
  redraw(
    count,
    html`<span><strong>${found.length}</strong> ${found.length === 1 ? say('recept', 'recipe') : say('recepten', 'recipes')}</span>`,
  );
  // In one sentence: of a place that changes in parts, a screen reader tells the parts.
  if (before && before !== count.textContent) tell(count.textContent);
  const chips = active().length;
  const badge = part('[data-recipe-filters] > b');
  badge.hidden = chips === 0;
  badge.textContent = String(chips);
  redraw(part('.active-filters'), activeFilters());
  showChips(section);
  const note = part('.hidden-note');
  note.hidden = hidden === 0;
  redraw(note, hidden > 0 ? hiddenNote(hidden) : html``);
  showCards(grid, found, soon);
  showHearts(section);
  const left = found.length - view.shown;
  const next = part('[data-recipe-more]');
  next.hidden = left <= 0;
  next.textContent = `${say('Meer recepten tonen', 'Show more recipes')} (${Math.min(24, left)})`;
}

const site = (address: string, name: string): Markup =>
  html`<a href="${address}" target="_blank" rel="noopener noreferrer">${name}</a>`;

function about(): Markup {
  const recipes = RecipeBook.originals();
  const snacks = recipes.filter(({ type }) => type === 'snacks').length;
  const meals = recipes.length - snacks;
  return html`
    <details class="fold recipes-about" id="recipes-about">
      <summary>${say('Over recepten en voedingswaarden', 'About recipes and nutrition')}</summary>
      <div class="stack is-tight small">
        ${TavoContentInfo.recipes()}
        <p>${say(
          `${meals} maaltijden en ${snacks} snacks. Recepten samengesteld met AI en inhoudelijk gecontroleerd door de maker van Tavomi. Bereidingstijden en voedingswaarden zijn schattingen.`,
          `${meals} meals and ${snacks} snacks. Recipes put together with AI and checked by the maker of Tavomi. Preparation times and nutrition values are estimates.`,
        )}</p>
        <p>${say(
          'Zelfgemaakt betekent niet automatisch caloriearm. De voedingsfilters gebruiken de opgegeven portie. Grotere hoeveelheden kunnen extra snijwerk en bakrondes vragen.',
          'Home-made does not always mean low in calories. The nutrition filters use the stated serving. Larger amounts may take extra chopping and extra batches.',
        )}</p>
        <p>${say('Inspiratie:', 'Inspiration:')} ${site('https://www.voedingscentrum.nl/recepten.aspx', 'Voedingscentrum')} · ${site('https://www.bhf.org.uk/informationsupport/support/healthy-living/healthy-eating/recipe-finder', 'British Heart Foundation')} · ${site('https://www.bbcgoodfood.com/recipes/collection/healthy-recipes', 'Good Food')}</p>
      </div>
    </details>`;
}

/** In which language the recipes were read for the search. */
let ahead: string | undefined;

export function drawList(section: HTMLElement): void {
  settleFilters();
  redraw(
    section,
    html`
      ${firstTime()}
      ${finder()}
      ${resultsHead()}
      <section class="recipe-filters card" id="recipe-filters" aria-label="Filters"${!view.filtersOpen && html` hidden`}>${view.filtersOpen && filters()}</section>
      <div class="active-filters" role="group" aria-label="${say('Actieve filters', 'Active filters')}"></div>
      <p class="hidden-note" hidden></p>
      <div class="recipe-grid"></div>
      <button type="button" class="button is-wide" data-recipe-more hidden></button>
      ${about()}`,
  );
  showResults(section);
  if (ahead === TavoI18n.language()) return;
  ahead = TavoI18n.language();
  readAhead(RecipeBook.recipes());
}
