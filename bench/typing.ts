import { type Page } from 'playwright-core';
import { type PerApp, type Visit } from './apps';

const openField: PerApp<(page: Page) => Promise<void>> = {
  'one screen': async () => {},
  'guest app': (page) => page.getByTestId('button-citySearch').click(),
};

declare global {
  interface Window {
    letterTimes: number[];
  }
}

/**
 * Types the name of a place. Returns how many milliseconds pass from each key press until its
 * letter is visible.
 */
export async function typeLetters({ app, page }: Visit): Promise<number[]> {
  await page.goto('/');
  await openField[app](page);
  const field = page.getByRole('textbox');
  await field.click();
  await page.evaluate(() => {
    window.letterTimes = [];
    const { port1, port2 } = new MessageChannel();
    let pressedAt = 0;
    document.addEventListener('keydown', ({ timeStamp }) => (pressedAt = timeStamp), true);
    // This message arrives right after the next frame.
    document.addEventListener(
      'input',
      () => requestAnimationFrame(() => port1.postMessage(null)),
      true,
    );
    port2.onmessage = () => window.letterTimes.push(performance.now() - pressedAt);
  });
  await field.pressSequentially('Mahanagari', { delay: 150 });
  return page.evaluate(() => window.letterTimes);
}
