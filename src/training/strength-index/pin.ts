import { type Exercise, PelaLibrary } from '../exercises';
import type { Availability, Coaching, Intake, Plan, PlanItem } from '../plan/coach-core/types';
import { validateAnchors } from './anchors';

/** What pinning needs of the plan builder. */
export interface PlanRules {
  availability(exercise: Exercise, intake: Intake): Pick<Availability, 'ok'>;
  duration(items: readonly PlanItem[]): number;
  repTarget(exercise: Exercise, intake: Intake): number;
}

const MOST_ITEMS = 18;
const PINNED_SETS = 2;

/** The exercise to drop first: the last free one of the same muscles, else the last free one. */
function dropIndex(items: readonly PlanItem[], group: string): number {
  const alike = items.findLastIndex(
    ({ id, locked }) => !locked && PelaLibrary.byId.get(id)?.group === group,
  );
  return alike >= 0 ? alike : items.findLastIndex(({ locked }) => !locked);
}

/** A plan with a benchmark in it, at the cost of free exercises; nothing when it can't fit. */
function withBenchmark(plan: Plan, item: PlanItem, group: string, rules: PlanRules) {
  const kept = [...plan.items];
  const tooLong = (): boolean => rules.duration([...kept, item]) > plan.minutes;
  while (tooLong()) {
    const index = dropIndex(kept, group);
    if (index < 0) return undefined;
    kept.splice(index, 1);
  }
  if (kept.length >= MOST_ITEMS) return undefined;
  const trained = plan.items.some(({ id }) => PelaLibrary.byId.get(id)?.group === group);
  return { plan, items: [...kept, item], dropped: plan.items.length - kept.length, trained };
}

/**
 * Locks the benchmark exercises of the intake in the plans, and gives each one that no plan holds
 * the place where it costs least. Changes the record it is given.
 */
export function pinPlans(coaching: Coaching, rules: PlanRules): Coaching {
  const { intake } = coaching;
  if (!intake.strengthBenchmarks) return coaching;
  const anchors = validateAnchors(intake.strengthBenchmarks);
  const plans = Object.values(coaching.plans);
  if (!plans.length) return coaching;
  for (const item of plans.flatMap(({ items }) => items)) {
    if (anchors.some(({ id }) => id === item.id)) item.locked = true;
  }
  for (const { id } of anchors) {
    const exercise = PelaLibrary.byId.get(id);
    if (!exercise || !rules.availability(exercise, intake).ok) continue;
    if (plans.some(({ items }) => items.some((item) => item.id === id))) continue;
    const reps = rules.repTarget(exercise, intake);
    const item = { id, sets: PINNED_SETS, reps, locked: true };
    const [best] = plans
      .flatMap((plan) => withBenchmark(plan, item, exercise.group, rules) ?? [])
      .sort(
        (a, b) =>
          Number(b.trained) - Number(a.trained) ||
          a.dropped - b.dropped ||
          a.items.length - b.items.length,
      );
    if (!best) {
      throw new Error(
        'Er is te weinig trainingstijd voor je drie meetoefeningen. Voeg tijd of een krachttraining toe.',
      );
    }
    best.plan.items = best.items;
  }
  return coaching;
}
