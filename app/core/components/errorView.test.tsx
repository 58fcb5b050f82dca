/*
 * Tests what the guest sees and hears when something fails: full-page errors, pages or sections
 * that throw, retry toasts and screen reader announcements. The tests send actions to the app's
 * store and navigate between screens, then check the rendered text, the recorded actions and the
 * mocked calls. The wallet screen stands in for an ordinary page throughout.
 */
import { createAction } from '@reduxjs/toolkit';
import { captureException } from '@sentry/react-native';
import { Toast } from '@tarvilo/base';
import { FText } from '@tarvilo/ui-kit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactElement } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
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

/**
 * No real toast appears, so the tests take the button from the fourth argument of the recorded
 * call and draw it themselves.
 */
const toast = jest.spyOn(Toast, 'show').mockImplementation();
/**
 * One shared object, because the toast's button compares the stored failed action with its own by
 * identity. An equal copy would make the button hide the toast at once.
 */
const reload = fetchHomeData();
const offline = { errorTitle: 'No Internet!', errorMessage: 'Please ensure you are online.' };

const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(() => void store.dispatch(action));

/** Opens the wallet in a `SafeAreaWrapper`, and makes `route` fail. */
function openFailed(
  route: string,
  errorButton?: ComponentProps<typeof SafeAreaWrapper>['errorButton'],
) {
  // The screen that opens is the wallet whatever `route` is, so a test can also give the error to
  // a screen that is not on show.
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
  // React reports errors thrown during rendering through `console.error`, which would fill the
  // test output.
  jest.spyOn(console, 'error').mockImplementation();
  // Clears the recorded calls but keeps the mock implementations, so each test counts its calls
  // from zero.
  jest.clearAllMocks();
});

