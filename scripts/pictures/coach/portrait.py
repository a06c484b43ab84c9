"""Renders the coach who asks the questions of a new plan, with nothing behind him:

    HUMAN_DATA=<open human data> blender -b -P scripts/pictures/coach/portrait.py -- coach.webp [width samples]

Hair, beard and brows are strands that grow on the skin; the rest is the character of scripts/pictures/characters.
"""

import math, os, sys
import bpy
import numpy as np
from mathutils import Vector

sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), '../characters'))
import human
from mesh import frame, neighbour_mean, normals, rgb, smooth, tube, unit

given = sys.argv[sys.argv.index('--') + 1 :]
target, width, samples, view = given + ['', '790', '110', 'whole'][len(given) :]
random = np.random.default_rng(7)
V = lambda *a: np.array(a, float)
SHIRT = 45  # how often the character's top is smoothed, which tells it from the other clothes


# ---------------------------------------------------------------- who he is
human.PEOPLE['coach'] = human.MALE | dict(
    skin='#b98463',
    lips='#a3604f',
    iris='#5a3a22',
    hair='#2a1a13',
    top='#2a7f88',
    legs='#174f58',
    build={'maxmuscle-averageweight': 0.45},
)


class Coach(human.Human):
    """Keeps the skin of his head, which the others lose under their hair, and smiles."""

    def sculpt(self):
        super().sculpt()
        b = self.base
        side = np.sign(b[:, :1]) * [1, 0, 0] + [0, 1, 1]
        p, eye = b * side, self.joint('l-eye')
        lips = eye * [0, 1, 0] - [0, self.look['lips_below'], 0]
        near = lambda c, r: np.exp(-(((p - c) / r) ** 2).sum(1, keepdims=True))
        corner = lips + [0.0225, 0, eye[2] + 0.012]
        p = p + [0.0030, 0.0054, -0.0010] * near(corner, [0.014, 0.013, 0.03])
        p += [0.0008, 0.0024, 0.0022] * near(corner + [0.010, 0.024, 0], [0.015, 0.012, 0.03])
        p += [0, 0.0026, 0] * near(eye + [0, 0.008, 0.010], [0.016, 0.005, 0.02])
        self.base = p * side

    def hairline(self, p):
        return np.full(len(p), -1.0) if self.whole else super().hairline(p)

    whole = False

    def cloth_lines(self, p):
        """His shirt closes round the neck."""
        _, legs, socks = super().cloth_lines(p)
        x, y, z = np.abs(p[:, 0]), p[:, 1], p[:, 2]
        deep = 0.055 + 0.047 * smooth(-0.04, 0.05, z)
        collar = np.hypot(x, np.minimum(y - 1.575, 0) * 0.07 / deep) - 0.07
        return np.minimum.reduce([collar, 1.575 - y, 0.325 - x, y - 0.98]), legs - 0.08, socks

    def layer(self, inside, thick, calm, uv):
        """His shirt hangs loose from the chest."""
        if calm == SHIRT:
            thick = thick + 0.016 * smooth(1.40, 1.18, self.rest[:, 1])
            calm = 90
        return super().layer(inside, thick, calm, uv)

    def skin(self):
        self.whole = True
        body = self.dress()
        self.whole = False
        # No navel shows through cloth.
        at, mean = body['at'], neighbour_mean(body.faces, len(body['at']))
        belly = (
            (body['cloth'] == 1) & (at[:, 2] > 0.03) & (np.hypot(at[:, 0], at[:, 1] - 1.08) < 0.05)
        )
        for _ in range(300):
            at[belly] = (mean @ at)[belly]
        return body

    def face(self, c, p, mix, eye):
        """Skin darkens where hair grows."""
        c = super().face(c, p, mix, eye)
        grows = 0.8 * smooth(-0.002, 0.010, self.hairline(p)) + 0.42 * self.bearded(p)
        return mix(c, rgb(self.look['hair']) * 0.9 + 0.04, grows.clip(0, 0.85))

    def bearded(self, p):
        """How thick the beard is at a point, 0 to 1."""
        eye, ear = self.place('l-eye'), self.ear()
        lips = eye[1] - self.look['lips_below'] * self.size
        x, y, z = np.abs(p[:, 0]), p[:, 1], p[:, 2]
        # From beside the ear, over the jaw, to above the corner of the mouth.
        top = np.interp(
            x, [0, 0.03, 0.045, 0.062, 0.072], np.r_[0.017, 0.012, 0.004, 0.018, 0.06] + lips
        )
        mouth = np.hypot(x / 0.031, (y - lips + 0.002) / 0.0155)
        below = smooth(lips - 0.098, lips - 0.070, y)
        return (
            smooth(0, 0.010, top - y)
            * smooth(0.95, 1.25, mouth)
            * below
            * smooth(ear[2] + 0.006, ear[2] + 0.022, z)
        )


