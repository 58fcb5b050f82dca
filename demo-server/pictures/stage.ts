import { type Mood } from './mood';
import { type Random } from './random';
import { type Paints } from './svg';

/** What every drawing function needs. */
export type Stage = {
  paints: Paints;
  random: Random;
  mood: Mood;
  /** The number of the hotel among those of its kind, so that neighbours get different colours. */
  variant: number;
};

export function vary<T>({ variant }: Stage, choices: readonly [T, ...T[]]): T {
  return choices[variant % choices.length] ?? choices[0];
}
