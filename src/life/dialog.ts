import { nativeShell } from '../device/native';
import { day } from '../ground/days';
import { closeButton, dialogOf } from '../kit/dialog';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say, TavoI18n } from '../language';
import type { Logbook } from '../logbook/types';
import { TavoModulesUI } from '../modules';
import { accountId, app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { isWithheld } from '../nutrition/energy/withheld';
import { PelaCoach } from '../training/plan/coach';
import {
  type PauseForm,
  pauseOf,
  removeSituation,
  type SituationForm,
  shareSituation,
  situationOf,
} from './changes-core';
import { TavoLifeCore } from './life-core';
import { type LifeKind, onlyInOrder } from './open';
import { lifeNotice } from './summary';
import { situations } from './words';

type Twin = readonly [dutch: string, english: string];

const feedings: readonly (readonly [SituationForm['breastfeeding'], ...Twin])[] = [
  ['unknown', 'Liever niet aangeven', 'Prefer not to say'],
  ['none', 'Nee', 'No'],
  ['mixed', 'Gedeeltelijk', 'Partly'],
  ['exclusive', 'Vrijwel volledig', 'Almost exclusively'],
];
const durations: readonly (readonly [PauseForm['duration'], ...Twin])[] = [
  ['1', 'Over één maand', 'In one month'],
  ['2', 'Over twee maanden', 'In two months'],
  ['3', 'Over drie maanden', 'In three months'],
  ['date', 'Zelf een datum kiezen', 'Choose a date'],
  ['indefinite', 'Ik hervat zelf', 'I will resume myself'],
];

let kind: LifeKind = 'health';
/** The records that the dialog was filled from. */
let source = '';
/** Brings back the questions of the coach, when the dialog opened over them. */
let resume: ((saved: boolean) => void) | null = null;
let saved = false;

const records = ({ healthProfile, trainingPause }: Logbook): string =>
  JSON.stringify([healthProfile, trainingPause]);

const choices = (
  name: string,
  legend: string,
  options: readonly (readonly [value: string, ...Twin])[],
  chosen: string,
): Markup => html`
  <fieldset class="field">
    <legend>${legend}</legend>
    <div class="stack is-tight">${options.map(
      ([value, ...text]) =>
        html`<label class="choice"><input type="radio" name="${name}" value="${value}" ${value === chosen && html`checked`}><span>${say(...text)}</span></label>`,
    )}</div>
  </fieldset>`;

const check = (name: string, text: string, checked: boolean, more?: Markup): Markup =>
  html`<label class="check" ${more}><input type="checkbox" name="${name}" ${checked && html`checked`}><span>${text}</span></label>`;

function healthForm(): Markup {
  const logbook = app.logbook();
  const { situation, dueDate, endedDate, breastfeeding, checkAfter, consentAt } =
    TavoLifeCore.health(logbook);
  const options = (['unknown', 'none', 'pregnant', 'recovery'] as const).map(
    (value) => [value, ...situations[value]] as const,
  );
  // Nothing is chosen for who told nothing: they would save it unseen.
  const isTold = logbook.healthProfile !== undefined;
  const feeding = isTold || TavoLifeCore.isFeeding(breastfeeding) ? breastfeeding : '';
  return html`
    <p class="muted">${say(
      'Geef alleen door wat je wilt delen. Je kunt deze gegevens later aanpassen of verwijderen.',
      'Share only what you want to. You can change or remove these details later.',
    )}</p>
    <details class="fold">
      <summary>${say('Wat doet de app met mijn situatie?', 'How does the app use my situation?')}</summary>
      <div class="stack is-tight">${lifeNotice()}<p>${say(
        'Bij zwangerschap, herstel, borstvoeding of een onbekende situatie berekent deze inrichting geen nieuw automatisch caloriedoel. Een eerder berekend doel telt dan niet meer mee; een doel dat je zelf hebt ingesteld blijft staan en is niet opnieuw beoordeeld. Je kunt je voeding blijven bijhouden en een persoonlijk afgesproken doel zelf invullen.',
        'With pregnancy, recovery, breastfeeding or an unknown situation, this setup does not calculate a new automatic calorie target. A target calculated earlier no longer counts; a target you set yourself stays and has not been reassessed. You can still log food and manually enter a personally agreed target.',
      )}</p></div>
    </details>
    ${choices('situation', say('Welke situatie wil je doorgeven?', 'Which situation would you like to share?'), options, isTold || situation !== 'unknown' ? situation : '')}
    <div class="field" data-life-if="pregnant">
      <label for="life-due">${say('Uitgerekende datum · optioneel', 'Due date · optional')}</label>
      <input type="date" id="life-due" name="dueDate" value="${dueDate}">
    </div>
    ${check(
      'followup',
      say(
        'Vraag bij een appbezoek vanaf vier weken na deze datum eenmalig of ik mijn voorkeuren wil bijwerken. Dit is geen hersteladvies.',
        'Ask once during an app visit from four weeks after this date whether I want to update my preferences. This is not recovery advice.',
      ),
      checkAfter !== '',
      html`data-life-if="pregnant"`,
    )}
    <div class="field" data-life-if="recovery">
      <label for="life-ended">${say('Datum waarop je zwangerschap eindigde · optioneel', 'Date your pregnancy ended · optional')}</label>
      <input type="date" id="life-ended" name="endedDate" max="${day()}" value="${endedDate}" aria-describedby="life-ended-help">
      <p class="small" id="life-ended-help">${say(
        'Deze datum is optioneel. Je hoeft niet te vertellen wat er is gebeurd. Zonder datum gebruiken we geen berekende hersteltijd.',
        'This date is optional. You do not have to explain what happened. Without a date, we do not calculate recovery time.',
      )}</p>
    </div>
    <div class="field">
      <label for="life-feeding">${say('Borstvoeding of kolven · optioneel', 'Breastfeeding or expressing milk · optional')}</label>
      <select id="life-feeding" name="breastfeeding">${feeding === '' && html`<option value="">${say('Niet ingevuld', 'Not filled in')}</option>`}${feedings.map(
        ([value, ...text]) =>
          html`<option value="${value}" ${value === feeding && html`selected`}>${say(...text)}</option>`,
      )}</select>
    </div>
    ${check(
      'consent',
      say(
        'Ik geef uitdrukkelijk toestemming om deze gezondheidsgegevens in mijn account en op dit apparaat te bewaren en te gebruiken voor mijn voorkeuren en de uitleg in de app. Ik kan deze gegevens hier verwijderen.',
        'I explicitly consent to storing these health details in my account and on this device and using them for my preferences and in-app information. I can remove these details here.',
      ),
      consentAt !== '',
    )}
    <p class="small muted">${say(
      'Na een wijziging bekijk je je trainingsvoorkeuren opnieuw. Een caloriedoel dat je zelf hebt ingesteld, blijft staan.',
      'After a change, review your training preferences. A calorie target you set yourself stays as it is.',
    )}</p>
    ${
      logbook.healthProfile &&
      html`<details class="fold">
        <summary>${say('Deze gegevens verwijderen', 'Remove these details')}</summary>
        <div class="stack is-tight"><p>${say(
          'Verwijdert deze situatiegegevens ook uit je trainingsprofiel en bij de volgende synchronisatie uit je huidige cloudlogboek. Eigen exports en notities worden niet gewist. Trainen wordt gepauzeerd totdat je zelf je voorkeuren opnieuw instelt.',
          'Removes these situation details from your training profile and, on the next sync, your current cloud logbook. Your own exports and notes are not erased. Training is paused until you set up your preferences again.',
        )}</p>
        <button type="button" class="button is-danger" data-life-remove>${say('Gegevens verwijderen en trainen pauzeren', 'Remove details and pause training')}</button></div>
      </details>`
    }`;
}

function pauseForm(): Markup {
  const { trainingPause: pause } = app.logbook();
  const today = day();
  return html`
    <p class="muted">${say(
      'Je gegevens blijven bewaard. Je andere onderdelen blijven beschikbaar. Deze pauze verandert een eventueel abonnement of de betaling niet.',
      'Your data stays saved and other features remain available. This pause does not change any subscription or payments.',
    )}</p>
    ${
      pause?.active &&
      html`<button type="button" class="button is-wide" data-life-resume>${say('Pauze beëindigen en trainingsvoorkeuren bekijken', 'End pause and review training preferences')}</button>`
    }
    ${choices('duration', say('Wanneer wil je je pauze opnieuw bekijken?', 'When would you like to review your pause?'), durations, pause?.until ? 'date' : 'indefinite')}
    <div class="field" data-life-if="date">
      <label for="life-until">${say('Datum', 'Date')}</label>
      <input type="date" id="life-until" name="until" min="${today}" value="${pause?.until || TavoLifeCore.addMonths(today, 1)}">
    </div>
    ${check(
      'remind',
      say(
        'Stuur één neutrale Android-melding om mijn voorkeuren te bekijken. Mijn trainingen blijven gepauzeerd.',
        'Send one neutral Android notification to review my preferences. Training stays paused.',
      ),
      pause?.remind === true,
      html`data-life-if="1 2 3 date"`,
    )}
    <p class="small muted">${say(
      'Op de website zie je de uitnodiging bij een volgend bezoek. Meldingen kunnen door je toestel worden uitgesteld. Een lopende training wordt als concept bewaard.',
      'On the website, the invitation appears on your next visit. Your device may delay notifications. An ongoing workout is kept as a draft.',
    )}</p>`;
}

const dialog = dialogOf({
  id: 'life-dialog',
  title: 'life-title',
  translate: false,
  fullScreen: true,
  draw(element) {
    const isHealth = kind === 'health';
    const title = isHealth
      ? say('Mijn situatie', 'My situation')
      : say('Trainen pauzeren', 'Pause training');
    redraw(
      element,
      html`
        <header class="dialog-head"><h2 id="life-title" tabindex="-1">${title}</h2>${closeButton()}</header>
        <form novalidate>
          <div class="dialog-body">${isHealth ? healthForm() : pauseForm()}<p class="notice is-danger" role="alert" hidden></p></div>
          <footer class="dialog-foot">
            <button type="button" class="button" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
            <button type="submit" class="button is-primary">${say('Voorkeuren opslaan', 'Save preferences')}</button>
          </footer>
        </form>`,
    );
    follow();
  },
  made(element) {
    element.addEventListener('change', follow);
    element.addEventListener('click', ({ target }) => {
      if (!(target instanceof Element)) return;
      if (target.closest('[data-life-remove]')) attempt(remove);
      if (target.closest('[data-life-resume]')) attempt(endPause);
    });
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      event.stopPropagation();
      attempt(kind === 'health' ? saveHealth : savePause);
    });
  },
  closed() {
    const back = resume;
    resume = null;
    back?.(saved);
  },
});

