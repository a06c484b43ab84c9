export type ModuleId = 'recipes' | 'training' | 'diary' | 'agenda' | 'progress';

/** The logbook field `modulePreferences`; absent means the account predates the choice. */
export interface FeatureModules {
  version: 1;
  /** "pending": a new account that has not chosen yet. */
  status: 'pending' | 'configured';
  /** "water" is a retired module that counts as "diary". */
  enabled: (ModuleId | 'water')[];
  legacyNoticeDismissed: boolean;
}
