import { isRecord } from '../../ground/checks';
import type { NutrientSet } from '../diary/diary-core';

export type ProductUnit = 'g' | 'ml';

const appCategories = [
  'Fruit',
  'Brood & beleg',
  'Zuivel & ontbijt',
  'Dranken',
  'Noten & zaden',
  'Snacks & zoet',
  'Groente',
  'Vlees, vis & ei',
  'Peulvruchten & vega',
  'Rijst, pasta & aardappel',
  'Sauzen & koken',
  'Plantaardig',
  'Sauzen & smaakmakers',
  'Soepen & gerechten',
  'Overig',
] as const;
export type AppCategory = (typeof appCategories)[number];

/** How a measure of the source turned values per 100 g into values per 100 ml. */
interface VolumeConversion {
  sourceMeasure: string;
  amount: number;
  grams: number;
  ml: number;
}

/** The dish that an own product was composed from. */
interface ComposedDish {
  portions: number;
  ingredients: DishIngredient[];
}

export interface DishIngredient {
  name: string;
  quantity: number;
  unit: string;
  grams: number;
  nutrition: NutrientSet;
}

/** What every product has, whatever it came from; the diary record checks these fields. */
interface ProductFields {
  id: string;
  name: string;
  nameEn?: string;
  category?: string;
  unit: ProductUnit;
  /** Per 100 g, or per 100 ml when the unit is ml. */
  per100: NutrientSet;
  portion?: number;
  portionName?: string;
  note?: string;
  source?: string;
  sourceURL?: string;
}

/** A product of the built-in list. */
export interface BuiltInProduct extends ProductFields {
  nameEn: string;
  category: AppCategory;
  aliases: readonly string[];
  fdc?: number;
  sourceDescription?: string;
  volumeConversion?: VolumeConversion;
  nevo?: string;
  sourceGroup?: string;
  sourceGroupEn?: string;
  sourceSodiumMg?: number | null;
  sourceNote?: string;
  /** Kept so that its id resolves, never offered: another food has the same name. */
  hidden?: true;
  /** The food that is offered in its place, by its id. */
  instead?: string;
}

/** A product that the user keeps: typed, composed, scanned or found online. */
export interface OwnProduct extends ProductFields {
  barcode?: string;
  brand?: string;
  imageURL?: string;
  packQuantity?: number;
  portionBasis?: 'user' | 'piece';
  portionSourceLabel?: string;
  portionEstimated?: true;
  portionNeedsWeight?: true;
  labelEdited?: true;
  /** Unchecked in the record, so an import may hold anything: read them with `aliasesOf`, `dishOf`. */
  aliases?: unknown;
  composed?: unknown;
}

/** Any product as the picker handles it; the flags are set on working copies and never stored. */
export type Product = (BuiltInProduct | OwnProduct) & {
  custom?: true;
  online?: true;
  recipe?: undefined;
};

/** A recipe offered as if it were a product. */
export interface RecipeProduct {
  id: string;
  name: string;
  nameEn?: string;
  picture?: string;
  recipe: true;
  /** Values of one serving; all may be unknown when a replaced ingredient has none. */
  perUnit: { [Key in keyof NutrientSet]: number | null };
  unit: string;
}

export function aliasesOf(product: { aliases?: unknown }): string[] {
  if (!Array.isArray(product.aliases)) return [];
  return product.aliases.filter((alias) => typeof alias === 'string');
}

/** The dish behind an own product, or null when it has none that can be worked with. */
export function dishOf(product: { composed?: unknown }): ComposedDish | null {
  const dish = product.composed;
  if (!isRecord(dish) || !Array.isArray(dish.ingredients)) return null;
  if (!Number.isInteger(dish.portions) || (dish.portions as number) < 1) return null;
  return dish.ingredients.every(isIngredient) ? (dish as unknown as ComposedDish) : null;
}

const isAmount = (value: unknown): boolean => Number.isFinite(value) && (value as number) >= 0;

function isIngredient(value: unknown): value is DishIngredient {
  if (!isRecord(value) || !isRecord(value.nutrition)) return false;
  const { name, unit, quantity, grams, nutrition } = value;
  if (typeof name !== 'string' || typeof unit !== 'string') return false;
  if (!isAmount(quantity) || !isAmount(grams) || !isAmount(nutrition.kcal)) return false;
  return Object.values(nutrition).every((amount) => amount === null || isAmount(amount));
}
