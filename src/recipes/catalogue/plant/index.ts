import { dinner } from './dinner';

export const plantDinners = [
  dinner('tray', {
    name: [
      'Geroosterde bloemkool met kikkererwten en tahin',
      'Roasted cauliflower with chickpeas and tahini',
    ],
    ingredients: {
      chickpea: 300,
      bulgur: 120,
      cauliflower: 250,
      carrot: 200,
      onion: 70,
      garlic: 2,
      oliveoil: 15,
      tahini: 25,
      lemon: 15,
      water: 40,
    },
    steps: [
      [
        'Verwarm de oven voor op 200 °C boven- en onderwarmte en zet een grote bakplaat klaar.',
        'Preheat the oven to 200°C conventional heat and have a large baking tray ready.',
      ],
      [
        'Verdeel de bloemkool in roosjes van 3 cm. Schil de wortel en snijd hem in schuine plakken van een halve centimeter, dan is hij tegelijk met de bloemkool gaar. Snijd de ui in parten en hak de knoflook.',
        'Cut the cauliflower into 3 cm florets. Peel the carrot and cut it into diagonal slices half a centimetre thick, so that it is done at the same time as the cauliflower. Cut the onion into wedges and chop the garlic.',
      ],
      [
        'Schep de groenten, ui en knoflook op de bakplaat om met de olie en flink wat peper. Rooster ze 20–25 minuten en keer ze halverwege, tot de randjes donkerbruin zijn.',
        'Toss the vegetables, onion and garlic on the tray with the oil and plenty of pepper. Roast for 20–25 minutes, turning halfway, until the edges are dark brown.',
      ],
      [
        'Bereid intussen de bulgur volgens de verpakking en roer hem los met een vork.',
        'Meanwhile prepare the bulgur following the packet and fluff it up with a fork.',
      ],
      [
        'Spoel de kikkererwten af, dep ze droog en rooster ze de laatste 8 minuten op de bakplaat mee.',
        'Rinse the chickpeas, pat them dry and let them roast on the tray for the last 8 minutes.',
      ],
      [
        'Roer de tahin met het citroensap en lepel voor lepel het water tot een dunne saus. Hij wordt eerst dik en daarna vanzelf glad.',
        'Stir the tahini with the lemon juice and, spoon by spoon, the water into a thin sauce. It thickens first and then turns smooth.',
      ],
      [
        'Verdeel de bulgur over twee borden, schep de groenten en kikkererwten erop en druppel de tahinsaus erover.',
        'Divide the bulgur between two plates, spoon the vegetables and chickpeas on top and drizzle with the tahini sauce.',
      ],
    ],
  }),
];
