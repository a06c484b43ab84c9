import { TavoAttention } from '../../agenda/attention/attention';
import { addDays, type DayString, day } from '../../ground/days';
import { type LifeLogbook, TavoLifeCore } from '../../life/life-core';
import type { Logbook, WeighIn } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';

type Weighed = LifeLogbook & Pick<Logbook, 'weights' | 'modulePreferences'>;

/** Whether weighing is something that somebody may be asked for. */
export const mayRemind = (logbook: Omit<Weighed, 'weights'>): boolean =>
  TavoModules.enabled(logbook, 'progress') && !TavoLifeCore.leftInPeace(logbook);

/** No weight of the last seven days is known. */
export function due(logbook: Weighed, today: DayString = day()): boolean {
  const first = addDays(today, -6);
  return mayRemind(logbook) && !logbook.weights.some(({ date }) => date >= first && date <= today);
}

/** The list may be in any order. */
export function latestUpTo(
  { weights }: Pick<Logbook, 'weights'>,
  today: DayString,
): WeighIn | undefined {
  let latest: WeighIn | undefined;
  for (const one of weights)
    if (one.date <= today && (!latest || one.date > latest.date)) latest = one;
  return latest;
}

const deviceKey = (): string => `${app.key()}-reminder`;

/** Put off for today, here or on another device. The flag outlives a logbook that is replaced. */
function measureDeferred(): boolean {
  const today = day();
  if (app.logbook().reminderDay === today) return true;
  try {
    return localStorage.getItem(deviceKey()) === today;
  } catch {
    return false;
  }
}

/** Whether the person is reminded of the weekly weigh-in. */
export const measureDue = (): boolean =>
  app.user() !== undefined && due(app.logbook()) && !measureDeferred();

/** The reminder is gone until tomorrow. */
export function snooze(): void {
  const today = day();
  app.commit((next) => {
    next.reminderDay = today;
  });
  try {
    localStorage.setItem(deviceKey(), today);
  } catch {
    // The logbook remembers it as well.
  }
  TavoAttention.refresh();
}
