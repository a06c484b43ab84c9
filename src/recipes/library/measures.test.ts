// @vitest-environment happy-dom
import { beforeAll, describe, expect, test } from 'vitest';
import { TavoI18n } from '../../language';
import { loadFoods } from '../../nutrition/foods';
import { forEaters, describe as measure, unitWords } from './measures';
import type { CookedLine } from './nutrition-core';

// `weightOf` reads the portion table each time it is called, so the table has to be loaded before
// the first row runs. The carrot row depends on it: with the fallback of 100 g a piece, 150 g
// would come out as "1½ wortel" instead of "2 wortels (150 g)".
beforeAll(loadFoods);

/**
 * Puts the measured parts together as one readable text, so that a whole line can be compared at
 * once. The cast allows rows with only the fields that measuring reads.
 */
const shown = (
  amount: number,
  unit: string,
  name: string,
  food?: string,
  gramsPerUnit?: number,
) => {
  const parts = measure({ amount, unit, name, food, gramsPerUnit } as CookedLine);
  // An empty unit or empty grams drop out here, otherwise "1 tomaat" would hold a double space.
  return [parts.amount, parts.unit, parts.name, parts.grams].filter(Boolean).join(' ');
};

describe('with Dutch words', () => {
  // The expected text is also the title of the test. In the row of 15 g cacaopoeder, 15 / 2.5
  // makes 6 teaspoons, which is 2 tablespoons. In the row of 300 g tomatenblokjes, one tin of 400
  // g is a third too much, so the grams stay.
  test.each<[string, Parameters<typeof shown>]>([
    ['2 wortels (150 g)', [150, 'g', 'wortel', 'carrot']],
    ['1 tomaat', [100, 'g', 'tomaten', 'tomato']],
    ['3½ tomaten (330 g)', [330, 'g', 'tomaten', 'tomato']],
    ['1 ui (75 g)', [75, 'g', 'ui', 'onion']],
    ['¾ komkommer', [300, 'g', 'komkommer']],
    ['¾ courgette (250 g)', [250, 'g', 'courgette']],
    ['1½ rijpe banaan, zonder schil (200 g)', [200, 'g', 'rijpe banaan, zonder schil']],
    ['1 blik tomatenblokjes', [400, 'g', 'tomatenblokjes', 'tomatocan']],
    ['1 blik tomatenblokjes', [400, 'g', 'tomatenblokjes uit blik', 'tomatocan']],
    ['300 g tomatenblokjes uit blik', [300, 'g', 'tomatenblokjes uit blik', 'tomatocan']],
    ['180 g kikkererwten', [180, 'g', 'kikkererwten', 'chickpea']],
    ['240 g kikkererwten uit blik, uitgelekt', [240, 'g', 'kikkererwten uit blik, uitgelekt']],
    ['½ blikje mais', [70, 'g', 'mais', 'corn']],
    ['150 g tonijn', [150, 'g', 'tonijn', 'tuna']],
    ['2 eieren, losgeklopt', [100, 'g', 'losgeklopt ei, zonder schaal']],
    ['1 ei, losgeklopt', [50, 'g', 'losgeklopt ei, zonder schaal']],
    ['4 eieren', [4, 'stuks', 'ei', 'egg', 50]],
    ['2 eieren', [1.9, 'stuks', 'ei', 'egg', 50]],
    ['0 ei', [0.1, 'stuks', 'ei', 'egg', 50]],
    ['3 volkoren wraps', [120, 'g', 'volkoren wraps']],
    ['3 volkoren pitabroodjes', [160, 'g', 'volkoren pitabrood']],
    ['4 sneetjes volkorenbrood', [140, 'g', 'volkorenbrood', 'bread']],
    ['2 tl olijfolie', [10, 'g', 'olijfolie', 'oliveoil']],
    ['2½ tl olijfolie', [11.25, 'ml', 'olijfolie', 'oliveoil', 0.91]],
    ['4 el olijfolie', [60, 'g', 'olijfolie', 'oliveoil']],
    ['70 g olijfolie', [70, 'g', 'olijfolie', 'oliveoil']],
    ['1½ el citroensap', [25, 'ml', 'citroensap', 'lemon']],
    ['1½ el 100% pindakaas', [25, 'g', '100% pindakaas', 'peanut']],
    ['2 el cacaopoeder', [15, 'g', 'cacaopoeder']],
    ['1½ tl honing (optioneel)', [10, 'g', 'honing (optioneel)']],
    ['1 tl kaneel', [1, 'tl', 'kaneel']],
    ['1 teentje knoflook', [1, 'teentjes', 'knoflook', 'garlic', 3]],
    ['1 sneetje desembrood', [1, 'sneetjes', 'desembrood', 'sourdough', 40]],
    ['1,5 teentjes knoflook', [1.5, 'teentjes', 'knoflook', 'garlic', 3]],
    ['1.234,5 g kipfilet, rauw', [1234.5, 'g', 'kipfilet, rauw', 'chicken']],
  ])('%s', (text, line) => {
    expect(shown(...line)).toBe(text);
  });

  // The share is applied first and the result is then measured. For 250 g at 1.25 that is 312.5 g,
  // rounded to 315 by steps of 5. The last row has share 1 and keeps its 112 g, which those steps
  // would have turned into 110.
  test.each<[string, number, Parameters<typeof shown>]>([
    ['1 ei', 1.25, [1, 'stuks', 'ei', 'egg', 50]],
    ['2 eieren', 1.5, [1, 'stuks', 'ei', 'egg', 50]],
    ['½ ei', 0.25, [2, 'stuks', 'ei', 'egg', 50]],
    ['2½ wraps', 1.25, [2, 'stuks', 'wraps', 'wrap', 60]],
    ['3 teentjes knoflook', 1.25, [2, 'teentjes', 'knoflook', 'garlic', 3]],
    ['0,75 tl kaneel', 0.67, [1, 'tl', 'kaneel']],
    ['315 g kipfilet, rauw', 1.25, [250, 'g', 'kipfilet, rauw', 'chicken']],
    ['95 ml wijn', 0.67, [140, 'ml', 'wijn']],
    ['38 g spinazie', 1.25, [30, 'g', 'spinazie', 'spinach']],
    ['112 g spinazie', 1, [112, 'g', 'spinazie', 'spinach']],
  ])('%s for others than the recipe is written for', (text, share, line) => {
    const [amount, unit, name, food, gramsPerUnit] = line;
    const scaled = forEaters({ amount, unit, name, food, gramsPerUnit } as CookedLine, share);
    expect(shown(scaled.amount, unit, name, food, gramsPerUnit)).toBe(text);
  });

  // A count is at least one step, so 4 g of egg still becomes 1 egg. That is 46 g too much, far
  // past the quarter that items marked `plain` may be off, so the grams return.
  test('a whole piece that is far more than the dish takes shows its grams', () => {
    expect(shown(4, 'g', 'losgeklopt ei, zonder schaal')).toBe('1 ei, losgeklopt (4 g)');
    expect(shown(20, 'g', 'volkorenbrood', 'bread')).toBe('1 sneetje volkorenbrood (20 g)');
  });
});

