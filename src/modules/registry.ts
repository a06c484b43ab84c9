import { all, isBoolean, isList, isRecord } from '../ground/checks';
import type { Logbook } from '../logbook/types';

export type ModuleId = 'recipes' | 'training' | 'diary' | 'agenda' | 'progress';

/** Every screen, and "food": the navigation entry that stands for the recipes or the diary. */
export type View =
  | 'home'
  | 'snacks'
  | 'tasks'
  | 'training'
  | 'running'
  | 'plan'
  | 'diary'
  | 'water'
  | 'agenda'
  | 'progress'
  | 'body'
  | 'rewards'
  | 'data'
  | 'food';

type Pair = readonly [dutch: string, english: string];

export interface FeatureModule {
  id: ModuleId;
  /** Its main screen. */
  view: View;
  nl: string;
  en: string;
  /** Only the main choices of the chooser have one. */
  intent?: Pair;
  description: Pair;
}

/** The logbook field `modulePreferences`; absent means the account predates the choice. */
export interface FeatureModules {
  version: 1;
  /** "pending": a new account that has not chosen yet. */
  status: 'pending' | 'configured';
  /** "water" is a retired module that counts as "diary". */
  enabled: (ModuleId | 'water')[];
  legacyNoticeDismissed: boolean;
}

/** What the rules read of a logbook. */
export type ModuleState =
  | Partial<Pick<Logbook, 'modulePreferences' | 'trainingPause' | 'healthProfile'>>
  | null
  | undefined;

const catalogue: readonly FeatureModule[] = [
  {
    id: 'recipes',
    view: 'snacks',
    nl: 'Recepten',
    en: 'Recipes',
    intent: ['Recepten ontdekken', 'Discover recipes'],
    description: [
      'Vind gezonde gerechten en snacks die bij je passen.',
      'Find healthy meals and snacks that suit you.',
    ],
  },
  {
    id: 'training',
    view: 'tasks',
    nl: 'Trainen',
    en: 'Training',
    intent: ['Werken aan je fitheid', 'Build your fitness'],
    description: [
      'Werk aan je kracht en conditie met trainingen op jouw niveau.',
      'Build strength and fitness with workouts suited to your level.',
    ],
  },
  {
    id: 'diary',
    view: 'diary',
    nl: 'Voedingsdagboek',
    en: 'Food diary',
    intent: ['Eten en drinken bijhouden', 'Track food and drinks'],
    description: [
      'Krijg inzicht in je voeding en water om bewuster te kiezen. Een caloriedoel is optioneel.',
      'Understand your food and water intake to make more informed choices. A calorie target is optional.',
    ],
  },
  {
    id: 'agenda',
    view: 'agenda',
    nl: 'Agenda',
    en: 'Calendar',
    description: [
      'Maak tijd voor gezonde maaltijden en beweging.',
      'Make time for healthy meals and exercise.',
    ],
  },
  {
    id: 'progress',
    view: 'progress',
    nl: 'Voortgang',
    en: 'Progress',
    description: [
      'Volg je trainingen en gewoonten. Gewicht bijhouden is optioneel.',
      'Follow your workouts and habits. Weight tracking is optional.',
    ],
  },
];

const ids: readonly ModuleId[] = catalogue.map((module) => module.id);

/** The module that must be on for a view; `undefined` for what everybody has. */
const ownerOf: Readonly<Record<View, ModuleId | 'water' | undefined>> = {
  home: undefined,
  snacks: 'recipes',
  tasks: 'training',
  training: 'training',
  running: 'training',
  plan: 'training',
  diary: 'diary',
  water: 'water',
  agenda: 'agenda',
  progress: 'progress',
  body: 'progress',
  rewards: undefined,
  data: undefined,
  food: undefined,
};
/** A map, so that a name like "constructor" finds nothing. */
const owners: ReadonlyMap<string, ModuleId | 'water' | undefined> = new Map(
  Object.entries(ownerOf),
);

const navigation: ReadonlyMap<string, View> = new Map([
  ['body', 'progress'],
  ['diary', 'food'],
  ['snacks', 'food'],
  ['water', 'food'],
  ['training', 'tasks'],
  ['running', 'tasks'],
  ['plan', 'tasks'],
]);

