import { lazyPart } from '#/core/components/lazyPart';
import { lazyScreen } from '#/core/lazyScreen';

export { DualButtonFooter, PaymentDetailBox } from './payment';
export { paymentWatcher } from './payment/saga';
export { canStartPayment } from './payment/selectors';
export { moveStayOn } from './payment/stayOfToday';
export { travellerDetailsWatcher } from './travellers/saga';
export { type TravellerFormHandle } from './travellers/TravellerDetailForm';

export const PDPViewOffers = lazyScreen(() => import('./offers/ViewOffers'));

// Parts of the hotel's page, which load after the app has started.
export const RoomsSection = lazyPart(() => import('./rooms/RoomsSection'), 'soon');
export const RoomSelectSheet = lazyPart(() => import('./rooms/RoomSelectSheet'));
export const PriceBreakUpSheet = lazyPart(() => import('./rooms/PriceBreakUpSheet'));
export const TravellerDetailForm = lazyPart(async () => {
  const { TravellerDetailForm: loaded } = await import('./travellers/TravellerDetailForm');
  return { default: loaded };
}, 'soon');
