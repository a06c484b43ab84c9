import { addDays, type DayString, day, monday, weekday } from '../../../ground/days';
import { since } from '../../../ground/unread';
import type { Logbook } from '../../../logbook/types';
import { TavoModules } from '../../../modules/registry';
import { PelaCoachCore } from '../../../training/plan/coach-core';
import { type Intake, type Plans, planLetters } from '../../../training/plan/coach-core/types';
import { sportsDone } from '../../../training/sports/sport-tasks';
import { PelaSports } from '../../../training/sports/sports';
import { mealSlot } from './meals';
import { type AgendaEvent, type PlannedMeal, type TimeString, validate } from './record';

/** One training that can be planned; its name is Dutch. */
export interface AgendaTask {
  id: string;
  name: string;
  minutes: number;
  /** The duration is up to the person. */
  open?: boolean;
}

export interface SportMoment extends AgendaTask {
  kind: 'sport';
  key: string;
  task: string;
  date: DayString;
  time: TimeString;
  skipped: boolean;
  done: boolean;
  /** On another day or at another time than every week. */
  moved?: true;
  /** Of the sample data. */
  historical?: true;
}

export interface MealMoment extends PlannedMeal {
  kind: 'meal';
  key: string;
}

/** One item of a day; worked out every time, never stored. */
export type AgendaOccurrence = SportMoment | MealMoment;

type Planner = Pick<
  Logbook,
  'agenda' | 'coaching' | 'weekly' | 'sessions' | 'activities' | 'runs'
> &
  Partial<Pick<Logbook, 'modulePreferences' | 'trainingPause' | 'healthProfile'>>;

const builtIn: readonly AgendaTask[] = [
  { id: 'A', name: 'Squat, trekken & hamstrings', minutes: 35 },
  { id: 'B', name: 'Squat, rug & quadriceps', minutes: 35 },
  { id: 'run', name: 'Hardlopen', minutes: 25 },
];

/** "Boksen" of "Boksen · techniek & zaktraining". */
export const sportName = (sport: string): string =>
  PelaSports.byId[sport]?.name.split(' · ')[0] ?? sport;

/** Every training that somebody chose; the fixed plan without an intake. */
export function tasks(intake: Intake | undefined, plans: Plans | undefined): readonly AgendaTask[] {
  if (!intake) return builtIn;
  const sports = intake.sports ?? { strength: intake.minutes ?? [] };
  return Object.entries(sports).flatMap(([sport, sessions]) =>
    sessions.map((minutes, index): AgendaTask => {
      const letter = planLetters[index];
      if (sport === 'strength' && letter) {
        const name = PelaCoachCore.planTitle(plans?.[letter], letter, plans);
        return { id: letter, name, minutes, open: false };
      }
      const open = intake.openTime?.includes(sport) ?? false;
      return { id: `sport_${sport}_${index}`, name: sportName(sport), minutes, open };
    }),
  );
}

export const followsPlan = (intake: Intake | undefined): boolean =>
  !intake || !PelaCoachCore.blocked(intake);

/**
 * The trainings that can be put on a day. Whoever may not follow a plan yet still walks or swims on a day
 * of their own choice.
 */
export function plannable({ coaching }: Pick<Logbook, 'coaching'>): readonly AgendaTask[] {
  const all = tasks(coaching?.intake, coaching?.plans);
  return followsPlan(coaching?.intake) ? all : all.filter(({ id }) => id.startsWith('sport_'));
}

/** Whether a task was left out or done in the week of a Monday. */
function statusOf(logbook: Planner, week: DayString): (task: string) => Status {
  const after = addDays(week, 7);
  const isThen = ({ date }: { date: DayString }) => date >= week && date < after;
  const skipped = logbook.weekly?.[week]?.skipped ?? [];
  const trained = new Set<string>([
    ...since(logbook, 'sessions', week)
      .filter(isThen)
      .map(({ plan }) => plan),
    ...sportsDone(logbook, week),
  ]);
  const runs = logbook.runs.filter(isThen).length;
  if (runs >= 1) trained.add('run');
  if (runs >= 2) trained.add('extra');
  return (task) => ({ skipped: skipped.includes(task), done: trained.has(task) });
}
type Status = Pick<SportMoment, 'skipped' | 'done'>;

