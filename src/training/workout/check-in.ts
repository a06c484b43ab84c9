/*
 * Puts the check-in before the strength workout on the screen and turns the answer into a change
 * of its draft: the usual sets, or fewer. The request gets callbacks instead of a copy of the
 * draft, so an answer that comes late is tested against, and written to, the draft of that moment.
 * Once the lighter choice is stored, the note offers the way back.
 */
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { StrengthDraft } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoCheckIn } from '../safety/check-in';
import { TavoCheckInCore } from '../safety/check-in-core';
import { TavoInjuryCore } from '../safety/injury-core';
import { changeDraft, currentClock, currentDraft } from './current';
import { isStarted } from './draft-core';

/** Asks how somebody feels before the workout on the screen. */
export function askBeforeWorkout({ id, sets }: StrengthDraft): void {
  const logbook = app.logbook();
  // Also true for a workout without exercises, which then asks nothing.
  const isHeld = sets.every(
    ({ exercise }) => TavoInjuryCore.conflicts(logbook, exercise).length > 0,
  );
  if (isHeld || TavoInjuryCore.paused(logbook)) return;
  const account = accountId();
  // The account and id are those of the moment of asking; after a switch of either, or of the
  // screen, an answer changes nothing.
  const alive = () =>
    accountId() === account && app.view() === 'training' && currentDraft().id === id;
  const { standard, lighter } = TavoCheckInCore.totals({ sets });
  TavoCheckIn.request({
    key: `${account}:${id}`,
    kind: 'strength',
    alive,
    started: () => isStarted(currentDraft(), currentClock()),
    read: () => currentDraft().checkIn,
    write(record) {
      if (!alive()) return;
      changeDraft((draft) => {
        draft.checkIn = record;
      });
    },
    summary: `${standard} → ${lighter} ${lighter === 1 ? 'set' : 'sets'}`,
    canReduce: lighter < standard,
    apply(choice, answers) {
      if (!alive() || isStarted(currentDraft(), currentClock())) return false;
      if (choice === 'lighter') {
        // Tried on a copy first: changeDraft hands back no result and may store the draft, so a
        // refused reduction has to be known before it.
        if (!TavoCheckInCore.reduce(structuredClone(currentDraft()), answers)) return false;
        changeDraft((draft) => void TavoCheckInCore.reduce(draft, answers));
      } else
        changeDraft((draft) => {
          draft.checkIn = { choice: 'standard', at: Date.now(), answers };
        });
      app.redraw();
      return true;
    },
  });
}

/** Tells that this workout has fewer sets, and gives them back. */
export const lighterNote = ({ checkIn }: StrengthDraft): Markup | false =>
  checkIn?.choice === 'lighter' &&
  html`<div class="notice workout-notice"><p>${say('Vandaag een set minder per oefening.', 'One fewer set per exercise today.')}</p><button type="button" class="button is-small" data-checkin-restore>${say('Standaard herstellen', 'Restore standard session')}</button></div>`;

export function restoreSets(): void {
  changeDraft((draft) => void TavoCheckInCore.restore(draft));
  app.redraw();
}
