import { expect, onTestFinished, test, vi } from 'vitest';
import { Limiter, Turns } from './limits';

test.each([
  ['who came first goes first', false, [0, 1, 2, 3, 4, 5]],
  ['who came last and who came first go by turns', true, [0, 1, 5, 2, 4, 3]],
])('%s', async (_, latestFirst, order) => {
  const turns = new Turns(2, latestFirst);
  const begun: number[] = [];
  const ends: (() => void)[] = [];
  const all = [0, 1, 2, 3, 4, 5].map((number) =>
    turns.take('anna', async () => {
      begun.push(number);
      await new Promise<void>((end) => ends.push(end));
      // A failure is the end of a turn too.
      if (number === 1) throw new Error('failed');
    }),
  );
  const outcomes = Promise.allSettled(all);
  for (const underway of [2, 3, 4, 5, 6, 6, 6]) {
    await vi.waitFor(() => expect(begun).toHaveLength(underway));
    ends.shift()?.();
  }
  expect(begun).toEqual(order);
  expect((await outcomes).filter(({ status }) => status === 'rejected')).toHaveLength(1);
  expect(await turns.take('anna', async () => 'free again')).toBe('free again');
});

test('whoever comes after thousands that wait is refused', async () => {
  const turns = new Turns(1);
  let end = () => {};
  void turns.take('anna', () => new Promise<void>((ended) => (end = ended)));
  const all = Array.from({ length: 5001 }, async (_, number) =>
    turns.take('anna', async () => number),
  );
  await expect(all.pop()).rejects.toThrow('over_request_rate_limit');
  end();
  expect(await Promise.all(all)).toHaveLength(5000);
});

test('nobody waits for the turns of another', async () => {
  const turns = new Turns(1);
  void turns.take('anna', () => new Promise(() => {}));
  expect(await turns.take('bo', async () => 'at once')).toBe('at once');
});

test('a limit counts amounts, for each key, within its time', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const limiter = new Limiter(10, 1000);
  expect([limiter.take('anna', 6), limiter.take('anna', 5), limiter.take('anna', 4)]).toEqual([
    true,
    false,
    true,
  ]);
  expect([limiter.take('anna'), limiter.take('bo')]).toEqual([false, true]);
  limiter.forgive('anna');
  expect(limiter.taken('anna')).toBe(6);
  vi.setSystemTime(Date.now() + 1001);
  expect(limiter.taken('anna')).toBe(0);
  expect(limiter.take('anna', 10)).toBe(true);
});

test('a crowd of made-up keys pushes out the oldest, not who was just refused', () => {
  const limiter = new Limiter(1, 60_000);
  for (let key = 0; key < 15_000; key += 1) limiter.take(`${key}`);
  expect([limiter.take('14999'), limiter.take('0')]).toEqual([false, true]);
});
