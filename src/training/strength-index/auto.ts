import type { Logbook } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import { TavoInjuryCore } from '../safety/injury-core';
import { TavoStrengthIndex } from '.';

/** The logbook with benchmarks that were chosen by themselves; nothing when none can be, or are. */
export function withBenchmarks(logbook: Logbook): Logbook | undefined {
  const { coaching } = logbook;
  if (!coaching || TavoStrengthIndex.current(logbook)) return undefined;
  if (Object.keys(coaching.plans).length === 0) return undefined;
  const anchors = TavoStrengthIndex.autoAnchors(
    coaching.intake,
    PelaCoachCore,
    (exercise) =>
      PelaCoachCore.availability(exercise, coaching.intake).ok &&
      TavoInjuryCore.conflicts(logbook, exercise.id).length === 0,
  );
  if (!anchors) return undefined;
  try {
    const next = TavoStrengthIndex.start(logbook, anchors);
    TavoStrengthIndex.pinPlans(next.coaching!, PelaCoachCore);
    return next;
  } catch {
    // Too little time for all three, for one: then the person chooses later.
    return undefined;
  }
}
