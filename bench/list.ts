import { type CDPSession, type Page } from 'playwright-core';
import { type PerApp, screen, type Visit } from './apps';

/**
 * In pixels per second. At this speed, guests can see the hotels, but they cannot read the texts.
 */
const speed = 2500;

interface List {
  open: (page: Page) => Promise<void>;
  /** The text at the end of the list. */
  lastText: string;
  /** The selector of the list's rows. */
  row: string;
}

/** Both lists have as many rows as a city can have hotels. */
const lists: PerApp<List> = {
  'one screen': {
    open: (page) => page.getByText('Row 1', { exact: true }).waitFor(),
    lastText: 'Row 500',
    row: '[role=heading]',
  },
  'guest app': {
    open: async (page) => {
      await page.getByRole('button', { name: 'Mahanagari', exact: true }).click();
      await page.getByText('Found 500 results').waitFor();
    },
    lastText: 'already sold out',
    row: '[data-testid="container-imageContainer"]',
  },
};

/**
 * Scrolls from the first row to the last. Returns the length of the fifth-longest task of the
 * page's main thread, in milliseconds. The four longest tasks do not count, because they may be
 * accidents.
 */
export async function scrollRows({ app, page, devtools }: Visit) {
  const { open, lastText, row } = lists[app];
  await showPhotos(page);
  await page.goto('/');
  await open(page);
  await page.waitForTimeout(2000);

  const stopTracing = await traceTasks(page);
  const end = page.getByText(lastText);
  let mostRows = 0;
  while ((await end.count()) === 0) {
    await scroll(devtools, 2 * speed);
    mostRows = Math.max(mostRows, await page.locator(row).count());
  }
  return { longTask: await stopTracing(), mostRows };
}

export const scroll = (devtools: CDPSession, distance: number) =>
  devtools.send('Input.synthesizeScrollGesture', {
    x: screen.width / 2,
    y: screen.height / 2,
    yDistance: -distance,
    speed,
    gestureSourceType: 'mouse',
  });

/** Starts a trace. The returned function ends it and returns the fifth-longest task (ms). */
export async function traceTasks(page: Page) {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel'] });
  return async () => taskLengths(await browser.stopTracing())[4] ?? 0;
}

/** The size in which the app loads pictures. */
const photo = { x: 0, y: 0, width: 412, height: 275 };

/**
 * Replaces the drawings of the demo server by a photo, because real hotels have photos. Browsers
 * draw SVG on the main thread, so the drawings would change the measured times.
 */
export async function showPhotos(page: Page) {
  await page.goto('/pictures/hotel/51001/0.svg');
  const body = await page.screenshot({ type: 'jpeg', clip: photo });
  await page.route('**/pictures/hotel/**', (route) =>
    route.fulfill({ body, contentType: 'image/jpeg' }),
  );
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /**
   * How long the thread worked on this task, in microseconds. The time in which the thread waited
   * for the processor is not included.
   */
  tdur?: number;
  args: { name?: string };
}

/** The tasks of the page's main thread in milliseconds, the longest first. */
function taskLengths(trace: Buffer): number[] {
  const { traceEvents: events }: { traceEvents: TraceEvent[] } = JSON.parse(trace.toString());
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const pages = new Set(
    events.filter(({ args }) => args.name === 'CrRendererMain').map((event) => threadOf(event)),
  );
  return events
    .filter((event) => event.name.endsWith('::RunTask') && pages.has(threadOf(event)))
    .map(({ tdur = 0 }) => tdur / 1000)
    .sort((a, b) => b - a);
}
