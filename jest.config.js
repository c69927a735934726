/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{src,local,scripts}/**/*.test.{js,ts,tsx}'],
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
  },
  setupFiles: ['<rootDir>/jest.setup.js'],
  // On a busy machine the first screen of a file takes a while.
  testTimeout: 20_000,
  transformIgnorePatterns: [
    '/node_modules/(?!(.*react-native.*|@react-navigation|expo.*|@expo.*|jose|@noble|lottie.*|@lottiefiles|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities)/)',
  ],
};
