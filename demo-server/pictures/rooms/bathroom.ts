import { panel } from '../camera';
import { darker, lighter, mix } from '../colour';
import { line, outline, oval, path, shape } from '../svg';
import { type Interior, lampGlow, pottedPlant, room, shell, solid } from './shell';

export function bathroom(interior: Interior): string {
  const { random, back, decor } = interior;
  const tile = random.pick([
    mix(decor.accent, '#ffffff', 0.45),
    lighter(decor.wall, 0.1),
    decor.accent,
  ]);
  const joints = [
    ...Array.from({ length: 9 }, (_, index) => [
      room.left + index * 0.775,
      0,
      room.left + index * 0.775,
      2.8,
    ]),
    ...Array.from({ length: 6 }, (_, index) => [
      room.left,
      index * 0.466,
      room.right,
      index * 0.466,
    ]),
  ].map(([from = 0, low = 0, to = 0, high = 0]) => outline([back(from, low), back(to, high)]));
  return (
    shell(interior, true) +
    shape(panel(back, room.left, 0, room.right - room.left, room.height), tile) +
    line(joints.join(''), lighter(tile, 0.35), 1.5) +
    vanity(interior, -1.3) +
    shower(interior) +
    bathtub(interior) +
    pottedPlant(interior, -2.75, 2.2, 1.2)
  );
}

function vanity(interior: Interior, middle: number): string {
  const { camera, decor, back, random, mood, paints } = interior;
  const z = room.back - 0.6;
  const [mirrorX, mirrorY] = back(middle, 1.72);
  const [basinX, basinY] = camera.point([middle, 0.98, z + 0.22]);
  const round = random.chance(0.55);
  const glass = paints.down([0, mix('#dbe8ea', mood.sky[1], 0.15)], [1, '#f3efe6']);
  const mirror = round
    ? oval(mirrorX, mirrorY, 76, 76, glass, `stroke="${decor.metal}" stroke-width="5"`)
    : shape(
        panel(back, middle - 0.9, 1.2, 1.8, 1),
        glass,
        `stroke="${decor.metal}" stroke-width="5"`,
      );
  return (
    lampGlow(interior, [mirrorX, mirrorY], 190) +
    mirror +
    line(
      `M${mirrorX - 30} ${mirrorY + 40}l60-84M${mirrorX - 6} ${mirrorY + 44}l44-62`,
      '#ffffff',
      7,
      'opacity=".5"',
    ) +
    camera.block([middle - 1.15, 0.3, z], [2.3, 0.48, 0.55], solid(decor.wood)) +
    camera.block([middle - 1.2, 0.78, z - 0.04], [2.4, 0.07, 0.6], solid('#f3efe8')) +
    line(
      outline([camera.point([middle, 0.3, z]), camera.point([middle, 0.78, z])]),
      darker(decor.wood, 0.35),
      2,
    ) +
    path(`M${basinX - 44} ${basinY}h88q-6 27-28 27h-32q-22 0-28-27z`, '#ffffff') +
    oval(basinX, basinY, 44, 6, '#d5dcdd') +
    line(`M${basinX} ${basinY - 4}v-26q0-9 9-9h6v8`, decor.metal, 5) +
    camera.block([middle + 0.65, 0.85, z + 0.15], [0.34, 0.08, 0.25], solid(decor.cloth), 5) +
    camera.block([middle + 0.65, 0.96, z + 0.15], [0.34, 0.08, 0.25], solid('#f6f1e8'), 5) +
    camera.block([middle - 0.9, 0.85, z + 0.15], [0.07, 0.2, 0.07], solid(decor.metal)) +
    camera.block([middle - 0.75, 0.85, z + 0.15], [0.07, 0.16, 0.07], solid(decor.accent))
  );
}

function shower({ camera, decor }: Interior): string {
  const [x, y] = camera.point([1.7, 2.3, 3.4]);
  const pane = panel(camera.receding(0.55, 2), 0, 0.05, 2, 2.2);
  return (
    line(`M${x} ${y}v-14h64v150`, decor.metal, 5) +
    shape(
      [
        [x - 36, y],
        [x + 36, y],
        [x + 30, y + 8],
        [x - 30, y + 8],
      ],
      decor.metal,
    ) +
    line(
      `M${x - 24} ${y + 16}v90M${x - 8} ${y + 16}v110M${x + 8} ${y + 16}v100M${x + 24} ${y + 16}v84`,
      '#ffffff',
      2,
      'opacity=".45" stroke-dasharray="14 9"',
    ) +
    shape(pane, '#e4f2f2', `opacity=".32" stroke="${decor.metal}" stroke-width="4"`)
  );
}

function bathtub({ camera, decor, paints }: Interior): string {
  const [left, top] = camera.point([0.95, 0.62, 2]);
  const [right, floor] = camera.point([2.75, 0, 2]);
  const width = right - left;
  const white = paints.down([0, '#ffffff'], [1, '#cfd3d3']);
  return (
    oval((left + right) / 2, floor - 4, width * 0.52, 14, '#141a2b', 'opacity=".25"') +
    path(
      `M${left} ${top}h${width}q-8 ${floor - top}-60 ${floor - top - 4}H${left + 60}q-52 0-60-${floor - top - 4}z`,
      white,
    ) +
    oval((left + right) / 2, top, width / 2, 21, '#ffffff') +
    oval((left + right) / 2, top + 3, width / 2 - 13, 14, '#b9dbe0') +
    path(`M${left + 40} ${top + 2}h62v74q-31 8-62 0z`, decor.cloth) +
    path(`M${left + 40} ${top + 58}h62v7h-62z`, lighter(decor.cloth, 0.45))
  );
}
