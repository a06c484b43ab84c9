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

// What people type, and what they mean by it.
test.each([
  ['banaan', 'Banaan'],
  ['appel', 'Appel'],
  ['druif', 'Druiven'],
  ['Kersen', 'Kersen'],
  ['avacado', 'Avocado'],
  ['aardappelen', 'Aardappel, gekookt zonder zout'],
  ['patat', 'Frites bereid gem'],
  ['friet', 'Frites bereid gem'],
  ['frietjes', 'Frites bereid gem'],
  ['gekookte rijst', 'Mihoen gekookt'],
  ['basmatirijst', 'Rijst witte gekookt'],
  ['zilvervliesrijst', 'Rijst zilvervlies- gekookt'],
  ['broccoli', 'Broccoli gekookt'],
  ['brocolli', 'Broccoli, gekookt zonder zout'],
  ['bloemkool', 'Bloemkool, rauw'],
  ['champions', 'Champignons, rauw'],
  ['sperziebonen', 'Sperziebonen, rauw'],
  ['spinazie', 'Spinazie'],
  ['komkommer', 'Komkommer'],
  ['boterham', 'Volkorenbrood'],
  ['volkorenbrood', 'Volkorenbrood'],
  ['witbrood', 'Witbrood'],
  ['ontbijtkoek', 'Koek ontbijt-'],
  ['pindakaas', 'Pindakaas'],
  ['pindakas', 'Pindakaas'],
  ['halfvolle melk', 'Melk halfvolle'],
  ['karnemelk', 'Melk karne-'],
  ['havermelk', 'Drink haver- z suiker'],
  ['yoghurt', 'Naturel yoghurt'],
  ['magere kwark', 'Kwark magere'],
  ['creme fraiche', 'Creme fraiche'],
  ['CRÈME-FRAÎCHE', 'Creme fraiche'],
  ['mozarella', 'Mozzarella'],
  ['gekookt ei', 'Gekookt ei'],
  ['gebakken ei', 'Ei kippen- gebakken'],
  ['kipfillet', 'Kipfilet, gebraden'],
  ['biefstuk', 'Runderbiefstuk bereid'],
  ['garnalen', 'Garnalen'],
  ['vegaburger', 'Balletjes/burgers vegetarisch obv erwt onbereid'],
  ['tofu', 'Tofu'],
  ['koffie', 'Koffie'],
  ['cappucino', 'Koffie cappuccino vers bereid'],
  ['cola', 'Cola'],
  ['biertje', 'Bier'],
  ['rode wijn', 'Wijn rode'],
  ['spa rood', 'Mineraalwater m en z koolzuur gem'],
  ['chips', 'Chips'],
  ['pepernoten', 'Kruidnoten'],
  ['stroopwafel', 'Wafel stroop- gem'],
  ['erwtensoep', 'Soep erwten- m vlees'],
  ['mayo', 'Mayonaise'],
  ["nacho's", 'Tortillachips, gezouten'],
  ['proteïneshake', 'Wei-eiwitpoeder (whey)'],
  ['lasagne', 'Lasagne bolognese koelverse maaltijd'],
])('"%s" offers "%s" first', (query, expected) => {
  expect(found(query)[0]).toBe(expected);
});

test('every food that a plain word means exists and is found by that word', () => {
  const lost = plainWords().flatMap((word) =>
    [...meantBy(word)!.keys()]
      .filter((id) => !offered.some((food) => food.id === id && PelaProductSearch(food, word)))
      .map((id) => `${word}: ${id}`),
  );
  expect(lost).toEqual([]);
  const milk = inSearchOrder(offered, ' Milk ', (food) => food.nameEn);
  expect(milk[0]!.name).toBe('Melk halfvolle');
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
