/*
 * Builds the start and end pose of each exercise drawing and collects them in one table per muscle
 * group, which `pictures` merges. Posture helpers fix hips, trunk angle, legs and furniture;
 * `move` calls one twice with different arms, then `both` runs a `Change` over the two results to
 * add weights, cables or bands. Changes come last because many of them attach to hands that exist
 * only once a pose is made. Floor level is y 0, and angles count anticlockwise from level right,
 * so 90 is up and 180 is left. The tables are filled while the module loads, so helpers must stand
 * above the tables that call them.
 */
import {
  add,
  ankles,
  arm,
  bandAroundThighs,
  foot,
  front,
  hand,
  hands,
  hold,
  leg,
  pull,
  side,
  stretch,
  through,
} from './build';
import type { Note } from './draw';
import type { Picture, Pose, Prop, SidePose } from './scene';
import { type Arm, along, bones, type Leg, type Point } from './skeleton';

/**
 * The default height of 41 belongs with hips at 55 in `sitting` and `lying.flat`, which leaves 14
 * between the seat and the hip joint. Change one and the body sinks in or floats.
 */
const bench = (from: number, to: number, y = 41): Prop => ({
  kind: 'bench',
  from: [from, y],
  to: [to, y],
});
/**
 * Unlike `bench`, both ends are free points, so callers have to match the slope to the trunk angle
 * themselves.
 */
const slope = (from: Point, to: Point): Prop => ({ kind: 'bench', from, to, legs: [0.3, 0.75] });
/**
 * Stands on the floor from x to x plus width. Feet placed on top need an ankle about 8 above the
 * box: the 40 high step in `stepUp` takes feet at 48.
 */
const box = (x: number, width: number, height: number): Prop => ({
  kind: 'box',
  at: [x, 0],
  size: [width, height],
});
const mat = (from: number, to: number): Prop => ({ kind: 'mat', from, to });

/**
 * Takes a finished pose and returns one with something added or replaced. It runs once for each
 * half of a picture, so whatever it reads from the pose follows the movement.
 */
type Change = (pose: Pose) => Pose;
const both = ([start, end]: Picture, change: Change): Picture => [change(start), change(end)];
/**
 * Everything but the arm stays the same because `make` is called with only that differing. A
 * single arm stands for both sides unless `make` pairs it with a fixed one, as `oneArm` does.
 */
const move = (make: (one: Arm) => Pose, start: Arm, end: Arm): Picture => [make(start), make(end)];
/**
 * A factory, so it is passed as `dumbbells()`, with brackets, whereas `barbell` and `ezBar` are
 * already changes and go in bare. The final `true` asks `hold` for a weight in each hand;
 * `dumbbell` leaves it out.
 */
const dumbbells =
  (turn = 0): Change =>
  (pose) =>
    hold(pose, 'db', turn, true);
const dumbbell =
  (turn = 0): Change =>
  (pose) =>
    hold(pose, 'db', turn);
const barbell: Change = (pose) => hold(pose, 'bar');
const ezBar: Change = (pose) => hold(pose, 'ez');
/**
 * The x and y are the fixed end of the cable. The other end is settled by `pull` for each pose, so
 * one call serves both halves of the movement.
 */
const cable =
  (x: number, y: number, what: 'handle' | 'rope' | 'ankle' = 'handle'): Change =>
  (pose) =>
    pull(pose, x, y, what);

// --- Postures -------------------------------------------------------------

const down = arm(-88, -82);
/**
 * Angles are set on the page, not relative to the trunk: the upper arm at -125 points down and
 * back, the forearm at -20 comes forward again, so the elbow ends up behind the body.
 */
const onHip: Arm = arm(-125, -20);
/**
 * The feet are 7 apart so that the two legs do not cover each other in side view. `squat` uses the
 * same two foot positions for its low pose, which keeps the feet planted while the hips drop.
 */
const standing = (arms: Arm | readonly [Arm, Arm], props: Prop[] = []): SidePose =>
  side([0, 91], 90, arms, [foot(0), foot(7)], props);
/**
 * Extra props go after the bench instead of replacing it, so callers need not draw the seat again.
 */
const sitting = (arms: Arm | readonly [Arm, Arm], props: Prop[] = []): SidePose =>
  side([0, 55], 90, arms, [foot(42), foot(48)], [bench(-30, 22), ...props]);
/** Against a backrest that stands almost upright. */
const reclining = (arms: Arm | readonly [Arm, Arm], trunk = 105): SidePose =>
  side(
    [0, 55],
    trunk,
    arms,
    [foot(42), foot(48)],
    [
      bench(-8, 26),
      {
        kind: 'bench',
        from: along([-13, 46], 0, trunk),
        to: along([-13, 46], 64, trunk),
        legs: [0.35],
      },
    ],
  );
/**
 * Each entry takes only what varies, so it can be handed to `press`, `curl` or `skull` as it is.
 * Trunk angle and bench slope are written separately and have to be changed together.
 */
const lying = {
  flat: (arms: Arm | readonly [Arm, Arm]) =>
    side([0, 55], 180, arms, [foot(36), foot(42)], [bench(-88, 6)]),
  // The bench climbs 43 over 64 to the left, which is about 146 degrees, the same as the trunk.
  incline: (arms: Arm | readonly [Arm, Arm]) =>
    side([0, 52], 146, arms, [foot(40), foot(46)], [bench(-6, 20, 38), slope([-8, 40], [-72, 83])]),
  // The head lies lower than the hips: the bench falls 29 over 100, about 16 degrees, which gives
  // the trunk its 196. The legs are given as angles that hook the shins down towards the roller,
  // not as feet on the floor.
  decline: (arms: Arm | readonly [Arm, Arm]) =>
    side(
      [0, 66],
      196,
      arms,
      [leg(4, -62, 10), leg(8, -60, 10)],
      [
        slope([8, 55], [-92, 26]),
        { kind: 'roller', at: [50, 40] },
        { kind: 'post', x: 50, to: 38 },
      ],
    ),
  // Leaving out the legs gives bent knees with both feet on the floor. The hips at 11 put the body
  // on the mat instead of on a bench.
  floor: (arms: Arm | readonly [Arm, Arm], legs?: Leg | readonly [Leg, Leg]) =>
    side([0, 11], 180, arms, legs ?? [foot(48), foot(54)], [mat(-92, 66)]),
};
/** Hips back and trunk forward, over soft knees. */
const hinged = (arms: Arm | readonly [Arm, Arm], trunk = 22, props: Prop[] = []): SidePose =>
  side([-20, 83], trunk, arms, [foot(0), foot(6)], props, { nod: -14 });
/**
 * The chest rests on a slope of about 41 degrees, close to the trunk's 42, so arms at -90 hang
 * clear in front of it.
 */
const chestDown = (arms: Arm | readonly [Arm, Arm]): SidePose =>
  side([-24, 66], 42, arms, [foot(-56, 10, -25), foot(-50, 10, -25)], [slope([-18, 52], [36, 99])]);
/**
 * The thighs drop 42 from hips at 47, which leaves the knees 5 above the floor, and the shins run
 * back almost level. A different hip height would lift the knees off the mat or push them through
 * it.
 */
const kneeling = (arms: Arm | readonly [Arm, Arm], trunk = 90): SidePose =>
  side([0, 47], trunk, arms, [leg(-90, 176, -100), leg(-87, 178, -100)], [mat(-55, 40)]);
/**
 * Arms and legs must be given as pairs, since the exercises that use this pose move one limb while
 * the others bear the weight.
 */
const onAllFours = (
  arms: readonly [Arm, Arm],
  legs: readonly [Leg, Leg],
  props: Prop[] = [],
): SidePose => side([0, 47], 14, arms, legs, [mat(-60, 75), ...props], { nod: -10 });
/**
 * A fixed point on the floor, not a pair of angles, so the supporting hand stays put whatever the
 * shoulder does. It lies roughly under the shoulder of `onAllFours`.
 */
const propped = hand(50, 4);
const kneelingLeg = leg(-90, 178, -95);

/** Straight from ankles to shoulders, at this height of the shoulders. */
function plank(
  ankle: Point,
  height: number,
  arms: Arm | readonly [Arm, Arm],
  props: Prop[] = [],
): SidePose {
  // 134 is the length from ankle to shoulder, 84 of it up to the hip. With the ankle at [0, 13]
  // and a height of 59 the shoulders are 46 higher, and asin(46 / 134) gives about 20 degrees. A
  // difference beyond 134 has no angle and yields NaN.
  const rise = (Math.asin((height - ankle[1]) / 134) * 180) / Math.PI;
  // The hip lies on the line from ankle to shoulder, at about [79, 42] in that example. Trunk and
  // legs then take the same angle in opposite directions, which is what keeps the body straight.
  const hip = along(ankle, 84, rise);
  return side(
    hip,
    rise,
    arms,
    [leg(rise + 180, rise + 180, rise - 78), leg(rise + 180, rise + 180, rise - 78)],
    props,
    {
      nod: -10,
    },
  );
}
/**
 * Works like `plank`, but turns about the knees at [0, 6]. Only the thighs follow the slope; the
 * shins stay on the mat at 172 degrees.
 */
