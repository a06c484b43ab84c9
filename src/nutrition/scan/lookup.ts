/*
 * Turns a read code into a product to continue with, either a copy of a saved one or what the
 * product database answers. `findProduct` prepares a blank product first, so a refused, failed or
 * empty lookup still resolves with something to fill in and a notice saying why. The times of
 * recent requests are shared by all calls on the page and limit how many go out.
 */
import { say, TavoI18n } from '../../language';
import type { OwnProduct } from '../foods/product';
import { PelaBarcode, type ProductCode } from './barcode-core';
import { lookUp, report, ServiceError } from './services';

const MOST = 6;
const MINUTE = 60_000;

/** When this page asked the product database, whoever is signed in. */
let asked: number[] = [];

/** A product to go on with, and what is still missing of it. */
interface Found {
  product: OwnProduct;
  notice?: string;
}

export const savedProduct = (
  foods: readonly OwnProduct[],
  { key }: ProductCode,
): Found | undefined => {
  const saved = foods.find(({ barcode }) => barcode === key);
  if (!saved) return undefined;
  // A copy, so filling in missing values does not change the saved list.
  const product = structuredClone(saved);
  return PelaBarcode.complete(product)
    ? { product }
    : {
        product,
        notice: say('Vul de ontbrekende etiketwaarden aan.', 'Complete the missing label values.'),
      };
};

function whyNot(error: unknown): string {
  if (error instanceof ServiceError && error.fault === 'busy')
    return say(
      'De productdatabase is even druk. Probeer straks opnieuw of vul het etiket in.',
      'The product database is busy. Try again later or fill in the label.',
    );
  const { code, message } = error as Error & { code?: string };
  return code === 'other_product'
    ? TavoI18n.t(message)
    : say(
        'Product niet opgehaald. Controleer je verbinding of vul het etiket zelf in.',
        'Product not loaded. Check your connection or fill in the label yourself.',
      );
}

/** Asks the product database; whatever it answers, there is a product to go on with. */
export async function findProduct(code: ProductCode, signal: AbortSignal): Promise<Found> {
  // Outside the `try`: an invalid code rejects here instead of becoming a notice.
  const product = PelaBarcode.blank(code.code);
  const now = Date.now();
  // A sliding window: with six requests in the last minute the seventh is refused, until the
  // oldest is 60 seconds old.
  asked = asked.filter((moment) => now - moment < MINUTE);
  if (asked.length >= MOST)
    return {
      product,
      notice: say(
        'Even te veel zoekopdrachten. Probeer over een minuut opnieuw of vul het etiket in.',
        'Too many searches at once. Try again in a minute or fill in the label.',
      ),
    };
  // Counted before the request, so failed lookups use up the limit too; refused ones do not.
  asked.push(now);
  try {
    // An answer about another code throws here, and `whyNot` then shows that message.
    const found = PelaBarcode.product(await lookUp(code.code, signal), code.code);
    if (!found)
      return {
        product,
        notice: say(
          'Dit product staat nog niet in de database. Neem het etiket één keer over; de volgende scan herkennen we het.',
          'This product is not in the database yet. Copy the label once; we will recognise it at the next scan.',
        ),
      };
    if (PelaBarcode.complete(found)) return { product: found };
    return {
      product: found,
      notice: say(
        'Dit product mist een naam of calorieën. Vul de gegevens aan vanaf het etiket.',
        'This product has no name or calories. Complete the details from the label.',
      ),
    };
  } catch (error) {
    // An aborted lookup is not reported, but still resolves with the blank product.
    if (!signal.aborted) report('food-lookup', error);
    return { product, notice: whyNot(error) };
  }
}
