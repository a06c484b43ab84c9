import { MORSK_CONFIG } from '../../device/config';
import { nativeShell } from '../../device/native';
import { html, type Markup } from '../../kit/markup';
import { cardLink, cardLinks, cardTitle } from '../../kit/settings-card';
import { say } from '../../language';

const installing = () =>
  say(
    'Open Tavomi. in een eigen app-venster op Windows of Mac, of via een icoon op je telefoon. De installatiehulp toont de stappen voor jouw browser.',
    'Open Tavomi. in its own app window on Windows or Mac, or from an icon on your phone. Installation help shows the steps for your browser.',
  );

/** How messages reach a browser, and how to have the application as an app of its own. */
const pushCard = (): Markup => html`
    <article class="card stack push-card">
      ${cardTitle(
        ['external', 'water'],
        say('App installeren & pushmeldingen', 'Install the app & push notifications'),
        say(
          'Pushmeldingen komen ook aan als de app dicht is. Je zet de meetmoment-herinnering aan of uit bij Meldingen hierboven.',
          'Push notifications also arrive when the app is closed. Turn the measurement reminder on or off under Notifications above.',
        ),
      )}
      <p class="small muted" id="push-status">${
        MORSK_CONFIG.vapidPublicKey
          ? say(
              'Je browser vraagt toestemming wanneer je meldingen aanzet.',
              'Your browser asks for permission when you turn notifications on.',
            )
          : say(
              'De server en pushsleutels moeten nog ingesteld worden; zie de installatiehandleiding.',
              'The server and push keys have not been set up yet; see the installation guide.',
            )
      }</p>
      <details class="fold" data-fold="push">
        <summary>${say('Meer uitleg', 'More information')}</summary>
        <div class="stack is-tight small">
          <p>${say('Na aansluiting controleert de server dagelijks om 09:00 UTC (10:00 in de winter, 11:00 in de zomer in Nederland) of zeven dagen geen meting is opgeslagen. Alleen met jouw toestemming volgt maximaal één herinnering per apparaat per week. In het bericht staan geen gewichten.', 'Once connected, the server checks daily at 09:00 UTC (10:00 in winter and 11:00 in summer in the Netherlands) whether no weight was saved for seven days. Only with your permission, at most one reminder per device follows each week. The message never contains weights.')}</p>
          <p>${installing()}</p>
        </div>
      </details>
      ${cardLinks([[say('Installatiehulp', 'Installation help'), html`id="install-app"`]])}
    </article>`;

/** Whoever measures nothing gets no messages, but installs the application as others do. */
export const installCard = (measures: boolean): Markup | false =>
  !nativeShell() &&
  (measures
    ? pushCard()
    : html`
      <article class="card push-card">
        ${cardTitle(['external', 'water'], say('App installeren', 'Install the app'), installing(), cardLink(say('Installatiehulp', 'Installation help'), html`id="install-app"`))}
      </article>`);
