import { type Mood } from './mood';
import { type Random } from './random';
import { type Paints } from './svg';

/** What every drawing function needs. */
export type Stage = {
  paints: Paints;
  random: Random;
  mood: Mood;
  /**
   * Counts the hotels of the same kind, so that hotels next to each other get different colours.
   */
  variant: number;
};

export function vary<T>({ variant }: Stage, choices: readonly [T, ...T[]]): T {
  return choices[variant % choices.length] ?? choices[0];
}
