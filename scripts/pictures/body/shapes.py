"""Writes the body that follows a person's measurements, with eyes, hair and sports clothes:

    HUMAN_DATA=<open human data> python3 scripts/pictures/body/shapes.py public/assets/body

Needs what scripts/pictures/characters/glb.py needs. Every file holds one mesh in six shapes, woman and man by
average, heavy and muscular, that share points, triangles and texture: any blend is a whole body.
"""

import base64, json, os, sys
import numpy as np
from PIL import Image

sys.path.insert(0, os.path.join(os.path.dirname(__file__), '../characters'))
import human
from human import SKIN, hem
from mesh import Mesh, neighbour_mean, normals, smooth, unit

BUILDS = {
    'Average': {'averagemuscle-averageweight': 1},
    'Heavy': {'averagemuscle-maxweight': 1.4, 'averagemuscle-averageweight': -0.4},
    'Fit': {'maxmuscle-averageweight': 1},
}
LICENSE = 'CC0 1.0'
SOURCE = 'An open human base mesh and its shapes'
STEP = 0.0001  # metres
HEIGHT = dict(female=1.60542, male=1.74813)  # of the average shapes
# What the viewer counts on, in metres on a figure of 1.72 m: where the arms begin,
SHOULDER = dict(female=(0.1665, 1.3659), male=(0.18515, 1.377))
BEYOND = 1.3  # how far it goes from the average shape towards the heavy one and past it,
THIGH = 0.74  # and where it measures the thigh.
UPPER, FORE, ROLL = 0.70, (0.42, 0.55), -0.1  # how the arms are held
WAIST, LEG = 0.925, 0.215  # of the shorts on her: height of the upper edge, length from the hip


# ---------------------------------------------------------------- six people
def people():
    """The six shapes, each standing with its arms a little off the body."""
    out = {}
    for sex in 'female', 'male':
        for name, build in BUILDS.items():
            key = sex + name
            human.PEOPLE[key] = human.PEOPLE[sex] | dict(build=build, eyes=0.2)
            out[key] = human.Human(key)
            out[key].stands = stand(out[key])
        make_room(out[sex + 'Heavy'], out[sex + 'Average'])
    return out


def make_room(heavy, average):
    """Keeps the thighs apart and the trunk clear of the arms, also where the viewer goes beyond the heavy shape."""
    scale = 1.72 / HEIGHT[heavy.sex]
    arm = sum(
        heavy.weights[:, i]
        for i, n in enumerate(heavy.names)
        if n.startswith(('upperarm', 'lowerarm', 'hand', *human.FINGERS))
    )
    base = average.stands * scale
    side = np.sign(base[:, 0])
    from_, to = base[:, 0] * side, heavy.stands[:, 0] * scale * side
    y = base[:, 1]
    beyond = from_ + BEYOND * (to - from_)
    soft = 0.012
    widest = SHOULDER[heavy.sex][0] - 0.009
    less = lambda x, most: np.where(
        x > most - soft, most - soft + soft * np.tanh((x - most + soft) / soft), x
    )
    trunk = smooth(1.10, 1.20, y) * smooth(1.36, 1.30, y) * smooth(0.5, 0.1, arm)
    legs = smooth(0.79, 0.76, y) * (arm < 0.1)
    beyond += (less(beyond, widest) - beyond) * trunk
    beyond += (-less(-beyond, -0.010) - beyond) * legs
    heavy.stands[:, 0] = side * (from_ + (beyond - from_) / BEYOND) / scale


def turn(a, b):
    """The smallest rotation that brings direction a to direction b."""
    a, b = unit(a), unit(b)
    v = np.cross(a, b)
    k = np.array([[0, -v[2], v[1]], [v[2], 0, -v[0]], [-v[1], v[0], 0]])
    return np.eye(3) + k + k @ k / (1 + a @ b)


