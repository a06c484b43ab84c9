/*
 * Picks benchmark exercises for legs, chest and back, either one per group without asking or a
 * ranked list to choose from. Both ways start from the same ordered list of ids per group, which
 * gets extra ids in front for someone who trains on machines in a gym. The automatic choice takes
 * the first usable id of that list, while the ranking uses the position in it as one of several
 * criteria.
 */
import { compoundFamilies, type Exercise, PelaLibrary } from '../exercises';
import { experienceLevels, type Intake } from '../plan/coach-core/types';
import {
  autoMode,
  type BenchmarkGroup,
  groupOf,
  groups,
  STANDARD,
  type StrengthAnchor,
} from './anchors';
import type { PlanRules } from './pin';

type Trainee = Pick<Intake, 'trainingPlace' | 'gymStyle' | 'experience'>;

/** The benchmarks to choose by themselves, preferred first: heavy before light. */
const preferred: Readonly<Record<BenchmarkGroup, readonly string[]>> = {
  legs: ['thighs_05', 'thighs_02', 'thighs_01', 'thighs_03', 'thighs_09'],
  chest: ['chest_02', 'chest_01', 'chest_11', 'chest_12', 'chest_14', 'chest_13'],
  back: [
    ...['back_12', 'back_01', 'back_09', 'back_10', 'back_22', 'back_21'],
    ...['back_17', 'back_19', 'back_23', 'back_24', 'back_25'],
  ],
};
/** These go first for someone who trains on machines only. */
const onMachines: Readonly<Record<BenchmarkGroup, readonly string[]>> = {
  legs: [],
  chest: ['chest_24'],
  back: ['back_01', 'back_04', 'back_06'],
};
/**
 * Left out for beginners in the automatic choice only; recommend does not look at this list.
 */
const pullUps: readonly string[] = ['back_17', 'back_18', 'back_19', 'back_20'];

const usesMachines = ({ trainingPlace, gymStyle }: Trainee): boolean =>
  trainingPlace === 'gym' && gymStyle === 'machines';

/**
 * An id may occur twice, as back_01 does on machines. Both find and indexOf stop at the first, so
 * it counts as place 0 there and its later place has no effect.
 */
const chain = (intake: Trainee, group: BenchmarkGroup): readonly string[] =>
  usesMachines(intake) ? [...onMachines[group], ...preferred[group]] : preferred[group];

/** A benchmark for legs, chest and back; nothing when one of them has to be chosen by hand. */
export function autoAnchors(
  intake: Intake,
  rules: Pick<PlanRules, 'availability'>,
  fits: (exercise: Exercise) => boolean = (exercise) => rules.availability(exercise, intake).ok,
): StrengthAnchor[] | undefined {
  const usable = (id: string): boolean => {
    const exercise = PelaLibrary.byId.get(id);
    if (!exercise || (intake.experience === 'beginner' && pullUps.includes(id))) return false;
    return fits(exercise);
  };
  // A group without a usable id adds nothing, so the list comes out shorter than groups; the check
  // below relies on that.
  const ids = groups.flatMap((group) => chain(intake, group).find(usable) ?? []);
  // All three or nothing: a partial set of anchors is never returned.
  if (ids.length < groups.length) return undefined;
  return ids.map((id) => ({ id, variant: STANDARD, mode: autoMode(id) }));
}

export const compound = ({ family }: Exercise): boolean => compoundFamilies.has(family);

/** The candidates that make the best benchmarks for a person, best first. */
export function recommend(
  candidates: readonly (Exercise | undefined)[],
  intake: Trainee,
  group: BenchmarkGroup,
  count = 5,
): Exercise[] {
  const own = experienceLevels[intake.experience];
  const places = chain(intake, group);
  // Lower is better, and an earlier number outweighs all later ones. With an own level of 2,
  // levels 1 and 3 are both one step away, but 3 goes after 1 because being above the own level is
  // compared first. The 99 puts unlisted exercises behind listed ones, whose place is 14 at most.
  const rank = (one: Exercise): number[] => [
    usesMachines(intake) && one.apparatus === 'free' ? 1 : 0,
    one.level > own ? 1 : 0,
    Math.abs(one.level - own),
    compound(one) ? 0 : 1,
    places.includes(one.id) ? places.indexOf(one.id) + 1 : 99,
    one.equipment.length,
  ];
  return candidates
    .filter((one): one is Exercise => !!one && !one.timed && groupOf(one.id) === group)
    .map((exercise) => ({ exercise, rank: rank(exercise) }))
    .sort((a, b) => {
      // The first place where the ranks differ decides; -1 means they are equal, and then the id
      // settles it, so the order does not depend on that of the candidates.
      const differing = a.rank.findIndex((value, index) => value !== b.rank[index]);
      if (differing >= 0) return a.rank[differing]! - b.rank[differing]!;
      return a.exercise.id < b.exercise.id ? -1 : 1;
    })
    .slice(0, Math.max(0, count))
    .map(({ exercise }) => exercise);
}
