/*
 * Draws the step in which somebody picks what was eaten, or an ingredient for a dish that is being
 * composed, and passes the picked item on to the amount step. What the lists show follows from one
 * module-level view of text, category and visible count. Typing or pressing a filter goes through
 * `change`, which replaces that view and redraws the results without touching the search field. A
 * draft that is picking changes the heading, the suggestions and the buttons offered. The view
 * goes along as `back`, and `choose` accepts an earlier one to restore the list.
 */
import { day } from '../../../ground/days';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { outdate, redraw } from '../../../kit/redraw';
import { say, TavoI18n } from '../../../language';
import { shown } from '../../energy/rules';
import { foodPicture } from '../../foods/pictures';
import { TavoLocalPortions } from '../../foods/portions';
import { PelaFoodSearch } from '../../scan/online-search';
import { type MealName, PelaDiaryCore } from '../diary-core';
import {
  categories,
  favourites,
  type Item,
  isOwn,
  itemOf,
  meantText,
  recents,
  search,
  settled,
  shownName,
} from '../products';
import { mealPortion } from '../recipes';
import { formDay, session } from '../session';
import { longDay, mealName } from '../words';
import { draft } from './draft';
import { failure, head, isShown, type Step, sheet, show, steps, type View } from './steps';

/**
 * Both the length of the first list and what each press on "more" adds, so 12, 24, 36.
 */
const PAGE = 12;
const start: View = { text: '', category: undefined, visible: PAGE };
/**
 * Replaced as a whole and not altered in place, so a view handed out as `back` or through
 * `currentView` stays as it was at that moment.
 */
let view = start;

export const currentView = (): View => view;

/**
 * Without a draft this is false, which makes logging a meal the ordinary case.
 */
const picking = (): boolean => draft()?.picking === true;

/** The part of a name that was typed. */
function marked(name: string): Markup | string {
  const query = view.text.trim();
  // An empty query gets -1 by hand, because `indexOf('')` gives 0 and would put an empty mark
  // before the name.
  const place = query ? name.toLowerCase().indexOf(query.toLowerCase()) : -1;
  // A name can be listed without holding the typed text, for instance after a corrected query, and
  // then stays plain.
  if (place < 0) return name;
  // For "Kipfilet" and the query "FIL" the place is 3 and the end 6, which gives "Kip", "fil" and
  // "et". The pieces are cut from the name itself, so its own capitals stay.
  const end = place + query.length;
  return html`${name.slice(0, place)}<mark>${name.slice(place, end)}</mark>${name.slice(end)}`;
}

/** What 100 of a product or one portion of a recipe gives. */
function facts(item: Item): Markup | string {
  if (item.recipe) {
    // A recipe counts per unit and may lack its energy. That is told as unknown, since a 0 would
    // read as a real value.
    const { kcal } = item.perUnit;
    const unit =
      item.unit === mealPortion
        ? say('volwassen portie', 'adult portion')
        : say('stuk / portie', 'piece / portion');
    const energy =
      kcal !== null && Number.isFinite(kcal)
        ? `${shown(kcal)} kcal`
        : say('Voedingswaarden onbekend', 'Nutrition unknown');
    return html`<b>${say('Recept', 'Recipe')}</b> · ${say('per', 'per')} ${unit} · ${energy}`;
  }
  const { sourceAmount } = TavoLocalPortions.measure(item, 'weight');
  const energy = `${shown(item.per100.kcal * sourceAmount)} kcal ${say('per', 'per')} 100 ${TavoLocalPortions.inputUnit(item)}`;
  // There may be no portion to choose; `first` is then undefined and the line ends after the
  // energy.
  const [first] = TavoLocalPortions.choices(item);
  return html`${isOwn(item) && html`<b>${say('Eigen product', 'My food')}</b> · `}${energy}${first && ` · ${first[1]}`}`;
}

