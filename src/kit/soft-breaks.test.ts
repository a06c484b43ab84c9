/*
 * Checks where `breakable` puts its soft hyphens in names, and which names it leaves whole.
 */
import { expect, test } from 'vitest';
import { breakable } from './soft-breaks';

// 'Tomatensoep' has the 11 letters needed to be split; 'Linzensoep' has 10 and stays whole.
test.each([
  ['Lichaamsgewicht squat', 'Lichaams-gewicht squat'],
  ['Appelpannenkoekjes met kaneel', 'Appel-pannen-koekjes met kaneel'],
  ['Aardbeienplaatcake met kokos', 'Aardbeien-plaatcake met kokos'],
  ['Dead bug tegenovergestelde arm-been', 'Dead bug tegenover-gestelde arm-been'],
  ['Bovenlichaam', 'Boven-lichaam'],
  ['Bodyweight squat', 'Bodyweight squat'],
  ['Halfknielende press', 'Half-knielende press'],
  ['Afwisselende curl', 'Afwisse-lende curl'],
  ['Tomatensoep', 'Tomaten-soep'],
  ['Linzensoep', 'Linzensoep'],
  ['Trainingsherinneringen', 'Trainings-herinneringen'],
])('breaks %s where its parts meet', (name, shown) => {
  // Soft hyphens are invisible, so visible ones replace them.
  expect(breakable(name).replaceAll('\u00ad', '-')).toBe(shown);
});
