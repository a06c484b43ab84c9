import { app } from '../../modules/app';
import { PelaDiaryFoods, PelaNevoFoods, spokenName } from '../foods';
import type { OwnProduct, Product, RecipeProduct } from '../foods/product';
import { inSearchOrder, PelaProductSearch } from '../foods/search';
import { corrected } from '../foods/typos';
import { PelaBarcode } from '../scan/barcode-core';
import { type DiaryEntry, type MealName, PelaDiaryCore } from './diary-core';
import { asProduct, diaryRecipes, recipeProduct } from './recipes';

/** Anything that can be chosen in the first step of adding. */
export type Item = Product | RecipeProduct;

const ownProducts = 'Eigen producten';
const recipeCategory = 'Recepten';

const ownFoods = (): readonly OwnProduct[] => app.logbook().tracker.foods;

let standard: readonly Product[] = [];
let own: { of: readonly OwnProduct[]; products: readonly Product[] } | undefined;

/**
 * The built-in products and the person's own. Kept between keystrokes; a portion is settled only for
 * what is shown, by `settled`.
 */
function products(): readonly Product[] {
  if (standard.length === 0) standard = PelaDiaryFoods.filter((food) => !food.hidden);
  const foods = ownFoods();
  if (own?.of !== foods) {
    const mine = foods.map((food) => ({ ...food, category: ownProducts, custom: true }) as Product);
    own = { of: foods, products: [...standard, ...mine] };
  }
  return own.products;
}

/** With the portion in which it is offered. */
export const settled = <I extends Item>(item: I): I => PelaBarcode.portionProduct(item);

const recipes = (): RecipeProduct[] => diaryRecipes.all().map(asProduct);

export const isOwn = (item: Item): boolean => !item.recipe && item.custom === true;

/** What somebody named themselves is called that in every language. */
export const shownName = (item: Item): string => (isOwn(item) ? item.name : spokenName(item));

/** A recipe by that id, else a product. */
export const itemOf = (id: string): Item | undefined =>
  recipeProduct(id) ?? products().find((one) => one.id === id);

/** In the order in which they first occur. */
export const categories = (forDish: boolean): string[] => [
  ...new Set(products().map(({ category }) => category ?? '')),
  ...(forDish || diaryRecipes.all().length === 0 ? [] : [recipeCategory]),
];

interface Search {
  text: string;
  /** Nothing when all are searched. */
  category: string | undefined;
  /** A dish is composed of products, never of other recipes. */
  forDish: boolean;
}

/** Everything that fits, in the order in which it is shown. */
export function search({ text, category, forDish }: Search): Item[] {
  const query = text.trim();
  const pool = (): readonly Item[] => {
    if (category === recipeCategory) return recipes();
    if (category) return products().filter((one) => one.category === category);
    return forDish ? products() : [...products(), ...recipes()];
  };
  const found = query
    ? pool().filter((one) => PelaProductSearch(one, query, shownName(one)))
    : pool();
  return inSearchOrder(found, query, shownName);
}

/** What somebody who made a typing mistake will have meant; nothing when no food comes near. */
export const meantText = (text: string): string | undefined => corrected(text, products());

/** An entry has the values of one unit, which is any share of 100 g. */
function hasValuesOf({ perUnit }: DiaryEntry, { per100 }: Product): boolean {
  const share = (perUnit.kcal ?? 0) / per100.kcal;
  return PelaDiaryCore.keys.every((key) => {
    const [one, all] = [perUnit[key], per100[key]];
    if (one === null || all === null) return one === all;
    return Math.abs(one - (share || 0) * all) < 1e-6 * Math.max(1, one);
  });
}

/** The item that an entry was logged from; nothing when it is gone or was typed. */
function eatenItems(): (entry: DiaryEntry) => Item | undefined {
  const named = new Map<string, Product[]>();
  const replaced = PelaDiaryFoods.filter(({ instead }) => instead);
  const byId = new Map(products().map((one) => [one.id, one]));
  for (const { id, instead } of replaced) byId.set(id, byId.get(instead!)!);
  const add = (one: Product): void => {
    const others = named.get(one.name);
    if (others) others.push(one);
    else named.set(one.name, [one]);
  };
  for (const one of [...products(), ...replaced]) add(one);
  // Some foods once went by their name in the national table.
  for (const one of PelaNevoFoods) if (!named.has(one.name)) add(one);
  return (entry) => {
    if (entry.recipeId) return recipeProduct(entry.recipeId);
    const found = named.get(entry.name) ?? [];
    // Only a product of one's own can have been corrected since.
    const eaten = found.find((one) => hasValuesOf(entry, one)) ?? found.find(isOwn) ?? found[0];
    return eaten && byId.get(eaten.id);
  };
}

const MOST = 6;

/** What was eaten last, newest first. */
export function recents(forDish: boolean): Item[] {
  const itemFor = eatenItems();
  const found = new Map<string, Item>();
  const { entries } = app.logbook().tracker;
  for (let place = entries.length - 1; place >= 0 && found.size < MOST; place--) {
    const item = itemFor(entries[place]!);
    if (item && !found.has(item.id) && !(forDish && item.recipe)) found.set(item.id, item);
  }
  return [...found.values()];
}

/** How far back habits count. */
const HABIT = 400;

/** What somebody has with this meal again and again, the most usual first. */
export function favourites(meal: MealName): Item[] {
  const itemFor = eatenItems();
  const counts = new Map<Item, number>();
  for (const entry of app.logbook().tracker.entries.slice(-HABIT)) {
    const item = entry.meal === meal ? itemFor(entry) : undefined;
    if (item) counts.set(item, (counts.get(item) ?? 0) + 1);
  }
  return [...counts]
    .filter(([, times]) => times > 1)
    .sort(([, one], [, other]) => other - one)
    .slice(0, MOST)
    .map(([item]) => item);
}
