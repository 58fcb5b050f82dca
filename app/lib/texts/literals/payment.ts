/** How a payment has ended. The guest is never left to guess whether to pay once more. */
export const PAYMENT = {
  DONE: 'Payment done successfully',
  FAILED: 'Payment failed, please try again',
  VERIFICATION_FAILED: 'Payment verification failed',
  UNCONFIRMED:
    'We could not confirm your payment yet. Please check your bookings before you pay again.',
  BOOKING_UNCONFIRMED:
    'We could not confirm your booking yet. Please check your bookings before you try again.',
  STAY_MOVED_ON: 'Your stay now begins today. Please check the price before you pay.',
  NOT_BOOKED: 'Your booking was not made, please try again',
};
