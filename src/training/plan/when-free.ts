import { day } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { type Coaching, type Intake, PelaCoachCore } from './coach-core';

/** A first plan does without benchmark exercises where it has no time for them, and so does this one. */
function planFor(intake: Intake): Coaching {
  const made = (answers: Intake) => PelaCoachCore.propose(answers, day()).record;
  try {
    return made(intake);
  } catch {
    const { strengthBenchmarks, ...others } = intake;
    // Whatever else is wrong fails again.
    const record = made(others);
    return { ...record, intake: { ...record.intake, strengthBenchmarks } };
  }
}

/**
 * Whoever could have no plan, for their health or their age, gets one once nothing speaks against it. What
 * isn't known any more does: it may be a pregnancy. A pause is no time for a new plan either.
 */
export function planWhenFree(next: Logbook): void {
  const { coaching } = next;
  if (!coaching?.intake.minutes.length || Object.keys(coaching.plans).length > 0) return;
  const { intake } = coaching;
  if (intake.medicalAssumed || TavoLifeCore.paused(next) || PelaCoachCore.blocked(intake)) return;
  next.coaching = { ...coaching, ...planFor(intake) };
}
