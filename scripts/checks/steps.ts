/**
 * Checks the form of the written exercise steps: `npx tsx scripts/checks/steps.ts [group]`.
 * Errors must be mended; a warning asks for a second look. What a text says is for people to judge.
 */
import { pathToFileURL } from 'node:url';
import { type Exercise, type GroupKey, PelaLibrary } from '../../src/training/exercises';
import { type StepPair, TavoExerciseSteps } from '../../src/training/exercises/steps';

/**
 * `where` names an exercise with its step, an exercise alone, or for filler the first few
 * exercises that share a sentence.
 */
export interface Finding {
  level: 'error' | 'warning';
  where: string;
  text: string;
}

/** These explain the set-up in two steps, so the mistake to watch for comes last. */
const twoStepSetup = (id: string): boolean => /^glutes_(0\d|10|22|23)$/.test(id);

/**
 * A sentence ends at a mark followed by a blank or the end of the text, so the point in `1.5` does
 * not end one. Text without such an end gives an empty list.
 */
const sentencesOf = (text: string): string[] => text.match(/[^.!?]+[.!?]+(?=\s|$)/g) ?? [];
/**
 * `any` asks whether breathing is mentioned, `in` and `out` in which direction. Up to four words
 * may stand between verb and direction, as in `Adem rustig in`, but not punctuation or the
 * opposite direction, so a cue is not read across a clause.
 */
const breath = {
  dutch: {
    any: /adem|blaas/i,
    in: /\badem(t|en)?( (?!uit)[^\s.,;]+){0,4} in\b|inadem/i,
    out: /\badem(t|en)?( (?!in\b)[^\s.,;]+){0,4} uit\b|uitadem|blaas/i,
  },
  english: {
    any: /breath|inhal|exhal/i,
    in: /\bbreath(e|ing)( (?!out)[^\s.,;]+){0,4} in\b|inhal/i,
    out: /\bbreath(e|ing)( (?!in\b)[^\s.,;]+){0,4} out\b|exhal/i,
  },
};

/**
 * Returns the faults of one text without saying where it stands; `checkExercise` adds language and
 * step. The length limits are inclusive and differ by language.
 */
