/*
 * Checks when a stored draft gives way to a fresh one, and how ticking, mending, adding and
 * raising change a set. The draft cases store a plan A draft of today in a generated logbook and
 * mostly ask for the workout of the next day; toBe then proves that the stored object itself came
 * back. The set cases change a small handmade set in place and read its rows.
 */
import { describe, expect, it } from 'vitest';
import { addDays, day } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Logbook, SetRow, StrengthDraft } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import { TavoStrengthIndex } from '../strength-index';
import { clockOf } from './clock-core';
import {
  addRow,
  draftFor,
  enterValue,
  hintOf,
  isStarted,
  mayIncrease,
  proposed,
  raised,
  setDone,
  splitTitle,
} from './draft-core';

/**
 * Read once, so that stored drafts and later dates count from the same day even when the run
 * passes midnight.
 */
const today = day();

/** Somebody who has no equipment, so that all three benchmarks are done with body weight. */
function beginner(): Logbook {
  const logbook = TrainingCore.fresh();
  const intake = { ...PelaCoachCore.defaults(), minutes: [45], sports: { strength: [45] } };
  logbook.coaching = PelaCoachCore.generate({ ...intake, running: 0 }, today);
  const anchors = TavoStrengthIndex.autoAnchors(logbook.coaching.intake, PelaCoachCore)!;
  const started = TavoStrengthIndex.start(logbook, anchors);
  TavoStrengthIndex.pinPlans(started.coaching!, PelaCoachCore);
  return TrainingCore.validate(started);
}

/**
 * The change is made in the draft itself before it is stored; what the callback returns is
 * ignored.
 */
const stored = (
  logbook: Logbook,
  change: (draft: StrengthDraft) => unknown = () => {},
): Logbook => {
  const draft = TrainingCore.draft('A', logbook, today);
  change(draft);
  return { ...logbook, drafts: { A: draft } };
};
/**
 * No clock is given here, so just the draft's own contents can keep it past its date.
 */
const later = (logbook: Logbook, date = addDays(today, 1)) =>
  draftFor(logbook, 'A', () => undefined, date);

describe('the workout of a plan', () => {
  it('is built anew each day until something is done in it', () => {
    const logbook = stored(beginner());
    expect(isStarted(logbook.drafts.A!, undefined)).toBe(false);
    // On the same day nothing is outdated and the stored object returns; a day later the date
    // alone is enough to replace it.
    expect(later(logbook, today)).toBe(logbook.drafts.A);
    expect(later(logbook)).toMatchObject({ date: addDays(today, 1) });
  });

  // Each change makes isStarted true, and draftFor then returns the stored draft without asking
  // whether it is outdated. A weight without a tick is enough.
  it.each<[string, (draft: StrengthDraft) => unknown]>([
    ['a weight was typed', ({ sets }) => Object.assign(sets[0]!.rows[1]!, { kg: 4 })],
    ['a set was added', ({ sets }) => addRow(sets[0]!)],
    ['its time was kept', (draft) => Object.assign(draft, { pausedSeconds: 3 })],
  ])('stays when %s', (_, change) => {
    const logbook = stored(beginner(), change);
    expect(later(logbook)).toBe(logbook.drafts.A);
  });

  it('stays while its clock rests, and when nothing would come in its place', () => {
    const logbook = stored(beginner());
    // Nothing was entered in the draft, so it is the rest on the clock that has to keep it.
    const clock = { ...clockOf(undefined), rest: 5 };
    expect(draftFor(logbook, 'A', () => clock, addDays(today, 1))).toBe(logbook.drafts.A);
    // Tomorrow's date makes this draft outdated too, but with the pain the fresh one has no sets,
    // and draftFor falls back on the stored one.
    const hurt = structuredClone(logbook);
    hurt.coaching!.intake.pain = ['back'];
    expect(later(hurt)).toBe(hurt.drafts.A);
  });

  it('keeps the fewer sets that were chosen, for one day', () => {
    // With a row less in each set the draft no longer matches the plan, but the lighter choice is
    // looked at before rows are counted. The date is looked at earlier still, so the next day
    // brings a fresh draft without a check-in.
    const logbook = stored(beginner(), (draft) => {
      for (const set of draft.sets) set.rows.pop();
      draft.checkIn = { choice: 'lighter', at: 1 };
    });
    expect(later(logbook, today)).toBe(logbook.drafts.A);
    expect(later(logbook).checkIn).toBeUndefined();
  });
});

/**
 * There is no carry and no estimate, so proposed has no weight to offer for a first row.
 */
const setOf = (rows: [kg: SetRow['kg'], reps: SetRow['reps']][]): ExerciseSet => ({
  exercise: 'thighs_02',
  name: 'Goblet squat',
  variant: 'standaard',
  min: 8,
  max: 15,
  target: 8,
  hint: '',
  rows: rows.map(([kg, reps]) => ({ kg, reps, done: false })),
  previousKg: '',
  nextIncrease: 0,
});

const empty: SetRow = { kg: '', reps: '', done: false };

