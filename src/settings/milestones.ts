import { copy } from '../ground/settled';
import { TrainingCore } from '../logbook';
import type { Logbook, Milestone } from '../logbook/types';
import { notify } from '../shell/dom';
import { features } from '../shell/features';
import { save } from '../shell/logbook';
import { render } from '../shell/render';
import { shell } from '../shell/state';

/** The plan's target is where the milestones lead: the lowest weight, or the highest to gain. */
export function followMilestones({ coaching }: Logbook, milestones: readonly Milestone[]): void {
  const intake = coaching?.intake;
  if (!intake || (intake.goal !== 'loss' && intake.goal !== 'muscle')) return;
  const direction = intake.goal === 'loss' ? 1 : -1;
  const [end] = [...milestones].sort(
    (one, other) => direction * (one.kg - other.kg) || one.date.localeCompare(other.date),
  );
  if (end) {
    intake.targetWeight = end.kg;
    intake.targetDate = end.date;
  } else if (intake.targetDate) intake.targetDate = null;
}

export function saveMilestones(form: HTMLFormElement): void {
  if (!features.milestones) return;
  const fields = new FormData(form);
  const startWeight = String(fields.get('startWeight') ?? '');
  const milestones = features.milestones.read(form);
  const next = copy(shell.state);
  next.profile = {
    ...next.profile,
    startDate: String(fields.get('startDate')),
    startWeight: startWeight === '' ? null : Number(startWeight),
    milestones,
  };
  followMilestones(next, milestones);
  shell.state = TrainingCore.validate(next);
  save();
  render();
  notify('Mijlpalen opgeslagen.');
  features.syncCalorieGoal?.();
}
