/*
 * Gives the rooms and the dialogs their access to the shell without importing it. It fills the
 * shared app object in place, so it has to run before a room calls one of these functions. The
 * state is handed over as functions, which read the current value at each call.
 */
import { setDialogContext } from '../kit/dialog';
import { notify } from '../kit/dom';
import { type App, app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { takeParameter } from './address';
import { commit } from './commit';
import { hasSeen, markSeen } from './introductions';
import { remind } from './prompts';
import { render } from './render';
import { features, isTraining, pauseTraining } from './room-calls';
import { shell } from './state';
import { revealTarget, switchView } from './travel';
import { isView } from './views';

/** Gives the rooms their way to the logbook and the page, and tells the dialogs whose they are. */
export function provideApp(): void {
  Object.assign(app, {
    logbook: () => shell.state,
    user: () => shell.user,
    opening: () => !shell.user && (shell.authChecking || shell.authRestoreError),
    key: () => shell.key,
    locked: () => shell.conflict || shell.corrupt,
    syncing: () => shell.busy,
    // Busy without local changes waiting; with unsent changes only syncing is true.
    catchingUp: () => shell.busy && !shell.dirty,
    commit,
    redraw: render,
    view: () => shell.view,
    plan: () => shell.activePlan,
    choosePlan(letter) {
      shell.activePlan = letter;
    },
    shows: isView,
    navigate: (view, going) => switchView(view, going),
    reveal: revealTarget,
    takeParameter,
    notify,
    remind,
    hasSeen,
    markSeen,
    // True as soon as one room lists the prompt.
    asks: (prompt) => features().some(({ prompts }) => prompts && prompt in prompts),
    features,
    training: isTraining,
    pauseTraining,
  } satisfies App);
  setDialogContext({
    account: () => shell.user?.id,
    isOn: (module) => TavoModules.enabled(shell.state, module),
    // The timeout lets the code that reports the answer finish before the next reminder is
    // considered.
    asked: () => setTimeout(remind),
  });
}
