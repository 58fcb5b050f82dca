// Other work on the machine can double a time, but not change a size or a number of rows. So a slow
// time fails the run only with `--strict`, for machines that do nothing else.
export const isStrict = process.argv.includes('--strict');

interface Figure {
  name: string;
  value: number;
  /** The highest value that is fine. */
  goal: number;
  isTime: boolean;
  /** The measured values, printed after the goal. */
  details?: string;
}

/**
 * Prints a figure next to its goal. The run fails if the figure is too high, but for a time only
 * with `--strict`.
 */
export function judge({ name, value, goal, isTime, details = '' }: Figure) {
  const verdict = value <= goal ? 'ok  ' : isTime ? 'SLOW' : 'MORE';
  console.log(`${verdict} ${name}: ${Number(value.toFixed(2))}, at most ${goal} ${details}`.trim());
  if (value > goal && (!isTime || isStrict)) process.exitCode = 1;
}
