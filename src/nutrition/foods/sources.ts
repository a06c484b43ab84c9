/** Public sites of the two tables that the built-in values come from. */
export const nationalTableSite = 'https://nevo-online.rivm.nl/';

export const usdaFoodPage = (fdc: number): string =>
  `https://fdc.nal.usda.gov/food-details/${fdc}/nutrients`;
