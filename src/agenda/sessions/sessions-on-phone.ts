import { nativeShell } from '../../device/native';

/** What is going on, as it is now. */
type Sessions = () => readonly unknown[];

const RETRY = 1000;

let latest: Sessions = () => [];
let told = '';
let telling: Promise<unknown> = Promise.resolve();

/** Tells the phone app, which rings by itself; one message at a time, each with what is true then. */
export function tellPhone(sessions: Sessions): void {
  latest = sessions;
  const shell = nativeShell();
  if (!shell?.activeSessions) return;
  const next = JSON.stringify(sessions());
  if (next === told) return;
  told = next;
  telling = telling
    .then(() => shell.activeSessions?.(latest()))
    .catch(() => {
      told = '';
      setTimeout(() => tellPhone(latest), RETRY);
    });
}

/** The phone may have missed what it was told. */
export function tellPhoneAgain(): void {
  told = '';
  tellPhone(latest);
}
