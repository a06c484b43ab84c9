// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';

/**
 * Counts oscillators: three notes for each start of a motif, so a rest gives 3 and cooking, with
 * three starts, 9.
 */
let tones: number;
let resume: () => void;
let touched: boolean;
/** Held by whichever tab rings. */
const held = new Set<string>();

class Audio {
  state = 'suspended';
  currentTime = 0;
  destination = {};
  resume() {
    // The state turns at once, not when the promise settles, so audio unlocked by a touch is
    // already running for a ring that follows.
    if (touched) this.state = 'running';
    return new Promise<void>((done) => {
      resume = () => {
        this.state = 'running';
        done();
      };
      if (touched) done();
    });
  }
  createGain() {
    const gain = {
      setValueAtTime() {},
      linearRampToValueAtTime() {},
      exponentialRampToValueAtTime() {},
    };
    return { gain, connect() {} };
  }
  createOscillator() {
    tones++;
    return { frequency: {}, connect: () => ({ connect() {} }), start() {}, stop() {} };
  }
}

const locks = {
  async request(name: string, _: object, action: (lock: object | null) => Promise<unknown>) {
    // A taken name answers null at once, as a request with ifAvailable does.
    if (held.has(name)) return action(null);
    held.add(name);
    await action({});
    held.delete(name);
  },
};

/** Another tab of the same browser. */
async function tab() {
  // Gives the import its own module state, such as touchedAt and the audio output; the document
  // and the held locks stay shared.
  vi.resetModules();
  const opened = await import('./in-turn');
  document.dispatchEvent(new Event('keydown'));
  return opened;
}

beforeEach(() => {
  vi.useFakeTimers();
  tones = 0;
  touched = true;
  held.clear();
  vi.stubGlobal('AudioContext', Audio);
  vi.stubGlobal('navigator', { locks, userAgent: '' });
});

it('rings in one tab, however many noticed that the time was over', async () => {
  const [one, other] = [await tab(), await tab()];
  for (const { ringOnce } of [one, other, one]) ringOnce('rest', 'a-5000');
  // Well within the 10 seconds that the winner holds its lock, so the later calls find it taken.
  await vi.advanceTimersByTimeAsync(4000);
  expect(tones).toBe(3);
  other.ringOnce('rest', 'b-6000');
  await vi.advanceTimersByTimeAsync(4000);
  expect(tones).toBe(6);
});

// The age when the audio starts decides: 3000 + 1500 = 4500 is under the limit of 5000 and rings,
// 3000 + 2500 = 5500 stays silent.
it.each([
  ['rest', 3000, 1500, 3],
  ['rest', 3000, 2500, 0],
  ['cooking', 0, 4000, 9],
  ['cooking', 0, 6000, 0],
] as const)(
  'of a %s that ended %s ms ago and waits %s ms for a touch sound %s tones',
  async (kind, ago, later, count) => {
    touched = false;
    const { ringOnce } = await tab();
    ringOnce(kind, 'a', Date.now() - ago);
    await vi.advanceTimersByTimeAsync(later);
    resume();
    await vi.advanceTimersByTimeAsync(10);
    expect(tones).toBe(count);
  },
);

it.each(['pointerup', 'touchend'])(
  'rings after a finger that counts only at its %s',
  async (end) => {
    touched = false;
    const { ringOnce } = await tab();
    document.dispatchEvent(new Event('pointerdown'));
    touched = true;
    document.dispatchEvent(new Event(end));
    // Ringing can't start the audio by itself now, so the tones prove that the lifted finger did.
    touched = false;
    ringOnce('rest', 'finger-1', Date.now());
    await vi.advanceTimersByTimeAsync(4000);
    expect(tones).toBe(3);
  },
);
