import { Camera, type Faces, panel, type Wall } from '../camera';
import { darker, lighter, mix, underLight } from '../colour';
import { type Stage } from '../stage';
import { line, outline, oval, path, type Point, shape } from '../svg';

/** The colours that all rooms of one hotel share. */
export type Decor = {
  wall: string;
  accent: string;
  wood: string;
  cloth: string;
  floor: string;
  metal: string;
};

export const decors: readonly [Decor, ...Decor[]] = [
  {
    wall: '#ece3d4',
    accent: '#4f7a78',
    wood: '#9a6b48',
    cloth: '#d98f5c',
    floor: '#c6a27c',
    metal: '#c9a45c',
  },
  {
    wall: '#e3e1dc',
    accent: '#34506e',
    wood: '#6f4f3c',
    cloth: '#c9a04e',
    floor: '#a98c72',
    metal: '#b79a62',
  },
  {
    wall: '#f1e6da',
    accent: '#b5654a',
    wood: '#b98a5e',
    cloth: '#6b8a78',
    floor: '#d8bd98',
    metal: '#55504c',
  },
  {
    wall: '#e6e8e0',
    accent: '#6d8466',
    wood: '#8a6a4c',
    cloth: '#c77f62',
    floor: '#b99b78',
    metal: '#c2a05e',
  },
  {
    wall: '#eadfdc',
    accent: '#7b4f61',
    wood: '#7d5644',
    cloth: '#8898b0',
    floor: '#b7a08c',
    metal: '#c59b6d',
  },
];

export const room = { left: -3.1, right: 3.1, height: 2.8, near: -1.6, back: 4 };

export type Interior = Stage & { camera: Camera; decor: Decor; back: Wall };

export function interior(stage: Stage, decor: Decor): Interior {
  const ambient = stage.mood.stars ? '#d6c3bb' : stage.mood.awake > 0.2 ? '#f3ddca' : '#ffffff';
  const lit = Object.entries(decor).map(([name, colour]) => [name, underLight(colour, ambient)]);
  const camera = new Camera({
    centre: stage.random.between(400, 500),
    horizon: 285,
    eye: 1.5,
    distance: 3.7,
    zoom: 965,
  });
  return {
    ...stage,
    camera,
    decor: Object.fromEntries(lit) as Decor,
    back: camera.facing(room.back),
  };
}

/** The colours of a piece of furniture, with light from above and from the front. */
export function solid(colour: string): Faces {
  return { front: colour, side: darker(colour, 0.22), top: lighter(colour, 0.2) };
}

export function shell({ paints, camera, decor }: Interior, tiled = false): string {
  const { left, right, height, near, back } = room;
  const { wall, floor } = decor;
  const corner = (x: number, y: number, z: number) => camera.point([x, y, z]);
  const side = (x: number) => [
    corner(x, 0, near),
    corner(x, height, near),
    corner(x, height, back),
    corner(x, 0, back),
  ];
  const boards = Array.from({ length: 14 }, (_, index) => {
    const x = left + ((right - left) * (index + 0.5)) / 14;
    return outline([corner(x, 0, near), corner(x, 0, back)]);
  });
  const rows = [-0.6, 0.4, 1.4, 2.4, 3.4].map((z) =>
    outline([corner(left, 0, z), corner(right, 0, z)]),
  );
  const joints = line(boards.join('') + (tiled ? rows.join('') : ''), darker(floor, 0.2), 1.4);
  const ceiling = lighter(wall, 0.55);
  const flat = (up: number, fill: string) =>
    camera.floor(
      [
        [left, near],
        [left, back],
        [right, back],
        [right, near],
      ],
      fill,
      up,
    );
  return (
    flat(height, paints.down([0, darker(ceiling, 0.12)], [1, ceiling])) +
    shape(side(left), paints.across([0, darker(wall, 0.28)], [1, darker(wall, 0.1)])) +
    shape(side(right), paints.across([0, darker(wall, 0.06)], [1, darker(wall, 0.2)])) +
    shape(
      panel(camera.facing(back), left, 0, right - left, height),
      paints.down([0, lighter(wall, 0.25)], [1, wall]),
    ) +
    flat(0, paints.down([0, darker(floor, 0.16)], [1, lighter(floor, 0.12)])) +
    joints +
    shape(panel(camera.facing(back), left, 0, right - left, 0.1), lighter(wall, 0.5))
  );
}

