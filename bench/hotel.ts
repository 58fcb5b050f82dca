import { type CDPSession, type Page } from 'playwright-core';
import { type Visit } from './apps';
import { scroll, showPhotos, traceTasks } from './list';

/**
 * `visitHotels` measures how the memory grows during this many visits. It makes `firstHotels`
 * visits before, because the app keeps some data of the first hotels for good.
 */
const hotels = 30;
const firstHotels = 10;

const card = (page: Page) => page.getByTestId('button-hotelCard').filter({ visible: true });

const timeOf = async (page: Page, act: () => Promise<void>, end: RegExp) => {
  const start = await page.evaluate(() => performance.now());
  await act();
  await page.getByText(end).filter({ visible: true }).first().waitFor();
  return (await page.evaluate(() => performance.now())) - start;
};

const openResults = (page: Page) =>
  timeOf(
    page,
    () => page.getByRole('button', { name: 'Madhuvanta', exact: true }).click(),
    /price\/night/,
  );

const openHotel = (page: Page, index: number) =>
  timeOf(page, () => card(page).nth(index).click(), /^₹[\d,]+$/);

/** The time until the first hotel's price is readable, in the results and on the hotel's page. */
export async function openPages({ page }: Visit) {
  await showPhotos(page);
  await page.goto('/');
  // Wait until the code of the next pages has been preloaded.
  await page.waitForTimeout(8000);
  return { results: await openResults(page), hotel: await openHotel(page, 0) };
}

/** Scrolls the page of a hotel to its end and back. */
export async function scrollHotel({ page, devtools }: Visit) {
  await showPhotos(page);
  await page.goto('/');
  await openResults(page);
  await openHotel(page, 0);
  await page.waitForTimeout(2000);
  const stopTracing = await traceTasks(page);
  for (const distance of [5000, -5000, 5000]) await scroll(devtools, distance);
  return stopTracing();
}

/** The factor by which the app's memory grows while it opens `hotels` hotels. */
export async function visitHotels({ page, devtools }: Visit) {
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.goto('/');
  await openResults(page);
  let before = 0;
  for (let visited = 0; visited < firstHotels + hotels; visited += 1) {
    if (visited === firstHotels) before = await readHeap(page, devtools);
    await openHotel(page, visited % 2);
    await page.getByRole('button', { name: 'Go back' }).click();
    await card(page).first().waitFor();
  }
  return (await readHeap(page, devtools)) / before;
}

async function readHeap(page: Page, devtools: CDPSession) {
  // Lets the last page finish its work.
  await page.waitForTimeout(1500);
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}
