import { MorskCloud } from '../cloud/client';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoLog } from '../cloud/telemetry/log';
import { keptTexts } from '../device/second-copy';
import { notify } from '../kit/dom';
import { changed } from './change';
import { forgetHealth, leaveAccount, wipe } from './leave';
import { render } from './render';
import { pauseTraining, silence, tellReplaced } from './room-calls';
import { shell } from './state';
import { status } from './status';
import { createSync } from './sync';
import { tell } from './windows';

/** The one logbook of this page, with the ways to keep it. */
export const { cache, save, sync, refreshCloud, keepRecipes, lookAhead, open, adopt, follow } =
  createSync(shell, {
    storage: keptTexts,
    cloud: {
      read: () => MorskCloud.read(),
      revision: () => MorskCloud.revision(),
      write: (...logbook) => MorskCloud.write(...logbook),
    },
    consent: {
      ask: () => TavoPrivacy.ask(),
      prepare: (...question) => TavoPrivacy.prepare(...question),
      restricted: () => TavoPrivacy.restricted(),
    },
    showStatus: () => status(),
    draw: () => render(),
    notify: (message) => notify(message),
    report: (scope, error, context) => void TavoLog.error(scope, error, context),
    pauseTraining: () => pauseTraining(),
    async wipe(account) {
      await silence();
      wipe(account);
      if (shell.user?.id === account) forgetHealth();
    },
    leave: () => leaveAccount(),
    replaced: tellReplaced,
    changed,
    tell,
  });
