// Other work on the machine can double a time, but it cannot change a size or a number of rows. So
// a slow time fails the run only with `--strict`. Use `--strict` on machines that do nothing else.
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
 * Prints a measured value next to its goal. If a size or a number is too high, the run fails. If a
 * time is too high, the run fails only with `--strict`.
 */
export function judge({ name, value, goal, isTime, details = '' }: Figure) {
  const verdict = value <= goal ? 'ok  ' : isTime ? 'SLOW' : 'MORE';
  console.log(`${verdict} ${name}: ${Number(value.toFixed(2))}, at most ${goal} ${details}`.trim());
  if (value > goal && (!isTime || isStrict)) process.exitCode = 1;
}
