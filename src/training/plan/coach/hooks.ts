import type { Logbook } from '../../../logbook/types';

export interface CoachHooks {
  /** The logbook as it is now; a save replaces it by another. */
  get(): Logbook;
  /** The signed-in account. */
  identity(): string | undefined;
  /** A conflict or an unreadable logbook waits for an answer: nothing may be changed. */
  locked(): boolean;
  /** Takes a change of the logbook, or throws the sentence that tells why not. */
  save(change: (next: Logbook) => void): void;
  navigate(view: 'home' | 'plan'): void;
  notify(message: string): void;
  /** The questions of a new account are answered. */
  onFinish(): void;
}

let given: CoachHooks;

export const setHooks = (hooks: CoachHooks): void => {
  given = hooks;
};

/** What the shell does for the coach; there once it has configured it. */
export const hooks = (): CoachHooks => given;