test('"Try again" shows the content again and repeats the failed action', () => {
  const { actions } = openFailed(SCREENS.WALLET);
  screen.getByText('No Internet!');
  screen.getByText('My wallet');
  expect(screen.queryByText('Credits')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(actions.at(-1)).toEqual(reload);
  screen.getByText('Credits');
});

test('a page that throws while rendering does not affect other pages, and can be rendered again', () => {
  // React cannot render a plain object as a child, so this value makes the page throw.
  let credits: unknown = {};
  const Wallet = () => <Text>{credits as string}</Text>;
  const { getState } = openApp({ [SCREENS.WALLET]: Wallet });
  // Fills the home data first, so that finding it undefined later proves that it was deleted.
  dispatch(dataFetchingSucceeded({ helplinenumber: '1800' }));
  act(() => NavigationService.navigate(SCREENS.WALLET));
  screen.getByText('Uh-oh! Something went wrong');
  expect(captureException).toHaveBeenCalledTimes(1);

  // React does not notice this change. The new value is read only when "Try again" renders the
  // page again.
  credits = '250 credits';
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  screen.getByText('250 credits');
  // The app has deleted the stored answers, because the malformed record may be one of them.
  expect(getState().homeReducer.homeData).toBeUndefined();

  // The new params make the screen render again, and it throws a second time. "Go back" must still
  // work then.
  credits = {};
  act(() => NavigationService.setParams({ now: 'odd' }));
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  screen.getByText('Screen Search');
});

test('a section that has thrown renders again with the next record', () => {
  // The boundary gets the same value that its content renders, so the next record both changes
  // `of` and is valid text. "Search" lies outside the boundary and must survive the error.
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

test('a screen can replace "Try again" with a button of its own', () => {
  const chooseDates = jest.fn();
  openFailed(SCREENS.WALLET, { buttonText: 'Change dates', onPressButton: chooseDates });
  fireEvent.press(screen.getByRole('button', { name: 'Change dates' }));
  expect(chooseDates).toHaveBeenCalledTimes(1);
  // The screen's own button does not clear the error, unlike "Try again", which brings the content
  // back.
  screen.getByText('No Internet!');
});

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');

// Each row covers the wallet in its own way and returns the function that uncovers it, so both
// cases share one test body.
test.each([
  [
    'another page',
    () => {
      act(() => NavigationService.navigate(SCREENS.TRAVELER));
      return () => act(() => NavigationService.goBack());
    },
  ],
  ['a dialog', () => render(<AppModal />).unmount],
])('screen readers on phones say an error once, and never over %s', (_, cover) => {
  openFailed(SCREENS.WALLET);
  const text = 'No Internet!\nPlease ensure you are online.';
  expect(announce.mock.calls).toEqual([[text]]);

  const uncover = cover();
  const error = { errorTitle: 'Busy', errorMessage: 'Too many requests', failedAction: reload };
  dispatch(showPageError({ route: SCREENS.WALLET, error }));
  // Still the one announcement from before: the second error arrived while the wallet was covered,
  // and is spoken only after `uncover`.
  expect(announce).toHaveBeenCalledTimes(1);
  uncover();
  expect(announce.mock.calls).toEqual([[text], ['Busy\nToo many requests']]);
});

test('screen readers on phones say the news of a dialog', () => {
  // The status starts empty and nothing is announced for that. Setting the params renders the
  // screen again, which picks up the new text.
  let news = '';
  const Wallet = () => (
    <AppModal>
      <FText role="status">{news}</FText>
    </AppModal>
  );
  openApp({ [SCREENS.WALLET]: Wallet });
  act(() => NavigationService.navigate(SCREENS.WALLET));
  news = 'Booked';
  act(() => NavigationService.setParams({ now: 'booked' }));
  expect(announce.mock.calls).toEqual([['Booked']]);
});

test('an error of another screen is not shown here, and remains when this screen closes', () => {
  openFailed(SCREENS.TRAVELER);
  screen.getByText('Credits');

  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  // Closing the wallet must not delete an error stored under another route.
  expect(store.getState().appReducer.pageErrors).toHaveProperty(SCREENS.TRAVELER);
});

test('a toast repeats the failed action, and disappears when that action is sent', () => {
  const { actions, draw } = openStore({ appReducer });
  const hide = jest.spyOn(Toast, 'hide').mockImplementation();
  const drawButton = () => {
    // The failure must be in the store before the button is drawn. Otherwise the button would find
    // its action no longer due and hide the toast immediately.
    dispatch(noteFailedLoad({ route: SCREENS.WALLET, failedAction: reload }));
    showRetryToast(SCREENS.WALLET, reload);
    return draw(toast.mock.lastCall?.[3]?.() as ReactElement);
  };
  const { unmount } = drawButton();
  expect(hide).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(actions.at(-1)).toEqual(reload);
  expect(hide).toHaveBeenCalledTimes(1);
  // Without this, the first button would become due again with the second one, and both would call
  // `hide` below.
  unmount();

  drawButton();
  // This is a new object, not `reload`, and no button is pressed: sending the action from anywhere
  // hides the toast.
  dispatch(fetchHomeData());
  expect(hide).toHaveBeenCalledTimes(2);
});

test('a failure is shown only while the guest is on the page', () => {
  const hide = jest.spyOn(Toast, 'hide').mockImplementation();
  const fail = createAction<boolean>('fail');
  // The watcher lets the test run `showFailure` inside the app's sagas. The payload says whether
  // the page already has content.
  const { draw } = openApp(undefined, function* watcher() {
    yield* takeEvery(fail, ({ payload: hasContent }) =>
      showFailure(new Error('Late'), SCREENS.WALLET, reload, hasContent),
    );
  });
  act(() => NavigationService.navigate(SCREENS.WALLET));
  dispatch(fail(true));
  // The button has to be mounted, because its effect is what hides the toast when the guest moves
  // to another page.
  draw(toast.mock.lastCall?.[3]?.() as ReactElement);
  // The app shows no toast over a dialog, because the toast would cover the dialog's content.
  const { unmount } = draw(<AppModal />);
  dispatch(fail(true));
  unmount();
  // The app shows no toast over another page. It stores the failure until the guest returns to the
  // wallet.
  act(() => NavigationService.navigate(SCREENS.TRAVELER));
  expect(hide).toHaveBeenCalled();
  dispatch(fail(true));
  expect(store.getState().appReducer.failedLoads).toEqual({ [SCREENS.WALLET]: reload });
  act(() => NavigationService.goBack());
  // The first step back returns to the wallet and the second closes it, so the next two failures
  // belong to a page that is gone.
  act(() => NavigationService.goBack());
  dispatch(fail(true));
  dispatch(fail(false));
  // Five failures were sent, and only the first met an open, uncovered wallet. The last had no
  // content to keep, yet it leaves no page error either.
  expect(toast).toHaveBeenCalledTimes(1);
  expect(store.getState().appReducer.pageErrors).toEqual({});
});
