import { TavoI18n } from '../../language';
import type { Exercise } from '.';
import { cuePairs, exerciseCues, familyCues } from './cues';
import { type ExerciseSteps, TavoExerciseSteps } from './steps';

/** Gives every exercise its instructions; one without them is named in the error. */
export function addTexts(
  exercises: readonly Exercise[],
  written: ExerciseSteps = TavoExerciseSteps,
): void {
  let fault: string | undefined;
  for (const [dutch, english] of cuePairs) TavoI18n.add(dutch, english);
  for (const exercise of exercises) {
    const cue = exerciseCues[exercise.id] ?? familyCues[exercise.family];
    const pairs = written[exercise.id];
    if (!cue) fault ??= `Uitvoeringsaanwijzing ontbreekt: ${exercise.id}`;
    if (!pairs || pairs.length < 5) fault ??= `Uitgeschreven stappen ontbreken: ${exercise.id}`;
    if (!cue || !pairs || pairs.length < 5) continue;
    for (const [dutch, english] of pairs) TavoI18n.add(dutch, english);
    const steps = pairs.map(([dutch]) => dutch);
    Object.assign(exercise, { focusCue: cue[0], steps, tip: steps.slice(0, 3).join(' ') });
  }
  // Last, so that one gap does not take the other instructions away.
  if (fault) throw new Error(fault);
}
