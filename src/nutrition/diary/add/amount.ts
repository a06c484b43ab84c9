/*
 * Runs the sheet on which a person sets how much of a food counts, and on which an existing entry
 * is changed. `amount`, `recipePortion` and `editEntry` lead to a fresh `context` and then show
 * `step`; that order matters, because drawing, preview and buttons read this shared variable. The
 * preview and the submit both go through `read`, so they calculate with the same numbers.
 * Submitting ends in one of three places: an ingredient of a dish, a replaced entry or a new
 * entry.
 */
import { TavoCookingCore } from '../../../agenda/cooking/cooking-core';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { numberText, readNumber } from '../../../kit/numbers';
import { redraw } from '../../../kit/redraw';
import { say, TavoI18n } from '../../../language';
import { accountId, app } from '../../../modules/app';
import { shown } from '../../energy/rules';
import { short } from '../../fields';
import { foodPicture } from '../../foods/pictures';
import { type ResolvedMeasure, TavoLocalPortions } from '../../foods/portions';
import type { Product } from '../../foods/product';
import { PelaBarcode } from '../../scan/barcode-core';
import { type DiaryEntry, type MealName, type NutrientSet, PelaDiaryCore } from '../diary-core';
import { type Item, isOwn, settled, shownName } from '../products';
import { diaryRecipes, mealPortion, recipeProduct } from '../recipes';
import { addEntry, changeDiary, removeRecord } from '../record';
import { formDay, selectDay, session } from '../session';
import { tellAdded } from '../undo-bar';
import { entryName, fixed, unitText } from '../words';
import { draft } from './draft';
import { keepIngredient } from './ingredient';
import { notes, pieceEditor } from './notes';
import { fromOutside, keepProduct } from './outside';
import {
  type AmountOptions,
  close,
  closeCross,
  failure,
  type Step,
  sheet,
  show,
  steps,
} from './steps';
import { whenFields } from './when';

/** What the second step is about: an item to log, or an entry to change. */
interface Context extends AmountOptions {
  /**
   * Either this or `edit` is set, never both: `amount` fills the item and `editEntry` the entry.
   * The functions below tell adding from changing by that.
   */
  item: Item | undefined;
  edit: DiaryEntry | undefined;
  /** The measure chosen last, to convert the quantity from. */
  unit: string;
  /**
   * Makes `keep` store the product along with the entry, even when it didn't come from an online
   * source.
   */
  pieceChanged: boolean;
}

/**
 * The first number is the value of the radio button and also the factor by which `read` multiplies
 * the count. `startOf` looks for the same number in a stored entry.
 */
const sizes = [
  [0.5, 'Half', 'Half', '½'],
  [0.75, 'Klein', 'Small', '¾'],
  [1, 'Normaal', 'Regular', '1'],
  [1.5, 'Groot', 'Large', '1½'],
] as const;

/**
 * Has no value until `amount` or `editEntry` runs, so nothing that reads it may be called before.
 */
let context: Context;

/**
 * The unit of an entry being changed goes first, because then there is no item to ask. Products
 * never count as a meal portion here.
 */
const isMeal = ({ item, edit }: Context): boolean =>
  (edit?.unit ?? (item?.recipe && item.unit)) === mealPortion;
/**
 * Changing a diary entry never counts as picking for a dish, even while a draft is open.
 */
const isDishPart = (): boolean => !context.edit && draft()?.picking === true;
/**
 * Undefined for recipes and also while an entry is changed, which is why callers use it to skip
 * whatever needs a product.
 */
const productOf = ({ item }: Context): Product | undefined =>
  item && !item.recipe ? item : undefined;

interface Choice {
  key: string;
  name: string;
  detail: string;
}

