/** Written in modules that Node alone would have to load; everything else in node_modules runs as it is. */
const modules = [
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
  'marked',
];

const shared = {
  transformIgnorePatterns: [
    `/node_modules/(?!(${modules.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/service/package.json'],
  resolver: '<rootDir>/tools/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/setup.js'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/endTimers.js', '<rootDir>/tools/jest/viewFlattening.ts'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@test/(.*)$': '<rootDir>/tools/jest/$1',
    // Its source, as Metro takes it: the worklets of its CommonJS build capture all of react-native.
    '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src/index.ts',
    // Their usual build is of .mjs files, which nothing transforms.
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
  projects: [
    project('ios', '<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'),
    // Plain functions are the same on both systems; what renders is not.
    project('android', '<rootDir>/{src,tools}/**/*.test.tsx'),
  ],
};