function kneelingPlank(height: number, arms: Arm | readonly [Arm, Arm]): SidePose {
  // From knee to shoulder is 92, of which 42 is thigh. Shoulders at 59 give asin(53 / 92), about
  // 35 degrees.
  const rise = (Math.asin((height - 6) / 92) * 180) / Math.PI;
  const hip = along([0, 6], 42, rise);
  return side(
    hip,
    rise,
    arms,
    [leg(rise + 180, 172, -95), leg(rise + 180, 172, -95)],
    [mat(-50, 100)],
    {
      nod: -10,
    },
  );
}

// --- Chest ----------------------------------------------------------------

const press = (pose: (one: Arm) => Pose, lowered = arm(-22, 90), change: Change = dumbbells()) =>
  both(move(pose, lowered, arm(86, 90)), change);
/**
 * `ground` is the surface under the hands, and the shoulders go from 59 to 21 above it. The ankles
 * have their own height, so hands on a bench use ground 42 and feet on a bench use an ankle at 57.
 * In that second case the lowered body slopes down towards the head.
 */
const pushUp = (ankle: Point, ground: number, props: Prop[] = []): Picture => {
  // This first plank only serves to find the shoulder; its hanging arms are never drawn.
  const up = plank(ankle, ground + 59, down, props);
  const shoulder = along(up.hip, bones.trunk, up.trunk);
  // The palm is worked out once, from the raised position, and used in both poses. The hands
  // therefore stay on one spot and the elbows bend as the shoulders come down.
  const palm = hand(shoulder[0] + 3, ground + 3);
  return [plank(ankle, ground + 59, palm, props), plank(ankle, ground + 21, palm, props)];
};
/**
 * `map` returns an array without a fixed length, so the cast turns it back into a pair. The list
 * must hold exactly two values, start first; the same holds for the other mapped pictures.
 */
const kneelingPushUp: Picture = [59, 22].map((height) =>
  kneelingPlank(height, hand(77, 3)),
) as unknown as Picture;
const toes: Point = [0, 13];
const floorMat = mat(-12, 150);

/** From above, on the back: the arms close over the chest. */
const fly = (props: Prop[]): Picture => {
  // Both halves share one pair of legs, so only the arms differ. In the closing pose the arms
  // point at the viewer and are therefore drawn at half length.
  const legs = leg(-72, -84);
  return both(
    [
      front([0, 91], arm(4, 12), legs, props),
      front([0, 91], arm(-30, 176, [0.5, 0.5]), legs, props),
    ],
    dumbbells(90),
  );
};
/**
 * The bench as seen from overhead. It is centred on x 0 and starts just below the hips at 91, so
 * it lies under the trunk and head.
 */
const fromAbove: Prop[] = [{ kind: 'box', at: [-21, 84], size: [42, 90] }];

/**
 * Passing `undefined` to `press` keeps its default lowered arm while choosing another load. Where
 * two cables are pulled, the inner call serves the first hand and the outer one names hand 1. The
 * leaning pose against the upright box keeps its hands at [70, 128] and swings the whole body
 * about the ankles, from 82 to 66 degrees.
 */
const chest: Record<string, Picture> = {
  chest_01: press(lying.flat),
  chest_02: press(lying.flat, undefined, barbell),
  chest_03: press(lying.incline, arm(-48, 90)),
  chest_04: press(lying.incline, arm(-48, 90), barbell),
  chest_05: press(lying.decline, arm(-8, 90)),
  chest_06: press(lying.decline, arm(-8, 90), barbell),
  chest_07: press(lying.floor, arm(-8, 90)),
  chest_08: press((one) => lying.floor([one, arm(-5, 30)]), arm(-8, 90), dumbbell()),
  chest_09: press(lying.flat, arm(-30, 90)),
  chest_10: press(lying.flat, arm(-14, 96), dumbbells(90)),
  chest_11: pushUp(toes, 0, [floorMat]),
  chest_12: kneelingPushUp,
  chest_13: [82, 66].map((lean) =>
    side(
      along([0, 10], 84, lean),
      lean,
      hand(70, 128),
      [leg(lean + 180, lean + 180, 0), leg(lean + 180, lean + 180, 0)],
      [{ kind: 'box', at: [74, 0], size: [6, 190] }],
    ),
  ) as unknown as Picture,
  chest_14: pushUp(toes, 42, [bench(78, 130)]),
  chest_15: pushUp([0, 57], 0, [bench(-28, 22)]),
  chest_16: pushUp(toes, 0, [floorMat]),
  chest_17: pushUp(toes, 0, [floorMat]),
  chest_18: pushUp(toes, 0, [floorMat]),
  chest_19: pushUp(toes, 0, [floorMat]),
  chest_20: [plank(toes, 60, hand(127, 3), [floorMat]), plank(toes, 53, hand(127, 3), [floorMat])],
  chest_21: fly(fromAbove),
  chest_22: fly(fromAbove),
  chest_23: fly([]),
  chest_24: both(
    move(
      (one) => side([0, 88], 86, [one, onHip], [foot(-26, 10, -20), foot(24)]),
      arm(-128, -2),
      arm(-6, 2),
    ),
    cable(-78, 118),
  ),
  chest_25: both(
    [front([0, 90], arm(-4, 12), foot(20)), front([0, 90], arm(-62, 190, [0.9, 0.5]), foot(20))],
    (pose) => pull(pull(pose, 104, 150), -104, 150, 'handle', 1),
  ),
};

// --- Back -----------------------------------------------------------------

const seatedRow = (one: Arm | readonly [Arm, Arm]): Pose =>
  side([0, 14], 94, one, [foot(76, 16, 78), foot(78, 16, 78)], [box(84, 5, 34), mat(-24, 84)]);
/**
 * Without `other` both arms pull; with it the second arm keeps that position in both halves. The
 * elbow travels from above the shoulder to beside the trunk. The cable is left to the caller
 * because the grip differs.
 */
const pulledDown = (other?: Arm): Picture =>
  move((one) => kneeling(other ? [one, other] : one), arm(74, 84), arm(-78, 62));
/**
 * Upper arm and forearm keep almost the same angle, 28 and 32 at the start and -84 and -78 at the
 * end, so the whole arm swings from the shoulder. The cable is already attached here, unlike in
 * `pulledDown`.
 */
const straightArms = (other?: Arm): Picture =>
  both(
    move(
      (one) => side([-8, 88], 74, other ? [one, other] : one, [foot(0), foot(6)]),
      arm(28, 32),
      arm(-84, -78),
    ),
    cable(92, 190),
  );
const hang = arm(-90, -88);
/**
 * The upper arm goes back past the trunk while the forearm still points straight down, as it does
 * in `hang`, so the weight rises vertically.
 */
const rowed = arm(-160, -88);
const row = (one: Arm): Pose => hinged(one);
/**
 * The hands stay at [6, 205] under the rail while `rise` lifts the hips, so the elbows bend by
 * themselves. `props` is a function of the pose because a band tied to the ankles has to be placed
 * after the body has moved.
 */
const pullUp = (rise: number, props: (pose: SidePose) => Prop[] = () => []): Pose => {
  const pose = side(
    [0, 96 + rise],
    90,
    hand(6, 205),
    [leg(-84, -128, -50), leg(-80, -124, -50)],
    [{ kind: 'rail', from: [-34, 207], to: [46, 207] }],
  );
  return add(pose, ...props(pose));
};
const hanging = (height: number, props: Prop[], grip: Point): Pose => {
  // The heels stay at [70, 10] and the body, face up, turns about them. For shoulders at 48,
  // asin(38 / 134) is about 16.5 degrees; the trunk takes 180 minus that, since the head is to the
  // left, and the legs point back along the same line.
  const tilt = (Math.asin((height - 10) / 134) * 180) / Math.PI;
  return side(
    along([70, 10], 84, 180 - tilt),
    180 - tilt,
    { hand: grip },
    [leg(-tilt, -tilt, 72), leg(-tilt, -tilt, 72)],
    props,
  );
};
/**
 * The head is to the right and the legs run left at 180. `lift` raises only the trunk, by that
 * many degrees; the hips and legs stay on the mat.
 */
const prone = (one: Arm, lift: number): Pose =>
  side([0, 11], lift, one, [leg(180, 180, -112), leg(181, 181, -112)], [mat(-95, 118)], { nod: 4 });

