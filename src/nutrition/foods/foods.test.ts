/*
 * Checks the loaded food data as a whole: the product list, the national table, the generic foods,
 * the ingredients, the household measures and the English twins of the notes. Many checks compare
 * these sets with one another by id, name, source number or nutrient values, so a change in one
 * set can fail a test about another. Many counts are exact, so adding or dropping a food means
 * working out new numbers here. The data is loaded once and shared, so a test must not change it.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { TavoEnglish } from '../../language/english';
import { loadFoods, PelaDiaryFoods, PelaNevoFoods, spokenName, TavoLocalPortionData } from '.';
import { PelaDiaryCatalog } from './catalog';
import { PelaFoods } from './ingredients';
import type { BuiltInProduct } from './product';

// Code that stands directly in a describe block runs before this hook, so loaded data has to be
// read inside the tests.
beforeAll(loadFoods);

/**
 * The answer of what only has to be truthy, so a field can be handed over as it is: null,
 * undefined, 0 and empty text are not counted.
 */
const count = <Item>(items: readonly Item[], what: (item: Item) => unknown): number =>
  items.filter((item) => what(item)).length;
/**
 * Throws with the id in the message, so a food that is gone fails by name and not on some property
 * of undefined.
 */
const get = (id: string): BuiltInProduct => {
  const food = PelaDiaryFoods.find((candidate) => candidate.id === id);
  if (!food) throw new Error(`No ${id}`);
  return food;
};
const national = (code: number): BuiltInProduct => get(`food-nevo-${code}`);
/**
 * Gives the first product with this name. Everyday foods come before generic ones and those before
 * the national table, so on a shared name the earlier source wins. Without a match the result is
 * undefined, in spite of its type.
 */
const named = (name: string): BuiltInProduct => PelaDiaryFoods.find((food) => food.name === name)!;

