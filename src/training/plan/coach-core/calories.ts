import type { DayString } from '../../../ground/days';
import { aimsTooLow, hasArrived, whyTooLow } from '../../../nutrition/energy/aim';
import {
  type DeficitPlan,
  deficit,
  type PaceNote,
  type SurplusPlan,
  surplusPlan,
  timeline,
} from '../../../nutrition/energy/plan';
import type { OpenGoal } from '../../../nutrition/energy/route';
import {
  dateLabel,
  type EnergyIntake,
  floorFor,
  lactating,
  milkExtra,
  paceCap,
  paceOfDeficit,
  rules,
  validate,
  WEEKS_PER_MONTH,
} from '../../../nutrition/energy/rules';
import { activities, profileRules } from './intake';

/** A proposed daily target with the way it was found. Energy is in kilocalories a day. */
export interface CalorieEstimate {
  resting: number;
  /** The activity factor. */
  factor: number;
  /** Without the energy for breastfeeding. */
  maintenance: number;
  /** Negative for a deficit, positive for a surplus. */
  adjustment: number;
  deficit: number;
  surplus: number;
  floor: number;
  notes: PaceNote[];
  targetWeight: number | null;
  /** Kilograms a week. */
  pace: number | null;
  weeks: number | null;
  eta: DayString | null;
  next: { kg: number; date: DayString | null; required: number | null; cap: number } | null;
  /** The goals still ahead. */
  route: OpenGoal[];
  suggested: number;
  reason: string;
  reasonEn: string;
}

/** Where an automatic number isn't appropriate, the reason why. */
export interface NoCalorieEstimate {
  suggested: null;
  reason: string;
  /** For a reason with numbers of its own in it. */
  reasonEn?: string;
}

/** Thrown when an estimate lacks something; `fields` names the intake fields to fill in. */
export class CalorieInputError extends Error {
  constructor(readonly fields?: string[]) {
    super('Vul de gegevens voor je calorieadvies in.');
  }
}

type Reason = readonly [dutch: string, english: string];
type PacedPlan = DeficitPlan | SurplusPlan;

const HIGHEST_TARGET = 6000;

const MAINTAIN: Reason = ['Schatting voor gewichtsbehoud.', 'Estimate for maintaining weight.'];
const ABOVE_TARGET: Reason = [
  'Je zit op of boven je streefgewicht; dit is je geschatte behoefte voor gewichtsbehoud.',
  'You are at or above your target weight; this is your estimated need for maintaining weight.',
];

const REACHED: Reason = [
  'Je hebt je streefgewicht bereikt. Dit is wat je ongeveer nodig hebt om op dit gewicht te blijven.',
  'You reached your target weight. This is about what you need to stay at it.',
];
const NO_ROOM: Reason = [
  'Er is geen ruimte om veilig af te vallen: minder eten dan dit is niet gezond. Met dit doel blijf je op gewicht. Met meer beweging ontstaat er wel ruimte.',
  'There is no room to lose weight safely: eating less than this is not healthy. This target keeps your weight where it is. Moving more does make room.',
];

const to25 = (kcal: number): number => Math.round(kcal / 25) * 25;
const comma = (value: number): string => String(value).replace('.', ',');
const perMonth = (pace: number): number => Math.round(pace * WEEKS_PER_MONTH * 10) / 10;

const restingOf = ({ sex, age }: EnergyIntake, weight: number, height: number): number =>
  10 * weight + 6.25 * height - 5 * age + (sex === 'male' ? 5 : -161);

/**
 * The weekly weight loss that eating enough leaves, whichever goal is next and also for who gets no
 * number; undefined where it limits nothing, or something is missing.
 */
export function slowedPace(intake: EnergyIntake): number | undefined {
  const { goal, sex, age, weight, height, activity } = intake;
  const level = activity && activities[activity];
  if (goal !== 'loss' || sex === 'unspecified' || !age || !weight || !height || !level)
    return undefined;
  const needs = restingOf(intake, weight, height) * level.factor + milkExtra(intake);
  const room = needs - floorFor(intake);
  const pace = room < rules.leastDeficit ? 0 : paceOfDeficit(Math.round(room));
  return pace < paceCap(intake) ? pace : undefined;
}

function requireInputs(intake: EnergyIntake): void {
  const missing = Object.entries(profileRules)
    .filter(([field, test]) => !test(intake[field as keyof EnergyIntake]))
    .map(([field]) => field);
  if (missing.length) throw new CalorieInputError(missing);
  validate(intake);
}

