// @vitest-environment happy-dom
import { beforeEach, expect, test } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { TavoPrivacyCore } from './privacy-core';

const { clearAccount, receipt, recipes, VERSION } = TavoPrivacyCore;

test('only a known choice for the current text counts', () => {
  const sound = { version: VERSION, status: 'pending' };
  expect(receipt(sound)).toBe(sound);
  for (const value of [null, [], { ...sound, status: 'yes' }, { ...sound, version: 'old' }])
    expect(() => receipt(value)).toThrow('Privacy configuration unavailable');
});

test('only recipe choices survive without consent', () => {
  const source: Logbook = {
    ...TrainingCore.fresh(),
    weights: [{ date: '2026-09-01', kg: 80 }],
    recipeFavorites: ['soup', 5 as never],
    mealHousehold: { adults: 3, children: 1, childPortion: 0.5 },
    recipePreferences: { version: 1, introduced: true, diet: 'vegan', exclude: ['milk'] },
    recipeReplacements: [{ recipeId: 'soup' } as never],
  };
  const reduced = recipes(source);
  const { recipeReplacements, weights, ...kept } = reduced;
  expect(weights).toEqual([]);
  expect(recipeReplacements).toBeUndefined();
  expect(kept).toMatchObject({
    recipeFavorites: ['soup'],
    mealHousehold: source.mealHousehold,
    recipePreferences: source.recipePreferences,
    modulePreferences: { status: 'configured', enabled: ['recipes'] },
  });
  expect(reduced.recipePreferences).not.toBe(source.recipePreferences);
  expect(() => TrainingCore.validate(structuredClone(reduced))).not.toThrow();

  for (const mealHousehold of [
    { adults: 0, children: 0, childPortion: 0.5 },
    { adults: 1, children: 0, childPortion: 0.75 },
    undefined,
  ])
    expect(recipes({ ...source, mealHousehold } as Logbook).mealHousehold).toEqual(
      TrainingCore.fresh().mealHousehold,
    );
});

test('wiping an account leaves the others and the device alone', () => {
  const keep = {
    'morsk-v2-user-ben': '{}',
    'other-anna': '{}',
    'tavomi-theme': 'dark',
    'tavomi-cooking-sessions-v1': JSON.stringify({ ben: 1 }),
    'pelaro-sport-clocks-v1': JSON.stringify({ 'ben-2026-09-21-run': { owner: 'ben' } }),
  };
  const all = {
    ...keep,
    'morsk-v2-user-anna': '{}',
    'tavomi-privacy-anna': '{}',
    'pelaro-anna-tour': '{}',
    'tavomi-cooking-sessions-v1': JSON.stringify({ ben: 1, anna: 2 }),
    'pelaro-sport-clocks-v1': JSON.stringify({
      'anna-2026-09-21-run': { owner: 'anna', draft: { notes: 'private' } },
      'ben-2026-09-21-run': { owner: 'ben' },
    }),
  };
  for (const [key, value] of Object.entries(all)) localStorage.setItem(key, value);
  clearAccount(localStorage, undefined);
  expect(localStorage).toHaveLength(Object.keys(all).length);

  clearAccount(localStorage, 'anna');
  const left = Object.keys(all).filter((key) => localStorage.getItem(key) !== null);
  expect(Object.fromEntries(left.map((key) => [key, localStorage.getItem(key)]))).toEqual(keep);
});

test('nothing is left where removing one key puts the others in another order', () => {
  const keys = new Set(['morsk-v2-user-anna', 'tavomi-privacy-anna', 'tavomi-language']);
  const inOrder = () => (keys.size % 2 ? [...keys] : [...keys].reverse());
  const storage = {
    get length() {
      return keys.size;
    },
    key: (index: number) => inOrder()[index] ?? null,
    getItem: () => null,
    removeItem: (key: string) => keys.delete(key),
  };
  clearAccount(storage as unknown as Storage, 'anna');
  expect([...keys]).toEqual(['tavomi-language']);
});

beforeEach(() => localStorage.clear());
