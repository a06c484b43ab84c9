/**
 * Scrolls the text field in use clear of the on-screen keyboard. `followKeyboard` turns focus and
 * resize events into one delayed call of `revealField`, which looks at the focused field and the
 * visible area at that moment.
 */
const notTyped = 'checkbox radio hidden range file date time'.split(' ');
/** Less than this is a browser bar that moved, not a keyboard. */
const keyboardFrom = 120;

const isTyped = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLTextAreaElement ||
  (element instanceof HTMLInputElement && !notTyped.includes(element.type));

function scroller(field: Element): Element | undefined {
  // Finds the nearest ancestor that has something to scroll. Reaching the body gives undefined,
  // and the caller then scrolls the window.
  for (let above = field.parentElement; above; above = above.parentElement) {
    if (above === document.body || above === document.documentElement) return;
    const scrolls = /auto|scroll/.test(getComputedStyle(above).overflowY);
    if (scrolls && above.scrollHeight - above.clientHeight > 1) return above;
  }
}

/** Brings the focused text field above the on-screen keyboard. */
export function revealField(force = false): void {
  const field = document.activeElement;
  if (!isTyped(field)) return;
  const view = window.visualViewport;
  const top = view?.offsetTop ?? 0;
  const height = view?.height ?? window.innerHeight;
  const box = field.getBoundingClientRect();
  if (window.innerHeight - height < keyboardFrom) {
    const visible = box.top >= top + 16 && box.bottom <= top + height - 24;
    if (!force || visible) return;
  }
  // Aims for 40% of the visible height, but higher for a tall field. At a height of 400, a field
  // of 40 lands at 160; one of 380 would get -4 and is held at 16.
  const target = top + Math.max(16, Math.min(height * 0.4, height - box.height - 24));
  const distance = Math.round(box.top - target);
  if (distance) (scroller(field) ?? window).scrollBy({ top: distance, behavior: 'instant' });
}

export function followKeyboard(): void {
  let pending: ReturnType<typeof setTimeout> | undefined;
  let forced = false;
  function schedule(wait: number, force: boolean): void {
    clearTimeout(pending);
    // A forced call stays forced when a later, unforced one replaces its timer.
    forced ||= force;
    pending = setTimeout(() => {
      const force = forced;
      forced = false;
      revealField(force);
    }, wait);
  }
  document.addEventListener('focusin', (event) => {
    // The keyboard takes its time to come up.
    if (event.target instanceof Element && isTyped(event.target)) schedule(350, true);
  });
  window.visualViewport?.addEventListener('resize', () => schedule(60, false));
  window.addEventListener('resize', () => schedule(60, true));
}
