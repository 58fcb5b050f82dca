/*
 * Runs the real saga and reducer together in a test store and replaces only the API calls and the
 * toast. Each test opens a fresh store, queues the server's answers and sends actions through the
 * function that open returns. The expectations then cover both the resulting state and the
 * requests that were made, since many of the rules are about requests that must not happen.
 */
import { ApiResponseError, Toast } from '@tarvilo/base';
import { appReducer } from '#/state/app/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { ReferralAPI } from './api';
import { referAndEarnSaga } from './saga';
import {
  forgetTracked,
  getTrackedPage,
  initCheckPersonalizedCode,
  initCreatePersonalizedCode,
  referAndEarnReducer,
  remindFriend,
  resetReferAndEarnReducer,
  updateReferralCode,
  updateReferralLandingData,
} from './slice';
import { type ReferralActivity } from './types';

const fetchFriends = jest.spyOn(ReferralAPI, 'getFriendTrackingData');
const sendReminder = jest.spyOn(ReferralAPI, 'sendReferralReminder');
const check = jest.spyOn(ReferralAPI, 'checkPersonalizedCode');
const create = jest.spyOn(ReferralAPI, 'createPersonalizedCode');
const fetchSummary = jest.spyOn(ReferralAPI, 'getReferralSummary');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

/**
 * The total is 3 whatever rows are passed. After two friends the list therefore still expects one
 * more.
 */
const friends = (...ids: string[]) => ({
  rows: ids.map((referralId) => ({ referralId, isReminderEnabled: true }) as ReferralActivity),
  totalCount: 3,
});
const refresh = getTrackedPage({ list: 'friends', levelId: 2, isRefresh: true });
const goOn = getTrackedPage({ list: 'friends', levelId: 2, isRefresh: false });

/**
 * Gives a test its own store with a signed-in guest, and clears the calls and answers left by the
 * test before. The returned function dispatches its actions and resolves to the state that
 * follows, with the friends' rows and ids pulled out for short expectations.
 */
function open() {
  jest.resetAllMocks();
  const { store } = openStore(
    { appReducer, profileReducer, referAndEarnReducer },
    referAndEarnSaga,
  );
  store.dispatch(toggleLoggedIn(true));
  return async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    // The actions follow each other without a pause, so the second one arrives while the work of
    // the first is still waiting for its answer. The tests of double presses and early closing
    // depend on this.
    actions.forEach(store.dispatch);
    // A timer fires only after the pending promise callbacks, so the mocked answers have reached
    // the store by then.
    await new Promise((resolve) => setTimeout(resolve));
    const { tracked, ...others } = store.getState().referAndEarnReducer;
    const { rows, ...list } = tracked.friends;
    return { ...others, list, rows, ids: rows.map(({ referralId }) => referralId) };
  };
}

test('friends load page by page, and a page that failed can be loaded again', async () => {
  const send = open();
  // Nothing has loaded yet, so 0 rows of 0 count as a complete list and no request is due.
  await send(goOn);
  expect(fetchFriends).not.toHaveBeenCalled();

  fetchFriends
    .mockResolvedValueOnce(friends('a', 'b'))
    .mockRejectedValueOnce(new ApiResponseError('Busy'))
    .mockResolvedValue(friends('c'));
  await send(refresh);
  const failed = await send(goOn);
  expect(failed.ids).toEqual(['a', 'b']);
  // A later page that fails must not set the flag that closes the sheet.
  expect(failed.list.error).toBe(false);
  expect(toast).toHaveBeenCalledWith('Busy', true);
  // Reaching the end of the list twice loads only one page.
  expect((await send(goOn, goOn)).ids).toEqual(['a', 'b', 'c']);
  // With 3 rows of 3, the list is complete and this adds no request.
  await send(goOn);
  const level = 2;
  // The calls are the first page, the second page that failed, and the second page twice more for
  // the double request. Only one of those last two answers is added, because the newer request
  // replaces the older one.
  expect(fetchFriends.mock.calls).toEqual([1, 2, 2, 2].map((page) => [page, level]));
});

// The server claims 3 friends but sends only 2. The empty second page lowers the total to 2, and 2
// rows of 2 stop any further request.
test('an empty page ends the list, even if the total includes malformed friends', async () => {
  const send = open();
  fetchFriends.mockResolvedValueOnce(friends('a', 'b')).mockResolvedValue(friends());
  await send(refresh);
  expect((await send(goOn)).list).toMatchObject({ totalCount: 2, isLoading: false });
  await send(goOn);
  expect(fetchFriends).toHaveBeenCalledTimes(2);
});