function row(found: Item): Markup {
  // Name, picture, facts and id are all taken from the settled item, so one row can't mix two
  // versions of it.
  const item = settled(found);
  const name = shownName(item);
  return html`
    <li>
      <button type="button" class="entry" data-diary-product="${item.id}">${foodPicture(item)}<span class="list-text"><strong>${marked(name)}</strong><small>${facts(item)}</small></span></button>
      ${isOwn(item) && html`<button type="button" class="icon-button" data-custom-edit="${item.id}" aria-label="${say(`${name} bewerken`, `Edit ${name}`)}">${TavoIcons.icon('pencil')}</button>`}
    </li>`;
}

const tile = (item: Item): Markup => html`
  <li><button type="button" data-diary-product="${item.id}">${foodPicture(item, true)}<strong>${shownName(item)}</strong></button></li>`;

/** What this person eats, before a letter is typed. */
function known(): Markup {
  // Recent items are asked for with the same flag as the search, so while a dish is composed both
  // choose from what can go into one.
  const forDish = picking();
  const last = recents(forDish);
  // Somebody without recent items gets a hint only. The hint for a dish leaves out the barcode,
  // because the scan button isn't drawn then.
  if (last.length === 0) {
    const hint = forDish
      ? say('Typ een product of blader op categorie.', 'Type a product or browse by category.')
      : say(
          'Typ wat je at, scan een barcode of blader op categorie.',
          'Type what you ate, scan a barcode or browse by category.',
        );
    return html`<p class="muted">${hint}</p>`;
  }
  const { meal } = session();
  // Favourites belong to a meal, and an ingredient is chosen for a dish, so that list stays empty
  // while picking.
  const usual = forDish ? [] : favourites(meal);
  const title = say(`Vaak bij ${meal.toLowerCase()}`, `Often with ${mealName(meal).toLowerCase()}`);
  return html`
    ${
      usual.length > 0 &&
      html`<h3>${meal === 'Tussendoor' ? say('Vaak tussendoor', 'Often as a snack') : title}</h3><ul class="usual">${usual.map(tile)}</ul>`
    }
    <h3>${say('Onlangs gegeten', 'Recently eaten')}</h3>
    <ul class="recent">${last.map(tile)}</ul>`;
}

/** Open while a category is chosen, and for somebody who has nothing to choose from yet. */
function browse(isNew = false): Markup {
  // The Dutch name is the key in `data-diary-category` and in the comparison; only the text on the
  // chip is translated.
  const { category } = view;
  return html`
    <details class="fold" data-fold="${isNew ? 'browse-first' : 'browse'}"${(category || isNew) && html` open`}>
      <summary>${say('Bladeren op categorie', 'Browse by category')}</summary>
      <div class="chips">${categories(picking()).map(
        (name) =>
          html`<button type="button" class="chip" data-diary-category="${name}" aria-pressed="${String(name === category)}">${TavoI18n.t(name)}</button>`,
      )}</div>
    </details>`;
}

/**
 * Says which category is on, or that it is the reason for an empty list. Without a category there
 * is nothing to clear and the line is left out.
 */
function filterLine(isEmpty: boolean): Markup | false {
  const { text, category } = view;
  if (!category) return false;
  // The second search, without the category, runs only when the first found nothing and something
  // was typed. If "kaas" gives 0 in the chosen category and 3 without it, the line says that the
  // filter hides products.
  const hides =
    isEmpty &&
    text.trim() !== '' &&
    search({ text, category: undefined, forDish: picking() }).length > 0;
  return html`
    <div class="row is-apart">
      <p class="small">${hides ? say('Je filter verbergt passende producten.', 'Your filter is hiding matching products.') : `${say('Categorie: ', 'Category: ')}${TavoI18n.t(category)}`}</p>
      <button type="button" class="button is-small" data-clear-product-category>${say('Alle producten', 'All foods')}</button>
    </div>`;
}

/** How many there are, for who doesn't see the list change. */
let told = '';

/**
 * Besides returning the markup this sets `told`, so `told` must be read after this has run and not
 * before.
 */
