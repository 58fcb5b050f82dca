export { UnbuiltScreen as PDPViewOffers } from '#/core/unbuilt';
export { travellerDetailsWatcher } from './travellers/saga';
/** @public */
export { TravellerDetailForm } from './travellers/TravellerDetailForm';
