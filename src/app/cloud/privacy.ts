/*
 * Keeps an account's consent for its personal logbook and runs the dialog in which the user
 * exports data, changes that consent, clears the device or deletes the account. `prepare` and
 * `review` get a receipt from the server, ask the user where needed and leave the result in
 * `decision`, which `restricted` and the dialog read. Button clicks go through `run`, which finds
 * the action by the button's name and lets one run at a time. Work that waits compares the account
 * again afterwards, since someone else may have signed in. `configure` has to come before `open`,
 * which needs the hooks.
 */
import { TavoControls } from '../kit/controls';
import { TavoIcons } from '../kit/icons';
import { fill, html, type Markup } from '../kit/markup';
import type { Logbook } from '../logbook/types';
import { type CloudFailure, MorskCloud } from './client';
import { MORSK_CONFIG } from './config';
import { askConsent, closeConsent } from './consent-dialog';
import { modal, showError } from './dialog';
import { download } from './download';
import { infoPage, say } from './language';
import { type ConsentReceipt, TavoPrivacyCore } from './privacy-core';

/**
 * What the dialog needs from the app around it, so that it can act on the logbook and the device
 * without importing the code that manages them.
 */
export interface PrivacyHooks {
  /** The signed-in account. */
  identity(): string | undefined;
  /**
   * The logbook on this device, which `exportAll` puts in the download next to the data from the
   * server.
   */
  read(): Logbook;
  /** A sync is running, a conflict is open or the local copy is unreadable. */
  locked(): boolean;
  /**
   * Runs after `enable` has a new receipt; a withdrawal goes through `resetHealth` instead.
   */
  refresh(): void;
  /** Consent was withdrawn: reduce the logbook and wipe the account's device data. */
  resetHealth(): Promise<void>;
  /** Sign out and clear this device. */
  clear(): Promise<void>;
}

/**
 * In milliseconds: 24 hours. A choice checked 23 hours ago (82,800,000) still counts without a
 * connection, one of 25 hours ago (90,000,000) doesn't.
 */
const CACHE_LIFE = 86_400_000;
const cacheKey = (account: string): string => `tavomi-privacy-${account}`;

let hooks: PrivacyHooks;
/**
 * `restricted` and the dialog use the receipt without comparing `account`, so `reset` has to run
 * whenever the account changes.
 */
let decision: { account: string; receipt: ConsentReceipt } | undefined;

const signedIn = (): string | undefined => MorskCloud.user()?.id;

/** What was decided, for this page and for a start without a connection. */
function keep(account: string, receipt: ConsentReceipt): void {
  // Set before storage is tried, so that the choice holds for this page even when writing fails.
  decision = { account, receipt };
  try {
    const record = { value: receipt, checkedAt: Date.now() };
    localStorage.setItem(cacheKey(account), JSON.stringify(record));
  } catch {
    // Only a start without a connection misses it.
  }
}

/** The choice as last heard, while that is recent enough to rely on. */
function cached(account: string): ConsentReceipt | undefined {
  try {
    const record = JSON.parse(localStorage.getItem(cacheKey(account)) ?? '');
    const age = Date.now() - record.checkedAt;
    // Written as a negation so that NaN, from a record without `checkedAt`, is refused too. A
    // negative age means the clock was set back after the check, and then the real age is unknown.
    if (!(age >= 0 && age <= CACHE_LIFE)) return undefined;
    const receipt = TavoPrivacyCore.receipt(record.value);
    // "pending" is no choice to fall back on; `prepare` then passes on the network error.
    return receipt.status === 'pending' ? undefined : receipt;
  } catch {
    // Storage that can't be read and text that isn't JSON count as no remembered choice.
    return undefined;
  }
}

const ask = async (): Promise<ConsentReceipt> =>
  TavoPrivacyCore.receipt(await MorskCloud.privacy());

/**
 * Always throws, which is why `prepare` can put it behind `??` and still end up with a receipt. It
 * signs out only the account that was asked, not one that came later, and a failing logout is
 * swallowed so that the caller still gets the "privacy_cancelled" code.
 */
async function putOff(account: string): Promise<never> {
  if (signedIn() === account) await MorskCloud.logout().catch(() => undefined);
  throw Object.assign(new Error('Je bent uitgelogd. Je kunt later opnieuw kiezen.'), {
    code: 'privacy_cancelled',
  });
}

