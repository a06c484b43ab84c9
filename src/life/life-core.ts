// Three doors ask about somebody's health, and what was told last counts, at whichever door:
//   the coach                      `coaching.intake`, and `onboarding.training.intake` while it is under way
//   the questions about calories   `onboarding.nutrition.answers`, where every answer is text
//   "Mijn situatie"                `healthProfile`
// Each begins with what the others heard. `changes-core.ts`, and `plan-store.ts` at the end of the coach's
// questions, tell the others or let go of what they heard. Whatever is said of weight or food asks `care` first.

import { isBoolean, isRecord } from '../ground/checks';
import {
  addDays,
  addMonths,
  type DayString,
  day as localDay,
  ordinal,
  validDate,
} from '../ground/days';
import type { Logbook } from '../logbook/types';
import type { Breastfeeding, Coaching, Intake } from '../training/plan/coach-core/types';

/** What the person shared about pregnancy, recovery and breastfeeding; '' means not given. */
export interface HealthProfile {
  version: 1;
  situation: 'unknown' | 'none' | 'pregnant' | 'recovery';
  dueDate: DayString | '';
  endedDate: DayString | '';
  breastfeeding: 'unknown' | Breastfeeding;
  /** From this day the app asks once whether the preferences still fit. */
  checkAfter: DayString | '';
  /** The day of the last explicit consent to keep these details. */
  consentAt: DayString | '';
  /**
   * The day on which another situation ended, with what that did to a body; '' when none was told before.
   * It holds with the consent it was kept with: older versions renew that alone, and then the consent counts.
   */
  since?: { day: DayString | ''; consentAt: DayString | '' };
  /** The training preferences must be looked at again before training goes on. */
  trainingReview: boolean;
}

export interface TrainingPause {
  version: 1;
  active: boolean;
  started: DayString;
  /** The day from which the person is invited to review the pause; '' for an open-ended one. */
  until: DayString | '';
  remind: boolean;
  /** Ties a reminder on the phone to the pause it was made for. */
  token: string;
}

/** The part of the logbook that the life situation reads. */
export interface LifeLogbook {
  healthProfile?: HealthProfile;
  trainingPause?: TrainingPause;
  coaching?: Coaching | null;
  onboarding?: Logbook['onboarding'];
}

type Maybe<T> = T | null | undefined;

/** An average month, in days. */
const MONTH_DAYS = 30.4375;
const SITUATIONS: readonly unknown[] = ['unknown', 'none', 'pregnant', 'recovery'];
const BREASTFEEDING: readonly unknown[] = ['unknown', 'none', 'mixed', 'exclusive'];
/** Contact with a partner or a bag is never planned during pregnancy. */
const UNSUITABLE_IN_PREGNANCY = ['boxing', 'kickboxing'];

const limit = (value: number, low: number, high: number): number =>
  Math.min(high, Math.max(low, value));
const dayOrEmpty = (value: unknown): boolean => value === '' || validDate(value);

const isFeeding = (breastfeeding: unknown): breastfeeding is 'mixed' | 'exclusive' =>
  breastfeeding === 'mixed' || breastfeeding === 'exclusive';

/** A pregnancy, the time after it, or milk that is given. */
const isSituation = ({ situation, breastfeeding }: HealthProfile): boolean =>
  situation === 'pregnant' || situation === 'recovery' || isFeeding(breastfeeding);

/** What was told in the questions about calories, of those who never shared their situation. */
function heard(logbook: Maybe<LifeLogbook>): Partial<Intake> {
  const { pregnant, breastfeeding } = logbook?.onboarding?.nutrition?.answers ?? {};
  return {
    ...(pregnant === 'true' && { pregnant: true, postpartumMonths: null }),
    ...(isFeeding(breastfeeding) && { breastfeeding }),
  };
}

function health(logbook: Maybe<LifeLogbook>): HealthProfile {
  if (logbook?.healthProfile) return { ...logbook.healthProfile };
  const intake: Partial<Intake> = { ...logbook?.coaching?.intake, ...heard(logbook) };
  const recovering = typeof intake.postpartumMonths === 'number';
  return {
    version: 1,
    situation: intake.pregnant ? 'pregnant' : recovering ? 'recovery' : 'unknown',
    dueDate: '',
    endedDate: '',
    breastfeeding: intake.breastfeeding ?? 'unknown',
    checkAfter: '',
    consentAt: '',
    trainingReview: false,
  };
}

/** What was shared holds, also where the answers given to the coach are older. */
const pregnant = (logbook: Maybe<LifeLogbook>): boolean => health(logbook).situation === 'pregnant';

