import type { ExerciseSteps } from './types';

export const abs: ExerciseSteps = {};
