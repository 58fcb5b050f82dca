import { lazyScreen } from '#/core/lazyScreen';

export { bookingConfirmationWatcher } from './saga';
export { BookingConfirmationReducer, fetchBookingConfirmationData } from './slice';

export const BookingConfirmation = lazyScreen(() => import('./BookingConfirmationScreen'), 'later');
