/*
 * Builds the settings cards for the account, its backups and this device as functions that return
 * markup, gathered in one object checked against SettingsPart. Each call reads the shared shell
 * state or the privacy state at that moment, so the markup is a snapshot that follows later
 * changes only when it is drawn again. Nothing here acts on a press: the buttons carry an id or a
 * data attribute, and listeners find them by it. Renaming such an attribute therefore breaks the
 * button without a type error.
 */
import { TavoPrivacy } from '../cloud/consent/privacy';
import { html, type Markup } from '../kit/markup';
import { cardLinks, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { TavoModulesUI } from '../modules';
import type { SettingsPart } from '../modules/feature';
import { unreadableCopies } from './backup';
import { shell } from './state';
import { syncDetail } from './status';

/**
 * One of the three signals is enough. With no conflict, no corrupt logbook and an empty syncIssue
 * the button in the account card reads "Sync now"; a syncIssue with text alone already turns it
 * into "Restore sync". Only the label changes: the button keeps the id sync-now in both cases.
 */
const troubled = () => shell.conflict || shell.corrupt || shell.syncIssue !== '';

/**
 * Combines two independent readings: the privacy state picks the sentence about what is synced,
 * while the sync state picks the button label and the detail line. The detail sits in a
 * role="status" element, so that screen readers can announce it when its text changes.
 */
function account(): Markup {
  // Undefined when nobody is signed in or the account has no address. The avatar then shows "T"
  // and the line below the title shows the fixed name instead of an address.
  const email = shell.user?.email;
  return html`
    <article class="card is-deep stack settings-account">
      <div class="row">
        <span class="settings-avatar" data-dev-trigger aria-hidden="true">${(email || 'T').charAt(0).toUpperCase()}</span>
        <div>
          <h3>${say('Persoonlijk logboek', 'Personal logbook')}</h3>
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

/**
 * The fold starts open during a sync conflict, because the way out of it, a backup and then the
 * cloud version, is inside. The link attributes are passed as markup, not as plain strings. The
 * file input stays hidden and its accept list only narrows the file chooser, so whatever reads the
 * file must still check its contents.
 */
const backup = (): Markup => html`
  <article class="card">
    <details class="fold" data-fold="backup"${shell.conflict && html` open`}>
      <summary>${cardTitle(['refresh', 'mint'], say('Back-up & synchronisatie', 'Backup & sync'))}</summary>
      <div class="stack">
        <p>${say('Exporteer een kopie van je volledige logboek om zelf te bewaren of over te zetten.', 'Export a copy of your full logbook to keep or to transfer.')}</p>
        ${cardLinks([
          [say('Exporteer back-up ↓', 'Export backup ↓'), html`id="export-data"`],
          [say('Importeer back-up', 'Import backup'), html`id="import-trigger"`],
          [say('Cloudversie laden', 'Load cloud version'), html`id="cloud-load"`],
        ])}
        <input type="file" id="import-file" accept=".json,application/json" aria-label="${say('Back-upbestand kiezen', 'Choose a backup file')}" hidden>
        <p class="small muted">${say('Importeren vervangt je huidige logboek, ook in de cloud. Het voegt geen gegevens samen. Maak bij een synchronisatieconflict eerst een back-up voordat je de cloudversie laadt.', 'Importing replaces your current logbook, in the cloud too. It does not merge data. With a sync conflict, make a backup first before you load the cloud version.')}</p>
        <details class="fold" data-fold="storage">
          <summary>${say('Hoe worden mijn gegevens bewaard?', 'How is my data kept?')}</summary>
          <div class="stack is-tight small">
            <p>${say('Je gegevens staan in je eigen account en als lokale kopie op dit apparaat. Bij openen en terugkeren haalt de app de cloudversie op wanneer er geen lokale wijzigingen wachten.', 'Your data is in your own account and in a local copy on this device. When you open or return to the app it loads the cloud version, unless local changes are waiting.')}</p>
            <p>${say('Alleen als je gebruiksstatistieken deelt, wordt bij appgebruik ook een bezoekrecord met je account en het tijdstip bewaard, zonder locatie of apparaatdetails. Gebruik op een gedeeld apparaat een eigen browserprofiel.', 'Only if you share usage statistics do we also record your visits, with your account and the time but without location or device details. On a shared device, use your own browser profile.')}</p>
          </div>
        </details>
      </div>
    </details>
  </article>`;

/** Only while this device still holds a logbook that could not be read. */
const unreadable = (): Markup | false =>
  unreadableCopies().length > 0 &&
  html`<article class="card stack">
    ${cardTitle(['info', 'gold'], say('Onleesbaar logboek', 'Unreadable logbook'), say('Op dit apparaat staat een logboek dat niet gelezen kon worden. Download het om het te bewaren of te laten herstellen.', 'This device holds a logbook that could not be read. Download it to keep it or have it repaired.'))}
    <button type="button" class="button" id="unreadable-copies">${say('Onleesbaar logboek downloaden ↓', 'Download unreadable logbook ↓')}</button>
  </article>`;

/**
 * The promise of a local copy rests on logout in account.ts, which leaves the account without
 * calling wipe; clearDevice does call it. Change this text together with that behaviour.
 */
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
    ${cardLinks([[say('Uitloggen', 'Sign out'), html`id="logout"`]])}
  </article>`;

/**
 * This erases the logbook and not the account, hence the second button that leads to the privacy
 * card. That button has data-focus-target but no data-view: the click handler in actions.ts then
 * reveals the target within the current screen, whereas with a data-view it would leave the move
 * to the navigation.
 */
const startOver = (): Markup => html`
  <article class="card">
    <details class="fold" data-fold="start-over">
      <summary>${cardTitle(['close', 'flame'], say('Logboek opnieuw beginnen', 'Start a new logbook'))}</summary>
      <div class="stack">
        <p>${say('Dit wist je huidige logboek en synchroniseert het lege logboek met je account. Exporteer eerst een back-up als je je gegevens wilt bewaren.', 'This erases your current logbook and syncs the empty logbook with your account. Export a backup first if you want to keep your data.')}</p>
        <button type="button" class="button is-danger" id="delete-all">${say('Huidige logboek wissen', 'Erase current logbook')}</button>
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
    // Gives false instead of markup while privacy is restricted, just as the unreadable card does
    // when there is nothing to show. The check comes first, so the module settings are not even
    // built in that case.
    modules: () => !TavoPrivacy.restricted() && TavoModulesUI.settings(),
    account,
    backup,
    unreadable,
    signOut,
    startOver,
    privacy: TavoPrivacy.settings,
  },
} as const satisfies SettingsPart;
