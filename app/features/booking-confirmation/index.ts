export {
  unbuiltReducer as BookingConfirmationReducer,
  unbuiltSaga as bookingConfirmationWatcher,
  UnbuiltScreen as BookingConfirmation,
} from '#/core/unbuilt';
