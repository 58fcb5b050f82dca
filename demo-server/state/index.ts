import { createGuests, type Guests } from './guests';
import { createSessions, type Sessions } from './sessions';
import { createSteering, type Steering } from './steering';

export type Surroundings = {
  now: () => Date;
  /** Where one-time passwords and faults are written. */
  log: (line: string) => void;
};

/** What the features share. What only one of them needs, it keeps itself. */
export type DemoState = Surroundings & {
  guests: Guests;
  sessions: Sessions;
  steering: Steering;
  /** Throws everything away that has happened since the start. */
  reset: () => void;
};

export function createState(surroundings: Surroundings, reset: () => void): DemoState {
  return {
    ...surroundings,
    guests: createGuests(),
    sessions: createSessions(),
    steering: createSteering(),
    reset,
  };
}