function validProfile(value: unknown): boolean {
  if (!isRecord(value)) return false;
  const {
    situation,
    dueDate,
    endedDate,
    checkAfter,
    consentAt,
    since = { day: '', consentAt: '' },
  } = value;
  return (
    value.version === 1 &&
    SITUATIONS.includes(situation) &&
    BREASTFEEDING.includes(value.breastfeeding) &&
    [dueDate, endedDate, checkAfter].every(dayOrEmpty) &&
    isRecord(since) &&
    [since.day, since.consentAt].every(dayOrEmpty) &&
    validDate(consentAt) &&
    isBoolean(value.trainingReview) &&
    (situation === 'pregnant' || (dueDate === '' && checkAfter === '')) &&
    (situation === 'recovery' || endedDate === '')
  );
}

function validPause(value: unknown): boolean {
  if (!isRecord(value)) return false;
  const { started, until } = value;
  return (
    value.version === 1 &&
    isBoolean(value.active) &&
    isBoolean(value.remind) &&
    validDate(started) &&
    (until === '' || (validDate(until) && until >= started)) &&
    typeof value.token === 'string' &&
    /^[A-Za-z0-9-]{1,80}$/.test(value.token)
  );
}

function validate<L extends LifeLogbook>(logbook: L): L {
  if (logbook.healthProfile !== undefined && !validProfile(logbook.healthProfile)) {
    throw new Error('Ongeldige situatievoorkeuren.');
  }
  if (logbook.trainingPause !== undefined && !validPause(logbook.trainingPause)) {
    throw new Error('Ongeldige trainingspauze.');
  }
  return logbook;
}

const paused = (logbook: Maybe<LifeLogbook>): boolean => logbook?.trainingPause?.active === true;

const needsReview = (logbook: Maybe<LifeLogbook>): boolean =>
  logbook?.healthProfile?.trainingReview === true;

function promptDue(logbook: Maybe<LifeLogbook>, on: DayString = localDay()): boolean {
  const profile = logbook?.healthProfile;
  return profile?.situation === 'pregnant' && profile.checkAfter !== '' && profile.checkAfter <= on;
}

function pauseDue(logbook: Maybe<LifeLogbook>, on: DayString = localDay()): boolean {
  const pause = logbook?.trainingPause;
  return pause?.active === true && pause.until !== '' && pause.until <= on;
}

function pregnancyWeek(dueDate: DayString | '', on: DayString): number {
  if (!dueDate) return 0;
  return limit(40 - Math.ceil((ordinal(dueDate) - ordinal(on)) / 7), 0, 42);
}

/** Without an end date no recovery time is assumed: it counts as the first month. */
function monthsSince(endedDate: DayString | '', on: DayString): number {
  if (!endedDate) return 0;
  return limit(Math.floor((ordinal(on) - ordinal(endedDate)) / MONTH_DAYS), 0, 36);
}

/**
 * Takes sports that are never planned during pregnancy out of an intake. Left in, they would make
 * the whole intake invalid, and the pregnancy could not be recorded.
 */
function dropUnsuitableSports(intake: Intake): void {
  const unsuitable = (sport: string): boolean => UNSUITABLE_IN_PREGNANCY.includes(sport);
  if (intake.sports) {
    const kept = Object.entries(intake.sports).filter(([sport]) => !unsuitable(sport));
    if (kept.length) intake.sports = Object.fromEntries(kept);
    else delete intake.sports;
  }
  if (intake.openTime) intake.openTime = intake.openTime.filter((sport) => !unsuitable(sport));
  if (intake.weekPreferences) {
    intake.weekPreferences = {
      ...intake.weekPreferences,
      fixed: intake.weekPreferences.fixed.filter(
        ({ task }) => !unsuitable(task.split('_')[1] ?? ''),
      ),
    };
  }
}

/** What somebody told of a condition themselves. */
const toldMedical = ({ medical, medicalAssumed }: Intake): boolean => medical && !medicalAssumed;

/** Takes back what was only assumed of a condition. */
function asTold({ medicalAssumed, ...intake }: Intake): Intake {
  return medicalAssumed ? { ...intake, medical: false } : intake;
}

/** Reckons with a condition while the situation isn't known. */
const assumeMedical = (logbook: Maybe<LifeLogbook>, intake: Intake): Intake =>
  toldMedical(intake)
    ? intake
    : { ...intake, medical: true, medicalAssumed: logbook?.coaching?.startDate ?? localDay() };

