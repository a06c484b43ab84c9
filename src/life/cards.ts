import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { TavoLifeCore } from './life-core';
import { onlyInOrder } from './open';

const frame = (icon: string, title: string, text: string, buttons: Markup): Markup => html`
  <section class="card is-tint stack" id="life-card" translate="no">
    <div class="row">${TavoIcons.tile(icon, 'calm')}<div><h2>${title}</h2><p>${text}</p></div></div>
    <div class="row is-wrap">${buttons}</div>
  </section>`;

/** What asks for attention in somebody's situation: a pause, a question they wanted, a new plan. */
export function lifeCard(): Markup | false {
  const logbook = app.logbook();
  if (!app.user() || TavoPrivacy.restricted()) return false;
  if (TavoLifeCore.paused(logbook))
    return frame(
      'leaf',
      say('Ruimte voor jezelf', 'Time for yourself'),
      TavoLifeCore.pauseDue(logbook)
        ? say(
            'Je gekozen pauzeperiode is voorbij. Je trainingen blijven gepauzeerd totdat jij kiest om verder te gaan.',
            'Your chosen pause period has ended. Training stays paused until you choose to continue.',
          )
        : say(
            'Je trainingen staan op pauze. Gebruik gerust de andere onderdelen. Je registraties en schema blijven bewaard.',
            'Training is paused. Feel free to use the other features. Your entries and plan stay saved.',
          ),
      html`<button type="button" class="button is-small" data-life="pause">${say('Pauze bekijken', 'Review pause')}</button>`,
    );
  if (TavoLifeCore.promptDue(logbook))
    return frame(
      'heart',
      say('Wil je je voorkeuren bijwerken?', 'Would you like to update your preferences?'),
      say(
        'Je kunt je situatie aanpassen, je trainingen pauzeren of alles zo laten. Je hoeft niet te vertellen wat er is veranderd.',
        'You can update your situation, pause training or leave things as they are. You do not have to explain what has changed.',
      ),
      html`
        <button type="button" class="button is-small is-primary" data-life="health">${say('Voorkeuren bekijken', 'Review preferences')}</button>
        <button type="button" class="button is-small" data-life-later>${say('Over een maand', 'In a month')}</button>
        <button type="button" class="button is-small is-plain" data-life-dismiss>${say('Niet meer vragen', 'Do not ask again')}</button>`,
    );
  return (
    TavoLifeCore.needsReview(logbook) &&
    // Without training there is nothing to look at, and no way to end this.
    TavoModules.enabled(logbook, 'training') &&
    frame(
      'heart',
      say('Trainingsvoorkeuren bekijken', 'Review training preferences'),
      say('Je situatie is gewijzigd.', 'Your situation has changed.'),
      html`<button type="button" class="button is-small is-primary" data-coach-intake>${say('Bekijken', 'Review')}${TavoIcons.icon('arrow-right')}</button>`,
    )
  );
}

/** Answers the question that somebody asked to be asked; an empty month asks never again. */
export const askAgainIn = (months?: number): boolean =>
  app.commit((next) => {
    if (!next.healthProfile) return;
    const checkAfter = months ? TavoLifeCore.addMonths(TavoLifeCore.today(), months) : '';
    next.healthProfile = { ...next.healthProfile, checkAfter };
  }, onlyInOrder);
