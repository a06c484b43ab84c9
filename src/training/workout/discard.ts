/*
 * Throws away the unfinished workout of the chosen plan, to begin anew or to stop and go home.
 * Both ways end in drop, which reads the id first, because the clock must still be found by it
 * once the draft is gone. Entries are not dropped without a question, and stopping also asks when
 * only the clock has run.
 */
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { TavoControls } from '../../kit/controls';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';
import { hasRun } from './clock-core';
import { dropClock } from './clocks';
import { currentClock, currentDraft, forgetShown } from './current';
import { hasEntries } from './draft-core';
import { closeFocus } from './focus';

/** Takes the stored workout away; a new one stands in its place by itself. */
function drop(): void {
  const { id, plan } = currentDraft();
  app.commit(
    (next) => {
      // The draft stored by now may be another than the one read above; that one stays.
      if (next.drafts[plan]?.id !== id) return;
      const { [plan]: _, ...others } = next.drafts;
      next.drafts = others;
    },
    { quiet: true },
  );
  dropClock(id);
  forgetShown();
}

/** Begins anew with today's workout. */
export async function newWorkout(): Promise<void> {
  const { exercises } = TrainingCore.planFor(app.logbook(), app.plan());
  // Checked before anything is dropped, so that the workout at hand stays when nothing could
  // replace it.
  if (exercises.length === 0)
    return app.notify(
      say(
        'Er zijn nu geen passende oefeningen beschikbaar.',
        'No suitable exercises are available yet.',
      ),
    );
  const question = say(
    'De huidige invultraining vervangen? Opgeslagen trainingen blijven bewaard.',
    'Replace the workout you are filling in? Saved workouts stay.',
  );
  if (hasEntries(currentDraft()) && !(await TavoControls.confirm(question))) return;
  drop();
  app.redraw();
}

/** Stops for today and keeps nothing of it. */
export async function discardWorkout(): Promise<void> {
  // Read before drop, after which the old draft and clock can't be asked; the metric and the
  // message at the end depend on it too.
  const started = hasRun(currentClock()) || hasEntries(currentDraft());
  const question = say(
    'Deze training afbreken? De timer en je ingevulde sets worden gewist. Opgeslagen trainingen blijven bewaard.',
    'Abandon this workout? The timer and your entered sets will be cleared. Saved workouts stay.',
  );
  if (
    started &&
    !(await TavoControls.confirm(question, say('Training afbreken', 'Abandon workout')))
  )
    return;
  closeFocus();
  drop();
  app.navigate('home');
  if (!started) return;
  TavoMetrics.track('workout_abandoned', { kind: 'strength' });
  app.notify(
    say('Training afgebroken. Er is niets bewaard.', 'Workout abandoned. Nothing was saved.'),
  );
}
