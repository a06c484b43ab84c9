import { byDate } from '../../ground/days';
import type { Logbook, Milestone } from '../../logbook/types';

/** The plan's target is where the milestones lead: the lowest weight, or the highest to gain. */
export function followMilestones({ coaching }: Logbook, milestones: readonly Milestone[]): void {
  const intake = coaching?.intake;
  if (!intake || (intake.goal !== 'loss' && intake.goal !== 'muscle')) return;
  const direction = intake.goal === 'loss' ? 1 : -1;
  const [end] = [...milestones].sort(
    (one, other) => direction * (one.kg - other.kg) || byDate(one, other),
  );
  if (end) {
    intake.targetWeight = end.kg;
    intake.targetDate = end.date;
  } else if (intake.targetDate) intake.targetDate = null;
}
