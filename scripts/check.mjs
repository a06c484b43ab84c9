// Everything that can be said of the code without running it, side by side.
import { spawn } from 'node:child_process';

const bin = (name) => `node_modules/.bin/${name}`;
const checks = {
  types: [bin('tsc'), ['-p', 'tsconfig.json']],
  'types of the offline worker': [bin('tsc'), ['-p', 'src/offline/tsconfig.json']],
  'types of the kitchen': [bin('tsc'), ['-p', 'scripts/pictures/kitchen/tsconfig.json']],
  'lint and format': [bin('biome'), ['ci', '--colors=off', '--max-diagnostics=50', '.']],
  boundaries: [process.execPath, ['scripts/boundaries.mjs']],
  'oldest browsers': [process.execPath, ['scripts/oldest-browsers.mjs']],
};

/**
 * Resolves on close, when both output streams have ended, so the output is whole. A failing check
 * resolves too, with its status: a rejection would make Promise.all give up on the reports of the
 * others.
 */
const run = ([command, args]) =>
  new Promise((done) => {
    const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    child.stdout.on('data', (part) => (output += part));
    child.stderr.on('data', (part) => (output += part));
    child.on('close', (status) => done({ status, output }));
  });

/**
 * All checks run at once, but the results keep the order of `checks`, whichever ends first.
 */
const results = await Promise.all(
  Object.entries(checks).map(async ([name, check]) => ({ name, ...(await run(check)) })),
);
for (const { name, status, output } of results) {
  console.log(`${status === 0 ? 'ok  ' : 'FAIL'} ${name}`);
  if (status !== 0) console.log(output);
}
// One failure is enough for status 1, after every report is printed.
process.exit(results.some(({ status }) => status !== 0) ? 1 : 0);
