import { plain } from '../../ground/text';
import { html, type Markup } from '../../kit/markup';
import { PelaDiaryFoods } from '.';
import { anyFood, byCategory, byGroup, overrides } from './icon-rules';
import './icons.css';

/** A product, a recipe or a diary entry, which keeps only a name. */
export interface Depicted {
  id?: string;
  name?: string;
  category?: string;
  sourceGroup?: string;
}

const normalise = (name: unknown): string => plain(String(name ?? ''));

function classify({ name, sourceGroup = '', category = '' }: Depicted): string {
  const text = normalise(name);
  const { rules, otherwise } = byGroup.get(sourceGroup) ?? byCategory.get(category) ?? anyFood;
  const fits = ([pattern]: readonly [RegExp, string]): boolean => pattern.test(text);
  return (overrides.find(fits) ?? rules.find(fits))?.[1] ?? otherwise;
}

interface Known {
  ids: ReadonlyMap<string, Depicted>;
  /** Of products with one name the last decides. */
  names: ReadonlyMap<string, Depicted>;
}

let known: Known | undefined;

/** The built-in products, once they have arrived. */
function builtIn(): Known | undefined {
  if (!known && PelaDiaryFoods.length > 0)
    known = {
      ids: new Map(PelaDiaryFoods.map((food) => [food.id, food])),
      names: new Map(PelaDiaryFoods.map((food) => [normalise(food.name), food])),
    };
  return known;
}

const chosen = new WeakMap<Depicted, string>();

function emojiOf(product: Depicted): string {
  let emoji = chosen.get(product);
  if (!emoji) {
    emoji = classify(product);
    chosen.set(product, emoji);
  }
  return emoji;
}

function emoji(record?: Depicted | null): string {
  const food = record ?? {};
  const { ids, names } = builtIn() ?? {};
  const product = ids?.get(food.id ?? '') ?? names?.get(normalise(food.name));
  return product ? emojiOf(product) : classify(food);
}

const markup = (record?: Depicted | null): Markup =>
  html`<span class="food-emoji" aria-hidden="true" translate="no">${emoji(record)}</span>`;

/** A small emoji for every food, chosen by its name and kind. */
export const TavoFoodIcons = { emoji, markup };
