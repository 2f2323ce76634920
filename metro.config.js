const { readFileSync } = require('node:fs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withStorybook } = require('@storybook/react-native/metro/withStorybook');
const { ownIndexes } = require('./tools/expo/directImports');
const { withOptimisations } = require('./tools/expo/withOptimisations');

const config = withOptimisations(getDefaultConfig(__dirname));
config.resolver.blockList = [config.resolver.blockList ?? [], /\/service\/.*/, /\/e2e\/.*/, /\.test\.tsx?$/].flat();
// Transformed files depend on the build's settings and on our indexes, so a change to any of them invalidates the cache.
const indexes = [...ownIndexes.values()].map((index) => readFileSync(index, 'utf8'));
config.cacheVersion = JSON.stringify([getConfig(__dirname).exp, indexes]);

module.exports = withStorybook(config, { enabled: process.env.EXPO_PUBLIC_CATALOGUE === 'true' });
