import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { type DayString, day, validDate } from '../../ground/days';
import { isLaidOut, tell } from '../../kit/dom';
import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { shown } from '../energy/rules';
import { type DiaryEntry, PelaDiaryCore, type Tracker } from './diary-core';
import { session, type Undo, undoable } from './session';
import { tellAdded } from './undo-bar';

export type EntrySource = 'product' | 'search' | 'scan' | 'recipe' | 'quick';

/**
 * The questions about the target need no answer any more once there is one. Only what was told there of
 * somebody's health or a young age goes on to count.
 */
export function finishQuestions(next: Logbook): void {
  const { nutrition, training } = next.onboarding ?? {};
  const told = { onboarding: { version: 1, nutrition } } as const;
  if (!nutrition || TavoLifeCore.leftInPeace(told) || TavoLifeCore.hasSituation(told)) return;
  if (training) next.onboarding = { version: 1, training };
  else delete next.onboarding;
}

/**
 * The one way to change the diary. Throws the sentence to show, and then nothing has changed. With
 * `answered` the questions about the target are done with, whatever came out of them.
 */
export function changeDiary(
  change: (tracker: Tracker) => void,
  answered = false,
  always = false,
): void {
  if (!TavoModules.active('diary')) throw new Error('Deze module staat uit.');
  if (!app.user()) throw new Error('Log eerst in.');
  app.commit(
    (next) => {
      const { goals, goalSetupDone } = next.tracker;
      change(next.tracker);
      const { tracker } = next;
      const isSettled =
        answered || tracker.goals.kcal !== goals.kcal || tracker.goalSetupDone !== goalSetupDone;
      if (tracker.goalSetupDone && isSettled) finishQuestions(next);
    },
    { always },
  );
}

/** Changes the diary with another undo bar, which comes back as it was when the change is refused. */
function changeWith(undo: Undo | undefined, change: (tracker: Tracker) => void): void {
  const mine = session();
  const before = mine.undo;
  mine.undo = undo && { ...undo, on: day() };
  try {
    // What was deleted by mistake in a full logbook may come back.
    changeDiary(change, false, undo === undefined);
  } catch (error) {
    mine.undo = before;
    throw error;
  }
}

/** Keeps an entry that can be taken back; `also` changes what belongs to it. */
export function addEntry(
  entry: DiaryEntry,
  source: EntrySource,
  label: Undo['label'],
  also?: (tracker: Tracker) => void,
): void {
  session().folds.set(entry.meal, true);
  changeWith({ kind: 'added', table: 'entries', record: entry, label }, (tracker) => {
    also?.(tracker);
    tracker.entries.push(entry);
  });
  TavoMetrics.track('diary_entry_added', { source });
}

export function addWater(ml: number, on: DayString): void {
  if (!TavoModules.active('water')) return;
  if (!validDate(on) || on > day()) throw new Error('Kies vandaag of een eerdere datum.');
  const drink = { id: PelaDiaryCore.uid(), date: on, ml };
  const label = [
    `${ml.toLocaleString('nl-NL')} ml water toegevoegd.`,
    `${ml.toLocaleString('en-GB')} ml water added.`,
  ] as const;
  changeWith({ kind: 'added', table: 'water', record: drink, label }, (tracker) =>
    tracker.water.push(drink),
  );
  TavoMetrics.track('water_added');
  const total = shown(PelaDiaryCore.totals(app.logbook().tracker, on).water);
  // With the same words a second glass would go unheard.
  tellAdded(say(`Water toegevoegd. In totaal ${total} ml.`, `Water added. ${total} ml in total.`));
}

/** Gives the focus to the first of these that can be seen. */
function goTo(control: string): void {
  const found = [...document.querySelectorAll<HTMLElement>(`#main ${control}`)];
  found.find(isLaidOut)?.focus({ preventScroll: true });
}

/** Removes an entry or a drink; the undo bar is the way back. */
export function removeRecord(table: 'entries' | 'water', id: string): void {
  const record = app.logbook().tracker[table].find((one) => one.id === id);
  if (!record) return;
  const label = ['Registratie verwijderd.', 'Entry deleted.'] as const;
  changeWith({ kind: 'removed', table, record, label } as Undo, (tracker) => {
    if (table === 'water') tracker.water = tracker.water.filter((one) => one.id !== id);
    else tracker.entries = tracker.entries.filter((one) => one.id !== id);
  });
  tell(say(...label));
  // The last of a list takes the place of whoever uses keys with it, and the form it was deleted in closes.
  queueMicrotask(() => {
    if (!document.activeElement?.closest('.entries, .poured')) goTo('[data-diary-undo]');
  });
}

/** Takes back the last change. What returns stands last, as the newest. */
export function undoLast(): void {
  const undo = undoable();
  if (!undo) return;
  const { kind, table, record } = undo;
  changeWith(undefined, (tracker) => {
    const list: { id: string }[] = tracker[table];
    const place = list.findIndex(({ id }) => id === record.id);
    if (kind === 'added' && place >= 0) list.splice(place, 1);
    if (kind === 'removed' && place < 0) list.push(record);
  });
  app.notify(say('Ongedaan gemaakt.', 'Undone.'));
  // Its button has gone; what adds anew stands next to it.
  goTo('[data-diary-add]');
}
