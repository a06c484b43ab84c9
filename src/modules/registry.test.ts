/*
 * Checks which modules, menu entries and screens an account gets, using small made-up states
 * instead of whole logbooks. Most rules take the state as an argument, so the tables only pair a
 * state with its outcome. The reader and the consent restriction are different: the registry keeps
 * them in variables shared by all tests, so they are put back after each one.
 */
import { afterEach, describe, expect, test } from 'vitest';
import { type FeatureModules, type ModuleState, TavoModules } from './registry';

/**
 * Takes plain strings and validates nothing, so a case can hold the retired "water", another order
 * or an empty list.
 */
const chosen = (enabled: string[], status: FeatureModules['status'] = 'configured') =>
  ({
    modulePreferences: { version: 1, status, enabled, legacyNoticeDismissed: true },
  }) as ModuleState;
const pause = { trainingPause: { active: true } } as ModuleState;
/**
 * Has no modulePreferences, which counts as everything on: what is refused with it is refused
 * because of the review alone.
 */
const review = { healthProfile: { trainingReview: true } } as ModuleState;
/**
 * In the order of the catalogue, which cards and selected follow whatever the stored order is.
 */
const everything = ['recipes', 'training', 'diary', 'agenda', 'progress'];

// Without this the restriction set in the consent test would leave later tests with recipes only.
afterEach(() =>
  TavoModules.configure(
    () => undefined,
    () => false,
  ),
);

describe('the modules of an account', () => {
  // After the state come the results of cards, home and menu. Home is a module's own screen when
  // exactly one is on: the pause leaves only the diary of two, so it becomes "diary". Recipes and
  // diary both appear in the menu as "food".
  test.each<[string, ModuleState, string[], string, string[]]>([
    [
      'before it could choose',
      {},
      everything,
      'home',
      ['home', 'tasks', 'agenda', 'food', 'progress'],
    ],
    ['that still has to choose', chosen([], 'pending'), [], 'home', ['home']],
    ['with one module', chosen(['agenda']), ['agenda'], 'agenda', ['home', 'agenda']],
    ['with the retired water module', chosen(['water']), ['diary'], 'diary', ['home', 'food']],
    [
      'in another order',
      chosen(['progress', 'recipes']),
      ['recipes', 'progress'],
      'home',
      ['home', 'food', 'progress'],
    ],
    [
      'during a training pause',
      { ...chosen(['training', 'diary']), ...pause },
      ['diary'],
      'diary',
      ['home', 'food'],
    ],
  ])('%s', (_, state, cards, home, menu) => {
    expect(TavoModules.cards(state)).toEqual(cards);
    expect(TavoModules.home(state)).toBe(home);
    expect(TavoModules.menu(state)).toEqual(menu);
  });

  test('without consent for health data are the recipes', () => {
    const state = chosen(everything);
    TavoModules.configure(
      () => undefined,
      () => true,
    );
    expect(TavoModules.selected(state)).toEqual(['recipes']);
    expect(TavoModules.home(state)).toBe('snacks');
    // active reads the logbook from the reader, here undefined, which would otherwise count as
    // everything on; so the false comes from the restriction.
    expect(TavoModules.active('diary')).toBe(false);
  });
});

// Each row gives the requested view and the one shown instead. A refused view leads to
// home(state): with only training on, "agenda" ends at "tasks", but in a pause nothing is on and
// "tasks" ends at "home".
test.each<[string, ModuleState, string, string]>([
  ['food', chosen(['progress', 'recipes']), 'food', 'snacks'],
  ['food without recipes', chosen(['diary', 'agenda']), 'food', 'diary'],
  ['food without either', chosen(['training', 'agenda']), 'food', 'home'],
  ['water', chosen(everything), 'water', 'diary'],
  ['a module that is off', chosen(['training']), 'agenda', 'tasks'],
  ['training in a pause', { ...chosen(['training']), ...pause }, 'tasks', 'home'],
  ['a workout before the review', review, 'training', 'home'],
  ['the plan before the review', review, 'plan', 'plan'],
  ['settings without modules', chosen([], 'pending'), 'data', 'data'],
  ['rewards with the diary', chosen(['diary', 'agenda']), 'rewards', 'rewards'],
  ['rewards without a category', chosen(['recipes', 'agenda']), 'rewards', 'home'],
  ['a name that is no view', {}, 'constructor', 'home'],
])('asking for %s', (_, state, view, shown) => {
  expect(TavoModules.resolve(state, view)).toBe(shown);
});

test('every view has a place in the navigation', () => {
  // navView can be passed bare because it takes one parameter and ignores the index from map.
  // "data" has no entry in its map and comes back unchanged.
  const entries = ['body', 'water', 'plan', 'data'].map(TavoModules.navView);
  expect(entries).toEqual(['progress', 'food', 'tasks', 'data']);
});

test('rewards count for what is on', () => {
  // "water" follows the diary; "goal" follows training, which is off here; "other" is false
  // whatever is on.
  const counts = ['water', 'training', 'goal', 'other'].map((category) =>
    TavoModules.rewards(chosen(['diary']), category),
  );
  expect(counts).toEqual([true, false, false, false]);
});

describe('stored preferences', () => {
  const record = {
    version: 1,
    status: 'configured',
    enabled: ['diary', 'water'],
    legacyNoticeDismissed: true,
  };

  test('are kept as they are', () => {
    // toBe asks for the same object: validate leaves "water" beside "diary", and only preferences
    // merges the two and drops the unknown "x".
    expect(TavoModules.validate(record)).toBe(record);
    expect(TavoModules.preferences(['water', 'diary', 'x']).enabled).toEqual(['diary']);
  });

  // Each row spoils one field of a valid record. The empty list is refused only because the status
  // is "configured"; a pending record may have one.
  test.each([
    { version: 2 },
    { status: 'done' },
    { enabled: ['diary', 'diary'] },
    { enabled: ['constructor'] },
    { enabled: [] },
    { legacyNoticeDismissed: undefined },
  ])('with %j are refused', (changes) => {
    expect(() => TavoModules.validate({ ...record, ...changes })).toThrow(
      'Ongeldige modulevoorkeuren.',
    );
  });
});
