import type { DayString } from '../app/logbook/days';

/** What the person shared about pregnancy, recovery and breastfeeding; '' means not given. */
export interface HealthProfile {
  version: 1;
  situation: 'unknown' | 'none' | 'pregnant' | 'recovery';
  dueDate: DayString | '';
  endedDate: DayString | '';
  breastfeeding: 'unknown' | 'none' | 'mixed' | 'exclusive';
  checkAfter: DayString | '';
  consentAt: DayString | '';
  trainingReview: boolean;
}

export interface TrainingPause {
  version: 1;
  active: boolean;
  started: DayString;
  until: DayString | '';
  remind: boolean;
  token: string;
}
