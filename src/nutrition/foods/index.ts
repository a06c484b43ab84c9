import { loadOnce } from '../../ground/load-once';
import { type NamedFood, TavoI18n } from '../../language';
import type { NationalProduct } from './national';
import type { PortionProfile } from './portion-data';
import type { BuiltInProduct } from './product';
import { inSearchOrder } from './search';

// The lists are large and nobody needs them for the first screen, so they arrive a little later.
// They fill these same objects: who holds one sees the products as soon as they are there.

const products: BuiltInProduct[] = [];
const national: NationalProduct[] = [];
const portions: Record<string, PortionProfile> = {};

/** The one offline product list; empty until `loadFoods` is done. Only for reading. */
export const PelaDiaryFoods: readonly BuiltInProduct[] = products;

/** The rows of the national food table as the table has them. */
export const PelaNevoFoods: readonly NationalProduct[] = national;

/** Household measures by product id. */
export const TavoLocalPortionData: Readonly<Record<string, PortionProfile>> = portions;

let naming: (food: NamedFood) => string = (food) => TavoI18n.foodName(food);

/** What a food is called on the screen; the words for it come with the lists. */
export const spokenName = (food: NamedFood): string => naming(food);

async function load(): Promise<void> {
  const { prepare } = await import('./data');
  const data = prepare();
  products.push(...data.products);
  national.push(...data.national);
  Object.assign(portions, data.portions);
  naming = data.spokenName;
  const listed = products.filter(({ sourceGroup }) => sourceGroup);
  TavoI18n.addFoods(listed, PelaDiaryFoods);
  // The order of all names is learned now, while nobody types yet.
  setTimeout(() => inSearchOrder(PelaDiaryFoods, '', (food) => food.name));
}

/** Fills the lists. */
export const loadFoods = loadOnce(load);
