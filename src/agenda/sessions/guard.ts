/*
 * Puts the question of what to do with a training that is already live: go back to it, stop it, or
 * leave it be. askAboutTraining stores the claim before it opens the dialog, because drawing reads
 * the name from there. A click looks the claim up again by kind and id, so the answer acts on the
 * training as it is at that moment. settleGuard runs with each refresh in live.ts and closes the
 * dialog once that lookup finds nothing.
 */
import { closeButton, dialogOf } from '../../kit/dialog';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { TavoSessions, type TrainingClaim } from './sessions';

/** The training that is in the way. */
let other: TrainingClaim | undefined;

const dialog = dialogOf({
  id: 'training-session-guard',
  translate: false,
  module: 'training',
  draw: (element) =>
    redraw(
      element,
      html`
        <header class="dialog-head">
          <h2 id="training-session-guard-title" tabindex="-1">${say('Er loopt al een training', 'You already have a workout')}</h2>
          ${closeButton()}
        </header>
        <div class="dialog-body stack">
          <p><strong>${TavoI18n.t(other?.name)}</strong></p>
          <p>${say(
            'Ga verder met deze training, of stop eerst en controleer je duur. Daarna kun je een andere starten.',
            'Continue this workout, or stop and review its duration first. You can then start another.',
          )}</p>
        </div>
        <footer class="dialog-foot is-stacked">
          <button type="button" class="button is-primary" data-training-guard="back">${say('Terug naar training', 'Back to workout')}</button>
          <button type="button" class="button" data-training-guard="stop">${say('Vorige stoppen en controleren', 'Stop previous and review')}</button>
          <button type="button" class="button is-plain" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
        </footer>`,
    ),
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      const answer = (target as Element).closest<HTMLElement>('[data-training-guard]');
      // Looked up before dialog.close(), since closed() empties `other` and a later lookup could
      // have nothing left to go by.
      const claim = other && TavoSessions.find(other.kind, other.id);
      // A click beside the two answers ends here, as does one on the cancel button, which has no
      // data-training-guard.
      if (!answer) return;
      dialog.close();
      // The training may have ended while the question stood open; then the dialog closes and
      // nothing is stopped or resumed.
      if (!claim) return;
      if (answer.dataset.trainingGuard === 'stop') TavoSessions.stop(claim, true);
      else {
        TavoSessions.closeTrainings();
        TavoSessions.resume(claim.kind, claim.id);
      }
    }),
  closed() {
    other = undefined;
  },
});

/** Tells that another training is in the way, and offers to go back to it or to stop it. */
export function askAboutTraining(claim: TrainingClaim): void {
  other = claim;
  dialog.open();
}

/** Nothing is in the way any more. */
export function settleGuard(): void {
  if (other && !TavoSessions.find(other.kind, other.id)) dialog.close();
}
