const { dirname, join } = require('node:path');

/** The package's `main`, which phones would take, is CommonJS and pulls in a second, whole copy of `graphql`. */
const graphqlTag = join(dirname(require.resolve('graphql-tag/package.json')), 'lib/index.js');

/** The Metro settings that make bundles small and quick to start. The bench's empty app uses them too. */
function withOptimisations(config) {
  // Expo reads these two only from the environment, after it has loaded the Metro config. Set here, they hold for every
  // production bundle, whoever starts it: `expo export`, Gradle or Xcode.
  process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1';
  process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1';

  const { transformer, resolver } = config;
  return {
    ...config,
    transformer: {
      ...transformer,
      // A module runs when one of its exports is first used, not when it is imported: see docs/architecture.md.
      async getTransformOptions(...args) {
        const options = await transformer.getTransformOptions(...args);
        return { ...options, transform: { ...options.transform, inlineRequires: true } };
      },
    },
    resolver: {
      ...resolver,
      resolveRequest(context, name, platform) {
        if (name === 'graphql-tag') return { type: 'sourceFile', filePath: graphqlTag };
        return (resolver.resolveRequest ?? context.resolveRequest)(context, name, platform);
      },
    },
  };
}

module.exports = { withOptimisations };
