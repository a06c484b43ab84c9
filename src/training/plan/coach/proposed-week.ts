import { TavoTrainingWeekUI } from '../../week/week-view';
import { type Intake, PelaCoachCore, type Proposal } from '../coach-core';

/**
 * Shows the week that is proposed, to change its days. What is chosen there comes into the answers, which
 * may hold more sessions than were kept.
 */
export function mountWeek(
  host: Element | null,
  answers: Intake,
  { record, kept }: Partial<Proposal>,
  changed: () => void,
  brief = false,
): void {
  const plans = record?.plans ?? {};
  const week = kept && record ? structuredClone(record.intake) : answers;
  const letters: readonly string[] = PelaCoachCore.keys;
  const asked = (task: string) => letters[kept?.[letters.indexOf(task)] ?? -1] ?? task;
  const takeOver = () => {
    const { weekPreferences } = week;
    if (week !== answers && weekPreferences) {
      const fixed = weekPreferences.fixed.map((one) => ({ ...one, task: asked(one.task) }));
      answers.weekPreferences = { ...weekPreferences, fixed };
    }
    changed();
  };
  TavoTrainingWeekUI.mount(host, week, plans, takeOver, brief);
}
