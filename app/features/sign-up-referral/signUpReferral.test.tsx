/*
 * Checks the invitation page and its two sagas with the `Api` calls replaced by spies. The tests
 * of loading draw the page in the app's navigator, so that they can see which route is current
 * after a refusal. The tests of claiming draw no page: they dispatch the start action to a store
 * that runs `claimWatcher`, then look at the calls, the toast and the state.
 */
import { ApiResponseError, ServerError, Toast } from '@tarvilo/base';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppNavigator } from '#/core/navigation/AppNavigator';
import { navigationRef } from '#/core/navigation/navigationRef';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SCREENS, TABS } from '#/core/navigation/routes';
import { appReducer } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { profileReducer } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { referAndEarnReducer } from '../refer-and-earn';
import { Api } from './api';
import { claimWatcher, invitationWatcher } from './saga';
import SignUpReferral from './SignUpReferral';
import { callCreateReferralStart, signUpReferralReducer } from './slice';

const { REFER_AND_EARN, REFERRAL_SIGN_UP, WALLET } = SCREENS;
const Empty = () => null;
/**
 * A test must set the answers of this spy before it opens the page, because the page asks for the
 * invitation as soon as it mounts.
 */
const fetchInvitation = jest.spyOn(Api, 'fetchInviteDetails');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

function openInvitation() {
  // Toasts from an earlier row must not add to the count of this one.
  toast.mockClear();
  const reducers = { appReducer, profileReducer, signUpReferralReducer };
  const { draw } = openStore(reducers, invitationWatcher);
  draw(
    <AppNavigator
      screens={[
        { name: REFERRAL_SIGN_UP, component: SignUpReferral },
        { name: REFER_AND_EARN, component: Empty },
        { name: WALLET, component: Empty },
      ]}
      tabs={[{ name: TABS.SEARCH, component: Empty }]}
    />,
  );
  act(() => NavigationService.navigate(REFERRAL_SIGN_UP, { referralCode: 'ASHA7' }));
}

const pressBack = (): void => {
  fireEvent.press(screen.getByLabelText('Go back'));
};

// Each row holds the expected route, the number of toasts and the guest's move before the refusal.
// Going back unmounts the page, which dispatches `leaveInvitation`, so no toast follows. Under the
// wallet the page stays mounted: the toast appears, but the wallet remains the current route.
test.each([
  ['while its page is open', REFER_AND_EARN, 1, () => {}],
  ['after the guest has left', TABS.SEARCH, 0, pressBack],
  ['while another page is on top', WALLET, 1, () => NavigationService.navigate(WALLET)],
])('if the invitation is refused %s, the guest sees %s', async (_, shown, toasts, moveOn) => {
  let refuse!: (error: Error) => void;
  // Keeps the request open until the test calls `refuse`, so that `moveOn` happens while the
  // answer is still awaited.
  fetchInvitation.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)));
  openInvitation();
  act(moveOn);
  await act(async () => refuse(new ApiResponseError('No such invitation')));
  expect(navigationRef.getCurrentRoute()?.name).toBe(shown);
  expect(toast).toHaveBeenCalledTimes(toasts);
});

test('an invitation that failed to load can be loaded again', async () => {
  const invitation = { name: 'Asha', referralCode: 'ASHA7', discount: 500 };
  // A `ServerError` takes the saga's branch that offers another try. The second answer below is
  // used up by the request after the press.
  fetchInvitation.mockRejectedValueOnce(new ServerError('Down'));
  fetchInvitation.mockResolvedValueOnce({ data: { ...invitation, detailsTitle: '', details: [] } });
  openInvitation();
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(/Asha/);
});

test('a refused claim shows the reason and can be repeated', async () => {
  toast.mockClear();
  const refusal = new ApiResponseError('Not for members');
  const send = jest.spyOn(Api, 'createReferral').mockRejectedValue(refusal);
  const { store } = openStore({ signUpReferralReducer }, claimWatcher);
  // The second round shows that a refused claim does not stop the watcher from taking the next
  // one.
  for (const tries of [1, 2]) {
    store.dispatch(callCreateReferralStart('ASHA7'));
    // The empty `act` gives the saga time to handle the rejected promise before the checks.
    await act(async () => {});
    expect(send).toHaveBeenCalledTimes(tries);
    expect(toast).toHaveBeenLastCalledWith('Not for members', true);
  }
});

test('a successful claim welcomes the guest and loads their credits again', async () => {
  const reply = { data: { showWelcomeScreen: true, referralError: '' } };
  jest.spyOn(Api, 'createReferral').mockResolvedValue(reply);
  const { store, actions } = openStore(
    { referAndEarnReducer, signUpReferralReducer },
    claimWatcher,
  );
  store.dispatch(callCreateReferralStart('ASHA7'));
  await act(async () => {});
  expect(store.getState().referAndEarnReducer.showWelcomeScreen).toBe(true);
  expect(actions).toContainEqual(bookingChanged());
});
