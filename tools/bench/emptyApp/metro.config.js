const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withOptimisations } = require('../../expo/withOptimisations');

const packages = resolve(__dirname, '../../../node_modules');
const config = withOptimisations(getDefaultConfig(__dirname));
config.watchFolders = [packages];
config.resolver.nodeModulesPaths = [packages];
// The service's URL is compiled in, so files cached with another one must not be used.
config.cacheVersion = process.env.EXPO_PUBLIC_BENCH_SERVICE;

module.exports = config;
