/*
 * Runs real actions through the hotel page's reducer and compares the resulting states, without a
 * store, saga or server. The tests share the states `start` and `loaded`, which works because the
 * reducer returns new states instead of changing old ones.
 */
import { type UnknownAction } from '@reduxjs/toolkit';
import { FromScreen, OfferType } from './constants';
import {
  callApiForPdp,
  couponUpdate,
  getAvailabilitySuccess,
  getPDPDataSuccess,
  navigateBackToPdp,
  pdpReducer,
  pushPdpScreen,
  updateInitRoomShow,
  updatePaymentStatus,
  updatePdpError,
} from './slice';
import { type PdpStackEntry } from './types';

type State = ReturnType<typeof pdpReducer>;

/**
 * An undefined `state` still counts as the initial value of `reduce`, so the reducer receives it
 * and starts from its own initial state.
 */
const after = (state: State | undefined, ...actions: UnknownAction[]) =>
  actions.reduce(pdpReducer, state) as State;

const entry = (name: string): PdpStackEntry => ({
  itemData: { name },
  from: FromScreen.SRP,
  extraData: {},
});

const [amrai, lotus] = [entry('Amrai House'), entry('Lotus Court')];
/**
 * The reducer does not know this action, so the result is the plain initial state.
 */
const start = after(undefined, { type: 'start' });
const room = { roomTypeId: 5, roomTypeTitle: 'Suite', ratePlans: [] };
const loaded = after(
  start,
  pushPdpScreen(amrai),
  getPDPDataSuccess({ id: 1, description: 'Quiet', roomTypeMeta: { room_5: room } }),
);

test('each hotel opens on top of the last one, with a new page', () => {
  // The error comes first, so that the comparison with `start.uiState` proves that a new page
  // clears it.
  const both = after(
    loaded,
    updatePdpError({ status: 500, message: 'No', failedAction: callApiForPdp() }),
    pushPdpScreen(lotus),
  );
  expect(both).toMatchObject({ stack: [amrai, lotus], currentPDP: lotus, uiState: start.uiState });
  // The old hotel's data stays, as the same object, until the next record arrives.
  expect(both.data).toBe(loaded.data);

  const back = after(both, navigateBackToPdp());
  expect(back).toMatchObject({ stack: [amrai], currentPDP: amrai });

  const closed = after(back, navigateBackToPdp());
  // With the stack empty, `currentPDP` falls back to its previous value.
  expect(closed).toMatchObject({ stack: [], currentPDP: amrai, data: loaded.data });
  // Going back with no open page must return the very same state.
  expect(after(closed, navigateBackToPdp())).toBe(closed);
});

test('prices are added to the hotel, and its description stays', () => {
  const price = { roomTypeMeta: { room_5: { ...room, rooms: 3 } }, grandTotal: 4000 };
  const credited = after(loaded, getAvailabilitySuccess({ ...price, redeemedPoints: 100 }));
  expect(credited.data).toMatchObject({ ...price, description: 'Quiet' });
  // `data` and `propertyData` begin as one object. A price may change only `data`, because later
  // prices are merged with the original room types.
  expect(credited.propertyData).toBe(loaded.propertyData);
  expect(credited.uiState.isCreditApplied).toBe(true);

  // If the number of guests were lost, the page could not offer any payment.
  const uncounted = { ...price, redeemedPoints: 0, totalOccupancy: undefined };
  const later = after(
    credited,
    getAvailabilitySuccess({ ...price, totalOccupancy: 2 }),
    getAvailabilitySuccess(uncounted),
  );
  expect(later.data.totalOccupancy).toBe(2);
  // The last price has 0 redeemed points, yet the flag from the first price stays.
  expect(later.uiState.isCreditApplied).toBe(true);
});

test('removing a voucher keeps the coupon', () => {
  const coupon = couponUpdate({ code: 'STAY', type: OfferType.COUPON, userInput: true });
  // Only the type `COUPON` writes to `toBeOfferCode`, so this code goes to `toBeVoucherCode` and
  // "STAY" survives.
  const removal = couponUpdate({ code: '', type: OfferType.REMOVE, userInput: false });
  expect(after(start, coupon, removal).uiState.offerState).toEqual({
    toBeOfferCode: 'STAY',
    toBeVoucherCode: '',
    type: 'remove',
    manual: false,
    loading: true,
    error: '',
  });
});

test('ignores a limit of 0 rooms, and replaces the whole payment state', () => {
  const { uiState } = after(
    start,
    updateInitRoomShow(0),
    updatePaymentStatus({ isOver: true }),
    updatePaymentStatus({ otpMessage: 'Sent' }),
  );
  // 0 is falsy, so the default of 2 remains.
  expect(uiState.initialHotelRoomShowOnPDP).toBe(2);
  // `toEqual` would fail if `isOver` were left over from the first update.
  expect(uiState.payment).toEqual({ otpMessage: 'Sent' });
});
