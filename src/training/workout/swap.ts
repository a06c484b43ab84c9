/*
 * Replaces one exercise of the workout through a dialog in two steps: pick another exercise, then
 * choose between this workout and the plan. The variable at holds the draft, place and exercise
 * the dialog was opened for, and what was picked; an empty pick means the first step. The draft
 * can change while the dialog or a question is open, so isSame compares it with at before the swap
 * is written through changeDraft. The alternative of an older plan needs no dialog and goes
 * through useFallback, with a similar check of its own.
 */
import './swap.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { TavoControls } from '../../kit/controls';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { app } from '../../modules/app';
import { type Exercise, PelaLibrary } from '../exercises';
import { smallPicture, TavoExercisePresentation } from '../exercises/presentation';
import { isBlocked } from '../safety/notices';
import { changeDraft, currentDraft } from './current';
import { hasInput } from './draft-core';
import { isFocusOpen, openExercise } from './focus';
import { closeHelp } from './help';
import { fallbackOf, swapCandidates, swapExercise, takeFallback } from './swap-core';

const { t } = TavoI18n;

/** The exercise that is swapped, and what was picked for it. */
let at = { draft: '', index: 0, exercise: '', picked: '' };

const imageOf = (id: string): string => TavoExercisePresentation.describe(id)?.image ?? '';
const image = (file: string): Markup =>
  html`<img src="${file}" alt="" width="1200" height="800" loading="lazy" decoding="async">`;

const card = ({ id, name, target, equipment }: Exercise): Markup => html`
  <li>
    <button type="button" class="swap-card" data-pick="${id}">
      ${image(smallPicture(imageOf(id)))}
      <span class="list-text"><strong>${t(name)}</strong><small>${t(target)}</small><small>${
        equipment.length > 0
          ? equipment.map((key) => t(PelaLibrary.equipment[key])).join(' · ')
          : say('Geen materiaal', 'No equipment')
      }</small></span>
      ${TavoIcons.icon('chevron-right')}
    </button>
  </li>`;

function choices(): Markup {
  const found = swapCandidates(app.logbook(), currentDraft(), at.index);
  // A benchmark is turned away first, even when there are candidates, since swapExercise would
  // refuse it anyway.
  if (found?.fixed)
    return html`
      <p>${say(
        'Dit is een meetoefening. Die wissel je via je meetoefeningen, zodat je krachtindex vergelijkbaar blijft.',
        'This is a benchmark exercise. Change it under your benchmarks so your strength index stays comparable.',
      )}</p>
      <button type="button" class="button" data-strength-benchmarks>${say('Meetoefeningen aanpassen', 'Change benchmark exercises')}</button>`;
  // An exercise the library doesn't know gives no result at all; that and two empty lists end in
  // the same sentence.
  if (!found || found.similar.length + found.others.length === 0)
    return html`<p>${say(
      'Er is nu geen passende andere oefening voor deze spiergroep met jouw materiaal en profiel.',
      'There is no fitting alternative for this muscle group with your equipment and profile right now.',
    )}</p>`;
  const area = t(found.current.area).toLowerCase();
  const section = (title: string, list: readonly Exercise[]) =>
    list.length > 0 && html`<h3>${title}</h3><ul class="swap-list">${list.map(card)}</ul>`;
  return html`
    ${section(say('Soortgelijk', 'Similar'), found.similar)}
    ${section(`${say('Ook voor', 'Also for')} ${area}`, found.others)}`;
}

const ways = (): Markup => html`
  <div class="swap-picked">${image(imageOf(at.picked))}</div>
  <p>${say('Hoe wil je deze wissel toepassen?', 'How do you want to apply this swap?')}</p>
  <button type="button" class="card is-tint" data-apply="once"><strong>${say('Alleen deze training', 'This workout only')}</strong><br>${say('Je schema blijft zoals het is.', 'Your plan stays as it is.')}</button>
  <button type="button" class="card is-tint" data-apply="always"><strong>${say('Vast in mijn schema', 'Permanently in my plan')}</strong><br>${say('Ook in alle volgende trainingen van dit schema.', 'Also in every future workout of this plan.')}</button>`;

const nameOf = (id: string): string => t(PelaLibrary.byId.get(id)?.name ?? '');

