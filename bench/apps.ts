import { type Browser, type CDPSession, type Page } from 'playwright-core';
import { rememberGuest } from '../e2e/browser';
import { serveBuild } from '../e2e/serve';

// Times differ between machines. So the benchmark compares the guest app with the smallest app that
// uses the same libraries. It measures them in turn, in the same run.

export const folders = { 'one screen': 'bench/one-screen/dist', 'guest app': 'dist' };

type AppName = keyof typeof folders;
export type PerApp<Value> = Record<AppName, Value>;

const names = Object.keys(folders) as AppName[];

export const screen = { width: 412, height: 892 };

/** The processor is slowed down by this factor, to be as slow as that of a cheap phone. */
const slowdown = 4;

const slowLine = { latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 750e3 / 8 };

export interface Visit {
  app: AppName;
  page: Page;
  devtools: CDPSession;
}

interface Turns {
  rounds: number;
  isLineSlow?: boolean;
}

/**
 * Opens an app and measures it. The browser has no cache, but it remembers that the guest has seen
 * the walkthrough.
 */
export async function visit<Value>(
  browser: Browser,
  app: AppName,
  isLineSlow: boolean,
  measure: (visit: Visit) => Promise<Value>,
): Promise<Value> {
  const served = await serveBuild(folders[app]);
  const context = await browser.newContext({ viewport: screen, baseURL: served.address });
  await context.addInitScript(rememberGuest);
  // Playwright reads everything that the page logs. This slows the app down, but guests have no
  // Playwright. So the page logs nothing.
  await context.addInitScript('console.log = console.dir = () => {}');
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  if (isLineSlow) {
    await devtools.send('Network.emulateNetworkConditions', { offline: false, ...slowLine });
  }
  const found = await measure({ app, page, devtools });
  await context.close();
  await served.close();
  return found;
}

/** Runs `measure` in each app in turn, `rounds` times. */
export async function inTurn<Value>(
  browser: Browser,
  { rounds, isLineSlow = false }: Turns,
  measure: (visit: Visit) => Promise<Value>,
): Promise<PerApp<Value[]>> {
  const found: PerApp<Value[]> = { 'one screen': [], 'guest app': [] };
  for (let round = 0; round < rounds; round += 1) {
    for (const app of names) found[app].push(await visit(browser, app, isLineSlow, measure));
  }
  return found;
}
