/*
 * Decides between light and dark and carries the result to the page. A choice made here wins; with
 * 'system' the phone app's answer counts, then the browser's preference. `boot` applies this once
 * and then listens for changes in the system, clicks on theme buttons and added images. Changes of
 * theme end in `apply`, which updates the root, the browser colour, the buttons, the wordmarks and
 * the listeners.
 */
import { reportFault } from '../device/faults';
import { nativeShell } from '../device/native';

type Theme = 'light' | 'dark';
type ThemeChoice = 'system' | Theme;
type Listener = (theme: Theme, choice: ThemeChoice) => void;

const key = 'tavomi-theme';
const choices: readonly ThemeChoice[] = ['system', 'light', 'dark'];
const isChoice = (value: unknown): value is ThemeChoice => choices.includes(value as ThemeChoice);

const listeners = new Set<Listener>();
/**
 * Empty until `setting` first reads the storage; after that the storage is not read again, so a
 * change in another tab goes unnoticed.
 */
let chosen: ThemeChoice | undefined;
/** The phone app's answer goes first: a web view may report the app's theme, not the phone's. */
let nativeDark: boolean | undefined;

const preference = (): MediaQueryList | undefined =>
  globalThis.matchMedia?.('(prefers-color-scheme: dark)');

function setting(): ThemeChoice {
  if (!chosen) {
    try {
      const stored = localStorage.getItem(key);
      chosen = isChoice(stored) ? stored : 'system';
    } catch {
      chosen = 'system';
    }
  }
  return chosen;
}

function effective(): Theme {
  const choice = setting();
  if (choice !== 'system') return choice;
  // `??` lets a `false` from the phone count as an answer. With no answer from either side it is
  // light.
  return (nativeDark ?? preference()?.matches) ? 'dark' : 'light';
}

/** The wordmark exists for a light and for a dark ground. */
function matchWordmarks(part: ParentNode): void {
  const wanted = effective() === 'dark' ? 'tavomi-logo-dark.png' : 'tavomi-logo.png';
  for (const image of part.querySelectorAll<HTMLImageElement>('img[src*="tavomi-logo"]')) {
    const source = image.getAttribute('src')!;
    // Leaves a fitting image alone, so its source is not set again for nothing.
    if (source.endsWith(`/${wanted}`) || source === wanted) continue;
    image.setAttribute('src', source.replace(/tavomi-logo[^/]*$/, wanted));
  }
}

function apply(): void {
  const theme = effective();
  const choice = setting();
  const root = document.documentElement;
  if (root.dataset.theme !== theme) root.dataset.theme = theme;
  // Read after `data-theme` is set, since the value of `--ground` depends on it.
  const ground = getComputedStyle(root).getPropertyValue('--ground').trim();
  const browserColour = document.querySelector('meta[name="theme-color"]');
  if (ground && browserColour) browserColour.setAttribute('content', ground);
  for (const button of document.querySelectorAll('[data-theme-choice]')) {
    const pressed = button.getAttribute('data-theme-choice') === choice;
    button.setAttribute('aria-pressed', String(pressed));
  }
  matchWordmarks(document);
  for (const listener of listeners) {
    // A listener that throws is reported, and the others still get their turn.
    try {
      listener(theme, choice);
    } catch (error) {
      reportFault('theme', error, { kind: 'js' });
    }
  }
}

function set(choice: string): void {
  if (!isChoice(choice)) return;
  chosen = choice;
  try {
    // 'system' is kept as no entry at all, which `setting` reads back as 'system'.
    if (choice === 'system') localStorage.removeItem(key);
    else localStorage.setItem(key, choice);
  } catch {
    // The choice then holds for this page only.
  }
  apply();
}

async function askNative(): Promise<void> {
  try {
    const answer = await nativeShell()?.bridge?.systemTheme?.();
    // No answer, or the same one as before, changes nothing and spares the listeners a call.
    if (typeof answer?.dark !== 'boolean' || answer.dark === nativeDark) return;
    nativeDark = answer.dark;
    apply();
  } catch {
    // The colour scheme of the browser stays in use.
  }
}

/** The light or dark appearance, chosen on this device. */
export const TavoTheme = {
  key,
  choices,
  setting,
  effective,
  set,
  apply,
  askNative,

  /** Answers a function that removes the listener again. */
  onChange(listener: Listener): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  boot(): void {
    apply();
    preference()?.addEventListener('change', apply);
    void askNative();
    document.addEventListener('visibilitychange', () => {
      // The phone's theme may have changed while the app was out of sight.
      if (document.visibilityState === 'visible') void askNative();
    });
    document.addEventListener('click', (event) => {
      const button = event.target instanceof Element && event.target.closest('[data-theme-choice]');
      if (button) set(button.getAttribute('data-theme-choice') ?? '');
    });
    new MutationObserver((changes) => {
      for (const { addedNodes } of changes) {
        for (const node of addedNodes) {
          // `querySelectorAll` finds only what is inside a node, so an added image is looked up
          // through its parent.
          if (node instanceof HTMLImageElement) matchWordmarks(node.parentNode ?? document);
          else if (node instanceof Element) matchWordmarks(node);
        }
      }
    }).observe(document.documentElement, { childList: true, subtree: true });
  },
};
