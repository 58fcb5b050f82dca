import { type Page } from 'playwright-core';

/**
 * The app may ignore a press that follows another within this time (ms), so wait before each press.
 */
const PAUSE = 300;

/**
 * Presses the visible button with this name. Pages below the visible page stay mounted, and may
 * have a button with the same name.
 */
export async function press(page: Page, name: string | RegExp) {
  await page.waitForTimeout(PAUSE);
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
}

/** Makes the demo server fail, wait or reset. Its README lists the effects. */
export const steer = (page: Page, effect: object) =>
  page.request.post('/demo/control', { data: effect });

/**
 * The name of a day's button in the calendar. The day is `fromToday` days from today, in the
 * hotels' time zone.
 */
export function day(fromToday: number): string {
  const date = new Date();
  date.setUTCDate(date.getUTCDate() + fromToday);
  const parts = {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Kolkata',
  } as const;
  return date.toLocaleDateString('en-GB', parts);
}

/** Chooses two dates in the open calendar, in days from today. */
export async function chooseDays(page: Page, checkIn: number, checkOut: number) {
  await press(page, new RegExp(`, ${day(checkIn)}`));
  await press(page, new RegExp(`, ${day(checkOut)}`));
  await press(page, 'Apply dates');
}

/** Goes back like the browser's button. `page.goBack` would wait for a new document. */
export async function goBack(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const { currentIndex, entries } = await devtools.send('Page.getNavigationHistory');
  await devtools.send('Page.navigateToHistoryEntry', { entryId: entries[currentIndex - 1]!.id });
}

/** Scrolls with the mouse wheel in small steps, so that lists can load their next pages. */
export async function scroll(page: Page, turns: number, isThere = async () => false) {
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < turns && !(await isThere()); turn += 1) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
}

export async function scrollTo(page: Page, text: string) {
  const target = page.getByText(text);
  await scroll(page, 200, async () => (await target.count()) > 0);
  await target.waitFor();
}