/** Shows what belongs to the choice; what is hidden is not asked. */
function follow(): void {
  const form = dialog.element.querySelector('form')!;
  const choice = form.querySelector<HTMLInputElement>(
    '[name="situation"]:checked, [name="duration"]:checked',
  );
  for (const part of form.querySelectorAll<HTMLElement>('[data-life-if]')) {
    part.hidden = !part.dataset.lifeIf!.split(' ').includes(choice?.value ?? '');
    for (const input of part.querySelectorAll('input')) input.disabled = part.hidden;
  }
}

/** Does something that changes the logbook, or tells in the dialog why it can't. */
function attempt(action: () => void): void {
  if (records(app.logbook()) !== source) {
    dialog.close();
    return;
  }
  saved = true;
  try {
    action();
    dialog.close();
  } catch (error) {
    saved = false;
    dialog.fail(TavoI18n.t((error as Error).message));
    dialog.element.querySelector('[role="alert"]')?.scrollIntoView({ block: 'center' });
  }
}

/** No clock runs on for a training that is about to wait. */
function commitPaused(change: (next: Logbook) => void): void {
  if (app.locked()) throw new Error(onlyInOrder.because);
  app.pauseTraining();
  app.commit(change, onlyInOrder);
  void planReminders();
}

/** The phone plans its reminders from the logbook, which just changed when they are due. */
async function planReminders(): Promise<void> {
  try {
    await nativeShell()?.retryReminders?.();
  } catch {
    // It plans them again by itself another time.
  }
}

