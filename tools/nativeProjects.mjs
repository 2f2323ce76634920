// Checks that both native projects can be generated, in a copy, so that the checkout stays clean.
import { spawnSync } from 'node:child_process';
import { cp, mkdir, symlink } from 'node:fs/promises';
import { join, resolve } from 'node:path';

const copy = process.argv[2];
await mkdir(copy, { recursive: true });
for (const part of [
  'app.config.ts',
  'package.json',
  'index.ts',
  'assets',
  'modules',
  'tools',
  'service',
  'src',
  'settings',
]) {
  await cp(resolve(part), join(copy, part), { recursive: true }).catch((error) => {
    if (error.code !== 'ENOENT') throw error;
  });
}
await symlink(resolve('node_modules'), join(copy, 'node_modules'), 'dir');
const { status } = spawnSync('expo', ['prebuild', '--no-install', '--platform', 'all'], {
  cwd: copy,
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
