"""Builds a skinned sports character from an open base mesh.

All work happens in metres, Y up, facing +Z. The base mesh stands with hanging, bent arms;
`Human` refits its limbs to a fixed T-pose skeleton, cuts clothes out of the skin and paints one texture.
"""

import gzip, json, os
import numpy as np
from mesh import Mesh, fitted, frame, neighbour_mean, normals, read_obj, rgb, smooth, tube, unit

SKIN = 13380  # vertices of the visible skin come first in the base mesh
DATA = os.environ['HUMAN_DATA']  # folder of the open human data
SWATCH = 0.316, 0.195, 0.085  # free corner of the texture for the clothes
BAND = 0.08  # metres from a hem that it covers
FINGERS = {'thumb': 1, 'index': 2, 'middle': 3, 'ring': 4, 'pinky': 5}
FEMALE = dict(
    sex='female',
    skin='#c98d6b',
    iris='#5e3a20',
    lips='#b5625c',
    brow=(0.0215, 0.0034),
    hair='#3b2219',
    lips_below=0.0610,
    shoulder=0.178,
    build={'maxmuscle-averageweight': 0.35},
    top='#2f9fa6',
    legs='#26323c',
    trim='#8fd0c4',
    band=0.045,
)
MALE = dict(
    sex='male',
    skin='#a86d4a',
    iris='#40271a',
    lips='#9a5748',
    brow=(0.0185, 0.0050),
    hair='#2b1d16',
    lips_below=0.0715,
    shoulder=0.193,
    build={'maxmuscle-averageweight': 0.35},
    top='#54808c',
    legs='#26323c',
    trim='#2f9fa6',
    band=0.03,
)
# The first two show the exercises live, all of them in the pictures.
PEOPLE = {
    'female': FEMALE,
    'male': MALE,
    'anna': FEMALE
    | dict(
        skin='#e6b798',
        lips='#c9746c',
        hair='#8a5f35',
        iris='#4c6470',
        top='#54808c',
        build={'averagemuscle-maxweight': 0.4},
    ),
    'kofi': MALE
    | dict(
        skin='#6b4430',
        lips='#6d3f38',
        hair='#17110e',
        top='#2f9fa6',
        build={'maxmuscle-averageweight': 0.6},
    ),
    'imani': FEMALE
    | dict(
        skin='#7b4f38',
        lips='#84473f',
        hair='#18110e',
        top='#a3456b',
        build={'maxmuscle-averageweight': 0.5},
    ),
    'lars': MALE
    | dict(
        skin='#e3b294',
        lips='#bd766a',
        hair='#a27a48',
        iris='#4c6470',
        top='#5d6f95',
        build={'averagemuscle-minweight': 0.35},
    ),
    'mei': FEMALE
    | dict(
        skin='#ddb08a',
        lips='#bd6a62',
        hair='#16110f',
        top='#6a6fa3',
        build={'averagemuscle-minweight': 0.4},
    ),
    'omar': MALE
    | dict(
        skin='#b98059',
        lips='#9f5c4d',
        hair='#1c1411',
        top='#7d8f86',
        build={'averagemuscle-maxweight': 0.45},
    ),
}


def hem(piece, skins, calm=5):
    """Evens the open edge of a sheet and closes it against the skin; `skins` names the skin under each shape."""
    rim = piece.rim()
    used = np.unique(rim)
    a, b = np.searchsorted(used, rim).T
    for k in [*skins, *skins.values()]:
        line = piece[k][used]
        for _ in range(calm):
            total = np.zeros_like(line)
            count = np.zeros(len(line))
            for i, j in (a, b), (b, a):
                np.add.at(total, i, line[j])
                np.add.at(count, i, 1)
            line = (line + total / count[:, None]) / 2
        piece[k][used] = line
    lip = len(piece[next(iter(skins))])
    piece.data['rim'] = np.isin(np.arange(lip), used) * 1.0
    data = {
        k: np.concatenate([v, piece[skins.get(k, k)][used]])
        for k, v in piece.data.items()
        if k not in skins.values()
    }
    data['rim'][lip:] = 0
    return Mesh(data, piece.faces + [[used[j], used[i], lip + i, lip + j] for i, j in zip(a, b)])


