import { run } from './run.mjs';

// A `.web` file and its callers only meet in the browser's pass, a `.ios` file in that of iOS.
for (const platform of ['android', 'ios', 'web']) run('tsc', ['-p', `tsconfig.${platform}.json`]);
run('eslint', ['--max-warnings', '0', '.']);
run('prettier', ['--check', '--log-level', 'warn', '.']);
run('knip', []);
