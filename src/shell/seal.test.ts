import { expect, test } from 'vitest';
import { seal, sealedNote } from './seal';

const record = JSON.stringify({ data: { notes: 'é "x"', kg: 80.5 }, revision: 3, dirty: false });
const unclosed = record.slice(0, -1);
const sealed = seal(unclosed, '4-20', 'aaaa1111');

test('a sealed record reads as the same record', () => {
  const { seal: mark, ...rest } = JSON.parse(sealed);
  expect(rest).toEqual(JSON.parse(record));
  expect(mark).toContain('aaaa1111');
  expect(sealedNote(sealed, 'aaaa1111')).toBe('4-20');
  expect(sealedNote(seal(unclosed, '', 'aaaa1111'), 'aaaa1111')).toBe('');
});

test('a text of another length, or of another version, has no valid seal', () => {
  expect(sealedNote(sealed, 'bbbb2222')).toBeUndefined();
  expect(sealedNote(record, 'aaaa1111')).toBeUndefined();
  for (let at = 0; at < sealed.length; at++)
    expect(
      sealedNote(sealed.slice(0, at) + sealed.slice(at + 1), 'aaaa1111'),
      `${at}`,
    ).toBeUndefined();
});