describe('the product list', () => {
  test('holds every source once, in order', () => {
    const ids = PelaDiaryFoods.map(({ id }) => id);
    // 41 everyday foods, 155 generic foods and 2270 of the national table make 2466. Counting
    // distinct ids makes a double id show up as a lower number.
    expect(new Set(ids).size).toBe(2466);
    expect(count(ids.slice(0, 41), (id) => /^food-[a-z]+$/.test(String(id)))).toBe(41);
    expect(count(ids.slice(41, 196), (id) => String(id).startsWith('food-usda-'))).toBe(155);
    expect(ids.slice(196)).toEqual(PelaNevoFoods.map(({ id }) => id));
    // A Set keeps the order of first appearance. The first seven categories come from the shelves
    // of everyday foods, the next four from the generic foods and the last four from the national
    // table.
    expect([...new Set(PelaDiaryFoods.map(({ category }) => category))]).toEqual([
      'Fruit',
      'Brood & beleg',
      'Zuivel & ontbijt',
      'Dranken',
      'Noten & zaden',
      'Snacks & zoet',
      'Groente',
      'Vlees, vis & ei',
      'Peulvruchten & vega',
      'Rijst, pasta & aardappel',
      'Sauzen & koken',
      'Plantaardig',
      'Sauzen & smaakmakers',
      'Soepen & gerechten',
      'Overig',
    ]);
  });

  test('hides a national food that has the name of another product, and only that', () => {
    for (const code of [151, 443, 455, 10, 689])
      expect(national(code).hidden, `${code}`).toBe(true);
    // Warm chocolate milk has another name; foods of the table never hide one another.
    expect(national(1464).hidden).toBeUndefined();
    // Among the everyday and generic foods, a hidden one must point to the product that is offered
    // in its place.
    expect(PelaDiaryFoods.slice(0, 196).every(({ hidden, instead }) => !hidden || instead)).toBe(
      true,
    );
    // The mark belongs to the entry in the product list. The table itself stays unmarked, so the
    // two hold different objects for the same food.
    expect(PelaNevoFoods.some((food) => 'hidden' in food)).toBe(false);
  });

  test('offers one of two foods that read the same', () => {
    const offered = PelaDiaryFoods.filter(({ hidden }) => !hidden);
    const names = offered.map((food) => spokenName(food).toLowerCase());
    // Keeps a name only if it stood earlier in the list too, so a failure prints the doubled names
    // themselves.
    expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
    // The replacement is looked up among the offered foods only: pointing to a product that is
    // hidden itself fails here too. It must read exactly as the name of the food it replaces.
    for (const { instead, name } of PelaDiaryFoods)
      if (instead) expect(spokenName(offered.find(({ id }) => id === instead)!)).toBe(name);
  });

  test('offers a halvarine with about as much fat as its name says', () => {
    const offered = PelaDiaryFoods.filter(
      ({ hidden, name }) => !hidden && name === 'Halvarine (circa 37% vet)',
    );
    // On an array toMatchObject checks the length as well, so exactly one product with this name
    // may be on offer.
    expect(offered).toMatchObject([{ per100: { kcal: 356, fat: 39.2 } }]);
  });

  test('counts milk by volume and takes every other everyday food as its profile has it', () => {
    const milk = get('food-milk');
    expect(milk).toMatchObject({
      unit: 'ml',
      aliases: ['melk halfvol'],
      sourceURL: expect.stringContaining('/food-details/171267/nutrients'),
      note: 'Halfvolle melk benaderd met melk met 2% vet; bij een alternatief veranderen de waarden.',
    });
    // The profile has 50 kcal per 100 g, and 50 × 1.03 = 51.5. Closeness is enough, since the
    // multiplication may leave a rounding error.
    expect(milk.per100.kcal).toBeCloseTo(51.5);
    expect(get('food-date').per100).toEqual(PelaFoods.date!.per100);
    // Scaling must keep an unknown value null; a 0 would claim that dates have no saturated fat.
    expect(get('food-date').per100.saturated).toBeNull();
    expect(get('food-whey')).not.toHaveProperty('sourceURL');
    expect(get('food-hotchocolate')).toMatchObject({
      source: 'nevo',
      nevo: '1464',
      sourceSodiumMg: 48,
      unit: 'g',
      aliases: ['chocolademelk', 'chocomel', 'cacao', 'hot chocolate'],
    });
  });

  test('adds the words that people type to the names of the national table', () => {
    expect(named('Drink soja- z suiker').aliases).toEqual(
      expect.arrayContaining(['sojadrink', 'soja drink', 'sojamelk', 'Drink soja- zonder suiker']),
    );
    // Here the whole list and its order count, unlike the checks with arrayContaining, which allow
    // more words in any order.
    expect(named('Melk chocolade- halfvolle').aliases).toEqual([
      'Chocolademelk halfvolle',
      'chocolademelk',
      'chocolade melk',
      'warme chocolademelk',
      'chocomel',
      'chocomelk',
      'cacao',
    ]);
    expect(named('Salade kip-kerrie- lunch/borrel').aliases).toContain('kipkerriesalade');
    expect(named('Mineraalwater m en z koolzuur gem').aliases).toEqual([
      'Mineraalwater naturel (zonder/met koolzuur)',
      'Mineraalwater met en zonder koolzuur gemiddeld',
      'spa rood',
      'spa blauw',
      'bruiswater',
      'spa',
    ]);
    expect(named('Kip m vel rauw').aliases).toContain('Kip met vel rauw');
    expect(national(5515).aliases).toEqual(
      expect.arrayContaining(['vegaburger', 'vleesvervanger']),
    );
    expect(PelaDiaryFoods.flatMap(({ aliases }) => aliases)).not.toContain('');
  });
});

