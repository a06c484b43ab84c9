import { say } from '../../../language';
import type { Proposal } from '../coach-core';

/** Why the week differs from what was asked for. */
export function remedies({ remedy, record }: Partial<Proposal>, pain: boolean): string {
  const count = Object.keys(record?.plans ?? {}).length;
  // In a split of somebody's own only the empty workouts were changed.
  if (remedy === 'whole-body' && record?.intake.strengthLayout?.mode === 'custom')
    return pain
      ? say(
          'Waar je klachten niets van een training overlieten, staat nu wat wel kan.',
          'Where your symptoms left nothing of a workout, it now holds what you can do.',
        )
      : say(
          'In trainingen waar geen oefening paste, train je nu je hele lichaam.',
          'In workouts where no exercise fitted, you now train your whole body.',
        );
  if (remedy === 'whole-body')
    return pain
      ? say(
          'Je klachten lieten van sommige trainingen weinig over. Daarom zit nu in elke training wat wel kan.',
          'Your symptoms left little of some workouts. So every workout now holds what you can do.',
        )
      : say(
          'In sommige trainingen paste geen oefening. Daarom train je nu elke keer je hele lichaam.',
          'No exercise fitted in some workouts. So each workout now covers your whole body.',
        );
  if (remedy !== 'fewer') return '';
  if (pain)
    return say(
      `Je klachten lieten van sommige krachttrainingen te weinig over. Daarom ${count === 1 ? 'staat er nu één' : `staan er nu ${count}`} in je week, met wat wel kan.`,
      `Your symptoms left too little of some workouts. So your week now has ${count === 1 ? 'one strength workout' : `${count} strength workouts`}, with what you can do.`,
    );
  return count === 1
    ? say(
        'Er past één krachttraining bij je antwoorden; in de andere bleef geen oefening over.',
        'One strength workout fits your answers; no exercise was left for the others.',
      )
    : say(
        `Er passen ${count} krachttrainingen bij je antwoorden; in de andere bleef geen oefening over.`,
        `${count} strength workouts fit your answers; no exercise was left for the others.`,
      );
}
