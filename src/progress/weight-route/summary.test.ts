import { expect, it } from 'vitest';
import { TavoLifeCore } from '../../life/life-core';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { PelaCoachCore } from '../../training/plan/coach-core';
import { leadOf } from '../page/lead';
import { weightChart } from './chart';
import { weightSummary } from './summary';

const today = '2026-03-20';
const weighed = (kgs: Record<string, number>, target?: number): Logbook => {
  const logbook = TrainingCore.fresh();
  logbook.weights = Object.entries(kgs).map(([date, kg]) => ({ date, kg }));
  logbook.profile.startDate = '2026-01-01';
  logbook.profile.milestones = target ? [{ date: '2026-05-01', kg: target }] : [];
  return logbook;
};

it.each([
  ['two weigh-ins', { '2026-02-01': 90, '2026-03-20': 85 }, 80, undefined],
  ['hardly any change', { '2026-02-08': 90, '2026-02-18': 89, '2026-03-20': 88.7 }, 80, 'flat'],
  ['the way of the goal', { '2026-02-08': 90, '2026-02-18': 89, '2026-03-20': 88 }, 80, 'good'],
  ['more than the goal', { '2026-02-08': 90, '2026-02-18': 82, '2026-03-20': 78 }, 80, undefined],
  ['the other way', { '2026-02-08': 90, '2026-02-18': 89, '2026-03-20': 88 }, 95, 'warn'],
])('judges %s', (_, kgs, target, status) => {
  expect(weightSummary(weighed(kgs, target), today).status).toBe(status);
});

const told = (logbook: Logbook, charts = ['weight']) => {
  const { topic, sentence, more } = leadOf(logbook, today, charts);
  return [topic, String(sentence).replace(/<[^>]+>/g, ''), more];
};

it('begins with the change somebody works for, when there is enough to tell it', () => {
  const kgs = { '2026-02-08': 90, '2026-02-18': 89, '2026-03-20': 88 };
  expect(told(weighed(kgs, 80))).toEqual([
    'weight',
    'Je bent 2 kg lichter dan op 8 februari.',
    'Nog 8 kg tot 80 kg, je doel voor 1 mei.',
  ]);
  // The scale shows the goal, but it is not reached.
  expect(told(weighed({ ...kgs, '2026-03-20': 80.04 }, 80))[2]).toBe(
    'Nog 0,1 kg tot 80 kg, je doel voor 1 mei.',
  );
  // Nobody who has no goal for it, or put it away, reads about their weight first.
  expect(told(weighed(kgs))[0]).toBe('start');
  expect(told(weighed(kgs, 80), [])[0]).toBe('start');
  expect(told(weighed({ '2026-02-08': 90, '2026-03-20': 88 }, 80))[0]).toBe('start');
});

it('leads a pregnant woman to no weight, whatever was planned before', () => {
  const logbook = weighed({ '2026-02-08': 70, '2026-02-18': 71, '2026-03-20': 73 }, 65);
  expect(weightSummary(logbook, today)).toMatchObject({ status: 'warn', target: { kg: 65 } });
  logbook.healthProfile = { ...TavoLifeCore.health(logbook), situation: 'pregnant' };
  expect(weightSummary(logbook, today)).toMatchObject({ status: undefined, target: undefined });
  const [topic, sentence, more] = told(logbook);
  expect([topic, sentence]).toEqual(['start', 'Fijn dat je bijhoudt hoe het met je gaat.']);
  expect(more).toContain('geen streefgewicht');
  // Who only begins is told what there will be.
  expect(told(weighed({ '2026-03-20': 73 }))[1]).toBe('Hier zie je straks wat er verandert.');
});

it('leads with something recent, and calls an empty month empty', () => {
  const trained = weighed({ '2025-10-08': 90, '2025-10-28': 86, '2025-11-20': 84 }, 80);
  expect(told(trained)[1]).toBe('Je laatste vier weken zijn nog leeg.');
  trained.weights.push({ date: '2026-03-19', kg: 84 });
  expect(told(trained)[0]).toBe('weight');
});

