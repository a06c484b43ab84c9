export type MuscleGroup =
  'chest' | 'back' | 'shoulders' | 'thighs' | 'glutes' | 'calves' | 'biceps' | 'triceps' | 'abs';

/** Which muscle groups each strength session trains, in order of priority. */
export interface StrengthLayout {
  version: 1;
  /** "auto" follows the recommended template; "custom" is the person's own choice. */
  mode: 'auto' | 'custom';
  sessions: { groups: MuscleGroup[] }[];
}
