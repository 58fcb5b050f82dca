import { type Page } from 'playwright-core';

// What many journeys do on their way.

/** Nobody means two buttons by presses that follow each other faster, and the app drops the second. */
const PAUSE = 300;

/** The pages below the one on show keep their buttons. */
export async function press(page: Page, name: string | RegExp) {
  await page.waitForTimeout(PAUSE);
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
}

/** Makes the demo server fail, wait or start anew: its README lists the effects. */
export const steer = (page: Page, effect: object) =>
  page.request.post('/demo/control', { data: effect });

/** The name of a day's button, so many days from today at the hotels. */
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

/** In the calendar that is open, so many days from today. */
export async function chooseDays(page: Page, checkIn: number, checkOut: number) {
  await press(page, new RegExp(`, ${day(checkIn)}`));
  await press(page, new RegExp(`, ${day(checkOut)}`));
  await press(page, 'Apply dates');
}

/** As the guest does. The page's own way back would wait for another page. */
export async function goBack(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const { currentIndex, entries } = await devtools.send('Page.getNavigationHistory');
  await devtools.send('Page.navigateToHistoryEntry', { entryId: entries[currentIndex - 1]!.id });
}

/** Turns the wheel as guests do: lists fetch their next pages on the way. */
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