/** The measures in which the item can be counted, the usual one first. */
function choices(): Choice[] {
  const { edit, item } = context;
  const fixedUnit = edit?.unit ?? (item?.recipe ? item.unit : undefined);
  const product = productOf(context);
  // Recipes and logged entries can't switch measure, so they get a single choice, which `measures`
  // turns into a hidden field.
  if (fixedUnit || !product) return [{ key: 'fixed', name: unitText(fixedUnit ?? ''), detail: '' }];
  const named = TavoLocalPortions.choices(product).map(([key]) => {
    // Without an English name the Dutch one serves for both.
    const { name = '', nameEn = name, amount, unit } = TavoLocalPortions.measure(product, key);
    return { key, name: say(name, TavoI18n.t(nameEn)), detail: `≈ ${shown(amount, 2)} ${unit}` };
  });
  const isGrams = TavoLocalPortions.inputUnit(product) === 'g';
  const pack = 'packQuantity' in product ? product.packQuantity : undefined;
  // The key 'weight' stands for grams or millilitres alike. Its name is the unit itself when it is
  // the sole choice; next to portions or a package it is called 'Other' and the unit moves to the
  // detail.
  return [
    ...named,
    {
      key: 'weight',
      name: named.length || pack ? say('Anders', 'Other') : isGrams ? say('gram', 'grams') : 'ml',
      detail: named.length || pack ? (isGrams ? say('gram', 'grams') : 'ml') : '',
    },
    ...(pack
      ? [
          {
            key: 'pack',
            name: say('Verpakking', 'Package'),
            detail: `${shown(pack, 2)} ${product.unit}`,
          },
        ]
      : []),
  ];
}

/** A recipe portion keeps its size apart from its count. */
function startOf(): { quantity: number | undefined; size: number } {
  const { edit } = context;
  if (edit) {
    // A stored 1.5 opens as one large portion, since `read` multiplies 1 × 1.5 again on saving. A
    // stored 2 matches no size and opens as two regular portions.
    const size = isMeal(context)
      ? sizes.find(([value]) => value === edit.quantity)?.[0]
      : undefined;
    return size ? { quantity: 1, size } : { quantity: edit.quantity, size: 1 };
  }
  const product = productOf(context);
  if (context.unit !== 'weight') return { quantity: 1, size: 1 };
  // Such a product starts with an empty field, so the person has to fill in a weight instead of
  // accepting 100 unseen.
  const needsWeight = product && 'portionNeedsWeight' in product && product.portionNeedsWeight;
  return { quantity: needsWeight ? undefined : 100, size: 1 };
}

const radio = (name: string, value: string | number, isChosen: boolean, content: Markup) =>
  html`<label><input type="radio" name="${name}" value="${value}"${isChosen && html` checked`}>${content}</label>`;

function measures(size: number): Markup {
  if (isMeal(context))
    return html`<fieldset class="portion-sizes"><legend class="visually-hidden">${say('Portiegrootte', 'Portion size')}</legend>${sizes.map(
      ([value, dutch, english, sign]) =>
        radio(
          'unit',
          value,
          value === size,
          html`<strong>${say(dutch, english)}</strong><small>${sign}</small>`,
        ),
    )}</fieldset>`;
  const all = choices();
  // The hidden field keeps `unit` in the form data, which `read` expects whether or not there is
  // something to choose.
  if (all.length === 1)
    return html`<p class="only-measure">${all[0]!.name}</p><input type="hidden" name="unit" value="${all[0]!.key}">`;
  return html`<fieldset class="portion-sizes"><legend class="visually-hidden">${say('Eenheid', 'Unit')}</legend>${all.map(
    ({ key, name, detail }) =>
      radio(
        'unit',
        key,
        key === context.unit,
        html`<strong>${name}</strong><small>${detail}</small>`,
      ),
  )}</fieldset>`;
}

interface Amount {
  quantity: number;
  unit: string;
  perUnit: NutrientSet;
  measure: ResolvedMeasure | undefined;
}

/**
 * Cuts to four decimals and then drops trailing zeros: 12.5 stays "12.5" and a third becomes
 * "0.3333".
 */
const plainNumber = (value: number): string => String(Number(value.toFixed(4)));

