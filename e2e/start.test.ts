import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';

const app = serveApp();

const store = (page: Page, records: Record<string, string>) =>
  page.addInitScript((given) => {
    if (!localStorage.length) Object.assign(localStorage, given);
  }, records);

test('the first start shows the walkthrough, once', () =>
  app.journey(
    async (page) => {
      await page.goto('/');
      await page.getByText('Get ₹1500 on Sign up').waitFor();
      await page.getByRole('button', { name: 'Skip' }).click();
      await page.getByText('Suryanagar').waitFor();

      await page.reload();
      await page.getByText('Suryanagar').waitFor();
      assert.equal(await page.getByRole('button', { name: 'Skip' }).count(), 0);
    },
    { isFirstStart: true },
  ));

test('a guest of the previous app keeps their data, even if one record is damaged', () =>
  app.journey(
    async (page) => {
      const search = { title: 'Kesarpur', checkIn: '2026-05-30', checkOut: '2026-05-31' };
      await store(page, {
        TARV_SEEN_WALKTHROUGH: 'true',
        'persist:user': '{"login_token"',
        'persist:search': JSON.stringify({ recentSearches: JSON.stringify([search]) }),
      });
      await page.goto('/');
      await page.getByText('Suryanagar').waitFor();
      await page.waitForFunction(() =>
        localStorage.getItem('persist:searchProduct')?.includes('Kesarpur'),
      );
    },
    { isFirstStart: true },
  ));
