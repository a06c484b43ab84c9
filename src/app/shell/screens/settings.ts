/*
 * Builds the settings screen from cards, each a function that returns fresh markup from the
 * current state. `groups` fixes which cards stand under which heading, `group` turns one entry
 * into a section, and `draw` puts the sections around the privacy settings. No listeners are
 * attached here: the ids and data attributes in the markup are what a click can be recognised by.
 * Because a redraw replaces the folds, `draw` also carries over which of them were open.
 */
import { TavoPrivacy } from '../../cloud/privacy';
import { say, TavoI18n } from '../../i18n';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { TavoTheme } from '../../kit/theme';
import { unreadableCopies } from '../backup';
import { shell } from '../state';
import { syncDetail } from '../status';
import type { Screen } from '../views';

/**
 * Any one of the three is enough to change the text of the sync button from syncing to restoring;
 * the button keeps its id either way.
 */
const troubled = () => shell.conflict || shell.corrupt || shell.syncIssue !== '';

/**
 * Without an address the card still has something to show: the avatar becomes "T" and the line
 * below the heading "Tavomi.". Texts that come from `say` are already in the chosen language and
 * are marked `translate="no"`, whereas the plain Dutch ones are left open to translation.
 */
function account(): Markup {
  const email = shell.user?.email;
  return html`
    <article class="card stack">
      <div class="row">
        <span class="tavo-tile is-large is-round settings-avatar" aria-hidden="true">${(email || 'T').charAt(0).toUpperCase()}</span>
        <div>
          <h3>Persoonlijk logboek</h3>
          <p class="muted" translate="no">${email || 'Tavomi.'}</p>
        </div>
      </div>
      <p>Je trainingen, voeding en metingen worden automatisch met je account gesynchroniseerd.</p>
      <div class="row is-wrap is-apart">
        <span class="small muted" id="sync-detail" role="status">${syncDetail()}</span>
        <button type="button" class="button is-small" id="sync-now" translate="no">
          ${troubled() ? say('Synchronisatie herstellen', 'Restore sync') : say('Nu synchroniseren', 'Sync now')}
        </button>
      </div>
    </article>`;
}

/**
 * The first item of each row is compared with `TavoTheme.setting()` and also goes into the button,
 * so it has to be spelled exactly as that setting is.
 */
const themes = [
  ['system', 'Systeem', 'System'],
  ['light', 'Licht', 'Light'],
  ['dark', 'Donker', 'Dark'],
] as const;

/**
 * The pressed state is derived from the setting at each draw, so a changed choice shows here only
 * after a redraw. `String` writes the word "false" out, which `aria-pressed` needs for a button
 * that is off.
 */
const theme = (): Markup => html`
  <article class="card stack">
    <h3>Licht of donker</h3>
    <p class="muted">Standaard volgt Tavomi. de instelling van je telefoon.</p>
    <div class="segments" role="group" translate="no" aria-label="${say('Weergave', 'Appearance')}">
      ${themes.map(
        ([choice, nl, en]) =>
          html`<button type="button" data-theme-choice="${choice}" aria-pressed="${String(TavoTheme.setting() === choice)}">${say(nl, en)}</button>`,
      )}
    </div>
  </article>`;

/**
 * Each language is named in itself, so that somebody can find their own whatever language the app
 * is in; that is why the names don't go through `say`.
 */
const languages = [
  ['nl', 'Nederlands'],
  ['en', 'English'],
] as const;

const language = (): Markup => html`
  <article class="card stack">
    <h3>Apptaal</h3>
    <p class="muted">Kies de taal waarin je Tavomi. gebruikt.</p>
    <div class="segments" role="group" translate="no" aria-label="${say('Apptaal', 'App language')}">
      ${languages.map(
        ([code, name]) =>
          html`<button type="button" data-language="${code}" aria-pressed="${String(TavoI18n.language() === code)}">${name}</button>`,
      )}
    </div>
  </article>`;

/**
 * A conflict opens the fold from the markup itself, so the export and the cloud version are in
 * sight when they are needed. The file input is hidden, with a separate button for importing. Its
 * `accept` only filters what the file picker offers, so a chosen file may still hold anything.
 */
