import type { ExerciseSteps } from './types';

export const chest: ExerciseSteps = {};
