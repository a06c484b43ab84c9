import { TavoMetrics } from '../../../cloud/telemetry/metrics';
import { byDate, type DayString, day } from '../../../ground/days';
import { forgetAnswers } from '../../../life/changes-core';
import { TrainingCore } from '../../../logbook';
import type { Logbook, Milestone, TrainingOnboarding } from '../../../logbook/types';
import { app } from '../../../modules/app';
import { TavoModules } from '../../../modules/registry';
import { followProfile } from '../../../nutrition/energy/follow';
import { TavoStrengthIndex } from '../../strength-index';
import { withAutomatic } from '../../strength-index/automatic';
import { TavoTrainingWeek } from '../../week/week-core';
import { type Coaching, PelaCoachCore } from '../coach-core';
import { settleMilestones } from '../milestone-editor';

/** The weekly moments of the agenda follow the new week; their times stay. */
function moveAgenda(next: Logbook, { intake, plans }: Coaching): void {
  const { weekPreferences } = intake;
  if (!next.agenda || !weekPreferences) return;
  if (weekPreferences.mode === 'flexible') {
    next.agenda.slots = [];
    return;
  }
  const days = new Map(
    TavoTrainingWeek.suggest(intake, plans).sessions.map(({ id, weekday }) => [id, weekday]),
  );
  next.agenda.slots = next.agenda.slots.flatMap((slot) => {
    const weekday = days.get(slot.task);
    if (weekday === null) return [];
    return [weekday === undefined ? slot : { ...slot, weekday }];
  });
}

/** What was planned for the past stays; the rest of the route is the one that was talked about. */
function newRoute(
  before: readonly Milestone[],
  { intake }: Coaching,
  { routeRows }: TrainingOnboarding,
  today: DayString,
): Milestone[] {
  const { targetDate, targetWeight } = intake;
  const ahead = settleMilestones(routeRows ?? []);
  const end = targetDate && targetWeight ? [{ date: targetDate, kg: targetWeight }] : [];
  const past = before.filter(({ date }) => date <= today);
  return TrainingCore.validateMilestones([...past, ...ahead, ...end]).sort(byDate);
}

/** What only a finished conversation changes. */
function finishTalk(next: Logbook, talk: TrainingOnboarding): void {
  const coaching = next.coaching!;
  if (next.onboarding) {
    delete next.onboarding.training;
    if (!next.onboarding.nutrition) delete next.onboarding;
    // The plan knows all of it now: what was told last counts.
    forgetAnswers(next, ['age', 'medical', 'pregnant', 'breastfeeding']);
  }
  if (next.healthProfile) next.healthProfile = { ...next.healthProfile, trainingReview: false };
  const { goal } = coaching.intake;
  if (talk.routeEdited && (goal === 'loss' || goal === 'muscle'))
    next.profile.milestones = newRoute(next.profile.milestones, coaching, talk, day());
}

/**
 * The one way a new plan record comes into the logbook. With the conversation that it was made in,
 * the draft of that goes and what it asked beside the plan is kept.
 */
export function saveCoaching(record: Coaching, talk?: TrainingOnboarding): boolean {
  if (!TavoModules.active('training')) return false;
  let chosen = false;
  const saved = app.commit(
    (next) => {
      const previous = { ...next };
      const coaching = { ...next.coaching, ...structuredClone(record) };
      next.coaching = coaching;
      if (talk) finishTalk(next, talk);
      const period = TavoStrengthIndex.current(next);
      if (period) {
        coaching.intake.strengthBenchmarks = structuredClone(period.anchors);
        TavoStrengthIndex.pinPlans(coaching, PelaCoachCore);
      } else if (talk) {
        const started = withAutomatic(next);
        if (started) Object.assign(next, started);
        chosen = started !== undefined;
      }
      const { weekPreferences } = next.coaching.intake;
      if (weekPreferences?.mode === 'flexible') weekPreferences.fixed = [];
      moveAgenda(next, record);
      if (talk) followProfile(next, previous, true);
    },
    // It may tell of a complaint or a pregnancy.
    { always: talk !== undefined },
  );
  if (saved && chosen) TavoMetrics.track('benchmarks_set', { auto: true });
  return saved;
}
