import { startRoutingLinks } from './linkIntake';
import { openAppLink } from './openAppLink';

test('in a browser a link of the app goes straight to the router', () => {
  const router = jest.fn();
  startRoutingLinks(router);
  openAppLink('guests://tarvilo/hotels-in-goa?couponCode=ABC');
  expect(router.mock.calls).toEqual([['hotels-in-goa', { couponCode: 'ABC' }]]);
});
