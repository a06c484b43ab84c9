import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import { TavoLifeCore } from './life-core';
import { situationLabel } from './words';

/** What the app does and doesn't know of somebody's health, and where that is explained. */
export const lifeNotice = (): Markup => {
  const page = say('/over-inhoud.html#zwangerschap', '/over-inhoud-en.html#zwangerschap');
  return html`<p class="small muted" data-life-info>${say(
    'Met hulp van AI samengesteld op basis van de vermelde bronnen. Tavomi beoordeelt je medische situatie niet. Bespreek tijdens zwangerschap of herstel je trainingen en caloriedoelen met je verloskundige, arts of diëtist.',
    'Created with AI assistance using the listed sources. Tavomi does not assess your medical situation. Discuss exercise and calorie targets during pregnancy or recovery with your midwife, doctor or dietitian.',
  )} <a href="${page}" target="_blank" rel="noopener">${say('Uitleg en bronnen', 'Information and sources')}</a></p>`;
};

/** The situation that was shared, with the way to change it; nothing when none was. */
export function lifeSummary(): Markup | false {
  const logbook = app.logbook();
  if (!TavoLifeCore.hasSituation(logbook)) return false;
  return html`
    <div class="notice" translate="no"><div class="stack is-tight">
      <p>${say('Mijn situatie:', 'My situation:')} <strong>${situationLabel(TavoLifeCore.health(logbook))}</strong></p>
      ${TavoLifeCore.calorieReview(logbook) && html`<p class="small">${say('Met deze situatie berekent de app geen nieuw automatisch caloriedoel.', 'With this situation, the app does not calculate a new automatic calorie target.')}</p>`}
      <div class="row"><button type="button" class="button is-small" data-life="health">${say('Wijzigen', 'Change')}</button></div>
    </div></div>`;
}