// Either action must stop a load that has begun. Otherwise the late rows would appear in the next
// list that opens.
test.each([
  ['the sheet has closed', forgetTracked('friends')],
  ['the page has closed', resetReferAndEarnReducer()],
])('friends that arrive after %s are ignored', async (_, reset) => {
  const send = open();
  fetchFriends.mockResolvedValueOnce(friends('a'));
  expect((await send(refresh, reset)).ids).toEqual([]);
});

test('if the first page fails, there is no list', async () => {
  const send = open();
  // This is not an answer of the API, so the guest sees the general message instead of the error's
  // own text.
  fetchFriends.mockRejectedValueOnce(new TypeError('x is undefined'));
  await send(refresh);
  // The end of an empty list is visible at once, and must not request the next page.
  expect((await send(goOn)).list.error).toBe(true);
  expect(toast).toHaveBeenCalledWith('Uh-oh! Something went wrong', true);
});

test('a friend is reminded once, however often the guest presses', async () => {
  const send = open();
  fetchFriends.mockResolvedValueOnce(friends('a', 'b'));
  await send(refresh);
  // Every call would succeed, so only the saga itself can keep the number of requests at one.
  sendReminder.mockResolvedValue({ message: 'Done' });
  const remind = remindFriend({ referralId: 'b' });
  const { rows } = await send(remind, remind);
  expect(sendReminder).toHaveBeenCalledTimes(1);
  expect(rows.map(({ isReminderEnabled }) => isReminderEnabled)).toEqual([true, false]);
});

describe("a code of the guest's own", () => {
  test('must be typed, is checked, and then changed with one request', async () => {
    const send = open();
    const empty = await send(initCheckPersonalizedCode());
    expect(empty.personalizedReferralCode.checkCodeError).toBe('Please enter your new code');
    expect(check).not.toHaveBeenCalled();

    // The answers are used in order: the first code is taken, the second is free.
    check.mockRejectedValueOnce(new ApiResponseError('MIRA is taken.')).mockResolvedValueOnce({});
    const taken = await send(updateReferralCode('MIRA'), initCheckPersonalizedCode());
    expect(taken.personalizedReferralCode).toMatchObject({
      newCode: 'MIRA',
      checkCodeError: 'MIRA is taken.',
    });
    const free = await send(updateReferralCode('MIRA7'), initCheckPersonalizedCode());
    expect(free.personalizedReferralCode.isCheckSuccess).toBe(true);

    create.mockResolvedValue({});
    fetchSummary.mockResolvedValueOnce({ data: { referralCode: 'MIRA7' } });
    // Two presses in a row may create the code only once. The summary that is loaded afterwards
    // replaces the old one completely.
    const changed = await send(initCreatePersonalizedCode(), initCreatePersonalizedCode());
    expect(changed.userSummary).toEqual({ referralCode: 'MIRA7' });
    expect(create.mock.calls).toEqual([['MIRA7']]);
  });

  test('replaces the old one, even if nothing more can be loaded', async () => {
    const send = open();
    create.mockResolvedValue({});
    fetchSummary.mockRejectedValueOnce(new ApiResponseError('Busy'));
    // The code occurs twice, in the text and in the link, and both must change.
    const body = 'Use ISHA12: https://tarvilo.in/invite/ISHA12';
    const userSummary = { referralCode: 'ISHA12', socialSharingContent: { default: { body } } };
    const changed = await send(
      updateReferralLandingData({ levels: [], userSummary }),
      updateReferralCode('MIRA7'),
      initCreatePersonalizedCode(),
    );
    expect(changed.userSummary).toEqual({
      referralCode: 'MIRA7',
      socialSharingContent: { default: { body: 'Use MIRA7: https://tarvilo.in/invite/MIRA7' } },
    });
  });

  test('is cleared when the page closes, even if it is still being checked', async () => {
    const send = open();
    check.mockResolvedValueOnce({});
    // The reset is dispatched before the check has been answered, so a late success must not bring
    // back the result.
    const { personalizedReferralCode } = await send(
      updateReferralCode('MIRA'),
      initCheckPersonalizedCode(),
      resetReferAndEarnReducer(),
    );
    expect(personalizedReferralCode).toMatchObject({ newCode: '', isCheckSuccess: false });
  });
});
