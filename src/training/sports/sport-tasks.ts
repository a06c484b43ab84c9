import { addDays, type DayString } from '../../ground/days';
import type { Logbook } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import type { WeekItem } from '../week/week-items';
import { PelaSports } from './sports';

/** The week's sessions of every chosen sport except strength; none while the plan is blocked. */
export function sportsTasks(
  { coaching, activities = [] }: Pick<Logbook, 'coaching' | 'activities'>,
  monday: DayString,
): WeekItem[] {
  if (!coaching || PelaCoachCore.blocked(coaching.intake)) return [];
  const { sports = {}, openTime = [] } = coaching.intake;
  const after = addDays(monday, 7);
  const done = new Set(
    activities.filter(({ date }) => date >= monday && date < after).map(({ task }) => task),
  );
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
