const { readFileSync } = require('node:fs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withStorybook } = require('@storybook/react-native/metro/withStorybook');
const { kitIndex } = require('./tools/expo/directImports');
const { withOptimisations } = require('./tools/expo/withOptimisations');

const config = withOptimisations(getDefaultConfig(__dirname));
config.resolver.blockList = [config.resolver.blockList ?? [], /\/service\/.*/, /\/e2e\/.*/, /\.test\.tsx?$/].flat();
// Transformed files depend on the build's settings and on the kit's index, so a change to either invalidates the cache.
config.cacheVersion = JSON.stringify([getConfig(__dirname).exp, readFileSync(kitIndex, 'utf8')]);

module.exports = withStorybook(config, { enabled: process.env.EXPO_PUBLIC_CATALOGUE === 'true' });
