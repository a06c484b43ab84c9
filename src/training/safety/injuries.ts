/*
 * Runs the dialog in which injuries are listed, reported, changed and ended. `editing` decides
 * what it draws: the form while it is set, the list otherwise. Clicks reach `press` and field
 * changes reach `follow`, which rebuilds `editing` from the form and draws again. Every write goes
 * through `commit`, which pauses training once the change is accepted. The outside only opens the
 * dialog with `openInjuries` and lets it keep up with `followInjuries`.
 */
import './injuries.css';
import { TavoPrivacy } from '../../cloud/consent/privacy';
import { day } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { shortDay } from '../../kit/dates';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { unsaved } from '../../modules/unsaved';
import { PelaCoachCore } from '../plan/coach-core';
import {
  type ActiveInjury,
  type Injury,
  type InjuryInput,
  type InjuryRegion,
  TavoInjuryCore,
} from './injury-core';
import { injuryChanges, regionName } from './notices';

/** The Dutch general practitioners, also about sports injuries. */
const ADVICE = 'https://www.thuisarts.nl/';

type Side = Injury['side'];

/** The form: of a new injury, or of the one with this id, as it was `before`. */
interface Editing {
  /**
   * Absent for a new injury, which then matches no stored entry in `trial` and `save`.
   */
  id?: string;
  /**
   * The entry as it was when the form opened. `save` needs it to tell what was changed here from
   * what changed in the logbook meanwhile.
   */
  before?: InjuryInput;
  input: InjuryInput;
  /**
   * The consent box at the foot of the form. It starts empty for a new injury and ticked for a
   * stored one.
   */
  agreed: boolean;
}
/**
 * Undefined means that the list is shown. `trial` and `form` read it without a check, so they may
 * run only while it is set.
 */
let editing: Editing | undefined;
/**
 * Holds the unfinished form. `show` begins it, `follow` updates it, and going back to the list or
 * closing the dialog ends it.
 */
const kept = unsaved<Editing>('injury');

const sideName = (side: Side): string => {
  const [dutch, english] = TavoInjuryCore.sides[side];
  return say(dutch, english);
};

/** Whether there is strength training that an injury can change. */
const liftsWeights = (): boolean => TrainingCore.sessionKeys(app.logbook()).length > 0;

/**
 * Draws one card of the list. A complaint from the intake (`legacy`) gets no edit button, since
 * `press` looks for the id among the stored entries and the intake is edited elsewhere. The badge
 * appears only when there is strength training to speak of.
 */
function injuryItem(injury: ActiveInjury): Markup {
  const { id, region, side, started, cleared, needsCare, legacy } = injury;
  // An alarm sign outweighs the talk with a carer: with both `cleared` and `needsCare` true, the
  // card still says paused.
  const stops = !cleared || needsCare;
  return html`
    <li class="card is-tint stack is-tight">
      <div class="row ${liftsWeights() && 'is-apart'}">
        <h3>${regionName(region)}</h3>
        ${
          liftsWeights() &&
          html`<span class="badge ${stops ? 'is-warning' : 'is-success'}">${
            stops
              ? say('Krachttraining gepauzeerd', 'Strength training paused')
              : say('Aanpassingen actief', 'Training adapted')
          }</span>`
        }
      </div>
      <p class="muted">${sideName(side)} · ${say('sinds', 'since')} ${shortDay(started)}${legacy && ` · ${say('uit je trainingsprofiel', 'from your training profile')}`}</p>
      <div class="row is-wrap">
        ${!legacy && html`<button type="button" class="button is-small" data-edit="${id}">${say('Aanpassen', 'Edit')}</button>`}
        <button type="button" class="button is-small" data-end="${id}">${say('Blessure beëindigen', 'End injury')}</button>
      </div>
    </li>`;
}

/**
 * Whether only a talk with a professional keeps the complaints of the intake from being trained
 * around. What else that talk would have to be about is asked by the coach.
 */
function mayAgree(active: readonly ActiveInjury[]): boolean {
  // Only complaints from the intake count here. An injury reported in this dialog records the talk
  // in its own form, so it never brings up the question.
  const answers = TavoInjuryCore.told(app.logbook());
  return (
    active.some(({ legacy, cleared }) => legacy && !cleared) &&
    !!answers &&
    !PelaCoachCore.blocked(answers.intake)
  );
}

