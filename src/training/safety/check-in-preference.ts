import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';

const isOn = (): boolean => TavoModules.enabled(app.logbook(), 'training');

/** Whether somebody wants to be asked how they feel before a training. */
export const asksBefore = (): boolean =>
  isOn() && app.logbook().trainingPreferences?.checkIn !== false;

export function askBefore(checkIn: boolean): void {
  if (!isOn()) return;
  app.commit((next) => {
    next.trainingPreferences = { ...next.trainingPreferences, checkIn };
  });
}

export const checkInCard = (): Markup | false =>
  isOn() &&
  html`
    <article class="card stack" id="checkin-card" translate="no">
      <div>
        <h3>${say('Check-in voor je training', 'Pre-workout check-in')}</h3>
        <p class="muted">${say(
          'Even stilstaan bij slaap, energie en motivatie. Jij kiest of je dit wilt gebruiken.',
          'A quick moment for sleep, energy and motivation. Use it if it helps you.',
        )}</p>
      </div>
      <label class="switch"><span>${say('Check-in gebruiken', 'Use the check-in')}<br><small class="muted">${say(
        'Geldt voor nieuwe sessies. Je kunt het hier altijd weer aanzetten.',
        'Applies to new sessions. You can always turn it back on here.',
      )}</small></span><input type="checkbox" role="switch" data-checkin-setting data-at-once ${asksBefore() && html`checked`}></label>
    </article>`;
