import { TavoStrengthLayout } from '../split-core';
import { asAsked } from './asked';
import { blocked } from './blocked';
import { calories } from './calories';
import {
  apparatusOk,
  availability,
  candidates,
  duration,
  equipmentSet,
  estimate,
  loadAdvice,
  repTarget,
} from './exercises';
import {
  activities,
  defaults,
  gymEquipment,
  gymStyle,
  gymStyles,
  openTime,
  validateIntake,
} from './intake';
import { propose } from './propose';
import { plan, storedItem, validate } from './record';
import { generate } from './sessions';
import { planLetters } from './types';

export type { CalorieEstimate } from './calories';
export type { Proposal } from './propose';
export type * from './types';

/** The rules of the coach: the intake, the plans made from it and the daily energy estimate. */
export const PelaCoachCore = {
  layout: TavoStrengthLayout,
  planTitle: TavoStrengthLayout.title,
  keys: planLetters,

  defaults,
  activities,
  gymStyles,
  gymStyle,
  gymEquipment,
  openTime,
  validateIntake,
  blocked,

  equipmentSet,
  apparatusOk,
  availability,
  candidates,
  estimate,
  duration,
  repTarget,
  loadAdvice,

  generate,
  propose,
  asAsked,
  validate,
  plan,
  storedItem,
  calories,
};
