const sources = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/assets/$1',
};
const transformIgnorePatterns = [
  '/node_modules/(?!(.*react-native.*|@react-navigation|expo.*|@expo.*|jose|@noble|lottie.*|@lottiefiles|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities|test-renderer)/)',
];

/** @type {import('jest').Config} */
const browser = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{src,local,scripts}/**/!(*.phone).test.{js,ts,tsx}'],
  moduleNameMapper: { '^react-native$': 'react-native-web', ...sources },
  setupFiles: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns,
};

/**
 * The phone's own code with the packages that it uses, over native modules that work in memory.
 *
 * @type {import('jest').Config}
 */
const phone = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/**/*.phone.test.{ts,tsx}', '<rootDir>/src/app/allRoutes.test.tsx'],
  moduleNameMapper: {
    ...sources,
    // For the tests that both play.
    '^@testing-library/react$': '@testing-library/react-native',
    // These packages bring native modules for tests, which know nothing of this phone.
    '/mocks/(ExpoLocalization|ExpoLocation)$': '<rootDir>/src/platform/testing/$1',
  },
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/src/platform/testing/network.ts',
    '<rootDir>/src/platform/testing/nativeModules.ts',
  ],
  transformIgnorePatterns,
};

module.exports = {
  projects: [browser, phone],
  testSequencer: './scripts/lib/slowestFirst.js',
  // On a busy machine the first screen of a file takes a while.
  testTimeout: 20_000,
};
