/*
 * Places the joints, equipment and cable anchors of stick figures for exercises, one function per
 * exercise family, by changing the pose it is handed. Most functions first lay down a body, then
 * let later checks on equipment (has) and exercise name (named) overwrite parts of it, so the
 * order of the checks decides which variant wins. Joints that a function leaves alone keep the
 * values they came in with; front, for instance, reads a shoulder it never sets. Positions are
 * plain drawing coordinates with y growing downwards and the floor near 222, and t moves the
 * figure through the exercise. The table is partial, so a lookup by family can come back
 * undefined.
 */
import type { FamilyKey } from '..';
import {
  band,
  bendOver,
  box,
  type FamilyPose,
  label,
  lever,
  lieOnIncline,
  line,
  longBench,
  mid,
  mirror,
  mix,
  off,
  type Point,
  type Pose,
  type Setting,
  seat,
  sit,
} from './pose';

/**
 * One shared value, pushed into the equipment of each seated incline figure. Changing it in place
 * would change all of those figures.
 */
const backrest = line([128, 167], [134, 77], 8);

/** Sits down when the exercise is done sitting. */
function sitIfSeated(pose: Pose, { has, named }: Setting, always = false): void {
  // The caller can force sitting with always, which biceps does for a bench whose exercise name
  // contains none of these words.
  if (!always && !named('Zittende', 'Zittend', 'Arnold', 'rugsteun')) return;
  sit(pose);
  if (has('incline')) pose.equipment.push(backrest);
}

/** Both arms alike in a figure seen from the front or from behind. */
function mirrorArm(pose: Pose, axis: number): void {
  // Reads the hand and elbow as they are now, so call it after both have their final place.
  // Changes to the other arm must come after the call, or they are overwritten.
  pose.otherHand = mirror(pose.hand, axis);
  pose.otherElbow = mirror(pose.elbow, axis);
}

/**
 * Serves the calf, seatedcalf and tibialis families. A base body is chosen first, then the
 * single-leg, step, bar, calf machine and leg press checks adjust it in that order, so a later one
 * replaces what an earlier one set.
 */
