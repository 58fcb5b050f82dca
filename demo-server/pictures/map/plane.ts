import { type Position } from '../../world';
import { type Point } from '../svg';

// The roads of the map are straight lines on a plane, which is bent and turned to make the map. So
// they have one place, on whatever tile and at whatever zoom they are seen.

/** A place on the map of the world, which goes from 0 to 1 eastwards and southwards. */
export function project({ latitude, longitude }: Position): Point {
  const stretched = Math.asinh(Math.tan((latitude * Math.PI) / 180));
  return [(longitude + 180) / 360, 0.5 - stretched / (2 * Math.PI)];
}

export function unproject([x, y]: Point): Position {
  const latitude = Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * (180 / Math.PI);
  return { latitude, longitude: x * 360 - 180 };
}

/** Bends as large as a country, a district, a quarter and a street. */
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

/** The reverse of `toMap`, found by coming closer round by round. */
export function toPlane([x, y]: Point): Point {
  const turned: Point = [x * cosine + y * sine, y * cosine - x * sine];
  let found = turned;
  for (let round = 0; round < 50; round += 1) {
    const [right, down] = shift(found);
    found = [turned[0] - right, turned[1] - down];
  }
  return found;
}
