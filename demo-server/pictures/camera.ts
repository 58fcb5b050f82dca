import { type Point, shape } from './svg';

/** In metres: to the right, up, and away from the viewer. */
export type Spot = readonly [x: number, y: number, z: number];
/** A flat surface. Its points are given in metres along it and up. */
export type Wall = (along: number, up: number) => Point;
export type Faces = { front: string; side: string; top: string };

type View = {
  centre: number;
  horizon: number;
  eye: number;
  distance: number;
  /** How many pixels wide a metre is at a distance of one metre. */
  zoom: number;
  turn?: number;
};

export class Camera {
  constructor(private readonly view: View) {}

  point([x, y, z]: Spot): Point {
    const { centre, horizon, eye, distance, zoom, turn = 0 } = this.view;
    const scale = zoom / (distance + z * Math.cos(turn) - x * Math.sin(turn));
    return [
      centre + (x * Math.cos(turn) + z * Math.sin(turn)) * scale,
      horizon - (y - eye) * scale,
    ];
  }

  facing(z: number, left = 0): Wall {
    return (along, up) => this.point([left + along, up, z]);
  }

  receding(x: number, near = 0): Wall {
    return (along, up) => this.point([x, up, near + along]);
  }

  floor(spots: readonly (readonly [x: number, z: number])[], fill: string, up = 0): string {
    return shape(
      spots.map(([x, z]) => this.point([x, up, z])),
      fill,
    );
  }

  /**
   * A box, given by its front left bottom corner. Only the sides that the viewer can see are drawn.
   * `softness` rounds the edges, for cushions and bedding.
   */
  block([x, y, z]: Spot, [width, height, depth]: Spot, faces: Faces, softness = 0): string {
    const [right, top, far] = [x + width, y + height, z + depth];
    const sides: [string, Spot, Spot, Spot, Spot][] = [
      [faces.top, [x, top, z], [x, top, far], [right, top, far], [right, top, z]],
      [faces.side, [x, y, z], [x, y, far], [x, top, far], [x, top, z]],
      [faces.side, [right, y, z], [right, top, z], [right, top, far], [right, y, far]],
      [faces.front, [x, y, z], [x, top, z], [right, top, z], [right, y, z]],
    ];
    return sides
      .map(([fill, ...corners]) => ({ fill, corners: corners.map((spot) => this.point(spot)) }))
      .filter(({ corners }) => turnedToViewer(corners))
      .map(({ fill, corners }) => shape(corners, fill, softness > 0 ? rounded(fill, softness) : ''))
      .join('');
  }
}

function rounded(colour: string, width: number): string {
  return `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;
}

function turnedToViewer(corners: readonly Point[]): boolean {
  let area = 0;
  corners.forEach(([x, y], index) => {
    const [nextX, nextY] = corners[(index + 1) % corners.length] ?? [x, y];
    area += x * nextY - nextX * y;
  });
  return area > 1;
}

export function panel(
  wall: Wall,
  left: number,
  bottom: number,
  width: number,
  height: number,
): Point[] {
  return [
    wall(left, bottom),
    wall(left, bottom + height),
    wall(left + width, bottom + height),
    wall(left + width, bottom),
  ];
}