him = Coach('coach')


# ---------------------------------------------------------------- how he stands
def turn(axis, angle):
    x, y, z = unit(axis)
    k = np.array([[0, -z, y], [z, 0, -x], [-y, x, 0]])
    m = np.eye(4)
    m[:3, :3] += np.sin(angle) * k + (1 - np.cos(angle)) * k @ k
    return m


class Pose:
    def __init__(self):
        self.at = {'root': np.eye(4)}

    def natural(self, name):
        above = him.parent[name]
        if above not in self.at:
            self.at[above] = self.natural(above)
        return self.at[above] @ np.linalg.inv(him.bones[above]) @ him.bones[name]

    def put(self, name, turned):
        """Turns a bone to these axes, where its parent holds it."""
        m = turned.copy()
        m[:3, 3] = self.natural(name)[:3, 3]
        self.at[name] = m

    def arm(self, end, upper, lower, fingers, index, curl):
        """Directions of both halves of the arm, of the fingers, and from the little to the index finger."""
        upper, lower = unit(upper), unit(lower)
        high = frame(upper, lower)
        low = frame(lower, np.cross(high[:3, 0], lower))
        hand = frame(fingers, index)
        swing = self.natural('upperarm' + end)
        away = np.cross(swing[:3, 1], upper)
        swing = turn(away, math.atan2(np.linalg.norm(away), swing[:3, 1] @ upper)) @ swing
        roll = math.atan2(np.cross(swing[:3, 2], high[:3, 2]) @ upper, swing[:3, 2] @ high[:3, 2])
        self.put('upperarm' + end, high)
        half = turn(upper, roll / 2) @ swing  # the shoulder shows half of the arm's roll
        half[:3, 3] = self.at['upperarm' + end][:3, 3]
        self.at['upperarm_root' + end] = half
        self.put('lowerarm' + end, low)
        self.put('lowerarm_twist_01' + end, frame(lower, hand[:3, 2]))
        self.put('hand' + end, hand)
        for finger, angles in curl.items():
            for joint, angle in enumerate(angles):
                name = f'{finger}_0{joint + 1}{end}'
                self.at[name] = self.natural(name) @ turn((1, 0, 0), angle)

    def skin(self, mesh, calm=0):
        """Posed points; `calm` evens out the folds at the joints."""
        move = np.array([self.natural(n) if n not in self.at else self.at[n] for n in him.names])
        move = np.array([m @ np.linalg.inv(him.bones[n]) for m, n in zip(move, him.names)])
        each = np.tensordot(mesh['w'], move, 1)
        at = mesh['at']
        now = np.einsum('nij,nj->ni', each, np.c_[at, np.ones(len(at))])[:, :3]
        if not calm:
            return now
        _, first, same = np.unique(at.round(5), axis=0, return_index=True, return_inverse=True)
        mean = neighbour_mean([[same[i] for i in f] for f in mesh.faces], len(first))

        def even(v):
            for _ in range(calm):
                v = v * 0.4 + 0.6 * (mean @ v)
            return v

        detail = at[first] - even(at[first])
        return (even(now[first]) + np.einsum('nij,nj->ni', each[first, :3, :3], detail))[same]


