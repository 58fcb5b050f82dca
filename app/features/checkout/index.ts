import { lazyPart } from '#/core/components/lazyPart';
import { lazyScreen } from '#/core/lazyScreen';

export { paymentWatcher } from './payment/saga';
export { canStartPayment } from './payment/selectors';
export { moveStayOn } from './payment/stayOfToday';
export { travellerDetailsWatcher } from './travellers/saga';
export { type TravellerFormHandle } from './travellers/TravellerDetailForm';

export const PDPViewOffers = lazyScreen(() => import('./offers/ViewOffers'));

// The app loads the code of these components only after it has started.
export const RoomsSection = lazyPart(() => import('./rooms/RoomsSection'), 'soon');
export const RoomSelectSheet = lazyPart(() => import('./rooms/RoomSelectSheet'));
export const PriceBreakUpSheet = lazyPart(() => import('./rooms/PriceBreakUpSheet'));
export const PaymentDetailBox = lazyPart(() => import('./payment/PaymentDetailBox'), 'soon');
export const TravellerDetailForm = lazyPart(
  () => import('./travellers/TravellerDetailForm'),
  'soon',
);
export const DualButtonFooter = lazyPart(() => import('./payment/DualButtonFooter'), 'soon');
