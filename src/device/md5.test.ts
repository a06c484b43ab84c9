import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { md5 } from './md5';

test('the digest is the one that everybody knows, whatever the length and the place in memory', () => {
  for (let length = 0; length < 200; length++) {
    const bytes = Uint8Array.from({ length }, (_, at) => at * 7 + length);
    for (const part of [bytes, bytes.subarray(1)])
      expect(md5(part)).toBe(createHash('md5').update(part).digest('hex'));
  }
});
