import { TavoPrivacy } from '../cloud/consent/privacy';
import { html, type Markup } from '../kit/markup';
import { cardLinks, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { TavoModulesUI } from '../modules';
import type { SettingsPart } from '../modules/feature';
import { unreadableCopies } from './backup';
import { shell } from './state';
import { syncDetail } from './status';

const troubled = () => shell.conflict || shell.corrupt || shell.syncIssue !== '';

function account(): Markup {
  const email = shell.user?.email;
  return html`
    <article class="card is-deep stack settings-account">
      <div class="row">
        <span class="settings-avatar" data-dev-trigger aria-hidden="true">${(email || 'T').charAt(0).toUpperCase()}</span>
        <div>
          <h3>Persoonlijk logboek</h3>
          <p class="muted" translate="no">${email?.split(/(?=@)/).map((part) => html`<wbr>${part}`) ?? 'Tavomi.'}</p>
        </div>
      </div>
      <p class="small muted" translate="no">${
        TavoPrivacy.restricted()
          ? say(
              'Alleen je recepten en favorieten worden met je account gesynchroniseerd.',
              'Only your recipes and favourites are synced with your account.',
            )
          : say(
              'Je trainingen, voeding en metingen worden automatisch met je account gesynchroniseerd.',
              'Your workouts, food and measurements sync with your account automatically.',
            )
      }</p>
      <div class="settings-sync">
        <span id="sync-detail" role="status">${syncDetail()}</span>
        <button type="button" class="button is-small" id="sync-now" translate="no">
          ${troubled() ? say('Synchronisatie herstellen', 'Restore sync') : say('Nu synchroniseren', 'Sync now')}
        </button>
      </div>
    </article>`;
}

const backup = (): Markup => html`
  <article class="card">
    <details class="fold" data-fold="backup"${shell.conflict && html` open`}>
      <summary>${cardTitle(['refresh', 'mint'], 'Back-up & synchronisatie')}</summary>
      <div class="stack">
        <p>Exporteer een kopie van je volledige logboek om zelf te bewaren of over te zetten.</p>
        ${cardLinks([
          ['Exporteer back-up ↓', html`id="export-data"`],
          ['Importeer back-up', html`id="import-trigger"`],
          ['Cloudversie laden', html`id="cloud-load"`],
        ])}
        <input type="file" id="import-file" accept=".json,application/json" aria-label="Back-upbestand kiezen" hidden>
        <p class="small muted">Importeren vervangt je huidige logboek, ook in de cloud. Het voegt geen gegevens samen. Maak bij een synchronisatieconflict eerst een back-up voordat je de cloudversie laadt.</p>
        <details class="fold" data-fold="storage">
          <summary>Hoe worden mijn gegevens bewaard?</summary>
          <div class="stack is-tight small">
            <p>Je gegevens staan in je eigen account en als lokale kopie op dit apparaat. Bij openen en terugkeren haalt de app de cloudversie op wanneer er geen lokale wijzigingen wachten.</p>
            <p>Alleen als je gebruiksstatistieken deelt, wordt bij appgebruik ook een bezoekrecord met je account en het tijdstip bewaard, zonder locatie of apparaatdetails. Gebruik op een gedeeld apparaat een eigen browserprofiel.</p>
          </div>
        </details>
      </div>
    </details>
  </article>`;

/** Only while this device still holds a logbook that could not be read. */
const unreadable = (): Markup | false =>
  unreadableCopies().length > 0 &&
  html`<article class="card stack">
    ${cardTitle(['info', 'gold'], 'Onleesbaar logboek', 'Op dit apparaat staat een logboek dat niet gelezen kon worden. Download het om het te bewaren of te laten herstellen.')}
    <button type="button" class="button" id="unreadable-copies">Onleesbaar logboek downloaden ↓</button>
  </article>`;

const signOut = (): Markup => html`
  <article class="card stack">
    <div translate="no">${cardTitle(
      ['user', 'brand'],
      say('Uitloggen', 'Sign out'),
      say(
        'Je logboek blijft in je account bewaard. Op dit apparaat blijft een lokale kopie staan tot je volgende login.',
        'Your logbook stays saved in your account. A local copy remains on this device until your next login.',
      ),
    )}</div>
    ${cardLinks([['Uitloggen', html`id="logout"`]])}
  </article>`;

const startOver = (): Markup => html`
  <article class="card">
    <details class="fold" data-fold="start-over">
      <summary>${cardTitle(['close', 'flame'], 'Logboek opnieuw beginnen')}</summary>
      <div class="stack">
        <p>Dit wist je huidige logboek en synchroniseert het lege logboek met je account. Exporteer eerst een back-up als je je gegevens wilt bewaren.</p>
        <button type="button" class="button is-danger" id="delete-all">Huidige logboek wissen</button>
        <div class="row is-wrap is-apart" translate="no">
          <p class="small muted">${say('Je account zelf verwijderen kan bij Privacy & gegevens.', 'You can delete your account itself under Privacy & data.')}</p>
          <button type="button" class="button is-plain is-small" data-focus-target="settings-privacy">${say('Naar Privacy →', 'Go to Privacy →')}</button>
        </div>
      </div>
    </details>
  </article>`;

/** What concerns the account, its copies and this device. */
export const accountCards = {
  cards: {
    modules: () => !TavoPrivacy.restricted() && TavoModulesUI.settings(),
    account,
    backup,
    unreadable,
    signOut,
    startOver,
    privacy: TavoPrivacy.settings,
  },
} as const satisfies SettingsPart;
