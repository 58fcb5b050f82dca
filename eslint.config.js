const { readdirSync } = require('node:fs');
const expo = require('eslint-config-expo/flat');

const features = readdirSync('app/features', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map((entry) => entry.name);

// A folder may import only from folders to its right: registry -> features -> core -> state -> lib
// -> ui-kit and base.
const layers = [
  { target: './base', from: ['./app', './ui-kit'] },
  { target: './ui-kit', from: ['./app', './base'] },
  { target: './app/lib', from: ['./app/state', './app/core', './app/features', './app/registry'] },
  { target: './app/state', from: ['./app/core', './app/features', './app/registry'] },
  { target: './app/core', from: ['./app/features', './app/registry'] },
  { target: './app/features', from: './app/registry' },
  { target: './app', from: './demo-server' },
  { target: ['./app', './gallery'], from: './base', except: ['./index.ts'] },
  { target: './app', from: './ui-kit', except: ['./index.ts'] },
  ...features.map((name) => ({
    target: `./app/features/${name}`,
    from: './app/features',
    except: [`./${name}`, ...features.map((other) => `./${other}/index.ts`)],
    message:
      'Features import other features only from their index. Put shared code into core, state or lib.',
  })),
];

// Features import shared things from these two index files. Files in `core`, `state` and `lib` must
// import each thing from its own file, because the index files import these folders.
const barrels = [
  [
    '#/core/constants',
    'lib/(hooks|images|texts|theme|utils)/|core/(places/PlacesHelper|components/CustomModal)$',
  ],
  [
    '#/core/components',
    'core/components/(CustomError|DotLoader|FBottomSheet|FRenderHTML|LoadingSpinner|ModalSheet)$|' +
      'core/components/(RatingBar|SafeAreaWrapper|SearchFS|TabPages)$|core/sign-in/Login(Sheet|Ui|View)$',
  ],
];

const forFeatures = {
  files: ['app/features/**'],
  rules: restrictImports([
    ...barrels.map(([barrel, modules]) => ({
      regex: `^#/(${modules})`,
      message: `Features import this from ${barrel}.`,
    })),
    {
      regex: '^#/state/store/storeRef$',
      message: 'Components use the store through #/state/store/hooks, sagas through their effects.',
    },
  ]),
};
const belowFeatures = {
  files: ['app/{core,state,lib}/**'],
  ignores: ['**/*.test.*'],
  rules: restrictImports([
    {
      group: barrels.map(([barrel]) => barrel),
      message: 'Import the single file: the barrel imports this one.',
    },
  ]),
};

function restrictImports(patterns) {
  return { 'no-restricted-imports': ['error', { patterns }] };
}

// Packages first, then the app's files from the farthest to the nearest, each group in alphabetical
// order.
const importOrder = {
  groups: [['builtin', 'external'], 'internal', 'parent', ['sibling', 'index']],
  pathGroups: [
    { pattern: '#test/**', group: 'internal', position: 'after' },
    { pattern: '#/**', group: 'internal' },
  ],
  pathGroupsExcludedImportTypes: [],
  alphabetize: { order: 'asc', caseInsensitive: true },
};

module.exports = [
  { ignores: ['**/dist/', 'android/', 'ios/', '.expo/', '**/*.json'] },
  ...expo,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      eqeqeq: ['error', 'smart'],
      'import/no-cycle': ['error', { ignoreExternal: true, disableScc: true }],
      'import/no-restricted-paths': ['error', { zones: layers }],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-explicit-any': 'error',
      'import/order': ['error', importOrder],
    },
  },
  forFeatures,
  { files: ['app/features/**/*.test.*'], rules: { 'no-restricted-imports': 'off' } },
  belowFeatures,
  {
    files: ['test/**', 'app/lib/fonts.web.ts'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  { files: ['*.config.js'], languageOptions: { globals: { __dirname: true, __filename: true } } },
];
