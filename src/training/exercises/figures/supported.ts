/*
 * Sets the joints and apparatus for exercises in which the body lies, kneels or leans on
 * something, with some standing cable forms among them. Each entry of `supported` writes into the
 * pose it is given, so a joint it leaves alone keeps the value from before. Parts of the name and
 * the equipment choose the variant, and `go` or `t` moves the joints that take part. Many joints
 * are derived from others, so the order of assignments matters: a joint has to be final before a
 * hand, knee, band or machine part is computed from it.
 */
import type { FamilyKey } from '..';
import {
  band,
  box,
  type FamilyPose,
  label,
  lever,
  line,
  longBench,
  mid,
  mirror,
  mix,
  off,
  type Pose,
  type Setting,
  seat,
} from './pose';

/** Face up on a bench, flat or tilted, or on the floor. */
function lieDown(pose: Pose, { has }: Setting): void {
  // Any one of the three counts as a bench; without them the body lies on the floor.
  const raised = has('bench', 'incline', 'decline');
  // Added to the height of the shoulder, so negative lifts it. On a bench the shoulder is at y 133
  // for an incline, 177 for a decline and 160 when flat; on the floor it is at 211.
  const tilt = has('incline') ? -27 : has('decline') ? 17 : 0;
  const hipY = raised ? 160 : 211;
  const y = hipY + tilt;
  pose.hip = [191, hipY];
  pose.shoulder = [121, y];
  pose.head = [96, y - 6];
  pose.knee = raised ? [236, 178] : [237, 170];
  pose.foot = [251, 222];
  // The board runs 12 below both shoulder and hip, so it tilts along with the trunk, and its legs
  // are cut to reach the floor.
  pose.equipment = raised
    ? [
        line([77, y + 12], [199, hipY + 12], 8),
        line([91, y + 14], [91, 224]),
        line([188, hipY + 14], [188, 224]),
      ]
    : [];
}

/**
 * Hands and feet stay put while the shoulder sinks; hip, knee and head are computed from the
 * shoulder, so it has to be set first.
 */
const pushUp: FamilyPose = (pose, { t, family, named }) => {
  const shrug = family === 'scapula';
  const onBench = named('op bankje');
  const feetUp = named('voeten verhoogd');
  // A shrug uses a small part of the way down: 0.15 to 0.27, which on the floor moves the shoulder
  // from about y 154 to 159.
  const down = shrug ? 0.15 + 0.12 * t : t;
  pose.foot = [61, feetUp ? 159 : 222];
  pose.hand = [250, onBench ? 166 : 222];
  pose.shoulder = onBench ? mix([224, 113], [225, 151], down) : mix([224, 147], [225, 192], down);
  // The body now turns about the knee, so the hip lies on the line from knee to shoulder and the
  // foot trails behind.
  if (named('knieën')) {
    pose.knee = [123, 222];
    pose.hip = mix(pose.knee, pose.shoulder, 0.38);
    pose.foot = [79, 213];
  } else {
    // The hip comes before the knee, which is placed between hip and foot.
    pose.hip = mix(pose.foot, pose.shoulder, 0.49);
    pose.knee = mix(pose.hip, pose.foot, 0.52);
  }
  pose.head = off(pose.shoulder, 24, -8);
  pose.elbow = onBench ? mix([240, 138], [210, 154], down) : mix([240, 182], [210, 207], down);
  // Replaces the bent elbow: halfway between shoulder and hand the arm is straight.
  if (shrug) pose.elbow = mid(pose.shoulder, pose.hand);
  pose.otherKnee = off(pose.knee, 6, 0);
  pose.otherFoot = off(pose.foot, 6, 0);
  pose.equipment = onBench ? seat(226, 174, 68) : feetUp ? seat(35, 166, 62) : [];
};

