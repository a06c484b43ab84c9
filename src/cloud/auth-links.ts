/*
 * Runs the dialog in which somebody who followed an invitation or a reset link chooses a password.
 * `start` opens it and lets `check` ask the service about the link, which leads to the form or to
 * an error with a retry. `save` and `back` end it through `finish`, which closes the dialog and
 * resolves the promise of `start`. The stage, the invited user and `finish` are shared by the
 * whole module, so it handles one run at a time. `draw` rebuilds the content from that state.
 */
import './cloud.css';
import { MORSK_CONFIG } from '../device/config';
import { nativeShell } from '../device/native';
import { dialogOf } from '../kit/dialog';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { type CloudFailure, type InvitedUser, MorskCloud, type User } from './client';
import { infoPage, say } from './info-pages';
import { keepAddress } from './new-account';
import { TavoLog } from './telemetry/log';
import { TavoMetrics } from './telemetry/metrics';

type Stage = 'checking' | 'ready' | 'error';

function expired(): string {
  const mail = MORSK_CONFIG.contactEmail;
  return say(
    `Deze link is verlopen, al gebruikt of niet geldig. Vraag via ${mail} een nieuwe uitnodiging aan. Heb je al een wachtwoord ingesteld? Log dan in.`,
    `This link has expired, has already been used or is invalid. Ask ${mail} for a new invitation. Already set a password? Sign in instead.`,
  );
}

/**
 * The order decides which text wins. Too many attempts and a lost connection come before the
 * codes, and a known code comes before a general server failure: status 503 with `weak_password`
 * asks for a stronger password, while 503 alone asks to wait. Whatever matches nothing is
 * explained as an expired link, including an error that has none of these properties.
 */
function explain({ network, code, status = 0 }: CloudFailure): string {
  if (status === 429)
    return say(
      'Te veel pogingen. Wacht even en probeer opnieuw.',
      'Too many attempts. Wait a moment and try again.',
    );
  if (network)
    return say(
      'Geen verbinding. Controleer je internet en probeer opnieuw.',
      'No connection. Check your internet and try again.',
    );
  if (code === 'weak_password' || code === 'invite_password_short')
    return say(
      'Kies een sterker wachtwoord van minimaal 12 tekens.',
      'Choose a stronger password with at least 12 characters.',
    );
  if (code === 'invite_account_changed')
    return say(
      'Deze link hoort bij een ander account dan waarmee je op dit apparaat bent ingelogd. Log eerst uit en open de link daarna opnieuw.',
      'This link belongs to a different account than the one signed in on this device. Sign out first, then open the link again.',
    );
  if (code === 'same_password')
    return say(
      'Kies een ander wachtwoord dan je huidige wachtwoord.',
      'Choose a password different from your current password.',
    );
  if (status >= 500)
    return say(
      'Dit lukt nu niet. Probeer het over een paar minuten opnieuw.',
      'This is not working right now. Please try again in a few minutes.',
    );
  return expired();
}

function lead(stage: Stage, isReset: boolean): string {
  if (stage === 'checking') return say('Je uitnodiging controleren…', 'Checking your invitation…');
  if (stage === 'error')
    return say('Je uitnodiging openen lukt niet.', 'We could not open your invitation.');
  if (isReset)
    return say('Stel hieronder je nieuwe wachtwoord in.', 'Set your new password below.');
  return say(
    'Je uitnodiging is bevestigd. Kies een wachtwoord voor je account. Daarna stel je Tavomi in zoals jij het wilt gebruiken.',
    'Your invitation is confirmed. Choose a password for your account, then set up Tavomi for the way you want to use it.',
  );
}

/**
 * The id of the help text is fixed, so only one field in the form may have help. The minimum of 12
 * is repeated in the help, in the message while typing and in `explain`; they have to change
 * together.
 */
const passwordField = (name: string, label: string, help?: string): Markup => html`
  <div class="field">
    <label for="invite-${name}">${label}</label>
    <input id="invite-${name}" name="${name}" type="password" required minlength="12" autocomplete="new-password"${help && html` aria-describedby="invite-help"`}>
    ${help && html`<small id="invite-help">${help}</small>`}
  </div>`;

/**
 * The address can't be edited, but as a `username` field it lets a password manager store the new
 * password under the right account.
 */
