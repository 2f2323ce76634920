const { readFileSync } = require('node:fs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withStorybook } = require('@storybook/react-native/metro/withStorybook');
const { kitIndex } = require('./tools/expo/directImports');

const config = getDefaultConfig(__dirname);
config.resolver.blockList = [config.resolver.blockList ?? [], /\/service\/.*/, /\/e2e\/.*/, /\.test\.tsx?$/].flat();
// Compiled files hold the build's settings and what the kit's index says: with others, nothing may come from the cache.
config.cacheVersion = JSON.stringify([getConfig(__dirname).exp, readFileSync(kitIndex, 'utf8')]);

module.exports = withStorybook(config, { enabled: process.env.EXPO_PUBLIC_CATALOGUE === 'true' });
