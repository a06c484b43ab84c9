/*
 * Offers a settings card with a switch for the check-in before a training, together with the Dutch
 * and English words that go with that card.
 */
import { html, type Markup } from '../../kit/markup';
import { cardSwitch, cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import type { SettingsPart } from '../../modules/feature';
import { asksBefore, hasTraining } from './check-in-preference';

/**
 * There is no card while `hasTraining` is false. `asksBefore` sets the initial position of the
 * switch; a change is not handled here, only marked by `data-checkin-setting`.
 */
const checkInCard = (): Markup | false =>
  hasTraining() &&
  html`
    <article class="card" id="checkin-card" translate="no">
      ${cardTitle(
        ['sleep', 'calm'],
        say('Check-in voor je training', 'Pre-workout check-in'),
        say(
          'Even stilstaan bij slaap, energie en motivatie. Jij kiest of je dit wilt gebruiken. Geldt voor nieuwe sessies. Je kunt het hier altijd weer aanzetten.',
          'A quick moment for sleep, energy and motivation. Use it if it helps you. Applies to new sessions. You can always turn it back on here.',
        ),
        cardSwitch(
          say('Check-in gebruiken', 'Use the check-in'),
          html`data-checkin-setting data-at-once ${asksBefore() && 'checked'}`,
        ),
      )}
    </article>`;

/**
 * The key under `synonyms` is a selector for the `id` of the card above, so the two have to change
 * together.
 */
export const safetySettings = {
  cards: { checkIn: checkInCard },
  synonyms: {
    '#checkin-card':
      'check-in checkin slaap sleep energie energy motivatie motivation training workout',
  },
} as const satisfies SettingsPart;
