import {
  all,
  distinct,
  hasKey,
  isBoolean,
  isList,
  isNumber,
  isRecord,
  isWhole,
} from '../../../ground/checks';
import { validate as validateWeightGoal } from '../../../nutrition/energy/rules';
import { type EquipmentKey, PelaLibrary } from '../../exercises';
import { PelaSports } from '../../sports/sports';
import { TavoStrengthIndex } from '../../strength-index';
import { TavoTrainingWeek } from '../../week/week-core';
import { TavoStrengthLayout } from '../split-core';
import { type ActivityLevel, type GymStyle, type Intake, planLetters } from './types';

/** Daily movement outside sport: the factor multiplies resting energy. */
export const activities: Readonly<Record<ActivityLevel, { factor: number; label: string }>> = {
  sedentary: { factor: 1.2, label: 'Vooral zittend; weinig dagelijkse beweging' },
  light: { factor: 1.375, label: 'Zittend werk; regelmatig wandelen of licht bewegen' },
  moderate: { factor: 1.55, label: 'Veel lopen/staan en regelmatig sporten' },
  active: { factor: 1.725, label: 'Zwaar lichamelijk werk of veel intensieve beweging' },
};

export const gymStyles: readonly GymStyle[] = ['machines', 'mixed', 'free'];

/** What a gym is assumed to have. */
export const gymEquipment: readonly EquipmentKey[] = [
  'db',
  'bar',
  'ez',
  'plates',
  'rack',
  'bench',
  'incline',
  'decline',
  'legcurl',
  'legext',
  'high',
  'low',
  'adjustable',
  'double',
  'handle',
  'rope',
  'ankle',
  'band',
  'pullup',
  'step',
  'ball',
  'kettlebell',
  'calfmachine',
  'legpress',
];

export const defaults = (): Intake => ({
  goal: 'health',
  sex: 'female',
  age: 30,
  weight: 82,
  height: 170,
  activity: 'light',
  experience: 'beginner',
  pregnant: false,
  pregnancyWeek: 0,
  postpartumMonths: null,
  breastfeeding: 'none',
  medical: false,
  cleared: false,
  pain: [],
  sleep: 'normal',
  equipment: [],
  minutes: [30, 30],
  cycleWeeks: 8,
  running: 1,
});

/** The style in force: at home the equipment alone decides. */
export function gymStyle(
  intake: Pick<Intake, 'trainingPlace' | 'gymStyle'> | null | undefined,
): GymStyle {
  const style = intake?.trainingPlace === 'gym' ? intake.gymStyle : undefined;
  return style && gymStyles.includes(style) ? style : 'mixed';
}

export const openTime = (
  intake: Pick<Intake, 'openTime'> | null | undefined,
  sport: string,
): boolean => Array.isArray(intake?.openTime) && intake.openTime.includes(sport);

const oneOf =
  (...values: unknown[]) =>
  (value: unknown): boolean =>
    values.includes(value);
const nullOr =
  (test: (value: unknown) => boolean) =>
  (value: unknown): boolean =>
    value === null || test(value);
const within =
  (least: number, most: number) =>
  (value: unknown): boolean =>
    isNumber(value, least, most);
const whole =
  (least: number, most: number) =>
  (value: unknown): boolean =>
    isWhole(value, least, most);

const isSessionMinutes = whole(15, 120);
/** Of the strength sessions in a week, or those of another sport. */
export const areMinutes = (value: unknown): value is number[] =>
  isList(value, planLetters.length) && all(value, isSessionMinutes);

/** What every intake must hold, and within which bounds. */
export const profileRules = {
  goal: oneOf('health', 'strength', 'muscle', 'loss'),
  sex: oneOf('female', 'male', 'unspecified'),
  age: whole(16, 100),
  weight: within(35, 300),
  height: within(130, 220),
  activity: (value: unknown): boolean => hasKey(activities, value),
  pregnant: isBoolean,
  medical: isBoolean,
  breastfeeding: oneOf('none', 'exclusive', 'mixed'),
};

const intakeRules: Partial<Record<keyof Intake, (value: unknown) => boolean>> = {
  ...profileRules,
  weight: nullOr(profileRules.weight),
  height: nullOr(profileRules.height),
  activity: nullOr(profileRules.activity),
  experience: oneOf('beginner', 'regular', 'experienced'),
  pregnancyWeek: whole(0, 42),
  postpartumMonths: nullOr(whole(0, 36)),
  cleared: isBoolean,
  sleep: oneOf('low', 'normal'),
  pain: (value) =>
    Array.isArray(value) && all(value, oneOf('shoulder', 'back', 'knee', 'pelvis', 'wrist')),
  equipment: (value) =>
    Array.isArray(value) &&
    all(value, (key) => hasKey(PelaLibrary.equipment, key)) &&
    distinct(value, (key) => key),
  minutes: areMinutes,
  cycleWeeks: oneOf(8, 10),
  running: oneOf(0, 1, 2),
};

function validateSports({ sports, openTime: open, minutes, pregnant }: Intake): void {
  const valid =
    isRecord(sports) &&
    Object.keys(sports).length > 0 &&
    Object.entries(sports).every(
      ([sport, sessions]) =>
        hasKey(PelaSports.byId, sport) && areMinutes(sessions) && sessions.length > 0,
    );
  if (!valid) throw new Error('Controleer je sporten en sessieduur.');
  const strength = sports.strength ?? [];
  if (strength.length !== minutes.length || strength.some((time, at) => time !== minutes[at])) {
    throw new Error('De krachttrainingstijden moeten overeenkomen met je gekozen sessies.');
  }
  const openSport = (sport: unknown): boolean =>
    hasKey(PelaSports.byId, sport) && PelaSports.byId[sport]?.timing === 'open';
  if (
    open !== undefined &&
    !(Array.isArray(open) && all(open, openSport) && distinct(open, (sport) => sport))
  ) {
    throw new Error('Controleer welke sporten een vrije duur hebben.');
  }
  if (pregnant && (sports.boxing || sports.kickboxing)) {
    throw new Error(
      'Boksen en kickboksen worden tijdens zwangerschap niet automatisch ingepland. Kies een andere activiteit.',
    );
  }
}

/** Returns the same intake, or throws what the person has to change. */
export function validateIntake(intake: Intake): Intake {
  if (intake) {
    validateWeightGoal(intake);
    const { medicalAdviceAccepted = false, medicalAssumed = '' } = intake;
    if (!isBoolean(medicalAdviceAccepted) || typeof medicalAssumed !== 'string') {
      throw new Error('Ongeldige bevestiging van het gezondheidsadvies.');
    }
    if (intake.strengthBenchmarks !== undefined) {
      TavoStrengthIndex.validateAnchors(intake.strengthBenchmarks);
    }
    TavoStrengthLayout.validate(intake);
    TavoTrainingWeek.validate(intake);
    if (intake.trainingPlace !== undefined && !oneOf('home', 'gym')(intake.trainingPlace)) {
      throw new Error('Kies thuis of sportschool.');
    }
    if (intake.gymStyle !== undefined && !gymStyles.includes(intake.gymStyle)) {
      throw new Error('Kies hoe je in de sportschool traint.');
    }
  }
  const complete =
    isRecord(intake) && Object.entries(intakeRules).every(([field, test]) => test(intake[field]));
  if (!complete) throw new Error('Controleer je profiel en beschikbare trainingstijd.');
  if (intake.sports !== undefined) validateSports(intake);
  return intake;
}
