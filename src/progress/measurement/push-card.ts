import { MORSK_CONFIG } from '../../device/config';
import { nativeShell } from '../../device/native';
import { html, type Markup } from '../../kit/markup';
import { cardLink, cardLinks, cardTitle } from '../../kit/settings-card';

const installing =
  'Open Tavomi. in een eigen app-venster op Windows of Mac, of via een icoon op je telefoon. De installatiehulp toont de stappen voor jouw browser.';

/** How messages reach a browser, and how to have the application as an app of its own. */
const pushCard = (): Markup => html`
    <article class="card stack push-card">
      ${cardTitle(
        ['external', 'water'],
        'App installeren & pushmeldingen',
        'Pushmeldingen komen ook aan als de app dicht is. Je zet de meetmoment-herinnering aan of uit bij Meldingen hierboven.',
      )}
      <p class="small muted" id="push-status">${
        MORSK_CONFIG.vapidPublicKey
          ? 'Je browser vraagt toestemming wanneer je meldingen aanzet.'
          : 'De server en pushsleutels moeten nog ingesteld worden; zie de installatiehandleiding.'
      }</p>
      <details class="fold" data-fold="push">
        <summary>Meer uitleg</summary>
        <div class="stack is-tight small">
          <p>Na aansluiting controleert de server dagelijks om 09:00 UTC (10:00 in de winter, 11:00 in de zomer in Nederland) of zeven dagen geen meting is opgeslagen. Alleen met jouw toestemming volgt maximaal één herinnering per apparaat per week. In het bericht staan geen gewichten.</p>
          <p>${installing}</p>
        </div>
      </details>
      ${cardLinks([['Installatiehulp', html`id="install-app"`]])}
    </article>`;

/** Whoever measures nothing gets no messages, but installs the application as others do. */
export const installCard = (measures: boolean): Markup | false =>
  !nativeShell() &&
  (measures
    ? pushCard()
    : html`
      <article class="card push-card">
        ${cardTitle(['external', 'water'], 'App installeren', installing, cardLink('Installatiehulp', html`id="install-app"`))}
      </article>`);