describe('a set', () => {
  it('that is done is proposed for the empty fields after it', () => {
    const set = setOf([
      [20, 10],
      ['', ''],
      [25, ''],
    ]);
    // Just the empty fields take over: the second row gets 20 and 10, the third keeps its 25 and
    // gets 10.
    setDone(set, 0, true);
    expect(set.rows.map(({ kg, reps }) => [kg, reps])).toEqual([
      [20, 10],
      [20, 10],
      [25, 10],
    ]);
  });

  it('that is mended mends what it proposed, and nothing else', () => {
    const set: ExerciseSet = {
      ...setOf([
        [240, 10],
        [240, 10],
        ['', ''],
        [25, ''],
      ]),
      // The second weight comes from last time, and merely looks like the slip.
      carry: {
        sessionId: 'last',
        variant: 'standaard',
        rows: [
          { kg: 24, reps: 10 },
          { kg: 240, reps: 10 },
        ],
        increase: 0,
      },
    };
    // The tick puts 240 in the third row. Clearing, 2 and 24 then each follow there, because that
    // row still equals the value being replaced. The second row equals it at first too, but was
    // prepared with 240 and stays.
    setDone(set, 0, true);
    // As it is typed.
    for (const kg of ['', 2, 24] as const) enterValue(set, 0, 'kg', kg);
    expect(set.rows.map(({ kg }) => kg)).toEqual([24, 240, 24, 25]);
    // This row is not done, so enterValue stops after it and the 25 behind it stays.
    enterValue(set, 2, 'kg', 26);
    expect(set.rows.map(({ kg }) => kg)).toEqual([24, 240, 26, 25]);
  });

  it('that is added begins like the one before it, which is then noted and can be raised', () => {
    const set = setOf([
      [20, 9],
      [20, 8],
    ]);
    for (const row of [0, 1]) setDone(set, row, true);
    addRow(set);
    // The new row copies the 20 and 8 of the last row, but not its tick.
    expect(set.rows[2]).toEqual({ kg: 20, reps: 8, done: false });
    setDone(set, 2, true);
    // An open row would rule out more weight, so the added one is ticked first.
    expect(mayIncrease(TrainingCore.fresh(), set)).toBe(true);
  });

  // The second row is asked each time, after an empty first row unless the case brings its own
  // rows. The previous 40 kg is proposed with a carry and left out without one.
  it.each<[string, Partial<ExerciseSet>, [SetRow['kg'], SetRow['reps']]]>([
    ['the set before it', { rows: [{ kg: 22, reps: 9, done: false }, empty] }, [22, 9]],
    ['last time', { carry: { sessionId: 'x', variant: '', rows: [], increase: 0 } }, [40, 8]],
    ['no weight from before an injury', {}, ['', 8]],
    ['no weight at all with the body alone', { exercise: 'kneelift', previousKg: '' }, [0, 8]],
  ])('that is empty notes what it showed: %s', (_, more, [kg, reps]) => {
    const set = { ...setOf([]), rows: [empty, empty], previousKg: 40, target: 8, ...more };
    // The cases share one empty row object; without the clone a tick would write into it and spoil
    // the next case.
    set.rows = structuredClone(set.rows);
    // Read before the tick, which fills the fields and would leave nothing to compare with.
    const shown = (['kg', 'reps'] as const).map((field) => proposed(set, 1, field));
    setDone(set, 1, true);
    expect(shown).toEqual([kg, reps]);
    expect(set.rows[1]).toEqual({ kg, reps, done: true });
  });

  it('that is opened again takes back the choice to go heavier', () => {
    // Ticking leaves the chosen increase alone; opening the row sets it to 0.
    const set = { ...setOf([[20, 10]]), nextIncrease: 2 };
    setDone(set, 0, true);
    expect(set.nextIncrease).toBe(2);
    setDone(set, 0, false);
    expect(set.nextIncrease).toBe(0);
  });

  // 499 + 2 is held at 500. In binary 0.1 + 0.2 comes out just above 0.3, which toBe would refuse
  // without the rounding.
  it.each([
    [22.5, 2.5, 25],
    [499, 2, 500],
    [0.1, 0.2, 0.3],
  ])('of %s kg becomes with %s more %s kg', (kg, step, next) =>
    expect(raised(kg, step)).toBe(next),
  );
});

// A number after the dot stays in the title, while words become a subtitle with a capital.
it.each([
  ['Hele lichaam · extra triceps', ['Hele lichaam', 'Extra triceps']],
  ['Hele lichaam · 2', ['Hele lichaam · 2']],
  ['Benen', ['Benen']],
])('splits the title %s', (title, parts) => expect(splitTitle(title)).toEqual(parts));

// The old hint is compared as a whole, so it must stand here letter for letter.
it('gives old advice in the words of today', () => {
  const hint = 'Start licht. Vul zelf een passend gewicht in; lichaamsgewicht is 0 kg.';
  expect(hintOf({ ...setOf([]), hint })).toContain('Vul dan 0 kg in.');
});
