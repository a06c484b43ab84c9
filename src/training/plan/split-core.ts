import { all, distinct, hasKey, isList, isRecord } from '../../ground/checks';
import { TavoI18n } from '../../language';
import { type GroupKey, PelaLibrary } from '../exercises';
import {
  type Intake,
  type Plan,
  type PlanLetter,
  type Plans,
  planLetters,
} from './coach-core/types';

/** Which muscle groups each strength session trains, in order of priority. */
export interface StrengthLayout {
  version: 1;
  /** "auto" follows the recommended template; "custom" is the person's own choice. */
  mode: 'auto' | 'custom';
  sessions: { groups: GroupKey[] }[];
  /** The template that took the place of the recommended one, which left sessions empty. */
  template?: SplitTemplate;
}

export type SplitTemplate = 'full' | 'upperLower' | 'hybrid' | 'ppl' | 'mixed';
type Bilingual = readonly [dutch: string, english: string];
/** What a title needs of a plan. */
type TitledPlan = { items: readonly { id: string }[] } & Partial<Pick<Plan, 'title' | 'autoTitle'>>;
type PlanSet = Partial<Record<PlanLetter, TitledPlan>>;
type SplitIntake = Pick<Intake, 'minutes' | 'experience' | 'sports' | 'strengthLayout'>;

const groups = Object.keys(PelaLibrary.groups) as GroupKey[];
const upper: readonly GroupKey[] = ['chest', 'back', 'shoulders', 'biceps', 'triceps'];
const lower: readonly GroupKey[] = ['thighs', 'glutes', 'calves', 'abs'];
const push: readonly GroupKey[] = ['chest', 'shoulders', 'triceps'];
const pull: readonly GroupKey[] = ['back', 'biceps'];
const accessories: readonly GroupKey[] = ['biceps', 'triceps', 'shoulders', 'calves'];

const names: Readonly<Record<GroupKey, Bilingual>> = {
  chest: ['Borst', 'Chest'],
  back: ['Rug', 'Back'],
  shoulders: ['Schouders', 'Shoulders'],
  thighs: ['Benen', 'Legs'],
  glutes: ['Billen', 'Glutes'],
  calves: ['Kuiten', 'Calves'],
  biceps: ['Biceps', 'Biceps'],
  triceps: ['Triceps', 'Triceps'],
  abs: ['Buik & romp', 'Core'],
};
/** In a joined list, so that it never holds two ampersands. */
const shortAbs: Bilingual = ['Buik', 'Core'];

/** Big groups first, then the accessory that the variant emphasises. */
const fullBody: readonly (readonly GroupKey[])[] = [
  ['thighs', 'chest', 'back', 'glutes', 'biceps', 'abs', 'shoulders', 'calves', 'triceps'],
  ['glutes', 'back', 'chest', 'thighs', 'triceps', 'abs', 'calves', 'shoulders', 'biceps'],
  ['thighs', 'back', 'chest', 'glutes', 'shoulders', 'abs', 'biceps', 'calves', 'triceps'],
];

const templates: Readonly<Record<SplitTemplate, { name: Bilingual; description: Bilingual }>> = {
  full: {
    name: ['Hele lichaam', 'Full body'],
    description: [
      'Elke training een brede basis, met wisselende nadruk.',
      'A broad foundation each workout, with alternating emphasis.',
    ],
  },
  upperLower: {
    name: ['Boven- en onderlichaam', 'Upper and lower body'],
    description: [
      'Wissel je bovenlichaam af met benen, billen en buik.',
      'Alternate your upper body with legs, glutes and core.',
    ],
  },
  hybrid: {
    name: ['Boven, onder & totaal', 'Upper, lower & full body'],
    description: [
      'Twee gerichte trainingen. De langste training is voor je hele lichaam.',
      'Two focused workouts. The longest workout covers your full body.',
    ],
  },
  ppl: {
    name: ['Duwen, trekken & benen', 'Push, pull & legs'],
    description: [
      'Borst, schouders en triceps; rug en biceps; benen, billen en buik.',
      'Chest, shoulders and triceps; back and biceps; legs, glutes and core.',
    ],
  },
  mixed: {
    name: ['Twee breed, drie gericht', 'Two broad, three focused'],
    description: [
      'Bovenlichaam en onderlichaam, gevolgd door duwen, trekken en benen.',
      'Upper and lower body, followed by push, pull and legs.',
    ],
  },
};

const FULL_BODY_TITLE: Bilingual = ['Hele lichaam', 'Full body'];
const OTHER_TITLE: Bilingual = ['Krachttraining', 'Strength training'];
/** Titles whose English twin is known: they are made again at every save. */
const registered = new Set<string>();

