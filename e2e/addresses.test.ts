/*
 * Checks that the address in the browser is enough to restore what the guest sees, after a reload,
 * after going back or forward, and in a new tab. The first test runs once in a narrow window,
 * where the app is the page itself, and once in a wide one, where it is in the iframe `#phone`.
 * Clicks and headings therefore go through `phone`, while URLs and history are those of the outer
 * page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type FrameLocator, type Page } from 'playwright-core';
import { serveApp } from './app';
import { day } from './steps';

const app = serveApp();

/** A day as it appears in links and URLs. */
const apiDay = (fromToday: number) => new Date(`${day(fromToday)} UTC`).toISOString().slice(0, 10);

/**
 * Ends with an open `guests=`, so that the test can start with 2 guests and expect 3 after the
 * change.
 */
const results = `/hotels-in-madhuvanta?checkIn=${apiDay(9)}&checkOut=${apiDay(11)}&guests=`;
const first = { link: `${results}3`, title: 'Madhuvanta' };

/**
 * The last entry of a row finds the part of the window that contains the app.
 */
const windows = [
  ['narrow', { width: 412, height: 892 }, (page: Page) => page],
  ['wide', { width: 1200, height: 900 }, (page: Page) => page.frameLocator('#phone')],
] as const;

for (const [width, viewport, phoneOf] of windows) {
  test(`in a ${width} window each page has a URL that opens it again`, () =>
    app.journey(
      async (page) => {
        const phone = phoneOf(page);
        /** Use only the visible cards, because the pages below stay mounted and have cards, too. */
        const cards = phone.getByTestId('button-hotelCard').filter({ visible: true });
        const open = async (index: number) => {
          const card = cards.nth(index);
          // The first line on a card is the name of the hotel, which is also the heading of its
          // page.
          const [title = ''] = (await card.innerText()).split('\n');
          await card.click();
          await showsPage(phone, title);
          await page.waitForURL(/\.html\?/);
          return { link: page.url(), title };
        };

        await page.goto(`${results}2`);
        await showsPage(phone, first.title);
        // The guest changes the number of guests in a sheet. This change must still be there after
        // going back.
        for (const name of [/^Guests/, /^3 Guests/, 'Select guests', 'Update']) {
          await phone.getByRole('button', { name }).filter({ visible: true }).first().click();
        }
        await page.waitForURL(first.link);
        // The second hotel is opened from the page of the first. The history is then results,
        // first hotel, second hotel.
        const hotels = [await open(1)];
        const more = phone.getByRole('heading', { name: 'More details' }).filter({ visible: true });
        await more.scrollIntoViewIfNeeded();
        hotels.push(await open(0));

        // Starts at the second hotel, goes back to the results in two steps, and forward again in
        // two.
        for (const [move, { link, title }] of [
          [page.reload, hotels[1]!],
          [page.goBack, hotels[0]!],
          [page.goBack, first],
          [page.goForward, hotels[0]!],
          [page.goForward, hotels[1]!],
        ] as const) {
          // The methods were taken from `page` without being bound, so `call` has to supply it.
          await move.call(page);
          await showsPage(phone, title);
          // Compares the end, because `first.link` is only a path while the other links are full
          // URLs.
          assert.ok(page.url().endsWith(link), `${page.url()} is not ${link}`);
        }

        // A new tab has no history, so the page has to come from the URL.
        const copy = await page.context().newPage();
        await copy.goto(page.url());
        await showsPage(phoneOf(copy), hotels[1]!.title);
        await phoneOf(copy).getByRole('button', { name: 'Guests 3' }).waitFor();
      },
      { viewport },
    ));
}

test('dates and guests are kept across a reload, also in the low window of a laptop', () =>
  app.journey(
    async (page) => {
      const phone = page.frameLocator('#phone');
      const press = (name: string | RegExp) =>
        phone.getByRole('button', { name }).filter({ visible: true }).first().click();
      await page.goto('/');
      for (const name of [/^Guests/, /^4 Guests/, 'Select guests']) await press(name);
      await page.reload();
      await press('Suryanagar');
      // The guests were chosen before the reload, so this also shows that the choice outlived it.
      await page.waitForURL(/guests=4/);
      await phone.getByText(/^Found \d+ results/).waitFor();
      await page.reload();
      await page.goBack();
      await phone.getByRole('button', { name: 'Guests, 4 Guests' }).waitFor();

      const place = phone.getByRole('button', { name: /^Check in,/ });
      const { y } = (await place.boundingBox())!;
      // The mouse is outside the iframe, but the page in the iframe must scroll.
      await page.mouse.move(50, 200);
      await page.mouse.wheel(0, 100);
      // Playwright does not wait for scrolling that the wheel causes.
      await page.waitForTimeout(200);
      assert.equal((await place.boundingBox())!.y, y - 100);
    },
    { viewport: { width: 1024, height: 520 } },
  ));

/**
 * Pages below the current one stay mounted, so a hidden heading with the same title must not
 * count.
 */
const showsPage = (phone: Page | FrameLocator, title: string) =>
  phone.getByRole('heading', { name: title, exact: true }).filter({ visible: true }).waitFor();

test('the URL of a payment link is never shown', () =>
  app.journey(async (page) => {
    await page.goto('/checkout/paymentlink?link=plink-240801-rest');
    await page.getByText('Suryanagar').waitFor();
    assert.equal(new URL(page.url()).pathname, '/');
  }));
