/*
 * Tests the way from the page of a hotel to a booking, with the emphasis on payments that fail,
 * get stuck or end unclearly. Most tests wait for the price, fill in the traveller, press a
 * payment button and then choose an outcome in the demo payment dialog. Several open more tabs,
 * because the notice about an unclear payment has to agree between them. Dialogs of the browser
 * are collected in `questions`, to show that the guest was asked before paying again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';
import { chooseDays, press, steer } from './steps';

const app = serveApp();

const hotel = 'Tarvilo Amrai House';
const hotelPage = '/hotels-in-madhuvanta/tarvilo-amrai-house.html';

/**
 * Removes everything but digits, so "₹2,400" becomes 2400. Pass one amount at a time and no
 * decimals: "₹2,400.50" would become 240050.
 */
const rupees = (text: string) => Number(text.replace(/[^\d]/g, ''));

/** Waits until the price is loaded. Returns the amount on the button for this way to pay. */
async function readPrice(page: Page, way: string): Promise<number> {
  // The button matches only when an amount follows the label, which is why waiting for it means
  // waiting for the price.
  const button = page.getByRole('button', { name: new RegExp(`^${way} ₹`) });
  await button.waitFor();
  // Cuts off what follows "Incl", because its digits would be joined to the price: "₹2,400 Incl.
  // ₹288" would be read as 2400288.
  return rupees((await button.innerText()).split('Incl')[0] ?? '');
}

/**
 * Expects the sign-in form on the start page, so the tests that call it set `isFirstStart`.
 */
async function signIn(page: Page, mobile: string) {
  await page.goto('/');
  await app.signIn(page, mobile);
  // Waits for the home page, so that a test does not navigate away before the sign-in is complete.
  await page.getByText('Suryanagar').waitFor();
}

async function fillInTraveller(page: Page, mobile: string) {
  await page.getByLabel('Mobile number').fill(mobile);
  await page.getByLabel("Traveller's Full Name").fill('Kavya Menon');
  await page.getByLabel('Email').fill('kavya@example.in');
}

test('a guest books two rooms with a coupon, pays, and finds the booking in My Trips', () =>
  app.journey(
    async (page) => {
      const mobile = '9812345671';
      await signIn(page, mobile);
      await page.goto(hotelPage);
      await page.getByRole('heading', { name: hotel }).waitFor();
      const oneRoom = await readPrice(page, 'Pay Now');

      await press(page, /^Add room: /);
      await page.getByRole('radio', { name: /^2 Adults/ }).click();
      await press(page, 'Add room');
      await page.getByText('2 Rooms (4 Adults) for 1 Night').waitFor();
      const twoRooms = await readPrice(page, 'Pay Now');
      assert.ok(twoRooms > oneRoom);

      await press(page, /View all offers/);
      await press(page, 'Apply: ADVANCE15');
      // The button has a price before the coupon, too, so wait for this text before reading the
      // new one.
      await page.getByText('Coupon ADVANCE15 applied').waitFor();
      const total = await readPrice(page, 'Pay Now');
      assert.ok(total < twoRooms);

      // The first press only leads to the form for the traveller, because its fields are still
      // empty. The second opens the payment, which is declined, and the third pays.
      await press(page, /^Pay Now/);
      await page.getByText('Enter the traveller details...').waitFor();
      await fillInTraveller(page, mobile);
      await press(page, /^Pay Now/);
      await press(page, 'Decline');
      await page.getByText('Payment failed, please try again').waitFor();
      // A failed payment must not clear the form.
      assert.equal(await page.getByLabel('Email').inputValue(), 'kavya@example.in');
      await press(page, /^Pay Now/);
      await press(page, 'Pay');

      await page.getByRole('heading', { name: 'Booking Confirmed' }).waitFor();
      // Matches texts that consist of an amount and nothing else, and takes the first on the page.
      const paid = await page
        .getByText(/^ ?₹[\d,]+$/)
        .first()
        .innerText();
      // The guest must have paid the price with the coupon, as the button showed it.
      assert.equal(rupees(paid), total);
      await press(page, 'View in My Trips');
      await page.getByText(hotel).filter({ visible: true }).first().waitFor();
    },
    { isFirstStart: true },
  ));

