const { readdirSync } = require('node:fs');
const expo = require('eslint-config-expo/flat');

const features = readdirSync('app/features', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map((entry) => entry.name);

// Imports run downwards only: registry -> features -> core -> ui-kit and base.
const layers = [
  { target: './base', from: ['./app', './ui-kit'] },
  { target: './ui-kit', from: ['./app', './base'] },
  { target: './app/core', from: ['./app/features', './app/registry'] },
  { target: './app/features', from: './app/registry' },
  { target: './app', from: './demo-server' },
  { target: ['./app', './gallery'], from: './base', except: ['./index.ts'] },
  { target: './app', from: './ui-kit', except: ['./index.ts'] },
  ...features.map((name) => ({
    target: `./app/features/${name}`,
    from: './app/features',
    except: [`./${name}`, ...features.map((other) => `./${other}/index.ts`)],
    message: "A feature reads another one's index only; what both need lies in app/core.",
  })),
];

module.exports = [
  { ignores: ['**/dist/', 'android/', 'ios/', '.expo/', '**/*.json'] },
  ...expo,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      eqeqeq: ['error', 'smart'],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': ['error', { zones: layers }],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-explicit-any': 'error',
    },
  },
  { files: ['test/**'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { files: ['*.config.js'], languageOptions: { globals: { __dirname: true, __filename: true } } },
];
