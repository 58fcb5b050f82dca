import { ESLint } from 'eslint';
import { run } from './run.mjs';

const sortImports = { fix: true, ruleFilter: ({ ruleId }) => ruleId === 'import/order' };
await ESLint.outputFixes(await new ESLint(sortImports).lintFiles('.'));
run('prettier', ['--write', '--list-different', '.']);
