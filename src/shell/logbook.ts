import { MorskCloud } from '../cloud/client';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoPrivacyCore } from '../cloud/consent/privacy-core';
import { TavoLog } from '../cloud/telemetry/log';
import { disablePush } from '../progress/measurement/reminder';
import { leaveAccount } from './account';
import { notify } from './dom';
import { render } from './render';
import { shell } from './state';
import { status } from './status';
import { createSync } from './sync';
import { pauseModuleTraining } from './training';

/** The one logbook of this page, with the ways to keep it. */
export const { cache, save, sync, refreshCloud, lookAhead, open, adopt, follow } = createSync(
  shell,
  {
    // Asked anew each time: a browser that blocks storage throws at the mere name.
    storage: {
      getItem: (key) => localStorage.getItem(key),
      setItem: (key, text) => localStorage.setItem(key, text),
      removeItem: (key) => localStorage.removeItem(key),
    },
    cloud: {
      read: () => MorskCloud.read(),
      revision: () => MorskCloud.revision(),
      write: (logbook, revision) => MorskCloud.write(logbook, revision),
    },
    consent: {
      ask: () => TavoPrivacy.ask(),
      prepare: (...question) => TavoPrivacy.prepare(...question),
      restricted: () => TavoPrivacy.restricted(),
    },
    // Features that derive a record from the logbook bring it up to date here.
    complete: () => {},
    showStatus: () => status(),
    draw: () => render(),
    notify: (message) => notify(message),
    report: (scope, error, context) => void TavoLog.error(scope, error, context),
    pauseTraining: () => pauseModuleTraining(),
    async wipe(account) {
      await disablePush().catch(() => undefined);
      TavoPrivacyCore.clearAccount(localStorage, account);
    },
    leave: () => leaveAccount(),
  },
);
