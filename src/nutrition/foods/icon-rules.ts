/** The first fragment that fits the name of a food decides its emoji. */
type IconRules = readonly (readonly [name: RegExp, emoji: string])[];

// Names are compared in lower case and without accents. A fragment fits inside a longer word too,
// since Dutch writes its compounds as one: "appelsap", "kippensoep".

export const overrides: IconRules = [
  [/chocol.*pasta|pasta.*chocol/s, '🍫'],
  [/pindakaas|(?:pinda|noten|amandel|cashew|hazelnoot)pasta/, '🥜'],
  [/(?:rijst|mais)wafel|wafel (?:rijst|mais)-/, '🍘'],
  [/warme chocolade|chocolademelk warm|hot chocolate/, '☕'],
  [/dadel/, '🌰'],
];

/**
 * Watermelon comes before melon, because its name holds the other fragment too. The ^ keeps
 * "appel" to the start of a name: "sinaasappel" passes that rule and gets 🍊 two rules later.
 */
const fruit: IconRules = [
  [/watermeloen/, '🍉'],
  [/meloen/, '🍈'],
  [/ananas/, '🍍'],
  [/mango/, '🥭'],
  [/avocado/, '🥑'],
  [/kiwi/, '🥝'],
  [/banaan|bananen/, '🍌'],
  [/aardbei/, '🍓'],
  [/kers/, '🍒'],
  [/perzik|nectarin|abriko/, '🍑'],
  [/peer|peren/, '🍐'],
  [/^appel/, '🍎'],
  [/citroen|limoen/, '🍋'],
  [/sinaas|mandarijn|grapefruit|pompelmoes|kumquat/, '🍊'],
  [/druif|druiven|rozijn|krent/, '🍇'],
  [/olijf|olijven/, '🫒'],
  [/kokos/, '🥥'],
  [/cranberry|bes|bessen|braam|bramen|frambo/, '🫐'],
];

/**
 * "zoete aardappel" also holds "aardappel", so with these rules swapped it would get 🥔. A \b at
 * the end binds a short fragment to the end of a word: "sla\b" fits "ijsbergsla" but not
 * "slagroom". The long list of leaf and other vegetables comes last, after those with an emoji of
 * their own.
 */
const vegetables: IconRules = [
  [/avocado/, '🥑'],
  [/zoete aardappel|aardappel zoete|bataat/, '🍠'],
  [/aardappel|cassave|yam\b|taro\b|pomtajer|aardpeer/, '🥔'],
  [/wortel|peen|penen/, '🥕'],
  [/broccoli/, '🥦'],
  [/komkommer|courgette|augurk/, '🥒'],
  [/aubergine/, '🍆'],
  [/tomaat|tomaten/, '🍅'],
  [/mais/, '🌽'],
  [/champignon|paddenstoel|oesterzwam|shiitake/, '🍄'],
  [/knoflook/, '🧄'],
  [/ui\b|uien|sjalot/, '🧅'],
  [/paprika|peper|chili/, '🌶️'],
  [/erwt|bonen|boon|peul|edamame/, '🫛'],
  [/olijf|olijven/, '🫒'],
  [/gember/, '🫚'],
  [/sla\b|salade|rauwkost/, '🥗'],
  [
    /prei|kool|spinazie|andijvie|witlof|asperge|selderij|biet\b|bieten|radijs|pompoen|venkel|artisjok|groente|snijbo|spruit|paksoi|rucola|postelein|raapstelen/,
    '🥬',
  ],
];

/**
 * Prepared foods come before the raw grain in their name: "rijstnoedels" gets 🍜 before "rijst" is
 * tried, and "havermout" gets 🥣 before "haver". The \b after "pap" keeps out "paprika".
 */
const grains: IconRules = [
  [/pannenkoek|poffert|pancake/, '🥞'],
  [/wafel/, '🧇'],
  [/noedel|mie\b|bami|ramen/, '🍜'],
  [/pasta|macaroni|spaghetti|lasagn|tagliatelle|vermicelli/, '🍝'],
  [/rijst|risotto/, '🍚'],
  [/havermout|muesli|granola|cruesli|pap\b|cornflakes|ontbijtgra|brinta/, '🥣'],
  [/meel|bloem|zemel|graan|tarwe|rogge|gerst|haver|quinoa|couscous|bulgur|boekweit/, '🌾'],
];

/**
 * Plain bread has no rule here. On the bread shelves "volkorenbrood" passes all the lists and ends
 * at 🍞, so a broad fragment added to any list used there can take that away.
 */
