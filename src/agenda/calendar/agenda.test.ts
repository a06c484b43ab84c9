/*
 * Checks with a faked clock that a selection of today follows the date past midnight, while a
 * selection of another day stays where it was put.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { app } from '../../modules/app';
import { selectDay, selectedDay } from './agenda';

afterEach(() => {
  vi.useRealTimers();
});

it('moves along at midnight, except on another day', () => {
  // selectDay redraws the app, which this test does not have.
  Object.assign(app, { redraw() {} });
  vi.useFakeTimers({ now: new Date('2026-03-01T23:00') });
  selectDay('2026-03-04');
  selectDay('2026-03-01');
  vi.setSystemTime(new Date('2026-03-02T07:30'));
  expect(selectedDay()).toBe('2026-03-02');

  selectDay('2026-03-04');
  vi.setSystemTime(new Date('2026-03-03T07:30'));
  expect(selectedDay()).toBe('2026-03-04');
});
