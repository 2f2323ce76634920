// Plain JavaScript for whatever Node a new machine has: it runs before anything is installed.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Puts the project's own tools, and its own Node, first on the PATH. */
export const environment = {
  ...process.env,
  PATH: resolve(root, 'node_modules/.bin') + delimiter + process.env.PATH,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  STORYBOOK_DISABLE_TELEMETRY: '1',
};

/** On Windows the tools are .cmd scripts, which need a shell. */
const spawnOptions = { cwd: root, env: environment, stdio: 'inherit', shell: process.platform === 'win32' };

/** Starts one of the project's tools. `env` adds to the environment. */
export const startTool = (command, args, { env, ...options } = {}) =>
  spawn(command, args, { ...spawnOptions, ...options, env: { ...environment, ...env } });

/** Installs the packages unless they already match the lock file, and runs codegen. */
export function prepare() {
  if (isInstalled()) return run('npm', ['run', '--silent', 'codegen']);
  console.log('Installing the packages. The first time, this can take some minutes.');
  run('npm', ['ci', '--no-audit', '--no-fund']); // runs codegen too, see "prepare" in package.json
}

/** Compares versions, since every checkout changes file dates. Optional packages may be missing: they are per platform. */
function isInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(([path, { version, optional }]) =>
    path in installed ? installed[path].version === version : path === '' || optional,
  );
}

function packagesIn(lockFile) {
  const path = resolve(root, lockFile);
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {};
}

function run(command, args) {
  const { status } = spawnSync(command, args, spawnOptions);
  if (status !== 0) process.exit(status ?? 1);
}
