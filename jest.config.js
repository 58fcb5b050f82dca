const ignored = ['/node_modules/', '/dist/', '/e2e/'];

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      testPathIgnorePatterns: [...ignored, '/demo-server/', '\\.web\\.test\\.'],
      setupFiles: ['./test/setup.ts'],
    },
    {
      displayName: 'browser',
      preset: 'jest-expo/web',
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
