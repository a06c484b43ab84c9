import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { keepText } from '../device/second-copy';
import { TavoControls } from '../kit/controls';
import { byId, notify } from '../kit/dom';
import { later } from '../kit/later';
import { say } from '../language';
import { TrainingCore } from '../logbook';
import { TavoModulesUI } from '../modules';
import { accountId, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { TavoModules } from '../modules/registry';
import { clearDevice, clearRefused, logout, resetHealth } from './account';
import { signIn } from './auth';
import {
  contents,
  exportData,
  exportUnreadable,
  importFile,
  replaceLogbook,
  unreadableCopies,
} from './backup';
import { commit } from './commit';
import { refreshCloud } from './logbook';
import { remind } from './prompts';
import { render } from './render';
import { isTraining, pauseTraining } from './room-calls';
import { shell } from './state';
import { switchView } from './travel';
import { isView } from './views';

const recovery = later(() => import('./recovery'));
const read = () => shell.state;

async function loadCloud(): Promise<void> {
  const question = say(
    'De cloudversie vervangt lokale wijzigingen. Heb je die geëxporteerd en wil je doorgaan?',
    'The cloud version replaces local changes. Have you exported them and do you want to continue?',
  );
  if (
    !shell.dirty ||
    (await TavoControls.confirm(question, say('Cloudversie laden', 'Load cloud version')))
  )
    await refreshCloud(true);
}

async function wipeLogbook(): Promise<void> {
  // The cloud would keep its copy, and bring it back later.
  if (shell.conflict || shell.syncIssue)
    throw new Error('Kies eerst ‘Synchronisatie herstellen’. Daarna kun je je logboek wissen.');
  const where = shell.user ? say(', ook in je cloudaccount', ', in your cloud account too') : '';
  const question = say(
    `Alle gegevens van dit logboek wissen${where}? Dat zijn ${contents(shell.state)}, en ook je plan, je dagboek en je instellingen. Maak eerst een back-up.`,
    `Erase everything in this logbook${where}? That means ${contents(shell.state)}, as well as your plan, your diary and your settings. Make a backup first.`,
  );
  if (!(await TavoControls.confirm(question, say('Logboek wissen', 'Erase logbook')))) return;
  if (shell.busy) throw new Error('Wacht tot synchroniseren klaar is.');
  replaceLogbook(TrainingCore.fresh());
  notify(
    shell.user
      ? say('Logboek gewist; synchronisatie volgt.', 'Logbook erased; syncing follows.')
      : say('Logboek gewist.', 'Logbook erased.'),
  );
}

async function downloadUnreadable(): Promise<void> {
  for (const key of unreadableCopies()) {
    await exportUnreadable(localStorage.getItem(key) ?? '');
    const question = say(
      'Heb je het onleesbare logboek gedownload? Dan wissen we die kopie van dit apparaat.',
      'Did you download the unreadable logbook? Then we will erase that copy from this device.',
    );
    if (await TavoControls.confirm(question, say('Kopie wissen', 'Erase copy')))
      keepText(key, null);
  }
  render();
}

/** The account with its copies, and the services that every room stands on. */
export const feature = {
  home: { modules: TavoModulesUI.notice },
  settings: later(async () => (await import('./account-cards')).accountCards),

  presses: {
    '#export-data': exportData,
    '#export-guest': exportData,
    '#refused-clear': clearRefused,
    '#unreadable-download': () => exportUnreadable(shell.unreadable ?? ''),
    '#unreadable-copies': downloadUnreadable,
    '#import-trigger': () => byId('import-file').click(),
    '#sync-now': within(recovery, (part) => part.recoverSync()),
    'data-sync-recover': within(recovery, (part) => part.recoverSync()),
    '#cloud-load': loadCloud,
    '#logout': logout,
    '#delete-all': wipeLogbook,
  },
  changes: { '#import-file': (_, field) => importFile(field as HTMLInputElement) },
  forms: { 'auth-login-form': signIn },

  start: {
    TavoControls: () =>
      TavoControls.configure({
        context: () => [shell.user?.id, shell.key, shell.state, shell.view, shell.activePlan],
      }),
    TavoMetrics: () => TavoMetrics.configure({ identity: accountId }),
    TavoModules: () => TavoModules.configure(read, () => TavoPrivacy.restricted()),
    TavoLog: () => TavoLog.configure({ identity: accountId }),
    TavoModulesUI: () =>
      TavoModulesUI.configure({
        identity: accountId,
        read,
        save(preferences) {
          const off = !preferences.enabled.includes('training');
          if (TavoModules.enabled(shell.state, 'training') && off) pauseTraining();
          commit((next) => {
            next.modulePreferences = { ...next.modulePreferences, ...preferences };
          });
        },
        navigate: (view) => switchView(view),
        after: remind,
        trainingActive: isTraining,
        shows: isView,
      }),
    TavoPrivacy: () =>
      TavoPrivacy.configure({
        identity: accountId,
        read,
        locked: () => shell.busy || shell.conflict || shell.corrupt,
        refresh: render,
        resetHealth,
        clear: () => clearDevice(),
      }),
  },
  beforeRedraw: TavoModulesUI.session,
} as const satisfies Feature;
