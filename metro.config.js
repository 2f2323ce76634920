const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withStorybook } = require('@storybook/react-native/metro/withStorybook');

const config = getDefaultConfig(__dirname);
config.resolver.blockList = [config.resolver.blockList ?? [], /\/service\/.*/, /\/e2e\/.*/, /\.test\.tsx?$/].flat();
// A browser's bundle holds the build's settings: with others, nothing may come from the cache of an earlier build.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp);

module.exports = withStorybook(config, { enabled: process.env.EXPO_PUBLIC_CATALOGUE === 'true' });
