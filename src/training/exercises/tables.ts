/** Muscle groups in the order in which every list shows them. */
export const groups = {
  chest: 'Borst',
  back: 'Rug',
  shoulders: 'Schouders',
  thighs: 'Bovenbenen',
  glutes: 'Billen & heupen',
  calves: 'Onderbenen',
  biceps: 'Biceps',
  triceps: 'Triceps',
  abs: 'Buik & romp',
} as const;
export type GroupKey = keyof typeof groups;

/** What an exercise can need, in display order. */
export const equipment = {
  db: 'Dumbbells',
  bar: 'Halterstang',
  ez: 'EZ-curlstang',
  plates: 'Gewichtsschijven',
  rack: 'Power rack met safeties',
  bench: 'Vlak bankje',
  incline: 'Verstelbaar bankje · incline',
  decline: 'Verstelbaar bankje · decline',
  legcurl: 'Leg-curlopzet',
  legext: 'Leg-extensionopzet',
  high: 'Vaste hoge pulley',
  low: 'Vaste lage pulley',
  adjustable: 'In hoogte verstelbare pulley',
  double: 'Dubbele pulley',
  handle: 'Enkele kabelgreep',
  rope: 'Kabeltouw',
  ankle: 'Enkelband voor kabel',
  band: 'Weerstandsband',
  pullup: 'Optrekstang',
  step: 'Stevige step of verhoging',
  ball: 'Fitnessbal',
  slider: 'Sliders',
  abwheel: 'Ab wheel',
  landmine: 'Landmine-bevestiging',
  suspension: 'Suspension trainer',
  kettlebell: 'Kettlebell',
  calfmachine: 'Kuitmachine',
  legpress: 'Leg-pressmachine',
} as const;
export type EquipmentKey = keyof typeof equipment;

/** Where the load of an exercise comes from. */
export const apparatus = {
  machine: 'Vast toestel',
  cable: 'Kabelstation',
  free: 'Vrije oefening',
} as const;
export type ApparatusKey = keyof typeof apparatus;

export type Pattern =
  'push' | 'pull' | 'shoulder' | 'squat' | 'hinge' | 'hip' | 'calf' | 'arm' | 'core';

/** Movement families with the pattern that they train. */
export const families = {
  press: 'push',
  pushup: 'push',
  wallpush: 'push',
  scapula: 'push',
  fly: 'push',
  row: 'pull',
  bentrow: 'pull',
  pulldown: 'pull',
  pullup: 'pull',
  inverted: 'pull',
  pullover: 'pull',
  yraise: 'pull',
  overhead: 'push',
  landpress: 'push',
  raise: 'shoulder',
  front: 'shoulder',
  reversefly: 'pull',
  facepull: 'pull',
  rotation: 'shoulder',
  squat: 'squat',
  lunge: 'squat',
  lateral: 'squat',
  stepup: 'squat',
  legext: 'squat',
  legcurl: 'hinge',
  hinge: 'hinge',
  slidecurl: 'hinge',
  bridge: 'hinge',
  kickback: 'hinge',
  abduct: 'hip',
  clam: 'hip',
  calf: 'calf',
  seatedcalf: 'calf',
  tibialis: 'calf',
  biceps: 'arm',
  triceps: 'arm',
  overtri: 'arm',
  skull: 'arm',
  deadbug: 'core',
  birddog: 'core',
  crunch: 'core',
  reversecrunch: 'core',
  legraise: 'core',
  situp: 'core',
  plank: 'core',
  sideplank: 'core',
  sidebridge: 'core',
  pallof: 'core',
  chop: 'core',
  carry: 'core',
  rollout: 'core',
} as const satisfies Record<string, Pattern>;
export type FamilyKey = keyof typeof families;
