import { meal } from '../meal';

export const salads = [
  meal('salad', ['salmon', 'potato', 'greenbean', 'cucumber', 'lemon'], {
    name: ['Aardappelsalade met zalm en boontjes', 'Potato salad with salmon and green beans'],
    steps: [
      [
        'Maak de sperziebonen schoon en halveer ze. Snijd de komkommer in de lengte door, schraap de zaadjes eruit en snijd hem in halve plakjes.',
        'Trim the green beans and cut them in half. Halve the cucumber lengthwise, scrape out the seeds and slice it.',
      ],
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten, tot een mes er soepel in glijdt. Laat de sperziebonen de laatste 8 minuten meekoken. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes, until a knife slides in easily. Let the green beans cook with them for the last 8 minutes. Drain everything and let it steam dry.',
      ],
      [
        'Voel of er nog graatjes in de zalm zitten en dep hem droog. Bak hem in de helft van de olie op middelhoog vuur 8–12 minuten, afhankelijk van de dikte, en keer hem één keer. De vis is gaar als hij dof is en in vlokken uit elkaar valt.',
        'Check the salmon for small bones and pat it dry. Fry it in half the oil over medium heat for 8–12 minutes, depending on its thickness, turning it once. The fish is done when it is opaque and flakes apart.',
      ],
      [
        'Klop in een grote kom het citroensap met de rest van de olie, peper en een klein snufje zout. Schep de warme aardappelen en boontjes erdoor, zodat ze de dressing opnemen.',
        'In a large bowl whisk the lemon juice with the rest of the oil, pepper and a small pinch of salt. Fold in the warm potatoes and beans so that they soak up the dressing.',
      ],
      [
        'Schep de komkommer erdoor, verdeel de salade over twee borden en leg de zalm er in grote vlokken op.',
        'Fold in the cucumber, divide the salad over two plates and lay the salmon on top in large flakes.',
      ],
    ],
  }),
];
