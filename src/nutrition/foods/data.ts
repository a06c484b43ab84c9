import { ownFoods } from './list';
import { listedFoods, nationalFoods } from './national';
import { type PortionTable, portionsById } from './portion-data';
import portions from './portions.generated.json';

/** Everything that a search through thousands of products needs; asked for after the first paint. */
export function prepare() {
  const national = nationalFoods();
  const products = [...ownFoods(), ...listedFoods(national)];
  return { national, products, portions: portionsById(products, portions as PortionTable) };
}
