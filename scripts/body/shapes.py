"""Writes the body that follows a person's measurements, with eyes, hair and sports clothes:

    HUMAN_DATA=<open human data> python3 scripts/body/shapes.py public/assets/body

Needs what scripts/characters/glb.py needs. Every file holds one mesh in six shapes, woman and man by
average, heavy and muscular, that share points, triangles and texture: any blend is a whole body.
"""

import base64, json, os, sys
import numpy as np
from PIL import Image

sys.path.insert(0, os.path.join(os.path.dirname(__file__), '../characters'))
import human
from human import SKIN, hem
from mesh import Mesh, normals, smooth, unit

BUILDS = {
    'Average': 'averagemuscle-averageweight',
    'Heavy': 'averagemuscle-maxweight',
    'Fit': 'maxmuscle-averageweight',
}
LICENSE = 'CC0 1.0'
SOURCE = 'An open human base mesh and its shapes'
STEP = 0.0001  # metres
# What the viewer counts on, at its common height of 1.72 m: the shoulder about which it sinks the arms, and how far.
HEIGHT = dict(female=1.60542, male=1.74813)
SHOULDER = dict(female=(0.1665, 1.3659), male=(0.18515, 1.377))
SINK = 0.25
UPPER, FORE, ROLL = 0.78, (0.42, 0.85), -0.25  # how the arms are held


# ---------------------------------------------------------------- six people
def people():
    """The six shapes, each standing with its arms a little off the body."""
    out = {}
    for sex in 'female', 'male':
        for name, build in BUILDS.items():
            key = sex + name
            human.PEOPLE[key] = human.PEOPLE[sex] | dict(build={build: 1})
            out[key] = human.Human(key)
            out[key].stands = stand(out[key])
    return out


def turn(a, b):
    """The smallest rotation that brings direction a to direction b."""
    a, b = unit(a), unit(b)
    v = np.cross(a, b)
    k = np.array([[0, -v[2], v[1]], [v[2], 0, -v[0]], [-v[1], v[0], 0]])
    return np.eye(3) + k + k @ k / (1 + a @ b)


def stand(h):
    """The skin as the viewer wants it: arms held off the body, which the viewer lets sink towards the trunk.

    The forearms reach a little forward, for the sinking ends below the hips and must not bend the hands."""
    scale = 1.72 / HEIGHT[h.sex]
    pivot = np.array(SHOULDER[h.sex])

    def sinks(p):
        """How much of the turn a point takes part in."""
        x, y = np.abs(p[:, 0]), p[:, 1]
        edge = pivot[0] - 0.035 + 0.42 * np.maximum(pivot[1] - y, 0)
        return smooth(0.72, 0.86, y) * smooth(edge, edge + 0.04, x)

    at = h.base[:SKIN].copy()
    for side, sx in ('l', 1), ('r', -1):
        shoulder, elbow, wrist = (h.joint(f'{side}-{n}') for n in ('shoulder', 'elbow', 'hand'))
        weight = lambda *bones: sum(
            h.weights[:, i]
            for i, n in enumerate(h.names)
            if n.endswith('_' + side) and n.startswith(bones)
        )[:, None]
        hand = weight('lowerarm_twist', 'hand', *human.FINGERS)
        fore = weight('lowerarm_') - weight('lowerarm_twist')
        p = h.base[:SKIN]
        # The upper arm, the forearm, and the hand that rolls until its palm faces the thigh.
        reach = elbow - shoulder
        upper = turn(reach, [sx * UPPER, -1, -0.12])
        along = unit(np.array([sx * FORE[0], -1, FORE[1]]))
        lower = turn(upper @ (wrist - elbow), along) @ upper
        rolled = about(along, sx * ROLL) @ lower
        joint = shoulder + upper @ reach
        by = lambda turned, a, b: b + (p - a) @ turned.T - p
        at += weight('upperarm') * by(upper, shoulder, shoulder)
        at += fore * by(lower, elbow, joint) + hand * by(rolled, elbow, joint)
        # Where the turn fades, the hand takes the place from which it ends up straight.
        low = np.flatnonzero((fore + hand)[:, 0] > 0)
        part = (fore + hand)[low]
        now = at[low] * scale * [sx, 1, 1]
        spin = lambda q, by: np.c_[
            pivot[0] + (q[:, 0] - pivot[0]) * np.cos(by) - (q[:, 1] - pivot[1]) * np.sin(by),
            pivot[1] + (q[:, 0] - pivot[0]) * np.sin(by) + (q[:, 1] - pivot[1]) * np.cos(by),
            q[:, 2],
        ]
        end, there = spin(now, np.full(len(now), -SINK)), now
        for _ in range(60):
            there = (there + spin(end, SINK * sinks(there))) / 2
        at[low] += (there - now) / scale * [sx, 1, 1] * smooth(0.4, 1, part)
    return at


