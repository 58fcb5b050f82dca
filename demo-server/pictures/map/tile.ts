import { hotels } from '../../world';
import { hash, seededRandom } from '../random';
import { box, line, path, picture, type Point, shape } from '../svg';
import { project, toMap, toPlane } from './plane';

// Roads divide the plane into squares. Each next level divides every square into four smaller ones.
// Some squares are parks, and some contain a lake.

const size = 256;
const colours = { ground: '#eeeade', park: '#cbe3bd', water: '#a3d1e2' };

/**
 * The levels of squares that can be parks or contain lakes: from 9 kilometres to 250 metres wide.
 */
const [largest, smallest] = [12, 17];
/** The level of the smallest streets, 70 metres apart. */
const finest = 19;

const nameSquare = (level: number, column: number, row: number) => `${level} ${column} ${row}`;

/** The squares that contain a hotel. They have no park and no lake. */
const built = new Set(
  hotels.flatMap(({ position }) => {
    const [u, v] = toPlane(project(position));
    return range(largest, smallest).map((level) =>
      nameSquare(level, Math.floor(u * 2 ** level), Math.floor(v * 2 ** level)),
    );
  }),
);

function range(first: number, last: number): number[] {
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
}

/** The part of the plane that a tile shows, and a little around it. */
type Sight = {
  zoom: number;
  /**
   * The positions at which roads and shores may bend. They are the same on all tiles, because
   * otherwise the roads of two tiles would not meet.
   */
  across: number[];
  down: number[];
  toTile: (place: Point) => Point;
};

export function drawMapTile(zoom: number, column: number, row: number): string {
  const tiles = 2 ** zoom;
  const bends = tiles * 8;
  const [across, down] = toPlane([(column + 0.5) / tiles, (row + 0.5) / tiles]).map((middle) =>
    range(Math.floor(middle * bends) - 9, Math.floor(middle * bends) + 10).map(
      (bend) => bend / bends,
    ),
  ) as [number[], number[]];
  const toTile = (place: Point): Point => {
    const [x, y] = toMap(place);
    return [(x * tiles - column) * size, (y * tiles - row) * size];
  };
  const sight = { zoom, across, down, toTile };
  const levels = range(4, Math.min(zoom + 2, finest)).reverse();
  return picture(size, size, () =>
    [
      box(0, 0, size, size, colours.ground),
      ...levels.map((level) => drawSquares(sight, level) + drawRoads(sight, level)),
    ].join(''),
  );
}

function drawRoads({ zoom, across, down, toTile }: Sight, level: number): string {
  // Every second line belongs to a lower level, which has larger squares and wider roads.
  const isRoad = (place: number) => Math.abs((place * 2 ** level) % 2) === 1;
  const roads = [
    ...across.filter(isRoad).map((u) => down.map((v): Point => [u, v])),
    ...down.filter(isRoad).map((v) => across.map((u): Point => [u, v])),
  ];
  if (roads.length === 0) return '';
  const colour = level < 12 ? '#f8cf7c' : level < 15 ? '#fde6ac' : '#ffffff';
  const lines = roads.map((places) => `M${places.map((place) => write(toTile(place))).join('L')}`);
  return line(lines.join(''), colour, Math.min(1.5 + 2 * (zoom + 2 - level), 14));
}

function drawSquares(sight: Sight, level: number): string {
  if (level < largest || level > smallest) return '';
  const [columns, rows] = [sight.across, sight.down].map((places) =>
    range(Math.floor(places[0]! * 2 ** level), Math.floor(places.at(-1)! * 2 ** level)),
  ) as [number[], number[]];
  return columns
    .flatMap((column) =>
      rows.map((row) => {
        const name = nameSquare(level, column, row);
        const draw = [lake, lake, lake, park, park, park, park, park, park][hash(name) % 70];
        return draw && !built.has(name) ? draw(sight, level, column, row) : '';
      }),
    )
    .join('');
}

function park({ across, down, toTile }: Sight, level: number, column: number, row: number): string {
  const within = (places: number[], index: number) =>
    places.filter((place) => place * 2 ** level >= index && place * 2 ** level <= index + 1);
  const [us, vs] = [within(across, column), within(down, row)];
  const edge: Point[] = [
    ...us.map((u): Point => [u, vs[0]!]),
    ...vs.map((v): Point => [us.at(-1)!, v]),
    ...us.toReversed().map((u): Point => [u, vs.at(-1)!]),
    ...vs.toReversed().map((v): Point => [us[0]!, v]),
  ];
  return shape(edge.map(toTile), colours.park);
}

function lake({ toTile }: Sight, level: number, column: number, row: number): string {
  const random = seededRandom(nameSquare(level, column, row));
  const shore = range(0, 8).map((index) => {
    const angle = (index / 9) * 2 * Math.PI;
    const reach = random.between(0.24, 0.46);
    const [u, v] = [column + 0.5 + Math.cos(angle) * reach, row + 0.5 + Math.sin(angle) * reach];
    return toTile([u / 2 ** level, v / 2 ** level]);
  });
  const middles = shore.map(([x, y], index): Point => {
    const [nextX, nextY] = shore[(index + 1) % shore.length]!;
    return [(x + nextX) / 2, (y + nextY) / 2];
  });
  const curves = shore.map((corner, index) => `Q${write(corner)} ${write(middles[index]!)}`);
  return path(`M${write(middles.at(-1)!)}${curves.join('')}z`, colours.water);
}

const write = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
