import { showAppIntro } from '../home/app-intro';
import { TavoControls } from '../kit/controls';
import type { Later } from '../kit/later';
import { TavoScrollMemory } from '../kit/scroll';
import { TrainingCore } from '../logbook';
import { TavoModules } from '../modules/registry';
import { TavoInstall } from '../offline/install';
import {
  closeMeasurement,
  deleteMeasurement,
  openMeasurement,
  saveMeasurement,
} from '../progress/measurement/dialog';
import { exportData, exportUnreadable, importFile, unreadableCopies } from '../settings/backup';
import {
  addExtra,
  askToSkip,
  openTask,
  restore,
  revealWeekArchive,
} from '../training/week/tasks-of-the-week';
import { logout } from './account';
import { signIn } from './auth';
import { byId, notify } from './dom';
import { refreshCloud, save } from './logbook';
import { parts } from './parts';
import { render } from './render';
import { shell } from './state';
import { isView, revealTarget, switchView } from './views';

type Action = (value: string, element: HTMLElement) => unknown;

/** What a part does on a press, which brings the part when it is not there yet. */
const within =
  <Part>(
    part: Later<Part>,
    action: (part: Part, value: string, element: HTMLElement) => unknown,
  ): Action =>
  (value, element) => {
    const account = shell.user?.id;
    return part.use((arrived) => account === shell.user?.id && action(arrived, value, element));
  };
const { recovery, settings, trainings } = parts;

/** Answered by an action after which nothing else may happen. */
const STOP = Symbol('stop');

async function loadCloud(): Promise<void> {
  const question =
    'De cloudversie vervangt lokale wijzigingen. Heb je die geëxporteerd en wil je doorgaan?';
  if (!shell.dirty || (await TavoControls.confirm(question))) await refreshCloud(true);
}

async function wipeLogbook(): Promise<void> {
  // The cloud would keep its copy, and bring it back later.
  if (shell.conflict || shell.syncIssue)
    throw new Error('Kies eerst ‘Synchronisatie herstellen’. Daarna kun je je logboek wissen.');
  const where = shell.user ? ', ook in je cloudaccount' : '';
  const question = `Alle gegevens van dit logboek wissen${where}? Maak eerst een back-up.`;
  if (!(await TavoControls.confirm(question))) return;
  if (shell.busy) throw new Error('Wacht tot synchroniseren klaar is.');
  shell.state = TrainingCore.fresh();
  shell.corrupt = false;
  save();
  render();
  notify(shell.user ? 'Logboek gewist; synchronisatie volgt.' : 'Logboek gewist.');
}

function goTo(view: string, { dataset }: HTMLElement): void {
  const same = view === shell.view && !dataset.focusTarget;
  // What is asked for by name must not be hidden by an earlier search.
  if (dataset.focusTarget) settings.part?.leaveSearch();
  switchView(view, true, dataset.focusTarget);
  if (same) TavoScrollMemory.top();
}

function showWeek(): void {
  if (isView('agenda') && TavoModules.enabled(shell.state, 'agenda')) switchView('agenda');
  else revealWeekArchive();
}

async function downloadUnreadable(): Promise<void> {
  for (const key of unreadableCopies()) {
    await exportUnreadable(localStorage.getItem(key) ?? '');
    const question =
      'Heb je het onleesbare logboek gedownload? Dan wissen we die kopie van dit apparaat.';
    if (await TavoControls.confirm(question)) localStorage.removeItem(key);
  }
  render();
}

/**
 * What a press on a button does, by its attribute or id. The rows are tried from top to bottom and
 * every one that matches runs, unless an earlier one stops.
 */
