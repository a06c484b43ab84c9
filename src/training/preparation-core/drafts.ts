import { type DayString, day, ordinal } from '../../ground/days';
import type {
  ExerciseSet,
  Filled,
  Logbook,
  PlanLetter,
  SetRow,
  StrengthDraft,
  StrengthSession,
} from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import { TavoStartingLoad } from '../plan/starting-load-core';
import { TavoInjuryCore } from '../safety/injury-core';
import { TavoStrengthIndex } from '../strength-index';
import { asPrepared } from '../workout/untouched-rows';
import { stage } from './calendar';
import { type ExerciseDefinition, exercises } from './exercises';
import { isUsable, lastExercise, latest, type Performance } from './history';
import { type PlannedExercise, planFor } from './plan';

interface Recommendation {
  target: number;
  kg: Filled;
  hint: string;
  /** Complaints, a break or a recovery week: the weight doesn't rise, and the hint stays. */
  easy?: boolean;
}

const RESTART_DAYS = 14;
const HEAVIEST = 500;
/** A decimal point left out makes ten times as much; nobody's weight rises so fast. */
const SLIP = 7;
/** Up to here it does rise so fast: the first weight that we propose may be 1 kg for somebody who takes 8. */
const LEAST_SLIP = 20;

/** Equipment whose load can be raised. */
const weights = new Set(['db', 'bar', 'cable', 'machine', 'kb', 'lever']);

const clamp = (value: number, { min, max }: { min: number; max: number }): number =>
  Math.min(Math.max(value, min), max);

const emptyRow = (): SetRow => ({ kg: '', reps: '', done: false });

const wasHard = (session: StrengthSession): boolean =>
  session.symptoms || session.effort === 'zwaar';

/** The weight of every row, when they all have the same. */
function sameWeight({ rows }: ExerciseSet): number | undefined {
  const kg = rows[0]?.kg;
  return typeof kg === 'number' && rows.every((row) => row.kg === kg) ? kg : undefined;
}

/** Every row done at the top of the range, all with one weight. */
const atTheTop = (set: ExerciseSet, max: number): boolean =>
  sameWeight(set) !== undefined &&
  set.rows.every((row) => row.done && typeof row.reps === 'number' && row.reps >= max);

function mayStepUp(last: Performance, previous: Performance | undefined, max: number): boolean {
  return (
    previous !== undefined &&
    !wasHard(previous.session) &&
    atTheTop(last.exercise, max) &&
    atTheTop(previous.exercise, max) &&
    last.exercise.rows[0]?.kg === previous.exercise.rows[0]?.kg &&
    last.exercise.variant === previous.exercise.variant
  );
}

function stepUpHint({ kind, min }: ExerciseDefinition): string {
  if (kind === 'core')
    return 'Twee goede trainingen aan de bovengrens. Houd dezelfde oefening zonder gewicht en beweeg nog gecontroleerder; voeg eventueel één seconde pauze toe bovenaan.';
  if (kind === 'body')
    return 'Twee goede trainingen aan de bovengrens. Kies eventueel een moeilijkere variant die je goed beheerst.';
  return `Twee goede trainingen aan de bovengrens. Probeer de kleinste beschikbare gewichtsstap en begin weer bij ${min} ${min === 1 ? 'rep' : 'reps'}. Vul die stap zelf in.`;
}

/** The lowest count of the last time, one higher when that went well. */
function nextTarget({ session, exercise }: Performance, definition: ExerciseDefinition): number {
  const counts = exercise.rows.map((row) => (row.done ? row.reps : ''));
  if (!counts.every((reps) => typeof reps === 'number')) return definition.min;
  return clamp(Math.min(...counts) + (wasHard(session) ? 0 : 1), definition);
}

function fromHistory(
  definition: ExerciseDefinition,
  last: Performance,
  previous: Performance | undefined,
  on: DayString,
): Recommendation {
  const { min, max, kind } = definition;
  const kg = sameWeight(last.exercise) ?? '';
  if (ordinal(on) - ordinal(last.session.date) > RESTART_DAYS) {
    const hint =
      kind === 'core'
        ? 'Deze rompvariant is langer dan twee weken niet gedaan. Begin opnieuw met een kleine beweging zonder gewicht.'
        : 'Deze variant is langer dan twee weken niet gedaan. Het vorige gewicht is alleen ter referentie; begin lichter en beoordeel je herstel.';
    return { target: min, kg, hint, easy: true };
  }
  if (wasHard(last.session)) {
    const hint =
      'Vorige keer zwaar of klachten: verlaag de belasting of kies een lichtere variant. Bij terugkerende klachten laat je je beoordelen.';
    return { target: min, kg, hint, easy: last.session.symptoms };
  }
  if (mayStepUp(last, previous, max)) return { target: min, kg, hint: stepUpHint(definition) };
  const target = nextTarget(last, definition);
  const hint = `Zelfde opstelling als vorige keer: werk naar ${target} ${target === 1 ? 'herhaling' : 'herhalingen'} per set.`;
  return { target, kg, hint };
}

