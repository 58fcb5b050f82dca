import { loadProjectEnv } from '@expo/env';
import { writeLicences } from './licences.mjs';
import { checkNativeProjects } from './nativeProjects.mjs';
import { run } from './run.mjs';

run('expo', ['export']);
writeLicences('dist/licences.txt');
checkNativeProjects();

console.log('\nThe site is in dist, with the licences of all packages in dist/licences.txt.');
loadProjectEnv('.', { mode: 'production', silent: true });
if (!process.env.EXPO_PUBLIC_API_HOST)
  console.log('It is made for a demo server, because EXPO_PUBLIC_API_HOST is not set.');
