export const BOOKINGCONFIRMATION = {
  bookingConfirmationText: (status?: string) => `Booking ${status ? 'Confirmed' : ''}`,
  bookingId: 'Booking ID ',
  PAY_HOTEL_WARNING:
    ' *Pay@Hotel bookings are subject to room availability. Please pay now to reserve your rooms.',
  GO_TO_HOME: 'Go to Home',
  VIEW_IN_TRIPS: 'View in My Trips',
};
