import { panel } from '../camera';
import { darker, lighter } from '../colour';
import { line, oval, path, shape } from '../svg';
import { type Interior, pendant, pottedPlant, room, shell, solid, windowInBack } from './shell';

export function restaurant(interior: Interior): string {
  const { decor, back, random } = interior;
  const shelf = random.between(-2.8, -2.5);
  const shelves = [0.95, 1.45, 1.95].map((up) => {
    const bottles = Array.from({ length: 8 }, (_, index) => {
      const [x, y] = back(shelf + 0.12 + index * 0.17, up + 0.04);
      return `M${x.toFixed(0)} ${y.toFixed(0)}v-${random.whole(14, 30)}`;
    });
    return (
      line(
        bottles.join(''),
        random.pick([decor.cloth, decor.metal, lighter(decor.accent, 0.3)]),
        9,
      ) + shape(panel(back, shelf, up, 1.5, 0.05), decor.metal)
    );
  });
  return (
    shell(interior) +
    shape(panel(back, shelf - 0.1, 0.1, 1.7, 2.4), decor.accent) +
    shelves.join('') +
    windowInBack(interior, -0.7, room.right - 0.4, 0.6) +
    [-1.8, 0, 1.8].map((x) => pendant(interior, x, 2.6, 2.05, 0.24)).join('') +
    table(interior, -1.9, 2.7) +
    table(interior, 1.6, 2.7) +
    pottedPlant(interior, 2.8, 2.6, 1.6) +
    table(interior, random.between(-0.5, 0.1), 0.9)
  );
}

function table({ camera, decor }: Interior, x: number, z: number): string {
  const scale = camera.point([x + 1, 0, z])[0] - camera.point([x, 0, z])[0];
  const [middle, top] = camera.point([x, 0.76, z]);
  const [, floor] = camera.point([x, 0, z]);
  const half = scale * 0.55;
  const dish = (at: number, size: number, food: string) =>
    oval(middle + at * half, top, size * half, size * half * 0.26, '#ffffff') +
    oval(middle + at * half, top - 2, size * half * 0.6, size * half * 0.15, food);
  const cup = (at: number) =>
    path(
      `M${Math.round(middle + at * half)} ${Math.round(top - half * 0.2)}h${Math.round(half * 0.18)}l-3 ${Math.round(half * 0.17)}h-${Math.round(half * 0.18 - 6)}z`,
      decor.accent,
    );
  const chair = (from: number) => {
    const seat = solid(decor.cloth);
    return (
      camera.block([from, 0.02, z + 0.1], [0.05, 0.45, 0], solid(decor.wood)) +
      camera.block([from + 0.4, 0.02, z + 0.1], [0.05, 0.45, 0], solid(decor.wood)) +
      camera.block([from, 0.44, z + 0.1], [0.45, 0.08, 0.42], seat, 6) +
      camera.block([from, 0.55, z + 0.5], [0.45, 0.42, 0.06], seat, 8)
    );
  };
  const drop = Math.round(scale * 0.26);
  return (
    oval(middle, floor, half * 1.4, half * 0.3, '#141a2b', 'opacity=".22"') +
    chair(x - 0.95) +
    chair(x + 0.5) +
    line(
      `M${middle.toFixed(0)} ${top.toFixed(0)}V${floor.toFixed(0)}`,
      darker(decor.wood, 0.2),
      scale * 0.08,
    ) +
    oval(middle, floor, half * 0.45, half * 0.1, darker(decor.wood, 0.2)) +
    path(
      `M${(middle - half).toFixed(0)} ${top.toFixed(0)}v${drop}q${half.toFixed(0)} ${(half * 0.5).toFixed(0)} ${(half * 2).toFixed(0)} 0v-${drop}z`,
      '#ded5c8',
    ) +
    oval(middle, top, half, half * 0.26, '#fbf7ef') +
    dish(-0.45, 0.32, '#d99a4e') +
    dish(0.45, 0.32, '#b9673f') +
    dish(0.02, 0.22, '#7f9f5a') +
    cup(-0.2) +
    cup(0.12)
  );
}
