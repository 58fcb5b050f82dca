/*
 * Runs actions through the booking reducer without a store and compares the states that come out.
 * The tests start from `full`, in which both tabs hold one full page of the same ten bookings. The
 * reducer returns a new state and leaves the old one as it was, so the tests can share `full` and
 * branch from it in any order.
 */
import { type UnknownAction } from '@reduxjs/toolkit';
import { BookingListTab } from './constants';
import {
  bookingReducer,
  callCancelBookingSuccess,
  callFetchBookingDetailsSuccess,
  callFetchBookingList,
  callFetchBookingListFailure,
  callFetchBookingListSuccess,
  setSelectedBooking,
} from './slice';

const { CURRENT, PAST } = BookingListTab;

type State = ReturnType<typeof bookingReducer>;

/**
 * An explicit `undefined` still counts as a start value for `reduce`, so the first action meets
 * the reducer with no state and the slice's initial state is used.
 */
const after = (state: State | undefined, ...actions: UnknownAction[]) =>
  actions.reduce(bookingReducer, state) as State;

/**
 * Ten equals the slice's `limit`. With fewer, page 1 would count as the last one and `hasMore`
 * would be false.
 */
const bookings = Array.from({ length: 10 }, (_, index) => ({ orderNo: `T${index}` }));
const page = (tab: BookingListTab, number: number, data = bookings) =>
  callFetchBookingListSuccess({ tab, page: number, data });

const full = after(undefined, page(CURRENT, 1), page(PAST, 1));

test('a list grows while its pages are full', () => {
  expect(full.hasMore).toEqual({ current: true, past: true });

  // An empty page ends the list, because 0 is not 10, but removes nothing from it.
  const ended = after(full, page(PAST, 2, []));
  expect(ended.hasMore).toEqual({ current: true, past: false });
  expect(ended.bookingList.past).toEqual(bookings);

  // The old list stays visible during a refresh. Only the successful answer replaces it.
  const refreshing = after(ended, callFetchBookingList({ tab: PAST, refresh: true }));
  expect(refreshing.bookingList).toEqual(ended.bookingList);
  expect(refreshing.isLoading).toEqual({ current: false, past: true });
  const others = bookings.slice(1);
  // A refresh of two pages would need 2 × 10 = 20 bookings to leave `hasMore` true, and only nine
  // arrive. T0 is missing from them, so the list must be replaced, not merged.
  const answer = { tab: PAST, page: 2, refresh: true };
  const refreshed = after(refreshing, callFetchBookingListSuccess({ ...answer, data: others }));
  expect(refreshed.bookingList).toEqual({ current: bookings, past: others });
  expect(refreshed.hasMore.past).toBe(false);

  const failed = after(refreshing, callFetchBookingListFailure({ tab: PAST, refresh: true }));
  expect(failed.isLoading.past || failed.hasMore.past).toBe(false);
  expect(failed.firstPageFailed).toEqual({ current: false, past: true });
  // Without `refresh`, a failure does not set `firstPageFailed`.
  expect(after(full, callFetchBookingListFailure({ tab: PAST })).firstPageFailed.past).toBe(false);
});

test('the full record of a booking replaces the one in the lists', () => {
  const detail = { orderNo: 'T3', hotelName: 'Amrai House' };
  const { bookingList, selectedBooking } = after(full, callFetchBookingDetailsSuccess(detail));
  expect(selectedBooking).toEqual(detail);
  expect(bookingList.past).toEqual(bookings.map((booking, at) => (at === 3 ? detail : booking)));
});

test('a booking that two pages contain is listed once', () => {
  // T9 is already on page 1, so only T10 is added: 10 + 1 = 11.
  const next = after(full, page(CURRENT, 2, [{ orderNo: 'T9' }, { orderNo: 'T10' }]));
  expect(next.bookingList.current).toHaveLength(11);
});

test('only the page of the cancelled booking shows that it is cancelled', () => {
  const shown = after(full, setSelectedBooking({ data: { orderNo: 'T3' }, index: 3 }));
  const tells = (orderNo: string) =>
    after(shown, callCancelBookingSuccess({ orderNo })).bookingCancelSuccess;
  // T4 is in the lists but is not the selected booking, so its cancellation reports no success on
  // the open page.
  expect([tells('T3'), tells('T4')]).toEqual([true, false]);
});
