import { addMonths, day, monday, ordinal, validDate } from '../ground/days';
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
import { normalizeMilestones, validateMilestones } from './milestones';
import { planFor, sessionKeys } from './plan';
import { recipeDiets, recipeExclusions, validateRecipePreferences } from './small-records';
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
  validDate,
  ordinal,
  addMonths,
  monday,
  week,
  stage,
  weekCount,

  validateMilestones,
  normalizeMilestones,
  goalPoints,

  validateRecipePreferences,
  recipeExclusions,
  recipeDiets,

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
