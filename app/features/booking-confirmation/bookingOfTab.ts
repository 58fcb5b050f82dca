import { type Booking } from './types';

// Phones don't reload pages.

export const useBookingOfTab = (_: Booking) => {};

export const takeBookingOfTab = (): (Booking & { guest: string }) | undefined => undefined;
