import { date, DateFormat, DateUnit, Toast } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationInfo } from '#/core/navigation/navigationRef';
import { appReducer } from '#/state/app/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { FromScreen, OfferType } from '#/state/property/constants';
import {
  callApiForPdp,
  couponUpdate,
  getPDPDataSuccess,
  navigateBackToPdp,
  pdpReducer,
  pushPdpScreen,
  updateStateDetails,
} from '#/state/property/slice';
import { searchReducer, updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { PDPViewOffers } from '../checkout';
import { watchPDPSaga } from './saga';

const { steer } = callDemoServer();
beforeEach(() => {
  jest.spyOn(Toast, 'show').mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
  navigationInfo.currentRouteName = 'ViewOffers';
});

async function openOffers() {
  const app = openStore(
    { appReducer, homeReducer, pdpReducer, profileReducer, searchReducer },
    watchPDPSaga,
  );
  app.store.dispatch(getPDPDataSuccess({ id: 50179, orderId: 'ord-50179' }));
  app.drawScreen('ViewOffers', PDPViewOffers);
  await screen.findByText('MANGO10', { exact: false });
  return app;
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a refusal is shown where the code was entered', async () => {
  await openOffers();
  press('Apply: Coupon code');
  expect(screen.getByText('Enter a coupon code')).toBeTruthy();

  fireEvent.changeText(screen.getByLabelText('Coupon code'), ' NOWORDS ');
  press('Apply: Coupon code');
  await screen.findByText('Invalid coupon');
  expect(screen.queryByRole('alert')).toBeNull();

  press('Apply: MEMBER500');
  expect((await screen.findByRole('alert')).props.children).toMatch(/sign in/);
  expect(screen.queryByText('Invalid coupon')).toBeNull();
});

test('a gift voucher can be entered only after signing in, and can be removed', async () => {
  const { store } = await openOffers();
  press('Have a gift voucher?');
  expect(screen.queryByLabelText('Voucher code')).toBeNull();
  act(() => {
    store.dispatch(toggleLoggedIn(true));
  });
  fireEvent.changeText(await screen.findByLabelText('Voucher code'), 'GIFT1500');
  press('Apply: Voucher code');
  await screen.findByText('Gift Voucher Applied (₹1,500)');
  await steer({ do: 'fail', match: 'checkout/details', message: 'Down', times: 1 });
  press('Remove');
  expect((await screen.findByRole('alert')).props.children).toBe('Down');
  expect(store.getState().pdpReducer.uiState).toMatchObject({
    errorStatus: null,
    showPriceLoader: false,
  });
  press('Remove');
  await waitFor(() => expect(screen.queryByText(/Voucher Applied/)).not.toBeOnTheScreen());
});

const { COUPON, VOUCHER } = OfferType;
const send = (type: OfferType, code: string) => couponUpdate({ code, type, userInput: true });

test('a coupon and a voucher can be sent in quick succession, and both stay if later codes are refused', async () => {
  const { store } = await openOffers();
  const readCodes = () => {
    const { couponDetails, giftVoucher, grandTotal } = store.getState().pdpReducer.data;
    return [couponDetails?.code, giftVoucher?.voucherCode, grandTotal];
  };
  act(() => {
    store.dispatch(send(COUPON, 'ADVANCE15'));
    store.dispatch(send(VOUCHER, 'GIFT1500'));
  });
  const standing = ['ADVANCE15', 'GIFT1500', expect.any(Number)];
  await waitFor(() => expect(readCodes()).toEqual(standing));
  const codes = readCodes();

  navigationInfo.currentRouteName = 'PDP';
  for (const code of [send(VOUCHER, 'GIFT5000'), send(COUPON, 'NIGHTS20')]) {
    jest.mocked(Toast.show).mockClear();
    act(() => {
      store.dispatch(code);
    });
    // The guest has closed the page with the text field, so the app shows the refusal in a toast.
    await waitFor(() => expect(Toast.show).toHaveBeenCalledWith(expect.any(String), true));
    expect(readCodes()).toEqual(codes);
  }
});

const stayFor = (nights: number) => {
  const [checkIn, checkOut] = [1, 1 + nights].map((days) =>
    date().add(days, DateUnit.DAY).format(DateFormat.API_FORMAT),
  );
  return updateLastSearchData({ checkIn, checkOut, guests: 2 });
};

test('if a coupon is not valid for the new dates, the guest is told', async () => {
  const { store } = await openOffers();
  act(() => {
    store.dispatch(stayFor(3));
    store.dispatch(send(COUPON, 'NIGHTS20'));
  });
  await waitFor(() => expect(Toast.show).toHaveBeenCalledWith('Coupon applied successfully'));
  act(() => {
    store.dispatch(stayFor(1));
    store.dispatch(updateStateDetails());
  });
  await waitFor(() =>
    expect(Toast.show).toHaveBeenCalledWith(expect.stringMatching(/3 nights/), true),
  );
});

test.each([
  ['on this page', [stayFor(3), updateStateDetails()]],
  [
    'on the page of another hotel',
    [
      pushPdpScreen({ from: FromScreen.PDP, itemData: {}, extraData: {} }),
      stayFor(3),
      navigateBackToPdp(),
    ],
  ],
])(
  'the coupon of a deal is refused at first, and applied for new dates chosen %s',
  async (_, moves) => {
    const { store } = await openOffers();
    const hotel = { city: 'madhuvanta', hotelName: 'tarvilo-amrai-house' };
    const itemData = { ...hotel, couponCode: 'NIGHTS20' };
    act(() => {
      store.dispatch(stayFor(1));
      store.dispatch(updateSearchCardData(store.getState().searchReducer.lastSearchedData));
      store.dispatch(pushPdpScreen({ from: FromScreen.DEALS, itemData, extraData: {} }));
      store.dispatch(callApiForPdp());
    });
    await waitFor(() =>
      expect(Toast.show).toHaveBeenCalledWith(expect.stringMatching(/3 nights/), true),
    );
    act(() => {
      for (const move of moves) store.dispatch(move);
    });
    await waitFor(() =>
      expect(store.getState().pdpReducer.data.couponDetails?.code).toBe('NIGHTS20'),
    );
  },
);
