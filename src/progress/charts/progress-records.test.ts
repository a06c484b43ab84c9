/*
 * Holds three validators to what they accept and refuse: those of body measurements, hidden charts
 * and weight route outcomes. Refusals are matched on their Dutch message, so rewording one in the
 * code breaks its cases here.
 */
import { describe, expect, test } from 'vitest';
import { TavoBodyCore } from '../body/body-core';
import { validateRouteEvents } from '../weight-route/events';
import { PelaProgressCore } from './progress-core';

describe('body measurements', () => {
  const one = { date: '2026-03-01', values: { hips: 240 } };
  const body = (changes: object = {}) => ({
    version: 1,
    enabled: false,
    model: null,
    measurements: [one],
    ...changes,
  });
  // Changes replace whole fields, so `values: {}` takes the hips away.
  const measured = (changes: object) => body({ measurements: [{ ...one, ...changes }] });

  // A measurement with only body fat passes, while one with neither fat nor values is refused
  // below.
  test.each([undefined, body(), body({ height: 130 }), measured({ values: {}, fat: 3 })])(
    '%j passes',
    (record) => {
      // The very same object must come back, not a copy; for undefined that is undefined.
      expect(TavoBodyCore.validate(record)).toBe(record);
    },
  );

  // Plain objects inherit `constructor`, so a check that merely looks the name up on an object
  // could take it for a measuring point.
  test.each<[object, string]>([
    [body({ model: undefined }), 'Ongeldige lichaamsmetingen.'],
    [body({ offerHidden: 1 }), 'Ongeldige lichaamsmetingen.'],
    [body({ height: 220.1 }), 'Controleer je lengte.'],
    [body({ measurements: [one, one] }), 'Er kan maar één lichaamsmeting per dag zijn.'],
    [measured({ values: {} }), 'Controleer de meetdatum en meetpunten.'],
    [measured({ values: { neck: 40 } }), 'Controleer de meetdatum en meetpunten.'],
    [measured({ values: { constructor: 40 } }), 'Controleer de meetdatum en meetpunten.'],
    [measured({ values: { hips: 240.5 } }), 'Controleer de omtrek van heupen.'],
    [measured({ fat: 71 }), 'Controleer het vetpercentage.'],
  ])('%j is refused', (record, message) => {
    expect(() => TavoBodyCore.validate(record)).toThrow(message);
  });
});

test('hidden charts are known and named once', () => {
  const { ids, validatePreferences } = PelaProgressCore;
  // Calories, water and weight leave 11 for the sports, so adding a sport changes this number.
  expect(ids).toHaveLength(14);
  expect(validatePreferences(undefined)).toEqual({ hidden: [] });
  expect(validatePreferences({ hidden: [...ids] }).hidden).toEqual(ids);
  for (const faulty of [null, [], {}, { hidden: ['weight', 'weight'] }, { hidden: ['sleep'] }]) {
    expect(() => validatePreferences(faulty)).toThrow('Ongeldige grafiekvoorkeuren.');
  }
});

test('outcomes on the weight route are at most 200 well-formed ones', () => {
  const reached = { kg: 80, date: null, outcome: 'reached', on: '2026-03-01' };
  // The same outcome 200 times: repeats are allowed, and one more breaks the limit.
  const full = Array(200).fill(reached);
  expect(validateRouteEvents(full)).toBe(full);
  const faulty = [
    null,
    [...full, reached],
    [null],
    [{ ...reached, kg: null }],
    [{ ...reached, on: '' }],
  ];
  for (const list of faulty) {
    expect(() => validateRouteEvents(list)).toThrow('Ongeldige doelgeschiedenis.');
  }
});
