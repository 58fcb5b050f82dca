import { type Position } from '../../world';
import { type Point } from '../svg';

// The roads are straight lines on a plane. `toMap` bends and turns this whole plane into the map.
// So a road has the same position on every tile and at every zoom.

/** A position on the map of the world: x and y go from 0 to 1, to the east and to the south. */
export function project({ latitude, longitude }: Position): Point {
  const stretched = Math.asinh(Math.tan((latitude * Math.PI) / 180));
  return [(longitude + 180) / 360, 0.5 - stretched / (2 * Math.PI)];
}

export function unproject([x, y]: Point): Position {
  const latitude = Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * (180 / Math.PI);
  return { latitude, longitude: x * 360 - 180 };
}

/**
 * The roads bend in four sizes of waves: as large as a country, a district, a quarter and a street.
 */
const waves = [2 ** 6, 2 ** 10, 2 ** 13, 2 ** 15];

function shift([u, v]: Point): Point {
  let [right, down] = [0, 0];
  for (const count of waves) {
    const turns = count * 2 * Math.PI;
    right += (Math.sin(turns * (v + u * 0.4)) * 0.03) / count;
    down += (Math.sin(turns * (u - v * 0.3) + 1) * 0.03) / count;
  }
  return [right, down];
}

const [cosine, sine] = [Math.cos(0.3), Math.sin(0.3)];

export function toMap([u, v]: Point): Point {
  const [right, down] = shift([u, v]);
  const [x, y] = [u + right, v + down];
  return [x * cosine - y * sine, x * sine + y * cosine];
}

/**
 * The reverse of `toMap`. It is calculated in many rounds, and each round comes closer to the exact
 * result.
 */
export function toPlane([x, y]: Point): Point {
  const turned: Point = [x * cosine + y * sine, y * cosine - x * sine];
  let found = turned;
  for (let round = 0; round < 50; round += 1) {
    const [right, down] = shift(found);
    found = [turned[0] - right, turned[1] - down];
  }
  return found;
}
