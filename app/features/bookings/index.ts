import { lazyScreen } from '#/core/lazyScreen';

export { watchFetchBookingListData as bookingListSaga } from './saga';

export const BookingScreen = lazyScreen(() => import('./BookingScreen'), 'later');
export const BookingDetailsScreen = lazyScreen(() => import('./BookingDetailsScreen'), 'later');
