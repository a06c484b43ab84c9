/*
 * Draws an exercise as an SVG string with its start pose and its end pose. drawPicture asks
 * muscles which parts to light up, then has drawSide or drawFront turn each pose into markup plus
 * the points it covers; the points of both poses and their props set one shared scale and layout.
 * Figures are built with y upwards and the floor at 0, and the small helpers negate y as they
 * write it. SVG has no depth, so the order in which pieces are joined decides what covers what.
 */
import type { Exercise } from '../../src/training/exercises';
import type { FrontPose, Held, Picture, Pose, Prop, SidePose } from './scene';
import { along, bones, type Limb, type Point, placeArm, placeLeg } from './skeleton';

const colours = {
  top: '#1b5a64',
  bottom: '#0f363d',
  floor: '#2c6b74',
  skin: '#f3d9c4',
  skinFar: '#b89f92',
  suit: '#4fb3b5',
  suitFar: '#2f7f85',
  hair: '#0a262b',
  shoe: '#f4f8f8',
  shoeFar: '#9fb9bc',
  muscle: '#b9f578',
  pad: '#0b2a30',
  steel: '#8fb0b5',
  iron: '#dbe9ea',
  ironDark: '#5d8188',
  band: '#ffb25e',
  cable: '#e6f2f2',
};

const number = (value: number) => String(Math.round(value * 10) / 10);
/**
 * SVG counts y downwards, so it is negated here: a point 50 above the floor is written as -50.
 * Code that writes raw SVG coordinates, such as rect in load, has to think the other way up.
 */
const at = ([x, y]: Point) => `${number(x)},${number(-y)}`;
const stroke = (points: readonly Point[], width: number, colour: string, cap = 'round') =>
  `<path d="M${points.map(at).join('L')}" fill="none" stroke="${colour}" stroke-width="${number(width)}" stroke-linecap="${cap}" stroke-linejoin="round"/>`;
const disc = ([x, y]: Point, radius: number, colour: string, rim = '') =>
  `<circle cx="${number(x)}" cy="${number(-y)}" r="${number(radius)}" fill="${colour}"${rim && ` stroke="${rim}" stroke-width="1.6"`}/>`;
const mix = (a: Point, b: Point, part: number): Point => [
  a[0] + part * (b[0] - a[0]),
  a[1] + part * (b[1] - a[1]),
];
const direction = (a: Point, b: Point) => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;

/** A piece of a limb that grows thinner, with round ends. */
function taper(a: Point, b: Point, first: number, second: number, colour: string): string {
  // The corners lie at right angles to the line from a to b, and a disc of the same radius rounds
  // off each end, so two pieces sharing a joint meet without a notch at any bend.
  const side = direction(a, b) + 90;
  const corners = [
    along(a, first, side),
    along(b, second, side),
    along(b, -second, side),
    along(a, -first, side),
  ];
  return `<path d="M${corners.map(at).join('L')}Z" fill="${colour}"/>${disc(a, first, colour)}${disc(b, second, colour)}`;
}

/** Muscle along a bone, moved to its front (1) or back (-1). */
function belly(a: Point, b: Point, from: number, to: number, width: number, aside: number): string {
  // aside is a distance whose sign picks the side. For a bone running straight down, -90 + 90 is
  // 0, so a positive value moves the muscle towards +x, the way a side figure faces. Swapping a
  // and b would put it on the other side.
  const shift = (point: Point) => along(point, aside, direction(a, b) + 90);
  return stroke([shift(mix(a, b, from)), shift(mix(a, b, to))], width, colours.muscle);
}

function arm(limb: Limb, far: boolean): string {
  const skin = far ? colours.skinFar : colours.skin;
  return `${taper(limb.joint, limb.end, 3.9, 2.7, skin)}${disc(limb.end, 3.9, skin)}${taper(limb.root, limb.joint, 5.2, 4, skin)}${taper(limb.root, mix(limb.root, limb.joint, 0.28), 5.9, 5.3, far ? colours.suitFar : colours.suit)}`;
}

