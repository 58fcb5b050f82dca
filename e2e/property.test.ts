import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';
import { chooseDays, goBack, press, steer } from './steps';

const app = serveApp();

async function openResults(page: Page) {
  await page.goto('/');
  await press(page, 'Madhuvanta');
  await page.getByText('Found 32 results').waitFor();
}

/** Only the visible cards, because the pages below stay mounted and have cards, too. */
const hotelCards = (page: Page) => page.getByTestId('button-hotelCard').filter({ visible: true });

/** Opens a hotel of a list, and returns its name and the price of a night on its page. */
async function openHotel(page: Page, index: number) {
  const card = hotelCards(page).nth(index);
  const [name = ''] = (await card.innerText()).split('\n');
  await card.click();
  return { name, price: await readPrice(page, name) };
}

/** Scrolls far enough for the page to load the hotels nearby. */
async function scrollToNearby(page: Page) {
  const lastPart = page.getByRole('heading', { name: 'More details' }).filter({ visible: true });
  await lastPart.scrollIntoViewIfNeeded();
  await hotelCards(page).first().waitFor();
}

/** Waits until the hotel's price is loaded. */
async function readPrice(page: Page, name: string): Promise<string> {
  await page.getByRole('heading', { name, exact: true }).waitFor();
  const price = page
    .getByText(/^₹[\d,]+$/)
    .filter({ visible: true })
    .first();
  await price.waitFor();
  await page
    .getByText('Fetching best prices')
    .filter({ visible: true })
    .waitFor({ state: 'hidden' });
  return price.innerText();
}

test('a guest opens two hotels and goes back, and each shows its own price', () =>
  app.journey(async (page) => {
    let loads = 0;
    const scripts: string[] = [];
    page.on('request', (request) => {
      if (request.url().includes('properties/details')) loads += 1;
      if (request.resourceType() === 'script') scripts.push(request.url());
    });

    await openResults(page);
    const first = await openHotel(page, 1);
    // The browser has not loaded the code of the map and the gallery yet, because most guests never
    // open them.
    assert.ok(!scripts.some((url) => /HotelMap|MapCanvas|PdpGallery/.test(url)));
    await press(page, 'Next picture');
    await page.getByText(/^2\/\d+$/).waitFor();

    await press(page, /^Read Reviews|ratings$/);
    await page.getByRole('heading', { name: 'Hotel Reviews' }).waitFor();
    await press(page, 'Go back');

    await steer(page, { do: 'delay', match: 'checkout/details', times: 1, milliseconds: 1000 });
    await press(page, /^Guests/);
    await press(page, '5 Guests');
    await press(page, 'Select guests');
    await press(page, /^Check in/);
    await chooseDays(page, 8, 10);
    await press(page, 'Update');
    await page.getByText('Fetching best prices').waitFor();
    const priceForFive = await readPrice(page, first.name);
    assert.notEqual(priceForFive, first.price);

    await scrollToNearby(page);
    const second = await openHotel(page, 0);
    assert.notEqual(second.name, first.name);

    await press(page, 'Go back');
    assert.equal(await readPrice(page, first.name), priceForFive);
    assert.equal(loads, 3);
    await press(page, 'Go back');
    await page.getByText('Found 32 results').waitFor();
  }));

test('going back and forward through three hotels, each shows its own price', () =>
  app.journey(async (page) => {
    await openResults(page);
    const hotels = [await openHotel(page, 1)];
    while (hotels.length < 3) {
      await scrollToNearby(page);
      hotels.push(await openHotel(page, hotels.length - 1));
    }
    assert.equal(new Set(hotels.map(({ name }) => name)).size, 3);

    const moves = [
      [page.goBack, 1],
      [page.goBack, 0],
      [page.goForward, 1],
      [page.goForward, 2],
      [page.goBack, 1],
      [page.goBack, 0],
    ] as const;
    for (const [move, index] of moves) {
      const { name, price } = hotels[index]!;
      await move.call(page);
      assert.equal(await readPrice(page, name), price);
    }
    await page.goBack();
    await page.getByText('Found 32 results').waitFor();
  }));

test('the page of a hotel does not move when the price arrives', () =>
  app.journey(async (page) => {
    let sendPrice = () => {};
    const isMeasured = new Promise<void>((resolve) => (sendPrice = resolve));
    await page.route('**/checkout/details*', (route) => isMeasured.then(() => route.continue()));
    await page.goto('/hotels-in-madhuvanta/tarvilo-amrai-house.html');
    const lastPart = page.getByRole('heading', { name: 'More details' });
    const readPlace = async () => (await lastPart.boundingBox())?.y ?? 0;
    await lastPart.waitFor();
    await page.evaluate(() => document.fonts.ready);
    const before = await readPlace();
    assert.ok(await page.getByText('Fetching best prices').isVisible());
    sendPrice();
    await readPrice(page, 'Tarvilo Amrai House');
    const moved = Math.abs((await readPlace()) - before);
    assert.ok(moved <= 20, `${moved} units are more than a line`);
  }));