/**
 * Its button only carries `data-agree`; `press` passes the click on to `agree`.
 */
const agreement = (): Markup => html`
  <div class="notice"><div class="stack is-tight">
    <p><strong>${say('Heb je aangepast krachttrainen afgestemd met je behandelaar?', 'Have you discussed adapted strength training with your healthcare professional?')}</strong></p>
    <p>${say('Dan train je verder met oefeningen die je pijnlijke plek ontzien.', 'Then you continue with exercises that spare the area that hurts.')}</p>
    <button type="button" class="button is-primary" data-agree>${say('Ja, dat is afgestemd', 'Yes, we discussed it')}</button>
  </div></div>`;

const explanation = (): Markup => html`
  <details class="fold" data-fold="how">
    <summary>${say('Hoe kiest de app alternatieven?', 'How does the app choose alternatives?')}</summary>
    <div class="stack">
      <p>${say(
        'Een schouder doet ook mee bij curls, het dragen van gewichten en steunen op je armen. Bij een beenblessure tellen staan, knielen en afzetten mee. Links of rechts vastleggen verandert dit niet: de app schrijft geen training van alleen de andere kant voor.',
        'The shoulder also works in curls, carrying weights and arm support. With a leg injury, standing, kneeling and leg drive count too. Recording a side does not change this: the app does not prescribe training only the other side.',
      )}</p>
      <p>${say(
        'We zoeken binnen dezelfde spiergroep, je materiaal en je ervaring. Een nieuwe oefening begint met maximaal twee sets, zonder overgenomen gewicht. Zonder passend alternatief slaan we de oefening over. Hardlopen en andere sporten worden hiermee niet automatisch aangepast.',
        'We search within the same muscle group, your equipment and experience. A new exercise starts with at most two sets and no carried-over weight. If no suitable alternative exists, the exercise is skipped. Running and other sports are not automatically adapted by this feature.',
      )}</p>
      <p>${say(
        'Dit is een voorzichtige uitsluitingsfilter, geen diagnose of persoonlijk revalidatieplan. Een app kan niet vaststellen of een oefening voor jouw blessure veilig is. Volg de afspraken met je behandelaar en stop bij pijn of toename van klachten.',
        'This is a cautious filter, not a diagnosis or personal rehabilitation plan. An app cannot determine whether an exercise is safe for your injury. Follow your healthcare professional’s advice and stop if you feel pain or symptoms increase.',
      )}</p>
      <p><a href="${ADVICE}" target="_blank" rel="noopener noreferrer">Thuisarts.nl · ${say('zoek op ‘sportblessure’', 'search for ‘sportblessure’ (Dutch)')} ↗</a></p>
    </div>
  </details>`;

/**
 * Draws what the dialog shows without a form: active complaints, those of the intake included,
 * then the ways to act, and ended entries folded away below.
 */
function list(): Markup {
  const logbook = app.logbook();
  const active = TavoInjuryCore.active(logbook);
  // `filter` makes a new array, so `reverse` does not disturb the order in the logbook. It also
  // guarantees the end date that is printed further down.
  const ended = (logbook.injuries?.entries ?? []).filter(({ ended }) => ended !== null).reverse();
  // While this question is shown, its button is the primary one and the button for adding an
  // injury steps back.
  const asks = liftsWeights() && mayAgree(active);
  return html`
    <p>${say(
      'Geef aan waar je last van hebt. Tavomi vervangt of slaat krachtoefeningen over waarbij die plek beweegt, een gewicht vasthoudt of je lichaamsgewicht draagt.',
      'Tell us where you have symptoms. Tavomi replaces or skips strength exercises where that area moves, holds a weight or carries your body weight.',
    )}</p>
    ${
      active.length > 0
        ? html`<ul class="stack injury-list">${active.map(injuryItem)}</ul>`
        : html`<p class="notice is-success">${TavoIcons.icon('check')}<span>${say('Je hebt geen actieve blessuremelding.', 'You have no active injuries.')}</span></p>`
    }
    ${asks && agreement()}
    <button type="button" class="button ${!asks && 'is-primary'}" data-add>${TavoIcons.icon('plus')}${say('Blessure toevoegen', 'Add injury')}</button>
    ${
      active.some(({ legacy }) => legacy) &&
      html`<p class="small muted">${say(
        'Klachten uit je intake kun je daar verder toelichten of hier beëindigen.',
        'Symptoms from your intake can be edited there or ended here.',
      )}</p>`
    }
    ${explanation()}
    ${
      ended.length > 0 &&
      html`<details class="fold" data-fold="ended">
        <summary>${say('Eerdere meldingen', 'Earlier injuries')} (${ended.length})</summary>
        <ul class="injury-list">${ended.map((one) => html`<li>${regionName(one.region)} · ${shortDay(one.started)} → ${shortDay(one.ended!)}</li>`)}</ul>
      </details>`
    }`;
}

