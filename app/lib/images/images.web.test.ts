import { readdirSync, readFileSync } from 'node:fs';
import { ImageConst } from './imageConst';

const FOLDER = 'assets/images';

it('finds the file of every picture', () => {
  // Looking up a file that is missing throws.
  for (const picture of Object.values<() => unknown>(ImageConst)) expect(picture()).toBeTruthy();
});

it('holds drawings that a browser can read', () => {
  const drawings = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter((path) =>
    path.endsWith('.svg'),
  );
  const broken = drawings.filter((path) => {
    const text = readFileSync(`${FOLDER}/${path}`, 'utf8');
    const page = new DOMParser().parseFromString(text, 'image/svg+xml');
    const root = page.documentElement;
    // The bundler would take the width of a stroke on the root for the width of the picture.
    return !root.hasAttribute('viewBox') || root.hasAttribute('stroke-width');
  });
  expect(drawings.length).toBeGreaterThan(0);
  expect(broken).toEqual([]);
});
