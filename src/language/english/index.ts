import { agendaPhrases } from './agenda';
import { cloudPhrases } from './cloud';
import { commonPhrases } from './common';
import { contentPhrases } from './content';
import { dailyPhrases } from './daily';
import { developerPhrases } from './developer';
import { exercisePhrases } from './exercises';
import { fixedPlanPhrases } from './fixed-plan';
import { foodPhrases } from './foods';
import { injuryPhrases } from './injuries';
import { lifePhrases } from './life';
import { logbookPhrases } from './logbook';
import { motionPhrases } from './motion3d';
import { nutritionPhrases } from './nutrition';
import { planPhrases } from './plan';
import { recipePhrases } from './recipes';
import { pushPhrases } from './reminders';
import { sessionPhrases } from './sessions';
import { settingsPhrases } from './settings';
import { shellPhrases } from './shell';
import { sportPhrases } from './sports';
import { workoutPhrases } from './workout';

/** A Dutch text and its English twin. */
export type PhrasePair = readonly [dutch: string, english: string];

/** Every phrase of the interface, in the order in which the files are named here. */
export const TavoEnglish: readonly PhrasePair[] = [
  ...agendaPhrases,
  ...cloudPhrases,
  ...commonPhrases,
  ...contentPhrases,
  ...dailyPhrases,
  ...developerPhrases,
  ...exercisePhrases,
  ...fixedPlanPhrases,
  ...foodPhrases,
  ...injuryPhrases,
  ...lifePhrases,
  ...logbookPhrases,
  ...nutritionPhrases,
  ...motionPhrases,
  ...planPhrases,
  ...pushPhrases,
  ...recipePhrases,
  ...sessionPhrases,
  ...settingsPhrases,
  ...shellPhrases,
  ...sportPhrases,
  ...workoutPhrases,
];
