import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../modules/app';
import { selectDay, selectedDay, showDay, shownDay } from './session';

beforeEach(() => {
  Object.assign(app, { user: () => ({ id: 'w' }) });
  vi.useFakeTimers({ now: new Date('2026-03-02T23:00') });
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['the diary page', selectDay, selectedDay],
  ['Home', showDay, shownDay],
])('%s moves along at midnight, except on a past day', (_, choose, chosen) => {
  choose('2026-03-01');
  choose('2026-03-02');
  vi.setSystemTime(new Date('2026-03-03T07:30'));
  expect(chosen()).toBe('2026-03-03');

  choose('2026-03-01');
  vi.setSystemTime(new Date('2026-03-04T07:30'));
  expect(chosen()).toBe('2026-03-01');
});
