import { addDays, day } from '../../src/ground/days';
import { sampleLogbook } from '../../src/logbook/sample';
import type { Activity, Logbook } from '../../src/logbook/types';
import { settledLogbook } from './app';

/** Ups and downs as of a real body and real weeks, the same each time. */
const sway = (count: number): number =>
  Math.sin(count * 1.7) * 0.5 + Math.sin(count * 0.31) * 0.8 + Math.sin(count * 0.047);

const others = ['cycling', 'swimming', 'yoga'] as const;

/**
 * Somebody who weighs themselves every day and trains most days, up to today. Of the diary only the
 * last months are there, and of every workout the three benchmarks: five years of it all would
 * outgrow what is stored.
 */
export function years(days: number, today = day()): Logbook {
  const { strengthIndex, sessions, runs, tracker, bodyProgress, coaching } = sampleLogbook(
    days,
    today,
  );
  const first = addDays(today, 1 - days);
  const period = strengthIndex!.periods[0]!;
  const recent = addDays(today, -120);
  const isRecent = ({ date }: { date: string }) => date > recent;
  const weeks = Array.from({ length: Math.floor(days / 7) }, (_, week) => week);
  return settledLogbook({
    coaching: coaching!,
    strengthIndex: { ...strengthIndex!, periods: [{ ...period, startedAt: 0 }] },
    bodyProgress: bodyProgress!,
    profile: {
      startDate: first,
      startWeight: 88,
      milestones: [
        { date: addDays(today, 60), kg: 74 },
        { date: addDays(today, 150), kg: 72 },
      ],
    },
    weights: Array.from({ length: days }, (_, count) => ({
      date: addDays(first, count),
      kg: Math.round((88 - (12 * count) / days + sway(count)) * 10) / 10,
    })),
    // Some weeks of illness and holidays.
    sessions: sessions
      .filter((_, count) => count % 40 > 5)
      .map((session, count) => ({
        ...session,
        sets: session.sets.slice(0, 3).map((set, index) => ({
          ...set,
          exercise: period.anchors[index]!.id,
          benchmarkPeriod: period.id,
          rows: set.rows.map((row) => ({ ...row, kg: 20 + Math.round(count / 12 + sway(count)) })),
        })),
      })),
    runs: runs.map((run, count) => ({
      ...run,
      distanceKm: Math.round((4 + (3 * count) / runs.length + sway(count) / 2) * 10) / 10,
    })),
    activities: weeks.flatMap((week) =>
      others.map(
        (sport, index): Activity => ({
          id: `${sport}-${week}`,
          task: `sport_${sport}_0`,
          sport,
          notes: '',
          effort: 'goed',
          date: addDays(first, 7 * week + index),
          minutes: 35 + Math.round(5 * sway(week + index)),
          distance: sport === 'yoga' ? null : sport === 'cycling' ? 18 + (week % 5) : 1.2,
        }),
      ),
    ),
    tracker: {
      ...tracker,
      goals: { ...tracker.goals, kcal: 2100 },
      goalSetupDone: true,
      entries: tracker.entries.filter(isRecent),
      water: tracker.water.filter(isRecent),
    },
  });
}
