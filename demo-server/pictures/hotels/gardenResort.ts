import { Camera, panel } from '../camera';
import { darker, lighter, mix } from '../colour';
import { shaded, sunlit } from '../mood';
import { hills } from '../scenery/hills';
import { palm, shrubs, tree } from '../scenery/plants';
import { loungers, pool } from '../scenery/pool';
import { type Stage, vary } from '../stage';
import { box, oval, shape } from '../svg';
import { courses, posts, steps, windows } from './windows';

const horizon = 350;

export function gardenResort(stage: Stage): string {
  const { paints, random, mood } = stage;
  const camera = new Camera({ centre: 450, horizon, eye: 4.2, distance: 30, zoom: 680 });
  const wallColour = vary(stage, ['#f1e4cd', '#e9cdb0', '#f4efe6', '#dcc3a0']);
  const tiles = vary(stage, ['#b8613f', '#8d5a45', '#a8744d', '#6f6259']);
  const villas = vary(stage, [
    [-17, -4.5, 8],
    [-18, -2],
    [-14, 3],
  ]);
  const lawn = paints.down([0, shaded(mood, '#8fae68')], [1, sunlit(mood, '#88ab60')]);
  return (
    hills(stage, horizon, 70) +
    box(0, horizon - 2, 900, 252, lawn) +
    [40, 440, 850]
      .map((x) => tree(random, mood, x + random.between(-40, 40), 400, random.between(170, 250)))
      .join('') +
    villas
      .map((left) => villa(stage, camera, left, villas.length === 3 ? 10 : 14, wallColour, tiles))
      .join('') +
    shrubs(random, mood, 0, 900, 452, 26) +
    pool(stage, camera, { left: -9, right: 9, near: -20, far: -7 }) +
    loungers(stage, camera, [-13.5, -11.3, 10, 12.2], -9) +
    palm(random, mood, random.between(20, 70), 500, random.between(270, 340)) +
    palm(random, mood, random.between(830, 880), 500, random.between(240, 340))
  );
}

function villa(
  stage: Stage,
  camera: Camera,
  left: number,
  width: number,
  wallColour: string,
  tiles: string,
): string {
  const { paints, mood } = stage;
  const [height, depth] = [6.4, 7];
  const wall = camera.facing(0, left);
  const faces = {
    front: sunlit(mood, wallColour),
    side: shaded(mood, wallColour),
    top: wallColour,
  };
  const roof = sunlit(mood, tiles);
  const [eaves, ridge] = [height - 0.2, height + 2.9];
  const slope = [
    camera.point([left - 1, eaves, -1.2]),
    camera.point([left + 2.4, ridge, depth / 2]),
    camera.point([left + width - 2.4, ridge, depth / 2]),
    camera.point([left + width + 1, eaves, -1.2]),
  ];
  const [x, y] = camera.point([left + width / 2, 1.5, 0]);
  const doors = (bottom: number) => ({
    left: 0.8,
    bottom,
    columns: 4,
    rows: 1,
    pitch: [(width - 1) / 4, 3] as const,
    size: [(width - 1) / 4 - 0.7, 2.3] as const,
  });
  const timber = sunlit(mood, '#8a6244');
  return (
    camera.block([left, 0, 0], [width, height, depth], faces) +
    windows(stage, wall, doors(0.2), mood.awake + 0.25) +
    windows(stage, wall, doors(3.4)) +
    shape(panel(wall, 0, 5.5, width, 0.9), darker(faces.side, 0.3), 'opacity=".45"') +
    camera.block([left, 2.9, -1.4], [width, 0.25, 1.4], {
      front: sunlit(mood, lighter(wallColour, 0.5)),
      side: faces.side,
      top: faces.side,
    }) +
    courses(camera.facing(-1.4, left), 0, width, [3.6, 4.1], timber, 1.4) +
    posts(camera.facing(-1.4, left), steps(0.1, width - 0.1, 4), 0, eaves, timber, 4) +
    shape(slope, paints.down([0, mix(roof, mood.sky[1], 0.25)], [1, roof])) +
    courses(camera.facing(-1.2, left), -1, width + 1, [eaves], darker(roof, 0.35), 4) +
    oval(x, y, 190, 60, paints.glow(mood.lamp, mood.glow * 0.8))
  );
}