test('if new dates replace the chosen room, the page names the new one and shows it', () =>
  app.journey(async (page) => {
    await page.goto(hotelPage);
    await readPrice(page, 'Pay Now');
    await press(page, /^Add room: .*With breakfast$/);
    await page.getByRole('radio', { name: /^2 Adults/ }).click();
    await press(page, 'Add room');
    // Leaves the room with breakfast as the only choice. The message further down names a room
    // without breakfast, so the page must have replaced it.
    await press(page, /^Remove room: .*Room only$/);
    await page.getByText('1 Room (2 Adults) for 1 Night').waitFor();
    // Scrolls away from the rooms, so that the check at the end shows that the page moved to the
    // new one by itself.
    await page.getByRole('heading', { name: hotel }).scrollIntoViewIfNeeded();
    await press(page, /^Check-in/);
    await chooseDays(page, 3, 5);
    await press(page, 'Update');
    const message = await page.getByText(/Now chosen: /).innerText();
    // The first entry is the whole match, so it is skipped. The second is the name of the room, as
    // it appears on its button.
    const [, room] = /Now chosen: 1 × (.*, Room only)$/.exec(message) ?? [];
    const chosen = page.getByRole('button', { name: `Remove room: ${room}` });
    // Gives the page time to finish scrolling.
    await page.waitForTimeout(1000);
    // The default window is 892 pixels high, so the top of the button must be above its lower
    // edge. Without a position the result is Infinity, and the test fails.
    assert.ok(((await chosen.boundingBox())?.y ?? Infinity) < 892);
  }));

test('after a reload during a payment, My Trips shows whether the stay is booked', () =>
  app.journey(
    async (page) => {
      const mobile = '9812345673';
      await signIn(page, mobile);
      await page.goto(hotelPage);
      // The amount does not matter here. The call waits until the page is ready to take a payment.
      await readPrice(page, 'Pay Now');
      await fillInTraveller(page, mobile);
      // Keeps the verification without an answer, so that the reload comes while the payment is
      // still unclear.
      await steer(page, { do: 'hang', match: 'payment/verify', times: 1 });
      await press(page, /^Pay Now/);
      // Begins to listen before the click, because a request sent earlier than that would be
      // missed.
      const verification = page.waitForRequest(/payment\/verify/);
      await press(page, 'Pay');
      await verification;
      await page.reload();
      await page.getByText(/^We could not confirm your payment/).waitFor();
      await page.getByRole('link', { name: 'See my trips' }).click();
      // The home page appears before the list of trips, and shows this trip, too. But only the list
      // shows the number of rooms, so wait for that.
      await page.getByRole('button', { name: new RegExp(`${hotel}.* Room \\|`, 's') }).waitFor();
    },
    { isFirstStart: true },
  ));

test('a guest without an account books with Pay at Hotel, and then pays a part by link', () =>
  app.journey(async (page) => {
    await page.goto(hotelPage);
    await page.getByRole('heading', { name: hotel }).waitFor();
    // Read before the booking, to be compared with the amount on the confirmation.
    const due = await readPrice(page, 'Pay at Hotel');
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 300);
    await press(page, /^Pay at Hotel/);
    await press(page, 'Continue with Pay at Hotel');
    // The details are still missing, so the page must not book. It has to move the focus to the
    // first empty field, even though the guest has scrolled.
    await page.getByLabel('Mobile number').and(page.locator(':focus')).waitFor();
    await fillInTraveller(page, '9812345672');
    await press(page, /^Pay at Hotel/);
    await press(page, 'Continue with Pay at Hotel');
    // Wait for this text before asking for the password, because `lastPassword` reads the latest
    // line that the server has written.
    await page.getByText(/^A one-time password was sent/).waitFor();
    await page.getByLabel('Enter OTP').fill(app.lastPassword());
    await press(page, 'Confirm booking');

    await page.getByText('Payable at Hotel').waitFor();
    // Reload, because for a guest without an account this is the only page that shows the booking.
    await page.reload();
    await page.getByText('Payable at Hotel').waitFor();
    const amount = page.getByText(/^ ?₹[\d,]+$/).first();
    assert.equal(rupees(await amount.innerText()), due);
    // Paying a part online must work from the confirmation page, without an account.
    await press(page, /^Part Pay/);
    await press(page, 'Pay');
    await page.getByText('Payment done successfully').waitFor();
    await page.getByText('and travel cashless').waitFor();
  }));

test('while a payment is open in one tab, another tab asks before the guest pays again', () =>
  app.journey(async (page) => {
    const other = await page.context().newPage();
    const questions: string[] = [];
    // A listener has to answer the dialog, or the page would stay blocked. Dismissing it means
    // that the guest does not want to pay again.
    other.on('dialog', (dialog) => {
      questions.push(dialog.message());
      void dialog.dismiss();
    });
    // Both tabs are made ready before the payment begins, so the notice has to reach the second
    // one without a reload.
    for (const tab of [page, other]) {
      await tab.goto(hotelPage);
      await readPrice(tab, 'Pay Now');
      await fillInTraveller(tab, '9812345676');
    }
    await press(page, /^Pay Now/);
    const notice = other.getByText(/^We could not confirm your payment/);
    await notice.waitFor();
    await press(other, /^Pay Now/);
    assert.match(questions.join(), /We could not confirm your payment/);
    await press(page, 'Pay');
    // The payment in the first tab is now complete, so the doubt in the other one is resolved.
    await notice.waitFor({ state: 'hidden' });
  }));

