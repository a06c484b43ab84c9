import type { ExerciseSteps } from './types';

export const glutes: ExerciseSteps = {};
