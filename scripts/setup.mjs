// Installs what is missing, so that one command suffices on a fresh machine.
// Plain JavaScript without imports from outside: it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
const [major, minor] = process.versions.node.split('.').map(Number);
const [leastMajor, leastMinor] = engines.node.replace('>=', '').split('.').map(Number);
if (major < leastMajor || (major === leastMajor && minor < leastMinor)) {
  console.error(
    `This needs Node.js ${leastMajor}.${leastMinor} or newer, and you have ${process.versions.node}: get it from https://nodejs.org.`,
  );
  process.exit(1);
}

/** Who only runs the application can do without the tools, and gets them as npm is set. */
const starting = process.argv.includes('--start');

/** npm writes the second list only when an installation is complete. */
const listed = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
const installed = listed('node_modules/.package-lock.json');
const complete = Object.entries(listed('package-lock.json')).every(
  ([place, { version, optional, devOptional, dev }]) =>
    place === '' ||
    optional ||
    devOptional ||
    (dev && starting) ||
    installed[place]?.version === version,
);

if (!complete) {
  console.log('Installing packages…');
  const options = ['--no-audit', '--no-fund', '--loglevel=error'];
  if (!starting) options.push('--include=dev');
  const result = spawnSync('npm', ['ci', ...options], { stdio: 'inherit' });
  if (result.status !== 0) process.exit(result.status ?? 1);
}

const has = (...names) => names.some((name) => spawnSync('which', [name]).status === 0);

/** What the tests run in; `packages` are those of Debian. */
const browsers = [
  {
    name: 'Chromium',
    packages: ['chromium', 'fonts-liberation'],
    ready: () =>
      process.env.CHROMIUM
        ? existsSync(process.env.CHROMIUM)
        : has('chromium', 'chromium-browser', 'google-chrome'),
  },
  {
    name: 'WebKit, the engine of Safari',
    packages: ['webkit2gtk-driver', 'xvfb'],
    ready: () => has('WebKitWebDriver') && has('Xvfb'),
  },
  { name: 'Firefox', packages: ['firefox-esr'], ready: () => has('firefox-esr', 'firefox') },
];

if (process.argv.includes('--browser')) {
  const missing = browsers.filter(({ ready }) => !ready());
  if (missing.length && has('apt-get')) {
    const apt = (...args) => {
      const root = process.getuid() === 0;
      const options = ['-o', 'DPkg::Lock::Timeout=300', ...args];
      return spawnSync(root ? 'apt-get' : 'sudo', root ? options : ['apt-get', ...options], {
        stdio: ['inherit', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
    };
    apt('update');
    for (const { name, packages } of missing) {
      console.log(`Installing ${name}…`);
      apt('install', '-y', '--no-install-recommends', ...packages);
    }
  }
  for (const { name, packages } of missing.filter(({ ready }) => !ready()))
    console.error(`${name} could not be installed. Debian has it as ${packages.join(' and ')}.`);
  // Most tests need it; those in the other engines tell themselves that they could not run.
  if (!browsers[0].ready()) {
    console.error('Install Chromium yourself, or name your browser in the setting CHROMIUM.');
    process.exit(1);
  }
}
