/** The results of a payment. Each must make clear whether the guest should pay again. */
export const PAYMENT = {
  DONE: 'Payment done successfully',
  FAILED: 'Payment failed, please try again',
  UNCONFIRMED:
    'We could not confirm your payment yet. Please check your bookings before you pay again.',
  BOOKING_UNCONFIRMED:
    'We could not confirm your booking yet. Please check your bookings before you try again.',
  BOOKING_NOT_SHOWN:
    'Your booking is made, but could not be shown. You can find it under Trips, so please do not book again.',
  CHECK_TRIPS: 'See my trips',
  GO_ON: 'Go on',
  GO_ON_ANYWAY: 'Do you still want to pay?',
  NOT_NOW: 'Not now',
  PRICE_CHANGED: 'The price has changed. Please check it before you go on.',
  SOLD_OUT: 'Your rooms have just been taken. Please see what is left.',
  STAY_MOVED_ON: 'Your stay now begins today. Please check the price before you pay.',
  CANNOT_GO_ON:
    'What your booking needs could not be loaded, so nothing was booked. Please check your connection, or reload the page.',
  NO_GATEWAY:
    'The payment could not be opened, so nothing was paid. Please check your connection, or reload the page.',
  NOT_BOOKED: 'Your booking was not made, please try again',
};