/**
 * The rail in back_15 is worked out anew for each pose, so its free end follows the hands while
 * the other end stays on the floor. back_19 ties its band to the ankles in the same way. back_20
 * rises by only 6 where back_17 rises by 38. In back_25 the first arm goes up with the second leg,
 * so opposite sides work.
 */
const back: Record<string, Picture> = {
  back_01: both(move(seatedRow, arm(-34, -24), arm(-122, 4)), cable(112, 20)),
  back_02: both(
    move((one) => seatedRow([one, arm(-62, -20)]), arm(-34, -24), arm(-122, 4)),
    cable(112, 20),
  ),
  back_03: both(move(seatedRow, arm(-34, -24), arm(-122, 4)), cable(112, 20)),
  back_04: both(pulledDown(), cable(34, 190)),
  back_05: both(pulledDown(arm(-78, -40)), cable(34, 190)),
  back_06: both(pulledDown(), cable(34, 190, 'rope')),
  back_07: straightArms(),
  back_08: straightArms(arm(-78, -50)),
  back_09: both(
    move(
      (one) =>
        side([0, 88], 8, [one, hand(53, 46)], [foot(12), kneelingLeg], [bench(-56, 72)], {
          nod: -10,
        }),
      hang,
      rowed,
    ),
    dumbbell(),
  ),
  back_10: both(move(row, hang, rowed), dumbbells()),
  back_11: both(move(chestDown, hang, arm(-140, -88)), dumbbells()),
  back_12: both(move(row, hang, rowed), barbell),
  back_13: both(move(row, hang, arm(-150, -80)), barbell),
  back_14: [
    hold(side([-24, 70], 8, hand(22, 19), [foot(0), foot(6)], [], { nod: -14 }), 'bar'),
    hold(side([-24, 70], 8, arm(-172, -84), [foot(0), foot(6)], [], { nod: -14 }), 'bar'),
  ],
  back_15: both(move(row, hang, rowed), (pose) =>
    hold(add(pose, { kind: 'rail', from: [-118, 4], to: hands(pose)[0] }), 'plate'),
  ),
  back_16: both(move(lying.flat, arm(168, 176), arm(84, 92)), dumbbell(90)),
  back_17: [pullUp(0), pullUp(38)],
  back_18: [pullUp(0), pullUp(38)],
  back_19: [0, 38].map((rise) =>
    pullUp(rise, (pose) => [
      { kind: 'band', from: [14, 205], to: ankles(pose)[0], width: 3.4, front: true },
    ]),
  ) as unknown as Picture,
  back_20: [pullUp(0), pullUp(6)],
  back_21: [48, 86].map((height) =>
    hanging(
      height,
      [
        { kind: 'post', x: -78, to: 150 },
        { kind: 'rail', from: [-78, 104], to: [-42, 104] },
      ],
      [-42, 104],
    ),
  ) as unknown as Picture,
  back_22: [52, 92].map((height) =>
    hanging(height, [{ kind: 'cable', from: [-40, 205], to: [-46, 108] }], [-46, 108]),
  ) as unknown as Picture,
  back_23: [prone(arm(2, 2), 0), prone(arm(24, 24), 4)],
  back_24: [prone(arm(176, 12, [0.6, 1]), 0), prone(arm(160, 30, [0.6, 1]), 4)],
  back_25: [
    onAllFours([propped, propped], [kneelingLeg, kneelingLeg]),
    onAllFours([arm(14, 16), propped], [kneelingLeg, leg(178, 182, -95)]),
  ],
};

// --- Shoulders ------------------------------------------------------------

const racked = arm(-58, 84);
/**
 * The forearm leans 2 degrees past upright, so in side view the hands finish slightly behind the
 * vertical.
 */
const overhead = arm(84, 92);
const overheadPress = (pose: (one: Arm) => Pose, change: Change = dumbbells()): Picture =>
  both(move(pose, racked, overhead), change);
/**
 * The first leg kneels and the second foot stands in front at 41. `overheadPress` passes a single
 * arm, which then serves both sides.
 */
const halfKneeling = (one: Arm | readonly [Arm, Arm]): Pose =>
  side([0, 48], 90, one, [leg(-90, 178, -95), foot(41)], [mat(-52, 62)]);
const wide = foot(15);
/**
 * In front view a single arm or leg describes both sides. The seated version shortens the thighs
 * to about a third because they point at the viewer, and puts a box under the hips in place of the
 * bench.
 */
const open = (start: Arm, end: Arm, seated = false): Picture =>
  move(
    (one) =>
      seated
        ? front([0, 55], one, leg(-24, -91, 0, [0.34, 0.95]), [
            { kind: 'box', at: [-26, 0], size: [52, 44] },
          ])
        : front([0, 91], one, wide),
    start,
    end,
  );
const low = arm(-76, -74);
/**
 * Roughly level with the shoulder, where the side raises end. The start position is separate
 * because seated and cable versions begin at other angles.
 */
const level = arm(-4, 2);
const bentOverFly = (props: Prop[]): Picture =>
  both(
    move((one) => front([0, 84], one, foot(18), props, { depth: 0.42 }), arm(-80, -94), arm(-4, 6)),
    dumbbells(),
  );
/** On the side and seen from the front; the first arm and leg are the upper ones. */
const onSide = (arms: readonly [Arm, Arm], legs: readonly [Leg, Leg]): Pose =>
  front([0, 16], arms, legs, [mat(-122, 96)], { trunk: 174 });
const underHead = arm(176, 178);
const stretched: readonly [Leg, Leg] = [leg(-5), leg(-1)];
/**
 * The upper arm stays along the trunk and only the forearm turns. It is drawn at half length while
 * it points partly towards the viewer, and at full length once it is raised in the plane of the
 * picture.
 */
const sideways = (fore: number, length: number): Pose =>
  onSide([arm(-4, fore, [1, length]), underHead], stretched);

/**
 * When a front view gets a pair of arms, each has its own page angles and nothing is mirrored:
 * arm(196, 160) reaches left to the post at x -70. The band in shoulders_22 reads both hands, so
 * it lengthens as they part.
 */
const shoulders: Record<string, Picture> = {
  shoulders_01: overheadPress(standing),
  shoulders_02: overheadPress(sitting),
  shoulders_03: overheadPress((one) => reclining(one, 98)),
  shoulders_04: overheadPress(standing, dumbbells()),
  shoulders_05: overheadPress((one) => standing([one, down]), dumbbell()),
  shoulders_06: overheadPress(halfKneeling),
  shoulders_07: both(move(sitting, arm(-40, 106), overhead), dumbbells()),
  shoulders_08: overheadPress(standing, barbell),
  shoulders_09: both(
    move(
      (one) => side([0, 88], 86, one, [foot(-20, 10, -15), foot(18)]),
      arm(-70, 70),
      arm(32, 44),
    ),
    (pose) => hold(add(pose, { kind: 'rail', from: [124, 4], to: hands(pose)[0] }), 'plate'),
  ),
  shoulders_10: both(
    move((one) => standing([one, down]), racked, overhead),
    cable(62, 14),
  ),
  shoulders_11: both(open(low, level), dumbbells()),
  shoulders_12: both(open(arm(-80, -80), level, true), dumbbells()),
  shoulders_13: both(
    move(
      (one) => front([0, 91], [one, arm(196, 160)], wide, [{ kind: 'post', x: -70, to: 190 }]),
      low,
      level,
    ),
    dumbbell(),
  ),
  shoulders_14: both(
    move((one) => front([0, 91], [one, arm(-104, -106)], wide), arm(-100, -112), level),
    cable(-66, 14),
  ),
  shoulders_15: both(open(low, level), (pose) => stretch(stretch(pose, [9, 3]), [-9, 3], 1)),
  shoulders_16: both(move(standing, arm(-80, -74), arm(-2, 4)), dumbbells()),
  shoulders_17: both(
    move((one) => standing([one, down]), arm(-80, -74), arm(-2, 4)),
    dumbbell(),
  ),
  shoulders_18: both(move(standing, arm(-80, -74), arm(-2, 4)), (pose) => hold(pose, 'plate')),
  shoulders_19: both(move(standing, arm(-84, -78), arm(-2, 4)), cable(-62, 14)),
  shoulders_20: bentOverFly([]),
  shoulders_21: bentOverFly([
    { kind: 'post', x: 0, to: 80 },
    { kind: 'box', at: [-17, 62], size: [34, 50] },
  ]),
  shoulders_22: both(
    move((one) => front([0, 91], one, wide), arm(-24, 66, [0.5, 0.25]), arm(0, 4)),
    (pose) =>
      add(pose, {
        kind: 'band',
        from: hands(pose)[0],
        to: hands(pose)[1],
        width: 3.4,
        front: true,
      }),
  ),
  shoulders_23: both(
    move(
      (one) => side([-4, 90], 92, one, [foot(-4), foot(14)]),
      arm(6, 12),
      arm(8, 138, [0.62, 0.78]),
    ),
    cable(104, 172, 'rope'),
  ),
  shoulders_24: [hold(sideways(-70, 0.5), 'db', 12), hold(sideways(74, 1), 'db', -16)],
  shoulders_25: both(
    [
      front([0, 91], [arm(-84, 172, [1, 0.72]), down], wide),
      front([0, 91], [arm(-84, 14, [1, 0.86]), down], wide),
    ],
    cable(-78, 118),
  ),
};

