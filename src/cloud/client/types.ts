import type { Logbook } from '../../logbook/types';
import type { ConsentReceipt } from '../consent/privacy-core';
import type { UsageEvent } from '../telemetry/metrics-core';

export interface User {
  id: string;
  email: string;
}

/** A link that lets somebody choose a password: for a new account, or for one that lost it. */
export type LinkKind = 'invite' | 'recovery';

export interface InvitedUser extends User {
  kind: LinkKind;
}

/** The account's logbook in the cloud; revision 0 without payload while it has none. */
export interface CloudLogbook {
  payload?: unknown;
  revision: number;
}

/** What the subscription of this device is still wanted for. */
export interface PushPurposes {
  /** The weekly reminder to measure. */
  weekly: boolean;
  /** Alarms of cooking timers. */
  timers: boolean;
}

/** Every failure of a call. The message is a whole Dutch sentence for the user. */
export interface CloudFailure extends Error {
  /** The write was based on a revision that is no longer the newest. */
  conflict?: boolean;
  /** Health data was refused because consent is missing. */
  privacy?: boolean;
  /** The session is not accepted any more. */
  authentication?: boolean;
  /** The service was not reached, or did not answer in time. */
  network?: boolean;
  status?: number;
  code?: string;
}

export interface CloudClient {
  /** True when the settings of this deployment make the service usable. */
  configured(): boolean;

  login(email: string, password: string): Promise<User>;
  resendConfirmation(email: string): Promise<void>;
  /** Checks the session kept on this device; nothing when signed out. */
  restore(): Promise<User | undefined>;
  logout(): Promise<void>;
  user(): User | undefined;

  invitationPending(): boolean;
  beginInvitation(): Promise<InvitedUser>;
  finishInvitation(password: string): Promise<User>;
  cancelInvitation(): Promise<void>;

  read(): Promise<CloudLogbook>;
  /** The revision that `read` would answer, without the logbook itself. */
  revision(): Promise<number>;
  /**
   * Answers the new revision; a write that is not based on the newest one is a conflict. With what is
   * `known` of that one only the changes are sent.
   */
  write(logbook: Logbook, expectedRevision: number, known?: CloudLogbook): Promise<number>;

  /** Stores the subscription; `weekly` left out keeps what was chosen before. */
  saveSubscription(subscription: PushSubscriptionJSON, weekly?: boolean): Promise<void>;
  removeSubscription(endpoint: string): Promise<void>;
  /** Subscribes this device when needed. Never asks for permission: the caller did. */
  ensurePushSubscription(weekly?: boolean): Promise<PushSubscription>;
  /**
   * Keeps the subscription for what is still wanted and removes it when nothing is. Answers whether
   * this device can have subscriptions at all, and never waits for a worker that did not register.
   */
  settlePush(wanted: PushPurposes): Promise<boolean>;
  /** Ends the subscription because the account leaves this device, also without a connection… */
  endPush(): Promise<void>;
  /** …and when that failed, at the next occasion. */
  finishPush(): Promise<void>;
  scheduleTimerPush(key: string, title: string, body: string, due: number): Promise<void>;
  /** Without a key: all alarms of the account. */
  cancelTimerPush(key?: string | null): Promise<void>;

  recordOpen(visitId: string): Promise<void>;
  trackEvents(events: readonly UsageEvent[]): Promise<unknown>;
  metricsConsent(): Promise<unknown>;
  setMetricsConsent(granted: boolean): Promise<unknown>;

  privacy(): Promise<unknown>;
  setPrivacy(granted: boolean, version: ConsentReceipt['version']): Promise<unknown>;
  exportPrivacy(): Promise<unknown>;
  deleteAccount(): Promise<void>;

  /** Never fails: whoever can't be asked about is no administrator. */
  isAdmin(): Promise<boolean>;
  /** Asks anew, and fails when there is no answer. */
  checkAdmin(): Promise<boolean>;
  adminMetricsV2(days?: number, platform?: string): Promise<unknown>;
}