/** The logbook as it would be with what stands in the form. */
function trial(): Logbook {
  // Builds a new logbook around the form and leaves the real one untouched, so it can run at every
  // redraw. The edited entry is taken out first; otherwise its old and new version would both
  // count.
  const { id, input } = editing!;
  const logbook = app.logbook();
  const entries = (logbook.injuries?.entries ?? []).filter((entry) => entry.id !== id);
  // Makes the entry count as active today. The consent day serves the calculation only: nothing is
  // stored, and the consent box may still be empty.
  const now = { consentAt: day(), ended: null, updatedAt: Date.now() };
  return {
    ...logbook,
    injuries: { version: 1, entries: [...entries, { ...input, ...now, id: 'preview' }] },
  };
}

/** What saving would do to the plans. */
function preview(): Markup {
  // All that follows reads this trial logbook, so other active injuries weigh in as well as the
  // one in the form.
  const logbook = trial();
  const stops = TavoInjuryCore.paused(logbook);
  // Plans that the injury leaves unchanged are dropped, so only real differences are listed.
  const plans = TrainingCore.sessionKeys(logbook)
    .map((letter) => TrainingCore.planFor(logbook, letter))
    .filter(({ injuryChanges = [] }) => injuryChanges.length > 0);
  // Looks at the intake rather than at the plans. With sports `{ walk: [30] }` and no strength
  // sessions, the notice holds only the paragraph about other sports.
  const hasOthers = Object.keys(logbook.coaching?.intake.sports ?? {}).some(
    (sport) => sport !== 'strength',
  );
  // With neither strength training nor another sport there is nothing to announce.
  if (!liftsWeights() && !hasOthers) return html``;
  const strength = html`
        <p><strong>${
          stops
            ? say('Krachttraining op pauze', 'Strength training on hold')
            : say('Je schema past zich aan', 'Your plan adapts')
        }</strong></p>
        <p>${
          stops
            ? say(
                'Je blessure blijft zichtbaar. Na overleg kun je deze melding aanpassen.',
                'Your injury stays visible. Once you have discussed it, you can change this here.',
              )
            : say(
                'Betrokken oefeningen worden vervangen of tijdelijk overgeslagen. Je originele schema blijft bewaard.',
                'Affected exercises are replaced or temporarily skipped. Your original plan is preserved.',
              )
        }</p>
        ${!stops && plans.map((plan) => html`<p><strong>${TavoI18n.t(plan.title)}</strong></p>${injuryChanges(plan)}`)}`;
  return html`
    <div class="notice ${stops && 'is-warning'}" aria-live="polite">
      <div>
        ${liftsWeights() && strength}
        ${
          hasOthers &&
          html`<p>${say(
            'Je andere sporten passen we niet aan. Overleg ook daarover, en sla ze over zolang ze klachten geven.',
            'We do not adapt your other sports. Ask about those too, and leave them out while they bring on symptoms.',
          )}</p>`
        }
      </div>
    </div>`;
}

/**
 * Draws the form from `editing` alone. Each change passes through `follow` and comes back here, so
 * the warning and the preview match the current choice.
 */
