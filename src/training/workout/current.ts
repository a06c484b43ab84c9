import { TavoChime } from '../../agenda/alerts/chime';
import { TavoActiveWorkout } from '../../agenda/sessions/active-workout';
import { TavoSessions } from '../../agenda/sessions/sessions';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { type DayString, day } from '../../ground/days';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Filled, Logbook, PlanLetter, StrengthDraft } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { PelaLibrary } from '../exercises';
import { PelaCoachCore } from '../plan/coach-core';
import type { Performance } from '../preparation-core/history';
import { TavoInjuryCore } from '../safety/injury-core';
import { isBlocked } from '../safety/notices';
import { beginRest, endRest, pause, run, type WorkoutClock } from './clock-core';
import { changeClock, clockFor, pauseOthers } from './clocks';
import {
  addRow,
  canAddRow,
  completed,
  draftFor,
  enterValue,
  isStep,
  mayIncrease,
  setDone,
  total,
} from './draft-core';

// The workout that the training screen shows. As long as nothing was done in it, it is worked out
// anew whenever something changes and stored nowhere, so that merely looking at a training sends
// nothing and can't be in anybody's way. The first thing done in it stores it.

interface Shown {
  logbook: Logbook;
  account: string | undefined;
  letter: PlanLetter;
  today: DayString;
  draft: StrengthDraft;
}
let shown: Shown | undefined;

const storedDraft = ({ drafts }: Logbook, id: string): StrengthDraft | undefined =>
  Object.values(drafts).find((draft) => draft.id === id);

const isStored = ({ id }: StrengthDraft): boolean => !!storedDraft(app.logbook(), id);

export function currentDraft(): StrengthDraft {
  const logbook = app.logbook();
  const letter = app.plan();
  const today = day();
  const account = accountId();
  const last = shown;
  const isSame = last?.letter === letter && last.today === today && last.account === account;
  if (isSame && last.logbook === logbook) return last.draft;
  const draft = draftFor(logbook, letter, clockFor, today);
  // Whoever looks at it keeps looking at the same workout.
  const goesOn =
    isSame &&
    !storedDraft(last.logbook, last.draft.id) &&
    !storedDraft(logbook, draft.id) &&
    !logbook.sessions.some(({ id }) => id === last.draft.id);
  if (goesOn) draft.id = last.draft.id;
  shown = { logbook, account, letter, today, draft };
  return draft;
}

/** Begins anew, with another workout than the one that is shown. */
export function forgetShown(): void {
  shown = undefined;
}

/** Changes the workout that is shown, and stores it when this is the first thing done in it. */
export function changeDraft(change: (draft: StrengthDraft, next: Logbook) => void): void {
  const draft = currentDraft();
  const letter = draft.plan;
  const replaced = app.logbook().drafts[letter]?.id;
  app.commit(
    (next) => {
      const stored = next.drafts[letter];
      if (stored?.id !== draft.id) {
        // Meanwhile another tab began or ended it.
        if (stored?.id !== replaced || replaced === draft.id) return;
        next.drafts[letter] = structuredClone(draft);
      }
      change(next.drafts[letter]!, next);
    },
    { afterPaint: true },
  );
}

/** Changes one exercise, wherever it stands by then. */
function changeSet(index: number, change: (set: ExerciseSet) => void): void {
  const id = currentDraft().sets[index]?.exercise;
  changeDraft(({ sets }) => {
    const set = sets[index];
    if (set && set.exercise === id) change(set);
  });
}

export const currentClock = (): WorkoutClock => clockFor(currentDraft());

let known: { key: string; found: Performance | null } | undefined;

/** The last time an exercise was done; asked at every press, and the same until a workout is saved. */
export function previous({ exercise }: ExerciseSet): Performance | null {
  const { id, date } = currentDraft();
  const { sessions } = app.logbook();
  const key = [id, date, exercise, sessions.length, sessions.at(-1)?.id].join();
  if (known?.key !== key)
    known = { key, found: TrainingCore.lastExercise({ sessions }, exercise, date) };
  return known.found;
}

/** Ticks a set or opens it again, and begins the rest when more sets follow. */
export function tickRow(index: number, row: number, done: boolean): void {
  const set = currentDraft().sets[index];
  if (app.view() !== 'training' || !set?.rows[row] || set.rows[row].done === done) return;
  if (done && isBlocked(set.exercise)) return;
  changeSet(index, (changed) => {
    if (changed.rows[row]) setDone(changed, row, done);
  });
  const draft = currentDraft();
  if (done && completed(draft) < total(draft)) startRest();
}

export function enter(index: number, row: number, field: 'kg' | 'reps', value: Filled): void {
  const set = currentDraft().sets[index];
  if (!set?.rows[row] || set.rows[row][field] === value || isBlocked(set.exercise)) return;
  changeSet(index, (changed) => {
    if (changed.rows[row]) enterValue(changed, row, field, value);
  });
}

export function addSet(index: number): boolean {
  const set = currentDraft().sets[index];
  if (!set || !canAddRow(set) || isBlocked(set.exercise)) return false;
  changeSet(index, (changed) => {
    if (canAddRow(changed)) addRow(changed);
  });
  return true;
}

export function chooseIncrease(index: number, kg: number): void {
  const set = currentDraft().sets[index];
  if (!set || !isStep(kg) || !mayIncrease(app.logbook(), set)) return;
  changeSet(index, (changed) => {
    changed.nextIncrease = kg;
  });
}

export function startRest(): void {
  const draft = currentDraft();
  if (!TavoSessions.allowTraining('strength', draft.id)) return;
  // Only a press may make the page ready to sound.
  TavoChime.unlock();
  changeClock(draft, (clock) => beginRest(clock));
}

export const stopRest = (): void => changeClock(currentDraft(), endRest);

/** Why the clock may not run, as a sentence; an empty one is told elsewhere on the screen. */
function obstacle({ sets }: StrengthDraft): string | undefined {
  const logbook = app.logbook();
  const { coaching, healthProfile } = logbook;
  if (!TavoModules.enabled(logbook, 'training') || healthProfile?.trainingReview) return '';
  const stopped = ({ exercise }: ExerciseSet) =>
    TavoInjuryCore.conflicts(logbook, exercise).length > 0;
  if (TavoInjuryCore.paused(logbook) || sets.every(stopped))
    return say('Deze krachttraining staat even stil.', 'This strength workout is on hold.');
  const unsuitable = ({ exercise }: ExerciseSet) => {
    const known = PelaLibrary.byId.get(exercise);
    return known && !PelaCoachCore.availability(known, coaching!.intake).ok;
  };
  if (healthProfile && coaching?.intake && sets.some(unsuitable))
    return say(
      'Bekijk je schema: dit concept bevat een oefening buiten je huidige voorkeuren.',
      'Review your plan: this draft contains an exercise outside your current preferences.',
    );
  return undefined;
}

/** Starts the clock; false when another training is going on, which is then told. */
export function startClock(): boolean {
  const draft = currentDraft();
  if (!TavoSessions.allowTraining('strength', draft.id)) return false;
  const reason = obstacle(draft);
  if (reason !== undefined) {
    if (reason) app.notify(reason);
    return true;
  }
  if (!isStored(draft)) changeDraft(() => {});
  const isNew = clockFor(draft).elapsed === 0 && !clockFor(draft).running;
  pauseOthers(draft.id);
  changeClock(draft, (clock) => run(clock));
  if (isNew) TavoMetrics.track('workout_started', { kind: 'strength' });
  TavoActiveWorkout.started();
  return true;
}

export const pauseClock = (): void => changeClock(currentDraft(), (clock) => pause(clock));
