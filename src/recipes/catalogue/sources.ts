/** Outside pages where the idea for a recipe came from. */
export const sources = {
  cookies: {
    name: 'Voedingscentrum · havermout-dadelkoekjes',
    url: 'https://www.voedingscentrum.nl/recepten/gezond-recept/havermout-dadelkoekjes.aspx',
  },
  chickpeas: {
    name: 'Good Food · geroosterde kikkererwten',
    url: 'https://www.bbcgoodfood.com/recipes/spicy-roasted-chickpeas',
  },
  balls: {
    name: 'Good Food · energy balls',
    url: 'https://www.bbcgoodfood.com/recipes/collection/energy-ball-recipes',
  },
  snacking: {
    name: 'Voedingscentrum · tussendoortjes',
    url: 'https://www.voedingscentrum.nl/nl/service/vraag-en-antwoord/gezonde-voeding-en-voedingsstoffen/wat-zijn-gezonde-tussendoortjes.aspx',
  },
  'plant-inspiration': {
    name: 'Voedingscentrum · vegetarische inspiratie',
    url: 'https://www.voedingscentrum.nl/nl/gezonde-recepten/vegetarische-recepten.aspx',
  },
} as const;
