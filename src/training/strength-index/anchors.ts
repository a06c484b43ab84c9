import { isRecord, isText } from '../../ground/checks';
import type { Filled } from '../../logbook/types';
import { PelaLibrary } from '../exercises';

/** A benchmark exercise with the one way of doing it that is compared. */
export interface StrengthAnchor {
  /** Exercise id of the library. */
  id: string;
  variant: string;
  /** "body" compares repetitions, "load" weight times repetitions. */
  mode: 'body' | 'load';
}

export type BenchmarkGroup = 'legs' | 'chest' | 'back';
export const groups: readonly BenchmarkGroup[] = ['legs', 'chest', 'back'];

export const STANDARD = 'standaard';

/** Done with body weight although they need equipment. */
const bodyWeight: ReadonlySet<string> = new Set([
  'back_17',
  'back_18',
  'back_19',
  'back_20',
  'back_21',
  'back_22',
  'chest_14',
  'chest_15',
]);

/** The part of the body for which an exercise can be the benchmark. */
export function groupOf(id: string): BenchmarkGroup | undefined {
  switch (PelaLibrary.byId.get(id)?.group) {
    case 'thighs':
    case 'glutes':
    case 'calves':
      return 'legs';
    case 'chest':
      return 'chest';
    case 'back':
      return 'back';
    default:
      return undefined;
  }
}

export const autoMode = (id: string): StrengthAnchor['mode'] =>
  PelaLibrary.byId.get(id)?.kind === 'body' || bodyWeight.has(id) ? 'body' : 'load';

/** A weight as a benchmark has it: always 0 with body weight, else empty until one is chosen. */
export function weightIn(mode: StrengthAnchor['mode'], kg: Filled): Filled {
  if (mode === 'body') return 0;
  return kg === 0 ? '' : kg;
}

const validAnchor = (value: unknown): boolean =>
  isRecord(value) &&
  isText(value.id, 100) &&
  PelaLibrary.byId.get(value.id)?.timed === false &&
  isText(value.variant, 100) &&
  value.variant.trim() !== '' &&
  (value.mode === 'body' || value.mode === 'load');

export function validateAnchors(anchors: unknown): StrengthAnchor[] {
  const valid =
    Array.isArray(anchors) &&
    anchors.length === 3 &&
    [...anchors].every(validAnchor) &&
    new Set(anchors.map(({ id }) => id)).size === 3;
  if (!valid) throw new Error('Kies drie verschillende meetoefeningen met een vaste uitvoering.');
  const found = new Set(anchors.map(({ id }) => groupOf(id)));
  if (!groups.every((group) => found.has(group))) {
    throw new Error('Kies één meetoefening voor benen, borst en rug.');
  }
  return anchors;
}

/** Equal for the same benchmarks, in whatever order. */
export const signature = (anchors: readonly StrengthAnchor[]): string =>
  JSON.stringify(anchors.map(({ id, variant, mode }) => [id, variant, mode]).sort());
