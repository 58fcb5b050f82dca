import { runTogether } from './run.mjs';

runTogether([
  // A `.web` file and its callers only meet in the browser's pass, a `.ios` file in that of iOS.
  ...['android', 'ios', 'web'].map((platform) => ['tsc', '-p', `tsconfig.${platform}.json`]),
  ['eslint', '--max-warnings', '0', '.'],
  ['prettier', '--check', '--log-level', 'warn', '.'],
  ['knip'],
]);
