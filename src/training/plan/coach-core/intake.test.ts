import { describe, expect, it } from 'vitest';
import { type Intake, PelaCoachCore } from '.';

const person = (changes: object = {}): Intake => ({ ...PelaCoachCore.defaults(), ...changes });
const PROFILE = 'Controleer je profiel en beschikbare trainingstijd.';

describe('checking an intake', () => {
  it.each([
    ['the defaults', {}],
    ['no strength', { minutes: [] }],
    ['only another sport', { minutes: [], sports: { walk: [30] } }],
    ['sixteen', { age: 16 }],
    ['no weight and height yet', { weight: null, height: null, activity: null }],
    ['a pain named twice', { pain: ['back', 'back'] }],
    ['open time without sports', { openTime: ['dance'] }],
    ['pregnant without sports', { pregnant: true }],
    ['a gym style at home', { trainingPlace: 'home', gymStyle: 'free' }],
    ['a target', { targetWeight: 70, pace: 0.25, targetDate: '2030-01-01' }],
  ])('accepts %s', (_, changes) => {
    const intake = person(changes);
    const before = structuredClone(intake);
    expect(PelaCoachCore.validateIntake(intake)).toBe(intake);
    expect(intake).toEqual(before);
  });

  const sports = { strength: [30, 30] };
  it.each([
    [{ age: 15 }, PROFILE],
    [{ age: 101 }, PROFILE],
    [{ age: 30.5 }, PROFILE],
    [{ weight: 34.9 }, PROFILE],
    [{ weight: undefined }, PROFILE],
    [{ weight: Number.NaN }, PROFILE],
    [{ equipment: ['db', 'db'] }, PROFILE],
    [{ equipment: ['constructor'] }, PROFILE],
    [{ pain: ['elbow'] }, PROFILE],
    [{ minutes: [30, 30, 30, 30, 30, 30, 30] }, PROFILE],
    [{ minutes: [14] }, PROFILE],
    [{ cycleWeeks: 9 }, PROFILE],
    [{ cleared: 1 }, PROFILE],
    [{ trainingPlace: 'park' }, 'Kies thuis of sportschool.'],
    [{ gymStyle: 'heavy' }, 'Kies hoe je in de sportschool traint.'],
    [{ targetWeight: 34 }, 'Controleer je streefgewicht: 35 tot 300 kg.'],
    [{ pace: 0.6 }, 'Kies een tempo van 0,25, 0,5 of 0,75 kg per week.'],
    [{ targetDate: 'morgen' }, 'Controleer de datum bij je streefgewicht.'],
    [{ medicalAdviceAccepted: 'ja' }, 'Ongeldige bevestiging van het gezondheidsadvies.'],
    [{ strengthBenchmarks: null }, 'Kies drie verschillende meetoefeningen'],
    [{ weekPreferences: null }, 'Controleer je beschikbare dagen en vaste sportmomenten.'],
    [{ sports: {} }, 'Controleer je sporten en sessieduur.'],
    [{ sports: { golf: [30] } }, 'Controleer je sporten en sessieduur.'],
    [{ sports: { ...sports, walk: [] } }, 'Controleer je sporten en sessieduur.'],
    [{ minutes: [30, 45], sports: { strength: [45, 30] } }, 'De krachttrainingstijden moeten'],
    [{ sports: { walk: [30] } }, 'De krachttrainingstijden moeten'],
    [{ sports, openTime: ['dance'] }, 'Controleer welke sporten een vrije duur hebben.'],
    [{ sports: { ...sports, boxing: [60] }, pregnant: true }, 'Boksen en kickboksen worden'],
  ])('refuses %o', (changes, message) => {
    expect(() => PelaCoachCore.validateIntake(person(changes))).toThrow(message);
  });

  it('refuses no intake', () => {
    expect(() => PelaCoachCore.validateIntake(null as unknown as Intake)).toThrow(PROFILE);
  });
});

describe('who gets no automatic plan', () => {
  const advised = { medicalAdviceAccepted: true };
  const cleared = { cleared: true };
  it.each([
    ['a minor', { age: 17, ...cleared, medical: true, pregnant: true }, /volwassenen/],
    ['a medical limit', { medical: true }, /medische beperkingen/],
    ['a medical limit, advice read', { medical: true, ...advised }, /^$/],
    ['pregnant, advice read', { pregnant: true, ...advised }, /zwangerschap/],
    ['pregnant and cleared', { pregnant: true, ...cleared }, /^$/],
    ['just gave birth', { postpartumMonths: 2, ...advised }, /na je zwangerschap/],
    ['three months later', { postpartumMonths: 3 }, /^$/],
    ['pain', { pain: ['back'] }, /aanhoudende pijn/],
    ['pain, advice read', { pain: ['back'], ...advised }, /^$/],
  ])('%s', (_, changes, reason) => {
    expect(PelaCoachCore.blocked(person(changes))).toMatch(reason);
  });
});

it('knows the gym style in force', () => {
  const style = (changes: object) => PelaCoachCore.gymStyle(person(changes));
  expect(style({ trainingPlace: 'gym', gymStyle: 'free' })).toBe('free');
  expect(style({ trainingPlace: 'home', gymStyle: 'free' })).toBe('mixed');
  expect(PelaCoachCore.gymStyle(null)).toBe('mixed');
});