def about(axis, angle):
    """Rotation about an axis."""
    x, y, z = axis
    k = np.array([[0, -z, y], [z, 0, -x], [-y, x, 0]])
    return np.eye(3) + np.sin(angle) * k + (1 - np.cos(angle)) * k @ k


def native(h, at):
    """From the rest pose of the head back to the standing body."""
    m = h.refit_by['Head']
    return at @ m[:3, :3].T + m[:3, 3]


# ---------------------------------------------------------------- pieces
def body(six):
    one = six['femaleAverage']
    corners = {}
    faces = [[corners.setdefault(c, len(corners)) for c in f] for f in one.groups['body']]
    point, tex = np.array(list(corners)).T
    return Mesh(
        {k: h.stands[point] for k, h in six.items()} | dict(uv=one.vt[tex], source=point), faces
    )


def sheet(six, inside, drape, uv=0, **more):
    """One sheet over the skin where inside > 0, cut alike in all six shapes; `drape` lays it over each."""
    data, skins = dict(uv=np.zeros((SKIN, 2)) + uv, **more), {}
    for k, h in six.items():
        data[k], data[k + '-skin'] = drape(h)
        skins[k] = k + '-skin'
    return hem(Mesh(data, six['femaleAverage'].quads).snap(inside), skins, 0)


def over(h, skin, inside, thick, calm, least, bare):
    """Cloth or hair over the skin; where the skin below stays visible (`bare`), it keeps clear of every point."""
    cover, below = h.drape(h.bridge(skin), inside, thick, calm)
    n = normals(skin, h.quads)
    lift = np.maximum(least - ((cover - skin) * n).sum(1), 0) * bare
    return cover + n * lift[:, None], below


def border(inside):
    return smooth(0.05, 0.03, inside)


def covered(inside):
    """Points of the skin that a garment hides for certain."""
    return np.flatnonzero(inside > 0.002).tolist()


def top(six):
    h = six['femaleAverage']
    inside = h.cloth_lines(h.rest)[0]
    return sheet(six, inside, lambda h: over(h, h.stands, inside, 0.003, 30, 0.003, border(inside))), covered(inside)


def shorts(six):
    """The fabric and a waistband with piping, as (material, part)."""
    y = six['femaleAverage'].rest[:, 1]
    waist = 1.065 - y
    inside = np.minimum(waist, y - 0.715)
    drape = lambda h: over(h, h.stands, inside, 0.0035, 8, 0.0035, border(inside))
    whole = sheet(six, inside, drape, waist=waist)
    strips = (0, 0.034, 9), (1, 0.021, 0.034), (2, 0.014, 0.021), (1, -9, 0.014)
    parts = []
    for material, low, high in strips:
        part = whole.cut(whole['waist'] - low)
        parts.append((material, part.cut(high - part['waist'])))
    return parts, covered(inside)


