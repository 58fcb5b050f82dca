/*
 * Tests deals from the link to the request, the store and the screen. Requests reach a demo server
 * unless a test queues an answer of its own. Some tests dispatch actions and read the store;
 * others draw the screen and press its buttons.
 */
import { NetworkLayer } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigateViaDeepLink } from '#/core/navigation/deepLinks';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appReducer } from '#/state/app/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { selectStay } from '#/state/property/stay';
import { searchReducer, updateSearchCardData } from '#/state/search/slice';
import { type HotelSearchResult } from '#/state/search/types';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { searchWatcher } from '../search';
import OfferSrpScreen from './OfferSrpScreen';
import { openDealHotel } from './openDealHotel';
import { offerSrpWatcher } from './saga';
import { fetchOfferSrpData, noDeal, offerSrpReducer } from './slice';

const { steer } = callDemoServer();
/**
 * The spy has no answer of its own, so it records each call and passes it on.
 */
const get = jest.spyOn(NetworkLayer, 'get');

beforeEach(() => {
  // Forgets the recorded calls, which the tests count, but lets `get` go on calling the real
  // method.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

/**
 * The names matter: selectors such as the one in `useDeal` read the state by these keys.
 */
const reducers = {
  appReducer,
  homeReducer,
  offerSrpReducer,
  pdpReducer,
  profileReducer,
  searchReducer,
};

/**
 * Decodes the query of the last request, so all values are strings: `occupancy%5B%5D=2%2C1` gives
 * `2,1` under `occupancy[]`. Before any request the result is an empty object.
 */
const lastQuery = () =>
  Object.fromEntries(new URLSearchParams(get.mock.lastCall?.[0].service.split('?')[1]));

test('a deal of fifteen hotels loads in two pages, even if the second fails at first', async () => {
  const { store } = openStore(reducers, offerSrpWatcher);
  const deal = () => store.getState().offerSrpReducer.x ?? noDeal;
  const first = { route: 'x', dealName: 'monsoon', params: {} };
  store.dispatch(fetchOfferSrpData(first));
  await waitFor(() => expect(deal().propertiesList).toHaveLength(10));
  // 10 of 15 hotels are loaded, and 10 < 15.
  expect(deal().hasMore).toBe(true);

  await steer({ do: 'fail', match: 'page=2', times: 1 });
  store.dispatch(fetchOfferSrpData({ ...first, page: 2 }));
  // The reducer sets `loading` during the dispatch, so this cannot pass before the request has
  // ended.
  await waitFor(() => expect(deal().loading).toBe(false));
  expect(deal().propertiesList).toHaveLength(10);

  // Scrolling to the end of the list dispatches the same action.
  store.dispatch(fetchOfferSrpData({ ...first, page: deal().searchParams.page + 1 }));
  // The failure set the page number back from 2 to 1, so this request asks for 1 + 1 = 2 and adds
  // the last five hotels.
  await waitFor(() => expect(deal().propertiesList).toHaveLength(15));
  expect(deal().hasMore).toBe(false);
});

test('a malformed deal shows an error and can be loaded again', async () => {
  const { drawScreen } = openStore(reducers, offerSrpWatcher);
  // The properties are an object instead of a list, so the check in `OfferSrpAPI` fails. Only this
  // answer is queued; the second request goes to the demo server.
  get.mockResolvedValueOnce({ data: { dealTemplate: 'PROPERTIES', properties: {} } });
  drawScreen('OffersSrp', OfferSrpScreen, { dealName: 'monsoon', dealParams: {} });
  await screen.findByText(/the data has errors/);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.queryByText(/the data has errors/)).not.toBeOnTheScreen());
  expect(get).toHaveBeenCalledTimes(2);
});

test('if the first hotels are all sold out, the next page is loaded', async () => {
  const { drawScreen } = openStore(reducers, offerSrpWatcher);
  // One hotel of two has arrived, so `hasMore` is true, but the list holds back the sold-out hotel
  // and stays empty.
  const soldOut = {
    dealTemplate: 'PROPERTIES',
    totalProperties: 2,
    properties: [{ id: 1, soldOut: true }],
  };
  get.mockResolvedValueOnce({ data: soldOut });
  await steer({ do: 'fail', match: 'page=2', message: 'Down', times: 1 });
  drawScreen('OffersSrp', OfferSrpScreen, { dealName: 'monsoon', dealParams: {} });
  // Nothing scrolls here: the request for page 2 comes from the effect in `DealHotels`.
  await waitFor(() => expect(lastQuery()).toMatchObject({ page: '2', permalink: 'monsoon' }));
  // The page is empty, so it must show the error itself: a toast would disappear.
  await screen.findByText('Down');
  screen.getByRole('button', { name: 'Try again' });
});

