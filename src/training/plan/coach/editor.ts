import './editor.css';
import { ask } from '../../../kit/controls/confirm';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { breakable } from '../../../kit/soft-breaks';
import { say, TavoI18n } from '../../../language';
import { accountId, app } from '../../../modules/app';
import { unsaved } from '../../../modules/unsaved';
import { PelaLibrary } from '../../exercises';
import { TavoStrengthIndex } from '../../strength-index';
import { PelaCoachCore, type Plan, type PlanItem, type PlanLetter } from '../coach-core';
import { endPose } from '../page/exercise-picture';
import { AnswerError, isTime, pressStepper, stepper, typedNumber } from './answers';
import * as dialog from './dialog';
import { browse } from './library';
import { saveCoaching } from './plan-store';

interface Editing {
  letter: PlanLetter;
  plan: Plan;
  /** The session as it was opened: another one in its place must not be overwritten. */
  before: string;
}
let editing: Editing | undefined;
const kept = unsaved<Plan>('plan');

const MOST_SETS = 5;
const MOST_REPS = 100;

const isBenchmark = (id: string): boolean =>
  TavoStrengthIndex.current(app.logbook())?.anchors.some((anchor) => anchor.id === id) ?? false;

function row({ id, sets, reps, locked }: PlanItem, index: number): Markup {
  const exercise = PelaLibrary.byId.get(id);
  const name = TavoI18n.t(exercise?.name);
  const pinned = isBenchmark(id);
  const unit = exercise?.timed ? say('Seconden', 'Seconds') : say('Herhalingen', 'Repetitions');
  return html`
    <li class="edit-exercise">
      <div class="row">${endPose(id)}<span class="list-text"><strong>${breakable(name)}</strong><small>${breakable(TavoI18n.t(exercise?.target))}</small></span>
        <button type="button" class="icon-button" data-coach-up="${index}" aria-label="${say('Omhoog', 'Move up')}: ${name}"${index === 0 && html` disabled`}>${TavoIcons.icon('arrow-up')}</button>
        <button type="button" class="icon-button" data-coach-remove="${index}" aria-label="${say('Verwijderen', 'Remove')}: ${name}"${pinned && html` disabled title="${say('Vervang deze oefening via je meetoefeningen', 'Replace this exercise through your benchmarks')}"`}>${TavoIcons.icon('close')}</button></div>
      <div class="edit-amount">
        <label>${say('Sets', 'Sets')}<input type="text" inputmode="numeric" name="sets-${index}" value="${sets}" maxlength="1" autocomplete="off"></label><b aria-hidden="true">×</b>
        <label>${unit}<input type="text" inputmode="numeric" name="reps-${index}" value="${reps}" maxlength="3" autocomplete="off"></label>
        <label class="${pinned ? 'edit-pinned' : 'chip'}"><input type="checkbox" name="locked-${index}"${(locked || pinned) && html` checked`}${pinned && html` disabled`}>${TavoIcons.icon('lock', { size: pinned ? 16 : 18 })} ${pinned ? say('Vaste meetoefening', 'Benchmark exercise') : say('Vastzetten', 'Pin')}</label>
      </div>
    </li>`;
}

function draw(focus?: string): void {
  const { plan } = editing!;
  const element = dialog.show(
    'editor',
    plan.title,
    html`
    <form id="coach-editor" class="stack" translate="no" novalidate>
      <label class="field">${say('Naam', 'Name')}<input type="text" name="title" maxlength="80" value="${TavoI18n.t(plan.title)}" autocomplete="off"></label>
      <div class="row edit-minutes"><strong>${say('Beschikbare minuten', 'Minutes available')}</strong>${stepper('minutes', plan.minutes, say('deze training', 'this workout'))}</div>
      <p class="small muted" data-estimate></p>
      <ol class="edit-list">${plan.items.map(row)}</ol>
      <button type="button" class="button" data-coach-add>${TavoIcons.icon('plus')} ${say('Oefening toevoegen', 'Add an exercise')}</button>
      ${dialog.alertLine()}
      <footer class="dialog-foot"><button type="submit" class="button is-primary">${say('Schema bewaren', 'Save plan')}</button></footer>
    </form>`,
    kept.end,
  );
  estimate(element);
  if (focus) element.querySelector<HTMLElement>(focus)?.focus();
}

/** Other exercises, or another order. */
function drawChanged(focus: string): void {
  kept.keep(editing!.plan);
  draw(focus);
}

/** How long the session takes as it is now. */
function estimate(element: Element): void {
  const text = element.querySelector('[data-estimate]');
  const minutes = PelaCoachCore.duration(editing!.plan.items);
  if (text)
    text.textContent = say(
      `Circa ${minutes} minuten met deze instellingen. De volgorde hieronder is je trainingsvolgorde.`,
      `About ${minutes} minutes with these settings. The order below is the order of your workout.`,
    );
}

/** Takes over what the fields hold; what can't be a number yet stays as it was. */
function read(): void {
  const form = dialog.showing('editor')?.querySelector<HTMLFormElement>('#coach-editor');
  if (!form || !editing) return;
  const fields = new FormData(form);
  const { plan } = editing;
  const title = String(fields.get('title')).trim();
  if (title && title !== TavoI18n.t(plan.title)) Object.assign(plan, { title, autoTitle: false });
  const number = (name: string, most: number, before: number): number => {
    const typed = typedNumber(fields.get(name));
    return typed && Number.isInteger(typed) && typed <= most ? typed : before;
  };
  plan.minutes = number('minutes', 120, plan.minutes);
  plan.items = plan.items.map((item, index) => ({
    ...item,
    sets: number(`sets-${index}`, MOST_SETS, item.sets),
    reps: number(`reps-${index}`, MOST_REPS, item.reps),
    locked: isBenchmark(item.id) || fields.has(`locked-${index}`),
  }));
}

