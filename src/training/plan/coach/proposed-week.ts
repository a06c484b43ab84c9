import { TavoTrainingWeekUI } from '../../week/week-view';
import { type Intake, PelaCoachCore, type Proposal } from '../coach-core';

/**
 * Shows the week that is proposed, to change its days. What is chosen there comes into the answers, which
 * may hold more sessions than are in that week.
 */
export function mountWeek(
  host: Element | null,
  answers: Intake,
  { record, asked }: Partial<Proposal>,
  changed: () => void,
  brief = false,
): void {
  const plans = record?.plans ?? {};
  const week = asked && record ? structuredClone(record.intake) : answers;
  const takeOver = () => {
    const { weekPreferences } = PelaCoachCore.asAsked({ intake: week, plans }, asked);
    if (weekPreferences) answers.weekPreferences = weekPreferences;
    changed();
  };
  TavoTrainingWeekUI.mount(host, week, plans, takeOver, brief);
}
