import { describe, expect, it } from 'vitest';
import type { GroupKey } from '../exercises';
import { type Intake, PelaCoachCore, type Plan, type Plans } from './coach-core';
import { TavoStrengthLayout as Split } from './split-core';

const intake = (minutes: number[], changes: Partial<Intake> = {}): Intake => ({
  ...PelaCoachCore.defaults(),
  minutes,
  ...changes,
});
/** A plan that trains these groups, in this order. */
const plan = (groups: readonly GroupKey[], changes: Partial<Plan> = {}): Plan => ({
  title: '',
  autoTitle: true,
  minutes: 30,
  items: groups.map((group) => ({ id: `${group}_01`, sets: 3, reps: 8, locked: false })),
  ...changes,
});
const full = (extra: GroupKey): Plan => plan(['thighs', 'chest', 'back', 'glutes', extra]);
const titles = (plans: Plans): string[] =>
  (Object.keys(plans) as (keyof Plans)[]).map((letter) =>
    Split.title(plans[letter], letter, plans),
  );

describe('which groups a session trains', () => {
  const running = { sports: { running: [25] } };
  it.each([
    ['longest in the middle', [35, 45, 30], { experience: 'regular' }, 'hybrid'],
    ['a beginner who runs', [30, 30, 30], running, 'hybrid'],
    ['a beginner', [35, 35, 35], {}, 'full'],
    ['too short for a split', [35, 35, 35], { experience: 'experienced' }, 'full'],
    ['two', [60, 60], { experience: 'experienced' }, 'full'],
    ['four', [30, 30, 30, 30], {}, 'upperLower'],
    ['five', [30, 30, 30, 30, 30], {}, 'mixed'],
    ['six, beginner', [30, 30, 30, 30, 30, 30], {}, 'upperLower'],
    ['six', [30, 30, 30, 30, 30, 30], { experience: 'regular' }, 'ppl'],
  ] satisfies [string, number[], Partial<Intake>, string][])('%s', (_, minutes, changes, id) => {
    expect(Split.recommend(intake(minutes, changes))).toBe(id);
  });

  it('keeps the longest of three sessions for the whole body', () => {
    const [, second] = Split.fullBody;
    const regular = intake([35, 45, 30], { experience: 'regular' });
    expect(Split.arrangement(regular)).toEqual([Split.upper, second, Split.lower]);
    expect(Split.arrangement(intake([30, 30, 30], running))).toEqual([
      Split.fullBody[0],
      Split.upper,
      Split.lower,
    ]);
  });

  it('refuses a template that the number of sessions does not allow', () => {
    const four = intake([30, 30, 30, 30]);
    expect(() => Split.apply(four, 'mixed')).toThrow('Ongeldige trainingsindeling.');
    expect(four.strengthLayout).toBeUndefined();
    Split.apply(four, 'ppl');
    expect(Split.selection(four, 3)).toEqual(Split.push);
  });

  it('gives back automatic groups to sessions that were removed', () => {
    const four = intake([30, 30, 30, 30]);
    Split.apply(four, 'ppl');
    Split.resize(four, 2);
    const { sessions, mode } = Split.resize(four, 4);
    expect(mode).toBe('custom');
    expect(sessions.map(({ groups }) => groups)).toEqual([
      Split.push,
      Split.pull,
      Split.upper,
      Split.lower,
    ]);
  });

  it('checks a chosen layout', () => {
    const check = (mode: 'auto' | 'custom', ...groups: GroupKey[][]) =>
      Split.validate(
        intake([30, 30], {
          strengthLayout: { version: 1, mode, sessions: groups.map((row) => ({ groups: row })) },
        }),
      );
    const message = 'Kies bij elke krachttraining minstens één spiergroep.';
    expect(() => check('auto', ['chest'], [])).not.toThrow();
    expect(() => check('custom', ['chest'], [])).toThrow(message);
    expect(() => check('auto', ['chest'], ['back'], ['abs'])).toThrow(message);
    expect(() => check('auto', ['chest', 'chest'], [])).toThrow(message);
    expect(() => check('auto', ['constructor' as GroupKey], [])).toThrow(message);
  });
});

describe('titles', () => {
  it.each([
    [
      'each its own emphasis',
      [full('biceps'), full('triceps'), full('shoulders')],
      [
        'Hele lichaam · extra biceps',
        'Hele lichaam · extra triceps',
        'Hele lichaam · extra schouders',
      ],
    ],
    [
      'a shared emphasis',
      [full('shoulders'), full('shoulders'), full('triceps')],
      ['Hele lichaam · 1', 'Hele lichaam · 2', 'Hele lichaam · extra triceps'],
    ],
    [
      'upper body twice',
      [plan(Split.upper), plan(Split.upper)],
      ['Bovenlichaam · 1', 'Bovenlichaam · 2'],
    ],
    [
      'a name of their own counts too',
      [
        plan(['abs'], { title: 'Bovenlichaam', autoTitle: false }),
        plan(Split.upper, { title: 'Kracht B', autoTitle: false }),
      ],
      ['Bovenlichaam', 'Bovenlichaam · 2'],
    ],
    [
      'parts of the body',
      [plan(['chest', 'back', 'shoulders']), plan(Split.lower), plan(['abs'])],
      ['Borst, Rug & Schouders', 'Benen, billen & buik', 'Buik'],
    ],
    ['nothing', [plan([])], ['Krachttraining']],
  ])('%s', (_, [A, B, C], expected) => {
    expect(titles({ A, ...(B && { B }), ...(C && { C }) })).toEqual(expected);
  });

  it('numbers a plan as it is now, before it is saved', () => {
    const plans = { A: plan(['abs']), B: plan(Split.upper), C: plan(Split.upper) };
    expect(Split.title(plan(Split.upper), 'A', plans)).toBe('Bovenlichaam · 1');
  });
});

it('reports what nobody asked for and what did not fit', () => {
  const two = intake([30, 30], {
    strengthLayout: {
      version: 1,
      mode: 'custom',
      sessions: [{ groups: ['chest', 'calves'] }, { groups: ['back'] }],
    },
  });
  expect(Split.report(two, { A: plan(['chest']), B: plan(['back']) })).toEqual({
    missing: ['shoulders', 'thighs', 'glutes', 'biceps', 'triceps', 'abs'],
    omitted: [['calves'], []],
  });
});
