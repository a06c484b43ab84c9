import { beforeAll, expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods, spokenName } from '.';
import { meantBy, plainWords } from './meant';
import type { BuiltInProduct } from './product';
import { inSearchOrder, PelaProductSearch } from './search';

let offered: BuiltInProduct[] = [];
beforeAll(async () => {
  await loadFoods();
  offered = PelaDiaryFoods.filter((food) => !food.hidden);
});

const found = (query: string): string[] => {
  const matches = offered.filter((food) => PelaProductSearch(food, query));
  return inSearchOrder(matches, query, spokenName).map((food) => food.name);
};

test('every food that a plain word means exists and is found by that word', () => {
  const lost = plainWords().flatMap((word) =>
    [...meantBy(word)!.keys()]
      .filter((id) => !offered.some((food) => food.id === id && PelaProductSearch(food, word)))
      .map((id) => `${word}: ${id}`),
  );
  expect(lost).toEqual([]);
  const milk = inSearchOrder(offered, ' Milk ', (food) => food.nameEn);
  expect(milk[0]!.name).toBe('Halfvolle melk');
});

test('finds a word inside a longer one, except "gekookt"', () => {
  expect(found('appelen')).toContain('Sinaasappelsap');
  expect(found('zoete')).toContain('Amandeldrink ongezoet');
  expect(found('gekookte worst')).not.toContain('Worst gekookte');
  expect(found('worst')).toContain('Worst gekookte');
  expect(found('gekookte rijst')).toContain('Witte rijst, gekookt zonder zout');
  expect(found('gekookte rijst')).not.toContain('Zilvervliesrijst, droog');
  expect(found('chocomel')).toEqual(
    expect.arrayContaining(['Warme chocolademelk', 'Melk chocolade- halfvolle']),
  );
});

test('takes a query without words as none', () => {
  expect(found(' … ')).toHaveLength(offered.length);
  expect(PelaProductSearch({ name: 'Soep' })).toBe(true);
});

test('reads own products whatever an import left in them', () => {
  const own = { name: 'Reep', brand: 'Merk', barcode: '08712345678906' };
  expect(PelaProductSearch(own, 'merk 8712345')).toBe(true);
  for (const aliases of [null, 'taart', 7, [null, { toString: 1 }, 'taart']])
    expect(PelaProductSearch({ ...own, aliases }, 'reep')).toBe(true);
  expect(PelaProductSearch({ ...own, aliases: [null, 'taart'] }, 'taart')).toBe(true);
});

test('orders by the shown name first, then by Dutch name', () => {
  const foods = [
    { name: 'Zoete appel', nameEn: 'Apple, sweet' },
    { name: 'Appel', nameEn: 'Apple' },
    { name: 'Appelmoes', nameEn: 'Stewed apple' },
  ];
  const english = inSearchOrder(foods, ' APPLE ', (food) => food.nameEn);
  expect(english.map(({ name }) => name)).toEqual(['Appel', 'Zoete appel', 'Appelmoes']);
  expect(inSearchOrder(foods, '', (food) => food.name)[2]!.name).toBe('Zoete appel');
});
