import type { BuiltInProduct, ProductUnit } from './product';

/** One household measure: a slice of bread, a glass. */
export interface PortionOption {
  name: string;
  nameEn: string;
  amount: number;
  unit: ProductUnit;
  /** The row of the national portion table that it comes from, its remark last. */
  reference?: readonly string[];
}

export interface PortionProfile {
  /** The unit in which a free amount is typed. */
  unit: ProductUnit;
  options: readonly PortionOption[];
  /** Present when a weighed product is measured by volume. */
  gramsPerMl?: number;
}

export interface PortionTable {
  profiles: readonly PortionProfile[];
  /** Per product, in the order of the product list, the place of its profile. */
  products: readonly number[];
}

/** Products with the same measures share one profile. */
export function portionsById(
  products: readonly BuiltInProduct[],
  table: PortionTable,
): Record<string, PortionProfile> {
  const byId: Record<string, PortionProfile> = {};
  products.forEach(({ id }, index) => {
    byId[id] = table.profiles[table.products[index]!]!;
  });
  return byId;
}
