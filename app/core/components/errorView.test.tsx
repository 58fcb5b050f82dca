import { createAction } from '@reduxjs/toolkit';
import { captureException } from '@sentry/react-native';
import { Toast } from '@tarvilo/base';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactElement } from 'react';
import { Text } from 'react-native';
import { takeEvery } from 'typed-redux-saga';
import { appReducer, noteFailedLoad, showPageError } from '#/state/app/slice';
import { dataFetchingSucceeded, fetchHomeData } from '#/state/home/slice';
import { store } from '#/state/store/storeRef';
import { openStore } from '#test/store';
import { NavigationService } from '../navigation/NavigationService';
import { SCREENS } from '../navigation/routes';
import { openApp } from '../navigation/testApp';
import { showFailure } from '../sagas';
import { AppModal } from './AppModal';
import { PartBoundary } from './PartBoundary';
import { showRetryToast } from './retryToast';
import { SafeAreaWrapper } from './SafeAreaWrapper';

const toast = jest.spyOn(Toast, 'show').mockImplementation();
const reload = fetchHomeData();
const offline = { errorTitle: 'No Internet!', errorMessage: 'Please ensure you are online.' };

const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(() => void store.dispatch(action));

/** The wallet, drawn in the wrapper, and the page that has failed. */
function openFailed(
  route: string,
  errorButton?: ComponentProps<typeof SafeAreaWrapper>['errorButton'],
) {
  const Wallet = () => (
    <SafeAreaWrapper headerTitle="My wallet" errorButton={errorButton}>
      <Text>Credits</Text>
    </SafeAreaWrapper>
  );
  const app = openApp({ [SCREENS.WALLET]: Wallet });
  act(() => NavigationService.navigate(SCREENS.WALLET));
  dispatch(showPageError({ route, error: { ...offline, failedAction: reload } }));
  return app;
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.clearAllMocks();
});

test('trying again brings the content back before the action runs once more', () => {
  const { actions } = openFailed(SCREENS.WALLET);
  screen.getByText('No Internet!');
  screen.getByText('My wallet');
  expect(screen.queryByText('Credits')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(actions.at(-1)).toEqual(reload);
  screen.getByText('Credits');
});

test('a page that cannot be drawn leaves the others alone, and gets another chance', () => {
  let credits: unknown = {};
  const Wallet = () => <Text>{credits as string}</Text>;
  const { getState } = openApp({ [SCREENS.WALLET]: Wallet });
  dispatch(dataFetchingSucceeded({ helplinenumber: '1800' }));
  act(() => NavigationService.navigate(SCREENS.WALLET));
  screen.getByText('Uh-oh! Something went wrong');
  expect(captureException).toHaveBeenCalledTimes(1);

  credits = '250 credits';
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  screen.getByText('250 credits');
  // The odd record may be one that the phone has kept.
  expect(getState().homeReducer.homeData).toBeUndefined();

  credits = {};
  act(() => NavigationService.setParams({ now: 'odd' }));
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  screen.getByText('Screen Search');
});

test('a section that cannot be drawn gets another chance with the next record', () => {
  const page = (title: unknown) => (
    <>
      <Text>Search</Text>
      <PartBoundary of={title}>
        <Text>{title as string}</Text>
      </PartBoundary>
    </>
  );
  render(page({}));
  screen.getByText('Search');
  screen.getByText('Uh-oh! Something went wrong');
  screen.rerender(page('Popular cities'));
  screen.getByText('Popular cities');
});

test('where trying again is no use, a screen may have a way on of its own', () => {
  const chooseDates = jest.fn();
  openFailed(SCREENS.WALLET, { buttonText: 'Change dates', onPressButton: chooseDates });
  fireEvent.press(screen.getByRole('button', { name: 'Change dates' }));
  expect(chooseDates).toHaveBeenCalledTimes(1);
  screen.getByText('No Internet!');
});

test("another screen's error leaves this one alone, and stays when this one closes", () => {
  openFailed(SCREENS.TRAVELER);
  screen.getByText('Credits');

  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(store.getState().appReducer.pageErrors).toHaveProperty(SCREENS.TRAVELER);
});

test('the button of a toast tries again what failed, until that is asked for again', () => {
  const { actions, draw } = openStore({ appReducer });
  const hide = jest.spyOn(Toast, 'hide').mockImplementation();
  const drawButton = () => {
    dispatch(noteFailedLoad({ route: SCREENS.WALLET, failedAction: reload }));
    showRetryToast(SCREENS.WALLET, reload);
    return draw(toast.mock.lastCall?.[3]?.() as ReactElement);
  };
  const { unmount } = drawButton();
  expect(hide).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(actions.at(-1)).toEqual(reload);
  expect(hide).toHaveBeenCalledTimes(1);
  unmount();

  drawButton();
  dispatch(fetchHomeData());
  expect(hide).toHaveBeenCalledTimes(2);
});

test('a page is told of its failure as long as the guest is there', () => {
  const hide = jest.spyOn(Toast, 'hide').mockImplementation();
  const fail = createAction<boolean>('fail');
  const { draw } = openApp(undefined, function* watcher() {
    yield* takeEvery(fail, ({ payload: stands }) =>
      showFailure(new Error('Late'), SCREENS.WALLET, reload, stands),
    );
  });
  act(() => NavigationService.navigate(SCREENS.WALLET));
  dispatch(fail(true));
  draw(toast.mock.lastCall?.[3]?.() as ReactElement);
  // Over a dialog it would cover what the guest is doing there.
  const { unmount } = draw(<AppModal />);
  dispatch(fail(true));
  unmount();
  // Another page lies on top, and the wallet still misses something when the guest comes back.
  act(() => NavigationService.navigate(SCREENS.TRAVELER));
  expect(hide).toHaveBeenCalled();
  dispatch(fail(true));
  expect(store.getState().appReducer.failedLoads).toEqual({ [SCREENS.WALLET]: reload });
  act(() => NavigationService.goBack());
  act(() => NavigationService.goBack());
  dispatch(fail(true));
  dispatch(fail(false));
  expect(toast).toHaveBeenCalledTimes(1);
  expect(store.getState().appReducer.pageErrors).toEqual({});
});