test('a deal uses the dates and guests of its link until the guest changes them', async () => {
  // Catches the navigation, so that its parameters can be given to `drawScreen` below.
  const open = jest.spyOn(NavigationService, 'push').mockReturnValue();
  const { store, drawScreen } = openStore(reducers, searchWatcher, offerSrpWatcher);
  // The keys and values are still encoded, as in a link. `page` and `permalink` must lose to the
  // deal's own values, and the rooms for 2 + 1 = 3 guests outrank `guests`.
  const query = {
    checkIn: '2099-03-01',
    checkOut: '2099-03-03',
    guests: '2',
    'occupancy%5B%5D': '2,1',
    page: '7',
    permalink: 'other',
    utm_source: 'mail%26more',
  };
  // Fails twice: once for the first load and once after the update.
  await steer({ do: 'fail', match: 'search/deals', status: 416, message: 'Full', times: 2 });
  navigateViaDeepLink('deals/unheard%2Dof', query, store.dispatch);
  drawScreen('OffersSrp', OfferSrpScreen, open.mock.lastCall?.[1]);
  fireEvent.press(await screen.findByRole('button', { name: 'Change dates' }));
  const stay = { checkIn: '2099-03-01', checkOut: '2099-03-03', guests: '3' };
  const asked = { page: '1', permalink: 'unheard-of', utm_source: 'mail&more', pageType: 'deal' };
  expect(lastQuery()).toMatchObject({ ...asked, ...stay, 'occupancy[]': '2,1' });
  expect(selectStay(store.getState())).toMatchObject({ ...stay, guests: 3 });

  // Without this, the wait below would be satisfied by the first request.
  get.mockClear();
  act(() => void store.dispatch(updateSearchCardData({ checkIn: '2099-03-02', guests: 5 })));
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  await waitFor(() => expect(get).toHaveBeenCalled());
  expect(lastQuery()).toMatchObject({ ...asked, ...stay, checkIn: '2099-03-02', guests: '5' });
  // The rooms of the link hold 3 guests, but the guest now asks for 5, so `readLinkQuery` drops
  // them.
  expect(lastQuery()).not.toHaveProperty('occupancy[]');
  await screen.findByRole('button', { name: 'Change dates' });
});

test.each([
  ['?couponCode=SAVE%2010&x=1', 'SAVE 10'],
  ['', ''],
])('a hotel opens with the coupon of its deal: "%s"', (query, couponCode) => {
  jest.spyOn(NavigationService, 'push').mockReturnValue();
  const { store } = openStore(reducers);
  // City, name and coupon all come from the address, so the hotel needs no other field here.
  openDealHotel({ url: `/hotels-in-goa/sea-view.html${query}` } as HotelSearchResult);
  const [hotel] = store.getState().pdpReducer.stack;
  expect(hotel?.itemData).toMatchObject({ city: 'goa', hotelName: 'sea-view', couponCode });
});

test('if a deal has no room for the dates, the guest can change them', async () => {
  const { drawScreen } = openStore(reducers, offerSrpWatcher);
  // An empty list passes the check of the contents, so the page shows its message and not an
  // error.
  get.mockResolvedValueOnce({ data: { dealTemplate: 'PROPERTIES', properties: [] } });
  drawScreen('OffersSrp', OfferSrpScreen, { dealName: 'monsoon', dealParams: {} });
  await screen.findByText('No hotel of this deal has a room for your dates.');
  fireEvent.press(screen.getByRole('button', { name: 'Change dates' }));
  await screen.findByText('Apply dates');
});

test('the hotels of a deal are loaded again after the guest signs in on another page', async () => {
  const { store, drawScreen } = openStore(reducers, offerSrpWatcher);
  drawScreen('OffersSrp', OfferSrpScreen, { dealName: 'monsoon', dealParams: {} });
  // The first load has the same query and would otherwise satisfy the check below.
  get.mockClear();
  act(() => void store.dispatch(toggleLoggedIn(true)));
  expect(lastQuery()).toMatchObject({ page: '1', permalink: 'monsoon' });
});
