/*
 * Times how long it takes to generate six two-hour strength sessions and lay out their week, for
 * one experienced person with the full gym equipment who also runs, rows and does yoga.
 */
import { bench, describe } from 'vitest';
import { TavoTrainingWeek } from '../../week/week-core';
import { type Intake, PelaCoachCore } from '.';

const minutes = [120, 120, 120, 120, 120, 120];
const busiest: Intake = {
  ...PelaCoachCore.defaults(),
  experience: 'experienced',
  trainingPlace: 'gym',
  equipment: [...PelaCoachCore.gymEquipment],
  minutes,
  sports: { strength: minutes, running: [30, 30, 30], rowing: [30, 30, 30], yoga: [60] },
};

describe('the plan of someone who trains a lot', () => {
  bench('six sessions and their week', () => {
    const { intake, plans } = PelaCoachCore.generate(busiest, '2026-01-05');
    TavoTrainingWeek.suggest(intake, plans);
  });
});
