import {
  all,
  distinct,
  type Fields,
  isList,
  isNumber,
  isRecord,
  isText,
  isWhole,
  onlyKeys,
} from '../../ground/checks';
import type { CookedLine } from './nutrition-core';

export interface ReplacementNutrients {
  kcal: number;
  protein: number | null;
  carbs: number | null;
  sugars: number | null;
  fat: number | null;
  saturated: number | null;
  fiber: number | null;
  salt: number | null;
}

/** Label values of a supermarket product, per 100 g or 100 ml. */
export interface ProductSnapshot {
  unit: 'g' | 'ml';
  source: 'openfoodfacts' | 'label';
  brand?: string;
  barcode?: string;
  per100: ReplacementNutrients;
}

/** One ingredient line that the person swapped for something else. */
export interface RecipeReplacement {
  recipeId: string;
  /** Position of the line in the recipe, from 0. */
  index: number;
  /** Signature of the line when it was swapped: a changed line makes the swap stale. */
  original: string;
  name: string;
  /** Key of the ingredient table. */
  food: string | null;
  /** For the whole recipe at its own yield. */
  amount: number;
  unit: 'g' | 'ml';
  product?: ProductSnapshot;
}

/** What somebody chose in place of a line. */
export type Swap = Pick<RecipeReplacement, 'name' | 'food' | 'amount' | 'unit' | 'product'>;

export interface SwappedLine extends CookedLine {
  replaced: true;
  originalName: string;
}

interface IngredientChange {
  index: number;
  from: string;
  to: string;
}

interface Resolvable {
  id: string;
  ingredients: readonly CookedLine[];
}

export type Resolved<R extends Resolvable> = Omit<R, 'ingredients'> & {
  ingredients: readonly CookedLine[];
  ingredientChanges?: readonly IngredientChange[];
  /** Lines that changed since they were swapped: their swap waits for a new choice. */
  staleReplacements?: readonly number[];
};

const ID = /^[\w-]{1,80}$/;
const NUTRIENTS = ['protein', 'carbs', 'sugars', 'fat', 'saturated', 'fiber', 'salt'] as const;
const PRODUCT_FIELDS = ['unit', 'source', 'brand', 'barcode', 'per100'];
const FIELDS = ['recipeId', 'index', 'original', 'name', 'food', 'amount', 'unit', 'product'];

const isUnit = (value: unknown): boolean => value === 'g' || value === 'ml';
const isId = (value: unknown): boolean => typeof value === 'string' && ID.test(value);
const filled = (value: unknown, most: number): boolean =>
  isText(value, most) && value.trim() !== '';

function validNutrients(value: unknown): boolean {
  return (
    isRecord(value) &&
    Object.keys(value).length === NUTRIENTS.length + 1 &&
    isNumber(value.kcal, 0, 1000) &&
    NUTRIENTS.every((key) => value[key] === null || isNumber(value[key], 0, 100))
  );
}

function validProduct(value: unknown): value is ProductSnapshot {
  return (
    isRecord(value) &&
    onlyKeys(value, PRODUCT_FIELDS) &&
    isUnit(value.unit) &&
    (value.source === 'openfoodfacts' || value.source === 'label') &&
    (value.brand === undefined || isText(value.brand, 80)) &&
    (value.barcode === undefined ||
      (typeof value.barcode === 'string' && /^\d{8,14}$/.test(value.barcode))) &&
    validNutrients(value.per100)
  );
}

function validEntry(value: unknown): boolean {
  return (
    isRecord(value) &&
    onlyKeys(value, FIELDS) &&
    isId(value.recipeId) &&
    isWhole(value.index, 0, 99) &&
    filled(value.original, 500) &&
    filled(value.name, 100) &&
    (value.food === null || isId(value.food)) &&
    isNumber(value.amount, Number.MIN_VALUE, 100_000) &&
    isUnit(value.unit) &&
    (value.product === undefined ||
      (value.food === null && validProduct(value.product) && value.product.unit === value.unit))
  );
}

function validate(list: unknown): RecipeReplacement[] {
  if (list === undefined) return [];
  if (!isList(list, 1000)) throw new Error('Ongeldige ingrediëntvoorkeuren.');
  if (
    !all(list, validEntry) ||
    !distinct(list as Fields[], (one) => `${one.recipeId} ${one.index}`)
  )
    throw new Error('Ongeldige ingrediëntvoorkeur.');
  return list as RecipeReplacement[];
}

/** Tells whether the line under a swap is still the one that was swapped. */
const signature = ({ food, name, unit, gramsPerUnit }: CookedLine): string =>
  JSON.stringify([food ?? '', name, unit, gramsPerUnit || null]);

const swapped = (base: CookedLine, { name, food, amount, unit, product }: Swap): SwappedLine => ({
  name,
  ...(food !== null && { food }),
  amount,
  unit,
  customUnknown: food === null && !product,
  ...(product && { product: { ...product } }),
  replaced: true,
  originalName: base.name,
});

/** A recipe with the person's swaps in it; without any it is the recipe itself. */
function resolve<R extends Resolvable>(
  recipe: R,
  list: readonly RecipeReplacement[] = [],
): R | Resolved<R> {
  const own = list.filter(({ recipeId }) => recipeId === recipe.id);
  if (own.length === 0) return recipe;
  const ingredientChanges: IngredientChange[] = [];
  const staleReplacements: number[] = [];
  const ingredients = recipe.ingredients.map((line, index) => {
    const swap = own.find((one) => one.index === index);
    if (!swap) return line;
    if (swap.original !== signature(line)) {
      staleReplacements.push(index);
      return line;
    }
    ingredientChanges.push({ index, from: line.name, to: swap.name });
    return swapped(line, swap);
  });
  return { ...recipe, ingredients, ingredientChanges, staleReplacements };
}

/** The next list: with `swap` in place of what was there for that line, or without any. */
function update(
  list: readonly RecipeReplacement[] | undefined,
  base: Resolvable,
  index: number,
  swap?: Swap,
): RecipeReplacement[] {
  const line = base.ingredients[index];
  const known = validate(list);
  if (!line) throw new Error('Dit ingrediënt bestaat niet meer.');
  const next = known.filter((one) => one.recipeId !== base.id || one.index !== index);
  if (swap) {
    const { name, food, amount, unit, product } = swap;
    next.push({
      recipeId: base.id,
      index,
      original: signature(line),
      name: name.trim(),
      food,
      amount,
      unit,
      ...(product && { product: structuredClone(product) }),
    });
  }
  return validate(next);
}

export const TavoRecipeReplacementsCore = { validProduct, validate, signature, resolve, update };
