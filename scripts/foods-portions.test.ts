/*
 * Checks the household measures from the text of a portion table to the finished profiles, on the
 * real product list. A small CSV is parsed once into rows, and `profile` builds the whole table
 * from them and boils one product's entry down to short strings. The last tests pass no rows at
 * all, so they show the usual measures alone.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods } from '../src/nutrition/foods';
import { portionTable, readPortionRows } from './foods-portions';

// The tests look products up in this list, so loading comes before the first of them.
beforeAll(loadFoods);

// In the form of the national portion table; the amounts serve the test only.
const rows = readPortionRows(`Product,Code,Food,Measure,Quantity,Unit,Remark
Vla vanille,282,Vla vanille- volle,eetlepel,15,gram,
Vla vanille,282,Vla vanille- volle,dessertschaaltje,150,ml,"glad gestreken, niet vol"
Chocolademelk,1464,Melk chocolade- halfvolle,limonadeglas,200,ml,
Chocolademelk,1464,Melk chocolade- halfvolle,beker/mok,250,ml,
Thee,645,Thee bereid,beker/mok klein,175,ml,
Hutspot,1485,Stamppot wortel/ui z vlees bereid,opscheplepel opgehoopt,90,gram,
Appel,875,Appel m schil gem,stuks middel,135,gram,
Appel klein,875,Appel m schil gem,stuks gemiddeld,120,gram,
`);

/**
 * `products` runs parallel to the food list and holds positions in `profiles`, hence the double
 * lookup. The remark is the last field of the first measure's row, and undefined when that measure
 * came from no row.
 */
const profile = (id: string) => {
  const table = portionTable(PelaDiaryFoods, rows);
  const index = PelaDiaryFoods.findIndex((food) => food.id === id);
  const { options, ...rest } = table.profiles[table.products[index]!]!;
  return {
    ...rest,
    measures: options.map(({ name, amount, unit }) => `${name} ${amount} ${unit}`),
    remark: options[0]!.reference?.at(-1),
  };
};

// The bowl comes first although its row is second, because it leads the usual measures of custard.
test('takes the measures of a portion table, each with its own row', () => {
  expect(profile('food-nevo-282')).toEqual({
    unit: 'g',
    gramsPerMl: 1,
    measures: ['schaaltje 150 ml', 'eetlepel 15 g'],
    remark: 'glad gestreken, niet vol',
  });
  // Both apple rows become "stuk"; the first, 135 g, wins over 120 g.
  expect(profile('food-nevo-875').measures).toEqual(['stuk 135 g']);
  expect(profile('food-nevo-645').measures[0]).toBe('middelgrote kop 175 ml');
});

test('fills the gaps that the table leaves', () => {
  const hotChocolate = ['mok 250 ml', 'glas 200 ml', 'klein glas 150 ml', 'groot glas 250 ml'];
  expect(profile('food-hotchocolate')).toMatchObject({ unit: 'ml', gramsPerMl: 1, remark: '' });
  expect(profile('food-hotchocolate').measures).toEqual(hotChocolate);
  // A spoon alone is no meal, so the usual serving of 400 g goes before it.
  expect(profile('food-nevo-1485').measures).toEqual(['portie 400 g', 'volle opscheplepel 90 g']);
  expect(profile('food-nevo-1').remark).toBeUndefined();
});

test.each([
  ['Zout m toegevoegd jodium', 'theelepel 6 g'],
  ['Frites bereid gem', 'portie 150 g'],
  ['Appel m schil gem', 'stuk 150 g'],
])('measures %s by what people use: %s', (name, first) => {
  const { id } = PelaDiaryFoods.find((food) => food.name === name)!;
  const options = portionTable(PelaDiaryFoods, []);
  const index = PelaDiaryFoods.findIndex((food) => food.id === id);
  const [measure] = options.profiles[options.products[index]!]!.options;
  expect(`${measure!.name} ${measure!.amount} ${measure!.unit}`).toBe(first);
});