const backup = (): Markup => html`
  <article class="card">
    <details class="fold"${shell.conflict && html` open`}>
      <summary>Back-up &amp; synchronisatie</summary>
      <div class="stack">
        <p>Exporteer een kopie van je volledige logboek om zelf te bewaren of over te zetten.</p>
        <div class="stack is-tight">
          <button type="button" class="button is-wide" id="export-data">Exporteer back-up ↓</button>
          <button type="button" class="button is-wide" id="import-trigger">Importeer back-up</button>
          <input type="file" id="import-file" accept=".json,application/json" aria-label="Back-upbestand kiezen" hidden>
          <button type="button" class="button is-wide" id="cloud-load">Cloudversie laden</button>
        </div>
        <p class="small muted">Importeren vervangt je huidige logboek, ook in de cloud. Het voegt geen gegevens samen. Maak bij een synchronisatieconflict eerst een back-up voordat je de cloudversie laadt.</p>
        <details class="fold">
          <summary>Hoe worden mijn gegevens bewaard?</summary>
          <div class="stack is-tight small">
            <p>Je gegevens staan in je eigen account en als lokale kopie op dit apparaat. Bij openen en terugkeren haalt de app de cloudversie op wanneer er geen lokale wijzigingen wachten.</p>
            <p>Bij appgebruik wordt ook een bezoekrecord met je account en het tijdstip bewaard, zonder locatie of apparaatdetails. Gebruik op een gedeeld apparaat een eigen browserprofiel.</p>
          </div>
        </details>
      </div>
    </details>
  </article>`;

/** Only while this device still holds a logbook that could not be read. */
const unreadable = (): Markup | false =>
  unreadableCopies().length > 0 &&
  html`<article class="card stack">
    <h3>Onleesbaar logboek</h3>
    <p>Op dit apparaat staat een logboek dat niet gelezen kon worden. Download het om het te bewaren of te laten herstellen.</p>
    <button type="button" class="button" id="unreadable-copies">Onleesbaar logboek downloaden ↓</button>
  </article>`;

const signOut = (): Markup => html`
  <article class="card stack">
    <h3>Uitloggen</h3>
    <p translate="no">${say(
      'Je logboek blijft in je account bewaard. Op dit apparaat blijft een lokale kopie staan tot je volgende login.',
      'Your logbook stays saved in your account. A local copy remains on this device until your next login.',
    )}</p>
    <button type="button" class="button" id="logout">${TavoIcons.icon('arrow-right')}Uitloggen</button>
  </article>`;

/**
 * The button that wipes the logbook lies in a fold that starts closed, so it takes a deliberate
 * extra step to reach it.
 */
const startOver = (): Markup => html`
  <article class="card">
    <details class="fold">
      <summary>Logboek opnieuw beginnen</summary>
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

/** The sections with their cards, in the order of the screen. */
const groups: readonly {
  /**
   * Becomes the id of the section element, so it must be unique in the page.
   */
  id: string;
  title: readonly [dutch: string, english: string];
  /**
   * Functions rather than markup, so that each draw sees the state of that moment. A card that
   * answers false leaves no trace: without unreadable copies, the data section shows just the
   * backup card.
   */
  cards: readonly (() => Markup | false)[];
}[] = [
  { id: 'settings-account', title: ['Je account', 'Your account'], cards: [account] },
  { id: 'settings-theme', title: ['Weergave', 'Appearance'], cards: [theme] },
  { id: 'settings-language', title: ['Taal', 'Language'], cards: [language] },
  { id: 'settings-data', title: ['App & gegevens', 'App & data'], cards: [backup, unreadable] },
];

/**
 * Takes its type from `groups`, so the last section, which `draw` writes out itself to place it
 * after the privacy settings, must have the same shape.
 */
const group = ({ id, title, cards }: (typeof groups)[number]): Markup => html`
  <section class="settings-group stack is-tight" id="${id}">
    <h2 translate="no">${say(...title)}</h2>
    ${cards.map((card) => card())}
  </section>`;

function draw(section: HTMLElement): void {
  // Has to be read before `fill`, which puts new elements in place of these.
  const open = [...section.querySelectorAll('details')].map((details) => details.open);
  section.classList.add('is-loose');
  fill(
    section,
    html`
      ${groups.map(group)}
      ${TavoPrivacy.settings()}
      ${group({
        id: 'settings-danger',
        title: ['Uitloggen & opnieuw beginnen', 'Sign out & start over'],
        cards: [signOut, startOver],
      })}`,
  );
  // `render` sets `renderedView` only after a screen is drawn. On arrival from another view it
  // therefore still names that one, and the folds start as the markup has them; only a redraw of
  // this same screen restores them.
  if (shell.renderedView !== 'data') return;
  // Folds are matched by their position, nested ones included: the backup fold is 0 and the one
  // inside it 1. A card with a fold that comes and goes would shift the places of those after it.
  section.querySelectorAll('details').forEach((details, index) => {
    // A fold that the markup opens stays open even if it was closed before, so a new conflict is
    // not hidden again. A place that did not exist before counts as closed.
    details.open ||= open[index] ?? false;
  });
}

export const settings: Screen = { title: 'Instellingen', draw };