pose = Pose()
for bone, lean, face in (
    ('pelvis', 0.0, 0.10),
    ('spine_01', 0.0, 0.06),
    ('spine_02', 0.01, 0.02),
    ('spine_03', 0.015, -0.02),
    ('neck_01', 0.02, -0.12),
    ('Head', 0.065, -0.20),
):
    pose.put(bone, frame(V(lean, 1, -0.01), V(face, 0.02 if bone == 'Head' else 0, 1)))
relaxed = {f: (0.28, 0.42, 0.3) for f in ('index', 'middle', 'ring', 'pinky')} | {
    'thumb': (0.1, 0.2, 0.2)
}
inviting = {
    'index': (0.10, 0.16, 0.12),
    'middle': (0.20, 0.24, 0.16),
    'ring': (0.30, 0.30, 0.2),
    'pinky': (0.36, 0.32, 0.2),
    'thumb': (-0.1, 0.05, 0.1),
}
pose.arm('_l', (0.16, -1, -0.06), (0.06, -1, 0.30), (0.02, -1, 0.25), (-0.5, 0.1, 1), relaxed)
pose.arm(
    '_r', (-0.26, -1, 0.0), (-0.38, 0.04, 0.92), (-0.64, 0.25, 0.72), (-0.5, 0.31, -0.53), inviting
)


# ---------------------------------------------------------------- what grows on him
def roots(where, count, tries=500_000):
    """Points on the bare skin, more of them where `where` (0 to 1) is larger, with the way out of the skin."""
    at, n = him.rest, normals(him.rest, him.quads)
    q = np.array([f for f in him.quads if len(f) == 4])
    q = q[at[q].mean(1)[:, 1] > 1.40]
    area = np.linalg.norm(np.cross(at[q[:, 2]] - at[q[:, 0]], at[q[:, 3]] - at[q[:, 1]]), axis=1)
    pick = q[random.choice(len(q), tries, p=area / area.sum())]
    u, v = random.random((2, len(pick), 1))
    blend = lambda a: (
        (a[pick[:, 0]] * (1 - u) + a[pick[:, 1]] * u) * (1 - v)
        + (a[pick[:, 3]] * (1 - u) + a[pick[:, 2]] * u) * v
    )
    p, out = blend(at), unit(blend(n))
    keep = np.flatnonzero(random.random(len(p)) < where(p))[:count]
    return p[keep], out[keep]


def strands(p, out, along, length, curl, thick, steps=9):
    """Grows hairs from their roots: out of the skin first, then `along`, in curls of `curl` metres."""
    n = len(p)
    lock = np.floor(p / 0.007) @ [127.1, 311.7, 74.7]  # neighbours curl together
    phase = (np.sin(lock) * 43758.5) % 6.283 + random.normal(0, 0.45, n)
    wide = curl * (0.7 + 0.6 * ((np.sin(lock * 1.7) * 9158.3) % 1))
    a = unit(np.cross(out, along + 1e-3))
    b = np.cross(out, a)
    rows, here = [p - out * 0.0015], p - out * 0.0015
    for i in range(1, steps):
        t = i / (steps - 1)
        way = unit(out * (1 - 0.75 * t) + along * (0.35 + 0.9 * t))
        here = here + way * (length / (steps - 1))[:, None]
        swing = phase + t * (length / 0.011) * 2.6
        grown = (wide * smooth(0, 0.4, t))[:, None]
        rows.append(here + grown * (np.cos(swing)[:, None] * a + np.sin(swing)[:, None] * b))
    line = np.stack(rows, 1)
    # Three sides are enough for something thinner than a pixel.
    way = unit(np.gradient(line, axis=1))
    x = unit(np.cross(way, V(0.3, 0.2, 1)))
    y = np.cross(way, x)
    r = thick * np.linspace(1, 0.35, steps)[None, :, None, None]
    angle = np.array([0, 2.094, 4.189])[None, None, :, None]
    ring = line[:, :, None] + r * (np.cos(angle) * x[:, :, None] + np.sin(angle) * y[:, :, None])
    i = (np.arange(n)[:, None, None] * steps + np.arange(steps - 1)[None, :, None]) * 3
    k = np.arange(3)[None, None]
    faces = np.stack([i + k, i + (k + 1) % 3, i + 3 + (k + 1) % 3, i + 3 + k], -1).reshape(-1, 4)
    return ring.reshape(-1, 3), faces