describe('the national table', () => {
  test('keeps every food in the same form, by ascending code', () => {
    // The codes are text, and as text '10' would sort before '2', so they become numbers first.
    // Sorting works on a copy because sort changes its own array, which would make the comparison
    // pass whatever the order.
    const codes = PelaNevoFoods.map(({ nevo }) => Number(nevo));
    expect(codes).toEqual([...codes].sort((one, other) => one - other));
    expect(new Set(PelaNevoFoods.map(({ name }) => name)).size).toBe(2270);
    // Joining the keys compares their order too. A food without some value must still carry the
    // key, with null for instance, or a second form appears in the set.
    expect(new Set(PelaNevoFoods.map((food) => Object.keys(food).join()))).toEqual(
      new Set([
        'id,name,nameEn,category,unit,per100,aliases,source,nevo,sourceGroup,sourceGroupEn,sourceSodiumMg,sourceNote,sourceURL,note',
      ]),
    );
    expect(PelaNevoFoods.every(({ aliases, unit }) => aliases.length === 1 && unit === 'g')).toBe(
      true,
    );
    // The icon rules by food group have 26 keys as well, so a change in this number calls for a
    // look at that map.
    expect(new Set(PelaNevoFoods.map(({ sourceGroup }) => sourceGroup)).size).toBe(26);
    expect(PelaNevoFoods.every(({ category, nameEn }) => category && nameEn)).toBe(true);
    // The fragments are whole words in lower case: a loose "m" or "z" is caught, the same letter
    // inside an English word is not.
    const dutch = /\b(bereid|onbereid|rauw|gekookt|magnetron|z|m)\b/;
    expect(PelaDiaryFoods.filter(({ nameEn }) => dutch.test(nameEn))).toEqual([]);
  });

  test('reads as published up to the last code that was counted by hand', () => {
    // The limit keeps the counts below steady when foods with higher codes are added.
    const foods = PelaNevoFoods.filter(({ nevo }) => Number(nevo) <= 1584);
    expect({
      foods: foods.length,
      synonyms: count(foods, ({ aliases }) => aliases[0]),
      alternatives: count(foods, ({ aliases }) => aliases[0]?.includes('/')),
      remarks: count(foods, ({ sourceNote }) => sourceNote),
      withoutSodium: count(foods, ({ sourceSodiumMg }) => sourceSodiumMg === null),
      sameInEnglish: count(foods, ({ name, nameEn }) => name === nameEn),
      vegetables: count(foods, ({ category }) => category === 'Groente'),
    }).toEqual({
      foods: 976,
      synonyms: 503,
      alternatives: 133,
      remarks: 251,
      withoutSodium: 2,
      sameInEnglish: 25,
      vegetables: 157,
    });
    expect(foods[0]).toMatchObject({
      id: 'food-nevo-1',
      name: 'Aardappelen rauw',
      nameEn: 'Potatoes raw',
      category: 'Rijst, pasta & aardappel',
      per100: {
        kcal: 88,
        protein: 2,
        carbs: 19,
        sugars: 1,
        fat: 0,
        saturated: 0,
        fiber: 1.8,
        salt: 0.005,
      },
      aliases: [''],
      sourceSodiumMg: 2,
    });
  });

  test('derives salt from sodium and leaves the unknown unknown', () => {
    // toBe allows no rounding difference, so the data has to hold the very number that this
    // calculation gives. For 48 mg of sodium that is 48 × 2.5 / 1000 = 0.12 g of salt.
    for (const { sourceSodiumMg: sodium, per100 } of PelaNevoFoods)
      expect(per100.salt).toBe(sodium === null ? null : (sodium * 2.5) / 1000);
    // This belongs to 39,000 mg of sodium per 100 g: 39,000 × 2.5 / 1000 = 97.5.
    expect(national(841).per100.salt).toBe(97.5);
  });
});