const presses: readonly (readonly [selector: string, attribute: string, action: Action])[] = [
  [
    '[data-settings-filter]',
    'data-settings-filter',
    within(settings, ({ chooseSection }, section) => {
      chooseSection(section);
      return STOP;
    }),
  ],
  ['[data-view]', 'data-view', goTo],
  [
    '[data-focus-target]:not([data-view])',
    'data-focus-target',
    (target) =>
      shell.view === 'data' ? settings.part?.revealSetting(target) : revealTarget(target, false),
  ],
  ['[data-go-plan]', 'data-go-plan', openTask],
  ['[data-todo]', 'data-todo', openTask],
  ['[data-pause-week]', 'id', within(trainings, (part) => part.openWeekPause())],
  ['[data-week-archive]', 'id', revealWeekArchive],
  ['[data-week-link]', 'id', showWeek],
  ['[data-skip]', 'data-skip', askToSkip],
  ['[data-restore]', 'data-restore', restore],
  ['[data-add-extra]', 'id', addExtra],
  [
    '[data-delete-session]',
    'data-delete-session',
    within(trainings, (part, id) => part.deleteSession(id)),
  ],
  ['[data-delete-weight]', 'data-delete-weight', deleteMeasurement],
  ['[data-close-weight]', 'id', closeMeasurement],
  ['[data-open-log]', 'id', within(trainings, (part) => part.openTrainingLog())],
  [
    '[data-open-task-log]',
    'data-open-task-log',
    within(trainings, (part, task) => part.openTrainingLog(task)),
  ],
  ['[data-close-log]', 'id', within(trainings, (part) => part.closeTrainingLog())],
  ['[data-edit-weight]', 'data-edit-weight', (date) => openMeasurement(date)],
  ['[data-delete-run]', 'data-delete-run', within(trainings, (part, id) => part.deleteRun(id))],
  ['#export-data, #export-guest', 'id', exportData],
  ['#unreadable-download', 'id', () => exportUnreadable(shell.unreadable ?? '')],
  ['#unreadable-copies', 'id', downloadUnreadable],
  ['#import-trigger', 'id', () => byId('import-file').click()],
  ['#sync-now, [data-sync-recover]', 'id', within(recovery, (part) => part.recoverSync())],
  ['#cloud-load', 'id', loadCloud],
  ['#logout', 'id', logout],
  ['#delete-all', 'id', wipeLogbook],
  [
    '[data-notifications-off]',
    'id',
    within(settings, (part, value, button) => part.allNotificationsOff(value, button)),
  ],
  ['[data-notifications-system]', 'id', within(settings, (part) => part.openPhoneSettings())],
  ['#install-app', 'id', () => TavoInstall.showHelp()],
  ['[data-show-intro]', 'id', showAppIntro],
  ['#dashboard-measure', 'id', () => openMeasurement()],
  ['[data-add-weight]', 'data-add-weight', (part) => openMeasurement(undefined, part === 'body')],
];

const forms: Record<string, (form: HTMLFormElement) => unknown> = {
  'auth-login-form': signIn,
  'weight-form': saveMeasurement,
  'run-form': (form) => trainings.use((part) => part.saveRun(form)),
  'run-session-form': (form) => trainings.use((part) => part.saveRun(form)),
  'profile-form': (form) => settings.use((part) => part.saveMilestones(form)),
};

const changes: readonly (readonly [selector: string, action: (field: HTMLElement) => unknown])[] = [
  ['[data-notify]', (field) => settings.use((part) => part.switchNotification(field))],
  ['[data-metrics-optin]', () => settings.use((part) => part.shareUsage())],
  ['#import-file', (field) => importFile(field as HTMLInputElement)],
];

/** Whatever goes wrong is told in the sentence that the error carries. */
const tell = (error: unknown): void => notify((error as Error).message);

async function press(element: HTMLElement): Promise<void> {
  for (const [selector, attribute, action] of presses) {
    if (!element.matches(selector)) continue;
    const outcome = await action(element.getAttribute(attribute) ?? '', element);
    if (outcome === STOP) return;
  }
}

export function listen(): void {
  document.addEventListener('click', (event) => {
    const { target } = event;
    const element =
      target instanceof Element && target.closest<HTMLElement>('button, a[data-view]');
    if (!element) return;
    if (element.tagName === 'A') event.preventDefault();
    press(element).catch(tell);
  });
  document.addEventListener('submit', (event) => {
    event.preventDefault();
    const form = event.target as HTMLFormElement;
    // A field named "id" would hide the form's own.
    const action = forms[form.getAttribute('id') ?? ''];
    if (action) Promise.resolve(form).then(action).catch(tell);
  });
  document.addEventListener('change', ({ target }) => {
    if (!(target instanceof HTMLElement)) return;
    for (const [selector, action] of changes)
      if (target.matches(selector)) Promise.resolve(target).then(action).catch(tell);
  });
}
