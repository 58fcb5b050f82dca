import { startRoutingLinks } from './linkIntake';
import { openAppLink } from './openAppLink';

test('in a browser the app handles its own links itself', () => {
  const router = jest.fn();
  startRoutingLinks(router);
  openAppLink('guests://tarvilo/hotels-in-goa?couponCode=ABC');
  expect(router.mock.calls).toEqual([['hotels-in-goa', { couponCode: 'ABC' }]]);
});
