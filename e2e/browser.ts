import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function findChromium(): string {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const found =
    process.env.CHROMIUM_PATH ??
    folders.flatMap((folder: string) => names.map((name) => join(folder, name))).find(existsSync);
  if (!found) throw new Error('No Chromium on the PATH. Install it, or set CHROMIUM_PATH.');
  return found;
}

export function openBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: findChromium(), args: ['--disable-quic'] });
}

/**
 * Runs in the page before the app starts. The app then skips the walkthrough, as it does for a
 * returning guest.
 */
export function rememberGuest() {
  localStorage.setItem('persist:app', JSON.stringify({ hasSeenWalkthrough: 'true' }));
}