// --- Thighs ---------------------------------------------------------------

const squat = (
  top: Arm | readonly [Arm, Arm],
  low: Arm | readonly [Arm, Arm],
  props: Prop[] = [],
): Picture => [
  standing(top, props),
  side([-27, 50], 62, low, [foot(0), foot(7)], props, { nod: -10 }),
];
/**
 * The bench appears in both poses because it does not move. The hips come down to 55, the height
 * at which `sitting` places them on the same bench, while the feet stay where `standing` had them.
 */
const boxSquat = (one: Arm, change: Change = (pose) => pose): Picture =>
  both(
    [
      standing(one, [bench(-66, -22)]),
      side([-38, 55], 62, one, [foot(0), foot(7)], [bench(-66, -22)], { nod: -10 }),
    ],
    change,
  );
const atChest = arm(-72, 82);
const goblet: Change = (pose) => hold(pose, 'db', 90);
/**
 * Steps up the trunk from the hip, then sideways from it, so the bar leans with the body. Standing
 * with hips at [0, 91] and trunk 90, the bar lands at [-8, 144], behind the neck. The cast means
 * it is meant for side poses.
 */
const onBack: Change = (pose) => {
  const { hip, trunk } = pose as SidePose;
  return add(pose, {
    kind: 'load',
    what: 'bar',
    at: along(along(hip, 53, trunk), 8, trunk + 90),
    front: false,
  });
};
/**
 * The mirror case of `onBack`: the sideways step is negative, which puts the bar in front. The
 * same standing pose gives [10, 143].
 */
const onShoulders: Change = (pose) => {
  const { hip, trunk } = pose as SidePose;
  return add(pose, {
    kind: 'load',
    what: 'bar',
    at: along(along(hip, 52, trunk), -10, trunk + 90),
    front: true,
  });
};
const heels = box(-10, 15, 6);
/**
 * The ankle is 5 above its usual 8 and the sole tips forward by 16 degrees, so the heel rests on
 * the `heels` block and the toes reach the floor.
 */
const heelsUp = (x: number): Leg => ({ foot: [x, 13], sole: -16 });
/**
 * Both feet keep their x while the hips drop from 84 to 51, so the knees do the bending. Only the
 * rear heel lifts further, with its sole turning from -38 to -58.
 */
const splitStance = (deep: boolean, one: Arm, reach = 34): SidePose =>
  side([0, deep ? 51 : 84], 90, one, [foot(reach), foot(-44, deep ? 16 : 14, deep ? -58 : -38)]);
/**
 * Moves the hips and those legs that are tied to a foot position. Legs given as angles need no
 * change, as they hang from the hip. Props and arms tied to a hand position are not moved, so pass
 * poses whose arms are angles. The original pose is left unaltered.
 */
const shift = (pose: SidePose, by: number): SidePose => ({
  ...pose,
  hip: [pose.hip[0] + by, pose.hip[1]],
  legs: pose.legs.map((one) =>
    'foot' in one ? { ...one, foot: [one.foot[0] + by, one.foot[1]] } : one,
  ) as unknown as readonly [Leg, Leg],
});
/** One foot stays where it was: the front one in a step back, the other in a step forwards. */
const stepLunge = (one: Arm, by: number): Picture => [
  standing(one),
  shift(splitStance(true, one, 38), by),
];
/** On the side of the leg that steps or stands behind. */
const farDumbbell: Change = (pose) => add(pose, { kind: 'load', what: 'db', at: hands(pose)[1] });
/**
 * The end pose is the standing height of 91 on top of the step of 40, hence hips at 131. One foot
 * is on the step from the start and the other joins it.
 */
const stepUp = (one: Arm): Picture => [
  side([0, 89], 84, one, [foot(34, 48), foot(-8, 9)], [box(20, 48, 40)]),
  side([38, 131], 90, one, [foot(38, 48), foot(45, 48)], [box(20, 48, 40)]),
];
/**
 * The thigh is level, so the knee is at [42, 55], and the machine's lever turns about that same
 * point. The roller lies 34 along the shin and 8 in front of it, so it follows the shin from -86
 * to -4. With `single` the other leg keeps hanging.
 */
const legExtension = (single: boolean): Picture =>
  [-86, -4].map((shin) =>
    side(
      [0, 55],
      96,
      arm(-108, -88),
      [leg(0, shin, shin + 86), single ? leg(0, -86, 0) : leg(2, shin + 2, shin + 86)],
      [
        bench(-22, 30),
        { kind: 'post', x: 44, to: 48 },
        { kind: 'rail', from: [42, 55], to: along(along([42, 55], 34, shin), 6, shin + 90) },
        { kind: 'roller', at: along(along([42, 55], 34, shin), 8, shin + 90), front: true },
      ],
    ),
  ) as unknown as Picture;
/**
 * Lying face down, the knee and the lever's pivot are at [-42, 55]. The sideways step uses `shin -
 * 90`, where `legExtension` adds 90, because the roller presses on the back of the leg here.
 */
const legCurl = (single: boolean): Picture =>
  [180, 92].map((shin) =>
    side(
      [0, 55],
      0,
      hand(56, 24),
      [leg(180, shin, shin + 80), single ? leg(180, 180, -100) : leg(181, shin + 1, shin + 80)],
      [
        bench(-30, 76),
        { kind: 'rail', from: [-42, 55], to: along(along([-42, 55], 35, shin), 6, shin - 90) },
        { kind: 'roller', at: along(along([-42, 55], 35, shin), 8, shin - 90), front: true },
      ],
      { nod: 6 },
    ),
  ) as unknown as Picture;
/**
 * Starts upright and then hinges, with the feet unmoved. The load is added by `change` to both
 * halves, so it goes wherever the hands are.
 */
const deadlift = (change: Change, reach = hang): Picture =>
  both(
    [standing(arm(-82, -78)), side([-30, 80], 24, reach, [foot(0), foot(6)], [], { nod: -16 })],
    change,
  );
const bridgeCurl = (near: boolean, ball: boolean): Pose => {
  // Heels close to the body go with high hips, heels far away with low ones. The ball raises both
  // cases because the feet rest higher.
  const hip: Point = [0, ball ? (near ? 44 : 27) : near ? 38 : 22];
  const heel = ball ? (near ? 36 : 78) : near ? 34 : 80;
  // Tilts the trunk just enough to leave the shoulders 10 above the floor whatever the hip height.
  // With hips at 38 they must lie 28 lower, so the angle goes past 180.
  const trunk = 180 + (Math.asin((hip[1] - 10) / bones.trunk) * 180) / Math.PI;
  // Both legs share this foot, and the ball or slider is placed from the same `heel` value, so it
  // travels with the feet. The name hides the block called `heels` further up.
  const heels = foot(heel, ball ? 50 : 10, ball ? 80 : 62);
  return side(
    hip,
    trunk,
    arm(-2, 0),
    [heels, heels],
    [
      mat(-90, 100),
      ball ? { kind: 'ball', at: [heel + 2, 22], radius: 22 } : box(heel - 12, 22, 3),
    ],
    { nod: trunk - 180, free: true },
  );
};

/**
 * Arms and load have to agree: the bent arms in thighs_05 and thighs_06 are set to meet the bar
 * that `onBack` or `onShoulders` places from the trunk alone. thighs_08 swaps the legs before
 * adding the weight. In thighs_17 the rear foot stays on the bench while the hips drop from 84 to
 * 55. thighs_24 slides the heels out, thighs_25 pulls them in.
 */
