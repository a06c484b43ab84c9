"""Small tools for points, frames and meshes."""

import numpy as np


def unit(v):
    v = np.asarray(v, float)
    return v / (np.linalg.norm(v, axis=-1, keepdims=True) + 1e-12)


def smooth(a, b, x):
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)


def rgb(h):
    return np.array([int(h[i : i + 2], 16) for i in (1, 3, 5)]) / 255


def frame(y, z, at=(0, 0, 0)):
    """4x4 matrix whose Y axis runs along y, and whose Z axis lies as near z as it can."""
    y = unit(y)
    x = unit(np.cross(y, z))
    m = np.eye(4)
    m[:3, 0], m[:3, 1], m[:3, 2], m[:3, 3] = x, y, np.cross(x, y), at
    return m


def read_obj(path):
    """Points, texture points and faces by group; a face is a list of (point, texture point)."""
    v, vt, groups, group = [], [], {}, 'all'
    for line in open(path):
        p = line.split()
        if not p:
            continue
        if p[0] == 'v':
            v.append([float(x) for x in p[1:4]])
        elif p[0] == 'vt':
            vt.append([float(x) for x in p[1:3]])
        elif p[0] == 'g':
            group = p[1]
        elif p[0] == 'f':
            groups.setdefault(group, []).append(
                [tuple(int(i) - 1 for i in c.split('/')[:2]) for c in p[1:]]
            )
    return np.array(v) / 10, np.array(vt), groups


def fitted(path, base):
    """Points of a fitted piece (eyes, hair) on the body shape `base`."""
    out, scale, on = [], np.ones(3), False
    for line in open(path):
        p = line.split()
        if p and p[0][1:] == '_scale':
            k = 'xyz'.index(p[0][0])
            scale[k] = abs(base[int(p[1])][k] - base[int(p[2])][k]) * 10 / float(p[3])
        elif p and p[0] == 'verts':
            on = True
        elif on and len(p) == 1:
            out.append(base[int(p[0])])
        elif on and len(p) == 9:
            out.append(
                np.array(p[3:6], float) @ base[[int(i) for i in p[:3]]]
                + np.array(p[6:], float) * scale / 10
            )
        elif on and p and p[0] == 'delete_verts':
            break
    return np.array(out)


# ---------------------------------------------------------------- a mesh whose points carry any number of values
class Mesh:
    """`data` holds one row per point for every name; faces are lists of point numbers."""

    def __init__(self, data, faces):
        self.data, self.faces = data, faces

    def __getitem__(self, k):
        return self.data[k]

    def with_(self, **more):
        return Mesh({**self.data, **more}, self.faces)

    def cut(self, f):
        """The part where f > 0, with a clean edge along f = 0."""
        made, faces = {}, []

        def crossing(a, b):
            if f[a] == 0 or f[b] == 0:
                return a if f[a] == 0 else b
            return made.setdefault((min(a, b), max(a, b)), len(f) + len(made))

        for face in self.faces:
            if all(f[i] >= 0 for i in face):
                faces.append(face)
                continue
            if not any(f[i] > 0 for i in face):
                continue
            out = []
            for a, b in zip(face, face[1:] + face[:1]):
                if f[a] >= 0 and a not in out:
                    out.append(a)
                if (f[a] >= 0) != (f[b] >= 0) and (c := crossing(a, b)) not in out:
                    out.append(c)
            if len(out) > 2:
                faces.append(out)
        data = self.data
        if made:
            a, b = np.array(list(made)).T
            t = f[a] / (f[a] - f[b])
            data = {
                k: np.concatenate([v, v[a] + (v[b] - v[a]) * t.reshape(-1, *[1] * (v.ndim - 1))])
                for k, v in data.items()
            }
        used = np.unique(np.concatenate([np.array(f) for f in faces]))
        new = np.full(len(f) + len(made), -1)
        new[used] = np.arange(len(used))
        return Mesh({k: v[used] for k, v in data.items()}, [list(new[f]) for f in faces])

    def snap(self, f):
        """Cut along f = 0 after sliding nearby points onto that line, which avoids slivers and steps."""
        mesh, f = self.slide(f)
        return mesh.cut(f)

    def slide(self, f):
        """Nearby points moved along their edges onto the line f = 0; also gives the new f."""
        e = np.array([(a, b) for face in self.faces for a, b in zip(face, face[1:] + face[:1])])
        a, b = np.r_[e, e[:, ::-1]].T
        t = np.where(f[a] * f[b] < 0, f[a] / np.where(f[a] == f[b], 1, f[a] - f[b]), 1)
        order = np.argsort(-t)
        order = order[t[order] < 0.45]
        slide = np.full(len(f), -1)
        slide[a[order]] = order
        who = np.flatnonzero(slide >= 0)
        k = slide[who]
        data = {key: v.copy() for key, v in self.data.items()}
        for key, v in self.data.items():
            data[key][who] += (v[b[k]] - v[who]) * t[k].reshape(-1, *[1] * (v.ndim - 1))
        f = f.copy()
        f[who] = 0
        return Mesh(data, self.faces), f

    def rim(self):
        """Open edges, in the direction of their face."""
        edges = {(a, b) for f in self.faces for a, b in zip(f, f[1:] + f[:1])}
        return np.array([e for e in edges if e[::-1] not in edges])

    def __add__(self, other):
        n = len(self['uv'])
        return Mesh(
            {k: np.concatenate([v, other[k]]) for k, v in self.data.items()},
            self.faces + [[i + n for i in f] for f in other.faces],
        )


def normals(at, faces):
    n = np.zeros_like(at)
    for size in {len(f) for f in faces}:
        f = np.array([f for f in faces if len(f) == size])
        c = sum(
            np.cross(at[f[:, i]] - at[f[:, 0]], at[f[:, i + 1]] - at[f[:, 0]])
            for i in range(1, size - 1)
        )
        for i in range(size):
            np.add.at(n, f[:, i], c)
    return unit(n)


def neighbour_mean(faces, count):
    """Sparse matrix that replaces every point by the mean of its neighbours."""
    from scipy.sparse import coo_matrix, diags

    e = np.array([(f[i], f[i - 1]) for f in faces for i in range(len(f))])
    m = coo_matrix(
        (np.ones(len(e) * 2), (np.r_[e[:, 0], e[:, 1]], np.r_[e[:, 1], e[:, 0]])), (count, count)
    ).tocsr()
    m.data[:] = 1
    return diags(1 / np.maximum(np.asarray(m.sum(1)).ravel(), 1)) @ m


def tube(path, radius, side, sides=14):
    """A tube along a path; `side` is any direction across it."""
    path = np.asarray(path, float)
    along = unit(np.gradient(path, axis=0))
    x = unit(np.cross(np.cross(along, side), along))
    y = np.cross(along, x)
    a = np.linspace(0, 2 * np.pi, sides + 1)
    n, k = len(path), sides + 1
    ring = path[:, None] + np.broadcast_to(radius, n)[:, None, None] * (
        np.cos(a)[None, :, None] * x[:, None] + np.sin(a)[None, :, None] * y[:, None]
    )
    uv = np.stack(np.meshgrid(a / 6.283, np.linspace(0, 1, n)), 2).reshape(-1, 2)
    return Mesh(
        dict(at=ring.reshape(-1, 3), uv=uv, cloth=np.ones(n * k), rim=np.zeros(n * k)),
        [
            [i * k + j, i * k + j + 1, (i + 1) * k + j + 1, (i + 1) * k + j]
            for i in range(n - 1)
            for j in range(sides)
        ],
    )