describe('the generic foods', () => {
  test('have the planned numbers of each kind', () => {
    const categories = PelaDiaryCatalog.map(({ category }) => category);
    const inCategory = (name: string) => count(categories, (category) => category === name);
    // The pairs are compared in order of first appearance, and their numbers add up to the 155
    // generic foods of the product list.
    expect([...new Set(categories)].map((name) => [name, inCategory(name)])).toEqual([
      ['Fruit', 16],
      ['Brood & beleg', 18],
      ['Zuivel & ontbijt', 6],
      ['Dranken', 14],
      ['Vlees, vis & ei', 13],
      ['Peulvruchten & vega', 8],
      ['Rijst, pasta & aardappel', 15],
      ['Groente', 27],
      ['Noten & zaden', 11],
      ['Sauzen & koken', 18],
      ['Snacks & zoet', 9],
    ]);
    const unknown = (key: 'sugars' | 'carbs' | 'fiber' | 'saturated') =>
      count(PelaDiaryCatalog, ({ per100 }) => per100[key] === null);
    // The cast only satisfies the type checker; at run time each of the four keys is counted. Only
    // null counts as unknown, so a value of 0 doesn't.
    expect(
      ['sugars', 'carbs', 'fiber', 'saturated'].map((key) => unknown(key as 'sugars')),
    ).toEqual([9, 3, 3, 1]);
    expect(count(PelaDiaryCatalog, ({ unit }) => unit === 'ml')).toBe(16);
    expect(PelaDiaryCatalog.flatMap(({ aliases }) => aliases)).toHaveLength(179);
    expect(count(PelaDiaryCatalog, ({ aliases }) => aliases.length === 0)).toBe(53);
  });

  test('have names, numbers and values that hold together', () => {
    for (const food of PelaDiaryCatalog) {
      const { name, fdc, unit, per100 } = food;
      expect(name.length, name).toBeGreaterThanOrEqual(4);
      expect(name.length, name).toBeLessThanOrEqual(44);
      expect(food.id, name).toBe(`food-usda-${fdc}`);
      expect(food.sourceURL, name).toContain(`/food-details/${fdc}/nutrients`);
      expect('volumeConversion' in food, name).toBe(unit === 'ml');
      // named finds the first product with the name, and everyday foods come first, so a clash
      // between the two sources returns the wrong id.
      expect(named(name).id, 'an everyday food has this name already').toBe(food.id);
      for (const value of Object.values(per100)) expect(value ?? 0, name).toBeGreaterThanOrEqual(0);
      // Turns salt in grams back into sodium in milligrams, as 1000 / 2.5 = 400. By weight that
      // must come out as a whole number; products in ml are skipped, since conversion to volume
      // breaks the whole numbers.
      const sodium = (per100.salt ?? 0) * 400;
      if (unit === 'g') expect(sodium, name).toBeCloseTo(Math.round(sodium));
    }
  });

  test('turn weight into volume with the measure of the source', () => {
    const juice = PelaDiaryCatalog.find(({ name }) => name === 'Sinaasappelsap')!;
    expect(juice.volumeConversion).toEqual({
      sourceMeasure: 'fl oz',
      amount: 1,
      grams: 31,
      ml: 29.5735295625,
    });
    // 45 kcal per 100 g × 31 / 29.5735295625 gives 47.17056 per 100 ml, rounded to five decimals.
    expect(juice.per100.kcal).toBe(47.17056);
  });

  test('share number and values with fifty ingredients', () => {
    // Ingredients without fdc all land under the key undefined, which no generic food asks for. Of
    // two ingredients with the same number the later one stays.
    const profiles = new Map(Object.values(PelaFoods).map((profile) => [profile.fdc, profile]));
    const shared = PelaDiaryCatalog.filter(({ fdc }) => profiles.has(fdc!));
    expect(shared).toHaveLength(50);
    for (const food of shared) expect(food.per100).toEqual(profiles.get(food.fdc!)!.per100);
  });
});

