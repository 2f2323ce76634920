/** Packages that ship ES modules or untranspiled source. The rest of node_modules isn't transformed. */
const transformedPackages = [
  'react-native',
  '@react-native',
  '@react-native-community',
  '@react-navigation',
  'expo',
  '@expo',
  '@expo-google-fonts',
  '@gorhom',
  '@noble',
  '@shopify',
  'd3-path',
  'd3-shape',
  'marked',
  'qr',
  'yoga-layout',
];

const shared = {
  transformIgnorePatterns: [
    `/node_modules/(?!(${transformedPackages.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/service/package.json'],
  resolver: '<rootDir>/tools/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/setup.js'],
  setupFilesAfterEnv: [
    '<rootDir>/tools/jest/endTimers.js',
    '<rootDir>/tools/jest/viewFlattening.ts',
    '<rootDir>/tools/jest/patience.ts',
  ],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@test/(.*)$': '<rootDir>/tools/jest/$1',
    // Use the source, as Metro does: the worklets of the CommonJS build capture all of react-native.
    '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src/index.ts',
    // The default build of these is .mjs, which Jest doesn't transform.
    '^(d3-path|d3-shape)$': '<rootDir>/node_modules/$1/dist/$1.js',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
};

const project = (system, tests) => ({
  ...shared,
  displayName: system,
  preset: `jest-expo/${system}`,
  globals: { testedSystem: system },
  testMatch: [tests],
});

module.exports = {
  // A screen's test with the real client takes some seconds on a busy machine; the default is five.
  testTimeout: 20_000,
  // On a busy machine a worker's process takes a second or two to free its memory after it has exited. With the
  // default of half a second, Jest reports that as a leak.
  workerGracefulExitTimeout: 5000,
  // Each test file leaves some of the app's modules in its worker's memory. Eight workers would use up 24 GB.
  workerIdleMemoryLimit: '2GB',
  projects: [
    project('ios', '<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'),
    // Only tests that render run twice: plain functions behave the same on both platforms.
    project('android', '<rootDir>/{src,tools}/**/*.test.tsx'),
  ],
};
