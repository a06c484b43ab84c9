import type { WrittenRecipe } from '../../src/recipes/catalogue/writing';

const own: Readonly<Record<string, string>> = {
  'meal-rijst-kip': 'wok',
  'meal-rijst-tofu': 'bowl',
  'meal-rijst-bonen': 'bowl',
  'meal-bulgur': 'bowl',
  'meal-couscous-kip': 'bowl',
  'meal-couscous-feta': 'salad',
  'meal-wrap-pizza': 'pizza',
  'meal-zalm-plaat': 'tray',
  'meal-kip-zoet': 'plate',
  'meal-chili': 'stew',
  'meal-gevuld-zoet': 'filledpotato',
  'meal-bloemkoolplaat': 'tray',
  'meal-noedels-tofu': 'wok',
  'meal-shakshuka': 'shakshuka',
  'meal-kip-boontjes': 'plate',
  'meal-kip-pesto': 'pasta',
  'meal-rijst-omelet': 'wok',
  'meal-aardappel-gehakt': 'bake',
  'meal-zalm-rijst': 'bowl',
  'meal-couscous-gehakt': 'bowl',
  'meal-spaghetti-gehakt': 'pasta',
  'meal-breakfast-havermoutpap-blauwe-bessen': 'porridge',
  'meal-breakfast-proteine-pannenkoeken': 'pancakes',
  'meal-breakfast-roerei-spinazie-toast': 'toast',
  'meal-breakfast-avocado-toast-ei': 'toast',
  'meal-breakfast-chia-pudding-mango': 'porridge',
  'meal-breakfast-omelet-champignons': 'omelette',
  'meal-breakfast-smoothie-bowl-bosvruchten': 'smoothiebowl',
  'meal-breakfast-bananenbrood-havermout': 'loaf',
  'meal-lunch-kip-bowl-rijst-groenten': 'bowl',
  'meal-lunch-tonijnsalade-volkorenbrood': 'toast',
  'meal-lunch-tosti-kaas-tomaat': 'tosti',
  'meal-lunch-couscous-geroosterde-groenten': 'salad',
  'meal-lunch-kipfilet-sandwich-pesto': 'burger',
  'meal-lunch-tomaat-mozzarella-zuurdesem': 'toast',
};

/** By the name of the dish, the more telling word first. */
const named: [RegExp, string][] = [
  [/overnight|pap\b/, 'porridge'],
  [/^meal-breakfast.*(?:yoghurt|skyr|kwark)/, 'yoghurt'],
  [/soep/, 'soup'],
  [/shakshuka/, 'shakshuka'],
  [/burger|sandwich/, 'burger'],
  [/pizza/, 'pizza'],
  [
    /lasagne|ovenschotel|gratin|moussaka|uit de oven met kaas|shepherd|parmigiana|enchilada/,
    'bake',
  ],
  [/wrap|taco|fajita|burrito|quesadilla|pita|gyros|shoarma|kebab/, 'wrap'],
  [/curry|masala|korma|dal\b|tikka/, 'curry'],
  [/stamppot|puree|aardappelpuree/, 'mash'],
  [/gevulde/, 'stuffed'],
  [/frittata/, 'frittata'],
  [/gehaktbal|balletjes/, 'balls'],
  [/spaghetti|pasta|penne|tagliatelle|linguine|carbonara|bolognese|gnocchi|macaroni/, 'pasta'],
  [/wok|noedel|nasi|bami|roerbak|gebakken rijst|teriyaki|pad/, 'wok'],
  [/stoof|goulash|chili|hachee|ragout|tajine|stroganoff/, 'stew'],
  [/salade/, 'salad'],
  [/bowl|kom\b/, 'bowl'],
  [/bakplaat|traybake|uit de oven|geroosterde/, 'tray'],
  [/risotto|paella|pilav/, 'pan'],
  [/toast|brood/, 'toast'],
];

/** How a dish is served. */
export function kindOf(recipe: WrittenRecipe): string {
  if (!/^meal-/.test(recipe.id)) return `snack ${recipe.visual}`;
  if (own[recipe.id]) return own[recipe.id]!;
  // The plant-based dinners share few shapes: the pan tells more.
  if (recipe.visual === 'bowl' && /^meal-plant/.test(recipe.id))
    return recipe.method === 'Salade'
      ? 'salad'
      : recipe.method === 'Kookpan'
        ? 'mash'
        : recipe.method === 'Wok'
          ? 'wok'
          : 'pan';
  const words = `${recipe.id} ${recipe.name[0].toLowerCase()}`;
  return recipe.visual ?? named.find(([word]) => word.test(words))?.[1] ?? 'plate';
}
