import { mix } from '../colour';
import { type Stage } from '../stage';
import { path } from '../svg';

export function hills(
  { random, mood }: Stage,
  horizon: number,
  height: number,
  width = 900,
): string {
  const ridge = (share: number, colour: string) => {
    const step = width / 5;
    let d = `M0 ${horizon}V${Math.round(horizon - height * share)}`;
    for (let index = 0; index < 5; index += 1) {
      const rise = Math.round(horizon - height * share * random.between(0.5, 1.4));
      d += `S${Math.round(step * (index + 0.6))} ${rise} ${Math.round(step * (index + 1))} ${rise}`;
    }
    return path(`${d}V${horizon}z`, colour);
  };
  return ridge(1.3, mix(mood.haze, mood.sky[2], 0.4)) + ridge(0.7, mix(mood.haze, '#4d7265', 0.35));
}

/** High peaks with snow on the sunny side. */
export function peaks({ random, mood }: Stage, horizon: number, width = 900): string {
  const rock = mix(mood.haze, '#5c6f92', 0.4);
  const snow = mix('#ffffff', mood.sky[2], mood.stars ? 0.7 : 0.25);
  const tops = [0.08, 0.3, 0.52, 0.76, 0.97].map((at) => ({
    x: Math.round(width * (at + random.between(-0.05, 0.05))),
    height: Math.round(random.between(170, 300)),
  }));
  return tops
    .map(({ x, height }) => {
      const [half, top] = [Math.round(height * 0.85), horizon - height];
      const cap = Math.round(height * 0.42);
      const edge = Math.round(cap * 0.85);
      return (
        path(`M${x - half} ${horizon}L${x} ${top}L${x + half} ${horizon}z`, rock) +
        path(
          `M${x} ${top}l-${edge} ${cap}l${edge * 0.4}-${cap * 0.2}l${edge * 0.25} ${cap * 0.35}l${edge * 0.35}-${cap * 0.4}z`,
          snow,
        ) +
        path(
          `M${x} ${top}v${cap * 0.75}l${edge * 0.3} ${cap * 0.25}l${edge * 0.3}-${cap * 0.25}l${edge * 0.4} ${cap * 0.25}z`,
          mix(snow, rock, 0.45),
        )
      );
    })
    .join('');
}
