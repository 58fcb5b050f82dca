import { type Bookings, createBookings } from './bookings';
import { createGuests, type Guests } from './guests';
import { createOrders, type Orders } from './orders';
import { createReferrals, type Referrals } from './referrals';
import { createSessions, type Sessions } from './sessions';
import { createSteering, type Steering } from './steering';
import { createWallet, type Wallet } from './wallet';

export type Surroundings = {
  now: () => Date;
  /** Logs one-time passwords and errors. */
  log: (line: string) => void;
  /** The password with which guests confirm a booking that they pay at the hotel. */
  bookingPassword: string;
  /** The key with which the payment gateway signs its answers. */
  gatewaySecret: string;
};

/** The state that features share. State of a single feature belongs in that feature. */
export type DemoState = Surroundings & {
  guests: Guests;
  sessions: Sessions;
  steering: Steering;
  wallet: Wallet;
  referrals: Referrals;
  orders: Orders;
  bookings: Bookings;
  /** Discards everything that has happened since the start. */
  reset: () => void;
};

export function createState(surroundings: Surroundings, reset: () => void): DemoState {
  const guests = createGuests();
  const wallet = createWallet(surroundings.now);
  return {
    ...surroundings,
    guests,
    sessions: createSessions(),
    steering: createSteering(),
    wallet,
    referrals: createReferrals({ now: surroundings.now, guests, wallet }),
    orders: createOrders(surroundings.gatewaySecret),
    bookings: createBookings({ now: surroundings.now, guests, wallet }),
    reset,
  };
}
