import { panel, type Wall } from '../camera';
import { mix } from '../colour';
import { type Stage } from '../stage';
import { line, outline, path, type Point } from '../svg';

export type Grid = {
  left: number;
  bottom: number;
  columns: number;
  rows: number;
  pitch: readonly [along: number, up: number];
  size: readonly [width: number, height: number];
};

function eachOpening<T>(grid: Grid, make: (left: number, bottom: number) => T): T[] {
  const { left, bottom, columns, rows, pitch } = grid;
  return Array.from({ length: columns * rows }, (_, index) =>
    make(left + (index % columns) * pitch[0], bottom + Math.floor(index / columns) * pitch[1]),
  );
}

export function windows({ random, mood }: Stage, wall: Wall, grid: Grid, awake = mood.awake) {
  const [width, height] = grid.size;
  let [dark, lit, curtained] = ['', '', ''];
  eachOpening(grid, (left, bottom) => {
    const pane = outline(panel(wall, left, bottom, width, height));
    if (!random.chance(awake)) dark += pane;
    else if (random.chance(0.65)) lit += pane;
    else curtained += pane;
  });
  return (
    (dark && path(dark, mood.glass)) +
    (lit && path(lit, mood.lamp)) +
    (curtained && path(curtained, mix(mood.lamp, mood.glass, 0.35)))
  );
}

/** Lines along a wall at the given heights, for floors, cornices and rails. */
export function courses(
  wall: Wall,
  from: number,
  to: number,
  heights: readonly number[],
  colour: string,
  width: number,
): string {
  const strokes = heights.map((up) => stroke(wall(from, up), wall(to, up)));
  return line(strokes.join(''), colour, width);
}

export function posts(
  wall: Wall,
  places: readonly number[],
  bottom: number,
  top: number,
  colour: string,
  width: number,
): string {
  const strokes = places.map((along) => stroke(wall(along, bottom), wall(along, top)));
  return line(strokes.join(''), colour, width);
}

export function steps(from: number, to: number, count: number): number[] {
  return Array.from({ length: count + 1 }, (_, index) => from + ((to - from) * index) / count);
}

function stroke(from: Point, to: Point): string {
  const [[x, y], [toX, toY]] = [from, to];
  return `M${x.toFixed(1)} ${y.toFixed(1)}L${toX.toFixed(1)} ${toY.toFixed(1)}`;
}
