export const ORVANE_MEMBER_SCREEN = {
  SCREEN_TITLE: 'Orvane membership',
  CREDIT: 'CREDIT',
  BOOKINGS: 'Bookings',
  TARV_POINTS: 'Tarv points',
  VIEW_DETAILS: 'View details',
  EARN_MORE_BOOK_NOW: 'Earn more, book now!',
};
