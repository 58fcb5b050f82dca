import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { run } from './run.mjs';

run('expo', ['export']);

// The native projects are made from the configuration and never committed. Making them in a
// folder of their own proves that it works, and leaves the workspace as it is.
const folder = mkdtempSync(join(tmpdir(), 'tarvilo-native-'));
try {
  for (const name of ['package.json', 'app.config.ts', '.env', 'assets', 'plugins']) {
    cpSync(name, join(folder, name), { recursive: true });
  }
  for (const name of ['node_modules', 'base', 'ui-kit'])
    symlinkSync(resolve(name), join(folder, name));
  run('expo', ['prebuild', '--no-install'], { cwd: folder, env: { ...process.env, CI: '1' } });
  for (const project of ['android/app/build.gradle', 'ios/Podfile']) {
    if (!existsSync(join(folder, project))) throw new Error(`${project} was not generated.`);
  }
} finally {
  rmSync(folder, { recursive: true });
}