const thighs: Record<string, Picture> = {
  thighs_01: squat(down, arm(4, 10)),
  thighs_02: both(squat(atChest, arm(-70, 78)), goblet),
  thighs_03: boxSquat(arm(-10, 0)),
  thighs_04: boxSquat(atChest, goblet),
  thighs_05: both(squat(arm(-112, 38), arm(-122, 28)), onBack),
  thighs_06: both(squat(arm(-6, 140), arm(-4, 142)), onShoulders),
  thighs_07: both(squat(arm(-30, 118), arm(-34, 112)), dumbbells()),
  thighs_08: both(squat(atChest, arm(-70, 78), [heels]), (pose) =>
    goblet({ ...pose, legs: [heelsUp(0), heelsUp(7)] }),
  ),
  thighs_09: [splitStance(false, onHip), splitStance(true, onHip)],
  thighs_10: both([splitStance(false, down), splitStance(true, down)], farDumbbell),
  thighs_11: stepLunge(onHip, -38),
  thighs_12: both(stepLunge(down, -38), farDumbbell),
  thighs_13: stepLunge(onHip, 50),
  thighs_14: [
    front([0, 91], arm(-60, 200, [0.8, 0.6]), foot(9)),
    front([26, 60], arm(-60, 200, [0.8, 0.6]), [leg(-18, -100), leg(-138, -142)], [], {
      trunk: 82,
    }),
  ],
  thighs_15: stepUp(down),
  thighs_16: both(stepUp(down), farDumbbell),
  thighs_17: [84, 55].map((height) =>
    side([0, height], 86, onHip, [foot(24), foot(-56, 52, -110)], [bench(-84, -40)]),
  ) as unknown as Picture,
  thighs_18: legExtension(false),
  thighs_19: legExtension(true),
  thighs_20: legCurl(false),
  thighs_21: legCurl(true),
  thighs_22: deadlift(dumbbells()),
  thighs_23: deadlift(barbell),
  thighs_24: [bridgeCurl(true, false), bridgeCurl(false, false)],
  thighs_25: [bridgeCurl(false, true), bridgeCurl(true, true)],
};

// --- Glutes and hips ------------------------------------------------------

const hipLoad =
  (what: 'db' | 'bar'): Change =>
  (pose) => {
    // Measured from the hip of the given pose, so load and hands rise together. Any arms the pose
    // had are replaced.
    const at: Point = [pose.hip[0] + 1, pose.hip[1] + (what === 'bar' ? 17 : 16)];
    // The hands keep it from rolling.
    return add(
      { ...pose, arms: [{ hand: at }, { hand: at }] },
      { kind: 'load', what, at, front: true },
    );
  };
/**
 * In the raised pose the trunk runs down from hips at 40 at 217 degrees, which brings the
 * shoulders back to about 10, near the mat. `nod` is the 37 degrees beyond 180 and has to change
 * along with the trunk.
 */
const bridge = (up: boolean, far: Leg = foot(43), near: Leg = foot(38)): SidePose =>
  side([0, up ? 40 : 11], up ? 217 : 180, arm(up ? -18 : -4, -2), [near, far], [mat(-92, 62)], {
    nod: up ? 37 : 0,
    free: true,
  });
/**
 * `far` is asked separately for the low and the high pose, so the free leg may move. Without it
 * the call gives undefined and `bridge` falls back to its own planted foot.
 */
const bridges = (far?: (up: boolean) => Leg): Picture => [
  bridge(false, far?.(false)),
  bridge(true, far?.(true)),
];
/** Soles together, knees out to the sides. */
const frog = (up: boolean): Pose => {
  // This has to equal the hip that `bridge` would use, except that the raised pose is set to 36
  // here for the leg's path and 40 there. Both legs get the same path and so coincide in side
  // view.
  const hip: Point = [0, up ? 36 : 11];
  const legs = through(hip, [27, up ? 44 : 34], [34, 8], 0);
  return bridge(up, legs, legs);
};
/**
 * The upper back stays at the bench, about 54 high, and acts as the hinge: the hips rise from 24
 * to 54 while the trunk turns from 142 to level.
 */
const hipThrust = (): Picture => [
  side([0, 24], 142, arm(-70, 10), [foot(48), foot(53)], [bench(-74, -34, 44)], { nod: 18 }),
  side([4, 54], 180, arm(-34, 26), [foot(46), foot(51)], [bench(-74, -34, 44)], { nod: 24 }),
];
/**
 * The end comes first in the parameters because most kicks start from the ordinary kneeling leg.
 * Only the first leg moves; the other and both hands carry the body.
 */
const kick = (end: Leg, start: Leg = kneelingLeg): Picture => [
  onAllFours([propped, propped], [start, kneelingLeg]),
  onAllFours([propped, propped], [end, kneelingLeg]),
];
const alongHip = arm(-14, 4, [0.9, 0.8]);
const clam = (open: boolean): Pose => {
  // `through` needs the two hip joints themselves. They lie about 8.5 to either side of the hip
  // centre [0, 16] used by `onSide`, square to its trunk angle of 174, so they must be changed
  // along with that function.
  const hips: readonly [Point, Point] = [
    [0.9, 24.5],
    [-0.9, 7.5],
  ];
  // The upper heel stays 7 above the lower one in both poses. Only the upper knee moves, from [33,
  // 19] to [24, 48], which opens the legs while the feet remain together.
  const heels: Point = [50, 9];
  return onSide(
    [alongHip, underHead],
    [
      through(hips[0], open ? [24, 48] : [33, 19], [heels[0], heels[1] + 7]),
      through(hips[1], [32, 8], heels),
    ],
  );
};
/**
 * The hips stay midway between the feet: feet at 48 and -20 put them at 14. A wider step therefore
 * carries the body sideways as well.
 */
const bandWalk = (right: number, left: number): Pose =>
  bandAroundThighs(
    front([(right + left) / 2, 79], arm(-70, 205, [0.8, 0.6]), [foot(right), foot(left)]),
  );
/**
 * The feet stay at 34 while the hips drop from 84 to 56, so the knees bend outwards. The weight is
 * turned by 90 to hang lengthwise.
 */
const sumo = (up: boolean): Pose =>
  hold(
    front([0, up ? 84 : 56], arm(-106, -96), up ? foot(34) : foot(34), [], {
      depth: up ? 1 : 0.72,
    }),
    'db',
    90,
  );

/**
 * The order within a pair is the order of movement. glutes_21 lists the upright pose first and
 * reverses the pair, so the exercise starts bent over. `bandAroundThighs` is itself a change and
 * is applied last, when the legs are final, as in glutes_13 where one leg has already been kicked
 * back.
 */
const glutes: Record<string, Picture> = {
  glutes_01: bridges(),
  glutes_02: both(bridges(), hipLoad('db')),
  glutes_03: both(bridges(), hipLoad('bar')),
  glutes_04: hipThrust(),
  glutes_05: both(hipThrust(), hipLoad('db')),
  glutes_06: both(hipThrust(), hipLoad('bar')),
  glutes_07: bridges((up) => (up ? leg(38, 38, 110) : leg(50, 44, 116))),
  glutes_08: bridges(() => foot(62, 9, 16)),
  glutes_09: [frog(false), frog(true)],
  glutes_10: both(bridges(), bandAroundThighs),
  glutes_11: both(
    [
      side(
        [0, 90],
        80,
        hand(46, 118),
        [leg(-96, -100, 0), foot(4)],
        [{ kind: 'post', x: 48, to: 180 }],
      ),
      side(
        [0, 90],
        74,
        hand(46, 118),
        [leg(-132, -140, -54), foot(4)],
        [{ kind: 'post', x: 48, to: 180 }],
      ),
    ],
    cable(86, 14, 'ankle'),
  ),
  glutes_12: kick(leg(184, 96, 4)),
  glutes_13: both(kick(leg(184, 96, 4)), bandAroundThighs),
  glutes_14: kick(through([0, 47], [14, 44], [-26, 38], -96)),
  glutes_15: [
    onSide([alongHip, underHead], stretched),
    onSide([alongHip, underHead], [leg(34), leg(-1)]),
  ],
  glutes_16: [clam(false), clam(true)],
  glutes_17: both([clam(false), clam(true)], bandAroundThighs),
  glutes_18: both(
    [
      front(
        [0, 91],
        [arm(-70, -84), arm(-160, 120, [0.8, 0.8])],
        [foot(10), foot(-6)],
        [{ kind: 'post', x: -52, to: 180 }],
      ),
      front(
        [0, 91],
        [arm(-70, -84), arm(-160, 120, [0.8, 0.8])],
        [leg(-52, -52), foot(-6)],
        [{ kind: 'post', x: -52, to: 180 }],
      ),
    ],
    cable(-86, 14, 'ankle'),
  ),
  glutes_19: [bandWalk(20, -20), bandWalk(48, -20)],
  glutes_20: [bandWalk(24, -24), bandWalk(24, -46)],
  glutes_21: both(
    [
      standing(arm(-84, -84)),
      side([-30, 80], 20, arm(-128, -122), [foot(0), foot(6)], [], { nod: -14 }),
    ].reverse() as unknown as Picture,
    cable(-104, 14, 'rope'),
  ),
  glutes_22: [sumo(false), sumo(true)],
  glutes_23: both(
    [side([-26, 62], 42, hang, [foot(0), foot(7)], [], { nod: -12 }), standing(arm(-84, -82))],
    (pose) => hold(pose, 'kettlebell'),
  ),
  glutes_24: both(
    [
      standing([arm(-82, -78), down]),
      side([-14, 86], 10, [hang, arm(-100, -96)], [leg(186, 182, -92), foot(0)], [], { nod: -14 }),
    ],
    dumbbell(),
  ),
  glutes_25: kick(leg(180, 182, -92), leg(214, 206, -70)),
};

