import { addDays, byDate, type DayString } from '../../ground/days';
import type { Logbook, Run } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import type { WeekItem } from '../week/week-items';
import { PelaSports } from './sports';

type Moved = Pick<Logbook, 'coaching'> & Partial<Pick<Logbook, 'activities' | 'runs'>>;

function isIn(monday: DayString): (record: { date: DayString }) => boolean {
  const after = addDays(monday, 7);
  return ({ date }) => date >= monday && date < after;
}

const tasksKept = ({ activities = [] }: Moved, monday: DayString): ReadonlySet<string> =>
  new Set(activities.filter(isIn(monday)).map(({ task }) => task));

/**
 * The runs of a week that were written in the running log itself, each under the planned run it
 * stands for: the first that nothing was kept for.
 */
export function looseRuns(logbook: Moved, monday: DayString): ReadonlyMap<string, Run> {
  const { coaching, activities = [], runs = [] } = logbook;
  const kept = new Set(activities.map(({ id }) => `activity-${id}`));
  const isThen = isIn(monday);
  const done = tasksKept(logbook, monday);
  const open = (coaching?.intake.sports?.running ?? [])
    .map((_, index) => `sport_running_${index}`)
    .filter((task) => !done.has(task));
  const loose = runs.filter((run) => isThen(run) && !kept.has(run.id)).sort(byDate);
  return new Map(loose.slice(0, open.length).map((run, index) => [open[index]!, run]));
}

/** The sport sessions of which something was kept in the week of a Monday. */
export const sportsDone = (logbook: Moved, monday: DayString): ReadonlySet<string> =>
  new Set([...tasksKept(logbook, monday), ...looseRuns(logbook, monday).keys()]);

/** The week's sessions of every chosen sport except strength; none while the plan is blocked. */
export function sportsTasks(logbook: Moved, monday: DayString): WeekItem[] {
  const { coaching } = logbook;
  if (!coaching || PelaCoachCore.blocked(coaching.intake)) return [];
  const { sports = {}, openTime = [] } = coaching.intake;
  const done = sportsDone(logbook, monday);
  return Object.entries(sports)
    .filter(([sport]) => sport !== 'strength')
    .flatMap(([sport, sessions]) =>
      sessions.map((minutes, index): WeekItem => {
        const id = `sport_${sport}_${index}`;
        const open = openTime.includes(sport);
        return {
          id,
          kind: sport,
          name: PelaSports.byId[sport]?.name ?? 'Sport',
          symbol: '↗',
          minutes,
          open,
          session: index + 1,
          sessions: sessions.length,
          detail: `${open ? 'Vrije duur' : `${minutes} minuten`} · sessie ${index + 1}`,
          done: done.has(id),
        };
      }),
    );
}