function whyNoNumber({ pregnant, sex, age, medical }: EnergyIntake): string {
  if (pregnant) {
    return 'Tijdens zwangerschap hoort energieadvies bij je prenatale begeleiding. De app berekent geen afvaldoel.';
  }
  if (sex === 'unspecified') {
    return 'De formule gebruikt een biologische geslachtsparameter. Kies een handmatig doel als die niet passend is.';
  }
  return age < 18 || medical
    ? 'Persoonlijk voedingsadvies is hier geschikter dan een automatisch getal.'
    : '';
}

function lossReason(plan: DeficitPlan): Reason {
  const { kcal, pace, cap, floor, notes, next } = plan;
  const required = plan.required ?? 0;
  if (notes.includes('floor')) {
    return [
      `Startvoorstel voor afvallen, begrensd door de ondergrens van ${floor} kcal per dag.`,
      `Starting proposal for weight loss, limited by the floor of ${floor} kcal per day.`,
    ];
  }
  if (next?.date) {
    const { kg } = next;
    const date = dateLabel(next.date);
    if (notes.includes('milestone-fast')) {
      return [
        `Je doel van ${comma(kg)} kg op ${date} vraagt ${comma(required)} kg per week. Tavomi rekent met het veilige maximum van ${comma(cap)} kg per week: circa ${kcal} kcal per dag onder je behoefte.`,
        `Your goal of ${kg} kg on ${date} needs ${required} kg per week. Tavomi plans with the safe maximum of ${cap} kg per week: about ${kcal} kcal per day below your needs.`,
      ];
    }
    if (kcal < rules.leastDeficit) {
      return [
        `Voor je doel van ${comma(kg)} kg op ${date} is nauwelijks een tekort nodig: dit is ongeveer wat je verbruikt.`,
        `Your goal of ${kg} kg on ${date} needs hardly any deficit: this is about what you use.`,
      ];
    }
    return [
      `Afgestemd op je doel van ${comma(kg)} kg op ${date}: circa ${kcal} kcal per dag onder je behoefte (${comma(pace)} kg per week).`,
      `Tuned to your goal of ${kg} kg on ${date}: about ${kcal} kcal per day below your needs (${pace} kg per week).`,
    ];
  }
  if (notes.includes('postpartum')) {
    return [
      'Rustig startvoorstel: een klein tekort van maximaal 300 kcal per dag.',
      'Gentle starting proposal: a small deficit of at most 300 kcal per day.',
    ];
  }
  return [
    `Startvoorstel voor afvallen: ongeveer ${comma(pace)} kg per week, circa ${kcal} kcal onder je geschatte behoefte.`,
    `Starting proposal for weight loss: about ${pace} kg per week, roughly ${kcal} kcal below your estimated needs.`,
  ];
}

function muscleReason({ kcal, pace, required, notes, next }: SurplusPlan): Reason {
  if (!kcal) return ABOVE_TARGET;
  if (next?.date) {
    const { kg } = next;
    const date = dateLabel(next.date);
    if (notes.includes('milestone-fast')) {
      const needed = perMonth(required ?? 0);
      return [
        `Je doel van ${comma(kg)} kg op ${date} vraagt ${comma(needed)} kg per maand; spiermassa groeit hooguit ongeveer 0,5 kg per maand. Tavomi rekent met een overschot van ${kcal} kcal per dag.`,
        `Your goal of ${kg} kg on ${date} needs ${needed} kg per month; muscle grows at most about 0.5 kg per month. Tavomi plans with a surplus of ${kcal} kcal per day.`,
      ];
    }
    const monthly = perMonth(pace);
    return [
      `Afgestemd op je doel van ${comma(kg)} kg op ${date}: circa ${kcal} kcal per dag boven je behoefte (${comma(monthly)} kg per maand).`,
      `Tuned to your goal of ${kg} kg on ${date}: about ${kcal} kcal per day above your needs (${monthly} kg per month).`,
    ];
  }
  return [
    `Bescheiden startvoorstel voor spieropbouw: circa ${kcal} kcal boven onderhoud.`,
    `Modest starting proposal for muscle gain: about ${kcal} kcal above maintenance.`,
  ];
}

function breastfeedingReason(intake: EnergyIntake, adjustment: number): Reason {
  const milk: Reason =
    intake.breastfeeding === 'exclusive'
      ? [
          'Onderhoudsschatting plus 500 kcal voor de melkproductie bij vrijwel volledige borstvoeding.',
          'Maintenance estimate plus 500 kcal for milk production with almost exclusive breastfeeding.',
        ]
      : [
          'Onderhoudsschatting plus 250 kcal voor de melkproductie bij gedeeltelijke borstvoeding (ongeveer de helft van volledige borstvoeding).',
          'Maintenance estimate plus 250 kcal for milk production with partial breastfeeding (about half of exclusive breastfeeding).',
        ];
  const deficit: Reason =
    adjustment < 0
      ? [
          'Een tekort van hoogstens 500 kcal per dag is verwerkt; nooit onder 1.800 kcal per dag.',
          'A deficit of at most 500 kcal per day is included; never below 1,800 kcal per day.',
        ]
      : ['Geen automatisch tekort.', 'No automatic deficit.'];
  const differs: Reason = [
    'Hoeveel melk je maakt verschilt per persoon; kijk na enkele weken naar je gewichtstrend en je melkproductie.',
    'How much milk you make differs per person; look at your weight trend and milk supply after a few weeks.',
  ];
  return [`${milk[0]} ${deficit[0]} ${differs[0]}`, `${milk[1]} ${deficit[1]} ${differs[1]}`];
}