// --- Lower legs -----------------------------------------------------------

/** Turns the ankle about the ball of the foot, which stays where it is. */
const raised = (x: number, degrees: number, ground = 0): Leg => {
  // The pivot lies 12 ahead of the ankle. From here the ankle is reached by going up and back
  // along directions that turn with the foot: 0 degrees gives [x, ground + 8], a flat foot, and 38
  // degrees gives about [x + 5.9, ground + 14.2]. Negative degrees let the heel sink below the
  // ball.
  const ball: Point = [x + 12, ground + 2.6];
  const ankle = along(along(ball, 5.4, 90 - degrees), -12, -degrees);
  return { foot: ankle, sole: -degrees };
};
interface Calf {
  single?: boolean;
  arms?: Arm;
  step?: boolean;
  change?: Change;
}
/**
 * Without options both feet stand on the floor and nothing is held. `change` is applied after the
 * legs and hips are set, so weights rise with the body.
 */
const calfRaise = ({ single, arms = down, step, change = (pose) => pose }: Calf = {}): Picture => {
  // On a step the ball of the foot rests on the box while the heel hangs free, so the movement can
  // begin at -18. That lowers the ankle from 22 to about 18.
  const ground = step ? 14 : 0;
  return both(
    [step ? -18 : 0, 38].map((degrees) => {
      // The hips are placed from this ankle, 83.4 above it. Thigh and shin together measure 84, so
      // the knee stays nearly straight, and raising the heel lifts the whole body. A larger offset
      // could not be reached by the leg.
      const near = raised(0, degrees, ground);
      // `raised` returns the form with a foot, so the second value is there for the type check
      // only.
      const ankle = 'foot' in near ? near.foot : [0, 8];
      return side(
        [ankle[0] + 1, ankle[1]! + 83.4],
        90,
        arms,
        [near, single ? leg(-82, -150, -70) : raised(6, degrees, ground)],
        step ? [box(5, 34, 14)] : [],
      );
    }) as unknown as Picture,
    change,
  );
};
/**
 * The hips stay on the bench, so a rising heel pushes the knee up instead of lifting the body.
 * With `single` the other foot remains flat at 60.
 */
const seatedCalf = (single: boolean, step: boolean, change: Change): Picture =>
  both(
    [step ? -16 : 0, 34].map((degrees) =>
      side(
        [0, 55],
        86,
        hand(34, 60),
        [raised(40, degrees, step ? 8 : 0), single ? foot(60) : raised(45, degrees, step ? 8 : 0)],
        [bench(-30, 22), ...(step ? [box(45, 26, 8)] : [])],
      ),
    ) as unknown as Picture,
    change,
  );
/**
 * The load sits at a fixed point chosen for the knees in `seatedCalf`, not read from the pose.
 * Moving that function's hips or feet means moving this point too.
 */
const onKnee =
  (what: 'db' | 'plate'): Change =>
  (pose) =>
    add(pose, {
      kind: 'load',
      what,
      at: [37, what === 'db' ? 64 : 62],
      turn: what === 'db' ? 90 : 0,
      front: true,
    });
/**
 * The hips keep the same distance from the ankle in both poses, 74 up and 8 back. That is shorter
 * than the leg's 84, so the knee is bent, and it stays equally bent while the heel rises.
 */
const bentKnee = (single: boolean): Picture =>
  [0, 32].map((degrees) => {
    const near = raised(0, degrees);
    const ankle = 'foot' in near ? near.foot : [0, 8];
    return side(
      [ankle[0] - 8, ankle[1]! + 74],
      84,
      hand(46, 118),
      [near, single ? leg(-60, -150, -70) : raised(6, degrees)],
      [{ kind: 'box', at: [50, 0], size: [6, 185] }],
    );
  }) as unknown as Picture;
/**
 * The ankles stay at 9 and only the soles turn up, by 34 degrees, so the body rests on its heels.
 * With `single` the second leg is held off the floor in both poses.
 */
const toesUp = (single: boolean): Picture =>
  [0, 34].map((sole) =>
    side(
      [0, 86],
      94,
      arm(-94, -84),
      [{ foot: [24, 9], sole }, single ? leg(-52, -92, 0) : { foot: [30, 9], sole }],
      [{ kind: 'box', at: [-20, 0], size: [6, 185] }],
    ),
  ) as unknown as Picture;
/**
 * The pad and its arm are set 60 above the hips, around shoulder level, and therefore rise with
 * the body. The post is fixed.
 */
const machine: Change = (pose) => {
  const y = pose.hip[1] + 60;
  return add(
    pose,
    { kind: 'post', x: -34, to: 196 },
    { kind: 'rail', from: [-34, y], to: [18, y] },
    { kind: 'roller', at: [4, y - 2], front: true },
  );
};
const legPress: Picture = [0, 30].map((degrees) => {
  // The legs do not move, only the ankles. Turning the soles by 30 degrees pushes the plate 6
  // along its track, from [58, 74] to about [62, 78.5].
  const push = degrees / 5;
  const plate = along([58, 74], push, 48);
  return side(
    [-2, 20],
    138,
    arm(-62, -30),
    [leg(44, 38, 128 - degrees), leg(46, 40, 128 - degrees)],
    [
      slope([-4, 8], [-60, 58]),
      { kind: 'rail', from: along(plate, 22, 138), to: along(plate, -26, 138) },
      { kind: 'rail', from: plate, to: along(plate, 44, 48) },
    ],
  );
}) as unknown as Picture;

/**
 * calves_18 is put together from two exercises: it takes the raised pose on both feet and the
 * lowered pose on one. calves_17 runs the ordinary raise backwards, from high to low. In calves_25
 * the band ends 12 along the sole, so it follows the toes as the foot turns about a resting heel.
 */
const calves: Record<string, Picture> = {
  calves_01: calfRaise(),
  calves_02: calfRaise({ single: true }),
  calves_03: calfRaise({ change: dumbbells() }),
  calves_04: calfRaise({ single: true, change: dumbbell() }),
  calves_05: calfRaise({ step: true }),
  calves_06: calfRaise({ step: true, single: true }),
  calves_07: calfRaise({ step: true, change: dumbbells() }),
  calves_08: calfRaise({ arms: arm(-112, 38), change: onBack }),
  calves_09: seatedCalf(false, false, (pose) => pose),
  calves_10: seatedCalf(false, false, onKnee('db')),
  calves_11: seatedCalf(true, false, (pose) => pose),
  calves_12: seatedCalf(true, false, onKnee('db')),
  calves_13: seatedCalf(false, false, onKnee('plate')),
  calves_14: seatedCalf(false, true, (pose) => pose),
  calves_15: bentKnee(false),
  calves_16: bentKnee(true),
  calves_17: [...calfRaise()].reverse() as unknown as Picture,
  calves_18: [calfRaise()[1], calfRaise({ single: true })[0]],
  calves_19: calfRaise(),
  calves_20: calfRaise({ arms: arm(-64, 74), change: machine }),
  calves_21: legPress,
  calves_22: toesUp(false),
  calves_23: toesUp(true),
  calves_24: [0, 30].map(
    (sole) =>
      sitting(arm(-80, -40)) && {
        ...sitting(arm(-80, -40)),
        legs: [
          { foot: [42, 8], sole },
          { foot: [48, 8], sole },
        ],
      },
  ) as unknown as Picture,
  calves_25: [62, 102].map((sole) =>
    side(
      [0, 12],
      104,
      arm(-122, -96),
      { foot: [82, 11], sole },
      [
        mat(-40, 100),
        { kind: 'post', x: 138, to: 60 },
        { kind: 'band', from: [138, 22], to: along([82, 11], 12, sole), front: true },
      ],
      { free: true },
    ),
  ) as unknown as Picture,
};

// --- Biceps ---------------------------------------------------------------

const straight = arm(-88, -80);
/**
 * The upper arm barely moves from its place in `straight`; nearly all the movement is in the
 * forearm, from -80 to 58.
 */
const curled = arm(-82, 58);
/**
 * The change comes second here, while `press` takes it third, after the lowered arm. Start and end
 * can be replaced when the body is tilted, as the upper arm must still hang down.
 */
const curl = (pose: (one: Arm) => Pose, change: Change, start = straight, end = curled): Picture =>
  both(move(pose, start, end), change);
