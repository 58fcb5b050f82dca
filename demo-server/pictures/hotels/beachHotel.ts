import { Camera, panel } from '../camera';
import { darker, lighter, mix } from '../colour';
import { shaded, sunlit } from '../mood';
import { palm, shrubs } from '../scenery/plants';
import { type Stage, vary } from '../stage';
import { box, line, oval, path, shape } from '../svg';
import { courses, posts, steps, windows } from './windows';

const horizon = 400;
const storey = 3.2;

export function beachHotel(stage: Stage): string {
  const { paints, random, mood } = stage;
  const camera = new Camera({
    centre: 350,
    horizon,
    eye: 4,
    distance: 64,
    zoom: 900,
    turn: random.between(0.5, 0.7),
  });
  const sea = mix(sunlit(mood, '#3f9fb5'), mood.sky[1], 0.2);
  const sand = paints.down([0, shaded(mood, '#f0dcb4')], [0.5, sunlit(mood, '#f3e1bd')]);
  return (
    box(0, horizon, 900, 80, paints.down([0, mix(sea, mood.sky[2], 0.5)], [1, sea])) +
    line('M560 418h70M700 430h110M620 446h60M790 452h80', '#ffffff', 2, 'opacity=".5"') +
    path('M0 440H560Q760 452 900 488V600H0z', sand) +
    line('M560 440Q760 452 900 488', '#ffffff', 5, 'opacity=".75"') +
    palm(random, mood, 40, 470, 250) +
    terraces(stage, camera) +
    shrubs(random, mood, 0, 520, 492, 22) +
    parasols(stage) +
    palm(random, mood, random.between(610, 660), 540, random.between(300, 360)) +
    palm(random, mood, random.between(800, 860), 580, random.between(380, 450))
  );
}

function terraces(stage: Stage, camera: Camera): string {
  const { paints, random, mood } = stage;
  const plaster = vary(stage, ['#f3cfae', '#f6ead2', '#eec3b0', '#f2dc9c']);
  const accent = vary(stage, ['#3c8c96', '#d98158', '#5f86b3', '#b98a5a']);
  const floors = random.whole(4, 6);
  const [width, depth, height] = [24, 13, floors * storey];
  const left = -width / 2;
  const [front, side] = [camera.facing(0, left), camera.receding(left + width)];
  const faces = { front: sunlit(mood, plaster), side: shaded(mood, plaster), top: plaster };
  const bays = 7;
  const panes = (span: number, columns: number) => ({
    left: 0.5,
    bottom: 0.3,
    columns,
    rows: floors,
    pitch: [(span - 0.4) / columns, storey] as const,
    size: [(span - 0.4) / columns - 0.6, 2.3] as const,
  });
  const slab = { front: sunlit(mood, lighter(plaster, 0.5)), side: faces.side, top: faces.side };
  const balconies = Array.from({ length: floors - 1 }, (_, index) => {
    const up = (index + 1) * storey - 0.2;
    const edge = camera.facing(-1.9, left);
    return (
      shape(panel(front, 0, up - 0.9, width, 0.9), darker(faces.side, 0.3), 'opacity=".35"') +
      camera.block([left - 0.3, up, -1.9], [width + 0.6, 0.3, 1.9], slab) +
      shape(panel(edge, 0, up + 0.3, width, 0.95), sunlit(mood, accent), 'opacity=".7"') +
      courses(edge, 0, width, [up + 1.3], slab.front, 2)
    );
  });
  const [glowX, glowY] = camera.point([0, 1.5, -2]);
  return (
    camera.block([left, 0, 0], [width, height, depth], faces) +
    windows(stage, front, panes(width, bays), mood.awake + 0.1) +
    windows(stage, side, { ...panes(depth, 3), size: [2, 1.8], bottom: 0.9 }) +
    balconies.join('') +
    posts(camera.facing(-1.9, left), steps(0, width, 3), 0, height, slab.front, 4) +
    camera.block([left - 0.6, height, -2.3], [width + 1.2, 0.6, depth + 2.6], slab) +
    camera.block([left + 3, height + 0.6, 2], [8, 2.6, 6], {
      front: sunlit(mood, accent),
      side: shaded(mood, accent),
      top: accent,
    }) +
    oval(glowX, glowY, 280, 70, paints.glow(mood.lamp, mood.glow * 0.8))
  );
}

function parasols({ random, mood }: Stage): string {
  const cloth = random.pick(['#e2765a', '#f2b84b', '#3f97a3', '#f7f1e6']);
  return [180, 320, 470]
    .map((x, index) => {
      const y = 545 + (index % 2) * 18;
      return (
        oval(x + 12, y, 46, 7, shaded(mood, '#c9b48c')) +
        line(`M${x} ${y}v-64`, sunlit(mood, '#8c6b4c'), 3) +
        path(`M${x - 46} ${y - 48}q46-52 92 0z`, sunlit(mood, cloth)) +
        path(`M${x - 14} ${y - 48}q14-52 28 0z`, sunlit(mood, lighter(cloth, 0.55))) +
        path(`M${x + 8} ${y - 12}h50l14-14 4 3-16 17v6h-52z`, sunlit(mood, '#fffaf0'))
      );
    })
    .join('');
}
