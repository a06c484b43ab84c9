import { html, type Markup } from '../kit/markup';
import type { Logbook } from '../logbook/types';
import type { ConsentReceipt } from './privacy-core';

export interface PrivacyHooks {
  /** The signed-in account. */
  identity(): string | undefined;
  read(): Logbook;
  /** A sync is running, a conflict is open or the local copy is unreadable. */
  locked(): boolean;
  refresh(): void;
  /** Consent was withdrawn: reduce the logbook and wipe the account's device data. */
  resetHealth(): Promise<void>;
  /** Sign out and clear this device. */
  clear(): Promise<void>;
}

interface Privacy {
  configure(hooks: PrivacyHooks): void;
  /**
   * The account's choice, asked for when there is none yet. Fails with code "privacy_cancelled"
   * (and signs out) when the user puts it off; that is no error to show.
   */
  prepare(accountId: string, logbook?: Logbook): Promise<ConsentReceipt>;
  /** Lets the user look at the choice again; nothing when it is put off. */
  review(accountId: string, logbook?: Logbook): Promise<ConsentReceipt | undefined>;
  /** Consent is withdrawn: recipes only. */
  restricted(): boolean;
  /** Forgets the choice, on entering and leaving an account. */
  reset(): void;
  /** Hands data to the user as a JSON file that the import accepts. */
  download(data: unknown, fileName: string): Promise<void>;
  /** The group "Privacy & gegevens" of the settings screen. */
  settings(): Markup;
  open(): void;
}

const soon = (): never => {
  throw new Error('Being built.');
};

export const TavoPrivacy: Privacy = {
  configure: soon,
  prepare: soon,
  review: soon,
  restricted: () => false,
  reset: soon,
  download: soon,
  settings: () => html``,
  open: soon,
};
