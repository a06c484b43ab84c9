/*
 * Checks the pure rules that turn facts into attention items: what no facts give, the fixed order
 * with its groups, and when the dot shows. Each case passes plain facts to `items` and gives the
 * result to `dot` or `grouped`, so no page or account is needed.
 */
import { expect, it } from 'vitest';
import { type AttentionFacts, TavoAttentionCore } from './attention-core';

const { items, dot, grouped } = TavoAttentionCore;
const strength = { kind: 'strength', name: 'Benen', value: '12:05', rest: true } as const;
const cooking = { kind: 'cooking', name: 'Soep', value: 'Stap 2', rest: false } as const;

it('has nothing to say without facts', () => {
  expect([items({}), dot([]), grouped([])]).toEqual([[], false, []]);
});

it('lists everything in one order and in three groups', () => {
  const facts: AttentionFacts = {
    push: true,
    widget: true,
    measureDue: true,
    goal: true,
    profile: true,
    trainingToday: { name: 'Kracht', detail: '45 min' },
    sessions: [strength, cooking],
  };
  const list = items(facts, 'nl');
  expect(grouped(list).map(({ group, items }) => [group, items.map(({ id }) => id)])).toEqual([
    ['now', ['session-strength', 'session-cooking']],
    ['today', ['profile', 'goal', 'training', 'measure']],
    ['suggest', ['widget', 'push']],
  ]);
  // The training has no fixed title: its name comes from the fact, and the detail follows the
  // fixed sentence after a space.
  const training = list.find(({ id }) => id === 'training');
  expect([training?.title, training?.text]).toEqual([
    'Kracht',
    'Staat vandaag op je schema. 45 min',
  ]);
});

it('shows live sessions without calling them news', () => {
  // The copy with `rest: false` must have no second button at all, hence `undefined` below.
  const list = items({ sessions: [strength, { ...strength, kind: 'sport', rest: false }] }, 'en');
  expect(dot(list)).toBe(false);
  expect(list.map(({ icon, secondary }) => [icon, secondary?.label])).toEqual([
    ['strength', '+1 min rest'],
    ['sport', undefined],
  ]);
  expect(dot(items({ measureDue: true }))).toBe(true);
});
