/*
 * Offers a dialog that fills the current logbook with generated sample entries, removes them
 * again, exports a backup and sends a test error. Submitting the form generates a complete new
 * logbook and keeps it as a preview in module state, without touching the real one. Applying it
 * commits that state, but only if the logbook is still the one the preview was made from. Button
 * clicks inside the dialog pass through one handler, which runs the matching action and shows a
 * thrown error in the dialog.
 */
import './mode.css';
import { TavoLog } from '../cloud/telemetry/log';
import { download } from '../device/download';
import { nativeShell } from '../device/native';
import { day } from '../ground/days';
import { shortDay } from '../kit/dates';
import { closeButton, dialogOf } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say, TavoI18n } from '../language';
import { formatNumber } from '../language/numbers';
import type { Logbook } from '../logbook/types';
import { accountId, app } from '../modules/app';
import { RecipeBook } from '../recipes/library/book';
import { lengths, type SampleStats, TavoDevData } from './sample-data';

/** Made from the logbook as it was then, and of no use once that changed. */
let preview: { from: string; state: Logbook; stats: SampleStats } | undefined;

/**
 * The serialized logbook serves as a fingerprint: apply compares it with the one taken when the
 * preview was made, and any difference in content or key order counts as a change.
 */
const text = (logbook: Logbook): string => JSON.stringify(logbook);

/**
 * The button is served by the feature's presses and not by the click handler below, because the
 * banner stands outside the dialog.
 */
export const banner = (): Markup => html`
  <div class="notice dev-banner" translate="no">
    <span>${say('Demo-data actief · fictieve registraties', 'Sample data active · fictional entries')}</span>
    <button type="button" class="button is-plain is-small" data-dev-open>${say('Beheren', 'Manage')} →</button>
  </div>`;

/**
 * The name becomes the key in the submitted form data. An unchecked box is absent there, which is
 * why makePreview tests with has.
 */
const check = (name: string, label: string, checked = false): Markup =>
  html`<label class="check"><input type="checkbox" name="${name}"${checked && html` checked`}> <span>${label}</span></label>`;

/**
 * The names days, weights and bodyMeasurements are read back by makePreview and have to change
 * together with it. The submit button is the primary one only until a preview exists; after that
 * the button that applies it takes over.
 */
const form = (): Markup => html`
  <form class="stack" id="dev-form">
    <label class="field">${say('Periode tot en met gisteren', 'Period ending yesterday')}
      <select name="days">${lengths.map(
        (days) =>
          html`<option value="${days}"${days === 365 && html` selected`}>${days} ${say('dagen', 'days')}</option>`,
      )}</select>
    </label>
    ${check('weights', say('Ook wekelijkse gewichtsmetingen', 'Include weekly weight measurements'))}
    ${check('bodyMeasurements', say('Ook maandelijkse lichaamsmetingen', 'Include monthly body measurements'), true)}
    <p class="small">${say(
      'Dagelijks eten en water. Kracht, hardlopen, kickboksen, wandelen, fietsen en zwemmen. Ook gemiste sessies en gepland avondeten. Lichaamsmetingen bevatten borst, bovenarm, taille, heupen en bovenbeen.',
      'Daily food and water. Strength, running, kickboxing, walking, cycling and swimming. Includes missed sessions and planned dinners. Body measurements cover chest, upper arm, waist, hips and thigh.',
    )}</p>
    <p class="small muted">${say(
      'Je echte registraties blijven staan. Een nieuwe generatie vervangt alleen eerdere testgegevens. Je vaste schema blijft gelijk. De testgegevens synchroniseren mee met dit account en tellen mee in je grafieken.',
      'Your real entries are kept. Generating again only replaces previous sample data. Your regular plan stays unchanged. Sample data syncs to this account and appears in your charts.',
    )}</p>
    <button type="submit" class="button is-wide${!preview && ' is-primary'}">${say('Maak een voorbeeld', 'Preview sample data')} →</button>
  </form>`;

/**
 * Each first entry is a key of the statistics. With as const the names stay literal types, so the
 * compiler checks the lookup in stats.
 */
