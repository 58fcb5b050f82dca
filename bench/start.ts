import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type PerApp, type Visit } from './apps';

/**
 * The size of the scripts in the page itself. Scripts loaded later do not delay the first screen.
 */
export function initialScript(folder: string): number {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return [...page.matchAll(/<script[^>]+src="([^"]+)"/g)]
    .map(([, address = '']) => gzipSync(readFileSync(join(folder, address))).length)
    .reduce((sum, size) => sum + size, 0);
}

/** The text that appears last on the first screen. */
const usable: PerApp<string> = { 'one screen': 'Row 1', 'guest app': 'Madhuvanta' };

export async function firstScreen({ app, page }: Visit): Promise<number> {
  await page.goto('/', { waitUntil: 'commit' });
  await page.getByText(usable[app], { exact: true }).first().waitFor();
  return page.evaluate(() => performance.now());
}
