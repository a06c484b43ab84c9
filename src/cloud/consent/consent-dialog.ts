import '../cloud.css';
import { download } from '../../device/download';
import { TavoControls } from '../../kit/controls';
import { dialogOf } from '../../kit/dialog';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import type { Logbook } from '../../logbook/types';
import { MorskCloud } from '../client';
import { infoPage, say } from '../info-pages';
import { type ConsentReceipt, TavoPrivacyCore } from './privacy-core';

export interface ConsentQuestion {
  account: string;
  /** What "recipes only" would remove; absent when there is nothing to lose. */
  logbook?: Logbook | undefined;
  /** The user looks at an earlier choice; otherwise putting it off means signing out. */
  review: boolean;
}

let question: ConsentQuestion;
let answer: ((receipt?: ConsentReceipt) => void) | undefined;

const content = ({ logbook, review }: ConsentQuestion): Markup => html`
  <form class="stack">
    <h2 id="consent-title" tabindex="-1">${say('Jouw gegevens, jouw keuze', 'Your data, your choice')}</h2>
    <p>${say(
      'Een persoonlijk schema en logboek kunnen gezondheidsgegevens bevatten. Daarom vragen we hiervoor apart toestemming. Recepten bekijken en favorieten bewaren kan ook zonder.',
      'A personal plan and logbook may contain health data. We ask for separate consent for this. You can browse recipes and save favourites without it.',
    )}</p>
    <label class="choice consent-statement">
      <input type="checkbox" name="consent" aria-describedby="consent-storage">
      <span>${say(
        'Ik geef uitdrukkelijk toestemming om mijn ingevulde gezondheidsgegevens, zoals gewicht, trainingsbeperkingen, zwangerschap en herstel, op mijn apparaat en online bij Tavomi te bewaren en te gebruiken voor mijn trainingsvoorstellen, voedingsdoelen en persoonlijke overzichten. Ik kan dit later intrekken bij Privacy & gegevens.',
        'I explicitly consent to storing health details I enter, such as weight, training limitations, pregnancy and recovery, on my device and online with Tavomi, and using them for training suggestions, nutrition targets and personal summaries. I can withdraw this in Privacy & data.',
      )}</span>
    </label>
    <details class="fold" data-fold="storage">
      <summary>${say('Opslag & gebruiksstatistieken', 'Storage & usage statistics')}</summary>
      <div class="stack is-tight small muted">
        <p id="consent-storage">${say(
          'Voor het online opslaan van je gegevens gebruikt Tavomi Supabase, onze databaseprovider.',
          'Tavomi uses Supabase, our database provider, to store your data online.',
        )}</p>
        <p>${say(
          'Optionele gebruiksstatistieken staan standaard uit. Daarvoor maak je apart een keuze bij Instellingen.',
          'Optional usage statistics are off by default. You make a separate choice in Settings.',
        )}</p>
      </div>
    </details>
    <a href="${infoPage('privacy')}" target="_blank" rel="noopener">${say('Lees hoe we je gegevens gebruiken', 'Read how we use your data')}</a>
    <p class="notice is-danger" role="alert" hidden></p>
    <div class="stack is-tight">
      <button type="submit" class="button is-primary is-wide" name="grant" disabled>${say('Keuze opslaan', 'Save choice')}</button>
      <button type="button" class="button is-wide" name="withdraw">${say('Alleen recepten gebruiken', 'Use recipes only')}</button>
      <button type="button" class="button is-plain is-wide" data-dialog-leave>${
        review
          ? say('Later kiezen', 'Choose later')
          : say('Uitloggen en later kiezen', 'Sign out and choose later')
      }</button>
    </div>
    ${
      logbook &&
      html`<div class="stack is-tight small muted">
        <p>${say(
          'Bij alleen recepten verwijderen we je bestaande profiel, logboek en planning. Je favorieten blijven bewaard. Je bevestigt dit eerst; je kunt vooraf een back-up downloaden.',
          'Recipes only removes your existing profile, logbook and plans. Your favourites stay. You will confirm this first and can download a backup beforehand.',
        )}</p>
        <button type="button" class="button is-small" name="backup">${say('Eerst een back-up downloaden', 'Download a backup first')}</button>
      </div>`
    }
  </form>`;

const sure = (): Promise<boolean> =>
  TavoControls.confirm(
    say(
      'Profiel, trainingen, metingen, voeding en planning verwijderen? Alleen je receptfavorieten blijven bewaard. Eigen back-ups en andere offline apparaten worden hiermee niet direct gewist.',
      'Delete profile, workouts, measurements, food and plans? Only recipe favourites remain. This does not immediately erase your own backups or other offline devices.',
    ),
    say('Verwijderen, alleen recepten', 'Delete, recipes only'),
  );

const isTicked = (): boolean => dialog.element.querySelector('input')!.checked;

function offerGrant(): void {
  dialog.element.querySelector<HTMLButtonElement>('[name=grant]')!.disabled = !isTicked();
}

async function choose(granted: boolean): Promise<void> {
  const asked = question;
  const { account, logbook } = asked;
  const isSame = () => MorskCloud.user()?.id === account;
  let receipt: ConsentReceipt | undefined;
  const saved = await dialog.during(
    async () => {
      if (!isSame() || (!granted && logbook && !(await sure())) || !isSame()) return;
      receipt = TavoPrivacyCore.receipt(
        await MorskCloud.setPrivacy(granted, TavoPrivacyCore.VERSION),
      );
    },
    () =>
      say(
        'Opslaan is niet gelukt. Controleer je verbinding; je keuze is nog niet bevestigd.',
        'Could not save. Check your connection; your choice is not confirmed.',
      ),
  );
  if (saved && receipt) end(receipt);
  else if (question === asked && !isSame()) end();
}

/** Somebody may be asked before the application has let them in. */
const dialog = dialogOf({
  id: 'consent-dialog',
  title: 'consent-title',
  translate: false,
  anyone: true,
  draw(element) {
    redraw(element, content(question));
    offerGrant();
  },
  closed: () => end(),
  made(element) {
    element.addEventListener('change', () => {
      offerGrant();
      dialog.fail('');
    });
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      event.stopPropagation();
      if (isTicked()) void choose(true);
    });
    element.addEventListener('click', ({ target }) => {
      const name = (target as Element).closest('button')?.name;
      if (name === 'withdraw') void choose(false);
      if (name === 'backup') void download(question.logbook, 'tavomi-backup.json');
    });
  },
});

function end(receipt?: ConsentReceipt): void {
  const tell = answer;
  answer = undefined;
  dialog.close();
  tell?.(receipt);
}

/** Asks for the choice; resolves to the new receipt, or to nothing when it is put off. */
export function askConsent(next: ConsentQuestion): Promise<ConsentReceipt | undefined> {
  closeConsent();
  question = next;
  return new Promise((resolve) => {
    answer = resolve;
    dialog.open();
  });
}

/** Ends an open question as if it was put off. */
export const closeConsent = (): void => end();
