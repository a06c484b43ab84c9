import { day } from '../../ground/days';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import type { CalorieEstimate, NoCalorieEstimate } from '../../training/plan/coach-core/calories';
import { activities } from '../../training/plan/coach-core/intake';
import { hasArrived } from './aim';
import type { PaceNote } from './plan';
import {
  arrival,
  dateLabel,
  dirOf,
  type EnergyIntake,
  lactating,
  milkExtra,
  rules,
  shown,
  WEEKS_PER_MONTH,
} from './rules';
import { sources } from './sources';

export type Result = CalorieEstimate | NoCalorieEstimate | null | undefined;
type Step = readonly [label: string, text: Markup];

const monthly = (pace: number): string => `${shown(pace * WEEKS_PER_MONTH, 1)} kg`;
const kcal = (value: number): string => `${shown(value)} kcal`;
/** A part in brackets or after a dot is left out with what it belongs to. */
const join = (parts: readonly (string | false)[]): string => parts.filter(Boolean).join(' · ');

function resting({ resting }: CalorieEstimate, intake: EnergyIntake): Step {
  const { weight, height, age, sex } = intake;
  return [
    say('Rustverbranding (Mifflin–St Jeor)', 'Resting energy (Mifflin–St Jeor)'),
    html`10 × ${shown(weight!, 1)} kg + ${shown(6.25, 2)} × ${shown(height!)} cm − 5 × ${age} ${say('jaar', 'years')} ${sex === 'male' ? '+ 5' : '− 161'} = <strong>${kcal(resting)}</strong>`,
  ];
}

function needs({ resting, factor, maintenance }: CalorieEstimate, intake: EnergyIntake): Step {
  const level = intake.activity && TavoI18n.t(activities[intake.activity].label);
  return [
    say('Dagelijkse behoefte', 'Daily needs'),
    html`${shown(resting)} × ${shown(factor, 3)} (${say('activiteitsfactor', 'activity factor')}${level && `: ${level}`}) = <strong>${kcal(maintenance)}</strong>`,
  ];
}

function milk(intake: EnergyIntake): Step | false {
  if (!lactating(intake)) return false;
  const how =
    intake.breastfeeding === 'exclusive'
      ? say(
          'vrijwel volledige borstvoeding: circa 500 kcal',
          'almost exclusive breastfeeding: about 500 kcal',
        )
      : say(
          'gedeeltelijke borstvoeding: ongeveer de helft van 500 kcal',
          'partial breastfeeding: about half of 500 kcal',
        );
  return [
    say('Borstvoeding', 'Breastfeeding'),
    html`+ <strong>${kcal(milkExtra(intake))}</strong> ${say('per dag voor de melkproductie', 'per day for milk production')} (${how})`,
  ];
}

function nextGoal({ next, notes }: CalorieEstimate, intake: EnergyIntake): Step | false {
  if (!next?.date || !dirOf(intake)) return false;
  const isGain = dirOf(intake) > 0;
  const required = next.required ?? 0;
  const pace = isGain
    ? `${monthly(required)} ${say('per maand nodig', 'per month needed')}`
    : `${shown(required, 2)} kg ${say('per week nodig', 'per week needed')}`;
  const limit = isGain
    ? say(
        'meer dan spiermassa realistisch groeit; Tavomi rekent met ongeveer 0,5 kg per maand',
        'more than muscle realistically grows; Tavomi plans with about 0.5 kg per month',
      )
    : say(
        `boven het veilige maximum van ${shown(next.cap, 2)} kg per week; Tavomi rekent met dat maximum`,
        `above the safe maximum of ${shown(next.cap, 2)} kg per week; Tavomi plans with that maximum`,
      );
  return [
    say('Volgende doel', 'Next goal'),
    html`${shown(next.kg, 1)} kg ${say('op', 'on')} ${dateLabel(next.date)}: ${join([pace, notes.includes('milestone-fast') && limit])}`,
  ];
}

const stays = (): Markup =>
  html`${say(
    'Je hebt je streefgewicht bereikt: geen aanpassing.',
    'You reached your target weight: no adjustment.',
  )}`;

function loss(result: CalorieEstimate, intake: EnergyIntake): Step | false {
  if (intake.goal !== 'loss') return false;
  const label = say('Afvallen', 'Weight loss');
  const { deficit, notes, floor } = result;
  if (deficit > 0) {
    const limits: readonly (readonly [note: PaceNote, text: string])[] = [
      [
        'share',
        say('begrensd op 1% van je gewicht per week', 'capped at 1% of your weight per week'),
      ],
      [
        'breastfeeding',
        say(
          'begrensd op 500 kcal per dag bij borstvoeding',
          'capped at 500 kcal per day while breastfeeding',
        ),
      ],
      [
        'postpartum',
        say(
          'maximaal 300 kcal in de eerste twee maanden na je zwangerschap',
          'at most 300 kcal in the first two months after your pregnancy',
        ),
      ],
      [
        'floor',
        say(
          `beperkt door de ondergrens van ${kcal(floor)}`,
          `limited by the floor of ${kcal(floor)}`,
        ),
      ],
    ];
    const found = limits.filter(([note]) => notes.includes(note)).map(([, text]) => ` · ${text}`);
    return [
      label,
      html`${say('Tempo', 'Pace')} ${shown(result.pace ?? 0, 2)} kg per week × ${kcal(rules.kcalPerKg)} ${say('per kg lichaamsvet', 'per kg of body fat')} ÷ 7 ${say('dagen', 'days')} = <strong>− ${kcal(deficit)}</strong> ${say('per dag', 'per day')}${found}`,
    ];
  }
  if (notes.includes('floor'))
    return [
      label,
      html`${say(
        `Onder de ${kcal(floor)} per dag eet je te weinig; daarom is er geen tekort verwerkt.`,
        `Below ${kcal(floor)} a day you would eat too little, so no deficit is applied.`,
      )}`,
    ];
  if (hasArrived(intake)) return [label, stays()];
  const { targetWeight, weight } = intake;
  if (typeof targetWeight !== 'number' || targetWeight < (weight ?? 0)) return false;
  return [
    label,
    html`${say(
      'Je streefgewicht ligt niet onder je huidige gewicht; er is geen tekort verwerkt.',
      'Your target weight is not below your current weight; no deficit is applied.',
    )}`,
  ];
}