const fields = (): FormData => new FormData(dialog.element.querySelector('form')!);

/** Told once every dialog is closed, also the questions of the coach. */
let news: { account: string | undefined; text: Twin } | undefined;

function saveHealth(): void {
  const given = fields();
  const text = (name: string) => String(given.get(name) ?? '');
  const today = day();
  const profile = situationOf(
    {
      situation: text('situation') as SituationForm['situation'],
      breastfeeding: text('breastfeeding') as SituationForm['breastfeeding'],
      dueDate: text('dueDate'),
      endedDate: text('endedDate'),
      followup: given.has('followup'),
      consent: given.has('consent'),
    },
    today,
  );
  commitPaused((next) => shareSituation(next, profile, today));
  news = { account: accountId(), text: savedText(app.logbook()) };
}

function savedText(logbook: Logbook): Twin {
  if (!TavoLifeCore.calorieReview(logbook))
    return ['Je situatie is opgeslagen.', 'Your situation has been saved.'];
  return isWithheld(logbook.tracker.goals)
    ? [
        'Situatie opgeslagen. Je berekende caloriedoel telt nu niet meer mee.',
        'Situation saved. Your calculated calorie target no longer counts for now.',
      ]
    : [
        'Situatie opgeslagen. Laat je bestaande calorie- of gewichtsdoel persoonlijk beoordelen.',
        'Situation saved. Have your existing calorie or weight target reviewed individually.',
      ];
}