const oneArm = (one: Arm): Pose => standing([one, down]);
/** Behind the raised backrest, the upper arm along its front. */
const preacher = (one: Arm): Pose =>
  side(
    [-18, 68],
    76,
    [one, arm(-60, -30)],
    [foot(-6), foot(-34, 10, -20)],
    [{ kind: 'bench', from: [2, 98], to: [50, 52], legs: [0.5] }, bench(48, 84, 38)],
  );
/**
 * The trunk leans to 58 so that the working arm can hang between shoulder and knee. The second arm
 * is fixed and serves as support.
 */
const concentration = (one: Arm): Pose =>
  side([0, 55], 58, [one, arm(-70, -30)], [foot(36), foot(46)], [bench(-30, 22)], { nod: -6 });

/**
 * biceps_10 keeps the upper arm at -44 in both poses because that is the slope of the pad in
 * `preacher`, which falls 46 over 48. Turning a dumbbell by 66 tells one grip from another where
 * the arms are the same.
 */
const biceps: Record<string, Picture> = {
  biceps_01: curl(standing, dumbbells()),
  biceps_02: curl(oneArm, dumbbell()),
  biceps_03: curl(sitting, dumbbells()),
  biceps_04: curl((one) => reclining(one, 122), dumbbells(), arm(-90, -86), arm(-88, 48)),
  biceps_05: curl(standing, dumbbells(66)),
  biceps_06: curl(oneArm, dumbbell(66)),
  biceps_07: curl(oneArm, dumbbell(66), straight, arm(-80, 108, [1, 0.62])),
  biceps_08: curl(concentration, dumbbell(), arm(-78, -84), arm(-74, 62)),
  biceps_09: curl(chestDown, dumbbells(), arm(-90, -86), arm(-88, 24)),
  biceps_10: curl(preacher, dumbbell(), arm(-44, -40), arm(-44, 74)),
  biceps_11: curl(standing, barbell),
  biceps_12: curl(standing, ezBar),
  biceps_13: curl(standing, ezBar),
  biceps_14: curl(standing, ezBar),
  biceps_15: curl(standing, dumbbells()),
  biceps_16: curl(standing, barbell),
  biceps_17: curl(standing, ezBar),
  biceps_18: curl(standing, dumbbells()),
  biceps_19: curl(standing, cable(70, 14)),
  biceps_20: curl(oneArm, cable(70, 14)),
  biceps_21: curl(standing, cable(70, 14, 'rope')),
  biceps_22: curl(
    (one) => side([0, 89], 90, [one, down], [foot(14), foot(-14, 9, -10)]),
    cable(-74, 14),
    arm(-116, -110),
    arm(-108, 40),
  ),
  biceps_23: both(
    [
      front([0, 91], [arm(2, 6), arm(-125, -20, [0.9, 0.9])], wide),
      front([0, 91], [arm(2, 132), arm(-125, -20, [0.9, 0.9])], wide),
    ],
    cable(112, 172),
  ),
  biceps_24: curl(standing, (pose) => stretch(pose, [4, 3])),
  biceps_25: curl(standing, (pose) => stretch(pose, [4, 3])),
};

// --- Triceps --------------------------------------------------------------

const pushdown = (pose: (one: Arm) => Pose, change: Change): Picture =>
  both(move(pose, arm(-84, 34), arm(-88, -80)), change);
const pressStand = (one: Arm | readonly [Arm, Arm]): Pose =>
  side([-4, 90], 84, one, [foot(-2), foot(6)]);
/**
 * The elbow stays above the head. A forearm angle of 226 points down and to the left, behind the
 * neck, and 88 brings it upright.
 */
const overheadExtension = (pose: (one: Arm) => Pose, change: Change): Picture =>
  both(move(pose, arm(76, 226), arm(80, 88)), change);
/**
 * For bodies lying with the head to the left: the upper arm stays upright and the forearm folds
 * from 94 to 206, over the head.
 */
const skull = (pose: (one: Arm) => Pose, change: Change): Picture =>
  both(move(pose, arm(92, 206), arm(90, 94)), change);
/**
 * The upper arm is held at -162, along the leaning trunk, and only the forearm swings back, from
 * hanging at -78 to nearly in line at -158.
 */
const kickback = (pose: (one: Arm) => Pose, change: Change): Picture =>
  both(move(pose, arm(-162, -78), arm(-162, -158)), change);

/**
 * triceps_22 is the very picture used for chest_12, so a change to it shows in both. In triceps_20
 * the rail is added first and the band is then stretched from just below it.
 */
const triceps: Record<string, Picture> = {
  triceps_01: pushdown(pressStand, cable(64, 190, 'rope')),
  triceps_02: pushdown((one) => pressStand([one, down]), cable(64, 190)),
  triceps_03: pushdown(pressStand, cable(64, 190)),
  triceps_04: both(
    [
      front([0, 91], [arm(-60, 158, [0.9, 0.9]), down], wide),
      front([0, 91], [arm(-66, -58), down], wide),
    ],
    cable(-76, 190),
  ),
  triceps_05: overheadExtension(
    (one) => side([0, 89], 86, one, [foot(16), foot(-18, 10, -16)]),
    cable(-72, 14, 'rope'),
  ),
  triceps_06: both(
    move(
      (one) => side([0, 87], 58, one, [foot(26), foot(-24, 11, -20)], [], { nod: -8 }),
      arm(42, 188),
      arm(40, 46),
    ),
    cable(-74, 172, 'rope'),
  ),
  triceps_07: overheadExtension(
    (one) => side([0, 89], 86, [one, down], [foot(16), foot(-18, 10, -16)]),
    cable(-72, 14),
  ),
  triceps_08: skull(lying.flat, cable(-128, 14)),
  triceps_09: overheadExtension(standing, dumbbell(90)),
  triceps_10: overheadExtension(sitting, dumbbell(90)),
  triceps_11: overheadExtension(oneArm, dumbbell(90)),
  triceps_12: overheadExtension(standing, ezBar),
  triceps_13: skull(lying.flat, dumbbells(90)),
  triceps_14: skull(lying.flat, ezBar),
  triceps_15: skull(lying.floor, dumbbells(90)),
  triceps_16: skull(lying.incline, dumbbells(90)),
  triceps_17: kickback((one) => hinged([one, hand(6, 62)]), dumbbell()),
  triceps_18: kickback((one) => hinged([one, hand(48, 46)], 16, [bench(26, 86)]), dumbbell()),
  triceps_19: kickback((one) => hinged([one, hand(6, 62)]), cable(92, 14)),
  triceps_20: pushdown(pressStand, (pose) =>
    stretch(add(pose, { kind: 'rail', from: [-4, 205], to: [64, 205] }), [32, 204]),
  ),
  triceps_21: overheadExtension(standing, (pose) => stretch(pose, [-4, 3])),
  triceps_22: kneelingPushUp,
  triceps_23: pushUp(toes, 0, [floorMat]),
  triceps_24: press(lying.flat, arm(-16, 90), barbell),
  triceps_25: [128, 92].map((height) => {
    // The body is a straight line turning about the ankles at [0, 10], as in `plank`. Shoulders at
    // 128 give about 62 degrees and at 92 about 38, while the hands stay on the rail, so the
    // elbows have to bend.
    const lean = (Math.asin((height - 10) / 134) * 180) / Math.PI;
    return side(
      along([0, 10], 84, lean),
      lean,
      hand(114, 104),
      [leg(lean + 180, lean + 180, lean - 74), leg(lean + 180, lean + 180, lean - 74)],
      [
        { kind: 'post', x: 156, to: 190 },
        { kind: 'rail', from: [110, 102], to: [156, 102] },
      ],
    );
  }) as unknown as Picture,
};

// --- Abs and core ---------------------------------------------------------

const table = leg(88, 0, 74);
const planted = foot(48);
const flatArms = arm(-2, 0);
const onFloor = (arms: readonly [Arm, Arm], legs: readonly [Leg, Leg]): Pose =>
  side([0, 11], 180, arms, legs, [mat(-122, 100)], { free: true });
const up = arm(90, 90);
/**
 * Returns one pose, not a pair, so callers build both halves themselves. `lift` turns the trunk up
 * from 180, and the head nods forward only when there is some lift.
 */
const crunch = (
  lift: number,
  arms: Arm | readonly [Arm, Arm],
  change: Change = (pose) => pose,
): Pose =>
  change(
    side([0, 11], 180 - lift, arms, [foot(48), foot(54)], [mat(-92, 66)], {
      nod: lift ? 14 : 0,
      free: true,
    }),
  );
/**
 * Arm angles belong to the page, so the lift is subtracted to turn the arms with the trunk: 26
 * gives 124 and 224. Pass the same lift as to `crunch`, or the hands leave the head.
 */