/** Reads the form; throws the sentence to show. */
function read(form: HTMLFormElement): Amount {
  const data = new FormData(form);
  const key = String(data.get('unit'));
  // For a meal portion the `unit` field holds a size, not a measure. Other items have factor 1, so
  // this error can come up for meals alone.
  const size = isMeal(context) ? sizes.find(([value]) => String(value) === key)?.[0] : 1;
  if (!size) throw new Error('Kies een portiegrootte.');
  const quantity = (readNumber(data.get('quantity')) ?? Number.NaN) * size;
  // Written as a negated range, because an empty or unreadable field gives NaN and fails each
  // comparison. The limits apply after the size: 2 large portions count as 3.
  if (!(quantity >= 0.01 && quantity <= 10_000))
    throw new Error('Vul een hoeveelheid groter dan 0 in (maximaal 10.000).');
  const { edit, item } = context;
  if (edit) {
    // The field shows two decimals; left alone, the entry keeps all it has.
    const exact = quantity === short(edit.quantity) ? edit.quantity : quantity;
    return { quantity: exact, unit: edit.unit, perUnit: edit.perUnit, measure: undefined };
  }
  if (item?.recipe)
    return { quantity, unit: item.unit, perUnit: item.perUnit as NutrientSet, measure: undefined };
  const product = productOf(context)!;
  const measure = TavoLocalPortions.measure(product, key);
  // `sourceAmount` is divided by 100 because the nutrients are given per 100. A measure of 30
  // gives 0.3 of them for one unit, and the quantity is kept apart and multiplied later.
  const { name, amount, unit, sourceAmount } = measure;
  return {
    quantity,
    // The record keeps the Dutch name and a decimal point, whatever the language.
    unit: key === 'weight' ? unit : `${name} (≈ ${plainNumber(amount)} ${unit})`,
    perUnit: PelaDiaryCore.scale(product.per100, sourceAmount / 100),
    measure,
  };
}

/**
 * Null means unknown and gets its own words, so it isn't shown as 0 grams.
 */
const macro = (value: number | null, known: string, unknown: string): string =>
  value === null ? unknown : `${fixed(value)} ${known}`;

/**
 * Catches whatever `read` throws, since a half-typed number is normal during input; the exact
 * sentence appears when submitting.
 */
function outcome(form: HTMLFormElement): Markup {
  try {
    const { quantity, perUnit, measure } = read(form);
    const { kcal, protein, carbs, fat } = PelaDiaryCore.scale(perUnit, quantity);
    const remark = measure?.reference?.[6];
    return html`
      <span>${measure && `${shown(quantity * measure.amount, 2)} ${measure.unit}`}</span>
      <strong>≈ ${shown(kcal)} <small>kcal</small></strong>
      <span>${[
        macro(protein, say('g eiwit', 'g protein'), say('Eiwit onbekend', 'Protein unknown')),
        macro(
          carbs,
          say('g koolhydraten', 'g carbs'),
          say('Koolhydraten onbekend', 'Carbs unknown'),
        ),
        macro(fat, say('g vet', 'g fat'), say('Vet onbekend', 'Fat unknown')),
      ].join(' · ')}</span>
      ${remark && html`<span>${TavoI18n.t(remark)}</span>`}`;
  } catch {
    return html`<span>${say('Vul een geldige hoeveelheid in.', 'Enter a valid amount.')}</span>`;
  }
}

/**
 * Works only while this step is on the sheet; the form is assumed to exist.
 */
const formOf = (): HTMLFormElement => sheet().querySelector('form')!;
const quantityField = (): HTMLInputElement =>
  formOf().elements.namedItem('quantity') as HTMLInputElement;

function preview(): void {
  // Long numbers are written smaller.
  const field = quantityField();
  field.dataset.length = String(field.value.length);
  // Redraws the sum alone, so the field in which the person is typing is left in place.
  redraw(sheet().querySelector('.sum')!, outcome(formOf()));
}