describe('the ingredients', () => {
  // Runs while the tests are being collected, before loadFoods, so it lists the ingredients that
  // PelaFoods has right after the import.
  const profiles = Object.entries(PelaFoods);

  test('come from the source they name', () => {
    expect(profiles).toHaveLength(161);
    // With the 51 from the national table this makes 159 of the 161, so at least two ingredients
    // name neither source.
    expect(count(profiles, ([, { fdc }]) => fdc)).toBe(108);
    const fromTable = profiles.filter(([, { nevo }]) => nevo);
    expect(fromTable).toHaveLength(51);
    for (const [key, { nevo, per100 }] of fromTable)
      expect(per100, key).toEqual(national(nevo!).per100);
    expect(PelaFoods.hotchocolate!.per100).toEqual({
      kcal: 76,
      protein: 3.3,
      carbs: 11.9,
      sugars: 11.1,
      fat: 1.6,
      saturated: 1,
      fiber: 0.5,
      salt: 0.12,
    });
    expect(PelaFoods.ham!.note).toBe(
      'Achterham, mager (USDA SR Legacy; Achterham, mager broodbeleg).',
    );
    expect(PelaFoods.steak!.note).toBe(
      'Runderbiefstuk, rauw (NEVO-online 2025/9.0, RIVM; Runderbiefstuk rauw).',
    );
  });

  test('know exactly what their source knows', () => {
    const without = (nutrient: 'sugars' | 'saturated' | 'carbs' | 'fiber') =>
      profiles.filter(([, { per100 }]) => per100[nutrient] === null).map(([key]) => key);
    expect(without('sugars')).toEqual([
      'chia',
      'pepperjar',
      'rosemary',
      'tofu',
      'couscous',
      'soba',
      'kidney',
    ]);
    expect(without('saturated')).toEqual(['date', 'edamame']);
    expect(without('carbs')).toEqual(['soba']);
    expect(without('fiber')).toEqual(['soba']);
    // Sugars above total carbohydrates are kept as they are and not trimmed. Both nulls are ruled
    // out first, because a comparison would treat null as 0.
    const sweeterThanTotal = profiles.filter(
      ([, { per100 }]) =>
        per100.carbs !== null && per100.sugars !== null && per100.sugars > per100.carbs,
    );
    expect(sweeterThanTotal.map(([key]) => key)).toEqual([
      'milk',
      'mango',
      'kale',
      'pepper',
      'zucchini',
      'tomatocan',
      'curry',
      'peach',
    ]);
  });
});

test('every product has household measures', () => {
  // Comparing the keys as a list demands the same products in the same order, so a measure for a
  // product that no longer exists fails too.
  expect(Object.keys(TavoLocalPortionData)).toEqual(PelaDiaryFoods.map(({ id }) => id));
  for (const food of PelaDiaryFoods) {
    const { unit, options, gramsPerMl } = TavoLocalPortionData[food.id]!;
    expect(options.length, food.id).toBeGreaterThanOrEqual(1);
    expect(options.length, food.id).toBeLessThanOrEqual(6);
    for (const option of options) {
      expect(Number.isInteger(option.amount) && option.amount > 0, food.id).toBe(true);
      // A weight can't be asked of a product that is poured.
      if (unit === 'ml' || food.unit === 'ml') expect(option.unit, food.id).toBe('ml');
    }
    // Only a product counted in grams that has a measure in ml needs a weight per millilitre. It
    // is 1, so 250 ml counts as 250 g. For a product in ml, such as milk, the field must be
    // undefined.
    const byVolume = food.unit === 'g' && options.some((option) => option.unit === 'ml');
    expect(gramsPerMl, food.id).toBe(byVolume ? 1 : undefined);
  }
});

test('every remark of a food has its English twin', () => {
  const twins = new Map(TavoEnglish);
  const notes = new Set(PelaDiaryFoods.flatMap(({ note }) => note ?? []));
  // Notes of ingredients are added separately, since an ingredient need not be a product of the
  // list.
  for (const profile of Object.values(PelaFoods)) if (profile.note) notes.add(profile.note);
  const left = [...notes].filter((note) => {
    if (twins.has(note)) return false;
    // Longer notes are found sentence by sentence.
    let rest = note;
    // Only entries that end in a full stop are cut out, so a single translated word can't eat into
    // a sentence. If both sentences of a note have a twin, just the space between them is left and
    // trim empties it. One cut removes one occurrence.
    for (const [dutch] of twins) if (/\.$/.test(dutch)) rest = rest.replace(dutch, '');
    return rest.trim() !== '';
  });
  expect(left).toEqual([]);
  const categories = new Set(PelaDiaryFoods.map(({ category }) => category));
  expect([...categories].filter((category) => !twins.has(category))).toEqual([]);
});