const bread: IconRules = [
  [/croissant/, '🥐'],
  [/bagel/, '🥯'],
  [/stokbrood|baguette/, '🥖'],
  [/wrap|tortilla/, '🌯'],
  // A banana is no naan.
  [/pita|(?<!ba)naan|flatbread/, '🫓'],
  [/tosti|sandwich|broodje.*beleg/s, '🥪'],
  [/cracker|beschuit|knacke|toast/, '🍘'],
];

/**
 * The form of a sweet goes before its flavour: "chocoladetaart" gets 🍰 and "chocoladecake" 🧁, not
 * 🍫. "pannenkoek" has to precede "koek" for the same reason. \bijs needs the start of a word, so
 * almond paste ("spijs") isn't taken for ice cream; compounds such as "roomijs" are therefore
 * listed one by one.
 */
const sweets: IconRules = [
  [/appelmoes|vruchtenmoes|fruitmoes/, '🫙'],
  [/\bijs|roomijs|waterijs|yoghurtijs|consumptieijs|vruchtenijs|sorbet/, '🍨'],
  [/pannenkoek|poffert/, '🥞'],
  [/wafel/, '🧇'],
  [/donut|doughnut|oliebol/, '🍩'],
  [/taart|gebak|tompouce|vlaai|soes|eclair|tiramisu/, '🍰'],
  [/cake|muffin|cupcake/, '🧁'],
  [/koek|biscuit|speculaas|stroopwafel/, '🍪'],
  [/chocol|cacao|hagel|vlok/, '🍫'],
  [/honing/, '🍯'],
  [/jam|marmelade|appelstroop|vruchtenstroop/, '🫙'],
  [/lolly/, '🍭'],
  [/snoep|drop|suiker|marsepein|spijs|nougat|kauwgom|karamel|toffee|fudge|spekjes/, '🍬'],
];

/**
 * Ice cream stands above yoghurt, or "yoghurtijs" would get 🥣. Plain milk fits none of these and
 * takes the emoji of its shelf.
 */
const dairy: IconRules = [
  [
    /kaas|cheese|kase|brie\b|mozzarella|feta\b|ricotta|camembert|gouda|cheddar|parmezaan|parmigiano|halloumi|paneer|cottage|mascarpone|gorgonzola|emmental|roquefort|gruyere|pecorino|burrata|boursin|philadelphia/,
    '🧀',
  ],
  [/\bijs|roomijs|waterijs|yoghurtijs|consumptieijs|vruchtenijs/, '🍨'],
  [/yoghurt|yogurt|kwark|skyr|vla\b|pudding|pap\b|dessert|mousse/, '🥣'],
  [/boter|margarin|halvarin/, '🧈'],
];

/**
 * The lookarounds keep meat out of the seafood: "krabbetjes" are ribs and "kalfsoester" is veal,
 * so both go on to 🥩. "ei" must stand alone, since those two letters occur inside many words. Kip
 * precedes worst, which gives "kippenworst" 🍗.
 */
const meat: IconRules = [
  [/garnal|shrimp/, '🦐'],
  [/kreeft/, '🦞'],
  [/krab(?!betjes)/, '🦀'],
  [/mossel|(?<!kalfs|varkens)oester|kokkel|schelp|coquille/, '🦪'],
  [/inktvis|calamar/, '🦑'],
  [
    /vis|zalm|tonijn|kabeljauw|haring|makreel|sardine|ansjovis|forel|schol|tilapia|pangasius|heilbot|paling|tong\b|surimi/,
    '🐟',
  ],
  [/spek|bacon/, '🥓'],
  [/kip|kalkoen|eend|gevogelte|haan|fazant/, '🍗'],
  [/worst|knakworst|frankfurter/, '🌭'],
  [/gehakt|hamburger/, '🍔'],
  [
    /\bham\b|ham-|achterham|schouderham|beenham|salami|rookvlees|americain|pate\b|pastei|rosbief|fricandeau|cervelaat|ontbijtspek|rundvlees|biefstuk|steak|schnitzel|entrecote|varkens|kalfs|lams|karbonade|kotelet|speklap|braadstuk|casselerrib|sparerib|krabbetjes|tartaar/,
    '🥩',
  ],
  [/(?<![a-z])ei(?![a-z])|roerei|spiegelei|eieren|omelet/, '🥚'],
];

/**
 * Coffee precedes milk, so "koffiemelk" gets ☕. The \b after "gin" keeps out "ginger". Plant
 * drinks are matched in both word orders, since the national table writes "Drink soja-" where
 * people write "sojadrink". Juice must end the name, stand alone or come before a comma.
 */
