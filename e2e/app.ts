import { after, before } from 'node:test';
import { type Browser, type Locator, type Page } from 'playwright-core';
import { openBrowser, rememberGuest } from './browser';
import { serveBuild } from './serve';
import { steer } from './steps';

const phone = { width: 412, height: 892 };

interface Circumstances {
  viewport?: typeof phone;
  /** True if the app starts with the walkthrough, as it does after the installation. */
  isFirstStart?: boolean;
}

/**
 * Serves the exported build with its own demo server, for the tests of one file. Each test gets a
 * new page and a reset server. A test fails if the page has an uncaught error.
 */
export function serveApp() {
  let browser: Browser;
  let served: Awaited<ReturnType<typeof serveBuild>>;

  before(async () => {
    [browser, served] = await Promise.all([openBrowser(), serveBuild('dist')]);
  });

  after(async () => {
    await browser?.close();
    await served?.close();
  });

  const lastPassword = () => served.lines.at(-1)?.slice(-6) ?? '';

  return {
    async journey(
      walk: (page: Page) => Promise<void>,
      { viewport = phone, isFirstStart = false }: Circumstances = {},
    ) {
      const context = await browser.newContext({ viewport, baseURL: served.address });
      if (!isFirstStart) await context.addInitScript(rememberGuest);
      const page = await context.newPage();
      await steer(page, { do: 'reset' });
      const errors: Error[] = [];
      page.on('pageerror', (error) => errors.push(error));
      try {
        await walk(page);
        if (errors.length > 0) throw errors[0];
      } finally {
        await context.close();
      }
    },

    lastPassword,

    /** Signs in with the form in `place`, a page or a sheet. */
    async signIn(place: Page | Locator, mobile: string) {
      const number = place.getByLabel('Mobile number');
      await number.fill(mobile);
      await number.press('Enter');
      await place.getByText(/^Verify OTP sent/).waitFor();
      await place.getByLabel('Enter OTP').fill(lastPassword());
      await place.getByRole('button', { name: 'Verify OTP' }).click();
    },
  };
}