function results(): Markup {
  const { text, category, visible } = view;
  // Cleared first, because the suggestions return early and an old count would otherwise be
  // announced with them.
  told = '';
  // Spaces alone count as nothing typed. The categories start open here when there are no recent
  // items to show.
  if (!text.trim() && !category) return html`${known()}${browse(recents(picking()).length === 0)}`;
  const forDish = picking();
  let found = search({ text, category, forDish });
  // A correction is tried only when nothing was found and no category is on. With a category the
  // filter line explains the empty list instead.
  const meant = found.length === 0 && !category ? meantText(text) : undefined;
  if (meant) found = search({ text: meant, category, forDish });
  // Counted after the correction, so the number announced matches the list that is drawn.
  told = say(`${found.length} gevonden`, `${found.length} found`);
  // With 30 found and 12 visible the button says 18. With 10 found it is -2 and the button stays
  // away.
  const rest = found.length - visible;
  return html`
    ${filterLine(found.length === 0)}
    ${
      meant &&
      found.length > 0 &&
      html`<p class="small">${say(`Bedoel je ${meant}?`, `Did you mean ${meant}?`)}</p>`
    }
    ${
      found.length > 0
        ? html`<ul class="found">${found.slice(0, visible).map(row)}</ul>`
        : html`<p class="muted">${say(
            'Niet gevonden? Zoek hieronder in de supermarkt of maak een eigen product.',
            'Not found? Search supermarket products below or add your own product.',
          )}${
            text.trim().includes(' ') &&
            html` ${say('Bestaat het uit meer delen? Zoek ze dan een voor een: eerst het brood, dan de kaas.', 'Is it made of several things? Search for them one by one: first the bread, then the cheese.')}`
          }</p>`
    }
    ${rest > 0 && html`<button type="button" class="button is-wide" data-local-more>${say('Meer tonen', 'Show more')} (${rest})</button>`}
    ${browse()}`;
}

/**
 * The page size stands before `next` in the spread, so a new text, category or meal returns to the
 * first 12, while "more" overrides it with its own `visible`.
 */
function change(next: Partial<View>): void {
  view = { ...view, visible: PAGE, ...next };
  const area = sheet().querySelector('#diary-results');
  // The view is already updated here; without the results area on the sheet there is just nothing
  // to redraw.
  if (!area) return;
  redraw(area, results());
  outdate(area);
  // Read after `results()` above has set it. The status element stays in place and only its text
  // changes, which is what a screen reader announces.
  sheet().querySelector('#diary-found')!.textContent = told;
}

/**
 * While picking, the subtitle names the dish and how many products it has so far, so that it is
 * clear where the choice will go. Otherwise it names the day that is being logged.
 */
function heading(): Markup {
  const dish = draft();
  if (dish?.picking) {
    const count = dish.ingredients.length;
    const products = say(
      count === 1 ? 'product' : 'producten',
      count === 1 ? 'product' : 'products',
    );
    return head(
      say('Product toevoegen', 'Add product'),
      say('Kies een product', 'Choose a product'),
      `${dish.name || say('Nieuw gerecht', 'New dish')} · ${count} ${products}`,
    );
  }
  // The day of the form, which need not be today: another date is written out in full.
  const date = formDay();
  return head(
    say('Wat heb je gegeten?', 'What did you eat?'),
    say('Stap 1 van 2 · Kies wat je at', 'Step 1 of 2 · Choose what you ate'),
    date === day() ? say('Vandaag', 'Today') : longDay(date),
  );
}

/** For which meal; what is usual with it comes along. */
const mealsMarkup = (): Markup => html`
  <div class="segments" role="group" aria-label="${say('Eetmoment', 'Meal')}">${PelaDiaryCore.meals.map(
    (meal) =>
      html`<button type="button" data-choose-meal="${meal}" aria-pressed="${String(meal === session().meal)}">${mealName(meal)}</button>`,
  )}</div>`;

