import { MorskCloud } from '../cloud/client';
import type { CloudFailure, User } from '../cloud/client/types';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { settleTrusted } from '../ground/settled';
import { TavoControls } from '../kit/controls';
import { afterFrame, notify, whenIdle } from '../kit/dom';
import { later } from '../kit/later';
import { say } from '../language';
import { canLighten } from '../logbook/lighter';
import { TavoModules } from '../modules/registry';
import { forgetUnsaved } from '../modules/unsaved';
import { clearAuthFeedback, emailField, renderAuth, showAuthError } from './auth-screen';
import { commit } from './commit';
import { leaveAccount, tellPhone, wipe } from './leave';
import { adopt, cache, keepRecipes, lookAhead, open, refreshCloud, sync } from './logbook';
import { halfway, remind } from './prompts';
import { UnreadableRecord } from './record';
import { forgetRefused, noteRefused, refusedAccount } from './refused';
import { render } from './render';
import { features, pauseTraining, silence } from './room-calls';
import { shell } from './state';
import type { Ahead } from './sync';
import { writtenOf } from './sync/device';
import { switchView } from './travel';
import { isView } from './views';
import { recordVisit } from './visits';

const invitation = later(() => import('../cloud/auth-links'));

/** A screen that the phone app asked for before the page was there. */
function takeRequestedView(): void {
  const requests = globalThis as { PelaRequestedView?: unknown };
  if (!isView(requests.PelaRequestedView)) return;
  shell.view = requests.PelaRequestedView;
  delete requests.PelaRequestedView;
}

/** The view with which an account starts: unfinished start questions wait on Home. */
function chooseView(): void {
  if (halfway()) shell.view = 'home';
  else if (shell.view === 'home') shell.view = TavoModules.home(shell.state);
}

async function countOpening({ id }: User): Promise<void> {
  if (shell.user?.id === id) await TavoMetrics.prepare(id);
  if (shell.user?.id !== id) return;
  TavoMetrics.track('app_open');
  TavoMetrics.track('view', { view: shell.view });
  void recordVisit();
  if (shell.view === 'data') render();
}

/** Makes an account the signed-in one, with the logbook that this device and the cloud know. */
export async function enterAccount(
  user: User,
  attempt = shell.authAttempt,
  ahead?: Ahead,
): Promise<void> {
  TavoPrivacy.reset();
  nativeShell()?.setUser?.(user);
  shell.unreadable = undefined;
  const opening = await open(user, () => attempt === shell.authAttempt, ahead).catch((error) => {
    if (error instanceof UnreadableRecord) shell.unreadable = error.text;
    tellPhone();
    throw error;
  });
  if (!opening) return;

  adopt(user, opening);
  forgetRefused(user.id);
  if (opening.brandNew && !TavoPrivacy.restricted())
    shell.state.modulePreferences = TavoModules.preferences([], 'pending');
  takeRequestedView();
  chooseView();
  if (!opening.kept) cache();
  render();
  whenIdle(settleTrusted);
  if (opening.unreadable)
    notify(
      say(
        'Het logboek op dit apparaat was onleesbaar. Je cloudversie is geladen; het origineel staat bij Instellingen.',
        'The logbook on this device could not be read. Your cloud version is loaded; the original is under Settings.',
      ),
      12_000,
    );

  afterFrame(() => countOpening(user));
  // Home comes first: sending a large logbook keeps a phone busy.
  whenIdle(() => {
    if (!shell.dirty || shell.conflict) return;
    // The version before let it outgrow the cloud: any change, also none, makes what room there is.
    if (!writtenOf(shell).fits && canLighten(shell.state)) commit(() => {});
    void sync();
  });
  if (features().some((room) => room.entered?.())) return;
  remind();
}

/** The account was opened without an answer about its session, which may still come. */
async function catchUp({ id }: User, restoring: Promise<unknown>): Promise<void> {
  try {
    await restoring;
    if (shell.user?.id === id) await refreshCloud();
  } catch (error) {
    if (shell.user?.id !== id || MorskCloud.user()) return;
    leaveAccount();
    restoreFailed(error as CloudFailure, id);
  }
}

/** What the session of this device is asked, together with all that its account needs to open. */
export function beginRestoring() {
  if (MorskCloud.invitationPending()) return undefined;
  const restoring = MorskCloud.restore();
  // Who waits for it hears of a failure.
  restoring.catch(() => {});
  const known = MorskCloud.user();
  return { restoring, known, ahead: known && lookAhead(known) };
}

/**
 * Signs in with the session of this device, or lets an invitation be accepted. `begun` is what was
 * asked before the page was ready for the answers.
 */
