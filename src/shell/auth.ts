/*
 * Drives the sign-in screen: `startAuth` wires its fields and buttons, and a login or a repeated
 * confirmation mail then runs as a request to the cloud. What may happen is decided by flags in
 * `shell`: the handlers look at them first and return silently when one forbids the action. Login
 * and resend share one wrapper, which redraws the screen before and after and turns a failure into
 * a message there.
 */
import { MorskCloud } from '../cloud/client';
import { takeAddress } from '../cloud/new-account';
import { TavoLog } from '../cloud/telemetry/log';
import { MORSK_CONFIG } from '../device/config';
import { byId } from '../kit/dom';
import { fill, html } from '../kit/markup';
import { TavoInstall } from '../offline/install';
import { enterAccount, restoreAccount } from './account';
import {
  clearAuthFeedback,
  emailField,
  feedback,
  passwordField,
  renderAuth,
  renderAuthHelp,
  showAuthError,
} from './auth-screen';
import { shell } from './state';
import { isView } from './views';

const RESEND_WAIT = 60_000;

/** Runs one request of the sign-in screen at a time and shows there how it ended. */
async function request(what: string, action: () => Promise<void>): Promise<void> {
  // Set before the first await, so a second click finds it true already. The callers test it, not
  // this function.
  shell.loginPending = true;
  clearAuthFeedback();
  renderAuth();
  try {
    await action();
  } catch (error) {
    const { message, code } = error as Error & { code?: string };
    // Only this code ends without a log entry or a message. No failure is thrown again, so a
    // caller can't tell it from success.
    if (code !== 'privacy_cancelled') {
      TavoLog.error('account', error, { kind: 'auth', what });
      showAuthError(message);
    }
  } finally {
    shell.loginPending = false;
    renderAuth();
  }
}

async function resend(): Promise<void> {
  const waiting = Date.now() < shell.authResendAfter;
  if (shell.user || shell.authChecking || shell.loginPending || waiting) return;
  if (!MorskCloud.configured() || !emailField().reportValidity()) return;
  // The wait starts before the request and stays when that fails. Asked at 0 ms, the next one is
  // possible from 60,000, and the redraw at 60,100 finds the wait over.
  shell.authResendAfter = Date.now() + RESEND_WAIT;
  setTimeout(renderAuthHelp, RESEND_WAIT + 100);
  await request('resend-confirmation', async () => {
    await MorskCloud.resendConfirmation(emailField().value.trim());
    feedback(
      'auth-success',
      'Aanvraag verwerkt. Als dit e-mailadres nog bevestigd moet worden, ontvang je een link. Al bevestigd? Log dan direct in.',
    );
  });
}

export async function signIn(): Promise<void> {
  const blocked = shell.authChecking || shell.authRestoreError || shell.loginPending;
  if (blocked || !MorskCloud.configured()) return;
  await request('login', async () => {
    try {
      const wanted = new URLSearchParams(location.search).get('view');
      if (isView(wanted)) shell.view = wanted;
      const user = await MorskCloud.login(emailField().value.trim(), passwordField().value);
      await enterAccount(user);
      if (shell.user) byId('page-title').focus({ preventScroll: true });
    } finally {
      // Runs after success and failure alike, and before `request` shows the error: after a failed
      // login the password has to be typed again.
      passwordField().value = '';
    }
  });
}

/** Gives up on the session that could not be restored; a late answer of it does nothing. */
function toLogin(): void {
  if (shell.authChecking) return;
  shell.authAttempt++;
  shell.authRestoreError = false;
  clearAuthFeedback();
  renderAuth();
}

export function startAuth(): void {
  const { contactEmail } = MORSK_CONFIG;
  const address = takeAddress();
  if (address) emailField().value = address;
  fill(byId('auth-contact'), html`<a href="mailto:${contactEmail}">${contactEmail}</a>`);
  emailField().addEventListener('input', clearAuthFeedback);
  byId('auth-resend').addEventListener('click', () => void resend());
  byId('auth-retry').addEventListener('click', () => void restoreAccount());
  byId('auth-to-login').addEventListener('click', toLogin);
  byId('activated-install').addEventListener('click', () => TavoInstall.showHelp());
  byId('activated-close').addEventListener('click', () => {
    shell.activatedNotice = false;
    renderAuth();
    (emailField().value ? passwordField() : emailField()).focus();
  });
}
