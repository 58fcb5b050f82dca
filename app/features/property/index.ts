import { lazyScreen } from '#/core/lazyScreen';

export { PdpScreen } from './PdpRoute';
export { watchPDPSaga } from './saga';
export { UnbuiltScreen as PdpGallery, UnbuiltScreen as HotelMap } from '#/core/unbuilt';

export const GuestReviewsScreen = lazyScreen(() => import('./reviews/GuestReviewsScreen'));