/**
 * The account's choice, asked for when there is none yet. Fails with code "privacy_cancelled" (and
 * signs out) when the user puts it off; that is no error to show.
 */
async function prepare(account: string, logbook?: Logbook): Promise<ConsentReceipt> {
  let receipt: ConsentReceipt;
  try {
    receipt = await ask();
  } catch (error) {
    // Only a failed connection may fall back on the stored choice. Any other error is thrown on,
    // even when a recent choice is stored.
    const earlier = (error as CloudFailure).network ? cached(account) : undefined;
    if (!earlier) throw error;
    // Another account may have come meanwhile, whose logbook this choice must not reduce.
    if (signedIn() === account) decision = { account, receipt: earlier };
    // Goes around `keep` on purpose of the time limit: `checkedAt` stays as it was, so repeated
    // starts without a connection can't stretch the 24 hours.
    return earlier;
  }
  if (receipt.status === 'pending')
    receipt = (await askConsent({ account, logbook, review: false })) ?? (await putOff(account));
  // The receipt still goes back to the caller when the account has changed; it just isn't recorded
  // here.
  if (signedIn() === account) keep(account, receipt);
  return receipt;
}

/** Lets the user look at the choice again; nothing when it is put off. */
async function review(account: string, logbook?: Logbook): Promise<ConsentReceipt | undefined> {
  // Unlike `prepare`, this has no stored choice to fall back on: without a connection it fails.
  // Consent that the server already reports as granted comes back without a question.
  let receipt: ConsentReceipt | undefined = await ask();
  if (receipt.status !== 'granted') receipt = await askConsent({ account, logbook, review: true });
  if (receipt && signedIn() === account) keep(account, receipt);
  return receipt;
}

/** Consent is withdrawn: recipes only. */
const restricted = (): boolean => decision?.receipt.status === 'withdrawn';

/** Forgets the choice, on entering and on leaving an account. */
function reset(): void {
  // Closes both dialogs, because what they show belongs to the account that is leaving. The stored
  // record stays, so that the same account can still start offline within its 24 hours.
  closeConsent();
  decision = undefined;
  dialog?.close();
}

let dialog: HTMLDialogElement | undefined;
/**
 * True while an action runs. It blocks a second action and keeps Escape and the close button from
 * hiding the dialog halfway.
 */
let running = false;

/** The group "Privacy & gegevens" of the settings screen. */
const settings = (): Markup => html`
  <section id="settings-privacy" class="settings-group" aria-labelledby="settings-privacy-title" translate="no">
    <h2 id="settings-privacy-title">${say('Privacy & gegevens', 'Privacy & data')}</h2>
    <article class="card stack">
      <div class="settings-title">
        ${TavoIcons.tile('shield', 'mint')}
        <div>
          <h3>${say('Jij bepaalt wat je bewaart', 'You decide what to keep')}</h3>
          <p class="muted">${say('Bekijk je toestemming, download je gegevens of verwijder je account.', 'Review consent, download your data or delete your account.')}</p>
        </div>
      </div>
      <button type="button" class="button is-wide" data-privacy-open>${say('Privacy beheren', 'Manage privacy')}</button>
      <small class="muted">${say('Gebruiksstatistieken staan standaard uit. Je kunt ze apart inschakelen bij App & gegevens.', 'Usage statistics are off by default. You can enable them separately under App & data.')}</small>
    </article>
  </section>`;

/**
 * Without a decision, as after `reset`, and for a pending one, the text says that the choice is
 * still to be checked.
 */
function consentState(): string {
  const status = decision?.receipt.status;
  if (status === 'granted') return say('gegeven', 'granted');
  if (status === 'withdrawn')
    return say('ingetrokken · alleen recepten', 'withdrawn · recipes only');
  return say('nog te controleren', 'not checked yet');
}

/**
 * Built again at each `open`, so status and language are those of that moment. The button names
 * must match the keys of `actions`, except "close", which `build` handles itself. An unknown
 * choice gets the "enable" button, just like a withdrawn one.
 */