let reader: () => Logbook | undefined = () => undefined;
let isRestricted: () => boolean = () => false;

/**
 * `read` gives the logbook the shell holds now; `restricted` tells whether the account withdrew the
 * consent for its health data, which leaves only the recipes.
 */
function configure(read: () => Logbook | undefined, restricted: () => boolean): void {
  reader = read;
  isRestricted = restricted;
}

const normalise = (list: readonly string[]): ModuleId[] =>
  ids.filter((id) => list.includes(id) || (id === 'diary' && list.includes('water')));

function validate(record: unknown): FeatureModules {
  const valid =
    isRecord(record) &&
    record.version === 1 &&
    (record.status === 'pending' || record.status === 'configured') &&
    isList(record.enabled, ids.length + 1) &&
    all(record.enabled, (id) => id === 'water' || ids.includes(id as ModuleId)) &&
    new Set(record.enabled).size === record.enabled.length &&
    (record.status === 'pending' || record.enabled.length > 0) &&
    isBoolean(record.legacyNoticeDismissed);
  if (!valid) throw new Error('Ongeldige modulevoorkeuren.');
  return record as unknown as FeatureModules;
}

const preferences = (
  list: readonly string[],
  status: FeatureModules['status'] = 'configured',
): FeatureModules =>
  validate({ version: 1, status, enabled: normalise(list), legacyNoticeDismissed: true });

/** What the account chose, in the order of the catalogue. */
function selected(state: ModuleState): ModuleId[] {
  if (isRestricted()) return ['recipes'];
  return normalise(state?.modulePreferences?.enabled ?? ids);
}

function enabled(state: ModuleState, id: string | null | undefined): boolean {
  if (id === 'training' && state?.trainingPause?.active) return false;
  return selected(state).includes((id === 'water' ? 'diary' : id) as ModuleId);
}

/** The modules that are on. */
const cards = (state: ModuleState): ModuleId[] => ids.filter((id) => enabled(state, id));

function home(state: ModuleState): View {
  const on = catalogue.filter((module) => enabled(state, module.id));
  return on.length === 1 ? on[0]!.view : 'home';
}

function food(state: ModuleState): 'snacks' | 'diary' | undefined {
  if (enabled(state, 'recipes')) return 'snacks';
  return enabled(state, 'diary') ? 'diary' : undefined;
}

function menu(state: ModuleState): View[] {
  const entries: View[] = ['home'];
  if (enabled(state, 'training')) entries.push('tasks');
  if (enabled(state, 'agenda')) entries.push('agenda');
  if (food(state)) entries.push('food');
  if (enabled(state, 'progress')) entries.push('progress');
  return entries;
}

/** The navigation entry to which a view belongs. */
const navView = (view: string): string => navigation.get(view) ?? view;

function rewards(state: ModuleState, category: string): boolean {
  if (category === 'water') return enabled(state, 'water');
  return (category === 'training' || category === 'goal') && enabled(state, 'training');
}

function allowed(state: ModuleState, view: string): boolean {
  const needsReview = view === 'training' || view === 'running';
  if (needsReview && state?.healthProfile?.trainingReview) return false;
  if (view === 'water') return false;
  const owner = owners.get(view);
  if (owner) return enabled(state, owner);
  if (view === 'food') return food(state) !== undefined;
  if (view === 'rewards') return rewards(state, 'water') || rewards(state, 'training');
  return owners.has(view);
}

/** The view to show for a requested one; never "water" or "food". */
function resolve(state: ModuleState, view: string): View {
  if (view === 'water') return enabled(state, 'diary') ? 'diary' : home(state);
  if (view === 'food') return food(state) ?? home(state);
  return allowed(state, view) ? (view as View) : home(state);
}

export const TavoModules = {
  catalogue,
  ids,
  owners,
  validate,
  preferences,
  selected,
  enabled,
  home,
  food,
  menu,
  navView,
  rewards,
  allowed,
  resolve,
  cards,
  configure,
  /** `enabled` for the logbook the shell holds now: ask it anew each time. */
  active: (id: string): boolean => enabled(reader(), id),
  /** The shell's live logbook itself: another object means that it was replaced. */
  current: (): Logbook | undefined => reader(),
};