const onTheSide: FamilyPose = (pose, { family, has, named, go }) => {
  // The standing and the kneeling form fill in their own joints and return; what follows is for
  // lying on the side.
  if (family === 'abduct' && named('Staande')) {
    pose.head = [147, 49];
    pose.shoulder = [147, 79];
    pose.hip = [147, 141];
    pose.knee = go([152, 178], [181, 157]);
    pose.foot = go([155, 216], [223, 174]);
    pose.otherKnee = [137, 180];
    pose.otherFoot = [130, 222];
    pose.elbow = [117, 113];
    pose.hand = [107, 150];
    // Across the standing leg, so that it pulls the moving one back.
    pose.anchor = [31, 221];
    return;
  }
  // Hands, far knee and far foot carry the body, and just the near leg opens.
  if (family === 'abduct' && named('Fire hydrant')) {
    pose.head = [105, 119];
    pose.shoulder = [134, 132];
    pose.hip = [201, 136];
    pose.elbow = [129, 171];
    pose.hand = [126, 221];
    pose.knee = go([213, 175], [238, 130]);
    pose.foot = go([254, 202], [276, 151]);
    pose.otherKnee = [204, 222];
    pose.otherFoot = [253, 222];
    return;
  }
  pose.shoulder = [107, 207];
  pose.head = [78, 198];
  pose.hip = [166, 211];
  // The foot stays down while the knee rises 40, so the legs open like a shell. The 'Zijliggende'
  // form below replaces both points to lift the whole leg.
  pose.knee = go([216, 208], [213, 168]);
  pose.foot = [256, 218];
  pose.otherKnee = [219, 214];
  pose.otherFoot = [266, 221];
  pose.elbow = [78, 218];
  pose.hand = [89, 201];
  pose.equipment = [];
  if (named('Zijliggende')) {
    pose.knee = go([218, 211], [215, 171]);
    pose.foot = go([273, 214], [259, 132]);
  }
  if (has('band')) {
    // Comes after the legs, since it spans the two thighs at 70 percent from hip to knee. With the
    // knee opening from [216, 208] to [213, 168] it stretches from about 5 to about 32.
    pose.equipment = [band(mix(pose.hip, pose.knee, 0.7), mix(pose.hip, pose.otherKnee, 0.7), 6)];
  }
};

const sidePlank: FamilyPose = (pose, { t, family, named }) => {
  pose.elbow = [221, 222];
  pose.hand = [266, 222];
  pose.shoulder = [221, 139];
  pose.head = [228, 110];
  pose.foot = [63, 222];
  // The bridge lifts the hip from y 200 to 181. The plank is a hold and doesn't use t: its hip
  // lies on the line from foot to shoulder, at about [139, 182].
  pose.hip = family === 'sidebridge' ? [139, 200 - 19 * t] : mix(pose.foot, pose.shoulder, 0.48);
  pose.knee = mid(pose.hip, pose.foot);
  if (named('knieën')) {
    pose.knee = [131, 222];
    pose.foot = [84, 220];
    pose.hip = mix(pose.knee, pose.shoulder, 0.38);
  }
  // Last, because the free hand rests on the hip, wherever the branches above have put it.
  pose.otherHand = off(pose.hip, 0, -8);
  pose.otherElbow = [194, 154];
};

const curlUp: FamilyPose = (pose, { family, has, go }) => {
  // The form at a high cable kneels, and the hand goes with the head so that the arms don't do the
  // pulling.
  if (has('high')) {
    pose.hip = [168, 163];
    pose.knee = [187, 210];
    pose.foot = [225, 214];
    pose.shoulder = go([166, 101], [140, 120]);
    pose.head = off(pose.shoulder, -9, -25);
    pose.hand = off(pose.head, 0, -8);
    pose.elbow = off(pose.shoulder, 26, 9);
    return;
  }
  pose.hip = [174, 211];
  // A sit-up raises the shoulder by 60, a crunch by 21 from the same start.
  pose.shoulder = go([108, 211], family === 'situp' ? [161, 151] : [116, 190]);
  pose.head = off(pose.shoulder, -24, -8);
  pose.knee = [225, 171];
  pose.foot = [259, 222];
  // Tied to the shoulder, so the arms keep their shape as the trunk comes up.
  pose.hand = off(pose.shoulder, 18, -13);
  pose.elbow = off(pose.shoulder, 24, 10);
};