test('after closing a payment link in one tab, the guest still sees that it is open in another', () =>
  app.journey(async (page) => {
    const other = await page.context().newPage();
    // Accepts the question here, so that the second tab opens the payment although the first has
    // one open.
    other.on('dialog', (dialog) => void dialog.accept());
    for (const tab of [page, other]) {
      await tab.goto('/checkout/paymentlink?link=plink-240802-part');
      await tab.getByRole('dialog', { name: 'Demo payment' }).first().waitFor();
    }
    // Closing this dialog does not settle the matter, because the same link can still be paid in
    // the other tab. The notice goes away once that has happened.
    await press(page, 'Close');
    const notice = page.getByText(/^We could not confirm your payment/);
    await notice.waitFor();
    await press(other, 'Pay');
    await notice.waitFor({ state: 'hidden' });
  }));

test('the notice about an unclear payment stays after another hotel is paid', () =>
  app.journey(
    async (page) => {
      const mobile = '9812345678';
      // Takes the tab as a parameter, because the notice is checked in three of them.
      const notice = (tab: Page) => tab.getByText(/^We could not confirm your payment/);
      const trip = (name: string) => page.getByText(name).filter({ visible: true });
      await signIn(page, mobile);
      // Opens both lists while they are empty. The trips found at the end must therefore have been
      // loaded after the bookings.
      await page.getByRole('tab', { name: 'Trips' }).click();
      await page.getByText("You don't have any upcoming bookings").waitFor();
      await page.getByRole('tab', { name: 'Past & cancelled' }).click();
      await page.getByText("You don't have any past bookings").waitFor();

      const first = await page.context().newPage();
      await first.goto(hotelPage);
      await readPrice(first, 'Pay Now');
      await fillInTraveller(first, mobile);
      await press(first, /^Pay Now/);
      // The payment is made but cannot be verified, which leaves its result open.
      await press(first, 'Pay, wrong signature');
      await notice(page).waitFor();

      const second = await page.context().newPage();
      const questions: string[] = [];
      second.on('dialog', (dialog) => {
        questions.push(dialog.message());
        // Accepts, because this guest wants to pay for the second hotel despite the open question
        // about the first.
        void dialog.accept();
      });
      await second.goto('/hotels-in-namunapur/tarvmont-three-ways-plaza.html');
      await readPrice(second, 'Pay Now');
      await fillInTraveller(second, mobile);
      await press(second, /^Pay Now/);
      await press(second, 'Pay');
      await second.getByRole('heading', { name: 'Booking Confirmed' }).waitFor();
      assert.match(questions.join(), /We could not confirm your payment/);
      // The second payment says nothing about the first, so the notice must remain in the three
      // tabs.
      for (const tab of [page, first, second]) await notice(tab).waitFor();

      await page.getByRole('link', { name: 'See my trips' }).click();
      await trip(hotel).waitFor();
      await trip('Tarvmont Three Ways Plaza').waitFor();
      await press(page, 'Close notice');
      // Closing the notice in one tab closes it in the others as well.
      for (const tab of [page, first, second]) await notice(tab).waitFor({ state: 'hidden' });
    },
    { isFirstStart: true },
  ));

test('the back button and keys do nothing once a payment has begun', () =>
  app.journey(async (page) => {
    await page.goto('/');
    await page.getByText('Madhuvanta').first().click();
    await page
      .getByRole('button', { name: /price\/night/ })
      .first()
      .click();
    // Kept for comparison with the amount that the payment dialog asks for.
    const shown = await readPrice(page, 'Pay Now');
    await fillInTraveller(page, '9812345677');
    // Makes the start of the payment slow enough for the back button and the keys to be tried in
    // the meantime.
    await steer(page, { do: 'delay', match: 'checkout', milliseconds: 1500 });
    await press(page, /^Pay Now/);
    await page.getByLabel('Loading').filter({ visible: true }).first().waitFor();
    await page.goBack();
    // Moves the focus through the page and presses Enter, which would trigger a button if one
    // could still be reached.
    for (let turn = 0; turn < 5; turn += 1) await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');

    const gateway = page.getByRole('dialog', { name: 'Demo payment' });
    const due = gateway.getByText(/^₹/);
    await due.waitFor();
    // The dialog appears with the price shown before, so neither going back nor the keys had an
    // effect.
    assert.equal(rupees(await due.innerText()), shown);
    await press(page, 'Close');
    await page.getByText('Payment failed, please try again').waitFor();
    // After the dialog is closed, the focus has to be on the payment button again, for guests who
    // use the keyboard.
    await page.waitForFunction(() => /^Pay Now/.test(document.activeElement?.textContent ?? ''));
    // With the payment over, the back button works again and leads to the results.
    await page.goBack();
    await page.getByText(/^Found \d+ results/).waitFor();
  }));

