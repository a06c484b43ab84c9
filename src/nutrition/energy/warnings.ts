import { type DayString, day } from '../../ground/days';
import { say } from '../../language';
import { slowedPace } from '../../training/plan/coach-core/calories';
import { aimsTooLow, hasArrived, hasNoPace, whyTooLow } from './aim';
import { attempt } from './known';
import { type RouteLine, route, routeSteps } from './route';
import {
  arrival,
  bmiOf,
  comfortablePace,
  dateLabel,
  type EnergyIntake,
  isKnown,
  isSlight,
  lactating,
  milkExtra,
  paceCap,
  postpartum,
  rules,
  safePace,
  shown,
  shownBmi,
  WEEKS_PER_MONTH,
  type WeightGoal,
} from './rules';

export type WarningCode =
  | 'pregnant'
  | 'young'
  | 'medical'
  | 'current-underweight'
  | 'postpartum'
  | 'breastfeeding'
  | 'above-current'
  | 'underweight'
  | 'long-road'
  | 'fast-milestone'
  | 'missed-milestone'
  | 'below-current'
  | 'muscle-large';

/** Something unwise, unrealistic or outside what is calculated, in the language of the interface. */
export interface CalorieWarning {
  code: WarningCode;
  text: string;
}

interface WarningOptions {
  today?: DayString;
  /** false leaves out the goals of the route, for a screen that lists them. */
  route?: boolean;
  /** The dated goals of an intake that carries none itself. */
  milestones?: readonly WeightGoal[];
}

/** An intake while it is being filled in: what is missing is not judged. */
type UnfinishedIntake = Pick<EnergyIntake, 'goal'> & Partial<EnergyIntake>;
type Warning = CalorieWarning | false | undefined;

const warn = (code: WarningCode, dutch: string, english: string): CalorieWarning => ({
  code,
  text: say(dutch, english),
});

/** What speaks against weight loss, whatever the target is. */
function aboutThePerson(intake: EnergyIntake): Warning[] {
  const { pregnant, age, medical, medicalAssumed, weight, height } = intake;
  const bmi = bmiOf(weight, height);
  return [
    pregnant &&
      warn(
        'pregnant',
        'Tijdens een zwangerschap is afvallen geen doel in Tavomi. Bespreek gewicht en voeding met je verloskundige of arts.',
        'During pregnancy, weight loss is not a goal in Tavomi. Discuss weight and nutrition with your midwife or doctor.',
      ),
    Number.isInteger(age) &&
      age < 18 &&
      warn(
        'young',
        'Onder de 18 jaar berekent Tavomi geen calorie- of afvaldoel. Bespreek een passend gewicht met je huisarts of een diëtist.',
        'Under 18, Tavomi does not calculate a calorie or weight-loss target. Discuss a suitable weight with your GP or a dietitian.',
      ),
    medical &&
      !medicalAssumed &&
      warn(
        'medical',
        'Bij een medische beperking of eetstoornis berekent Tavomi geen automatisch afvaldoel. Persoonlijk advies van een arts of diëtist past hier beter.',
        'With a medical condition or eating disorder, Tavomi does not calculate an automatic weight-loss target. Personal advice from a doctor or dietitian fits better here.',
      ),
    bmi !== null &&
      bmi < rules.minBmi &&
      warn(
        'current-underweight',
        `Bij je huidige gewicht (BMI ${shownBmi(bmi)}) berekent Tavomi geen afvaldoel. Bespreek een passend doel met een diëtist.`,
        `At your current weight (BMI ${shownBmi(bmi)}), Tavomi does not calculate a weight-loss target. Discuss a suitable goal with a dietitian.`,
      ),
    !hasNoPace(intake) && aboutBirth(intake),
  ];
}

function aboutBirth(intake: EnergyIntake): Warning {
  if (postpartum(intake)) {
    return warn(
      'postpartum',
      'In de eerste twee maanden na je zwangerschap houdt Tavomi het tekort klein: maximaal 300 kcal per dag.',
      'In the first two months after your pregnancy, Tavomi keeps the deficit small: at most 300 kcal per day.',
    );
  }
  if (!lactating(intake)) return undefined;
  const extra = shown(milkExtra(intake));
  const exclusive = intake.breastfeeding === 'exclusive';
  const [dutch, english] = exclusive
    ? ['vrijwel volledig', 'almost exclusive']
    : ['gedeeltelijk, ongeveer de helft', 'partial, about half'];
  return warn(
    'breastfeeding',
    `Je geeft borstvoeding. Tavomi telt ${extra} kcal per dag voor de melkproductie mee (${dutch}), houdt het tekort op hoogstens 500 kcal en gaat nooit onder 1.800 kcal, zodat je melkproductie op peil blijft.`,
    `You are breastfeeding. Tavomi adds ${extra} kcal per day for milk production (${english}), keeps the deficit at 500 kcal at most and never goes below 1,800 kcal, so your milk supply stays up.`,
  );
}

