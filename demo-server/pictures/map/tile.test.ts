import { hotels } from '../../world';
import { type Point } from '../svg';
import { project } from './plane';
import { drawMapTile } from './tile';

const pointsOf = (outline: string): Point[] =>
  [...outline.matchAll(/(-?[\d.]+) (-?[\d.]+)/g)].map(([, x, y]) => [Number(x), Number(y)]);

function isInside([x, y]: Point, corners: Point[]): boolean {
  const crossings = corners.filter(([cornerX, cornerY], index) => {
    const [nextX, nextY] = corners[(index + 1) % corners.length]!;
    const share = (y - cornerY) / (nextY - cornerY);
    return cornerY > y !== nextY > y && x < cornerX + share * (nextX - cornerX);
  });
  return crossings.length % 2 === 1;
}

it('puts no hotel into a lake', () => {
  let lakes = 0;
  const flooded = hotels.filter(({ position }) => {
    const [x, y] = project(position).map((place) => place * 2 ** 14) as [number, number];
    const tile = drawMapTile(14, Math.floor(x), Math.floor(y));
    const shores = [...tile.matchAll(/d="([^"]+)" fill="#a3d1e2"/g)].map(([, d]) => pointsOf(d!));
    lakes += shores.length;
    return shores.some((shore) => isInside([(x % 1) * 256, (y % 1) * 256], shore));
  });
  expect(lakes).toBeGreaterThan(100);
  expect(flooded).toEqual([]);
});

/**
 * The points at which a tile's roads bend. They are measured in the tile's units, but from the
 * corner of the whole map.
 */
const roadsOf = (zoom: number, column: number, row: number) =>
  [...drawMapTile(zoom, column, row).matchAll(/d="([^"]+)" fill="none"/g)]
    .flatMap(([, d]) => pointsOf(d!))
    .map(([x, y]): Point => [x + column * 256, y + row * 256]);

it.each([5, 11, 16])('roads at zoom %i go on in the next tile and at the next zoom', (zoom) => {
  const [column, row] = project(hotels[0]!.position).map((place) =>
    Math.floor(place * 2 ** zoom),
  ) as [number, number];
  const [right, bottom] = [(column + 1) * 256, (row + 1) * 256];
  const ends = roadsOf(zoom, column, row).filter(
    ([x, y]) => Math.abs(x - right) < 20 && y > bottom - 128 && y < bottom,
  );
  const isOn =
    (roads: Point[], scale: number) =>
    ([x, y]: Point) =>
      roads.some(([otherX, otherY]) => Math.hypot(x - otherX / scale, y - otherY / scale) < 0.2);
  expect(ends.length).toBeGreaterThan(0);
  expect(ends.every(isOn(roadsOf(zoom, column + 1, row), 1))).toBe(true);
  expect(ends.every(isOn(roadsOf(zoom + 1, column * 2 + 1, row * 2 + 1), 2))).toBe(true);
});
