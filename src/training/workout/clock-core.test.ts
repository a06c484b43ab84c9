/*
 * Checks the workout clock and its rest on made-up moments in milliseconds, handed in as the
 * present time, so nothing has to wait. The functions change the clock they are given, so within a
 * test each call builds on the ones before it.
 */
import { describe, expect, it } from 'vitest';
import {
  beginRest,
  clockOf,
  endDueRest,
  extendRest,
  pause,
  readClocks,
  restLeft,
  run,
  seconds,
  timeLabel,
  type WorkoutClock,
} from './clock-core';

const fresh = (): WorkoutClock => clockOf(undefined);

describe('the clock of a workout', () => {
  it('counts real time, over pauses and a sleeping page, up to a day', () => {
    const clock = fresh();
    run(clock, 10_000);
    expect(seconds(clock, 100_000)).toBe(90);
    pause(clock, 100_000);
    expect(seconds(clock, 900_000)).toBe(90);
    run(clock, 900_000);
    // A second run must not move the start: 90 s kept plus 60 s since 900,000 makes 150, not 100.
    run(clock, 950_000);
    expect(seconds(clock, 960_000)).toBe(150);
    expect(seconds(clock, 30 * 3_600_000)).toBe(86_400);
    // A clock that was put back.
    expect(seconds({ ...fresh(), elapsed: 1200, running: true, start: 3_600_000 }, 0)).toBe(1200);
  });

  it.each([
    ['nothing', undefined],
    ['a text for running', { elapsed: 5, start: 0, rest: 0, running: 'true' }],
    ['no elapsed time', { elapsed: null, start: 0, rest: 0, running: true }],
  ])('goes on from the kept seconds when %s was stored', (_, kept) => {
    // One bad field discards the whole record, so its own 5 seconds are not used either.
    expect(clockOf(kept, 95)).toEqual({ elapsed: 95, start: 0, running: false, rest: 0 });
    expect(clockOf(kept, 'veel').elapsed).toBe(0);
  });

  // Null and the empty text are read as '{}', while '{stuk' makes the parser throw, which is
  // caught.
  it.each([null, '', 'null', '[]', '3', '{stuk'])('has none on a device that kept %j', (text) => {
    expect(readClocks(text)).toEqual({});
  });

  // Parts of a second round up, so 59.2 shows as a full minute.
  it.each([
    [59.2, '01:00'],
    [-3, '00:00'],
    [86_400, '1440:00'],
  ])('writes %s seconds as %s', (value, label) => expect(timeLabel(value)).toBe(label));
});

describe('the rest', () => {
  it('does not last an hour when the device puts its clock back', () => {
    const clock = fresh();
    beginRest(clock, 3_600_000);
    // The rest ends at 3,660,000, here 70 s away, which a rest of at most 180 s allows. At 10,000
    // it would be 3,650 s away, so it is ended.
    expect(endDueRest(clock, 3_590_000)).toBeUndefined();
    expect(endDueRest(clock, 10_000)).toBe('silent');
    expect(clock.rest).toBe(0);
  });

  it('grows by minutes, to three at most, on a scale that grows with it', () => {
    const clock = fresh();
    expect(restLeft(clock)).toBe(60);
    beginRest(clock, 0);
    const state = () => [restLeft(clock, 35_000), clock.restDuration];
    expect(state()).toEqual([25, 60]);
    extendRest(clock, 35_000);
    expect(state()).toEqual([85, 120]);
    extendRest(clock, 35_000);
    expect(state()).toEqual([145, 180]);
    extendRest(clock, 35_000);
    // 145 + 60 would be 205, so both the time left and the scale stop at 180.
    expect(state()).toEqual([180, 180]);
    expect(extendRest(clock, 35_000)).toBe(false);
  });

  it('begins with one minute when none runs', () => {
    // What is left over from an earlier rest doesn't count while rest is 0.
    const clock = { ...fresh(), restRemaining: 180, restDuration: 180 };
    extendRest(clock, 0);
    expect([restLeft(clock, 0), clock.restDuration]).toEqual([60, 60]);
  });

  // The rest ends at 60,000: 3 s late still chimes, 8 s is past the limit of 5.
  it.each([
    [59_999, undefined],
    [63_000, 'chime'],
    [68_000, 'silent'],
  ])('of a minute, seen after %s ms, ends: %s', (now, end) => {
    const clock = fresh();
    beginRest(clock, 0);
    expect(endDueRest(clock, now)).toBe(end);
    if (end) expect(restLeft(clock, now)).toBe(0);
  });
});
