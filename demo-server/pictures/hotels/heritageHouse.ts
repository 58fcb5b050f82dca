import { mix } from '../colour';
import { shaded, sunlit } from '../mood';
import { arch, dome, pavilion, type Stone, stoneUnder } from '../scenery/domes';
import { palm, shrubs, tree } from '../scenery/plants';
import { type Stage, vary } from '../stage';
import { box, group, line, oval, path, shape } from '../svg';

const ground = 500;
const storey = 92;

function balcony(stage: Stage, x: number, base: number, width: number, stone: Stone): string {
  const { mood, random } = stage;
  const [half, height] = [width / 2, 62];
  const glow = random.chance(mood.awake + 0.15) ? mood.lamp : mood.glass;
  const openings = [-0.3, 0, 0.3].map((at) => arch(x + at * width, base - 16, width * 0.22, 36));
  return (
    box(x - half + 7, base - height, width, height + 12, stone.deep, 'opacity=".3"') +
    path(`M${x - half} ${base}h${width}l-${half * 0.6} 17h-${width - half * 1.2}z`, stone.shade) +
    box(x - half, base - height, width, height, stone.lit) +
    path(openings.join(''), glow) +
    box(x - half - 3, base - 15, width + 6, 3, stone.trim) +
    box(x - half - 6, base - height - 4, width + 12, 6, stone.trim) +
    dome(x, base - height - 4, width * 0.8, stone)
  );
}

export function heritageHouse(stage: Stage): string {
  const { paints, random, mood } = stage;
  const base = vary(stage, ['#e0ad7c', '#d98f76', '#efdcb8', '#e8c9b4', '#d9b26a']);
  const stone = stoneUnder(mood, base);
  const floors = random.whole(2, 3);
  const bays = random.pick([7, 9]);
  const width = random.whole(300, 350) * 2;
  const [left, top] = [450 - width / 2, ground - floors * storey - 14];
  const bay = width / bays;
  const middle = Array.from({ length: bays }, (_, index) => Math.round(left + bay * (index + 0.5)));
  const wall = paints.down([0, stone.lit], [1, mix(stone.lit, stone.shade, 0.45)]);
  const hall = paints.down(
    [0, mix(mood.lamp, '#b0623c', 0.25)],
    [1, mix(mood.lamp, '#5b3329', 0.6)],
  );

  const storeys = Array.from({ length: floors }, (_, floor) => {
    const foot = ground - floor * storey;
    const inset = floor === 0 ? 12 : 20;
    const openings = middle.map((x) => arch(x, foot, bay - inset, 74 - floor * 8)).join('');
    const inside = floor === 0 || random.chance(0.5) ? hall : stone.deep;
    return (
      path(openings, inside, `stroke="${stone.trim}" stroke-width="5"`) +
      box(left - 8, foot - storey + 2, width + 16, 7, stone.trim) +
      box(left, foot - storey + 9, width, 6, stone.deep, 'opacity=".35"')
    );
  });
  const parapet = `M${left} ${top - 6}H${left + width}`;
  const centre = bays >> 1;
  const jutting = [1, centre, bays - 2].map((index) =>
    balcony(stage, middle[index] ?? 450, ground - storey - 10, bay * 1.15, stone),
  );
  const house =
    pavilion(450, top - 10, 92, stone) +
    [left + 36, left + width - 36].map((x) => pavilion(x, top - 10, 52, stone)).join('') +
    box(left, top, width, ground - top, wall) +
    line(parapet, stone.trim, 12, 'stroke-dasharray="9 4"') +
    storeys.join('') +
    jutting.join('');
  const size = floors > 2 ? 0.88 : 1;
  const place = `matrix(${size} 0 0 ${size} ${450 * (1 - size)} ${ground * (1 - size)})`;
  return (
    tree(random, mood, 60, 505, 230, '#5f8350') +
    tree(random, mood, 850, 505, 200, '#5f8350') +
    group(house, `transform="${place}"`) +
    forecourt(stage, stone) +
    palm(random, mood, 96, 560, 200) +
    palm(random, mood, 812, 560, 220)
  );
}

function forecourt({ paints, random, mood }: Stage, stone: Stone): string {
  const lawn = sunlit(mood, '#86a566');
  const water = mix(mood.sky[1], mood.glass, 0.35);
  return (
    box(0, ground - 12, 900, 112, paints.down([0, shaded(mood, '#7f9d62')], [1, lawn])) +
    shape(
      [
        [390, ground],
        [510, ground],
        [690, 600],
        [210, 600],
      ],
      sunlit(mood, '#e6d6bd'),
    ) +
    box(370, ground - 5, 160, 6, stone.trim) +
    box(355, ground + 1, 190, 6, stone.lit) +
    shrubs(random, mood, 20, 350, 520, 24) +
    shrubs(random, mood, 555, 890, 520, 24) +
    oval(450, 566, 96, 17, stone.shade) +
    oval(450, 561, 96, 17, stone.trim) +
    oval(450, 561, 84, 13, water) +
    line('M450 560v-34M450 528q-20-6-26 26M450 528q20-6 26 26', '#ffffff', 2.5, 'opacity=".65"') +
    oval(450, 500, 330, 70, paints.glow(mood.lamp, mood.glow * 0.6))
  );
}
