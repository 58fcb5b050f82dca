import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';
import { press, scroll, steer } from './steps';

const app = serveApp();

afterEach(() => app.journey(async (page) => void (await steer(page, { do: 'clear' }))));

async function openEarnings(page: Page, name: RegExp) {
  await press(page, 'Refer & earn');
  await page.getByRole('tab', { name: 'REWARDS' }).click();
  await press(page, name);
}

async function openReviews(page: Page) {
  await page.goto('/hotels-in-madhuvanta/tarvilo-amrai-house.html');
  await page.getByRole('link', { name: 'Read reviews' }).click();
}

/**
 * Lists that load page by page. Each entry has a name, the query that requests the second page, and
 * a function that opens the list.
 */
const lists: [name: string, secondPage: string, open: (page: Page) => Promise<unknown>][] = [
  ['results', 'page=2', (page) => page.goto('/hotels-in-suryanagar')],
  ['hotels of a deal', 'page=2', (page) => page.goto('/deals/monsoon')],
  ['trips', 'page=2', (page) => page.getByRole('tab', { name: 'Trips' }).click()],
  // This list counts its pages from 0.
  ['transactions', 'page=1', (page) => press(page, /^Wallet/)],
  ['travellers', 'page=2', (page) => press(page, /^Travell?ers/)],
  ['friends', 'page=2', (page) => openEarnings(page, /signed up/i)],
  ['rewards', 'page=2', (page) => openEarnings(page, /rewards/i)],
  ['reviews', 'pageNo=2', openReviews],
];

for (const [name, secondPage, open] of lists) {
  test(`${name} can load a failed page again, even after the toast has disappeared`, () =>
    app.journey(async (page) => {
      await page.clock.install();
      await page.goto('/user/home');
      await app.signIn(page, '9000000001');
      await page.getByRole('button', { name: 'Personal info' }).waitFor();
      await steer(page, { do: 'fail', match: secondPage });
      let requests = 0;
      page.on(
        'request',
        (request) => void (requests += Number(request.url().includes(secondPage))),
      );
      await open(page);

      const failure = page.getByText('Failed to load more results');
      const toast = page.getByTestId('toast');
      await scroll(page, 100, async () => (await failure.count()) > (await toast.count()));
      await page.clock.fastForward(11_000);
      await toast.waitFor({ state: 'detached' });
      assert.ok(requests < 4, `Asked ${requests} times by itself`);

      await steer(page, { do: 'clear' });
      const answer = page.waitForResponse((response) => response.url().includes(secondPage));
      await press(page, 'Try again');
      await answer;
      await failure.waitFor({ state: 'detached' });
    }));
}
