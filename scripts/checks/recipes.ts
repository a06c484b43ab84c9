/**
 * Checks the written recipes: `npx tsx scripts/checks/recipes.ts [part of an id] [--list]`.
 * Errors must be mended; a warning asks for a second look. `--list` adds energy, protein, salt and
 * minutes of each recipe. Whether a dish tastes of something is for a cook to judge.
 */
import { pathToFileURL } from 'node:url';
import { TavoSessionCore } from '../../src/agenda/sessions/session-core';
import { writtenMeals, writtenSnacks } from '../../src/recipes/catalogue/data';
import type { Text, WrittenRecipe } from '../../src/recipes/catalogue/writing';
import { dutch, phrasesOf } from '../../src/recipes/catalogue/writing';
import { classify } from '../../src/recipes/library/dietary-core';
import { PelaNutrition } from '../../src/recipes/library/nutrition-core';
import { groups, places } from './recipe-places';
import { foodWords, kitchenWords } from './recipe-words';

/**
 * `where` is the id of the recipe in question. The command line filters on it, so put other
 * details in `text`.
 */
export interface Finding {
  /**
   * An error makes the script end with exit code 1; a warning is printed and counted but leaves
   * the code at 0.
   */
  level: 'error' | 'warning';
  where: string;
  text: string;
}

/** Which places in the lists a catalogue has, and what one of its portions should give. */
const catalogues: readonly {
  /**
   * The lookaheads keep the general patterns off ids with a narrower catalogue: `meal-pasta-kip`
   * falls under the plain meals, an id that starts with `meal-plant-` under its own entry. A new
   * `meal-` family therefore needs both an entry here and a place in that lookahead.
   */
  ids: RegExp;
  count: number;
  /**
   * Lowest and highest energy of one portion. The bounds themselves pass; outside them a recipe
   * gets a warning.
   */
  kcal: readonly [number, number];
}[] = [
  { ids: /^(?!meal-|snack-)/, count: 32, kcal: [40, 380] },
  { ids: /^snack-collection-/, count: 74, kcal: [40, 330] },
  { ids: /^meal-(?!collection-|plant-|rich-|breakfast-|lunch-)/, count: 32, kcal: [380, 850] },
  { ids: /^meal-collection-/, count: 170, kcal: [330, 850] },
  { ids: /^meal-plant-/, count: 40, kcal: [380, 850] },
  { ids: /^meal-rich-/, count: 102, kcal: [430, 1050] },
  { ids: /^meal-breakfast-/, count: 14, kcal: [250, 700] },
  { ids: /^meal-lunch-/, count: 14, kcal: [330, 800] },
];

/** Sentences that say nothing, boast, judge people, or come from filling in a form. */
const empty: readonly RegExp[] = [
  /\b(heerlijk|overheerlijk|verrukkelijk|smullen|eet smakelijk|verwennerij|superfood|guilt|schuldgevoel|zondig|delicious|yummy|enjoy your meal|mouth-?watering)\b/i,
  /\b(bak|fruit|rooster|grill) de (quinoa|bulgur|couscous|pasta|sla|rijst tot hij gaar)\b/i,
  /\b(fry|roast|grill) the (quinoa|bulgur|couscous|lettuce)\b/i,
  /\b(undefined|null|NaN|TODO|lorem)\b/,
  /\bde (water|citroensap|limoensap|brood|gehakt|ei|vlees|deeg|beslag|mengsel)\b/i,
];

/**
 * Returns the faults of one Dutch and English pair as plain texts; `checkRecipe` turns them into
 * errors. A name may go without a full stop, other texts may not.
 */
