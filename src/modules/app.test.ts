/*
 * Checks that askWith takes its turn while a part loads, reminds once it is there, and stays
 * silent after a change of account.
 */
import { expect, test, vi } from 'vitest';
import { later } from '../kit/later';
import { app, askWith } from './app';

test('a question whose part is on its way keeps its turn, and nobody else is asked it', async () => {
  const remind = vi.fn();
  let id = 'anna';
  Object.assign(app, { remind, user: () => ({ id }) });
  const ask = vi.fn();
  const part = later(async () => 'part');

  expect(askWith(part, ask)).toBe(true);
  expect(ask).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(remind).toHaveBeenCalledOnce());
  askWith(part, ask);
  expect(ask).toHaveBeenCalledExactlyOnceWith('part');

  const slow = later(async () => 'slow');
  askWith(slow, ask);
  id = 'ben';
  await slow.load();
  // Gives waiting callbacks a turn, so that a wrong reminder would be counted.
  await Promise.resolve();
  expect(remind).toHaveBeenCalledOnce();
});
