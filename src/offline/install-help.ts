/*
 * Draws the installation help in a dialog: steps for one browser, a picker for another, and a
 * button that uses the browser's own offer while there is one. What is shown follows from the
 * state on TavoInstall and from the feedback text kept here. Handlers change that state first and
 * then have the dialog drawn again. Other code comes in through the exports at the end, which open
 * the help, refresh it or report a finished installation.
 */
import '../cloud/cloud.css';
import { say } from '../cloud/info-pages';
import { dialogOf } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { TavoInstall } from './install';
import { guide, type InstallGuide } from './install-guides';
import type { InstallPlatform } from './install-platform';

/**
 * The text of the status line. Setting it shows nothing by itself; it appears with the next draw.
 */
let feedback = '';

/**
 * The English label is left out where it would be the same as the Dutch one; platformChoice then
 * uses the first for both.
 */
const choices: readonly (readonly [InstallPlatform, dutch: string, english?: string])[] = [
  ['chrome', 'Chrome · computer'],
  ['edge', 'Edge · computer'],
  ['safari', 'Safari · Mac'],
  ['ios', 'Safari · iPhone / iPad'],
  ['android', 'Chrome · Android'],
  ['other', 'Andere / ingebouwde browser', 'Other / embedded browser'],
];

const platformChoice = (current: InstallPlatform): Markup => html`
  <label class="field">
    ${say('Instructies voor jouw browser', 'Instructions for your browser')}
    <select name="platform" data-at-once>
      ${choices.map(
        ([value, dutch, english = dutch]) =>
          html`<option value="${value}"${value === current && html` selected`}>${say(dutch, english)}</option>`,
      )}
    </select>
  </label>`;

/**
 * An offer that can be used now goes before the platform's own note. The general hint is left for
 * platforms whose note is empty: chrome, edge and android.
 */
function noteOf(about: InstallGuide): string {
  if (TavoInstall.pending)
    return say(
      'Met de knop hieronder open je de installatiebevestiging van je browser.',
      'The button below opens your browser’s installation confirmation.',
    );
  return (
    about.note ||
    say(
      'Geen directe installatieknop beschikbaar? Gebruik het browsermenu hieronder. In een privévenster of ingebouwde browser kan installeren ontbreken.',
      'No direct install button available? Use the browser menu below. Installation may be unavailable in private or embedded browsers.',
    )
  );
}

/**
 * What the user picked goes before what was detected. Comparing the outcome of say with 'en' is
 * how the current language is found, so the guide and the texts around it agree.
 */
function help(): Markup {
  const platform = TavoInstall.selection ?? TavoInstall.detect(navigator);
  const about = guide(platform, say('nl', 'en') === 'en');
  return html`
    <p class="lead">${about.intro}</p>
    ${platformChoice(platform)}
    <p class="notice" id="install-note">${TavoIcons.icon('info')}<span>${noteOf(about)}</span></p>
    <ol class="install-steps">${about.steps.map((step) => html`<li>${step}</li>`)}</ol>
    ${
      TavoInstall.pending &&
      html`<button type="button" class="button is-primary is-wide" id="install-now">${say('Tavomi. installeren', 'Install Tavomi.')}</button>`
    }
    ${
      platform === 'other' &&
      html`<button type="button" class="button is-wide" id="install-copy">${say('App-link kopiëren', 'Copy app link')}</button>`
    }
    <a class="small" id="install-source" href="${about.source}" target="_blank" rel="noopener">${say('Officiële uitleg voor deze browser ↗', 'Official instructions for this browser ↗')}</a>`;
}

/**
 * Reads all state anew on each call. Running as an app counts as installed too, even if this page
 * never saw the installation; the steps, the picker and the install button are then left out.
 */