/** Wholes are counted one by one, parts in halves, grams by the handful. */
function change(direction: 1 | -1): void {
  const field = quantityField();
  // An empty or unreadable field counts as 0, so the buttons work from there too.
  const now = readNumber(field.value) || 0;
  const by = () => {
    // Steps of 10 up to 100 and of 25 above it. At exactly 100 the direction decides: up gives
    // 125, down gives 90.
    if (context.unit === 'weight')
      return now + direction * (now > 100 || (now === 100 && direction > 0) ? 25 : 10);
    // Below 1 the amount doubles, so 0.25, 0.5, 1, 2; from 0 doubling does nothing and 1 is used.
    // Going down, 2 becomes 1 and then halves to 0.5 and 0.25.
    if (direction > 0) return now < 1 ? now * 2 || 1 : now + 1;
    return now > 1 ? now - 1 : now / 2;
  };
  // The lower bound keeps the buttons above zero, which `read` would refuse. Typing a smaller
  // number remains possible.
  const least = context.unit === 'weight' ? 5 : 0.25;
  field.value = numberText(short(Math.min(10_000, Math.max(least, by()))));
  preview();
}

function chooseUnit(next: string): void {
  const product = productOf(context);
  // Recipes and logged entries stop here, so picking another portion size leaves the count alone.
  if (!product || next === context.unit) return;
  const field = quantityField();
  if (next === 'weight') {
    // Keeps the same amount of food when going to weight: 2 portions of 30 become 60 if the weight
    // measure is 1. An unreadable count leaves the field empty.
    const before = TavoLocalPortions.measure(product, context.unit).sourceAmount;
    const one = TavoLocalPortions.measure(product, 'weight').sourceAmount;
    const quantity = ((readNumber(field.value) ?? Number.NaN) * before) / one;
    field.value = Number.isFinite(quantity) ? numberText(short(quantity)) : '';
  } else if (context.unit === 'weight') field.value = '1';
  // Set last, because the conversion above still needs the previous measure.
  context.unit = next;
}

/** Counts a product by the weight of a piece that the person gives. */
function applyPiece(): void {
  const form = formOf();
  const field = form.elements.namedItem('pieceWeight') as HTMLInputElement;
  const weight = readNumber(field.value) ?? Number.NaN;
  const item = PelaBarcode.withPiece(productOf(context)!, weight);
  const data = new FormData(form);
  // Showing the step again builds a new form from `context`, so the date and meal already chosen
  // are copied from the old form first. They are missing from the form for a dish ingredient,
  // hence the fallbacks.
  context = {
    ...context,
    item: settled(item),
    unit: 'portion',
    pieceChanged: true,
    byPiece: false,
    date: String(data.get('date') ?? context.date),
    meal: (data.get('meal') as MealName | null) ?? context.meal ?? session().meal,
  };
  show(step, 'input[name=quantity]');
}

function when(): Markup | false {
  // An ingredient belongs to a dish and so has no day or meal of its own.
  if (isDishPart()) return false;
  const { edit } = context;
  // The entry goes first, then a date kept by `applyPiece` or passed by the caller, and last the
  // day of the form.
  const date = edit?.date ?? context.date ?? formDay();
  const meal = edit?.meal ?? context.meal ?? session().meal;
  return whenFields(date, meal);
}