function form(): Markup {
  const { input, agreed } = editing!;
  // Turns a table of Dutch and English names into options. The table key becomes the value that
  // `follow` reads back.
  const options = (table: Readonly<Record<string, readonly [string, string]>>, chosen: string) =>
    Object.entries(table).map(
      ([key, [dutch, english]]) =>
        html`<option value="${key}" ${key === chosen && html`selected`}>${say(dutch, english)}</option>`,
    );
  // Yes has the value 'yes' and no an empty one, which `follow` tells apart. An alarm sign
  // disables both, and a browser leaves disabled fields out of the form data, so the answer then
  // reads as no.
  const cleared = (yes: boolean, text: string) =>
    html`<label class="choice"><input type="radio" name="cleared" value="${yes ? 'yes' : ''}" data-cleared="${String(yes)}" ${input.cleared === yes && html`checked`} ${input.needsCare && html`disabled`}><span>${text}</span></label>`;
  return html`
    <form id="injury-form" class="stack">
      <div class="fields">
        <label class="field">${say('Waar heb je last?', 'Where are your symptoms?')}<select name="region">${options(TavoInjuryCore.regions, input.region)}</select></label>
        <label class="field">${say('Welke kant?', 'Which side?')}<select name="side">${options(TavoInjuryCore.sides, input.side)}</select></label>
      </div>
      <label class="field">${say('Sinds wanneer?', 'Since when?')}<input type="date" name="started" required max="${day()}" value="${input.started}"></label>
      <label class="check"><input type="checkbox" name="needsCare" ${input.needsCare && html`checked`}><span>${say(
        'Plotseling hevige pijn, een sterk gezwollen gewricht, of je arm/been niet normaal kunnen gebruiken.',
        'Sudden severe pain, a very swollen joint, or inability to use your arm/leg normally.',
      )}</span></label>
      ${
        input.needsCare &&
        html`<p class="notice is-danger">${TavoIcons.icon('heart')}<span>${say(
          'Bij deze klachten: stop de training en neem contact op met je huisarts. De app stelt nu geen andere krachtoefeningen voor.',
          'With these symptoms, stop training and contact your doctor. The app will not suggest other strength exercises now.',
        )}</span></p>`
      }
      <fieldset class="stack is-tight injury-cleared">
        <legend>${say('Heb je aangepast krachttrainen afgestemd met je behandelaar?', 'Have you discussed adapted strength training with your healthcare professional?')}</legend>
        ${cleared(false, say('Nog niet — krachttraining pauzeren', 'Not yet — pause strength training'))}
        ${cleared(true, say('Ja — buiten de betrokken lichaamsdelen trainen', 'Yes — train outside the affected areas'))}
      </fieldset>
      <p class="small muted">${say(
        'Ook zitten, liggen, gewichten klaarzetten en opstaan moeten mogelijk zijn binnen die afspraken. Bij nieuwe of verergerde klachten opnieuw afstemmen.',
        'Sitting, lying down, setting up weights and standing up must also be possible within that advice. Discuss new or worsening symptoms again.',
      )}</p>
      ${preview()}
      <label class="check"><input type="checkbox" name="agreed" required ${agreed && html`checked`}><span>${say(
        'Bewaar deze gezondheidsgegevens in mijn account om mijn krachttraining aan te passen.',
        'Store these health details in my account to adapt my strength training.',
      )}</span></label>
      <footer class="dialog-foot">
        <button type="button" class="button" data-dialog-leave>${say('Terug', 'Back')}</button>
        <button type="submit" class="button is-primary">${say('Opslaan en toepassen', 'Save and apply')}</button>
      </footer>
    </form>`;
}

const dialog = dialogOf({
  id: 'injury-dialog',
  translate: false,
  question: true,
  // Going back takes one step at a time: from the form to the list, and from the list out of the
  // dialog.
  leave() {
    if (editing) show(undefined);
    else dialog.close();
  },
  draw: (element) =>
    redraw(
      element,
      html`
        <header class="dialog-head">
          <div>
            <p class="kicker">${say('Ruimte voor herstel', 'Room for recovery')}</p>
            <h2 id="injury-dialog-title" tabindex="-1">${say('Blessures & klachten', 'Injuries & symptoms')}</h2>
          </div>
          ${closeButton()}
        </header>
        <div class="dialog-body">
          ${editing ? form() : list()}
          <p class="notice is-danger" role="alert" hidden></p>
        </div>`,
    ),
  made(element) {
    // Listening on the dialog element itself means that redrawing its contents needs no new
    // listeners.
    element.addEventListener('click', press);
    element.addEventListener('change', follow);
    element.addEventListener('submit', (event) => {
      // Without this the browser would submit the form itself and load a page.
      event.preventDefault();
      event.stopPropagation();
      save();
    });
  },
  closed() {
    // However the dialog closes, the form is dropped, so it opens on the list next time.
    editing = undefined;
    kept.end();
  },
});

