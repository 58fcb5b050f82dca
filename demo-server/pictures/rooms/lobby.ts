import { panel } from '../camera';
import { darker, lighter, mix } from '../colour';
import { line, outline, oval, shape } from '../svg';
import { armchair } from './bedroom';
import {
  type Interior,
  lampGlow,
  pendant,
  pottedPlant,
  room,
  shell,
  solid,
  windowInBack,
} from './shell';

export function lobby(interior: Interior): string {
  const { camera, decor, back, random, paints } = interior;
  const left = random.between(-2.3, -1.9);
  const width = 2.9;
  const slats = Array.from({ length: 16 }, (_, index) => {
    const along = left + (width * (index + 0.5)) / 16;
    return outline([back(along, 0.1), back(along, 2.6)]);
  });
  const top = solid('#efe9df');
  const desk = solid(decor.wood);
  const [x, y] = back(left + width / 2, 1.75);
  const emblem = line(
    `M${x - 26} ${y + 16}v-20q26-34 52 0v20M${x - 9} ${y + 16}v-12q9-12 18 0v12`,
    '#fff4da',
    5,
    'stroke-linecap="round"',
  );
  const [shineX, shineY] = camera.point([left + width / 2, 0, 1.6]);
  return (
    shell(interior, true) +
    shape(
      panel(back, left, 0.1, width, 2.5),
      paints.down([0, mix(decor.accent, '#ffe2a6', 0.3)], [1, decor.accent]),
    ) +
    line(slats.join(''), darker(decor.accent, 0.2), 4) +
    lampGlow(interior, [x, y], 130) +
    emblem +
    windowInBack(interior, 1.35, room.right - 0.3, 0.15) +
    oval(shineX, shineY, 270, 46, paints.glow('#fff3d8', 0.5)) +
    camera.block([left + 0.1, 0, 2.3], [width - 0.2, 1, 0.6], {
      ...desk,
      front: paints.down([0, desk.front], [1, darker(desk.front, 0.3)]),
    }) +
    shape(panel(camera.facing(2.29, left + 0.1), 0.15, 0.12, width - 0.5, 0.05), '#ffe2a6') +
    camera.block([left, 1, 2.22], [width, 0.07, 0.76], top) +
    camera.block([left + 0.4, 1.07, 2.5], [0.5, 0.3, 0.04], solid('#2b3340')) +
    [0.2, 0.5, 0.8].map((at) => pendant(interior, left + width * at, 2.5, 2.1, 0.15)).join('') +
    pottedPlant(interior, -2.75, 1.9, 1.7) +
    camera.floor(
      [
        [0.9, 0.4],
        [0.9, 2.4],
        [3, 2.4],
        [3, 0.4],
      ],
      lighter(decor.accent, 0.55),
    ) +
    armchair(interior, 1.15, 1.6, decor.cloth) +
    armchair(interior, 2.1, 1.4, lighter(decor.accent, 0.2)) +
    camera.block([1.55, 0.05, 0.75], [0.7, 0.32, 0.4], solid(decor.wood))
  );
}