export async function restoreAccount(begun?: ReturnType<typeof beginRestoring>): Promise<void> {
  if (shell.authRestoring) return;
  const attempt = ++shell.authAttempt;
  const current = () => attempt === shell.authAttempt;
  shell.authRestoring = true;
  shell.authChecking = true;
  shell.authRestoreError = false;
  clearAuthFeedback();
  renderAuth();
  const asked = begun ?? beginRestoring();
  try {
    if (!asked) {
      const { TavoInvite } = await invitation.load();
      const user = await TavoInvite.start();
      if (current() && user) await enterAccount(user, attempt);
    } else {
      const { restoring, known, ahead } = asked;
      const silence = ahead?.then((begun) => begun.silence).then(() => 'silence' as const);
      const answer = await (silence ? Promise.race([restoring, silence]) : restoring);
      const user = answer === 'silence' ? known : answer;
      if (answer === 'silence') void catchUp(known!, restoring);
      if (current() && user) await enterAccount(user, attempt, await ahead);
    }
  } catch (error) {
    if (current()) restoreFailed(error as CloudFailure, asked?.known?.id);
  } finally {
    shell.authRestoring = false;
    if (current()) {
      shell.authChecking = false;
      // An account that was entered stands there already.
      if (!shell.user) render();
      remind();
    }
  }
}

function restoreFailed(error: CloudFailure, account: string | undefined): void {
  const { authentication, status = 0, code } = error;
  shell.cloudMessage = error.message;
  TavoLog.error('account', error, { kind: 'account' });
  if (code === 'privacy_cancelled') return;
  const ended = [400, 403].includes(status) && !MorskCloud.user();
  if (authentication || status === 401 || ended) {
    showAuthError('Je sessie is verlopen. Log opnieuw in.');
    if (account && !MorskCloud.user()) noteRefused(account);
    renderAuth();
  } else if (error instanceof UnreadableRecord) showAuthError(error.message);
  else shell.authRestoreError = true;
}

/** Ends the session of one account, unless another tab signed in somebody else meanwhile. */
async function endSession(account: string | undefined): Promise<void> {
  if (MorskCloud.user()?.id === account) await MorskCloud.logout();
}

export async function logout(): Promise<void> {
  if (shell.busy) throw new Error('Wacht tot de synchronisatie klaar is.');
  // A full device gets another chance first: only what it keeps is found again.
  const question =
    !shell.dirty || cache()
      ? say(
          'Er staan nog lokale wijzigingen klaar. Ze blijven op dit apparaat bewaard voor de volgende login. Toch uitloggen?',
          'Local changes are still waiting. They stay on this device for your next sign-in. Sign out anyway?',
        )
      : say(
          'Je laatste wijzigingen zijn nog niet verstuurd en passen niet op dit apparaat. Als je nu uitlogt, ben je ze kwijt. Download eerst een back-up. Toch uitloggen?',
          'Your latest changes have not been sent yet and do not fit on this device. If you sign out now, they are lost. Download a backup first. Sign out anyway?',
        );
  if (shell.dirty && !(await TavoControls.confirm(question))) return;
  const account = shell.user?.id;
  clearTimeout(shell.syncTimeout);
  await silence();
  await endSession(account).catch(() => undefined);
  if (account) forgetUnsaved(account);
  if (shell.user?.id === account) leaveAccount('Uitgelogd.');
}

/** Signs out and removes what this device keeps of the account. */
export async function clearDevice(account = shell.user?.id): Promise<void> {
  clearTimeout(shell.syncTimeout);
  pauseTraining();
  await silence();
  let complete = true;
  await endSession(account).catch((error) => {
    TavoLog.error('account', error, { kind: 'auth', what: 'logout' });
    // Without a connection only the service doesn't know yet; the sign-in has left this device.
    if (MorskCloud.user()?.id === account) complete = false;
  });
  await nativeShell()
    ?.clearExports?.()
    .catch((error) => {
      TavoLog.error('native-exports', error, { kind: 'native', what: 'clear' });
      complete = false;
    });
  if (shell.user?.id === account) leaveAccount();
  wipe(account);
  emailField().value = '';
  if (!complete)
    notify(
      say(
        'Niet alle lokale gegevens konden worden gewist. Wis de appopslag via je toestelinstellingen.',
        'Some local data could not be cleared. Clear app storage in your device settings.',
      ),
    );
}

export function askToClear(): Promise<boolean> {
  const question = say(
    'Je logboek van dit apparaat wissen? Wat nog niet gesynchroniseerd is, ben je dan kwijt.',
    'Clear your logbook from this device? You will lose what has not been synced yet.',
  );
  return TavoControls.confirm(question, say('Dit apparaat wissen', 'Clear this device'));
}

/** Clears what nobody can sign in to any more. It is not shown: whoever asks may be somebody else. */
export async function clearRefused(): Promise<void> {
  const account = refusedAccount();
  if (!account || !(await askToClear())) return;
  await clearDevice(account);
  forgetRefused(account);
  clearAuthFeedback();
  renderAuth();
}

/** Consent was withdrawn here: only the recipes stay, on this device and in memory. */
export async function resetHealth(): Promise<void> {
  const account = shell.user?.id;
  if (!account) return;
  await keepRecipes();
  if (shell.user?.id !== account) return;
  await refreshCloud(true);
  if (shell.user?.id === account) switchView('snacks');
}

/** Another tab signed in, out or over: this one starts again from the sign-in screen. */
export function accountChanged(): void {
  shell.authAttempt++;
  shell.authChecking = false;
  shell.authRestoreError = false;
  leaveAccount();
  notify(
    say(
      'Je account is in een ander venster gewijzigd. Log hier opnieuw in.',
      'Your account was changed in another window. Sign in here again.',
    ),
  );
}
