/*
 * Holds a year of strength training as tables and works out the session for a letter and a week.
 * `planForWeek` asks `rotationForWeek` for the current rotation, takes the pull and core exercise
 * of that letter from it and sets them among the exercises that stay the same all year. Ids become
 * full definitions through `named`, so callers never look them up themselves. The blocks of advice
 * stand apart from this and have no influence on the exercises.
 */
import { type ExerciseDefinition, exercises } from './exercises';
import type { FixedExerciseId } from './fixed-exercises';

type FixedLetter = 'A' | 'B';

/** Plan weeks, both included. */
export interface Weeks {
  /**
   * Counted from 1, the first week of the plan.
   */
  start: number;
  end: number;
  title: string;
}

/** Eight weeks with the same pull and core exercise in each session. */
export type Rotation = Weeks & Record<FixedLetter, readonly [FixedExerciseId, FixedExerciseId]>;

interface FixedSession {
  title: string;
  subtitle: string;
  exercises: readonly ExerciseDefinition[];
}

/** First week, last week, title, advice. */
export type Block = readonly [first: number, last: number, title: string, advice: string];

/**
 * Keeps the order of the ids. Each id must be in `exercises`: the assertion hides a missing one,
 * which would end up as `undefined` in the session. The plans below call this while the module
 * loads, so the map must be filled by then.
 */
const named = (ids: readonly FixedExerciseId[]): ExerciseDefinition[] =>
  ids.map((id) => exercises.get(id)!);

/**
 * The exercises here are those of the first rotation. `planForWeek` takes only the title and
 * subtitle from this table, so a change to the exercises of a given week belongs in `rotations`.
 */
export const plans: Readonly<Record<FixedLetter, FixedSession>> = {
  A: {
    title: 'Squat, trekken & hamstrings',
    subtitle: 'Vijf oefeningen. Drie sets. Een minuut rust.',
    exercises: named(['squat2', 'lowrow', 'incline', 'curl', 'kneelift']),
  },
  B: {
    title: 'Squat, rug & quadriceps',
    subtitle: 'Dezelfde basis, een andere prikkel voor je benen.',
    exercises: named(['squat2', 'pulldown2', 'incline', 'extension', 'kneelift']),
  },
};

/**
 * Found by position and not by `start` and `end`, so the order matters and each rotation but the
 * last must last eight weeks. In each pair the pull exercise comes first and the core exercise
 * second.
 */
export const rotations: readonly Rotation[] = [
  {
    start: 1,
    end: 8,
    title: 'Basis leren',
    A: ['lowrow', 'kneelift'],
    B: ['pulldown2', 'kneelift'],
  },
  {
    start: 9,
    end: 16,
    title: 'Eén kant tegelijk',
    A: ['lowrow_single', 'deadbug_taps'],
    B: ['pulldown_single', 'birddog'],
  },
  {
    start: 17,
    end: 24,
    title: 'Controle met een pauze',
    A: ['lowrow_pause', 'birddog'],
    B: ['pulldown_pause', 'deadbug_taps'],
  },
  {
    start: 25,
    end: 32,
    title: 'Basis & nieuwe rompvariaties',
    A: ['lowrow', 'deadbug_reach'],
    B: ['pulldown2', 'sidebridge'],
  },
  {
    start: 33,
    end: 40,
    title: 'Eénarmig verder bouwen',
    A: ['lowrow_single', 'birddog'],
    B: ['pulldown_single', 'deadbug_taps'],
  },
  {
    start: 41,
    end: 48,
    title: 'Rustig kracht vasthouden',
    A: ['lowrow_pause', 'deadbug_taps'],
    B: ['pulldown_pause', 'sidebridge'],
  },
  {
    start: 49,
    end: 52,
    title: 'Sterk het jaar afronden',
    A: ['lowrow', 'deadbug_reach'],
    B: ['pulldown2', 'birddog'],
  },
];

