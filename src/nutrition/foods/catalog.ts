import products from './catalog.generated.json';
import type { BuiltInProduct } from './product';

/** A generic food as the source describes it; the product list adds its English name. */
export type CatalogProduct = Omit<BuiltInProduct, 'nameEn'> & { sourceDescription: string };

export const PelaDiaryCatalog = products as unknown as readonly CatalogProduct[];
