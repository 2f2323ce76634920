const reactNative = require('@react-native/jest-preset/jest/resolver');
const reanimated = require('react-native-reanimated/jest/resolver');

/** These platform files need native modules that Jest lacks, so tests use their `.web` versions. */
const nativeOnly = [
  'monitoring',
  'push',
  'helpCentre',
  'engagement',
  'flags',
  'appUpdates',
  'formFile',
  'fileSize',
  'storeReview',
  'splashScreen',
  'unmonitoredFetch',
];
const nativeOnlyFile = new RegExp(`/src/platform/(${nativeOnly.join('|')})\\.ts$`);

module.exports = (request, options) => {
  const file = find(request, options);
  if (file.endsWith('/src/platform/settings.ts')) return `${__dirname}/settings.ts`;
  return file.replace(nativeOnlyFile, '/src/platform/$1.web.ts');
};

// Jest takes one resolver, so Reanimated's is chained to React Native's.
const find = (request, options) =>
  reanimated(request, {
    ...options,
    defaultResolver: (path, next) => reactNative(path, { ...next, defaultResolver: options.defaultResolver }),
  });
