import { day } from '../ground/days';
import { goalPoints, stage, week, weekCount } from './calendar';
import {
  canIncrease,
  carryChanged,
  draft,
  exerciseSet,
  hasDraftInput,
  putOffIncrease,
  recommendation,
  sessionTitle,
} from './drafts';
import { exercises } from './exercises';
import { blocks, planForWeek, plans, rotationForWeek, rotations } from './fixed-plan';
import { lastExercise } from './history';
import { migrate, takeOver } from './migrate';
import { validateMilestones } from './milestones';
import { planFor, sessionKeys } from './plan';
import { validateRecipePreferences } from './small-records';
import { fresh, validate } from './validate';

export type { GoalPoint, Stage } from './calendar';
export type { Recommendation } from './drafts';
export type { ExerciseDefinition } from './exercises';
export type { Block, Rotation, Weeks } from './fixed-plan';
export type { Performance } from './history';
export type { DayPlan, PlannedExercise } from './plan';

/** The rules of the logbook: making, checking and reading it, and building strength workouts. */
export const TrainingCore = {
  fresh,
  validate,
  migrate,
  takeOver,

  day,
  week,
  stage,
  weekCount,

  validateMilestones,
  goalPoints,

  validateRecipePreferences,

  exercises,
  plans,
  rotations,
  blocks,
  rotationForWeek,
  planForWeek,

  sessionKeys,
  planFor,
  draft,
  exerciseSet,
  recommendation,
  lastExercise,
  putOffIncrease,
  hasDraftInput,
  carryChanged,
  canIncrease,
  sessionTitle,
};
