/**
 * Makes the pictures of the recipes: `npx tsx scripts/pictures/kitchen/render.ts [part of an id …]`.
 * Finished ones are skipped; what is made waits in `.cache/kitchen` until `publish.ts` takes it.
 * `--draft` makes quick small ones for a look, `--again` makes finished ones too, `--jobs=6`.
 */
import { fork } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { markOf, plans, published, quality } from './order';
import { cache } from './store';

const args = process.argv.slice(2),
  names = args.filter((a) => !a.startsWith('--'));
const flag = (name: string) => args.find((a) => a.startsWith(`--${name}`));
const draft = !!flag('draft'),
  jobs = Number(flag('jobs')?.split('=')[1] ?? 6),
  every = Number(flag('every')?.split('=')[1] ?? 1);
const folder = join(cache, draft ? 'drafts' : 'pictures');
mkdirSync(folder, { recursive: true });

const done = (id: string, mark: string) => {
  if (flag('again')) return false;
  const note = join(folder, `${id}.mark`);
  return (
    (!draft && published()[id] === mark) ||
    (existsSync(note) && readFileSync(note, 'utf8') === mark)
  );
};
const queue = plans()
  .filter(({ id }) => !names.length || names.some((n) => id.includes(n)))
  .filter((_, i) => i % every === 0)
  .map((plan) => ({ plan, mark: markOf(plan) }))
  .filter(({ plan, mark }) => !done(plan.id, mark))
  // Recipes without any picture come first.
  .sort((a, b) => Number(!!published()[a.plan.id]) - Number(!!published()[b.plan.id]));
console.log(`${queue.length} pictures to make`);

let made = 0;
const start = Date.now(),
  total = queue.length;
for (let i = 0; i < Math.min(jobs, total); i++) {
  const worker = fork(join(import.meta.dirname, 'worker.ts'), { execArgv: process.execArgv });
  let mark = '';
  worker.on('message', ({ id, error }: { id?: string; error?: string }) => {
    if (error) console.error(`${id}: ${error}`);
    else if (id) {
      writeFileSync(join(folder, `${id}.mark`), mark);
      made++;
      if (!draft || made === total)
        console.log(`${made}/${total} ${id} ${Math.round((Date.now() - start) / 1000)} s`);
    }
    const next = queue.shift();
    if (!next) return void worker.disconnect();
    mark = next.mark;
    worker.send({
      plan: next.plan,
      target: join(folder, next.plan.id),
      ...(draft ? { width: 480, samples: 12 } : quality),
    });
  });
}
