/** Written in modules that Node alone would have to load; everything else in node_modules runs as it is. */
const modules = [
  'react-native',
  '@react-native',
  '@react-native-community',
  '@react-navigation',
  'expo',
  '@expo',
  '@expo-google-fonts',
  '@noble',
  '@shopify',
  'marked',
];

module.exports = {
  preset: 'jest-expo/ios',
  transformIgnorePatterns: [
    `/node_modules/(?!(${modules.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
  testMatch: ['<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/service/package.json'],
  resolver: '<rootDir>/tools/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/setup.js'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/endTimers.js'],
  moduleNameMapper: {
    // Their usual build is of .mjs files, which nothing transforms.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
};
