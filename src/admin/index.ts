/*
 * Runs a page that shows usage statistics to administrators, drawn as a whole from a handful of
 * module variables. `start` restores the session, asks whether the account is an administrator and
 * only then lets `load` fetch a report; `leave` logs out. Each of them ends in `show` or `draw`,
 * which rebuild the page from the current state. Because answers can arrive late, the counters
 * `session` and `request` are copied before every wait and compared after it, so an overtaken
 * answer changes nothing. Clicks and choices are caught on the document and passed to these
 * functions.
 */
import { writeText } from '../kit/dom';
import './admin.css';
import { MorskCloud } from '../cloud/client';
import type { CloudFailure } from '../cloud/client/types';
import { download } from '../device/download';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { startKit } from '../kit/start';
import { TavoTheme } from '../kit/theme';
import { say } from '../language';
import { startCharts } from '../progress/charts/chart';
import { onOtherWidth } from './daily';
import { dashboard } from './dashboard';
import { periods, platforms, type Report, readReport } from './report';
import { moment, nameIn, platformNames } from './words';

/** What is told while there is no report to see. */
interface Status {
  text: readonly [dutch: string, english: string];
  isError?: true;
  /** There is a way on: to try again, or only back to the application. */
  offers?: 'retry' | 'back';
}

/**
 * Entries are compared by identity, as in `status === statuses.loading`, so pass these objects
 * themselves and not copies. An entry without `offers` counts as work in progress and gets the
 * spinner.
 */
const statuses = {
  checking: { text: ['Sessie controleren…', 'Checking session…'] },
  signedOut: {
    text: [
      'Log eerst in in de app en open daarna deze pagina opnieuw.',
      'Log in to the app first, then open this page again.',
    ],
    offers: 'back',
  },
  sessionFailed: {
    text: ['De sessie kon niet worden gecontroleerd.', 'The session could not be checked.'],
    isError: true,
    offers: 'retry',
  },
  roleFailed: {
    text: [
      'Of je beheerder bent, kon niet worden gecontroleerd.',
      'Whether you are an administrator could not be checked.',
    ],
    isError: true,
    offers: 'retry',
  },
  refused: {
    text: [
      'Geen toegang. Deze pagina is alleen voor beheerders van Tavomi.',
      'No access. This page is for Tavomi administrators only.',
    ],
    isError: true,
    offers: 'retry',
  },
  loading: { text: ['Statistieken laden…', 'Loading statistics…'] },
  outdated: {
    text: [
      'De nieuwe metrics-databaseupdate moet nog worden toegepast.',
      'The new metrics database update still needs to be applied.',
    ],
    isError: true,
    offers: 'retry',
  },
  failed: {
    text: [
      'Ophalen van de statistieken is mislukt. Probeer opnieuw.',
      'Fetching the statistics failed. Please retry.',
    ],
    isError: true,
    offers: 'retry',
  },
  left: { text: ['Je bent uitgelogd.', 'You are logged out.'], offers: 'back' },
  stuck: {
    text: [
      'Uitloggen is mislukt. Sluit deze pagina en log uit via de app.',
      'Logout failed. Close this page and log out from the app.',
    ],
    isError: true,
    offers: 'back',
  },
} as const satisfies Record<string, Status>;

/**
 * At every drawing either `status` or `report` is set, not both: `show` clears the report, and a
 * successful `load` clears the status.
 */
let status: Status | undefined = statuses.checking;
let report: Report | undefined;
/** The database confirmed that this account may see the report. It decides itself at every call. */
let authorised = false;
/** Each start, each end of a session and each question for a report outdates the ones before. */
let session = 0;
let request = 0;
/**
 * A number, like the entries of `periods`, because `option` compares strictly; the string '90'
 * would mark no option as selected.
 */
let period = 30;
let platform = 'all';

const option = (value: string | number, chosen: string | number, label: string): Markup =>
  html`<option value="${value}"${value === chosen && html` selected`}>${label}</option>`;

