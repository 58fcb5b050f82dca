import { act, screen, waitFor } from '@testing-library/react-native';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer, toggleLoggedIn, updateUserData } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { ReferralAPI } from './api';
import ReferAndEarnScreen from './ReferAndEarnScreen';
import { referAndEarnSaga } from './saga';
import { referAndEarnReducer, updateShowWelcomeScreen } from './slice';
// Import `SheetPanel` here, because it is lazy. Loading it at the first render takes longer than a
// test waits.
import '#/core/components/SheetPanel';

// A native module, which does not exist in tests.
jest.mock('expo-contacts', () => ({ ContactField: {} }));

test('a guest without a name is asked for it, and then sees the greeting with their credits', async () => {
  jest.spyOn(ReferralAPI, 'getReferralLanding').mockResolvedValue({
    data: { levels: [], signupPoints: 100, userSummary: {} },
  });
  const reducers = { appReducer, bookingReducer, homeReducer, profileReducer, referAndEarnReducer };
  const { drawScreen, store } = openStore(reducers, referAndEarnSaga);
  store.dispatch(toggleLoggedIn(true));
  store.dispatch(updateShowWelcomeScreen(true));
  drawScreen('ReferAndEarn', ReferAndEarnScreen);
  const question = 'Please enter your name to continue';
  await screen.findByText(question);

  const userData = { firstName: 'Mira', lastName: 'Veldi' };
  act(() => void store.dispatch(updateUserData({ userData, entryPoints: [] })));
  await screen.findByText('You just earned 100 Vera Dedired.');
  await waitFor(() => expect(screen.queryByText(question)).toBeNull());
});
