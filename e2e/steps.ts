import { type Page } from 'playwright-core';

// What many journeys do on their way.

/** The pages below the one on show keep their buttons. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();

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
