// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';

let account = 'ada';
// accountId reads the variable at call time, so a test changes who is signed in by assigning it.
vi.mock('./app', () => ({ accountId: () => account }));

const soup = { id: 'soup', kcal: 40 };

/** The form as a page finds it that was just opened. */
async function page() {
  // The next import builds the module anew with no form open, while localStorage keeps its
  // content, as after a reload.
  vi.resetModules();
  const { unsaved, forgetUnsaved } = await import('./unsaved');
  return { form: unsaved<string>('product'), other: unsaved<string>('plan'), forgetUnsaved };
}

// Leaves a draft of ada that was kept but not ended. The fake clock stands still unless a test
// advances it.
beforeEach(async () => {
  localStorage.clear();
  vi.useFakeTimers();
  account = 'ada';
  const { form } = await page();
  form.begin(soup);
  form.keep('tomato soup');
});

test('what was typed outlives its page, whatever else is opened and closed before', async () => {
  const { form, other } = await page();
  // Not opened on this page, so ending it must leave the stored draft alone.
  form.end();
  other.begin(soup);
  other.keep('legs');
  other.end();
  expect(form.begin(soup)).toBe('tomato soup');
  // A page that ends again before anything is typed.
  expect((await page()).form.begin(soup)).toBe('tomato soup');
});

// The day in the last row equals the limit exactly, which already counts as too old.
test.each<[string, (now: Awaited<ReturnType<typeof page>>) => unknown]>([
  [
    'it was saved or left',
    ({ form }) => {
      form.begin(soup);
      form.end();
    },
  ],
  ['its owner signed out', ({ forgetUnsaved }) => forgetUnsaved('ada')],
  ['a day passed', () => vi.advanceTimersByTime(86_400_000)],
])('is gone once %s', async (_, happens) => {
  const now = await page();
  happens(now);
  expect(now.form.begin(soup)).toBeUndefined();
});

test('is not taken up for what was changed or removed meanwhile, nor by somebody else', async () => {
  const { form } = await page();
  expect(form.begin({ ...soup, kcal: 45 })).toBeUndefined();
  expect(form.begin(undefined)).toBeUndefined();
  account = 'bob';
  expect(form.begin(soup)).toBeUndefined();
  form.keep('of bob');
  account = 'ada';
  // Bob's page is still open.
  form.keep('of nobody');
  // Bob opened this form last, so with ada back neither keep nor end may write: her draft survives
  // both.
  form.end();
  expect(form.begin(soup)).toBe('tomato soup');
});
