export { PdpScreen } from './PdpRoute';
export { watchPDPSaga } from './saga';
export {
  UnbuiltScreen as PdpGallery,
  UnbuiltScreen as GuestReviewsScreen,
  UnbuiltScreen as HotelMap,
} from '#/core/unbuilt';
