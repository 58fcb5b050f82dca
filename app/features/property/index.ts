import { lazyScreen } from '#/core/lazyScreen';

export { PdpScreen } from './PdpRoute';
export { watchPDPSaga } from './saga';

export const PdpGallery = lazyScreen(() => import('./gallery/PdpGallery'));
export const HotelMap = lazyScreen(() => import('./map/HotelMap'));
export const GuestReviewsScreen = lazyScreen(() => import('./reviews/GuestReviewsScreen'));
