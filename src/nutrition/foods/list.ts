import { nationalAliases } from './aliases';
import { PelaDiaryCatalog } from './catalog';
import { everydayFoods } from './everyday';
import type { NationalProduct } from './national';
import type { BuiltInProduct } from './product';
import { nationalTableSite } from './sources';

const marks = /[\u0300-\u036f]/g;

/** Keeps "%", "<" and ">": they tell apart names that differ only in an amount of fat. */
const nameKey = (name: string): string =>
  name
    .normalize('NFD')
    .replace(marks, '')
    .toLowerCase()
    .replace(/[^a-z0-9%<>]+/g, ' ')
    .trim();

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

/** The one product list: everyday foods, generic foods, then the national table. */
export function productList(national: readonly NationalProduct[]): BuiltInProduct[] {
  const own: BuiltInProduct[] = [
    ...everydayFoods().map(withSource),
    ...PelaDiaryCatalog.map((food) => ({ ...food, nameEn: food.sourceDescription })),
  ];
  const taken = new Set(own.map((food) => nameKey(food.name)));
  return own.concat(
    national.map((food): BuiltInProduct => {
      const listed = { ...food, aliases: nationalAliases(food) };
      return taken.has(nameKey(food.name)) ? { ...listed, hidden: true } : listed;
    }),
  );
}
