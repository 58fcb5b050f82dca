import { readdirSync } from 'node:fs';
import { run, runTogether } from './run.mjs';

if (!process.argv.includes('--built')) run('expo', ['export', '--platform', 'web']);

const phones = ['--platform', 'android', '--platform', 'ios', '--output-dir', 'e2e/dist'];
await runTogether([
  // A development build keeps React's warnings, and the gallery's journey fails on any of them.
  ['expo', 'export', 'gallery', '--platform', 'web', '--dev', '--no-minify'],
  // Node cannot run the bytecode of phones.
  ['expo', 'export', ...phones, '--no-bytecode', '--no-minify'],
]);
if (process.exitCode) process.exit();

const journeys = readdirSync('e2e').filter((name) => name.endsWith('.test.ts'));
run('tsx', ['--test', ...journeys.map((name) => `e2e/${name}`)]);
