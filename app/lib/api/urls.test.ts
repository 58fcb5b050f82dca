import { AppInfoLayer } from '@tarvilo/base';
import { manifest } from '../manifest';
import { getTasUrl, Urls } from './urls';

test('builds paths with arguments', () => {
  expect(Urls.getBookingList({ tab: 'current', page: 1, limit: 10 })).toBe(
    'mapi/android/user/bookings?tab=current&page=1&limit=10',
  );
  expect(Urls.cancelBooking({ orderNo: 'T1', cancelReason: 'Ill', cancelReasonText: '' })).toBe(
    'mapi/android/user/cancelBooking?orderNo=T1&cancelReason=Ill',
  );
  expect(getTasUrl('a b&c')).toContain('/api/auto-suggest/v2?query=a b&c&defaultSearch=false');
});

test.each([
  [true, true, 'confirmation'],
  [true, false, 'confirmation'],
  [false, true, 'details'],
  [false, false, 'details/guest'],
])('booking path, paid at hotel %s, signed in %s', (isPayAtHotel, isSignedIn, path) => {
  expect(Urls.bookingConfirmation(isPayAtHotel, isSignedIn)).toBe(
    `consumer/v1/android/user/booking/${path}`,
  );
});

test('web pages have the host with which the app has started', () => {
  const host = 'https://chain.example';
  void AppInfoLayer.init({ ...manifest, apiHost: { debug: host, prod: host } });
  expect(Urls.faqs).toBe('https://chain.example/faqs');
});
