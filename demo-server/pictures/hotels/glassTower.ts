import { Camera, panel } from '../camera';
import { darker, lighter, mix } from '../colour';
import { shaded, sunlit } from '../mood';
import { shrubs, tree } from '../scenery/plants';
import { skyline, street } from '../scenery/town';
import { type Stage, vary } from '../stage';
import { oval, shape } from '../svg';
import { courses, posts, steps, windows } from './windows';

const horizon = 470;
const storey = 3.4;

export function glassTower(stage: Stage): string {
  const { paints, random, mood } = stage;
  const camera = new Camera({
    centre: random.between(430, 500),
    horizon,
    eye: 3,
    distance: 92,
    zoom: 1000,
    turn: random.between(0.45, 0.65),
  });
  const glass = vary(stage, ['#8fb9cc', '#8ec2bd', '#a7b3c9', '#c0b49c']);
  const stone = vary(stage, ['#e0d3bd', '#c07f5c', '#6d7684', '#dcbf94']);
  const floors = random.whole(6, 8);
  const [width, depth, height] = [random.between(21, 28), random.between(13, 17), floors * storey];
  const foot = 6;
  const front = camera.facing(0, -width / 2);
  const side = camera.receding(width / 2);

  const tint = sunlit(mood, glass);
  const mirror = paints.down(
    [0, mix(tint, mood.sky[1], 0.6)],
    [0.6, tint],
    [1, darker(tint, 0.25)],
  );
  const dim = shaded(mood, glass);
  const dimMirror = paints.down([0, mix(dim, mood.sky[0], 0.3)], [1, darker(dim, 0.3)]);
  const masonry = stage.variant % 2 === 1;
  const tower = camera.block([-width / 2, foot, 0], [width, height, depth], {
    front: masonry ? sunlit(mood, stone) : mirror,
    side: masonry ? shaded(mood, stone) : dimMirror,
    top: tint,
  });
  const grid = (span: number, columns: number) => ({
    left: masonry ? 0.65 : 0.25,
    bottom: foot + 0.9,
    columns,
    rows: floors,
    pitch: [span / columns, storey] as const,
    size: [span / columns - (masonry ? 1.3 : 0.5), storey - 1.1] as const,
  });
  const frame = sunlit(mood, lighter(stone, 0.2));
  const levels = steps(foot, foot + height, floors);
  const bays = random.whole(6, 8);
  const fin = random.between(0.15, 0.3) * width;

  const sheen = [
    front(width * 0.45, foot + height),
    front(width * 0.8, foot + height),
    front(width * 0.5, foot),
    front(width * 0.15, foot),
  ];

  return (
    skyline(stage, horizon) +
    street(stage, horizon) +
    tower +
    windows(stage, front, grid(width, bays), mood.awake * 0.8) +
    windows(stage, side, grid(depth, 4), mood.awake * 0.6) +
    shape(sheen, '#ffffff', 'opacity=".13"') +
    courses(front, 0, width, levels, frame, 3) +
    courses(side, 0, depth, levels, shaded(mood, stone), 2.4) +
    posts(front, steps(0, width, bays), foot, foot + height, frame, 1.4) +
    posts(side, steps(0, depth, 4), foot, foot + height, shaded(mood, stone), 1.2) +
    shape(panel(front, fin, foot, 2.6, height + 3), sunlit(mood, stone)) +
    shape(panel(front, fin + 2.6, foot, 0.7, height), '#141a2b', 'opacity=".25"') +
    podium(stage, camera, width, depth, foot, stone) +
    shrubs(random, mood, 20, 250, 528, 26) +
    tree(random, mood, random.between(60, 130), 540, random.between(150, 210)) +
    tree(random, mood, random.between(790, 850), 545, random.between(130, 190))
  );
}

function podium(
  stage: Stage,
  camera: Camera,
  width: number,
  depth: number,
  height: number,
  stone: string,
): string {
  const { paints, mood } = stage;
  const [left, near] = [-width / 2 - 5, -4];
  const span = width + 7;
  const faces = {
    front: sunlit(mood, stone),
    side: shaded(mood, stone),
    top: sunlit(mood, lighter(stone, 0.3)),
  };
  const wall = camera.facing(near, left);
  const hall = paints.down(
    [0, mix(mood.lamp, '#ffffff', 0.2)],
    [1, mix(mood.lamp, '#8a5a3c', 0.4)],
  );
  const [doorX, doorY] = camera.point([left + span * 0.45, 1, near]);
  const canopy = { front: '#f4efe6', side: '#8d8a88', top: '#cfcac2' };
  return (
    camera.block([left, 0, near], [span, height, depth + 4], faces) +
    shape(panel(wall, 1.5, 0.2, span - 3, height - 1.7), hall) +
    posts(wall, steps(1.5, span - 1.5, 9), 0.2, height - 1.5, darker(faces.front, 0.4), 2) +
    oval(doorX, doorY, 190, 60, paints.glow(mood.lamp, mood.glow)) +
    camera.block([left + span * 0.28, 4, near - 6], [span * 0.36, 0.7, 6], canopy) +
    posts(camera.facing(near - 5.6, left), [span * 0.3, span * 0.62], 0, 4, '#e9e3d8', 5)
  );
}
