import { genericNames } from './generic-names';
import type { BuiltInProduct } from './product';

/**
 * Foods of ours that the national table has too, under a name that reads the same: "Halfvolle melk"
 * and "Melk halfvolle". Ours have values of American food, or of another food that comes near; the
 * table's are of what is sold here. Ids are without "food-", the others are codes of the table.
 */
const twins: Readonly<Record<string, number>> = {
  blueberry: 152,
  greek: 5271,
  quark: 305,
  milk: 286,
  walnut: 206,
  cashew: 199,
  'usda-167765': 1105,
  'usda-170848': 718,
  'usda-171269': 294,
  'usda-171265': 279,
  'usda-173039': 664,
  'usda-170583': 200,
  'usda-171413': 601,
  'usda-171025': 317,
  'usda-171580': 2178,
  'usda-174523': 428,
  'usda-171257': 812,
  'usda-169655': 377,
  'usda-168833': 374,
  'usda-167587': 431,
  'usda-167571': 2266,
};

/** Offers one of each two, with the words for both. The other is still found by its id. */
export function withoutTwins(
  own: readonly BuiltInProduct[],
  national: readonly BuiltInProduct[],
): BuiltInProduct[] {
  const replaced = new Map<string, BuiltInProduct>();
  const ours = own.map((food): BuiltInProduct => {
    const code = twins[food.id.replace('food-', '')];
    if (!code) return food;
    const instead = `food-nevo-${code}`;
    replaced.set(instead, food);
    return { ...food, hidden: true, instead };
  });
  return [
    ...ours,
    ...national.map((food) => {
      const twin = replaced.get(food.id);
      if (!twin) return food;
      const nameEn = genericNames[String(twin.fdc)] ?? twin.nameEn;
      const words = [...food.aliases, food.nameEn, twin.name, ...twin.aliases];
      return { ...food, nameEn, aliases: [...new Set(words)] };
    }),
  ];
}