test('the confirmation appears even if the session has ended during the payment', () =>
  app.journey(
    async (page) => {
      const mobile = '9812345679';
      await signIn(page, mobile);
      await page.goto(hotelPage);
      await readPrice(page, 'Pay Now');
      await fillInTraveller(page, mobile);
      const other = await page.context().newPage();
      await other.goto('/');
      await press(page, /^Pay Now/);
      await page.getByRole('dialog', { name: 'Demo payment' }).waitFor();
      // Ends the session while the payment dialog is open. The other tab notices it first, because
      // it loads the trips.
      await steer(page, { do: 'end-sessions' });
      await other.getByRole('tab', { name: 'Trips' }).click();
      await other.getByText(/^Session expired/).waitFor();
      await press(page, 'Pay');
      const confirmation = page.getByRole('heading', { name: 'Booking Confirmed' });
      await confirmation.waitFor();
      // Leaves time for a late reaction to the expired session, which could replace the
      // confirmation.
      await page.waitForTimeout(3000);
      assert.ok(await confirmation.isVisible());
    },
    { isFirstStart: true },
  ));

/** Cases in which the guest cannot know whether a room is booked. */
const doubts = [
  {
    what: 'a lost answer',
    mobile: '9812345674',
    // Each `begin` starts on a page with a price and a completed form, and leaves a payment or
    // booking whose result the guest cannot know.
    async begin(page: Page) {
      // Lose every answer, not only the first one, because browsers repeat this request by
      // themselves.
      await steer(page, { do: 'lose-reply', match: 'checkout/payment' });
      await press(page, /^Pay at Hotel/);
      await press(page, 'Continue with Pay at Hotel');
    },
  },
  {
    what: 'a refused verification',
    mobile: '9812345675',
    async begin(page: Page) {
      await press(page, /^Pay Now/);
      await press(page, 'Pay, wrong signature');
    },
  },
];

for (const { what, mobile, begin } of doubts) {
  test(`after ${what}, the page asks before the guest pays again, and there is one booking`, () =>
    app.journey(
      async (page) => {
        const questions: string[] = [];
        page.on('dialog', (dialog) => {
          questions.push(dialog.message());
          // Dismisses the question, so the second attempt must not lead to another booking.
          void dialog.dismiss();
        });
        await signIn(page, mobile);
        await page.goto(hotelPage);
        await readPrice(page, 'Pay Now');
        await fillInTraveller(page, mobile);
        await begin(page);
        const notice = page.getByText(/^We could not confirm your/);
        await notice.waitFor();
        // The server answers normally from here on. If the page did not ask, the second attempt
        // could succeed and the count at the end would be 2.
        await steer(page, { do: 'clear' });

        await press(page, /^Pay Now/);
        // Wait longer than any toast is visible, to check that the notice is not a toast.
        await page.waitForTimeout(10_000);
        assert.match(questions.join(), /We could not confirm your/);
        assert.ok(await notice.isVisible());
        await page.getByRole('link', { name: 'See my trips' }).click();
        // Waits for the list first, because `count` would return 0 while it is loading.
        await page.getByText(hotel).filter({ visible: true }).first().waitFor();
        assert.equal(await page.getByText(hotel).filter({ visible: true }).count(), 1);
      },
      { isFirstStart: true },
    ));
}

test('nothing is booked or paid if the confirmation page cannot be loaded', () =>
  app.journey(async (page) => {
    const orders: string[] = [];
    page.on('request', (request) => {
      // The `$` limits this to the request that places the order. Addresses that continue after
      // "payment" are not counted.
      if (request.method() === 'POST' && /checkout\/payment$/.test(request.url()))
        orders.push(request.url());
    });
    // Makes the code of the confirmation page impossible to load. The page has to find this out
    // before it sends the order.
    await page.route(/\/BookingConfirmationScreen-/, (route) => route.fulfill({ status: 404 }));
    await page.goto(hotelPage);
    await readPrice(page, 'Pay Now');
    await fillInTraveller(page, '9812345674');
    await press(page, /^Pay Now/);
    await page.getByText(/could not be loaded, so nothing was booked/).waitFor();
    // On a failure, `deepEqual` shows the addresses that were requested.
    assert.deepEqual(orders, []);
  }));