function withSituation(intake: Intake, profile: HealthProfile, on: DayString): Intake {
  const { situation, breastfeeding } = profile;
  const isPregnant = situation === 'pregnant';
  return {
    ...intake,
    pregnant: isPregnant,
    pregnancyWeek: isPregnant ? pregnancyWeek(profile.dueDate, on) : 0,
    postpartumMonths: situation === 'recovery' ? monthsSince(profile.endedDate, on) : null,
    breastfeeding: breastfeeding === 'unknown' ? 'none' : breastfeeding,
  };
}

/** The intake with the situation in it that was told; without one, the given intake. */
function applyIntake(
  logbook: Maybe<LifeLogbook>,
  intake: Intake,
  on: DayString = localDay(),
): Intake {
  const profile = logbook?.healthProfile;
  const news = heard(logbook);
  if (!profile && Object.keys(news).length === 0) return intake;
  const told = profile?.situation === 'unknown' ? assumeMedical(logbook, intake) : asTold(intake);
  const next = profile ? withSituation(told, profile, on) : { ...intake, ...news };
  if (next.pregnant) {
    if (next.goal === 'loss') next.goal = 'health';
    dropUnsuitableSports(next);
  }
  return next;
}

/** Only a profile that rules out both pregnancy and breastfeeding allows an automatic target. */
function calorieReview(logbook: Maybe<LifeLogbook>): boolean {
  const profile = logbook?.healthProfile;
  return !!profile && (profile.situation !== 'none' || profile.breastfeeding !== 'none');
}

/** Told to the coach, or in the questions about calories, where every answer is text. */
interface Told {
  age?: unknown;
  medical?: unknown;
  medicalAssumed?: unknown;
}
const isYoung = ({ age }: Told): boolean => Number(age) >= 16 && Number(age) < 18;
const hasCondition = ({ medical }: Told): boolean => String(medical) === 'true';
const caredFor = (told: Told): boolean => isYoung(told) || hasCondition(told);

/** What the coach heard, also in questions that were left halfway. */
const coachHeard = (logbook: Maybe<LifeLogbook>): Intake[] =>
  [logbook?.coaching?.intake, logbook?.onboarding?.training?.intake].filter(
    (intake) => intake !== undefined,
  );

/** What weight and food are left in peace for; 'untold' for who would rather not say, or removed it. */
export type Care = 'situation' | 'young' | 'medical' | 'untold';

/**
 * Why weight and food are between somebody and who cares for them: a pregnancy and the time after it, an
 * age under 18, a medical condition or an eating disorder; nothing for who told of none. No calorie target is
 * worked out for them, and nothing praises, asks or reminds about weight and calories either.
 */
function care(logbook: Maybe<LifeLogbook>): Care | undefined {
  const told: Told[] = [...coachHeard(logbook), logbook?.onboarding?.nutrition?.answers ?? {}];
  if (pregnant(logbook) || calorieReview(logbook))
    return isSituation(health(logbook)) ? 'situation' : 'untold';
  if (told.some(isYoung)) return 'young';
  const conditions = told.filter(hasCondition);
  if (conditions.length === 0) return undefined;
  return conditions.every(({ medicalAssumed }) => medicalAssumed) ? 'untold' : 'medical';
}

/** Whatever is said of somebody's weight or food has to ask this first. */
const leftInPeace = (logbook: Maybe<LifeLogbook>): boolean => care(logbook) !== undefined;

const hasSituation = (logbook: Maybe<LifeLogbook>): boolean =>
  !!logbook?.healthProfile || isSituation(health(logbook));

/** From when a weight is somebody's own doing; '' when no other situation was ever told. */
const ownSince = ({ healthProfile }: LifeLogbook): DayString | '' => {
  const { consentAt = '', since } = healthProfile ?? {};
  return since?.consentAt === consentAt ? since.day : consentAt;
};

const pregnancyRelevant = (logbook: Maybe<LifeLogbook>): boolean =>
  logbook?.coaching?.intake.sex !== 'male' || hasSituation(logbook);

export const TavoLifeCore = {
  date: validDate,
  today: (): DayString => localDay(),
  addDays,
  addMonths,
  health,
  pregnant,
  validate,
  paused,
  needsReview,
  promptDue,
  pauseDue,
  isFeeding,
  isSituation,
  toldMedical,
  asTold,
  assumeMedical,
  applyIntake,
  calorieReview,
  isYoung,
  coachHeard,
  caredFor,
  care,
  leftInPeace,
  hasSituation,
  ownSince,
  pregnancyRelevant,
};
