/*
 * Builds the block that offers more weight for the next workout and tells what that workout will
 * start with. It only reads the set and the logbook; its buttons carry data-increase, and focus.ts
 * stores the choice and draws again. In the focus view it appears once all sets are done.
 */
import { html, type Markup } from '../../kit/markup';
import { numberText } from '../../kit/numbers';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoInjuryCore } from '../safety/injury-core';
import { isUsable, raised } from './draft-core';

/**
 * Kilograms added to each set, offered as buttons once the switch is on.
 */
const steps = [0.5, 1, 2, 2.5, 5];
/**
 * The step that focus.ts starts from each time an exercise is opened.
 */
export const USUAL = 1;

const kg = (value: number): string => `${numberText(value)} kg`;

/**
 * Called only for a usable set, so the weights can be read as numbers. A postponed increase is
 * looked up only when none is chosen now.
 */
function summary({ exercise, rows, nextIncrease = 0 }: ExerciseSet): Markup {
  const putOff = nextIncrease === 0 && TrainingCore.putOffIncrease(app.logbook(), exercise);
  if (putOff)
    return html`<p>${say(
      `Na je herstelweek komt er ${kg(putOff)} bij, zoals je eerder koos.`,
      `After your recovery week ${kg(putOff)} is added, as you chose before.`,
    )}</p>`;
  if (nextIncrease === 0)
    return html`<p>${say('Zelfde gewicht en herhalingen als vandaag.', 'Same weight and reps as today.')}</p>`;
  return html`
    <ul class="next-sets numbers">
      ${rows.map((row, index) => {
        const now = Number(row.kg);
        return html`<li><span>Set ${index + 1}:</span> ${numberText(now)} → <strong>${kg(raised(now, nextIncrease))}</strong></li>`;
      })}
    </ul>`;
}

/** The choice to go heavier next time, once all sets are done. */
export function nextTime(set: ExerciseSet): Markup | false {
  // When the injury core asks for caution, the whole block goes, including the summary.
  if (TavoInjuryCore.cautious(app.logbook(), set.exercise)) return false;
  const { nextIncrease = 0 } = set;
  const usable = isUsable(set);
  // Switching off sends 0 and switching on sends 'again'. After 2.5 kg is switched off, focus.ts
  // still remembers 2.5, so 'again' brings that back instead of the usual 1.
  const heavier = nextIncrease > 0;
  // Without valid values in the set there is no switch, and a request to fill them in replaces the
  // summary.
  const offers = usable && TrainingCore.canIncrease(set);
  return html`
    <section class="next-time" aria-label="${say('Volgende training', 'Next workout')}">
      <h3>${say('Volgende keer', 'Next time')}</h3>
      ${
        offers &&
        html`<button type="button" class="next-switch" role="switch" aria-checked="${String(heavier)}" data-increase="${heavier ? 0 : 'again'}"><span>${say('Volgende keer zwaarder', 'Increase weight next time')}</span><i aria-hidden="true"></i></button>`
      }
      ${
        offers &&
        heavier &&
        html`<div class="next-steps numbers" role="group" aria-label="${say('Verhoging per set', 'Increase per set')}">${steps.map(
          (step) =>
            html`<button type="button" data-increase="${step}" aria-pressed="${String(step === nextIncrease)}">+ ${kg(step)}</button>`,
        )}</div>`
      }
      ${
        usable
          ? summary(set)
          : html`<p>${say(
              'Vul bij elke set gewicht en herhalingen in om ze volgende keer over te nemen.',
              'Enter a weight and reps for each set to reuse them next time.',
            )}</p>`
      }
      <p class="small muted">${say(
        'Je volgende training start met je vorige waarden. Je kunt ze altijd aanpassen.',
        'Your next workout starts with your previous values. You can always adjust them.',
      )}</p>
    </section>`;
}
