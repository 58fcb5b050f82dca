import { mix } from './colour';
import { shaded, sunlit } from './mood';
import { arch, dome, pavilion, type Stone, stoneUnder } from './scenery/domes';
import { palm, pine } from './scenery/plants';
import { type Stage, vary } from './stage';
import { box, line, path } from './svg';

/** The landmarks for towns that have no special landmark. */
export const landmarks = ['towers', 'palace', 'minarets', 'gateway', 'bridge'] as const;

type Draw = (stage: Stage, ground: number, stone: Stone) => string;

const drawings = {
  towers,
  palace,
  temple,
  gateway,
  minarets,
  lighthouse,
  lodge,
  harbourGate,
  bridge,
  boat,
} satisfies Record<string, Draw>;
export type Landmark = keyof typeof drawings;

/** The size of each landmark: left edge, right edge, and height above the ground. */
export const extents: Record<Landmark, readonly [left: number, right: number, height: number]> = {
  towers: [92, 324, 238],
  palace: [60, 340, 246],
  temple: [54, 346, 244],
  gateway: [90, 302, 208],
  minarets: [104, 296, 216],
  lighthouse: [20, 320, 222],
  lodge: [20, 392, 150],
  harbourGate: [70, 330, 208],
  bridge: [20, 380, 186],
  boat: [104, 304, 196],
};

export function drawLandmark(landmark: Landmark, stage: Stage, ground: number): string {
  const colour = vary(stage, ['#e3b587', '#efdcb9', '#d98f72', '#e6c79c']);
  const draw: Draw = drawings[landmark];
  return draw(stage, ground, stoneUnder(stage.mood, colour));
}

/** A wall whose right part is in the shade. */
function body(x: number, top: number, width: number, height: number, stone: Stone): string {
  return (
    box(x, top, width, height, stone.lit) +
    box(x + width * 0.72, top, width * 0.28, height, stone.shade, 'opacity=".45"')
  );
}

function towers({ random, mood }: Stage, ground: number): string {
  const glass = ['#7fb0bf', '#d9b48c', '#8fa5c4', '#c9d3d1'];
  return [92, 150, 212, 268]
    .map((x, index) => {
      const [width, height] = [random.whole(46, 56), random.whole(120, 215)];
      const colour = glass[index] ?? '#8fa5c4';
      const rows = Math.floor(height / 14) - 1;
      const panes = `M${x + 7} ${ground - height + 14}`.concat(
        Array.from({ length: rows }, () => `h${width - 22}m-${width - 22} 14`).join(''),
      );
      return (
        box(x, ground - height, width, height, sunlit(mood, colour)) +
        box(x + width - 13, ground - height, 13, height, shaded(mood, colour)) +
        line(panes, mix(mood.lamp, colour, 0.35), 5, 'stroke-dasharray="6 3"') +
        line(`M${x + 12} ${ground - height}v-${index % 2 ? 22 : 6}`, shaded(mood, colour), 3)
      );
    })
    .join('');
}

function palace(_stage: Stage, ground: number, stone: Stone): string {
  const row = (foot: number, places: readonly number[], height: number) =>
    path(places.map((x) => arch(x, foot, 24, height)).join(''), stone.deep);
  return (
    pavilion(200, ground - 152, 58, stone) +
    pavilion(92, ground - 96, 34, stone) +
    pavilion(308, ground - 96, 34, stone) +
    body(66, ground - 96, 268, 96, stone) +
    body(140, ground - 152, 120, 152, stone) +
    box(60, ground - 100, 280, 7, stone.trim) +
    box(134, ground - 156, 132, 7, stone.trim) +
    row(ground - 8, [88, 122, 278, 312], 56) +
    row(ground - 94, [164, 200, 236], 42) +
    path(arch(200, ground, 52, 76), stone.deep, `stroke="${stone.trim}" stroke-width="5"`)
  );
}

function temple(_stage: Stage, ground: number, stone: Stone): string {
  const tiers = Array.from({ length: 7 }, (_, tier) => {
    const [width, top] = [150 - tier * 15, ground - 74 - tier * 22];
    const niches = `M${200 - width / 2 + 8} ${top + 13}h${width - 16}`;
    return (
      body(200 - width / 2, top, width, 23, stone) +
      line(niches, stone.deep, 11, 'stroke-dasharray="7 8"') +
      box(200 - width / 2 - 5, top - 2, width + 10, 5, stone.trim)
    );
  });
  return (
    body(60, ground - 44, 280, 44, stone) +
    box(54, ground - 48, 292, 6, stone.trim) +
    body(118, ground - 54, 164, 54, stone) +
    tiers.join('') +
    path(`M170 ${ground - 208}q30-44 60 0z`, stone.trim) +
    line(
      `M184 ${ground - 222}v-14M200 ${ground - 226}v-16M216 ${ground - 222}v-14`,
      stone.trim,
      4,
    ) +
    path(`M180 ${ground}v-46h40v46z`, stone.deep)
  );
}

function gateway(_stage: Stage, ground: number, stone: Stone): string {
  return (
    body(96, ground - 132, 208, 132, stone) +
    body(132, ground - 178, 136, 178, stone) +
    box(126, ground - 184, 148, 9, stone.trim) +
    body(158, ground - 202, 84, 20, stone) +
    box(152, ground - 206, 96, 6, stone.trim) +
    box(90, ground - 137, 212, 8, stone.trim) +
    path(arch(200, ground, 74, 134), stone.deep, `stroke="${stone.trim}" stroke-width="5"`) +
    path(arch(114, ground, 20, 70) + arch(286, ground, 20, 70), stone.deep)
  );
}

