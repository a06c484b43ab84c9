/** A strength letter "A" to "F", or "sport_" + sport id + "_" + session number. */
export type WeekTaskId = string;
export type Intensity = 'light' | 'normal' | 'hard';

/** Weekdays count from 0, Monday. */
export interface WeekPreferences {
  version: 1;
  /** Absent counts as "fixed". */
  mode?: 'fixed' | 'flexible';
  days: number[];
  preferredOff?: number[];
  /** The most minutes of training on a weekday, by "0" to "6". */
  dayMinutes?: Record<string, number>;
  fixed: { task: WeekTaskId; weekday: number }[];
  intensities: Record<string, Intensity>;
}
