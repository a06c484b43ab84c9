import type { CloudFailure } from '../../cloud/client/types';
import { nativeShell } from '../../device/native';
import type { Shell, Surroundings } from './parts';

/** After something was entered. */
export const SAVE_DELAY = 900;
const FIRST_WAIT = 3000;
const LONGEST_WAIT = 300_000;

/** Its message is for the log; people read what it means for them. */
export const oddAnswer = (): Error =>
  Object.assign(new Error('Ongeldige synchronisatiereactie.'), { code: 'odd_answer' });
export const told = ({ code, message }: CloudFailure): string =>
  code === 'odd_answer'
    ? 'Synchroniseren is niet gelukt. Je invoer staat veilig op dit apparaat; we proberen het straks opnieuw.'
    : message;

type Cloud = Surroundings['cloud'];

export const askRevision = (cloud: Cloud): Promise<number> | undefined =>
  nativeShell() ? undefined : cloud.revision();

/** Whether the cloud still holds what this revision says. */
export const isLatest = async (
  revision: number,
  cloud: Cloud,
  asked?: Promise<number>,
): Promise<boolean> => revision > 0 && (await (asked ?? askRevision(cloud))) === revision;

/** One request to the cloud at a time, and when to `sync` again. */
export function createRequests(shell: Shell, around: Surroundings, sync: () => void) {
  /** Ends together with the request that runs. */
  let running = Promise.resolve();
  let finish = () => {};

  /** How long the cloud is left alone after failures; nobody waits for a clock that was set back. */
  function pauseLeft(): number {
    const left = shell.syncNotBefore - Date.now();
    return left > LONGEST_WAIT ? 0 : left;
  }

  /** After every failure in a row the cloud is left alone for longer. */
  function pause(): void {
    const wait = Math.min(LONGEST_WAIT, FIRST_WAIT * 2 ** Math.min(shell.syncFailures, 7));
    shell.syncNotBefore = Date.now() + wait;
    shell.syncFailures++;
  }

  function schedule(delay: number): void {
    clearTimeout(shell.syncTimeout);
    shell.syncTimeout = setTimeout(sync, delay);
  }

  function begin(): void {
    shell.busy = true;
    running = new Promise((resolve) => {
      finish = resolve;
    });
    around.showStatus();
  }

  /** A change that was made while a request ran is still to be sent. */
  function end(): void {
    shell.busy = false;
    finish();
    around.showStatus();
    if (shell.dirty && !shell.conflict && !shell.syncIssue)
      schedule(Math.max(SAVE_DELAY, pauseLeft()));
  }

  /** Notes why the cloud refused; the user resolves that, no timer does. */
  function blame(error: CloudFailure): void {
    shell.cloudMessage = told(error);
    if (error.privacy) shell.syncIssue = 'consent';
    else if (error.authentication || error.status === 401) shell.syncIssue = 'auth';
  }

  return { begin, end, blame, pause, pauseLeft, schedule, running: () => running };
}

export type Requests = ReturnType<typeof createRequests>;
