import { say, TavoI18n } from '../../language';
import { formatNumber } from '../../language/numbers';
import { TavoLocalPortionData } from '.';
import type { PortionOption, PortionProfile } from './portion-data';
import type { ProductUnit } from './product';

/** What is read of a product, whatever list it comes from. */
export interface PortionedProduct {
  id: string;
  unit: ProductUnit;
  portion?: number;
  portionName?: string;
  packQuantity?: number;
  custom?: boolean;
  online?: boolean;
  recipe?: boolean;
}

/** The free amount has no name; every other measure has two. */
type Measure = Omit<PortionOption, 'name' | 'nameEn'> & { name?: string; nameEn?: string };

export type ResolvedMeasure = Measure & {
  key: string;
  /** The measure in the product's own unit: its nutrients are `per100` × this ÷ 100. */
  sourceAmount: number;
};

/** A measure key with its label. */
type PortionChoice = readonly [key: string, label: string];

function profile(product: PortionedProduct | null | undefined): PortionProfile | null {
  if (!product || product.custom || product.online || product.recipe) return null;
  return Object.hasOwn(TavoLocalPortionData, product.id) ? TavoLocalPortionData[product.id]! : null;
}

const options = (product: PortionedProduct | null | undefined): readonly PortionOption[] =>
  profile(product)?.options ?? [];

const inputUnit = (product: PortionedProduct): ProductUnit =>
  profile(product)?.unit ?? product.unit;

function ownPortion({ portion, portionName = '', unit }: PortionedProduct): PortionOption | null {
  return portion ? { name: portionName, nameEn: portionName, amount: portion, unit } : null;
}

function choose(product: PortionedProduct, key: string): Measure | null {
  const list = options(product);
  if (key === 'portion') return list[0] ?? ownPortion(product);
  const [, index] = /^measure-(\d+)$/.exec(key) ?? [];
  if (index) return list[Number(index)] ?? null;
  if (key === 'weight') return { amount: 1, unit: inputUnit(product) };
  if (key === 'pack' && product.packQuantity) {
    const { packQuantity: amount, unit } = product;
    return { name: 'verpakking', nameEn: 'package', amount, unit };
  }
  return null;
}

/** The chosen measure with its amount in the product's own unit. */
function measure(product: PortionedProduct, key: string): ResolvedMeasure {
  const chosen = choose(product, key);
  if (!chosen || !Number.isFinite(chosen.amount) || chosen.amount <= 0)
    throw new Error('Kies een geldige eenheid.');
  let factor = 1;
  if (chosen.unit !== product.unit) {
    if (chosen.unit !== 'ml') throw new Error('Deze eenheid kan niet worden omgerekend.');
    factor = profile(product)?.gramsPerMl ?? 1;
  }
  return { ...chosen, sourceAmount: chosen.amount * factor, key };
}

/** The portion of somebody's own product has only its Dutch name. */
const displayName = ({ name, nameEn }: PortionOption): string => say(name, TavoI18n.t(nameEn));

function label(option: PortionOption): string {
  const name = displayName(option);
  const amount = formatNumber(option.amount, 2);
  return `${/^\d/.test(name) ? '' : '1 '}${name} (≈ ${amount} ${option.unit})`;
}

function choices(product: PortionedProduct): PortionChoice[] {
  const list = options(product);
  if (list.length > 0)
    return list.map((option, index) => [index ? `measure-${index}` : 'portion', label(option)]);
  const own = ownPortion(product);
  return own ? [['portion', label(own)]] : [];
}

/** In the language of the interface, so its markup is marked as not to be translated. */
function help(product: PortionedProduct): string {
  const found = profile(product);
  if (!found) return '';
  const sizes = say(
    'Porties zijn gemiddelde maten. Pas het aantal aan of vul zelf gram of milliliter in.',
    'Portions are average sizes. Adjust the count or enter grams or millilitres yourself.',
  );
  if (!found.gramsPerMl) return sizes;
  const volume = say(
    'Bij volumematen rekenen we bij benadering 1 ml als 1 g.',
    'For volume measures we approximate 1 ml as 1 g.',
  );
  return `${sizes} ${volume}`;
}

/** The household measures in which a product can be logged. */
export const TavoLocalPortions = {
  profile,
  options,
  inputUnit,
  measure,
  choices,
  label,
  displayName,
  help,
};
