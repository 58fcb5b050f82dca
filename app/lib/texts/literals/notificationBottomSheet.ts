export const NOTIFICATIONBOTTOMSHEET = {
  TAPPED_ON_NOTIFICATION: 'Tapped on a notification',
  MIDDLE_OF_BOOKING: 'You are in middle of booking your next stay.',
  CONTINUE_BOOKING: 'Continue to book',
  SEE_NOTIFICATION: 'See notification',
};
