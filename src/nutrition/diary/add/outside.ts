import { app } from '../../../modules/app';
import type { OwnProduct, Product } from '../../foods/product';
import { PelaBarcode } from '../../scan/barcode-core';
import type { Tracker } from '../diary-core';

/** What the own list holds of a product: the same one, or one with its code. */
export const storedOf = (
  foods: readonly OwnProduct[],
  { id, barcode }: Pick<OwnProduct, 'id' | 'barcode'>,
): OwnProduct | undefined =>
  foods.find((food) => food.id === id || (barcode !== undefined && food.barcode === barcode));

/**
 * Keeps a product from outside for the next time. Of one that is there already only the piece weight
 * changes, or everything when its label was corrected on the way here.
 */
export function keepProduct(tracker: Tracker, chosen: Product, pieceChanged: boolean): void {
  const { online, custom, ...product } = chosen as OwnProduct & { online?: true; custom?: true };
  const known = storedOf(tracker.foods, product);
  if (!known) {
    tracker.foods.push(product);
    return;
  }
  if (product.labelEdited && online) Object.assign(known, product, { id: known.id });
  if (!pieceChanged) return;
  known.portion = product.portion!;
  known.portionName = 'stuk';
  known.portionBasis = 'user';
  delete known.portionEstimated;
  delete known.portionNeedsWeight;
  delete known.portionSourceLabel;
}

/** A product from outside starts from what the person corrected or weighed before. */
export function fromOutside(item: Product): Product {
  if (!item.online) return item;
  const known = storedOf(app.logbook().tracker.foods, item);
  if (!known || (item as OwnProduct).labelEdited) return item;
  if (known.labelEdited) return { ...known, online: true };
  if (known.portionBasis !== 'user' || (item as OwnProduct).portionBasis === 'user') return item;
  try {
    return PelaBarcode.withPiece(item, known.portion!);
  } catch {
    // The package became smaller than the piece that was weighed.
    return item;
  }
}
