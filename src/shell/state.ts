import type { User } from '../cloud/client/types';
import { TrainingCore } from '../logbook';
import type { Logbook, PlanLetter } from '../logbook/types';
import type { Place } from '../modules/feature';
import type { View } from '../modules/registry';
import { type Past, startPast } from './sync/past';
import type { Standing } from './sync/versions';

/** The key of the logbook that is used while nobody is signed in. */
export const GUEST_KEY = 'morsk-v2-guest';

/**
 * Everything the shell remembers while the page lives. How it stands with the cloud is changed by `stand`
 * alone.
 */
export interface ShellState extends Readonly<Standing> {
  /** Where on this device the logbook is kept. */
  key: string;
  /** The logbook itself: every module is handed this object, never a copy. */
  state: Logbook;
  /** The change that the logbook ends with, and those before it; see `sync/index.ts`. */
  edit: number;
  seen: readonly number[];
  /** What this window remembers beside that. */
  past: Past;
  /** The last write on this device succeeded. */
  storageOK: boolean;
  /** What this device keeps could not be read: it is never overwritten. */
  corrupt: boolean;

  user: User | undefined;
  /** A cloud write or read of the logbook is running. */
  busy: boolean;
  /** The cloud holds changes that unsent changes here are not based on. */
  conflict: boolean;
  /** Why the cloud refuses, until the user resolves it. */
  syncIssue: '' | 'consent' | 'auth';
  cloudMessage: string;
  /** Grows with every change, so that a flow knows whether something changed while it waited. */
  sequence: number;
  syncTimeout: ReturnType<typeof setTimeout> | undefined;
  syncFailures: number;
  /** No cloud write before this moment. */
  syncNotBefore: number;

  view: View;
  activePlan: PlanLetter;
  /** The view of the last complete redraw. */
  renderedView: View | undefined;
  /** What the present history entry tells beside the view. */
  place: Place;

  /** The stored session is being restored. */
  authChecking: boolean;
  /** Restoring failed for another reason than an expired session. */
  authRestoreError: boolean;
  /** A late answer of an earlier attempt to sign in or restore does nothing any more. */
  authAttempt: number;
  authRestoring: boolean;
  loginPending: boolean;
  /** No new confirmation mail before this moment. */
  authResendAfter: number;
  /** The sign-in screen tells that the new account is ready. */
  activatedNotice: boolean;
  /** What an unreadable logbook held, offered as a download on the sign-in screen. */
  unreadable: string | undefined;
}

export const startState = (): ShellState => ({
  key: GUEST_KEY,
  state: TrainingCore.fresh(),
  revision: 0,
  dirty: false,
  sent: [],
  edit: 0,
  seen: [],
  past: startPast(),
  storageOK: true,
  corrupt: false,
  user: undefined,
  busy: false,
  conflict: false,
  syncIssue: '',
  cloudMessage: '',
  sequence: 0,
  syncTimeout: undefined,
  syncFailures: 0,
  syncNotBefore: 0,
  view: 'home',
  activePlan: 'A',
  renderedView: undefined,
  place: {},
  authChecking: true,
  authRestoreError: false,
  authAttempt: 0,
  authRestoring: false,
  loginPending: false,
  authResendAfter: 0,
  activatedNotice: false,
  unreadable: undefined,
});

/** Filled when the shell starts. */
export const shell = {} as ShellState;
