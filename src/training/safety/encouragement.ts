/*
 * Holds encouraging texts in Dutch and English and draws one of them by chance. `quotes` hands out
 * the strength list as it stands, or derives a list for other sports from it, so both have the
 * same length and order. `pickOther` knows nothing of the texts: it takes a count, returns an
 * index, and remembers that index for the next draw.
 */
import { accountId } from '../../modules/app';

export type Twin = readonly [dutch: string, english: string];

interface Quote {
  lines: readonly Twin[];
  copy: Twin;
}

/**
 * The Dutch half of a line is also the key into `inMinutes`. Rewording 'eerste set.' or 'Eerste
 * oefening.' here without doing so there would leave the strength wording in the list for other
 * sports.
 */
const strength: readonly Quote[] = [
  {
    lines: [
      ['Schoenen aan.', 'Shoes on.'],
      ['Muziek aan.', 'Music on.'],
      ['Jij bent aan zet.', 'Your move.'],
    ],
    copy: [
      'Kies je favoriete nummer en begin met je eerste oefening.',
      'Put on your favourite track and start your first exercise.',
    ],
  },
  {
    lines: [
      ['Even geen zin?', 'Not feeling it?'],
      ['Beginnen', 'You can still'],
      ['kan toch.', 'get started.'],
    ],
    copy: [
      'Je hoeft niet op motivatie te wachten. Pak je eerste oefening erbij.',
      'You do not have to wait for motivation. Open your first exercise.',
    ],
  },
  {
    lines: [
      ['Vandaag begint', 'Today starts'],
      ['met jouw', 'with your'],
      ['eerste set.', 'first set.'],
    ],
    copy: [
      'Richt je op de oefening voor je. De rest komt daarna.',
      'Focus on the exercise in front of you. The rest can wait.',
    ],
  },
  {
    lines: [
      ['Jij bent hier.', 'You are here.'],
      ['Je plan staat klaar.', 'Your plan is ready.'],
      ['Kom, we starten.', 'Let’s begin.'],
    ],
    copy: [
      'Kies je startgewicht en maak je klaar voor je eerste oefening.',
      'Pick your starting weight and get ready for your first exercise.',
    ],
  },
  {
    lines: [
      ['Een frisse start.', 'A fresh start.'],
      ['Een nieuwe sessie.', 'A new session.'],
      ['Jouw moment.', 'Your moment.'],
    ],
    copy: [
      'Laat de rest even liggen. Deze tijd heb je voor jezelf vrijgemaakt.',
      'Set everything else aside for a moment. You made this time for yourself.',
    ],
  },
  {
    lines: [
      ['Niet vooruitdenken.', 'No overthinking.'],
      ['Gewoon beginnen.', 'Just a start.'],
      ['Eerste oefening.', 'First exercise.'],
    ],
    copy: [
      'Je weet wat er op je schema staat. Begin bij nummer één.',
      'Your plan is ready. Start with number one.',
    ],
  },
];

/** Other sports know no sets and exercises. */
const inMinutes: Readonly<Record<string, Twin>> = {
  'eerste set.': ['eerste minuut.', 'first minute.'],
  'Eerste oefening.': ['Eerste minuut.', 'First minute.'],
};
/**
 * Counts from zero in `strength`, so this is the quote 'Een frisse start.', whose copy names no
 * exercise or weight. Moving a quote across it means changing this number.
 */
const FOR_ANY_SPORT = 4;
/**
 * Takes the place of the copy of the other five quotes, which speak of an exercise or of number
 * one on the plan.
 */
const move: Twin = [
  'Begin met bewegen. Je hoeft nog niet met de hele training bezig te zijn.',
  'Start moving. You do not need to think about the whole session yet.',
];

export const quotes = (kind: 'strength' | 'sport'): readonly Quote[] =>
  kind === 'strength'
    ? strength
    : strength.map(({ lines, copy }, index) => ({
        lines: lines.map((line) => inMinutes[line[0]] ?? line),
        copy: index === FOR_ANY_SPORT ? copy : move,
      }));

export const afterLighter: readonly Twin[] = [
  ['Slim trainen is ook sterk trainen.', 'Training smart is training strong.'],
  ['Jouw tempo. Jouw vooruitgang.', 'Your pace. Your progress.'],
  ['Vandaag telt ook.', 'Today counts too.'],
];
export const afterStandard: readonly Twin[] = [
  ['Je eerste stap is al gezet.', 'You have already taken the first step.'],
  ['Niet perfect. Wel begonnen.', 'You do not need perfect. You just need a start.'],
  ['Een goede training begint hier.', 'A good session starts here.'],
  ['Maak er jouw training van.', 'Make this session your own.'],
];

/**
 * Lives in memory only, so a reload of the page forgets what was drawn.
 */
const last = new Map<string, number>();

/** One of so many by chance, and never the one that this person saw last. */
export function pickOther(kind: string, count: number): number {
  // With the account in the key, people who share a browser do not affect each other's draw.
  const key = `${accountId()} ${kind}`;
  const before = last.get(key);
  const free = before === undefined ? count : count - 1;
  // Draws from one number fewer and skips the previous one. With a count of 4 and 1 seen last, the
  // draw gives 0, 1 or 2, which becomes 0, 2 or 3, each equally likely.
  const drawn = Math.floor(Math.random() * free);
  const picked = before !== undefined && drawn >= before ? drawn + 1 : drawn;
  last.set(key, picked);
  return picked;
}