def stand(h):
    """The skin as the viewer wants it: arms held off the body, which the viewer lets sink towards the trunk.

    The forearms reach forward, for the sinking fades out below the hips and must not bend the hands."""
    at = h.base[:SKIN].copy()
    mean, bends = neighbour_mean(h.quads, SKIN), 0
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
        bends = bends + np.exp(-((np.linalg.norm(p - elbow, axis=1, keepdims=True) / 0.07) ** 4))
    moved = at - h.base[:SKIN]
    for _ in range(25):  # the elbow bends over some length
        moved += (mean @ moved - moved) * bends
    return h.base[:SKIN] + moved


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
def body(six, edges):
    """The skin, with an edge under every hem; keeps `edges`, which tell how far inside."""
    one = six['femaleAverage']
    corners = {}
    faces = [[corners.setdefault(c, len(corners)) for c in f] for f in one.groups['body']]
    point, tex = np.array(list(corners)).T
    shapes = {k: h.stands[point] for k, h in six.items()}
    lines = {k: v[point] for k, v in edges.items()}
    skin = Mesh(shapes | lines | dict(uv=one.vt[tex]), faces)
    for k in lines:
        skin = joined(skin.cut(skin[k]) + skin.cut(-skin[k]))
    # Points keep their number in the base mesh; new ones follow.
    place = lambda at: map(tuple, np.concatenate(at, 1).round(6))
    number = {p: i for i, p in enumerate(place([h.stands for h in six.values()]))}
    source = [number.setdefault(p, len(number)) for p in place([skin[k] for k in six])]
    return skin.with_(source=np.array(source))


def joined(mesh):
    """The same mesh with each point once."""
    rows = np.concatenate([v.reshape(len(v), -1) for v in mesh.data.values()], 1).round(7)
    _, first, same = np.unique(rows, axis=0, return_index=True, return_inverse=True)
    order = np.argsort(first)
    new = np.argsort(order)[same.ravel()]
    keep = first[order]
    return Mesh({k: v[keep] for k, v in mesh.data.items()}, [list(new[f]) for f in mesh.faces])


def hidden(skin, edge):
    """Points of the skin under a garment."""
    return np.unique(skin['source'][skin[edge] > -1e-7]).tolist()


def sheet(six, inside, drape, calm=0, uv=0, **more):
    """One sheet over the skin where inside > 0, cut alike in all six shapes; `drape` lays it over each."""
    data, skins = dict(uv=np.zeros((SKIN, 2)) + uv, **more), {}
    for k, h in six.items():
        data[k], data[k + '-skin'] = drape(h)
        skins[k] = k + '-skin'
    open_ = Mesh(data, six['femaleAverage'].quads).cut(inside)
    closed = hem(open_, skins, calm)
    # The edge has points of its own, so that light breaks over it.
    n = len(open_.faces)
    edge = Mesh(closed.data, closed.faces[n:])
    return Mesh(closed.data, closed.faces[:n]).with_(
        lip=np.zeros(len(closed['uv']))
    ) + edge.with_(lip=np.ones(len(closed['uv'])))


def cloth(six, inside, thick, calm, rows, **more):
    """A garment; the skin below it is hidden, so it may span hollows and flatten peaks away from its hems,
    further than the points stand apart there (`rows`)."""
    near = smooth(2 * rows, rows, inside)

    def drape(h):
        skin = h.stands
        at = h.drape(h.bridge(skin, 1.6), inside, thick, calm, 1.6)[0]
        n = normals(skin, h.quads)
        above = skin + n * ((at - skin) * n).sum(1, keepdims=True)
        at = lifted(h, skin, at + (above - at) * near[:, None], thick * near)
        x, y, z = (skin - h.joint('pelvis')).T
        cleft = np.exp(-((x / 0.04) ** 2)) * smooth(-0.02, -0.06, z) * smooth(0.06, 0.02, y)
        mean = neighbour_mean(h.quads, SKIN)
        for _ in range(40):
            at += (mean @ at - at) * cleft[:, None]
        side = np.sign(skin[:, 0])
        at[:, 0] = side * np.maximum(at[:, 0] * side, np.minimum(np.abs(skin[:, 0]), 0.0065))
        return at, skin

    return sheet(six, inside, drape, **more)


def lifted(h, skin, at, least):
    """At least so far off the skin."""
    n = normals(skin, h.quads)
    return at + n * (np.maximum(least - ((at - skin) * n).sum(1), 0) * (least > 0))[:, None]


