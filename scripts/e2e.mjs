import { readdirSync } from 'node:fs';
import { run } from './run.mjs';

// The tests sign in and book, so the apps must use the demo server, whatever `.env.local` contains.
process.env.EXPO_PUBLIC_API_HOST = '';

if (!process.argv.includes('--built')) run('expo', ['export', '--platform', 'web']);
// The gallery needs a development build. Its test fails if React logs a warning, and release builds
// log no warnings.
run('expo', ['export', '--platform', 'web', '--dev', '--no-minify'], { cwd: 'gallery' });
// Export plain JavaScript, because Node cannot run the bytecode that phones use.
const phones = ['--platform', 'android', '--platform', 'ios', '--output-dir', 'e2e/dist'];
run('expo', ['export', ...phones, '--no-bytecode', '--no-minify']);

const journeys = readdirSync('e2e').filter((name) => name.endsWith('.test.ts'));
run('tsx', ['--test', ...journeys.map((name) => `e2e/${name}`)]);
