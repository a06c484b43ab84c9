import { nativeShell } from '../../device/native';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';

const SOUND_KEY = 'tavomi-rest-sound';
const NOTE_KEY = 'tavomi-timer-note-v1';

/** E, G sharp and B, each a moment after the last. */
const notes = [659.25, 830.61, 987.77];
const motifs = {
  rest: { starts: [0], vibration: [120, 80, 120] },
  cooking: { starts: [0, 0.85, 1.7], vibration: [160, 90, 160, 90, 260] },
};
export type ChimeKind = keyof typeof motifs;
/** A sound that had to wait for a touch only startles after this. */
const LATEST = 5000;

function read(key: string): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

function write(key: string, value: string): void {
  try {
    localStorage.setItem(key, value);
  } catch {
    // It then holds for this page only.
  }
}

let on = read(SOUND_KEY) !== 'off';
let noteSeen = read(NOTE_KEY) === 'seen';
let output: AudioContext | undefined;

/** Browsers let a page sound only after a touch, so this is called from one. */
function unlock(): AudioContext | undefined {
  if (!on) return undefined;
  try {
    if (!output || output.state === 'closed') output = new AudioContext();
    if (output.state !== 'running') output.resume().catch(() => {});
    return output;
  } catch {
    return undefined;
  }
}

function tone(audio: AudioContext, frequency: number, start: number): void {
  const oscillator = audio.createOscillator();
  const gain = audio.createGain();
  oscillator.frequency.value = frequency;
  gain.gain.setValueAtTime(0, start);
  gain.gain.linearRampToValueAtTime(0.24, start + 0.02);
  gain.gain.exponentialRampToValueAtTime(0.001, start + 0.5);
  oscillator.connect(gain).connect(audio.destination);
  oscillator.onended = () => gain.disconnect();
  oscillator.start(start);
  oscillator.stop(start + 0.55);
}

function sound(audio: AudioContext, starts: readonly number[], since: number): void {
  if (!on || audio.state !== 'running' || Date.now() - since >= LATEST) return;
  for (const start of starts)
    for (const [index, frequency] of notes.entries())
      try {
        tone(audio, frequency, audio.currentTime + start + index * 0.16);
      } catch {
        // The other notes still sound.
      }
}

/** Plays what is news since a moment: when it ended for a rest, when it is found for what is on the stove. */
function play(kind: ChimeKind = 'rest', since = Date.now()): boolean {
  const audio = unlock();
  if (!audio) return false;
  const { starts, vibration } = motifs[kind] ?? motifs.rest;
  if (audio.state === 'running') sound(audio, starts, since);
  else
    audio.resume().then(
      () => sound(audio, starts, since),
      () => {},
    );
  try {
    navigator.vibrate?.(vibration);
  } catch {
    // It sounds all the same.
  }
  return true;
}

export const isApplePhone = (): boolean =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) ||
  (navigator.platform === 'MacIntel' && navigator.maxTouchPoints > 1);

/** A line under a running timer that can be put away for good. */
export const timerNote = (text: string): Markup | false =>
  !noteSeen &&
  html`<p class="small muted" data-timer-note>${text}
    <button type="button" class="button is-small is-plain" data-timer-note-dismiss>${say('Begrepen', 'Got it')}</button></p>`;

// The first touch after the page was opened anew has to count already. A mouse may make a page sound as
// it goes down, a finger only as it leaves the glass, which Safari tells by the older names.
if (typeof document !== 'undefined')
  for (const touch of ['pointerdown', 'keydown', 'pointerup', 'touchend', 'click'])
    document.addEventListener(touch, () => void unlock(), { capture: true, passive: true });

/** The sound of a timer that ends while the application is open. */
export const TavoChime = {
  play,
  unlock,
  enabled: (): boolean => on,
  toggle(): boolean {
    on = !on;
    write(SOUND_KEY, on ? 'on' : 'off');
    unlock();
    return on;
  },
  /** Tells when the timer can't be heard. */
  note: (): Markup | false =>
    !nativeShell() &&
    timerNote(
      isApplePhone()
        ? say(
            'Op iPhone hoor je de timer alleen zolang Tavomi open staat (scherm aan, stille schakelaar uit).',
            'On iPhone the timer only rings while Tavomi is open (screen on, silent switch off).',
          )
        : say(
            'In de browser hoor je de timer alleen zolang Tavomi open staat. De Android-app meldt het ook als de app dicht is.',
            'In the browser the timer only rings while Tavomi is open. The Android app also notifies you when it is closed.',
          ),
    ),
  dismissNote(): void {
    noteSeen = true;
    write(NOTE_KEY, 'seen');
    for (const note of document.querySelectorAll('[data-timer-note]')) note.remove();
  },
};
