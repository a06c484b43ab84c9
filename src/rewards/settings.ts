import { TavoIcons } from '../kit/icons';
import { html } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import type { SettingsPart } from '../modules/feature';
import { TavoModules } from '../modules/registry';
import { cardTitle } from '../modules/settings-card';

export const rewardSettings = {
  cards: {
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
          )}
          <label class="switch"><input type="checkbox" role="switch" data-reward-celebrations data-at-once ${app.logbook().rewards?.celebrations !== false && 'checked'}>
            <span>${say('Vier nieuwe beloningen', 'Celebrate new rewards')}<small>${say('Een korte animatie bij elke nieuwe badge.', 'A brief animation for every new badge.')}</small></span></label>
          <button type="button" class="button" data-rewards-open>${say('Mijn beloningen', 'My rewards')}${TavoIcons.icon('arrow-right')}</button>
        </article>`,
  },
} as const satisfies SettingsPart;
