import { expect, it } from 'vitest';
import { day } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { PelaCoachCore } from '../plan/coach-core';
import { TavoInjuryCore } from '../safety/injury-core';
import { withAutomatic } from './automatic';

const today = day();
function planned(): Logbook {
  const logbook = TrainingCore.fresh();
  const intake = { ...PelaCoachCore.defaults(), minutes: [45], sports: { strength: [45] } };
  logbook.coaching = PelaCoachCore.generate({ ...intake, running: 0 }, today);
  return logbook;
}

it('chooses benchmarks once, and has them in the next workouts', () => {
  const chosen = withAutomatic(planned())!;
  const anchors = chosen.strengthIndex!.periods[0]!.anchors.map(({ id }) => id);
  const items = chosen.coaching!.plans.A!.items;
  expect(items.filter(({ locked }) => locked).map(({ id }) => id)).toEqual(
    expect.arrayContaining(anchors),
  );
  const { sets } = TrainingCore.draft('A', chosen);
  // Three, because validateAnchors accepts exactly three different exercises.
  expect(sets.filter(({ benchmarkPeriod }) => benchmarkPeriod)).toHaveLength(3);
  expect(() => TrainingCore.validate(structuredClone(chosen))).not.toThrow();
  // The period just started counts as current, so a second call stops before choosing.
  expect(withAutomatic(chosen)).toBeUndefined();
});

it('waits for a plan, and until an injury may be trained around', () => {
  expect(withAutomatic(TrainingCore.fresh())).toBeUndefined();
  const injury = { region: 'knee', side: 'both', started: today, needsCare: false } as const;
  // Built on a logbook with a plan, so the missing plan of the first case can't explain this
  // undefined.
  const hurt = TavoInjuryCore.upsert(planned(), { ...injury, cleared: false }, undefined, today);
  expect(withAutomatic(hurt)).toBeUndefined();
});