function content(): Markup {
  const mail = MORSK_CONFIG.contactEmail;
  const granted = decision?.receipt.status === 'granted';
  return html`
    <div class="dialog-head">
      <h2 id="privacy-title" tabindex="-1">${say('Privacy & gegevens', 'Privacy & data')}</h2>
      <button type="button" class="icon-button" name="close" aria-label="${say('Sluiten', 'Close')}">${TavoIcons.icon('close')}</button>
    </div>
    <div class="dialog-body">
      <p>${say('Toestemming voor je persoonlijke logboek:', 'Consent for your personal logbook:')} <b>${consentState()}</b>.</p>
      <div class="stack is-tight">
        <button type="button" class="button is-wide" name="export">${say('Mijn gegevens downloaden', 'Download my data')}</button>
        ${
          granted
            ? html`<button type="button" class="button is-wide" name="withdraw">${say('Toestemming intrekken', 'Withdraw consent')}</button>`
            : html`<button type="button" class="button is-primary is-wide" name="enable">${say('Persoonlijk logboek inschakelen', 'Enable personal logbook')}</button>`
        }
        <button type="button" class="button is-wide" name="clear">${say('Uitloggen en dit apparaat wissen', 'Sign out and clear this device')}</button>
      </div>
      <small class="muted">${say('De download bevat je lokale logboek en de gegevens die je account in de database heeft. Gedownloade bestanden blijven jouw verantwoordelijkheid. Technische logs en leveranciersback-ups zitten niet in dit bestand; vraag hierover informatie via', 'The download includes your local logbook and the data stored for your account in the database. Downloaded files are your responsibility. Technical logs and provider backups are not included; contact')} ${mail}${say('.', ' about these.')}</small>
      <details class="fold">
        <summary>${say('Account definitief verwijderen', 'Permanently delete account')}</summary>
        <form class="stack">
          <p class="small">${say('Dit verwijdert je login, profiel, logboek, favorieten en pushregistraties uit de actieve database. Het is niet ongedaan te maken. Back-ups bij leveranciers verdwijnen volgens hun bewaarbeleid; eigen exports en kopieën op andere offline apparaten moet je zelf wissen.', 'This removes your login, profile, logbook, favourites and push registrations from the active database. It cannot be undone. Provider backups expire under their retention policy; erase your own exports and copies on other offline devices yourself.')}</p>
          <label class="field">${say('Typ VERWIJDER ter bevestiging', 'Type DELETE to confirm')}
            <input name="word" autocomplete="off" autocapitalize="characters" spellcheck="false">
          </label>
          <button type="submit" class="button is-danger is-wide" name="delete">${say('Mijn account verwijderen', 'Delete my account')}</button>
        </form>
      </details>
      <p class="notice is-danger" role="alert" hidden></p>
      <p class="row is-wrap small">
        <a href="${infoPage('privacy')}" target="_blank" rel="noopener">${say('Privacyverklaring', 'Privacy notice')}</a>
        <a href="mailto:${mail}">${mail}</a>
      </p>
    </div>`;
}

const show = (text: string): void => showError(dialog, text);

type Action = (account: string) => Promise<void>;
const isSame = (account: string): boolean => hooks.identity() === account;

/**
 * Throws to stop the action. The user doesn't see this text, because `run` catches the error and
 * shows its own message.
 */
function refuseWhileLocked(): void {
  if (hooks.locked()) throw new Error('The logbook is busy.');
}

async function exportAll(account: string): Promise<void> {
  const exported = await MorskCloud.exportPrivacy();
  // Checked before the local logbook is read; otherwise the server data of one account could end
  // up in a file with the logbook of another.
  if (!isSame(account)) return;
  const everything = {
    exportedAt: new Date().toISOString(),
    localLogbook: hooks.read(),
    account: exported,
  };
  await TavoPrivacy.download(everything, 'tavomi-data.json');
}

async function withdraw(account: string): Promise<void> {
  refuseWhileLocked();
  const sure = await TavoControls.confirm(
    say(
      'Toestemming intrekken en je profiel, logboek en planning verwijderen? Je receptfavorieten blijven bewaard. Download zo nodig eerst je gegevens.',
      'Withdraw consent and delete your profile, logbook and planning? Your recipe favourites remain. Download your data first if needed.',
    ),
  );
  if (!sure || !isSame(account)) return;
  // Checked a second time because a sync may have started while the question was open.
  refuseWhileLocked();
  const answer = await MorskCloud.setPrivacy(false, TavoPrivacyCore.VERSION);
  if (!isSame(account)) return;
  // Recorded before the logbook is reduced, so `restricted` already answers true while
  // `resetHealth` runs.
  keep(account, TavoPrivacyCore.receipt(answer));
  await hooks.resetHealth();
  dialog?.close();
}

