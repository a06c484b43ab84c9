/*
 * Turns the stored amount of an ingredient line into pieces, tins or spoons. `describe` first
 * looks for a matching piece, then for a spoon measure, and falls back to the plain amount when
 * neither fits. Texts are made in Dutch, and `teach` registers their English twins in the shared
 * `TavoI18n`, so a name's own translation has to be there before the line is described.
 * `forEaters` comes before `describe`: it scales a line and rounds it to something measurable.
 * `unitWords` uses the same two tables to tell which unit words may turn up.
 */
import { TavoI18n } from '../../language';
import { formatNumber } from '../../language/numbers';
import { TavoLocalPortionData } from '../../nutrition/foods';
import type { CookedLine } from './nutrition-core';

/**
 * The place matters: 0 is the singular and 1 the plural, and `1 - form` is used to get the other
 * one.
 */
type Forms = readonly [one: string, many: string];

/**
 * An item either counts its own name through `dutch` and `english` ("2 uien"), or puts a counted
 * word before the name through `unit` ("4 sneetjes volkorenbrood").
 */
interface PieceItem {
  /**
   * One or more food keys with a space between them; a key has to match as a whole.
   */
  foods: string;
  /** For lines without a food key. */
  name: RegExp;
  /** Product of which the portion table knows the weight of one piece. */
  portion?: string;
  /**
   * Weight of one piece, used when the portion table gives none.
   */
  grams: number;
  /**
   * Counts are rounded to a multiple of this, and it is also the smallest count. Keep it a
   * multiple of 0.25, since `countText` writes nothing finer than quarters.
   */
  step: number;
  dutch?: Forms;
  english?: Forms;
  unit?: { dutch: Forms; english: Forms };
  /** The count is how people buy it, so the grams only show when it is far off. */
  plain?: boolean;
  /** Only when the dish really takes whole or half tins. */
  tin?: boolean;
  /**
   * Keyed by the exact full name of a line. These names are replaced as a whole, where others only
   * have one word swapped.
   */
  rename?: Readonly<Record<string, { dutch: Forms; english: Forms }>>;
}

/**
 * A tablespoon isn't stored: `describe` takes it as three teaspoons.
 */
interface SpoonItem {
  foods: string;
  name: RegExp;
  /** Grams, or millilitres of what is poured. */
  teaspoon: number;
  /**
   * Leaves out the grams however far the spoons are off.
   */
  plain?: boolean;
}

/**
 * `unit` and `name` hold Dutch text whose twins are known to `TavoI18n`. `unit` is empty when the
 * name itself is what gets counted.
 */
interface DisplayParts {
  amount: string;
  unit: string;
  name: string;
  /** The exact amount in brackets, where the measure is a rounded one. */
  grams: string;
  /** Only where its twins would be wrong: English has 1½ peppers where Dutch has 1½ paprika. */
  english?: { unit: string; name: string };
}

const tin = {
  dutch: ['blik', 'blikken'],
  english: ['tin', 'tins'],
} as const;
const smallTin = {
  dutch: ['blikje', 'blikjes'],
  english: ['small tin', 'small tins'],
} as const;
const slices = { dutch: ['sneetje', 'sneetjes'], english: ['slice', 'slices'] } as const;
const cloves = { dutch: ['teentje', 'teentjes'], english: ['clove', 'cloves'] } as const;
/** Units in which recipes count; one of them is written otherwise. */
const counted = [slices, cloves];

/**
 * For words that both languages share; `teach` skips such pairs.
 */
const same = (one: string, many: string) => ({ dutch: [one, many], english: [one, many] }) as const;

/**
 * The first match wins. The patterns only serve lines without a food key and are kept narrow on
 * purpose: `^paprika$` leaves out paprikapoeder, and the pulses skip names with "uit blik", so 240
 * g of kikkererwten uit blik stays in grams instead of becoming a tin.
 */
