/*
 * Runs a script in a child Node process that loads the Metro config, asks it for transform options
 * and two module paths, and prints them as JSON next to the `EXPO_` variables. The test then
 * compares that JSON.
 */
import { execFileSync } from 'node:child_process';

/** Loads the project's real Metro config in a process of its own, as each build does. */
const script = `(async () => {
  const { transformer, resolver } = await require('./metro.config');
  const { transform } = await transformer.getTransformOptions();
  const context = { resolveRequest: () => ({ filePath: 'resolved by Metro' }) };
  const resolve = (name) => resolver.resolveRequest(context, name, 'ios').filePath;
  const flags = Object.fromEntries(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_')));
  console.log(JSON.stringify({ ...flags, ...transform, tag: resolve('graphql-tag'), other: resolve('react') }));
})()`;

test('every build is optimised, with nothing set by whoever starts it', () => {
  // The child's whole output is parsed, so anything else printed there while the config loads
  // would make `JSON.parse` throw.
  const config = JSON.parse(execFileSync(process.execPath, ['-e', script], { encoding: 'utf8' }));
  expect(config).toMatchObject({
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
    experimentalImportSupport: true,
    inlineRequires: true,
    tag: expect.stringMatching(/graphql-tag.lib.index\.js$/),
    other: 'resolved by Metro',
  });
});
