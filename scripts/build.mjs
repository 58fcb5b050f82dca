import { checkNativeProjects } from './nativeProjects.mjs';
import { run } from './run.mjs';

run('expo', ['export']);
checkNativeProjects();