test('after signing in on the page of a hotel, guests can use their credits there', () =>
  app.journey(async (page) => {
    await openResults(page);
    await openHotel(page, 1);
    await scrollToNearby(page);
    const readNearby = () => hotelCards(page).first().innerText();
    const publicPrice = await readNearby();
    await press(page, /^Login/);
    const sheet = page.getByRole('dialog');
    await app.signIn(sheet, '9000000001');
    await sheet.waitFor({ state: 'hidden' });
    await page.getByRole('checkbox', { name: /^Use \d+ credits$/ }).waitFor();
    // The hotels nearby also have lower prices for signed-in guests.
    await hotelCards(page).first().waitFor();
    assert.notEqual(await readNearby(), publicPrice);
  }));

test('while it loads, the page shows the name of the hotel, and the guest can go back', () =>
  app.journey(async (page) => {
    await openResults(page);
    await steer(page, { do: 'hang', match: 'properties/details' });
    const card = hotelCards(page).first();
    const [name = ''] = (await card.innerText()).split('\n');
    await card.click();
    await page.getByRole('heading', { name, exact: true }).waitFor();
    await press(page, 'Go back');
    await page.getByText('Found 32 results').waitFor();

    await steer(page, { do: 'clear' });
    await steer(page, { do: 'fail', match: 'checkout/details', times: 1 });
    // On a fast computer, the app would take this press for the second press of a double press.
    await page.waitForTimeout(700);
    await card.click();
    await press(page, 'Try Again');
    await readPrice(page, name);
  }));

test('guests who change their mind at every step book what they confirmed last', () =>
  app.journey(async (page) => {
    const mobile = '9812345690';
    const strip = page.getByRole('button', { name: /^Check-(in|out)/ }).filter({ visible: true });
    const pickDays = async (checkIn: number, checkOut: number) => {
      await strip.first().click();
      await chooseDays(page, checkIn, checkOut);
    };
    await page.goto('/user/home');
    await app.signIn(page, mobile);
    await page.getByText('Logout').waitFor();
    await openResults(page);

    // Choose a place and dates, but close the sheets without confirming. Then choose another place
    // and confirm it.
    await press(page, 'Edit the place');
    await page
      .getByRole('button', { name: /^Nilambari/ })
      .first()
      .click();
    await press(page, 'Close the search');
    await pickDays(10, 12);
    await goBack(page);
    await press(page, 'Edit the place');
    await page.getByRole('textbox').fill('amrai');
    await press(page, /^Amrai Bagh/);
    await press(page, 'Update');
    await page.getByText('Found 5 results').waitFor();
    assert.equal(await page.getByTestId('label-screenHeader').innerText(), 'Amrai Bagh');
    const { name } = await openHotel(page, 0);
    await pickDays(3, 5);
    await press(page, 'Update');
    await page.getByText('1 Room (2 Adults) for 2 Nights').waitFor();
    const stay = await strip.allInnerTexts();
    await pickDays(8, 9);
    await page.keyboard.press('Escape');
    assert.deepEqual(await strip.allInnerTexts(), stay);

    // Replace the room without breakfast by one with breakfast.
    await press(page, /^Add room: .*With breakfast$/);
    await page.getByRole('radio', { name: /^2 Adults/ }).click();
    await press(page, 'Add room');
    await page.getByText('2 Rooms (4 Adults) for 2 Nights').waitFor();
    await press(page, /^Remove room: .*Room only$/);
    await page.getByText('1 Room (2 Adults) for 2 Nights').waitFor();

    // Enter coupons that the server accepts, and one that it refuses.
    await press(page, /View all offers/);
    await press(page, 'Apply: ADVANCE15');
    await press(page, /View all offers/);
    await press(page, 'Apply: NIGHTS20');
    await page.getByText(/^NIGHTS20 is for stays/).waitFor();
    await press(page, 'Have a gift voucher?');
    const voucher = page.getByRole('textbox', { name: 'Voucher code' });
    await voucher.fill('GIFT500');
    await voucher.press('Enter');
    await page.getByText('Voucher applied successfully').waitFor();
    const payButton = page.getByRole('button', { name: /^Pay Now/ }).filter({ visible: true });
    const total = await payButton.innerText();

    // Open another hotel and go back. This page must still be scrolled to the same position.
    await scrollToNearby(page);
    await openHotel(page, 0);
    await page.goBack();
    const lastPart = page.getByRole('heading', { name: 'More details' });
    await lastPart.waitFor();
    await page.getByText('Coupon ADVANCE15 applied').waitFor();
    assert.equal(await payButton.innerText(), total);
    assert.ok(((await lastPart.boundingBox())?.y ?? Infinity) < 892);

    await page.getByLabel("Traveller's Full Name").fill('Kavya Menon');
    await page.getByLabel('Mobile number').fill(mobile);
    await page.getByLabel('Email').fill('kavya@example.in');
    await press(page, /^Pay Now/);
    await press(page, 'Pay');
    await page.getByRole('heading', { name: 'Booking Confirmed' }).waitFor();
    const [sum = ''] = /₹[\d,]+/.exec(total) ?? [];
    for (const text of [sum, 'With breakfast', ...stay]) {
      await page.getByText(text).filter({ visible: true }).first().waitFor();
    }
    await press(page, 'View in My Trips');
    await page.getByText(name).filter({ visible: true }).first().waitFor();
    await page.getByText('2 Nights | 1 Room | 2 Guests').waitFor();
  }));
