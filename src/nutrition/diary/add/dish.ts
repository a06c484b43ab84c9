/*
 * Shows the form in which a dish is put together from products, and saves it as an own product.
 * The form is redrawn whenever another step has taken its place, so what was typed is copied into
 * the shared draft by `sync` before leaving, and `draw` fills the fields from there again. Adding
 * an ingredient sets `picking` and goes to the choosing step; `composer` ends that and shows the
 * form. Nothing reaches the diary until submit, which composes, stores, drops the draft and goes
 * on to the amount.
 */
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { numberField, readNumber } from '../../../kit/numbers';
import { redraw } from '../../../kit/redraw';
import { say } from '../../../language';
import { app } from '../../../modules/app';
import { shown } from '../../energy/rules';
import { foodPicture } from '../../foods/pictures';
import { dishOf, type OwnProduct } from '../../foods/product';
import { type NutrientSet, PelaDiaryCore } from '../diary-core';
import { changeDiary } from '../record';
import { session } from '../session';
import { entryName, fixed, unitText } from '../words';
import { composeProduct, composeTotals } from './dish-core';
import { type DishDraft, draft, kept, setDraft } from './draft';
import { failure, head, type Step, sheet, show, steps } from './steps';

/**
 * Looked up in the logbook at each call; a new dish has no id and finds nothing.
 */
const storedDish = (id: string | undefined): OwnProduct | undefined =>
  app.logbook().tracker.foods.find((food) => food.id === id);

/**
 * Makes the draft from the stored product, or an empty one for 4 portions. The ingredients are
 * cloned, because removing one from the draft would otherwise alter the logbook before anything is
 * saved.
 */
function start(id: string | undefined): DishDraft {
  const food = storedDish(id);
  const dish = food && dishOf(food);
  return {
    id,
    name: food?.name ?? '',
    portions: dish?.portions ?? 4,
    ingredients: structuredClone(dish?.ingredients ?? []),
    picking: false,
  };
}

/**
 * Unknown gets its own words, so that it isn't mistaken for 0 g.
 */
const part = (value: number | null, dutch: string, english: string, unknown: string): string =>
  value === null ? unknown : `${fixed(value)} g ${say(dutch, english)}`;

/** What one portion becomes. */
function outcome(): Markup {
  const dish = draft()!;
  // Without ingredients the weight is 0, and the division for the kcal per 100 g below would have
  // no sensible result.
  if (dish.ingredients.length === 0) return html``;
  const { grams, nutrition, portions } = composeTotals(dish);
  // The totals are scaled by one over the portions: 700 kcal for 4 portions is 175 each.
  const { kcal, protein, carbs, fat } = PelaDiaryCore.scale(nutrition, 1 / portions) as NutrientSet;
  const count = `${portions} ${say(portions === 1 ? 'portie' : 'porties', portions === 1 ? 'portion' : 'portions')}`;
  return html`
    <span>${say('Per portie', 'Per portion')} · ${shown(grams / portions)} g <small>(${say('totaal', 'total')} ${shown(grams)} g, ${count})</small></span>
    <strong>≈ ${shown(kcal)} <small>kcal</small></strong>
    <span>${[
      part(protein, 'eiwit', 'protein', say('Eiwit onbekend', 'Protein unknown')),
      part(carbs, 'koolhydraten', 'carbs', say('Koolhydraten onbekend', 'Carbs unknown')),
      part(fat, 'vet', 'fat', say('Vet onbekend', 'Fat unknown')),
    ].join(' · ')}</span>
    <span>${shown(((nutrition.kcal ?? 0) / grams) * 100)} kcal per 100 g</span>`;
}

/** Keeps what is typed while other steps take the place of this one. */
function sync(): void {
  const dish = draft();
  const form = sheet().querySelector<HTMLFormElement>('#diary-compose-form');
  // With another step on the sheet there is no form to read, and the draft keeps what it had.
  if (!dish || !form) return;
  const field = (name: string) => (form.elements.namedItem(name) as HTMLInputElement).value;
  dish.name = field('name');
  // A field that is empty or 0 while somebody is typing leaves the last usable number in the
  // draft, so the preview goes on with that.
  dish.portions = readNumber(field('portions')) || dish.portions;
}