function minarets(_stage: Stage, ground: number, stone: Stone): string {
  const tower = (x: number) =>
    body(x - 11, ground - 188, 22, 188, stone) +
    [64, 116, 160, 188].map((up) => box(x - 16, ground - up, 32, 6, stone.trim)).join('') +
    dome(x, ground - 188, 24, stone);
  return (
    body(122, ground - 128, 156, 128, stone) +
    box(116, ground - 132, 168, 7, stone.trim) +
    path([152, 200, 248].map((x) => arch(x, ground - 92, 28, 30)).join(''), stone.deep) +
    path(arch(200, ground, 84, 82), stone.deep, `stroke="${stone.trim}" stroke-width="5"`) +
    tower(120) +
    tower(280)
  );
}

function lighthouse({ random, mood }: Stage, ground: number): string {
  const [white, red] = [stoneUnder(mood, '#f8f2e8'), sunlit(mood, '#d0654c')];
  return (
    path(`M40 ${ground}q120-46 320 0z`, sunlit(mood, '#8aa56c')) +
    path(`M208 ${ground - 8}l14-158h36l14 158z`, white.lit) +
    path(`M246 ${ground - 166}h12l14 158h-18z`, white.shade, 'opacity=".5"') +
    path(`M212 ${ground - 52}l3-34h50l3 34zM218 ${ground - 120}l3-30h38l3 30z`, red) +
    box(214, ground - 172, 52, 7, white.deep) +
    box(226, ground - 196, 28, 24, mood.lamp) +
    path(`M220 ${ground - 196}h40l-20-22z`, red) +
    palm(random, mood, 96, ground - 8, 170) +
    palm(random, mood, 150, ground - 12, 120)
  );
}

function lodge(stage: Stage, ground: number): string {
  const { random, mood } = stage;
  const pines = [40, 78, 112, 300, 334, 372].map((x) =>
    pine(random, mood, x, ground, random.between(80, 140)),
  );
  return pines.join('') + cabin(stage, ground);
}

function cabin({ mood }: Stage, ground: number): string {
  const wood = stoneUnder(mood, '#b0744c');
  return (
    body(164, ground - 52, 84, 52, wood) +
    path(`M150 ${ground - 48}l56-52 56 52z`, sunlit(mood, '#7d4038')) +
    line(`M178 ${ground - 26}h58`, mood.lamp, 20, 'stroke-dasharray="14 8"')
  );
}

function harbourGate(_stage: Stage, ground: number, stone: Stone): string {
  const turret = (x: number) =>
    body(x - 9, ground - 168, 18, 168, stone) + dome(x, ground - 168, 22, stone);
  return (
    dome(200, ground - 140, 64, stone) +
    body(76, ground - 108, 248, 108, stone) +
    body(140, ground - 144, 120, 144, stone) +
    box(70, ground - 112, 260, 7, stone.trim) +
    box(134, ground - 148, 132, 7, stone.trim) +
    path(arch(200, ground, 66, 112), stone.deep, `stroke="${stone.trim}" stroke-width="5"`) +
    path(arch(104, ground, 34, 74) + arch(296, ground, 34, 74), stone.deep) +
    turret(140) +
    turret(260)
  );
}

function bridge({ mood }: Stage, ground: number): string {
  const steel = stoneUnder(mood, '#8b97a8');
  const deck = ground - 52;
  const hangers = Array.from({ length: 15 }, (_, index) => {
    const x = 102 + index * 14;
    const sag = ((x - 200) / 100) ** 2;
    return `M${x} ${deck}V${Math.round(deck - 28 - 92 * sag)}`;
  });
  const pylon = (x: number) =>
    line(
      `M${x - 12} ${ground + 8}V${deck - 126}M${x + 12} ${ground + 8}V${deck - 126}`,
      steel.lit,
      8,
    ) +
    line(
      `M${x - 12} ${deck - 30}l24-40-24-40M${x + 12} ${deck - 30}l-24-40 24-40`,
      steel.shade,
      4,
    ) +
    box(x - 20, deck - 132, 40, 9, steel.trim);
  return (
    line(hangers.join(''), steel.trim, 2) +
    line(
      `M-20 ${deck}Q60 ${deck - 50} 100 ${deck - 122}Q200 ${deck + 66} 300 ${deck - 122}Q340 ${deck - 50} 420 ${deck}`,
      steel.trim,
      5,
    ) +
    pylon(100) +
    pylon(300) +
    box(0, deck, 400, 11, steel.lit) +
    box(0, deck + 11, 400, 8, steel.deep)
  );
}

function boat({ mood }: Stage, ground: number): string {
  const [canvas, hull] = [stoneUnder(mood, '#fffaf0'), stoneUnder(mood, '#b0623c')];
  return (
    line(`M204 ${ground - 24}v-168`, hull.shade, 5) +
    path(`M212 ${ground - 186}q74 74 66 146h-66z`, canvas.lit) +
    path(`M212 ${ground - 186}q20 74 14 146h-14z`, canvas.shade, 'opacity=".35"') +
    path(`M196 ${ground - 166}v126h-78q46-46 78-126z`, sunlit(mood, '#e2765a')) +
    path(`M104 ${ground - 30}h200l-30 36h-132z`, hull.lit) +
    path(`M104 ${ground - 30}h200l-8 10h-180z`, hull.trim)
  );
}
