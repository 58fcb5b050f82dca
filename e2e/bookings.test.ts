/*
 * Tests what a guest can do with existing trips: cancel them, review them, search near them and
 * get directions. The tests sign in with the same number and begin with the trips that the demo
 * server has from the start. Where a request must fail or its answer must get lost, `steer` tells
 * the server so just before the action concerned.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';
import { press, steer } from './steps';

const app = serveApp();

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/**
 * Expects the page of a trip to be open, and returns once the success message is there. The sheet
 * stays open, so callers press "Done" themselves.
 */
async function cancel(page: Page) {
  await press(page, 'Cancel booking');
  await press(page, 'Yes');
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('radio', { name: 'Found another hotel' }).click();
  // The second click must not press anything on the page below the sheet.
  await dialog.getByRole('button', { name: 'Cancel booking' }).dblclick();
  await page.getByText('Your booking has been cancelled successfully').waitFor();
}

test('a guest cancels a trip and rates a past one', () =>
  app.journey(async (page) => {
    const hotel = 'Tarvmont Three Ways Plaza';
    await page.goto('/');
    await openTab(page, 'Trips');
    await app.signIn(page, '9000000001');
    // A locator searches again at each use. This one first finds the trip, and later shows that it
    // has left the list.
    const trip = page.getByRole('button', { name: new RegExp(hotel) });
    await trip.first().waitFor();
    await openTab(page, 'Search');
    // The first demo trips begin in 6, 9, 12 and 15 days. Once the one in 9 days is cancelled, the
    // one in 15 days has to appear on the home page.
    const onHome = (name: string) =>
      page.getByTestId('value-bookingTile-hotelName').filter({ hasText: name });
    await onHome(hotel).waitFor();

    await openTab(page, 'Trips');
    await trip.first().click();
    await cancel(page);
    await press(page, 'Done');
    await trip.first().waitFor({ state: 'detached' });
    await openTab(page, 'Past & cancelled');
    await page.getByText('Completed').first().waitFor();
    // The flag `s` lets `.*` run across line breaks between the name and the status.
    await page.getByRole('button', { name: new RegExp(`${hotel}.*Cancelled`, 's') }).waitFor();

    await openTab(page, 'Search');
    // The next trip replaces the cancelled one.
    await onHome('Tarvilo Open Desk Courtyard').waitFor();
    // `count` does not wait. It is reliable here because the replacement has already appeared.
    assert.equal(await onHome(hotel).count(), 0);

    const link = '/reviews?reviewlink=rv-701';
    await page.goto(link);
    await page.getByRole('radio', { name: 'Excellent' }).click();
    await press(page, 'People');
    await page.getByRole('checkbox', { name: 'Warm' }).click();
    // The browser sends the request again if the answer is lost. The server must not treat it as a
    // second review, because it would refuse that.
    await steer(page, { do: 'lose-reply', match: 'reviews/save', times: 1 });
    await press(page, 'Submit');
    await page.getByText('Thank you!').waitFor();
    // Opening the link again shows that the review was saved: there is a button for the next stay
    // and nothing left to rate.
    await page.goto(link);
    await page.getByRole('button', { name: 'Book your next stay' }).waitFor();
    assert.equal(await page.getByRole('radio').count(), 0);
  }));

test('a cancelled trip is shown as cancelled, even if the bookings cannot be loaded again', () =>
  app.journey(async (page) => {
    const trip = (label: string) =>
      page.getByRole('button', { name: new RegExp(`Tarvdune Gallery Haveli.*${label}`, 's') });
    await page.goto('/');
    await openTab(page, 'Trips');
    await app.signIn(page, '9000000001');
    await trip('Confirmed - Paid').first().click();
    await page.getByText('Price details').waitFor();

    // Must come before the cancellation, so that loading the bookings afterwards fails and the app
    // has to rely on what it knows itself.
    await steer(page, { do: 'fail', match: 'user/booking' });
    await cancel(page);
    const details = page.getByRole('region', { name: 'Booking details' });
    await details.getByText('Cancelled', { exact: true }).waitFor();
    await press(page, 'Done');
    await trip('Cancelled').waitFor();

    // Once the server answers again, changing tabs must bring a fresh list, in which the cancelled
    // trip is no longer among the coming ones.
    await steer(page, { do: 'clear' });
    await openTab(page, 'Search');
    await openTab(page, 'Trips');
    await trip('Cancelled').waitFor({ state: 'detached' });
  }));

test('a search near a closed hotel finds hotels in its city', () =>
  app.journey(async (page) => {
    await page.goto('/');
    await openTab(page, 'Trips');
    await app.signIn(page, '9000000001');
    await openTab(page, 'Past & cancelled');
    await press(page, /Tarvilo Full House/);
    await press(page, 'Search hotels nearby');
    await page.getByText(/^Found \d+ results/).waitFor();
    // The name of the closed hotel becomes the locality, with its spaces written as %20.
    assert.match(page.url(), /city=Namunapur&locality=Tarvilo%20Full%20House/);
  }));

test('if the browser blocks a new tab, the map opens in this one', () =>
  app.journey(async (page) => {
    // Has to be set before `goto`, because it runs when a page loads. A browser that blocks a new
    // tab also returns null from `open`.
    await page.addInitScript(() => {
      globalThis.open = () => null;
    });
    // Answers requests for the map within the test, so no network is needed.
    await page.route(/google/, (route) => route.fulfill({ body: 'The way' }));
    await page.goto('/');
    await openTab(page, 'Trips');
    await app.signIn(page, '9000000001');
    await openTab(page, 'Search');
    await page.getByRole('button', { name: /^Directions/ }).click();
    await page.getByText('The way').waitFor();
  }));
