import { addMonths, day, monday, ordinal, validDate } from '../ground/days';
import { stage, week, weekCount } from '../training/preparation-core/calendar';
import {
  canIncrease,
  carryChanged,
  draft,
  exerciseSet,
  hasDraftInput,
  putOffIncrease,
  recommendation,
  sessionTitle,
} from '../training/preparation-core/drafts';
import { exercises } from '../training/preparation-core/exercises';
import {
  blocks,
  planForWeek,
  plans,
  rotationForWeek,
  rotations,
} from '../training/preparation-core/fixed-plan';
import { lastExercise } from '../training/preparation-core/history';
import { planFor, sessionKeys } from '../training/preparation-core/plan';
import { migrate, takeOver } from './migrate';
import { goalPoints, normalizeMilestones, validateMilestones } from './milestones';
import { recipeDiets, recipeExclusions, validateRecipePreferences } from './small-records';
import { fresh, validate } from './validate';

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
