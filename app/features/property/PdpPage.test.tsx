import { Toast } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appReducer } from '#/state/app/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { FromScreen } from '#/state/property/constants';
import { getAvailabilitySuccess, pdpReducer, pushPdpScreen } from '#/state/property/slice';
import { searchReducer, updateGuests, updateLastSearchData } from '#/state/search/slice';
import { travellerDetailsReducer } from '#/state/traveller/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { searchWatcher } from '../search';
import { PdpScreen, watchPDPSaga } from '.';

const { steer } = callDemoServer();

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'dir').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

function openPage(hotelName: string, guests = 2) {
  const { store, drawScreen } = openStore(
    {
      appReducer,
      homeReducer,
      pdpReducer,
      profileReducer,
      searchReducer,
      travellerDetailsReducer,
    },
    watchPDPSaga,
    searchWatcher,
  );
  store.dispatch(updateGuests(guests));
  const itemData = { city: 'namunapur', hotelName };
  store.dispatch(pushPdpScreen({ from: FromScreen.SRP, itemData, extraData: {} }));
  drawScreen('PDP', PdpScreen);
  return store;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test("a hotel's page shows its price and what guests can do there", async () => {
  openPage('tarvmont-three-ways-plaza');
  await screen.findByRole('heading', { name: 'Tarvmont Three Ways Plaza' });
  await screen.findByText('price/night (Ex GST)');
  await screen.findByRole('heading', { name: 'Hotel policies' });
  expect(screen.queryByText('Check Different Dates')).toBeNull();
});

test.each([
  ['tarvilo-full-house', 2, 'Sold out!', /^Selected hotel is sold out for/],
  ['tarvilo-two-doors-inn', 8, /^\d ROOMS? LEFT$/, /accommodate 8 guests$/],
])('%s has no room for %d guests', async (hotelName, guests, status, reason) => {
  const { getState } = openPage(hotelName, guests);
  await screen.findByText(status);
  screen.getByText(reason);
  await screen.findByText('Similar Tarvilo you may like');
  const { data, nearByHotels } = getState().pdpReducer;
  expect(nearByHotels.map(({ id }) => id)).not.toContain(data.id);
  expect(screen.queryByText('Hotel policies')).toBeNull();
});

test.each([
  ['tarvilo-other-days-inn', 'Change Dates', 'Cannot proceed with this booking'],
  ['tarvilo-ring-first-house', 'Call Us', 'Cannot proceed with this booking'],
])('if %s refuses the booking, the guest can press "%s"', async (hotelName, button, title) => {
  openPage(hotelName);
  await screen.findByText(title);
  screen.getByRole('button', { name: button });
});

test("if the stay's first night has passed, the page moves to today, says so and shows the new price", async () => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  const { dispatch, getState } = openPage('tarvmont-three-ways-plaza');
  await screen.findByText('price/night (Ex GST)');
  const { checkIn } = getState().pdpReducer.data;
  act(() => {
    dispatch(updateLastSearchData({ checkIn: '2020-03-01', checkOut: '2020-03-02', guests: 2 }));
    dispatch(getAvailabilitySuccess({ checkIn: '2020-03-01', grandTotal: 1 }));
  });

  await waitFor(() => expect(getState().pdpReducer.data).toMatchObject({ checkIn }));
  expect(toast.mock.lastCall?.[0]).toMatch(/^Your stay now begins today/);
  expect(getState().pdpReducer.data.grandTotal).toBeGreaterThan(1);
});

test('a page that failed to load can be loaded again or closed', async () => {
  await steer({ do: 'offline', match: 'properties/details', times: 1 });
  openPage('tarvmont-three-ways-plaza');
  await screen.findByText('Something went wrong!');
  screen.getByRole('button', { name: 'Go back' });
  await act(async () => press('Try Again'));
  await screen.findByText('price/night (Ex GST)');
  expect(screen.queryByText('Something went wrong!')).toBeNull();
});
