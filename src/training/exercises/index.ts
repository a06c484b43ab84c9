import { exerciseTable } from './table';
import {
  type ApparatusKey,
  apparatus,
  type EquipmentKey,
  equipment,
  type FamilyKey,
  families,
  type GroupKey,
  groups,
  type Pattern,
} from './tables';

export type { EquipmentKey, FamilyKey, GroupKey } from './tables';

export interface Exercise {
  /** Group key, "_" and the place in its group's table: kept in logbooks, never changes. */
  readonly id: string;
  readonly name: string;
  readonly group: GroupKey;
  /** The group's label. */
  readonly area: string;
  /** The muscles it trains, as shown. */
  readonly target: string;
  readonly family: FamilyKey;
  readonly pattern: Pattern;
  readonly equipment: readonly EquipmentKey[];
  readonly apparatus: ApparatusKey;
  readonly level: 1 | 2 | 3;
  /** One side at a time: repetitions or seconds count per side. */
  readonly perSide: boolean;
  readonly dumbbells: 0 | 1 | 2;
  /** Held for seconds instead of counted. */
  readonly timed: boolean;
  readonly kind: 'core' | 'body' | 'compound' | 'isolation';
  /** Range of repetitions, or of seconds when `timed`. */
  readonly min: number;
  readonly max: number;
  /** What to note as the load. */
  readonly load: string;
  readonly supine: boolean;
  readonly prone: boolean;
  /** An article elsewhere about this exercise. */
  readonly source?: string;
  /** Empty until `texts` has brought the written instructions; so are `tip` and `focusCue`. */
  readonly steps: readonly string[];
  /** The first three steps in one text. */
  readonly tip: string;
  /** The point of form to watch. */
  readonly focusCue: string;
}

const machines: ReadonlySet<string> = new Set(['legcurl', 'legext', 'calfmachine', 'legpress']);
const cables: ReadonlySet<string> = new Set([
  'high',
  'low',
  'adjustable',
  'double',
  'handle',
  'rope',
  'ankle',
]);

const setOf = (...keys: FamilyKey[]): ReadonlySet<FamilyKey> => new Set(keys);
/** Movements of several joints at once. */
export const compoundFamilies = setOf(
  'press',
  'pushup',
  'row',
  'bentrow',
  'pulldown',
  'pullup',
  'inverted',
  'overhead',
  'landpress',
  'squat',
  'lunge',
  'lateral',
  'stepup',
  'hinge',
  'bridge',
);
const onTheBack = setOf(
  'press',
  'fly',
  'bridge',
  'deadbug',
  'crunch',
  'reversecrunch',
  'legraise',
  'situp',
  'skull',
  'slidecurl',
);
const faceDown = setOf('legcurl', 'yraise');
const held = setOf('plank', 'sideplank', 'carry');
const oneSided = setOf('deadbug', 'birddog', 'rotation', 'chop', 'clam', 'kickback');

const oneSidedName =
  /Eén|Single-arm|Afwisselende|lunge|split squat|Step-up|Zijlig|Side plank|Pallof|carry|kickback|abduct|Clamshell|curl op schuin|arm achter romp/iu;
const oneSidedExactName =
  /B-stance|Fire hydrant|met steun|Concentration|Cross-body|Hoge cable curl/u;
const oneDumbbellName =
  /Goblet|pullover|Sumo|glute bridge|hip thrust|overhead extension|Concentration|Zijliggende/iu;
/** The bridges that rest their load on the hips. */
const hipLoadedName = /hip thrust|^Dumbbell glute bridge$|^Barbell glute bridge$/iu;
const hipThrustArticle = 'https://doi.org/10.1519/SSC.0b013e31822fa09d';

const secondsLoad = 'Vul seconden in. Bij eenzijdige oefeningen geldt de tijd per kant.';
const weightLoad =
  '0 kg = alleen lichaamsgewicht. Bij dumbbells noteer je het gewicht van één dumbbell; Tavomi telt er twee als je er in elke hand één hebt. Bij een halter telt de stang mee. Bij een kabel of hefboom noteer je de ingestelde extra belasting.';

function apparatusOf(keys: readonly string[]): ApparatusKey {
  if (keys.some((key) => machines.has(key))) return 'machine';
  return keys.some((key) => cables.has(key)) ? 'cable' : 'free';
}

function repetitions(group: GroupKey, timed: boolean): [min: number, max: number] {
  if (timed) return [15, 40];
  if (group === 'abs') return [6, 12];
  return ['calves', 'biceps', 'triceps', 'shoulders'].includes(group) ? [10, 15] : [8, 15];
}

function hipLoad(keys: readonly EquipmentKey[]): string {
  if (keys.includes('bar')) return 'Noteer het totale gewicht van stang en schijven.';
  if (keys.includes('db')) return 'Noteer het gewicht van de dumbbell.';
  return '0 kg = alleen lichaamsgewicht. Met een dumbbell noteer je dat gewicht; met een halter tel je stang en schijven op.';
}

function kindOf(group: GroupKey, family: FamilyKey, bare: boolean): Exercise['kind'] {
  if (group === 'abs') return 'core';
  if (bare) return 'body';
  return compoundFamilies.has(family) ? 'compound' : 'isolation';
}

const listed = (): Exercise[] =>
  (Object.keys(groups) as GroupKey[]).flatMap((group) =>
    exerciseTable[group].map(([name, family, needs, target, level], row): Exercise => {
      const keys = needs ? (needs.split(',') as EquipmentKey[]) : [];
      const timed = held.has(family);
      const perSide =
        oneSidedName.test(name) || oneSided.has(family) || oneSidedExactName.test(name);
      const hipLoaded = family === 'bridge' && hipLoadedName.test(name);
      const [min, max] = repetitions(group, timed);
      return {
        id: `${group}_${String(row + 1).padStart(2, '0')}`,
        name,
        group,
        area: groups[group],
        target,
        family,
        pattern: families[family],
        equipment: keys,
        apparatus: apparatusOf(keys),
        level,
        perSide,
        dumbbells: keys.includes('db') ? (perSide || oneDumbbellName.test(name) ? 1 : 2) : 0,
        timed,
        kind: kindOf(group, family, keys.length === 0),
        min,
        max,
        load: hipLoaded ? hipLoad(keys) : timed ? secondsLoad : weightLoad,
        supine: onTheBack.has(family),
        prone: faceDown.has(family),
        ...(hipLoaded && { source: hipThrustArticle }),
        steps: [],
        tip: '',
        focusCue: '',
      };
    }),
  );

let all: readonly Exercise[] | undefined;
let byId: ReadonlyMap<string, Exercise> | undefined;

let texts: Promise<void> | undefined;

/**
 * Brings the written instructions, which are large, into the exercises: `steps`, `tip` and
 * `focusCue`. Screens that show them wait for this; asking again costs nothing, and a failed load
 * is tried again.
 */
function loadTexts(): Promise<void> {
  texts ??= import('./texts').then(
    ({ addTexts }) => addTexts(PelaLibrary.all),
    (error) => {
      texts = undefined;
      throw error;
    },
  );
  return texts;
}

export const PelaLibrary = {
  version: 1,
  /**
   * Every exercise, by group and then by its place in the group's table. Worked out for whoever asks
   * first: the application opens without them.
   */
  get all(): readonly Exercise[] {
    all ??= listed();
    return all;
  },
  get byId(): ReadonlyMap<string, Exercise> {
    byId ??= new Map(PelaLibrary.all.map((exercise) => [exercise.id, exercise]));
    return byId;
  },
  groups,
  equipment,
  apparatus,
  families,
  apparatusOf,
  texts: loadTexts,
};
