import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { SettingsPart } from '../../modules/feature';
import { cardTitle } from '../../modules/settings-card';
import { asksBefore, hasTraining } from './check-in-preference';

const checkInCard = (): Markup | false =>
  hasTraining() &&
  html`
    <article class="card stack" id="checkin-card" translate="no">
      ${cardTitle(
        ['sleep', 'calm'],
        say('Check-in voor je training', 'Pre-workout check-in'),
        say(
          'Even stilstaan bij slaap, energie en motivatie. Jij kiest of je dit wilt gebruiken.',
          'A quick moment for sleep, energy and motivation. Use it if it helps you.',
        ),
      )}
      <label class="switch"><span>${say('Check-in gebruiken', 'Use the check-in')}<small>${say(
        'Geldt voor nieuwe sessies. Je kunt het hier altijd weer aanzetten.',
        'Applies to new sessions. You can always turn it back on here.',
      )}</small></span><input type="checkbox" role="switch" data-checkin-setting data-at-once ${asksBefore() && html`checked`}></label>
    </article>`;

export const safetySettings = {
  cards: { checkIn: checkInCard },
  synonyms: {
    '#checkin-card':
      'check-in checkin slaap sleep energie energy motivatie motivation training workout',
  },
} as const satisfies SettingsPart;
