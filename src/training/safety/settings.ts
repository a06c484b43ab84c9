import type { SettingsPart } from '../../modules/feature';
import { checkInCard } from './check-in-preference';

export const safetySettings = {
  cards: { checkIn: checkInCard },
  synonyms: {
    '#checkin-card':
      'check-in checkin slaap sleep energie energy motivatie motivation training workout',
  },
} as const satisfies SettingsPart;
