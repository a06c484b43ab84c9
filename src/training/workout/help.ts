/*
 * Shows a full-screen explanation of one exercise from the current draft, either how to perform it
 * or what to set up for it. Opening stores the kind and the position in the draft, and drawing
 * looks the set up again from these each time. The content comes from the exercise library and the
 * presentation, and a redraw follows when the written setup texts arrive later. Closing empties
 * the dialog, so the next opening builds it anew.
 */
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet } from '../../logbook/types';
import { app } from '../../modules/app';
import { PelaLibrary } from '../exercises';
import { instructions } from '../exercises/browser/instructions';
import { ExerciseMotion } from '../exercises/figures/workout';
import { TavoExercisePresentation } from '../exercises/presentation';
import { PelaCoachCore } from '../plan/coach-core';
import { currentDraft } from './current';
import { nameOf } from './words';

const { t } = TavoI18n;

/**
 * The workout dialog passes 'setup' for that button and 'technique' for any other value.
 */
type Kind = 'technique' | 'setup';
/**
 * Shared by the drawing code and the fallback button. It holds a position and not the set itself,
 * so a redraw shows the draft as it is then.
 */
let shown: { kind: Kind; index: number } = { kind: 'technique', index: 0 };

/**
 * An exercise missing from the catalogue gives empty markup; head and foot of the dialog remain.
 */
function technique(set: ExerciseSet): Markup {
  const definition = TrainingCore.exercises.get(set.exercise);
  if (!definition) return html``;
  const exercise = TavoExercisePresentation.definition(set.exercise);
  // Two steps can fail here, no fallback named or one that isn't in the catalogue, and either
  // leaves the button out.
  const other = definition.fallback && TrainingCore.exercises.get(definition.fallback)?.name;
  // Without a coaching intake the defaults are used, so load advice can be given before anyone has
  // filled one in.
  const intake = app.logbook().coaching?.intake ?? PelaCoachCore.defaults();
  const advice = PelaCoachCore.loadAdvice(exercise, intake);
  return html`
    ${ExerciseMotion.figure(set.exercise, definition.name)}
    <div class="stack" translate="no">
    <h3>${say('Zo voer je de oefening uit', 'How to perform the exercise')}</h3>
    ${instructions(set.exercise)}
    ${definition.easy && html`<p>${t(definition.easy)}</p>`}
    ${advice && html`<p class="row">${TavoIcons.icon('target')}<span>${t(advice)}</span></p>`}
    <p class="small muted">${t(definition.load)}</p>
    ${other && html`<button type="button" class="button" data-fallback="${shown.index}">${say('Alternatief', 'Alternative')}: ${t(other)}</button>`}
    </div>`;
}

function setup({ exercise }: ExerciseSet): Markup {
  const described = TavoExercisePresentation.describe(exercise);
  if (!described) return html``;
  // Checks come before steps in one numbered list: two checks and three steps read as 1 to 5.
  const steps = [...described.setupChecks, ...described.setupSteps];
  return html`
    <div class="stack" translate="no">
    <p>${say('Zet alles klaar voordat je begint.', 'Get everything ready before you start.')}</p>
    <h3>${say('Dit heb je nodig', 'What you need')}</h3>
    <ul class="chips">${described.equipment.map(({ name }) => html`<li class="badge">${t(name)}</li>`)}</ul>
    <h3>${say('Je opstelling', 'Your setup')}</h3>
    <ol class="exercise-steps">${steps.map((step) => html`<li>${t(step)}</li>`)}</ol>
    <p class="small muted">${say(
      'Gebruik de handleiding van je eigen materiaal voor de exacte instellingen. Je trainingsgewicht vul je bij de set in.',
      'Refer to your equipment manual for exact settings. Enter your training weight with the set.',
    )}</p>
    </div>`;
}

// The figure speaks Dutch and is translated with the page; everything else speaks for itself.
const dialog = dialogOf({
  id: 'workout-help',
  module: 'training',
  fullScreen: true,
  // Returns without touching the dialog when the draft no longer has a set at this position.
  draw(element) {
    const set = currentDraft().sets[shown.index];
    if (!set) return;
    const label = TavoExercisePresentation.describe(set.exercise)?.setupLabel ?? '';
    redraw(
      element,
      html`
        <header class="dialog-head" translate="no">
          <div>
            <p class="kicker">${shown.kind === 'technique' ? say('Techniek bekijken', 'View technique') : t(label)}</p>
            <h2 id="workout-help-title" tabindex="-1">${nameOf(set)}</h2>
          </div>
          ${closeButton()}
        </header>
        <div class="dialog-body">${shown.kind === 'technique' ? technique(set) : setup(set)}</div>
        <footer class="dialog-foot" translate="no"><button type="button" class="button is-primary" data-dialog-leave>${say('Klaar voor mijn set', 'Ready for my set')}</button></footer>`,
    );
    // Has to follow the redraw, because the figure must be in the dialog before it can be mounted.
    ExerciseMotion.mount(element);
  },
  // A figure that nobody sees costs a phone its battery.
  closed: () => dialog.element.replaceChildren(),
});

/** How an exercise is done, or what has to stand ready for it. */
export function openHelp(kind: Kind, index: number): void {
  // Set before opening, since drawing reads it. For a setup the dialog opens at once with what is
  // known and draws again when the texts are loaded; if loading fails, the first drawing stays.
  shown = { kind, index };
  dialog.open();
  // The written steps may still have to come.
  if (kind === 'setup')
    PelaLibrary.texts().then(
      () => dialog.draw(),
      () => {},
    );
}

export const closeHelp = (): void => dialog.close();
