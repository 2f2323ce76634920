import { once } from 'node:events';
import { readFile, stat } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { startTool } from '../prepare.mjs';
import { serviceUrl } from './ports.mjs';

/** Exports a project for browsers and phones. Returns the folder for browsers and the size of each Hermes bundle. */
export async function build(project, folder) {
  const phoneFolder = `${folder}-phones`;
  // Not together: the platforms would share one count of modules, and the size of a browser's bundle would depend on
  // which of them is quicker.
  await exportFor(['web'], project, folder);
  await exportFor(['android', 'ios'], project, phoneFolder);

  const { fileMetadata } = JSON.parse(await readFile(join(phoneFolder, 'metadata.json'), 'utf8'));
  const sizeOf = async (platform) => (await stat(join(phoneFolder, fileMetadata[platform].bundle))).size;
  return { folder, bytecode: { android: await sizeOf('android'), ios: await sizeOf('ios') } };
}

async function exportFor(platforms, project, folder) {
  const chosen = platforms.flatMap((platform) => ['--platform', platform]);
  // With source maps, Hermes moves the debug information out of the bytecode, as it does in a release build.
  const expo = startTool('expo', ['export', ...chosen, '--source-maps', '--output-dir', folder], {
    cwd: resolve(project),
    env: { LOCAL_SERVICE: serviceUrl, EXPO_PUBLIC_BENCH_SERVICE: serviceUrl },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const [status] = await once(expo, 'exit');
  if (status !== 0) throw new Error(`The export of ${project} failed`);
}