const calves: FamilyPose = (pose, setting) => {
  const { t, family, has, named, go } = setting;
  // This variant is complete in itself and returns early, so none of the adjustments further down
  // apply to it.
  if (family === 'tibialis' && has('band')) {
    // On the floor, legs straight, facing the place where the band is fixed.
    pose.head = [108, 122];
    pose.shoulder = [112, 151];
    pose.hip = [124, 211];
    pose.knee = [179, 207];
    pose.foot = [233, 215];
    // The toe is the only joint that moves here. It has to be set before the equipment, because
    // the band is drawn to it.
    pose.toe = go([247, 206], [236, 199]);
    pose.elbow = [92, 184];
    pose.hand = [82, 219];
    pose.equipment = [line([295, 170], [295, 224]), band([295, 207], pose.toe)];
    return;
  }
  if (family === 'calf') {
    // Negative because y grows downwards. At t = 1 the rise is -12, so the head goes from 49 to 37
    // and the foot from 222 to 210, while the footing stays at 215. Adding the same rise to each
    // joint keeps the body's shape.
    const rise = -12 * t;
    pose.head = [155, 49 + rise];
    pose.shoulder = [155, 78 + rise];
    pose.hip = [155, 140 + rise];
    pose.knee = [150, 181 + rise];
    pose.foot = [148, 222 + rise];
    pose.hand = [174, 151 + rise];
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.equipment = [line([133, 215], [153, 215], 8, 'footing')];
  } else if (family === 'seatedcalf' && has('bench')) {
    sit(pose);
    // Knee and foot rise by the same 10, so the lower leg keeps its length. The hand is placed 9
    // above the knee and follows it: 157 at t = 0 and 147 at t = 1.
    pose.knee = [208, 166 - 10 * t];
    pose.foot = [213, 222 - 10 * t];
    pose.hand = [197, pose.knee[1] - 9];
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.loadAt = pose.hand;
  } else if (family === 'seatedcalf') {
    const rise = -10 * t;
    pose.head = [159, 64 + rise];
    pose.shoulder = [159, 94 + rise];
    pose.hip = [147, 153 + rise];
    pose.knee = [174, 183 + rise];
    pose.foot = [153, 222 + rise];
    // Hand and elbow leave out the rise on purpose: the hand holds a fixed support while the body
    // moves up and down.
    pose.hand = [214, 124];
    pose.elbow = [190, 121];
    pose.equipment = [line([224, 55], [224, 224])];
  } else {
    // With the three families that use this function, this branch is tibialis without a band:
    // sitting on a bench or standing against a wall.
    if (has('bench')) sit(pose);
    else {
      pose.head = [148, 55];
      pose.shoulder = [148, 84];
      pose.hip = [145, 146];
      pose.knee = [174, 184];
      pose.foot = [200, 222];
      pose.equipment = [line([134, 28], [134, 224])];
    }
    pose.hand = [153, 157];
    pose.elbow = mid(pose.shoulder, pose.hand);
  }

  // Must follow the base body, since the free leg is measured from its knee or hip. For a standing
  // calf raise at t = 0 the hip is [155, 140], which puts the free knee at [161, 182] and the free
  // foot at [121, 196]; both then rise with the hip.
  if (named('Eénbenige')) {
    // The free leg: resting on the floor, lifted in front of a wall, or bent behind.
    const [knee, foot]: [Point, Point] = has('bench')
      ? [off(pose.knee, 9, 0), [231, 222]]
      : family === 'tibialis'
        ? [
            [183, 168],
            [200, 204],
          ]
        : [off(pose.hip, 6, 42), off(pose.hip, -34, 56)];
    pose.otherKnee = knee;
    pose.otherFoot = foot;
  }
  // Only the x of the foot is used. The height is fixed, so the step stays on the floor while the
  // heel lifts.
  if (has('step')) pose.equipment.push(box(pose.foot[0] + 1, 224, 42, 6));
  // Load, hand and elbow are all measured from the shoulder, so the bar travels up with the body.
  // This replaces the arm of the base body.
  if (has('bar', 'ez')) {
    pose.loadAt = off(pose.shoulder, -3, 0);
    pose.hand = off(pose.shoulder, 8, 0);
    pose.elbow = off(pose.shoulder, 28, 31);
  }
  // The post stands still, while the arm and the pad rise by 12 * t, the same amount as the
  // standing calf figure. That keeps the pad at a constant distance from the shoulders; change one
  // amount and the other must follow.
  if (has('calfmachine')) {
    pose.equipment.push(
      line([94, 18], [94, 225], 7),
      line([94, 38 - 12 * t], [176, 38 - 12 * t], 7),
      box(144, 60 - 12 * t, 28, 12),
    );
    pose.hand = [181, 93 - 12 * t];
    // Recomputed because the hand has just moved; the earlier elbow belonged to the old hand
    // position.
    pose.elbow = mid(pose.shoulder, pose.hand);
  }
  // Replaces the body and assigns a new equipment list, so pieces pushed by the checks above are
  // dropped.
  if (has('legpress')) {
    pose.head = [83, 156];
    pose.shoulder = [103, 176];
    pose.hip = [136, 209];
    pose.knee = [180, 163];
    // Foot and platform shift by the same 8 * t and -7 * t, so the foot stays on the plate. At t =
    // 1 the foot is at [225, 112] and the plate runs from [192, 77] to [262, 141]. Knee and hip
    // stay still, so only the ankle works.
    pose.foot = [217 + 8 * t, 119 - 7 * t];
    pose.hand = [145, 201];
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.equipment = [
      line([65, 165], [126, 224], 12),
      line([184 + 8 * t, 84 - 7 * t], [254 + 8 * t, 148 - 7 * t], 10),
    ];
  }
};