/** A wide window in the back wall, with curtains and the view outside. */
export function windowInBack(room: Interior, from: number, to: number, low = 0.5): string {
  const { paints, random, mood, back, decor, camera } = room;
  const [left, top] = back(from, 2.45);
  const [right, bottom] = back(to, low);
  const [width, height] = [right - left, bottom - top];
  const rest = Math.round(width / 6);
  const roofs = Array.from({ length: 5 }, () => `h${rest}v${Math.round(random.between(-22, 22))}`);
  const green = mix(mood.haze, '#4f7a5c', 0.5);
  const hill = `M${Math.round(left)} ${Math.round(bottom)}v-${Math.round(height * 0.36)}`;
  const [sky, middle, low2] = mood.sky;
  const drape = (x: number, span: number) => {
    const folds = [0.2, 0.45, 0.7].map(
      (at) => `M${(x + span * at).toFixed(1)} ${(top - 8).toFixed(1)}V${(bottom + 26).toFixed(1)}`,
    );
    const cloth = lighter(decor.accent, 0.35);
    return (
      shape(
        [
          [x, top - 8],
          [x + span, top - 8],
          [x + span, bottom + 26],
          [x, bottom + 26],
        ],
        cloth,
      ) + line(folds.join(''), darker(cloth, 0.2), span * 0.1, 'opacity=".5"')
    );
  };
  const frame = panel(back, from, low, to - from, 2.45 - low);
  const sunbeam = [
    [from, 3.9],
    [to, 3.9],
    [to - 1.1, 1.7],
    [from - 1.3, 1.7],
  ] as const;
  return (
    (mood.stars
      ? ''
      : camera.floor(sunbeam, paints.down([0, '#fff4d6', 0.6], [1, '#fff4d6', 0.1]))) +
    shape(frame, paints.down([0, sky], [0.6, middle], [1, low2])) +
    path(
      `${hill}${roofs.join('')}H${Math.round(right)}V${Math.round(bottom)}z`,
      mix(mood.haze, low2, 0.2),
    ) +
    path(
      `M${Math.round(left)} ${Math.round(bottom)}v-${Math.round(height * 0.16)}q${Math.round(width / 4)}-26 ${Math.round(width / 2)}-4t${Math.round(width / 2)} 0V${Math.round(bottom)}z`,
      green,
    ) +
    line(
      outline(frame) +
        `M${Math.round((left + right) / 2)} ${Math.round(top)}V${Math.round(bottom)}`,
      '#f7f2e8',
      5,
    ) +
    drape(left - 20, width * 0.17) +
    drape(right + 20 - width * 0.17, width * 0.17) +
    line(
      `M${(left - 34).toFixed(1)} ${(top - 9).toFixed(1)}H${(right + 34).toFixed(1)}`,
      decor.metal,
      5,
    )
  );
}

export function lampGlow({ paints, mood }: Interior, [x, y]: Point, size: number): string {
  return oval(x, y, size, size, paints.glow('#ffe2a6', 0.45 + mood.glow * 0.6));
}

export function pendant(interior: Interior, x: number, z: number, up: number, size = 0.2): string {
  const { camera, decor } = interior;
  const [[atX, atY], [, ceiling]] = [camera.point([x, up, z]), camera.point([x, room.height, z])];
  const [reach] = camera.point([x + size, up, z]);
  const half = Math.round(reach - atX);
  return (
    lampGlow(interior, [atX, atY + half * 0.4], half * 4) +
    line(
      `M${atX.toFixed(1)} ${ceiling.toFixed(1)}V${(atY - half).toFixed(1)}`,
      darker(decor.metal, 0.4),
      2,
    ) +
    path(
      `M${(atX - half).toFixed(1)} ${atY.toFixed(1)}c0-${half * 1.5} ${half * 2}-${half * 1.5} ${half * 2} 0z`,
      decor.metal,
    ) +
    oval(atX, atY, half, half * 0.2, '#fff0c9')
  );
}

export function pottedPlant(
  { camera, decor, random }: Interior,
  x: number,
  z: number,
  height = 1.5,
): string {
  const [[footX, footY], [, topY]] = [camera.point([x, 0, z]), camera.point([x, height, z])];
  const tall = footY - topY;
  const leaf = (angle: number) => {
    const reach = tall * random.between(0.55, 0.72);
    const [aside, up] = [
      Math.round(Math.cos(angle) * reach * 0.75),
      Math.round(Math.sin(angle) * reach),
    ];
    const swell = Math.round(tall * 0.1);
    return `M${Math.round(footX)} ${Math.round(footY - tall * 0.26)}q${Math.round(aside * 0.3) - swell} ${-up} ${aside} ${-up}q${swell} ${Math.round(up * 0.6)} ${-aside} ${up}z`;
  };
  const fan = (angles: readonly number[]) => angles.map(leaf).join('');
  const half = tall * 0.12;
  return (
    oval(footX, footY, half * 1.6, half * 0.35, '#141a2b', 'opacity=".25"') +
    path(fan([0.5, 1.1, 1.9, 2.6]), '#3f6b50') +
    path(fan([0.8, 1.5, 2.3]), '#5b8f64') +
    shape(
      [
        [footX - half, footY - tall * 0.3],
        [footX + half, footY - tall * 0.3],
        [footX + half * 0.7, footY],
        [footX - half * 0.7, footY],
      ],
      decor.cloth,
    )
  );
}
