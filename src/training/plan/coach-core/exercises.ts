import { type EquipmentKey, type Exercise, type GroupKey, PelaLibrary } from '../../exercises';
import { TavoInjuryCore } from '../../safety/injury-core';
import { regionOf } from '../../safety/injury-record';
import { blocked } from './blocked';
import { gymStyle } from './intake';
import { type Availability, experienceLevels, type Intake, type PlanItem } from './types';

const coreWorkInPregnancy: readonly string[] = ['pallof', 'carry', 'birddog'];
/** Done with the chest and belly on a bench. */
const onTheBelly: readonly string[] = ['back_11', 'shoulders_21', 'biceps_09'];
/**
 * Families that bend the spine, which brittle bones don't bear. Few people know that they have
 * them, so from this age on nobody gets these exercises unasked; they may still choose them.
 */
const spineBends: readonly string[] = ['crunch', 'reversecrunch', 'situp'];
const BRITTLE_FROM = 65;
/** Families that press the abdominal wall outward. */
const coreStrain: readonly string[] = ['situp', 'rollout', 'legraise'];

/** The equipment at hand, with what comes along with it. */
export function equipmentSet(intake: Pick<Intake, 'equipment'>): Set<string> {
  const owned = new Set(intake.equipment);
  if (owned.has('incline') || owned.has('decline')) owned.add('bench');
  if (owned.has('adjustable')) owned.add('low').add('high');
  return owned;
}

export const apparatusOk = (exercise: Exercise, intake: Intake): boolean =>
  gymStyle(intake) !== 'free' || exercise.apparatus === 'free';

/**
 * Push-ups with the belly towards the floor; a wall or a bench does instead. From the second trimester
 * on they are too much for the belly, and a plan from the first weeks is still trained by then.
 */
const overTheFloor = ({ family, equipment }: Exercise): boolean =>
  ['pushup', 'scapula'].includes(family) && !equipment.includes('bench');

export const unsuitableInPregnancy = (exercise: Exercise): boolean => {
  const { id, supine, prone, level, group, family } = exercise;
  return (
    supine ||
    prone ||
    onTheBelly.includes(id) ||
    overTheFloor(exercise) ||
    level > 1 ||
    (group === 'abs' && !coreWorkInPregnancy.includes(family))
  );
};

function painReasons({ id }: Exercise, { pain }: Intake): string[] {
  if (!pain.length) return [];
  const load = TavoInjuryCore.load(id);
  return pain
    .map(regionOf)
    .filter((region) => TavoInjuryCore.affects({ region }, load))
    .map((region) => `${TavoInjuryCore.regions[region][0]} · betrokken belasting of steun`);
}

/** Judges exercises for one intake, doing what only depends on the intake once. */
function judge(intake: Intake): (exercise: Exercise) => Availability {
  const owned = equipmentSet(intake);
  const consultFirst = blocked(intake) !== '';
  const recovering = intake.postpartumMonths !== null && intake.postpartumMonths < 6;
  return (exercise) => {
    const missing: EquipmentKey[] = exercise.equipment.filter((key) => !owned.has(key));
    const reasons: string[] = missing.map((key) => PelaLibrary.equipment[key]);
    if (consultFirst) reasons.push('Eerst persoonlijk overleg');
    if (!apparatusOk(exercise, intake)) reasons.push('Niet in jouw keuze: vrije oefeningen');
    if (intake.pregnant && unsuitableInPregnancy(exercise)) {
      reasons.push('Niet in dit automatische zwangerschapsschema');
    }
    if (recovering && (exercise.level === 3 || coreStrain.includes(exercise.family))) {
      reasons.push('Eerst herstel en rompcontrole opbouwen');
    }
    reasons.push(...painReasons(exercise, intake));
    return { ok: reasons.length === 0, reasons, missing };
  };
}

export const availability = (exercise: Exercise, intake: Intake): Availability =>
  judge(intake)(exercise);

