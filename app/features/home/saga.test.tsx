import { NetworkLayer, Toast } from '@tarvilo/base';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { StandInHost } from '#/core/payment/StandInHost';
import { beginSession } from '#/core/sign-in/session';
import { appReducer } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import {
  contactGDO,
  fetchBannerModal,
  fetchHomeData,
  homeReducer,
  payBooking,
  openMapLink,
  sendInvoice,
} from '#/state/home/slice';
import { getUserDetail, profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { askForHome, HomeAPI } from './api';
import { homeSaga } from './saga';

const { steer, signIn } = callDemoServer();
const toast = jest.spyOn(Toast, 'show').mockImplementation();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

function open(isLoggedIn = false) {
  const opened = openStore({ appReducer, homeReducer, profileReducer }, homeSaga);
  const { store } = opened;
  store.dispatch(toggleLoggedIn(isLoggedIn));
  store.dispatch(fetchHomeData());
  return { ...opened, home: () => store.getState().homeReducer };
}

test('the buttons of a booking work', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  await signIn();
  const { actions, draw, home, store } = open(true);
  draw(<StandInHost />);
  const findPartPayment = () =>
    home()
      .homeData?.bookings?.data.flatMap((trip) => trip.actions)
      .find(({ type }) => type === 'PART_PAYMENT')?.endpoint;
  await waitFor(() => expect(findPartPayment()).toBeDefined());
  const endpoint = findPartPayment()!;
  await waitFor(() => expect(actions).toContainEqual(getUserDetail({ isQuiet: true })));

  store.dispatch(sendInvoice('demo/invoice/TV240701'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith(expect.stringContaining('invoice')));
  store.dispatch(contactGDO('demo/contact/TV240801'));
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^tel:\d+$/)));
  store.dispatch(openMapLink('demo/map/TV240801'));
  await waitFor(() =>
    expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/q=26\.\d+%2C75\.\d+$/)),
  );
  store.dispatch(contactGDO('demo/contact/unheard-of'));
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith(expect.any(String), true));
  expect(store.getState().appReducer.fullScreenLoader).toBe(false);

  // The second press comes while the first payment is running, and must not cancel it.
  store.dispatch(payBooking(endpoint));
  store.dispatch(payBooking('demo/paylink/TV240802/full'));
  fireEvent.press(await screen.findByRole('button', { name: 'Pay' }));
  await waitFor(() => expect(actions).toContainEqual(bookingChanged()));
});

test('only signed-in guests see bookings, even if the server still sends them', async () => {
  await signIn();
  const { home } = open();
  await waitFor(() => expect(home().homeData).toHaveProperty('quickSearch'));
  expect(home().homeData?.bookings).toBeUndefined();
});

test('the page stays if the cities fail to load, or if it fails to load again', async () => {
  await steer({ do: 'fail', match: 'search/cities' });
  const { home, store } = open();
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Error fetching cities data', true));
  const page = home().homeData;
  expect(page).toHaveProperty('quickSearch');

  await steer({ do: 'fail', match: 'home/details' });
  store.dispatch(fetchHomeData());
  await waitFor(() => expect(toast.mock.lastCall?.[0]).toBe('Error fetching home data'));
  expect(home().homeData).toBe(page);
});

test('the terms of a banner are loaded from its path', async () => {
  const { home, store } = open();
  store.dispatch(fetchBannerModal('/demo/guarantee'));
  await waitFor(() => expect(home().bannerModalData?.title).toBe('Our promise'));
  await steer({ do: 'fail', match: 'demo/guarantee', times: 1 });
  store.dispatch(fetchBannerModal('/demo/guarantee'));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(home()).toMatchObject({
    bannerHasError: false,
    bannerModalData: { title: 'Our promise' },
  });

  store.dispatch(fetchBannerModal('/demo/unheard-of'));
  expect(home().bannerModalData).toBeNull();
  await waitFor(() => expect(home().bannerHasError).toBe(true));
});

test('the early request is used for the first load only', async () => {
  const calls = jest.spyOn(globalThis, 'fetch');
  const homeCalls = () => calls.mock.calls.filter(([url]) => String(url).includes('home/details'));
  askForHome();
  const { home, store } = open();
  await waitFor(() => expect(home().homeData).toBeDefined());
  expect(homeCalls()).toHaveLength(1);
  store.dispatch(fetchHomeData());
  expect(homeCalls()).toHaveLength(2);
});

test('the early request is not used for a guest who has signed in since', async () => {
  const get = jest.spyOn(NetworkLayer, 'get');
  get.mockResolvedValueOnce('of nobody').mockResolvedValueOnce('of this guest');
  askForHome();
  await new Promise((resolve) => setTimeout(resolve, 2));
  beginSession();
  expect(await HomeAPI.fetchHomeApi()).toBe('of this guest');
});
