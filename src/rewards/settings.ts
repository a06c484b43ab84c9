/*
 * Supplies the rewards card for the settings page: a switch for the celebrations and a link to the
 * collection. It only draws; the data attributes mark what a press is meant for.
 */
import { html } from '../kit/markup';
import { cardLinks, cardSwitch, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { app } from '../modules/app';
import type { SettingsPart } from '../modules/feature';
import { TavoModules } from '../modules/registry';

export const rewardSettings = {
  cards: {
    // A function, so the module, the language and the switch are looked up at each draw. Without
    // the module it yields false instead of a card, and without a record the switch is on.
    rewards: () =>
      TavoModules.allowed(app.logbook(), 'rewards') &&
      html`
        <article class="card stack reward-settings" translate="no">
          ${cardTitle(
            ['trophy', 'gold'],
            say('Beloningen & kleine vieringen', 'Rewards & small celebrations'),
            say(
              'Spaar mijlpalen voor je gewoontes. Jij kiest of er bij een nieuwe badge een korte animatie verschijnt.',
              'Collect milestones for your habits. Choose whether new badges come with a brief celebration.',
            ),
            cardSwitch(
              say('Vier nieuwe beloningen', 'Celebrate new rewards'),
              html`data-reward-celebrations data-at-once ${app.logbook().rewards?.celebrations !== false && 'checked'}`,
            ),
          )}
          ${cardLinks([[say('Mijn beloningen', 'My rewards'), html`data-rewards-open`]])}
        </article>`,
  },
} as const satisfies SettingsPart;
