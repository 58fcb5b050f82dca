import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Page } from 'playwright-core';
import { serveApp } from './app';
import { chooseDays, day, goBack, press, scroll, scrollTo, steer } from './steps';

const app = serveApp();

const isInView = (text: string) => {
  const element = [...document.querySelectorAll('*')].findLast((each) => each.textContent === text);
  return (element?.getBoundingClientRect().bottom ?? Infinity) < innerHeight;
};

/** The prices of the visible hotels, from top to bottom. */
async function prices(page: Page): Promise<number[]> {
  const cards = await page.getByRole('button', { name: /price\/night/ }).allInnerTexts();
  return cards.map((text) => Number(/₹([\d,]+)\s*price/.exec(text)?.[1]?.replaceAll(',', '')));
}

test('a guest opens the hotels of a city and those nearby, and goes back', () =>
  app.journey(async (page) => {
    const pages = new Set<string | null>();
    page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      if (pathname.endsWith('search/details')) pages.add(searchParams.get('page'));
    });

    await page.goto('/');
    await press(page, 'Search for a city, locality, or landmark');
    await page.getByRole('textbox').fill('madhu');
    await press(page, 'Madhuvanta, Chandrapradesh');
    await press(page, /^Check in/);
    await chooseDays(page, 3, 5);
    await press(page, /^Guests/);
    await press(page, '3 Guests');
    await press(page, 'Select guests');
    await press(page, 'Search Tarvilo');
    await page.getByText('Found 32 results').waitFor();

    await press(page, 'Filters');
    await page.getByRole('switch', { name: 'Free Cancellation' }).click();
    const results = page.getByRole('button', { name: /^View (?!32)\d+ results/ });
    const count = Number(/\d+/.exec(await results.innerText())?.[0]);
    await results.click();
    await page.getByText(`Found ${count} results`).waitFor();

    await press(page, 'Sort');
    // The sheet scrolls to this section by itself.
    await page.waitForFunction(isInView, 'Sort By');
    await page.getByRole('radio', { name: 'Price (Low to high)' }).click();
    await press(page, `View ${count} results`);
    // Until the new order is loaded, the page shows a placeholder.
    await page.getByText(`Found ${count} results`).waitFor({ state: 'hidden' });
    await page.getByText(`Found ${count} results`).waitFor();
    const shown = await prices(page);
    assert.ok(shown.length > 1);
    assert.deepEqual(
      shown,
      [...shown].sort((a, b) => a - b),
    );

    await scrollTo(page, 'Other tarvilo near Madhuvanta');
    assert.ok(pages.has('3'));

    await press(page, /^Check-out/);
    await press(page, new RegExp(`, ${day(6)}`));
    await press(page, 'Apply dates');
    await press(page, 'Update');
    await page.getByText('Found 32 results').waitFor();

    await press(page, 'Go back');
    await page.getByText('Quick search').waitFor();
    await page.reload();
    await press(page, 'Search for a city, locality, or landmark');
    await page.getByText('Recently searched').waitFor();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^Madhuvanta/ })
      .first()
      .waitFor();
  }));

/** Opens the results of a city with its button on the home page. */
async function searchCity(page: Page, city: string) {
  await page.goto('/');
  await press(page, city);
  await page.getByText(/^Found \d+ results/).waitFor();
}

test('a late answer changes neither the hotels nor their number', () =>
  app.journey(async (page) => {
    const delay = (match: string) =>
      steer(page, { do: 'delay', match, times: 1, milliseconds: 2000 });
    let answers = 0;
    page.on('requestfinished', (request) => {
      if (/page=2.*Madhuvanta|policies=/.test(request.url())) answers += 1;
    });

    await delay('page=2');
    await searchCity(page, 'Madhuvanta');
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 2000);
    await press(page, 'Edit the place');
    await press(page, /^Nilambari/);
    await press(page, 'Update');
    await page.getByText('Found 24 results').waitFor();

    await press(page, 'Filters');
    await delay('policies=');
    await page.getByRole('switch', { name: 'Free Cancellation' }).click();
    await page.waitForRequest(/policies=/);
    await page.getByRole('switch', { name: 'Pay @ Hotel' }).click();
    const results = page.getByRole('button', { name: /^View \d+ results?/ });
    const count = await results.innerText();

    await page.waitForTimeout(2500);
    assert.equal(answers, 3);
    assert.equal(await results.innerText(), count);
    assert.equal(await page.getByText(/from Madhuvanta/).count(), 0);
  }));