const drinks: IconRules = [
  [/bier|pils/, '🍺'],
  [/wijn|port\b|sherry|vermouth/, '🍷'],
  [/champagne|prosecco/, '🥂'],
  [/likeur|cognac|whisk|rum\b|wodka|jenever|gin\b|advocaat/, '🥃'],
  [/cocktail|mixdrank/, '🍹'],
  [/koffie|cappuccino|espresso|latte/, '☕'],
  [/thee|tea/, '🍵'],
  [/water\b/, '💧'],
  [
    /melk|kefir|(?:soja|haver|amandel|rijst|kokos)drink|drink (?:soja|haver|amandel|rijst|kokos)|chocomel|yoghurtdrank/,
    '🥛',
  ],
  [/\bsap\b|sap$|sap,|nectar|diksap/, '🧃'],
];

/**
 * Coconut goes first, because "kokosnoten" also holds "noten". The snacks list spreads this one
 * into itself while the module loads, so it must stay declared above it.
 */
const nuts: IconRules = [
  [/kokos/, '🥥'],
  [/kastanje/, '🌰'],
  [/pinda|cashew|walno|amandel|hazelno|pecan|pistach|macadamia|parano|noten/, '🥜'],
  [/zaad|zaden|pitten|sesam|chia/, '🌻'],
];

/**
 * Sauces go before their ingredients: "tomatensaus" gets 🫙, not 🍅. Salt counts only as the first
 * word of a name, so a food that merely mentions it isn't shown as a salt shaker.
 */
const sauces: IconRules = [
  [/saus|mayonaise|ketchup|mosterd|pesto|tahin|tomatenpuree/, '🫙'],
  [/tomaten/, '🍅'],
  [/^zout\b/, '🧂'],
  [/olie|azijn/, '🫗'],
  [/boter|margarin|halvarin|vet\b/, '🧈'],
  [
    /kruid|specerij|peper|kaneel|komijn|basilicum|oregano|tijm|rozemarijn|nootmuskaat|kerrie|kurkuma|laurier|koriander|peterselie|bieslook|dille|saffraan|kruidnagel/,
    '🌿',
  ],
  [/cacao/, '🍫'],
  [/suiker/, '🍬'],
  [/meel|bloem|gist/, '🌾'],
];

/**
 * Whole dishes come before what they are served with: "babi pangang met rijst" gets 🍲 and not 🍚.
 * In the same way "pastasalade" meets the salad rule before the one for pasta.
 */
const dishes: IconRules = [
  [/babi pangang|tjap tjoi|foe yong hai/, '🍲'],
  [/pizza/, '🍕'],
  [/hamburger|cheeseburger/, '🍔'],
  [/wrap|burrito|tortilla/, '🌯'],
  [/taco/, '🌮'],
  [/falafel/, '🧆'],
  [/sushi/, '🍣'],
  [/soep|bouillon/, '🍲'],
  [/salade|rauwkost/, '🥗'],
  [/stamppot|hutspot|stoof|curry|hachee/, '🍲'],
  [/nasi|risotto|paella|rijst/, '🍚'],
  [/bami|noedel|mie\b/, '🍜'],
  [/pasta|lasagn|macaroni|spaghetti/, '🍝'],
  [/pannenkoek|poffert/, '🥞'],
  [/friet|patat/, '🍟'],
  [/loempia/, '🥟'],
  [/sate/, '🍢'],
];

/**
 * The nut rules close the list, so they only decide for names that no snack rule fits, such as
 * "borrelnoten".
 */
const snacks: IconRules = [
  [/pretzel|zoute stengel/, '🥨'],
  [/popcorn/, '🍿'],
  [/chips|zoutjes|tortillachip|kroepoek/, '🥔'],
  [/friet|patat/, '🍟'],
  [/loempia/, '🥟'],
  [/pizza/, '🍕'],
  [/hamburger/, '🍔'],
  [/worst|frikandel/, '🌭'],
  [/kroket|bitterbal|nugget/, '🧆'],
  [/kaassouffl/, '🧀'],
  ...nuts,
];

/**
 * The kind of product goes before what it is made of: "vegan kaas" gets 🧀, and 🌱 is left for names
 * that say little more than tofu or vegetarian.
 */
const plant: IconRules = [
  [/santen|kokoscreme/, '🥥'],
  [/drink|melk|creamer/, '🥛'],
  [/kaas/, '🧀'],
  [/\bijs|roomijs|waterijs|yoghurtijs|consumptieijs|vruchtenijs/, '🍨'],
  [/yoghurt|kwark|dessert|room\b/, '🥣'],
  [/falafel/, '🧆'],
  [/boon|bonen|erwt|linzen|kapucijn|peulvrucht/, '🫘'],
  [/tofu|tempeh|seitan|vegetarisch|vegan/, '🌱'],
];

