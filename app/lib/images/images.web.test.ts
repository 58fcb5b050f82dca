import { readdirSync, readFileSync } from 'node:fs';
import { ImageConst } from './imageConst';

const FOLDER = 'assets/images';

it('finds the file of every picture', () => {
  // `require` throws if a file is missing.
  for (const picture of Object.values<() => unknown>(ImageConst)) expect(picture()).toBeTruthy();
});

it('contains valid SVG files', () => {
  const drawings = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter((path) =>
    path.endsWith('.svg'),
  );
  const broken = drawings.filter((path) => {
    const text = readFileSync(`${FOLDER}/${path}`, 'utf8');
    const page = new DOMParser().parseFromString(text, 'image/svg+xml');
    const root = page.documentElement;
    // The bundler would read `stroke-width` on the root as the width of the picture.
    return !root.hasAttribute('viewBox') || root.hasAttribute('stroke-width');
  });
  expect(drawings.length).toBeGreaterThan(0);
  expect(broken).toEqual([]);
});
