# Blender side: reads scene files, lights the table and renders; one line of JSON in for each picture,
# one line out when it is there.
import bpy, json, math, os, sys
from array import array

#         roughness, gloss coat, bump depth, bump scale, light passing through
LOOKS = {
    'food': (.55, .0, .05, 8, 0), 'smooth': (.4, .1, .0, 1, 0), 'moist': (.36, .15, .05, 7, 0), 'wet': (.22, .4, .03, 5, 0), 'sauce': (.2, .35, .08, 4, 0),
    'cream': (.35, .1, .0, 1, 0), 'leaf': (.42, .1, .08, 5, .35), 'glaze': (.28, .35, .0, 1, 0), 'iron': (.45, .1, .04, 20, 0),
    'wood': (.55, .0, .05, 6, 0), 'table': (.85, .0, .0, 1, 0), 'glass': (.02, .0, .0, 1, 0), 'dough': (.7, .0, .02, 5, 0), 'cloth': (.9, .0, .0, 1, 0), 'steel': (.38, .0, .0, 1, 0),
}
def material(look):
    rough, coat, bump, scale, through = LOOKS[look]
    m = bpy.data.materials.new(look); m.use_nodes = True
    n, link = m.node_tree.nodes, m.node_tree.links.new
    s = n['Principled BSDF']
    color, info, hsv = n.new('ShaderNodeVertexColor'), n.new('ShaderNodeObjectInfo'), n.new('ShaderNodeHueSaturation')
    color.layer_name = 'paint'
    vary = n.new('ShaderNodeMapRange'); vary.inputs[3].default_value, vary.inputs[4].default_value = .88, 1.1
    link(info.outputs['Random'], vary.inputs[0]); link(vary.outputs[0], hsv.inputs['Value'])
    link(color.outputs[0], hsv.inputs['Color']); link(hsv.outputs[0], s.inputs['Base Color'])
    s.inputs['Roughness'].default_value = rough
    s.inputs['Clearcoat'].default_value = coat; s.inputs['Clearcoat Roughness'].default_value = .12
    if look == 'steel': s.inputs['Metallic'].default_value = 1
    if bump:
        noise, b, pos = n.new('ShaderNodeTexNoise'), n.new('ShaderNodeBump'), n.new('ShaderNodeTexCoord')
        noise.inputs['Scale'].default_value = scale; noise.inputs['Detail'].default_value = 0
        b.inputs['Distance'].default_value = bump; b.inputs['Strength'].default_value = .6
        link(pos.outputs['Object'], noise.inputs['Vector']); link(noise.outputs[0], b.inputs['Height']); link(b.outputs[0], s.inputs['Normal'])
    if look == 'glass': # clear pane with reflections: no slow refraction
        clear, shine, mix, edge = n.new('ShaderNodeBsdfTransparent'), n.new('ShaderNodeBsdfGlossy'), n.new('ShaderNodeMixShader'), n.new('ShaderNodeLayerWeight')
        shine.inputs['Roughness'].default_value = .08; edge.inputs[0].default_value = .5; clear.inputs[0].default_value = (.96, .98, .98, 1)
        soft = n.new('ShaderNodeMath'); soft.operation = 'POWER'; soft.inputs[1].default_value = 3 # shine at the edges only
        link(edge.outputs['Facing'], soft.inputs[0]); link(soft.outputs[0], mix.inputs[0]); link(clear.outputs[0], mix.inputs[1]); link(shine.outputs[0], mix.inputs[2])
        link(mix.outputs[0], n['Material Output'].inputs[0])
    if through:
        t, add = n.new('ShaderNodeBsdfTranslucent'), n.new('ShaderNodeMixShader')
        add.inputs[0].default_value = through
        link(hsv.outputs[0], t.inputs[0]); link(s.outputs[0], add.inputs[1]); link(t.outputs[0], add.inputs[2])
        link(add.outputs[0], n['Material Output'].inputs[0])
    return m