/**
 * Blocks of four weeks that join without a gap from 1 to 52. The tests look up each title and each
 * whole advice in `TavoEnglish`, so a changed text needs its translation under exactly the same
 * Dutch.
 */
export const blocks: readonly Block[] = [
  [
    1,
    4,
    'Techniek & vertrekpunt',
    'Leer de bewegingen met weinig gewicht. Alle drie de sets mogen zonder extra gewicht. Houd 3–4 herhalingen over.',
  ],
  [
    5,
    8,
    'Een vaste routine',
    'Bouw eerst herhalingen op. Verhoog pas als twee vergelijkbare trainingen aan de bovengrens makkelijk en pijnvrij gaan.',
  ],
  [
    9,
    12,
    'De eerste kleine stap',
    'Gebruik de kleinste gewichtsstap als je eraan toe bent. Na een verhoging begin je weer onderaan de range.',
  ],
  [
    13,
    16,
    'Controle onder belasting',
    'Houd je techniek gelijk bij meer belasting. Meer kilo’s tellen alleen als de uitvoering goed blijft.',
  ],
  [
    17,
    20,
    'Herhalen & sterker worden',
    'Blijf bij dezelfde basis. Kijk naar nette herhalingen en herstel, niet naar een verplicht gewicht.',
  ],
  [
    21,
    24,
    'Halverwege beoordelen',
    'Bespreek hoe energie, bekken en training voelen. Stel doelen bij als herstel of borstvoeding daarom vraagt.',
  ],
  [
    25,
    28,
    'Verder vanaf jouw niveau',
    'Ga verder met het laatst goed verdragen gewicht. Na een langere pauze bouw je eerst rustig opnieuw op.',
  ],
  [
    29,
    32,
    'Meer kwaliteit per set',
    'Voeg waar mogelijk een herhaling toe. Houd 2–3 herhalingen over; trainen tot uitputting is niet nodig.',
  ],
  [
    33,
    36,
    'Kleine stappen blijven tellen',
    'Een kleinere gewichtsstap of dezelfde belasting met meer controle is ook vooruitgang.',
  ],
  [
    37,
    40,
    'Een routine die past',
    'Stem lopen en kracht op elkaar af. Een drukke week vraagt om aanpassen, niet om inhalen.',
  ],
  [
    41,
    44,
    'Stabiele kracht',
    'Houd het tempo gecontroleerd. Alleen verhogen als de laatste twee vergelijkbare trainingen dat ondersteunen.',
  ],
  [
    45,
    48,
    'Ruimte voor herstel',
    'Kijk of dezelfde training lichter voelt. Neem een lichtere week als vermoeidheid zich opstapelt.',
  ],
  [
    49,
    52,
    'Jouw jaar afronden',
    'Vergelijk je eerste en laatste trainingen. Kies daarna nieuwe doelen; een maximale krachttest is niet nodig.',
  ],
];

/**
 * Week 8 gives floor(7 / 8) = 0 and week 9 gives floor(8 / 8) = 1, so a new rotation starts right
 * after eight full weeks.
 */
export function rotationForWeek(week: number): Rotation {
  const position = Math.floor((week - 1) / 8);
  // Weeks before the plan get the first rotation and weeks after it the last, so a finished year
  // still has a session.
  return rotations[Math.min(Math.max(position, 0), rotations.length - 1)]!;
}

/**
 * For B in week 9 this gives squat2, pulldown_single, incline, extension and birddog.
 */
export function planForWeek(
  letter: FixedLetter,
  week: number,
): FixedSession & { rotation: Rotation } {
  const rotation = rotationForWeek(week);
  const [pull, core] = rotation[letter];
  // The leg exercise depends on the letter alone and stays the same through all rotations.
  const legs = letter === 'A' ? 'curl' : 'extension';
  const { title, subtitle } = plans[letter];
  return {
    title,
    subtitle,
    rotation,
    exercises: named(['squat2', pull, 'incline', legs, core]),
  };
}
