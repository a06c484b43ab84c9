import { html } from '../../../kit/markup';
import { say } from '../../../language';
import type { Exercise } from '../../exercises';
import { type Availability, TavoExerciseCards } from '../../exercises/browser';
import { TavoInjuryCore } from '../../safety/injury-core';
import { PelaCoachCore } from '../coach-core';
import { alertLine, show, showFailure } from './dialog';
import { hooks } from './hooks';

/** Whether an exercise fits the profile, once there is one, and no injury rules it out. */
function availability(exercise: Exercise): Availability {
  const logbook = hooks().get();
  const intake = logbook.coaching?.intake;
  const reasons = intake ? PelaCoachCore.availability(exercise, intake).reasons : [];
  const injuries = TavoInjuryCore.conflicts(logbook, exercise.id);
  // A complaint may be known from the profile and as an injury: it is told once.
  const areas = [
    ...new Set(injuries.map(({ region }) => TavoInjuryCore.regions[region][0])),
  ].filter((area) => !reasons.some((reason) => reason.startsWith(`${area} · `)));
  return {
    ok: reasons.length === 0 && injuries.length === 0,
    reasons: [...reasons, ...areas.map((area) => `${area} · blessure actief`)],
  };
}

/** Every exercise: to look up, or to add to a session. */
export function browse(
  mode: 'library' | 'picker',
  items: readonly { readonly id: string }[] = [],
  add: (ids: readonly string[]) => void = () => {},
  closed?: () => void,
): void {
  const picker = mode === 'picker';
  const container = show(
    mode,
    picker ? 'Kies je oefeningen.' : 'Oefeningen',
    html`${alertLine()}<div id="exercise-browser"></div>
    ${picker && html`<button type="button" class="button is-wide" translate="no" data-coach-editor-back>${say('Terug naar schema', 'Back to your plan')}</button>`}`,
    closed,
  );
  TavoExerciseCards.open({
    container,
    picker,
    identity: hooks().identity,
    items: () => items,
    availability,
    error: showFailure,
    add,
  });
}
