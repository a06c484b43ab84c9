import { PelaDiaryCatalog } from './catalog';
import { everydayFoods } from './everyday';
import { genericNames } from './generic-names';
import type { BuiltInProduct } from './product';
import { nationalTableSite } from './sources';

function withSource(food: BuiltInProduct): BuiltInProduct {
  if (food.id !== 'food-hotchocolate') return food;
  return {
    ...food,
    source: 'nevo',
    nevo: '1464',
    sourceSodiumMg: 48,
    sourceURL: nationalTableSite,
  };
}

/** The foods that stand before the national table, and hide a row of it that has their name. */
export const ownFoods = (): BuiltInProduct[] => [
  ...everydayFoods().map(withSource),
  ...PelaDiaryCatalog.map((food) => ({
    ...food,
    nameEn: food.sourceDescription,
    aliases: [...food.aliases, genericNames[String(food.fdc)]!],
  })),
];