/** Families whose figure stands, sits, leans or hangs. */
export const upright: Partial<Record<FamilyKey, FamilyPose>> = {
  front(pose, { go }) {
    pose.hand = go([181, 143], [225, 78]);
    // The midpoint between shoulder and hand keeps the arm straight throughout. The same trick is
    // used for straight arms in the other families.
    pose.elbow = mid(pose.shoulder, pose.hand);
  },

  raise(pose, { has, named, go }) {
    pose.toes = 'left';
    if (has('bench')) {
      // sit comes first because the lines after it spread the legs for a front view and swap its
      // equipment for a seat.
      sit(pose);
      pose.knee = [128, 184];
      pose.foot = [120, 222];
      pose.otherKnee = [183, 184];
      pose.otherFoot = [191, 222];
      pose.equipment = seat(113, 171, 85);
    } else {
      pose.head = [155, 50];
      pose.shoulder = [155, 80];
      pose.hip = [155, 145];
      pose.knee = [134, 185];
      pose.foot = [124, 222];
      pose.otherKnee = [177, 185];
      pose.otherFoot = [187, 222];
    }
    // Read after the body is chosen, so the same arm path fits both standing and seated figures.
    // Standing, y is 80 and the hand goes from 142 up to 83, just below shoulder height.
    const [x, y] = pose.shoulder;
    pose.hand = go([185, y + 62], [237, y + 3]);
    pose.elbow = go([174, y + 31], [199, y + 5]);
    // Runs before the one-armed and low cable checks, which give the other arm a place of its own.
    // Called later, it would undo them.
    mirrorArm(pose, x);
    if (named('Eénarmige')) {
      pose.otherHand = [76, 121];
      pose.otherElbow = [110, 117];
      pose.equipment = [line([72, 51], [72, 224])];
    }
    if (has('low')) {
      pose.anchor = [32, 221];
      pose.otherHand = off(pose.shoulder, -17, 66);
      pose.otherElbow = off(pose.shoulder, -12, 33);
    }
  },

  facepull(pose, { go }) {
    // The elbows go back at the height of the shoulders; at the ears the head would hide the hands.
    pose.hand = go([231, 72], [169, 46]);
    pose.elbow = go([194, 76], [137, 70]);
    // The far arm is the near arm shifted slightly, so that both stay visible. It needs the near
    // hand and elbow to be set first.
    pose.otherHand = off(pose.hand, -6, 4);
    pose.otherElbow = off(pose.elbow, -6, 4);
  },

  pallof(pose, { has, go }) {
    pose.hand = go([179, 101], [227, 100]);
    pose.elbow = go([156, 125], [193, 101]);
    pose.anchor = [25, 107];
    // The band needs the hand and the anchor in place. Without a band the list is emptied, but the
    // anchor remains set.
    pose.equipment = has('band') ? [band(pose.anchor, pose.hand)] : [];
  },

  chop(pose, { has, go }) {
    // A high cable is pulled down and across, a low one up and across. In both cases the hand
    // starts on the anchor's side and moves away from it, so the start of the path and the anchor
    // must be changed together.
    pose.hand = has('high') ? go([94, 66], [215, 154]) : go([213, 154], [103, 61]);
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.anchor = has('high') ? [29, 25] : [294, 221];
  },

  carry(pose, { t }) {
    pose.hand = [169, 146];
    pose.elbow = [163, 111];
    // The legs draw towards each other as t grows: the feet are 55 apart at t = 0 and 23 apart at
    // t = 1. The arms do not move.
    pose.knee = [140 + 12 * t, 181];
    pose.foot = [132 + 16 * t, 222];
    pose.otherKnee = [174 - 12 * t, 181];
    pose.otherFoot = [187 - 16 * t, 222];
    pose.otherHand = [140, 145];
    pose.otherElbow = [143, 111];
  },

  landpress(pose, { has, go }) {
    if (has('landmine')) {
      pose.elbow = go([183, 113], [203, 73]);
      pose.hand = go([193, 88], [229, 43]);
    } else {
      pose.elbow = go([184, 77], [174, 36]);
      pose.hand = go([179, 43], [161, 7]);
    }
  },

  overhead(pose, setting) {
    const { named, go } = setting;
    sitIfSeated(pose, setting);
    if (named('Halfknielende')) {
      pose.hip = [155, 151];
      pose.knee = [127, 222];
      pose.foot = [88, 222];
      pose.otherKnee = [193, 170];
      pose.otherFoot = [195, 222];
      pose.shoulder = [155, 91];
      pose.head = [155, 63];
    }
    // Taken only after sitting and half-kneeling have had their say, as both can move the
    // shoulder. Half-kneeling gives y = 91, so the hand goes from 60 up to 29.
    const y = pose.shoulder[1];
    pose.elbow = go([194, y + 2], [165, y - 33]);
    pose.hand = go([193, y - 31], [164, y - 62]);
  },

  overtri(pose, setting) {
    const { has, named, go } = setting;
    // Here the body moves instead of the load. The foot and the hand on the bar are fixed, the
    // shoulder sinks, and hip and knee are worked out on the line between foot and shoulder, so
    // the body stays straight. The shoulder must therefore be set first.
    if (named('in rack')) {
      pose.foot = [67, 222];
      pose.shoulder = go([197, 112], [232, 131]);
      pose.hip = mix(pose.foot, pose.shoulder, 0.48);
      pose.knee = mid(pose.hip, pose.foot);
      pose.head = off(pose.shoulder, 19, -14);
      pose.hand = [254, 99];
      pose.elbow = go([225, 104], [228, 171]);
      pose.equipment = [line([225, 97], [283, 97], 8), line([275, 99], [275, 224])];
      pose.loadKind = 'none';
      return;
    }
    sitIfSeated(pose, setting);
    const y = pose.shoulder[1];
    pose.elbow = [154, y - 37];
    // The lower bound of 17 keeps the raised hand inside the top of the drawing. It takes effect
    // when the shoulder is above 94: a y of 80 would give 3, and becomes 17.
    pose.hand = go([120, y - 13], [166, Math.max(17, y - 77)]);
    // A high cable replaces the upper body and arm just computed, so the values based on y no
    // longer matter.
    if (has('high')) {
      pose.shoulder = [177, 98];
      pose.head = [188, 69];
      pose.hip = [151, 151];
      pose.elbow = [214, 83];
      pose.hand = go([187, 52], [252, 61]);
      pose.anchor = [37, 40];
    } else if (has('low')) pose.anchor = [39, 219];
  },

  // Starts from a standing curl and lets each matching check overwrite it. The last three checks
  // change only the arm and the anchor, so they keep whichever body was chosen before them.
  biceps(pose, setting) {
    const { has, named, go } = setting;
    pose.elbow = [162, 112];
    pose.hand = go([164, 149], [187, 88]);
    if (named('Zittende', 'Zittend', 'Arnold', 'rugsteun') || has('bench')) {
      sitIfSeated(pose, setting, true);
      pose.elbow = [168, 131];
      pose.hand = go([174, 172], [192, 96]);
    }
    if (named('Spider')) {
      lieOnIncline(pose);
      pose.elbow = [137, 154];
      pose.hand = go([135, 194], [107, 129]);
    }
    // Spider and Preacher are left out because they bring their own body, which this reclined one
    // would overwrite.
    if (has('incline') && !named('Spider', 'Preacher')) {
      sit(pose);
      pose.shoulder = [133, 103];
      pose.head = [124, 76];
      pose.hip = [160, 164];
      pose.equipment.push(line([122, 85], [163, 168], 9));
      pose.elbow = [137, 141];
      pose.hand = go([144, 183], [172, 118]);
    }
    if (named('Preacher')) {
      pose.shoulder = [173, 93];
      pose.head = [173, 65];
      pose.hip = [174, 164];
      pose.knee = [133, 169];
      pose.foot = [128, 222];
      pose.toes = 'left';
      // The elbow rests on the sloping pad and stays put; only the hand moves. If the pad is
      // moved, this point has to go with it.
      pose.elbow = [133, 132];
      pose.hand = go([104, 168], [108, 99]);
      pose.equipment = [
        ...seat(146, 168, 80),
        line([115, 151], [156, 96], 9),
        line([129, 134], [129, 224]),
      ];
    }
    if (named('Concentration')) {
      sit(pose);
      pose.shoulder = [149, 104];
      pose.head = [143, 76];
      pose.elbow = [183, 155];
      pose.hand = go([181, 198], [213, 124]);
    }
    if (named('arm achter')) {
      pose.elbow = [136, 111];
      pose.hand = go([132, 154], [175, 93]);
      pose.anchor = [32, 215];
    }
    if (named('Hoge cable')) {
      pose.elbow = [207, 79];
      pose.hand = go([250, 79], [182, 45]);
      pose.anchor = [298, 30];
    }
    if (named('Cross-body')) {
      pose.elbow = [176, 117];
      pose.hand = go([182, 159], [136, 89]);
    }
  },

  triceps(pose, { has, named, go }) {
    // Pushdowns are done upright and return before the bent-over body is applied. The band version
    // is matched by name, so it gets here without a high cable.
    if (has('high') || named('Band pushdown')) {
      pose.elbow = [169, 114];
      pose.hand = named('Cross-body') ? go([145, 82], [199, 151]) : go([205, 103], [173, 158]);
      if (named('Band pushdown')) {
        pose.head = [155, 48];
        pose.shoulder = [155, 78];
        pose.hip = [155, 143];
        pose.knee = [143, 183];
        pose.foot = [136, 222];
        pose.otherKnee = [176, 183];
        pose.otherFoot = [185, 222];
        pose.equipment = [];
      }
      return;
    }
    // Comes before the arm positions, which replace whatever arm the bent-over body brings.
    bendOver(pose);
    pose.elbow = [174, 131];
    pose.hand = go([155, 164], [212, 121]);
    if (has('low')) pose.anchor = [31, 221];
    if (named('met steun')) {
      pose.equipment = seat(53, 164, 88);
      pose.otherHand = [100, 155];
      pose.otherElbow = mid(pose.shoulder, pose.otherHand);
    }
  },

  pulldown(pose, { go }) {
    pose.hip = [174, 168];
    pose.knee = [188, 222];
    pose.foot = [240, 222];
    pose.shoulder = [173, 104];
    pose.head = [170, 76];
    // Hand and elbow both come down, from just under the anchor to below the shoulder, while the
    // seated body stays still.
    pose.hand = go([177, 26], [200, 124]);
    pose.elbow = go([185, 64], [211, 141]);
    pose.anchor = [205, 14];
    pose.equipment = [];
  },

  pullup(pose, { t, has, named, go }) {
    const shrug = named('Scapular');
    // The hands stay on the bar and the whole body is lifted by this amount. At t = 1 the shoulder
    // goes from 100 to 54, but only to 93 for the scapular version, whose arms stay straight.
    const up = (shrug ? 7 : 46) * t;
    pose.hand = [191, 26];
    pose.shoulder = [158, 100 - up];
    pose.head = [158, 72 - up];
    pose.hip = [159, 162 - up];
    pose.knee = [157, 205 - up];
    pose.foot = [191, 208 - up];
    pose.elbow = shrug ? mid(pose.shoulder, pose.hand) : go([171, 64], [209, 72]);
    pose.equipment = [line([116, 23], [237, 23], 8)];
    // Drawn from the bar to the knee, so it has to come after the knee is placed and after the
    // equipment list is assigned.
    if (has('band')) pose.equipment.push(line([180, 26], pose.knee, 3, 'assist'));
  },

  squat(pose, { t, has, named, go }) {
    pose.hip = go([158, 135], [139, 165]);
    // The chain runs from hip to shoulder to head and arms, so the order matters. At t = 1 the hip
    // is at [139, 165], which puts the shoulder at [151, 104]: the 12 * t leans the trunk forward
    // as the hips go back.
    pose.shoulder = off(pose.hip, 12 * t, -61);
    pose.head = off(pose.shoulder, 0, -29);
    pose.knee = go([149, 178], [177, 178]);
    pose.foot = [137, 216];
    pose.hand = off(pose.shoulder, 28, 26);
    pose.elbow = off(pose.shoulder, 8, 32);
    if (named('back squat')) {
      pose.hand = off(pose.shoulder, -4, 1);
      pose.elbow = off(pose.shoulder, 22, 28);
      pose.loadAt = off(pose.shoulder, -5, 0);
    } else if (named('Front squat', 'front squat')) {
      pose.hand = off(pose.shoulder, 10, 0);
      pose.elbow = off(pose.shoulder, 45, 5);
    } else if (has('db')) {
      pose.hand = off(pose.shoulder, 20, 13);
      pose.elbow = off(pose.shoulder, 31, 41);
    }
    // The bench assigns a new list and the step adds to it. In the other order the bench would
    // wipe out the step.
    if (has('bench')) pose.equipment = seat(88, 178, 58);
    if (has('step')) pose.equipment.push(box(126, 219, 19, 6));
  },

  lunge(pose, { t, named, go }) {
    pose.toes = 'left';
    pose.foot = [108, 222];
    pose.knee = [111, 178 + 6 * t];
    pose.hip = go([151, 135], [151, 164]);
    pose.shoulder = [153, pose.hip[1] - 61];
    pose.head = [153, pose.shoulder[1] - 28];
    pose.otherKnee = go([160, 181], [202, 215]);
    // In the stepping versions the back foot starts beside the front one and slides to 243; in the
    // others it is there from the start.
    pose.otherFoot = named('Reverse', 'reverse', 'Forward')
      ? go([146, 222], [243, 222])
      : [243, 222];
    // The front foot steps out as well, from 137 to 93, and the knee takes its x from the foot, so
    // the foot must be set first.
    if (named('Forward')) {
      pose.foot = go([137, 222], [93, 222]);
      pose.knee = [pose.foot[0] + 1, 178 + 8 * t];
    }
    // Comes last so that the back foot ends up on the seat, whatever was chosen for it above.
    if (named('Bulgarian')) {
      pose.otherFoot = [243, 168];
      pose.otherKnee = [204, 189 + 25 * t];
      pose.equipment = seat(231, 176, 52);
    }
    pose.hand = off(pose.shoulder, 5, 70);
    pose.elbow = mid(pose.shoulder, pose.hand);
  },

  lateral(pose, { t, has }) {
    pose.toes = 'left';
    // Used with opposite signs. With a band the body moves right, away from the planted foot at
    // 113; without one it moves left, over the bending leg, while the other leg stays where it is.
    const aside = 22 * t;
    if (has('band')) {
      pose.head = [155 + aside, 62];
      pose.shoulder = [155 + aside, 89];
      pose.hip = [155 + aside, 152];
      pose.knee = [126 + aside, 184];
      pose.otherKnee = [185 + aside, 184];
      pose.foot = [113, 222];
      pose.otherFoot = [211 + aside, 222];
      pose.equipment = [band(pose.knee, pose.otherKnee, 7)];
    } else {
      pose.head = [165 - aside, 56];
      pose.shoulder = [165 - aside, 84];
      pose.hip = [160 - aside, 147];
      pose.knee = [116 - 16 * t, 181];
      pose.foot = [102 - 16 * t, 222];
      pose.otherKnee = [215, 182];
      pose.otherFoot = [249, 222];
    }
    pose.hand = [166, 102];
    pose.elbow = [132, 112];
  },

  stepup(pose, { t, go }) {
    pose.foot = [213, 178];
    pose.knee = [210, 141 - 2 * t];
    // Hip, shoulder, head and arm rise together because each is measured from the one before. The
    // front foot stays on the box, and the back foot climbs from the floor at 222 to the same
    // height, 178.
    pose.hip = go([161, 152], [211, 103]);
    pose.shoulder = off(pose.hip, 0, -60);
    pose.head = off(pose.shoulder, 0, -27);
    pose.otherKnee = go([137, 191], [191, 145]);
    pose.otherFoot = go([125, 222], [195, 178]);
    pose.hand = off(pose.shoulder, 7, 69);
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.equipment = [box(182, 186, 69, 39)];
  },

  hinge(pose, { t, has, named, go }) {
    // The hip stays fixed and the shoulder swings down and forward around it, which makes this a
    // hinge and not a squat.
    pose.hip = [175, 137];
    pose.shoulder = go([172, 76], [121, 114]);
    pose.head = off(pose.shoulder, -15, -22);
    pose.knee = [148, 177];
    pose.foot = [137, 216];
    pose.toes = 'left';
    pose.hand = off(pose.shoulder, 7, 67);
    if (has('low')) {
      pose.anchor = [299, 214];
      // The cable takes the hands back between the legs.
      pose.hand = go([162, 142], [174, 158]);
    }
    if (named('Eénbenige')) {
      pose.otherKnee = go([187, 175], [222, 143]);
      pose.otherFoot = go([199, 219], [273, 141]);
    }
    // Switches to a front view with both feet wide, replacing the side-view body. The hand is
    // measured from the new shoulder and goes from 144 to 191 as the trunk drops by 47.
    if (named('Sumo', 'Kettlebell deadlift')) {
      pose.head = [162, 49 + 47 * t];
      pose.shoulder = [162, 78 + 47 * t];
      pose.hip = [157, 141 + 20 * t];
      pose.knee = [131 - 14 * t, 183];
      pose.foot = [105, 222];
      pose.otherKnee = [189 + 14 * t, 183];
      pose.otherFoot = [216, 222];
      pose.hand = [164, pose.shoulder[1] + 66];
    }
    // Left until the end so that the elbow fits whichever hand and shoulder the checks settled on.
    pose.elbow = mid(pose.shoulder, pose.hand);
  },

  bentrow(pose, { has, named, go }) {
    bendOver(pose);
    pose.hand = go([122, 186], [167, 130]);
    pose.elbow = mid(pose.shoulder, pose.hand);
    if (has('incline')) {
      lieOnIncline(pose);
      pose.hand = go([126, 192], [182, 133]);
      pose.elbow = go([133, 153], [184, 108]);
    }
    // The other elbow is halfway from the shoulder to the supporting hand, so this must follow the
    // incline check, which may move the shoulder.
    if (named('met steun', 'Single-arm dumbbell row')) {
      pose.equipment = seat(53, 164, 88);
      pose.otherHand = [100, 155];
      pose.otherElbow = mid(pose.shoulder, pose.otherHand);
    }
    // Shoulder and hip are nearly level here, at 133 and 140, so the trunk is almost flat and the
    // hand starts lower, at 207.
    if (named('Pendlay')) {
      pose.shoulder = [121, 133];
      pose.head = [93, 126];
      pose.hip = [183, 140];
      pose.hand = go([121, 207], [154, 147]);
      pose.elbow = go([121, 170], [153, 117]);
    }
  },

  reversefly(pose, { has, go }) {
    bendOver(pose);
    pose.hand = go([120, 180], [56, 115]);
    pose.elbow = mid(pose.shoulder, pose.hand);
    if (has('incline')) {
      lieOnIncline(pose);
      pose.hand = go([130, 190], [61, 123]);
      pose.elbow = mix(pose.shoulder, pose.hand, 0.52);
    }
    if (has('band')) {
      pose.head = [165, 48];
      pose.shoulder = [165, 78];
      pose.hip = [165, 144];
      pose.knee = [142, 184];
      pose.foot = [129, 222];
      pose.otherKnee = [187, 184];
      pose.otherFoot = [201, 222];
      pose.hand = go([194, 103], [253, 81]);
      pose.elbow = go([182, 95], [209, 79]);
      // The axis of 165 is the x of head, shoulder and hip in this view. At t = 1 the hand at 253
      // is mirrored to 77. Moving the body sideways means changing the axis too.
      mirrorArm(pose, 165);
      pose.equipment = [band(pose.hand, mirror(pose.hand, 165), 4)];
    }
    // Checked last, so the dumbbell view from behind replaces the side-view body, including the
    // incline one. The pad is added again afterwards because the equipment list starts afresh with
    // the label.
    if (has('db')) {
      pose.head = [165, 76];
      pose.shoulder = [165, 105];
      pose.hip = [165, 153];
      pose.knee = [133, 186];
      pose.foot = [120, 222];
      pose.otherKnee = [195, 186];
      pose.otherFoot = [208, 222];
      pose.hand = go([186, 177], [251, 108]);
      pose.elbow = go([180, 143], [210, 106]);
      mirrorArm(pose, 165);
      pose.equipment = [label([20, 20], 'Achteraanzicht · romp voorover')];
      if (has('incline')) pose.equipment.push(box(146, 102, 38, 62, 'chest-pad', 7));
    }
  },

  row(pose, { has, go }) {
    // This version has its own seated body and returns early, so the bench below is not drawn.
    if (has('low')) {
      pose.head = [162, 101];
      pose.shoulder = [166, 128];
      pose.hip = [174, 205];
      pose.knee = [217, 195];
      pose.foot = [265, 215];
      pose.hand = go([239, 155], [170, 176]);
      pose.elbow = go([203, 140], [205, 159]);
      pose.equipment = [];
      return;
    }
    // Hip, shoulder, head and knee match those in legext, which sits on the same bench. If the
    // bench changes shape, adjust both.
    pose.hip = [168, 156];
    pose.shoulder = [165, 94];
    pose.head = [165, 66];
    pose.knee = [219, 158];
    pose.foot = [224, 214];
    pose.equipment = longBench();
    pose.hand = go([109, 117], [163, 137]);
    pose.elbow = go([137, 118], [189, 120]);
  },

  legext(pose, { go }) {
    pose.hip = [168, 156];
    pose.shoulder = [165, 94];
    pose.head = [165, 66];
    pose.knee = [219, 158];
    pose.foot = go([224, 214], [277, 160]);
    pose.hand = [158, 158];
    pose.elbow = mid(pose.shoulder, pose.hand);
    // The lever is built from the knee and the current foot, so it turns with the lower leg. Only
    // the foot moves; the knee is the pivot and must stay fixed.
    pose.equipment = [...longBench(), ...lever(pose.knee, pose.foot)];
    pose.loadKind = 'none';
  },

  calf: calves,
  seatedcalf: calves,
  tibialis: calves,
};
