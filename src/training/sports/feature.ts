import { TavoSessions } from '../../agenda/sessions/sessions';
import type { Feature } from '../../modules/feature';
import {
  followSportClocks,
  followTime,
  forgetSportClocks,
  pauseSports,
  SPORT_CLOCKS_KEY,
  screen,
  sportRuns,
  sportSessions,
} from './clocks';

/** The sessions of every sport but strength, with a clock for whoever wants one. */
export const feature = {
  start: { PelaCoach: () => TavoSessions.connectSport(sportSessions) },
  events: {
    storage(event) {
      const { key } = event as StorageEvent;
      if (key === SPORT_CLOCKS_KEY || key === null) followSportClocks();
    },
    // Kept by the browser for the way back, the page heard nothing of other tabs meanwhile.
    pageshow: followSportClocks,
  },
  training: sportRuns,
  pauseTraining: pauseSports,
  everySecond: followTime,
  everyMoment: () => screen.part?.tick(),
  wipe: forgetSportClocks,
} as const satisfies Feature;