function draw(element: HTMLElement): void {
  const installed = TavoInstall.installed || TavoInstall.standalone();
  const platform = TavoInstall.selection ?? TavoInstall.detect(navigator);
  const title = installed
    ? say('Tavomi. is geïnstalleerd.', 'Tavomi. is installed.')
    : guide(platform, say('nl', 'en') === 'en').title;
  redraw(
    element,
    html`
      <div class="row">
        <img src="icons/icon-192.png" alt="" width="48" height="48" class="app-icon">
        <p><strong>Tavomi.</strong><br><small class="muted">${say('Jouw trainingen, zo bij de hand.', 'Your workouts, close at hand.')}</small></p>
      </div>
      <div class="dialog-body">
        <h2 id="install-title" tabindex="-1">${title}</h2>
        ${
          installed
            ? html`<p class="lead">${say('Open Tavomi. vanuit je apps of via het app-icoon.', 'Open Tavomi. from your apps or its app icon.')}</p>`
            : help()
        }
        <p role="status" id="install-feedback">${feedback}</p>
      </div>
      <div class="dialog-foot">
        <button type="button" class="button" data-dialog-leave>${installed ? say('Verder', 'Continue') : say('Verder in de browser', 'Continue in browser')}</button>
      </div>`,
  );
}

const dialog = dialogOf({
  id: 'install-offer',
  title: 'install-title',
  translate: false,
  anyone: true,
  draw,
  // The hook is looked up at the moment of leaving, so one that was configured after this dialog
  // was made still runs.
  leave() {
    dialog.close();
    TavoInstall.closed?.();
  },
  // The listeners sit on the dialog's element and not on the buttons, since the install and copy
  // buttons come and go with what is drawn.
  made(element) {
    element.addEventListener('click', ({ target }) => {
      const id = (target as Element).closest('button')?.id;
      if (id === 'install-now') void install();
      if (id === 'install-copy') void copyLink();
    });
    // Takes a change inside the dialog to come from the platform picker, the one field drawn here.
    // The choice is kept on TavoInstall, so it still holds when the help is opened again on the
    // same page.
    element.addEventListener('change', ({ target }) => {
      TavoInstall.selection = (target as HTMLSelectElement).value as InstallPlatform;
      dialog.draw();
    });
  },
});

function tell(text: string): void {
  feedback = text;
  dialog.draw();
}

async function copyLink(): Promise<void> {
  const link = `${location.origin}/`;
  try {
    await navigator.clipboard.writeText(link);
    tell(
      say(
        'Link gekopieerd. Plak hem in Chrome, Edge of Safari.',
        'Link copied. Paste it into Chrome, Edge or Safari.',
      ),
    );
  } catch {
    // Reached when the browser refuses the copy, and also when it has no clipboard to offer, as on
    // a page without a secure connection. The link is then shown, to be copied by hand.
    tell(say('Open deze link in je browser: ', 'Open this link in your browser: ') + link);
  }
}

async function install(): Promise<void> {
  const prompt = TavoInstall.pending;
  // Does nothing without an offer or while the dialog is still busy with an earlier request.
  if (!prompt || dialog.isBusy) return;
  // Given up before the first wait, because an offer can be used only once. A second click then
  // finds nothing, and the next draw leaves the button out.
  TavoInstall.pending = undefined;
  const answer = async () => {
    await prompt.prompt();
    // Settles once the user has answered the browser. Declining is an ordinary outcome with a text
    // of its own, not a failure.
    const { outcome } = await prompt.userChoice;
    feedback =
      outcome === 'accepted'
        ? say(
            'Installatie aangevraagd. Je browser voegt de app nu toe.',
            'Installation requested. Your browser is adding the app.',
          )
        : say(
            'Geen probleem. Je kunt later installeren via Instellingen → Installatiehulp.',
            'No problem. Install later through Settings → Installation help.',
          );
  };
  await dialog.during(answer, () => {
    feedback = say(
      'Gebruik de stappen hierboven om te installeren via het browsermenu.',
      'Use the steps above to install through your browser menu.',
    );
    return '';
  });
  // The functions above only set feedback; this draw brings it on screen.
  dialog.draw();
}

/**
 * Clears the message of an earlier visit before the dialog opens.
 */
export function openHelp(): void {
  feedback = '';
  dialog.open();
}

/** Brings an open help in line with what changed. */
export const refreshHelp = dialog.draw;

/**
 * The caller sets TavoInstall.installed first, so the same draw that shows this message also
 * replaces the steps with the text for an installed app.
 */
export const tellInstalled = (): void =>
  tell(say('Gelukt! Tavomi. staat klaar als app.', 'Done! Tavomi. is ready as an app.'));
