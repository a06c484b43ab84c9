import type { PhrasePair } from '.';

/** Where recipes, pictures and guidance come from. */
export const contentPhrases: readonly PhrasePair[] = [
  ['Over onze inhoud', 'About our content'],
  [
    'Met AI samengesteld en inhoudelijk gecontroleerd door de maker van Tavomi.',
    'Created with AI assistance and reviewed by the creator of Tavomi.',
  ],
  ['Met AI samengesteld recept.', 'Recipe created with AI assistance.'],
  [
    'Niet in de keuken getest; tijden zijn richttijden.',
    'Not kitchen-tested; times are estimates.',
  ],
  [
    'Recepten samengesteld met AI en inhoudelijk nagekeken door de maker van Tavomi. Bereidingstijden en voedingswaarden zijn schattingen. De beelden zijn met AI gemaakt; het bereide gerecht kan afwijken.',
    'Recipes created with AI assistance and reviewed by the creator of Tavomi. Preparation times and nutrition values are estimates. Images are AI-generated; your finished dish may look different.',
  ],
  [
    'Nieuw recept, samengesteld met AI. Nog niet inhoudelijk gecontroleerd door de maker of in de keuken getest.',
    'New recipe created with AI assistance. Not yet reviewed by the creator or kitchen-tested.',
  ],
  [
    'Recepten samengesteld met AI. De oorspronkelijke collectie is nagekeken door de maker; nieuwe recepten zijn herkenbaar als nog te controleren. Bereidingstijden en voedingswaarden zijn schattingen.',
    'Recipes created with AI assistance. The creator reviewed the original collection; new recipes are marked as awaiting review. Preparation times and nutrition values are estimates.',
  ],
  [
    'Recepten samengesteld met AI en inhoudelijk gecontroleerd door de maker van Tavomi. Bereidingstijden en voedingswaarden zijn schattingen.',
    'Recipes created with AI assistance and reviewed by the creator of Tavomi. Preparation times and nutrition values are estimates.',
  ],
];
