// `npm test`: everything that proves the app. What doesn't depend on one another runs side by side.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { prepare, startTool } from './prepare.mjs';

prepare();
const browser = findBrowser();

const temporary = await mkdtemp(join(tmpdir(), 'corvessa-'));
const outcomes = [];

await Promise.all([
  step('types', 'tsc', ['--noEmit']),
  step('lint', 'oxlint', ['--type-aware', '--deny-warnings']),
  step('format', 'oxfmt', ['--check']),
  step('native projects', 'node', [
    '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
    'tools/nativeProjects.mjs',
    join(temporary, 'native'),
  ]),
]);
await step('unit and component tests', 'jest', ['--silent']);
await step('builds for browser, Android and iOS', 'expo', ['export', '--platform', 'all', '--output-dir', 'dist']);
await step('journeys in a browser', 'playwright', ['test'], { BROWSER_PATH: browser });
await rm(temporary, { recursive: true, force: true });

const failed = outcomes.filter(({ passed }) => !passed);
for (const { name } of failed) console.log(`FAILED: ${name}`);
console.log(`${outcomes.length - failed.length} passed, ${failed.length} failed`);
process.exitCode = failed.length ? 1 : 0;

/** Runs one command and prints what it said once it ends, so that commands side by side stay readable. */
async function step(name, command, args, extra = {}) {
  const started = Date.now();
  const output = [];
  const child = startTool(command, args, {
    env: { CI: 'true', NO_COLOR: '1', ...extra },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
  const passed = await new Promise((resolve) => {
    child.on('error', (error) => {
      output.push(Buffer.from(String(error)));
      resolve(false);
    });
    child.on('close', (code) => resolve(code === 0));
  });
  outcomes.push({ name, passed });
  console.log(`\n=== ${name}: ${passed ? 'passed' : 'FAILED'} (${Math.round((Date.now() - started) / 1000)} s)`);
  console.log(Buffer.concat(output).toString().trim());
}
