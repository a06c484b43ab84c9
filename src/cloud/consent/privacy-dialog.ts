import { MORSK_CONFIG } from '../../device/config';
import { TavoControls } from '../../kit/controls';
import { closeButton, dialogOf } from '../../kit/dialog';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { MorskCloud } from '../client';
import { infoPage, say } from '../info-pages';
import { askConsent } from './consent-dialog';
import { hooks, keep, receiptOf, TavoPrivacy } from './privacy';
import { TavoPrivacyCore } from './privacy-core';

export { askConsent, closeConsent } from './consent-dialog';

function consentState(): string {
  const status = receiptOf()?.status;
  if (status === 'granted') return say('gegeven', 'granted');
  if (status === 'withdrawn')
    return say('ingetrokken · alleen recepten', 'withdrawn · recipes only');
  return say('nog te controleren', 'not checked yet');
}

function content(): Markup {
  const mail = MORSK_CONFIG.contactEmail;
  const granted = receiptOf()?.status === 'granted';
  return html`
    <div class="dialog-head">
      <h2 id="privacy-title" tabindex="-1">${say('Privacy & gegevens', 'Privacy & data')}</h2>
      ${closeButton()}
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
      <details class="fold" data-fold="delete">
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

type Action = (account: string) => Promise<void>;
const isSame = (account: string): boolean => hooks.identity() === account;

function refuseWhileLocked(): void {
  if (hooks.locked()) throw new Error('The logbook is busy.');
}

async function exportAll(account: string): Promise<void> {
  const exported = await MorskCloud.exportPrivacy();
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
      'Withdraw consent and delete your profile, logbook and plans? Your recipe favourites remain. Download your data first if needed.',
    ),
    say('Toestemming intrekken', 'Withdraw consent'),
  );
  if (!sure || !isSame(account)) return;
  refuseWhileLocked();
  const answer = await MorskCloud.setPrivacy(false, TavoPrivacyCore.VERSION);
  if (!isSame(account)) return;
  keep(account, TavoPrivacyCore.receipt(answer));
  await hooks.resetHealth();
  dialog.close();
}

async function enable(account: string): Promise<void> {
  refuseWhileLocked();
  dialog.close();
  const receipt = await askConsent({ account, review: true });
  if (!receipt || !isSame(account)) return;
  keep(account, receipt);
}

async function clear(account: string): Promise<void> {
  refuseWhileLocked();
  const sure = await TavoControls.confirm(
    say(
      'Uitloggen en de lokale accountgegevens wissen? Niet-gesynchroniseerde invoer gaat verloren. Je cloudaccount blijft bestaan.',
      'Sign out and clear local account data? Unsynced entries will be lost. Your cloud account stays.',
    ),
    say('Uitloggen en wissen', 'Sign out and clear'),
  );
  if (!sure || !isSame(account)) return;
  await hooks.clear();
  dialog.close();
}

async function deleteAccount(account: string): Promise<void> {
  refuseWhileLocked();
  const sure = await TavoControls.confirm(
    say(
      'Je account en alle actieve accountgegevens definitief verwijderen?',
      'Permanently delete your account and all active account data?',
    ),
    say('Account verwijderen', 'Delete account'),
  );
  if (!sure || !isSame(account)) return;
  await MorskCloud.deleteAccount();
  // Its session is gone with it; only somebody else who signed in meanwhile keeps this device as it is.
  if ((hooks.identity() ?? account) !== account) return;
  await hooks.clear();
  dialog.close();
}

const actions: Record<string, Action> = {
  export: exportAll,
  withdraw,
  enable,
  clear,
  delete: deleteAccount,
};

async function run(name: string): Promise<void> {
  const action = actions[name];
  const account = hooks.identity();
  if (!action || !account) return;
  const typed = dialog.element.querySelector<HTMLInputElement>('[name=word]')?.value;
  if (name === 'delete' && typed !== say('VERWIJDER', 'DELETE')) {
    dialog.fail(say('Typ eerst VERWIJDER.', 'Type DELETE first.'));
    return;
  }
  await dialog.during(
    () => action(account),
    () =>
      say(
        'Niet afgerond. Controleer je verbinding en probeer opnieuw.',
        'Not completed. Check your connection and try again.',
      ),
  );
}

const dialog = dialogOf({
  id: 'privacy-dialog',
  title: 'privacy-title',
  translate: false,
  draw: (element) => redraw(element, content()),
  made(element) {
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      event.stopPropagation();
      void run('delete');
    });
    element.addEventListener('click', ({ target }) => {
      const button = (target as Element).closest('button');
      if (button?.type === 'button') void run(button.name);
    });
  },
});

export const openPrivacy = (): void => void dialog.open();
export const closePrivacy = dialog.close;