const passwordForm = ({ email, kind }: InvitedUser): Markup => html`
  <form class="stack">
    <div class="field">
      <label for="invite-email">${say('Uitgenodigd e-mailadres', 'Invited email address')}</label>
      <input id="invite-email" type="email" value="${email}" autocomplete="username" readonly>
    </div>
    ${passwordField(
      'password',
      say('Kies een wachtwoord', 'Choose a password'),
      say(
        'Gebruik minimaal 12 tekens. Een paar woorden achter elkaar zijn makkelijk te onthouden.',
        'Use at least 12 characters. A few words together can be easier to remember.',
      ),
    )}
    ${passwordField('repeat', say('Herhaal je wachtwoord', 'Repeat your password'))}
    <button type="button" class="button is-plain is-small" name="reveal" aria-pressed="false">${say('Wachtwoorden tonen', 'Show passwords')}</button>
    <button type="submit" class="button is-primary is-wide">${
      kind === 'recovery'
        ? say('Wachtwoord opslaan', 'Save password')
        : say('Account instellen →', 'Set up account →')
    }</button>
  </form>`;

/**
 * `say` picks by language, so giving it the two codes yields the current one: in English it
 * answers "en", which makes the Dutch button "false".
 */
function languageButton(code: 'nl' | 'en', name: string): Markup {
  const current = String(say('nl', 'en') === code);
  return html`<button type="button" data-language="${code}" lang="${code}" aria-pressed="${current}">${name}</button>`;
}

/**
 * The kind of link is known only once the service has answered. Until then `invited` is undefined
 * and the general welcome is shown, for a reset link too.
 */
function content(stage: Stage, invited: InvitedUser | undefined): Markup {
  const isReset = invited?.kind === 'recovery';
  const mail = MORSK_CONFIG.contactEmail;
  return html`
    <div class="stack">
      <div class="segments invite-languages">${languageButton('nl', 'Nederlands')}${languageButton('en', 'English')}</div>
      <img src="icons/tavomi-logo.png" alt="Tavomi" class="invite-brand">
      <div class="stack is-tight">
        <span class="badge is-accent invite-badge">${say('Op uitnodiging', 'By invitation')}</span>
        <h1 id="invite-title" tabindex="-1">${
          isReset
            ? say('Een nieuw wachtwoord', 'A new password')
            : say('Welkom bij Tavomi', 'Welcome to Tavomi')
        }</h1>
        <p class="muted">${lead(stage, isReset)}</p>
      </div>
      ${stage === 'ready' && invited && passwordForm(invited)}
      <p class="notice is-danger" role="alert" hidden></p>
      ${stage === 'error' && html`<button type="button" class="button is-primary is-wide" name="retry">${say('Opnieuw proberen', 'Try again')}</button>`}
      <button type="button" class="button is-plain is-wide" data-dialog-leave>${say('Terug naar inloggen', 'Back to sign in')}</button>
      <p class="small muted">${say('Hulp nodig? Mail', 'Need help? Email')} <a href="mailto:${mail}">${mail}</a></p>
      <p class="row small">
        <a href="${infoPage('privacy')}" target="_blank" rel="noopener">Privacy</a>
        <a href="${infoPage('abonnement')}" target="_blank" rel="noopener">${say('Voorwaarden', 'Terms')}</a>
      </p>
    </div>`;
}

let stage: Stage;
let invited: InvitedUser | undefined;
/**
 * Set anew by each `start`, because the dialog and its listeners are made apart from the promise
 * they have to settle.
 */
let finish: (user?: User) => void;

const dialog = dialogOf({
  id: 'invite-dialog',
  title: 'invite-title',
  translate: false,
  anyone: true,
  fullScreen: true,
  leave: () => void back(),
  draw(element) {
    redraw(element, content(stage, invited));
    // The reason is explained again at each draw instead of being kept as text, so it returns
    // after the content is rebuilt and follows the current language.
    if (stage === 'error') dialog.fail(explain(problem));
  },
  made(element) {
    element.addEventListener('click', ({ target }) => {
      // A click may land on something inside a button, or on no button at all. The language and
      // leave buttons have no `name` and pass through here untouched.
      const button = (target as Element).closest('button');
      if (button?.name === 'retry') void check();
      if (button?.name === 'reveal') reveal(button);
    });
    element.addEventListener('input', ({ target }) => {
      if (!(target instanceof HTMLInputElement)) return;
      target.setCustomValidity('');
      // The browser reports `tooShort` only for text the user has edited, and not for an empty
      // field, which `required` covers. With 11 characters the message is set, with 12 it is not.
      if (target.validity.tooShort)
        target.setCustomValidity(say('Gebruik minimaal 12 tekens.', 'Use at least 12 characters.'));
    });
    element.addEventListener('submit', (event) => {
      // Without this the browser would submit the form itself and load a page, which would end the
      // dialog.
      event.preventDefault();
      event.stopPropagation();
      void save();
    });
  },
});

