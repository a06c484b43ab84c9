import { MorskCloud } from '../cloud/client';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoPrivacyCore } from '../cloud/consent/privacy-core';
import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { dropCopies, keptTexts } from '../device/second-copy';
import { emptyDialogs } from '../kit/dialog';
import { endMessage } from '../kit/dom';
import { TrainingCore } from '../logbook';
import { clearAuthFeedback } from './auth-screen';
import { type LocalRecord, localRead } from './record';
import { render } from './render';
import { features } from './room-calls';
import { GUEST_KEY, shell } from './state';
import { startPast } from './sync/past';
import { stand } from './sync/versions';
import { emptySections } from './views';

/** Takes up the logbook of the signed-out state. */
export function readGuest(): void {
  let record: LocalRecord | undefined;
  try {
    record = localRead(localStorage, GUEST_KEY);
  } catch (error) {
    shell.corrupt = true;
    shell.cloudMessage = (error as Error).message;
    TavoLog.error('storage', error, { kind: 'storage', what: 'local-state' });
  }
  if (!record) return;
  shell.state = record.data;
  stand(shell, { sent: [], ...record });
}

/** Tells the phone app when nobody is signed in any more. */
export function tellPhone(): void {
  if (!MorskCloud.user()) nativeShell()?.setUser?.();
}

/** Goes back to the signed-out state, whatever led there. Nothing of the account stays in memory. */
export function leaveAccount(message = ''): void {
  clearTimeout(shell.syncTimeout);
  tellPhone();
  TavoPrivacy.reset();
  TavoMetrics.reset();
  for (const room of features()) room.forget?.();
  Object.assign(shell, {
    user: undefined,
    key: GUEST_KEY,
    state: TrainingCore.fresh(),
    edit: 0,
    seen: [],
    past: startPast(),
    conflict: false,
    corrupt: false,
    storageOK: true,
    syncIssue: '',
    cloudMessage: message,
    view: 'home',
    place: {},
  });
  stand(shell, { revision: 0, dirty: false, sent: [] });
  shell.sequence++;
  readGuest();
  history.replaceState({ view: 'home' }, '', location.pathname);
  clearAuthFeedback();
  drawAfresh();
}

/** Consent is withdrawn and the logbook reduced: what was made of the whole one goes too. */
export function forgetHealth(): void {
  for (const room of features()) room.forget?.();
  drawAfresh();
}

/** Screens that were left and dialogs that were closed still hold what they showed. */
function drawAfresh(): void {
  endMessage();
  emptySections();
  render();
  emptyDialogs();
}

/** Removes what this device keeps of an account. */
export function wipe(account: string | undefined): void {
  TavoPrivacyCore.clearAccount(keptTexts, account);
  if (account) for (const room of features()) room.wipe?.(account);
  void dropCopies();
}