/** The exercises that fit the person, in the order in which they are offered. */
export function candidates(intake: Intake, group?: GroupKey): Exercise[] {
  const fits = judge(intake);
  const level = experienceLevels[intake.experience];
  const apparatusFirst = gymStyle(intake) === 'machines';
  const rank = (exercise: Exercise): number =>
    (apparatusFirst && exercise.apparatus === 'free' ? 100 : 0) +
    10 * exercise.level +
    (exercise.equipment.length ? 0 : 1);
  const bends = ({ family }: Exercise): boolean =>
    intake.age >= BRITTLE_FROM && spineBends.includes(family);
  return PelaLibrary.all
    .filter(
      (exercise) =>
        (!group || exercise.group === group) &&
        exercise.level <= level &&
        !bends(exercise) &&
        fits(exercise).ok,
    )
    .sort((a, b) => rank(a) - rank(b) || (a.id < b.id ? -1 : 1));
}

/** Minutes for one exercise, rest and changing over included. */
export function estimate(
  exercise: Exercise,
  item: Partial<Pick<PlanItem, 'sets' | 'reps'>> = {},
): number {
  const { sets = 3, reps = exercise.min } = item;
  const work = reps * (exercise.timed ? 1 : 3.5) * (exercise.perSide ? 2 : 1);
  return (sets * work + (sets - 1) * 60 + 45) / 60;
}

/** Whole minutes for a session, warming up included. */
export function duration(items: readonly (Pick<PlanItem, 'id'> & Partial<PlanItem>)[]): number {
  let minutes = 0;
  for (const item of items) {
    const exercise = PelaLibrary.byId.get(item.id);
    if (exercise) minutes += estimate(exercise, item);
  }
  return Math.ceil(minutes + 7);
}

/** Repetitions to aim for, or seconds for a timed exercise. */
export function repTarget(exercise: Exercise, intake: Pick<Intake, 'goal' | 'experience'>): number {
  if (exercise.timed || exercise.group === 'abs') return exercise.min;
  if (
    intake.goal === 'strength' &&
    intake.experience !== 'beginner' &&
    exercise.kind === 'compound'
  ) {
    return 6;
  }
  return intake.goal === 'muscle' ? 10 : exercise.min;
}

/** How many repetitions to keep in reserve. */
export function loadAdvice(
  exercise: Exercise | null | undefined,
  intake: Partial<Pick<Intake, 'goal' | 'experience'>> | null | undefined,
): string {
  if (!exercise || exercise.timed || exercise.kind === 'core') return '';
  const beginner = (intake?.experience ?? 'beginner') === 'beginner';
  if (!exercise.equipment.length) {
    return beginner
      ? 'Zonder gewicht: stop de set als je vorm breekt, met nog 1 tot 2 nette herhalingen over.'
      : 'Zonder gewicht: ga door tot je vorm net begint te breken, met 1 herhaling over.';
  }
  if (!beginner && intake?.goal === 'muscle') {
    return exercise.kind === 'isolation'
      ? 'Spiermassa: de laatste 1 tot 2 herhalingen mogen zwaar zijn; bij deze isolatieoefening mag je tot bijna falen gaan.'
      : 'Spiermassa: de laatste 1 tot 2 herhalingen mogen zwaar zijn, maar houd bij deze samengestelde oefening 1 tot 2 herhalingen over; niet tot falen.';
  }
  if (!beginner && intake?.goal === 'strength') {
    return exercise.kind === 'compound'
      ? 'Kracht: zwaar en beheerst met 1 tot 2 herhalingen over; nooit tot falen bij squat, bench press of deadlift.'
      : 'Kracht: ook isolatiewerk met 1 tot 2 herhalingen over; zwaarder hoeft hier niet.';
  }
  return 'Kies een gewicht waarmee je aan het eind van de set nog 2 tot 3 herhalingen overhoudt.';
}
