/*
 * Checks that an HTML error page from the host is judged by its status alone, and that such a
 * refusal does not lead to a second request.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { lookUp } from './services';

afterEach(() => vi.unstubAllGlobals());

test.each([
  [429, 'busy'],
  [504, 'slow'],
])('a host that says %i in a page of its own is %s, and asked once', async (status, fault) => {
  const headers = { 'Content-Type': 'text/html' };
  const host = vi.fn(async () => new Response('<h1>Not now</h1>', { status, headers }));
  vi.stubGlobal('fetch', host);
  await expect(lookUp('8710400000000', new AbortController().signal)).rejects.toMatchObject({
    fault,
  });
  expect(host).toHaveBeenCalledOnce();
});