const handsAtHead = (lift: number): Arm => arm(150 - lift, 250 - lift, [0.7, 0.55]);
const armsCrossed = (lift: number): Arm => arm(30 - lift, 140 - lift, [0.7, 0.7]);
/** A dumbbell in each hand, side by side on the upper chest. */
const loadedCrunch = (lift: number): Pose => {
  const shoulder = along([0, 11], bones.trunk, 180 - lift);
  // First goes from the shoulder towards the hips, then straight out from the chest, both turned
  // by the lift. Lying flat with the shoulder at [-50, 11], 10 down and 16 out gives [-40, 27].
  // The two hands use different distances so that both weights remain visible.
  const onChest = (down: number, out: number) =>
    hand(...along(along(shoulder, down, -lift), out, 90 - lift));
  return crunch(lift, [onChest(10, 16), onChest(17, 19)], dumbbells(-lift));
};
/** On one forearm, seen from the front; `sag` lowers the hips. */
const sidePlank = (sag: number, knees = false): Pose => {
  const length = knees ? 92 : 134;
  // The shoulder is 34 above the supporting foot or knee, so a shorter body needs a steeper line:
  // about 15 degrees from the feet and 22 from the knees.
  const rise = (Math.asin(34 / length) * 180) / Math.PI;
  const start: Point = [0, 13];
  const neck = along(start, length, rise);
  const straight = along(start, length - bones.trunk, rise);
  // Only the hip is lowered. The directions to the support and to the neck are then measured from
  // this new point, which makes the body bend at the hips; without sag they form one straight
  // line.
  const hip: Point = [straight[0], straight[1] - sag];
  const way = (a: Point, b: Point) => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;
  const back = way(hip, start);
  // On the knees the shins lie level behind and are drawn shortened. Otherwise a single angle
  // keeps the leg straight.
  const legs = knees ? leg(back, 180, 0, [1, 0.6]) : leg(back);
  return front(
    hip,
    [arm(-90, -14, [1, 0.7]), arm(way(hip, neck) + 188, way(hip, neck) + 178, [0.9, 0.8])],
    [legs, legs],
    [mat(-46, 176)],
    {
      trunk: way(hip, neck),
    },
  );
};
/** The pulley stands beside the body, so behind it in this view. */
const pallof = (band: boolean): Picture =>
  both(
    move((one) => side([0, 88], 88, one, [foot(4), foot(-8)]), arm(-96, 42), arm(-4, 0)),
    (pose) => ({
      ...pose,
      props: [
        { kind: 'post', x: -34, to: 196 },
        { kind: band ? 'band' : 'cable', from: [-34, 124], to: hands(pose)[1] },
      ],
    }),
  );
/**
 * `stride` only decides which leg is in front, so its size has no effect. Zero puts the second leg
 * forward, and other values put the first one forward.
 */
const carry = (stride: number): Pose =>
  hold(
    side(
      [0, 89],
      90,
      [down, arm(-96, -84)],
      stride ? [foot(22), foot(-22, 13, -34)] : [foot(-22, 13, -34), foot(22)],
    ),
    'db',
  );

/**
 * Holds such as abs_15 and abs_18 repeat one pose, since a picture needs two. In abs_07 to abs_09
 * and abs_13 the arms get the same lift as the trunk. abs_22 and abs_23 tilt the trunk from 96 to
 * 84 and carry both hands across the body. The wheel in abs_25 shares its x with the hands and has
 * to move with them.
 */
const abs: Record<string, Picture> = {
  abs_01: [
    onFloor([flatArms, flatArms], [planted, planted]),
    onFloor([flatArms, flatArms], [foot(80, 10, 78), planted]),
  ],
  abs_02: [
    onFloor([flatArms, flatArms], [planted, planted]),
    onFloor([flatArms, flatArms], [leg(96, -8, 66), planted]),
  ],
  abs_03: [onFloor([up, up], [table, table]), onFloor([up, up], [foot(52, 10, 30), table])],
  abs_04: [onFloor([up, up], [planted, planted]), onFloor([arm(170, 172), up], [planted, planted])],
  abs_05: [
    onFloor([up, up], [table, table]),
    onFloor([arm(170, 172), up], [table, leg(10, 6, 84)]),
  ],
  abs_06: [
    onAllFours([arm(-126, -112), propped], [kneelingLeg, leg(-62, 186, -96)]),
    onAllFours([arm(14, 16), propped], [kneelingLeg, leg(178, 182, -95)]),
  ],
  abs_07: [crunch(0, handsAtHead(0)), crunch(26, handsAtHead(26))],
  abs_08: [crunch(0, armsCrossed(0)), crunch(26, armsCrossed(26))],
  abs_09: [loadedCrunch(0), loadedCrunch(26)],
  abs_10: [
    onFloor([flatArms, flatArms], [table, table]),
    side([-6, 22], 194, flatArms, [leg(128, 20, 100), leg(130, 22, 100)], [mat(-122, 100)], {
      nod: 14,
      free: true,
    }),
  ],
  abs_11: [
    onFloor([flatArms, flatArms], [leg(36, -34, 40), leg(38, -32, 40)]),
    onFloor([flatArms, flatArms], [leg(98, 4, 80), leg(100, 6, 80)]),
  ],
  abs_12: [
    onFloor([flatArms, flatArms], [leg(6, 4, 82), leg(8, 6, 82)]),
    onFloor([flatArms, flatArms], [leg(86, 84, 164), leg(88, 86, 164)]),
  ],
  abs_13: [crunch(0, armsCrossed(0)), crunch(72, armsCrossed(72))],
  abs_14: both(
    [
      side([0, 47], 84, arm(20, 150, [0.7, 0.72]), [kneelingLeg, kneelingLeg], [mat(-55, 60)]),
      side([-8, 46], 26, arm(-38, 92, [0.7, 0.72]), [kneelingLeg, kneelingLeg], [mat(-55, 60)], {
        nod: 20,
      }),
    ],
    cable(78, 190, 'rope'),
  ),
  abs_15: [plank(toes, 34, arm(-90, 0), [floorMat]), plank(toes, 34, arm(-90, 0), [floorMat])],
  abs_16: [kneelingPlank(34, arm(-90, 0)), kneelingPlank(34, arm(-90, 0))],
  abs_17: [sidePlank(0, true), sidePlank(0, true)],
  abs_18: [sidePlank(0), sidePlank(0)],
  abs_19: [sidePlank(14), sidePlank(0)],
  abs_20: pallof(false),
  abs_21: pallof(true),
  abs_22: both(
    [
      front([0, 91], [hand(-32, 166), hand(-35, 168)], foot(18), [], { trunk: 96 }),
      front([0, 85], [hand(26, 84), hand(23, 84)], foot(20), [], { trunk: 84 }),
    ],
    cable(-84, 190),
  ),
  abs_23: both(
    [
      front([0, 85], [hand(-23, 84), hand(-26, 84)], foot(20), [], { trunk: 96 }),
      front([0, 91], [hand(35, 168), hand(32, 166)], foot(18), [], { trunk: 84 }),
    ],
    cable(-84, 14),
  ),
  abs_24: [carry(0), carry(1)],
  abs_25: [
    side(
      [0, 47],
      24,
      hand(54, 12),
      [kneelingLeg, kneelingLeg],
      [mat(-55, 130), { kind: 'wheel', at: [54, 9], radius: 9, front: true }],
    ),
    side(
      [22, 38],
      2,
      hand(118, 12),
      [leg(-122, 176, -95), leg(-122, 176, -95)],
      [mat(-55, 130), { kind: 'wheel', at: [118, 9], radius: 9, front: true }],
    ),
  ],
};

/**
 * Ids start with their group, so the tables do not overwrite one another; with equal keys the
 * later table would win.
 */
export const pictures: Readonly<Record<string, Picture>> = {
  ...chest,
  ...back,
  ...shoulders,
  ...thighs,
  ...glutes,
  ...calves,
  ...biceps,
  ...triceps,
  ...abs,
};

/**
 * Tells apart exercises whose drawings are alike: chest_16 to chest_19 have the same poses as
 * chest_11 and differ only here. Keys are plain strings, so a misspelt id passes the type check
 * and its note is simply not found.
 */
export const notes: Readonly<Partial<Record<string, Note>>> = {
  chest_16: 'wide',
  chest_17: 'narrow',
  chest_18: 'pause',
  chest_19: 'slow',
  back_03: 'pause',
  calves_17: 'slow',
  calves_18: 'slow',
  calves_19: 'pause',
  biceps_13: 'narrow-bar',
  biceps_14: 'wide-bar',
  triceps_22: 'narrow',
  triceps_23: 'together',
  triceps_24: 'narrow-bar',
};
