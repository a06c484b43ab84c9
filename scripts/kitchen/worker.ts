// Cooks, photographs and develops one dish after another, as the parent process hands them out.
import { spawn } from 'node:child_process';
import { rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { develop } from './develop';
import { type Mesh, sheet } from './geometry';
import type { Plan } from './plan';
import { cook, type Scene } from './scene';

export interface Order {
  plan: Plan;
  /** Path without `.webp`. */
  target: string;
  width: number;
  samples: number;
}

/** One line of JSON, then the raw numbers of every mesh. */
async function save(scene: Scene, file: string) {
  const table = sheet(
    2,
    2,
    (u, v) => [(u - 0.5) * 300, (v - 0.5) * 300, 0],
    () => scene.table,
    'table',
  );
  const meshes = [...scene.meshes, table];
  const items = [...scene.items, { mesh: meshes.length - 1, pos: [0, 0, 0], quat: [0, 0, 0, 1] }];
  const head = {
    view: scene.view,
    items,
    meshes: meshes.map((m) => ({
      look: m.look,
      points: m.verts.length / 3,
      quads: m.faces.length / 4,
    })),
  };
  const rgba = ({ colors }: Mesh) => {
    const out = new Float32Array((colors.length / 3) * 4).fill(1);
    for (let i = 0, j = 0; i < colors.length; i += 3, j += 4) {
      out[j] = colors[i]!;
      out[j + 1] = colors[i + 1]!;
      out[j + 2] = colors[i + 2]!;
    }
    return out;
  };
  const blocks = meshes.flatMap((m) => [
    new Float32Array(m.verts),
    new Int32Array(m.faces),
    rgba(m),
  ]);
  await writeFile(
    file,
    Buffer.concat([
      Buffer.from(`${JSON.stringify(head)}\n`),
      ...blocks.map((a) => Buffer.from(a.buffer)),
    ]),
  );
}

// One Blender for all pictures: starting it costs as much as a third of a picture.
const blender = spawn(
  'blender',
  [
    '-b',
    '--factory-startup',
    '--python-exit-code',
    '1',
    '-P',
    join(import.meta.dirname, 'cycles.py'),
  ],
  { stdio: ['pipe', 'pipe', 'inherit'] },
);
blender.on('exit', (status) => {
  if (status) process.exit(1);
});
process.on('disconnect', () => {
  blender.kill();
  process.exit(0);
});
let taken = () => {};
createInterface(blender.stdout).on('line', (line) => {
  if (line === 'DONE') taken();
});
function photograph(job: (string | number)[]) {
  blender.stdin.write(`${JSON.stringify(job)}\n`);
  return new Promise<void>((resolve) => {
    taken = resolve;
  });
}

async function picture({ plan, target, width, samples }: Order) {
  const file = join(tmpdir(), `kitchen-${process.pid}`);
  await save(await cook(plan), file);
  const glass = plan.vessel === 'glass' || plan.vessel === 'jar';
  await photograph([file, file, samples * (glass ? 3 : 1), width]);
  await develop(file, target);
  for (const end of ['', '-image.png', '-albedo.png', '-normal.png'])
    await rm(file + end, { force: true });
}

process.on('message', (order: Order) => {
  picture(order).then(
    () => process.send!({ id: order.plan.id }),
    (error: Error) =>
      process.send!({ id: order.plan.id, error: error.message.split('\n').slice(0, 6).join('\n') }),
  );
});
process.send!({});
