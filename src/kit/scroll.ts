const positions = new Map<string, number>();
let current: string | undefined;
let moving = false;
/** Grows with every restore and jump to the top, so that an older restore stops trying. */
let restores = 0;

const position = (): number => Math.round(window.scrollY);

function save(): void {
  if (current !== undefined) positions.set(current, position());
}

function restore(wanted: number): void {
  const number = ++restores;
  const away = () => Math.abs(window.scrollY - wanted) > 1;
  const tooShort = () => document.documentElement.scrollHeight - window.innerHeight < wanted;
  const jump = () => window.scrollTo({ top: wanted, behavior: 'instant' });
  jump();
  if (!away() || !tooShort()) return;
  // Pictures that are still being decoded make the page grow.
  const retry = () => {
    if (number === restores && away() && !tooShort()) jump();
  };
  requestAnimationFrame(retry);
  setTimeout(retry, 300);
}

/** Where each screen was scrolled to, like the tabs of a phone app. */
export const TavoScrollMemory = {
  save,
  current: (): string | undefined => current,
  get: (key: string): number => positions.get(key) ?? 0,
  forget: (key: string): void => void positions.delete(key),

  /** Names the screen that the page was opened on: no move has led there. */
  begin(key: string): void {
    current ??= key;
  },

  /** Moves to another screen and back to where that screen was left. */
  transition<Result>(key: string, render: () => Result, options: { reset?: boolean } = {}): Result {
    save();
    const before = position();
    current = key;
    // Drawing may scroll the page; that is not where the reader left the new screen.
    const wanted = options.reset ? 0 : TavoScrollMemory.get(key);
    moving = true;
    let result: Result;
    try {
      result = render();
    } finally {
      moving = false;
    }
    // From top to top nothing moves, and asking would lay out the page.
    if (before > 0 || wanted > 0) restore(wanted);
    else restores++;
    return result;
  },

  /** Redraws the current screen without moving it. */
  keep<Result>(render: () => Result): Result {
    if (moving) return render();
    const noted = position();
    const result = render();
    // Asking where it is now lays the page out; from the very top nothing can have moved it.
    if (noted > 0 && Math.abs(window.scrollY - noted) > 1) restore(noted);
    return result;
  },

  top(): void {
    if (current !== undefined) positions.set(current, 0);
    restores++;
    window.scrollTo({ top: 0 });
  },

  start(): void {
    // The browser would restore too early, while the page is still short.
    history.scrollRestoration = 'manual';
    window.addEventListener('scroll', save, { passive: true });
  },
};