const pieceItems: readonly PieceItem[] = [
  {
    foods: 'onion',
    name: /^(rode )?ui$/,
    grams: 100,
    step: 1,
    dutch: ['ui', 'uien'],
    english: ['onion', 'onions'],
  },
  {
    foods: 'zucchini',
    name: /^courgette\b/,
    grams: 300,
    step: 0.25,
    ...same('courgette', 'courgettes'),
  },
  {
    foods: 'pepper',
    name: /^paprika$/,
    portion: 'food-pepper',
    grams: 150,
    step: 0.5,
    dutch: ['paprika', "paprika's"],
    english: ['pepper', 'peppers'],
  },
  {
    foods: 'tomato',
    name: /^tomaten$/,
    portion: 'food-tomato',
    grams: 100,
    step: 0.5,
    dutch: ['tomaat', 'tomaten'],
    english: ['tomato', 'tomatoes'],
  },
  {
    foods: 'carrot',
    name: /^wortel(, (fijn )?geraspt)?$/,
    portion: 'food-carrot',
    grams: 100,
    step: 0.5,
    dutch: ['wortel', 'wortels'],
    english: ['carrot', 'carrots'],
  },
  {
    foods: 'cucumber',
    name: /^komkommer(, in dunne reepjes)?$/,
    grams: 400,
    step: 0.25,
    dutch: ['komkommer', 'komkommers'],
    english: ['cucumber', 'cucumbers'],
  },
  {
    foods: 'apple',
    name: /^appel\b/,
    portion: 'food-apple',
    grams: 150,
    step: 0.5,
    dutch: ['appel', 'appels'],
    english: ['apple', 'apples'],
  },
  {
    foods: 'banana',
    name: /banaan\b/,
    portion: 'food-banana',
    grams: 120,
    step: 0.5,
    dutch: ['banaan', 'bananen'],
    english: ['banana', 'bananas'],
  },
  {
    foods: 'pear',
    name: /^peer\b/,
    portion: 'food-pear',
    grams: 160,
    step: 0.5,
    dutch: ['peer', 'peren'],
    english: ['pear', 'pears'],
  },
  {
    foods: 'mango',
    name: /^mango\b/,
    grams: 300,
    step: 0.25,
    dutch: ['mango', "mango's"],
    english: ['mango', 'mangos'],
  },
  {
    foods: 'kiwi',
    name: /^kiwi\b/,
    portion: 'food-kiwi',
    grams: 80,
    step: 1,
    dutch: ['kiwi', "kiwi's"],
    english: ['kiwi', 'kiwis'],
  },
  {
    foods: 'egg',
    name: /^(losgeklopt )?ei\b/,
    grams: 50,
    step: 1,
    dutch: ['ei', 'eieren'],
    english: ['egg', 'eggs'],
    plain: true,
    rename: {
      'losgeklopt ei, zonder schaal': {
        dutch: ['ei, losgeklopt', 'eieren, losgeklopt'],
        english: ['egg, beaten', 'eggs, beaten'],
      },
    },
  },
  {
    foods: 'wrap',
    name: /wraps?$/,
    portion: 'food-wrap',
    grams: 60,
    step: 1,
    ...same('wrap', 'wraps'),
    plain: true,
  },
  {
    foods: 'pita',
    name: /pitabrood$/,
    portion: 'food-pita',
    grams: 80,
    step: 1,
    dutch: ['pitabrood', 'pitabroodjes'],
    english: ['pitta', 'pittas'],
    plain: true,
  },
  {
    foods: 'bread',
    name: /^volkorenbrood$/,
    portion: 'food-bread',
    grams: 35,
    step: 1,
    unit: slices,
    plain: true,
  },
  {
    foods: 'tomatocan',
    name: /^tomatenblokjes/,
    grams: 400,
    step: 0.5,
    unit: tin,
    tin: true,
    rename: {
      'tomatenblokjes uit blik': {
        dutch: ['tomatenblokjes', 'tomatenblokjes'],
        english: ['chopped tomatoes', 'chopped tomatoes'],
      },
    },
  },
  {
    foods: 'chickpea kidney whitebean lentil',
    name: /^(kikkererwten|kidneybonen|witte bonen|linzen)\b(?!.*uit blik)/,
    grams: 240,
    step: 0.5,
    unit: tin,
    tin: true,
  },
  { foods: 'corn', name: /^mais\b/, grams: 140, step: 0.5, unit: smallTin, tin: true },
  { foods: 'tuna', name: /^tonijn\b/, grams: 120, step: 0.5, unit: smallTin, tin: true },
];

/**
 * The first match wins here too. The same number serves grams and millilitres: 10 g of oil is 2
 * teaspoons and 11.25 ml is 2.25, shown as 2½.
 */
