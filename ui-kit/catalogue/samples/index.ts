export * from './approvals';
export * as consumerCompsData from './consumer';
export * from './foundation';
export * from './itinerary';
export * from './planning';
