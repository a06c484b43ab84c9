import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { type Care, TavoLifeCore } from './life-core';
import { situationLabel } from './words';

/** What the app does and doesn't know of somebody's health, and where that is explained. */
export const lifeNotice = (): Markup => {
  const page = say('/over-inhoud.html#zwangerschap', '/over-inhoud-en.html#zwangerschap');
  return html`<p class="small muted" data-life-info>${say(
    'Met hulp van AI samengesteld op basis van de vermelde bronnen. Tavomi beoordeelt je medische situatie niet. Bespreek tijdens zwangerschap of herstel je trainingen en caloriedoelen met je verloskundige, arts of diëtist.',
    'Created with AI assistance using the listed sources. Tavomi does not assess your medical situation. Discuss exercise and calorie targets during pregnancy or recovery with your midwife, doctor or dietitian.',
  )} <a href="${page}" target="_blank" rel="noopener">${say('Uitleg en bronnen', 'Information and sources')}</a></p>`;
};

function causeOf(care: Care): string {
  const { situation, breastfeeding } = TavoLifeCore.health(app.logbook());
  if (care === 'young')
    return say(
      'In je profiel sta je als jonger dan 18. Klopt dat niet meer?',
      'Your profile says you are under 18. Is that no longer right?',
    );
  if (care === 'medical')
    return say(
      'In je profiel staat een medische beperking of eetstoornis. Klopt dat niet?',
      'Your profile lists a medical condition or eating disorder. Is that not right?',
    );
  if (care === 'untold' || situation === 'unknown')
    return say(
      'Je situatie is niet bekend. Geef die door wanneer je dat wilt.',
      'Your situation is not known. Share it whenever you choose.',
    );
  if (situation === 'none' && breastfeeding === 'unknown')
    return say(
      'Het is niet bekend of je borstvoeding geeft. Geef het door wanneer je dat wilt.',
      'It is not known whether you are breastfeeding. Share it whenever you choose.',
    );
  const label = situationLabel({ situation, breastfeeding });
  return say(
    `Je situatie: ${label}. Klopt dat niet meer?`,
    `Your situation: ${label}. Is that no longer right?`,
  );
}

/** Where somebody tells it anew: the questions about a condition and the age stand in two rooms. */
function wayTo(care: Care): readonly [button: Markup, label: string] {
  const change = say('Pas het aan', 'Change it');
  if (care === 'situation' || care === 'untold') return [html`data-life="health"`, change];
  if (TavoModules.active('diary')) return [html`data-calorie-estimate`, change];
  if (TavoModules.active('training')) return [html`data-coach-intake`, change];
  return [
    html`data-my-modules`,
    say('Zet Voeding & water aan om het aan te passen', 'Turn on Nutrition & water to change it'),
  ];
}

/** What keeps goals for weight and food away from somebody, with the way to change it. */
export function careCause(): Markup | false {
  const care = TavoLifeCore.care(app.logbook());
  if (!care) return false;
  const [button, label] = wayTo(care);
  return html`
    <p class="small" translate="no">${causeOf(care)}</p>
    <div translate="no"><button type="button" class="button" ${button}>${label}</button></div>`;
}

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