function shoe({ end, sole }: Limb, far: boolean): string {
  // A negative length along sole + 90 goes below the ankle. With sole 0 the heel sits 5.5 behind
  // and 4.6 below it, the ball 12 ahead and 5.4 below.
  const heel = along(along(end, -5.5, sole), -4.6, sole + 90);
  const ball = along(along(end, 12, sole), -5.4, sole + 90);
  const colour = far ? colours.shoeFar : colours.shoe;
  return `${taper(heel, ball, 3.6, 2.8, colour)}${taper(end, heel, 3.6, 3, colour)}${taper(end, ball, 3.6, 2.6, colour)}`;
}

function leg(limb: Limb, far: boolean): string {
  const skin = far ? colours.skinFar : colours.skin;
  const suit = far ? colours.suitFar : colours.suit;
  return `${taper(limb.joint, limb.end, 5.2, 3.4, skin)}${taper(mix(limb.joint, limb.end, 0.12), mix(limb.joint, limb.end, 0.5), 5.2, 4.8, skin)}${shoe(limb, far)}${taper(limb.root, limb.joint, 8.4, 5.3, skin)}${taper(limb.root, mix(limb.root, limb.joint, 0.5), 8.8, 7.3, suit)}`;
}

function load(what: Held, place: Point, turn = 0): string {
  const [x, y] = place;
  // Moves the origin to the hand, so loads are drawn around 0,0. SVG turns clockwise for positive
  // angles, hence the minus: a turn of 90 is a quarter turn anticlockwise, as for the limbs.
  const group = (inner: string) =>
    `<g transform="translate(${number(x)} ${number(-y)}) rotate(${number(-turn)})">${inner}</g>`;
  const plate = (radius: number) =>
    `${disc([0, 0], radius, colours.pad, colours.iron)}${disc([0, 0], radius * 0.62, 'none', colours.ironDark)}${disc([0, 0], 3, colours.iron)}`;
  const rect = (
    left: number,
    top: number,
    width: number,
    height: number,
    colour: string,
    radius = 1.6,
  ) =>
    `<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="${radius}" fill="${colour}"/>`;
  switch (what) {
    case 'bar':
      return group(plate(18));
    case 'ez':
      return group(plate(13));
    case 'plate':
      return group(plate(15));
    case 'db':
    case 'db-upright':
      return group(
        `${rect(-12, -1.7, 24, 3.4, colours.steel)}${rect(-14, -6.5, 7, 13, colours.iron, 2)}${rect(7, -6.5, 7, 13, colours.iron, 2)}`,
      );
    case 'kettlebell':
      // The handle path is raw SVG with y downwards while disc negates its y, so [0, -11] puts the
      // ball 11 below the hand.
      return group(
        `<path d="M-5.5 4V-1Q0 -5 5.5 -1V4" fill="none" stroke="${colours.iron}" stroke-width="3"/>${disc([0, -11], 9, colours.iron)}`,
      );
    case 'handle':
      return group(rect(-2, -6, 4, 12, colours.cable, 2));
    case 'rope':
      return group(
        `${stroke(
          [
            [0, 3],
            [0, -9],
          ],
          3,
          colours.cable,
        )}${disc([0, -10], 2.8, colours.steel)}`,
      );
  }
}

