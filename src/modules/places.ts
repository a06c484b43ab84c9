// The fixed orders of the application. A room fills places in them; it never changes an order.

/** From top to bottom. */
export const homePlaces = [
  ...(['profile', 'hero', 'life', 'modules', 'diary', 'actions', 'planned', 'week'] as const),
  ...(['quote', 'recipes', 'weight', 'rewards', 'charts'] as const),
] as const;
export type HomePlace = (typeof homePlaces)[number];

/** The sections of the settings with their cards. */
export const settingsGroups = [
  { id: 'settings-account', title: ['Je account', 'Your account'], cards: ['account'] },
  {
    id: 'settings-modules',
    title: ['Onderdelen & weergave', 'Features & display'],
    cards: ['modules', 'homeRecipes', 'rewards', 'bodyModel'],
  },
  { id: 'settings-recipes', title: ['Recepten', 'Recipes'], cards: ['recipes'] },
  {
    id: 'settings-profile',
    title: ['Profiel', 'Profile'],
    cards: ['trainingProfile', 'situation', 'checkIn', 'milestones'],
  },
  {
    id: 'settings-nutrition-goals',
    title: ['Voeding & water', 'Nutrition & water'],
    cards: ['dailyGoals', 'cooking'],
  },
  {
    id: 'settings-reminders',
    title: ['Herinneringen & meldingen', 'Reminders & notifications'],
    cards: ['notifications', 'trainingReminders', 'push'],
  },
  { id: 'settings-theme', title: ['Weergave', 'Appearance'], cards: ['theme'] },
  { id: 'settings-language', title: ['Taal', 'Language'], cards: ['language'] },
  {
    id: 'settings-data',
    title: ['App & gegevens', 'App & data'],
    cards: ['backup', 'unreadable', 'usage', 'phone', 'tour', 'content'],
  },
  { id: 'settings-privacy', title: ['Privacy & gegevens', 'Privacy & data'], cards: ['privacy'] },
  {
    id: 'settings-danger',
    title: ['Uitloggen & opnieuw beginnen', 'Sign out & start over'],
    cards: ['signOut', 'startOver'],
  },
] as const;
export type SettingsPlace = (typeof settingsGroups)[number]['cards'][number];

/** Above a screen, from top to bottom. */
export const screenBanners = ['developer', 'injuries', 'life'] as const;
export type ScreenBanner = (typeof screenBanners)[number];

/** The switches for notifications. */
export const reminderNames = ['measurement', 'agenda', 'cooking', 'timer', 'sound'] as const;
export type ReminderName = (typeof reminderNames)[number];

/**
 * What may be asked or told once the modules are chosen: the welcome, the questions of the training
 * plan, of the calorie target and of the recipes, the tour, the strength benchmarks, the end of a
 * weight route. One run opens at most one.
 */
export const promptNames = [
  ...(['welcome', 'training', 'nutrition', 'recipes', 'tour', 'benchmarks', 'route'] as const),
] as const;
export type PromptName = (typeof promptNames)[number];

/**
 * The order in which services are handed what they need. The first group starts before the logbook of
 * this device is read, the second when the page listens.
 */
export const startOrder = {
  first: [
    ...(['TavoControls', 'TavoDevMode', 'TavoMetrics', 'PelaSnacks', 'TavoRewards'] as const),
    ...(['TavoModules', 'TavoLog', 'TavoAttention', 'TavoModulesUI'] as const),
  ],
  second: ['TavoPrivacy', 'TavoActiveWorkout', 'PelaCoach'],
} as const;
export type ServiceName = (typeof startOrder)[keyof typeof startOrder][number];
