import { readFileSync } from 'node:fs';

/** Reads a file of an installed package. */
export function readPackageFile(path: string): Buffer {
  // In the development server, `tsx` adds a query to the path.
  const [file = ''] = require.resolve(path).split('?');
  return readFileSync(file);
}
