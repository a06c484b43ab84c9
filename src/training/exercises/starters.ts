/** The exercises of the fixed starter plans, by the id of the same movement in the library. */
export const starterExercises: Readonly<Record<string, string>> = {
  squat2: 'thighs_01',
  lowrow: 'back_01',
  lowrow_single: 'back_02',
  lowrow_pause: 'back_03',
  pulldown2: 'back_04',
  pulldown_single: 'back_05',
  pulldown_pause: 'back_04',
  incline: 'chest_14',
  curl: 'thighs_20',
  extension: 'thighs_18',
  kneelift: 'abs_02',
  deadbug_taps: 'abs_03',
  deadbug_reach: 'abs_05',
  birddog: 'back_25',
  sidebridge: 'abs_19',
};
