import { type DayString, day } from '../../ground/days';
import { accountId } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import type { DiaryEntry, MealName, WaterEntry } from './diary-core';

type Pair = readonly [dutch: string, english: string];

/** The last change that can be taken back. */
export type Undo = { kind: 'added' | 'removed'; label: Pair } & (
  | { table: 'entries'; record: DiaryEntry }
  | { table: 'water'; record: WaterEntry }
);

interface DiarySession {
  account: string | undefined;
  /** The day of the diary page; nothing for today, whichever day that has become. */
  selected: DayString | undefined;
  /** The past day that Home shows. */
  shown: DayString | undefined;
  /** The day of the form that is open; it stays when midnight passes. */
  ofForm: DayString | undefined;
  /** What the next food is eaten with. */
  meal: MealName;
  /** With the day it was made on: the next day it is no last change any more. */
  undo: (Undo & { on: DayString }) | undefined;
  /** Meals of the page that somebody folded or opened. */
  folds: Map<string, boolean>;
}

const start = (account?: string): DiarySession => ({
  account,
  selected: undefined,
  shown: undefined,
  ofForm: undefined,
  meal: 'Tussendoor',
  undo: undefined,
  folds: new Map(),
});

let current = start();

/** What the diary remembers while the page lives; another account finds nothing of it. */
export function session(): DiarySession {
  const account = accountId();
  if (account !== current.account) current = start(account);
  return current;
}

const past = (chosen: DayString | undefined): DayString => {
  const today = day();
  return chosen && chosen < today ? chosen : today;
};

/** The day of the diary page, on which food is added there. */
export const selectedDay = (): DayString => past(session().selected);
/** The day for which the dialog was opened, and everything that is entered in it. */
export function formDay(): DayString {
  session().ofForm ??= selectedDay();
  return session().ofForm!;
}
/** The day that Home shows. What is added on Home is of today all the same. */
export const shownDay = (): DayString => past(session().shown);

/** Who goes to today stays with today, also after midnight. */
const kept = (chosen: DayString | undefined): DayString | undefined =>
  chosen === day() ? undefined : chosen;

export function selectDay(chosen?: DayString): void {
  endForm();
  session().selected = kept(chosen);
}
export function endForm(): void {
  current.ofForm = undefined;
}
export function showDay(chosen?: DayString): void {
  session().shown = kept(chosen);
}

/** The way back leads into a logbook that is gone. */
export function endUndo(): void {
  current.undo = undefined;
}

/** What the undo bar offers. */
export function undoable(): Undo | undefined {
  const { undo } = session();
  return undo?.on === day() && TavoModules.active('diary') ? undo : undefined;
}
