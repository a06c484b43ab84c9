import { beforeEach, expect, it, vi } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { TavoModules } from '../../modules/registry';
import { PelaCoachCore } from '../../training/plan/coach-core';
import { offersPush } from './feature';
import { due } from './weigh-in';

const now = vi.hoisted(() => ({
  logbook: {} as unknown,
  phone: undefined as object | undefined,
  open: true,
}));
vi.mock('../../modules/app', async (original) => ({
  ...(await original<object>()),
  app: { logbook: () => now.logbook },
}));
vi.mock('../../device/native', async (original) => ({
  ...(await original<object>()),
  nativeShell: () => now.phone,
}));
vi.mock('./reminder-offer', () => ({ pushOffer: { pending: () => now.open } }));

const planned = (): Logbook => ({
  ...TrainingCore.fresh(),
  modulePreferences: TavoModules.preferences(['progress']),
  coaching: PelaCoachCore.generate(PelaCoachCore.defaults(), '2026-03-02'),
});

beforeEach(() => {
  Object.assign(now, { logbook: planned(), phone: undefined, open: true });
});

it.each<[string, () => object, boolean]>([
  ['somebody with a plan', () => ({}), true],
  ['who has the phone app, which reminds by itself', () => ({ phone: {} }), false],
  ['who answered already', () => ({ open: false }), false],
  [
    'who told of a condition or an eating disorder',
    () => {
      const { coaching, ...logbook } = planned();
      const intake = { ...coaching!.intake, medical: true };
      return { logbook: { ...logbook, coaching: { ...coaching, intake } } };
    },
    false,
  ],
  ['who has no plan', () => ({ logbook: { ...planned(), coaching: null } }), false],
  [
    'who keeps no progress',
    () => ({ logbook: { ...planned(), modulePreferences: TavoModules.preferences(['training']) } }),
    false,
  ],
])('offers reminders to %s: %s', (_, changes, expected) => {
  Object.assign(now, changes());
  expect(offersPush()).toBe(expected);
});

it('asks for a weight once seven days have passed without one', () => {
  const weighed = (date: string) => due({ weights: [{ date, kg: 80 }] }, '2026-03-20');
  expect(['2026-03-13', '2026-03-14', '2026-03-20', '2026-03-21'].map(weighed)).toEqual([
    true,
    false,
    false,
    true,
  ]);
});
