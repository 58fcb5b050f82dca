// Other work on the machine can double a time, but never changes a size or a number of rows. So a
// time fails the run only for those who ask for it, on a machine that does nothing else.
export const isStrict = process.argv.includes('--strict');

interface Figure {
  name: string;
  value: number;
  /** The most that is fine. */
  goal: number;
  isTime: boolean;
  /** What the value was made of. */
  details?: string;
}

/** Prints a figure beside its goal. The run fails when it is above, and known to be true. */
export function judge({ name, value, goal, isTime, details = '' }: Figure) {
  const verdict = value <= goal ? 'ok  ' : isTime ? 'SLOW' : 'MORE';
  console.log(`${verdict} ${name}: ${Number(value.toFixed(2))}, at most ${goal} ${details}`.trim());
  if (value > goal && (!isTime || isStrict)) process.exitCode = 1;
}
