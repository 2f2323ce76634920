/** The kits below fail on import outside a phone; their browser versions do the same job in tests. */
const kitsOfPhones = ['monitoring', 'push', 'helpCentre', 'engagement', 'google', 'flags', 'appUpdates'];

module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/service/package.json'],
  resolver: '<rootDir>/tools/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/setup.js'],
  moduleNameMapper: {
    [`^(\\..*/platform/(${kitsOfPhones.join('|')}))$`]: '$1.web',
    '\\.svg$': '<rootDir>/tools/jest/svg.js',
  },
};
