export * from './foundation';
export * from './itinerary';
