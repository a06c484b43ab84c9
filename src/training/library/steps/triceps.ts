import type { ExerciseSteps } from './types';

export const triceps: ExerciseSteps = {};