function options(count: number): SplitTemplate[] {
  const allowed: SplitTemplate[] = ['full'];
  if (count >= 2) allowed.push('upperLower');
  if (count === 3) allowed.push('hybrid');
  if (count >= 3) allowed.push('ppl');
  if (count === 5) allowed.push('mixed');
  return allowed;
}

function recommend(intake: SplitIntake): SplitTemplate {
  const count = intake.minutes.length;
  const beginner = intake.experience === 'beginner';
  if (count <= 2) return 'full';
  if (count === 3) {
    const longest = Math.max(...intake.minutes);
    const enduring = ['running', 'boxing', 'kickboxing', 'rowing'].some(
      (sport) => intake.sports?.[sport],
    );
    return (!beginner && longest >= 40) || (enduring && longest >= 30) ? 'hybrid' : 'full';
  }
  if (count === 5) return 'mixed';
  return count === 4 || beginner ? 'upperLower' : 'ppl';
}

const fullBodyAt = (session: number): readonly GroupKey[] => fullBody[session % 3] ?? [];
const upperLowerAt = (session: number): readonly GroupKey[] => (session % 2 ? lower : upper);

/** The longest session stays a full-body one; the other two become upper and lower body. */
function hybridRows(minutes: readonly number[]): (readonly GroupKey[])[] {
  const longest = minutes.indexOf(Math.max(...minutes));
  return minutes.map((_, session) => {
    if (session === longest) return fullBodyAt(session);
    return upperLowerAt(session < longest ? session : session - 1);
  });
}

function arrangement(
  intake: SplitIntake,
  template: SplitTemplate = recommend(intake),
): GroupKey[][] {
  const { minutes } = intake;
  if (!options(minutes.length).includes(template)) throw new Error('Ongeldige trainingsindeling.');
  const rowsOf: Record<SplitTemplate, () => (readonly GroupKey[])[]> = {
    full: () => minutes.map((_, session) => fullBodyAt(session)),
    upperLower: () => minutes.map((_, session) => upperLowerAt(session)),
    hybrid: () => hybridRows(minutes),
    ppl: () => minutes.map((_, session) => [push, pull, lower][session % 3] ?? []),
    mixed: () => [upper, lower, push, pull, lower],
  };
  return rowsOf[template]().map((row) => [...row]);
}

/** The groups of a session that is added when the week grows. */
const automatic = (count: number, session: number): GroupKey[] => [
  ...(count <= 3 ? fullBodyAt(session) : upperLowerAt(session)),
];

/** The template that an automatic split follows. */
function inForce(intake: SplitIntake): SplitTemplate {
  const template = intake.strengthLayout?.template;
  const fits = template && options(intake.minutes.length).includes(template);
  return fits ? template : recommend(intake);
}

function selection(intake: SplitIntake, session: number): GroupKey[] {
  const layout = intake.strengthLayout;
  if (layout?.mode === 'custom') return [...(layout.sessions[session]?.groups ?? [])];
  return arrangement(intake, inForce(intake))[session] ?? [];
}

function apply(intake: SplitIntake, template: SplitTemplate): void {
  const sessions = arrangement(intake, template).map((row) => ({ groups: row }));
  intake.strengthLayout = { version: 1, mode: 'custom', sessions };
}

function resize(intake: SplitIntake, count: number): StrengthLayout {
  const old = intake.strengthLayout;
  const layout: StrengthLayout = {
    version: 1,
    mode: old?.mode ?? 'auto',
    sessions: Array.from({ length: count }, (_, session) => ({
      groups: [...(old?.sessions[session]?.groups ?? automatic(count, session))],
    })),
  };
  intake.strengthLayout = layout;
  return layout;
}

function validGroups(value: unknown, chosen: boolean): boolean {
  return (
    isList(value, groups.length) &&
    all(value, (group) => hasKey(names, group)) &&
    distinct(value, (group) => group) &&
    (!chosen || value.length > 0)
  );
}

function validate(intake: Pick<Intake, 'minutes' | 'strengthLayout'>): void {
  const layout: unknown = intake.strengthLayout;
  if (layout === undefined) return;
  const valid =
    isRecord(layout) &&
    layout.version === 1 &&
    (layout.mode === 'auto' || layout.mode === 'custom') &&
    (layout.template === undefined || hasKey(templates, layout.template)) &&
    isList(layout.sessions, planLetters.length) &&
    layout.sessions.length === intake.minutes?.length &&
    all(
      layout.sessions,
      (session) => isRecord(session) && validGroups(session.groups, layout.mode === 'custom'),
    );
  if (!valid) throw new Error('Kies bij elke krachttraining minstens één spiergroep.');
}