const field = (name: string): HTMLInputElement =>
  dialog.element.querySelector<HTMLInputElement>(`[name=${name}]`)!;

function draw(next: Stage): void {
  stage = next;
  dialog.draw();
}

/** Why the link could not be opened. */
let problem: CloudFailure;

/**
 * Serves as the failure handler for checking, saving and going back: the error is logged in full,
 * and the user gets only the text that is returned.
 */
function failed(error: unknown): string {
  TavoLog.error('invite', error, { kind: 'auth' });
  return explain(error as CloudFailure);
}

async function check(): Promise<void> {
  draw('checking');
  const ready = await dialog.during(
    async () => {
      // Stored before the stage becomes "ready", since the form is drawn only when both are there.
      invited = await MorskCloud.beginInvitation();
    },
    (error) => {
      // Kept for `draw`, which needs it once the stage is "error".
      problem = error as CloudFailure;
      return failed(error);
    },
  );
  draw(ready ? 'ready' : 'error');
  // Focus moves after the last draw, so that a screen reader starts at the title. The heading can
  // take it because of its `tabindex` of -1.
  dialog.element.querySelector('h1')?.focus();
}

/** A new account goes on in a fresh page, which points the way to the phone app. */
async function handOver(): Promise<void> {
  // A failed sign-out is ignored on purpose: the password has been set by now, and the move to the
  // new page has to go on.
  await MorskCloud.logout().catch(() => undefined);
  keepAddress(invited?.email ?? '');
  // Replacing the entry in the history keeps the back button from returning to the used link.
  location.replace(`${location.pathname}?activated=1`);
  // Nothing can be pressed in the page that goes.
  await new Promise(() => {});
}

async function save(): Promise<void> {
  const password = field('password');
  const repeat = field('repeat');
  // Compared here first, so a typing mistake costs no request to the service.
  if (password.value !== repeat.value) {
    repeat.setCustomValidity(
      say('De wachtwoorden zijn niet hetzelfde.', 'The passwords do not match.'),
    );
    repeat.reportValidity();
    return;
  }
  // Filled inside the callback, because `during` only tells whether the work succeeded.
  let user: User | undefined;
  const saved = await dialog.during(async () => {
    user = await MorskCloud.finishInvitation(password.value);
    TavoMetrics.track('invite_activated');
    // For a new account in a browser this never returns, so `finish` is not reached and the page
    // change ends the run. A reset link, or the native app, goes on with the user signed in.
    if (invited?.kind === 'invite' && !nativeShell()) await handOver();
  }, failed);
  if (saved) return finish(user);
  // After a failure the dialog stays open for another try, with both fields emptied.
  password.value = '';
  repeat.value = '';
}

async function back(): Promise<void> {
  // The dialog closes only once the invitation has been cancelled. Calling `finish` without a user
  // is what tells the caller of `start` that nobody is signed in.
  if (await dialog.during(() => MorskCloud.cancelInvitation(), failed)) finish();
}

function reveal(button: HTMLButtonElement): void {
  const shown = button.getAttribute('aria-pressed') !== 'true';
  button.setAttribute('aria-pressed', String(shown));
  button.textContent = shown
    ? say('Wachtwoorden verbergen', 'Hide passwords')
    : say('Wachtwoorden tonen', 'Show passwords');
  for (const name of ['password', 'repeat']) field(name).type = shown ? 'text' : 'password';
}

/** Lets somebody who followed a link choose a password. */
function start(): Promise<User | undefined> {
  // What an earlier run left behind is cleared before the dialog opens, so its address and stage
  // can't show up in this one.
  stage = 'checking';
  invited = undefined;
  return new Promise((resolve) => {
    finish = (user) => {
      dialog.close();
      resolve(user);
    };
    dialog.open();
    // Not awaited: the promise settles only through `finish`, and a link that fails to open leads
    // to the error stage instead of a rejection.
    void check();
  });
}

/**
 * The dialog behind an invitation or a link for a new password. `start` resolves to the user who
 * stays signed in, or to nothing when they went back to signing in.
 */
export const TavoInvite = { start };
