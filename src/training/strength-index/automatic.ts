import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { say, TavoI18n } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { type Exercise, PelaLibrary } from '../exercises';
import { PelaCoachCore } from '../plan/coach-core';
import { TavoInjuryCore } from '../safety/injury-core';
import type { StrengthAnchor } from './anchors';
import { TavoStrengthIndex } from './index';

export const benchmarkName = (id: string): string =>
  TavoI18n.t(PelaLibrary.byId.get(id)?.name ?? id);

/** Whether somebody can do an exercise now, with their equipment, profile and injuries. */
export const isUsable = (logbook: Logbook, exercise: Exercise): boolean =>
  !!logbook.coaching &&
  PelaCoachCore.availability(exercise, logbook.coaching.intake).ok &&
  TavoInjuryCore.conflicts(logbook, exercise.id).length === 0;

/** The logbook with a measuring period for these benchmarks, which the plans make room for. */
export function withBenchmarks(logbook: Logbook, anchors: readonly StrengthAnchor[]): Logbook {
  const next = TavoStrengthIndex.start(logbook, anchors);
  TavoStrengthIndex.pinPlans(next.coaching!, PelaCoachCore);
  return next;
}

/** The logbook with benchmarks chosen for the person; nothing when they have some or none fit. */
export function withAutomatic(logbook: Logbook): Logbook | undefined {
  const { coaching } = logbook;
  if (!coaching?.complete || Object.keys(coaching.plans).length === 0) return undefined;
  if (TavoStrengthIndex.current(logbook)) return undefined;
  const anchors = TavoStrengthIndex.autoAnchors(coaching.intake, PelaCoachCore, (exercise) =>
    isUsable(logbook, exercise),
  );
  try {
    return anchors && withBenchmarks(logbook, anchors);
  } catch {
    // There is no time for them in the plans; the person may choose others.
    return undefined;
  }
}

/** Chooses the benchmarks for somebody who has a plan and none yet; answers whether it did. */
export function chooseBenchmarks(): boolean {
  const logbook = app.logbook();
  if (app.locked() || app.syncing() || !TavoModules.enabled(logbook, 'training')) return false;
  if (!withAutomatic(logbook)) return false;
  try {
    app.commit((next) => void Object.assign(next, withAutomatic(next)));
  } catch {
    return false;
  }
  const chosen = TavoStrengthIndex.current(app.logbook());
  if (!chosen) return false;
  TavoMetrics.track('benchmarks_set', { auto: true });
  const names = chosen.anchors.map(({ id }) => benchmarkName(id));
  app.notify(
    say(
      `Tavomi koos drie meetoefeningen voor je: ${names.join(', ')}. Aanpassen kan bij ‘Je schema’.`,
      `Tavomi chose three benchmark exercises for you: ${names.join(', ')}. You can change them under ‘Your plan’.`,
    ),
    9000,
  );
  return true;
}
