import { hotelScreen } from './hotelScreen';

export { PdpScreen } from './PdpRoute';
export { watchPDPSaga } from './saga';

export const PdpGallery = hotelScreen(() => import('./gallery/PdpGallery'));
export const HotelMap = hotelScreen(() => import('./map/HotelMap'));
export const GuestReviewsScreen = hotelScreen(() => import('./reviews/GuestReviewsScreen'));