function words(list: readonly string[], english = false): string {
  const shown = list
    .filter((group) => hasKey(names, group))
    .map((group) => (group === 'abs' ? shortAbs : names[group])[english ? 1 : 0]);
  const last = shown.pop() ?? '';
  return shown.length ? `${shown.join(', ')} & ${last}` : last;
}

function baseTitles(list: readonly GroupKey[]): Bilingual {
  const above = upper.filter((group) => list.includes(group)).length;
  const below = lower.filter((group) => list.includes(group)).length;
  if (above >= 2 && below >= 2) return FULL_BODY_TITLE;
  if (!below && above >= 4) return ['Bovenlichaam', 'Upper body'];
  if (!above && (['thighs', 'glutes', 'abs'] as const).every((group) => list.includes(group))) {
    return ['Benen, billen & buik', 'Legs, glutes & core'];
  }
  if (list.length >= 1 && list.length <= 3) return [words(list), words(list, true)];
  return OTHER_TITLE;
}

const baseTitle = (list: readonly GroupKey[], english = false): string =>
  baseTitles(list)[english ? 1 : 0];

/** The groups that the exercises of a plan train, in their order. */
function groupsOf(plan: TitledPlan | undefined): GroupKey[] {
  const trained = new Set<GroupKey>();
  for (const { id } of plan?.items ?? []) {
    const exercise = PelaLibrary.byId.get(id);
    if (exercise) trained.add(exercise.group);
  }
  return [...trained];
}

const emphasis = (list: readonly GroupKey[]): GroupKey | undefined =>
  list.find((group) => group === 'biceps' || group === 'triceps' || group === 'shoulders');

/** The person gave the session a name of their own. */
const custom = (plan: TitledPlan | undefined): boolean =>
  !!plan?.title && plan.autoTitle !== true && !/^Kracht [A-F]$/.test(plan.title);

/** The emphasis of a full-body session that carries no title of its own. */
function fullBodyEmphasis(plan: TitledPlan | undefined): GroupKey | undefined {
  const trained = groupsOf(plan);
  return baseTitles(trained) === FULL_BODY_TITLE ? emphasis(trained) : undefined;
}

function label(plan: TitledPlan | undefined, plans?: PlanSet): Bilingual {
  const base = baseTitles(groupsOf(plan));
  const extra = fullBodyEmphasis(plan);
  if (!extra) return base;
  const alike = Object.values(plans ?? {}).filter(
    (other) => !custom(other) && fullBodyEmphasis(other) === extra,
  );
  if (alike.length > 1) return base;
  const [dutch, english] = names[extra];
  return [
    `${base[0]} · extra ${dutch.toLocaleLowerCase('nl')}`,
    `${base[1]} · extra ${english.toLowerCase()}`,
  ];
}

/** The title of a plan; among other plans, equal titles are numbered. */
function title(plan: TitledPlan | undefined, letter: PlanLetter = 'A', others?: PlanSet): string {
  if (plan?.title && custom(plan)) return plan.title;
  // The plan itself counts as it is now, which may be newer than its place in the set.
  const plans = others && { ...others, [letter]: plan };
  let [dutch, english] = label(plan, plans);
  const siblings = Object.entries(plans ?? {}).filter(
    ([, other]) => (custom(other) ? other?.title : label(other, plans)[0]) === dutch,
  );
  if (siblings.length > 1) {
    const place = siblings.findIndex(([key]) => key === letter) + 1;
    dutch += ` · ${place}`;
    english += ` · ${place}`;
  }
  if (!registered.has(dutch)) {
    registered.add(dutch);
    TavoI18n.add(dutch, english);
  }
  return dutch;
}

/** Groups that no session asks for, and per session the ones that its time left out. */
function report(intake: SplitIntake, plans: Plans): { missing: GroupKey[]; omitted: GroupKey[][] } {
  const requested = intake.minutes.map((_, session) => selection(intake, session));
  return {
    missing: groups.filter((group) => !requested.some((row) => row.includes(group))),
    omitted: requested.map((row, session) => {
      const trained = groupsOf(plans[planLetters[session] ?? 'A']);
      return row.filter((group) => !trained.includes(group));
    }),
  };
}

export const TavoStrengthLayout = {
  groups: groups as readonly GroupKey[],
  upper,
  lower,
  push,
  pull,
  accessories,
  fullBody,
  names,
  templates,
  options,
  recommend,
  inForce,
  arrangement,
  automatic,
  selection,
  apply,
  resize,
  validate,
  words,
  baseTitle,
  title,
  report,
};