function previewed({ stats }: NonNullable<typeof preview>): Markup {
  const counts = [
    ['days', say('Dagen', 'Days')],
    ['food', say('Eetmomenten', 'Food entries')],
    ['water', say('Waterregistraties', 'Water entries')],
    ['strength', say('Krachttrainingen', 'Strength sessions')],
    ['running', say('Hardloopsessies', 'Runs')],
    ['activities', say('Andere activiteiten', 'Other activities')],
    ['skipped', say('Overgeslagen', 'Skipped')],
    ['meals', say('Maaltijden gepland', 'Planned dinners')],
    ['weights', say('Gewichtsmetingen', 'Weight entries')],
    ['bodyMeasurements', say('Lichaamsmetingen', 'Body measurements')],
  ] as const;
  // The id is the target that makePreview scrolls to.
  return html`
    <section class="card is-deep stack" id="dev-preview">
      <h3>${shortDay(stats.from)} — ${shortDay(stats.to)}</h3>
      <ul class="dev-counts">${counts.map(
        ([name, label]) =>
          html`<li><strong class="figure">${formatNumber(stats[name])}</strong><small>${label}</small></li>`,
      )}</ul>
      <button type="button" class="button is-primary is-wide" data-dev-apply>${say('Voeg toe aan dit account', 'Add to this account')}</button>
    </section>`;
}

const tools = (): Markup => html`
  <div class="stack dev-tools">
    <button type="button" class="button is-wide" data-dev-export>${TavoIcons.icon('arrow-down')}${say('Exporteer eerst een back-up', 'Export a backup first')}</button>
    ${
      TavoDevData.count(app.logbook()) > 0 &&
      html`<button type="button" class="button is-danger is-wide" data-dev-remove>${say('Alle testgegevens verwijderen', 'Remove all sample data')}</button>`
    }
    <button type="button" class="button is-plain is-wide" data-dev-error>${say('Testfout naar Grafana sturen', 'Send a test error to Grafana')}</button>
    <p class="small muted">${say(
      'Stuurt één nep-fout (scope dev-test) naar de foutlogging, zodat je in Grafana kunt zien of dit toestel aankomt.',
      'Sends one fake error (scope dev-test) to the error logging so you can check in Grafana that this device arrives.',
    )}</p>
  </div>`;

const dialog = dialogOf({
  id: 'dev-dialog',
  title: 'dev-title',
  translate: false,
  // Reads the module's preview while drawing, so a change of preview shows only after another
  // draw.
  draw: (element) =>
    redraw(
      element,
      html`
        <div class="dialog-head">
          <div>
            <p class="kicker">Tavomi. · developer</p>
            <h2 id="dev-title" tabindex="-1">${say('Een jaar in een paar seconden.', 'A year in a few seconds.')}</h2>
          </div>
          ${closeButton()}
        </div>
        <div class="dialog-body stack">
          <p>${say(
            'Vul dit account met testgegevens voor je grafieken, lichaamsmetingen, dagboek en agenda. Alles is fictief.',
            'Fill this account with sample charts, body measurements, diary entries and calendar history. All data is fictional.',
          )}</p>
          ${form()}
          ${preview && previewed(preview)}
          <p class="notice is-danger" role="alert" hidden></p>
          ${tools()}
        </div>`,
    ),
  // Both listeners sit on the dialog element and rely on bubbling, so they also serve forms and
  // buttons that a later draw puts inside it.
  made(element) {
    element.addEventListener('submit', (event) => {
      // Without this the browser would submit the form itself and load a page.
      event.preventDefault();
      void makePreview(event.target as HTMLFormElement);
    });
    element.addEventListener('click', press);
  },
  closed() {
    // A preview does not outlive its dialog; the next opening starts with the form alone.
    preview = undefined;
  },
});

/**
 * An error's message is passed to the translation, so code may throw either a translation key or a
 * finished sentence.
 */
const messageOf = (error: unknown): string =>
  TavoI18n.t(error instanceof Error ? error.message : error);

async function makePreview(form: HTMLFormElement): Promise<void> {
  // Read before the first wait, so the preview follows the fields as they were when submitted.
  const fields = new FormData(form);
  const made = await dialog.during(async () => {
    // The older preview goes first: if loading or generating fails, no outdated one is left to
    // apply.
    preview = undefined;
    const account = accountId();
    await RecipeBook.load();
    // Loading the recipes takes time, and a preview must not be made for an account that signed in
    // meanwhile.
    if (account !== accountId()) return;
    // Fetched after the wait, so the fingerprint and the generated state start from the same
    // logbook.
    const logbook = app.logbook();
    const options = {
      recipes: RecipeBook.originals(),
      days: Number(fields.get('days')),
      weights: fields.has('weights'),
      bodyMeasurements: fields.has('bodyMeasurements'),
    };
    preview = { from: text(logbook), ...TavoDevData.generate(logbook, options) };
  }, messageOf);
  // The preview section exists only after this draw, so scrolling has to follow it.
  dialog.draw();
  if (made) document.getElementById('dev-preview')?.scrollIntoView({ block: 'nearest' });
}