function show(next: Editing | undefined): void {
  // A form kept for the same id and the same stored injuries comes before the fresh one, so
  // earlier input returns. Without `next` this clears the form and the list is drawn.
  editing = next && (kept.begin([next.id, app.logbook().injuries]) ?? next);
  if (!next) kept.end();
  dialog.fail('');
  // Comes after `editing` is set, as drawing reads it. Scroll and focus follow, because the button
  // that was pressed may be gone with the old contents.
  dialog.draw();
  dialog.element.scrollTop = 0;
  dialog.element.querySelector('h2')?.focus({ preventScroll: true });
}

/** Takes over what was chosen; another place or an alarm sign asks for a new talk with the carer. */
function follow({ target }: Event): void {
  const element = dialog.element.querySelector('form');
  // The list has no form, so changes there are ignored.
  if (!editing || !element || !(target instanceof Element)) return;
  const fields = new FormData(element);
  const name = target.getAttribute('name') ?? '';
  const needsCare = fields.has('needsCare');
  // An earlier yes does not carry over to another place. Changing the side from left to both sets
  // `cleared` to false, while changing only the date keeps it. With the alarm sign ticked it is
  // false whichever field changed.
  const isNew = ['region', 'side'].includes(name) || needsCare;
  // Makes new objects instead of changing the old ones, so `before` keeps the values from the
  // opening of the form.
  editing = {
    ...editing,
    agreed: fields.has('agreed'),
    input: {
      region: fields.get('region') as InjuryRegion,
      side: fields.get('side') as Side,
      started: String(fields.get('started')),
      cleared: !isNew && fields.get('cleared') === 'yes',
      needsCare,
    },
  };
  // Set through the property, since the `checked` attribute that `form` writes no longer moves a
  // radio button once someone has clicked it.
  for (const field of element.querySelectorAll<HTMLInputElement>('[name="cleared"]'))
    field.checked = (field.value === 'yes') === editing.input.cleared;
  kept.keep(editing);
  dialog.draw();
}

/** Makes the change, pauses what was trained with the old rules, and tells in the dialog what fails. */
function commit(change: (logbook: Logbook) => Logbook): boolean {
  try {
    // `change` returns a logbook, while `app.commit` wants its own one altered, so the fields are
    // copied across. This works per top-level field: one that `change` leaves out keeps its old
    // value.
    const changed = app.commit((next) => void Object.assign(next, change(next)), {
      always: true,
      unless: ['conflict', 'unreadable', 'no consent'],
    });
    // Only now: a change that is refused leaves a running workout alone.
    if (changed) app.pauseTraining();
    return changed;
  } catch (error) {
    // A failure ends as text in the open dialog and as false for the caller, which then stops
    // before closing or announcing anything.
    dialog.fail(TavoI18n.t((error as Error).message));
    return false;
  }
}

function save(): void {
  // The browser checks the required fields here and points at the first problem: a missing or
  // future date, or a consent box that is not ticked.
  if (!editing || !dialog.element.querySelector('form')?.reportValidity()) return;
  const { id, before, input } = editing;
  const apply = (logbook: Logbook): Logbook => {
    // Looked up in the logbook that `commit` passes in, not in the one from when the form opened,
    // because the entry may have changed since.
    const now = logbook.injuries?.entries.find((entry) => entry.id === id);
    // Merging needs both the starting point and a stored entry. A new injury, or one that is no
    // longer stored, is saved just as the form has it.
    const merged = before && now ? TavoInjuryCore.mergeInput(before, input, now) : input;
    return TavoInjuryCore.upsert(logbook, merged, id, day());
  };
  // When refused, the dialog stays open with the form still filled in.
  if (!commit(apply)) return;
  dialog.close();
  app.notify(
    liftsWeights()
      ? say(
          'Blessure opgeslagen. Je krachttraining houdt er rekening mee.',
          'Injury saved. Your strength training takes it into account.',
        )
      : say('Blessure opgeslagen.', 'Injury saved.'),
  );
}

function agree(): void {
  if (!commit(TavoInjuryCore.agree)) return;
  dialog.close();
  // Read after the commit. Another complaint may still keep strength training on hold, and then
  // the message promises nothing beyond the saving.
  app.notify(
    TavoInjuryCore.paused(app.logbook()) || !liftsWeights()
      ? say('Bewaard.', 'Saved.')
      : say(
          'Je krachttraining gaat aangepast verder.',
          'Your strength training continues, adapted.',
        ),
  );
}

