/** The plan builder gives an exercise no more sets than this. */
export const MOST_GENERATED_SETS = 3;

const isSmall = (exercise: unknown): boolean =>
  typeof exercise === 'string' && /^(biceps|triceps|shoulders|calves|abs)_/.test(exercise);

/**
 * Whether a session has the set counts of an earlier plan builder, which gave every big exercise of
 * a long session the same four or five. Those go back to three.
 */
export function hasOldSetCounts(sets: readonly (readonly [exercise: unknown, count: number])[]) {
  const counts = sets.filter(([exercise]) => !isSmall(exercise)).map(([, count]) => count);
  const [first = 0] = counts;
  return (
    counts.length > 1 && first > MOST_GENERATED_SETS && counts.every((count) => count === first)
  );
}
