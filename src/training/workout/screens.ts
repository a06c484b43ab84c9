/*
 * Passes the workout's screen and actions on to the rest of the app, and adds the clock's tick,
 * its button and the closing of the dialogs.
 */
import { app } from '../../modules/app';
import { TavoCheckIn } from '../safety/check-in';
import { currentClock, currentDraft, pauseClock } from './current';
import { closeFinish } from './finish';
import { closeFocus, nextExercise, openExercise, tickFocus } from './focus';
import { closeHelp } from './help';
import { closeSwap } from './swap';
import { showClock } from './time';

export { restoreSets } from './check-in';
export { currentDraft } from './current';
export { discardWorkout, newWorkout } from './discard';
export { openFinish } from './finish';
export { openExercise } from './focus';
export { training } from './overview';
export { openSwap, useFallback } from './swap';

export function tick(): void {
  showClock();
  tickFocus();
}

/** Pauses the workout, or goes on with the next exercise. */
export function pressClock(): void {
  if (currentClock().running) {
    pauseClock();
    app.redraw();
    return;
  }
  const { sets } = currentDraft();
  const next = nextExercise(currentDraft());
  // A negative number means there is no next exercise. Then the one noted in the clock opens,
  // capped at the last: a noted 5 with four exercises gives 3.
  openExercise(next >= 0 ? next : Math.min(currentClock().exercise ?? 0, sets.length - 1));
}

export function close(): void {
  TavoCheckIn.cancel();
  closeHelp();
  closeSwap();
  closeFocus();
  closeFinish();
}
