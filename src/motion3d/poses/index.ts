/*
 * Turns an exercise id and a phase into a finished pose record. The pose function looks the
 * exercise up, wraps it in a Draft and lets ruleOf choose one Rule; that rule fills in the draft,
 * finish completes it and draft.record reads the result out. The steps pass their work on through
 * the draft, and a new one is made for each call, so one phase doesn't inherit positions from
 * another.
 */
import type { FamilyKey } from '../../training/exercises';
import { demos } from '../demos';
import { armWork } from './arms';
import { phaseAt, phaseOneWay, secondsAt } from './cycle';
import { Draft, type Rule } from './draft';
import { finish } from './finish';
import {
  calves,
  legMachines,
  onAllFours,
  sideLyingHips,
  slidingCurls,
  standingCableLeg,
} from './isolation';
import { floorCore, lyingWork, proneRaises, sidePlanks, sideRotation, supported } from './lying';
import {
  bentOver,
  cableCrunch,
  kneelingPulldowns,
  pullUps,
  seatedRows,
  straightArmPulldowns,
} from './pulling';
import type { PoseRecord } from './record';
import { bridges, hinges, lateralSteps, lunges, squats } from './standing';
import { clamp } from './vectors';

export type { PoseRecord } from './record';

/**
 * Consulted only after the special cases in ruleOf have failed. A family without an entry, such as
 * press, falls back to armWork.
 */
const byFamily: Partial<Record<FamilyKey, Rule>> = {
  squat: squats,
  bridge: bridges,
  lunge: lunges,
  stepup: lunges,
  lateral: lateralSteps,
  hinge: hinges,
  pushup: supported,
  scapula: supported,
  plank: supported,
  rollout: supported,
  inverted: supported,
  wallpush: supported,
  skull: lyingWork,
  legext: legMachines,
  legcurl: legMachines,
  slidecurl: slidingCurls,
  calf: calves,
  seatedcalf: calves,
  tibialis: calves,
  birddog: onAllFours,
  clam: sideLyingHips,
  deadbug: floorCore,
  situp: floorCore,
  reversecrunch: floorCore,
  legraise: floorCore,
  sideplank: sidePlanks,
  sidebridge: sidePlanks,
  pullup: pullUps,
  pulldown: kneelingPulldowns,
  row: seatedRows,
  bentrow: bentOver,
  yraise: proneRaises,
};

/** Some families are done in several positions. */
function ruleOf({ exercise, has, is, family }: Draft): Rule {
  if (family('press', 'fly', 'pullover') && !has('adjustable', 'high')) return lyingWork;
  if (family('pullover') && has('high')) return straightArmPulldowns;
  if (family('overtri') && has('rack')) return supported;
  if (family('kickback', 'abduct'))
    return is('Zijliggende') ? sideLyingHips : has('low') ? standingCableLeg : onAllFours;
  if (family('rotation') && is('Zijliggende')) return sideRotation;
  if (family('crunch')) return has('high') ? cableCrunch : floorCore;
  // The Spider test ignores the family, so it must come before the table lookup.
  if ((family('reversefly') && !has('band')) || is('Spider')) return bentOver;
  return byFamily[exercise.family] ?? armWork;
}

/** The figure of an exercise between its start pose (0) and its end pose (1). */
function pose(id: string, phase: number): PoseRecord {
  const exercise = demos.get(id)?.exercise;
  if (!exercise) throw new Error('Onbekende 3D-oefening');
  // A phase that is missing or not a number counts as 0, the start pose, instead of spreading NaN
  // through the coordinates.
  const draft = new Draft(exercise, clamp(Number(phase) || 0));
  ruleOf(draft)(draft);
  finish(draft);
  return draft.record(id);
}

export const TavoMotion3DCore = { demos, pose, phaseAt, phaseOneWay, secondsAt };
