import { type DayString, day } from '../../ground/days';
import type { Logbook, PlanLetter } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import type { PlanItem, PlanOnDay } from '../plan/coach-core/types';
import { type InjuryAdaptation, TavoInjuryCore } from '../safety/injury-core';
import { week } from './calendar';
import { type ExerciseDefinition, exercises } from './exercises';
import { planForWeek, type Weeks } from './fixed-plan';

export interface PlannedExercise extends ExerciseDefinition {
  readonly sets?: number;
  /** The plan's repetitions, used while there is no history. */
  readonly initialReps?: number;
  /** The exercise for which this one stands in because of an injury. */
  readonly injuryReplacement?: string;
}

/** What is trained on one day; a personal plan also carries the fields of the plan builder. */
export interface DayPlan extends Partial<Omit<PlanOnDay, 'title' | 'rotation'>>, InjuryAdaptation {
  title: string;
  subtitle: string;
  rotation: Weeks;
  exercises: readonly PlannedExercise[];
}

/** The plan letters in use, in the order of the sessions. */
export function sessionKeys({ coaching }: Pick<Logbook, 'coaching'>): PlanLetter[] {
  return coaching?.complete ? (Object.keys(coaching.plans) as PlanLetter[]) : ['A', 'B'];
}

function planned({ id, sets, reps }: PlanItem): PlannedExercise {
  const definition = exercises.get(id)!;
  return {
    ...definition,
    sets,
    initialReps: reps,
    min: Math.min(definition.min, reps),
    max: Math.max(definition.max, reps),
  };
}

function basePlanFor(state: Logbook, letter: PlanLetter, on: DayString): DayPlan {
  const { coaching } = state;
  const isFixed = !coaching?.complete;
  if (isFixed && (letter === 'A' || letter === 'B')) return planForWeek(letter, week(state, on));
  const personal = isFixed ? null : PelaCoachCore.plan(coaching, letter, on);
  if (personal) {
    return {
      ...personal,
      subtitle: `${personal.items.length} oefeningen · 60 seconden rust`,
      exercises: personal.items.map(planned),
    };
  }
  return {
    title: 'Geen training',
    subtitle: 'Pas je schema aan',
    rotation: { start: 1, end: 8, title: '' },
    exercises: [],
  };
}

/** The plan of that letter on that day, adapted to active injuries. */
export function planFor(state: Logbook, letter: PlanLetter, on: DayString = day()): DayPlan {
  const plan = basePlanFor(state, letter, on);
  if (TavoInjuryCore.active(state).length === 0) return plan;
  const intake = state.coaching?.intake ?? PelaCoachCore.defaults();
  const fitting = new Set(PelaCoachCore.candidates(intake));
  const adapted = TavoInjuryCore.adapt(state, plan, (exercise) => fitting.has(exercise));
  if (!plan.items) return adapted;
  const locked = new Set(plan.items.filter((item) => item.locked).map((item) => item.id));
  const items = adapted.exercises.map(
    ({ id, sets = 3, initialReps, min }): PlanItem => ({
      id,
      sets,
      reps: initialReps ?? min,
      locked: locked.has(id),
    }),
  );
  return { ...adapted, items, estimated: items.length ? PelaCoachCore.duration(items) : 0 };
}