const spoonItems: readonly SpoonItem[] = [
  { foods: 'oliveoil', name: /olijfolie$|^zonnebloemolie$/, teaspoon: 5, plain: true },
  { foods: 'lemon lime', name: /^(citroen|limoen)sap$/, teaspoon: 5, plain: true },
  { foods: 'cumin', name: /^gemalen komijn$/, teaspoon: 2.1, plain: true },
  { foods: 'paprika', name: /paprikapoeder$/, teaspoon: 2.3, plain: true },
  { foods: 'curry', name: /kerriepoeder$/, teaspoon: 2, plain: true },
  { foods: 'oregano', name: /^gedroogde oregano$/, teaspoon: 1, plain: true },
  { foods: 'rosemary', name: /^gedroogde rozemarijn/, teaspoon: 1, plain: true },
  { foods: '', name: /^kaneel$/, teaspoon: 2.6, plain: true },
  { foods: '', name: /citroenschil$/, teaspoon: 2, plain: true },
  { foods: '', name: /^bakpoeder$/, teaspoon: 4, plain: true },
  { foods: '', name: /cacaopoeder$/, teaspoon: 2.5 },
  { foods: '', name: /^honing\b/, teaspoon: 7 },
  { foods: 'tomatopaste', name: /^tomatenpuree$/, teaspoon: 5 },
  { foods: 'pesto', name: /^groene pesto\b/, teaspoon: 5 },
  { foods: 'peanut', name: /^100% pindakaas$/, teaspoon: 5 },
  { foods: 'tahini', name: /^tahin$/, teaspoon: 5 },
  { foods: 'sesame', name: /^sesamzaad$/, teaspoon: 3 },
  { foods: '', name: /^chiazaad$/, teaspoon: 4 },
];

/**
 * Here the place means size, not number: 0 is the teaspoon and 1 the tablespoon.
 */
const spoons = { dutch: ['tl', 'el'], english: ['tsp', 'tbsp'] } as const;

/**
 * Shared by every call for as long as the module lives. The first twin given for a Dutch text
 * stays, and a later, different one is ignored.
 */
const registered = new Set<string>();
/** Gives a text that is made here its English twin. */
function teach(dutch: string, english: string): void {
  if (dutch === english || registered.has(dutch)) return;
  registered.add(dutch);
  TavoI18n.add(dutch, english);
}
// Spoon and count words don't depend on a line, so they are taught once on loading. Words for tins
// follow when `describe` first shows them.
for (const place of [0, 1]) {
  teach(spoons.dutch[place]!, spoons.english[place]!);
  for (const { dutch, english } of counted) teach(dutch[place]!, english[place]!);
}

/** A line with a food is never found by its name. */
const itemFor = <Item extends { foods: string; name: RegExp }>(
  items: readonly Item[],
  { food, name }: CookedLine,
): Item | undefined =>
  items.find((item) => (food ? item.foods.split(' ').includes(food) : item.name.test(name)));

/**
 * Rounds to the nearest quarter, whatever step the count came from.
 */
function countText(count: number): string {
  const whole = Math.floor(count + 1e-9);
  const quarters = Math.round((count - whole) * 4);
  // Four quarters carry over to the next whole: 1.9 has 0.9 × 4 = 3.6, rounded to 4, and becomes
  // "2".
  if (quarters === 4) return String(whole + 1);
  const part = ['', '¼', '½', '¾'][quarters]!;
  // Below one only the fraction is written, "¾" and not "0¾". When there is no fraction either, as
  // for 0.1, the text is "0".
  return whole || !part ? whole + part : part;
}
/**
 * The lower bound of one step keeps a small amount from vanishing: 0.08 egg in steps of 1 gives 1,
 * not 0.
 */
const toStep = (count: number, step: number): number =>
  Math.max(step, Math.round(count / step) * step);

/**
 * Only an option in grams named "stuk" or "snee" counts as one piece. A missing table entry, a
 * missing option or an amount of 0 all lead to the item's own grams.
 */
function weightOf({ portion, grams }: PieceItem): number {
  const options = portion && TavoLocalPortionData[portion]?.options;
  const piece = options
    ? options.find(({ name, unit }) => unit === 'g' && (name === 'stuk' || name === 'snee'))
    : undefined;
  return piece?.amount || grams;
}

