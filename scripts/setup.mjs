// Installs what is missing, so that one command suffices on a fresh machine.
// Plain JavaScript without imports from outside: it runs before anything is installed.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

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

if (process.argv.includes('--browser') && !browser()) {
  console.log('Installing Chromium…');
  const root = process.getuid?.() === 0;
  const apt = (...args) =>
    execFileSync(root ? 'apt-get' : 'sudo', root ? args : ['apt-get', ...args], {
      stdio: ['inherit', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  try {
    apt('update');
    apt('install', '-y', '--no-install-recommends', 'chromium', 'fonts-liberation');
  } catch {
    console.error('Install Chromium yourself, or name your browser in the setting CHROMIUM.');
    process.exit(1);
  }
}

function browser() {
  if (process.env.CHROMIUM) return existsSync(process.env.CHROMIUM);
  return ['chromium', 'chromium-browser', 'google-chrome'].some(
    (name) => spawnSync('which', [name]).status === 0,
  );
}
