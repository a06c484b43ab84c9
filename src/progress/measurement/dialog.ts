import './dialog.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { type DayString, day, validDate } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { shortDay } from '../../kit/dates';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';
import { typeAgain, typedIn, unsaved } from '../../modules/unsaved';
import { type BodyPoint, type Moment, TavoBodyCore } from '../body/body-core';
import { bodyFields, describeBody, readBody } from '../body/body-fields';
import { tellOutcome } from '../weight-route/maybe';
import { correctWeighIns } from '../weight-route/outcomes';
import { isAimless } from '../weight-route/summary';
import { weightText } from './home-card';

/** The moment that is being changed; nothing while a new one is entered. */
let editing: DayString | undefined;
/** The day on which the form was opened; it stays when midnight passes. */
let opened: DayString;
/** Body measurements were asked for too. */
let withBody = false;
const kept = unsaved<Record<string, string>>('measurement');

const tips: readonly (readonly [dutch: string, english: string])[] = [
  [
    'Kies een vaste dag en ongeveer dezelfde tijd. Het liefst ’s ochtends, na het plassen en voor je ontbijt.',
    'Pick a fixed day and roughly the same time. Ideally in the morning, after the toilet and before breakfast.',
  ],
  [
    'Gebruik steeds dezelfde weegschaal, op dezelfde plek. Een harde, vlakke vloer meet het eerlijkst.',
    'Always use the same scale in the same spot. A hard, level floor gives the most honest reading.',
  ],
  [
    'Weeg jezelf zonder schoenen en met ongeveer dezelfde kleding aan.',
    'Weigh yourself without shoes and in roughly the same clothes.',
  ],
];

/** How to measure, and what one measurement does not tell. */
function measurementGuidance(): Markup {
  const logbook = app.logbook();
  const losing = logbook.coaching?.intake.goal === 'loss' && !isAimless(logbook);
  return html`
    <details class="fold" id="measuring-tips">
      <summary>${say('Zo meet je vergelijkbaar', 'How to get comparable measurements')}</summary>
      <div class="stack is-tight">
        <ol class="tips">${tips.map((tip) => html`<li>${say(...tip)}</li>`)}</ol>
        <p class="small muted">${say('Dit maakt metingen beter vergelijkbaar. Kleine schommelingen blijven normaal.', 'This makes measurements easier to compare. Small ups and downs remain normal.')}</p>
      </div>
    </details>
    <div class="notice">
      ${TavoIcons.icon('trend')}
      ${
        losing
          ? html`<div><h3 class="notice-title">${say('Afvallen gaat niet in een rechte lijn.', 'Weight loss is not a straight line.')}</h3><p class="small">${say('Door vocht en spijsvertering kan je gewicht een week gelijk blijven of zelfs stijgen, ook als je het goed doet. Kijk naar de lijn over meerdere weken: die telt.', 'Fluid and digestion can keep your weight level for a week or even push it up, even when you are doing well. Look at the line over several weeks: that is what counts.')}</p></div>`
          : html`<div><h3 class="notice-title">${say('Eén meting vertelt niet het hele verhaal.', 'One measurement does not tell the whole story.')}</h3><p class="small">${say('Je gewicht schommelt elke dag een beetje door vocht en spijsvertering. Meerdere metingen samen laten zien waar je staat, en hoe je je voelt telt net zo goed mee.', 'Fluid and digestion make your weight vary a little every day. Several measurements together show where you stand, and how you feel counts just as much.')}</p></div>`
      }
    </div>`;
}

function momentRow(moment: Moment): Markup {
  const { date, kg } = moment;
  const body = describeBody(moment);
  const on = shortDay(date);
  return html`
    <li class="list-row" translate="no">
      <span class="list-text"><strong>${on}</strong>${body && html`<small>${body}</small>`}</span>
      <span class="numbers">${kg === null ? '—' : weightText(kg)}</span>
      <button type="button" class="icon-button" data-edit-weight="${date}" aria-label="${say('Wijzig', 'Edit')} · ${on}">${TavoIcons.icon('note')}</button>
      <button type="button" class="icon-button" data-delete-weight="${date}" aria-label="${say('Verwijder', 'Delete')} · ${on}">${TavoIcons.icon('close')}</button>
    </li>`;
}

