import { describe, expect, it } from 'vitest';
import type { EnergyIntake } from '../../../nutrition/energy';
import { type CalorieEstimate, PelaCoachCore } from '.';

const TODAY = '2026-03-02';
const person = (changes: object = {}): EnergyIntake => ({
  ...PelaCoachCore.defaults(),
  weight: 70,
  ...changes,
});
const estimate = (changes: object) =>
  PelaCoachCore.calories(person(changes), TODAY) as CalorieEstimate;

describe('a daily target', () => {
  it('to keep a weight', () => {
    expect(estimate({})).toEqual({
      resting: 1452,
      factor: 1.375,
      maintenance: 2000,
      adjustment: 0,
      deficit: 0,
      surplus: 0,
      floor: 1200,
      notes: [],
      targetWeight: null,
      pace: null,
      weeks: null,
      eta: null,
      next: null,
      route: [],
      suggested: 2000,
      reason: 'Schatting voor gewichtsbehoud.',
      reasonEn: 'Estimate for maintaining weight.',
    });
  });

  const woman80 = { weight: 80, goal: 'loss', targetWeight: 70 };
  const young = { sex: 'male', age: 25, height: 180, activity: 'moderate', goal: 'muscle' };
  const frail = { age: 60, weight: 50, height: 155, activity: 'sedentary', goal: 'loss' };
  const nursing = { height: 165, breastfeeding: 'exclusive' };
  it.each([
    ['loss', { goal: 'loss' }, { suggested: 1500, pace: 0.5, next: null, eta: null }],
    ['muscle', { goal: 'muscle' }, { suggested: 2250, surplus: 250 }],
    ['muscle, a man', young, { suggested: 2900, surplus: 250, pace: 0.1, eta: null }],
    ['breastfeeding', { breastfeeding: 'exclusive' }, { suggested: 2500, floor: 1800 }],
    [
      'loss to a target',
      woman80,
      {
        resting: 1552,
        maintenance: 2125,
        deficit: 500,
        suggested: 1625,
        weeks: 20,
        eta: '2026-07-20',
        next: { kg: 70, date: null, required: null, cap: 0.8 },
      },
    ],
    [
      'loss faster than is safe',
      { ...woman80, milestones: [{ date: '2026-04-06', kg: 75 }] },
      {
        deficit: 800,
        suggested: 1325,
        notes: ['milestone-fast', 'share'],
        next: { kg: 75, date: '2026-04-06', required: 1, cap: 0.8 },
      },
    ],
    [
      'loss without room for it',
      { ...frail, targetWeight: 45, targetDate: '2026-07-20' },
      { deficit: 0, suggested: 1200, weeks: null, reason: expect.stringMatching(/geen ruimte/) },
    ],
    [
      'loss while breastfeeding',
      { ...nursing, goal: 'loss', targetWeight: 65 },
      { deficit: 500, suggested: 1950 },
    ],
    [
      'loss in the first months',
      { age: 32, weight: 75, height: 168, postpartumMonths: 1, goal: 'loss', targetWeight: 70 },
      { deficit: 300, suggested: 1725, notes: ['postpartum'] },
    ],
    ['muscle while breastfeeding', { ...nursing, goal: 'muscle' }, { surplus: 0 }],
    ['loss from below the target', { goal: 'loss', targetWeight: 75 }, { deficit: 0, eta: null }],
  ])('%s', (_, changes, expected) => {
    expect(estimate(changes)).toMatchObject(expected);
  });

  it.each([
    [{ goal: 'loss' }, 'ongeveer 0,5 kg per week, circa 500 kcal onder'],
    [{ goal: 'loss', pace: 0.25 }, 'ongeveer 0,25 kg per week, circa 250 kcal onder'],
    [{ goal: 'muscle' }, 'circa 250 kcal boven onderhoud'],
    [
      { goal: 'muscle', milestones: [{ date: '2026-01-01', kg: 69 }] },
      'Je zit op of boven je streefgewicht',
    ],
    [
      { goal: 'loss', targetWeight: 68, targetDate: '2026-04-27' },
      'Afgestemd op je doel van 68 kg op 27 april 2026: circa 250 kcal per dag onder je behoefte (0,25 kg per week).',
    ],
    [
      { goal: 'muscle', targetWeight: 72.5, targetDate: '2026-04-27' },
      'Je doel van 72,5 kg op 27 april 2026 vraagt 1,3 kg per maand;',
    ],
    [{ breastfeeding: 'mixed' }, 'Geen automatisch tekort. Hoeveel melk je maakt'],
  ])('says why: %o', (changes, reason) => {
    expect(estimate(changes).reason).toContain(reason);
  });

  it.each([
    ['a minor', { age: 17 }, /Persoonlijk voedingsadvies/],
    ['a medical limit', { medical: true }, /Persoonlijk voedingsadvies/],
    ['a pregnant minor', { age: 17, pregnant: true }, /Tijdens zwangerschap/],
    ['no sex to calculate with', { sex: 'unspecified' }, /biologische geslachtsparameter/],
    ['too light to lose', { weight: 52, goal: 'loss' }, /geen automatisch caloriegetal/],
    ['too light', { weight: 52 }, /geen automatisch caloriegetal/],
    [
      'below the floor',
      { age: 80, height: 150, weight: 42, activity: 'sedentary' },
      /geen automatisch caloriegetal/,
    ],
    [
      'above reason',
      { sex: 'male', age: 20, weight: 300, height: 220, activity: 'active' },
      /geen automatisch caloriegetal/,
    ],
  ])('gives no number to %s', (_, changes, reason) => {
    const result = PelaCoachCore.calories(person(changes), TODAY);
    expect(result).toEqual({ suggested: null, reason: expect.stringMatching(reason) });
  });

  it.each([
    [{ activity: null }, ['activity']],
    [{ weight: 30, height: 250 }, ['weight', 'height']],
    [{ goal: 'fun', breastfeeding: undefined }, ['goal', 'breastfeeding']],
  ])('asks for what is missing: %o', (changes, fields) => {
    const ask = () => PelaCoachCore.calories(person(changes), TODAY);
    expect(ask).toThrow('Vul de gegevens voor je calorieadvies in.');
    expect(ask).toThrow(expect.objectContaining({ fields }));
  });
});
