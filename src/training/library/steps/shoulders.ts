import type { ExerciseSteps } from './types';

export const shoulders: ExerciseSteps = {};
