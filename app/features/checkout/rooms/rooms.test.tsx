import { Toast } from '@tarvilo/base';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { fit } from '#/lib/api/fit';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import {
  getAvailabilitySuccess,
  getPDPDataSuccess,
  pdpReducer,
  updatePDPSheet,
  updateRoomData,
  updateUiState,
} from '#/state/property/slice';
import { propertyPrice, type RatePlan } from '#/state/property/types';
import { searchReducer } from '#/state/search/slice';
import { openStore } from '#test/store';
import PriceBreakUpSheet from './PriceBreakUpSheet';
import RoomSelectSheet from './RoomSelectSheet';
import RoomsSection from './RoomsSection';

const prices = { 1: 3000, 2: 3400, 3: 4000 };
const plan = (ratePlanCode: string, occupancy?: number[]): RatePlan => ({
  ratePlanCode,
  description: ratePlanCode,
  details: [],
  sumPriceDetails: prices,
  sumRackPriceDetails: prices,
  occupancy,
});

interface Choice {
  alone?: number[];
  breakfast?: number[];
  freeRooms?: number;
  mostRooms?: number;
}

/** Renders a room type with two rate plans. */
function openRooms({ alone = [], breakfast = [], freeRooms = 5, mostRooms }: Choice) {
  const chosen = [...alone, ...breakfast];
  const app = openStore({ homeReducer, pdpReducer, profileReducer, searchReducer });
  app.store.dispatch(
    getPDPDataSuccess({
      rooms: chosen.length,
      totalOccupancy: chosen.reduce((sum, adults) => sum + adults, 0),
      maxAllowedRooms: mostRooms,
      roomTypeMeta: {
        room_5: {
          roomTypeId: 5,
          roomTypeTitle: 'Garden Room',
          rooms: freeRooms,
          maxOccupancy: 2,
          ratePlans: [
            plan('Alone', alone),
            { ...plan('Breakfast', breakfast), sumRackPriceDetails: undefined },
          ],
        },
      },
    }),
  );
  app.draw(
    <>
      <RoomsSection />
      <RoomSelectSheet />
    </>,
  );
  const sent = () => app.actions.filter(updateRoomData.match).map(({ payload }) => payload);
  const isSheetWanted = () => app.actions.some(updatePDPSheet.match);
  return { ...app, sent, isSheetWanted };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

let told: jest.SpyInstance;
beforeEach(() => {
  told = jest.spyOn(Toast, 'show').mockReset();
});

test('a room without a usual price shows only the current price', () => {
  openRooms({});
  expect(screen.getAllByText('₹3,000')).toHaveLength(3);
  expect(screen.getAllByLabelText('instead of ₹3,000')).toHaveLength(1);
});

test.each<[string, Choice, string | undefined]>([
  ['no limit is reached', { alone: [1], mostRooms: 0 }, undefined],
  [
    'all rooms of the type are taken, whatever the plan',
    { alone: [1, 2], breakfast: [1], freeRooms: 3, mostRooms: 3 },
    'Maximum 3 rooms allowed',
  ],
  [
    'the booking is full',
    { alone: [1, 2], mostRooms: 2 },
    'Maximum 2 rooms in total allowed per booking',
  ],
])('when %s, pressing "Add" opens the sheet or explains the limit', (_, choice, refusal) => {
  const { isSheetWanted } = openRooms(choice);
  press('Add room: Garden Room, Alone');
  expect(told.mock.calls).toEqual(refusal ? [[refusal, true]] : []);
  expect(isSheetWanted()).toBe(!refusal);
});

test('screen readers say the number of rooms when it changes', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const { store } = openRooms({ alone: [2] });
  const choose = (rooms: number) =>
    act(() => void store.dispatch(getAvailabilitySuccess(fit(propertyPrice, { rooms }))));
  choose(1);
  expect(announce).not.toHaveBeenCalled();
  for (const rooms of [2, 0, 1]) choose(rooms);
  expect(announce.mock.calls).toEqual([['2 rooms'], ['1 room']]);
});

test('a new room is added last, for the chosen number of adults', () => {
  const { sent, store } = openRooms({ alone: [1, 2] });
  press('Add room: Garden Room, Alone');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(screen.getByRole('radio', { name: /^2 Adults/ }));
  press('Add room');
  expect(sent()).toEqual([[1, 2, 2]]);
  expect(store.getState().pdpReducer.uiState.customPDPSheet.open).toBe(false);
});

test.each<[string, Choice, number[], number]>([
  ['the last room', { alone: [1, 2, 2] }, [1, 2], 0],
  ['the only room of its plan', { alone: [2], breakfast: [1] }, [], 0],
  ['the only room of the stay, with a warning', { alone: [2] }, [], 1],
])('pressing "Remove" removes %s', (_, choice, left, warnings) => {
  const { sent } = openRooms(choice);
  press('Remove room: Garden Room, Alone');
  expect(sent()).toEqual([left]);
  expect(told).toHaveBeenCalledTimes(warnings);
});

test('no room can be removed while a price loads, or the previous change would be lost', () => {
  const { sent, store } = openRooms({ alone: [2], breakfast: [1] });
  act(() => void store.dispatch(updateUiState({ showPriceLoader: true })));
  press('Remove room: Garden Room, Breakfast');
  expect(sent()).toEqual([]);
});

test('everything that lowers the price has a minus sign', () => {
  const { draw, store } = openStore({ pdpReducer });
  store.dispatch(
    getPDPDataSuccess({
      ...{ markupSubTotal: 4000, markupDiscountedPrice: 3600 },
      discount: { amount: 400, couponCode: 'MANGO10' },
      ...{ markupFees: 99, tax: 432, redeemedPoints: 250, grandTotal: 3381, totalSaving: 1400 },
      giftVoucher: { voucherApplied: true, amount: 500, voucherCode: 'GIFT500', msg: '' },
    }),
  );
  draw(<PriceBreakUpSheet />);
  const amounts = screen
    .getAllByText(/₹[\d,]+$/)
    .map(({ props }) => [props.children].flat().at(-1));
  expect(amounts).toEqual([
    ...['₹4,000', '-₹400', '₹3,600', '₹99', '₹432', '-₹250', '-₹500'],
    ...['₹3,381', '₹1,400'],
  ]);
});
