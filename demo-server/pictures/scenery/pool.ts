import { type Camera } from '../camera';
import { lighter, mix } from '../colour';
import { shaded, sunlit } from '../mood';
import { type Stage } from '../stage';
import { line, shape } from '../svg';

type Area = { left: number; right: number; near: number; far: number };

export function pool({ paints, random, mood }: Stage, camera: Camera, area: Area): string {
  const { left, right, near, far } = area;
  const corners = (margin: number) =>
    [
      [left - margin, near - margin],
      [left - margin, far + margin],
      [right + margin, far + margin],
      [right + margin, near - margin],
    ] as const;
  const blue = mix(sunlit(mood, '#4fb6c6'), '#3fa9c4', mood.stars ? 0.45 : 0.1);
  const water = corners(0).map(([x, z]) => camera.point([x, 0, z]));
  const ripples = Array.from({ length: 14 }, () => {
    const z = random.between(near + 1, far - 0.5);
    const [x, y] = camera.point([random.between(left + 1, right - 4), 0, z]);
    return `M${Math.round(x)} ${Math.round(y)}q15-4 30 0t30 0`;
  });
  return (
    camera.floor(corners(1.3), sunlit(mood, '#e9dcc6')) +
    shape(
      water,
      paints.down([0, mix(blue, mood.sky[2], 0.55)], [0.5, blue], [1, lighter(blue, 0.12)]),
    ) +
    line(ripples.join(''), '#ffffff', 1.8, 'opacity=".45" stroke-linecap="round"')
  );
}

export function loungers(
  { mood }: Stage,
  camera: Camera,
  places: readonly number[],
  z: number,
): string {
  const cloth = {
    front: sunlit(mood, '#fdf8ee'),
    side: shaded(mood, '#efe5d4'),
    top: sunlit(mood, '#ffffff'),
  };
  return places
    .map((x) => {
      const back = [
        [x, 0.45, z + 1.3],
        [x, 1.15, z + 2],
        [x + 0.9, 1.15, z + 2],
        [x + 0.9, 0.45, z + 1.3],
      ] as const;
      return (
        camera.floor(
          [
            [x - 0.2, z - 0.3],
            [x - 0.2, z + 2],
            [x + 1.4, z + 2],
            [x + 1.4, z - 0.3],
          ],
          shaded(mood, '#b9b49a'),
        ) +
        shape(
          back.map((spot) => camera.point(spot)),
          cloth.front,
        ) +
        camera.block([x, 0.25, z - 0.4], [0.9, 0.2, 1.8], cloth)
      );
    })
    .join('');
}
