/*
 * Builds the short notes that tell readers how content was made, each with a link to the page
 * about it, except for the image label, which is text alone. The language is read at each call, so
 * markup drawn earlier keeps its old language until it is drawn again.
 */
import { say, TavoI18n } from '../language';
import { html, type Markup } from './markup';
import { cardTitle } from './settings-card';

/** The sections of the page about our content that screens point to. */
export type ContentTopic =
  | 'ai'
  | 'controle'
  | 'recepten'
  | 'dieet-allergenen'
  | 'voeding'
  | 'training'
  | 'melden'
  | 'trainingsbeelden'
  | 'zwangerschap';

/**
 * Serves as the key for its translation too, so new wording here needs its English twin updated.
 */
const reviewed = 'Met AI samengesteld en inhoudelijk gecontroleerd door de maker van Tavomi.';
const pending =
  'Nieuw recept, samengesteld met AI. Nog niet inhoudelijk gecontroleerd door de maker of in de keuken getest.';

/**
 * Without a topic the link opens the top of the page; with "training" in English it becomes
 * over-inhoud-en.html#training. The topic must be a section id there, the same in both languages.
 */
function link(label = 'Over onze inhoud', topic: ContentTopic | '' = ''): Markup {
  const page = TavoI18n.language() === 'en' ? 'over-inhoud-en.html' : 'over-inhoud.html';
  const address = topic ? `${page}#${topic}` : page;
  return html`<a href="${address}" data-info-page="over-inhoud" data-info-anchor="${topic}">${TavoI18n.t(label)}</a>`;
}

/** Says where content comes from, on the screens that show it. */
export const TavoContentInfo = {
  link,

  // Only "pending" gives the warning; no recipe, no status or another status gives the reviewed
  // text.
  recipes: (recipe?: { reviewStatus?: string }): Markup => html`
    <p class="content-disclosure">${TavoI18n.t(recipe?.reviewStatus === 'pending' ? pending : reviewed)} ${link()}</p>`,

  guidance: (topic: ContentTopic): Markup => html`
    <p class="content-disclosure">${link(say('Deze uitleg is met AI opgesteld of bewerkt. Bronnen en beperkingen', 'This guidance was created or edited with AI. Sources and limitations'), topic)}</p>`,

  settings: (): Markup => html`
    <article class="card content-about">
      ${cardTitle(
        ['book', 'strength'],
        say('Over Tavomi', 'About Tavomi'),
        html`${say('Lees hoe we AI gebruiken, waar de informatie vandaan komt en hoe de inhoud wordt gecontroleerd.', 'Read how we use AI, where the information comes from and how content is reviewed.')} ${link()}`,
      )}
    </article>`,

  imageLabel: (): string =>
    say(
      'AI-afbeelding. Het bereide gerecht kan afwijken.',
      'AI-generated image. Your finished dish may look different.',
    ),
};
