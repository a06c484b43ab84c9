// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { enlarge } from './enlarged';

/**
 * Puts the figure in the large view and checks that it is open, so both tests start from there.
 * Setting the whole body also clears what an earlier test left behind.
 */
function enlarged() {
  document.body.innerHTML = '<main><figure>Squat</figure></main>';
  const figure = document.querySelector('figure')!;
  const closed = vi.fn();
  enlarge(figure, 'Squat', closed);
  expect(figure.closest('dialog')!.open).toBe(true);
  return { figure, closed };
}

test('a figure goes back to its place when the large view closes', () => {
  const { figure, closed } = enlarged();
  document.querySelector<HTMLElement>('dialog button')!.click();
  expect(figure.parentElement!.localName).toBe('main');
  expect(document.querySelector('dialog')).toBeNull();
  expect(closed).toHaveBeenCalledOnce();
});

test('the large view ends with the screen that it came from', async () => {
  const { closed } = enlarged();
  // The figure itself is in the dialog by now; this removes the element that keeps its place in
  // the page.
  document.querySelector('main')!.replaceChildren();
  await vi.waitFor(() => expect(document.querySelector('dialog')).toBeNull());
  expect(closed).toHaveBeenCalledOnce();
  expect(document.body.style.overflow).toBe('');
});
