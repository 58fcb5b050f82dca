import { type Mood } from './mood';
import { type Random } from './random';
import { type Paints } from './svg';

/** What every scene draws with. */
export type Stage = {
  paints: Paints;
  random: Random;
  mood: Mood;
  /** Counts the hotels of one kind, so that the next one gets the next colours. */
  variant: number;
};

export function vary<T>({ variant }: Stage, choices: readonly [T, ...T[]]): T {
  return choices[variant % choices.length] ?? choices[0];
}
