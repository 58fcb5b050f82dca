import { runTogether } from './run.mjs';

runTogether([
  // Check all platforms, because `.web` and `.ios` files are only used with their own
  // configuration.
  ...['android', 'ios', 'web'].map((platform) => ['tsc', '-p', `tsconfig.${platform}.json`]),
  ['eslint', '--max-warnings', '0', '.'],
  ['prettier', '--check', '--log-level', 'warn', '.'],
  ['knip'],
]);
