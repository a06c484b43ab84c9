import type { ExerciseSteps } from './types';

export const calves: ExerciseSteps = {};
