// Runs every test, names those that only passed when they were tried again, and closes with one line
// that tells how many passed and failed.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';

const report = '.cache/tests.json';
mkdirSync('.cache', { recursive: true });
rmSync(report, { force: true });
const { status } = spawnSync(
  'node_modules/.bin/vitest',
  ['run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`],
  { stdio: 'inherit' },
);
let passed = 0;
let failed = 0;
try {
  const { numPassedTests, numFailedTests, numFailedTestSuites, testResults } = JSON.parse(
    readFileSync(report, 'utf8'),
  );
  for (const { name, assertionResults } of testResults)
    for (const { status: ended, fullName, failureMessages } of assertionResults)
      if (ended === 'passed' && failureMessages.length > 0)
        console.log(
          `Needed a second try: ${relative('.', name)}, ${fullName}: ${failureMessages[0].split('\n')[0]}`,
        );
  passed = numPassedTests;
  // A file that could not even be read has no tests to count, yet it failed.
  failed = numFailedTests || (status === 0 ? 0 : Math.max(1, numFailedTestSuites));
} catch {
  failed = 1;
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(status === 0 && failed === 0 && passed > 0 ? 0 : 1);
