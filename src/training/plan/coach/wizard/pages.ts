/*
 * Makes the questions of the conversation that hold something to read or that another room fills
 * in. The two fixed pages only tell something, so they have nothing to read or check and the way
 * on is free. A page of another room gets an empty element here, which the room draws into once it
 * is in the form, and the room can hold the conversation back until it is ready.
 */
import { html } from '../../../../kit/markup';
import { say } from '../../../../language';
import type { CoachPage } from '../../../../modules/feature';
import { AnswerError, type Pair } from '../answers';
import type { Question } from './question';

interface Page {
  title: Pair;
  lead: Pair;
  picture: 'movement' | 'nutrition';
  points: readonly (readonly [title: Pair, text: Pair])[];
}

/**
 * Without `tall` the lead stands in the question itself, and the coach's own line stays free for a
 * reaction to earlier answers.
 */
const page = ({ title, lead, picture, points }: Page): Question => ({
  title,
  label: ['Goed om te weten', 'Good to know'],
  lead,
  // The empty alt keeps the picture from screen readers; width and height reserve its room, so the
  // points don't jump when it loads.
  draw: () => html`
    <img class="coach-picture" src="icons/onboarding/${picture}.webp" alt="" width="800" height="500">
    <ul class="coach-points">${points.map(([head, text]) => html`<li><strong>${say(...head)}</strong><span>${say(...text)}</span></li>`)}</ul>`,
});

/** What is good to know before the next questions. */
export const pages = {
  rhythm: page({
    title: ['Een plan dat met je meebeweegt.', 'A plan that moves with you.'],
    lead: [
      'De ene dag heb je een uur, de andere twintig minuten. Jouw plan mag daarin verschillen.',
      'One day you have an hour, another twenty minutes. Your plan can reflect that.',
    ],
    picture: 'movement',
    points: [
      [
        ['Vast of flexibel', 'Regular or flexible'],
        [
          'Kies vaste dagen of laat je trainingen ongepland. Jij kiest wanneer je begint.',
          'Choose regular days or leave sessions unplanned. You decide when to start.',
        ],
      ],
      [
        ['Ruimte voor je leven', 'Room for your life'],
        [
          'Geef aan wanneer je geen tijd hebt of liever vrij bent. Iedere training krijgt zijn eigen duur.',
          'Mark when you are unavailable or prefer time off. Each session gets its own duration.',
        ],
      ],
    ],
  }),
  nutrition: page({
    title: ['Inzicht, zonder alles perfect te doen.', 'Understanding, without chasing perfection.'],
    lead: [
      'Voeg eten en water toe met één knop. Je dagboek laat zien wat je hebt bijgehouden.',
      'Add food and water with one button. Your diary shows what you have logged.',
    ],
    picture: 'nutrition',
    points: [
      [
        ['Calorieën zijn een richtlijn', 'Calories are a guide'],
        [
          'Je ziet wat je hebt gegeten en wat overblijft van je ingestelde doel. Sport tellen we hier niet nog eens bij op.',
          'See what you have eaten and what remains of your chosen target. Exercise is not added again here.',
        ],
      ],
      [
        ['Macro’s geven overzicht', 'Macros provide perspective'],
        [
          'Koolhydraten, eiwit en vet staan naast elkaar. Je hoeft de balkjes niet precies te vullen.',
          'Carbs, protein and fat appear side by side. You do not need to fill every bar exactly.',
        ],
      ],
    ],
  }),
};

/**
 * Needs the markup of `draw` to be in the form already, which holds for both `follow` and `check`.
 */
const part = (form: Element): HTMLElement => form.querySelector('[data-coach-page]')!;

/** A page that another room draws and keeps. */
export const ofRoom = (stage: string, { title, lead, draw, ready, done }: CoachPage): Question => ({
  title,
  label: ['Jouw recepten', 'Your recipes'],
  ...(lead && { lead }),
  draw: () => html`<div class="stack" data-coach-page="${stage}"></div>`,
  // The first call, right after drawing, has no changed element. Later calls come from input
  // within the page, and drawing again then would wipe what was just filled in.
  follow(form, _, changed) {
    if (!changed) draw(part(form));
  },
  // Just an explicit false stops the conversation: a room without `ready` gives undefined and
  // passes.
  check(_, form) {
    if (ready?.(part(form)) === false)
      throw new AnswerError('Controleer je antwoorden hierboven.', 'Check your answers above.');
  },
  ...(done && { done }),
});
