import { expect, it } from 'vitest';
import { loadFoods, PelaNevoFoods } from '.';
import { PelaDiaryCatalog } from './catalog';
import { genericNames } from './generic-names';
import { readableEnglish, readableName } from './readable';

it.each([
  ['Kool bloem- gekookt', 'Bloemkool gekookt'],
  ['Kaas smeer- 20+', 'Smeerkaas 20+'],
  ['Kwark vruchten- magere', 'Magere vruchtenkwark'],
  ['Yoghurt Griekse volle', 'Volle Griekse yoghurt'],
  ['Pap karnemelkse bloem-', 'Karnemelkse bloempap'],
  ['Linzen groene en bruine gekookt', 'Groene en bruine linzen gekookt'],
  ['IJs vanille-', 'Vanille-ijs'],
  ['Croissant ham-kaas-', 'Ham-kaascroissant'],
  ['Stamppot boerenkool m rookworst en spekjes', 'Stamppot boerenkool met rookworst en spekjes'],
  ['Amandelbroodje (v bladerdeeg)', 'Amandelbroodje (van bladerdeeg)'],
  ['Bak- en braadvet vast 97% vet', 'Bak- en braadvet vast 97% vet'],
  ['Tarwebrood wit gem v melk- en waterwit', 'Tarwebrood wit gemiddeld van melk- en waterwit'],
  ['Appel', 'Appel'],
])('reads "%s" as "%s"', (name, spoken) => {
  expect(readableName(name)).toBe(spoken);
});

it('writes English names in full', () => {
  expect(readableEnglish('Custard w sugar wo fat')).toBe('Custard with sugar without fat');
  expect(readableEnglish('Cheese 30+ age 4-7 mths')).toBe('Cheese 30+ age 4-7 months');
});

it('keeps every food of the national table apart', async () => {
  await loadFoods();
  const names = PelaNevoFoods.map(({ name }) => readableName(name));
  expect(new Set(names).size).toBe(names.length);
});

it('has an English name for every generic food, each once', () => {
  const numbers = PelaDiaryCatalog.map(({ fdc }) => String(fdc));
  expect(Object.keys(genericNames).sort()).toEqual(numbers.sort());
  expect(new Set(Object.values(genericNames)).size).toBe(numbers.length);
});
