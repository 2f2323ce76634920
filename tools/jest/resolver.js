const reactNative = require('@react-native/jest-preset/jest/resolver');
const reanimated = require('react-native-reanimated/jest/resolver');

/** The kits below fail on import outside a phone; their browser versions do the same job in tests. */
const kitsOfPhones = [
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
];
const phoneKit = new RegExp(`/src/platform/(${kitsOfPhones.join('|')})\\.ts$`);

module.exports = (request, options) => {
  const file = find(request, options);
  if (file.endsWith('/src/platform/settings.ts')) return `${__dirname}/settings.ts`;
  return file.replace(phoneKit, '/src/platform/$1.web.ts');
};

// The animation library resolves its own files in tests and would drop React Native's rules otherwise.
const find = (request, options) =>
  reanimated(request, {
    ...options,
    defaultResolver: (path, next) => reactNative(path, { ...next, defaultResolver: options.defaultResolver }),
  });
