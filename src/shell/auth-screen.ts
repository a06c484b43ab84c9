/*
 * Brings the sign-in page in line with the shell state. Callers change the state first and then
 * call renderAuth, which leaves exactly one of three parts visible: the main area, the form or the
 * loading screen. The two feedback lines stand apart from this: they stay until clearAuthFeedback
 * hides them, also when the page is rendered again.
 */
import { MorskCloud } from '../cloud/client';
import { TavoHomeHero } from '../home/hero';
import { byId, whenIdle } from '../kit/dom';
import { fill } from '../kit/markup';
import { widePicture } from '../kit/pictures';
import { say, TavoI18n } from '../language';
import { refusedAccount } from './refused';
import { shell } from './state';

export const emailField = () => byId<HTMLInputElement>('auth-email');
export const passwordField = () => byId<HTMLInputElement>('auth-password');

export function feedback(line: 'auth-success' | 'auth-error', text: string): void {
  byId(line).textContent = text;
  byId(line).hidden = false;
}

export function clearAuthFeedback(): void {
  byId('auth-success').hidden = true;
  byId('auth-error').hidden = true;
}

/**
 * Takes the Dutch sentence and translates it here, whereas feedback shows its text as given.
 */
export const showAuthError = (text: string): void => feedback('auth-error', TavoI18n.t(text));

/** Behind the greeting, once the form stands and nothing else has to come. */
function showLandscape(): void {
  const place = byId('auth-landscape');
  if (place.firstElementChild) return;
  const show = () =>
    whenIdle(() => {
      // Checked again because the idle moment comes later: somebody may have signed in, or an
      // earlier call may have placed the picture.
      if (!shell.user && !place.firstElementChild)
        fill(
          place,
          widePicture(
            `hero-${TavoHomeHero.picture(shell.state)}`,
            '(min-width: 900px) 60vw, 100vw',
          ),
        );
    });
  // Once the page is complete, a load listener could wait for an event that has passed.
  if (document.readyState === 'complete') show();
  else addEventListener('load', show, { once: true });
}

/** Shows the main area, the sign-in screen or the loading screen, and brings it up to date. */
export function renderAuth(): void {
  const locked = !shell.user;
  // For somebody who is at work nothing here changes.
  if (!locked && !byId('main').hidden) return;
  // A failed restore counts as pending too: the loading screen then shows its actions instead of
  // the spinner, and the form stays hidden.
  const pending = locked && (shell.authChecking || shell.authRestoreError);
  byId('auth-screen').hidden = !locked || pending;
  byId('auth-loading').hidden = !pending;
  byId('main').hidden = locked;
  byId('topbar').hidden = locked;
  document.body.classList.toggle('auth-locked', locked);

  const failed = shell.authRestoreError;
  // The opening mark on the root element may stay only while the account is still being checked
  // without a failure.
  if (!pending || failed) delete document.documentElement.dataset.opening;
  byId('auth-loading').setAttribute('aria-busy', String(pending && !failed));
  byId('loading-spinner').hidden = failed;
  byId('loading-actions').hidden = !failed;
  byId('loading-title').textContent = failed ? 'Openen lukt even niet' : 'Tavomi openen…';
  byId('loading-text').textContent = failed
    ? 'We kunnen je account nu niet laden. Controleer je verbinding en probeer opnieuw.'
    : 'Even geduld, we halen je account op.';

  // The activation notice and the invitation take each other's place.
  const welcomed = locked && shell.activatedNotice;
  byId('activated').hidden = !welcomed;
  byId('auth-invitation').hidden = welcomed;
  if (!locked) return;
  document.title = pending ? 'Tavomi' : say('Inloggen · Tavomi', 'Sign in · Tavomi');
  if (!pending) showLandscape();

  const ready = MorskCloud.configured();
  const submit = byId<HTMLButtonElement>('auth-submit');
  submit.disabled = pending || shell.loginPending || !ready;
  if (shell.authChecking) submit.textContent = 'Sessie controleren…';
  else submit.textContent = shell.loginPending ? 'Even geduld…' : 'Inloggen →';
  byId('auth-status').textContent = ready
    ? 'Log in met je eigen account.'
    : 'De verbinding is nog niet ingesteld. Neem contact op met de beheerder.';
  // While signed out, this is the logbook of the device without an account. One weight and no
  // sessions or runs add up to 1, which is enough to show the offer.
  const { sessions, weights, runs } = shell.state;
  byId('guest-offer').hidden = sessions.length + weights.length + runs.length === 0;
  byId('refused-offer').hidden = refusedAccount() === undefined;
  byId('unreadable-download').hidden = shell.unreadable === undefined;
  renderAuthHelp();
}

export function renderAuthHelp(): void {
  // No timer is set here, so this must be called again after authResendAfter to free the button.
  const waiting = Date.now() < shell.authResendAfter;
  byId<HTMLButtonElement>('auth-resend').disabled =
    shell.authChecking || shell.loginPending || waiting || !MorskCloud.configured();
  byId('auth-resend-note').hidden = !waiting;
  // Read-only instead of disabled, so the fields keep their focus and still count in the submitted
  // form.
  emailField().readOnly = shell.loginPending;
  passwordField().readOnly = shell.loginPending;
}
