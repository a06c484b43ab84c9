import { nativeShell } from '../device/native';
import { TavoIcons, type Tone } from '../kit/icons';
import { html, type Markup, raw } from '../kit/markup';
import { TavoTheme } from '../kit/theme';
import { say, TavoI18n } from '../language';
import { TavoModules } from '../modules/registry';
import { features } from '../shell/features';
import { shell } from '../shell/state';
import { syncDetail } from '../shell/status';
import { isView } from '../shell/views';
import { unreadableCopies } from './backup';

const troubled = () => shell.conflict || shell.corrupt || shell.syncIssue !== '';

/** How every card begins: what it is about at a glance, and a line that says more. */
export const cardTitle = (
  [icon, tone]: readonly [icon: string, tone: Tone],
  title: string,
  text?: string,
): Markup => html`
  <div class="settings-title">
    ${TavoIcons.tile(icon, tone)}
    <div><h3>${title}</h3>${text && html`<p class="muted">${text}</p>`}</div>
  </div>`;

const button = (attribute: string, label: string): Markup =>
  html`<button type="button" class="button is-wide" ${attribute}>${label}</button>`;

export function account(): Markup {
  const email = shell.user?.email;
  return html`
    <article class="card is-deep stack settings-account">
      <div class="row">
        <span class="settings-avatar" data-dev-trigger aria-hidden="true">${(email || 'T').charAt(0).toUpperCase()}</span>
        <div>
          <h3>Persoonlijk logboek</h3>
          <p class="muted" translate="no">${email || 'Tavomi.'}</p>
        </div>
      </div>
      <p class="small muted">Je trainingen, voeding en metingen worden automatisch met je account gesynchroniseerd.</p>
      <div class="settings-sync">
        <span id="sync-detail" role="status">${syncDetail()}</span>
        <button type="button" class="button is-small" id="sync-now" translate="no">
          ${troubled() ? say('Synchronisatie herstellen', 'Restore sync') : say('Nu synchroniseren', 'Sync now')}
        </button>
      </div>
    </article>`;
}

/** The questions behind the training plan, once there are any. */
export const trainingProfile = (): Markup | false =>
  features.openIntake !== undefined &&
  html`
    <article class="card stack">
      ${cardTitle(['dumbbell', 'strength'], 'Jouw trainingsprofiel', 'Pas je sportkeuze, beschikbare tijd, materiaal en persoonlijke situatie aan.')}
      ${features.profileSummary?.()}
      <div class="stack is-tight">
        ${button('data-coach-intake', 'Profiel aanpassen')}
        ${shell.state.coaching?.complete && button('data-strength-layout', 'Mijn trainingsindeling')}
      </div>
      <div class="row is-wrap">
        <button type="button" class="button is-plain is-small" data-add-weight>Meetmoment toevoegen</button>
        <button type="button" class="button is-plain is-small" data-open-log>Trainingslogboek</button>
      </div>
    </article>`;

export function milestones(): Markup | false {
  const { startDate, startWeight, milestones: goals } = shell.state.profile;
  const trains = TavoModules.enabled(shell.state, 'training');
  return (
    features.milestones !== undefined &&
    html`
    <article class="card">
      <details class="fold" data-fold="milestones">
        <summary>${cardTitle(['target', 'flame'], 'Gewichtsmijlpalen')}</summary>
        <form id="profile-form" class="stack">
          <p>Optionele streefgewichten met een datum. Je ziet ze terug in Insights en op je dashboard.</p>
          ${features.milestones.editor(goals)}
          <details class="fold" data-fold="start">
            <summary>Startgegevens aanpassen</summary>
            <div class="stack">
              <p class="small muted">Een nieuwe meting voeg je toe via Meetmoment.</p>
              <div class="fields">
                <label class="field"${!trains && html` hidden`}>Startdatum
                  <input type="date" name="startDate" value="${startDate}" required>
                </label>
                <label class="field">Voorlopig startgewicht (kg)
                  <input type="number" name="startWeight" value="${startWeight}" min="20" max="400" step="0.1" inputmode="decimal">
                </label>
              </div>
            </div>
          </details>
          <button type="submit" class="button is-wide">Mijlpalen bewaren</button>
        </form>
      </details>
    </article>`
  );
}

