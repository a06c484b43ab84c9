import { addDays, type DayString, monday, ordinal } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { sinceTold, workedTo } from '../../nutrition/energy/known';
import { PelaSports } from '../../training/sports/sports';
import { amount } from '../charts/amount';
import { sportRecords, strengthSeries } from '../charts/series';
import { type WeightSummary, weighInsUpTo, weightSummary } from '../weight-route/summary';

type Topic = 'weight' | 'strength' | 'training' | 'start';

export interface Lead {
  topic: Topic;
  sentence: Markup;
  more?: string | undefined;
}

const dated = (date: DayString, today: DayString): string =>
  formatDay(date, {
    day: 'numeric',
    month: 'long',
    ...(date.slice(0, 4) !== today.slice(0, 4) && { year: 'numeric' }),
  });

/** What is told first is about the last four weeks. */
const since = (today: DayString): DayString => addDays(today, -27);

/** What is left to the next milestone, while it lies ahead. */
function wayToGo(
  logbook: Logbook,
  { latest, target, direction }: WeightSummary,
  today: DayString,
): string | undefined {
  if (!latest || !target || !direction || target.date < today) return undefined;
  const left = direction === 'down' ? latest.kg - target.kg : target.kg - latest.kg;
  const aim = `${amount(target.kg)} kg`;
  if (left <= 0 && !workedTo(logbook, target.kg, direction === 'up' ? 1 : -1, today))
    return undefined;
  if (left <= 0) return say(`Je doel van ${aim} is bereikt.`, `You reached your goal of ${aim}.`);
  const on = dated(target.date, today);
  // A few grams from the goal are not nothing.
  const kg = `${amount(Math.max(0.1, left))} kg`;
  return say(
    `Nog ${kg} tot ${aim}, je doel voor ${on}.`,
    `${kg} to go to ${aim}, your goal for ${on}.`,
  );
}

/** For who wants another weight; three weigh-ins over two weeks are the least that tells something. */
function aboutWeight(logbook: Logbook, today: DayString): Lead | undefined {
  const summary = weightSummary(logbook, today);
  if (!summary.direction) return undefined;
  const past = sinceTold(weighInsUpTo(logbook, today), logbook);
  const counting = past.filter(({ date }) => date >= logbook.profile.startDate);
  const counted = counting.length >= 3 ? counting : past;
  const [first] = counted;
  const latest = counted.at(-1);
  if (!first || !latest || counted.length < 3) return undefined;
  if (latest.date < since(today) || ordinal(latest.date) - ordinal(first.date) < 14)
    return undefined;
  const change = latest.kg - first.kg;
  const on = dated(first.date, today);
  const kg = `${amount(Math.abs(change))} kg`;
  const more = wayToGo(logbook, summary, today);
  const topic = 'weight';
  if (Math.abs(change) < 0.5)
    return {
      topic,
      more,
      sentence: html`${say('Je gewicht is', 'Your weight has been')} <em>${say('stabiel', 'steady')}</em> ${say('sinds', 'since')} ${on}.`,
    };
  const than = change < 0 ? say('lichter', 'lighter') : say('zwaarder', 'heavier');
  return {
    topic,
    more,
    sentence: html`${say('Je bent', 'You are')} <em>${kg} ${than}</em> ${say('dan op', 'than on')} ${on}.`,
  };
}

/** Every day on which something was noted, of whatever kind. */
const noted = ({ sessions, activities = [], runs, weights, tracker }: Logbook): DayString[] =>
  [sessions, activities, runs, weights, tracker.entries, tracker.water].flatMap((kind) =>
    kind.map(({ date }) => date),
  );

/** For who keeps track without a change to tell: no kilograms come first, and no promises either. */
function aboutKeeping(logbook: Logbook, today: DayString, hasWeight: boolean): Lead | undefined {
  const days = noted(logbook).filter((date) => date <= today);
  if (days.length < 3) return undefined;
  const below = say('Je grafieken vind je hieronder.', 'Your charts are below.');
  // Where weight and food are for others, keeping track of them is nothing to praise or to ask for.
  if (TavoLifeCore.leftInPeace(logbook) && !TavoLifeCore.pregnant(logbook))
    return { topic: 'start', sentence: html`${below}` };
  if (!days.some((date) => date >= since(today)))
    return {
      topic: 'start',
      sentence: html`${say('Je laatste vier weken zijn', 'Your last four weeks are')} <em>${say('nog leeg', 'still empty')}</em>.`,
      more: say(
        'Wat je eerder deed, blijft staan. Ga verder wanneer het jou weer past.',
        'What you did before stays. Pick it up again when it suits you.',
      ),
    };
  return {
    topic: 'start',
    sentence: html`${say('Fijn dat je', 'It helps that you')} <em>${say('bijhoudt', 'keep track')}</em> ${say('hoe het met je gaat', 'of how you are doing')}.`,
    more:
      hasWeight && TavoLifeCore.pregnant(logbook)
        ? say(
            'Je lichaam verandert in een zwangerschap, en daar hoort geen streefgewicht bij. Je metingen vind je hieronder.',
            'Your body changes during a pregnancy, and no target weight belongs to that. Your measurements are below.',
          )
        : below,
  };
}

function aboutStrength(logbook: Logbook, today: DayString): Lead | undefined {
  const weeks = strengthSeries(logbook, today).filter(({ strength }) => strength !== null);
  const [first] = weeks;
  const latest = weeks.at(-1);
  if (!first || !latest || weeks.length < 3 || latest.date < monday(since(today))) return undefined;
  const percent = Math.round((latest.strength! / first.strength! - 1) * 100);
  if (percent < 1) return undefined;
  return {
    topic: 'strength',
    sentence: html`${say('Je krachtindex staat', 'Your strength index is')} <em>${percent}% ${say('hoger', 'higher')}</em> ${say('dan in de week van', 'than in the week of')} ${dated(first.date, today)}.`,
  };
}

function aboutTraining(logbook: Logbook, today: DayString): Lead | undefined {
  const isRecent = ({ date }: { date: DayString }) => date >= since(today) && date <= today;
  const sports = PelaSports.all.filter(({ id }) => id !== 'strength');
  const count =
    logbook.sessions.filter(isRecent).length +
    sports.flatMap(({ id }) => sportRecords(logbook, id, today)).filter(isRecent).length;
  if (count === 0) return undefined;
  const times = count === 1 ? say('één keer', 'once') : say(`${count} keer`, `${count} times`);
  return {
    topic: 'training',
    sentence: html`${say('Je hebt', 'You trained')} <em>${times}</em> ${say('getraind in de afgelopen vier weken.', 'in the past four weeks.')}`,
  };
}

/** The change that matters most to this person, in their own numbers. */
export function leadOf(logbook: Logbook, today: DayString, charts: readonly string[]): Lead {
  const isTraining = charts.some((id) => !['weight', 'calories', 'water'].includes(id));
  const lead =
    (charts.includes('weight') && aboutWeight(logbook, today)) ||
    (charts.includes('strength') && aboutStrength(logbook, today)) ||
    (isTraining && aboutTraining(logbook, today)) ||
    aboutKeeping(logbook, today, charts.includes('weight'));
  return (
    lead || {
      topic: 'start',
      sentence: html`${say('Hier zie je straks', 'Here you will see')} <em>${say('wat er verandert', 'what changes')}</em>.`,
      more: TavoLifeCore.leftInPeace(logbook)
        ? undefined
        : say(
            'Elke training en elke meting die je bewaart, telt mee.',
            'Every workout and every measurement you save counts.',
          ),
    }
  );
}