function firstTime({ kind, min }: ExerciseDefinition): Recommendation {
  const hint =
    kind === 'core'
      ? 'Begin met de kleinste goed controleerbare beweging, zonder extra gewicht (0 kg).'
      : 'Start licht. Train je alleen met je lichaamsgewicht? Vul dan 0 kg in.';
  return { target: min, kg: '', hint };
}

/** What to aim for. The weight never rises by itself: the person chooses or types every step. */
export function recommendation(
  state: Logbook,
  definition: ExerciseDefinition,
  on: DayString = day(),
): Recommendation {
  const [last, previous] = latest(state, definition.id, on);
  const advice = last ? fromHistory(definition, last, previous, on) : firstTime(definition);
  if (definition.timed)
    advice.hint =
      'Houd de positie met rustige ademhaling. Verleng alleen zolang je houding stabiel blijft.';
  if (stage(state, on).recovery) {
    advice.target = definition.min;
    advice.easy = true;
    advice.hint =
      'Herstelweek: houd rustige sets, onderaan de range. Gebruik zo nodig 10–20% minder belasting of een lichtere variant.';
  }
  return advice;
}

/** Whether more weight next time may be offered. */
export function canIncrease(set: Pick<ExerciseSet, 'exercise' | 'rows' | 'timed'>): boolean {
  if (set.rows.some((row) => typeof row.kg === 'number' && row.kg > 0)) return true;
  const definition = exercises.get(set.exercise);
  if (set.timed || !definition) return false;
  const { kind, equipment = [] } = definition;
  return kind === 'compound' || kind === 'isolation' || equipment.some((key) => weights.has(key));
}

/** What was chosen to be added, when all of it was done. */
const earned = (exercise: ExerciseSet): number =>
  exercise.rows.every(isUsable) && canIncrease(exercise) ? (exercise.nextIncrease ?? 0) : 0;

/**
 * The sets to go on from: those of the last time. A recovery week only puts off the choice to go heavier,
 * so after one they are those with which it was made.
 */
function goesOnFrom(state: Logbook, { session, exercise }: Performance): ExerciseSet {
  const isRecovery = ({ date }: StrengthSession) => stage(state, date).recovery;
  if (exercise.nextIncrease || wasHard(session) || !isRecovery(session)) return exercise;
  const sessions = state.sessions.filter((one) => !isRecovery(one));
  const before = lastExercise({ sessions }, exercise.exercise, session.date);
  const counts =
    before &&
    earned(before.exercise) > 0 &&
    before.exercise.variant === exercise.variant &&
    ordinal(session.date) - ordinal(before.session.date) <= RESTART_DAYS;
  return counts ? before.exercise : exercise;
}

/** In a recovery week: what is added once it is over. */
export function putOffIncrease(state: Logbook, id: string, on: DayString = day()): number {
  const last = stage(state, on).recovery && lastExercise(state, id, on);
  return last ? earned(goesOnFrom(state, last)) : 0;
}

/**
 * The exercise without slips such as 50 for 5, which would otherwise stand there again. Only what nobody lifts
 * is one, once, and only beside a true weight of this time or the time before.
 */
function withoutSlips(state: Logbook, exercise: ExerciseSet, on: DayString): ExerciseSet {
  const id = exercise.exercise;
  const isOdd = (row: SetRow): boolean =>
    isUsable(row) && TavoStartingLoad.isImpossible(state, id, on, row);
  if (!exercise.rows.some(isOdd)) return exercise;
  const [, before] = latest(state, id, on, ({ rows }) => rows.some(isUsable));
  const earlier = before?.exercise.rows ?? [];
  if (earlier.some(isOdd)) return exercise;
  const believed = [...exercise.rows, ...earlier].filter((row) => isUsable(row) && !isOdd(row));
  const heaviest = Math.max(0, ...believed.map(({ kg }) => Number(kg)));
  const least = Math.max(LEAST_SLIP, SLIP * heaviest);
  const isSlip = (row: SetRow) => isOdd(row) && heaviest > 0 && Number(row.kg) >= least;
  return {
    ...exercise,
    rows: exercise.rows.map((row) => (isSlip(row) ? { ...row, kg: heaviest } : row)),
  };
}

