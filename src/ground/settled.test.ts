import { describe, expect, test } from 'vitest';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';
import { copy, settle } from './settled';

const text = JSON.stringify(sampleLogbook(10));
const stored = () => TrainingCore.migrate(JSON.parse(text));
const INVALID = 'Geen geldige tavomi-back-up.';

describe('what was checked before', () => {
  test('is shared by a copy, in which everything else can be changed', () => {
    const state = stored();
    const next = copy(state);
    expect(next).toEqual(state);
    expect(next.sessions[0]).toBe(state.sessions[0]);
    next.drafts.A!.sets[0]!.rows[0]!.kg = 5;
    next.weights[0]!.kg = 99;
    next.sessions.pop();
    expect(JSON.stringify(state)).toBe(text);
  });

  test('cannot be changed unnoticed', () => {
    const [session] = stored().sessions;
    expect(() => {
      session!.sets[0]!.rows[0]!.kg = 501;
    }).toThrow(TypeError);
  });

  test('hides no fault that came later', () => {
    const state = stored();
    TrainingCore.validate(state);
    state.drafts.A!.sets[0]!.rows[0]!.kg = 501;
    expect(() => TrainingCore.validate(state)).toThrow(INVALID);

    const replaced = stored();
    replaced.sessions[0] = { ...replaced.sessions[0]!, duration: -1 };
    expect(() => TrainingCore.validate(replaced)).toThrow(INVALID);

    const twice = stored();
    twice.sessions.push(twice.sessions[0]!);
    expect(() => TrainingCore.validate(twice)).toThrow(INVALID);

    // A meal passed as a meal, not as a workout.
    const mixed = stored() as { sessions: unknown[] } & ReturnType<typeof stored>;
    mixed.sessions.push(mixed.tracker.entries[0]);
    expect(() => TrainingCore.validate(mixed)).toThrow(INVALID);
  });

  test('leaves what was never read free to change', () => {
    const state = JSON.parse(text);
    TrainingCore.validate(state);
    state.sessions[0].duration = -1;
    expect(() => TrainingCore.validate(state)).toThrow(INVALID);
  });

  test('is settled when it is saved, and only when all of it is right', () => {
    const save = (next: ReturnType<typeof stored>) => settle(() => TrainingCore.validate(next));
    const next = copy(stored());
    const added = { ...structuredClone(next.sessions[0]!), id: 'added' };
    next.sessions.push(added);
    const { kcal } = next.tracker.goals;
    next.tracker.goals.kcal = -1;
    expect(() => save(next)).toThrow('Ongeldige gegevens');
    added.sets[0]!.rows[0]!.kg = 42;

    next.tracker.goals.kcal = kcal;
    expect(save(next)).toBe(next);
    expect(() => {
      added.sets[0]!.rows[0]!.kg = 43;
    }).toThrow(TypeError);
    expect(copy(next).sessions.at(-1)).toBe(added);
  });
});

describe('what this version wrote itself', () => {
  const takenOver = () => TrainingCore.takeOver(JSON.parse(text));

  test('is taken over as it is, and settled as soon as something is made of it', () => {
    const state = takenOver();
    expect(JSON.stringify(state)).toBe(text);
    const next = copy(state);
    expect(next.sessions[0]).toBe(state.sessions[0]);
    expect(Object.isFrozen(state.sessions[0]!.sets[0]!.rows)).toBe(true);
  });

  test('hides no fault that came with the next change', () => {
    const next = copy(takenOver());
    next.sessions.push({ ...next.sessions[0]!, id: 'added', duration: -1 });
    expect(() => settle(() => TrainingCore.validate(next))).toThrow(INVALID);
  });
});
