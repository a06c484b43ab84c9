import { MorskCloud } from '../cloud/client';
import { TOO_LARGE } from '../cloud/client/request';
import { byId } from '../kit/dom';
import { TavoIcons } from '../kit/icons';
import { fill, html } from '../kit/markup';
import { say, TavoI18n } from '../language';
import { shell } from './state';

function problem(): string | undefined {
  if (shell.corrupt) return TavoI18n.t(shell.cloudMessage);
  if (shell.syncIssue === 'consent')
    return say(
      'Controleer je toestemming om je logboek te synchroniseren.',
      'Review consent to sync your logbook.',
    );
  if (shell.syncIssue === 'auth')
    return say(
      'Log opnieuw in om je bewaarde invoer te synchroniseren.',
      'Sign in again to sync your saved entries.',
    );
  if (shell.conflict)
    return say(
      'Er zijn lokale wijzigingen en een nieuwere cloudversie. Je invoer is bewaard.',
      'There are local changes and a newer cloud version. Your entries are saved.',
    );
  if (!shell.storageOK)
    return say(
      'Opslaan op dit apparaat lukt niet. Download een back-up voordat je sluit.',
      'This device cannot save your data. Download a backup before closing.',
    );
  // What is entered meanwhile stands on this device only, so the sentence stays until it fits.
  return shell.cloudMessage === TOO_LARGE ? TavoI18n.t(TOO_LARGE) : undefined;
}

function warning(): void {
  const line = byId('storage-warning');
  const text = problem();
  const hidden = text === undefined;
  // What follows the page is not told of a change that is none.
  if (line.hidden !== hidden) line.hidden = hidden;
  fill(
    line,
    text === undefined
      ? html``
      : html`${TavoIcons.icon('info')}<p>${text}</p>
          ${
            text !== TavoI18n.t(TOO_LARGE) &&
            html`<button type="button" class="button is-small" data-sync-recover>
              ${say('Bekijken en oplossen', 'Review and resolve')}
            </button>`
          }`,
  );
}

/** In one sentence how the logbook stands; the last message says more than the state. */
export function syncDetail(): string {
  if (shell.cloudMessage) return shell.cloudMessage;
  if (!shell.user)
    return MorskCloud.configured()
      ? say('Cloud klaar · log in', 'Cloud ready · sign in')
      : say('Alleen op dit apparaat', 'On this device only');
  if (shell.busy) return say('Synchroniseren…', 'Syncing…');
  if (shell.conflict || shell.syncIssue) return say('Synchronisatie herstellen', 'Restore sync');
  return shell.dirty
    ? say('Nog niet gesynchroniseerd', 'Not synced yet')
    : say('Opgeslagen in de cloud', 'Saved in the cloud');
}

/** Brings everything that tells about saving and syncing in line with how it stands. */
export function status(): void {
  const button = byId('cloud-status');
  const name = say('Instellingen', 'Settings');
  if (!button.firstElementChild) fill(button, TavoIcons.icon('gear', { size: 24 }));
  button.setAttribute('aria-label', name);
  button.title = name;
  const trouble = shell.conflict || shell.syncIssue !== '';
  button.dataset.status = trouble ? 'error' : shell.dirty ? 'pending' : 'ok';
  const detail = document.getElementById('sync-detail');
  if (detail) detail.textContent = syncDetail();
  warning();
}