export const trainingReminders = (): Markup | false =>
  isView('agenda') &&
  html`
    <article class="card stack">
      ${cardTitle(['calendar', 'cardio'], say('Trainingsherinneringen', 'Training reminders'), 'Trainingsherinneringen beheer je in Agenda.')}
      <button type="button" class="button" data-view="agenda">Open Agenda →</button>
    </article>`;

const themes = [
  ['system', 'Systeem', 'System'],
  ['light', 'Licht', 'Light'],
  ['dark', 'Donker', 'Dark'],
] as const;

export const theme = (): Markup => html`
  <article class="card stack">
    ${cardTitle(['palette', 'calm'], 'Licht of donker', 'Standaard volgt Tavomi. de instelling van je telefoon.')}
    <div class="segments" role="group" translate="no" aria-label="${say('Weergave', 'Appearance')}">
      ${themes.map(
        ([choice, nl, en]) =>
          html`<button type="button" data-theme-choice="${choice}" aria-pressed="${String(TavoTheme.setting() === choice)}">${say(nl, en)}</button>`,
      )}
    </div>
  </article>`;

const languages = [
  ['nl', 'Nederlands'],
  ['en', 'English'],
] as const;

export const language = (): Markup => html`
  <article class="card stack">
    ${cardTitle(['language', 'cardio'], 'Apptaal', 'Kies de taal waarin je Tavomi. gebruikt.')}
    <div class="segments" role="group" translate="no" aria-label="${say('Apptaal', 'App language')}">
      ${languages.map(
        ([code, name]) =>
          html`<button type="button" data-language="${code}" aria-pressed="${String(TavoI18n.language() === code)}">${name}</button>`,
      )}
    </div>
  </article>`;

export const backup = (): Markup => html`
  <article class="card">
    <details class="fold" data-fold="backup"${shell.conflict && html` open`}>
      <summary>${cardTitle(['refresh', 'mint'], 'Back-up & synchronisatie')}</summary>
      <div class="stack">
        <p>Exporteer een kopie van je volledige logboek om zelf te bewaren of over te zetten.</p>
        <div class="stack is-tight">
          <button type="button" class="button is-wide" id="export-data">Exporteer back-up ↓</button>
          <button type="button" class="button is-wide" id="import-trigger">Importeer back-up</button>
          <input type="file" id="import-file" accept=".json,application/json" aria-label="Back-upbestand kiezen" hidden>
          <button type="button" class="button is-wide" id="cloud-load">Cloudversie laden</button>
        </div>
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
export const unreadable = (): Markup | false =>
  unreadableCopies().length > 0 &&
  html`<article class="card stack">
    ${cardTitle(['info', 'gold'], 'Onleesbaar logboek', 'Op dit apparaat staat een logboek dat niet gelezen kon worden. Download het om het te bewaren of te laten herstellen.')}
    <button type="button" class="button" id="unreadable-copies">Onleesbaar logboek downloaden ↓</button>
  </article>`;

/** The phone app writes its own card; it is as much ours as this page. */
export function native(): Markup | false {
  const card = nativeShell()?.card?.();
  return card ? raw(card) : false;
}

export const tour = (): Markup | false =>
  features.tour !== undefined &&
  html`
    <article class="card stack">
      ${cardTitle(['sparkle', 'gold'], 'Uitleg & rondleiding', 'Ontdek de modules en kies wat bij je past. De agenda en check-in zijn optioneel.')}
      <button type="button" class="button" data-show-intro>Bekijk de rondleiding →</button>
    </article>`;

export const signOut = (): Markup => html`
  <article class="card stack">
    <div translate="no">${cardTitle(
      ['user', 'brand'],
      say('Uitloggen', 'Sign out'),
      say(
        'Je logboek blijft in je account bewaard. Op dit apparaat blijft een lokale kopie staan tot je volgende login.',
        'Your logbook stays saved in your account. A local copy remains on this device until your next login.',
      ),
    )}</div>
    <button type="button" class="button" id="logout">${TavoIcons.icon('external')}Uitloggen</button>
  </article>`;

export const startOver = (): Markup => html`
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
