/*
 * Holds sentence pairs, Dutch first and English second, that several plant dinners share. They
 * state no amounts, so each dish's ingredients must supply what a sentence mentions.
 */
import type { Text } from '../writing';

// What dishes without meat have in common; the cutting and cooking of single foods stands with the
// collection's meals.

export const preheat: Text = [
  'Verwarm de oven voor op 200 °C boven- en onderwarmte en zet een grote bakplaat klaar.',
  'Preheat the oven to 200°C conventional heat and have a large baking tray ready.',
];

/**
 * Expects onion and garlic already cut, and sends the cook on to the next step, which should fit
 * within the 20–25 minutes.
 */
export const roast: Text = [
  'Schep de groenten, ui en knoflook op de bakplaat om met de olie en flink wat peper. Rooster ze 20–25 minuten en keer ze halverwege, tot de randjes donkerbruin zijn. Ga intussen verder met de volgende stap.',
  'Toss the vegetables, onion and garlic on the tray with the oil and plenty of pepper. Roast for 20–25 minutes, turning halfway, until the edges are dark brown. Carry on with the next step meanwhile.',
];

/**
 * Coarse pieces for the oven, in contrast to halfRings.
 */
export const wedges: Text = [
  'Snijd de ui in parten en halveer de teentjes knoflook; fijngesneden verbranden ze in de oven.',
  'Cut the onion into wedges and halve the garlic cloves; chopped finely they would burn in the oven.',
];

/**
 * Meant for onion and garlic eaten raw, as in the salads.
 */
export const halfRings: Text = [
  'Snijd de ui in flinterdunne halve ringen en hak de knoflook heel fijn.',
  'Cut the onion into wafer-thin half rings and chop the garlic very finely.',
];

/**
 * Already includes heating the oven, so preheat is not needed beside it.
 */
export const fillPeppers: Text = [
  'Verwarm de oven voor op 200 °C boven- en onderwarmte en zet een ovenschaal klaar. Halveer de paprika’s in de lengte en haal de zaden eruit.',
  'Preheat the oven to 200°C conventional heat and set out an ovenproof dish. Halve the peppers lengthwise and remove the seeds.',
];

/**
 * Needs chopped tomatoes and water among the ingredients.
 */
export const bakePeppers: Text = [
  'Vul de paprika’s en schenk de tomatenblokjes en het water eromheen. Bak ze 30–35 minuten, tot een mes soepel door de paprika gaat.',
  'Fill the peppers and pour the chopped tomatoes and water around them. Bake for 30–35 minutes, until a knife goes through the peppers easily.',
];

/**
 * Stops before draining, so a dish can add vegetables to the pot and save cooking water first.
 */
export const boilForMash: Text = [
  'Schil de aardappelen, snijd ze in stukken van 3 cm en kook ze 15 minuten.',
  'Peel the potatoes, cut them into 3 cm pieces and boil them for 15 minutes.',
];

/**
 * Leaves the rice as cooked; a dish adds its own cooling or frying.
 */
export const startRice: Text = [
  'Zet de rijst op en kook hem gaar volgens de verpakking.',
  'Start the rice and cook it according to the packet.',
];