function drawProp(prop: Prop): string {
  switch (prop.kind) {
    case 'bench': {
      // Fractions of the way along the pad: on a bench from x -40 to 40, 0.15 puts a leg at x -28.
      // Legs drop straight down even under a sloping pad, and an empty list draws none.
      const legs = prop.legs ?? [0.15, 0.85];
      return `${legs
        .map((part) => {
          const top = mix(prop.from, prop.to, part);
          return `${stroke([top, [top[0], 2]], 3.4, colours.steel)}${stroke(
            [
              [top[0] - 7, 1.6],
              [top[0] + 7, 1.6],
            ],
            3,
            colours.steel,
          )}`;
        })
        .join('')}${stroke([prop.from, prop.to], 7, colours.pad)}`;
    }
    case 'box':
      // at is the lower left corner, but SVG wants the upper one: a box at height 0 and 30 tall
      // starts at y -30. The steel edge is cut to the box's height when that is under 3.
      return `<rect x="${number(prop.at[0])}" y="${number(-prop.at[1] - prop.size[1])}" width="${prop.size[0]}" height="${prop.size[1]}" rx="2.5" fill="${colours.pad}"/><rect x="${number(prop.at[0])}" y="${number(-prop.at[1] - prop.size[1])}" width="${prop.size[0]}" height="${Math.min(3, prop.size[1])}" rx="1.5" fill="${colours.steel}"/>`;
    case 'post':
      return stroke(
        [
          [prop.x, prop.from ?? 1],
          [prop.x, prop.to ?? 195],
        ],
        4.4,
        colours.steel,
      );
    case 'bar':
      return disc(prop.at, 2.6, colours.iron);
    case 'rail':
      return stroke([prop.from, prop.to], 4, colours.steel);
    case 'pulley': {
      const post = prop.x + 7 * (prop.side ?? 1);
      return `${stroke(
        [
          [post, 1],
          [post, 205],
        ],
        6,
        colours.steel,
      )}${disc([prop.x, prop.y], 4.6, colours.pad, colours.iron)}`;
    }
    case 'cable':
      return stroke([prop.from, prop.to], 1.5, colours.cable);
    case 'band':
      return stroke([prop.from, prop.to], prop.width ?? 2.6, colours.band);
    case 'ball':
      return `${disc(prop.at, prop.radius, colours.steel)}${disc([prop.at[0] - prop.radius * 0.3, prop.at[1] + prop.radius * 0.35], prop.radius * 0.3, colours.iron)}`;
    case 'wheel':
      return `${disc(prop.at, prop.radius, colours.pad, colours.iron)}${disc(prop.at, 3, colours.iron)}`;
    case 'roller':
      return disc(prop.at, 5.4, colours.pad, colours.steel);
    case 'load':
      return load(prop.what, prop.at, prop.turn);
    case 'mat':
      return stroke(
        [
          [prop.from, 0.6],
          [prop.to, 0.6],
        ],
        2.4,
        colours.suitFar,
      );
  }
}

interface Drawn {
  markup: string;
  points: Point[];
}

const muscles = (exercise: Exercise) => {
  // The wording of target picks the thigh muscles, whatever its case: 'hamstring' together with
  // 'bil' lights hams and glutes, neither of them lights quads alone.
  const text = exercise.target.toLowerCase();
  if (exercise.group === 'thighs') {
    if (text.includes('hamstring')) return text.includes('bil') ? ['hams', 'glutes'] : ['hams'];
    return text.includes('bil') ? ['quads', 'glutes'] : ['quads'];
  }
  if (exercise.group === 'calves') return [text.includes('tibialis') ? 'shin' : 'calf'];
  // Other groups pass under their own name, which has to match one the drawing functions ask for,
  // such as 'chest' or 'biceps'; an unknown one lights nothing and raises no error.
  return [exercise.group as string];
};

/** From the side with a face, or from the front. */
function head(neck: Point, degrees: number, profile: boolean): string {
  const centre = along(neck, bones.neck, degrees);
  // Measures from the middle of the head in the head's own directions, so the face tilts with it.
  // For an upright head, forwards is 90 - 90 = 0, towards +x.
  const place = (up: number, forwards: number) =>
    along(along(centre, up, degrees), forwards, degrees - 90);
  const throat = taper(along(neck, 1, degrees), along(neck, 13, degrees), 5.6, 4.4, colours.skin);
  if (!profile) {
    return `${throat}${disc(place(1.6, 0), 9.6, colours.hair)}${taper(place(-0.6, 0), place(-5, 0), 7.6, 5.6, colours.skin)}`;
  }
  return `${throat}${disc(place(1.2, -1), 9.8, colours.hair)}${taper(place(1, 3.2), place(-5, 3.6), 6.6, 4.8, colours.skin)}${disc(place(-1.4, 9.6), 1.7, colours.skin)}${disc(place(-1, -2.4), 2.3, colours.skin)}`;
}

