import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';

const app = serveApp();

/** The name of a day's button, so many days from today. */
function day(fromToday: number): string {
  const date = new Date();
  date.setDate(date.getDate() + fromToday);
  const parts = { day: 'numeric', month: 'long', year: 'numeric' } as const;
  return date.toLocaleDateString('en-GB', parts);
}

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

async function chooseDays(page: Page, checkIn: number, checkOut: number) {
  await press(page, new RegExp(`, ${day(checkIn)}`));
  await press(page, new RegExp(`, ${day(checkOut)}`));
  await press(page, 'Apply dates');
}

/** Turns the wheel until the text stands on the page: the list fetches its next pages on the way. */
async function scrollTo(page: Page, text: string) {
  const target = page.getByText(text);
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < 100 && (await target.count()) === 0; turn += 1) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(50);
  }
  await target.waitFor();
}

/** What the hotels in view cost, from top to bottom. */
async function prices(page: Page): Promise<number[]> {
  const cards = await page.getByRole('button', { name: /price\/night/ }).allInnerTexts();
  return cards.map((text) => Number(/₹([\d,]+)\s*price/.exec(text)?.[1]?.replaceAll(',', '')));
}

test('from the first tab to the hotels of a city and those near by, and back', () =>
  app.journey(async (page) => {
    const pages = new Set<string | null>();
    page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      if (pathname.endsWith('search/details')) pages.add(searchParams.get('page'));
    });

    await page.goto('/');
    await press(page, 'Search for a city, locality, or landmark');
    await page.getByRole('textbox').fill('madhu');
    await press(page, 'Madhuvanta, Chandrapradesh');
    await press(page, /^Check in/);
    await chooseDays(page, 3, 5);
    await press(page, /^Guests/);
    await press(page, '3 Guests');
    await press(page, 'Select guests');
    await press(page, 'search');
    await page.getByText('Found 32 results').waitFor();

    await press(page, 'Filters');
    await page.getByRole('switch', { name: 'Free Cancellation' }).click();
    const results = page.getByRole('button', { name: /^View (?!32)\d+ results/ });
    const count = Number(/\d+/.exec(await results.innerText())?.[0]);
    await results.click();
    await page.getByText(`Found ${count} results`).waitFor();

    await press(page, 'Sort');
    await page.getByRole('radio', { name: 'Price (Low to high)' }).click();
    await press(page, `View ${count} results`);
    // The outline of the page stands in until the new order does.
    await page.getByText(`Found ${count} results`).waitFor({ state: 'hidden' });
    await page.getByText(`Found ${count} results`).waitFor();
    const shown = await prices(page);
    assert.ok(shown.length > 1);
    assert.deepEqual(
      shown,
      [...shown].sort((a, b) => a - b),
    );

    await scrollTo(page, 'Other tarvilo near Madhuvanta');
    assert.ok(pages.has('3'));

    await press(page, /^Check-out/);
    await press(page, new RegExp(`, ${day(6)}`));
    await press(page, 'Apply dates');
    await press(page, 'search');
    await page.getByText('Found 32 results').waitFor();

    await press(page, 'Go back');
    await page.getByText('Quick search').waitFor();
    await page.reload();
    await press(page, 'Search for a city, locality, or landmark');
    await page.getByText('Recently searched').waitFor();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^Madhuvanta/ })
      .first()
      .waitFor();
  }));
