import { ownFoods } from './list';
import { listedFoods, nationalFoods } from './national';
import { type PortionTable, portionsById } from './portion-data';
import portions from './portions.generated.json';
import { spokenName } from './readable';
import { withoutTwins } from './twins';

/** Everything that a search through thousands of products needs; asked for after the first paint. */
export function prepare() {
  const national = nationalFoods();
  const products = withoutTwins(ownFoods(), listedFoods(national));
  return {
    national,
    products,
    spokenName,
    portions: portionsById(products, portions as PortionTable),
  };
}