def onto_head(at):
    m = pose.at['Head'] @ np.linalg.inv(him.bones['Head'])
    return at @ m[:3, :3].T + m[:3, 3]


eye, ear = him.place('l-eye'), him.ear()
grow = []
p, out = roots(lambda p: smooth(0.0, 0.008, him.hairline(p)), 42000)
high = smooth(0.040, 0.115, p[:, 1] - eye[1])
length = (0.005 + 0.017 * high) * random.uniform(0.75, 1.1, len(p))
along = unit(np.c_[0.4 * high, 0.1 - 0.5 * (1 - high), 0.9 * high - 0.2])
grow.append(strands(p, out, along, length, 0.0005 + 0.0026 * high, 0.00016))
p, out = roots(him.bearded, 15000)
down = unit(np.c_[np.sign(p[:, 0]) * 0.1, np.full(len(p), -1), np.full(len(p), 0.15)])
grow.append(strands(p, out, down, random.uniform(0.003, 0.0055, len(p)), 0.0003, 0.00011, 5))


def browed(p):
    t = (np.abs(p[:, 0]) - 0.0135) / 0.039
    c = t.clip(0, 1)
    arch = eye[1] + him.look['brow'][0] + 0.0065 * np.sin(c * 2.2) - 0.0035 * c**3
    half = him.look['brow'][1] * (1 - 0.65 * c**1.5)
    return (
        smooth(0, 0.002, half - np.abs(p[:, 1] - arch))
        * smooth(0, 0.08, t)
        * smooth(1.02, 0.9, t)
        * (p[:, 2] > eye[2] - 0.03)
    )


p, out = roots(browed, 800, 2_000_000)
side = unit(np.c_[np.sign(p[:, 0]), np.full(len(p), 0.25), np.full(len(p), -0.3)])
grow.append(strands(p, out * 0.4, side, random.uniform(0.0035, 0.0055, len(p)), 0.0001, 0.0001, 5))


# ---------------------------------------------------------------- into the scene
bpy.ops.wm.read_factory_settings(use_empty=True)
scene = bpy.context.scene


def linear(color):
    c = rgb(color)
    return [*np.where(c < 0.04045, c / 12.92, ((c + 0.055) / 1.055) ** 2.4), 1]


def picture(name, pixels):
    high, wide, _ = pixels.shape
    image = bpy.data.images.new(name, wide, high)
    data = np.ones((high, wide, 4), np.float32)
    data[..., :3] = pixels[::-1] / 255
    image.pixels.foreach_set(data.ravel())
    return image


def material(name, color=None, image=None, grain=0, scale=400, **settings):
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    nodes, link = m.node_tree.nodes, m.node_tree.links.new
    surface = nodes['Principled BSDF']
    for key, value in settings.items():
        surface.inputs[key.replace('_', ' ')].default_value = value
    if color:
        surface.inputs['Base Color'].default_value = linear(color)
    if image:
        paint = nodes.new('ShaderNodeTexImage')
        paint.image, paint.interpolation = image, 'Cubic'
        link(paint.outputs[0], surface.inputs['Base Color'])
    if grain:
        noise, bump = nodes.new('ShaderNodeTexNoise'), nodes.new('ShaderNodeBump')
        place = nodes.new('ShaderNodeTexCoord')
        noise.inputs['Scale'].default_value, noise.inputs['Detail'].default_value = scale, 3
        bump.inputs['Distance'].default_value = grain
        link(place.outputs['Object'], noise.inputs[0])
        link(noise.outputs[0], bump.inputs['Height'])
        link(bump.outputs[0], surface.inputs['Normal'])
    return m


