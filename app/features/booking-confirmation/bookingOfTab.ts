import { type Booking } from './types';

// Nothing to do: only browsers reload pages.

export const useBookingOfTab = (_: Booking) => {};

export const takeBookingOfTab = (): (Booking & { guest: string }) | undefined => undefined;
