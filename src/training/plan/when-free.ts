import { day } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { PelaCoachCore } from './coach-core';

/**
 * Whoever could have no plan, for their health or their age, gets one once nothing speaks against it. What
 * isn't known any more does: it may be a pregnancy. A pause is no time for a new plan either.
 */
export function planWhenFree(next: Logbook): void {
  const { coaching } = next;
  if (!coaching?.intake.minutes.length || Object.keys(coaching.plans).length > 0) return;
  const { intake } = coaching;
  if (intake.medicalAssumed || TavoLifeCore.paused(next) || PelaCoachCore.blocked(intake)) return;
  next.coaching = { ...coaching, ...PelaCoachCore.propose(intake, day()).record };
}
