import { PelaLibrary } from '../exercises';
import { TavoInjuryCore } from '../safety/injury-core';
import { type FixedExercise, fixedExercises } from './fixed-exercises';

/** What plans, drafts and the workout read of an exercise, from the fixed plan or the library. */
export interface ExerciseDefinition {
  readonly id: string;
  readonly name: string;
  readonly area: string;
  readonly kind: FixedExercise['kind'];
  readonly min: number;
  readonly max: number;
  readonly perSide?: boolean;
  /** Repetitions are seconds. */
  readonly timed?: boolean;
  /** Id of an easier alternative. */
  readonly fallback?: string;
  readonly equipment?: readonly string[];
  readonly tip: string;
  readonly easy?: string;
  readonly load: string;
  readonly focusCue: string;
  readonly steps?: readonly string[];
}

/** The fixed exercises that take over the library's written steps. */
const withSteps = new Set(['lowrow', 'lowrow_single', 'lowrow_pause']);

/** The library's texts arrive later, so they are looked up when they are read. */
function define(id: string, fixed: FixedExercise): ExerciseDefinition {
  const shown = () => PelaLibrary.byId.get(TavoInjuryCore.aliases[id] ?? '');
  const definition = {
    id,
    ...fixed,
    get focusCue() {
      return shown()?.focusCue ?? '';
    },
  };
  if (!withSteps.has(id)) return definition;
  return Object.defineProperties(definition, {
    tip: { enumerable: true, get: () => shown()?.tip || fixed.tip },
    steps: { enumerable: true, get: () => shown()?.steps },
  });
}

const ofFixedPlan: ReadonlyMap<string, ExerciseDefinition> = new Map(
  Object.entries(fixedExercises).map(([id, fixed]) => [id, define(id, fixed)]),
);

/** Every exercise by id: those of the fixed plan and those of the library. */
export const exercises: Pick<ReadonlyMap<string, ExerciseDefinition>, 'get' | 'has'> = {
  get: (id) => ofFixedPlan.get(id) ?? PelaLibrary.byId.get(id),
  has: (id) => ofFixedPlan.has(id) || PelaLibrary.byId.has(id),
};
