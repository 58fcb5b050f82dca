import { darker, lighter } from '../colour';
import { type Mood, shaded, sunlit } from '../mood';
import { type Random } from '../random';
import { line, path, type Point } from '../svg';

const whole = Math.round;

/** Round clusters of leaves. All are dots of a single thick line, which keeps the markup short. */
function clusters(spots: readonly Point[], width: number, colour: string): string {
  const dots = spots.map(([x, y]) => `M${whole(x)} ${whole(y)}h.1`).join('');
  return line(dots, colour, width, 'stroke-linecap="round"');
}

export function tree(
  random: Random,
  mood: Mood,
  x: number,
  base: number,
  height: number,
  green = '#5d8a4e',
): string {
  const trunk = shaded(mood, '#7a5a44');
  const [middle, stem] = [base - height * 0.62, height * 0.5];
  // Leaves with a lighter colour are closer to the sun, so that the crown looks round.
  const leaves = (count: number, spread: number, lift: number) =>
    Array.from({ length: count }, (_, index): Point => {
      const turn = index * 2.4;
      const reach = Math.sqrt((index + 0.5) / count) * spread * height * random.between(0.85, 1.1);
      return [
        x + Math.cos(turn) * reach - lift * height * 0.5,
        middle + Math.sin(turn) * reach * 0.85 - lift * height,
      ];
    });
  const fork = `l${whole(height * 0.12)}-${whole(height * 0.14)}`;
  return (
    line(
      `M${whole(x)} ${whole(base)}v-${whole(stem)}m0 ${whole(stem * 0.3)}${fork}`,
      trunk,
      height * 0.035,
    ) +
    clusters(leaves(15, 0.3, 0), height * 0.2, shaded(mood, green)) +
    clusters(leaves(14, 0.26, 0.05), height * 0.12, sunlit(mood, darker(green, 0.08))) +
    clusters(leaves(13, 0.2, 0.12), height * 0.065, sunlit(mood, lighter(green, 0.14)))
  );
}

export function shrubs(
  random: Random,
  mood: Mood,
  from: number,
  to: number,
  base: number,
  height: number,
  green = '#557f4a',
): string {
  const row = (step: number, lift: number) =>
    Array.from({ length: Math.floor((to - from) / (height * step)) + 1 }, (_, index): Point => {
      const aside = (index + random.between(-0.25, 0.25)) * height * step;
      return [from + aside, base - height * (lift + random.between(-0.12, 0.12))];
    });
  return (
    clusters(row(0.7, 0.3), height * 1.15, shaded(mood, green)) +
    clusters(row(0.6, 0.55), height * 0.55, sunlit(mood, green))
  );
}

export function palm(
  random: Random,
  mood: Mood,
  x: number,
  base: number,
  height: number,
  green = '#4f8656',
): string {
  const lean = random.between(-0.16, 0.16) * height;
  const [topX, topY] = [x + lean, base - height];
  const bend = `${whole(x + lean * 0.15)} ${whole(base - height * 0.55)}`;
  const trunk = `M${whole(x)} ${whole(base)}Q${bend} ${whole(topX)} ${whole(topY)}`;
  const place = (aside: number, up: number) => `${whole(topX + aside)} ${whole(topY - up)}`;
  const frond = (angle: number, share: number) => {
    const reach = height * share * random.between(0.9, 1.1);
    const [aside, up] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.7];
    const tip = place(aside, up - reach * 0.4);
    const [ridge, belly] = [place(aside * 0.6, up + reach * 0.2), place(aside * 0.5, up * 0.8)];
    return `M${place(0, 0)}Q${ridge} ${tip}Q${belly} ${place(0, -height * 0.02)}z`;
  };
  const fan = (angles: readonly number[], share: number) =>
    angles.map((angle) => frond(angle, share)).join('');
  return (
    line(trunk, shaded(mood, '#9a7a5c'), height * 0.034) +
    path(fan([-0.5, 0.25, 1.2, 2, 2.9, 3.6], 0.42), shaded(mood, darker(green, 0.1))) +
    path(fan([-0.1, 0.7, 1.6, 2.4, 3.2], 0.4), sunlit(mood, green))
  );
}

export function pine(
  random: Random,
  mood: Mood,
  x: number,
  base: number,
  height: number,
  green = '#3f6b57',
): string {
  const tiers = 6;
  const side = (direction: number) => {
    let edge = `M${whole(x)} ${whole(base - height)}`;
    for (let tier = 1; tier <= tiers; tier += 1) {
      const y = base - height + (height * 0.92 * tier) / tiers;
      const reach = direction * height * 0.2 * (tier / tiers) * random.between(0.85, 1.15);
      edge += `L${whole(x + reach)} ${whole(y)}L${whole(x + reach * 0.5)} ${whole(y - height * 0.025)}`;
    }
    return `${edge}L${whole(x)} ${whole(base - height * 0.1)}z`;
  };
  return (
    line(
      `M${whole(x)} ${whole(base)}v-${whole(height * 0.15)}`,
      shaded(mood, '#6d5140'),
      height * 0.04,
    ) +
    path(side(-1), sunlit(mood, green)) +
    path(side(1), shaded(mood, green))
  );
}
