import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';
import { TrainingCore } from '../../../logbook';
import type { PlanLetter } from '../../../logbook/types';
import { instructions } from '../../exercises/browser/instructions';
import type { DayPlan, PlannedExercise } from '../../preparation-core/plan';
import { opens } from '../../week/tasks-of-the-week';
import { exercisePicture } from './exercise-picture';

/** A range such as "3 × 8–12 / kant"; one number when both ends are the same. */
function amount({ sets = 3, min, max, initialReps, timed, perSide }: PlannedExercise): string {
  const range = initialReps ?? (min === max ? min : `${min}–${max}`);
  const unit = timed ? ' sec' : '';
  return `${sets} × ${range}${unit}${perSide ? say(' / kant', ' / side') : ''}`;
}

function exerciseFold(letter: PlanLetter, exercise: PlannedExercise): Markup {
  const { id, name, area, easy, load, fallback } = exercise;
  const other = fallback && TrainingCore.exercises.get(fallback)?.name;
  return html`
    <details class="fold plan-exercise" data-fold="${letter}-${id}">
      <summary>
        ${exercisePicture(id, 84)}
        <span class="list-text"><strong>${name}</strong><small><span translate="no" class="numbers">${amount(exercise)}</span> · <span>${area}</span></small></span>
      </summary>
      <div class="stack">
        ${exercisePicture(id, 960)}
        ${instructions(id)}
        ${easy && html`<div><h4>${say('Liever lichter?', 'Prefer it easier?')}</h4><p>${easy}</p>${other && html`<p><span>${say('Alternatief:', 'Alternative:')}</span> <strong>${other}</strong></p>`}</div>`}
        <div><h4>${say('Gewicht', 'Weight')}</h4><p>${load}</p></div>
      </div>
    </details>`;
}

/** One strength session of the plan with its exercises and how they are done. */
export function sessionCard(letter: PlanLetter, plan: DayPlan, note: string): Markup {
  const { title, exercises } = plan;
  return html`
    <section class="card stack plan-session" id="plan-${letter}">
      <div class="row">
        ${TavoIcons.tile('dumbbell', 'strength')}
        <div><h2>${title}</h2><p class="muted">${note}</p></div>
      </div>
      <div>${exercises.map((exercise) => exerciseFold(letter, exercise))}</div>
      ${opens({ id: letter }) === 'start' && html`<button type="button" class="button is-primary is-wide" data-go-plan="${letter}">${say('Open training →', 'Open workout →')}</button>`}
    </section>`;
}
