import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser } from 'playwright-core';
import { openBrowser, rememberGuest } from '../e2e/browser';
import { serveBuild } from '../e2e/serve';
import { judge } from './judge';
import { measureResults } from './results';

// Absolute times differ from machine to machine, so the app is always measured beside the smallest
// app with the same libraries, turn by turn in the same go.

const most = 1.25;
const rounds = 9;
const slowdown = 4;

const apps = {
  'one screen': { folder: 'bench/one-screen/dist', usable: 'text="Row 1"' },
  'guest app': { folder: 'dist', usable: 'text="Madhuvanta"' },
};

type AppName = keyof typeof apps;
const names = Object.keys(apps) as AppName[];

/** The scripts that the page itself names; what is fetched later does not delay the first screen. */
function initialScript(folder: string): number {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return [...page.matchAll(/<script[^>]+src="([^"]+)"/g)]
    .map(([, address = '']) => gzipSync(readFileSync(join(folder, address))).length)
    .reduce((sum, size) => sum + size, 0);
}

async function firstScreen(browser: Browser, address: string, usable: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 412, height: 892 } });
  await context.addInitScript(rememberGuest);
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(usable).first().waitFor();
  const elapsed = await page.evaluate(() => performance.now());
  await context.close();
  return elapsed;
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? NaN;

async function measureStart() {
  const browser = await openBrowser();
  const times: Record<AppName, number[]> = { 'one screen': [], 'guest app': [] };
  const served = await Promise.all(names.map((name) => serveBuild(apps[name].folder)));
  for (let round = 0; round < rounds; round += 1) {
    for (const [index, name] of names.entries()) {
      const { address = '' } = served[index] ?? {};
      times[name].push(await firstScreen(browser, address, apps[name].usable));
    }
  }
  await browser.close();
  await Promise.all(served.map(({ close }) => close()));
  return times;
}

/** The guest app as a multiple of the one-screen app. */
function compare(name: string, unit: string, values: Record<AppName, number>, isTime: boolean) {
  const parts = names.map((app) => `${app} ${Math.round(values[app])} ${unit}`);
  const value = values['guest app'] / values['one screen'];
  judge({ name, value, goal: most, isTime, details: `(${parts.join(', ')})` });
}

async function run() {
  const sizes = {
    'one screen': initialScript(apps['one screen'].folder) / 1000,
    'guest app': initialScript(apps['guest app'].folder) / 1000,
  };
  compare('script before the first screen', 'kB gzip', sizes, false);

  const times = await measureStart();
  const medians = {
    'one screen': median(times['one screen']),
    'guest app': median(times['guest app']),
  };
  compare('first screen usable', 'ms', medians, true);

  await measureResults();
}

void run();
