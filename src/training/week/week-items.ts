import { addDays, type DayString, day, monday as mondayOf, weekday } from '../../ground/days';
import { since } from '../../ground/unread';
import { TrainingCore } from '../../logbook';
import type { Logbook, WeekChoices } from '../../logbook/types';
import { sportsTasks } from '../sports/sport-tasks';
import { TavoTrainingWeek } from './week-core';

/** One training of this week: worked out every time, never stored. Its texts are Dutch. */
export interface WeekItem {
  /** A plan letter, "run", "extra" or a sport task such as "sport_yoga_0". */
  id: string;
  /** "strength" or a sport id; absent in the fixed plan. */
  kind?: string;
  name: string;
  symbol: '↗';
  detail: string;
  done: boolean;
  exercises?: number;
  minutes?: number;
  /** The duration is up to the person. */
  open?: boolean;
  /** Which of the week's sessions of this sport it is, from 1. */
  session?: number;
  sessions?: number;
  /** Monday is 0; absent without week preferences. */
  weekday?: number | null;
  unplanned?: boolean;
  /** A workout with input waits to be continued. */
  resumed?: boolean;
}

export interface Week {
  monday: DayString;
  settings: WeekChoices;
  items: WeekItem[];
  done: WeekItem[];
  pending: WeekItem[];
  skipped: WeekItem[];
  /** The trainings that count: all but the skipped ones. */
  count: number;
}

export const weekdays = [
  'Maandag',
  'Dinsdag',
  'Woensdag',
  'Donderdag',
  'Vrijdag',
  'Zaterdag',
  'Zondag',
] as const;

const noChoices = (): WeekChoices => ({ extra: false, skipped: [] });

/** The choices of one week as they can be changed; they are stored from then on. */
export const choicesOf = ({ weekly }: Pick<Logbook, 'weekly'>, monday: DayString): WeekChoices => {
  weekly[monday] ??= noChoices();
  return weekly[monday];
};

const counted = (exercises: number): string =>
  exercises === 1 ? '1 oefening' : `${exercises} oefeningen`;

function fixedItems(
  state: Logbook,
  { extra }: WeekChoices,
  today: DayString,
  trained: ReadonlySet<string>,
  runs: number,
): WeekItem[] {
  const strength = (['A', 'B'] as const).map((id): WeekItem => {
    const { title, exercises, injuryChanges } = TrainingCore.planFor(state, id, today);
    return {
      id,
      name: title,
      symbol: '↗',
      // Complaints leave fewer of them, or none.
      ...(injuryChanges && { exercises: exercises.length }),
      detail: injuryChanges ? counted(exercises.length) : '5 oefeningen · 3 sets · 35–40 min',
      done: trained.has(id),
    };
  });
  const run: WeekItem = {
    id: 'run',
    name: 'Rustig hardlopen',
    symbol: '↗',
    detail: 'Rustig tempo · wandelpauzes mogen',
    done: runs >= 1,
  };
  const second: WeekItem = {
    id: 'extra',
    name: 'Extra loopmoment',
    symbol: '↗',
    detail: 'Optioneel · kort en rustig',
    done: runs >= 2,
  };
  return [...strength, run, ...(extra ? [second] : [])];
}

function coachedItems(
  state: Logbook,
  monday: DayString,
  today: DayString,
  trained: ReadonlySet<string>,
): WeekItem[] {
  const strength = TrainingCore.sessionKeys(state).map((id): WeekItem => {
    const { title, exercises, minutes } = TrainingCore.planFor(state, id, today);
    return {
      id,
      kind: 'strength',
      name: title,
      symbol: '↗',
      exercises: exercises.length,
      ...(minutes !== undefined && { minutes }),
      detail: `${counted(exercises.length)} · ${minutes} min beschikbaar`,
      done: trained.has(id),
    };
  });
  return [...strength, ...sportsTasks(state, monday)];
}

/** Puts the items in the order of the proposed week and gives each its day. */
function plan(items: WeekItem[], { coaching, agenda }: Logbook, monday: DayString): WeekItem[] {
  if (!coaching?.intake.weekPreferences) return items;
  const { sessions } = TavoTrainingWeek.suggest(coaching.intake, coaching.plans);
  const places = new Map(sessions.map((session, index) => [session.id, { ...session, index }]));
  const place = ({ id }: WeekItem) => places.get(id)?.index ?? 99;
  return [...items]
    .sort((one, other) => place(one) - place(other))
    .map((item) => {
      const proposed = places.get(item.id);
      if (!proposed) return item;
      const moved = agenda?.dates?.find(
        ({ task, date }) => task === item.id && mondayOf(date) === monday,
      );
      const on = moved ? weekday(moved.date) : proposed.weekday;
      const name = on === null ? 'Ongepland' : weekdays[on];
      return {
        ...item,
        weekday: on,
        unplanned: on === null,
        detail: `${name} · ${item.detail}`,
      };
    });
}

/** The ids of the trainings of a week, without working out what is in them. */
export function taskIds(state: Logbook, today: DayString = day()): string[] {
  const monday = mondayOf(today);
  if (state.coaching?.complete)
    return [...TrainingCore.sessionKeys(state), ...sportsTasks(state, monday).map(({ id }) => id)];
  return ['A', 'B', 'run', ...(state.weekly[monday]?.extra ? ['extra'] : [])];
}

/** The trainings of the week in which a day falls, with what is done, open and left out. */
export function weekOf(state: Logbook, today: DayString = day()): Week {
  const monday = mondayOf(today);
  const sunday = addDays(monday, 6);
  const settings = state.weekly[monday] ?? noChoices();
  const isNow = ({ date }: { date: DayString }) => date >= monday && date <= sunday;
  const trained = new Set(
    since(state, 'sessions', monday)
      .filter(isNow)
      .map(({ plan }) => plan),
  );
  const items = state.coaching?.complete
    ? plan(coachedItems(state, monday, today, trained), state, monday)
    : fixedItems(state, settings, today, trained, state.runs.filter(isNow).length);
  const isSkipped = ({ id, done }: WeekItem) => !done && settings.skipped.includes(id);
  const skipped = items.filter(isSkipped);
  return {
    monday,
    settings,
    items,
    done: items.filter(({ done }) => done),
    pending: items.filter((item) => !item.done && !isSkipped(item)),
    skipped,
    count: items.length - skipped.length,
  };
}

/** Complaints leave nothing of it to train; opening it tells so. */
export const isHeld = ({ exercises, resumed }: WeekItem): boolean => exercises === 0 && !resumed;

/**
 * The trainings that a day asks for, and those of it that are done: one that was moved counts on its
 * new day only, and one that is held up on none.
 */
export function plannedOn(state: Logbook, today: DayString): WeekItem[] {
  if (!state.coaching?.intake.weekPreferences) return [];
  const { done, pending } = weekOf(state, today);
  return [...pending, ...done].filter(
    (item) => item.weekday === weekday(today) && (item.done || !isHeld(item)),
  );
}