test('the list keeps its scroll position when the guest comes back from a hotel', () =>
  app.journey(async (page) => {
    await searchCity(page, 'Mahanagari');
    await scroll(page, 20);
    const card = page.getByRole('button', { name: /price\/night/ }).nth(2);
    const name = page.getByText((await card.innerText()).split('\n')[0] ?? '');
    await name.scrollIntoViewIfNeeded();
    const place = await name.boundingBox();
    await name.click();
    await page.getByTestId('list-srp').waitFor({ state: 'hidden' });
    // Wait as long as a guest would, because the app changes the browser's history only after the
    // page has changed.
    await page.waitForTimeout(300);
    await page.goBack();
    assert.deepEqual(await name.boundingBox(), place);
  }));

test('pressing the number of sold-out hotels shows some of them', () =>
  app.journey(async (page) => {
    await searchCity(page, 'Meghshikhar');
    await scrollTo(page, 'already sold out');
    const banner = page.getByRole('button', { name: /already sold out/ });
    const before = parseInt(await banner.innerText(), 10);
    await banner.click();
    await scrollTo(page, `${before - 3} Tarvilos already sold out`);
  }));

test('guests can go on typing after scrolling the suggestions', () =>
  app.journey(
    async (page) => {
      await page.goto('/');
      await press(page, 'Search for a city, locality, or landmark');
      const field = page.getByRole('textbox');
      await field.pressSequentially('madhu');
      await page.getByRole('button', { name: /^Madhuvanta Airport/ }).waitFor();
      await page.mouse.move(200, 400);
      await page.mouse.wheel(0, 300);
      await page.waitForTimeout(300);
      await field.click();
      await page.keyboard.type('vanta air');
      // The list becomes shorter, and has to scroll back.
      await page.getByRole('button', { name: /^Madhuvanta Junction/ }).waitFor({ state: 'hidden' });
      await page.waitForTimeout(300);
      await page.keyboard.type('port');
      assert.equal(await field.inputValue(), 'madhuvanta airport');
    },
    { viewport: { width: 412, height: 500 } },
  ));

test('a key pressed while a sheet opens does not move it, and Escape closes it', () =>
  app.journey(async (page) => {
    await searchCity(page, 'Madhuvanta');
    const heading = page.getByText('Filter By');
    const open = async (key?: string) => {
      await press(page, 'Filters');
      if (key) await page.keyboard.press(key);
      await page.waitForTimeout(1000);
      const [box] = await Promise.all((await heading.all()).map((each) => each.boundingBox()));
      return box && Math.round(box.y);
    };
    const place = await open();
    await page.keyboard.press('Escape');
    await heading.waitFor({ state: 'hidden' });
    assert.equal(await open('Escape'), undefined);
    assert.equal(await open('Tab'), place);
  }));

test("the browser's back button closes sheets first, then the page", () =>
  app.journey(async (page) => {
    await searchCity(page, 'Madhuvanta');
    await press(page, 'Filters');
    await press(page, 'Know more');
    const [sheet, dialog] = [page.getByText('Filter By'), page.getByText('Ok, got it')];
    await dialog.waitFor();
    const entry = await page.evaluate('navigation.currentEntry.key');
    await goBack(page);
    await dialog.waitFor({ state: 'hidden' });
    // After the dialog has closed, the sheet must use the same history entry. Safari's back button
    // would skip a new entry.
    await page.waitForFunction(`navigation.currentEntry.key === '${entry}'`);
    await sheet.click();
    await goBack(page);
    await sheet.waitFor({ state: 'hidden' });
    // Close the sheet with Escape. Then the back button must leave the page, because there is no
    // sheet to close.
    await press(page, 'Filters');
    await sheet.waitFor();
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'hidden' });
    await page.getByText('Found 32 results').click();
    await goBack(page);
    await page.getByText('Quick search').waitFor();
  }));

test('two tabs share their recent searches', () =>
  app.journey(async (page) => {
    const other = await page.context().newPage();
    await other.goto('/');
    await other.getByText('Quick search').waitFor();
    await searchCity(page, 'Madhuvanta');
    await press(other, 'Kesarpur');
    await other.getByText(/^Found \d+ results/).waitFor();
    await press(page, 'Go back');
    for (const tab of [page, other]) {
      const search = tab.getByTestId('value-recentSearchTitle-0').filter({ hasText: 'Kesarpur' });
      await search.waitFor({ state: 'attached' });
      await tab.getByTestId('value-recentSearchTitle-1').waitFor({ state: 'attached' });
    }
  }));
