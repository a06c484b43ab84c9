import { TavoAttention } from '../agenda/attention/attention';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { TavoControls } from '../kit/controls';
import { TavoModulesUI } from '../modules';
import { TavoModules } from '../modules/registry';
import { PelaCoach } from '../training/plan/coach';
import { clearDevice, resetHealth } from './account';
import { attentionAct, attentionFacts } from './attention';
import { identity, notify } from './dom';
import { features } from './features';
import { markSeen } from './introductions';
import { remind } from './prompts';
import { render } from './render';
import { setModules, take } from './save-rules';
import { shell } from './state';
import { isView, switchView } from './views';

/**
 * The order in which the modules are handed their hooks. The first group starts before the logbook of
 * this device is read, the second when the page listens.
 */
export const order = {
  first: [
    ...['TavoControls', 'TavoDevMode', 'TavoCooking', 'TavoMetrics', 'TavoRecipeReplacements'],
    ...['PelaSnacks', 'TavoRecipePreferences', 'PelaDiary', 'TavoWeightRoute', 'TavoRewards'],
    ...['TavoModules', 'TavoLog', 'TavoAttention', 'TavoWidgetOffer', 'TavoModulesUI'],
  ],
  second: [
    ...['PelaStrength', 'PelaAgenda', 'TavoStrengthIndexUI', 'PelaProgressUI', 'TavoInjuries'],
    ...['TavoBodyProgress', 'TavoMotion3D', 'TavoCheckIn', 'TavoPrivacy', 'TavoLife'],
    ...['TavoHomeRecipes', 'TavoActiveWorkout', 'TavoWorkoutSwap', 'PelaWorkout'],
    ...['TavoCalorieSetup', 'PelaCoach', 'PelaWeekly'],
  ],
} as const;

type Module = (typeof order)[keyof typeof order][number];

const read = () => shell.state;
const troubled = () => shell.conflict || shell.corrupt;

/**
 * What each module gets of the shell: its only way to the logbook. Hooks hand out the live logbook
 * itself, so that a module notices when it was replaced. How a change is taken: save-rules.ts.
 */
const modules: Partial<Record<Module, () => void>> = {
  TavoControls: () =>
    TavoControls.configure({
      context: () => [shell.user?.id, shell.key, shell.state, shell.view, shell.activePlan],
    }),
  TavoMetrics: () => TavoMetrics.configure({ identity }),
  TavoModules: () => TavoModules.configure(read, () => TavoPrivacy.restricted()),
  TavoLog: () => TavoLog.configure({ identity }),
  TavoAttention: () =>
    TavoAttention.configure({ identity, facts: attentionFacts, act: attentionAct }),
  TavoModulesUI: () =>
    TavoModulesUI.configure({
      identity,
      read,
      save(preferences) {
        setModules(preferences);
        features.syncCalorieGoal?.();
      },
      navigate: (view) => switchView(view),
      after: remind,
      trainingActive: () => features.trainingActive?.() ?? false,
      shows: isView,
    }),
  TavoPrivacy: () =>
    TavoPrivacy.configure({
      identity,
      read,
      locked: () => shell.busy || troubled(),
      refresh: render,
      resetHealth,
      clear: clearDevice,
    }),
  PelaCoach: () =>
    PelaCoach.configure({
      get: read,
      identity,
      locked: troubled,
      save: (next) => take('PelaCoach', next),
      navigate: (view) => switchView(view),
      notify,
      onFinish() {
        markSeen('welcome');
        TavoAttention.refresh();
        setTimeout(remind);
      },
    }),
};

export function configure(group: keyof typeof order): void {
  for (const module of order[group]) modules[module]?.();
}
