import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { openBrowser } from './browser';
import { serveBuild } from './serve';

/** What the app reports as an error from now on. The browser's own lines carry no arguments. */
function collectFaults(page: Page): string[] {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error' && message.args().length > 0) faults.push(message.text());
  });
  return faults;
}

/** True when the component itself takes up room, not only the names of its states. */
function isDrawn(): boolean {
  return [...document.querySelectorAll('.stage *')].some(
    (element) =>
      element.childElementCount === 0 &&
      !element.matches('[data-testid="state"]') &&
      element.getBoundingClientRect().width * element.getBoundingClientRect().height > 0,
  );
}

async function pressEachControl(page: Page) {
  const controls = page.locator('button, input, textarea, a, [tabindex="0"]');
  for (const control of await controls.elementHandles()) {
    await control.evaluate((element: HTMLElement) => element.click());
  }
  // What a press starts may fail in the next drawing only.
  await page.waitForTimeout(50);
}

test('every component is drawn and takes a press on each of its controls', async (t) => {
  const browser = await openBrowser();
  const served = await serveBuild('gallery/dist');
  t.after(() => Promise.all([browser.close(), served.close()]));

  const page = await browser.newPage({
    baseURL: served.address,
    viewport: { width: 390, height: 844 },
  });
  await page.goto('/');
  const links = page.getByRole('navigation').getByRole('link');
  await links.first().waitFor();
  const names = await links.allInnerTexts();
  await t.test('none is missing', async () => {
    const missing = page.getByRole('region', { name: 'Without a sample' }).getByRole('listitem');
    assert.deepEqual(await missing.allInnerTexts(), []);
  });

  await t.test('the thumbs of a slider follow the pointer and the keys', async () => {
    await page.goto('/#Slider');
    const thumb = page.getByRole('slider', { name: 'Maximum' }).first();
    const showsPrice = (price: number) =>
      page.locator(`[aria-label=Maximum][aria-valuenow="${price}"]`).first().waitFor();
    await showsPrice(6000);
    await thumb.hover();
    await page.mouse.down();
    await page.mouse.move(0, 50);
    await page.mouse.up();
    await showsPrice(2000);
    await thumb.press('ArrowRight');
    await showsPrice(2500);
  });

  const faults = collectFaults(page);
  for (const name of names) {
    await t.test(name, async () => {
      faults.length = 0;
      await page.goto(`/#${name}`);
      await page.waitForFunction(isDrawn, undefined, { timeout: 2000 });
      await pressEachControl(page);
      assert.deepEqual(faults, []);
    });
  }
});
