/** What the figure of an exercise of the starter plans shows and says. */
export interface StarterMotion {
  /**
   * Picks the pose in `starterPose`. Entries can share a kind and differ in text and timing:
   * `lowrow` and `lowrow_pause` both draw a 'row', and the second adds the pause.
   */
  kind: MotionKind;
  /** Label of the start pose, and of the end pose. */
  a: string;
  /**
   * Belongs to t 1, as `a` belongs to t 0. On the way there the shown label changes halfway: a
   * plain motion still has `a` at 999 ms and has `b` at 1001.
   */
  b: string;
  /**
   * Advice for the movement as a whole, not tied to one of the two poses. For the rows and
   * pulldowns it starts with the height of the pulley, low or high.
   */
  cue: string;
  /** One side is shown, the other has to be done too. */
  side?: true;
  /** The end pose is held for a second. */
  pause?: true;
  /** Lies or sits at a lever, which is drawn schematically. */
  machine?: true;
}

/**
 * A new kind also needs a case in `draw` of the starter poses; without one the `satisfies never`
 * there fails to compile. The two `_single` kinds share the case of their two-armed form and add a
 * far arm of their own.
 */
export type MotionKind =
  | 'squat'
  | 'row'
  | 'row_single'
  | 'pulldown'
  | 'pulldown_single'
  | 'incline'
  | 'curl'
  | 'extension'
  | 'kneelift'
  | 'deadbug_taps'
  | 'deadbug_reach'
  | 'birddog'
  | 'sidebridge';

/**
 * Keys and kinds are separate names: `squat2` is drawn as 'squat'. The key type is any string, so
 * a lookup with an unknown key gives undefined at run time, while a misspelt kind is caught by the
 * compiler. The two entries with `machine` are the ones whose pose names a machine as well, so
 * keep both sides in step.
 */
export const starterMotions: Readonly<Record<string, StarterMotion>> = {
  squat2: {
    kind: 'squat',
    a: 'Sta stevig',
    b: 'Buig heupen en knieën',
    cue: 'Zak tot een diepte die prettig voelt en kom gecontroleerd omhoog.',
  },
  lowrow: {
    kind: 'row',
    a: 'Armen naar voren',
    b: 'Greep naar je onderbuik',
    cue: 'Lage pulley · houd je romp stil terwijl je trekt.',
  },
  lowrow_single: {
    kind: 'row_single',
    a: 'Steun met je vrije hand',
    b: 'Trek richting je heup',
    cue: 'Lage pulley · laat je romp niet meedraaien.',
    side: true,
  },
  lowrow_pause: {
    kind: 'row',
    a: 'Laat rustig terugkomen',
    b: 'Houd één seconde vast',
    cue: 'Lage pulley · houd de greep even stil bij je onderbuik.',
    pause: true,
  },
  pulldown2: {
    kind: 'pulldown',
    a: 'Armen omhoog',
    b: 'Greep vóór je borst',
    cue: 'Hoge pulley · trek de greep vóór je lichaam omlaag en houd je romp rustig.',
  },
  pulldown_single: {
    kind: 'pulldown_single',
    a: 'Eén arm omhoog',
    b: 'Elleboog naar je zij',
    cue: 'Hoge pulley · blijf rechtop en draai niet mee.',
    side: true,
  },
  pulldown_pause: {
    kind: 'pulldown',
    a: 'Laat rustig omhoog',
    b: 'Houd één seconde vast',
    cue: 'Hoge pulley · houd de greep even stil vóór je bovenborst.',
    pause: true,
  },
  incline: {
    kind: 'incline',
    a: 'Duw jezelf omhoog',
    b: 'Buig je ellebogen',
    cue: 'Houd je lichaam recht en kies een steun die niet kan wegschuiven.',
  },
  curl: {
    kind: 'curl',
    a: 'Laat rustig zakken',
    b: 'Buig je knieën',
    cue: 'Je heupen blijven op het bankje. Het kussen ligt net boven je hielen.',
    machine: true,
  },
  extension: {
    kind: 'extension',
    a: 'Knieën gebogen',
    b: 'Strek gecontroleerd',
    cue: 'Het kussen ligt vóór je onderbenen, net boven je enkels.',
    machine: true,
  },
  kneelift: {
    kind: 'kneelift',
    a: 'Beide voeten op de mat',
    b: 'Til één gebogen knie',
    cue: 'Je andere voet blijft op de mat. Houd je bekken rustig.',
    side: true,
  },
  deadbug_taps: {
    kind: 'deadbug_taps',
    a: 'Gebogen benen omhoog',
    b: 'Laat één hiel zakken',
    cue: 'Breng je hiel naar de mat en weer terug. Houd je rug en bekken stil.',
    side: true,
  },
  deadbug_reach: {
    kind: 'deadbug_reach',
    a: 'Armen en benen omhoog',
    b: 'Arm en andere hiel zakken',
    cue: 'Beweeg je arm en het been van de andere kant tegelijk.',
    side: true,
  },
  birddog: {
    kind: 'birddog',
    a: 'Handen en knieën op de mat',
    b: 'Reik met arm en ander been',
    cue: 'Strek je arm en het been van de andere kant. Houd je rug en bekken rustig.',
    side: true,
    pause: true,
  },
  sidebridge: {
    kind: 'sidebridge',
    a: 'Heupen rustig laten zakken',
    b: 'Heupen een stukje omhoog',
    cue: 'Steun op je onderarm en op je gebogen knieën.',
    side: true,
    pause: true,
  },
};
