import {
  all,
  distinct,
  type Fields,
  hasKey,
  isBoolean,
  isList,
  isNumber,
  isRecord,
} from '../../ground/checks';
import { type DayString, validDate } from '../../ground/days';
import { copy } from '../../ground/settled';
import type { Logbook } from '../../logbook/types';
import type { Coaching, PainRegion } from '../plan/coach-core/types';

/** Body regions with their Dutch and English labels, in the order in which they are offered. */
export const regions = {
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

/** Shown with an injury; it rules out the same exercises whichever side it is on. */
export const sides = {
  left: ['Links', 'Left'],
  right: ['Rechts', 'Right'],
  both: ['Beide kanten / midden', 'Both sides / centre'],
} as const;

export interface Injury {
  id: string;
  region: InjuryRegion;
  side: keyof typeof sides;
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

/** `legacy` marks a pain region of the intake, which is edited there. */
export interface ActiveInjury extends Omit<Injury, 'consentAt' | 'updatedAt'> {
  legacy?: true;
}

/** What the person fills in. */
export type InjuryInput = Pick<Injury, 'region' | 'side' | 'started' | 'cleared' | 'needsCare'>;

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
    hasKey(sides, value.side) &&
    validDate(value.started) &&
    validDate(value.consentAt) &&
    isBoolean(value.cleared) &&
    isBoolean(value.needsCare) &&
    (value.ended === null || (validDate(value.ended) && value.ended >= value.started)) &&
    isNumber(value.updatedAt, 0, 1e15)
  );
}

export function validate(record: unknown): void {
  if (record === undefined) return;
  const valid =
    isRecord(record) &&
    record.version === 1 &&
    isList(record.entries, 200) &&
    all(record.entries, validEntry) &&
    distinct(record.entries as Fields[], (entry) => entry.id) &&
    distinct(
      (record.entries as Fields[]).filter((entry) => entry.ended === null),
      (entry) => entry.region,
    );
  if (!valid) throw new Error('Ongeldige blessureregistratie.');
}

export type InjuryState = Pick<Logbook, 'injuries' | 'coaching' | 'onboarding' | 'profile'>;

export const regionOf = (pain: PainRegion): InjuryRegion => (pain === 'pelvis' ? 'hip' : pain);
const legacyId = (pain: PainRegion): string => `intake-${pain}`;

/**
 * The intake that counts. Complaints hold from the moment they are told: until there is a plan, those
 * of the unfinished questions do, as somebody may train in the meantime.
 */
export function told({
  coaching,
  onboarding,
  profile,
}: InjuryState): Pick<Coaching, 'intake' | 'startDate'> | undefined {
  if (coaching) return coaching;
  const intake = onboarding?.training?.intake;
  return intake && { intake, startDate: profile.startDate };
}

/** The injuries that have not ended, then the pain regions of the intake. */
export function active(state: InjuryState): ActiveInjury[] {
  const own = state.injuries?.entries.filter((entry) => entry.ended === null) ?? [];
  const answers = told(state);
  if (!answers) return own;
  const { intake, startDate } = answers;
  // Unfinished answers were checked loosely.
  const known = intake.pain.filter((pain) => hasKey(regions, regionOf(pain)));
  const legacy = known.map(
    (pain): ActiveInjury => ({
      id: legacyId(pain),
      region: regionOf(pain),
      side: 'both',
      started: startDate,
      cleared: intake.cleared === true,
      needsCare: false,
      ended: null,
      legacy: true,
    }),
  );
  return [...own, ...legacy];
}

/** A copy to change, with its list of injuries. */
function draftOf(logbook: Logbook): { next: Logbook; entries: Injury[] } {
  const next = copy(logbook);
  next.injuries ??= { version: 1, entries: [] };
  return { next, entries: next.injuries.entries };
}

/**
 * What was filled in, on top of what another device made of the injury since the form showed `before`.
 * Where only that device changed whether somebody may train, the more careful answer counts.
 */
export function mergeInput(before: InjuryInput, input: InjuryInput, now: InjuryInput): InjuryInput {
  const mine = <Field extends keyof InjuryInput>(field: Field): InjuryInput[Field] =>
    input[field] === before[field] ? now[field] : input[field];
  return {
    region: mine('region'),
    side: mine('side'),
    started: mine('started'),
    cleared: input.cleared && (!before.cleared || now.cleared),
    needsCare: input.needsCare || (!before.needsCare && now.needsCare),
  };
}

/** Registers an injury, or edits the one with that id. */
export function upsert(
  logbook: Logbook,
  input: InjuryInput,
  id: string | null | undefined,
  today: DayString,
): Logbook {
  const { next, entries } = draftOf(logbook);
  const old = id ? entries.find((entry) => entry.id === id) : undefined;
  if (id && !old) throw new Error('Open de blessure opnieuw.');
  if (old && old.ended !== null) throw new Error('Deze blessure is al beëindigd.');
  const { region, side, started } = input;
  if (!validDate(today) || !validDate(started) || started > today) {
    throw new Error('Kies een geldige startdatum, uiterlijk vandaag.');
  }
  // An entry that stays where it is can always be edited: alarm symptoms must never be refused.
  if (old?.region !== region && active(next).some((injury) => injury.region === region)) {
    throw new Error('Dit lichaamsdeel staat al bij je actieve blessures. Pas die melding aan.');
  }
  const entry: Injury = {
    id: old?.id ?? crypto.randomUUID(),
    region,
    side,
    started,
    consentAt: old?.consentAt ?? today,
    cleared: input.cleared === true,
    needsCare: input.needsCare === true,
    ended: null,
    updatedAt: Date.now(),
  };
  if (old) Object.assign(old, entry);
  else entries.push(entry);
  validate(next.injuries);
  return next;
}

/** Training with the complaints of the intake was talked through with a healthcare professional. */
export function agree(logbook: Logbook): Logbook {
  const next = copy(logbook);
  const answers = told(next);
  if (answers) answers.intake.cleared = true;
  return next;
}

/** Ends an active injury; a pain region of the intake becomes an injury of the past. */
export function end(logbook: Logbook, id: string, today: DayString): Logbook {
  const { next, entries } = draftOf(logbook);
  const answers = told(next);
  const pain = answers?.intake.pain.find((one) => legacyId(one) === id);
  const own = entries.find((entry) => entry.id === id && entry.ended === null);
  if (!validDate(today) || (!pain && (!own || today < own.started))) {
    throw new Error('Open de blessure opnieuw.');
  }
  const changes = { ended: today, updatedAt: Date.now() };
  if (answers && pain) {
    const { intake, startDate } = answers;
    intake.pain = intake.pain.filter((one) => one !== pain);
    entries.push({
      id: crypto.randomUUID(),
      region: regionOf(pain),
      side: 'both',
      started: startDate > today ? today : startDate,
      consentAt: today,
      cleared: intake.cleared === true,
      needsCare: false,
      ...changes,
    });
  } else if (own) {
    Object.assign(own, changes);
  }
  validate(next.injuries);
  return next;
}
