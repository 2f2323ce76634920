const { getDefaultConfig } = require('expo/metro-config');
const { withStorybook } = require('@storybook/react-native/metro/withStorybook');

const config = getDefaultConfig(__dirname);
config.resolver.blockList = [config.resolver.blockList ?? [], /\/service\/.*/, /\/e2e\/.*/, /\.test\.tsx?$/].flat();

module.exports = withStorybook(config, { enabled: process.env.EXPO_PUBLIC_CATALOGUE === 'true' });
