import type { Vacancies } from './modules/vacancies';
import type { rooms } from './rooms';

/**
 * The places that no room fills yet. Only the compiler reads this: it tells when a place is missing
 * here, and when one is no longer vacant.
 */
export const vacant: Vacancies<typeof rooms> = {
  home: {},
  banners: {},
  prompts: {},
  start: {
    TavoRecipeReplacements: 'vacant',
    TavoRecipePreferences: 'vacant',
    PelaDiary: 'vacant',
    TavoWeightRoute: 'vacant',
    PelaProgressUI: 'vacant',
    TavoBodyProgress: 'vacant',
    TavoLife: 'vacant',
    TavoHomeRecipes: 'vacant',
    TavoCalorieSetup: 'vacant',
    PelaWeekly: 'vacant',
  },
  settings: {},
};