def hems(six):
    """For every point of the skin, metres inside the top and the shorts."""
    h = six['femaleAverage']
    x, y, z = np.abs(h.rest[:, 0]), h.rest[:, 1], h.rest[:, 2]
    front = smooth(-0.07, 0.07, z)
    neck = (np.hypot(x / 0.080, (1.53 - y) / (0.10 + 0.055 * front)) - 1) * 0.08
    arm = 0.21 - 0.095 * smooth(1.32, 1.45, y) + 0.012 * front - x
    top = np.minimum.reduce([neck, arm, y - 1.185, 1.56 - y])
    p = h.stands * np.where(h.stands[:, :1] < 0, [-1, 1, 1], 1)
    hip, knee = h.joint('l-upper-leg'), h.joint('l-knee')
    leg = LEG - (p - hip) @ unit(knee - hip)
    leg[h.rest[:, 0] ** 2 > 0.1] = -1  # hands
    return dict(top=top, shorts=np.minimum(waist(six), leg))


def settle(six, lines):
    """Moves points near a line onto it, so that a cut leaves no thin triangles that would catch the light."""
    skin = Mesh({k: h.stands for k, h in six.items()} | lines, six['femaleAverage'].quads)
    for k in lines:
        skin, on = skin.slide(skin[k])
        skin = skin.with_(**{k: on})
    for k, h in six.items():
        h.stands = skin[k]
    return {k: skin[k] for k in lines}


def rings(six):
    """The viewer measures a thigh by the points near one height: both sexes get a full ring of them there."""
    up = lambda sex: np.mean([six[sex + k].stands[:, 1] for k in BUILDS], 0)
    return {f'thigh-{sex}': up(sex) - THIGH * HEIGHT[sex] / 1.72 for sex in HEIGHT}


def waist(six):
    """Metres below the upper edge of the shorts, which lies a little lower in front: as even on him as on her."""
    return (below_waist(six['femaleAverage']) + below_waist(six['maleAverage'])) / 2


def below_waist(h):
    return WAIST - (h.stands @ [0, 1, 0.08]) * HEIGHT['female'] / HEIGHT[h.sex]


def level(six):
    """Moves the skin at the waist a few millimetres up or down, so that the waistband runs straight on everyone."""
    edge = waist(six)
    near = smooth(0.08, 0.02, np.abs(edge))
    for h in six.values():
        h.stands[:, 1] += (below_waist(h) - edge) * near * HEIGHT[h.sex] / HEIGHT['female']


def shorts(six, inside):
    """The fabric and a waistband with piping, as (material, part)."""
    whole = cloth(six, inside, 0.0035, 10, 0.045, waist=waist(six))
    strips = (0, 0.034, 9), (1, 0.021, 0.034), (2, 0.014, 0.021), (1, -9, 0.014)
    parts = []
    for material, low, high in strips:
        part = whole.cut(whole['waist'] - low)
        parts.append((material, part.cut(high - part['waist'])))
    return parts


def hair(six, sex):
    man = sex == 'male'
    h = six[sex + 'Average']
    inside = h.hairline(h.rest)

    def drape(h):
        cover, below = h.drape(h.plain, inside, h.combed(man)[0], 10)
        return native(h, lifted(h, h.rest, cover, np.full(SKIN, 0.0025))), native(h, below)

    cap = sheet(six, inside, drape, 6, h.combed(man)[1](h.rest))
    cap.data['lip'][:] = 0
    if not man:
        cap = cap + worn(six, lambda h: h.tail())
    cap.data['uv'] = (cap['uv'] - cap['uv'].min(0)) / np.ptp(cap['uv'], 0)
    return cap


def eyes(h):
    """Both eyes, with lashes as dark as the pupil."""
    lashes = h.lashes()
    dark = np.tile([0.703, 0.703], (len(lashes['uv']), 1))
    return h.fit('eyes', 'eyes') + lashes.with_(uv=dark)