const dialog = dialogOf({
  id: 'weight-dialog',
  translate: false,
  title: 'measurement-title',
  module: 'progress',
  focus: '#weight-kg',
  draw,
  made: (element) => element.addEventListener('input', () => kept.keep(typedIn(form()!))),
  closed: kept.end,
});

const form = (): HTMLFormElement | null => dialog.element.querySelector('form');

function draw(element: HTMLElement): void {
  const today = day();
  const moments = TavoBodyCore.moments(app.logbook(), today).reverse();
  const record = moments.find(({ date }) => date === editing);
  const onBody = withBody || app.view() === 'body';
  const hasBody = record !== undefined && describeBody(record) !== '';
  const title = () => {
    if (record) return say('Meetmoment aanpassen', 'Edit measurement');
    return onBody
      ? say('Nieuw meetmoment', 'New measurement')
      : say('Gewicht toevoegen', 'Add your weight');
  };
  redraw(
    element,
    html`
      <header class="dialog-head">
        <div><p class="kicker">${say('MEETMOMENT', 'MEASUREMENT')}</p><h2 id="measurement-title">${title()}</h2></div>
        ${closeButton()}
      </header>
      <div class="dialog-body">
        <p class="muted">${say('Eén keer per week is een rustig ritme. Extra metingen toevoegen mag altijd.', 'Once a week is plenty. You can always add more measurements.')}</p>
        <form class="stack" id="weight-form">
          <div class="fields measurement-fields">
            <div class="field"><label for="weight-kg">${say('Gewicht (kg)', 'Weight (kg)')}</label>${numberField({ id: 'weight-kg', name: 'kg', value: record?.kg, least: 20, most: 400, more: html`placeholder="${say('Bijv. 93,0', 'E.g. 93.0')}"` })}</div>
            <div class="field"><label for="weight-date">${say('Meetdatum', 'Date')}</label><input type="date" id="weight-date" name="date" required max="${today}" value="${record?.date ?? opened}"></div>
          </div>
          ${bodyFields(app.logbook(), record, onBody || hasBody)}
          <button type="submit" class="button is-primary is-wide">${record ? say('Meetmoment opslaan', 'Save measurement') : say('Meting toevoegen', 'Add measurement')}</button>
        </form>
        ${measurementGuidance()}
        ${
          moments.length > 0 &&
          html`<details class="fold" id="all-measurements">
            <summary translate="no">${moments.length === 1 ? say('Je meting bekijken', 'View your measurement') : say(`Alle ${moments.length} metingen bekijken`, `View all ${moments.length} measurements`)}</summary>
            <ul class="list">${moments.map(momentRow)}</ul>
          </details>`
        }
      </div>`,
  );
}

/** Opens the dialog for a new moment or, given its day, for an existing one. */
export function openMeasurement(on?: DayString, andBody = false): void {
  const left = startForm(on, andBody);
  if (dialog.open() && left) typeAgain(form()!, left);
}

/**
 * The form starts clean, whatever was typed for another moment. Answers what an earlier page left of this
 * one; what was typed on another day would be taken for today's.
 */
function startForm(on?: DayString, andBody = false): Record<string, string> | undefined {
  editing = on;
  withBody = andBody;
  form()?.reset();
  const today = day();
  opened = today;
  const logbook = app.logbook();
  const stored = TavoBodyCore.moments(logbook, today).find(({ date }) => date === (on ?? today));
  return kept.begin([on, today, stored, TavoBodyCore.height(logbook)]);
}

