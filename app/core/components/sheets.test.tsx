/*
 * Tests how sheets and dialogs open and close: through their ref, the back button, a press beside
 * them, and navigation. The `sheet` ref is shared, and React points it at whichever sheet is
 * mounted, so `present` acts on the sheet of the running test. The bottom sheet is tested on a
 * page of the app with a mock of its library, while most dialog tests render the dialog alone and
 * send `requestClose` to its `Modal`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { cloneElement, createRef, type ReactNode, type Ref } from 'react';
import { BackHandler, Modal, Text } from 'react-native';
import { takeLink } from '../navigation/linkIntake';
import { NavigationService } from '../navigation/NavigationService';
import { SCREENS } from '../navigation/routes';
import { openApp } from '../navigation/testApp';
import { CustomModal } from './CustomModal';
import { FBottomSheet } from './FBottomSheet';
import { ModalSheet } from './ModalSheet';
import { type SheetHandle } from './sheet.types';
import { useBackControl } from './useBackControl';
// Import the lazy component now: loading it later takes longer than a test waits.
import './DraggableSheet';

interface StandInProps {
  ref: Ref<{ close: () => void }>;
  onAnimate: () => void;
  onChange: (index: number) => void;
  onClose: () => void;
  children: ReactNode;
}

// The real sheet waits until it is measured, which never happens in tests.
jest.mock('@gorhom/bottom-sheet', () => {
  // Jest moves this mock above the imports, so the factory has to load what it needs itself.
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  function BottomSheet({ ref, onAnimate, onChange, onClose, children }: StandInProps) {
    // Closing reports -1 and then `onClose` at once, without an animation, so a test can check the
    // result directly after `act`.
    const close = () => {
      onChange(-1);
      onClose();
    };
    useImperativeHandle(ref, () => ({ close }));
    useEffect(onAnimate, [onAnimate]);
    return children;
  }
  const useBottomSheetInternal = () => ({ animatedKeyboardState: { set() {} } });
  return { __esModule: true, default: BottomSheet, BottomSheetView: View, useBottomSheetInternal };
});

const sheet = createRef<SheetHandle>();
const present = () => act(() => sheet.current?.present());

describe('the bottom sheet', () => {
  const calls = { onDismiss: jest.fn(), onChange: jest.fn() };
  const Wallet = () => (
    <>
      <Text>Credits</Text>
      <FBottomSheet ref={sheet} {...calls}>
        <Text>Terms</Text>
      </FBottomSheet>
    </>
  );

  // The mocks are cleared before the app opens, so `back.mock.lastCall` comes from the current
  // test. Clearing keeps the spy in place, and it still passes calls on to the real
  // `addEventListener`.
  beforeEach(() => {
    jest.clearAllMocks();
    openApp({ [SCREENS.WALLET]: Wallet });
    act(() => NavigationService.navigate(SCREENS.WALLET));
  });

  const back = jest.spyOn(BackHandler, 'addEventListener');
  // Calls the handler that was registered last, so the open sheet must be the latest to have
  // registered one.
  const pressBack = () => (back.mock.lastCall?.[1] as () => boolean)();

  test.each([
    ['its screen', () => sheet.current?.dismiss()],
    ['the back button', pressBack],
    ['opening another screen', () => NavigationService.navigate(SCREENS.TRAVELER)],
  ])('is closed by %s, once, and opens again', async (_, close) => {
    await present();
    await screen.findByText('Terms');
    // Screen readers find only the sheet.
    expect(screen.queryByText('Credits')).toBeNull();

    // `void` drops the result of `close`, because `pressBack` returns a boolean and `act` expects
    // a callback that returns nothing or a promise.
    act(() => void close());
    expect(screen.queryByText('Terms')).toBeNull();
    // The mock never reports 0, so the list holds just the -1 from closing. A second -1 would mean
    // that the sheet was closed twice.
    expect(calls.onChange.mock.calls).toEqual([[-1]]);
    expect(calls.onDismiss).toHaveBeenCalledTimes(1);

    await present();
    await screen.findByText('Terms');
  });
});

test.each([
  ['a press beside it', () => fireEvent.press(screen.getByRole('button', { name: 'Close' }))],
  ['the back button', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')],
])('the modal sheet is closed by %s and opens again', (_, close) => {
  render(
    <ModalSheet ref={sheet}>
      <Text>Terms</Text>
    </ModalSheet>,
  );
  present();
  screen.getByText('Terms');
  close();
  expect(screen.queryByText('Terms')).toBeNull();
  present();
  screen.getByText('Terms');
});

// `setVisible` is a mock, so the dialog stays visible after the first request. With false,
// `requestClose` and the press on the backdrop therefore each add one `[false]`.
test.each([
  [false, [[false], [false]]],
  [true, []],
])('the guest can close a dialog unless that is disabled (%s)', (disableBackdrop, asked) => {
  const setVisible = jest.fn();
  render(<CustomModal visible setVisible={setVisible} disableBackdrop={disableBackdrop} />);
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  const backdrop = screen.queryByRole('button', { name: 'Close' });
  if (backdrop) fireEvent.press(backdrop);
  expect(setVisible.mock.calls).toEqual(asked);
});

test('a dialog closes when a link opens another page', () => {
  const Wallet = () => (
    <ModalSheet ref={sheet}>
      <Text>Terms</Text>
    </ModalSheet>
  );
  openApp({ [SCREENS.WALLET]: Wallet });
  act(() => NavigationService.navigate(SCREENS.WALLET));
  present();
  screen.getByText('Terms');
  // Nothing here calls `dismiss`, so the sheet has to react to the navigation by itself.
  act(() => takeLink('user/orvane'));
  expect(screen.queryByText('Terms')).toBeNull();
});

test('the back button closes a layer inside a dialog before the dialog', () => {
  const goBack = jest.fn();
  const List = () => {
    useBackControl(goBack);
    return null;
  };
  const setVisible = jest.fn();
  const dialog = <CustomModal visible setVisible={setVisible} />;
  render(dialog);
  // The list is added after the dialog has mounted, so its back handler is registered later. If
  // both mounted together, React would run the child's effects before the dialog's.
  screen.rerender(cloneElement(dialog, {}, <List />));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(setVisible).not.toHaveBeenCalled();
});
