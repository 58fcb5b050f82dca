import { type Mood } from '../mood';
import { type Random } from '../random';
import { box, group, line, oval, type Paints } from '../svg';

/** Draws sun, moon and clouds to the right of `from` only. */
export function sky(
  paints: Paints,
  random: Random,
  mood: Mood,
  width: number,
  horizon: number,
  from = 0,
): string {
  const [top, middle, low] = mood.sky;
  const air = box(0, 0, width, horizon + 2, paints.down([0, top], [0.6, middle], [1, low]));
  const sunX = from + random.between(0.12, 0.88) * (width - from);
  if (mood.stars) {
    // The moon is next to the roofs, because lists show only this part of the picture.
    const moonX = width * (sunX < width / 2 ? 0.25 : 0.75);
    return air + stars(random, width, horizon) + moon(paints, moonX, horizon * 0.3);
  }
  const sun = paints.glow('#fff3d6', 0.85);
  const reach = horizon * 0.75;
  return (
    air +
    oval(sunX, horizon * 0.75, reach, reach * 0.8, sun) +
    group(clouds(random, width - from, horizon), `transform="translate(${from})"`)
  );
}

function stars(random: Random, width: number, horizon: number): string {
  const spots = Array.from({ length: 26 }, () => {
    const x = Math.round(random.between(0, width));
    return `M${x} ${Math.round(random.between(0, horizon * 0.6))}h.1`;
  });
  return line(spots.join(''), '#fff', 1.8, 'stroke-linecap="round" opacity=".6"');
}

function moon(paints: Paints, x: number, y: number): string {
  return oval(x, y, 80, 80, paints.glow('#dfe8ff', 0.5)) + oval(x, y, 13, 13, '#f3f1e4');
}

function clouds(random: Random, width: number, horizon: number): string {
  const drawn = Array.from({ length: 3 }, (_, index) => {
    const length = random.between(0.1, 0.2) * width;
    const x = ((index + random.between(0.1, 0.6)) / 3) * width;
    const y = random.between(0.12, 0.5) * horizon;
    const layers = [0.4, 0.75, 1].map((share, layer) => {
      const start = x + length * (1 - share) * random.between(0.2, 0.8);
      return `M${Math.round(start)} ${Math.round(y + layer * 9)}h${Math.round(length * share)}`;
    });
    return layers.join('');
  });
  return line(drawn.join(''), '#ffffff', 20, 'stroke-linecap="round" opacity=".32"');
}
