/**
 * Returns a function that adds a touched point and returns the scratched share of the view, in per
 * cent. The view is divided into squares as wide as the brush. A square counts as scratched after
 * one touch. A point outside the view counts for the nearest square.
 */
export function createScratchGrid({ width, height }: Size, brush: number) {
  const columns = Math.ceil(width / brush);
  const rows = Math.ceil(height / brush);
  const touched = new Set<number>();
  const cellOf = (at: number, count: number) =>
    Math.min(Math.max(Math.floor(at / brush), 0), count - 1);

  return (x: number, y: number) => {
    touched.add(cellOf(y, rows) * columns + cellOf(x, columns));
    return (touched.size / (columns * rows)) * 100;
  };
}

interface Size {
  width: number;
  height: number;
}