/** Puts a whole logbook in the place of the present one, checked and measured like any change. */
function save(state: Logbook, message: string): void {
  app.commit(
    (next) => {
      // Object.assign adds and replaces fields but removes none. If the present logbook has agenda
      // and the new state does not, agenda has to be deleted here or it would survive.
      for (const field of Object.keys(next))
        if (!(field in state)) Reflect.deleteProperty(next, field);
      Object.assign(next, state);
    },
    { unless: ['conflict', 'unreadable'] },
  );
  // Reached only if the commit did not throw; otherwise the dialog stays open and press shows the
  // message.
  dialog.close();
  app.notify(message);
}

function apply(): void {
  if (!preview) return;
  // The preview replaces the whole logbook, so an entry made after it was generated would be lost.
  if (preview.from !== text(app.logbook()))
    throw new Error(
      say(
        'Je logboek is gewijzigd. Maak opnieuw een voorbeeld.',
        'Your logbook changed. Generate a new preview.',
      ),
    );
  save(
    preview.state,
    say(
      'Testgegevens toegevoegd. Verwijderen kan via de demo-balk.',
      'Sample data added. Remove it using the demo banner.',
    ),
  );
}

/**
 * Starts from the logbook as it is at the click, so it needs no comparison with an earlier state.
 */
const remove = (): void =>
  save(
    TavoDevData.remove(app.logbook()),
    say(
      'Testgegevens verwijderd. Je echte registraties zijn behouden.',
      'Sample data removed. Your real entries were kept.',
    ),
  );

async function backUp(): Promise<void> {
  await download(app.logbook(), `pelaro-backup-${day()}.json`);
  // The notice is for the browser; inside a native shell nothing is announced here.
  if (!nativeShell())
    app.notify(say('Back-up klaargezet voor downloaden.', 'Backup ready to download.'));
}

async function sendError(): Promise<void> {
  if (!TavoLog.enabled())
    return app.notify(
      say(
        'Foutlogging staat uit in deze build (geen collector-URL).',
        'Error logging is off in this build (no collector URL).',
      ),
    );
  const error = new Error('Testfout uit developer-modus');
  error.name = 'DevTestError';
  TavoLog.error('dev-test', error, { kind: 'test', what: nativeShell() ? 'native' : 'web' });
  // Remembered before the wait, so the result is not announced to another account.
  const account = accountId();
  // Stays false unless the flush reports success, and the notice then says that the error is still
  // queued.
  let sent = false;
  await dialog.during(async () => {
    sent = await TavoLog.flush();
  }, messageOf);
  if (account !== accountId()) return;
  app.notify(
    sent
      ? say(
          'Testfout verstuurd. Binnen een minuut zichtbaar in Grafana → Errors.',
          'Test error sent. Visible in Grafana → Errors within a minute.',
        )
      : say(
          'Versturen is (nog) niet gelukt; de fout staat in de wachtrij en gaat later mee.',
          'Sending did not succeed (yet); the error is queued and goes out later.',
        ),
  );
}

/**
 * The keys are the data attributes of the buttons; a new action needs an entry here and a button
 * with the same attribute.
 */
const actions: Record<string, () => unknown> = {
  'data-dev-apply': apply,
  'data-dev-remove': remove,
  'data-dev-export': backUp,
  'data-dev-error': sendError,
};

async function press({ target }: Event): Promise<void> {
  // closest searches upwards, so a click on the icon inside a button still finds its action.
  const name = Object.keys(actions).find((one) => (target as Element).closest(`[${one}]`));
  if (!name) return;
  // Clears the message of an earlier attempt before the new one starts.
  dialog.fail('');
  try {
    // The await lets one catch serve both kinds of action: apply throws directly, while backUp
    // rejects later.
    await actions[name]!();
  } catch (error) {
    dialog.fail(messageOf(error));
  }
}

/**
 * Both the twelve taps and the banner's button arrive here; the taps do so only if the account is
 * still the same once this module has loaded.
 */
export const open = (): boolean => dialog.open();
