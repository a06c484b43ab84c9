import { genericNames } from './generic-names';
import type { BuiltInProduct } from './product';
import { readAs } from './readable';

/**
 * Foods of ours that the national table has too, under a name that reads the same: "Halfvolle melk"
 * and "Melk halfvolle". Ours have values of American food, or of another food that comes near; the
 * table's are of what is sold here, and go by our plainer name. Ids are without "food-", the others are
 * codes of the table.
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
  strawberry: 148,
  kiwi: 5120,
  raisin: 33,
  cheese: 1382,
  hummus: 3207,
  tuna: 1590,
  tomato: 2734,
  pepper: 2742,
  carrot: 71,
  butter: 310,
  spread: 2059,
  bread: 246,
  'usda-168162': 190,
  'usda-171695': 1182,
  'usda-174683': 160,
  'usda-169949': 170,
  'usda-171719': 163,
  'usda-174987': 2818,
  'usda-170846': 1955,
  'usda-173420': 3362,
  'usda-170899': 725,
  'usda-172178': 556,
  'usda-171890': 644,
  'usda-173227': 645,
  'usda-170174': 3359,
  'usda-168746': 390,
  'usda-171477': 1392,
  'usda-167905': 1556,
  'usda-173687': 1096,
  'usda-173424': 84,
  'usda-171287': 83,
  'usda-173801': 3185,
  'usda-175204': 3049,
  'usda-172475': 5519,
  'usda-168878': 658,
  'usda-168910': 2157,
  'usda-169738': 811,
  'usda-170440': 982,
  'usda-168482': 671,
  'usda-169988': 557,
  'usda-169986': 14,
  'usda-168421': 959,
  'usda-169967': 920,
  'usda-169248': 1399,
  'usda-168397': 2900,
  'usda-169977': 41,
  'usda-169961': 50,
  'usda-168462': 51,
  'usda-169975': 69,
  'usda-170394': 72,
  'usda-170585': 207,
  'usda-170459': 141,
  'usda-170173': 2290,
  'usda-170859': 299,
  'usda-170554': 3447,
  'usda-169677': 2923,
  'usda-167542': 2239,
  'usda-174990': 1473,
  'usda-171009': 451,
  'usda-171284': 278,
  'usda-174570': 3345,
  'usda-174572': 3001,
  'usda-173863': 784,
  'usda-168893': 222,
  'usda-169098': 410,
  'usda-173933': 383,
  'usda-175037': 2359,
  'usda-172241': 5253,
  'usda-169593': 430,
  'usda-174913': 2351,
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
      for (const name of [food.name, twin.name]) readAs(name, twin.name);
      const words = [...food.aliases, food.name, food.nameEn, twin.name, ...twin.aliases];
      return { ...food, name: twin.name, nameEn, aliases: [...new Set(words)] };
    }),
  ];
}
