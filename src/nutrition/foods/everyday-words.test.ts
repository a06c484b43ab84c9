import { beforeAll, expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods } from '.';
import { PelaProductSearch, plain } from './search';

beforeAll(loadFoods);

// What people type in both languages, behind what the name of a product that they find must hold.
const everyday = `
bitterbal: bitterbal, bitterballen, bitterballetjes
frikandel: frikandel, frikandellen, frikadel
appelflap: appelflap, appelflappen
kroket: kroket, kroketten, croquette, croquettes
oliebol: oliebol, oliebollen
gehaktbal: gehaktbal, gehaktballen, meatball, meatballs
cappuccino: cappuccino, cappucino, capuccino, cappuchino
energy: energydrank, energiedrank, energydrink, energy drink, red bull, redbull, monster
^ei|gekookt ei|omelet: boiled eggs, boiled egg, gekookt ei, gekookte eieren, eieren, eitje, gebakken eieren, fried egg, fried eggs, scrambled eggs, roerei, omelet, spiegelei
banaan: banaan, bananen, banana, bananas
appel: appel, appels, apple, apples
peer: peer, peren, pear, pears
aardbei: aardbei, aardbeien, strawberry, strawberries
sinaasappel: sinaasappel, sinaasappels, sinasappel, orange, oranges
mandarijn: mandarijn, mandarijnen, mandarijntjes, tangerine
druif|druiven: druif, druiven, grape, grapes
kiwi: kiwi, kiwis, kiwi's
mango: mango, mango's, mangos
ananas: ananas, pineapple
perzik: perzik, perziken, peach, peaches
pruim: pruim, pruimen, plum, plums
framboos|frambozen: framboos, frambozen, raspberry, raspberries
bes: bosbes, bosbessen, blauwe bessen, blueberry, blueberries
braam|bramen: braam, bramen, blackberries
kers: kers, kersen, cherry, cherries
meloen: meloen, watermeloen, melon, watermelon
citroen: citroen, citroenen, lemon
avocado: avocado, avocado's, avocados
rozijn: rozijn, rozijnen, raisins
dadel: dadel, dadels, dates
tomaat|tomaten: tomaat, tomaten, tomato, tomatoes, cherrytomaat, cherrytomaatjes, snoeptomaatjes
komkommer: komkommer, komkommers, cucumber
wortel: wortel, wortels, wortelen, worteltjes, peen, carrot, carrots
paprika: paprika, paprika's, rode paprika, bell pepper, bell peppers
ui: ui, uien, uitjes, onion, onions
knoflook: knoflook, garlic
champignon: champignon, champignons, mushroom, mushrooms
broccoli: broccoli, brocoli
bloemkool: bloemkool, cauliflower
spinazie: spinazie, spinach
courgette: courgette, courgettes, zucchini
aubergine: aubergine, aubergines, eggplant
prei: prei, leek
sla: sla, ijsbergsla, lettuce
boon|bonen: sperziebonen, sperzieboontjes, boontjes, bonen, green beans, bruine bonen, kidneybonen, witte bonen
erwt: erwten, doperwten, doperwtjes, peas
mais: mais, maïs, corn, sweetcorn
boerenkool: boerenkool, kale
zuurkool: zuurkool, sauerkraut
andijvie: andijvie
asperge: asperge, asperges, asparagus
biet: biet, bieten, bietjes, rode bieten, beetroot
pompoen: pompoen, pumpkin
radijs: radijs, radijsjes, radish
spruit: spruitjes, spruiten, brussels sprouts
witlof: witlof, witlof rauw
aardappel: aardappel, aardappelen, aardappels, aardappeltjes, piepers, potato, potatoes, gekookte aardappelen, boiled potatoes
aardappelpuree|puree: puree, aardappelpuree, mashed potato, mashed potatoes
frites: friet, frietjes, frieten, patat, patatje, fries, french fries, chips friet
rijst: rijst, witte rijst, gekookte rijst, zilvervliesrijst, rice, boiled rice, cooked rice, white rice
pasta|macaroni|spaghetti: pasta, macaroni, spaghetti, penne, gekookte pasta, cooked pasta
noedel|mie: noedels, noodles, mie
couscous: couscous
quinoa: quinoa
havermout: havermout, havermoutpap, oats, oatmeal, porridge
muesli: muesli, cruesli, granola
cornflakes: cornflakes
brood: brood, boterham, boterhammen, boterhammetje, bruin brood, bruinbrood, volkorenbrood, wit brood, witbrood, bread, wholemeal bread, white bread, toast brood
beschuit: beschuit, beschuiten, beschuitje, rusk
cracker|knackebrod|crackers: cracker, crackers, knäckebröd, knackebrod
croissant: croissant, croissants, croissantje
krentenbol: krentenbol, krentenbollen
koek ontbijt: ontbijtkoek, peperkoek
pannenkoek: pannenkoek, pannenkoeken, pannekoek, pannekoeken, pancake, pancakes
poffertje: poffertjes, poffertje
wrap|tortilla: wrap, wraps, tortilla, tortilla's
pita: pitabroodje, pita
kaas: kaas, kaasje, plak kaas, cheese, oude kaas, jonge kaas, goudse kaas, smeerkaas, geitenkaas, goat cheese
mozzarella: mozzarella, mozarella
feta: feta
hummus: hummus, humus, hoemoes, houmous
pindakaas: pindakaas, peanut butter
hagelslag: hagelslag, chocoladehagel
jam: jam, strawberry jam, aardbeienjam
honing: honing, honey
stroop appel: appelstroop
chocoladepasta|hazelnootpasta|chocoladepasta|choco: chocopasta, chocoladepasta, nutella
boter|margarine|halvarine: boter, roomboter, butter, margarine, halvarine
filet americain: filet americain, filet americain naturel
leverworst: leverworst
ham: ham, hammetje, achterham
salami: salami
rookvlees: rookvlees
kipfilet: kipfilet, kipfilets, gebakken kipfilet, chicken breast, chicken breasts
kip: kip, kippenpoot, kippenpoten, kipnuggets, chicken, drumstick, drumsticks, kippendij
gehakt: gehakt, rundergehakt, half om half gehakt, minced meat, ground beef, mince
biefstuk: biefstuk, steak, biefstukje
hamburger: hamburger, hamburgers, burger
worst: worst, rookworst, braadworst, worstje, worstjes, sausage, sausages, knakworst, knakworsten
spek|bacon: spek, spekjes, bacon, ontbijtspek
karbonade: karbonade, karbonades, pork chop
zalm: zalm, gerookte zalm, salmon, smoked salmon, zalmfilet
tonijn: tonijn, tuna, tonijn in blik, canned tuna
haring: haring, haringen, herring
lekkerbekje: kibbeling, kibbelingen
garnaal|garnalen: garnaal, garnalen, shrimp, prawns
vissticks|visstick: vissticks, visstick, fish fingers
makreel: makreel, mackerel
kabeljauw: kabeljauw, cod
mossel: mossel, mosselen, mussels
melk: melk, halfvolle melk, volle melk, magere melk, milk, glas melk, skimmed milk
karnemelk: karnemelk, buttermilk
yoghurt: yoghurt, yogurt, magere yoghurt, griekse yoghurt, greek yoghurt, greek yogurt
kwark: kwark, magere kwark, quark
skyr: skyr
vla: vla, vanillevla, chocoladevla, custard
chocolademelk|melk chocolade: chocomel, chocolademelk, chocolate milk
sojadrink|soja: sojamelk, soy milk
haverdrink|haver: havermelk, oat milk
amandeldrink|amandel: amandelmelk, almond milk
koffie: koffie, kopje koffie, coffee, zwarte koffie, espresso, latte, black coffee
thee: thee, kopje thee, tea, groene thee, green tea
water: water, kraanwater, glas water, bruiswater
cola|frisdrank light: cola, coke, coca cola, cola zero, coca-cola, cola light
sinas|frisdrank: sinas, fanta, frisdrank, soda
limonade: limonade, ranja, siroop
sap|jus: sinaasappelsap, jus d'orange, jus, appelsap, orange juice, apple juice
bier: bier, biertje, pils, pilsje, beer, alcoholvrij bier
wijn: wijn, wijntje, rode wijn, witte wijn, wine, red wine, white wine, rosé
smoothie: smoothie
chips: chips, zak chips, crisps, paprikachips
noten: noten, nootjes, nuts, gemengde noten, mixed nuts
amandel: amandel, amandelen, almonds
noten wal: walnoot, walnoten, walnuts
cashew: cashew, cashewnoten, cashews
pinda: pinda, pinda's, pindas, peanuts
chocola: chocola, chocolade, chocolate, pure chocolade, melkchocolade, dark chocolate, chocoladereep
koek|biscuit|speculaas: koekje, koekjes, cookie, cookies, biscuit, speculaas, speculaasje
wafel stroop: stroopwafel, stroopwafels, stroopwafeltje
koek gevulde: gevulde koek, gevulde koeken
cake: cake, plakje cake, plak cake
taart: taart, taartje, taartpunt, appeltaart, apple pie, gebakje
tompoes|tompouce: tompoes, tompouce, tompoezen
donut: donut, donuts, doughnut
ijs: ijs, ijsje, ijsjes, ice cream, roomijs, waterijsje
drop: drop, dropjes, liquorice
snoep|winegum: snoep, snoepjes, winegums, candy, sweets
popcorn: popcorn
loempia: loempia, loempia's, spring roll
kaassouffle: kaassoufflé, kaassouffle, kaassouffles
broodje saucijzen: saucijzenbroodje, saucijzenbroodjes
broodje worsten: worstenbroodje, worstenbroodjes
pizza: pizza, pizza's, pizzas
lasagne: lasagne, lasagna
nasi: nasi, nasi goreng
bami: bami, bami goreng
sate: saté, sate, kipsaté, satay
shoarma: shoarma, kebab, döner
sushi: sushi
soep: soep, linzensoep, tomatensoep, erwtensoep, snert, kippensoep, soup, tomato soup, groentesoep
stamppot: stamppot, stampot, hutspot
tofu: tofu
tempe: tempeh, tempé
linze: linzen, lentils
kikkererwt: kikkererwten, chickpeas
vegetarisch: vegaburger, vegaburgers, vleesvervanger, veggie burger
mayonaise: mayonaise, mayo, mayonnaise
ketchup: ketchup, tomatenketchup
mosterd: mosterd, mustard
pindasaus|sate: pindasaus, satésaus, satesaus, peanut sauce
jus: jus, gravy
olie: olijfolie, olive oil, olie, zonnebloemolie, sunflower oil
azijn: azijn, vinegar
suiker: suiker, sugar, suikerklontje
zout: zout, salt
pesto: pesto
sojasaus|ketjap: sojasaus, ketjap, soy sauce
slagroom: slagroom, whipped cream
eiwitreep: eiwitreep, eiwitrepen, proteïnereep, protein bar, protein bars
wei|eiwit: eiwitshake, proteïneshake, whey, protein powder, protein shake
`;

const lines = everyday
  .trim()
  .split('\n')
  .map((line): [wanted: string, words: string[]] => {
    const [wanted = '', words = ''] = line.split(': ');
    return [wanted, words.split(', ')];
  });

test.each(lines)('finds %s by every word for it', (wanted, words) => {
  const offered = PelaDiaryFoods.filter((food) => !food.hidden);
  const name = new RegExp(wanted);
  const missed = words.filter(
    (word) => !offered.some((food) => name.test(plain(food.name)) && PelaProductSearch(food, word)),
  );
  expect(missed).toEqual([]);
});