def worn(six, make):
    """Made on each head on its own, with the same points."""
    pieces = {k: make(h) for k, h in six.items()}
    first = pieces['femaleAverage']
    n = len(first['uv'])
    return Mesh(
        {k: native(six[k], p['at']) for k, p in pieces.items()}
        | dict(uv=first['uv'], rim=np.zeros(n), lip=np.zeros(n)),
        first.faces,
    )


# ---------------------------------------------------------------- files
def welded(mesh, six):
    """The same number for points that lie together in every shape."""
    lip = mesh['lip'][:, None] if 'lip' in mesh.data else np.zeros((len(mesh['uv']), 1))
    at = np.concatenate([lip, *(mesh[k] for k in six)], 1)
    return np.unique(at.round(5), axis=0, return_inverse=True)[1].ravel()


def compact(mesh):
    """Without the points that no face uses."""
    return mesh.cut(np.ones(len(mesh['uv'])))


def write(path, mesh, six, **more):
    mesh = compact(mesh)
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


def fair(strands):
    """Strands whose light becomes shades of blond: the viewer takes the root of 2.5 times their brightness."""
    grey = strands.mean(2, keepdims=True)
    shade = 0.02 + 0.42 * (grey - grey.min()) / np.ptp(grey)
    return np.repeat((shade**2 / 2.5) ** (1 / 2.2) * 255, 3, 2).astype(np.uint8)


def scalp(h, skin, strands):
    """The skin takes the colour of the hair below it, which softens the hairline."""
    at, hit = h.map_points(len(skin))
    colour = (strands.mean((0, 1)) / 255) ** 2.2
    if h.sex == 'female':  # the viewer turns the light of her strands into shades of blond
        light = np.sqrt(2.5 * colour @ [0.2126, 0.7152, 0.0722])
        colour = np.array([0.20, 0.12, 0.045]) * (1 - light) + np.array([0.85, 0.72, 0.44]) * light
    much = 0.9 * smooth(-0.009, 0.002, h.hairline(at[hit]))[:, None]
    skin = skin.astype(float)
    skin[hit] += (colour ** (1 / 2.2) * 255 - skin[hit]) * much
    return skin.astype(np.uint8)


def picture(path, pixels, size, **how):
    how = dict(quality=82, method=6) | how
    Image.fromarray(pixels).resize(size, Image.LANCZOS).save(path, 'WEBP', **how)


if __name__ == '__main__':
    folder = sys.argv[1]
    six = people()
    put = lambda name, mesh, **more: write(f'{folder}/{name}-morphs.json', mesh, six, **more)
    level(six)
    edges = settle(six, hems(six) | rings(six))
    skin = body(six, edges)
    put('body', skin, units='meters', upAxis='Y', frontAxis='+Z')
    put('eyes', worn(six, eyes))
    put('ponytail', hair(six, 'female'))
    put('short01', hair(six, 'male'))
    bra = cloth(six, edges['top'], 0.003, 30, 0.015)
    put('bra', bra, deleteBodySourceVertices=hidden(skin, 'top'))
    parts = shorts(six, edges['shorts'])
    whole, groups = parts[0][1], []
    for material, part in parts:
        whole = whole if part is whole else whole + part
        start = sum(g['count'] for g in groups)
        count = 3 * sum(len(f) - 2 for f in part.faces)
        groups.append(dict(start=start, count=count, materialIndex=material))
    under = hidden(skin, 'shorts')
    put(
        'shorts-finished',
        whole,
        materialGroups=groups,
        deleteBodySourceVertices=under,
        wide=True,
    )
    for sex, name in ('female', 'ponytail-blonde'), ('male', 'hair-short'):
        h = six[sex + 'Average']
        strands = h.strands() if sex == 'male' else fair(h.strands())
        picture(f'{folder}/{name}.webp', strands, (256, 8), lossless=True)
        picture(f'{folder}/skin-{sex}.webp', scalp(h, h.paint(2048), strands), (1024, 1024))
    shaded = six['femaleAverage'].iris() * 0.8  # seen from afar, bright eyes seem to stare
    picture(f'{folder}/brown_eye.webp', shaded.astype(np.uint8), (512, 512))