/** What is wrong with a target for weight loss. */
function aboutLossTarget(intake: EnergyIntake, target: number, today: DayString): Warning[] {
  const { weight } = intake;
  const { weeks, pace } = wayTo(intake, target, today);
  const months = Math.floor(weeks / WEEKS_PER_MONTH);
  const kg = shown(target, 1);
  const hasStep = route(intake, today).open.length > 1;
  return [
    isKnown(weight) &&
      target >= weight &&
      !hasArrived(intake) &&
      warn(
        'above-current',
        `Je streefgewicht (${kg} kg) ligt niet onder je huidige gewicht (${shown(weight, 1)} kg). Kies een lager streefgewicht, of kies Fitter worden als je je gewicht wilt behouden.`,
        `Your target weight (${kg} kg) is not below your current weight (${shown(weight, 1)} kg). Choose a lower target, or choose Get fitter if you want to maintain your weight.`,
      ),
    aimsTooLow(intake) && warn('underweight', ...whyTooLow(intake)),
    !hasNoPace(intake) &&
      weeks > rules.longRoadWeeks &&
      !isSlight(pace) &&
      warn(
        'long-road',
        `Bij een veilig tempo van ongeveer ${shown(pace, 2)} kg per week duurt dit ruim ${months} maanden. Dat is prima${hasStep ? '.' : ', maar een tussendoel houdt het overzichtelijk.'}`,
        `At a safe pace of about ${shown(pace, 2)} kg per week this takes over ${months} months. That is fine${hasStep ? '.' : ', but an interim target keeps it manageable.'}`,
      ),
  ];
}

/** How long it takes: as the daily target counts on it, or at a safe pace while there is none. */
function wayTo(
  intake: EnergyIntake,
  target: number,
  today: DayString,
): { weeks: number; pace: number } {
  const gap = (intake.weight ?? 0) - target;
  const safe = Math.min(safePace(intake), slowedPace(intake) ?? Number.POSITIVE_INFINITY);
  if (gap <= 0 || safe === 0) return { weeks: 0, pace: safe };
  const result = attempt(intake, today);
  const weeks = result?.deficit === 0 ? 0 : (result?.weeks ?? gap / safe);
  return { weeks, pace: weeks > 0 ? gap / weeks : 0 };
}

/** The first goal of the route that is too fast, and the first that has passed. */
function aboutRoute(intake: EnergyIntake, today: DayString): Warning[] {
  const steps = hasNoPace(intake) ? [] : routeSteps(intake, today);
  const first = (level: RouteLine['level']) => steps.find((step) => step.level === level);
  const fast = first('fast');
  const late = first('late');
  const label = (date: DayString | null | undefined): string => (date ? dateLabel(date) : '');
  // Where eating enough makes it slower than the safe maximum, that pace and its date are no promise.
  const isSlowed = slowedPace(intake) !== undefined;
  const cap = shown(paceCap(intake), 2);
  const possible = fast?.eta ? arrival(fast.eta, today) : '';
  const calm = shown(comfortablePace(intake), 2);
  return [
    fast &&
      warn(
        'fast-milestone',
        `Je doel van ${shown(fast.kg, 1)} kg op ${label(fast.date)} vraagt ongeveer ${shown(fast.pace ?? 0, 2)} kg per week. Meer dan 0,5–1 kg (of 1% van je gewicht) per week is niet realistisch en niet verstandig${isSlowed ? '.' : `; Tavomi rekent met het veilige maximum van ${cap} kg per week. Haalbaar ${possible}, bij ${calm} kg per week.`}`,
        `Your goal of ${shown(fast.kg, 1)} kg on ${label(fast.date)} needs about ${shown(fast.pace ?? 0, 2)} kg per week. More than 0.5–1 kg (or 1% of your weight) per week is neither realistic nor advisable${isSlowed ? '.' : `; Tavomi plans with the safe maximum of ${cap} kg per week. Achievable ${possible}, at ${calm} kg per week.`}`,
      ),
    late &&
      warn(
        'missed-milestone',
        `Je doel van ${shown(late.kg, 1)} kg op ${label(late.date)} is verstreken. Kies een nieuwe datum, dan klopt je caloriedoel weer.`,
        `Your goal of ${shown(late.kg, 1)} kg on ${label(late.date)} has passed. Choose a new date so your calorie target is right again.`,
      ),
  ];
}

function aboutMuscleTarget({ weight, reached }: EnergyIntake, target: number): Warning {
  if (!isKnown(weight)) return undefined;
  if (target <= weight) {
    if (reached?.includes(target)) return undefined;
    return warn(
      'below-current',
      `Voor spieropbouw past een streefgewicht onder je huidige gewicht (${shown(weight, 1)} kg) niet. Laat het leeg of kies Afvallen.`,
      `For muscle gain, a target below your current weight (${shown(weight, 1)} kg) does not fit. Leave it empty or choose Lose weight.`,
    );
  }
  return (
    target > rules.muscleMax * weight &&
    warn(
      'muscle-large',
      'Meer dan 10% boven je huidige gewicht is meer dan een jaar spieropbouw bij een realistisch tempo van 0,25–0,5 kg per maand; een groot deel zou vet zijn. Kies een tussendoel.',
      'More than 10% above your current weight is over a year of muscle gain at a realistic 0.25–0.5 kg per month; much of it would be fat. Choose an interim target.',
    )
  );
}

/** What the person should know before a weight goal is proposed or kept. */
export function warnings(
  unfinished: UnfinishedIntake,
  options: WarningOptions = {},
): CalorieWarning[] {
  const { today = day(), route: withRoute = true } = options;
  const milestones = unfinished.milestones ?? options.milestones;
  const intake = { ...unfinished, milestones } as EnergyIntake;
  const { goal, targetWeight } = intake;
  const found: Warning[] = [];
  if (goal === 'loss') {
    found.push(...aboutThePerson(intake));
    if (isKnown(targetWeight)) {
      found.push(...aboutLossTarget(intake, targetWeight, today));
      if (withRoute) found.push(...aboutRoute(intake, today));
    }
  }
  if (goal === 'muscle' && isKnown(targetWeight)) {
    found.push(aboutMuscleTarget(intake, targetWeight));
  }
  return found.filter((one) => !!one);
}
