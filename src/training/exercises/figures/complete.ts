/*
 * Works out the complete figure of an exercise at one moment of its movement. `figureAt` starts
 * from a standing pose, lets the function of the movement family change it, and then has the
 * helpers add the remaining limbs, the band and the cable. They pass around and change one and the
 * same pose, so the order counts: the family comes first, and later steps mostly fill what it left
 * open. Load, cable and target are read from the finished pose.
 */
import type { Exercise, GroupKey } from '..';
import {
  band,
  type FamilyPose,
  type LoadKind,
  line,
  mid,
  mix,
  off,
  type Point,
  type Pose,
  type Setting,
  standing,
} from './pose';
import { supported } from './supported';
import { upright } from './upright';

/** A pose with both sides of the body, its load and what pulls on it. */
export interface Figure
  extends Required<Omit<Pose, 'anchor' | 'toe' | 'toes'>>,
    Pick<Pose, 'toe' | 'toes'> {
  /** A dumbbell in the other hand too. */
  secondLoad: boolean;
  cable?: { from: Point; to: Point };
  /** The muscle that the exercise trains. */
  target: Point;
}

/**
 * A family present in both tables takes its pose from `supported`, which is spread last; a family
 * in neither keeps the standing pose.
 */
const poses: Partial<Record<Exercise['family'], FamilyPose>> = { ...upright, ...supported };

const setting = ({ name, family, equipment }: Exercise, t: number): Setting => ({
  t,
  family,
  // One matching key is enough, as is one matching text in `named`, which looks in the
  // untranslated name and minds capitals.
  has: (...keys) => keys.some((key) => equipment.includes(key)),
  named: (...texts) => texts.some((text) => name.includes(text)),
  go: (from, to) => mix(from, to, t),
});

/**
 * Knee and foot go together: if a pose sets only one of them, both are replaced by a shifted copy
 * of the near leg. The same goes for hand and elbow.
 */
function completeSides(pose: Pose, { family, named }: Setting): void {
  if (!pose.otherKnee || !pose.otherFoot) {
    pose.otherKnee = off(pose.knee, 7, 3);
    pose.otherFoot = off(pose.foot, 7, 0);
  }
  if (pose.otherHand && pose.otherElbow) return;
  // In one-armed and alternating versions the other arm hangs from the shoulder instead of
  // following the working hand.
  const hangs =
    ['biceps', 'overhead', 'front'].includes(family) && named('Eénarmige', 'Afwisselende');
  pose.otherHand = hangs ? off(pose.shoulder, -16, 67) : off(pose.hand, -5, 4);
  pose.otherElbow = hangs ? off(pose.shoulder, -13, 35) : off(pose.elbow, -5, 4);
}

function loadKind({ has }: Setting): LoadKind {
  // The order decides when an exercise lists several kinds: with both a bar and plates, the load
  // is drawn as a bar.
  if (has('bar', 'ez')) return 'bar';
  if (has('db')) return 'db';
  if (has('kettlebell')) return 'kettlebell';
  return has('plates') ? 'plate' : 'none';
}

/**
 * Families that get no second dumbbell, even when both sides work at once.
 */
const oneDumbbell = ['bridge', 'pullover', 'squat', 'seatedcalf', 'carry', 'overtri'];

function heldBand(pose: Pose, { family, has }: Setting): void {
  if (!has('band') || ['pullup', 'pallof', 'tibialis'].includes(family)) return;
  // A pose that has already placed its own band keeps it; a second one would be drawn on top.
  if (pose.equipment.some(({ role }) => role === 'band')) return;
  let from: Point = [33, 103];
  if (family === 'triceps' && has('pullup')) from = [224, 19];
  else if (['biceps', 'raise', 'overtri'].includes(family)) from = [155, 222];
  pose.equipment.push(band(from, pose.hand));
}

function cable(pose: Pose, { has }: Setting): Figure['cable'] {
  if (!has('high', 'low', 'adjustable')) return undefined;
  // The high pulley wins over the low one if both are listed, and an anchor set by the pose wins
  // over all three positions.
  const standard: Point = has('high') ? [295, 18] : has('low') ? [295, 221] : [295, 94];
  return { from: pose.anchor ?? standard, to: has('ankle') ? pose.foot : pose.hand };
}

function target(group: GroupKey, pose: Pose): Point {
  switch (group) {
    case 'chest':
      return mix(pose.shoulder, pose.hip, 0.2);
    case 'back':
      return mix(pose.shoulder, pose.hip, 0.4);
    case 'abs':
      return mix(pose.shoulder, pose.hip, 0.6);
    case 'glutes':
      return pose.hip;
    case 'thighs':
      return mid(pose.hip, pose.knee);
    case 'calves':
      return mid(pose.knee, pose.foot);
    case 'shoulders':
      return pose.shoulder;
    default:
      return mix(pose.shoulder, pose.elbow, 0.6);
  }
}

/** The figure of an exercise between its start pose (0) and its end pose (1). */
export function figureAt(exercise: Exercise, phase: number): Figure {
  // A phase outside the range stops at the nearest end: 1.3 becomes 1 and -0.2 becomes 0.
  const rules = setting(exercise, Math.min(1, Math.max(0, phase)));
  const { family, perSide } = exercise;
  const pose = standing();
  poses[family]?.(pose, rules);

  if (rules.has('landmine')) {
    pose.equipment.push(line([300, 223], pose.hand, 6), {
      kind: 'disc',
      at: [300, 223],
      radius: 7,
      role: 'landmine',
    });
    pose.loadKind = 'plate';
    pose.loadAt = pose.hand;
  }
  // The free hand rests on the hip.
  if (perSide && ['press', 'row', 'pulldown'].includes(family)) {
    // Has to precede `completeSides`, which leaves the arm alone once both hand and elbow are set.
    pose.otherHand = family === 'press' ? off(pose.hip, -13, 5) : off(pose.hip, 15, 10);
    pose.otherElbow = mid(pose.shoulder, pose.otherHand);
  }
  completeSides(pose, rules);
  heldBand(pose, rules);
  // A kind set by the pose or the landmine goes before the one derived from equipment.
  const kind = pose.loadKind ?? loadKind(rules);
  const pull = cable(pose, rules);
  // The cast leans on `completeSides` having filled the other limbs. Without a cable the key is
  // left out entirely, since spreading undefined adds nothing.
  return {
    ...(pose as Required<Pose>),
    loadKind: kind,
    loadAt: pose.loadAt ?? pose.hand,
    secondLoad: kind === 'db' && !perSide && !oneDumbbell.includes(family),
    ...(pull && { cable: pull }),
    target: target(exercise.group, pose),
  };
}
