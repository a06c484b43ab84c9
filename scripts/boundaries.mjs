// Guards who may import whom. Only what a file needs to load counts: types cost nothing, and what
// is fetched on first use (`import()`) comes when everything is there.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { parseSync } from 'vite';

/** A room imports only from the rooms above it; those in one line may use each other. */
const order = [
  ['ground'],
  ['device'],
  ['language'],
  ['kit'],
  ['logbook'],
  ['cloud'],
  ['modules'],
  ['offline'],
  // The rooms of the application.
  ['training', 'life', 'nutrition', 'recipes', 'agenda', 'motion3d'],
  ['rewards'],
  ['progress'],
  ['home'],
  ['settings'],
  ['admin', 'developer', 'info'],
  ['shell'],
  ['rooms.ts'],
  ['main.ts'],
];
const rank = (file) => order.findIndex((rooms) => rooms.includes(room(file)));
const room = (file) => file.split('/')[1];
const isApplication = (file) =>
  rank(file) >= rank('src/training/') && rank(file) <= rank('src/settings/');

/** Plain functions over plain records: they know no page and no account. */
const isRules = (file) => /^src\/(ground|logbook)\//.test(file) || /-core(\/|\.ts$)/.test(file);
const isLogbook = (file) => file.startsWith('src/logbook/');
const isPage = (file) => /^src\/(kit|cloud|shell)\//.test(file);

const sources = readdirSync('src', { recursive: true })
  .map((name) => `src/${name.replaceAll('\\', '/')}`)
  .filter((name) => /\.ts$/.test(name) && !/\.(test|bench)\.ts$/.test(name));

const found = (path) =>
  [path, `${path}.ts`, `${path}/index.ts`].find((name) => /\.\w+$/.test(name) && existsSync(name));

/** What a file loads when the types are gone, at once and on first use. */
function imports(file) {
  const text = readFileSync(file, 'utf8');
  const { staticImports, staticExports, dynamicImports } = parseSync(file, text).module;
  const path = (name) =>
    name.startsWith('.') ? (found(normalize(join(dirname(file), name))) ?? name) : name;
  const later = dynamicImports.map(({ moduleRequest: { start, end } }) =>
    text.slice(start + 1, end - 1),
  );
  const names = [
    ...staticImports
      .filter(({ start }) => !/^import\s+type\b/.test(text.slice(start, start + 20)))
      .map(({ moduleRequest }) => moduleRequest.value),
    ...staticExports.flatMap(({ entries }) =>
      entries.flatMap(({ moduleRequest, isType }) =>
        moduleRequest && !isType ? [moduleRequest.value] : [],
      ),
    ),
  ];
  return { atOnce: [...new Set(names.map(path))], later: later.map(path) };
}
const all = new Map(sources.map((file) => [file, imports(file)]));
const graph = new Map([...all].map(([file, { atOnce }]) => [file, atOnce]));

const knowsShell = (file) => /^src\/(shell\/|main\.ts|rooms\.ts)/.test(file);
const isShell = (file) => file.startsWith('src/shell/');

/** Everything that loads with a file, itself included. */
function loads(file) {
  const all = new Set([file]);
  for (const each of all) for (const next of graph.get(each) ?? []) all.add(next);
  return [...all];
}

const faults = [];
for (const [file, { atOnce, later }] of all) {
  if (rank(file) < 0) faults.push(`${file} lies in a room that has no place in the order`);
  const fault = (name, why) => faults.push(`${file} imports ${name}: ${why}`);
  for (const name of [...atOnce, ...later]) {
    if (/^node:|^(server|scripts|tests|functions)\//.test(name))
      fault(name, 'that does not exist in a browser');
    if (isShell(name) && !knowsShell(file))
      fault(name, 'rooms reach it through src/modules/app.ts');
  }
  for (const name of atOnce) {
    if (!name.startsWith('src/') || isShell(name)) continue;
    const page = isRules(file) && !isRules(name) && loads(name).find(isPage);
    const back = isLogbook(file) && !isLogbook(name) && loads(name).find(isLogbook);
    if (page) fault(name, `rules know no page and no account, and this loads ${page}`);
    else if (back)
      fault(name, `what the logbook is made of does without it, and this loads ${back}`);
    // Rules may use each other's, and the logbook is put together from those of every room, so the
    // rooms of the application know all of them.
    else if (
      rank(name) > rank(file) &&
      (!isRules(file) || room(file) === 'ground') &&
      !(isRules(name) && isApplication(name) && isApplication(file))
    )
      fault(name, `${room(file)} comes before ${room(name)} in the order`);
  }
}

/** Files that need each other to load; each circle is named once, by its shortest way round. */
function circles() {
  const known = new Set();
  const wayBack = (start) => {
    const before = new Map([[start, undefined]]);
    for (const file of before.keys())
      for (const next of graph.get(file) ?? []) {
        if (next === start) {
          const way = [];
          for (let at = file; at; at = before.get(at)) way.unshift(at);
          return way;
        }
        if (!before.has(next)) before.set(next, file);
      }
    return [];
  };
  return sources.flatMap((file) => {
    const way = known.has(file) ? [] : wayBack(file);
    for (const passed of way) known.add(passed);
    return way.length ? [`a circle: ${[...way, file].join(' → ')}`] : [];
  });
}
faults.push(...circles());

/** All styles end up on one page: a name that two folders give a look gets a bit of both. */
const looks = new Map();
for (const name of readdirSync('src', { recursive: true })) {
  const file = `src/${name.replaceAll('\\', '/')}`;
  if (!file.endsWith('.css')) continue;
  const rules = readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\//g, '');
  for (const [, selectors] of rules.matchAll(/([^{}]+)\{/g))
    for (const selector of selectors.split(',').map((part) => part.trim())) {
      // The kit gives the first look, and a room may add to it.
      if (/^\.[\w-]+$/.test(selector) && !file.startsWith('src/kit/'))
        looks.set(selector, (looks.get(selector) ?? new Set()).add(dirname(file)));
      if (/[+~] (\*|:not)/.test(selector))
        faults.push(
          `${file}: ${selector} could be any neighbour, so each change has the browser look at all`,
        );
    }
}
for (const [name, folders] of looks)
  if (folders.size > 1) faults.push(`${name} is styled in ${[...folders].join(' and in ')}`);

for (const fault of faults) console.log(fault);
process.exit(faults.length ? 1 : 0);