const sentenceFaults = ([nl, en]: Text, isName: boolean): string[] => {
  const faults: string[] = [];
  for (const text of [nl, en]) {
    const found = (fault: string) => faults.push(`${fault}: ${text}`);
    if (text !== text.trim() || /\s\s/.test(text)) found('outer or double blank');
    // Finds both `10-12` and `10 - 12`. An en dash passes, and `minutesIn` relies on it to
    // recognise a range.
    if (/\d\s*-\s*\d/.test(text)) found('a range needs an en dash without blanks');
    if (/['"]/.test(text)) found('typographic quotes, please: ’ “ ”');
    if (!isName && !/[.!?]$/.test(text)) found('no full stop');
    for (const phrase of empty) {
      const match = text.match(phrase);
      if (match) found(`"${match[0]}"`);
    }
  }
  if (/\d°/.test(nl)) faults.push(`Dutch writes 200 °C: ${nl}`);
  if (/\d °/.test(en)) faults.push(`English writes 200°C: ${en}`);
  // The numbers are sorted, so the two languages may name them in another order, and a decimal
  // comma counts as a point: `1,5` equals `1.5`. The 30 of `30+ kaas` is taken out first, because
  // it belongs to a food and is not an amount to compare.
  const numbers = (text: string) =>
    (text.replaceAll('30+ kaas', '').match(/\d+([.,]\d+)?/g) ?? [])
      .map((number) => number.replace(',', '.'))
      .sort()
      .join(' ');
  if (numbers(nl) !== numbers(en)) faults.push(`other numbers in English: ${nl} / ${en}`);
  return faults;
};

/** Minutes that a step tells to wait; the last number of a range. */
const minutesIn = (text: string): number[] =>
  [...text.matchAll(/(\d+)(?:–(\d+))? (minuten|minuut|uur)/g)].map(
    ([, from, to, unit]) => Number(to ?? from) * (unit === 'uur' ? 60 : 1),
  );

/** Raw foods that must be said to be done. */
const done: readonly (readonly [foods: RegExp, nl: RegExp, en: RegExp])[] = [
  [
    /^(chicken|chickenmeat|turkey|beef|lambmince|porkfillet|porkchop|porkfilletlap)$/,
    /gaar|roze|wit van binnen|vanbinnen wit|helder|°C|uit elkaar/,
    /cooked|pink|done|white|clear|°C|apart/,
  ],
  [/^(salmon|cod|tilapia|mackerel)$/, /gaar|vlok|dof|glazig/, /cooked|flak|opaque|done/],
];

/**
 * Judges one recipe by itself, from its id and sentences through amounts, allergens and energy to
 * times and foods. Comparisons between recipes are left to `checkRecipes`, `checkPlaces` and
 * `alike`.
 */
function checkRecipe(recipe: WrittenRecipe, kcal: readonly [number, number]): Finding[] {
  const findings: Finding[] = [];
  const error = (text: string) => findings.push({ level: 'error', where: recipe.id, text });
  const warn = (text: string) => findings.push({ level: 'warning', where: recipe.id, text });

  if (!/^[a-z0-9-]{1,80}$/.test(recipe.id)) error('the id may have a-z, 0-9 and hyphens');
  for (const fault of sentenceFaults(recipe.name, true)) error(fault);
  for (const text of [recipe.description, recipe.tip, ...recipe.steps])
    for (const fault of sentenceFaults(text, false)) error(fault);
  if (recipe.steps.length < 3 || recipe.steps.length > 8) error(`${recipe.steps.length} steps`);
  // Printable ASCII only. As `sentenceFaults` refuses straight quotes and this refuses curly ones,
  // an English name has to do without an apostrophe.
  if (!/^[\x20-\x7e]+$/.test(recipe.name[1])) error('the English name has letters with accents');

  // One line can yield several foods, hence the flatMap. The list is used again below to compare
  // the ingredients with what the steps mention.
  const foods = recipe.ingredients.flatMap((line) => {
    // Written as a negation so that NaN is caught as well as zero and negative amounts.
    if (!(line.amount > 0)) error(`no amount of ${line.name[0]}`);
    if (line.unit !== 'tl' && !Number.isInteger(line.amount))
      error(`no kitchen weighs ${line.amount} ${line.unit} ${line.name[0]}`);
    // Up to 60 g a whole number passes; above that it should be a multiple of 5. So 58 g and 65 g
    // are fine, and 62 g gives a warning.
    if (line.unit === 'g' && line.amount > 60 && line.amount % 5)
      warn(`${line.amount} g ${line.name[0]} is an odd amount`);
    return PelaNutrition.components({ ...line, name: line.name[0] });
  });

  // The notes are emptied here so that the ingredients alone decide what the dish contains. The
  // next call does the reverse, with notes and no ingredients, so both results use the same
  // allergen names and can be compared. A contained allergen needs a note; a merely possible one
  // may have a note but does not need it.
  const { contains, possible, known } = classify({ ...dutch(recipe), allergens: [] });
  const noted = classify({ ingredients: [], allergens: recipe.allergens }).possible;
  if (!known) error('an ingredient without diet profile');
  for (const each of contains) if (!noted.includes(each)) error(`no note says ${each}`);
  for (const each of noted)
    if (!contains.includes(each) && !possible.includes(each)) error(`a note says ${each}`);

  const nutrients = PelaNutrition.totals(dutch(recipe), 1 / recipe.yield);
  const { kcal: energy, salt } = nutrients;
  if (energy! < kcal[0] || energy! > kcal[1]) warn(`${Math.round(energy!)} kcal a portion`);
  if (recipe.type === 'meals' && salt! > 4) warn(`${salt!.toFixed(1)} g salt a portion`);

  // The last step is left out, because that is where serving belongs. The pattern reads the Dutch
  // text and takes `serveer meteen` with or without `hem` or `ze`.
  if (recipe.steps.slice(0, -1).some(([text]) => /serveer (hem |ze )?meteen/i.test(text)))
    error('a step follows after serving');

  const minutes = recipe.steps.flatMap(([text]) => minutesIn(text));
  const total = recipe.active + recipe.wait;
  // The 0 covers recipes whose steps name no time, where the maximum of nothing would be
  // -Infinity.
  if (Math.max(0, ...minutes) > total) error(`a step takes longer than the ${total} minutes`);
  // The times in the steps should add up to at least 80% of the waiting time. With 30 minutes of
  // waiting, 24 minutes in the steps are enough and 20 give a warning. Waits of 15 minutes or less
  // are not compared.
  if (recipe.wait > 15 && minutes.reduce((sum, next) => sum + next, 0) < recipe.wait * 0.8)
    warn(`${recipe.wait} minutes of waiting, but the steps tell of less`);

  const timers = TavoSessionCore.timers(recipe.steps.map(([text]) => text));
  if (timers.length > 11) warn('so many times that the cooking mode drops timers');
  // Times from 10 minutes up should come back as a timer of the same step: 25 minutes needs one of
  // 1500 seconds. For a range the upper number counts, as in `minutesIn`.
  for (const [step, [text]] of recipe.steps.entries())
    for (const time of minutesIn(text))
      if (time >= 10 && !timers.some((timer) => timer.step === step && timer.seconds === time * 60))
        warn(`${time} minutes in step ${step + 1} give no timer`);

  // All steps joined per language, Dutch at 0 and English at 1. A food or a sign that it is done
  // may therefore stand in any step.
  const texts = [0, 1].map((language) => recipe.steps.map((step) => step[language]!).join(' '));
  for (const food of foods) {
    const words = foodWords[food];
    if (!words) warn(`scripts/checks/recipe-words.ts has no words for ${food}`);
    else if (!words[0].test(texts[0]!) || !words[1].test(texts[1]!))
      warn(`the steps forget ${food} (${words[0].test(texts[0]!) ? 'English' : 'Dutch'})`);
  }
  // The reverse check: a word in the Dutch steps for something that is not among the ingredients.
  // A key may list several foods separated by blanks, and having one of them is enough.
  for (const [food, [word]] of Object.entries(kitchenWords))
    if (!foods.some((own) => food.split(' ').includes(own)) && word.test(texts[0]!))
      warn(`the steps use ${food}: ${texts[0]!.match(word)![0]}`);
  for (const [raw, nl, en] of done)
    if (foods.some((food) => raw.test(food)) && (!nl.test(texts[0]!) || !en.test(texts[1]!)))
      error('say how to see that the meat or fish is done, in both languages');
  return findings;
}

/** Two dishes of nearly the same ingredients are one dish. */
function alike(recipes: readonly WrittenRecipe[]): Finding[] {
  // Foods shared by many dishes are left out of the comparison, since they would make unrelated
  // dishes look alike.
  const basics = /^(onion|garlic|oliveoil|water|stock|oregano|cumin|paprika|lemon|butter|baking)$/;
  const sets = recipes.map((recipe) => ({
    recipe,
    foods: new Set(
      recipe.ingredients
        .flatMap((line) => PelaNutrition.components({ ...line, name: line.name[0] }))
        .filter((food) => !basics.test(food)),
    ),
  }));
  // Compares a recipe with those before it, so a pair is looked at once and reported under the
  // later of the two.
  return sets.flatMap(({ recipe, foods }, place) =>
    sets.slice(0, place).flatMap((other) => {
      const shared = [...foods].filter((food) => other.foods.has(food)).length;
      // The size of the union, so that `shared / all` is the shared part of both lists together.
      // Of 12 different foods, 11 in common gives 0.92 and a warning; 5 of 6 gives 0.83 and
      // passes.
      const all = foods.size + other.foods.size - shared;
      // An equal name in either language is an error whatever the ingredients or the type.
      const same = recipe.name.some((name, language) => name === other.recipe.name[language]);
      if (!same && (shared / all < 0.84 || recipe.type !== other.recipe.type)) return [];
      const level = same ? ('error' as const) : ('warning' as const);
      return { level, where: recipe.id, text: `much like ${other.recipe.id}` };
    }),
  );
}

/** What is fixed about a recipe: stored plans and pictures refer to its place and its lines. */
function checkPlaces(recipes: readonly WrittenRecipe[]): Finding[] {
  const findings: Finding[] = [];
  const error = (where: string, text: string) => findings.push({ level: 'error', where, text });
  const written = new Map(recipes.map((recipe) => [recipe.id, recipe]));
  const fixed = places.map((place) => place.split(' '));
  // A place is one line of fields separated by blanks. What follows the sixth field is the
  // allergen notes, which may hold blanks themselves and are joined again before comparing.
  for (const [id, category, method, minutes, lines, steps, ...notes] of fixed) {
    const recipe = written.get(id!);
    // A place without a written recipe is no error here; `incomplete` compares the counts.
    if (!recipe) continue;
    // Same order as `wanted`, because the two are compared by position. The method loses its
    // blanks since a field cannot hold one, and the minutes read as `10+20` for active and waiting
    // time.
    const own = [
      recipe.category,
      recipe.method.replaceAll(' ', ''),
      `${recipe.active}+${recipe.wait}`,
      String(recipe.ingredients.length),
      String(recipe.steps.length),
    ];
    const wanted = [category, method, minutes, lines, steps];
    own.forEach((value, at) => {
      if (value !== wanted[at]) error(id!, `${value}, must be ${wanted[at]}`);
    });
    // A place without notes leaves the allergens of its recipe free.
    if (notes.length && recipe.allergens.join(', ') !== notes.join(' '))
      error(id!, `notes must be ${notes.join(' ')}`);
  }
  // Both lists are cut down to ids that are written and have a place, so gaps and additional
  // recipes do not count as disorder. The first id that differs is reported, as one shifted recipe
  // can move those behind it too.
  const order = fixed.map(([id]) => id!).filter((id) => written.has(id));
  const own = recipes.map(({ id }) => id).filter((id) => order.includes(id));
  const stray = own.find((id, place) => id !== order[place]);
  if (stray) error(stray, 'out of order');
  return findings;
}

/** Families that have too few or too many recipes. */
export function* incomplete(recipes: readonly WrittenRecipe[]): Generator<string> {
  for (const { ids, count } of catalogues) {
    const written = recipes.filter(({ id }) => ids.test(id)).length;
    if (written !== count) yield `${written} of ${count} recipes written: ${ids.source}`;
  }
  // A value of `groups` is a text of names and counts, such as `soup 12 salad 8`. A recipe counts
  // for a family when its id has the prefix and its `visual` is exactly that name.
  for (const [prefix, families] of Object.entries(groups))
    for (const [, family, count] of families.matchAll(/(\w+) (\d+)/g)) {
      const written = recipes.filter(
        ({ id, visual }) => id.startsWith(prefix) && visual === family,
      );
      if (written.length !== Number(count))
        yield `${written.length} of ${count} written: ${prefix}… ${family}`;
    }
}

export function checkRecipes(recipes: readonly WrittenRecipe[]): Finding[] {
  const findings: Finding[] = [];
  const error = (where: string, text: string) => findings.push({ level: 'error', where, text });
  // A recipe is judged with the energy range of the catalogue whose pattern fits its id.
  for (const { ids, kcal } of catalogues)
    for (const recipe of recipes)
      if (ids.test(recipe.id)) findings.push(...checkRecipe(recipe, kcal));

  const seen = new Set<string>();
  // Maps a Dutch phrase to its first English wording and the recipe that had it. Later recipes are
  // compared with that first wording, also after a conflict.
  const twins = new Map<string, readonly [english: string, id: string]>();
  for (const recipe of recipes) {
    if (seen.has(recipe.id)) error(recipe.id, 'this id is taken');
    seen.add(recipe.id);
    for (const [nl, en] of phrasesOf(recipe)) {
      const twin = twins.get(nl);
      if (twin && twin[0] !== en)
        error(recipe.id, `same Dutch as in ${twin[1]}, other English: ${nl}`);
      twins.set(nl, twin ?? [en, recipe.id]);
    }
  }
  return [...findings, ...checkPlaces(recipes), ...alike(recipes)];
}

// True when this module is the script that was started. The tests import it without running the
// report.
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const [part = ''] = process.argv.slice(2).filter((word) => !word.startsWith('--'));
  const all = [...writtenSnacks, ...writtenMeals];
  if (process.argv.includes('--list'))
    for (const recipe of all.filter(({ id }) => id.includes(part))) {
      const { kcal, protein, salt } = PelaNutrition.totals(dutch(recipe), 1 / recipe.yield);
      const figures = `${Math.round(kcal!)} kcal  ${Math.round(protein!)} g protein  ${salt!.toFixed(1)} g salt`;
      console.log(`${figures}  ${recipe.active}+${recipe.wait} min  ${recipe.id}`);
    }
  // The filter comes after checking the whole catalogue, so order, twins and likeness are still
  // judged against the other recipes.
  const findings = checkRecipes(all).filter(({ where }) => where.includes(part));
  for (const { level, where, text } of findings) console.log(`${level}  ${where}: ${text}`);
  const errors = findings.filter(({ level }) => level === 'error').length;
  console.log(`${errors} errors, ${findings.length - errors} warnings`);
  // Missing recipes are listed for information and do not affect the exit code.
  for (const missing of incomplete(all)) console.log(missing);
  process.exitCode = errors ? 1 : 0;
}