it('points the way to no weight below a healthy one', () => {
  const logbook = weighed({ '2026-02-08': 58, '2026-02-18': 57, '2026-03-20': 56 }, 50);
  const intake = { ...PelaCoachCore.defaults(), goal: 'loss', height: 175, targetWeight: 50 };
  logbook.coaching = { intake } as Logbook['coaching'];
  expect(weightSummary(logbook, today)).toMatchObject({ status: undefined, target: undefined });
  expect(told(logbook)[0]).toBe('start');
  // Nor with another goal, and nobody is praised who falls past a healthy target into underweight.
  Object.assign(intake, { goal: 'strength', targetWeight: null });
  expect(weightSummary(logbook, today)).toMatchObject({ status: undefined, target: undefined });
  Object.assign(intake, { goal: 'loss', targetWeight: 57.5 });
  logbook.profile.milestones = [];
  expect(weightSummary(logbook, today).status).toBeUndefined();
});

it.each<[string, string, number[], Record<string, number>, number | undefined]>([
  ['who was that light long ago', 'health', [50, 60, 62], { '2026-05-01': 52 }, undefined],
  ['who builds muscle', 'muscle', [62, 62, 62], { '2026-05-01': 52 }, undefined],
  ['who gains out of it', 'muscle', [62, 50, 53], { '2026-04-01': 52, '2026-09-01': 58 }, 52],
  [
    'who passed it before a new plan',
    'muscle',
    [50, 53, 55],
    { '2026-04-01': 52, '2026-09-01': 58 },
    52,
  ],
  [
    'who passed it on the way up',
    'health',
    [50, 55, 58.2],
    { '2026-04-01': 52, '2026-09-01': 58 },
    52,
  ],
  [
    'who goes down to it before going up',
    'health',
    [62, 60, 58],
    { '2026-04-01': 52, '2026-09-01': 64 },
    undefined,
  ],
  [
    'who recovered and falls back',
    'health',
    [50, 62, 53],
    { '2026-04-01': 52, '2026-09-01': 58 },
    undefined,
  ],
  [
    'who falls back with a plan for muscle',
    'muscle',
    [50, 62, 59],
    { '2026-04-01': 52, '2026-09-01': 64 },
    undefined,
  ],
  [
    'who plans to gain and lose again',
    'health',
    [52, 52, 52],
    { '2026-04-01': 62, '2026-06-01': 54, '2026-09-01': 58 },
    undefined,
  ],
  [
    'who gave it up to build muscle',
    'muscle',
    [62, 60, 61],
    { '2026-02-01': 52, '2026-09-01': 64 },
    64,
  ],
  [
    'who gave it up for a healthy one',
    'health',
    [66, 64, 63],
    { '2026-02-01': 52, '2026-09-01': 60 },
    60,
  ],
])('minds a milestone in underweight of %s', (_, goal, kgs, goals, target) => {
  const [first = 0, planned = 0, now = 0] = kgs;
  const logbook = weighed({ '2026-01-08': first, '2026-02-18': planned, [today]: now });
  logbook.profile.milestones = Object.entries(goals).map(([date, kg]) => ({ date, kg }));
  const targetWeight = goal === 'muscle' ? Math.max(...Object.values(goals)) : null;
  const intake = { goal, height: 175, targetWeight };
  logbook.coaching = { intake, startDate: '2026-02-18' } as Logbook['coaching'];
  expect(weightSummary(logbook, today).target?.kg).toBe(target);
});

it.each([
  [60, true],
  [50, false],
])('draws a line to a milestone of %d kg that has passed: %s', (kg, isDrawn) => {
  const logbook = weighed({ '2026-01-08': 66, [today]: 64 });
  logbook.profile.milestones = [{ date: '2026-03-01', kg }];
  logbook.coaching = { intake: { goal: 'health', height: 175 } } as Logbook['coaching'];
  expect(String(weightChart(logbook, 'all', today)).includes('chart-route')).toBe(isDrawn);
});

it('calls no goal reached for an impossible weight', () => {
  const logbook = weighed({ '2026-02-08': 90, '2026-02-18': 89, [today]: 28 }, 80);
  expect(told(logbook)[0]).toBe('start');
});

it('goes the way of the plan, wherever the start was', () => {
  const logbook = weighed({ '2026-01-08': 90, '2026-02-18': 75, '2026-03-20': 76 }, 78);
  logbook.coaching = { intake: { goal: 'muscle', targetWeight: 78 } } as Logbook['coaching'];
  expect(weightSummary(logbook, today).status).toBe('good');
  expect(told(logbook)[2]).toBe('Nog 2 kg tot 78 kg, je doel voor 1 mei.');
});