function muscle(result: CalorieEstimate, intake: EnergyIntake): Step | false {
  if (intake.goal !== 'muscle') return false;
  const label = say('Spieropbouw', 'Muscle gain');
  if (result.surplus > 0)
    return [
      label,
      html`+ ${kcal(result.surplus)} ${say(
        `per dag: een bescheiden overschot dat past bij ongeveer ${monthly(result.pace ?? 0.1)} per maand; meer voegt vooral vet toe.`,
        `per day: a modest surplus that fits about ${monthly(result.pace ?? 0.1)} per month; more mostly adds fat.`,
      )}`,
    ];
  if (hasArrived(intake)) return [label, stays()];
  const { targetWeight, weight } = intake;
  const isReached = typeof targetWeight === 'number' && targetWeight <= (weight ?? 0);
  if (result.adjustment !== 0 || !isReached) return false;
  return [
    label,
    html`${say(
      'Je zit op of boven je streefgewicht; er is geen overschot verwerkt.',
      'You are at or above your target weight; no surplus is applied.',
    )}`,
  ];
}

function expectation(result: CalorieEstimate, intake: EnergyIntake): Step | false {
  const { eta, targetWeight, route, weeks, pace } = result;
  if (!eta || targetWeight === null) return false;
  const direction = dirOf(intake);
  const between = route.filter(({ kg }) => direction * (targetWeight - kg) > 0);
  const way =
    route.length > 1
      ? between.length > 0 &&
        ` · via ${between
          .map(({ kg, date }) => `${shown(kg, 1)} kg${date ? ` (${dateLabel(date)})` : ''}`)
          .join(', ')}`
      : ` (${say('circa', 'about')} ${shown(weeks ?? 0)} ${shown(weeks ?? 0) === '1' ? say('week bij', 'week at') : say('weken bij', 'weeks at')} ${shown(pace ?? 0, 2)} kg per week)`;
  return [
    say('Verwachting', 'Expectation'),
    html`${shown(targetWeight, 1)} kg ${arrival(eta, day())}${way}`,
  ];
}

/** The calculation with the person's own numbers; nothing without a number to explain. */
export function explain(result: Result, intake: EnergyIntake): Markup {
  if (!result || result.suggested === null) return html``;
  const isKept = intake.goal === 'health' || intake.goal === 'strength';
  const { floor, suggested } = result;
  const steps = [
    resting(result, intake),
    needs(result, intake),
    milk(intake),
    nextGoal(result, intake),
    loss(result, intake),
    muscle(result, intake),
    isKept &&
      ([
        say('Doel', 'Goal'),
        html`${say('Gewichtsbehoud: geen aanpassing.', 'Maintain weight: no adjustment.')}`,
      ] as const),
    [
      say('Dagdoel', 'Daily target'),
      html`<strong>${kcal(suggested)}</strong> (${say('afgerond op 25 kcal', 'rounded to 25 kcal')})${floor > 0 && ` · ${say('ondergrens', 'floor')} ${kcal(floor)}`}`,
    ] as const,
    expectation(result, intake),
  ].filter((step) => step !== false);
  return html`
    <details class="fold" data-fold="calorie-explanation" translate="no">
      <summary>${say('Hoe berekenen we dit?', 'How do we calculate this?')}</summary>
      <div class="stack is-tight">
        <ol class="calorie-steps">${steps.map(([label, text]) => html`<li><span>${label}</span><span>${text}</span></li>`)}</ol>
        <p class="small muted">${say(
          'De 7.000 kcal per kilo is een vuistregel: wie afvalt, verbruikt ook minder, dus meestal duurt het iets langer. Een tekort van 500 kcal per dag past bij ongeveer 0,5 kg per week; sneller dan 1 kg of 1% van je gewicht per week raden we af. De ondergrens is 1.200 kcal voor vrouwen, 1.500 kcal voor mannen en 1.800 kcal bij borstvoeding. Borstvoeding kost ongeveer 500 kcal per dag; gedeeltelijke borstvoeding telt voor de helft, omdat de hoeveelheid melk per persoon verschilt. Dit getal is een startschatting, geen meting. Kijk na een paar weken of het past bij je energie, je herstel en de lijn van je gewicht.',
          '7,000 kcal per kilo is a rule of thumb: as you lose weight you also use less energy, so it usually takes a little longer. A deficit of 500 kcal a day matches about 0.5 kg a week; we advise against going faster than 1 kg or 1% of your weight a week. The floor is 1,200 kcal for women, 1,500 kcal for men and 1,800 kcal while breastfeeding. Breastfeeding costs about 500 kcal a day; partial breastfeeding counts for half, because the amount of milk differs from person to person. This number is a starting estimate, not a measurement. After a few weeks, check whether it suits your energy, your recovery and the trend of your weight.',
        )}</p>
        ${sources()}
      </div>
    </details>`;
}