const step: Step = {
  draw() {
    const dish = draft()!;
    return html`
      ${head(dish.id ? say('Gerecht bewerken', 'Edit dish') : say('Gerecht samenstellen', 'Create a dish'))}
      <form id="diary-compose-form" class="dialog-body">
        <label class="field">${say('Naam van het gerecht', 'Name of the dish')}
          <input name="name" maxlength="120" autocomplete="off" required pattern=".*\\S.*" placeholder="${say('Bijvoorbeeld mijn ovenschotel', 'For example my casserole')}" value="${dish.name}"></label>
        <section class="stack is-tight">
          <h3>${say('Producten in dit gerecht', 'Products in this dish')}</h3>
          ${
            dish.ingredients.length === 0
              ? html`<p class="muted">${say('Nog geen producten. Voeg de ingrediënten van je gerecht toe.', 'No products yet. Add the ingredients of your dish.')}</p>`
              : html`<ul class="found">${dish.ingredients.map((one, place) => {
                  const name = entryName(one);
                  return html`<li><span class="entry">${foodPicture(one)}<span class="list-text"><strong>${name}</strong><small>${shown(one.quantity, 2)} ${unitText(one.unit)} · ${shown(one.nutrition.kcal)} kcal</small></span></span>
                    <button type="button" class="icon-button" data-compose-remove="${place}" aria-label="${say(`${name} verwijderen`, `Delete ${name}`)}">${TavoIcons.icon('close')}</button></li>`;
                })}</ul>`
          }
          <button type="button" class="button" data-compose-add>${TavoIcons.icon('plus')}${say('Product toevoegen', 'Add product')}</button>
        </section>
        <label class="field">${say('Voor hoeveel porties is dit?', 'How many portions does this make?')}
          ${numberField({ id: 'dish-portions', name: 'portions', value: dish.portions, least: 1, most: 100, whole: true, more: html`required` })}</label>
        <output class="sum"></output>
        <p class="small muted">${say(
          'Eén portie is het totaal gedeeld door het aantal porties. Milliliters tellen als grammen voor het gewicht. Het gerecht komt als eigen product in je lijst en telt per portie of per gram.',
          'One portion is the total divided by the number of portions. Millilitres count as grams for the weight. The dish joins your own products and counts per portion or per gram.',
        )}</p>
        ${dish.id && html`<button type="button" class="button is-plain" data-custom-remove="${dish.id}">${say('Product uit eigen lijst verwijderen', 'Remove product from my foods')}</button>`}
        <footer class="dialog-foot">${failure()}<button type="submit" class="button is-primary"${dish.ingredients.length === 0 && html` disabled`}>${say('Gerecht bewaren', 'Save dish')}</button></footer>
      </form>`;
  },
  drawn: preview,
  // The draft is brought up to date first, since the preview calculates from it and not from the
  // fields.
  input() {
    sync();
    preview();
  },
  presses: {
    'data-compose-add'() {
      // The form is read while it is still there; the next step takes its place on the sheet.
      sync();
      // Must be set before the choosing step is drawn, which uses it to leave out meals and
      // scanning.
      draft()!.picking = true;
      steps.choose(session().meal);
    },
    'data-compose-remove'(place) {
      sync();
      // The button holds a place in the list and no id, so the same product can be in a dish
      // twice. After removing 0 the former 1 becomes 0, which is why the whole form is drawn
      // again.
      draft()!.ingredients.splice(Number(place), 1);
      // Called without an id, so it goes on with the current draft.
      composer();
    },
    'data-custom-remove': removeOwn,
  },
  submit() {
    sync();
    const dish = draft()!;
    // An existing dish keeps its id and so replaces itself; a new one gets a fresh id. This throws
    // when something is missing, before anything is stored or dropped, so the draft survives a
    // refused save.
    const food = composeProduct(dish, dish.id ?? PelaDiaryCore.uid(), storedDish(dish.id));
    keepOwn(food);
    // Only after the product is stored, because this also ends the copy that was kept of the
    // draft.
    setDraft(undefined);
    steps.amount({ ...food, custom: true }, { source: 'product' });
    app.notify(say('Gerecht bewaard als eigen product.', 'Dish saved as your own product.'));
  },
};

/**
 * Runs after each draw and each input, so the draft is kept as often as the sum is renewed. It
 * needs both a draft and the `.sum` element.
 */
function preview(): void {
  kept.keep(draft()!);
  redraw(sheet().querySelector('.sum')!, outcome());
}

/** Composes a dish from products. What was begun goes on; another dish starts anew. */
export function composer(id?: string): void {
  const dish = draft();
  // No id means going on with whatever draft there is. With a draft for "a", asking for "a"
  // continues it and asking for "b" replaces it. What was kept goes before a fresh start from the
  // logbook.
  if (!dish || (id !== undefined && dish.id !== id))
    setDraft(kept.begin([id, storedDish(id)]) ?? start(id));
  // Coming back from the choosing step ends the picking; left on, the next search would still be
  // for an ingredient. The draft has to be ready before `show`, because `draw` reads it.
  draft()!.picking = false;
  show(step);
}

/** Puts an own product in the place of the one with its id, or at the end. */
export function keepOwn(food: OwnProduct): void {
  changeDiary(({ foods }) => {
    const place = foods.findIndex(({ id }) => id === food.id);
    // Replacing in place keeps the order of the list, and one id never gets a second product here.
    if (place < 0) foods.push(food);
    else foods[place] = food;
  });
}

/** What was logged from it keeps its name and values. */
export function removeOwn(id: string): void {
  // Only the list of products is filtered; the entries in the tracker aren't touched.
  changeDiary((tracker) => {
    tracker.foods = tracker.foods.filter((food) => food.id !== id);
  });
  // The draft may be of the product that was just removed. With it gone, the choosing step below
  // is for a meal again.
  setDraft(undefined);
  steps.choose(session().meal);
  app.notify(
    say(
      'Product verwijderd; je eerdere registraties blijven bewaard.',
      'Product removed; your earlier entries are kept.',
    ),
  );
}
