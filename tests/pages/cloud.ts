/*
 * Puts some of the app's own modules on the global object as `modules`, so that a test can call
 * them inside a page, and records there what the page's events and dialogs lead to.
 */
import { TavoInvite } from '../../src/cloud/auth-links';
import { MorskCloud } from '../../src/cloud/client';
import { token } from '../../src/cloud/client/session';
import { TavoPrivacy } from '../../src/cloud/consent/privacy';
import { TavoLog } from '../../src/cloud/telemetry/log';
import { setDialogContext } from '../../src/kit/dialog';
import { startKit } from '../../src/kit/start';
import { TrainingCore } from '../../src/logbook';
import { TavoInstall } from '../../src/offline/install';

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
// Set before `startKit`, so that dialogs know from the start whose account they belong to.
setDialogContext({ account: () => MorskCloud.user()?.id, isOn: () => true });
startKit();
Object.assign(globalThis, { modules });