const dialog = dialogOf({
  id: 'workout-swap',
  translate: false,
  module: 'training',
  fullScreen: true,
  // Goes back one step: from applying to the list, and from the list out of the dialog.
  leave() {
    if (!at.picked) return dialog.close();
    at.picked = '';
    dialog.draw();
  },
  draw: (element) =>
    redraw(
      element,
      html`
        <header class="dialog-head">
          <div>
            <p class="kicker">${at.picked ? say('Wisselen naar', 'Swap to') : say('Oefening wisselen', 'Swap exercise')}</p>
            <h2 id="workout-swap-title" tabindex="-1">${nameOf(at.picked || at.exercise)}</h2>
          </div>
          ${at.picked ? html`<button type="button" class="icon-button" data-dialog-leave aria-label="${say('Terug', 'Back')}">${TavoIcons.icon('chevron-left')}</button>` : closeButton()}
        </header>
        <div class="dialog-body">${at.picked ? ways() : choices()}</div>`,
    ),
  // One listener on the dialog serves the buttons of both steps, so drawing the contents again
  // needs no new ones. It looks for the closest button because a press may land on the picture or
  // text inside it.
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest<HTMLElement>('button');
      if (!button) return;
      if (button.dataset.pick) {
        at.picked = button.dataset.pick;
        dialog.draw();
        // The second step is read from its title. The pressed card is no longer part of the
        // contents, so the focus moves to the heading, which can take it through its tabindex of
        // -1.
        element.scrollTop = 0;
        element.querySelector('h2')?.focus();
      } else if (button.dataset.apply) void apply(button.dataset.apply === 'always');
    }),
});

/** The workout may have become another one meanwhile, here or in another tab. */
const isSame = (): boolean => {
  // The id alone isn't enough: a swap keeps the draft but puts another exercise at this place.
  const { id, sets } = currentDraft();
  return id === at.draft && sets[at.index]?.exercise === at.exercise;
};

const question = () =>
  say(
    'Deze oefening vervangen? Alleen de ingevulde sets van deze oefening worden gewist.',
    'Replace this exercise? Only the sets you entered for it will be cleared.',
  );

async function apply(permanent: boolean): Promise<void> {
  // Copied because at can change while the question waits, for instance when stepping back empties
  // the pick.
  const { index, picked } = at;
  const set = currentDraft().sets[index];
  // If the draft has already changed, no question is asked and the check below closes the dialog.
  // That check also runs after the answer, since the draft may have changed during the wait.
  const asks = isSame() && set && hasInput(set, currentDraft());
  if (asks && !(await TavoControls.confirm(question()))) return;
  if (!isSame()) return dialog.close();
  try {
    // swapExercise throws a sentence meant for the person, so the message is shown as it is and
    // the dialog stays open for another choice. Mind the order: changeDraft hands over the draft
    // first, swapExercise takes the logbook first.
    changeDraft((draft, next) => swapExercise(next, draft, index, picked, permanent));
  } catch (error) {
    app.notify((error as Error).message);
    return;
  }
  TavoMetrics.track('workout_exercise_swapped', {
    permanent,
    group: PelaLibrary.byId.get(picked)!.group,
  });
  dialog.close();
  app.redraw();
  const how = permanent
    ? say('vast in je schema', 'permanently in your plan')
    : say('alleen deze training', 'this workout only');
  app.notify(`${say('Gewisseld naar', 'Swapped to')} ${nameOf(picked)} · ${how}.`);
}

/** Offers other exercises for one that is taken, hurts or bores. */
export function openSwap(index: number): void {
  const { id, sets } = currentDraft();
  const exercise = sets[index]?.exercise;
  if (!exercise) return;
  // Replaced as a whole before opening, so the dialog starts at the list even if an earlier visit
  // ended in the second step.
  at = { draft: id, index, exercise, picked: '' };
  dialog.open();
}

export const followSwap = (): void => {
  if (dialog.isOpen && !isSame()) dialog.close();
};
export const closeSwap = (): void => dialog.close();

/** Takes the easier exercise that an older plan has ready. */
export async function useFallback(index: number): Promise<void> {
  const { id, sets } = currentDraft();
  const set = sets[index];
  const fallback = set && fallbackOf(set);
  if (!fallback || isBlocked(fallback)) return;
  if (hasInput(set, currentDraft()) && !(await TavoControls.confirm(question()))) return;
  // Read again because the workout may have changed while the question waited; otherwise the
  // alternative could replace a different exercise.
  const now = currentDraft();
  if (now.id !== id || now.sets[index]?.exercise !== set.exercise) return;
  changeDraft((draft, next) => takeFallback(next, draft, index));
  closeHelp();
  // Opens the same place again, which now holds the alternative.
  if (isFocusOpen()) openExercise(index);
  app.redraw();
}
