/*
 * Lists everyday Dutch and English words for muscle groups and movement families as
 * space-separated strings, in which one word may stand under several keys, as `arm` does for both
 * biceps and triceps.
 */
import type { FamilyKey, GroupKey } from '../tables';

/** What people call muscles and movements, in both languages, beside the names in the list. */
export const wordsOfGroup: Readonly<Record<GroupKey, string>> = {
  chest: 'borst borstspieren borstspier chest pecs',
  back: 'rug rugspieren lats back',
  shoulders: 'schouder schouders schouderspieren shoulders delts',
  thighs: 'benen bovenbenen dijen dijbenen legs thighs quads quadriceps hamstrings',
  glutes: 'billen bilspieren kont heupen glutes butt hips',
  calves: 'kuit kuiten kuitspieren onderbenen schenen calf calves shins',
  biceps: 'arm armen bovenarmen arms',
  triceps: 'arm armen bovenarmen arms',
  abs: 'buik buikspieren buikspieroefeningen romp sixpack abs core stomach',
};

/**
 * Partial, unlike the groups above: a family without words of its own is simply left out, so a
 * reader has to expect `undefined`. Related forms are written out in full, as `opdruk` and
 * `opdrukken` are for `pushup`.
 */
export const wordsOfFamily: Readonly<Partial<Record<FamilyKey, string>>> = {
  press: 'bankdrukken drukken benchpress',
  pushup: 'opdrukken opdruk push-ups press-up press-ups',
  wallpush: 'opdrukken opdruk push-ups press-up press-ups',
  row: 'roeien rowing rows',
  bentrow: 'roeien rowing rows',
  pullup: 'optrekken pull-ups chin-up chin-ups',
  inverted: 'optrekken',
  overhead: 'schouderdrukken military shoulder press',
  raise: 'zijheffen lateral raises',
  squat: 'kniebuiging kniebuigingen hurken squats',
  lunge: 'uitvalspas uitvalspassen lunges',
  stepup: 'opstappen step-ups',
  hinge: 'deadlifts rdl',
  bridge: 'bruggetje heupheffen bridges',
  calf: 'kuitheffen raises',
  seatedcalf: 'kuitheffen raises',
  crunch: 'crunches',
  situp: 'sit-ups',
  plank: 'planken planking',
  sideplank: 'planken planking',
  carry: 'farmers walk',
};