function drawSide(pose: SidePose, lit: readonly string[]): Drawn {
  const { hip } = pose;
  const shoulder = along(hip, bones.trunk, pose.trunk);
  const [near, far] = pose.arms.map((one) => placeArm(shoulder, one, pose.free)) as [Limb, Limb];
  const [nearLeg, farLeg] = pose.legs.map((one) => placeLeg(hip, one, pose.free)) as [Limb, Limb];
  const on = (muscle: string) => lit.includes(muscle);
  // A positive nod tips the head forwards: trunk 90 with nod 20 gives 70, leaning towards +x.
  const neck = pose.trunk - (pose.nod ?? 0);
  const chest = mix(hip, shoulder, 0.78);
  const trunk = [
    taper(hip, mix(hip, shoulder, 0.36), 9.6, 8.4, colours.suit),
    taper(mix(hip, shoulder, 0.36), chest, 8.4, 10.4, colours.suit),
    taper(chest, mix(hip, shoulder, 0.98), 10.4, 7, colours.suit),
    on('chest') ? belly(shoulder, hip, 0.14, 0.32, 8, 5.6) : '',
    on('back') ? belly(shoulder, hip, 0.12, 0.56, 7, -6) : '',
    on('abs') ? belly(shoulder, hip, 0.5, 0.86, 6, 4.9) : '',
  ].join('');
  const legMuscles = [
    on('quads') ? belly(hip, nearLeg.joint, 0.24, 0.82, 6, 2.9) : '',
    on('hams') ? belly(hip, nearLeg.joint, 0.3, 0.84, 5.6, -3) : '',
    on('glutes') ? disc(along(hip, -4.2, direction(shoulder, hip) + 90), 7.2, colours.muscle) : '',
    on('calf') ? belly(nearLeg.joint, nearLeg.end, 0.16, 0.48, 5.6, -2.2) : '',
    on('shin') ? belly(nearLeg.joint, nearLeg.end, 0.16, 0.66, 3.6, 1.8) : '',
  ].join('');
  const armMuscles = [
    on('shoulders') ? disc(mix(near.root, near.joint, 0.1), 6.6, colours.muscle) : '',
    on('biceps') ? belly(near.root, near.joint, 0.34, 0.82, 5, 1.5) : '',
    on('triceps') ? belly(near.root, near.joint, 0.3, 0.82, 5, -1.6) : '',
  ].join('');
  // Props without front go behind the whole figure, the others over it; filter keeps their order
  // within each group.
  const behind = pose.props.filter(({ front }) => !front).map(drawProp);
  const before = pose.props.filter(({ front }) => front).map(drawProp);
  const crown = along(shoulder, bones.neck + 13, neck);
  // Painted from far to near, with muscles right after the part they lie on. The points include
  // one 15 along each sole, because the shoe reaches well past the ankle and would otherwise be
  // missed when the picture is scaled.
  return {
    markup: `${behind.join('')}${arm(far, true)}${leg(farLeg, true)}${head(shoulder, neck, true)}${trunk}${leg(nearLeg, false)}${legMuscles}${arm(near, false)}${armMuscles}${before.join('')}`,
    points: [
      hip,
      shoulder,
      crown,
      near.joint,
      near.end,
      far.joint,
      far.end,
      nearLeg.joint,
      farLeg.joint,
    ].concat([nearLeg, farLeg].flatMap(({ end, sole }) => [end, along(end, 15, sole)])),
  };
}