it('calls no goal reached that lies the other way than the plan goes', () => {
  const logbook = weighed({ '2026-01-08': 92, '2026-02-18': 91, '2026-03-20': 90 }, 85);
  logbook.coaching = { intake: { goal: 'muscle' } } as Logbook['coaching'];
  expect(told(logbook)[2]).toBeUndefined();
  logbook.weights[0] = { date: '2026-01-08', kg: 84 };
  expect(told(logbook)[2]).toBe('Je doel van 85 kg is bereikt.');
});

const losing = { '2026-02-08': 80, '2026-02-18': 79, '2026-03-20': 78 };
const planned = (
  kgs: Record<string, number>,
  intake: object,
  startDate = '2026-01-05',
): Logbook => {
  const logbook = weighed(kgs);
  const whole = {
    ...PelaCoachCore.defaults(),
    goal: 'loss',
    weight: 80,
    targetWeight: 65,
    ...intake,
  };
  logbook.coaching = { intake: whole, startDate } as Logbook['coaching'];
  return logbook;
};

const muscle = { goal: 'muscle', targetWeight: null };
const gaining = { '2025-12-18': 80, '2026-01-02': 80.2, '2026-03-20': 83.5 };
it.each<[string, Record<string, number>, object, string | undefined]>([
  ['loses weight calmly', losing, {}, 'good'],
  ['loses it faster than anybody should', { ...losing, '2026-03-20': 71 }, {}, undefined],
  ['told of a condition or an eating disorder', losing, { medical: true }, undefined],
  ['is sixteen', losing, { age: 16 }, undefined],
  ['goes on past a target without a date', losing, { targetWeight: 79 }, undefined],
  ['gains muscle', { ...gaining, '2026-03-20': 81.4 }, muscle, 'good'],
  ['gains what can be no muscle', gaining, muscle, undefined],
  ['gains it out of underweight', gaining, { ...muscle, height: 210 }, 'good'],
])('tells who %s: %s', (_, kgs, intake, status) => {
  expect(weightSummary(planned(kgs, intake), today).status).toBe(status);
});

it('takes no weight for muscle that came without the training of before', () => {
  const logbook = planned({ ...gaining, '2026-03-20': 81.4 }, muscle);
  const session = { date: '2025-11-20' } as Logbook['sessions'][number];
  logbook.sessions = [session];
  expect(weightSummary(logbook, today).status).toBeUndefined();
  logbook.sessions.push({ ...session, date: '2026-03-01' });
  expect(weightSummary(logbook, today).status).toBe('good');
});

it('minds no one who holds a target that was reached', () => {
  const kgs = { '2026-02-08': 78.9, '2026-02-18': 79, [today]: 79.8 };
  const logbook = planned(kgs, { targetWeight: 79 });
  expect(weightSummary(logbook, today).status).toBe('warn');
  const reached = {
    kg: 79,
    date: null,
    outcome: 'reached',
    on: '2026-02-08',
    weight: 78.9,
  } as const;
  logbook.profile.routeEvents = [reached];
  expect(weightSummary(logbook, today).status).toBeUndefined();
});

it('begins anew after a pregnancy', () => {
  const logbook = planned({ ...losing, '2025-06-01': 66 }, {});
  const tell = (situation: 'recovery' | 'none', consentAt: string) => {
    const health = { ...TavoLifeCore.health(logbook), breastfeeding: 'none' as const };
    logbook.healthProfile = { ...health, situation, consentAt };
    return [told(logbook)[0], weightSummary(logbook, today).status];
  };
  expect(tell('recovery', '2026-02-01')).toEqual(['start', undefined]);
  expect(tell('none', '2026-03-18')).toEqual(['start', undefined]);
  expect(tell('none', '2026-02-08')).toEqual(['weight', 'good']);
  expect(told(logbook)[1]).toBe('Je bent 2 kg lichter dan op 8 februari.');
});

it('judges a new plan by no weeks before it, and keeps praising who only changed their days', () => {
  expect(weightSummary(planned(losing, muscle, today), today).status).toBeUndefined();
  expect(weightSummary(planned(losing, muscle), today).status).toBe('warn');
  expect(weightSummary(planned(losing, {}, today), today).status).toBe('good');
});
