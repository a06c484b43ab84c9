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

/** What keeps a goal away, as far as somebody told it. */
function causeOf(care: Care): string | false {
  if (care === 'young')
    return say(
      'Volgens je profiel ben je jonger dan 18.',
      'Your profile says that you are under 18.',
    );
  if (care === 'medical')
    return say(
      'Volgens je profiel heb je een medische beperking, of twijfel je daarover. Klopt dat niet, dan kun je het wijzigen.',
      'Your profile says that you have a medical limitation, or are not sure. If that is not right, you can change it.',
    );
  const profile = TavoLifeCore.health(app.logbook());
  if (care === 'situation') {
    const label = situationLabel(profile);
    return say(`Je situatie: ${label}.`, `Your situation: ${label}.`);
  }
  return (
    profile.situation === 'none' &&
    say(
      'Bij ‘Mijn situatie’ staat één antwoord op ‘Liever niet aangeven’.',
      'One answer under “My situation” says “Prefer not to say”.',
    )
  );
}

/** The questions about a condition and the age stand in two rooms, which may both be off. */
function wayTo(care: Care): Markup {
  const button = (opens: Markup, label = say('Wijzigen', 'Change')) =>
    html`<button type="button" class="button is-small" ${opens}>${label}</button>`;
  if (care === 'situation') return button(html`data-life="health"`);
  if (care === 'untold')
    return button(html`data-life="health"`, say('Mijn situatie doorgeven', 'Share my situation'));
  if (TavoModules.active('diary')) return button(html`data-calorie-estimate`);
  if (TavoModules.active('training')) return button(html`data-coach-intake`);
  return button(
    html`data-my-modules`,
    say('Zet Voeding & water aan om dit te wijzigen', 'Turn on Nutrition & water to change this'),
  );
}

/** Why nobody works out a goal for somebody, what that comes from, and the way to change it. */
export function careNotice(why: string): Markup | false {
  const care = TavoLifeCore.care(app.logbook());
  if (!care) return false;
  const cause = causeOf(care);
  return html`
    <div class="notice" translate="no"><div class="stack is-tight">
      <p>${why}</p>
      ${cause && html`<p>${cause}</p>`}
      <div class="row">${wayTo(care)}</div>
    </div></div>`;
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
