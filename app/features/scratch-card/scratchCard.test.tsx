/*
 * Tests the grid calculation alone, and the rest of the feature through its real saga and reducers
 * with mocked API calls, toast and cover lookup. `open` builds the store and logs the guest in.
 * Some tests then draw the screen and send touches, others dispatch actions and read the state.
 * The spies are shared by all tests, and each test that loads a list queues its own reply.
 */
import { ApiResponseError, Toast } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fit } from '#/lib/api/fit';
import { appReducer } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { type RealizeReply, ScratchCardApi } from './api';
import { findCover } from './cardCover';
import { watchScratchCardSaga } from './saga';
import ScratchCardScreen from './ScratchCardScreen';
import { createScratchGrid } from './scratchGrid';
import {
  callRealizeScratchCard,
  fetchScratchCardList,
  resetScratchCardsData,
  scratchCardReducer,
} from './slice';
import { scratchCard, scratchCardList } from './types';

// By default there is no cover. The test of a slow cover replaces one call with a promise that it
// settles itself.
jest.mock('./cardCover', () => ({ findCover: jest.fn(async () => undefined) }));

const list = jest.spyOn(ScratchCardApi, 'fetchScratchCardList');
const realize = jest.spyOn(ScratchCardApi, 'callRealizeScratchCard');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

const closed = (transactionId: string) => fit(scratchCard, { transactionId, type: 'POINTS' });
const reply = { data: fit(scratchCardList, { scratchCards: [closed('a'), closed('b')] }) };

const open = () => {
  const app = openStore({ appReducer, profileReducer, scratchCardReducer }, watchScratchCardSaga);
  app.store.dispatch(toggleLoggedIn(true));
  return app;
};

test('each touched square counts once, and a view of 340 by 340 has 81 squares', () => {
  // 340 / 40 = 8.5 is rounded up to 9 columns and 9 rows, so one square is 100 / 81 = 1.23 per
  // cent.
  const touch = createScratchGrid({ width: 340, height: 340 }, 40);
  expect(touch(-5, 10)).toBeCloseTo(1.23, 2);
  // Both coordinates are below 40, so this is the same square as before and the share does not
  // grow.
  expect(touch(39, 39)).toBeCloseTo(1.23, 2);
  // 900 / 40 gives index 22, which is limited to 8. That is a second square: 2 / 81 = 2.47 per
  // cent.
  expect(touch(900, 900)).toBeCloseTo(2.47, 2);
});

test('a card opens with one request when enough is scratched, and closes if the request is refused', async () => {
  list.mockClear().mockResolvedValueOnce(reply);
  const { actions, drawScreen } = open();
  await drawScreen('ScratchCard', ScratchCardScreen);
  expect(list.mock.calls).toEqual([[1, 10]]);

  // `card` is an index among the cards that still show "Tap to open", not among all cards.
  const scratch = async (card: number, squares: number) => {
    await fireEvent.press((await screen.findAllByText('Tap to open'))[card]!);
    const cover = await screen.findByLabelText('Scratch to reveal the hidden prize');
    await fireEvent(cover, 'layout', { nativeEvent: { layout: { width: 340, height: 340 } } });
    for (let square = 0; square < squares; square += 1) {
      // Goes through the squares row by row. Square 15 is in column 6 of row 1, so it is touched
      // at x = 240, y = 40.
      const place = { locationX: (square % 9) * 40, locationY: Math.floor(square / 9) * 40 };
      await fireEvent(cover, square ? 'responderMove' : 'responderGrant', { nativeEvent: place });
    }
  };
  const isCovered = () => !!screen.queryByLabelText('Scratch to reveal the hidden prize');

  const prize = { ...closed('b'), isScratched: true, value: '75' };
  let answer = (_reply: RealizeReply) => {};
  // The reply is held back, so that the test can look at the screen after the cover has gone and
  // before the prize is known.
  realize.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  // With squares 40 wide, 16 of 81 are 19.8 per cent and the touch at 330, 330 makes it 21.0. The
  // cover has to go between these two shares.
  await scratch(1, 16);
  expect(isCovered()).toBe(true);
  await fireEvent(screen.getByLabelText('Scratch to reveal the hidden prize'), 'responderMove', {
    nativeEvent: { locationX: 330, locationY: 330 },
  });
  expect(isCovered()).toBe(false);
  expect(screen.queryByText('You won!')).toBeNull();
  await act(async () => answer({ data: { scratchCard: prize } }));
  screen.getByText('You won!');
  expect(actions).toContainEqual(bookingChanged());
  // Once in the list and once on the opened card.
  expect(await screen.findAllByText('75')).toHaveLength(2);
  expect(realize.mock.calls).toEqual([['b']]);
  await fireEvent.press(screen.getByLabelText('Close'));

  realize.mockRejectedValueOnce(new ApiResponseError('This card has expired.'));
  // Card "a" is the only closed one left. One square is far too little to remove the cover, so it
  // is the refusal that closes the card here.
  await scratch(0, 1);
  await waitFor(() => expect(isCovered()).toBe(false));
  expect(toast).toHaveBeenCalledWith('This card has expired.', true);
});

