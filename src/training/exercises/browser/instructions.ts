/*
 * Shows the steps of an exercise, or a spinner or retry message while they are absent.
 * `instructions` returns its markup at once and may start `load`; when that ends, `refresh` fills
 * every place in the document again. All places share the flags `loading` and `failed`.
 */
import './instructions.css';
import { fill, html, type Markup } from '../../../kit/markup';
import { say, TavoI18n } from '../../../language';
import { TrainingCore } from '../../../logbook';
import { PelaLibrary } from '..';

const { t } = TavoI18n;

let loading = false;
let failed = false;

const way = (steps: readonly string[] | undefined, tip: string): Markup => {
  // Some exercises of the fixed plan are explained in one text of their own.
  if (!steps) return html`<p>${t(tip)}</p>`;
  // An empty list means that the steps have not arrived yet, unlike `undefined` above.
  if (steps.length > 0)
    return html`<ol class="exercise-steps">${steps.map((step) => html`<li>${t(step)}</li>`)}</ol>`;
  return failed
    ? html`<p class="notice is-warning"><span>${say('De uitleg kon niet worden geladen. Controleer je verbinding.', 'The instructions could not be loaded. Check your connection.')}</span><button type="button" class="button is-small" data-exercise-texts>${say('Opnieuw', 'Retry')}</button></p>`
    : html`<div class="exercise-steps is-waiting" aria-busy="true"><span class="spinner"></span></div>`;
};

function content(id: string): Markup {
  const { steps, tip, focusCue } = TrainingCore.exercises.get(id)!;
  return html`${way(steps, tip)}
    ${focusCue && html`<p class="notice"><span><strong>${say('Let hierop', 'Form focus')}</strong><br>${t(focusCue)}</span></p>`}`;
}

const places = '[data-exercise-instructions]';

function refresh(): void {
  for (const place of document.querySelectorAll<HTMLElement>(places))
    fill(place, content(place.dataset.exerciseInstructions!));
}

async function load(): Promise<void> {
  // One request serves all places, so a second call has nothing to add.
  if (loading) return;
  loading = true;
  failed = false;
  await PelaLibrary.texts().catch(() => {
    failed = true;
  });
  loading = false;
  refresh();
}

/** How an exercise is done. Texts that are still on their way appear by themselves. */
export function instructions(id: string): Markup {
  // After a failure only the retry button loads again.
  if (!failed && !TrainingCore.exercises.get(id)!.focusCue) void load();
  return html`<div class="stack" translate="no" tabindex="-1" data-exercise-instructions="${id}">${content(id)}</div>`;
}

/** Lets a person try again where the texts did not come. */
export function startInstructions(): void {
  document.addEventListener('click', ({ target }) => {
    const retry = target instanceof Element && target.closest('[data-exercise-texts]');
    if (!retry) return;
    // The button is about to be replaced, so its container takes the focus. `load` clears `failed`
    // before it first waits, which lets `refresh` show the spinner straight away.
    retry.closest<HTMLElement>(places)?.focus({ preventScroll: true });
    void load();
    refresh();
  });
}