def add(at, faces, looks, uv=None, which=None, refine=0):
    mesh = bpy.data.meshes.new('m')
    up = np.c_[at[:, 0], -at[:, 2], at[:, 1]]
    mesh.from_pydata(up.tolist(), [], [list(map(int, f)) for f in faces])
    mesh.polygons.foreach_set('use_smooth', [True] * len(mesh.polygons))
    if uv is not None:
        corners = np.concatenate([np.array(f) for f in faces])
        mesh.uv_layers.new().data.foreach_set('uv', uv[corners].ravel())
    for look in looks:
        mesh.materials.append(look)
    if which is not None:
        mesh.polygons.foreach_set('material_index', [int(which[f[0]] + 0.5) for f in faces])
    if refine:
        import bmesh

        b = bmesh.new()
        b.from_mesh(mesh)
        bmesh.ops.remove_doubles(b, verts=b.verts, dist=1e-5)
        b.to_mesh(mesh)
        b.free()
    thing = bpy.data.objects.new('o', mesh)
    scene.collection.objects.link(thing)
    if refine:
        finer = thing.modifiers.new('s', 'SUBSURF')
        finer.levels = finer.render_levels = refine
    return thing


body, paint = him.skin(), picture('skin', him.paint(2048))
skin = material('skin', image=paint, grain=0.0001, scale=900, Roughness=0.5, Specular=0.35)
cloth = material(
    'cloth', image=paint, grain=0.0006, scale=1400, Roughness=0.85, Specular=0.15, Sheen=0.3
)
add(pose.skin(body, 6), body.faces, [skin, cloth], body['uv'], body['cloth'], 2)
eyes = him.fit('eyes', 'eyes')
add(
    pose.skin(eyes),
    eyes.faces,
    [material('eyes', image=picture('iris', him.iris()), Roughness=0.06)],
    eyes['uv'],
    refine=1,
)
lash = him.lashes()
add(pose.skin(lash), lash.faces, [material('lash', '#1c1210', Roughness=0.8)])


def cord(path, radius, color, closed=False, rough=0.7):
    path = np.r_[path, path[:1]] if closed else path
    line = tube(path, radius, V(0.2, 0.9, 0.3), 12)
    add(line['at'], line.faces, [material('cord', color, Roughness=rough)], refine=1)


def chest(x, y):
    """Where the front of his shirt is."""
    front = shirt[shirt[:, 2] > 0.02]
    near = np.exp(-((front[:, 0] - x) ** 2 + (front[:, 1] - y) ** 2) / 0.012**2)
    return V(x, y, (near @ front[:, 2]) / near.sum())


# A collar along the edge of the shirt, and a whistle.
posed = pose.skin(body, 6)
shirt = posed[(body['cloth'] == 1) & (body['at'][:, 1] > 1.1)]
edge = np.unique(
    [
        i
        for i in body.rim().ravel()
        if body['cloth'][i] and body['at'][i, 1] > 1.44 and abs(body['at'][i, 0]) < 0.12
    ]
)
edge = posed[edge]
middle = edge.mean(0)
angle = np.arctan2(edge[:, 0] - middle[0], edge[:, 2] - middle[2])
steps = np.linspace(-np.pi, np.pi, 72, endpoint=False)
near = np.exp(-(((angle[None] - steps[:, None] + np.pi) % (2 * np.pi) - np.pi) ** 2) / 0.09**2)
ring = (near @ edge) / near.sum(1, keepdims=True)
cord(ring + [0, 0.001, 0], 0.0062, '#174f58', closed=True, rough=0.85)
hang = V(0.012, 1.235, 0)
for side in -1, 1:
    start = ring[np.argmin(np.abs(steps - side * 0.95))]
    way = [start * (1 - t) + hang * t for t in np.linspace(0, 1, 24)]
    cord(np.array([chest(p[0], p[1]) + [0, 0, 0.006] for p in way]), 0.0021, '#b9f578')
