export { watchPDPSaga } from './saga';
export {
  UnbuiltScreen as PdpScreen,
  UnbuiltScreen as PdpGallery,
  UnbuiltScreen as GuestReviewsScreen,
  UnbuiltScreen as HotelMap,
} from '#/core/unbuilt';