function drawFront(pose: FrontPose, lit: readonly string[]): Drawn {
  // depth shortens the trunk for a figure leaning towards us: 0.5 puts the neck at half the usual
  // distance from the hip, while the shoulders keep their width. An upright trunk makes across 0,
  // a level line.
  const { hip, trunk = 90, depth = 1 } = pose;
  const neck = along(hip, bones.trunk * depth, trunk);
  const across = trunk - 90;
  const shoulders = [along(neck, 17, across), along(neck, -17, across)] as const;
  const hips = [along(hip, 8.5, across), along(hip, -8.5, across)] as const;
  // The last argument changes sign with the side so that the two arms mirror each other. Index 0
  // is the arm at +x, as in hands, which must place the arms the same way.
  const arms = pose.arms.map((one, side) =>
    placeArm(shoulders[side]!, one, true, side === 0 ? -1 : 1),
  );
  const legs = pose.legs.map((one, side) => placeLeg(hips[side]!, one, true, side === 0 ? 1 : -1));
  const on = (muscle: string) => lit.includes(muscle);
  const waist = mix(hip, neck, 0.36);
  const outline = [
    along(neck, 18, across),
    along(waist, 12, across),
    along(hip, 15, across),
    along(hip, -15, across),
    along(waist, -12, across),
    along(neck, -18, across),
  ];
  const both = (draw: (side: 1 | -1) => string) => draw(1) + draw(-1);
  const place = (up: number, aside: number) => along(mix(hip, neck, up), aside, across);
  const body = `<path d="M${outline.map(at).join('L')}Z" fill="${colours.suit}" stroke="${colours.suit}" stroke-width="7" stroke-linejoin="round"/>`;
  const trunkMuscles = [
    on('chest')
      ? both((side) =>
          taper(place(0.84, 4.5 * side), place(0.86, 12 * side), 5, 4.6, colours.muscle),
        )
      : '',
    on('back')
      ? both((side) => taper(place(0.82, 9 * side), place(0.45, 6 * side), 6, 3.4, colours.muscle))
      : '',
    on('abs')
      ? both((side) =>
          taper(place(0.55, 3.8 * side), place(0.2, 3.4 * side), 3, 2.6, colours.muscle),
        )
      : '',
    on('glutes')
      ? both((side) =>
          taper(place(-0.02, 9 * side), place(0.04, 12 * side), 6.4, 5, colours.muscle),
        )
      : '',
  ].join('');
  const legMuscles = legs
    .map(({ root, joint }) =>
      on('quads') || on('hams') ? belly(root, joint, 0.28, 0.8, 7, 0) : '',
    )
    .join('');
  // Only the first arm shows biceps or triceps, while shoulders light up on both, so in a
  // one-armed exercise the working arm has to come first.
  const working = arms[0]!;
  const armMuscles = [
    ...arms.map(({ root, joint }) =>
      on('shoulders') ? disc(mix(root, joint, 0.08), 6.4, colours.muscle) : '',
    ),
    on('biceps') || on('triceps') ? belly(working.root, working.joint, 0.34, 0.82, 5, 0) : '',
  ].join('');
  // Leaning towards us brings the head down before the chest.
  const face = head(along(neck, depth < 0.8 ? -10 : 0, trunk), trunk, false);
  const behind = pose.props.filter(({ front }) => !front).map(drawProp);
  const before = pose.props.filter(({ front }) => front).map(drawProp);
  const frontFeet = legs.map((limb, side) =>
    taper(
      limb.end,
      along(limb.end, 5, trunk + 180 + (side === 0 ? 20 : -20)),
      4,
      4.6,
      colours.shoe,
    ),
  );
  const limbs = `${legs
    .map(
      (limb) =>
        `${taper(limb.joint, limb.end, 5.2, 3.4, colours.skin)}${taper(limb.root, limb.joint, 8.4, 5.3, colours.skin)}${taper(limb.root, mix(limb.root, limb.joint, 0.5), 8.8, 7.3, colours.suit)}`,
    )
    .join('')}${frontFeet.join('')}`;
  // The legs come before the trunk so that the suit covers their tops; the arms come after the
  // face, so a hand held before the head stays visible.
  return {
    markup: `${behind.join('')}${limbs}${body}${trunkMuscles}${legMuscles}${face}${arms.map((limb) => arm(limb, false)).join('')}${armMuscles}${before.join('')}`,
    points: [hip, along(neck, bones.neck + 12, trunk), ...shoulders].concat(
      [...arms, ...legs].flatMap(({ joint, end }) => [joint, end]),
    ),
  };
}

