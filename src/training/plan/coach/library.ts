import { html } from '../../../kit/markup';
import type { Exercise } from '../../exercises';
import { type Availability, TavoExerciseCards } from '../../exercises/browser';
import { TavoInjuryCore } from '../../safety/injury-core';
import { PelaCoachCore } from '../coach-core';
import { show, showFailure } from './dialog';
import { hooks } from './hooks';

/** Whether an exercise fits the profile and no injury rules it out. */
function availability(exercise: Exercise): Availability {
  const logbook = hooks().get();
  const intake = logbook.coaching?.intake ?? PelaCoachCore.defaults();
  const { ok, reasons } = PelaCoachCore.availability(exercise, intake);
  const injuries = TavoInjuryCore.conflicts(logbook, exercise.id);
  return {
    ok: ok && injuries.length === 0,
    reasons: [
      ...reasons,
      ...injuries.map(({ region }) => `${TavoInjuryCore.regions[region][0]} · blessure actief`),
    ],
  };
}

/** Every exercise, to look up. */
export function openLibrary(): void {
  TavoExerciseCards.open({
    container: show('library', 'Oefeningen', html`<div id="exercise-browser"></div>`),
    picker: false,
    identity: hooks().identity,
    items: () => [],
    availability,
    error: showFailure,
    add: () => {},
  });
}
