import type { ExerciseSet, Logbook } from './types';

// Finished workouts still hold what they were prepared with. It is a third of them, and nobody looks at it
// any more; every version of the application reads them without it.

const isPrepared = ({ hint, carry }: ExerciseSet): boolean => hint !== '' || carry !== undefined;

export const canLighten = ({ sessions }: Logbook): boolean =>
  sessions.some(({ sets }) => sets.some(isPrepared));

/** A change for a logbook that has no other room left: others stay as they are. */
export function lighten(next: Logbook): void {
  next.sessions = next.sessions.map((session) =>
    session.sets.some(isPrepared)
      ? { ...session, sets: session.sets.map(({ carry: _, ...set }) => ({ ...set, hint: '' })) }
      : session,
  );
}
