/*
 * Checks that `mainLens` picks a camera by its label alone, preferring the main rear lens, and
 * gives nothing when no label points to one.
 */
import { expect, test } from 'vitest';
import { mainLens } from './camera';

test.each([
  [['camera2 1, facing front', 'camera2 2, facing back', 'camera2 0, facing back'], 2],
  [['Back Ultra Wide Camera', 'Back Camera', 'Back Telephoto Camera', 'Front Camera'], 1],
  [['Back Dual Wide Camera', 'Back Camera'], 0],
  [['Rear 2x', 'Rear 1.0x', 'Achterzijde'], 1],
  [['FaceTime HD Camera', ''], undefined],
  [['Voorzijde', 'Selfie'], undefined],
])('of %j the lens that reads small print is chosen', (labels, expected) => {
  // Ids follow the position in the list, so `expected` is an index.
  const devices = labels.map((label, place) => ({ deviceId: `id${place}`, label }));
  expect(mainLens(devices)?.deviceId).toBe(expected === undefined ? undefined : `id${expected}`);
});