test.each(['accessibilityTap', 'accessibilityAction'])(
  'a screen reader opens the whole card at once, with the event "%s"',
  async (event) => {
    list.mockResolvedValueOnce(reply);
    realize.mockResolvedValueOnce({ data: { scratchCard: { ...closed('a'), isScratched: true } } });
    const { drawScreen } = open();
    await drawScreen('ScratchCard', ScratchCardScreen);
    await fireEvent.press((await screen.findAllByText('Tap to open'))[0]!);
    await fireEvent(await screen.findByLabelText('Scratch to reveal the hidden prize'), event);
    await screen.findByText('You won!');
  },
);

test('a slow cover does not replace the card that was pressed after it', async () => {
  const scratchCards = [closed('a'), { ...closed('b'), isScratched: true, value: '75' }];
  list.mockResolvedValueOnce({ data: { ...reply.data, scratchCards } });
  const { drawScreen } = open();
  await drawScreen('ScratchCard', ScratchCardScreen);

  let bringCover = (_?: string) => {};
  const slowCover = new Promise<string | undefined>((resolve) => (bringCover = resolve));
  jest.mocked(findCover).mockReturnValueOnce(slowCover);
  // Not awaited until the cover has arrived, so that the second press happens while the first one
  // is still waiting.
  const firstTap = fireEvent.press(await screen.findByText('Tap to open'));
  await fireEvent.press(screen.getByText('75'));
  bringCover();
  await firstTap;
  // The list shows one "75", so a second one means that card "b" is still open.
  await waitFor(() => expect(screen.getAllByText('75')).toHaveLength(2));
});

test('cards that are scratched in quick succession all open', async () => {
  list.mockResolvedValueOnce(reply);
  const { store } = open();
  store.dispatch(fetchScratchCardList());
  await act(async () => {});
  realize.mockImplementation(async (id) => ({
    data: { scratchCard: { ...closed(id), isScratched: true } },
  }));
  // Both actions go out before either reply is handled. A saga that kept only the latest request
  // would lose card "a".
  for (const id of ['a', 'b']) store.dispatch(callRealizeScratchCard(id));
  await act(async () => {});
  const { scratchCards } = store.getState().scratchCardReducer.data;
  expect(scratchCards.map(({ isScratched }) => isScratched)).toEqual([true, true]);
});

test('a list that arrives after the guest has left is ignored', async () => {
  list.mockResolvedValueOnce(reply);
  const { store } = open();
  store.dispatch(fetchScratchCardList());
  store.dispatch(resetScratchCardsData());
  // The timer fires after the pending promise callbacks, so a list that was not dropped would be
  // in the store by now.
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().scratchCardReducer).toMatchObject({ pageNo: 1, isLoading: true });
});