async function enable(account: string): Promise<void> {
  refuseWhileLocked();
  dialog?.close();
  const receipt = await askConsent({ account, review: true });
  // No receipt means the user put it off; the earlier decision then stays as it was.
  if (!receipt || !isSame(account)) return;
  keep(account, receipt);
  hooks.refresh();
}

async function clear(account: string): Promise<void> {
  refuseWhileLocked();
  const sure = await TavoControls.confirm(
    say(
      'Uitloggen en de lokale accountgegevens wissen? Niet-gesynchroniseerde invoer gaat verloren. Je cloudaccount blijft bestaan.',
      'Sign out and clear local account data? Unsynced entries will be lost. Your cloud account stays.',
    ),
  );
  if (!sure || !isSame(account)) return;
  await hooks.clear();
  dialog?.close();
}

async function deleteAccount(account: string): Promise<void> {
  const typed = dialog?.querySelector<HTMLInputElement>('[name=word]')?.value;
  // The word must match exactly and in the language of the interface: "verwijder" or "DELETE" with
  // a space behind it is refused.
  if (typed !== say('VERWIJDER', 'DELETE')) {
    show(say('Typ eerst VERWIJDER.', 'Type DELETE first.'));
    // Returns rather than throws, because on an error `run` would replace this message with its
    // general one.
    return;
  }
  refuseWhileLocked();
  const sure = await TavoControls.confirm(
    say(
      'Je account en alle actieve accountgegevens definitief verwijderen?',
      'Permanently delete your account and all active account data?',
    ),
  );
  if (!sure || !isSame(account)) return;
  // The server goes first: when this fails, the error skips `clear` and the data on this device is
  // still there for another try.
  await MorskCloud.deleteAccount();
  if (!isSame(account)) return;
  await hooks.clear();
  dialog?.close();
}

/**
 * The keys are the `name` attributes of the buttons in `content`; a button whose name isn't listed
 * does nothing.
 */
const actions: Record<string, Action> = {
  export: exportAll,
  withdraw,
  enable,
  clear,
  delete: deleteAccount,
};

async function run(button: HTMLButtonElement): Promise<void> {
  const action = actions[button.name];
  const account = hooks.identity();
  if (!action || !account || running) return;
  running = true;
  button.disabled = true;
  show('');
  try {
    await action(account);
  } catch {
    // A failure is not shown to an account that came in while the action ran.
    if (isSame(account))
      show(
        say(
          'Niet afgerond. Controleer je verbinding en probeer opnieuw.',
          'Not completed. Check your connection and try again.',
        ),
      );
  } finally {
    running = false;
    button.disabled = false;
  }
}

function build(): HTMLDialogElement {
  // Covers only closing by the user. The actions and `reset` call `close` on the dialog directly,
  // also while something is running.
  const leave = () => {
    if (!running) made.close();
  };
  const made = modal('privacy-dialog', 'privacy-title', leave);
  // The listeners sit on the dialog itself, so they keep working when `open` fills it with new
  // content. Pressing Enter in the word field also arrives here, and without `preventDefault` the
  // form would load a page.
  made.addEventListener('submit', (event) => {
    event.preventDefault();
    event.stopPropagation();
    const button = made.querySelector<HTMLButtonElement>('[name=delete]');
    if (button) void run(button);
  });
  made.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest('button');
    // The delete button is left to the submit listener, which its click sets off as well.
    if (!button || button.type === 'submit') return;
    if (button.name === 'close') leave();
    else void run(button);
  });
  return made;
}

function open(): void {
  if (!hooks.identity()) return;
  dialog ??= build();
  fill(dialog, content());
  if (!dialog.open) dialog.showModal();
  dialog.querySelector('h2')?.focus();
}

/**
 * To be called once, as each call adds its listeners again. Clicks are caught on the document, so
 * the settings button works however often its screen is drawn.
 */
function configure(given: PrivacyHooks): void {
  hooks = given;
  document.addEventListener('click', ({ target }) => {
    if (target instanceof Element && target.closest('[data-privacy-open]')) open();
  });
  window.addEventListener('pelaro-auth-changed', reset);
}

export const TavoPrivacy = {
  configure,
  prepare,
  review,
  restricted,
  reset,
  download,
  settings,
  open,
};
