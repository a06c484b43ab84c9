/*
 * Defines the oven bakes as calls to meal, each with five foods, a Dutch and English name and the
 * steps in cooking order. Shared sentences cover heating the oven, cutting, cooking and frying,
 * and step joins several into one; sentences are written out where the timing or the seasoning
 * belongs to the dish. The family adds no ingredients and no dish sets its own time, so each has
 * six ingredient lines and 30 minutes active plus 25 waiting. The steps should therefore use
 * nothing beyond those six foods except water, pepper and salt.
 */
import { meal } from '../meal';
import { aside, cook, cut, fry, gratinate, oven, pepper, rest, saltIt, step } from './sentences';

/**
 * The foods and the sentences depend on each other. After a fried protein the text speaks of the
 * rest of the oil; with tuna, pulses or edamame it speaks of the oil as a whole, so changing the
 * protein can mean rewording a later step. Dishes with cheese end in the shared gratinate step,
 * while those with ricotta or feta describe their own topping and baking time. Feta dishes say
 * that no extra salt is needed. The rice dishes cook the rice before heating the oven; the others
 * start with the oven.
 */
export const bakes = [
  meal('bake', ['beef', 'potato', 'greenbean', 'tomatocan', 'cheese'], {
    name: ['Aardappelschotel met gehakt en boontjes', 'Potato bake with beef and green beans'],
    steps: [
      oven,
      cut.greenbean,
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Laat de sperziebonen de laatste 8 minuten meekoken. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Let the green beans cook with them for the last 8 minutes. Drain everything and let it steam dry.',
      ],
      fry.beef,
      [
        'Schep de tomatenblokjes door het gehakt, maal er ruim peper over en laat 5 minuten pruttelen.',
        'Stir the chopped tomatoes into the mince, grind in plenty of pepper and simmer for 5 minutes.',
      ],
      step(
        [
          'Schep de aardappelen en boontjes in de schaal om met de rest van de olie en schep het gehakt erover.',
          'Toss the potatoes and beans in the dish with the rest of the oil and spoon the mince over them.',
        ],
        gratinate,
      ),
      rest,
    ],
  }),
  meal('bake', ['beef', 'pasta', 'zucchini', 'tomatocan', 'ricotta'], {
    name: ['Pastaschotel met gehakt en ricotta', 'Pasta bake with beef, courgette and ricotta'],
    steps: [
      oven,
      cut.zucchini,
      [
        'Kook de pasta 2 minuten korter dan op de verpakking staat, want hij gaart door in de oven. Giet af.',
        'Cook the pasta for 2 minutes less than the packet says, as it goes on cooking in the oven. Drain it.',
      ],
      step(fry.beef, saltIt),
      [
        'Doe de courgette en de rest van de olie erbij en bak 5 minuten mee. Schep de tomatenblokjes en een scheut water erdoor en laat 5 minuten pruttelen. Breng op smaak met peper en zout.',
        'Add the courgette and the rest of the oil and fry for 5 minutes. Stir in the chopped tomatoes and a splash of water and simmer for 5 minutes. Season with salt and pepper.',
      ],
      [
        'Meng de pasta en de saus in de schaal en leg de ricotta er in kleine toefjes op. Bak 15–20 minuten, tot de toefjes licht kleuren en de saus borrelt.',
        'Mix the pasta and sauce in the dish and dot the ricotta over the top. Bake for 15–20 minutes, until the ricotta takes some colour and the sauce bubbles.',
      ],
      rest,
    ],
  }),
  meal('bake', ['chicken', 'potato', 'broccoli', 'tomato', 'cheese'], {
    name: ['Ovenschotel met kip en broccoli', 'Chicken, broccoli and potato bake'],
    steps: [
      oven,
      step(cut.broccoli, cut.tomato),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Doe de broccoli er de laatste 4 minuten bij. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Add the broccoli for the last 4 minutes. Drain everything and let it steam dry.',
      ],
      fry.chicken,
      [
        'Schep de aardappelen, broccoli en kip in de schaal om met de rest van de olie en ruim peper. Stop de tomaten ertussen; hun sap houdt de schotel smeuïg.',
        'Toss the potatoes, broccoli and chicken in the dish with the rest of the oil and plenty of pepper. Tuck the tomatoes in between; their juice keeps the bake moist.',
      ],
      gratinate,
      rest,
    ],
  }),
  meal('bake', ['chicken', 'rice', 'pepper', 'tomatocan', 'cheese'], {
    name: ['Rijstschotel met kip en paprika', 'Baked rice with chicken and peppers'],
    steps: [
      cook.rice,
      step(oven, cut.pepperDice),
      step(fry.chicken, aside.chicken),
      [
        'Bak de paprika 5 minuten in de rest van de olie. Doe de tomatenblokjes en een scheut water erbij en laat 8 minuten pruttelen.',
        'Fry the peppers in the rest of the oil for 5 minutes. Add the chopped tomatoes and a splash of water and simmer for 8 minutes.',
      ],
      step(
        [
          'Meng de rijst, kip en saus in de schaal.',
          'Mix the rice, chicken and sauce in the dish.',
        ],
        pepper,
      ),
      gratinate,
      rest,
    ],
  }),
  meal('bake', ['salmon', 'potato', 'spinach', 'tomato', 'ricotta'], {
    name: ['Zalmschotel met spinazie en aardappel', 'Salmon bake with spinach and potatoes'],
    steps: [
      oven,
      step(cut.spinach, cut.tomato),
      cook.potato,
      step(fry.salmon, saltIt),
      [
        'Laat de spinazie 2–3 minuten slinken in de rest van de olie. Druk het vocht eruit, anders wordt de schotel nat, en breng op smaak met peper en zout.',
        'Let the spinach wilt in the rest of the oil for 2–3 minutes. Press out the liquid, or the bake turns watery, and season with salt and pepper.',
      ],
      [
        'Verdeel de aardappelen, spinazie en tomaten over de schaal en leg de zalm er in grote vlokken tussen. Schep de ricotta er in toefjes op en bak 15–20 minuten, tot de schotel in het midden goed heet is.',
        'Spread the potatoes, spinach and tomatoes over the dish and tuck in the salmon in large flakes. Dot with the ricotta and bake for 15–20 minutes, until piping hot in the middle.',
      ],
      rest,
    ],
  }),
  meal('bake', ['cod', 'rice', 'zucchini', 'tomatocan', 'feta'], {
    name: ['Griekse visschotel met rijst en feta', 'Greek cod bake with rice and feta'],
    steps: [
      cook.rice,
      step(oven, cut.zucchini),
      fry.cod,
      [
        'Bak in een tweede pan de courgette 6 minuten in de rest van de olie. Schep de tomatenblokjes en ruim peper erdoor en laat 5 minuten pruttelen.',
        'In a second pan fry the courgette in the rest of the oil for 6 minutes. Stir in the chopped tomatoes and plenty of pepper and simmer for 5 minutes.',
      ],
      [
        'Verdeel de rijst over de schaal, leg de kabeljauw erop en schep de saus eroverheen, zodat de vis niet uitdroogt.',
        'Spread the rice over the dish, lay the cod on top and spoon the sauce over it so that the fish doesn’t dry out.',
      ],
      [
        'Verkruimel de feta erover en bak 15 minuten, tot de randjes van de kaas kleuren. De feta brengt genoeg zout mee.',
        'Crumble the feta over the top and bake for 15 minutes, until the edges of the cheese take colour. The feta brings enough salt.',
      ],
      rest,
    ],
  }),
  meal('bake', ['tuna', 'pasta', 'peas', 'tomatocan', 'cheese'], {
    name: ['Pastaschotel met tonijn en doperwten', 'Tuna pasta bake with peas'],
    steps: [
      oven,
      [
        'Kook de pasta 2 minuten korter dan op de verpakking staat. Doe de doperwten er voor het laatst even bij en giet samen af.',
        'Cook the pasta for 2 minutes less than the packet says. Tip in the peas just before the end and drain them together.',
      ],
      [
        'Verwarm de tomatenblokjes met de olie en ruim peper en laat 8 minuten inkoken tot een dikke saus.',
        'Heat the chopped tomatoes with the oil and plenty of pepper and reduce for 8 minutes to a thick sauce.',
      ],
      cook.tuna,
      [
        'Meng de pasta, doperwten en saus in de schaal en schep de tonijn er losjes door.',
        'Mix the pasta, peas and sauce in the dish and fold in the tuna lightly.',
      ],
      gratinate,
      rest,
    ],
  }),
  meal('bake', ['lentil', 'sweetpotato', 'carrot', 'tomatocan', 'feta'], {
    name: ['Linzenschotel met zoete aardappel en feta', 'Lentil bake with sweet potato and feta'],
    steps: [
      oven,
      step(cut.carrotDice, cook.lentil),
      cook.sweetpotato,
      [
        'Bak de wortel 5 minuten in de olie. Schep de linzen, de tomatenblokjes en een scheut water erdoor en laat met het deksel op de pan 10 minuten pruttelen, tot de wortel zacht is.',
        'Fry the carrots in the oil for 5 minutes. Stir in the lentils, the chopped tomatoes and a splash of water and simmer, covered, for 10 minutes, until the carrots are soft.',
      ],
      [
        'Schep de linzen in de schaal. Stamp de zoete aardappel grof met peper en strijk hem eroverheen.',
        'Spoon the lentils into the dish. Mash the sweet potato coarsely with pepper and spread it over the top.',
      ],
      [
        'Verkruimel de feta erover en bak 15–20 minuten, tot de puree bruine puntjes heeft. Zout is niet nodig, dat zit in de feta.',
        'Crumble the feta over the top and bake for 15–20 minutes, until the mash has brown peaks. It needs no salt; that is in the feta.',
      ],
      rest,
    ],
  }),
  meal('bake', ['chickpea', 'bulgur', 'zucchini', 'tomatocan', 'feta'], {
    name: ['Bulgurschotel met kikkererwten en feta', 'Baked bulgur with chickpeas and feta'],
    steps: [
      oven,
      step(cut.zucchini, cook.chickpea),
      cook.bulgur,
      [
        'Bak de courgette 6–8 minuten in de olie op vrij hoog vuur, tot hij bruine plekken heeft.',
        'Fry the courgette in the oil over fairly high heat for 6–8 minutes, until it has brown patches.',
      ],
      [
        'Schep de kikkererwten, tomatenblokjes en ruim peper erdoor en laat 5 minuten pruttelen. De saus mag vochtig zijn, de bulgur neemt nog wat op.',
        'Stir in the chickpeas, chopped tomatoes and plenty of pepper and simmer for 5 minutes. The sauce may be loose: the bulgur will take up some more.',
      ],
      [
        'Meng de bulgur en de groente in de schaal, verkruimel de feta erover en bak 15–20 minuten, tot de bovenkant knapperig is. De feta brengt genoeg zout mee.',
        'Mix the bulgur and vegetables in the dish, crumble the feta over the top and bake for 15–20 minutes, until the top is crisp. The feta brings enough salt.',
      ],
      rest,
    ],
  }),
  meal('bake', ['whitebean', 'sweetpotato', 'kale', 'onion', 'cheese'], {
    name: ['Boerenkoolschotel met zoete aardappel', 'Kale, white bean and sweet potato bake'],
    steps: [
      oven,
      step(cut.onion, cut.kale, cook.whitebean),
      cook.sweetpotato,
      [
        'Bak de uien 8 minuten in de olie, tot ze goudbruin zijn.',
        'Fry the onions in the oil for 8 minutes, until golden brown.',
      ],
      [
        'Schep de boerenkool erbij met een scheut water, leg het deksel op de pan en gaar 8 minuten. Roer de bonen erdoor en plet er een paar, zodat het geheel smeuïg wordt.',
        'Add the kale with a splash of water, cover and cook for 8 minutes. Stir in the beans and crush a few of them to make everything creamy.',
      ],
      step(
        [
          'Schep de zoete aardappel erdoor, maal er ruim peper over en doe alles in de schaal.',
          'Fold in the sweet potato, grind in plenty of pepper and tip everything into the dish.',
        ],
        gratinate,
      ),
      rest,
    ],
  }),
  meal('bake', ['edamame', 'potato', 'cauliflower', 'tomato', 'cheese'], {
    name: ['Bloemkoolschotel met edamame en kaas', 'Cauliflower cheese with edamame'],
    steps: [
      oven,
      step(cut.cauliflower, cut.tomato),
      [
        'Schil de aardappelen, snijd ze in blokjes van 2 cm en kook ze 12–15 minuten. Laat de bloemkool de laatste 6 minuten meekoken. Giet alles af en laat uitdampen.',
        'Peel the potatoes, cut them into 2 cm cubes and boil them for 12–15 minutes. Let the cauliflower cook with them for the last 6 minutes. Drain everything and let it steam dry.',
      ],
      cook.edamame,
      [
        'Schep de groente en edamame in de schaal om met de olie en ruim peper en leg de tomaten bovenop.',
        'Toss the vegetables and edamame in the dish with the oil and plenty of pepper and lay the tomatoes on top.',
      ],
      gratinate,
      rest,
    ],
  }),
  meal('bake', ['tofu', 'pasta', 'spinach', 'tomatocan', 'ricotta'], {
    name: ['Pastaschotel met spinazie en ricotta', 'Spinach, ricotta and tofu pasta bake'],
    steps: [
      oven,
      cut.spinach,
      [
        'Kook de pasta 2 minuten korter dan op de verpakking staat, want hij gaart door in de oven. Giet af.',
        'Cook the pasta for 2 minutes less than the packet says, as it goes on cooking in the oven. Drain it.',
      ],
      step(fry.tofu, saltIt, aside.tofu),
      [
        'Laat de spinazie 2–3 minuten slinken in de rest van de olie. Schep de tomatenblokjes erdoor, laat 5 minuten pruttelen en breng op smaak met peper en zout.',
        'Let the spinach wilt in the rest of the oil for 2–3 minutes. Stir in the chopped tomatoes, simmer for 5 minutes and season with salt and pepper.',
      ],
      [
        'Meng de pasta, tofu en saus in de schaal en leg de ricotta er in toefjes op. Bak 15–20 minuten, tot de ricotta licht kleurt.',
        'Mix the pasta, tofu and sauce in the dish and dot with the ricotta. Bake for 15–20 minutes, until the ricotta takes some colour.',
      ],
      rest,
    ],
  }),
];
