import { TavoPrivacy } from '../cloud/consent/privacy';
import type { IntroSeen, Logbook } from '../logbook/types';
import { commit } from './commit';
import { shell } from './state';

type Introduction = keyof IntroSeen;

/** What is shown once to each account, and how it is remembered. */
const introductions = {
  welcome: { key: 'pelaro-welcome-v1-', seen: true },
  tour: { key: 'pelaro-tour-v2-', seen: 'v2' },
} as const;

/** Takes over when this device cannot remember anything. */
const known = new Set<string>();

function onDevice(key: string): boolean {
  try {
    return localStorage.getItem(key) === 'seen';
  } catch {
    return false;
  }
}

/** Somebody who has used the application before needs no introduction. */
export const establishedAccount = (logbook: Logbook): boolean =>
  logbook.sessions.length > 0 ||
  (logbook.activities?.length ?? 0) > 0 ||
  logbook.runs.length > 0 ||
  logbook.tracker.entries.length > 0 ||
  logbook.tracker.water.length > 0 ||
  logbook.weights.length > 1;

/** Tells the other devices; while the logbook is in trouble only this one remembers. */
function rememberIntro(introduction: Introduction): void {
  const { seen } = introductions[introduction];
  const locked = shell.conflict || shell.corrupt || TavoPrivacy.restricted();
  if (!shell.user || locked || shell.state.intro?.[introduction] === seen) return;
  commit(
    (next) => {
      next.intro = { ...next.intro, [introduction]: seen };
    },
    { quiet: true },
  );
}

/** Whether the signed-in account has seen an introduction, here or on another device. */
export function hasSeen(introduction: Introduction): boolean {
  const { key, seen } = introductions[introduction];
  const own = key + shell.user?.id;
  if (known.has(own) || shell.state.intro?.[introduction] === seen || onDevice(own)) return true;
  if (!establishedAccount(shell.state)) return false;
  known.add(own);
  rememberIntro(introduction);
  return true;
}

export function markSeen(introduction: Introduction): void {
  if (!shell.user) return;
  const own = introductions[introduction].key + shell.user.id;
  known.add(own);
  try {
    localStorage.setItem(own, 'seen');
  } catch {
    // Remembered for as long as the page lives, and in the logbook.
  }
  rememberIntro(introduction);
}
