/*
 * Pins down the rules of the metrics core: which events and properties pass sanitizing, which
 * items a full queue gives up, and where the bucket labels change. The functions are called
 * directly, without any network or page.
 */
import { expect, test } from 'vitest';
import { TavoMetricsCore } from './metrics-core';

const { bucketCount, bucketMinutes, EVENTS, queue, sanitize } = TavoMetricsCore;

test('only known events leave, with a few short properties', () => {
  expect(EVENTS).toHaveLength(29);
  expect(sanitize('route_goal', {})).toBeUndefined();
  expect(sanitize('view', ['home'])).toEqual({ event: 'view', props: {} });
  // Upper and digit1 fail on their key; nothing, record and infinite fail on their value.
  const { props } = sanitize('view', {
    text: 'x'.repeat(50),
    Upper: 1,
    digit1: 1,
    nothing: null,
    record: {},
    infinite: Number.POSITIVE_INFINITY,
    list: [...Array(12).keys(), 'a', {}],
    truth: false,
  })!;
  expect(props).toEqual({
    text: 'x'.repeat(40),
    list: ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9'],
    truth: false,
  });
  const ten = Object.fromEntries([...'abcdefghij'].map((key) => [key, 1]));
  expect(Object.keys(sanitize('view', ten)!.props).join('')).toBe('abcdefgh');
});

test('the queue keeps the newest, and what came back goes first', () => {
  const waiting = queue<number>(5);
  for (let item = 1; item <= 6; item++) waiting.push(item);
  expect(waiting.peek()).toEqual([2, 3, 4, 5, 6]);
  // Takes 2 and 3. With 7 added and both put back there are six items, so 2, the oldest, is
  // dropped again.
  const chunk = waiting.take(2);
  waiting.push(7);
  waiting.requeue(chunk);
  expect(waiting.peek()).toEqual([3, 4, 5, 6, 7]);
});

// A bound belongs to the bucket above it: 15 is no longer '<15'.
test.each<[unknown, string]>([
  [14.9, '<15'],
  ['long', '<15'],
  [Number.NaN, '<15'],
  [15, '15-30'],
  [30, '30-45'],
  [59.9, '45-60'],
  [60, '60+'],
])('%s minutes count as %s', (minutes, label) => expect(bucketMinutes(minutes)).toBe(label));

test.each<[unknown, string]>([
  [0.5, '0'],
  [1, '1'],
  [3, '2-3'],
  [6, '4-6'],
  [7, '7+'],
])('%s times count as %s', (count, label) => expect(bucketCount(count)).toBe(label));
