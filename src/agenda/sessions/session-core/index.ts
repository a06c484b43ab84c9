import {
  correctedMinutes,
  elapsed,
  formatDuration,
  minutesAtEnd,
  parseDuration,
} from './durations';
import { validCooking } from './record';
import { stepTimers } from './step-timers';

/** The rules of everything that is live: the timers of a dish and the clocks of a sport. */
export const TavoSessionCore = {
  timers: stepTimers,
  validCooking,
  formatDuration,
  parseDuration,
  correctedMinutes,
  minutesAtEnd,
  elapsed,
};
