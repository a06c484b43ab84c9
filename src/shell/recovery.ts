import { MorskCloud } from '../cloud/client';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoControls } from '../kit/controls';
import { dialogOf } from '../kit/dialog';
import { notify } from '../kit/dom';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { askToClear, clearDevice, resetHealth } from './account';
import { exportData } from './backup';
import { refreshCloud, sync } from './logbook';
import { render } from './render';
import { shell } from './state';

type Problem = typeof shell.syncIssue;

const changed = (): Error =>
  new Error(
    say(
      'Het account is gewijzigd. Sluit dit venster en log opnieuw in.',
      'The account changed. Close this window and sign in again.',
    ),
  );

const troubled = (): boolean => shell.conflict || shell.syncIssue !== '';

let owner = '';
let problem: Problem = '';

const texts = (): Record<'auth' | 'consent' | 'other', [title: string, text: string]> => ({
  auth: [
    say('Opnieuw inloggen', 'Sign in again'),
    say(
      'Je invoer blijft op dit apparaat bewaard. Log met hetzelfde account in om verder te synchroniseren.',
      'Your entries stay on this device. Sign in to the same account to resume syncing.',
    ),
  ],
  consent: [
    say('Toestemming controleren', 'Review consent'),
    say(
      'De cloud accepteert je persoonlijke logboek nog niet. Controleer je keuze. Je lokale gegevens blijven bewaard totdat jij een keuze bevestigt.',
      'The cloud is not accepting your personal logbook yet. Review your choice. Local data stays until you confirm a choice.',
    ),
  ],
  other: [
    say('Je gegevens veilig synchroniseren', 'Sync your data safely'),
    say(
      'Je lokale invoer blijft bewaard. Download eerst een back-up als je de wijzigingen wilt bewaren voordat je de cloudversie laadt.',
      'Your local entries are saved. Download a backup to keep your changes before loading the cloud version.',
    ),
  ],
});

function content(): Markup {
  const [title, text] = texts()[problem || 'other'];
  return html`
    <div class="dialog-head"><h2 id="recovery-title" tabindex="-1">${title}</h2></div>
    <div class="dialog-body">
      <p>${text}</p>
      ${
        problem === 'auth' &&
        html`<form class="stack">
          <label class="field">E-mail
            <input type="email" autocomplete="username" value="${shell.user?.email}" readonly>
          </label>
          <label class="field">${say('Wachtwoord', 'Password')}
            <input type="password" name="password" autocomplete="current-password" required>
          </label>
          <button type="submit" class="button is-primary is-wide">${say('Inloggen en synchroniseren', 'Sign in and sync')}</button>
        </form>
        <p class="small">${say(
          'Heb je dit account op een ander apparaat verwijderd? Dan kun je niet meer inloggen. Wat hier staat, blijft van jou: download een back-up als je het wilt bewaren en wis daarna dit apparaat.',
          'Did you delete this account on another device? Then you can no longer sign in. What is here is still yours: download a backup if you want to keep it, then clear this device.',
        )}</p>`
      }
      <div class="stack is-tight">
        ${problem === 'consent' && html`<button type="button" class="button is-primary is-wide" name="review">${say('Mijn toestemming controleren', 'Review my consent')}</button>`}
        <button type="button" class="button is-wide" name="backup">${say('Back-up downloaden', 'Download backup')}</button>
        ${problem === 'auth' && html`<button type="button" class="button is-wide" name="clear">${say('Dit apparaat wissen', 'Clear this device')}</button>`}
        ${!problem && html`<button type="button" class="button is-primary is-wide" name="load">${say('Cloudversie laden', 'Load cloud version')}</button>`}
        <button type="button" class="button is-plain is-wide" data-dialog-leave>${say('Later oplossen', 'Resolve later')}</button>
      </div>
      <p class="notice is-danger" role="alert" hidden></p>
    </div>`;
}

/** Runs one action; when it fails after the dialog has closed, that opens again to tell so. */
async function run(action: () => Promise<void>): Promise<void> {
  let failure = '';
  await dialog.during(action, (error) => {
    failure = (error as Error).message;
    return failure;
  });
  if (!failure || dialog.isOpen || shell.user?.id !== owner) return;
  dialog.open();
  dialog.fail(failure);
}

async function loadCloud(): Promise<void> {
  const question = say(
    'De cloudversie vervangt je lokale wijzigingen. Heb je die bewaard en wil je doorgaan?',
    'The cloud version replaces local changes. Have you saved them and do you want to continue?',
  );
  if (
    shell.dirty &&
    !(await TavoControls.confirm(question, say('Cloudversie laden', 'Load cloud version')))
  )
    return;
  if (shell.user?.id !== owner) return;
  await refreshCloud(true);
  if (troubled() || shell.corrupt) throw new Error(shell.cloudMessage);
  dialog.close();
}

/** After the reason of a refusal is gone: go on, or show what else is wrong. */
async function resume(request: () => Promise<void>): Promise<void> {
  shell.syncIssue = '';
  shell.syncNotBefore = 0;
  await request();
  render();
  if (troubled()) setTimeout(recoverSync);
}

async function reviewConsent(): Promise<void> {
  dialog.close();
  const receipt = await TavoPrivacy.review(owner, shell.state);
  if (!receipt || shell.user?.id !== owner) return;
  await resume(() => (receipt.status === 'withdrawn' ? resetHealth() : sync()));
}

async function signInAgain(form: HTMLFormElement): Promise<void> {
  const field = form.elements.namedItem('password') as HTMLInputElement;
  const password = field.value;
  field.value = '';
  const user = await MorskCloud.login(shell.user?.email ?? '', password);
  if (user.id !== owner || shell.user?.id !== owner) {
    // This logbook must never reach the cloud of somebody else.
    await MorskCloud.logout().catch(() => undefined);
    throw changed();
  }
  dialog.close();
  await resume(sync);
}

/** Whose account is gone can't sign in to do this from the settings. */
async function clear(): Promise<void> {
  if ((await askToClear()) && shell.user?.id === owner) await clearDevice();
}

const dialog = dialogOf({
  id: 'sync-recovery-dialog',
  title: 'recovery-title',
  translate: false,
  draw: (element) => redraw(element, content()),
  made(element) {
    element.addEventListener('click', ({ target }) => {
      const name = (target as Element).closest('button')?.name;
      if (name === 'backup') void run(exportData);
      if (name === 'clear') void run(clear);
      if (name === 'load') void run(loadCloud);
      if (name === 'review') void run(reviewConsent);
    });
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      event.stopPropagation();
      void run(() => signInAgain(event.target as HTMLFormElement));
    });
  },
});

/** Syncs at once when nothing is wrong; otherwise helps the user to resolve what is. */
export async function recoverSync(): Promise<void> {
  if (!shell.user) return;
  if (shell.busy) return notify(say('Synchronisatie is bezig.', 'Sync is in progress.'));
  if (!troubled() && !shell.corrupt && shell.storageOK) {
    shell.syncNotBefore = 0;
    await sync();
    if (troubled()) return recoverSync();
    return notify(shell.cloudMessage || say('Alles gesynchroniseerd.', 'Everything is synced.'));
  }
  owner = shell.user.id;
  problem = shell.syncIssue;
  dialog.open();
}
