import { TavoInvite } from '../../src/app/cloud/auth-links';
import { MorskCloud } from '../../src/app/cloud/client';
import { token } from '../../src/app/cloud/client/session';
import { TavoInstall } from '../../src/app/cloud/install';
import { TavoLog } from '../../src/app/cloud/log';
import { TavoPrivacy } from '../../src/app/cloud/privacy';
import { startKit } from '../../src/app/kit/start';
import { TrainingCore } from '../../src/app/logbook/core';

const modules = {
  MorskCloud,
  TavoInstall,
  TavoInvite,
  TavoLog,
  TavoPrivacy,
  TrainingCore,
  token,
  /** How often another tab changed the account. */
  changes: 0,
  /** What a dialog led to. */
  outcome: undefined as unknown,
};
export type Modules = typeof modules;

window.addEventListener('pelaro-auth-changed', () => {
  modules.changes++;
});
startKit();
Object.assign(globalThis, { modules });
