import { existsSync } from 'node:fs';
import { loadEnvFile } from 'node:process';
import { run } from './run.mjs';

const isBuilt = process.argv.includes('--built');
if (isBuilt && !existsSync('dist/index.html')) {
  console.error('There is no build in dist. Run "npm run build" first, or leave out --built.');
  process.exit(1);
}

// Load `.env`, so that both apps are built with the same bundler settings.
loadEnvFile('.env');
run('expo', ['export', '--platform', 'web'], { cwd: 'bench/one-screen' });
if (!isBuilt) run('expo', ['export', '--platform', 'web']);
run('tsx', ['bench/run.ts', ...process.argv.slice(2)]);