/** The one sport moment per event of the sample data, in place of what was planned. */
function withHistory(
  planned: AgendaOccurrence[],
  history: readonly AgendaEvent[],
): AgendaOccurrence[] {
  const items = [...planned];
  for (const event of history) {
    const place = items.findIndex(
      (item) => item.kind === 'sport' && item.task === event.task && item.date === event.date,
    );
    if (place >= 0) items.splice(place, 1);
    items.push({ ...event, kind: 'sport', key: event.id, historical: true });
  }
  return items;
}

/** Everything that is planned on a run of days, by moment. Fails when the agenda is damaged. */
export function occurrences(logbook: Planner, first: DayString, count = 7): AgendaOccurrence[] {
  const intake = logbook.coaching?.intake;
  const agenda = validate(logbook.agenda);
  const known = new Map(plannable(logbook).map((task) => [task.id, task]));
  const dates = agenda.dates ?? [];
  const isWeekly = followsPlan(intake) && intake?.weekPreferences?.mode !== 'flexible';
  const slots = isWeekly ? agenda.slots : [];
  const weekly = new Map<DayString, ReturnType<typeof statusOf>>();

  const moment = (task: string, date: DayString, time: TimeString): SportMoment[] => {
    const found = known.get(task);
    if (!found) return [];
    const week = monday(date);
    const status = weekly.get(week) ?? statusOf(logbook, week);
    weekly.set(week, status);
    return [{ ...found, date, time, kind: 'sport', task, ...status(task), key: `${task}-${date}` }];
  };

  const days = Array.from({ length: count }, (_, index) => addDays(first, index));
  const planned = days.flatMap((date): AgendaOccurrence[] => {
    const week = monday(date);
    const moved = new Set(dates.filter((one) => monday(one.date) === week).map(({ task }) => task));
    return [
      ...slots
        .filter((slot) => slot.weekday === weekday(date) && !moved.has(slot.task))
        .flatMap(({ task, time }) => moment(task, date, time)),
      ...dates
        .filter((one) => one.date === date)
        .flatMap(({ task, time }) => moment(task, date, time))
        .map((one) => ({ ...one, moved: true as const })),
      ...agenda.meals
        .filter((meal) => meal.date === date)
        .map((meal) => ({ ...meal, slot: mealSlot(meal), kind: 'meal' as const, key: meal.id })),
    ];
  });

  const after = addDays(first, count);
  const history = (agenda.history ?? []).filter(({ date }) => date >= first && date < after);
  const isOn = (module: string) => TavoModules.enabled(logbook, module);
  const [meals, sports] = [isOn('recipes'), isOn('training')];
  if (!isOn('agenda')) return [];
  const moments = ({ date, time }: AgendaOccurrence) => date + time;
  return withHistory(planned, history)
    .filter(({ kind }) => (kind === 'meal' ? meals : sports))
    .sort((a, b) => (moments(a) < moments(b) ? -1 : Number(moments(a) > moments(b))));
}

const AHEAD = 30;

/** The moments half an hour before each planned training that is still to come. */
export function notifications(
  logbook: Planner,
  now = new Date(),
  count = 56,
): (SportMoment & { at: Date })[] {
  return occurrences(logbook, day(now), count).flatMap((item) => {
    if (item.kind !== 'sport' || item.historical || item.skipped || item.done) return [];
    const at = new Date(`${item.date}T${item.time}`);
    at.setMinutes(at.getMinutes() - AHEAD);
    return at > now ? [{ ...item, at }] : [];
  });
}
