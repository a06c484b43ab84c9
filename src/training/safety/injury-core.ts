import { hasKey } from '../../ground/checks';
import type { ExerciseSet, Logbook } from '../../logbook/types';
import { type Exercise, PelaLibrary } from '../exercises';
import { starterExercises } from '../exercises/starters';
import type { PlannedExercise } from '../preparation-core/plan';
import { type Joint, type JointLoad, jointLoads } from './exercise-joints';
import {
  type ActiveInjury,
  active,
  agree,
  end,
  type Injury,
  type InjuryRegion,
  type InjuryState,
  mergeInput,
  regions,
  sides,
  told,
  upsert,
  validate,
} from './injury-record';

export type {
  ActiveInjury,
  Injuries,
  Injury,
  InjuryInput,
  InjuryRegion,
} from './injury-record';

/** What was changed in a plan; `to` is null for an exercise that was left out. */
export interface InjuryChange {
  from: string;
  to: string | null;
  regions: InjuryRegion[];
}

export interface InjuryAdaptation {
  injuryChanges?: InjuryChange[];
  injuryPaused?: boolean;
}

const libraryId = (id: string): string =>
  hasKey(starterExercises, id) ? starterExercises[id]! : id;

/** The joints of an exercise; null for one that isn't known. */
const load = (id: string): JointLoad | null => jointLoads().get(libraryId(id)) ?? null;

/** An exercise without a known load counts as affected by every injury. */
function affects({ region }: Pick<Injury, 'region'>, of: JointLoad | null): boolean {
  if (!of) return true;
  const joints: readonly Joint[] = region === 'leg' ? ['hip', 'knee', 'ankle'] : [region];
  return joints.some((joint) => of.direct.includes(joint) || of.support.includes(joint));
}

/** Whoever has not discussed training with a professional, or needs care, doesn't train. */
const stopsTraining = ({ cleared, needsCare }: ActiveInjury): boolean => !cleared || needsCare;

const paused = (state: InjuryState): boolean => active(state).some(stopsTraining);

const blocking = (injuries: readonly ActiveInjury[], id: string): ActiveInjury[] =>
  injuries.filter((injury) => stopsTraining(injury) || affects(injury, load(id)));

/** The active injuries that rule an exercise out. */
const conflicts = (state: InjuryState, id: string): ActiveInjury[] => blocking(active(state), id);

/** Another text whenever the active injuries change. */
const signature = (state: InjuryState): string =>
  active(state)
    .map(({ id, region, cleared, needsCare }) => [id, region, cleared, needsCare].join(':'))
    .sort()
    .join('|');

const allDone = (set: ExerciseSet): boolean =>
  set.rows.every(
    ({ done, kg, reps }) =>
      done && typeof kg === 'number' && Number.isInteger(reps) && Number(reps) > 0,
  );

/** Whether the exercise was done without trouble since the injury ended. */
const cleanReturn = ({ sessions }: Pick<Logbook, 'sessions'>, id: string, injury: Injury) =>
  sessions.some(
    (session) =>
      !session.devSample &&
      !session.symptoms &&
      session.effort !== 'zwaar' &&
      (session.injuryPreparedAt ?? 0) > injury.updatedAt &&
      injury.ended !== null &&
      session.date >= injury.ended &&
      session.sets.some((set) => set.exercise === id && allDone(set)),
  );

/** Whether the exercise must start again without the weights of before. */
function cautious(state: InjuryState & Pick<Logbook, 'sessions'>, id: string): boolean {
  if (active(state).length > 0) return true;
  const ended = state.injuries?.entries ?? [];
  return ended.some((injury) => affects(injury, load(id)) && !cleanReturn(state, id, injury));
}

/** The exercise closest to the planned one that the injuries and the person allow. */
function replacement(id: string, allows: (exercise: Exercise) => boolean): Exercise | undefined {
  const planned = PelaLibrary.byId.get(libraryId(id));
  if (!planned) return undefined;
  const rank = (one: Exercise): number =>
    (one.pattern === planned.pattern ? 0 : 1000) + one.level * 100 + one.equipment.length;
  return PelaLibrary.all
    .filter((one) => one.group === planned.group && one.level <= planned.level && allows(one))
    .sort((a, b) => rank(a) - rank(b) || (a.id < b.id ? -1 : 1))[0];
}

/** The plan without what the active injuries rule out, replaced where something similar fits. */
function adapt<Plan extends { exercises: readonly PlannedExercise[] }>(
  state: InjuryState,
  plan: Plan,
  available: (exercise: Exercise) => boolean,
): Plan & InjuryAdaptation {
  const injuries = active(state);
  if (injuries.length === 0) return plan;
  const injuryPaused = injuries.some(stopsTraining);
  const isFree = (id: string): boolean => blocking(injuries, id).length === 0;
  const used = new Set(
    plan.exercises
      .map(({ id }) => id)
      .filter(isFree)
      .map(libraryId),
  );
  const allows = (one: Exercise) => !used.has(one.id) && isFree(one.id) && available(one);
  const exercises: PlannedExercise[] = [];
  const injuryChanges: InjuryChange[] = [];
  for (const exercise of plan.exercises) {
    const { id, sets = 3 } = exercise;
    const found = blocking(injuries, id);
    if (found.length === 0) {
      exercises.push(exercise);
      continue;
    }
    const other = injuryPaused ? undefined : replacement(id, allows);
    if (other) {
      used.add(other.id);
      const changed = { sets: Math.min(sets, 2), initialReps: other.min, injuryReplacement: id };
      exercises.push({ ...other, ...changed });
    }
    const regions = [...new Set(found.map((injury) => injury.region))];
    injuryChanges.push({ from: id, to: other?.id ?? null, regions });
  }
  return { ...plan, exercises, injuryChanges, injuryPaused };
}

export const TavoInjuryCore = {
  regions,
  sides,
  aliases: starterExercises,
  validate,
  upsert,
  agree,
  mergeInput,
  end,
  told,
  load,
  affects,
  active,
  paused,
  conflicts,
  signature,
  cautious,
  adapt,
};
