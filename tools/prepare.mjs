// Plain JavaScript for whatever Node a new machine has: it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, resolve } from 'node:path';

const root = resolve(import.meta.dirname ?? new URL('.', import.meta.url).pathname, '..');
const bin = resolve(root, 'node_modules/.bin');

/** The environment in which the project's own tools, and its own Node, are found first. */
export const environment = {
  ...process.env,
  PATH: bin + delimiter + process.env.PATH,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  STORYBOOK_DISABLE_TELEMETRY: '1',
};

/** Installs the packages when they are missing or older than the lock file, and makes the generated code. */
export function prepare() {
  const installed = resolve(root, 'node_modules/.package-lock.json');
  const isCurrent =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync(resolve(root, 'package-lock.json')).mtimeMs;
  if (isCurrent) return run('npm', ['run', '--silent', 'codegen']);
  console.log('Installing the packages. The first time, this can take some minutes.');
  run('npm', ['ci', '--no-audit', '--no-fund']); // ends with the generated code, see "prepare" in package.json
}

function run(command, args) {
  const { status } = spawnSync(command, args, {
    cwd: root,
    env: environment,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}
