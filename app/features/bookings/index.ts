export {
  unbuiltSaga as bookingListSaga,
  UnbuiltScreen as BookingScreen,
  UnbuiltScreen as BookingDetailsScreen,
} from '#/core/unbuilt';
