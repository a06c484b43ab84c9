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

/** Every measure stands here once, however many foods have it. */
export interface PortionTable {
  measures: readonly PortionOption[];
  profiles: readonly PackedProfile[];
  /** Per product, in the order of the product list, the place of its profile. */
  products: readonly number[];
}

/** A profile with the places of its measures. */
export type PackedProfile = Omit<PortionProfile, 'options'> & { options: readonly number[] };

/** Products with the same measures share one profile. */
export function portionsById(
  products: readonly BuiltInProduct[],
  table: PortionTable,
): Record<string, PortionProfile> {
  const profiles = table.profiles.map((profile) => ({
    ...profile,
    options: profile.options.map((place) => table.measures[place]!),
  }));
  const byId: Record<string, PortionProfile> = {};
  products.forEach(({ id }, index) => {
    byId[id] = profiles[table.products[index]!]!;
  });
  return byId;
}