async function end(id: string): Promise<void> {
  // Remembered before the question, since someone else may be signed in by the time it is
  // answered. In that case nothing is ended.
  const account = accountId();
  const question = say(
    'Deze blessuremelding beëindigen? De beperking vervalt. Dit is geen medische herstelverklaring. Bouw rustig op; eerdere gewichten worden bij je eerste terugkeer niet overgenomen.',
    'End this injury? The restriction is lifted. This is not medical clearance. Build up gradually; previous weights are not carried over on your first return.',
  );
  if (!(await TavoControls.confirm(question)) || accountId() !== account) return;
  // Looked up before the commit: once ended, the complaint is no longer among the active ones and
  // its origin could not be read.
  const { legacy } = TavoInjuryCore.active(app.logbook()).find((one) => one.id === id) ?? {};
  const { plans = {}, intake } = app.logbook().coaching ?? {};
  // Decides which message can follow. With a plan, ending a complaint from the intake brings
  // advice about a new plan. Without one, word comes only if the intake says strength training was
  // missed and no complaint is left.
  const hadPlan = Object.keys(plans).length > 0;
  if (!commit((logbook) => TavoInjuryCore.end(logbook, id, day()))) return;
  // Counted after the commit, so the complaint just ended no longer takes part. With back, knee
  // and neck reported, this turns true at the third ending.
  const isOver = TavoInjuryCore.active(app.logbook()).length === 0;
  // What was chosen around this complaint, or left out for it, would never return by itself.
  const tellOfPlan = () =>
    app.notify(
      hadPlan
        ? say(
            'Je schema is gemaakt toen je deze klacht nog had. Wil je een nieuw schema? Kies ‘Profiel aanpassen’ bij je plan.',
            'Your plan was made while this area still hurt. Would you like a new one? Choose ‘Edit profile’ in your plan.',
          )
        : say(
            'Wil je weer krachttraining? Kies ‘Profiel aanpassen’ bij je plan en vink krachttraining aan.',
            'Would you like strength training again? Choose ‘Edit profile’ in your plan and tick strength training.',
          ),
      9000,
    );
  // Told last: benchmarks that fit again are chosen once the dialog is closed, and word of them would cover it.
  if (hadPlan ? legacy : intake?.missesStrength && isOver)
    dialog.element.addEventListener('close', () => setTimeout(tellOfPlan), { once: true });
  // Closes only after the listener is in place; the other way round, the close event could pass
  // unheard and the message would never come.
  dialog.close();
}

function press({ target }: Event): void {
  // A click may land on an icon inside a button, so the nearest enclosing button is taken.
  const button = target instanceof Element && target.closest<HTMLElement>('button');
  if (!button) return;
  // `data-add` and `data-agree` carry no value and read as an empty string, so they are compared
  // with undefined. The other two hold an id. A button with none of the four does nothing here.
  const { add, agree: agreed, edit, end: ended } = button.dataset;
  if (add !== undefined)
    show({
      input: { region: 'shoulder', side: 'both', started: day(), cleared: false, needsCare: false },
      agreed: false,
    });
  else if (agreed !== undefined) agree();
  else if (edit) {
    // The entry may have gone since the list was drawn, and then no form opens. The form gets a
    // copy as its input, apart from `before`.
    const input = app.logbook().injuries?.entries.find(({ id }) => id === edit);
    if (input) show({ id: edit, before: input, input: { ...input }, agreed: true });
  } else if (ended) void end(ended);
}

/** Reports, adapts and ends injuries. */
export function openInjuries(): void {
  if (app.locked() || TavoPrivacy.restricted()) return;
  // Cleared before opening, as the dialog would otherwise draw a form.
  editing = undefined;
  dialog.open();
}

/** What it shows may have changed; the form keeps what was filled in. */
export function followInjuries(): void {
  if (!dialog.isOpen) return;
  // A lock or privacy restriction closes the dialog even with a form open, and what was filled in
  // is dropped with it.
  if (app.locked() || TavoPrivacy.restricted()) dialog.close();
  else if (!editing) dialog.draw();
}