/** Whether the phone app asked for the dialog, which then opens. */
export function openRequestedMeasurement(): boolean {
  if (!('PelaRequestedMeasurement' in globalThis)) return false;
  delete (globalThis as { PelaRequestedMeasurement?: unknown }).PelaRequestedMeasurement;
  openMeasurement();
  return true;
}

/** What was measured on that day already, where it differs from what is entered now. */
function replaced({ kg, values, fat }: Moment, entered: Pick<Moment, 'kg' | 'values' | 'fat'>) {
  const differs = (old: unknown, now: unknown) => now !== undefined && now !== old;
  const points = Object.entries(values) as [BodyPoint, number][];
  const body = describeBody({
    values: Object.fromEntries(points.filter(([id, old]) => differs(old, entered.values[id]))),
    ...(fat !== undefined && differs(fat, entered.fat) && { fat }),
  });
  const weight =
    kg !== null && entered.kg !== null && kg !== entered.kg
      ? `${say('Gewicht', 'Weight')} ${weightText(kg)}`
      : '';
  return [weight, body].filter(Boolean).join(' · ');
}

/** Keeps the moment in the form. Nothing changes before everything in it is right. */
export async function saveMeasurement(form: HTMLFormElement): Promise<void> {
  const today = day();
  const entered = new FormData(form);
  const date = String(entered.get('date'));
  const kg = readNumber(entered.get('kg'));
  const wrongWeight = kg !== undefined && !(kg >= 20 && kg <= 400);
  if (!validDate(date) || date > today || wrongWeight)
    throw new Error('Controleer datum en gewicht.');
  const { values, fat, height } = readBody(form);
  const hasBody = Object.keys(values).length > 0 || fat !== undefined;
  if (kg === undefined && !hasBody)
    throw new Error('Vul je gewicht of minimaal één lichaamsmeting in.');

  const edited = editing;
  const measured = { date, values, ...(fat !== undefined && { fat }) };
  const there = TavoBodyCore.moments(app.logbook(), today).find((one) => one.date === date);
  const lost = there && date !== edited ? replaced(there, { ...measured, kg: kg ?? null }) : '';
  const question = say(
    `Op ${shortDay(date)} staat al iets anders: ${lost}. Vervangen door wat je nu hebt ingevuld?`,
    `You already have other values on ${shortDay(date)}: ${lost}. Replace them with what you entered now?`,
  );
  const asked = accountId();
  if (lost && !(await TavoControls.confirm(question))) return;
  if (asked !== accountId()) return;

  app.commit((next) => {
    const { bodyProgress } = TavoBodyCore.store(next, measured, edited, today, height);
    if (bodyProgress) next.bodyProgress = bodyProgress;
    if (kg === undefined) correctWeighIns(next, [edited]);
    else correctWeighIns(next, [date, edited], { date, kg });
  });
  dialog.close();
  if (kg !== undefined) TavoMetrics.track('weight_logged');
  if (hasBody) TavoMetrics.track('measurement_logged');
  app.notify(
    hasBody
      ? say('Meetmoment opgeslagen.', 'Measurement saved.')
      : say(
          'Meting opgeslagen; de grafiek is bijgewerkt.',
          'Measurement saved; the chart is up to date.',
        ),
  );
  tellOutcome();
}

/** Removes everything that was measured on a day. */
export async function deleteMeasurement(date: DayString): Promise<void> {
  const asked = accountId();
  if (
    !(await TavoControls.confirm(
      say('Dit meetmoment verwijderen?', 'Delete this measurement?'),
      say('Meetmoment verwijderen', 'Delete measurement'),
    )) ||
    asked !== accountId()
  )
    return;
  app.commit((next) => {
    correctWeighIns(next, [date]);
    const { bodyProgress } = next;
    if (bodyProgress)
      bodyProgress.measurements = bodyProgress.measurements.filter((one) => one.date !== date);
  });
  // What is being entered for another day stays.
  if (editing === date) startForm();
  dialog.draw();
}
