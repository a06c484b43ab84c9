/** The same instruction in Dutch and in English. */
export type StepPair = readonly [dutch: string, english: string];

/**
 * Per exercise id five steps, in the order in which they are shown: starting position, first
 * phase, way back, mistake to watch for, load or progression. `scripts/checks/steps.ts` knows the
 * form and the exceptions.
 */
export type ExerciseSteps = Readonly<
  Record<string, readonly [StepPair, StepPair, StepPair, StepPair, StepPair]>
>;