function checkText(text: string, language: 'dutch' | 'english'): string[] {
  const [min, max] = language === 'dutch' ? [60, 332] : [50, 315];
  const found: string[] = [];
  if (text.length < min || text.length > max)
    found.push(`${text.length} characters, must be ${min} to ${max}`);
  // The set names what is allowed. `'-;` and `?-~` are ranges, which together take in digits,
  // letters and common punctuation but leave out `<`, `>`, `&` and the double quote. A strange
  // character is reported once however often it occurs.
  const strange = text.match(/[^ !#$%'-;=?-~éëó]/g);
  if (strange) found.push(`not allowed: ${[...new Set(strange)].map((c) => JSON.stringify(c))}`);
  if (text !== text.trim() || /\s\s/.test(text)) found.push('outer or double blank');
  if (!text.endsWith('.')) found.push('must end in a full stop');
  const sentences = sentencesOf(text).length;
  if (sentences < 1 || sentences > 5) found.push(`${sentences} sentences, must be 1 to 5`);
  return found;
}

/**
 * Needs exactly five steps, as it reads fixed positions up to `steps[4]`. `checkSteps` makes sure
 * of that before calling.
 */
function checkExercise(exercise: Exercise, steps: readonly StepPair[]): Finding[] {
  const findings: Finding[] = [];
  const add = (level: Finding['level'], step: number, text: string) =>
    findings.push({ level, where: `${exercise.id} step ${step + 1}`, text });
  // Positions count from 0. Normally the movement is at 1 and 2 and the warning at 3, reported as
  // step 4. With a set-up of two steps they move up by one, to 2, 3 and 4.
  const late = twoStepSetup(exercise.id);
  const warning = late ? 4 : 3;
  const firstPhase = late ? 2 : 1;

  steps.forEach(([dutch, english], step) => {
    for (const fault of checkText(dutch, 'dutch')) add('error', step, `Dutch: ${fault}`);
    for (const fault of checkText(english, 'english')) add('error', step, `English: ${fault}`);
    if (dutch === english) add('error', step, 'English equals Dutch');
    // Comparing two booleans catches both faults at once: the opening is missing where it belongs,
    // or stands where it does not.
    if (dutch.startsWith('Let op:') !== (step === warning))
      add('error', step, `"Let op:" opens step ${warning + 1} and no other`);
    if (english.startsWith('Watch out:') !== (step === warning))
      add('error', step, `"Watch out:" opens step ${warning + 1} and no other`);
    for (const way of ['in', 'out'] as const)
      if (breath.dutch[way].test(dutch) !== breath.english[way].test(english))
        add('warning', step, `breathing ${way} stands in one language only`);
    if (step === 0 && (breath.dutch.any.test(dutch) || breath.english.any.test(english)))
      add('error', step, 'the starting position has no breathing cue');
  });

  // The two halves of the movement, in Dutch. The English is covered by the comparison of
  // breathing directions above.
  const [first, back] = [steps[firstPhase]![0], steps[firstPhase + 1]![0]];
  if (!exercise.timed) {
    for (const [step, text] of [first, back].entries())
      if (!breath.dutch.any.test(text)) add('warning', firstPhase + step, 'no breathing cue');
    // Finds a direction that both halves name while neither names the opposite one. A half that
    // mentions both directions is therefore not reported.
    const same = (['in', 'out'] as const).find(
      (way) =>
        breath.dutch[way].test(first) &&
        breath.dutch[way].test(back) &&
        !breath.dutch[way === 'in' ? 'out' : 'in'].test(first + back),
    );
    if (same) add('warning', firstPhase + 1, `both phases breathe ${same}`);
  }
  // With a set-up of two steps, `steps[4]` is the warning, so the order of the sides is not looked
  // for there.
  if (exercise.perSide && !late && !/kant|zijde|been|arm|links|rechts|wissel/i.test(steps[4]![0]))
    add('warning', 4, 'one side at a time: say the order of the sides');
  return findings;
}

/** Sentences that return under so many exercises say nothing about any of them. */
function checkFiller(entries: readonly (readonly [string, readonly StepPair[]])[]): Finding[] {
  // Per sentence, in either language: the exercises that use it, and whether it has stood in the
  // fifth step alone. Ids are kept in a set, so a repeat within one exercise counts once.
  const places = new Map<string, { ids: Set<string>; loadOnly: boolean }>();
  for (const [id, steps] of entries)
    steps.forEach((pair, step) => {
      for (const sentence of pair.flatMap(sentencesOf)) {
        const key = sentence.trim();
        const place = places.get(key) ?? { ids: new Set<string>(), loadOnly: true };
        place.ids.add(id);
        place.loadOnly &&= step === 4;
        places.set(key, place);
      }
    });
  // How a load is noted is the same rule for many exercises; a movement is not.
  const loadLimit = Math.max(12, 0.15 * entries.length);
  // Outside the fifth step a sentence may serve 4 exercises. Sentences found there alone get a
  // wider limit: 12 for 60 exercises, since 15% is only 9, and 15 for 100.
  return [...places]
    .filter(([, { ids, loadOnly }]) => ids.size > (loadOnly ? loadLimit : 4))
    .map(([sentence, { ids }]) => ({
      level: 'error',
      where: [...ids].slice(0, 6).join(' ') + (ids.size > 6 ? ' …' : ''),
      text: `filler, the same sentence under ${ids.size} exercises: ${sentence}`,
    }));
}

/**
 * Without a group the whole table is checked. With one, exercises, order and filler are limited to
 * it, so a sentence spread over several groups may count as filler only in the full run.
 */
export function checkSteps(
  table: Readonly<Record<string, readonly StepPair[]>>,
  group?: GroupKey,
): Finding[] {
  const findings: Finding[] = [];
  const error = (where: string, text: string) => findings.push({ level: 'error', where, text });
  const exercises = PelaLibrary.all.filter((exercise) => !group || exercise.group === group);
  const entries = Object.entries(table).filter(([id]) => !group || id.startsWith(`${group}_`));

  for (const exercise of exercises) {
    const steps = table[exercise.id];
    if (steps?.length !== 5) error(exercise.id, steps ? `${steps.length} steps, not 5` : 'missing');
    else findings.push(...checkExercise(exercise, steps));
  }
  for (const [id] of entries) if (!PelaLibrary.byId.has(id)) error(id, 'no such exercise');
  // Exercises missing from the table are left out, so a gap is reported as missing and not as
  // disorder too. Only the first entry out of place is named.
  const order = exercises.map(({ id }) => id).filter((id) => id in table);
  const stray = entries.map(([id]) => id).find((id, place) => id !== order[place]);
  if (stray) error(stray, 'out of order');

  // Twins are kept per Dutch text, so this looks across all groups.
  const twins = new Map<string, readonly [string, string]>();
  for (const [id, steps] of Object.entries(table))
    for (const [dutch, english] of steps) {
      const known = twins.get(dutch);
      if (known && known[1] !== english)
        error(id, `same Dutch as in ${known[0]}, other English: ${dutch}`);
      // Keeps the first English wording, so later ones are compared with that and the message
      // points to where it stands.
      twins.set(dutch, known ?? [id, english]);
    }
  return [...findings, ...checkFiller(entries)];
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const group = process.argv[2] as GroupKey | undefined;
  // The argument is just a text until this check, whatever its type says. An unknown group ends
  // with code 2, apart from the 1 that stands for errors in the steps.
  if (group && !(group in PelaLibrary.groups)) {
    console.error(`Unknown group. One of: ${Object.keys(PelaLibrary.groups).join(' ')}`);
    process.exit(2);
  }
  const findings = checkSteps(TavoExerciseSteps, group);
  for (const { level, where, text } of findings) console.log(`${level}  ${where}: ${text}`);
  const errors = findings.filter(({ level }) => level === 'error').length;
  console.log(`${errors} errors, ${findings.length - errors} warnings`);
  process.exitCode = errors ? 1 : 0;
}