/** Families whose figure lies, kneels, or rests on its hands, a bar or a wall. */
export const supported: Partial<Record<FamilyKey, FamilyPose>> = {
  press(pose, setting) {
    const { has, go } = setting;
    // At a cable the figure stays standing, with just the near arm moving.
    if (has('adjustable', 'high')) {
      pose.hand = go([181, 90], [225, 90]);
      pose.elbow = go([160, 110], [192, 99]);
      if (has('adjustable')) pose.anchor = [35, 95];
      return;
    }
    lieDown(pose, setting);
    const y = pose.shoulder[1];
    // On the floor the shoulder is at 211 and the elbow would come at 226, below the ground, so it
    // stops at 216. On a flat bench the limit plays no part: 160 gives 175.
    pose.elbow = go([116, Math.min(216, y + 15)], [133, y - 45]);
    // Relative to the shoulder, so one rule serves the floor and every bench. Flat, the hand goes
    // from y 133 to 74.
    pose.hand = go([143, y - 27], [139, y - 86]);
  },

  pullover(pose, setting) {
    const { has, go } = setting;
    if (has('adjustable', 'high')) {
      pose.shoulder = [152, 83];
      pose.hip = [170, 142];
      pose.head = [142, 55];
      pose.hand = go([223, 73], [177, 151]);
    } else {
      lieDown(pose, setting);
      const y = pose.shoulder[1];
      pose.hand = go([39, y - 14], [133, y - 86]);
    }
    // After both branches, since it needs the final hand; the midpoint keeps the arm straight.
    pose.elbow = mid(pose.shoulder, pose.hand);
  },

  skull(pose, setting) {
    lieDown(pose, setting);
    const y = pose.shoulder[1];
    // The upper arm stands still and the hand turns about this elbow. The two hand positions lie
    // about 45 and 43 from it, so the forearm hardly changes length.
    pose.elbow = [121, y - 43];
    pose.hand = setting.go([81, y - 22], [128, y - 85]);
    // Behind the head: from the feet the cable would help.
    if (setting.has('low')) pose.anchor = [31, 221];
  },

  fly(pose, { has, go }) {
    if (has('double')) {
      pose.hand = go([229, 89], [162, 112]);
      pose.elbow = go([196, 84], [177, 100]);
      pose.otherHand = go([80, 89], [153, 112]);
      pose.otherElbow = go([113, 84], [134, 100]);
      pose.anchor = [302, 83];
      // A pose has room for one anchor, which serves the near hand, so the far cable is drawn as
      // apparatus. It needs `otherHand` to be set already.
      pose.equipment = [line([25, 83], pose.otherHand, 3)];
      return;
    }
    // Seen from above, so the body is laid out evenly around x 165.
    pose.head = [165, 49];
    pose.shoulder = [165, 79];
    pose.hip = [165, 150];
    pose.knee = [137, 185];
    pose.foot = [124, 217];
    pose.otherKnee = [194, 185];
    pose.otherFoot = [205, 217];
    pose.hand = go([256, 84], [176, 94]);
    pose.elbow = go([211, 78], [195, 108]);
    // Reflects the near arm in the middle of the body: a hand at x 256 gives one at 74. The far
    // arm needs no numbers of its own.
    pose.otherHand = mirror(pose.hand, 165);
    pose.otherElbow = mirror(pose.elbow, 165);
    pose.equipment = [
      ...(has('bench', 'incline') ? [box(148, 28, 34, 136, 'panel', 8)] : []),
      label([22, 20], 'Bovenaanzicht'),
    ];
  },

  rotation(pose, { has, named, go }) {
    // The elbow stays at one point and just the forearm turns; the rest of the body is left as it
    // came.
    pose.elbow = [174, 118];
    pose.hand = go([189, 120], [216, 102]);
    if (named('Zijliggende')) {
      pose.head = [74, 197];
      pose.shoulder = [103, 205];
      pose.hip = [168, 211];
      pose.knee = [216, 211];
      pose.foot = [264, 221];
      pose.elbow = [134, 193];
      pose.hand = go([174, 192], [143, 153]);
    }
    // Comes last, so a cable form replaces what was set above with a view from above.
    if (has('adjustable')) {
      pose.head = [153, 50];
      pose.shoulder = [153, 79];
      pose.hip = [153, 149];
      pose.elbow = [184, 120];
      pose.hand = go([144, 119], [223, 111]);
      pose.otherHand = [130, 145];
      pose.otherElbow = [138, 112];
      pose.anchor = [26, 125];
      pose.equipment = [label([20, 20], 'Bovenaanzicht · onderarm draait naar buiten')];
    }
  },

  legcurl(pose, { go }) {
    pose.head = [76, 154];
    pose.shoulder = [106, 151];
    pose.hip = [175, 151];
    pose.knee = [223, 151];
    pose.foot = go([274, 153], [237, 100]);
    pose.hand = [119, 186];
    pose.elbow = mid(pose.shoulder, pose.hand);
    // The lever is built from the knee and the foot, so it swings along with the leg; set both
    // first.
    pose.equipment = [...longBench(), ...lever(pose.knee, pose.foot)];
    // The weight is already part of the lever, so no separate load is drawn in the hand.
    pose.loadKind = 'none';
  },

  yraise(pose, { t, named }) {
    pose.head = [82, 204];
    pose.shoulder = [109, 211];
    pose.hip = [175, 213];
    pose.knee = [222, 216];
    pose.foot = [274, 219];
    pose.elbow = [71, 191 - 9 * t];
    pose.hand = [32, 170 - 15 * t];
    // The W keeps the elbow close to the shoulder instead of stretching the arm beyond the head.
    if (named('W-raise')) {
      pose.elbow = [110, 180 - 8 * t];
      pose.hand = [75, 157 - 8 * t];
    }
  },

  slidecurl(pose, { has, go }) {
    pose.head = [77, 193];
    pose.shoulder = [106, 197];
    pose.elbow = [134, 206];
    pose.hand = [162, 209];
    if (has('ball')) {
      pose.hip = [166, 170];
      pose.foot = go([275, 174], [212, 173]);
      pose.knee = go([221, 170], [197, 129]);
      // The centre is 23 above the floor at 225, equal to the radius, so the ball touches the
      // ground as it rolls along with the foot.
      pose.equipment = [
        { kind: 'disc', at: [pose.foot[0] + 3, 202], radius: 23, rim: 3, role: 'ball' },
      ];
    } else {
      pose.hip = [167, 171];
      pose.foot = go([271, 212], [219, 210]);
      pose.knee = mid(pose.hip, pose.foot);
      // The slider moves with the foot, and its lower edge is at 219 + 6 = 225, on the floor.
      pose.equipment = [box(pose.foot[0] - 11, 219, 29, 6)];
    }
  },

  bridge(pose, { t, has, named, go }) {
    // Both spellings are needed because letter case counts. The shoulders rest on a bench here; in
    // the other form they lie on the floor and the hip rises from y 208 to 167.
    if (named('hip thrust', 'Hip thrust')) {
      pose.shoulder = [107, 158];
      pose.head = [82, 151];
      pose.hip = go([172, 203], [173, 161]);
      pose.knee = [231, 164];
      pose.foot = [243, 222];
      pose.equipment = seat(54, 172, 65);
    } else {
      pose.shoulder = [104, 211];
      pose.head = [77, 204];
      pose.hip = [169, 208 - 41 * t];
      pose.knee = [221, 173];
      pose.foot = [245, 222];
    }
    // The hand holds the load on the hip, so both follow it up; the hip has to be final here.
    pose.hand = off(pose.hip, 0, -9);
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.loadAt = pose.hand;
    // Gives the far leg its own place: lifted, set further out, or with the soles together at one
    // shared point. Other names leave it unset.
    if (named('Eénbenige')) {
      pose.otherKnee = [204, 137];
      pose.otherFoot = [245, 137];
    } else if (named('B-stance')) {
      pose.otherKnee = [238, 190];
      pose.otherFoot = [272, 222];
    } else if (named('Frog')) {
      pose.otherKnee = [194, 182];
      pose.otherFoot = pose.foot;
    }
    if (has('band')) {
      // No far knee is set for a plain bridge, so a point just beside the near one stands in for
      // it.
      const far = pose.otherKnee ?? off(pose.knee, 8, 4);
      // Added to the list rather than replacing it, so the bench of a hip thrust stays.
      pose.equipment.push(band(mix(pose.hip, pose.knee, 0.75), mix(pose.hip, far, 0.75), 6));
    }
  },

  deadbug(pose, { named, go }) {
    pose.head = [78, 204];
    pose.shoulder = [106, 211];
    pose.hip = [171, 211];
    // These forms move one leg and keep the arms beside the body, so they return before the arms
    // are raised.
    const legOnly = named('Heel slide', 'knieheffen');
    // The resting leg stands with its foot on the mat.
    if (legOnly || named('arm reach')) {
      pose.knee = [216, 169];
      pose.foot = [251, 222];
      pose.otherKnee = [207, 172];
      pose.otherFoot = [242, 222];
    } else {
      pose.otherKnee = [210, 164];
      pose.otherFoot = [252, 199];
    }
    if (legOnly) {
      const slide = named('Heel slide');
      // A slide lets the foot travel along the mat at y 222 while the knee sinks; the other form
      // lifts knee and foot together.
      pose.knee = go([216, 169], slide ? [227, 210] : [181, 153]);
      pose.foot = go([251, 222], slide ? [283, 222] : [224, 177]);
      pose.hand = [157, slide ? 216 : 217];
      pose.elbow = [131, 216];
      return;
    }
    pose.otherHand = [116, 131];
    pose.otherElbow = [111, 171];
    // One heel goes down to the mat at y 222 while both arms stay up.
    if (named('heel tap')) {
      pose.knee = go([187, 155], [217, 183]);
      pose.foot = go([231, 172], [244, 222]);
      pose.hand = [112, 130];
      pose.elbow = [109, 170];
      return;
    }
    // An arm reach leaves the legs standing as set above; the full form lowers the arm and the
    // near leg together.
    if (named('arm reach')) pose.hand = go([113, 130], [29, 207]);
    else {
      pose.knee = go([187, 155], [223, 204]);
      pose.foot = go([231, 172], [279, 211]);
      pose.hand = go([113, 130], [30, 207]);
    }
    pose.elbow = mid(pose.shoulder, pose.hand);
  },

  crunch: curlUp,
  situp: curlUp,

  reversecrunch(pose, { t }) {
    pose.shoulder = [106, 211];
    pose.head = [79, 204];
    // The pelvis curls up by 15 and takes the knees and feet along towards the trunk.
    pose.hip = [170 - 4 * t, 211 - 15 * t];
    pose.knee = [184 - 14 * t, 157 - 9 * t];
    pose.foot = [232 - 14 * t, 160 - 9 * t];
    pose.hand = [155, 218];
    pose.elbow = [131, 216];
  },

  legraise(pose, { named, go }) {
    pose.shoulder = [106, 211];
    pose.head = [79, 204];
    pose.hip = [170, 211];
    pose.hand = [159, 218];
    pose.elbow = [131, 216];
    pose.foot = go([279, 209], [194, 105]);
    // Keeps the leg straight all the way; the bent-knee form below replaces both points.
    pose.knee = mid(pose.hip, pose.foot);
    if (named('Bent-knee')) {
      pose.knee = go([225, 173], [181, 153]);
      pose.foot = go([265, 205], [229, 161]);
    }
  },

  clam: onTheSide,
  abduct: onTheSide,
  sideplank: sidePlank,
  sidebridge: sidePlank,

  birddog(pose, { named, go }) {
    pose.shoulder = [131, 131];
    pose.hip = [197, 134];
    pose.head = [103, 123];
    // The far arm and leg carry the body and stay on the floor, so the near ones are free to
    // reach.
    pose.otherHand = [125, 222];
    pose.otherElbow = [128, 175];
    pose.otherKnee = [201, 222];
    pose.otherFoot = [249, 222];
    pose.hand = go([125, 222], [48, 121]);
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.knee = go([206, 178], [240, 134]);
    pose.foot = go([250, 211], [285, 136]);
    // Starts with the elbow and knee drawn together under the trunk and ends in the same stretched
    // pose.
    if (named('crunch')) {
      pose.hand = go([176, 177], [48, 121]);
      pose.elbow = go([157, 162], [90, 127]);
      pose.knee = go([164, 177], [240, 134]);
      pose.foot = go([197, 201], [285, 136]);
    }
  },

  kickback(pose, { has, named, go }) {
    // The cable form stands and holds a post. The anchor is at the left and the foot moves to the
    // right, so the cable lengthens.
    if (has('low')) {
      pose.head = [143, 63];
      pose.shoulder = [148, 93];
      pose.hip = [169, 150];
      pose.knee = go([169, 186], [202, 157]);
      pose.foot = go([170, 222], [244, 177]);
      pose.otherKnee = [149, 183];
      pose.otherFoot = [139, 222];
      pose.hand = [98, 139];
      pose.elbow = [120, 122];
      pose.equipment = [line([94, 83], [94, 224])];
      pose.anchor = [31, 219];
      return;
    }
    pose.shoulder = [131, 130];
    pose.head = [103, 122];
    pose.hip = [195, 132];
    pose.hand = [125, 222];
    pose.elbow = [128, 175];
    pose.otherKnee = [198, 222];
    pose.otherFoot = [244, 222];
    pose.knee = go([218, 174], [240, 133]);
    pose.foot = go([265, 194], [288, 132]);
    // The knee stays bent, so the foot ends straight up at y 85 instead of far behind.
    if (named('Donkey')) {
      pose.knee = go([201, 178], [243, 132]);
      pose.foot = go([248, 187], [243, 85]);
    }
    if (has('band')) {
      // After the legs are final, since it joins the middles of both thighs.
      pose.equipment = [band(mid(pose.hip, pose.knee), mid(pose.hip, pose.otherKnee), 6)];
    }
  },

  pushup: pushUp,
  scapula: pushUp,

  // A hold: t isn't used, so the figure is the same at every phase.
  plank(pose, { named }) {
    pose.foot = [62, 222];
    pose.shoulder = [223, 168];
    pose.knee = [111, 207];
    pose.hip = mix(pose.foot, pose.shoulder, 0.5);
    pose.elbow = [226, 222];
    pose.hand = [269, 222];
    pose.head = off(pose.shoulder, 24, -7);
    // On the knees the straight line starts at the knee, so the hip is computed again from there.
    if (named('knieën')) {
      pose.knee = [132, 222];
      pose.hip = mix(pose.knee, pose.shoulder, 0.45);
      pose.foot = [83, 213];
    }
  },

  rollout(pose, { go }) {
    pose.foot = [62, 210];
    pose.knee = [137, 213];
    pose.hip = [144, 154];
    pose.shoulder = go([181, 126], [230, 150]);
    pose.head = off(pose.shoulder, 22, 0);
    // Moves level at y 211, so the wheel, which is centred on the hand, keeps rolling at one
    // height.
    pose.hand = go([207, 211], [286, 211]);
    pose.elbow = mid(pose.shoulder, pose.hand);
    pose.otherKnee = off(pose.knee, 7, 0);
    pose.otherFoot = off(pose.foot, 7, 0);
    pose.equipment = [
      { kind: 'ring', at: [pose.hand[0], 211], radius: 10, width: 5, role: 'wheel' },
    ];
  },

  inverted(pose, { has, go }) {
    pose.foot = [69, 222];
    pose.hand = [224, 81];
    // The hand is fixed and the shoulder is pulled up to it. Hip and knee lie between the foot and
    // the shoulder, so the body turns about the heels as one straight line.
    pose.shoulder = go([218, 158], [215, 98]);
    pose.hip = mix(pose.foot, pose.shoulder, 0.46);
    pose.head = off(pose.shoulder, 24, -6);
    pose.knee = mix(pose.hip, pose.foot, 0.52);
    pose.elbow = go([227, 119], [258, 106]);
    // Straps hang from one high point and end at the hand; otherwise there is a bar at the height
    // of the hand, on a post.
    pose.equipment = has('suspension')
      ? [line([263, 18], pose.hand, 3), line([263, 18], off(pose.hand, -7, 7), 3)]
      : [line([184, 78], [272, 78], 8), line([258, 79], [258, 224])];
    // The body is the weight here, so nothing is drawn in the hand.
    pose.loadKind = 'none';
  },

  wallpush(pose, { go }) {
    pose.foot = [119, 215];
    // Moves towards a fixed hand while the feet stay, which makes the elbow sink from y 101 to
    // 133.
    pose.shoulder = go([185, 91], [218, 94]);
    pose.hip = mix(pose.foot, pose.shoulder, 0.52);
    pose.head = off(pose.shoulder, 1, -27);
    pose.knee = [141, 177];
    pose.hand = [257, 109];
    pose.elbow = go([226, 101], [226, 133]);
    pose.equipment = [line([263, 24], [263, 222], 4, 'wall')];
  },
};
