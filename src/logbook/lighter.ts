import type { Logbook } from './types';

/**
 * Takes away what finished workouts were prepared with: nobody looks at it any more, and it is a third of
 * them. Every version of the application reads them without it.
 */
export function lighten(next: Logbook): void {
  next.sessions = next.sessions.map((session) =>
    session.sets.some(({ hint, carry }) => hint || carry)
      ? { ...session, sets: session.sets.map(({ carry: _, ...set }) => ({ ...set, hint: '' })) }
      : session,
  );
}
