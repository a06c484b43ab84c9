import { beforeAll, expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods, spokenName } from '.';
import { inSearchOrder, PelaProductSearch } from './search';

beforeAll(loadFoods);

// What people type in both languages, behind the food that has to stand first.
const everyday = `
Bitterbal bereid in oven: bitterbal, bitterballen, bitterballetjes
Frikandel bereid met vloeibaar frituurvet: frikandel, frikandellen, frikadel
Appelflap (gemiddeld): appelflap, appelflappen
Vleeskroket bereid met vloeibaar frituurvet: kroket, kroketten, croquette, croquettes
Oliebol gevuld met krenten en rozijnen: oliebol, oliebollen
Gehaktbal half-om-half met ei gebakken: gehaktbal, gehaktballen, meatball, meatballs
Koffie cappuccino vers bereid: cappuccino, cappucino, capuccino, cappuchino
Energydrink Golden Power/Bullit/Freeway: energydrank, energiedrank, energydrink, energy drink, monster
Energydrink Red Bull: red bull, redbull
Gekookt ei: boiled eggs, boiled egg, gekookt ei, gekookte eieren, eieren, eitje, zachtgekookt ei, zachtgekookt eitje, soft-boiled egg
Kippenei gebakken: gebakken eieren, fried egg, fried eggs, spiegelei, gebakken ei
Omelet/roerei: scrambled eggs, omelet
Roerei: roerei
Banaan: banaan, bananen, banana, bananas
Appel: appel, appels, apple, apples
Peer: peer, peren, pear, pears
Aardbei: aardbei, aardbeien, strawberry, strawberries
Sinaasappel: sinaasappel, sinaasappels, sinasappel, orange, oranges
Mandarijn: mandarijn, mandarijnen, mandarijntjes, tangerine
Druiven: druif, druiven, grape, grapes
Kiwi: kiwi, kiwis, kiwi's
Mango: mango, mango's, mangos
Ananas: ananas, pineapple
Perzik: perzik, perziken, peach, peaches
Pruim: pruim, pruimen, plum, plums
Frambozen: framboos, frambozen, raspberry, raspberries
Bosbessen: bosbes, bosbessen
Blauwe bessen: blauwe bessen, blueberry, blueberries
Bramen: braam, bramen, blackberries
Kersen: kers, kersen, cherry, cherries, Kersen
Meloen (gemiddeld): meloen, melon
Watermeloen: watermeloen, watermelon
Citroen: citroen, citroenen, lemon
Avocado: avocado, avocado's, avocados, avacado
Rozijnen: rozijn, rozijnen, raisins
Dadels gedroogd: dadel, dadels, dates
Tomaat: tomaat, tomaten, tomato, tomatoes, cherrytomaat, cherrytomaatjes, snoeptomaatjes
Komkommer: komkommer, komkommers, cucumber
Wortel: wortel, wortels, wortelen, worteltjes, peen, carrot, carrots
Paprika: paprika, paprika's, bell pepper, bell peppers
Rode paprika gekookt: rode paprika
Ui, rauw: ui, uien, uitjes, onion, onions
Knoflook, rauw: knoflook, garlic
Champignons, rauw: champignon, champignons, mushroom, mushrooms, champions
Broccoli, gekookt zonder zout: broccoli, brocoli, brocolli
Bloemkool gekookt: bloemkool, cauliflower
Spinazie: spinazie, spinach
Courgette gekookt: courgette, courgettes
Courgette, rauw: zucchini
Aubergine gekookt: aubergine, aubergines
Aubergine, rauw: eggplant
Prei gekookt: prei, leek
Sla gemiddeld rauw: sla, lettuce, green salad, groene salade
IJsbergsla, rauw: ijsbergsla
Sperziebonen, rauw: sperziebonen, sperzieboontjes, boontjes, green beans
Bruine bonen blik/glas: bonen, bruine bonen
Kidneybonen, uit blik en uitgelekt: kidneybonen
Witte bonen, uit blik: witte bonen
Doperwten diepvries gekookt: erwten, doperwten, doperwtjes, peas
Mais, uit blik: mais, maïs, corn, sweetcorn
Boerenkool gekookt: boerenkool, kale
Zuurkool gekookt: zuurkool, sauerkraut
Andijvie gekookt: andijvie
Groene asperge gekookt: asperge, asperges, asparagus
Rode biet gekookt: biet, bieten, bietjes, rode bieten, beetroot
Pompoen gekookt: pompoen, pumpkin
Radijs, rauw: radijs, radijsjes, radish
Spruitjes diepvries gekookt: spruitjes, brussels sprouts
Spruitjes, rauw: spruiten
Witlof gekookt: witlof
Witlof, rauw: witlof rauw
Aardappel, gekookt zonder zout: aardappel, aardappelen, aardappels, aardappeltjes, piepers, potato, potatoes, gekookte aardappelen, boiled potatoes
Aardappelpuree vers bereid met halfvolle melk en margarine: puree, aardappelpuree, mashed potato, mashed potatoes
Frites bereid (gemiddeld): friet, frietjes, frieten, patat, patatje, fries, french fries, chips friet
Witte rijst, gekookt zonder zout: rijst, witte rijst, gekookte rijst, rice, boiled rice, cooked rice, white rice, basmatirijst
Zilvervliesrijst gekookt: zilvervliesrijst, brown rice, bruine rijst
Witte pasta gemiddeld gekookt: pasta, macaroni, spaghetti, penne, gekookte pasta, cooked pasta
Noodles instant bereid: noedels, noodles
Witte pasta met ei gekookt: mie
Couscous gekookt: couscous
Quinoa gekookt: quinoa
Havermout droog: havermout, oats, oatmeal
Havermoutpap bereid met halfvolle melk ongezoet: havermoutpap, porridge
Muesli met fruit/naturel: muesli
Granola: cruesli, granola
Ontbijtproduct Cornflakes: cornflakes, cereal, cereals
Volkorenbrood: brood, boterham, boterhammen, boterhammetje, volkorenbrood, bread, wholemeal bread, wholegrain bread
Tarwebrood bruin: bruin brood, bruinbrood, brown bread
Witbrood: wit brood, witbrood, white bread
Beschuit naturel: beschuit, beschuiten, beschuitje, rusk
Creamcracker: cracker, crackers
Knackebrod (gemiddeld): knäckebröd, knackebrod
Croissant: croissant, croissants, croissantje
Tarwekrentenbol wit: krentenbol, krentenbollen
Ontbijtkoek: ontbijtkoek, peperkoek
Pannenkoek huishoudelijk bereid met margarine: pannenkoek, pannenkoeken, pannekoek, pannekoeken, pancake, pancakes
Poffertjes huishoudelijk bereid: poffertjes, poffertje
Volkoren wrap: wrap, wraps
Tarwetortilla: tortilla, tortilla's
Tarwebrood wit pita: pitabroodje, pita
Goudse kaas 48+ (gemiddeld): kaas, kaasje, plak kaas, cheese, goudse kaas, gouda
Goudse kaas 48+ oud: oude kaas, old cheese
Goudse kaas 48+ jong: jonge kaas
Smeerkaas 15+ Balans ERU: smeerkaas
Geitenkaas hard: geitenkaas, goat cheese
Mozzarella: mozzarella, mozarella
Feta: feta
Hummus: hummus, humus, hoemoes, houmous
Pindakaas: pindakaas, peanut butter, pindakas
Chocoladehagelslag (gemiddeld): hagelslag, chocoladehagel
Jam: jam, strawberry jam, aardbeienjam
Honing: honing, honey
Rinse appelstroop: appelstroop
Chocolade-hazelnootpasta: chocopasta, nutella
Chocoladepasta hazelnoot: chocoladepasta
Roomboter ongezouten: boter, roomboter, butter
Margarine 80% vet <24 g verzadigd vet ongezouten: margarine
Halvarine (circa 37% vet): halvarine, low fat margarine
Filet americain: filet americain, filet americain naturel
Leverworst: leverworst
Achterham, mager broodbeleg: ham, hammetje, achterham
Worst salami: salami
Runderrookvlees: rookvlees
Kipfilet, gebraden: kipfilet, kipfilets, gebakken kipfilet, chicken breast, chicken breasts, kip, chicken, kipfillet
Kip drumstick met vel rauw: kippenpoot, kippenpoten, drumstick, drumsticks
Kipnuggets bereid in oven: kipnuggets
Kippendijfilet, rauw: kippendij
Gehakt half-om-half rul gebakken: gehakt, minced meat, mince
Rundergehakt rul gebakken: rundergehakt, ground beef
Gehakt half-om-half rauw: half om half gehakt
Runderbiefstuk bereid: biefstuk, steak, biefstukje
Broodje hamburger huishoudelijk bereid: hamburger, hamburgers, burger
Rookworst gekookt (gemiddeld): worst, rookworst, sausage
Varkensbraadworst bereid: braadworst, worstje, worstjes, sausages
Knakworst blik/glas: knakworst, knakworsten, hot dog, hot dogs, hotdog
Spek mager bereid: spek, spekjes
Bacon: bacon
Ontbijtspek: ontbijtspek
Varkenshaaskarbonade bereid: karbonade, karbonades, pork chop
Zalm, rauw: zalm, salmon, zalmfilet
Gerookte zalm: gerookte zalm, smoked salmon
Tonijn op water, uitgelekt: tonijn, tuna, tonijn in blik, canned tuna
Haring gezouten: haring, haringen, herring
Lekkerbekje gefrituurd in plantaardige olie: kibbeling, kibbelingen
Garnalen: garnaal, garnalen, shrimp, prawns, prawn
Vissticks gebakken in zonnebloemolie: vissticks, visstick, fish fingers
Makreel bereid in magnetron zonder toevoeging: makreel, mackerel
Kabeljauw gekookt: kabeljauw, cod
Mosselen gekookt: mossel, mosselen, mussels
Mosselen gebakken/gefrituurd in plantaardige olie: gebakken mosselen, fried mussels
Halfvolle melk: melk, halfvolle melk, milk, glas melk
Volle melk: volle melk
Magere melk: magere melk, skimmed milk
Karnemelk: karnemelk, buttermilk
Naturel yoghurt: yoghurt, yogurt
Magere yoghurt: magere yoghurt
Magere Griekse yoghurt: griekse yoghurt, greek yoghurt, greek yogurt
Magere kwark: kwark, magere kwark, quark
Skyr naturel magere: skyr
Volle vanillevla: vla, vanillevla, custard
Volle chocoladevla: chocoladevla
Halfvolle chocolademelk: chocomel, chocolademelk, chocolate milk
Sojadrink met suiker verrijkt met calcium en vitamines: sojamelk, soy milk, soya milk
Haverdrink zonder suiker: havermelk, oat milk, oat drink
Amandeldrink ongezoet: amandelmelk, almond milk
Koffie: koffie, kopje koffie, coffee, zwarte koffie, espresso, black coffee
Koffie latte macchiato vers bereid: latte
Thee: thee, kopje thee, tea
Groene thee, zonder suiker: groene thee, green tea
Water (gemiddeld): water, kraanwater, glas water, tap water
Mineraalwater met en zonder koolzuur (gemiddeld): bruiswater, spa rood
Cola: cola, coke, coca cola, coca-cola
Frisdrank light met cafeine: cola zero, cola light, diet coke, coke zero
Sinaasappelfrisdrank: sinas, fanta
Frisdrank met suiker met cafeine: frisdrank, soda
Vruchtenlimonade Capri-Sun Multivitamin: limonade
Vruchtenlimonadesiroop: ranja
Ahornsiroop: siroop
Sinaasappelsap: sinaasappelsap, jus d'orange, jus, orange juice
Appelsap, zonder toegevoegde suiker: appelsap, apple juice
Bier: bier, biertje, pils, pilsje, beer
Bier alcoholvrij <0,1 vol% alcohol: alcoholvrij bier
Rode wijn: wijn, wijntje, rode wijn, wine, red wine
Witte droge wijn: witte wijn, white wine
Wijn rose: rosé
Smoothie vruchten: smoothie
Chips: chips, zak chips, crisps, paprikachips
Gemengde noten ongezouten: noten, nootjes, nuts, gemengde noten, mixed nuts
Amandelen ongezouten: amandel, amandelen, almonds
Walnoten ongezouten: walnoot, walnoten, walnuts
Cashewnoten ongezouten: cashew, cashewnoten, cashews
Pinda's gezouten: pinda, pinda's, pindas, peanuts
Melkchocolade: chocola, chocolade, chocolate, melkchocolade, chocoladereep
Pure chocolade (70–85%): pure chocolade, dark chocolate
Koekje (gemiddeld): koekje, koekjes, cookie, cookies, biscuit
Speculaas (gemiddeld): speculaas, speculaasje
Stroopwafel (gemiddeld): stroopwafel, stroopwafels, stroopwafeltje
Gevulde koek (gemiddeld): gevulde koek, gevulde koeken
Cake naturel (gemiddeld): cake, plakje cake, plak cake
Appeltaart zandtaardeeg (gemiddeld): taart, taartje, taartpunt, appeltaart, apple pie, gebakje, gebak
Tompouce: tompoes, tompouce, tompoezen
Donut: donut, donuts, doughnut
Room/vanille-ijs (gemiddeld): ijs, ijsje, ijsjes, ice cream, roomijs
Waterijs: waterijsje
Drop (gemiddeld): drop, dropjes, liquorice
Snoepmix: snoep, snoepjes, candy, sweets
Winegum/fruitgom: winegums
Popcorn naturel gepoft zonder olie: popcorn
Loempia gefrituurd in plantaardige olie: loempia, loempia's, spring roll
Kaassouffle bereid met vloeibaar frituurvet: kaassoufflé, kaassouffle, kaassouffles
Saucijzenbroodje: saucijzenbroodje, saucijzenbroodjes
Worstenbroodje: worstenbroodje, worstenbroodjes
Pizza met mozzarella Margherita: pizza, pizza's, pizzas
Lasagne bolognese koelverse maaltijd: lasagne, lasagna
Nasi goreng met ei: nasi, nasi goreng
Bami goreng zonder ei: bami, bami goreng
Kipsate met saus bereid: saté, sate, kipsaté, satay
Varkensshoarmavlees bereid: shoarma, kebab, döner
Sushi met zalm en komkommer: sushi
Heldere soep met soepgroente: soep, soup
Soep op peulvruchtenbasis bereid pakje: linzensoep
Tomatensoep met vermicelli: tomatensoep, tomato soup
Erwtensoep met vlees: erwtensoep, snert
Soep op vleesbasis bereid pakje: kippensoep
Soep op groente- en vleesbasis bereid pakje: groentesoep
Stamppot boerenkool met rookworst en spekjes: stamppot, stampot
Stamppot wortel/ui zonder vlees bereid: hutspot
Tofu: tofu
Tempeh onbereid: tempeh, tempé
Linzen blik/glas geen zout toegevoegd: linzen, lentils
Kikkererwten, uit blik en uitgelekt: kikkererwten, chickpeas
Balletjes/burgers vegetarisch op basis van erwt onbereid: vegaburger, vegaburgers, vleesvervanger, veggie burger
Mayonaise regulier: mayonaise, mayo, mayonnaise
Tomatenketchup: ketchup, tomatenketchup
Mosterd: mosterd, mustard
Satesaus kant-en-klaar bereid: pindasaus, satésaus, satesaus, peanut sauce
Jus gemiddeld ongebonden bereid zonder juspoeder: gravy
Olijfolie: olijfolie, olive oil, olie
Olijven gemiddeld in water blik/glas: olijven, olives
Zonnebloemolie: zonnebloemolie, sunflower oil
Azijn: azijn, vinegar
Kristalsuiker: suiker, sugar, suikerklontje
Zout met toegevoegd jodium: zout, salt
Groene pesto: pesto
Sojasaus: sojasaus, soy sauce
Ketjap zoet: ketjap
Slagroom geklopt met suiker: slagroom, whipped cream
Eiwitreep met chocola met zoetstof: eiwitreep, eiwitrepen, proteïnereep, protein bar, protein bars
Wei-eiwitpoeder (whey): eiwitshake, proteïneshake, whey, protein powder, protein shake
Creme fraiche: creme fraiche, CRÈME-FRAÎCHE
Kruidnoten: pepernoten
Tortillachips, gezouten: nacho's
Tarwebroodje wit hard: bagel, bagels
IJsthee met suiker en zoetstof: iced tea, glass of iced tea, ice tea, ijsthee
IJsthee light: ijsthee light
Yoghurt: volle yoghurt
Halfvolle vruchtenyoghurt: vruchtenyoghurt, fruit yoghurt, fruit yogurt
Kipfilet (vleeswaar): kipfilet beleg, plakje kipfilet beleg
Sardines in olie blik: sardientjes, blikje sardientjes
Kweekzalm bereid in magnetron zonder toevoeging: gebakken zalm, fried salmon
Rundersukadelappen bereid: draadjesvlees
Sla-ui rauw: spring onion, spring onions, lente-ui, lente-uitjes
Mueslireep naturel: granola bar, granola bars
Speklap bereid in eigen vet: pork belly, buikspek
Varkensschnitzel ongepaneerd bereid: schnitzel, schnitzels
Tomatensaus kant-en-klaar glas: tomatensaus, tomato sauce
`;

const lines = everyday
  .trim()
  .split('\n')
  .map((line): [wanted: string, words: string[]] => {
    const [wanted = '', words = ''] = line.split(': ');
    return [wanted, words.split(', ')];
  });

test.each(lines)('offers %s first for every word for it', (wanted, words) => {
  const offered = PelaDiaryFoods.filter((food) => !food.hidden);
  const others = words.flatMap((word) => {
    const found = offered.filter((food) => PelaProductSearch(food, word));
    const [first] = inSearchOrder(found, word, spokenName);
    return first && spokenName(first) === wanted ? [] : `${word}: ${first && spokenName(first)}`;
  });
  expect(others).toEqual([]);
});
