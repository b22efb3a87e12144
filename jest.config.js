const preset = require('jest-expo/android/jest-preset');

const [, {caller}] = preset.transform['\\.[jt]sx?$'];
const compile = more => ['<rootDir>/test/compile.js', {caller: {...caller, ...more}}];

module.exports = {
  // Checkouts of one machine share what is compiled.
  id: 'kelvadi',
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  setupFilesAfterEnv: ['./test/setup.ts'],
  testMatch: ['<rootDir>/{src,design-system,dev-backend}/**/*.test.{ts,tsx}'],
  // Longer than Testing Library waits, so that a failed search reports what it saw.
  testTimeout: 60_000,
  // A worker's memory grows with each file; a fresh one keeps a large run inside the machine's.
  workerIdleMemoryLimit: '1GB',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@brevant/design-system$': '<rootDir>/design-system/index.ts',
    '^@test/(.*)$': '<rootDir>/test/$1',
    '^@dev-backend/(.*)$': '<rootDir>/dev-backend/$1',
  },
  transform: {
    // For the phone's engine a default value counts as a parameter, and `it.each` goes by their number.
    '\\.test\\.tsx?$': compile({supportsReactCompiler: true}),
    '/(node_modules|dev-backend)/.+\\.m?[jt]sx?$': compile({engine: 'hermes', isNodeModule: true}),
    // Tests run what customers run: code for that engine that went through the React Compiler.
    '\\.m?[jt]sx?$': compile({engine: 'hermes', supportsReactCompiler: true}),
  },
  // Packages that ship code which Node cannot run as it is.
  transformIgnorePatterns: [
    'node_modules/(?!(jest-)?react-native|@react-native|expo|@expo|@react-navigation|@gorhom|@reduxjs|immer|react-redux|redux|@noble)',
  ],
};
