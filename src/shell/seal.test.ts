import { expect, test } from 'vitest';
import { isSealed, seal } from './seal';

const record = JSON.stringify({ data: { notes: 'é "x"', kg: 80.5 }, revision: 3, dirty: false });
const sealed = seal(record, 'aaaa1111');

test('a sealed record reads as the same record', () => {
  const { seal: mark, ...rest } = JSON.parse(sealed);
  expect(rest).toEqual(JSON.parse(record));
  expect(mark).toContain('aaaa1111');
  expect(isSealed(sealed, 'aaaa1111')).toBe(true);
});

test('a text of another length, or of another version, has no valid seal', () => {
  expect(isSealed(sealed, 'bbbb2222')).toBe(false);
  expect(isSealed(record, 'aaaa1111')).toBe(false);
  for (let at = 0; at < sealed.length; at++)
    expect(isSealed(sealed.slice(0, at) + sealed.slice(at + 1), 'aaaa1111'), `${at}`).toBe(false);
});
