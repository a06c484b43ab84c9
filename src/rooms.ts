import { feature as agenda } from './agenda/feature';
import { feature as developer } from './developer/feature';
import { feature as home } from './home/feature';
import { feature as life } from './life/feature';
import { feature as nutrition } from './nutrition/feature';
import { feature as offline } from './offline/feature';
import { feature as body } from './progress/body-view/feature';
import { feature as dashboard } from './progress/dashboard/feature';
import { feature as measurement } from './progress/measurement/feature';
import { feature as progress } from './progress/page/feature';
import { feature as recipes } from './recipes/feature';
import { feature as rewards } from './rewards/feature';
import { feature as settings } from './settings/feature';
import { feature as account } from './shell/feature';
import { feature as plan } from './training/plan/feature';
import { feature as safety } from './training/safety/feature';
import { feature as sports } from './training/sports/feature';
import { feature as strengthIndex } from './training/strength-index/feature';
import { feature as week } from './training/week/feature';
import { feature as workout } from './training/workout/feature';

/** Everything the application is made of. What rooms do for the same press happens in this order. */
export const rooms = [
  account,
  plan,
  week,
  safety,
  strengthIndex,
  sports,
  workout,
  life,
  agenda,
  nutrition,
  recipes,
  measurement,
  progress,
  rewards,
  dashboard,
  body,
  home,
  settings,
  offline,
  developer,
] as const;
