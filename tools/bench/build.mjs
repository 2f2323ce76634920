import { once } from 'node:events';
import { readFile, stat } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { startTool } from '../prepare.mjs';
import { serviceUrl } from './ports.mjs';

/** Exports a project for all three platforms. Returns its folder and the size of each Hermes bundle. */
export async function build(project, folder) {
  // With source maps, Hermes moves the debug information out of the bytecode, as it does in a release build.
  const expo = startTool('expo', ['export', '--platform', 'all', '--source-maps', '--output-dir', folder], {
    cwd: resolve(project),
    env: { LOCAL_SERVICE: serviceUrl, EXPO_PUBLIC_BENCH_SERVICE: serviceUrl },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const [status] = await once(expo, 'exit');
  if (status !== 0) throw new Error(`The export of ${project} failed`);

  const { fileMetadata } = JSON.parse(await readFile(join(folder, 'metadata.json'), 'utf8'));
  const sizeOf = async (platform) => (await stat(join(folder, fileMetadata[platform].bundle))).size;
  return { folder, bytecode: { android: await sizeOf('android'), ios: await sizeOf('ios') } };
}