/**
 * Gives the points that count for the size of the picture, not a full outline. Two opposite
 * corners do for a round prop, since drawPicture only uses the smallest and largest values.
 */
function reach(prop: Prop): Point[] {
  const around = ([x, y]: Point, radius: number): Point[] => [
    [x - radius, y - radius],
    [x + radius, y + radius],
  ];
  switch (prop.kind) {
    case 'bench':
    case 'rail':
    case 'cable':
    case 'band':
      return [prop.from, prop.to];
    case 'box':
      return [prop.at, [prop.at[0] + prop.size[0], prop.at[1] + prop.size[1]]];
    case 'post':
      return [
        [prop.x, 0],
        [prop.x, prop.to ?? 195],
      ];
    case 'pulley':
      // 10 is the outer edge of the post: 7 from the wheel plus half its width of 6. The post's
      // height of 205 is left out, so a low pulley doesn't shrink the figures.
      return [
        [prop.x + 10 * (prop.side ?? 1), 0],
        [prop.x, prop.y],
      ];
    case 'mat':
      return [
        [prop.from, 0],
        [prop.to, 0],
      ];
    case 'load':
      // The plate radii repeat those in load and must change with them. The cast only satisfies
      // the type checker: 'db' or 'rope' isn't in the table, so the lookup gives undefined and
      // falls back to 12.
      return around(
        prop.at,
        { bar: 18, ez: 13, plate: 15, kettlebell: 14 }[prop.what as 'bar'] ?? 12,
      );
    case 'ball':
    case 'wheel':
      return around(prop.at, prop.radius);
    default:
      return [prop.at];
  }
}

/** What a side view can't show: the width of the hands, a pause, a slow way down. */
export type Note = 'wide' | 'narrow' | 'together' | 'wide-bar' | 'narrow-bar' | 'pause' | 'slow';

function drawNote(note: Note): string {
  const line = (path: string, colour = colours.shoe, width = 5) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  // Half the distance between the hands: 'wide' puts the marks at -27 and 27. pause and slow don't
  // use it, but the table needs an entry for each Note to be indexed by one.
  const reach = {
    wide: 27,
    'wide-bar': 24,
    narrow: 12,
    'narrow-bar': 9,
    together: 6,
    pause: 0,
    slow: 0,
  }[note];
  let inner: string;
  if (note === 'pause') inner = line('M-8,-14V14M8,-14V14', colours.muscle, 8);
  else if (note === 'slow')
    inner = line('M0,-20V-14M0,-6V0M0,8V18M-9,10L0,19L9,10', colours.muscle);
  else if (note.endsWith('bar')) {
    inner = `${line('M-34,0H34', colours.steel)}${line(`M${-reach},-5V5M${reach},-5V5`, colours.muscle, 11)}`;
  } else {
    inner = `<circle cy="-15" r="8" fill="${colours.skin}"/>${line('M-11,4H11M-7,20H7', colours.suit, 13)}${line(`M${-reach},-9V-3M${reach},-9V-3`, colours.muscle, 9)}`;
  }
  return `<g transform="translate(76 76)"><circle r="46" fill="${colours.bottom}" stroke="${colours.floor}" stroke-width="2"/>${inner}</g>`;
}

const size = { width: 960, height: 640 };
const margin = 44;
const gap = 64;

