import { mix } from '../colour';
import { sunlit } from '../mood';
import { type Stage } from '../stage';
import { box, line, path, shape } from '../svg';

/** Two rows of distant houses that fade into the haze. */
export function skyline({ random, mood }: Stage, horizon: number, width = 900): string {
  const row = (low: number, high: number, colour: string) => {
    let d = `M0 ${horizon}`;
    let x = 0;
    while (x < width) {
      const house = random.whole(28, 74);
      d += `V${Math.round(horizon - random.between(low, high))}h${house}`;
      x += house;
    }
    return path(`${d}V${horizon}z`, colour);
  };
  const [near, far] = [mix(mood.haze, '#4b5a75', 0.18), mix(mood.haze, mood.sky[2], 0.45)];
  return row(70, 170, far) + row(25, 95, near);
}

/** The pavement, kerb and road in front of a town hotel. */
export function street({ paints, mood }: Stage, horizon: number): string {
  const paving = sunlit(mood, '#cfc8bb');
  const road = sunlit(mood, '#7c8089');
  return (
    box(
      0,
      horizon,
      900,
      600 - horizon,
      paints.down([0, mix(paving, mood.haze, 0.5)], [0.6, paving]),
    ) +
    shape(
      [
        [0, 556],
        [900, 548],
        [900, 600],
        [0, 600],
      ],
      road,
    ) +
    line('M0 556L900 548', sunlit(mood, '#f2ede2'), 4) +
    line('M0 584L900 576', sunlit(mood, '#f2ede2'), 3, 'stroke-dasharray="60 40" opacity=".7"')
  );
}
