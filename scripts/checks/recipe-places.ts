/**
 * The dinners, breakfasts and lunches whose place is fixed, in their order: id, category, method,
 * minutes, ingredient lines, steps and, for the last two, the allergen notes.
 */
export const places: readonly string[] = `
meal-pasta-kip Kip Pan 30+5 7 4
meal-pasta-tonijn Vis Pan 25+10 7 4
meal-pasta-zalm Vis Pan 30+5 6 4
meal-pasta-erwten Vega Pan 25+5 7 4
meal-rijst-kip Kip Pan 30+10 7 4
meal-rijst-tofu Vega Pan 30+10 7 4
meal-rijst-bonen Vega Pan 25+10 7 4
meal-bulgur Vega Pan 25+10 7 4
meal-couscous-kip Kip Pan 30+10 6 4
meal-couscous-feta Vega Pan 20+0 7 4
meal-wrap-bonen Vega Pan 25+10 8 4
meal-wrap-kip Kip Pan 30+5 7 4
meal-wrap-pizza Vega Oven&pan 20+15 7 4
meal-zalm-plaat Vis Oven&pan 20+35 5 4
meal-kip-zoet Kip Oven&pan 25+30 6 4
meal-kikker-curry Vega Pan 25+20 8 4
meal-chili Vega Pan 25+15 8 4
meal-bonensoep Vega Pan 25+20 9 4
meal-stamppot Vega Pan 25+10 5 4
meal-frittata Vega Oven&pan 25+20 6 4
meal-gevuld-zoet Vega Oven&pan 20+45 7 4
meal-bloemkoolplaat Vega Oven&pan 25+35 7 4
meal-noedels-tofu Vega Pan 30+10 7 4
meal-shakshuka Vega Pan 25+20 8 4
meal-kip-boontjes Kip Pan 30+10 6 4
meal-kip-pesto Kip Pan 30+5 7 4
meal-pasta-paprika-kip Kip Pan 30+10 8 4
meal-rijst-omelet Vega Pan 30+10 6 4
meal-aardappel-gehakt Vlees Oven&pan 30+20 8 4
meal-zalm-rijst Vis Pan 30+10 7 4
meal-couscous-gehakt Vlees Pan 30+10 8 4
meal-spaghetti-gehakt Vlees Pan 30+20 9 6
meal-breakfast-overnight-oats-appel-kaneel Vega Zonderkoken 10+480 7 3 Gluten (haver), Melk, Noten
meal-breakfast-overnight-oats-bosvruchten Vega Zonderkoken 10+480 7 3 Gluten (haver), Melk
meal-breakfast-overnight-oats-banaan-pindakaas Vega Zonderkoken 10+480 6 3 Gluten (haver), Melk, Pinda
meal-breakfast-griekse-yoghurt-granola-fruit Vega Zonderkoken 5+0 5 3 Melk, Gluten (tarwe), Noten
meal-breakfast-havermoutpap-blauwe-bessen Vega Pan 10+0 6 3 Gluten (haver), Melk, Noten
meal-breakfast-proteine-pannenkoeken Vega Pan 20+0 9 4 Gluten (haver), Ei, Melk, Soja
meal-breakfast-roerei-spinazie-toast Vega Pan 15+0 7 4 Ei, Melk, Gluten (tarwe)
meal-breakfast-avocado-toast-ei Vega Pan 15+0 6 3 Ei, Gluten (tarwe)
meal-breakfast-skyr-walnoten-honing Vega Pan 10+0 5 3 Melk, Noten, Gluten (haver)
meal-breakfast-chia-pudding-mango Vega Zonderkoken 10+240 6 3 Melk
meal-breakfast-kwark-perzik-amandel Vega Zonderkoken 5+0 5 3 Melk, Noten, Gluten (tarwe)
meal-breakfast-omelet-champignons Vega Pan 15+0 7 4 Ei, Melk, Gluten (tarwe)
meal-breakfast-smoothie-bowl-bosvruchten Vega Zonderkoken 10+0 7 3 Melk, Gluten (haver), Noten
meal-breakfast-bananenbrood-havermout Vega Oven 10+25 8 3 Gluten (haver), Ei, Melk, Noten
meal-lunch-kip-bowl-rijst-groenten Kip Pan 25+0 8 4 Soja, Gluten (tarwe), Sesam
meal-lunch-wrap-kip-hummus Kip Pan 15+0 8 3 Gluten (tarwe), Sesam
meal-lunch-tonijnsalade-volkorenbrood Vis Zonderkoken 10+0 9 3 Vis, Melk, Ei, Mosterd, Gluten (tarwe)
meal-lunch-quinoa-salade-feta Vega Pan 20+10 9 3 Melk
meal-lunch-linzensoep-wortel-komijn Vegan Pan 15+20 10 3 Gluten (tarwe)
meal-lunch-griekse-salade-kip Kip Pan 20+0 10 3 Melk
meal-lunch-poke-bowl-zalm Vis Pan 25+0 10 3 Vis, Soja, Gluten (tarwe), Sesam
meal-lunch-tosti-kaas-tomaat Vega Pan 15+0 7 3 Gluten (tarwe), Melk, Mosterd
meal-lunch-couscous-geroosterde-groenten Vega Oven 15+25 10 3 Gluten (tarwe), Melk
meal-lunch-kipfilet-sandwich-pesto Kip Pan 20+0 7 3 Gluten (tarwe), Melk, Noten
meal-lunch-eiersalade-wrap Vega Pan 15+0 8 3 Ei, Melk, Mosterd, Gluten (tarwe)
meal-lunch-pompoensoep-volkorenbrood Vegan Pan 15+25 10 4 Gluten (tarwe)
meal-lunch-tomaat-mozzarella-zuurdesem Vega Pan 10+0 6 3 Gluten (tarwe), Melk, Noten
meal-lunch-burrito-bowl-bonen Vega Pan 20+0 13 4 Melk
`
  .trim()
  .split('\n');

/** How many recipes each family or group has, in the order of the catalogue. */
export const groups: Readonly<Record<string, string>> = {
  'meal-collection-':
    'salad 16 stew 14 bowl 13 pasta 13 bake 12 curry 12 soup 12 wrap 12 wok 11 mash 9 fish 8 stuffed 8 tray 8 burger 6 frittata 6 pan 6 balls 4',
  'snack-collection-':
    'loaf 10 dip 8 muffin 8 toast 8 bowl 7 cookie 6 frozen 6 eggmuffin 4 pancake 4 traycake 4 bar 2 savourypancake 2 beanbrownie 1 brownie 1 cottagebowl 1 warmbowl 1 warmcottage 1',
  'meal-plant-': 'bowl 17 stew 8 tray 6 soup 5 stuffed 4',
};
