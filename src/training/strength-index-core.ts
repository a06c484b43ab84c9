/** A benchmark exercise with the one way of doing it that is compared. */
export interface StrengthAnchor {
  /** Exercise id of the library. */
  id: string;
  variant: string;
  /** "body" compares repetitions, "load" weight times repetitions. */
  mode: 'body' | 'load';
}
