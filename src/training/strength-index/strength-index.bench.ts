import { bench, describe } from 'vitest';
import { addDays, monday } from '../../ground/days';
import { sampleLogbook } from '../../logbook/sample';
import type { Logbook } from '../../logbook/types';
import { TavoStrengthIndex } from '.';

const SESSIONS = 1000;
const LAST = '2026-06-30';
const DAYS = Math.ceil((SESSIONS / 3) * 7);

/** Trains three times a week, with the three benchmarks in every workout. */
const { strengthIndex, sessions } = sampleLogbook(DAYS, LAST);
const period = {
  ...strengthIndex!.periods[0]!,
  startDate: monday(addDays(LAST, -DAYS)),
  startedAt: 0,
};
const marked = sessions.map((session) => ({
  ...session,
  sets: session.sets.map((set, index) => ({
    ...set,
    exercise: period.anchors[index]?.id ?? set.exercise,
    benchmarkPeriod: period.id,
  })),
}));
// Read from text, as every stored logbook is.
const history: Pick<Logbook, 'sessions' | 'strengthIndex'> = JSON.parse(
  JSON.stringify({ strengthIndex: { ...strengthIndex!, periods: [period] }, sessions: marked }),
);

describe(`a history of ${sessions.length} workouts`, () => {
  bench('the strength index of every week', () => {
    TavoStrengthIndex.series(history, LAST);
  });
});