// Without `customUnknown` this same line would match the tomato item by its name and be counted in
// pieces.
test('a line swapped for another product keeps its own amount', () => {
  const line = { amount: 100, unit: 'g', name: 'tomaten', customUnknown: true } as const;
  expect(measure(line)).toEqual({ amount: '100', unit: 'g', name: 'tomaten', grams: '' });
});

// The order of the words is checked too: the unit itself, its singular, words for pieces, then
// words for spoons.
test('lists every unit word that a line may show', () => {
  const words = (unit: string, food: string) =>
    unitWords({ amount: 1, unit, food, name: '' } as CookedLine).join(' ');
  expect(words('g', 'tomatocan')).toBe('g blik blikken tin tins');
  expect(words('ml', 'lemon')).toBe('ml el tl tbsp tsp');
  expect(words('teentjes', 'garlic')).toBe('teentjes teentje');
  expect(words('stuks', 'egg')).toBe('stuks');
});

// Switches the shared language to English and doesn't switch it back, so it has to run after the
// Dutch tests.
test('counted names have English twins', async () => {
  // The twin of the plural must be known before measuring, because "tomato" is made from
  // "tomatoes" by swapping the form.
  TavoI18n.add('tomaten', 'tomatoes');
  await TavoI18n.set('en');
  const { name, unit } = measure({ amount: 100, unit: 'g', name: 'tomaten', food: 'tomato' });
  expect([name, TavoI18n.t(name), unit]).toEqual(['tomaat', 'tomato', '']);
  expect(shown(1234.5, 'g', 'kip', 'chicken')).toBe('1,234.5 g kip');
  TavoI18n.add('paprika', 'bell pepper');
  const english = (amount: number, name: string, food: string) =>
    measure({ amount, unit: 'g', name, food }).english;
  // 225 g is 1½ peppers, singular in Dutch and plural in English, so a separate English text is
  // needed. At 150 g the count is 1 and both languages agree.
  expect(english(225, 'paprika', 'pepper')).toEqual({ unit: '', name: 'bell peppers' });
  expect(english(360, 'linzen', 'lentil')?.unit).toBe('tins');
  expect(english(150, 'paprika', 'pepper')).toBeUndefined();
  const mangos = measure({ amount: 600, unit: 'g', name: 'mango', food: 'mango' });
  expect([mangos.name, 'el', 'teentjes', 'sneetje'].map(TavoI18n.t)).toEqual([
    ...['mangos', 'tbsp', 'cloves', 'slice'],
  ]);
});