const step: Step = {
  look: 'is-tall amount',
  draw() {
    const { item, edit, back } = context;
    const { quantity, size } = startOf();
    const name = edit ? entryName(edit) : shownName(item!);
    const shownFood = edit
      ? {
          name: edit.name,
          recipe: edit.recipeId !== undefined,
          picture: edit.recipeId && recipeProduct(edit.recipeId)?.picture,
        }
      : item!;
    const kicker = () => {
      if (edit) return say('Registratie aanpassen', 'Edit entry');
      return isDishPart()
        ? say('Hoeveelheid in het gerecht', 'Amount in the dish')
        : say('Stap 2 van 2 · Hoeveelheid', 'Step 2 of 2 · Quantity');
    };
    const action = () => {
      if (edit) return say('Wijziging bewaren', 'Save changes');
      return isDishPart()
        ? say('Toevoegen aan gerecht', 'Add to dish')
        : say('Toevoegen aan dagboek', 'Add to diary');
    };
    return html`
      <div class="sheet-picture">${foodPicture(shownFood, true)}
        ${back && html`<button type="button" class="icon-button is-filled" data-diary-back aria-label="${say('Iets anders kiezen', 'Choose something else')}">${TavoIcons.icon('chevron-left', { size: 24 })}</button>`}
        ${closeCross()}
      </div>
      <header><p class="kicker">${kicker()}</p><h2 id="diary-dialog-title" tabindex="-1">${name}</h2></header>
      <form id="diary-entry-form" class="stack" novalidate>
        <div class="amount-stepper">
          <button type="button" class="icon-button is-filled" data-quantity="-1" aria-label="${say('Minder', 'Less')}">${TavoIcons.icon('minus', { size: 26, stroke: 2.2 })}</button>
          <label><span class="visually-hidden">${isMeal(context) ? say('Aantal porties', 'Number of portions') : say('Hoeveelheid', 'Quantity')}</span><input name="quantity" inputmode="decimal" autocomplete="off" maxlength="8" placeholder="0" value="${numberText(short(quantity))}"></label>
          <button type="button" class="icon-button is-filled" data-quantity="1" aria-label="${say('Meer', 'More')}">${TavoIcons.icon('plus', { size: 26, stroke: 2.2 })}</button>
        </div>
        ${measures(size)}
        <output class="sum"></output>
        ${when()}
        ${!edit && pieceEditor(productOf(context), context.byPiece === true)}
        <div class="amount-notes">${notes(productOf(context), edit ? 'edit' : isMeal(context) ? 'meal' : 'new')}</div>
        <footer class="dialog-foot">
          ${failure()}
          ${edit && html`<button type="button" class="button" data-entry-remove>${say('Verwijderen', 'Delete')}</button>`}
          ${isDishPart() && html`<button type="button" class="button" data-compose-cancel>← ${say('Gerecht', 'Dish')}</button>`}
          <button type="submit" class="button is-primary">${action()}</button>
        </footer>
      </form>`;
  },
  drawn: preview,
  input(field) {
    // Converts the quantity before the preview reads it; the other way round the sum would combine
    // the new measure with the old number.
    if (field.name === 'unit') chooseUnit(field.value);
    preview();
  },
  presses: {
    'data-quantity': (direction) => change(direction === '1' ? 1 : -1),
    'data-piece-apply': applyPiece,
    'data-diary-back': () => steps.choose(session().meal, context.back),
    'data-compose-cancel': () => steps.composer(),
    'data-entry-remove'() {
      const { edit } = context;
      if (edit) removeRecord('entries', edit.id);
      close();
    },
  },
  submit(form) {
    const amount = read(form);
    // Returns before a diary entry is made. `keepIngredient` takes over from here, so neither
    // `close` nor the message below runs.
    if (isDishPart()) {
      const name = (context.item as Item).name;
      return keepIngredient({ name, ...amount });
    }
    const data = new FormData(form);
    // The name of a changed entry comes from the entry itself, so a product renamed since then
    // doesn't alter what was logged.
    const entry = PelaDiaryCore.entry(
      { name: context.edit?.name ?? context.item!.name },
      { ...amount, date: String(data.get('date')), meal: data.get('meal') as MealName },
    );
    const edited = context.edit;
    if (edited) replace(edited, entry);
    else keep(entry);
    // Comes after saving on purpose: when `replace` or `keep` throws, this line isn't reached and
    // the form stays with what was filled in.
    close();
    const saved = say('Bewaard in je voedingsdagboek.', 'Saved to your food diary.');
    if (edited) app.notify(saved);
    else tellAdded(saved);
  },
};

/** What the form doesn't ask. Whatever else an entry has must be given, also when it was emptied. */
type Unasked = 'recipeId' | 'loggedAt' | 'cookId';

