/*
 * Builds the bowl recipes as a list of meal calls, each given a category, five ingredient ids and
 * bilingual text. Every hand-written name and sentence is a pair with Dutch first and English
 * second, so position alone tells the languages apart. An entry of steps is a bare pair, a shared
 * sentence from ./sentences, or several of these put together with step. Text refers back to
 * earlier text through phrases such as "the rest of the oil", so the order of entries carries
 * meaning. Shared sentences are mixed with inline ones wherever a bowl needs its own times or
 * amounts.
 */
import { meal } from '../meal';
import { aside, cook, cut, fry, otherHalf, pepper, saltIt, sauce, season, step } from './sentences';

/**
 * Oil is divided across steps: aside comes before vegetables that reuse the protein's pan, while
 * the mango, cod and edamame bowls put the leftover oil in the rice, couscous or dressing and need
 * no aside. The gado-gado spends half on the beans first, hence otherHalf(fry.tofu). The feta and
 * hummus bowls use pepper without saltIt. Fractions must add up in both languages: from 9 spoons
 * of sesame the beef bowl crushes 6, stirs 2 into the mince, 2 each into carrot and spinach, and
 * scatters the last 3. Salted cucumber drains for 10 minutes before it is squeezed into the
 * tzatziki.
 */
export const bowlMeals = [
  meal('bowl', ['chicken', 'rice', 'broccoli', 'carrot', 'peanut'], {
    name: ['Rijstkom met kip, broccoli en pindasaus', 'Rice bowl with chicken and peanut sauce'],
    steps: [
      cook.rice,
      step(cut.broccoli, cut.carrot),
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Bak de wortel en broccoli 5 minuten in de rest van de olie. Doe er een scheutje water bij, leg het deksel op de pan en gaar nog 5 minuten, tot de broccoli beetgaar is.',
        'Fry the carrots and broccoli in the rest of the oil for 5 minutes. Add a splash of water, cover and cook for another 5 minutes, until the broccoli is tender with some bite.',
      ],
      sauce.peanut,
      [
        'Verdeel de rijst over de kommen, leg de groente en de kip erop en schenk de pindasaus eroverheen.',
        'Divide the rice between the bowls, top with the vegetables and chicken and pour the peanut sauce over them.',
      ],
    ],
  }),
  meal('bowl', ['chicken', 'rice', 'mango', 'cucumber', 'lime'], {
    name: ['Rijstkom met kip, mango en limoen', 'Rice bowl with chicken, mango and lime'],
    steps: [
      cook.rice,
      step(cut.mango, cut.cucumber),
      [
        'Meng de mango en komkommer met het limoensap en een snufje zout en zet ze koel weg.',
        'Toss the mango and cucumber with the lime juice and a pinch of salt and keep them cool.',
      ],
      step(fry.chicken, season),
      [
        'Schep de rest van de olie door de rijst, zodat de korrels los blijven, en verdeel hem over de kommen.',
        'Stir the rest of the oil into the rice so that the grains stay loose, and divide it between the bowls.',
      ],
      [
        'Leg de warme kip op de rijst en schep de koele mangosalade ernaast, met het sap uit de kom.',
        'Lay the warm chicken on the rice and spoon the cool mango salad alongside, with the juice from the bowl.',
      ],
    ],
  }),
  meal('bowl', ['chicken', 'couscous', 'zucchini', 'tomato', 'feta'], {
    name: ['Griekse couscouskom met kip en feta', 'Greek couscous bowl with chicken and feta'],
    steps: [
      step(cut.zucchini, cut.tomato),
      cook.couscous,
      step(fry.chicken, aside.chicken),
      [
        'Bak de courgette 6–8 minuten in de rest van de olie, tot hij bruine randjes heeft. Laat de tomaten de laatste 3 minuten meebakken.',
        'Fry the courgette in the rest of the oil for 6–8 minutes, until it has brown edges. Add the tomatoes for the last 3 minutes.',
      ],
      [
        'Verdeel de couscous over de kommen en schep de groente met het sap uit de pan erover.',
        'Divide the couscous between the bowls and spoon the vegetables and their juices over it.',
      ],
      step(
        [
          'Leg de kip erop en verkruimel de feta erover.',
          'Top with the chicken and crumble the feta over it.',
        ],
        pepper,
      ),
    ],
  }),
  meal('bowl', ['chicken', 'bulgur', 'pepper', 'cucumber', 'yoghurt'], {
    name: ['Bulgurkom met kip en yoghurtsaus', 'Bulgur bowl with chicken and yoghurt sauce'],
    steps: [
      step(cut.cucumber, cut.pepper),
      [
        'Schep de komkommer door de yoghurt met peper en een snufje zout en zet de saus koud.',
        'Stir the cucumber into the yoghurt with pepper and a pinch of salt and chill the sauce.',
      ],
      cook.bulgur,
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Bak de paprika 8–10 minuten in de rest van de olie, tot hij zacht is en zoet smaakt. Schep de kip er nog even door.',
        'Fry the pepper in the rest of the oil for 8–10 minutes, until soft and sweet. Stir the chicken back in briefly.',
      ],
      [
        'Verdeel de bulgur over de kommen, schep de kip met paprika erop en de koude yoghurtsaus ernaast.',
        'Divide the bulgur between the bowls, top with the chicken and pepper and spoon the cold yoghurt sauce alongside.',
      ],
    ],
  }),
  meal('bowl', ['chicken', 'rice', 'corn', 'tomato', 'lime'], {
    name: ['Mexicaanse rijstkom met kip en mais', 'Mexican rice bowl with chicken and corn'],
    steps: [
      cook.rice,
      step(cut.tomatoDice, [
        'Meng ze met het limoensap, peper en een snufje zout tot een salsa.',
        'Mix them with the lime juice, pepper and a pinch of salt to make a salsa.',
      ]),
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Dep de uitgelekte mais droog en bak hem 4–5 minuten op hoog vuur in de rest van de olie, tot hier en daar een korrel bruin is.',
        'Pat the drained sweetcorn dry and fry it in the rest of the oil over high heat for 4–5 minutes, until some kernels are brown.',
      ],
      [
        'Verdeel de rijst over de kommen, leg de kip en de mais erop en schep de salsa ernaast.',
        'Divide the rice between the bowls, top with the chicken and sweetcorn and spoon the salsa alongside.',
      ],
    ],
  }),
  meal('bowl', ['chicken', 'couscous', 'pumpkin', 'spinach', 'raisin'], {
    name: ['Couscouskom met kip en pompoen', 'Couscous bowl with chicken and pumpkin'],
    steps: [
      step(cut.pumpkin, cut.spinach),
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Bak de pompoen 5 minuten in de rest van de olie. Doe er een scheutje water bij, leg het deksel op de pan en gaar nog 8–10 minuten, tot hij zacht is.',
        'Fry the pumpkin in the rest of the oil for 5 minutes. Add a splash of water, cover and cook for another 8–10 minutes, until soft.',
      ],
      [
        'Wel de couscous met de rozijnen volgens de verpakking; de rozijnen worden er mals en sappig van. Roer los met een vork.',
        'Soak the couscous with the raisins according to the packet; it makes the raisins plump and juicy. Fluff with a fork.',
      ],
      [
        'Schep de spinazie bij de pompoen en laat hem 3 minuten slinken. Breng op smaak met peper en zout.',
        'Add the spinach to the pumpkin and let it wilt for 3 minutes. Season with salt and pepper.',
      ],
      [
        'Verdeel de couscous over de kommen en leg de groente en de kip erop.',
        'Divide the couscous between the bowls and top with the vegetables and the chicken.',
      ],
    ],
  }),
  meal('bowl', ['chicken', 'chickpea', 'cauliflower', 'tomato', 'tahini'], {
    name: ['Kom met kip, bloemkool en tahinsaus', 'Chicken and cauliflower bowl with tahini'],
    steps: [
      step(cut.cauliflower, cut.tomatoDice, cook.chickpea),
      step(fry.chicken, saltIt, aside.chicken),
      [
        'Bak de bloemkool 5 minuten in de rest van de olie, tot hij bruine plekken krijgt. Doe er een scheutje water bij, leg het deksel op de pan en gaar nog 5 minuten.',
        'Fry the cauliflower in the rest of the oil for 5 minutes, until it takes on brown patches. Add a splash of water, cover and cook for another 5 minutes.',
      ],
      [
        'Schep de kikkererwten erbij en bak ze zonder deksel 5 minuten mee. Breng op smaak met peper en zout.',
        'Add the chickpeas and fry for 5 minutes without the lid. Season with salt and pepper.',
      ],
      sauce.tahini,
      [
        'Verdeel de bloemkool en kikkererwten over de kommen, leg de kip en de frisse tomaten erop en schenk de tahinsaus eroverheen.',
        'Divide the cauliflower and chickpeas between the bowls, top with the chicken and the fresh tomatoes and pour the tahini sauce over them.',
      ],
    ],
  }),
  meal('bowl', ['beef', 'rice', 'spinach', 'carrot', 'sesame'], {
    name: ['Koreaanse rijstkom met gehakt en sesam', 'Korean-style rice bowl with beef and sesame'],
    steps: [
      cook.rice,
      step(cut.spinach, cut.carrotStrips),
      fry.sesame,
      [
        'Wrijf twee derde van het sesamzaad met een flinke snuf zout fijn, in een vijzel of met de bolle kant van een lepel. Dat sesamzout brengt straks alles op smaak.',
        'Crush two thirds of the sesame seeds with a good pinch of salt, in a mortar or with the back of a spoon. This sesame salt will season everything.',
      ],
      step(fry.beef, [
        'Schep een derde van het sesamzout erdoor, met veel peper of een snuf chilivlokken.',
        'Stir in a third of the sesame salt, with plenty of pepper or a pinch of chilli flakes.',
      ]),
      [
        'Bak in een tweede pan de wortel 4 minuten in de rest van de olie en schep hem eruit. Laat de spinazie in dezelfde pan 2–3 minuten slinken en druk het vocht eruit. Meng elk apart met de helft van het overige sesamzout.',
        'In a second pan fry the carrots in the rest of the oil for 4 minutes and tip them out. Let the spinach wilt in the same pan for 2–3 minutes and press out the liquid. Toss each separately with half of the remaining sesame salt.',
      ],
      [
        'Verdeel de rijst over de kommen, leg het gehakt, de wortel en de spinazie er in aparte hoekjes op en strooi de rest van het sesamzaad erover. Roer aan tafel alles door elkaar, zoals bij bibimbap.',
        'Divide the rice between the bowls, arrange the mince and the vegetables on top side by side and scatter over the remaining sesame seeds. Stir everything together at the table, as with bibimbap.',
      ],
    ],
  }),
  meal('bowl', ['cod', 'couscous', 'cucumber', 'tomato', 'greek'], {
    name: ['Couscouskom met kabeljauw en tzatziki', 'Couscous bowl with cod and tzatziki'],
    steps: [
      [
        'Rasp de komkommer grof, bestrooi hem met een snufje zout en laat hem 10 minuten uitlekken in een zeef.',
        'Grate the cucumber coarsely, sprinkle it with a pinch of salt and leave it to drain in a sieve for 10 minutes.',
      ],
      cook.couscous,
      step(fry.cod, saltIt),
      [
        'Knijp de komkommer uit en roer hem met peper door de yoghurt.',
        'Squeeze out the cucumber and stir it into the yoghurt with some pepper.',
      ],
      step(cut.tomatoDice, [
        'Schep ze met de rest van de olie door de couscous.',
        'Fold them into the couscous with the rest of the oil.',
      ]),
      [
        'Verdeel de couscous over de kommen, leg de kabeljauw erop en schep de tzatziki ernaast.',
        'Divide the couscous between the bowls, top with the cod and spoon the tzatziki alongside.',
      ],
    ],
  }),
  meal('bowl', ['tofu', 'rice', 'edamame', 'cucumber', 'sesame'], {
    name: ['Pokebowl met tofu en edamame', 'Poke bowl with tofu, edamame and sesame'],
    steps: [
      cook.rice,
      step(cook.edamame, cut.cucumberSlices),
      fry.sesame,
      step(fry.tofu, saltIt),
      [
        'Klop voor de dressing per portie een eetlepel rijstazijn, of gewone azijn, met de rest van de olie, de helft van het sesamzaad en een snufje zout. Laat de komkommer er een paar tellen in liggen.',
        'For the dressing whisk a tablespoon of rice vinegar or plain vinegar per portion with the rest of the oil, half the sesame seeds and a pinch of salt. Let the cucumber sit in it for a moment.',
      ],
      [
        'Verdeel de rijst over de kommen en leg de tofu, edamame en komkommer er naast elkaar op. Schep de dressing over alles en strooi de rest van het sesamzaad over de tofu.',
        'Divide the rice between the bowls and arrange the tofu, edamame and cucumber on top side by side. Spoon the dressing over everything and scatter the remaining sesame seeds over the tofu.',
      ],
    ],
  }),
  meal('bowl', ['tofu', 'rice', 'greenbean', 'cucumber', 'peanut'], {
    name: ['Gado-gado met tofu en boontjes', 'Gado gado bowl with tofu and green beans'],
    steps: [
      cook.rice,
      step(cut.greenbean, cut.cucumberSlices),
      [
        'Kook de sperziebonen 8 minuten in ruim water, tot ze beetgaar zijn. Giet ze af en schep ze om met de helft van de olie en een snufje zout.',
        'Boil the green beans in plenty of water for 8 minutes, until tender with some bite. Drain them and toss with half the oil and a pinch of salt.',
      ],
      otherHalf(fry.tofu),
      sauce.peanut,
      [
        'Verdeel de rijst over de kommen, leg de boontjes, komkommer en tofu erop en schenk de pindasaus eroverheen.',
        'Divide the rice between the bowls, top with the beans, cucumber and tofu and pour the peanut sauce over them.',
      ],
    ],
  }),
  meal('bowl', ['tofu', 'couscous', 'pepperjar', 'zucchini', 'hummus'], {
    name: ['Couscouskom met tofu en hummus', 'Couscous bowl with tofu and hummus'],
    steps: [
      step(cut.zucchini, cut.pepperjar),
      cook.couscous,
      step(fry.tofu, aside.tofu),
      [
        'Bak de courgette 6–8 minuten in de rest van de olie, tot hij bruine randjes heeft. Warm de geroosterde paprika de laatste 2 minuten mee.',
        'Fry the courgette in the rest of the oil for 6–8 minutes, until it has brown edges. Warm the roasted peppers through for the last 2 minutes.',
      ],
      [
        'Smeer de hummus met de bolle kant van een lepel uit over de bodem van de kommen.',
        'Spread the hummus over the base of the bowls with the back of a spoon.',
      ],
      step(
        ['Schep de couscous, groente en tofu erop.', 'Top with the couscous, vegetables and tofu.'],
        pepper,
      ),
    ],
  }),
  meal('bowl', ['tofu', 'bulgur', 'kale', 'apple', 'walnut'], {
    name: ['Bulgurkom met boerenkool en appel', 'Bulgur bowl with kale, apple and walnuts'],
    steps: [
      step(cut.kale, cut.apple),
      cook.bulgur,
      fry.walnut,
      step(fry.tofu, saltIt, aside.tofu),
      [
        'Bak de boerenkool 3 minuten in de rest van de olie. Doe er een scheutje water bij, leg het deksel op de pan en gaar nog 8 minuten, tot de kool mals is. Breng op smaak met peper en zout.',
        'Fry the kale in the rest of the oil for 3 minutes. Add a splash of water, cover and cook for another 8 minutes, until tender. Season with salt and pepper.',
      ],
      [
        'Schep de bulgur door de boerenkool en verdeel over de kommen. Leg de tofu en de rauwe appel erop en strooi de walnoten erover.',
        'Fold the bulgur into the kale and divide between the bowls. Top with the tofu and the raw apple and scatter the walnuts over them.',
      ],
    ],
  }),
];