def hair(six, sex):
    man = sex == 'male'
    h = six[sex + 'Average']
    inside = h.hairline(h.rest)

    def drape(h):
        return (
            native(h, at) for at in over(h, h.rest, inside, h.combed(man)[0], 10, 0.0025, 1)
        )

    cap = sheet(six, inside, drape, h.combed(man)[1](h.rest))
    if not man:
        cap = cap + worn(six, lambda h: h.tail())
    cap.data['uv'] = (cap['uv'] - cap['uv'].min(0)) / np.ptp(cap['uv'], 0)
    return cap


def worn(six, make):
    """Made on each head on its own, with the same points."""
    pieces = {k: make(h) for k, h in six.items()}
    first = pieces['femaleAverage']
    n = len(first['uv'])
    return Mesh(
        {k: native(six[k], p['at']) for k, p in pieces.items()}
        | dict(uv=first['uv'], rim=np.zeros(n)),
        first.faces,
    )


# ---------------------------------------------------------------- files
def welded(mesh, six):
    """The same number for points that lie together in every shape."""
    at = np.concatenate([mesh[k] for k in six], 1)
    return np.unique(at.round(5), axis=0, return_inverse=True)[1].ravel()


def write(path, mesh, six, **more):
    text = lambda a, kind: base64.b64encode(np.ascontiguousarray(a).astype(kind).tobytes()).decode()
    triangles = np.array([(f[0], f[i], f[i + 1]) for f in mesh.faces for i in range(1, len(f) - 1)])
    source = mesh['source'] if 'source' in mesh.data else welded(mesh, six)
    wide = more.pop('wide', False)
    count = len(mesh['uv'])
    assert count < 65536
    doc = dict(
        format='tavomi-body-int16-v1',
        scale=STEP,
        vertices=count,
        triangles=len(triangles),
        indexType=16,
        sourceType=32 if wide else 16,
        source=SOURCE,
        license=LICENSE,
        **more,
        indices=text(triangles, '<u2'),
        uv=text((mesh['uv'].clip(0, 1) * 65535).round(), '<u2'),
        sourceVertex=text(source, '<u4' if wide else '<u2'),
        positions={k: text((mesh[k] / STEP).round(), '<i2') for k in six},
    )
    with open(path, 'w') as f:
        json.dump(doc, f, separators=(',', ':'))
        f.write('\n')


def picture(path, pixels, size, quality=82):
    Image.fromarray(pixels).resize(size, Image.LANCZOS).save(path, 'WEBP', quality=quality, method=6)


if __name__ == '__main__':
    folder = sys.argv[1]
    six = people()
    put = lambda name, mesh, **more: write(f'{folder}/{name}-morphs.json', mesh, six, **more)
    put('body', body(six), units='meters', upAxis='Y', frontAxis='+Z')
    put('eyes', worn(six, lambda h: h.fit('eyes', 'eyes')))
    put('ponytail', hair(six, 'female'))
    put('short01', hair(six, 'male'))
    piece, hidden = top(six)
    put('bra', piece, deleteBodySourceVertices=hidden)
    parts, hidden = shorts(six)
    whole, groups = parts[0][1], []
    for material, part in parts:
        whole = whole if part is whole else whole + part
        start = sum(g['count'] for g in groups)
        count = 3 * sum(len(f) - 2 for f in part.faces)
        groups.append(dict(start=start, count=count, materialIndex=material))
    put('shorts-finished', whole, materialGroups=groups, deleteBodySourceVertices=hidden, wide=True)
    for sex, strands in ('female', 'ponytail-blonde'), ('male', 'hair-short'):
        h = six[sex + 'Average']
        picture(f'{folder}/skin-{sex}.webp', h.paint(2048), (1024, 1024))
        picture(f'{folder}/{strands}.webp', h.strands(), (256, 8), 92)
    picture(f'{folder}/brown_eye.webp', six['femaleAverage'].iris(), (512, 512))
