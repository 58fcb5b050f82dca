import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';
import { press } from './steps';

const app = serveApp();

const goBack = (page: Page) => press(page, 'Go back');

/**
 * Scratches along two lines. One goes through the middle of the card, the other one is below the
 * middle.
 */
async function scratch(page: Page) {
  const cover = page.getByRole('button', { name: 'Scratch to reveal the hidden prize' });
  await cover.waitFor();
  const { x, y, width } = (await cover.boundingBox())!;
  await page.mouse.move(x + 5, y + 180);
  await page.mouse.down();
  await page.mouse.move(x + width - 5, y + 180, { steps: 20 });
  await page.mouse.move(x + 5, y + 240, { steps: 20 });
  await page.mouse.up();
}

test('a guest uses profile, friends and rewards, and no data is left after signing out', () =>
  app.journey(async (page) => {
    await page.goto('/user/home');
    await app.signIn(page, '9000000001');

    await press(page, 'Personal info');
    await page.getByLabel('Full name').fill('Ishani Veldi');
    await press(page, /^Date of birth/);
    await page.getByRole('dialog').getByLabel('Date of birth').waitFor();
    await page.keyboard.type('031590');
    await press(page, 'OK');
    await page.getByText('15 Mar 1990').waitFor();
    await press(page, 'Save');
    await page.getByText('Ishani Veldi').waitFor();

    await press(page, 'Refer & earn');
    await page.getByRole('tab', { name: 'REWARDS' }).click();
    await press(page, 'Track friends of Traveller');
    await page.getByText('Kavya Menon', { exact: true }).waitFor();
    await page.keyboard.press('Escape');
    await press(page, 'SHARE CODE');
    await page.getByText('Message copied').waitFor();
    await goBack(page);

    await press(page, 'Scratch cards');
    await page.getByText('Tap to open').first().click();
    await scratch(page);
    await page.getByText('Credits will be added to your wallet').waitFor();
    await page.keyboard.press('Escape');
    await goBack(page);

    await press(page, 'Logout');
    await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
    await page.getByRole('button', { name: 'Login / Sign up' }).waitFor();
    // If the URL were still that of the profile, a reload would ask the guest to sign in again.
    await page.waitForURL('/');
    const traces = /Ishani Veldi|ishani@|9000000001|TV2\d{5}/;
    for (const tab of ['Trips', 'Search', 'Profile']) {
      await page.getByRole('tab', { name: tab }).click();
      await page.waitForLoadState('networkidle');
      assert.doesNotMatch(await page.locator('body').innerText(), traces);
    }
    assert.doesNotMatch(await page.evaluate(() => JSON.stringify(localStorage)), traces);
  }));

test('a new guest follows an invitation and gets the first credits', () =>
  app.journey(async (page) => {
    await page.goto('/invite/ISHA12');
    await page.getByText('Your friend Ishani wants to give you').waitFor();
    await press(page, 'Sign up');
    await page.getByLabel('Full name').fill('Mira Veldi');
    await app.signIn(page, '9812345679');
    await page.getByText('You just earned 100 Vera Dedired.').waitFor();

    await press(page, 'EXPLORE MORE');
    await page.getByText('Hi Mira!').waitFor();
    await press(page, /₹1,?600/);
    await page.getByText('Welcome credits').waitFor();
  }));

test('a tab reloads when somebody else has signed in in another tab', () =>
  app.journey(async (page) => {
    await page.goto('/user/home');
    await app.signIn(page, '9000000001');
    await press(page, 'Personal info');
    await page.getByLabel('Full name').fill('Ishani Veldi');

    const other = await page.context().newPage();
    await other.goto('/');
    await other.getByRole('tab', { name: 'Profile' }).click();
    await press(other, 'Logout');
    await other.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
    await press(other, 'Login / Sign up');
    await app.signIn(other, '9812345670');
    await press(other, 'Personal info');

    await page.getByRole('tab', { name: 'Profile' }).click();
    await press(page, 'Personal info');
    assert.notEqual(await page.getByLabel('Full name').inputValue(), 'Ishani Veldi');
  }));

test('a signed-out tab keeps its page when a guest signs in in another tab', () =>
  app.journey(async (page) => {
    await page.goto('/hotels-in-madhuvanta/tarvilo-amrai-house.html');
    const offer = page.getByText('Login to get extra 10% off');
    await offer.waitFor();

    const other = await page.context().newPage();
    await other.goto('/user/home');
    await app.signIn(other, '9000000001');
    await offer.waitFor({ state: 'hidden' });
    await page.getByText('Traveller Details').waitFor();
  }));
