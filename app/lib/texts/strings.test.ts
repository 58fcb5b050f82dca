import { Strings } from './strings';

const { BOOKING, PDP_SCREEN, REFER_AND_EARN_SCREEN, USER_BANNER, referralScreen } = Strings;

test.each([
  [BOOKING.DO_NOT_HAVE_BOOKING_TEXT('current'), "You don't have any upcoming bookings"],
  [BOOKING.DO_NOT_HAVE_BOOKING_TEXT(), "You don't have any past bookings"],
  [REFER_AND_EARN_SCREEN.POINTS_MORE_TO_EARN(20), '20 more to earn'],
  [REFER_AND_EARN_SCREEN.POINTS_MORE_TO_EARN(0), 'Max rewards claimed'],
  [PDP_SCREEN.MAX_OCCUPANCY(1), '1 adult'],
  [PDP_SCREEN.MAX_OCCUPANCY(2), '2 adults'],
  [PDP_SCREEN.ROOM_LEFT_TEXT(1), '1 room left'],
  [USER_BANNER.MEMBER_SINCE_DATE(), null],
  [referralScreen.getClaimText(false, 500), '₹500 discount instantly'],
])('%j', (text, expected) => {
  expect(text).toBe(expected);
});