const number = (value: number, digits: number): string => formatNumber(value, digits);
const brackets = (amount: number, unit: string): string =>
  `(${number(amount, 0)} ${unit === 'ml' ? 'ml' : 'g'})`;

/**
 * Whole words only, so "ei" isn't found inside "eieren". The text goes into the pattern unescaped
 * and must hold no special characters.
 */
const word = (text: string): RegExp => new RegExp(`\\b${text}\\b`);

/** The name of a line in the number that its count asks for. */
function pieceName({ name }: CookedLine, item: PieceItem | undefined, count: number): string {
  // Everything below two takes the singular, as Dutch does: 1½ wortel.
  const form = count < 2 ? 0 : 1;
  const renamed = item?.rename?.[name];
  if (renamed) {
    teach(renamed.dutch[form], renamed.english[form]);
    return renamed.dutch[form];
  }
  if (!item?.dutch || !item.english) return name;
  // Looks for the form that doesn't fit the count. If the name lacks it, the name is right
  // already: 3½ tomaten stays as it is, while a count of 1 turns "tomaten" into "tomaat".
  const other = word(item.dutch[1 - form]!);
  if (!other.test(name)) return name;
  const recounted = name.replace(other, item.dutch[form]);
  // Names that are the same in both languages count too: mango's are mangos.
  const english = TavoI18n.t(name);
  const otherEnglish = word(item.english[1 - form]!);
  // Swaps the same word in the translated name, so other words in it are kept: "tomatoes" gives
  // "tomato". This needs the English text, which `t` is only asked for usefully while the language
  // is English.
  if (TavoI18n.language() === 'en' && otherEnglish.test(english))
    teach(recounted, english.replace(otherEnglish, item.english[form]));
  return recounted;
}

/**
 * Covers the counts between 1 and 2, where Dutch takes the singular and English the plural. An
 * empty object adds no `english` when it is spread into the result.
 */
function englishPlural(
  { name }: CookedLine,
  item: PieceItem | undefined,
  count: number,
  shown: string,
): Pick<DisplayParts, 'english'> {
  if (TavoI18n.language() === 'nl' || !item || count <= 1 || count >= 2) return {};
  // Items that only have a `unit` give no forms here, so their name stays as translated and just
  // the unit turns plural: 1½ "tins" of lentils.
  const [one, more] = item.rename?.[name]?.english ?? item.english ?? [];
  // Relies on `pieceName` having run before, since that teaches the twin of the shown name.
  const singular = TavoI18n.t(shown);
  return {
    english: {
      unit: item.unit?.english[1] ?? '',
      name: one && more ? singular.replace(word(one), more) : singular,
    },
  };
}

/**
 * Only knows the plurals in `counted`; other units come back unchanged.
 */
const single = (unit: string): string =>
  counted.find(({ dutch }) => dutch[1] === unit)?.dutch[0] ?? unit;

/** The finest that a kitchen measures of an amount. */
function finest({ unit, food }: CookedLine, amount: number): number {
  // The steps grow with the amount: 93.8 ml goes by 5 to 95, 37.5 g by 1 to 38.
  if (unit === 'g' || unit === 'ml') {
    if (amount < 10) return 0.5;
    // Scales tell each gram, a measuring jug doesn't.
    return amount < (unit === 'g' ? 100 : 25) ? 1 : 5;
  }
  if (unit === 'tl') return 0.25;
  // Cloves and eggs are whole from one upwards, so 1.25 eggs becomes 1. Below one, halves are
  // allowed and half an egg stays half.
  const isWhole = unit === 'teentjes' || food === 'egg';
  return isWhole && amount >= 1 ? 1 : 0.5;
}

/** A line for more or fewer eaters, in an amount that somebody can measure out. */
export function forEaters(line: CookedLine, share: number): CookedLine {
  // Without this return, an amount as the recipe has it would be rounded as well: 112 g would
  // become 110.
  if (share === 1) return line;
  const amount = line.amount * share;
  // The step depends on the scaled amount, not on the original one. `toStep` keeps the result
  // above zero for a positive step.
  return { ...line, amount: toStep(amount, finest(line, amount)) };
}

