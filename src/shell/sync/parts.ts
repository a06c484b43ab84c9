import type { CloudClient } from '../../cloud/client/types';
import type { ConsentReceipt } from '../../cloud/consent/privacy-core';
import type { Logbook } from '../../logbook/types';
import type { Change } from '../change';
import type { ShellState as Shell } from '../state';
import type { Device } from './device';
import type { Requests } from './requests';

export type { Shell };

/** What the parts of saving and syncing work with. */
export interface Parts {
  shell: Shell;
  around: Surroundings;
  device: Device;
  requests: Requests;
}

/** What saving and syncing need of the page around them. */
export interface Surroundings {
  storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & {
    /** Ends once everything that was stored can be read. */
    complete?: Promise<void>;
  };
  cloud: Pick<CloudClient, 'read' | 'revision' | 'write'>;
  consent: {
    ask(): Promise<ConsentReceipt>;
    /** `asked` is the answer to a question that left earlier. */
    prepare(
      accountId: string,
      logbook?: Logbook,
      asked?: Promise<ConsentReceipt>,
    ): Promise<ConsentReceipt>;
    restricted(): boolean;
  };
  showStatus(): void;
  draw(): void;
  notify(message: string): void;
  report(scope: string, error: unknown, context: Record<string, string>): void;
  pauseTraining(): void;
  /** Consent turned out to be withdrawn on another device: push off, device data wiped. */
  wipe(accountId: string): Promise<void>;
  /** The user put off the choice about consent, which signed them out. */
  leave(): void;
  /** The user had the cloud's logbook take the place of this one. */
  replaced?(): void;
  /** The logbook with a change; throws when that has no place in it. */
  changed(logbook: Logbook, change: Change): Logbook;
  /** Tells the other windows what did not fit on the device; without a text it asks them for that. */
  tell(key: string, text: string): void;
}
