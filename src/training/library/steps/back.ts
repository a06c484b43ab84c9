import type { ExerciseSteps } from './types';

export const back: ExerciseSteps = {};
