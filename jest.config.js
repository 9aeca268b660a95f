const preset = require('jest-expo/jest-preset');

// These publish ES modules for React Native, which Jest can't run as they are.
const esm = 'react-redux|@reduxjs/toolkit|immer|redux|redux-thunk|reselect';
const transformIgnorePatterns = preset.transformIgnorePatterns.map((pattern) =>
  pattern.replace('(?!(', `(?!(${esm}|`),
);

const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@backend/(.*)$': '<rootDir>/backend/$1',
};

/** @type {import('jest').Config} */
module.exports = {
  // The first run transforms React Native while a test waits for it.
  testTimeout: 60_000,
  projects: [
    {
      // Plain TypeScript: no React Native is loaded, so a file costs a few milliseconds.
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,backend}/**/*.test.ts'],
      moduleNameMapper,
      // Build settings are read through a module that is published as it was written.
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
    },
    {
      displayName: 'components',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      moduleNameMapper,
      setupFiles: ['<rootDir>/jest.setup.js'],
      transformIgnorePatterns,
    },
  ],
};
