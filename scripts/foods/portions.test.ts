/*
 * Checks household measures from two sides. A small table in CSV form is run through
 * readPortionRows and portionTable, then unpacked with portionsById, to show how rows are renamed,
 * ordered and completed. The later tests read TavoLocalPortionData instead, for the measure that
 * comes first and for amounts that are plausible. The food list is loaded before the tests run, so
 * it is read inside their callbacks only.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods, TavoLocalPortionData } from '../../src/nutrition/foods';
import { portionsById } from '../../src/nutrition/foods/portion-data';
import { portionTable, readPortionRows } from './portions';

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
 * Packs and unpacks the whole table for one id and flattens the options to text. The remark is the
 * last cell of the first option's reference: empty when the row had none, undefined when the
 * option came from no row.
 */
const profile = (id: string) => {
  const { options, ...rest } = portionsById(PelaDiaryFoods, portionTable(PelaDiaryFoods, rows))[
    id
  ]!;
  return {
    ...rest,
    measures: options.map(({ name, amount, unit }) => `${name} ${amount} ${unit}`),
    remark: options[0]!.reference?.at(-1),
  };
};

test('takes the measures of a portion table, each with its own row', () => {
  // The spoon stands first in the rows, but the usual measure moves to the front. One measure in
  // grams is enough to keep the product in grams.
  expect(profile('food-nevo-282')).toEqual({
    unit: 'g',
    gramsPerMl: 1,
    measures: ['schaaltje 150 ml', 'eetlepel 15 g'],
    remark: 'glad gestreken, niet vol',
  });
  // Both apple rows become "stuk"; the first, of 135 g, wins and the one of 120 g is dropped.
  expect(profile('food-nevo-875').measures).toEqual(['stuk 135 g']);
  expect(profile('food-nevo-645').measures[0]).toBe('middelgrote kop 175 ml');
});

test('fills the gaps that the table leaves', () => {
  // The mug and the glass come from the rows, the small and large glass from the fixed sizes.
  const hotChocolate = ['mok 250 ml', 'glas 200 ml', 'klein glas 150 ml', 'groot glas 250 ml'];
  expect(profile('food-hotchocolate')).toMatchObject({ unit: 'ml', gramsPerMl: 1, remark: '' });
  expect(profile('food-hotchocolate').measures).toEqual(hotChocolate);
  // The row offers only a spoon, so a serving of 400 g is put before it.
  expect(profile('food-nevo-1485').measures).toEqual(['portie 400 g', 'volle opscheplepel 90 g']);
  expect(profile('food-nevo-1').remark).toBeUndefined();
});

// Foods are given by name, since this list is made before the foods are loaded.
test.each([
  ['Zout m toegevoegd jodium', 'theelepel 6 g'],
  ['Frites bereid gem', 'portie 150 g'],
  ['Appel m schil gem', 'stuk 150 g'],
  ['Kauwgom', 'stuk 2 g'],
  ['Koffie oplos- poeder', 'theelepel 2 g'],
  ['Aardappelpureepoeder gem', 'portie poeder 35 g'],
  ['Kaas Goudse 48+ gem', 'plak 20 g'],
  ['Pizza m mozzarella Margherita', 'hele pizza 350 g'],
])('measures %s by what people use: %s', (name, first) => {
  const { id } = PelaDiaryFoods.find((food) => food.name === name)!;
  const [measure] = TavoLocalPortionData[id]!.options;
  expect(`${measure!.name} ${measure!.amount} ${measure!.unit}`).toBe(first);
});

/** The least and the most that a measure can hold, whatever is in it. */
const bounds: Readonly<Record<string, readonly [least: number, most: number]>> = {
  theelepel: [1, 7],
  eetlepel: [2, 20],
  opscheplepel: [40, 75],
  groentelepel: [40, 75],
  snee: [25, 60],
  plak: [10, 50],
  plakje: [5, 40],
  handje: [5, 75],
  schaaltje: [15, 150],
  boterhambeleg: [5, 40],
  glas: [200, 250],
  blikje: [90, 330],
  kom: [250, 250],
  stuk: [2, 400],
  portie: [30, 500],
};

/** Each is smaller than the next, in one and the same food. */
const sizes = [
  ['afgestreken theelepel', 'theelepel', 'eetlepel', 'opscheplepel', 'portie'],
  ['theelepel', 'eetlepel', 'schaaltje', 'diep bord'],
  ['mini-stuk', 'klein stuk', 'stuk', 'groot stuk'],
  ['klein glas', 'glas', 'groot glas', 'halve liter'],
  ['kleine kop', 'middelgrote kop', 'grote kop'],
  ['klein wijnglas', 'groot wijnglas'],
  ['plakje', 'stuk'],
  ['snee', 'dikke snee'],
  ['mini-reep', 'reep'],
];

test('offers no measure that nobody could have at home', () => {
  // Findings are gathered first, so that one failure shows them all.
  const odd: string[] = [];
  for (const { id, name } of PelaDiaryFoods) {
    const { options } = TavoLocalPortionData[id]!;
    // A repeated name overwrites its earlier entry, so a map smaller than the list reveals it.
    const amounts = new Map(options.map((option) => [option.name, option.amount]));
    if (amounts.size < options.length) odd.push(`${name}: two measures with one name`);
    for (const [measure, amount] of amounts) {
      const [least, most] = bounds[measure] ?? [1, 500];
      if (amount < least || amount > most) odd.push(`${name}: ${measure} ${amount}`);
    }
    for (const order of sizes) {
      // Measures that the food lacks drop out, so "theelepel" may be compared directly with
      // "portie".
      const held = order.flatMap((measure) => amounts.get(measure) ?? []);
      // The first amount is compared with 0; equal neighbours count as wrong too.
      if (held.some((amount, index) => amount <= (held[index - 1] ?? 0)))
        odd.push(`${name}: ${order.join(' < ')} is ${held.join(', ')}`);
    }
  }
  expect(odd).toEqual([]);
});
