import { TavoPrivacy } from '../cloud/consent/privacy';
import { copy } from '../ground/settled';
import { TrainingCore } from '../logbook';
import type { Household, Logbook, PlanLetter } from '../logbook/types';
import type { FeatureModules } from '../modules/registry';
import { TavoModules } from '../modules/registry';
import { save } from './logbook';
import { fits } from './record';
import { render } from './render';
import { shell } from './state';
import { pauseModuleTraining } from './training';

const conditions = {
  'signed out': () => !shell.user,
  syncing: () => shell.busy,
  conflict: () => shell.conflict,
  unreadable: () => shell.corrupt,
  'no consent': () => TavoPrivacy.restricted(),
  'no progress': () => !TavoModules.enabled(shell.state, 'progress'),
};
type Condition = keyof typeof conditions;

interface SaveRule {
  /** A change is refused while one of these holds… */
  refused?: readonly Condition[];
  /** …with this sentence, or in silence when there is none. */
  because?: string;
  /** The sentence for a logbook that outgrows the cloud; without one the size is not looked at. */
  tooLarge?: string;
  /** What the next logbook takes over from the current one. */
  keep?: (next: Logbook) => void;
  /** The logbook is checked after `keep` instead of before it. */
  checkKept?: boolean;
  pause?: boolean;
  draw?: boolean;
}

const TROUBLE = 'Los eerst het opslag- of synchronisatieprobleem op.';
const NEARLY_FULL = 'Je logboek nadert de opslaglimiet.';

/** How each module hands over a next logbook. Every one of them is checked before it is taken. */
const rules = {
  TavoDevMode: { refused: ['signed out', 'conflict', 'unreadable'], because: TROUBLE },
  TavoCooking: { refused: ['signed out'], draw: true },
  TavoRecipeReplacements: {
    refused: ['signed out', 'syncing', 'conflict', 'unreadable'],
    because: 'Wacht tot je account klaar is met synchroniseren.',
    tooLarge: NEARLY_FULL,
    draw: true,
  },
  TavoWeightRoute: { draw: true },
  PelaAgenda: { tooLarge: NEARLY_FULL, draw: true },
  TavoStrengthIndexUI: { tooLarge: NEARLY_FULL, draw: true },
  PelaProgressUI: { tooLarge: NEARLY_FULL, draw: true },
  TavoInjuries: {
    refused: ['signed out', 'conflict', 'unreadable', 'no consent'],
    because: TROUBLE,
    tooLarge: NEARLY_FULL,
    pause: true,
    keep: keepTraining,
  },
  TavoBodyProgress: {
    refused: ['signed out', 'conflict', 'unreadable', 'no consent', 'no progress'],
    because: TROUBLE,
    tooLarge: NEARLY_FULL,
  },
  TavoLife: {
    refused: ['signed out', 'conflict', 'unreadable'],
    because: 'Los eerst het synchronisatieprobleem op.',
    keep: keepTraining,
    checkKept: true,
    draw: true,
  },
  PelaCoach: {
    tooLarge: 'Maak eerst een back-up: je logboek nadert de opslaglimiet.',
    draw: true,
  },
} as const satisfies Record<string, SaveRule>;

/** Training may have been paused after the next logbook was made: its times are the current ones. */
function keepTraining(next: Logbook): void {
  for (const [letter, draft] of Object.entries(next.drafts)) {
    const current = shell.state.drafts[letter as PlanLetter];
    if (current?.id !== draft.id) continue;
    if (current.pausedSeconds === undefined) delete draft.pausedSeconds;
    else draft.pausedSeconds = current.pausedSeconds;
  }
  if (shell.state.activityDrafts) next.activityDrafts = shell.state.activityDrafts;
  else delete next.activityDrafts;
}

function refuses({ refused = [], because }: SaveRule): boolean {
  if (!refused.some((condition) => conditions[condition]())) return false;
  if (because) throw new Error(because);
  return true;
}

/** Takes a next logbook from a module, or throws the sentence that the module shows. */
export function take(module: keyof typeof rules, next: Logbook): void {
  const rule: SaveRule = rules[module];
  if (refuses(rule)) return;
  if (!rule.checkKept) TrainingCore.validate(next);
  if (rule.tooLarge && !fits(next)) throw new Error(rule.tooLarge);
  if (rule.pause) pauseModuleTraining();
  rule.keep?.(next);
  if (rule.checkKept) TrainingCore.validate(next);
  shell.state = next;
  save();
  if (rule.draw) render();
}

/** Takes a change that a module makes in a copy of the logbook. */
export function change(module: keyof typeof rules, alter: (next: Logbook) => void): void {
  if (refuses(rules[module])) return;
  const next = copy(shell.state);
  alter(next);
  take(module, next);
}

/** The diary hands over its own record only, which it checked itself. */
export function takeDiary(tracker: Logbook['tracker']): void {
  if (!shell.user) throw new Error('Log eerst in.');
  if (!fits({ ...shell.state, tracker }))
    throw new Error(
      'Je logboek nadert de opslaglimiet. Exporteer eerst een back-up via Instellingen.',
    );
  shell.state.tracker = tracker;
  save();
}

// Single choices change the logbook in place. What reaches the cloud is checked as a whole again.

export function toggleFavorite(recipe: string): void {
  if (!shell.user) return;
  const { recipeFavorites } = shell.state;
  const others = recipeFavorites.filter((id) => id !== recipe);
  if (others.length === recipeFavorites.length) others.push(recipe);
  shell.state.recipeFavorites = others;
  save();
}

export function setHousehold(household: Household): void {
  if (!shell.user) return;
  shell.state.mealHousehold = household;
  save();
}

export function setModules(preferences: FeatureModules): void {
  if (!shell.user) return;
  if (TavoModules.enabled(shell.state, 'training') && !preferences.enabled.includes('training'))
    pauseModuleTraining();
  shell.state.modulePreferences = preferences;
  save();
  render();
}

export function setCheckIn(on: boolean): void {
  if (!shell.user || !TavoModules.enabled(shell.state, 'training')) return;
  shell.state.trainingPreferences = { ...shell.state.trainingPreferences, checkIn: on };
  save();
  if (shell.view === 'data') render();
}
