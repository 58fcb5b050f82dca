import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serveApp } from './app';

const app = serveApp();

test('the first tab shows the cities of the server, the others open', () =>
  app.journey(async (page) => {
    await page.goto('/');
    await page.getByText('Suryanagar').waitFor();
    await page.getByRole('tab', { name: 'Trips' }).click();
    await page.getByText('This page is not built yet.').waitFor();
  }));

test('a wide window shows the app in a phone', () =>
  app.journey(
    async (page) => {
      await page.goto('/');
      const phone = page.frameLocator('iframe');
      await phone.getByText('Suryanagar').waitFor();
      assert.equal(await page.locator('#root').count(), 0);
    },
    { width: 1280, height: 900 },
  ));
