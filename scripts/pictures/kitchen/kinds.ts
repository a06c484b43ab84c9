/*
 * Decides with one word, sometimes two, how a recipe is served. `kindOf` goes from the particular
 * to the general and stops at the first answer: recipes that are no meals, the table by id, a rule
 * for plant-based bowls, the recipe's own `visual`, and last the words in its id and name. What
 * nothing matches is served on a plate. The order of these steps is the logic, so a new rule must
 * stand before the broader ones that would catch the same dish.
 */
import type { WrittenRecipe } from '../../../src/recipes/catalogue/writing';

/**
 * Exact ids whose kind is set by hand, ahead of `visual` and the word list. A value may hold two
 * words: 'satay plate' is found by a pattern for either, but equals neither, so code that compares
 * with `===` will not see it as 'plate'.
 */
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
  'meal-lunch-burrito-bowl-bonen': 'bowl',
  'meal-lunch-tosti-kaas-tomaat': 'tosti',
  'meal-lunch-couscous-geroosterde-groenten': 'salad',
  'meal-lunch-kipfilet-sandwich-pesto': 'burger',
  'meal-lunch-tomaat-mozzarella-zuurdesem': 'toast',
  // The fuller dinners.
  'meal-rich-lasagne-gehakt-spinazie': 'lasagne',
  'meal-rich-lasagne-spinazie-ricotta': 'lasagne',
  'meal-rich-enchiladas-gehakt-bonen': 'rolls',
  'meal-rich-ovenwraps-kip-spinazie': 'rolls',
  'meal-rich-lamsgehakt-onder-puree': 'crust',
  'meal-rich-visschotel-onder-puree': 'crust',
  'meal-collection-lentil-bake-with-sweet-potato-and-feta': 'crust',
  'meal-rich-tacos-gehakt-maissalsa': 'taco',
  'meal-rich-vistaco-tilapia-limoen': 'taco',
  'meal-rich-kipfajita-guacamole': 'taco',
  'meal-rich-quesadilla-kip-mais': 'quesadilla',
  'meal-rich-quesadilla-champignon-spinazie': 'quesadilla',
  'meal-rich-macaronischotel-gehakt': 'bake',
  'meal-rich-mac-and-cheese-broccoli': 'bake',
  'meal-rich-lamsgehakt-couscous-kaneel': 'stew',
  'meal-rich-zoetzuur-varkensvlees': 'wok',
  'meal-rich-babi-ketjap-rijst': 'stew',
  'meal-rich-kip-cashew-paprika': 'wok',
  'meal-rich-zoetzure-tofu-rijst': 'wok',
  'meal-rich-spaanse-rijst-chorizo': 'pan',
  'meal-rich-kipsate-pindasaus-komkommer': 'satay plate',
  'meal-rich-kip-witte-wijn-spek': 'stew',
  'meal-rich-kalkoen-paprikaroomsaus': 'pasta',
  'meal-rich-marokkaanse-kip-olijven': 'stew',
  'meal-rich-kabeljauw-chorizo-bonen': 'stew',
  'meal-rich-tortillaquiche-broccoli': 'frittata',
  'meal-rich-gepofte-zoete-aardappel-bonen': 'filledpotato',
  'meal-rich-plaattaart-spek-ui': 'pizza',
  'meal-rich-kip-parmigiana': 'onpasta',
  'meal-rich-champignonrisotto': 'risotto',
  'meal-rich-kiprisotto-courgette': 'risotto',
  'meal-rich-schnitzel-aardappelsalade': 'plate',
  'meal-rich-makreel-aardappelsalade': 'plate',
  'meal-rich-gevulde-kip-spinazie': 'plate',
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
  // Ids that do not start with `meal-` never reach the tables. The prefix keeps their kinds apart
  // from those of meals: a visual of 'bowl' gives 'snack bowl', which a pattern for `bowl` still
  // finds.
  if (!/^meal-/.test(recipe.id)) return `snack ${recipe.visual}`;
  // Must come before the plant-based rule and `visual`, or an entry in the table would have no
  // effect on dishes that those already settle.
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
  // The id stands in front so that a pattern with `^meal-breakfast` can match. The name is put in
  // lower case because the patterns are, and it supplies phrases with spaces such as 'uit de
  // oven', which ids with hyphens cannot.
  const words = `${recipe.id} ${recipe.name[0].toLowerCase()}`;
  // The words count only when the recipe has no `visual`. The first pattern that matches wins: a
  // name with both 'curry' and 'soep' becomes 'soup', since that line stands higher in the list.
  return recipe.visual ?? named.find(([word]) => word.test(words))?.[1] ?? 'plate';
}
