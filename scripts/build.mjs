import { writeLicences } from './licences.mjs';
import { checkNativeProjects } from './nativeProjects.mjs';
import { run } from './run.mjs';

checkNativeProjects();
run('expo', ['export']);
writeLicences('dist/licences.txt');

console.log('\nThe site is in dist, with the licences of all packages in dist/licences.txt.');