/** The changed entry keeps its id, its place and all that the form doesn't ask. */
function replace({ id }: DiaryEntry, entry: Required<Omit<DiaryEntry, Unasked>>): void {
  changeDiary((tracker) => {
    // Looks up the place inside the change itself, because the entry can have disappeared while
    // the sheet was open.
    const place = tracker.entries.findIndex((one) => one.id === id);
    if (place < 0) throw new Error('Deze registratie bestaat niet meer.');
    // The order of the spreads matters: old fields first, then those from the form, then the id.
    // `recipeId`, `loggedAt` and `cookId` survive because the new entry doesn't carry them.
    tracker.entries[place] = { ...tracker.entries[place], ...entry, id };
  });
  // Drops the undo that was still on offer from an earlier action.
  session().undo = undefined;
  app.redraw();
}

function keep(entry: DiaryEntry): void {
  const { item, source = 'search', cookId } = context;
  if (item?.recipe) TavoCookingCore.link(app.logbook().tracker, entry, item.id, cookId);
  // The callback gets the same tracker as the entry, so a product from an online source or with a
  // new piece weight is stored along with it. Other products are not stored again.
  addEntry(entry, source, ['Eten toegevoegd.', 'Food added.'], (tracker) => {
    const product = productOf(context);
    if (product && (product.online || context.pieceChanged))
      keepProduct(tracker, product, context.pieceChanged);
  });
}

/** The second step: how much of it, when and with which meal. */
export function amount(chosen: Item, options: AmountOptions = {}): void {
  // Refused before `context` is touched, so a step that is already open keeps its own data.
  // Unknown kcal, null included, becomes NaN and fails the test.
  if (chosen.recipe && !Number.isFinite(chosen.perUnit.kcal ?? Number.NaN))
    throw new Error(
      'De voedingswaarden van je vervanging zijn onbekend. Zoek of scan het ingrediënt, of voer dit gerecht handmatig in.',
    );
  const item = settled(chosen.recipe ? chosen : fromOutside(chosen));
  const hasMeasures = !item.recipe && TavoLocalPortions.choices(item).length > 0;
  // Decides the starting quantity as well: `startOf` gives 100 for 'weight', unless the product
  // needs a weighed portion, and 1 for the others.
  const unit = item.recipe ? 'fixed' : hasMeasures ? 'portion' : 'weight';
  const source = options.source ?? (item.recipe ? 'recipe' : isOwn(item) ? 'product' : 'search');
  // The computed `source` comes after the spread, so it also fills in when the options leave it
  // out.
  context = { ...options, source, item, edit: undefined, unit, pieceChanged: false };
  // The cursor goes to the piece weight when the caller asks for it and the portion isn't already
  // a piece.
  const hasEditor = options.byPiece && !item.recipe && item.portionName !== 'stuk';
  show(step, hasEditor ? 'input[name=pieceWeight]' : undefined);
}

/** Changes the amount, day or meal of an entry; what it consists of stays as it was logged. */
export function editEntry(id: string): void {
  const edit = app.logbook().tracker.entries.find((entry) => entry.id === id);
  if (!edit) return;
  // Day and meal aren't copied here, because `when` takes them from the entry.
  context = { item: undefined, edit, unit: 'fixed', pieceChanged: false };
  show(step);
}

/** A portion of a recipe; the day is that of the dish that was cooked. */
export async function recipePortion(id: string, cookId?: string): Promise<void> {
  // Loading takes time, in which another account can become active. The comparison after it stops
  // the step then, so the portion doesn't end up in another person's diary.
  const account = accountId();
  await diaryRecipes.load();
  if (accountId() !== account) return;
  const item = recipeProduct(id);
  if (!item) return;
  // Both the cooking event and the recipe must match. Otherwise `selectDay` gets undefined instead
  // of the date of an unrelated dish.
  const event = app
    .logbook()
    .tracker.cooking?.events.find((one) => one.id === cookId && one.recipeId === id);
  selectDay(event?.date);
  // Set before `amount`, because drawing the step takes the meal from the session when the options
  // give none. Meal portions start at dinner, other recipes at a snack.
  session().meal = item.unit === mealPortion ? 'Avondeten' : 'Tussendoor';
  amount(item, { source: 'recipe', cookId });
}