/**
 * A food group or category with its rules and the emoji to fall back on.
 */
interface Shelf {
  /**
   * Tried from the first to the last, so order is part of the meaning. The same expressions serve
   * several shelves; a g flag on one would make its test method remember a position from the
   * previous name.
   */
  rules: IconRules;
  /** When no rule fits; no other list is tried then. */
  otherwise: string;
}

/**
 * Joins the lists in the order given, so a rule in an earlier list beats one in a later list. That
 * is how a shelf puts an exception in front: potatoes check "friet" for 🍟 before the vegetable
 * rules can answer. Without lists, as for eggs, the fallback is the answer for any name.
 */
const shelf = (otherwise: string, ...rules: IconRules[]): Shelf => ({
  rules: rules.flat(),
  otherwise,
});

/** A record of unknown origin may name any group, so the names of object members are no keys. */
const entries = (shelves: Record<string, Shelf>): ReadonlyMap<string, Shelf> =>
  new Map(Object.entries(shelves));

/**
 * Shared by the bread shelves of both maps. There it comes before the bread and meat rules, and
 * for the national group also before "spread", so "hummusspread" gets 🫘 and not 🫙.
 */
const spreads: IconRules = [[/hummus|hoemoes/, '🫘']];

/** By food group of the national table. */
export const byGroup: ReadonlyMap<string, Shelf> = entries({
  'Aardappelen en knolgewassen': shelf('🥔', [[/friet|patat/, '🍟']], vegetables),
  'Graanproducten en meelsoorten': shelf('🌾', grains),
  Groente: shelf('🥬', vegetables),
  Fruit: shelf('🍑', fruit),
  Eieren: shelf('🥚'),
  'Vlees en gevogelte': shelf('🥩', meat),
  'Vis, schaal- en schelpdieren': shelf('🐟', meat),
  Peulvruchten: shelf('🫘'),
  'Hartige snacks en zoutjes': shelf('🥨', snacks),
  'Kruiden en specerijen': shelf('🌿', [
    [/bouillon/, '🍲'],
    [/zout/, '🧂'],
  ]),
  'Noten en zaden': shelf('🥜', nuts),
  Brood: shelf('🍞', bread),
  'Gebak en koek': shelf('🍪', sweets),
  'Melk en melkproducten': shelf('🥛', dairy),
  'Vleesvervangers en zuivelvervangers': shelf('🌱', plant),
  Kaas: shelf('🧀'),
  'Vetten en oliën': shelf('🧈', sauces),
  Vleeswaren: shelf('🥩', meat),
  'Samengestelde gerechten': shelf('🍲', dishes),
  'Suiker, snoep, zoet beleg en zoete sauzen': shelf('🍬', sweets),
  'Alcoholische dranken': shelf('🍹', drinks),
  'Niet-alcoholische dranken': shelf('🥤', drinks),
  'Hartige sauzen': shelf('🫙'),
  Diversen: shelf('🫙', sauces, sweets),
  'Hartig broodbeleg': shelf(
    '🫙',
    [[/pinda|noten|amandel/, '🥜']],
    spreads,
    [[/salade|spread|smeer/, '🫙']],
    meat,
  ),
  Soepen: shelf('🍲'),
});

/** By category of the application. */
export const byCategory: ReadonlyMap<string, Shelf> = entries({
  Fruit: shelf('🍑', fruit),
  Groente: shelf('🥬', vegetables),
  'Brood & beleg': shelf('🍞', [[/pinda|amandelpasta/, '🥜']], spreads, bread, sweets, dairy, meat),
  'Zuivel & ontbijt': shelf('🥛', grains, dairy),
  'Noten & zaden': shelf('🥜', nuts),
  'Snacks & zoet': shelf('🍬', snacks, sweets),
  Dranken: shelf('🥤', drinks),
  'Vlees, vis & ei': shelf('🥩', meat),
  'Peulvruchten & vega': shelf('🫘', plant),
  'Rijst, pasta & aardappel': shelf('🌾', dishes, grains, vegetables),
  'Sauzen & koken': shelf('🫙', sauces),
  'Sauzen & smaakmakers': shelf('🫙', sauces),
  Plantaardig: shelf('🌱', plant),
  'Soepen & gerechten': shelf('🍲', dishes),
  Overig: shelf('🫙', sauces, sweets),
});

/** For foods without a group or category of ours, such as own and scanned products. */
export const anyFood: Shelf = shelf(
  '🍽️',
  dishes,
  drinks,
  sweets,
  bread,
  dairy,
  plant,
  meat,
  grains,
  vegetables,
  fruit,
  nuts,
  sauces,
);