/** Fills the rows with those of the last time: heavier when that was chosen and went well. */
function carryOver(
  set: ExerciseSet,
  session: StrengthSession,
  exercise: ExerciseSet,
  easy = false,
): void {
  const { variant, rows } = exercise;
  const last = rows.findLast(isUsable)!;
  const increase = easy ? 0 : earned(exercise);
  set.variant = variant;
  set.rows = set.rows.map((_, index) => {
    const row = rows[index];
    const { kg, reps } = isUsable(row) ? row : last;
    const raised = Math.min(HEAVIEST, Math.round((kg + increase) * 100) / 100);
    return { kg: raised, reps, done: false };
  });
  const carried = set.rows.map(({ kg, reps }) => ({ kg, reps })) as { kg: number; reps: number }[];
  set.target = clamp(carried[0]!.reps, set);
  set.previousKg = last.kg;
  set.carry = { sessionId: session.id, variant, rows: carried, increase };
  // The advice to go lighter matters more than where the numbers come from.
  if (easy) return;
  set.hint = increase
    ? 'Je keuze van vorige keer: het gewicht is verhoogd. Controleer de ingevulde waarden voor je begint.'
    : 'Je vorige gewichten en herhalingen staan klaar. Pas ze aan als dat nodig is.';
}

function prefill(set: ExerciseSet, state: Logbook, on: DayString): void {
  const estimate = TavoStartingLoad.estimate(state, set.exercise, on, set.target);
  if (!estimate) return;
  const { kg, reps, source } = estimate;
  set.rows[0] = { kg, reps, done: false };
  set.previousKg = kg;
  set.estimate = estimate;
  set.hint =
    source === 'related'
      ? 'Vooraf ingevulde gewicht/reps zijn een schatting op basis van je eerdere trainingen. Pas aan indien nodig.'
      : 'Vooraf ingevulde gewicht/reps zijn een schatting op basis van je profiel. Pas aan indien nodig.';
}

/** The exercise as it stands in a new draft. */
export function exerciseSet(
  state: Logbook,
  definition: PlannedExercise,
  on: DayString = day(),
): ExerciseSet {
  const { id, name, timed = false, min, max, sets = 3, initialReps } = definition;
  const { target, kg, hint, easy } = recommendation(state, definition, on);
  const prior = lastExercise(state, id, on);
  const set: ExerciseSet = {
    exercise: id,
    name,
    timed,
    variant: 'standaard',
    min,
    max,
    target: prior ? target : (initialReps ?? target),
    hint,
    rows: Array.from({ length: sets }, emptyRow),
    previousKg: kg,
    nextIncrease: 0,
  };
  if (TavoInjuryCore.cautious(state, id)) {
    set.hint =
      'Begin opnieuw licht binnen je herstelafspraken. Eerdere gewichten zijn alleen ter referentie en worden niet overgenomen.';
  } else if (prior) {
    const last = easy ? prior.exercise : goesOnFrom(state, prior);
    carryOver(set, prior.session, withoutSlips(state, last, on), easy);
  } else {
    prefill(set, state, on);
  }
  return set;
}

export function draft(letter: PlanLetter, state: Logbook, on: DayString = day()): StrengthDraft {
  const plan = planFor(state, letter, on);
  const now = Date.now();
  return TavoStrengthIndex.prepareDraft(state, {
    injuryPreparedAt: now,
    injuryContext: TavoInjuryCore.signature(state),
    id: crypto.randomUUID(),
    title: plan.title,
    plan: letter,
    date: on,
    week: stage(state, on).week,
    createdAt: now,
    effort: 'goed',
    symptoms: false,
    notes: '',
    sets: plan.exercises.map((exercise) => exerciseSet(state, exercise, on)),
  });
}

function isTouched(set: ExerciseSet, draft: StrengthDraft): boolean {
  const { variant, nextIncrease = 0, carry, rows, added } = set;
  if (variant !== (carry?.variant ?? 'standaard') || nextIncrease > 0 || added) return true;
  return !asPrepared(set, draft) || rows.some(({ warmup }) => warmup);
}

/** Whether the person entered or chose anything. */
export function hasDraftInput(workout: StrengthDraft): boolean {
  const { notes, symptoms, effort, sets } = workout;
  return (
    notes !== '' || symptoms || effort !== 'goed' || sets.some((set) => isTouched(set, workout))
  );
}

/** The session that a new draft would take over; a benchmark done in another way starts anew. */
function source(set: ExerciseSet, state: Logbook, on: DayString): string | undefined {
  const last = lastExercise(state, set.exercise, on);
  const isOther = set.benchmarkPeriod !== undefined && last?.exercise.variant !== set.variant;
  return isOther ? undefined : last?.session.id;
}

/** Whether an exercise would now take over another session than it did. */
export function carryChanged(workout: StrengthDraft, state: Logbook): boolean {
  return workout.sets.some(
    (set) =>
      !TavoInjuryCore.cautious(state, set.exercise) &&
      set.carry?.sessionId !== source(set, state, workout.date),
  );
}

export function sessionTitle({ title, sets }: Pick<StrengthDraft, 'title' | 'sets'>): string {
  if (title && !/^Kracht [A-F]$/.test(title)) return title;
  return PelaCoachCore.planTitle({ items: sets.map((set) => ({ id: set.exercise })) });
}
