import { isRecord } from '../ground/checks';
import type { DayString } from '../ground/days';

export const periods = [7, 30, 90, 180, 365] as const;
export const platforms = ['all', 'web', 'android', 'ios'] as const;

/** Numbers of people and of what they did; one that was not measured is absent or null. */
type Count = number | null | undefined;
type Counts = Partial<Record<string, Count>>;

/** How many of a group came back so many days after they were first seen. */
interface Return {
  horizon: number;
  pct: Count;
  returned: Count;
  eligible: Count;
}

export interface Day {
  day: DayString;
  actors: number;
  engaged: number;
  newActors: number;
}

interface Lists {
  daily: Day[];
  onboarding: { step: number; actors: number }[];
  retention: Return[];
  cohorts: (Return & { week: DayString })[];
  modules: { module: string; actors: number }[];
  views: { view: string; actors: number; count: number }[];
  features: { event: string; actors: number; count: number }[];
  platforms: { platform: string; actors: number }[];
  versions: (Counts & { platform: string; version: string })[];
  weekly: (Counts & { week: DayString })[];
  email: (Counts & { week: DayString })[];
}

/** What the database tells of everybody together. */
export interface Report extends Lists {
  schemaVersion: 2;
  generatedAt?: string;
  /** Only days that are over. */
  range: { from: DayString; to: DayString; days: number };
  totals: Counts;
  /** The same counts of as many days before. */
  previous?: Counts;
  quality: {
    comparisonCovered?: boolean;
    firstEventDay?: DayString | null;
    lastEventAt?: string | null;
    emailLastAt?: string | null;
  };
  measurement?: { optedIn: number; accounts: number; effectiveAt: string };
}

const lists: readonly (keyof Lists)[] = [
  ...(['daily', 'onboarding', 'retention', 'cohorts', 'modules', 'views'] as const),
  ...(['features', 'platforms', 'versions', 'weekly', 'email'] as const),
];

/** Nothing when the answer is of another version than this page can show. */
export function readReport(answer: unknown): Report | undefined {
  if (!isRecord(answer) || answer.schemaVersion !== 2) return undefined;
  if (![answer.range, answer.totals, answer.quality].every(isRecord)) return undefined;
  const read = lists.map((name) => [name, Array.isArray(answer[name]) ? answer[name] : []]);
  return { ...answer, ...Object.fromEntries(read) } as Report;
}

/** The days since measuring began. */
export const measuredDays = ({ daily, quality: { firstEventDay } }: Report): Day[] =>
  firstEventDay ? daily.filter(({ day }) => day >= firstEventDay) : [];

/** The top of a scale that has five lines with whole numbers. */
export const scaleTop = (values: readonly number[]): number =>
  Math.ceil(Math.max(2, ...values) / 4) * 4;

type Change = { percent: number } | 'unknown' | 'none' | 'from zero';

/** How a number changed since the period before. */
export function change({ totals, previous, quality }: Report, name: string): Change {
  const [now, before] = [totals[name], previous?.[name]];
  if (!quality.comparisonCovered || typeof now !== 'number' || typeof before !== 'number')
    return 'unknown';
  if (before === 0) return now === 0 ? 'none' : 'from zero';
  return { percent: Math.round(((now - before) / before) * 100) };
}
