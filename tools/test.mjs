/** Types, lint, headless play and play in a real Chromium: `npm test`. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installPackages, needChromium, run } from './setup.mjs';

installPackages();
needChromium();

const folder = mkdtempSync(join(tmpdir(), 'results-'));
const file = join(folder, 'results.json');
const broken = [
  ['type check', 'tsc'],
  ['lint', 'biome', 'check', '--error-on-warnings'],
  ['test run', 'vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${file}`],
].flatMap(([name, ...command]) => (run('npx', ['--no-install', ...command]) ? [name] : []));

let results = [];
try {
  results = JSON.parse(readFileSync(file, 'utf8')).testResults;
} catch {
  broken.push('report of the test run');
}
rmSync(folder, { recursive: true, force: true });

const tests = results.flatMap(({ assertionResults }) => assertionResults);
const count = (status) => tests.filter((test) => test.status === status).length;
// A file that could not be read, or whose set-up failed, has no failed test of its own.
const unread = results.filter(
  ({ status, assertionResults }) => status === 'failed' && !assertionResults.some((test) => test.status === 'failed'),
).length;
const [passed, failed, skipped] = [
  count('passed'),
  count('failed') + unread,
  tests.length - count('passed') - count('failed'),
];

if (broken.length) console.log(`\nFailed: ${broken.join(', ')}.`);
console.log(`\n${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
process.exit(broken.length || failed || !passed ? 1 : 0);