hang = chest(hang[0], hang[1] - 0.014)
lime = material('whistle', '#b9f578', Roughness=0.3)
for radius, long, at, along in (
    (0.0135, 0.017, hang + [0, -0.008, 0.016], (1, 0, 0)),
    (0.0055, 0.030, hang + [-0.012, -0.003, 0.018], (-1, 0, 0.3)),
):
    bpy.ops.mesh.primitive_cylinder_add(vertices=48, radius=radius, depth=long)
    thing = bpy.context.object
    thing.location = (at[0], -at[2], at[1])
    thing.rotation_euler = (
        Vector((along[0], -along[2], along[1])).to_track_quat('Z', 'Y').to_euler()
    )
    soft = thing.modifiers.new('b', 'BEVEL')
    soft.width, soft.segments = 0.002, 3
    thing.data.materials.append(lime)
    bpy.ops.object.shade_smooth()

hair = material('hair', him.look['hair'], Roughness=0.6, Specular=0.18)
for at, faces in grow:
    add(onto_head(at), faces, [hair])


# ---------------------------------------------------------------- light and camera
def aim(thing, to):
    thing.rotation_euler = (Vector(to) - thing.location).to_track_quat('-Z', 'Y').to_euler()


def lamp(at, size, power, color, to=(0, 0, 1.45)):
    light = bpy.data.lights.new('l', 'AREA')
    light.size, light.energy, light.color = size, power, color
    thing = bpy.data.objects.new('l', light)
    thing.location = at
    scene.collection.objects.link(thing)
    aim(thing, to)


lamp((-1.5, -2.2, 2.6), 1.3, 62, (1, 0.95, 0.88))
lamp((2.2, -1.6, 1.5), 2.2, 16, (0.82, 0.95, 1))
lamp((1.5, 1.7, 2.4), 0.9, 44, (0.86, 1, 0.94))
lamp((-1.7, 1.5, 2.0), 0.9, 28, (1, 0.96, 0.9))
world = scene.world = bpy.data.worlds.new('w')
world.use_nodes = True
world.node_tree.nodes['Background'].inputs[0].default_value = linear('#e4f1ec')
world.node_tree.nodes['Background'].inputs[1].default_value = 0.42

views = {
    'whole': ((0.0, -4.2, 1.50), (-0.122, 0, 1.385), 0.86, 860 / 790),
    'face': ((0.0, -4.2, 1.62), (0.0, 0, 1.62), 0.34, 1),
}
eye_at, to, across, tall = views[view]
camera = bpy.data.cameras.new('c')
thing = bpy.data.objects.new('c', camera)
scene.collection.objects.link(thing)
scene.camera = thing
thing.location = eye_at
aim(thing, to)
camera.sensor_fit = 'HORIZONTAL'
camera.lens = camera.sensor_width * (Vector(eye_at) - Vector(to)).length / across

r, c = scene.render, scene.cycles
r.engine, r.film_transparent = 'CYCLES', True
c.samples, c.use_denoising, c.use_adaptive_sampling = int(samples), False, True
c.adaptive_threshold = 0.012
c.max_bounces, c.sample_clamp_indirect = 6, 2
r.resolution_x, r.resolution_y = int(width), int(int(width) * tall)
r.threads_mode, r.threads = 'FIXED', 6
scene.view_settings.view_transform = 'Filmic'
scene.view_settings.look = 'Medium High Contrast'
scene.view_settings.exposure = 0.05
r.image_settings.file_format, r.image_settings.color_mode = 'PNG', 'RGBA'
r.filepath = os.path.abspath(target) + '.png'
bpy.ops.render.render(write_still=True)

from PIL import Image

done = Image.open(r.filepath)
if target.endswith('.webp'):
    done.save(target, quality=86, method=6)
    os.remove(r.filepath)