const controls = (): Markup => html`
  <div class="admin-controls">
    <label class="field">${say('Periode', 'Period')}<select id="admin-period" data-at-once>${periods.map(
      (days) => option(days, period, `${days} ${say('dagen', 'days')}`),
    )}</select></label>
    <label class="field">Platform<select id="admin-platform" data-at-once>${platforms.map((name) =>
      option(name, platform, nameIn(platformNames, name)),
    )}</select></label>
    <button type="button" class="button" data-admin="load"${status === statuses.loading && html` aria-disabled="true"`}>${TavoIcons.icon('refresh')}${say('Vernieuwen', 'Refresh')}</button>
    <button type="button" class="button is-plain" data-admin="leave">${say('Uitloggen', 'Log out')}</button>
  </div>`;

const statusPanel = ({ text, isError, offers }: Status): Markup => html`
  <div class="card stack admin-status${isError && ' is-error'}">
    <p>${!offers && html`<span class="spinner"></span>`}${say(...text)}</p>
    ${
      offers &&
      html`<div class="row is-wrap">
        ${offers === 'retry' && html`<button type="button" class="button is-primary" data-admin="start">${say('Opnieuw proberen', 'Try again')}</button>`}
        <a class="button" href="./">${say('Terug naar de app', 'Back to the app')}</a>
      </div>`
    }
  </div>`;

/**
 * Safe to call at any moment, since it reads only module state and asks the server nothing. The
 * theme and language buttons carry the value to switch to, not the current one: in Dutch the
 * language button holds `en`.
 */
function draw(): void {
  document.title = say('Tavomi beheer · productinzichten', 'Tavomi admin · product insights');
  const isDark = TavoTheme.effective() === 'dark';
  redraw(
    document.getElementById('admin')!,
    html`
      <header class="topbar admin-top">
        <a class="brand" href="./" aria-label="Tavomi"><img src="/icons/tavomi-logo.png" alt="Tavomi" width="116" height="28"></a>
        <span class="badge">${say('Productinzichten', 'Product insights')}</span>
        <div class="topbar-tools">
          <button type="button" class="button is-plain is-small" data-theme-choice="${isDark ? 'light' : 'dark'}">${isDark ? say('Licht', 'Light') : say('Donker', 'Dark')}</button>
          <button type="button" class="button is-plain is-small" data-language="${say('en', 'nl')}" lang="${say('en', 'nl')}">${say('English', 'Nederlands')}</button>
          <a class="button is-plain is-small admin-back" href="./">${say('Naar de app ↗', 'Back to the app ↗')}</a>
        </div>
      </header>
      <main class="admin">
        <div class="admin-head">
          <div class="stack is-tight">
            <p class="kicker">TAVOMI / ${say('BEHEER', 'ADMIN')}</p>
            <h1>${say('Van gebruik naar inzicht.', 'From activity to insight.')}</h1>
            <p class="lead">${say(
              'Wat werkt, wie terugkomt en waar je kunt verbeteren.',
              'What works, who returns and where to improve.',
            )}</p>
          </div>
          ${authorised && controls()}
        </div>
        ${status && statusPanel(status)}
        ${
          report &&
          dashboard(
            report,
            html`<button type="button" class="button is-small" data-admin="export">Export JSON ↓</button>`,
          )
        }
      </main>
      <p class="visually-hidden" role="status" id="admin-news"></p>`,
  );
  // Comes after `redraw`, which puts the `admin-news` line on the page; before the first drawing
  // there would be no element to write to.
  tell(
    status
      ? say(...status.text)
      : `${say('Bijgewerkt:', 'Updated:')} ${moment(report?.generatedAt)}`,
  );
}

/** Only what changes in a line that was there before is read aloud. */
const tell = (news: string): void => writeText(document.getElementById('admin-news'), news);

function show(next: Status): void {
  report = undefined;
  status = next;
  draw();
}

/**
 * A failure without a status counts as 0 and so is not a refusal: a lost connection leads to
 * `sessionFailed`, with a retry, and not to the advice to log in.
 */
const isRefused = (error: unknown): boolean =>
  [400, 401, 403].includes((error as CloudFailure).status ?? 0);