function savePause(): void {
  const given = fields();
  const pause = pauseOf(
    {
      duration: String(given.get('duration')) as PauseForm['duration'],
      until: String(given.get('until') ?? ''),
      remind: given.has('remind'),
    },
    day(),
  );
  commitPaused((next) => {
    next.trainingPause = pause;
  });
  if (pause.remind) void askPhone();
}

async function askPhone(): Promise<void> {
  try {
    await nativeShell()?.enableLifeReminder?.();
  } catch {
    app.notify(
      say(
        'Pauze opgeslagen. Meldingen zijn niet toegestaan; je ziet de uitnodiging in de app.',
        'Pause saved. Notifications are not allowed; the invitation will appear in the app.',
      ),
    );
  }
}

const remove = (): void => commitPaused((next) => removeSituation(next, day()));

function endPause(): void {
  app.commit((next) => {
    if (next.trainingPause)
      next.trainingPause = { ...next.trainingPause, active: false, remind: false };
  }, onlyInOrder);
  void planReminders();
  dialog.close();
  if (TavoModules.enabled(app.logbook(), 'training')) {
    app.navigate('plan');
    PelaCoach.openWizard();
  } else {
    app.navigate('data');
    TavoModulesUI.open();
  }
}

export function open(next: LifeKind): void {
  if (dialog.isOpen) return;
  kind = next;
  saved = false;
  // The coach keeps its answers first, which changes the logbook.
  resume = next === 'health' ? PelaCoach.beginHealthEdit() : null;
  source = records(app.logbook());
  dialog.open();
}

/** What another device changed meanwhile is not overwritten by what stood here before. */
export function session(): void {
  if (dialog.isOpen && !saved && (app.locked() || records(app.logbook()) !== source))
    dialog.close();
}

export function tellNews(): void {
  if (!news || document.querySelector('dialog[open]')) return;
  const { account, text } = news;
  news = undefined;
  if (account === accountId()) app.notify(say(...text), 4000);
}

// This event does not bubble. The coach may open its questions again right after it.
document.addEventListener('close', () => setTimeout(tellNews), true);