/** What is typed but can't be kept. */
function check(form: HTMLFormElement): void {
  const wrong = [...form.querySelectorAll<HTMLInputElement>('[inputmode="numeric"]')].find(
    ({ name, value }) => {
      const typed = typedNumber(value);
      if (name === 'minutes') return !isTime(typed);
      const most = name.startsWith('sets-') ? MOST_SETS : MOST_REPS;
      return !typed || !Number.isInteger(typed) || typed > most;
    },
  );
  if (!wrong) return;
  wrong.setAttribute('aria-invalid', 'true');
  wrong.focus();
  if (wrong.name === 'minutes')
    throw new AnswerError(
      'Kies per training een tijd tussen 15 en 120 minuten.',
      'Choose between 15 and 120 minutes for each session.',
    );
  throw wrong.name.startsWith('sets-')
    ? new AnswerError('Kies 1 tot 5 sets.', 'Choose 1 to 5 sets.')
    : new AnswerError(
        'Kies 1 tot 100 herhalingen of seconden.',
        'Choose 1 to 100 repetitions or seconds.',
      );
}

export function openEditor(letter: string): void {
  const { coaching } = app.logbook();
  const stored = coaching?.plans[letter as PlanLetter];
  if (!coaching || !stored) return;
  const title = PelaCoachCore.planTitle(stored, letter as PlanLetter, coaching.plans);
  const plan = kept.begin([letter, stored]) ?? { ...structuredClone(stored), title };
  editing = { letter: letter as PlanLetter, plan, before: JSON.stringify(stored) };
  draw();
}

export function moveUp(value: string): void {
  const index = Number(value);
  read();
  const { items } = editing!.plan;
  const [one, other] = [items[index - 1], items[index]];
  if (!one || !other) return;
  items.splice(index - 1, 2, other, one);
  drawChanged(index > 1 ? `[data-coach-up="${index - 1}"]` : '[data-coach-up="1"]');
}

export function remove(value: string): void {
  const index = Number(value);
  read();
  const { items } = editing!.plan;
  if (isBenchmark(items[index]?.id ?? ''))
    throw new AnswerError(
      'Vervang deze oefening via je meetoefeningen.',
      'Replace this exercise through your benchmark exercises.',
    );
  items.splice(index, 1);
  drawChanged(
    items.length
      ? `[data-coach-remove="${Math.min(index, items.length - 1)}"]`
      : '[data-coach-add]',
  );
}

export function pick(): void {
  read();
  const { plan } = editing!;
  const add = (ids: readonly string[]) => {
    for (const id of ids)
      plan.items.push({
        id,
        sets: 3,
        locked: true,
        reps: PelaLibrary.byId.get(id)?.min ?? 10,
      });
    drawChanged('[data-coach-add]');
  };
  browse('picker', plan.items, add, kept.end);
}

export const backToEditor = (): void => draw('[data-coach-add]');

/** Whether the session is still the one that was opened. */
function checkStored({ letter, before }: Editing): void {
  if (JSON.stringify(app.logbook().coaching?.plans[letter]) === before) return;
  throw new AnswerError(
    'Deze training is ondertussen gewijzigd. Open hem opnieuw om verder te gaan.',
    'This workout has changed in the meantime. Open it again to continue.',
  );
}

const agreesTo = (minutes: number): Promise<boolean> =>
  ask({
    title: say('Even controleren', 'Please confirm'),
    text: say(
      `Deze training duurt naar schatting ${minutes} minuten, langer dan je tijdsbudget. Toch bewaren?`,
      `This workout takes an estimated ${minutes} minutes, longer than your time budget. Save anyway?`,
    ),
    proceed: say('Toch bewaren', 'Save anyway'),
  });

async function save(form: HTMLFormElement): Promise<void> {
  const mine = editing!;
  const account = accountId();
  read();
  check(form);
  checkStored(mine);
  const { letter, plan } = mine;
  if (plan.items.length === 0)
    throw new AnswerError('Voeg minimaal één oefening toe.', 'Add at least one exercise.');
  const minutes = PelaCoachCore.duration(plan.items);
  if (minutes > plan.minutes && !(await agreesTo(minutes))) return;
  if (account !== accountId() || editing !== mine) return;
  checkStored(mine);
  const record = structuredClone(app.logbook().coaching!);
  // Chosen by hand: nothing brings these numbers back to the usual ones.
  record.plans[letter] = { ...structuredClone(plan), ownSets: true };
  const place = PelaCoachCore.keys.indexOf(letter);
  record.intake.minutes[place] = plan.minutes;
  if (record.intake.sports?.strength) record.intake.sports.strength[place] = plan.minutes;
  PelaCoachCore.validate(record);
  if (!saveCoaching(record)) return;
  dialog.close();
  app.navigate('plan');
}

export const forgetEditing = (): void => {
  editing = undefined;
};

export function startEditor(element: HTMLDialogElement): void {
  element.addEventListener('submit', (event) => {
    const form = event.target as HTMLFormElement;
    if (form.getAttribute('id') !== 'coach-editor') return;
    event.preventDefault();
    save(form).catch((error) => dialog.showFailure(TavoI18n.t(error.message)));
  });
  const follow = ({ target }: Event) => {
    if (!(target instanceof Element) || !target.closest('#coach-editor')) return;
    target.removeAttribute('aria-invalid');
    read();
    kept.keep(editing!.plan);
    estimate(element);
  };
  element.addEventListener('input', follow);
  element.addEventListener('click', ({ target }) => {
    const button = target instanceof Element && target.closest<HTMLElement>('#coach-editor button');
    if (!button || !pressStepper(button)) return;
    read();
    kept.keep(editing!.plan);
  });
}
