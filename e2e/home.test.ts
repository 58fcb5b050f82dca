import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serveApp } from './app';
import { press, scroll, scrollTo } from './steps';

const app = serveApp();

test('a guest opens a hotel far down in a deal, and comes back to the same place', () =>
  app.journey(async (page) => {
    const pages = new Set<string | null>();
    page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      if (pathname.endsWith('search/deals')) pages.add(searchParams.get('page'));
    });
    await page.goto('/');
    await press(page, 'Deal: monsoon');
    const cards = page.getByRole('button', { name: /price\/night/ });
    await cards.first().waitFor();
    await scroll(page, 20);
    assert.deepEqual(pages, new Set(['1', '2']));

    const card = cards.last();
    await card.scrollIntoViewIfNeeded();
    const name = page.getByText((await card.innerText()).split('\n')[0] ?? '');
    const place = await name.boundingBox();
    const price = page.waitForRequest((request) => request.url().endsWith('checkout/details'));
    await name.click();
    assert.equal((await price).postDataJSON().couponCode, 'MONSOON12');
    await page.getByText('Select room').waitFor();
    await page.goBack();
    await cards.first().waitFor();
    assert.deepEqual(await name.boundingBox(), place);
  }));

test('a guest subscribes to deals and opens the page of a banner', () =>
  app.journey(async (page) => {
    await page.goto('/');
    await press(page, 'View All: Deals');
    await press(page, 'Subscribe');
    await page.getByRole('textbox', { name: 'Email' }).fill('ishani@example.com');
    await page.getByRole('button', { name: 'Subscribe' }).last().click();
    await page.getByText('Thank you! New deals will come by mail.').waitFor();
    await page.keyboard.press('Escape');
    await page.getByText('Never Miss a Deal').waitFor({ state: 'hidden' });

    await page.getByRole('tab', { name: 'Search' }).click();
    await scrollTo(page, 'Our brands');
    await press(page, 'Banner: guarantee');
    await page.getByText('A clean room').waitFor();
    await press(page, 'Terms');
    await page.getByText(/stays that were booked in the app/).waitFor();
  }));
