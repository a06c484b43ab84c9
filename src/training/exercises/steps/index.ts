import { abs } from './abs';
import { back } from './back';
import { biceps } from './biceps';
import { calves } from './calves';
import { chest } from './chest';
import { glutes } from './glutes';
import { shoulders } from './shoulders';
import { thighs } from './thighs';
import { triceps } from './triceps';
import type { ExerciseSteps } from './types';

export type { ExerciseSteps, StepPair } from './types';

/** The written instructions of every exercise. Large: only `PelaLibrary.texts` loads it. */
export const TavoExerciseSteps: ExerciseSteps = {
  ...chest,
  ...back,
  ...shoulders,
  ...thighs,
  ...glutes,
  ...calves,
  ...biceps,
  ...triceps,
  ...abs,
};
