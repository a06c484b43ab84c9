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
/** Body measurements were asked for too. */
let withBody = false;
const kept = unsaved<Record<string, string>>('measurement');

const tips = [
  'Kies een vaste dag en ongeveer dezelfde tijd. Het liefst ’s ochtends, na het plassen en voor je ontbijt.',
  'Gebruik steeds dezelfde weegschaal, op dezelfde plek. Een harde, vlakke vloer meet het eerlijkst.',
  'Weeg jezelf zonder schoenen en met ongeveer dezelfde kleding aan.',
] as const;

/** How to measure, and what one measurement does not tell. */
function measurementGuidance(): Markup {
  const logbook = app.logbook();
  const losing = logbook.coaching?.intake.goal === 'loss' && !isAimless(logbook);
  return html`
    <details class="fold" id="measuring-tips">
      <summary>Zo meet je vergelijkbaar</summary>
      <div class="stack is-tight">
        <ol class="tips">${tips.map((tip) => html`<li>${tip}</li>`)}</ol>
        <p class="small muted">Dit maakt metingen beter vergelijkbaar. Kleine schommelingen blijven normaal.</p>
      </div>
    </details>
    <div class="notice">
      ${TavoIcons.icon('trend')}
      ${
        losing
          ? html`<div><h3 class="notice-title">Afvallen gaat niet in een rechte lijn.</h3><p class="small">Door vocht en spijsvertering kan je gewicht een week gelijk blijven of zelfs stijgen, ook als je het goed doet. Kijk naar de lijn over meerdere weken: die telt.</p></div>`
          : html`<div><h3 class="notice-title">Eén meting vertelt niet het hele verhaal.</h3><p class="small">Je gewicht schommelt elke dag een beetje door vocht en spijsvertering. Meerdere metingen samen laten zien waar je staat, en hoe je je voelt telt net zo goed mee.</p></div>`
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
    if (record) return 'Meetmoment aanpassen';
    return onBody ? 'Nieuw meetmoment' : 'Gewicht toevoegen';
  };
  redraw(
    element,
    html`
      <header class="dialog-head">
        <div><p class="kicker">MEETMOMENT</p><h2 id="measurement-title">${title()}</h2></div>
        ${closeButton()}
      </header>
      <div class="dialog-body">
        <p class="muted">Eén keer per week is een rustig ritme. Extra metingen toevoegen mag altijd.</p>
        <form class="stack" id="weight-form">
          <div class="fields measurement-fields">
            <div class="field"><label for="weight-kg">Gewicht (kg)</label>${numberField({ id: 'weight-kg', name: 'kg', value: record?.kg, least: 20, most: 400, more: html`placeholder="Bijv. 93,0"` })}</div>
            <div class="field"><label for="weight-date">Meetdatum</label><input type="date" id="weight-date" name="date" required max="${today}" value="${record?.date ?? today}"></div>
          </div>
          ${bodyFields(app.logbook(), record, onBody || hasBody)}
          <button type="submit" class="button is-primary is-wide">${record ? 'Meetmoment opslaan' : 'Meting toevoegen'}</button>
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
  app.notify(hasBody ? 'Meetmoment opgeslagen.' : 'Meting opgeslagen; de grafiek is bijgewerkt.');
  tellOutcome();
}

/** Removes everything that was measured on a day. */
export async function deleteMeasurement(date: DayString): Promise<void> {
  const asked = accountId();
  if (
    !(await TavoControls.confirm(
      'Dit meetmoment verwijderen?',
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
