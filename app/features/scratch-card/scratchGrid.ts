/**
 * Tells how much of a view has been scratched, in per cent. It is laid out in squares as wide as the
 * brush, and a square counts once touched. Points beside the view count for the square next to them.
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
