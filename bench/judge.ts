/** Other work on the machine can double a time. It never changes a size or a number of rows. */
const noise = 2;

interface Figure {
  name: string;
  value: number;
  /** The most that is fine. */
  goal: number;
  isTime: boolean;
  /** What the value was made of. */
  details?: string;
}

/** Prints a figure. The run fails when it is so far above its goal that noise cannot be why. */
export function judge({ name, value, goal, isTime, details = '' }: Figure) {
  const verdict = value <= goal ? 'ok  ' : 'SLOW';
  console.log(`${verdict} ${name}: ${Number(value.toFixed(2))}, at most ${goal} ${details}`.trim());
  if (value > goal * (isTime ? noise : 1)) process.exitCode = 1;
}
