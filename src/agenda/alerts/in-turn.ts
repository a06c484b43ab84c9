import { type ChimeKind, TavoChime } from './chime';

// Each tab hears of a timer that ended, in whichever it was noticed. One of them rings: the one that is
// worked in, because a browser lets only a touched page sound, and because that is where somebody is.

interface Ending {
  kind: ChimeKind;
  /** Names this very end, the same in every tab. */
  name: string;
  /** Since when it is news. */
  since: number;
}

/** Where the tabs call it out to each other; nothing stays there. */
const KEY = 'tavomi-ringing';
/** Long enough for every tab to have had its turn. */
const HELD = 10_000;

const wait = (time: number) => new Promise((ended) => setTimeout(ended, time));

/** A tab that nobody sees leaves what ended to one that tells it, for this long. */
const UNSEEN = 1500;
export const isLeftToOthers = (end: number, now = Date.now()): boolean =>
  document.hidden && Math.abs(now - end) < UNSEEN;

/** When something was last pressed here; 0 in a tab that was only opened. */
let touchedAt = 0;

/** How long this tab leaves it to one that is fitter to ring: of two in sight, where a press was last. */
function patience(): number {
  const place = document.hidden ? 1000 : document.hasFocus() ? 0 : 500;
  return place + (touchedAt ? Math.min(400, (Date.now() - touchedAt) / 1000) : 2000);
}

async function ring({ kind, name, since }: Ending): Promise<void> {
  await wait(patience());
  // A page on a plain address has no locks: there the tab rings that is looked at.
  if (!navigator.locks) {
    if (!document.hidden) TavoChime.play(kind, since);
    return;
  }
  await navigator.locks.request(`${KEY}-${name}`, { ifAvailable: true }, async (lock) => {
    if (!lock) return;
    TavoChime.play(kind, since);
    await wait(HELD);
  });
}

/** Rings for a timer that ended, in one tab. */
export function ringOnce(kind: ChimeKind, name: string, since = Date.now()): void {
  const ending: Ending = { kind, name, since };
  try {
    localStorage.setItem(KEY, JSON.stringify(ending));
    localStorage.removeItem(KEY);
  } catch {
    // A full device: the others hear nothing of it.
  }
  void ring(ending);
}

if (typeof window !== 'undefined') {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key === KEY && newValue) void ring(JSON.parse(newValue));
  });
  const touched = () => {
    touchedAt = Date.now();
  };
  for (const touch of ['pointerdown', 'keydown'])
    document.addEventListener(touch, touched, { capture: true, passive: true });
}
