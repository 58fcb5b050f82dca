export * from './approvals';
export * from './foundation';
export * from './itinerary';
export * from './planning';