/** Asks for the report of the chosen period; only the latest question is answered. */
async function load(): Promise<void> {
  if (!authorised) return;
  // With question 4 still under way, choosing another period makes this 5; when the answer to 4
  // arrives, 4 !== 5 and it is dropped, whichever comes back first.
  const mine = ++request;
  show(statuses.loading);
  let found: Report | undefined;
  // Holds for two cases: the call fails with PGRST202 or 404, meaning the database function is not
  // found, or it succeeds but `readReport` returns undefined for an answer of another version.
  let failure: Status = statuses.outdated;
  try {
    found = readReport(await MorskCloud.adminMetricsV2(period, platform));
  } catch (error) {
    // This `status` is that of the failed request and hides the module's `status` inside the
    // block.
    const { code, status } = error as CloudFailure;
    if (code !== 'PGRST202' && status !== 404) failure = statuses.failed;
  }
  // Checked after failures as well, so that an outdated question cannot replace a newer report
  // with an error.
  if (mine !== request || !authorised) return;
  if (!found) return show(failure);
  report = found;
  status = undefined;
  draw();
}

/** Whatever was shown belongs to a session that is over. */
function forget(next: Status): number {
  // Raising `request` drops a report still on its way. `authorised` has to be false before `show`
  // draws, or the controls would stay on the page. The number returned is what the caller compares
  // after each wait.
  request++;
  authorised = false;
  show(next);
  return ++session;
}

/** Finds out who is there and whether they may see this, then loads. */
async function start(): Promise<void> {
  const mine = forget(statuses.checking);
  // Shows an outcome only while this start is the latest; a later start or a logout has already
  // put its own status on the page.
  const end = (status: Status) => mine === session && show(status);
  let isAdmin: boolean;
  try {
    if (!(await MorskCloud.restore())) return void end(statuses.signedOut);
  } catch (error) {
    return void end(isRefused(error) ? statuses.signedOut : statuses.sessionFailed);
  }
  if (mine !== session) return;
  try {
    isAdmin = await MorskCloud.checkAdmin();
  } catch {
    // A check that could not be made is kept apart from the answer no, which leads to `refused`
    // below.
    return void end(statuses.roleFailed);
  }
  if (!isAdmin) return void end(statuses.refused);
  if (mine !== session) return;
  // Set before `load`, which returns at once without it. The controls appear with the first
  // drawing that `load` makes.
  authorised = true;
  await load();
}

async function leave(): Promise<void> {
  // The report disappears before the server has answered, so it is gone even when logging out
  // fails.
  const mine = forget(statuses.checking);
  // Both outcomes become a status, so a failed logout does not reject here.
  const done = await MorskCloud.logout().then(
    () => statuses.left,
    () => statuses.stuck,
  );
  if (mine === session) show(done);
}

const actions: Record<string, () => unknown> = {
  start,
  // A button that is switched off would pass the focus on to its neighbour, which logs out.
  load: () => status !== statuses.loading && load(),
  leave,
  // Does nothing while loading or after a failure, as `report` is undefined then.
  export: () => report && download(report, `tavomi-metrics-${report.range.to}.json`),
};

function press({ target }: Event): void {
  // `closest` finds the button when the click lands on something inside it, such as the icon.
  const button = target instanceof Element && target.closest<HTMLElement>('[data-admin]');
  if (button) actions[button.dataset.admin!]?.();
}

function choose({ target }: Event): void {
  // Other fields that change are ignored. A new choice is accepted during loading, unlike a press
  // on refresh, because the newer request replaces the one under way.
  if (!(target instanceof HTMLSelectElement)) return;
  if (target.id === 'admin-period') period = Number(target.value) || 30;
  else if (target.id === 'admin-platform') platform = target.value;
  else return;
  void load();
}

/** The administrators' page. */
export const TavoAdmin = { start, load, metrics: () => report, days: () => period };

// The kit is awaited before anything is drawn or listened to. The listeners sit on the document,
// so they keep working when `draw` replaces the buttons.
await startKit();
startCharts();
document.addEventListener('click', press);
document.addEventListener('change', choose);
// Language, theme and width only draw the state again; a change of account starts the whole check
// over.
window.addEventListener('tavomi-language', draw);
// Somebody else may have signed in, or nobody be there any more.
window.addEventListener('pelaro-auth-changed', () => void start());
TavoTheme.onChange(draw);
onOtherWidth(draw);
void start();
