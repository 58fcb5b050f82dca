export * from './appEvents';
export * from './bookingEvents';
export * from './profileEvents';
export * from './searchEvents';
