import { loadEnvFile } from 'node:process';
import { run } from './run.mjs';

// Both apps are built with the same switches.
loadEnvFile('.env');
run('expo', ['export', '--platform', 'web'], { cwd: 'bench/one-screen' });
if (!process.argv.includes('--built')) run('expo', ['export', '--platform', 'web']);
run('tsx', ['bench/run.ts', ...process.argv.slice(2)]);
