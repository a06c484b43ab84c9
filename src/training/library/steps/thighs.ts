import type { ExerciseSteps } from './types';

export const thighs: ExerciseSteps = {};
