import { MorskCloud } from '../cloud/client';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { html, type Markup } from '../kit/markup';
import { cardSwitch, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { accountId, app } from '../modules/app';
import { throwSwitch } from './switch';

/** The account that was last asked about, and whether it is that of an administrator. */
let asked: { account: string | undefined; isAdmin: boolean } | undefined;

/** Asked once for each account that comes here; the answer draws the card again. */
function isAdmin(): boolean {
  const account = accountId();
  if (asked?.account !== account) {
    const mine = { account, isAdmin: false };
    asked = mine;
    void MorskCloud.isAdmin().then((answer) => {
      if (!answer || asked !== mine || accountId() !== account) return;
      mine.isAdmin = true;
      if (app.view() === 'data') app.redraw();
    });
  }
  return asked?.isAdmin === true;
}

export function metricsCard(): Markup {
  const on = TavoMetrics.enabled();
  return html`
    <article class="card stack" id="metrics-card" translate="no">
      ${cardTitle(
        ['chart', 'water'],
        say('Help Tavomi verbeteren', 'Help improve Tavomi'),
        html`${say(
          'Deel optioneel hoe je de app gebruikt. Je keuze geldt op al je apparaten en staat standaard uit.',
          'Optionally share how you use the app. Your choice applies to all your devices and is off by default.',
        )} <strong>${
          on
            ? say('Aan voor je account', 'On for your account')
            : say('Uit · geen nieuwe gebruiksstatistieken', 'Off · no new usage statistics')
        }</strong>`,
        cardSwitch(
          say('Gebruiksstatistieken delen', 'Share usage statistics'),
          html`data-metrics-optin ${on && 'checked'}`,
        ),
      )}
      <details class="fold" data-fold="usage">
        <summary>${say('Wat wordt er gedeeld?', 'What is shared?')}</summary>
        <div class="stack is-tight small">
          <p>${say(
            'We tellen bijvoorbeeld welke onderdelen je opent en of je een training afrondt. Geen namen, e-mailadressen, gerechten of exacte gezondheidswaarden. De tellingen gebruiken een gehasht accountkenmerk: ze zijn gepseudonimiseerd, niet volledig anoniem. Uitzetten stopt nieuwe tellingen; eerdere tellingen blijven bewaard volgens ons bewaarbeleid.',
            'We count features you open and actions such as completing a workout. No names, email addresses, meals or exact health values. Counts use a hashed account identifier: they are pseudonymous, not fully anonymous. Switching off stops new counts; previous counts remain under our retention policy.',
          )}</p>
          <p>${say(
            'Technische foutmeldingen voor de werking en beveiliging van de app worden apart verwerkt. Deze keuze staat los van toestemming voor je persoonlijke logboek.',
            'Technical errors for app operation and security are processed separately. This choice is separate from consent for your personal logbook.',
          )}</p>
        </div>
      </details>
      ${
        isAdmin() &&
        html`<a class="button is-plain" href="analytics.html">${say('Beheerdersdashboard →', 'Admin dashboard →')}</a>`
      }
    </article>`;
}

async function share(on: boolean): Promise<void> {
  const account = accountId();
  await TavoMetrics.setOptOut(!on);
  if (on && accountId() === account) TavoMetrics.track('settings_changed', { setting: 'metrics' });
}

/** Stores the choice for the account. */
export const shareUsage = (): Promise<void> =>
  throwSwitch('[data-metrics-optin]', share, () =>
    app.notify(
      say(
        'Je keuze kon niet in je account worden opgeslagen. Op dit apparaat staan gebruiksstatistieken uit. Probeer opnieuw.',
        'Your account choice could not be saved. Usage statistics are off on this device. Try again.',
      ),
    ),
  );
