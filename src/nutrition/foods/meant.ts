/**
 * What people mean by one plain word. In the order of names "melk" would open with chocolate milk
 * from a machine; these foods stand before it. Ids are without "food-"; "_" joins
 * words that belong together.
 */
const table: readonly (readonly [words: string, ids: string])[] = [
  ['melk milk', 'nevo-286 nevo-279 nevo-294'],
  ['kaas cheese', 'nevo-513 cheese'],
  ['rijst rice', 'usda-168878 nevo-1014'],
  ['brood bread boterham boterhammen', 'bread usda-174913 usda-168013'],
  ['bruinbrood bruin_brood bruine_boterham bruine_boterhammen', 'nevo-236 nevo-3327'],
  ['broodje broodjes bolletje', 'nevo-230 usda-172794'],
  ['ei eieren eitje eitjes egg eggs', 'usda-173424 nevo-1314 usda-171287'],
  ['kip chicken', 'usda-171477 usda-171077'],
  ['kipfilet', 'usda-171477 usda-171077'],
  ['pasta spaghetti macaroni', 'nevo-659 usda-168910 nevo-4'],
  ['aardappel aardappels aardappelen potato potatoes', 'usda-170440 usda-170026 nevo-1457'],
  ['cappuccino cappucino capuccino cappuchino', 'nevo-2476'],
  ['thee tea', 'usda-173227'],
  ['koffie coffee', 'usda-171890 nevo-2476'],
  ['yoghurt yogurt yoghurts', 'yoghurt usda-171284'],
  ['kwark quark', 'nevo-305 nevo-306'],
  ['boter butter', 'butter nevo-879'],
  ['suiker sugar', 'nevo-377'],
  ['zout salt', 'nevo-841'],
  ['peper pepper', 'nevo-823'],
  ['water', 'nevo-1885'],
  ['wijn wine', 'nevo-422 nevo-423'],
  ['bier beer', 'usda-168746 nevo-390'],
  ['cola coke', 'usda-174852 nevo-1523'],
  ['sla lettuce', 'nevo-2346'],
  ['ham', 'usda-173863 nevo-784'],
  ['sperziebonen', 'usda-169961'],
  ['tomaat tomaten tomaatje tomaatjes tomato tomatoes', 'tomato nevo-2731'],
  ['appel appels appeltje apple apples', 'apple'],
  ['peer peren pear pears', 'pear'],
  ['banaan bananen banana bananas', 'banana'],
  ['sinaasappel sinaasappels orange oranges', 'orange'],
  ['aardbei aardbeien strawberry strawberries', 'nevo-148 strawberry'],
  ['mango', 'mango'],
  ['wortel wortels worteltje worteltjes carrot carrots', 'carrot usda-170394'],
  ['ui uien onion onions', 'usda-170000 nevo-64'],
  ['knoflook garlic', 'usda-169230'],
  ['champignon champignons mushroom mushrooms', 'usda-169251 nevo-5609'],
  ['gehakt mince', 'nevo-1326 nevo-1434'],
  ['noten nootjes nuts', 'usda-170585'],
  ['olie oil', 'nevo-601 nevo-317'],
  ['chocolade chocola chocolate', 'nevo-431 chocolate'],
  ['ijs ijsje ijsjes', 'nevo-303'],
  ['koekje koekjes biscuit biscuits cookie cookies', 'nevo-258'],
  ['taart', 'nevo-5236'],
  ['cake', 'nevo-5237'],
  ['drop dropje dropjes', 'nevo-1389'],
  ['hagelslag', 'nevo-1311'],
  ['havermout oatmeal oats', 'oat nevo-3050'],
  ['muesli', 'nevo-2809'],
  ['beschuit beschuitje beschuitjes', 'nevo-227'],
  ['croissant croissants', 'usda-174987'],
  ['pizza', 'nevo-5432'],
  ['hamburger burger', 'nevo-5355 nevo-1569'],
  ['pannenkoek pannenkoeken pancake pancakes', 'nevo-467'],
  ['wrap wraps', 'wrap nevo-2359'],
  ['vis fish', 'usda-171955'],
  ['zalm salmon', 'usda-175167 usda-173687'],
  ['tonijn tuna', 'tuna'],
  ['bacon', 'nevo-641'],
  ['salami', 'nevo-1152'],
  ['ketchup', 'nevo-462'],
  ['mayonaise mayo mayonnaise', 'nevo-451'],
  ['mosterd mustard', 'usda-172234'],
  ['vla', 'nevo-282'],
  ['jus', 'usda-169098 nevo-1492'],
  ['sap juice', 'usda-169098 usda-173933'],
  ['varken pork', 'usda-167905'],
  ['rund beef', 'nevo-1536'],
  ['worst sausage', 'nevo-324'],
  ['fries', 'nevo-2108'],
  ['soep soup', 'nevo-759 nevo-5062'],
  ['mars', 'nevo-487'],
  ['chips', 'usda-169677'],
  ['biefstuk steak', 'nevo-1536'],
];

/**
 * Shared by `meantBy` and `plainWords`, and undefined until one of them is called. The outer key
 * is a word as typed, the inner key a full product id, and the number its place. The table is
 * constant, so one build serves for good.
 */
let places: Map<string, Map<string, number>> | undefined;

/** Worked out at the first search: the application opens without it. */
function wordPlaces(): ReadonlyMap<string, ReadonlyMap<string, number>> {
  // Later calls get the very same map. Only the ReadonlyMap return type keeps callers from
  // changing what the next query reads.
  if (places) return places;
  // Assigned before it is filled, which works because the loop below has no await: no other call
  // can run in between and find it half full.
  places = new Map();
  // A word put in two rows would keep only the foods of the later row, because `set` replaces the
  // earlier entry.
  for (const [words, ids] of table) {
    // The place in the string is the rank, lowest first: 'nevo-286 nevo-279 nevo-294' gives
    // food-nevo-286 → 0, food-nevo-279 → 1 and food-nevo-294 → 2. The first food has place 0,
    // which is falsy, so test a result against undefined. Separate ids by exactly one space, since
    // a second one would add the bare id "food-".
    const order = new Map(ids.split(' ').map((id, index) => [`food-${id}`, index] as const));
    // Split first, then turn "_" into a space: 'bruin_brood' becomes the single key 'bruin brood',
    // where the other order would cut it into two words. The words of a row share one `order` map.
    // Keys are matched exactly, so a query must arrive in the lower case and spelling used in the
    // table.
    for (const word of words.split(' ')) places.set(word.replaceAll('_', ' '), order);
  }
  // Insertion order is kept, so `plainWords` lists the words in table order: melk, milk, kaas and
  // so on.
  return places;
}

/** Per id the place among the foods that this query means; undefined when it names nothing plain. */
export const meantBy = (query: string): ReadonlyMap<string, number> | undefined =>
  wordPlaces().get(query);

/** Every word that has such foods. */
export const plainWords = (): string[] => [...wordPlaces().keys()];
