import type { CookingTimer } from './record';
import { LONGEST_TIMER, MOST_TIMERS } from './record';

/** Only a sentence with one of these asks to wait. */
const waiting = new RegExp(
  `\\b(${[
    'kook|kookt|koken|bak|bakt|bakken|braad|braadt|rooster|roosteren|grill|grillen|laat|sudder',
    'sudderen|stoof|stoven|stoom|stomen|pocheer|pocheren|roerbak|roerbakken|fruit|warm|warmt',
    'verwarm|opwarmen|meewarmen|meebakken|meekoken|inkoken|garen|gaar|rust|rusten|week|weken',
    'marineer|marineren|wacht|wachten|koel|koelen|afkoelen|vries|vriezen|bevriezen|bewaar|bewaren',
    'zet|staan|slinken|opstijven|trekken|rijzen',
    'bake|bakes|baking|boil|boils|boiling|cook|cooks|cooking|roast|roasting|simmer|simmering|fry',
    'frying|steam|poach|rest|resting|soak|soaking|marinate|marinating|wait|chill|chilling|freeze',
    'freezing|leave|let|stand|heat|heating|toast|toasting|reduce|wilt|firm|prove|steep|laatste|last',
  ].join('|')})\\b`,
  'i',
);
/** These only tell how long something takes. */
const estimate =
  /\b(reken|rekenen|duurt|duren|kost|voorbereiding|voorbereiden|takes|allow|prep)\b/i;

const hoursAndMinutes =
  /(\d+)\s*(?:uur|hours?)\s*(?:(?:en|and)\s*)?(\d+)\s*(?:minuten|minuut|minutes?)/gi;
const duration =
  /(?<![\d/.,])(\d+(?:[.,]\d+)?)(?:\s*[-–]\s*(\d+(?:[.,]\d+)?))?\s*(minuten|minuut|mins?\b|minutes?\b|uur|uren|hours?\b|seconden|seconde|seconds?\b)/gi;

/** "2 minuten korter dan op de verpakking staat" is no length by itself. */
const compared = /^\s*(?:korter|langer|minder|less|longer|shorter)\b/i;

/** "1 uur en 15 minuten" is one length, not two. */
const merged = (step: string): string =>
  step.replace(
    hoursAndMinutes,
    (_, hours, minutes) => `${Number(hours) * 60 + Number(minutes)} minuten`,
  );

function sentenceAt(text: string, place: number): string {
  const end = text.indexOf('.', place);
  return text.slice(text.lastIndexOf('.', place - 1) + 1, end < 0 ? undefined : end + 1);
}

const secondsIn = (unit: string): number =>
  /uur|uren|hour/i.test(unit) ? 3600 : /sec/i.test(unit) ? 1 : 60;

interface StepTimer extends Pick<CookingTimer, 'id' | 'step' | 'seconds'> {
  range: boolean;
}

/** Every time that one step asks to wait. */
function timersOf(step: string, index: number): StepTimer[] {
  const text = merged(step);
  const found: StepTimer[] = [];
  for (const match of text.matchAll(duration)) {
    const [, from, to, unit] = match;
    const sentence = sentenceAt(text, match.index);
    if (!waiting.test(sentence) || estimate.test(sentence)) continue;
    if (compared.test(text.slice(match.index + match[0].length))) continue;
    const seconds = Math.round(Number((to ?? from)!.replace(',', '.')) * secondsIn(unit!));
    if (seconds <= 0 || seconds > LONGEST_TIMER) continue;
    const id = `step-${index}-${found.length}`;
    found.push({ id, step: index, seconds, range: to !== undefined });
  }
  return found;
}

/** The timers that the steps of a recipe name themselves, in Dutch or English. */
export const stepTimers = (steps: readonly string[]): StepTimer[] =>
  steps.flatMap(timersOf).slice(0, MOST_TIMERS);
