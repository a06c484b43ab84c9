import { TavoPrivacy } from '../cloud/consent/privacy';
import { html, type Markup } from '../kit/markup';
import { cardLinks, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { app } from '../modules/app';
import type { SettingsPart } from '../modules/feature';
import { TavoLifeCore } from './life-core';
import { situationText } from './words';

function settingsCard(): Markup | false {
  const logbook = app.logbook();
  if (TavoPrivacy.restricted()) return false;
  const { healthProfile } = logbook;
  const concerns = TavoLifeCore.pregnancyRelevant(logbook);
  const text = concerns
    ? say(
        'Geef zwangerschap, herstel of borstvoeding door wanneer jij dat wilt. Een datum verandert nooit vanzelf je profiel.',
        'Share pregnancy, recovery or breastfeeding whenever you choose. A date never changes your profile automatically.',
      )
    : say(
        'Pauzeer je trainingen wanneer jij dat wilt. Je schema en registraties blijven bewaard.',
        'Pause training whenever you choose. Your plan and entries stay saved.',
      );
  return html`
    <article class="card stack" id="life-card" translate="no">
      ${cardTitle(['heart', 'calm'], say('Jouw situatie', 'Your situation'), text)}
      ${healthProfile && html`<p><strong>${situationText(healthProfile)}</strong></p>`}
      ${cardLinks([
        concerns && [
          say('Mijn situatie aanpassen', 'Update my situation'),
          html`data-life="health"`,
        ],
        [
          TavoLifeCore.paused(logbook)
            ? say('Trainingspauze bekijken', 'Review training pause')
            : say('Trainen pauzeren', 'Pause training'),
          html`data-life="pause"`,
        ],
      ])}
    </article>`;
}

export const lifeSettings = {
  cards: { situation: settingsCard },
  synonyms: {
    '#life-card':
      'zwanger zwangerschap pregnant pregnancy borstvoeding breastfeeding herstel recovery pauze pause trainen training',
  },
} as const satisfies SettingsPart;
