// `npm test`: every check of the project.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { prepare, startTool } from './prepare.mjs';

const began = Date.now();
prepare();
const browser = findBrowser();

const temporary = await mkdtemp(join(tmpdir(), 'corvessa-'));
const outcomes = [];

const build = (platform, directory) =>
  step(`build for ${platform}`, 'expo', ['export', '--platform', platform, '--output-dir', directory]);

// These have no tight timeouts, so they can compete for the processor.
const [isBuilt] = await Promise.all([
  build('web', 'dist'),
  // Side by side, because most of a build is tree shaking, which uses one core.
  build('android', join(temporary, 'android')),
  build('ios', join(temporary, 'ios')),
  step('npm start', 'node', ['tools/checkStart.mjs']),
  step('types', 'tsc', ['--noEmit']),
  step('lint', 'oxlint', ['--type-aware', '--deny-warnings']),
  step('format', 'oxfmt', ['--check']),
  step('native projects', 'node', [
    '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
    'tools/nativeProjects.mjs',
    join(temporary, 'native'),
  ]),
]);
// These wait for timers and gestures, and would be flaky on a busy machine: each has it to itself.
await step('unit and component tests', 'jest', ['--silent']);
if (isBuilt) await step('journeys in a browser', 'playwright', ['test'], { BROWSER_PATH: browser });
await rm(temporary, { recursive: true, force: true });

const failed = outcomes.filter(({ passed }) => !passed);
for (const { name } of failed) console.log(`FAILED: ${name}`);
console.log(`${outcomes.length - failed.length} passed, ${failed.length} failed, in ${secondsSince(began)} s`);
process.exitCode = failed.length ? 1 : 0;

/** Resolves to whether the command passed. Its output is printed when it ends, so that parallel steps don't mix. */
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
  console.log(`\n=== ${name}: ${passed ? 'passed' : 'FAILED'} (${secondsSince(started)} s)`);
  console.log(Buffer.concat(output).toString().trim());
  return passed;
}

function secondsSince(time) {
  return Math.round((Date.now() - time) / 1000);
}
