import { describe, expect, it } from 'vitest';
import { TavoSessionCore } from '.';

const { timers, parseDuration, formatDuration, correctedMinutes, minutesAtEnd, validCooking } =
  TavoSessionCore;

describe('the timers of a recipe', () => {
  it.each<[string, number[]]>([
    ['Laat 10-15 minuten sudderen.', [900]],
    ['Laat 10 – 15 min sudderen.', [900]],
    ['Bak 1 uur en 15 minuten.', [4500]],
    ['Bake for 1 hour and 15 minutes.', [4500]],
    ['Kook de pasta 8 minuten. Laat 2 minuten rusten.', [480, 120]],
    ['Stoom 1,5 uur.', [5400]],
    ['Laat nog 5 minuutjes staan.', [300]],
    ['Kook hem 2 minuten korter dan op de verpakking staat. Laat 1 minuut rusten.', [60]],
    ['Cook it 1 minute less than the packet says.', []],
    ['Reken op 10 minuten koken.', []],
    ['Snijd de ui in 5 minuten.', []],
    ['Laat 48 uur marineren.', [172_800]],
    ['Laat 72 uur marineren.', []],
    ['Kook 0 minuten.', []],
    ['Bak 1/2 uur.', []],
    ['Verwarm de oven voor op 200 °C.', []],
  ])('%s', (step, seconds) => {
    expect(timers([step]).map((timer) => timer.seconds)).toEqual(seconds);
  });

  it('are named after their step and know a range', () => {
    const step =
      'Verwarm de oven voor op 200 °C. Bak 1 uur en 10 minuten en laat daarna 5–10 minuten rusten.';
    expect(timers([step])).toMatchObject([
      { id: 'step-0-0', step: 0, seconds: 4200, range: false },
      { id: 'step-0-1', step: 0, seconds: 600, range: true },
    ]);
  });

  it('are twelve at most, in the order of the steps', () => {
    const found = timers(Array(5).fill('Kook 1 min, bak 2 min en rust 3 min.'));
    expect(found).toHaveLength(12);
    expect(found.at(-1)!.id).toBe('step-3-2');
  });
});

it.each([
  ['1:5', 1 + 5 / 60],
  ['1:60', Number.NaN],
  [' 12,5 ', 12.5],
  ['1:02:03', 62.05],
  ['1:60:03', Number.NaN],
  ['1234', Number.NaN],
  ['', Number.NaN],
])('reads the duration "%s"', (typed, minutes) => {
  expect(Math.round(parseDuration(typed) * 1e6)).toBe(Math.round(minutes * 1e6));
});

it('writes durations and never a negative one', () => {
  expect([1.5, 75.25, 59.999, -3, Number.NaN].map(formatDuration)).toEqual([
    '1:30',
    '75:15',
    '60:00',
    '0:00',
    '0:00',
  ]);
});

it('corrects the length of a sport within reason', () => {
  expect([correctedMinutes(600), correctedMinutes(12.3456)]).toEqual([600, 12.35]);
  expect(() => correctedMinutes(0.99)).toThrow('duration');
  const sport = { start: 1_000_000, elapsedBeforeRun: 60 };
  expect(minutesAtEnd(sport, 1_600_000, 1_600_000)).toBe(11);
  expect(() => minutesAtEnd(sport, 1_600_001, 1_600_000)).toThrow('end');
  expect(() => minutesAtEnd(sport, 999_999, 1_600_000)).toThrow('end');
});

describe('a cooking session that the device kept', () => {
  const timer = { id: 'step-0-0', step: 0, seconds: 60, end: 0 };
  const session = {
    id: 'a',
    account: 'me',
    recipeId: 'soep',
    startedAt: 1,
    step: 0,
    ingredients: [],
    quantity: '',
    timers: [timer],
  };
  it('passes for its own account', () => {
    expect(validCooking(session, 'me')).toBe(true);
    expect(validCooking(session, 'you')).toBe(false);
  });
  it.each<[string, object]>([
    ['13 timers', { timers: Array(13).fill(timer) }],
    ['201 ingredients', { ingredients: Array(201).fill('ui') }],
    ['a long timer name', { timers: [{ ...timer, name: 'a'.repeat(81) }] }],
    ['an end before time', { timers: [{ ...timer, end: -1 }] }],
    ['a timer beyond two days', { timers: [{ ...timer, seconds: 172_801 }] }],
    ['an id with a full stop', { id: 'a.b' }],
  ])('fails with %s', (_, change) => {
    expect(validCooking({ ...session, ...change }, 'me')).toBe(false);
  });
});