interface Adjustment {
  kcal: number;
  reason: Reason;
  plan?: PacedPlan;
}

/** What the goal adds to or takes from the needs. */
function adjust(
  intake: EnergyIntake & { weight: number },
  bmi: number,
  base: number,
  today: DayString | undefined,
): Adjustment {
  const { goal, weight, targetWeight } = intake;
  if (hasArrived(intake)) return { kcal: 0, reason: REACHED };
  if (goal === 'loss' && bmi >= rules.minBmi) {
    if (typeof targetWeight === 'number' && targetWeight >= weight) {
      return {
        kcal: 0,
        reason: [
          'Je streefgewicht ligt niet onder je huidige gewicht; dit is je geschatte behoefte voor gewichtsbehoud.',
          'Your target weight is not below your current weight; this is your estimated need for maintaining weight.',
        ],
      };
    }
    const plan = deficit(intake, base, today);
    if (plan.reached) return { kcal: 0, reason: REACHED };
    if (slowedPace(intake) === 0) {
      const notes = [...new Set<PaceNote>([...plan.notes, 'floor'])];
      return { kcal: 0, reason: NO_ROOM, plan: { ...plan, kcal: 0, pace: 0, notes } };
    }
    return { kcal: 0 - plan.kcal, reason: lossReason(plan), plan };
  }
  if (goal === 'muscle' && !lactating(intake)) {
    if (typeof targetWeight === 'number' && targetWeight <= weight) {
      return { kcal: 0, reason: ABOVE_TARGET };
    }
    const plan = surplusPlan(intake, today);
    return { kcal: plan.kcal, reason: muscleReason(plan), plan };
  }
  return { kcal: 0, reason: MAINTAIN };
}

/**
 * A starting estimate of the energy a person needs a day (Mifflin and St Jeor, 1990), lowered or
 * raised toward the goal.
 */
export function calories(
  intake: EnergyIntake | null | undefined,
  today?: DayString,
): CalorieEstimate | NoCalorieEstimate {
  if (!intake) throw new CalorieInputError();
  requireInputs(intake);
  const { weight, height, activity } = intake;
  if (weight === null || height === null || activity === null) throw new CalorieInputError();
  const refusal = whyNoNumber(intake);
  if (refusal) return { suggested: null, reason: refusal };
  if (aimsTooLow(intake)) {
    const [dutch, english] = whyTooLow(intake);
    return { suggested: null, reason: dutch, reasonEn: english };
  }

  const bmi = weight / (height / 100) ** 2;
  const resting = restingOf(intake, weight, height);
  const { factor } = activities[activity];
  const maintenance = resting * factor;
  const base = maintenance + milkExtra(intake);
  const floor = floorFor(intake);
  const { kcal, reason, plan } = adjust({ ...intake, weight }, bmi, base, today);
  const suggested = to25(base + kcal);
  if (bmi < rules.minBmi || suggested < floor || suggested > HIGHEST_TARGET) {
    return {
      suggested: null,
      reason:
        'Bij deze uitkomst geeft de app geen automatisch caloriegetal. Laat je behoefte persoonlijk bepalen; je kunt een afgesproken doel handmatig invullen.',
    };
  }
  const course = timeline(intake, kcal, today, slowedPace(intake));
  const [dutch, english] = lactating(intake) ? breastfeedingReason(intake, kcal) : reason;
  const next = plan?.next;
  return {
    resting: Math.round(resting),
    factor,
    maintenance: to25(maintenance),
    adjustment: kcal,
    deficit: Math.max(0, -kcal),
    surplus: Math.max(0, kcal),
    floor,
    notes: plan?.notes ?? [],
    targetWeight: intake.targetWeight ?? null,
    pace: course?.pace ?? plan?.pace ?? null,
    weeks: course?.weeks ?? null,
    eta: course?.eta ?? null,
    next:
      next && plan
        ? { kg: next.kg, date: next.date, required: plan.required, cap: plan.cap }
        : null,
    route: plan?.open ?? [],
    suggested,
    reason: dutch,
    reasonEn: english,
  };
}