/** An ingredient line as people measure it in a kitchen; counting goes on with the stored amounts. */
export function describe(line: CookedLine): DisplayParts {
  const { amount, unit, name, gramsPerUnit, product, customUnknown } = line;
  // The answer for everything that can't be counted. Only an amount of practically 1 takes the
  // singular unit: 1 teentje, but 1,5 teentjes.
  const plain: DisplayParts = {
    amount: number(amount, 2),
    unit: Math.abs(amount - 1) <= 0.001 ? single(unit) : unit,
    name,
    grams: '',
  };
  // Written as a negated range so that `NaN` is turned away together with zero, negative and
  // infinite amounts. The divisions by the amount further on need it to be positive.
  if (product || customUnknown || !(amount > 0 && amount < Number.POSITIVE_INFINITY)) return plain;

  const piece = itemFor(pieceItems, line);
  if (unit === 'stuks') {
    // Rounds to the same quarters as `countText`, so that number and name agree: 1.9 counts as 2
    // and gives "eieren".
    const shown = Math.round(amount * 4) / 4;
    const name = pieceName(line, piece, shown);
    return {
      amount: countText(amount),
      unit: '',
      name,
      grams: '',
      ...englishPlural(line, piece, shown, name),
    };
  }
  // Spoons, cloves and slices are kitchen measures already.
  if (unit !== 'g' && unit !== 'ml') return plain;

  if (piece && unit === 'g') {
    const grams = amount * (gramsPerUnit || 1);
    const each = weightOf(piece);
    // 250 g of courgette is 0.83 of 300 g and rounds to ¾. That stands for 225 g, 10% off, so the
    // grams are shown with it.
    const count = toStep(grams / each, piece.step);
    const off = Math.abs(count * each - grams) / grams;
    // Tins may be 8% off at most; 180 g of chickpeas would round to a full tin of 240 g and stays
    // in grams. A line that fails here can still match a spoon below.
    if (count <= 40 && (!piece.tin || off <= 0.08)) {
      const form = count < 2 ? 0 : 1;
      if (piece.unit) teach(piece.unit.dutch[form], piece.unit.english[form]);
      const name = pieceName(line, piece, count);
      return {
        amount: countText(count),
        unit: piece.unit?.dutch[form] ?? '',
        name,
        grams: off < (piece.plain ? 0.25 + 1e-9 : 0.02) ? '' : brackets(grams, unit),
        ...englishPlural(line, piece, count, name),
      };
    }
  }

  const spoon = itemFor(spoonItems, line);
  if (spoon) {
    const teaspoons = amount / spoon.teaspoon;
    // From 2.5 teaspoons on it counts in tablespoons: 60 g of oil is 12 teaspoons, so 4
    // tablespoons.
    const size = teaspoons >= 2.5 ? 3 : 1;
    // Half spoons are the finest, and half a spoon is the least.
    const count = toStep(teaspoons / size, 0.5);
    const off = Math.abs(count * size * spoon.teaspoon - amount) / amount;
    // Above 4 tablespoons weighing is easier: 70 g of oil would be 4½, so it stays in grams.
    // Without `plain`, the grams show from more than 10% off; 25 g of pindakaas as 1½ tablespoons
    // is exactly 10%, and the tiny margin keeps rounding errors from tipping it over.
    if (size === 1 || count <= 4)
      return {
        amount: countText(count),
        unit: spoons.dutch[size === 1 ? 0 : 1],
        name,
        grams: spoon.plain || off <= 0.1 + 1e-9 ? '' : brackets(amount, unit),
      };
  }
  return plain;
}

/** Every unit word that `describe` can show for a line, in both languages. */
export function unitWords(line: CookedLine): string[] {
  const { unit } = line;
  // Gives singular and plural whatever the amount is, so the words still hold after the line is
  // scaled. The set drops doubles, such as a unit that is its own singular.
  const piece = unit === 'g' || unit === 'stuks' ? itemFor(pieceItems, line)?.unit : undefined;
  const spoon = (unit === 'g' || unit === 'ml') && itemFor(spoonItems, line);
  return [
    ...new Set([
      ...(unit ? [unit] : []),
      ...(unit ? [single(unit)] : []),
      ...(piece ? [...piece.dutch, ...piece.english] : []),
      ...(spoon ? ['el', 'tl', 'tbsp', 'tsp'] : []),
    ]),
  ];
}
