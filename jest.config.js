// Tests use the same switches as the bundler.
process.loadEnvFile('.env');

const { transformIgnorePatterns } = require('jest-expo/android/jest-preset');

// These packages contain only ES modules, which Jest must convert.
const asModules = 'stringify-entities|character-entities|@iconify-icons';
const readableByJest = transformIgnorePatterns.map((pattern) =>
  pattern.replace('(?!(', `(?!(${asModules}|`),
);

const shortPaths = { '^#/(.*)$': '<rootDir>/app/$1', '^#test/(.*)$': '<rootDir>/test/$1' };

const ignored = ['/node_modules/', '/dist/', '/e2e/'];

module.exports = {
  // Run with `--silent=false` to see the app's logs.
  silent: true,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      resolver: 'react-native-worklets/jest/resolver.js',
      // The phone versions of these packages are ES modules, which Jest cannot read.
      moduleNameMapper: {
        ...shortPaths,
        '^immer$': require.resolve('immer'),
        '^react-redux$': require.resolve('react-redux'),
      },
      transformIgnorePatterns: readableByJest,
      testPathIgnorePatterns: [...ignored, '/demo-server/', '\\.web\\.test\\.'],
      setupFiles: ['<rootDir>/test/setup.ts'],
      setupFilesAfterEnv: ['<rootDir>/test/patience.ts'],
    },
    {
      displayName: 'browser',
      preset: 'jest-expo/web',
      moduleNameMapper: shortPaths,
      transformIgnorePatterns: readableByJest,
      globals: { IS_REACT_NATIVE_TEST_ENVIRONMENT: true },
      testMatch: ['**/*.web.test.ts?(x)'],
      testPathIgnorePatterns: ignored,
    },
    {
      displayName: 'demo server',
      preset: 'jest-expo/node',
      testMatch: ['<rootDir>/demo-server/**/*.test.ts'],
      testPathIgnorePatterns: ignored,
    },
  ],
};