const step: Step = {
  look: 'is-tall',
  // Builds the whole step from the current view, the typed text included, so coming back shows the
  // same search. Meals and results each have their own element, because the handlers below redraw
  // those separately.
  draw: () => html`
    ${heading()}
    ${!picking() && html`<div id="diary-meals">${mealsMarkup()}</div>`}
    <div class="food-search">
      <label class="visually-hidden" for="diary-search">${say('Zoek een product, recept of eigen product', 'Search foods, recipes and your own products')}</label>
      ${TavoIcons.icon('search', { size: 22 })}
      <input type="search" id="diary-search" maxlength="100" autocomplete="off" enterkeyhint="search" placeholder="${say('Zoek: kipfilet, rijst, appel…', 'Search: chicken, rice, apple…')}" value="${view.text}">
      ${!picking() && html`<button type="button" class="icon-button is-filled" data-diary-scan aria-label="${say('Barcode scannen', 'Scan barcode')}">${TavoIcons.icon('barcode', { size: 26 })}</button>`}
    </div>
    <p class="visually-hidden" id="diary-found" role="status"></p>
    <div id="diary-results" class="stack">${results()}</div>
    ${failure()}
    <div class="ways">${
      picking()
        ? html`<button type="button" class="button" data-compose-cancel>← ${say('Terug naar gerecht', 'Back to dish')}</button>`
        : html`<button type="button" class="button" data-diary-custom>${TavoIcons.icon('plus')}${say('Eigen product', 'My food')}</button>
          <button type="button" class="button is-plain" data-diary-history>${say('Dagboek bekijken', 'View food diary')} ${TavoIcons.icon('arrow-right')}</button>`
    }</div>
    <section id="diary-online"></section>`,
  // Runs on elements that `draw` has made: the online search needs both its host and the search
  // field to be on the sheet.
  drawn() {
    PelaFoodSearch.mount({
      host: sheet().querySelector<HTMLElement>('#diary-online')!,
      input: sheet().querySelector<HTMLInputElement>('#diary-search')!,
      // `view` is read when a product is selected and not when this is mounted, so `back` holds
      // the latest text and category.
      select: (product) => steps.amount(product, { source: 'search', back: view }),
    });
  },
  input(field) {
    // An event that leaves the text as it was must not pass, since `change` would shorten a list
    // that had been extended back to 12.
    if (field.id !== 'diary-search' || field.value === view.text) return;
    // The online search is told of each new text as well, besides the local list that is redrawn
    // below.
    PelaFoodSearch.queryChanged();
    change({ text: field.value });
  },
  presses: {
    'data-choose-meal'(meal) {
      // The session comes first: both the pressed state of the buttons and the favourites are
      // drawn from it. The empty change then redraws the suggestions with the text and category
      // kept.
      session().meal = meal as MealName;
      redraw(sheet().querySelector('#diary-meals')!, mealsMarkup());
      change({});
    },
    'data-diary-category': (name) =>
      change({ category: name === view.category ? undefined : name }),
    'data-clear-product-category': () => change({ category: undefined }),
    'data-local-more': () => change({ visible: view.visible + PAGE }),
    'data-diary-product'(id) {
      // The button carries only an id, so the item is looked up again on the press. An id that
      // gives no item does nothing.
      const item = itemOf(id);
      if (item) steps.amount(item, { source: item.recipe ? 'recipe' : 'product', back: view });
    },
    'data-custom-edit': (id) => steps.ownProduct(id),
    'data-compose-cancel': () => steps.composer(),
  },
  closed: () => PelaFoodSearch.reset(),
};

/**
 * `currentView` keeps its last value after this step has gone, so ask this first to know whether
 * that view is on screen.
 */
export const isChoosing = (): boolean => isShown(step);

/** The first step: what was eaten. `earlier` is what it showed before. */
export function choose(meal: MealName, earlier: Partial<View> = {}, focus?: string): void {
  // Set before `show`, because drawing reads the meal from the session.
  session().meal = meal;
  // What `earlier` lacks comes from `start`: with only a text there is no category and 12 are
  // visible. A complete view brings back the extended list too.
  view = { ...start, ...earlier };
  show(step, focus);
}
