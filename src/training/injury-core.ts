import {
  all,
  distinct,
  type Fields,
  hasKey,
  isBoolean,
  isList,
  isNumber,
  isRecord,
} from '../app/logbook/checks';
import { type DayString, validDate } from '../app/logbook/days';
import { type Joint, type JointLoad, jointLoads } from './exercise-joints';

/** Body regions with their Dutch and English labels, in the order in which they are offered. */
const regions = {
  shoulder: ['Schouder', 'Shoulder'],
  elbow: ['Elleboog', 'Elbow'],
  wrist: ['Pols / hand', 'Wrist / hand'],
  back: ['Rug', 'Back'],
  hip: ['Heup / bekken', 'Hip / pelvis'],
  knee: ['Knie', 'Knee'],
  ankle: ['Enkel / voet', 'Ankle / foot'],
  leg: ['Been (hele been)', 'Leg (whole leg)'],
  neck: ['Nek', 'Neck'],
} as const;
export type InjuryRegion = keyof typeof regions;

/** Exercises of the fixed starter plans, by their id in the library. */
const aliases: Readonly<Record<string, string>> = {
  squat2: 'thighs_01',
  lowrow: 'back_01',
  lowrow_single: 'back_02',
  lowrow_pause: 'back_03',
  pulldown2: 'back_04',
  pulldown_single: 'back_05',
  pulldown_pause: 'back_04',
  incline: 'chest_14',
  curl: 'thighs_20',
  extension: 'thighs_18',
  kneelift: 'abs_02',
  deadbug_taps: 'abs_03',
  deadbug_reach: 'abs_05',
  birddog: 'back_25',
  sidebridge: 'abs_19',
};

export interface Injury {
  id: string;
  region: InjuryRegion;
  side: 'left' | 'right' | 'both';
  started: DayString;
  consentAt: DayString;
  /** Adapted strength training was discussed with a healthcare professional. */
  cleared: boolean;
  /** Alarm symptoms were reported. */
  needsCare: boolean;
  /** null while the injury is active. */
  ended: DayString | null;
  updatedAt: number;
}

/** The logbook field `injuries`. */
export interface Injuries {
  version: 1;
  entries: Injury[];
}

function validEntry(value: unknown): boolean {
  return (
    isRecord(value) &&
    typeof value.id === 'string' &&
    /^[\w-]{1,100}$/.test(value.id) &&
    hasKey(regions, value.region) &&
    /^(left|right|both)$/.test(String(value.side)) &&
    validDate(value.started) &&
    validDate(value.consentAt) &&
    isBoolean(value.cleared) &&
    isBoolean(value.needsCare) &&
    (value.ended === null || (validDate(value.ended) && value.ended >= value.started)) &&
    isNumber(value.updatedAt, 0, 1e15)
  );
}

function validate(record: unknown): void {
  if (record === undefined) return;
  const valid =
    isRecord(record) &&
    record.version === 1 &&
    isList(record.entries, 200) &&
    all(record.entries, validEntry) &&
    distinct(record.entries as Fields[], (entry) => entry.id);
  if (!valid) throw new Error('Ongeldige blessureregistratie.');
}

/** The joints of an exercise; null for one that isn't known. */
function load(id: string): JointLoad | null {
  return jointLoads.get(Object.hasOwn(aliases, id) ? (aliases[id] ?? id) : id) ?? null;
}

/** An exercise without a known load counts as affected by every injury. */
function affects({ region }: Pick<Injury, 'region'>, of: JointLoad | null): boolean {
  if (!of) return true;
  const joints: readonly Joint[] = region === 'leg' ? ['hip', 'knee', 'ankle'] : [region];
  return joints.some((joint) => of.direct.includes(joint) || of.support.includes(joint));
}

export const TavoInjuryCore = { regions, aliases, validate, load, affects };
