import { darker, lighter } from '../colour';
import { type Mood, shaded, sunlit } from '../mood';
import { box, line, path } from '../svg';

export type Stone = { lit: string; shade: string; trim: string; deep: string };

export function stoneUnder(mood: Mood, colour: string): Stone {
  return {
    lit: sunlit(mood, colour),
    shade: shaded(mood, colour),
    trim: sunlit(mood, lighter(colour, 0.55)),
    deep: darker(shaded(mood, colour), 0.45),
  };
}

/** A pointed arch with curved sides, as in old palaces. */
export function arch(x: number, base: number, width: number, height: number): string {
  const half = Math.round(width / 2);
  const rise = Math.round(height * 0.42);
  const [spring, bow, tip] = [
    Math.round(height) - rise,
    Math.round(rise * 0.6),
    Math.round(half * 0.7),
  ];
  return (
    `M${Math.round(x) - half} ${base}v-${spring}c0-${bow} ${tip}-${bow} ${half}-${rise}` +
    `c${half - tip} ${rise - bow} ${half} ${rise - bow} ${half} ${rise}v${spring}z`
  );
}

export function dome(x: number, base: number, width: number, stone: Stone): string {
  const half = Math.round(width / 2);
  const [rise, swell] = [Math.round(half * 1.5), Math.round(half * 0.9)];
  const right = `c${Math.round(half * 0.3)} ${rise - swell} ${half + 6} ${rise - swell} ${half} ${rise}z`;
  const left = `M${x - half} ${base}c-6-${swell} ${Math.round(half * 0.7)}-${swell} ${half}-${rise}`;
  return (
    path(left + right, stone.lit) +
    path(`M${x} ${base}v-${rise}${right}`, stone.shade, 'opacity=".5"') +
    line(`M${x} ${base - rise + 2}v-${half >> 1}`, stone.trim, 2.5)
  );
}

/** A small domed pavilion on the roof. */
export function pavilion(x: number, base: number, width: number, stone: Stone): string {
  const height = width * 0.62;
  const columns = [-0.42, -0.14, 0.14, 0.42].map((at) => `M${x + at * width} ${base}v-${height}`);
  return (
    line(columns.join(''), stone.lit, width * 0.08) +
    box(x - width * 0.62, base - height - 5, width * 1.24, 6, stone.trim) +
    dome(x, base - height - 5, width * 0.9, stone)
  );
}