def photograph(source, target, samples, width, threads=1):
    with open(source, 'rb') as f:
        head = json.loads(f.readline())
        def block(kind, n):
            a = array(kind); a.frombytes(f.read(n * 4)); return a
        raw = [(block('f', m['points'] * 3), block('i', m['quads'] * 4), block('f', m['points'] * 4)) for m in head['meshes']]

    bpy.ops.wm.read_factory_settings(use_empty=True)
    scene = bpy.context.scene

    materials = {}

    def build(info, points, quads, paint):
        m = bpy.data.meshes.new('m')
        m.vertices.add(info['points']); m.vertices.foreach_set('co', points)
        m.loops.add(len(quads)); m.loops.foreach_set('vertex_index', quads)
        m.polygons.add(info['quads'])
        m.polygons.foreach_set('loop_start', array('i', range(0, len(quads), 4)))
        m.polygons.foreach_set('loop_total', array('i', [4]) * info['quads'])
        m.polygons.foreach_set('use_smooth', array('b', [1]) * info['quads'])
        m.attributes.new('paint', 'FLOAT_COLOR', 'POINT').data.foreach_set('color', paint)
        look = info['look']
        if look not in materials: materials[look] = material(look)
        m.materials.append(materials[look]); m.update(calc_edges=True)
        return m
    meshes = [build(i, *r) for i, r in zip(head['meshes'], raw)]
    for i in head['items']:
        o = bpy.data.objects.new('o', meshes[i['mesh']]); scene.collection.objects.link(o)
        o.location = i['pos']; o.rotation_mode = 'QUATERNION'; x, y, z, w = i['quat']; o.rotation_quaternion = (w, x, y, z)

    def aim(o, at):
        from mathutils import Vector
        o.rotation_euler = (Vector(at) - o.location).to_track_quat('-Z', 'Y').to_euler()
    def lamp(pos, size, power, color):
        l = bpy.data.lights.new('l', 'AREA'); l.size = size; l.energy = power; l.color = color
        o = bpy.data.objects.new('l', l); o.location = pos; scene.collection.objects.link(o); aim(o, (0, 0, 0))
    lamp((-34, 26, 36), 17, 90000, (1, .87, .70))   # one warm window, behind left; a single lamp keeps noise low
    w = scene.world = bpy.data.worlds.new('w'); w.use_nodes = True
    w.node_tree.nodes['Background'].inputs[0].default_value = (.93, .95, 1, 1); w.node_tree.nodes['Background'].inputs[1].default_value = .5; w.cycles.sampling_method = 'NONE'

    cam = bpy.data.cameras.new('c'); o = bpy.data.objects.new('c', cam); scene.collection.objects.link(o); scene.camera = o
    v = head['view']
    d, tilt = v['distance'], math.radians(v['tilt'])
    turn = math.radians(v['turn'])
    o.location = (d * math.cos(tilt) * math.sin(turn), -d * math.cos(tilt) * math.cos(turn), d * math.sin(tilt) + v['height']); aim(o, (0, 0, v['height']))
    cam.lens = 85; cam.dof.use_dof = True; cam.dof.focus_distance = d - 3; cam.dof.aperture_fstop = v['blur']

    c = scene.cycles; scene.render.engine = 'CYCLES'
    c.samples = int(samples); c.use_adaptive_sampling = False; c.use_denoising = False
    c.max_bounces = 6; c.diffuse_bounces = 1; c.glossy_bounces = 1; c.transmission_bounces = 6; c.sample_clamp_indirect = 3; c.sample_clamp_direct = 8
    c.caustics_reflective = c.caustics_refractive = False; c.blur_glossy = 1
    r = scene.render
    r.resolution_x = int(width); r.resolution_y = int(width) * 2 // 3; r.threads_mode = 'FIXED'; r.threads = int(threads)
    scene.view_settings.view_transform = 'Raw'; scene.view_settings.exposure = -2
    # Three passes for develop.ts: the picture, the plain colours and the surface directions.
    layer = scene.view_layers[0]; layer.cycles.denoising_store_passes = True
    scene.use_nodes = True; t = scene.node_tree; t.nodes.clear()
    src, out = t.nodes.new('CompositorNodeRLayers'), t.nodes.new('CompositorNodeOutputFile')
    out.base_path = '/'; out.format.file_format = 'PNG'; out.format.color_depth = '16'; out.format.compression = 0; out.format.color_mode = 'RGB'; out.file_slots.clear()
    for name, socket in ('image', 'Image'), ('albedo', 'Denoising Albedo'), ('normal', 'Denoising Normal'):
        out.file_slots.new(f'{target[1:]}-{name}#'); plug = src.outputs[socket]
        if name == 'normal': # from -1..1 to 0..1
            add = t.nodes.new('CompositorNodeMixRGB'); add.blend_type = 'ADD'; add.inputs[2].default_value = (1, 1, 1, 1)
            t.links.new(plug, add.inputs[1]); plug = add.outputs[0]
        t.links.new(plug, out.inputs[-1])
    bpy.ops.render.render()
    for name in 'image', 'albedo', 'normal': os.replace(f'{target}-{name}1.png', f'{target}-{name}.png')

for line in sys.stdin:
    photograph(*json.loads(line))
    print('\nDONE', flush=True)
