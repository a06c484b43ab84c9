/*
 * Checks the figures from the outside: joint positions at chosen phases, counts of pieces in the
 * markup, and rules that have to hold over the whole library. The second group covers the starter
 * plans, from the geometry of a single joint up to the timing of a motion. Most library checks
 * pass the exercise id as the message of the assertion, so a failure inside a loop tells which
 * record broke it. Changing coordinates in a pose can fail both the exact rows and the general
 * bounds.
 */
import { describe, expect, test } from 'vitest';
import { type Exercise, PelaLibrary } from '..';
import { type Figure, figureAt } from './complete';
import { frame } from './draw';
import type { Point } from './pose';
import { joint, starterPose } from './starter-pose';
import { ExerciseMotion } from './workout';

const exercise = (id: string): Exercise => PelaLibrary.byId.get(id)!;
/**
 * Splitting on a text that occurs twice gives three pieces, hence the minus one.
 */
const count = (id: string, part: string, phase = 0): number =>
  frame(exercise(id), phase).toString().split(part).length - 1;

describe('the figure of an exercise', () => {
  test.each<[string, number, Partial<Figure>]>([
    [
      'chest_07',
      0.5,
      {
        shoulder: [121, 211],
        elbow: [124.5, 191],
        hand: [141, 154.5],
        otherHand: [136, 158.5],
        secondLoad: true,
      },
    ],
    ['chest_08', 0, { elbow: [116, 216], otherHand: [178, 216], secondLoad: false }],
    ['chest_03', 0, { shoulder: [121, 133] }],
    ['chest_12', 0, { knee: [123, 222], foot: [79, 213] }],
    ['thighs_05', 0, { loadAt: [153, 74], loadKind: 'bar' }],
    ['glutes_18', 1, { cable: { from: [31, 221], to: [223, 174] } }],
    ['abs_22', 1, { hand: [215, 154], cable: { from: [29, 25], to: [215, 154] } }],
    ['abs_19', 1, { hip: [139, 181] }],
    ['triceps_25', 0, { loadKind: 'none' }],
    ['shoulders_09', 0, { loadKind: 'plate' }],
  ])('%s at %d', (id, phase, expected) => {
    // Compares just the listed fields, but those exactly. The first row follows from `press` with
    // the shoulder at y 211: the elbow is halfway between [116, 216] and [133, 166], which is
    // [124.5, 191].
    expect(figureAt(exercise(id), phase)).toMatchObject(expected);
  });

  test('shows as many dumbbells as are held, and rests hip loads on a pad', () => {
    expect(count('biceps_01', 'data-load="db"')).toBe(2);
    expect(count('biceps_02', 'data-load="db"')).toBe(1);
    expect(count('thighs_02', 'data-load="db"')).toBe(1);
    expect(count('abs_09', 'data-load="db"')).toBe(2);
    expect(count('glutes_06', 'data-hip-load')).toBe(1);
    // Without a value after the attribute name this counts loads of any kind.
    expect(count('chest_11', 'data-load')).toBe(0);
  });

  test('stays at its ends outside the movement', () => {
    expect(frame(exercise('back_01'), 7).toString()).toBe(frame(exercise('back_01'), 1).toString());
    expect(frame(exercise('back_01'), -1).toString()).toBe(
      frame(exercise('back_01'), 0).toString(),
    );
  });

  test('is drawn whole, above the floor and inside its box, for every exercise', () => {
    for (const record of PelaLibrary.all) {
      for (const phase of [0, 0.5, 1]) {
        // Catches a coordinate that was computed from a missing joint, and an optional value that
        // was printed as text.
        expect(frame(record, phase).toString(), record.id).not.toMatch(/NaN|undefined/);
        const { head, shoulder, hip, elbow, hand, knee, foot, otherKnee, otherFoot, otherHand } =
          figureAt(record, phase);
        const joints: Point[] = [
          head,
          shoulder,
          hip,
          elbow,
          hand,
          knee,
          foot,
          otherKnee,
          otherFoot,
          otherHand,
        ];
        for (const [x, y] of joints) {
          // The floor is at 225 and y grows downwards, so a joint may sink at most one unit below
          // it.
          expect(y, record.id).toBeLessThanOrEqual(226);
          expect(y, record.id).toBeGreaterThanOrEqual(0);
          expect(x, record.id).toBeGreaterThanOrEqual(20);
          expect(x, record.id).toBeLessThanOrEqual(310);
        }
      }
    }
  });

  test('has its cable pull against the movement', () => {
    for (const { id, equipment } of PelaLibrary.all) {
      if (!equipment.some((key) => ['high', 'low', 'adjustable'].includes(key))) continue;
      const [start, end] = [0, 1].map((phase) => {
        // The assertion holds a rule too: an exercise on one of these stations must have a cable,
        // or the test throws here.
        const { from, to } = figureAt(exercise(id), phase).cable!;
        // The length of the cable. The weight pulls the grip towards the anchor, so the working
        // phase has to lengthen it.
        return Math.hypot(to[0] - from[0], to[1] - from[1]);
      }) as [number, number];
      // A pull-through begins upright, with the cable drawn out.
      const drawnOut = id === 'glutes_21' ? start - end : end - start;
      expect(drawnOut, id).toBeGreaterThan(0);
    }
  });

  test('bends its knees forwards when it leans over', () => {
    for (const id of ['thighs_22', 'back_10', 'triceps_17']) {
      const { hip, knee, foot } = figureAt(exercise(id), 1);
      // The x of the straight line from hip to foot at the height of the knee. For `bendOver`,
      // with hip [175, 137], knee [148, 177] and foot [137, 216], that is about 155.8. These
      // figures lean to the left, so a knee at 148 is bent forwards.
      const straight = hip[0] + ((knee[1] - hip[1]) / (foot[1] - hip[1])) * (foot[0] - hip[0]);
      expect(knee[0], id).toBeLessThan(straight);
    }
  });
});