# ---------------------------------------------------------------- the character
class Human:
    def __init__(self, name):
        self.look = PEOPLE[name]
        self.sex = sex = self.look['sex']
        base, self.vt, groups = read_obj(f'{DATA}/base.obj')
        shapes = [
            (f'caucasian-{sex}-young', 1),
            *((f'universal-{sex}-young-{kind}', much) for kind, much in self.look['build'].items()),
        ]
        for name, weight in shapes:
            for line in gzip.open(f'{DATA}/targets/{name}.target.gz', 'rt'):
                p = line.split()
                if len(p) == 4 and p[0].isdigit():
                    base[int(p[0])] += np.array(p[1:], float) * weight / 10
        base[:, 1] -= base[:SKIN, 1].min()
        self.base = base
        self.groups = groups
        self.quads = [[i for i, _ in f] for f in groups['body']]
        self.next_to = np.zeros(SKIN, int)
        for f in self.quads:
            self.next_to[f] = f[1:] + f[:1]
        self.joint = lambda n: self.base[
            sorted({i for f in groups['joint-' + n] for i, _ in f})
        ].mean(0)
        self.sculpt()
        self.skeleton()
        self.weigh()
        self.rest = self.refit(self.base[:SKIN], self.weights)
        self.plain = self.bridge(self.rest)

    def sculpt(self):
        """A friendlier face: larger eyes, a light smile, fuller lips."""
        b = self.base
        side = np.sign(b[:, :1]) * [1, 0, 0] + [0, 1, 1]
        p = b * side
        eye = self.joint('l-eye')
        lips = eye * [0, 1, 0] - [0, self.look['lips_below'], 0]
        near = lambda c, r: np.exp(-(((p - c) / r) ** 2).sum(1, keepdims=True))
        corner = lips + [0.0225, 0, eye[2] + 0.012]
        wide = self.look.get('eyes', 1)
        p = p + (p - eye) * [1, 1.25, 0.6] * 0.13 * wide * near(eye, [0.021, 0.019, 0.035])
        lid = near(eye + [0, 0.009, 0.010], [0.016, 0.006, 0.02])
        p += [0, 0.0016 * wide, 0] * lid  # open the lids
        p += [0.0020, 0.0042, -0.0016] * near(corner, [0.011, 0.009, 0.03])
        p += [0.0004, 0.0022, 0.0016] * near(
            corner + [0.012, 0.020, 0], [0.016, 0.013, 0.03]
        )  # cheeks lift with it
        p[:, 2:] += 0.0012 * near(lips + [0, -0.006, eye[2] + 0.025], [0.016, 0.007, 0.03])
        self.base = p * side

    def skeleton(self):
        """`parent`, the rest matrix of every bone, and `refit_by`: rest space to the space of the base mesh."""
        j, hip = self.joint, lambda s: self.joint(s + '-upper-leg')
        centre = (hip('l') + hip('r')) / 2
        s = self.size = 0.49 / (j('l-shoulder')[1] - centre[1])
        place = lambda p: (p - centre) * s + [0, 0.955, 0]
        trunk = np.eye(4)
        trunk[:3, :3] /= s
        trunk[:3, 3] = centre - np.array([0, 0.955, 0]) / s
        self.parent, self.bones, self.refit_by = {}, {}, {}

        def add(name, parent, rest, back):
            self.parent[name], self.bones[name], self.refit_by[name] = parent, rest, back

        def straight(name, parent, at):
            m = np.eye(4)
            m[:3, 3] = at
            add(name, parent, m, trunk)

        def limb(name, parent, rest, native, stretch, at=None):
            """rest and native are the same bone in both spaces; stretch is its length in rest over that in the base."""
            back = native @ np.diag([1 / s, 1 / stretch, 1 / s, 1]) @ np.linalg.inv(rest)
            if at is not None:
                rest = rest.copy()
                rest[:3, 3] = at
            add(name, parent, rest, back)

        straight('root', None, [0, 0, 0])
        chain = [
            ('pelvis', 'pelvis'),
            ('spine_01', 'spine-4'),
            ('spine_02', 'spine-3'),
            ('spine_03', 'spine-2'),
            ('neck_01', 'neck'),
            ('Head', 'head'),
        ]
        for (name, joint), parent in zip(chain, ['root'] + [c[0] for c in chain]):
            p = place(j(joint))
            p[0] = 0
            straight(name, parent, p)
        if self.sex == 'female':
            straight('ponytail', 'Head', place(j('head')) + [0, 0.09, -0.105])
        long = lambda a, b: np.linalg.norm(b - a)
        for side, sx in ('l', 1), ('r', -1):
            J = lambda n: j(side + '-' + n)
            e = '_' + side
            X = np.array([sx, 0, 0])
            # Arm: the inside of the elbow faces forward, the palm down.
            a, b, c, k = J('shoulder'), J('elbow'), J('hand'), J('finger-3-1')
            collar, shoulder = place(J('clavicle')), np.array(
                [sx * self.look['shoulder'], 1.445, place(a)[2] * 0.5]
            )
            limb(
                'clavicle' + e,
                'spine_03',
                frame(shoulder - collar, [0, 0, 1], collar),
                frame(a - J('clavicle'), [0, 0, 1], J('clavicle')),
                long(shoulder, collar) / long(a, J('clavicle')),
            )
            elbow, wrist = shoulder + X * 0.285, shoulder + X * 0.54
            limb(
                'upperarm' + e,
                'clavicle' + e,
                frame(X, [0, 0, 1], shoulder),
                frame(b - a, c - b, a),
                0.285 / long(a, b),
            )
            add(
                'upperarm_root' + e,
                'upperarm' + e,
                self.bones['upperarm' + e],
                self.refit_by['upperarm' + e],
            )
            limb(
                'lowerarm' + e,
                'upperarm' + e,
                frame(X, [0, 0, 1], elbow),
                frame(c - b, a - b, b),
                0.255 / long(b, c),
            )
            add(
                'lowerarm_twist_01' + e,
                'lowerarm' + e,
                self.bones['lowerarm' + e],
                self.refit_by['lowerarm' + e],
            )
            across = J('finger-2-1') - J('finger-5-1')  # from little to index finger
            palm = unit(np.cross(k - c, across)) * sx
            limb('hand' + e, 'lowerarm' + e, frame(X, [0, 0, 1], wrist), frame(k - c, across, c), s)
            hand_to_rest = np.linalg.inv(self.refit_by['hand' + e])
            for finger, n in FINGERS.items():
                at = [J(f'finger-{n}-{i}') for i in (1, 2, 3, 4)]
                spot = (hand_to_rest @ np.r_[at[0], 1])[:3]
                parent = 'hand' + e
                for i in range(4):
                    if i == 3 and finger in ('thumb', 'pinky'):
                        continue
                    name = f'{finger}_0{i + 1}' + ('_leaf' if i == 3 else '') + e
                    d = at[min(i, 2) + 1] - at[min(i, 2)]
                    if finger == 'thumb':  # the thumb keeps its place and closes across the palm
                        turn = hand_to_rest[:3, :3] / s
                        close = palm * 0.6 - unit(across)
                        rest, native = frame(turn @ d, turn @ close, spot), frame(d, close, at[i])
                    else:  # fingers are laid straight, a little fanned
                        fan = np.array(
                            [
                                sx,
                                0,
                                {'index': 0.06, 'middle': 0, 'ring': -0.05, 'pinky': -0.12}[finger],
                            ]
                        )
                        native = frame(d, palm, at[i])
                        rest = frame(fan, [0, -1, 0], spot)
                    limb(name, parent, rest, native, s)
                    spot = spot + rest[:3, 1] * (long(at[min(i, 2) + 1], at[min(i, 2)]) * s)
                    parent = name
            # Leg: straight down; the thigh bone starts at the outside of the hip, as the pose skeleton wants.
            h, k, f, t = J('upper-leg'), J('knee'), J('ankle'), J('foot-1')
            hipj, knee, ankle = (
                place(h),
                np.array([sx * 0.135, 0.525, 0]),
                np.array([sx * 0.135, 0.095, 0]),
            )
            hipj[2] = 0
            limb(
                'thigh' + e,
                'pelvis',
                frame(knee - hipj, [0, 0, 1], hipj),
                frame(k - h, [0, 0, 1], h),
                long(hipj, knee) / long(h, k),
                at=[sx * 0.135, 0.955, 0],
            )
            self.bones['thigh' + e][:3, :3] = frame([0, -1, 0], [0, 0, 1])[:3, :3]
            limb(
                'calf' + e,
                'thigh' + e,
                frame([0, -1, 0], [0, 0, 1], knee),
                frame(f - k, [0, 0, 1], k),
                0.43 / long(k, f),
            )
            toe = J('toe-2-4')
            flat = (t - f) * [1, 0, 1]
            run, drop = np.linalg.norm(flat), f[1] - t[1]
            foot = frame([0, -drop, run], [0, 1, 0], ankle)
            ball = ankle + np.array([0, -drop, run]) * s
            limb('foot' + e, 'calf' + e, foot, frame(t - f, [0, 1, 0], f), s)
            limb(
                'ball' + e,
                'foot' + e,
                frame([0, 0, 1], [0, 1, 0], ball),
                frame((toe - t) * [1, 0, 1], [0, 1, 0], t),
                s,
            )
            add(
                'ball_leaf' + e,
                'ball' + e,
                frame([0, 0, 1], [0, 1, 0], ball + [0, 0, 0.06]),
                self.refit_by['ball' + e],
            )
        self.names = list(self.bones)

    def weigh(self):
        """Skin weights as a table of points by bones, with the forearm's roll spread over its length."""
        w = np.zeros((len(self.base), len(self.names)))
        for bone, pairs in json.load(open(f'{DATA}/weights.json'))['weights'].items():
            name = {'head': 'Head', 'Root': 'root'}.get(bone, bone)
            for i, value in pairs:
                w[i, self.names.index(name)] += value
        # A limb that rolls is shared by two bones, so that the skin winds over its length and not at the joint.
        for side in 'l', 'r':
            for start, end, bone, other, near, far in (
                ('elbow', 'hand', 'lowerarm', 'lowerarm_twist_01', 0.1, 0.95),
                ('shoulder', 'elbow', 'upperarm', 'upperarm_root', 0.85, 0.05),
            ):
                a, b = self.joint(f'{side}-{start}'), self.joint(f'{side}-{end}')
                t = (self.base - a) @ (b - a) / ((b - a) @ (b - a))
                t = smooth(near, far, t) if near < far else 1 - smooth(far, near, t)
                main, second = (self.names.index(f'{n}_{side}') for n in (bone, other))
                w[:, second] = w[:, main] * t
                w[:, main] *= 1 - t
        # The thighs let go of the waist, and the hips blend softly, so that a deep squat folds at the groin.
        hip = self.joint('l-upper-leg')[1]
        thighs = [self.names.index('thigh_l'), self.names.index('thigh_r')]
        for k in thighs:
            w[:, self.names.index('pelvis')] += w[:, k] * (
                t := smooth(0.0, 0.10, self.base[:, 1] - hip)
            )
            w[:, k] *= 1 - t
        for side in 'l', 'r':  # a calm sock: the foot ends at the ankle
            foot, calf = (self.names.index(f'{n}_{side}') for n in ('foot', 'calf'))
            t = smooth(0.015, 0.055, self.base[:, 1] - self.joint(side + '-ankle')[1])
            w[:, calf] += w[:, foot] * t
            w[:, foot] *= 1 - t
        mean = neighbour_mean(self.quads, SKIN)
        near = np.exp(-(((self.base[:SKIN, 1:2] - hip) / 0.10) ** 4)) * (
            np.abs(self.base[:SKIN, :1]) < 0.24
        )
        for _ in range(10):
            w[:SKIN] += (mean @ w[:SKIN] - w[:SKIN]) * near
        self.weights = w[:SKIN] / np.maximum(w[:SKIN].sum(1, keepdims=True), 1e-9)

    def refit(self, at, weights):
        """Undo the skinning that would bring the T-pose to the base mesh: hanging arms then look exactly as sculpted."""
        m = np.tensordot(weights, np.array([self.refit_by[n] for n in self.names]), 1)
        return np.linalg.solve(m, np.c_[at, np.ones(len(at))][..., None])[:, :3, 0]

    # ------------------------------------------------------------ clothes, hair, eyes
    def bridge(self, at, wide=1):
        """Cloth over the chest follows its round form, not its finely meshed spots."""
        rest, at = self.rest, at.copy()
        x, y, z = np.abs(rest[:, 0]), rest[:, 1], rest[:, 2]
        chest = np.flatnonzero((x > 0.04) & (x < 0.16) & (y > 1.2) & (y < 1.42) & (z > 0.03))
        size = np.linalg.norm(rest[self.next_to] - rest, axis=1)
        spot = np.median(np.abs(rest[chest[np.argsort(size[chest])[:24]]]), 0)
        for side in spot * [-1, 1, 1], spot:
            far = np.linalg.norm(rest - side, axis=1)
            far = far / wide
            ring, near = (far > 0.026) & (far < 0.058), far < 0.040
            form = lambda p: (lambda u, v: np.c_[np.ones(len(u)), u, v, u * u, u * v, v * v])(
                *((p - side)[:, :2].T * 20)
            )
            fit = np.linalg.lstsq(form(at[ring]), at[ring, 2], rcond=None)[0]
            at[near, 2] += (form(at[near]) @ fit - at[near, 2]) * smooth(0.040, 0.026, far[near])
        return at

    def cloth_lines(self, p):
        """For points p in the rest pose: metres inside the edge of the top, the trousers and the socks (negative: outside)."""
        x, y, z = np.abs(p[:, 0]), p[:, 1], p[:, 2]
        neck = lambda wide, deep: np.minimum(
            np.hypot(x, np.minimum(y - 1.53, 0) * wide / deep) - wide, 1.53 - y
        )
        sock = np.minimum(0.165 - y, y - 0.05)  # the shoe replaces the foot below it
        if self.sex == 'female':
            front = smooth(-0.03, 0.03, z)
            collar = neck(0.078, 0.10 + 0.05 * front)
            arm = 0.21 - 0.098 * smooth(1.33, 1.44, y) + 0.012 * front - x
            return (
                np.minimum.reduce([collar, arm, y - 1.185]),
                np.minimum(1.085 - 0.25 * z * z - y, y - 0.235),
                sock,
            )
        return (
            np.minimum.reduce(
                [neck(0.076, 0.066 + 0.026 * smooth(-0.03, 0.05, z)), 0.315 - x, y - 1.035]
            ),
            np.minimum(1.075 - y, y - 0.655),
            sock,
        )

    def drape(self, at, inside, thick, calm, wide=1):
        """A smooth sheet at least `thick` off the skin `at`; `inside` tells how far every point lies from its edge."""
        quads = self.quads
        n, mean = normals(at, quads), neighbour_mean(quads, SKIN)
        near = smooth(-0.07, -0.04, inside)[:, None]
        sheet = at.copy()
        for _ in range(calm):
            sheet += (mean @ sheet - sheet) * near
        push = calmer = np.maximum(thick - ((sheet - at) * n).sum(1), 0)
        for _ in range(20):
            calmer = mean @ calmer  # away from the edge the cloth need not follow every bump
        push = push + (calmer - push) * smooth(0.015, 0.05, inside)
        sheet = self.bridge(sheet + n * push[:, None], wide)
        return sheet, sheet - n * (((sheet - at) * n).sum(1, keepdims=True) + 0.003)

    def layer(self, inside, thick, calm, uv):
        """A smooth sheet over the skin where inside(points) > 0, with an even edge that closes against the skin."""
        sheet, skin = self.drape(self.plain, inside(self.plain), thick, calm)
        piece = Mesh(
            dict(at=sheet, skin=skin, uv=uv(sheet), w=self.weights, cloth=np.ones(SKIN)), self.quads
        ).snap(inside(sheet))
        return hem(piece, {'at': 'skin'})

    def dress(self):
        """Skin and clothes as one mesh without hidden skin, so nothing can poke through."""
        faces, corners = [], {}
        for f in self.groups['body']:  # one point per texture corner
            faces.append([corners.setdefault(c, len(corners)) for c in f])
        point, tex = np.array(list(corners)).T
        at = self.rest
        covered = np.maximum.reduce([*self.cloth_lines(at), self.hairline(at)])
        tucked = (
            at - normals(at, self.quads) * 0.016 * smooth(-0.003, 0.018, covered)[:, None]
        )  # skin gives way under the hems
        body = Mesh(
            dict(
                at=tucked[point],
                uv=self.vt[tex],
                w=self.weights[point],
                cloth=np.zeros(len(point)),
                rim=np.zeros(len(point)),
            ),
            faces,
        )
        whole = body.cut(np.minimum(0.026 - covered, at[:, 1] - 0.07)[point])
        man = self.sex == 'male'
        line = lambda k: lambda p: self.cloth_lines(p)[k]
        swatch = lambda k: lambda p: np.c_[
            SWATCH[0] + 0.002 + (SWATCH[2] - 0.004) * np.clip(line(k)(p) / BAND, 0, 1),
            np.full(len(p), SWATCH[1] + SWATCH[2] * (k + 0.5) / 3),
        ]
        return (
            whole
            + self.layer(
                line(1),
                0.0035 + man * (0.008 + 0.007 * smooth(0.9, 0.62, at[:, 1])),
                25 if man else 8,
                swatch(1),
            )
            + self.layer(
                line(0),
                0.0022 + 0.0028 * (smooth(1.06, 1.12, at[:, 1]) if man else 1),
                45,
                swatch(0),
            )
            + self.layer(line(2), 0.003, 3, swatch(2))
        )

    def ear(self):
        x, y, eye = np.abs(self.rest[:, 0]), self.rest[:, 1], self.place('l-eye')
        head = (y > eye[1] - 0.06) & (y < eye[1] + 0.03)
        return self.rest[head & (x > x[head].max() - 0.008)].mean(0)

    def hairline(self, p):
        """Metres inside the hair: over the brow, down before the ear, round it and into the neck."""
        up = p[:, 1] - self.place('l-eye')[1]
        line = np.interp(
            p[:, 2] - self.ear()[2],
            [-0.12, -0.045, -0.026, -0.016, 0.012, 0.018, 0.028, 0.036, 0.06, 0.085, 0.13],
            [-0.07, -0.066, -0.05, 0.020, 0.020, -0.012, -0.012, 0.022, 0.042, 0.060, 0.068],
        )
        return np.minimum(up - line, (up + 0.1) * 4)

    def combed(self, man):
        """Short hair, or hair gathered in a ponytail: its thickness over the scalp, and how the strands lie."""
        at, eye, knot = self.rest, self.place('l-eye'), self.knot()

        def comb(p):
            d = p - knot
            return np.c_[p[:, 0] * 3 if man else np.arctan2(d[:, 0], d[:, 1]) / 6.283, p[:, 2] * 2]

        grow = smooth(0, 0.07 if man else 0.03, self.hairline(at)) * (
            0.005 + man * 0.008 * smooth(0.04, 0.12, at[:, 1] - eye[1])
        )
        return 0.0025 + grow, comb

    def knot(self):
        """Where the hair is gathered."""
        return np.array([0, self.place('l-eye')[1] + 0.052, self.ear()[2] - 0.098])

    def tail(self):
        """The hair that hangs from the knot."""
        knot, t = self.knot(), np.linspace(0, 1, 15)
        path = np.c_[
            0 * t,
            knot[1] + 0.028 * np.sin(t * 3) - 0.18 * t**1.6,
            knot[2] + 0.012 - 0.085 * np.sin(t * 1.9),
        ]
        return tube(
            path,
            np.interp(
                t, [0, 0.06, 0.12, 0.45, 0.8, 1], [0.016, 0.0135, 0.017, 0.027, 0.021, 0.002]
            ),
            [1, 0, 0],
        )

    def hair(self):
        """Combed hair: a sheet over the scalp, and for the woman a ponytail."""
        man = self.sex == 'male'
        thick, comb = self.combed(man)
        cap = self.layer(self.hairline, thick, 10, comb)
        if man:
            return cap
        tail = self.tail()
        w = np.zeros((len(tail['at']), len(self.names)))
        free = smooth(0.02, 0.25, tail['uv'][:, 1])
        w[:, self.names.index('ponytail')] = free
        w[:, self.names.index('Head')] = 1 - free
        return cap + tail.with_(w=w)

    def strands(self, size=256):
        """A strip of fine strands in the hair colour, the same from root to tip."""
        random, line = np.random.default_rng(4), 0
        for count, share in (12, 0.25), (40, 0.35), (128, 0.4):
            v = random.random(count)
            line = line + share * np.interp(
                np.arange(size), np.linspace(0, size, count + 1), [*v, v[0]]
            )
        c = rgb(self.look['hair']) * (0.62 + 0.85 * line[:, None])
        return (np.tile(c, (8, 1, 1)).clip(0, 1) * 255).astype(np.uint8)

    def fit(self, folder, name):
        """Hair or eyes, moving with the head."""
        _, vt, groups = read_obj(f'{DATA}/{folder}/{name}.obj')
        w = np.zeros((1, len(self.names)))
        w[0, self.names.index('Head')] = 1
        at = fitted(f'{DATA}/{folder}/{name}.mhclo', self.base)
        at = self.refit(at, np.repeat(w, len(at), 0))
        corners = {}
        faces = [
            [corners.setdefault(c, len(corners)) for c in f] for g in groups.values() for f in g
        ]
        point, tex = np.array(list(corners)).T
        return Mesh(
            dict(
                at=at[point], uv=vt[tex], w=np.repeat(w, len(point), 0), cloth=np.zeros(len(point))
            ),
            faces,
        )

    def iris(self, size=512):
        """Both eyes in one picture, with a painted glint that stays friendly in any light."""
        y, x = np.mgrid[:size, :size] / size
        c = np.tile(rgb('#ebe5df'), (size, size, 1))

        def disc(u, v, r, color, soft=0.006, k=1):
            c[:] += (rgb(color) - c) * (k * smooth(r + soft, r - soft, np.hypot(x - u, y - v)))[
                ..., None
            ]

        for u, v in (0.703, 0.297), (0.289, 0.710):
            disc(u, v, 0.118, '#2a1a12')
            disc(u, v, 0.106, self.look['iris'], 0.02)
            disc(u, v + 0.035, 0.062, '#a06c40', 0.05, 0.2)
            disc(u, v, 0.060, '#0d0908')
            c[:] *= (
                1
                - 0.45 * smooth(0.05, 0.13, v - y) * (np.abs(x - u) < 0.15) * (np.abs(y - v) < 0.18)
            )[..., None]
            disc(u - 0.036, v - 0.030, 0.013, '#ffffff')
        return (c * 255).astype(np.uint8)

    def lashes(self):
        """A thin dark rim along the upper lids."""
        faces = [
            [i for i, _ in f] for g, fs in self.groups.items() if 'eyelashes-2' in g for f in fs
        ]
        used = np.unique(faces)
        w = np.zeros((len(used), len(self.names)))
        w[:, self.names.index('Head')] = 1
        at = self.refit(self.base[used], w)
        eye = self.place('l-eye') * np.where(at[:, :1] < 0, [-1, 1, 1], 1)
        d = at - eye
        far = np.linalg.norm(d, axis=1, keepdims=True)
        at = eye + d * np.minimum(1, (far.min() + 0.0022) / far)
        return Mesh(
            dict(at=at, uv=np.zeros((len(used), 2)), w=w, cloth=np.zeros(len(used))),
            [list(np.searchsorted(used, f)) for f in faces],
        )

    # ------------------------------------------------------------ texture
    def map_points(self, size):
        """For every texture pixel the rest position of the skin painted there, and whether there is any."""
        at = np.zeros((size, size, 3), np.float32)
        hit = np.zeros((size, size), bool)
        for f in self.groups['body']:
            for tri in (f[:3], [f[0], *f[2:]]) if len(f) > 3 else (f,):
                p, t = self.rest[[i for i, _ in tri]], self.vt[[j for _, j in tri]] * [
                    size,
                    -size,
                ] + [0, size]
                lo, hi = np.floor(t.min(0) - 1.5).astype(int).clip(0, size - 1), np.ceil(
                    t.max(0) + 1.5
                ).astype(int).clip(0, size - 1)
                e1, e2 = t[1] - t[0], t[2] - t[0]
                area = e1[0] * e2[1] - e1[1] * e2[0]
                if abs(area) < 1e-9:
                    continue
                X, Y = np.meshgrid(np.arange(lo[0], hi[0] + 1), np.arange(lo[1], hi[1] + 1))
                dx, dy = X + 0.5 - t[0, 0], Y + 0.5 - t[0, 1]
                b, c = (dx * e2[1] - dy * e2[0]) / area, (e1[0] * dy - e1[1] * dx) / area
                edge = 1.5 / np.sqrt(
                    abs(area)
                )  # paint a little past the edge, so that seams stay closed
                ok = (b > -edge) & (c > -edge) & (b + c < 1 + edge)
                inner = (b >= 0) & (c >= 0) & (b + c <= 1)
                ok &= inner | ~hit[Y, X]
                at[Y[ok], X[ok]] = p[0] + b[ok, None] * (p[1] - p[0]) + c[ok, None] * (p[2] - p[0])
                hit[Y[ok], X[ok]] = True
        return at, hit

    def paint(self, size=2048):
        """Base colours: skin with a soft variation, brows, lips and clothes, placed by position."""
        at, hit = self.map_points(size)
        look = self.look
        p = at[hit]
        x, y, z = np.abs(p[:, 0]), p[:, 1], p[:, 2]
        eye = self.place('l-eye')
        blob = lambda c, r: np.exp(-(((np.c_[x, y, z] - c) / r) ** 2).sum(1))

        def mix(c, to, k):
            return c + (np.asarray(to) - c) * np.clip(k, 0, 1)[:, None]

        wave = (
            sum(
                np.sin(p @ np.array(d) * f + f)
                for d, f in (((1, 0.6, 0.3), 41), ((-0.4, 1, 0.7), 57), ((0.5, -0.3, 1), 73))
            )
            / 3
        )
        skin = rgb(look['skin'])
        c = np.tile(skin, (len(p), 1)) * (1 + 0.018 * wave[:, None])
        warm = skin * [1.02, 0.80, 0.76]
        cheek = blob(eye + [0.018, -0.038, 0], [0.022, 0.018, 0.05]) * 0.5
        tips = (
            smooth(0.86, 0.90, x) * 0.35
            + blob([0.46, 1.445, -0.04], [0.03, 0.03, 0.03]) * 0.3
            + blob([0.135, 0.53, 0.05], [0.04, 0.04, 0.04]) * 0.25
        )
        c = mix(
            c,
            warm,
            cheek + tips + 0.25 * blob([0, eye[1] - 0.04, eye[2] + 0.04], [0.014, 0.014, 0.03]),
        )
        c = self.face(c, p, mix, eye)
        out = np.tile(skin, (size, size, 1))
        out[hit] = c
        # Clothes: colour by distance from the hem.
        a, b, n = (int(v * size) for v in (SWATCH[0], 1 - SWATCH[1] - SWATCH[2], SWATCH[2]))
        far = np.linspace(0, BAND, n)[:, None]
        for row, (main, hem) in enumerate(
            ((look['top'], 0), (look['legs'], look['band']), ('#e8ede9', 0))
        ):
            main = rgb(main)
            line = main + (rgb(look['trim']) - main) * (
                smooth(hem - 0.0008, hem, far) - smooth(hem + 0.0022, hem + 0.003, far)
            ) * 0.5 * (hem > 0)
            out[b + n // 3 * (2 - row) : b + n // 3 * (3 - row) + 3, a : a + n] = line * (
                1 - 0.10 * (far < hem)
            )
        return (out.clip(0, 1) * 255).astype(np.uint8)

    def place(self, joint):
        """A joint of the head in the rest pose."""
        m = np.linalg.inv(self.refit_by['Head'])
        return (m @ np.r_[self.joint(joint), 1])[:3]

    def face(self, c, p, mix, eye):
        """Lips, brows, lids and a shaven chin on the skin colours c of the points p."""
        x, y, z = np.abs(p[:, 0]), p[:, 1], p[:, 2]
        look = self.look
        ahead = smooth(eye[2] - 0.03, eye[2] - 0.01, z)
        lips = eye[1] - look['lips_below'] * self.size
        # Lips: two arcs that meet at the corners.
        w = 0.0262
        t = np.clip(x / w, 0, 1)
        up = (
            lips
            + 0.0085 * (1 - t**2.2)
            + 0.0012 * np.exp(-(((x - 0.006) / 0.004) ** 2))
            + 0.002 * t
        )
        low = lips - 0.0115 * (1 - t**2.4) + 0.002 * t
        c = mix(
            c,
            rgb(look['lips']),
            0.75 * ahead * smooth(0, 0.0016, up - y) * smooth(0, 0.0016, y - low) * (x < w),
        )
        # Brows: thick near the nose, thin and a little lower at the end.
        t = (x - 0.0135) / 0.039
        arch = (
            eye[1]
            + look['brow'][0]
            + 0.0065 * np.sin(np.clip(t, 0, 1) * 2.2)
            - 0.0035 * np.clip(t, 0, 1) ** 3
        )
        half = look['brow'][1] * (1 - 0.65 * np.clip(t, 0, 1) ** 1.5)
        hairs = 0.85 + 0.15 * np.sin(x * 5200 + y * 3000)
        c = mix(
            c,
            rgb(look['hair']),
            0.82
            * hairs
            * ahead
            * smooth(0, 0.0016, half - np.abs(y - arch))
            * smooth(0, 0.10, t)
            * smooth(1.02, 0.9, t),
        )
        # A soft shadow where the lashes sit, and stubble.
        c = mix(
            c,
            rgb(look['hair']),
            0.10
            * ahead
            * np.exp(-(((x - eye[0]) / 0.017) ** 4) - ((y - eye[1] - 0.0085) / 0.004) ** 2),
        )
        if self.sex == 'male':
            c = mix(
                c,
                np.array([0.30, 0.23, 0.20]),
                0.13
                * smooth(lips + 0.022, lips + 0.002, y)
                * smooth(eye[1] - 0.15, eye[1] - 0.12, y)
                * smooth(eye[2] - 0.09, eye[2] - 0.05, z),
            )
        return c
