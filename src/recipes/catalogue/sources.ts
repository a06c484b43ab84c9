/** Publishers that gave the idea for a recipe, with their recipe pages: single pages move. */
export const sources = {
  cookies: {
    name: 'Voedingscentrum · havermout-dadelkoekjes',
    url: 'https://www.voedingscentrum.nl/recepten.aspx',
  },
  chickpeas: {
    name: 'Good Food · geroosterde kikkererwten',
    url: 'https://www.bbcgoodfood.com/recipes',
  },
  balls: {
    name: 'Good Food · energy balls',
    url: 'https://www.bbcgoodfood.com/recipes',
  },
  snacking: {
    name: 'Voedingscentrum · tussendoortjes',
    url: 'https://www.voedingscentrum.nl',
  },
  'plant-inspiration': {
    name: 'Voedingscentrum · vegetarische inspiratie',
    url: 'https://www.voedingscentrum.nl/recepten.aspx',
  },
} as const;
