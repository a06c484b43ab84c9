/*
 * Checks which exercises swapCandidates offers and what swapExercise does to the workout and the
 * plan, including the sentences it refuses with. Before each test, begin makes a new logbook with
 * a generated plan and a draft of plan A, in variables that the helpers read, so a test may change
 * them freely. The expected ids depend on the library and on the equipment in the intake.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { addDays, day } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { Logbook, StrengthDraft } from '../../logbook/types';
import { PelaLibrary } from '../exercises';
import { PelaCoachCore } from '../plan/coach-core';
import type { Intake } from '../plan/coach-core/types';
import { TavoStrengthIndex } from '../strength-index';
import { swapCandidates, swapExercise } from './swap-core';

const today = day();
const intake: Intake = {
  ...PelaCoachCore.defaults(),
  equipment: ['db', 'bench'],
  minutes: [45],
  sports: { strength: [45] },
  running: 0,
};

let logbook: Logbook;
let draft: StrengthDraft;

/**
 * The start date moves only the plan; the draft is still made for today. An earlier start thus
 * gives a workout from later in the plan.
 */
function begin(startDate = today, more: Partial<Intake> = {}): void {
  logbook = TrainingCore.fresh();
  logbook.coaching = PelaCoachCore.generate({ ...intake, ...more }, startDate);
  draft = TrainingCore.draft('A', logbook, today);
}
beforeEach(() => begin());

const only = (exercise: string): Pick<StrengthDraft, 'sets'> => ({
  sets: [{ ...draft.sets[0]!, exercise }],
});
const ids = (list: readonly { id: string }[] = []) => list.map(({ id }) => id);
/** An exercise that may come in the place of another one. */
const other = (index: number): string => swapCandidates(logbook, draft, index)!.similar[0]!.id;
/**
 * Reads the live plan at each call, so comparing before and after a swap takes a clone.
 */
const planned = () => logbook.coaching!.plans.A!.items;

describe('what may take the place of an exercise', () => {
  it('is the same movement first, then others for the muscle', () => {
    const found = swapCandidates(logbook, only('back_09'), 0);
    expect(ids(found?.similar)).toEqual(['back_10', 'back_23', 'back_24', 'back_16']);
    expect(ids(found?.others)).toEqual(['back_25']);
  });

  it('is held for seconds when the exercise is', () => {
    const plank = PelaLibrary.all.find(({ timed, group }) => timed && group === 'abs')!;
    const { similar, others } = swapCandidates(logbook, only(plank.id), 0)!;
    expect([...similar, ...others].every(({ timed }) => timed)).toBe(true);
  });

  it('does not exist for an exercise of the older plans', () => {
    expect(swapCandidates(logbook, only('lowrow'), 0)).toBeUndefined();
  });
});

describe('swapping', () => {
  it('for today leaves the plan and remembers where it came from, also the second time', () => {
    const before = structuredClone(planned());
    const origin = draft.sets[0]!.exercise;
    // Leaves two sets in the workout. The swaps must keep that number, while the plan keeps its
    // own.
    draft.sets[0]!.rows.pop();
    swapExercise(logbook, draft, 0, other(0), false);
    swapExercise(logbook, draft, 0, other(0), false);
    expect(draft.sets[0]).toMatchObject({ swapped: true, swappedFrom: origin });
    expect(draft.sets[0]!.rows).toHaveLength(2);
    expect(planned()).toEqual(before);

    // Picked before the swap, because other leaves out what is already in the draft and would name
    // a different exercise afterwards.
    const last = other(0);
    swapExercise(logbook, draft, 0, last, true);
    expect(draft.sets[0]?.swapped).toBeUndefined();
    expect(planned()[0]).toMatchObject({ id: last, locked: true, sets: before[0]!.sets });
  });

  it('for good finds the plan’s own exercise behind one that was rotated in', () => {
    begin(addDays(today, -7 * intake.cycleWeeks));
    // Looks for a place where the draft has another exercise than the plan names. Nothing was
    // swapped there, so changePlan must find the item by the plan, the date and the exercise
    // rotated in.
    const index = draft.sets.findIndex(({ exercise }, at) => exercise !== planned()[at]!.id);
    expect(index).toBeGreaterThanOrEqual(0);
    const id = other(index);
    swapExercise(logbook, draft, index, id, true);
    expect(planned()[index]).toMatchObject({ id, locked: true });
    expect(() => TrainingCore.validate(logbook)).not.toThrow();
  });

  it('tells why it can’t', () => {
    const swap = (id: string, permanent = false) => swapExercise(logbook, draft, 0, id, permanent);
    expect(() => swap(draft.sets[1]!.exercise)).toThrow('zit al in de training');
    expect(() => swap('thighs_05')).toThrow('past niet bij je huidige profiel');

    // Gone from the workout but still in the plan, so the check on the draft lets it through and
    // the one in changePlan refuses it.
    const [gone] = draft.sets.splice(1, 1);
    expect(() => swap(gone!.exercise, true)).toThrow('zit al in het schema');

    draft.sets[0] = { ...draft.sets[0]!, exercise: 'biceps_07', swappedFrom: 'chest_25' };
    expect(() => swap(other(0), true)).toThrow('tijdelijke vervanging');

    const anchors = TavoStrengthIndex.autoAnchors(logbook.coaching!.intake, PelaCoachCore)!;
    logbook = TavoStrengthIndex.start(logbook, anchors);
    // The benchmark check comes before those on profile and duplicates, so its sentence is thrown
    // whichever other library exercise is asked for.
    draft.sets[0] = { ...draft.sets[0]!, exercise: anchors[0]!.id };
    expect(swapCandidates(logbook, draft, 0)?.fixed).toBe(true);
    expect(() => swap('thighs_25')).toThrow('via je meetoefeningen');
  });
});
