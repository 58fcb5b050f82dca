import { type Stage } from '../stage';
import { line } from '../svg';

/** Rain or snow, if the mood has any. */
export function weather({ random, mood }: Stage, from: number, to: number, ground: number): string {
  if (!mood.falls) return '';
  const [drop, width] = mood.falls === 'rain' ? ['l-9 26', 2] : ['h.1', 7];
  const places = Array.from(
    { length: 70 },
    () => `M${random.whole(from, to)} ${random.whole(0, ground - 20)}${drop}`,
  );
  return line(places.join(''), '#ffffff', width, 'opacity=".45" stroke-linecap="round"');
}
