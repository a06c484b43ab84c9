import { validDate } from '../../ground/days';
import { bmiOf, type EnergyIntake, isKnown, lactating, rules, shown, shownBmi } from './rules';

export type Aim = Pick<EnergyIntake, 'goal' | 'targetWeight' | 'height' | 'milestones'>;

/** The lowest weight that somebody who wants to lose weight is on the way to. */
function lowestAim({ goal, targetWeight, milestones = [] }: Aim): number | null {
  if (goal !== 'loss') return null;
  const dated = milestones.filter(({ date }) => validDate(date)).map(({ kg }) => kg);
  const aims = [targetWeight, ...dated].filter(isKnown);
  return aims.length > 0 ? Math.min(...aims) : null;
}

/** Whether weight loss would end in underweight. Nothing leads there: no number, route or date. */
export function aimsTooLow(intake: Aim): boolean {
  const bmi = bmiOf(lowestAim(intake), intake.height);
  return bmi !== null && bmi < rules.minBmi;
}

type Person = Aim & Pick<EnergyIntake, 'weight' | 'age' | 'medical' | 'pregnant' | 'breastfeeding'>;

/** Whether this person should not aim for another weight now: then nothing is said of how fast it goes. */
export function hasNoPace(intake: Person): boolean {
  const { goal, pregnant, age, medical, weight, height } = intake;
  if (pregnant || age < 18 || medical) return true;
  if (goal === 'muscle') return lactating(intake);
  const bmi = bmiOf(weight, height);
  return goal === 'loss' && ((bmi !== null && bmi < rules.minBmi) || aimsTooLow(intake));
}

/** Why such a goal can't be followed, in both languages. */
export function whyTooLow(intake: Aim): readonly [dutch: string, english: string] {
  const aim = lowestAim(intake) ?? 0;
  const kg = shown(aim, 1);
  const bmi = shownBmi(bmiOf(aim, intake.height) ?? 0);
  const [dutch, english] =
    aim === intake.targetWeight
      ? ['streefgewicht', 'target weight']
      : ['tussendoel', 'interim goal'];
  return [
    `Een ${dutch} van ${kg} kg komt bij jouw lengte overeen met een BMI van ${bmi}, onder de gezonde ondergrens van 18,5. Kies een hoger ${dutch} of overleg met een diëtist.`,
    `${english === 'interim goal' ? 'An' : 'A'} ${english} of ${kg} kg corresponds to a BMI of ${bmi} at your height, below the healthy lower bound of 18.5. Choose a higher ${english} or consult a dietitian.`,
  ];
}

/** Whether the target was reached, and the weight has only swung since. */
export const hasArrived = ({
  targetWeight,
  reached = [],
}: Pick<EnergyIntake, 'targetWeight' | 'reached'>): boolean =>
  isKnown(targetWeight) && reached.includes(targetWeight);
