/*
 * Checks how a raw answer becomes a report and what is calculated from it: changes, the scale of a
 * chart and the measured days. The cases spread a variation over one valid `answer`.
 */
import { expect, it } from 'vitest';
import { change, measuredDays, readReport, scaleTop } from './report';

/**
 * Holds no lists, so `readReport` has to fill them in. Measuring starts on the second of its three
 * days.
 */
const answer = {
  schemaVersion: 2,
  range: { from: '2026-03-01', to: '2026-03-03', days: 3 },
  totals: { actors: 50 },
  previous: { actors: 40 },
  quality: { comparisonCovered: true, firstEventDay: '2026-03-02' },
};

it('takes only an answer that it can show, and misses no list in it', () => {
  expect(readReport(answer)).toMatchObject({ daily: [], email: [] });
  const wrong = [null, [], { ...answer, schemaVersion: 1 }, { ...answer, quality: undefined }];
  expect(wrong.map(readReport)).toEqual([undefined, undefined, undefined, undefined]);
});

it.each([
  [50, 40, { percent: 25 }],
  [30, 40, { percent: -25 }],
  [5, 0, 'from zero'],
  [0, 0, 'none'],
  [5, undefined, 'unknown'],
])('tells how %s compares to %s before', (now, before, expected) => {
  const report = readReport({ ...answer, totals: { actors: now }, previous: { actors: before } })!;
  expect(change(report, 'actors')).toEqual(expected);
  // Without a covered comparison the counts do not matter, even 50 against 40.
  expect(change({ ...report, quality: {} }, 'actors')).toBe('unknown');
});

it.each([
  [[], 4],
  [[1], 4],
  [[5, 3], 8],
  [[9], 12],
])('draws %j on a scale up to %i', (values, top) => {
  // For [5, 3] the highest, 5, is rounded up to the next multiple of 4, which is 8.
  expect(scaleTop(values)).toBe(top);
});

it('leaves out the days before anything was measured', () => {
  const daily = ['2026-03-01', '2026-03-02', '2026-03-03'].map((day) => ({ day }));
  const report = readReport({ ...answer, daily })!;
  expect(measuredDays(report).map(({ day }) => day)).toEqual(['2026-03-02', '2026-03-03']);
  expect(measuredDays({ ...report, quality: {} })).toEqual([]);
});
