import { MorskCloud } from '../cloud/client';
import { takeAddress } from '../cloud/new-account';
import { TavoLog } from '../cloud/telemetry/log';
import { MORSK_CONFIG } from '../device/config';
import { byId } from '../kit/dom';
import { fill, html } from '../kit/markup';
import { TavoI18n } from '../language';
import { TavoInstall } from '../offline/install';
import { enterAccount, restoreAccount } from './account';
import { shell } from './state';
import { isView } from './views';

const RESEND_WAIT = 60_000;

const emailField = () => byId<HTMLInputElement>('auth-email');
const passwordField = () => byId<HTMLInputElement>('auth-password');

function feedback(line: 'auth-success' | 'auth-error', text: string): void {
  byId(line).textContent = text;
  byId(line).hidden = false;
}

export function clearAuthFeedback(): void {
  byId('auth-success').hidden = true;
  byId('auth-error').hidden = true;
}

export const showAuthError = (text: string): void => feedback('auth-error', TavoI18n.t(text));

/** Shows the main area, the sign-in screen or the loading screen, and brings it up to date. */
export function renderAuth(): void {
  const locked = !shell.user;
  const pending = locked && (shell.authChecking || shell.authRestoreError);
  byId('auth-screen').hidden = !locked || pending;
  byId('auth-loading').hidden = !pending;
  byId('main').hidden = locked;
  byId('topbar').hidden = locked;
  document.body.classList.toggle('auth-locked', locked);

  const failed = shell.authRestoreError;
  byId('auth-loading').setAttribute('aria-busy', String(pending && !failed));
  byId('loading-spinner').hidden = failed;
  byId('loading-actions').hidden = !failed;
  byId('loading-title').textContent = failed ? 'Openen lukt even niet' : 'Tavomi openen…';
  byId('loading-text').textContent = failed
    ? 'We kunnen je account nu niet laden. Controleer je verbinding en probeer opnieuw.'
    : 'Even geduld, we halen je account op.';

  const welcomed = locked && shell.activatedNotice;
  byId('activated').hidden = !welcomed;
  byId('auth-invitation').hidden = welcomed;
  if (!locked) return;

  const ready = MorskCloud.configured();
  const submit = byId<HTMLButtonElement>('auth-submit');
  submit.disabled = pending || shell.loginPending || !ready;
  if (shell.authChecking) submit.textContent = 'Sessie controleren…';
  else submit.textContent = shell.loginPending ? 'Even geduld…' : 'Inloggen →';
  byId('auth-status').textContent = ready
    ? 'Log in met je eigen account.'
    : 'De verbinding is nog niet ingesteld. Neem contact op met de beheerder.';
  const { sessions, weights, runs } = shell.state;
  byId('guest-offer').hidden = sessions.length + weights.length + runs.length === 0;
  byId('unreadable-download').hidden = shell.unreadable === undefined;
  renderAuthHelp();
}

function renderAuthHelp(): void {
  const waiting = Date.now() < shell.authResendAfter;
  byId<HTMLButtonElement>('auth-resend').disabled =
    shell.authChecking || shell.loginPending || waiting || !MorskCloud.configured();
  byId('auth-resend-note').hidden = !waiting;
  emailField().readOnly = shell.loginPending;
  passwordField().readOnly = shell.loginPending;
}

/** Runs one request of the sign-in screen at a time and shows there how it ended. */
async function request(what: string, action: () => Promise<void>): Promise<void> {
  shell.loginPending = true;
  clearAuthFeedback();
  renderAuth();
  try {
    await action();
  } catch (error) {
    const { message, code } = error as Error & { code?: string };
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
