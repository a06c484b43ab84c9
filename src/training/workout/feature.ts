import { TavoChime } from '../../agenda/alerts/chime';
import { TavoActiveWorkout } from '../../agenda/sessions/active-workout';
import { later } from '../../kit/later';
import { TrainingCore } from '../../logbook';
import type { PlanLetter } from '../../logbook/types';
import { accountId, app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { PelaCoach } from '../plan/coach';
import {
  addRestTo,
  CLOCKS_KEY,
  clocks,
  clockTime,
  endRests,
  followClocks,
  forgetClocks,
  keepClocks,
  pauseWorkouts,
  trains,
} from './clocks';

const part = later(() => import('./screens'));
type Screens = typeof import('./screens');
const screen = later(async () => (await part.load()).training);

/** Goes to the workout of a plan and does something there. */
function visit(plan: PlanLetter, action: (screens: Screens) => unknown): void {
  const account = accountId();
  // With its screen at hand the way there is no wait, after which nobody would do anything.
  void screen.use(() => {
    const screens = part.part!;
    if (account === undefined || account !== accountId()) return;
    app.choosePlan(plan);
    app.navigate('training');
    if (app.view() === 'training') action(screens);
  });
}

function tick(): void {
  endRests();
  if (app.view() === 'training') part.part?.tick();
}

/** The strength workout: set by set, with its clock. */
export const feature = {
  screens: { training: screen },
  presses: {
    'data-workout-open': within(part, ({ openExercise }, index) => openExercise(Number(index))),
    'data-workout-clock': within(part, ({ pressClock }) => pressClock()),
    'data-workout-discard': within(part, ({ discardWorkout }) => discardWorkout()),
    'data-new-draft': within(part, ({ newWorkout }) => newWorkout()),
    'data-workout-swap': within(part, ({ openSwap }, index) => openSwap(Number(index))),
    'data-fallback': within(part, ({ useFallback }, index) => useFallback(Number(index))),
    'data-checkin-restore': within(part, ({ restoreSets }) => restoreSets()),
    '#save-session': within(part, ({ openFinish }) => openFinish()),
  },
  start: {
    TavoActiveWorkout: () =>
      TavoActiveWorkout.configure({
        clocks,
        persist: keepClocks,
        seconds: (clock) => clockTime({ elapsed: 0, start: 0, running: false, rest: 0, ...clock }),
        sound: TavoChime.enabled,
        review: (plan) => visit(plan, ({ openFinish }) => openFinish()),
        open: (plan, exercise) => visit(plan, ({ openExercise }) => openExercise(exercise)),
        extend: addRestTo,
        onScreen: (id) => app.view() === 'training' && part.part?.currentDraft().id === id,
        close() {
          part.part?.close();
          PelaCoach.leave();
        },
        tick,
      }),
  },
  leave(from, to) {
    if (from !== to) part.part?.close();
  },
  events: {
    storage(event) {
      const { key } = event as StorageEvent;
      if (key !== CLOCKS_KEY && key !== null) return;
      followClocks();
      tick();
    },
    // Kept by the browser for the way back, the page heard nothing of other tabs meanwhile.
    pageshow: followClocks,
  },
  /** A workout that was named in the address may belong to an earlier plan. */
  beforeRedraw() {
    const logbook = app.logbook();
    const letters = TrainingCore.sessionKeys(logbook);
    if (app.user() && !letters.includes(app.plan()) && !logbook.drafts[app.plan()])
      app.choosePlan(letters[0] ?? 'A');
  },
  training: trains,
  pauseTraining() {
    pauseWorkouts();
    part.part?.close();
  },
  everyMoment: tick,
  everySecond() {
    if (document.hidden) endRests();
  },
  wipe: forgetClocks,
} as const satisfies Feature;
