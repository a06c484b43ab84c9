import type { ExerciseSteps } from './types';

export const biceps: ExerciseSteps = {};