describe('the figures of the starter plans', () => {
  test('a joint bends to the side it is told to, and stretches out of reach', () => {
    // Half of the distance is 30 and the limb is 50, so the joint lies 40 off the line. With y
    // downwards, side 1 puts it below a line that runs to the right.
    expect(joint([0, 0], [60, 0], 50, 50, 1)).toEqual([30, 40]);
    expect(joint([0, 0], [60, 0], 50, 50, -1)).toEqual([30, -40]);
    // Two limbs of 50 can't span 200, so the joint falls on the line, halfway.
    expect(joint([0, 0], [200, 0], 50, 50, 1)).toEqual([100, 0]);
  });

  test('every motion has a pose at each phase', () => {
    for (const { kind } of Object.values(ExerciseMotion.catalog)) {
      for (const phase of [0, 0.5, 1]) {
        // JSON has no NaN or infinity and writes them as null, so one search covers every number
        // in the pose.
        expect(JSON.stringify(starterPose(kind, phase)), kind).not.toContain('null');
      }
    }
  });

  // The rows fix the timing: a plain motion reaches its end at 2000 ms, is still there at 2399 and
  // is back at 4400. One with a pause is still at its end at 2999 and is back at 5000.
  const plain = ExerciseMotion.catalog.squat2!;
  const held = ExerciseMotion.catalog.birddog!;
  test.each([
    [plain, 0, 0, 'a'],
    [plain, 999, 0.499, 'a'],
    [plain, 1001, 0.501, 'b'],
    [plain, 2000, 1, 'b'],
    [plain, 2399, 1, 'b'],
    [plain, 4400, 0, 'a'],
    [plain, 7000, 1, 'b'],
    [held, 2999, 1, 'b'],
    [held, 5000, 0, 'a'],
    [held, 8000, 1, 'b'],
  ] as const)('timing %#', (entry, elapsed, t, label) => {
    const now = ExerciseMotion.phase(elapsed, entry);
    expect(now.t).toBeCloseTo(t, 2);
    expect(now.label).toBe(entry[label]);
  });
});