/** The start and the end of a movement in one picture, beside or above each other. */
export function drawPicture(exercise: Exercise, [start, end]: Picture, note?: Note): string {
  const lit = muscles(exercise);
  const draw = (pose: Pose) => (pose.view === 'side' ? drawSide(pose, lit) : drawFront(pose, lit));
  const drawn = [draw(start), draw(end)];
  // Both poses and their props go into one set, so the two figures get the same scale and floor
  // line and can be compared.
  const points = [start, end].flatMap((pose, index) => [
    ...drawn[index]!.points,
    ...pose.props.flatMap(reach),
  ]);
  const xs = points.map(([x]) => x);
  const left = Math.min(...xs) - 7;
  const right = Math.max(...xs) + 7;
  const top = Math.min(214, Math.max(...points.map(([, y]) => y)) + 7);
  const wide = right - left;
  const high = top + 4;
  // The largest scale that fits both ways. Without margins and gap, each figure has 404 by 552
  // when they stand beside each other, or 872 by 256.8 when stacked, where the gap is cut to 38.4.
  const beside = Math.min(
    (size.width - 2 * margin - gap) / 2 / wide,
    (size.height - 2 * margin) / high,
  );
  const above = Math.min(
    (size.width - 2 * margin) / wide,
    (size.height - 2 * margin - gap * 0.6) / 2 / high,
  );
  // A row wins unless stacking is clearly larger. A figure 100 wide and 200 high gets 2.76 against
  // 1.28, so a row; one 200 wide and 60 high gets 2.02 against 4.28, so it is stacked and then
  // held to 3.6.
  const row = beside >= above * 0.92;
  const scale = Math.min(row ? beside : above, 3.6);
  // Two equal poses mean a position that is held: one figure in the middle and no arrow. The
  // comparison is of text, so the same keys in another order count as different.
  const still = JSON.stringify(start) === JSON.stringify(end);
  // Each place is the middle of a figure's lower edge, not its centre. At 100 by 200 and scale
  // 2.76, the row gives x 310 and 650 with y 596, which leaves the margin of 44 below.
  const places = (row
    ? [-1, 1].map((side) => [
        size.width / 2 + (side * (wide * scale + gap)) / 2,
        (size.height + high * scale) / 2,
      ])
    : [-1, 1].map((side) => [
        size.width / 2,
        size.height / 2 + (high * scale) / 2 + (side * (high * scale + gap * 0.6)) / 2,
      ])) as unknown as readonly [Point, Point];
  const figures = (
    still ? [[size.width / 2, (size.height + high * scale) / 2] as Point] : places
  ).map(([x, y], index) => {
    const floor = `<path d="M${number(left - 3)},0H${number(right + 3)}" stroke="${colours.floor}" stroke-width="1.6" stroke-linecap="round"/>`;
    // Brings the middle of the shared width to x and the floor to 4 units above y. The scale keeps
    // three decimals because 2.8 instead of 2.76 would make a height of 200 come out 8 too large.
    return `<g transform="translate(${number(x - ((left + right) / 2) * scale)} ${number(y - 4 * scale)}) scale(${Math.round(scale * 1000) / 1000})">${floor}${drawn[index]!.markup}</g>`;
  });
  // Drawn pointing right; the quarter turn points it down when stacked. Its disc, 34 across, still
  // fits the smaller gap of 38.4.
  const arrow = still
    ? ''
    : `<g transform="translate(${size.width / 2} ${size.height / 2})${row ? '' : ' rotate(90)'}"><circle r="17" fill="${colours.muscle}"/><path d="M-4,-7L4,0L-4,7" fill="none" stroke="${colours.bottom}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/></g>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size.width} ${size.height}" width="${size.width}" height="${size.height}"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${colours.top}"/><stop offset="1" stop-color="${colours.bottom}"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#g)"/>${figures.join('')}${arrow}${note ? drawNote(note) : ''}</svg>`;
}
