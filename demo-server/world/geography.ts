export type Position = { latitude: number; longitude: number };

const earthRadius = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;
const degrees = (angle: number) => (angle * 180) / Math.PI;

export function kilometresBetween(from: Position, to: Position): number {
  const north = Math.sin(radians(to.latitude - from.latitude) / 2);
  const east = Math.sin(radians(to.longitude - from.longitude) / 2);
  const chord =
    north ** 2 + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * east ** 2;
  return 2 * earthRadius * Math.asin(Math.sqrt(chord));
}

/**
 * The position at this distance and in this direction. The calculation treats the earth as flat,
 * which is exact enough within a city.
 */
export function away(from: Position, kilometres: number, bearing: number): Position {
  const angle = degrees(kilometres / earthRadius);
  const north = angle * Math.cos(radians(bearing));
  const east = (angle * Math.sin(radians(bearing))) / Math.cos(radians(from.latitude));
  return { latitude: round(from.latitude + north), longitude: round(from.longitude + east) };
}

const round = (value: number) => Math.round(value * 10_000) / 10_000;
