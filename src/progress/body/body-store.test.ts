/*
 * Tests storing and joining body measurements against a fixed today. A small logbook with two
 * weigh-ins serves each case, with body measurements added where needed. The cases cover moving,
 * emptying, refused days and the joined list.
 */
import { describe, expect, it } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { TavoBodyCore } from './body-core';

/**
 * Lies between the two weigh-ins below, so the second one is in the future.
 */
const today = '2026-03-10';
const logbook = (measurements: { date: string; values: object; fat?: number }[] = []): Logbook => ({
  ...TrainingCore.fresh(),
  weights: [
    { date: '2026-03-05', kg: 80 },
    { date: '2026-03-12', kg: 79 },
  ],
  ...(measurements.length > 0 && {
    bodyProgress: { version: 1, enabled: false, model: null, height: 180, measurements },
  }),
});

describe('storing a measurement', () => {
  it('moves an edited one onto what stands on its new day', () => {
    const state = logbook([
      { date: '2026-03-03', values: { waist: 90 } },
      { date: '2026-03-05', values: { waist: 91, hips: 99 }, fat: 20 },
    ]);
    const next = TavoBodyCore.store(
      state,
      { date: '2026-03-05', values: { waist: 88 } },
      '2026-03-03',
      today,
    );
    // The new waist wins over 91, the hips and fat that were not measured again stay, and the old
    // day is gone.
    expect(next.bodyProgress?.measurements).toEqual([
      { date: '2026-03-05', values: { waist: 88, hips: 99 }, fat: 20 },
    ]);
    expect(next.bodyProgress?.height).toBe(180);
    // The given logbook must not change, as storing works on a copy.
    expect(state.bodyProgress?.measurements).toHaveLength(2);
  });

  it('removes what is emptied, and makes no record for nothing', () => {
    const empty = { date: '2026-03-03', values: {} };
    const next = TavoBodyCore.store(
      logbook([{ ...empty, fat: 20 }]),
      empty,
      empty.date,
      today,
      null,
    );
    // The record existed, so it stays without measurements, and the null height removes the 180.
    expect(next.bodyProgress).toEqual({
      version: 1,
      enabled: false,
      model: null,
      measurements: [],
    });
    expect(TavoBodyCore.store(logbook(), empty, null, today, null).bodyProgress).toBeUndefined();
  });

  // One day after today, and a day that does not exist. As text the latter comes before today, so
  // only the validity check can refuse it.
  it.each(['2026-03-11', '2026-02-30'])('refuses the day %s', (date) => {
    expect(() => TavoBodyCore.store(logbook(), { date, values: {} }, null, today)).toThrow(
      'Kies vandaag of een eerdere meetdatum.',
    );
  });
});

it('joins the weigh-in and the body of a day up to today', () => {
  // Given newest first on purpose of the check: the result must be sorted, and the weigh-in of 12
  // March left out.
  const state = logbook([
    { date: '2026-03-05', values: { hips: 100 }, fat: 25 },
    { date: '2026-03-01', values: { arm: 30 } },
  ]);
  expect(TavoBodyCore.moments(state, today)).toEqual([
    { date: '2026-03-01', kg: null, values: { arm: 30 } },
    { date: '2026-03-05', kg: 80, values: { hips: 100 }, fat: 25 },
  ]);
});
