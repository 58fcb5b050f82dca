import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Locator, type Page } from 'playwright-core';
import { openBrowser } from './browser';
import { serveBuild } from './serve';

/**
 * Collects the errors that the app logs from now on. The browser's own errors have no arguments,
 * and are left out.
 */
function collectFaults(page: Page): string[] {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error' && message.args().length > 0) faults.push(message.text());
  });
  return faults;
}

/** True if the component itself is visible, not only the names of its states. */
function isDrawn(): boolean {
  return [...document.querySelectorAll('.stage *')].some((element) => {
    // A line in an SVG may have no width or no height, so measure the whole drawing.
    const { width, height } = (element.closest('svg') ?? element).getBoundingClientRect();
    const isLeaf = element.childElementCount === 0 && !element.matches('[data-testid="state"]');
    return isLeaf && width * height > 0;
  });
}

async function pressEachControl(page: Page) {
  const controls = page.locator('button, input, textarea, a, [tabindex="0"]');
  for (const control of await controls.elementHandles()) {
    await control.evaluate((element: HTMLElement) => element.click());
  }
  // The press may cause an error only in the next render.
  await page.waitForTimeout(50);
}

/** Marks the strips, which are elements that can scroll horizontally. */
function markStrips() {
  for (const element of document.querySelectorAll<HTMLElement>('.stage *')) {
    const hidden = element.scrollWidth - element.clientWidth;
    const canScroll = /auto|scroll/.test(getComputedStyle(element).overflowX);
    if (canScroll && hidden > 20) element.dataset.strip = '';
  }
}

/** Swipes each strip to the left, and returns those that did not scroll. */
async function swipeEachStrip(page: Page): Promise<string[]> {
  await page.evaluate(markStrips);
  const finger = await page.context().newCDPSession(page);
  const stuck: string[] = [];
  for (const strip of await page.locator('[data-strip]').elementHandles()) {
    await strip.evaluate((element: HTMLElement) => {
      element.scrollIntoView({ block: 'center' });
      element.scrollLeft = 0;
    });
    const box = (await strip.boundingBox())!;
    const y = box.y + box.height / 2;
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: number[]) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: points.map((x) => ({ x, y })) });
    const start = box.x + box.width * 0.7;
    await touch('touchStart', start);
    for (let moved = 20; moved <= 160; moved += 20) await touch('touchMove', start - moved);
    await touch('touchEnd');
    const offset = await strip.evaluate((element: HTMLElement) => element.scrollLeft);
    if (offset === 0) stuck.push(await strip.innerText());
  }
  await finger.detach();
  return stuck;
}

const hasFocus = (place: Locator) => place.and(place.page().locator(':focus')).waitFor();

async function dragLeft(page: Page, place: Locator) {
  const { x, y } = (await place.boundingBox())!;
  await page.mouse.move(x + 5, y + 5);
  await page.mouse.down();
  await page.mouse.move(x - 100, y + 5, { steps: 5 });
  await page.mouse.up();
}

test('every component renders, and each of its controls can be pressed', async (t) => {
  const browser = await openBrowser();
  const served = await serveBuild('gallery/dist');
  t.after(() => Promise.all([browser.close(), served.close()]));

  const open = () =>
    browser.newPage({
      baseURL: served.address,
      viewport: { width: 390, height: 844 },
      hasTouch: true,
    });
  const page = await open();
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

  await t.test('the menus of the create buttons are reached and left by keyboard', async () => {
    await page.goto('/#FloatingButton');
    const more = page.getByTestId('expandButton').first();
    const claim = page.getByTestId('claimAnExpensePressed').first();
    await more.press('Enter');
    await claim.waitFor();
    await more.waitFor({ state: 'hidden' });
    await hasFocus(claim);
    await page.keyboard.press('Escape');
    await claim.waitFor({ state: 'hidden' });
    await more.waitFor();
    await hasFocus(more);

    await page.goto('/#FloatingAction');
    const add = page.getByRole('button', { name: 'Add', exact: true });
    const trip = page.getByRole('button', { name: 'Raise a trip request' });
    await add.press('Enter');
    await trip.waitFor();
    await page.keyboard.press('Tab');
    await hasFocus(trip);
    await page.keyboard.press('Escape');
    await hasFocus(add);
  });

  await t.test('the Tab key leads from a search field to its matches', async () => {
    await page.goto('/#DropDown');
    const field = page.getByLabel('Enter city name').first();
    await field.fill('b');
    const match = page.getByTestId('dropDownItem-0');
    const name = await match.getByText(/^B/).first().innerText();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Tab');
    await hasFocus(match);
    await page.keyboard.press('Enter');
    assert.equal(await field.inputValue(), name.split(',')[0]);
  });

  await t.test('the whole row of reasons opens them, and not the details below', async () => {
    await page.goto('/#HotelDetailCard');
    const row = page.getByTestId('subTripInfo_HotelPolicy').first();
    const { width, height } = (await row.boundingBox())!;
    await row.click({ position: { x: width / 2, y: height - 2 } });
    assert.equal(await page.getByText('View less details').count(), 0);
  });

  await t.test('a mouse moves a strip, and presses nothing on its way', async () => {
    await page.goto('/#QuickLinks');
    const pressed: string[] = [];
    page.on('console', (message) => pressed.push(message.text()));
    const last = page.getByRole('button', { name: 'Morning' }).first();
    const chip = page.getByRole('button', { name: 'Rating' }).first();
    const { x } = (await last.boundingBox())!;
    await dragLeft(page, chip);
    assert.ok((await last.boundingBox())!.x < x);
    assert.deepEqual(pressed, []);
    await last.click();
    assert.deepEqual(pressed, ['morning']);
  });

  await t.test('a receipt ends above its caption, through which it can be swiped', async () => {
    await page.goto('/#Swiper');
    const caption = page.getByText('The Copper Ladle');
    const receipts = page.getByTestId('receipts').first();
    const picture = (await receipts.locator('img').first().boundingBox())!;
    assert.ok(picture.y + picture.height < (await caption.boundingBox())!.y);
    const offset = () => receipts.evaluate(({ scrollLeft }) => scrollLeft);
    const start = await offset();
    await dragLeft(page, caption);
    await page.waitForFunction(
      () => document.querySelector('[data-testid=receipts]')!.scrollLeft % 390 === 0,
    );
    assert.equal(await offset(), start + 390);
  });

  await t.test('horizontal lists scroll by touch', async () => {
    // Use a new page, because a page that has opened the phone's dialler ignores touches.
    const touched = await open();
    const stuck: Record<string, string[]> = {};
    for (const name of names) {
      await touched.goto(`/#${name}`);
      await touched.waitForFunction(isDrawn);
      const strips = await swipeEachStrip(touched);
      if (strips.length > 0) stuck[name] = strips;
    }
    await touched.close();
    assert.deepEqual(stuck, {});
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
