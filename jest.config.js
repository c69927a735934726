/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{src,local}/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
  },
  setupFiles: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.*react-native.*|@react-navigation|expo.*|@expo.*|jose|lottie.*|@lottiefiles|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities)/)',
  ],
};
