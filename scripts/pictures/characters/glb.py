"""Writes both characters that show the exercises:

    HUMAN_DATA=<open human data> python3 scripts/pictures/characters/glb.py public/assets/motion3d

Others of human.py's PEOPLE are written when they are named after the folder.

Needs numpy, scipy and pillow. The data is the CC0 base mesh with its shapes, skin weights and eyes.

Compact without a decoder: short integers for normals, texture points and weights (KHR_mesh_quantization).
Positions stay in metres, so a program can read muscles and hems straight from the points.
"""

import io, json, struct, sys
import numpy as np
from PIL import Image
import human
from mesh import normals, rgb


def write(path, parts, h):
    """parts: name -> (mesh, picture as JPEG bytes, roughness)."""
    blob, views, accessors = bytearray(), [], []

    def view(data, **more):
        while len(blob) % 4:
            blob.append(0)
        views.append(dict(buffer=0, byteOffset=len(blob), byteLength=len(data), **more))
        blob.extend(data)
        return len(views) - 1

    def accessor(a, kind, component, stride=None, **more):
        pad = a if not stride else np.pad(a, ((0, 0), (0, stride // a.itemsize - a.shape[1])))
        accessors.append(
            dict(
                bufferView=view(
                    pad.tobytes(), **({'byteStride': stride, 'target': 34962} if stride else {})
                ),
                componentType=component,
                count=len(a),
                type=kind,
                **more,
            )
        )
        return len(accessors) - 1

    nodes = [dict(name='character', children=[1])]  # a plain node above the bones
    for n in h.names:
        m = h.bones[n] if h.parent[n] is None else np.linalg.inv(h.bones[h.parent[n]]) @ h.bones[n]
        nodes.append(
            dict(
                name=n,
                translation=m[:3, 3].round(6).tolist(),
                rotation=quaternion(m[:3, :3]),
                children=[],
            )
        )
        if h.parent[n]:
            nodes[1 + h.names.index(h.parent[n])]['children'].append(1 + h.names.index(n))
    for n in nodes:
        n.get('children') or n.pop('children', None)
    inverse = np.array([np.linalg.inv(h.bones[n]).T for n in h.names], np.float32)
    doc = dict(
        asset=dict(version='2.0', copyright='CC0 1.0'),
        scene=0,
        scenes=[dict(nodes=[0])],
        nodes=nodes,
        extensionsUsed=['KHR_mesh_quantization'],
        extensionsRequired=['KHR_mesh_quantization'],
        skins=[
            dict(
                joints=list(range(1, len(h.names) + 1)),
                skeleton=1,
                inverseBindMatrices=accessor(inverse.reshape(-1, 16), 'MAT4', 5126),
            )
        ],
        meshes=[],
        materials=[],
        textures=[],
        images=[],
        samplers=[dict(magFilter=9729, minFilter=9987)],
    )
    for k, (name, (mesh, jpeg, rough)) in enumerate(parts.items()):
        at = mesh['at'].astype(np.float32)
        _, first, same = np.unique(
            at.round(5), axis=0, return_index=True, return_inverse=True
        )  # one normal across texture seams
        n = normals(at[first].astype(float), [[same[i] for i in f] for f in mesh.faces])[same]
        bones = np.argsort(-mesh['w'], 1)[:, :4]
        w = np.take_along_axis(mesh['w'], bones, 1)
        w = w / w.sum(1, keepdims=True) * 255
        q = np.round(w)
        q[:, 0] += 255 - q.sum(1)  # the four weights add up exactly
        uv = mesh['uv'] % 1.0000001 * [1, -1] + [0, 1] if name != 'hair' else mesh['uv']
        if name == 'hair':
            uv = (uv - uv.min(0)) / np.maximum(np.ptp(uv, 0), 1)
        triangles = np.array(
            [(f[0], f[i], f[i + 1]) for f in mesh.faces for i in range(1, len(f) - 1)]
        )
        assert len(at) < 65536
        doc['meshes'].append(
            dict(
                name=name,
                primitives=[
                    dict(
                        material=k,
                        indices=accessor(
                            triangles.astype(np.uint16).reshape(-1, 1), 'SCALAR', 5123
                        ),
                        attributes=dict(
                            POSITION=accessor(
                                at, 'VEC3', 5126, 12, min=at.min(0).tolist(), max=at.max(0).tolist()
                            ),
                            NORMAL=accessor(
                                np.round(n * 32767).astype(np.int16),
                                'VEC3',
                                5122,
                                8,
                                normalized=True,
                            ),
                            TEXCOORD_0=accessor(
                                np.round(uv.clip(0, 1) * 65535).astype(np.uint16),
                                'VEC2',
                                5123,
                                4,
                                normalized=True,
                            ),
                            JOINTS_0=accessor(
                                np.where(q > 0, bones, 0).astype(np.uint8), 'VEC4', 5121, 4
                            ),
                            WEIGHTS_0=accessor(
                                q.astype(np.uint8), 'VEC4', 5121, 4, normalized=True
                            ),
                        ),
                    )
                ],
            )
        )
        doc['images'].append(dict(mimeType='image/jpeg', bufferView=view(jpeg)))
        doc['textures'].append(dict(source=k, sampler=0))
        doc['materials'].append(
            dict(
                name=name,
                pbrMetallicRoughness=dict(
                    baseColorTexture=dict(index=k), metallicFactor=0, roughnessFactor=rough
                ),
            )
        )
        nodes.append(dict(name=name, mesh=k, skin=0))
        doc['scenes'][0]['nodes'].append(len(nodes) - 1)
    while len(blob) % 4:
        blob.append(0)
    doc.update(accessors=accessors, bufferViews=views, buffers=[dict(byteLength=len(blob))])
    text = json.dumps(doc, separators=(',', ':')).encode()
    text += b' ' * (-len(text) % 4)
    with open(path, 'wb') as f:
        f.write(
            struct.pack('<4sII', b'glTF', 2, 28 + len(text) + len(blob))
            + struct.pack('<I4s', len(text), b'JSON')
            + text
            + struct.pack('<I4s', len(blob), b'BIN\0')
            + blob
        )


def quaternion(m):
    from scipy.spatial.transform import Rotation

    return Rotation.from_matrix(m).as_quat().round(7).tolist()


def jpeg(pixels, quality=84):
    out = io.BytesIO()
    Image.fromarray(pixels).save(out, 'JPEG', quality=quality, optimize=True)
    return out.getvalue()


if __name__ == '__main__':
    folder, *names = sys.argv[1:]
    for name in names or ('female', 'male'):
        h = human.Human(name)
        dark = np.tile((rgb(h.look['hair']) * 120).astype(np.uint8), (8, 8, 1))
        write(
            f'{folder}/human-{name}.glb',
            {
                'body': (h.dress(), jpeg(h.paint(2048)), 0.7),
                'hair': (h.hair(), jpeg(h.strands(), 92), 0.6),
                'eyes': (h.fit('eyes', 'eyes'), jpeg(h.iris()), 0.15),
                'lashes': (h.lashes(), jpeg(dark), 0.9),
            },
            h,
        )
