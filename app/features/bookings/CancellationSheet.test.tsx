import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type PropsWithChildren } from 'react';
import { AccessibilityInfo } from 'react-native';
import { ModalType } from '#/state/booking/constants';
import {
  bookingReducer,
  callCancelBookingSuccess,
  setSelectedBooking,
} from '#/state/booking/slice';
import { type BookingDetail } from '#/state/booking/types';
import { openStore } from '#test/store';
import { CancellationSheet, type CancellationSheetHandle } from './CancellationSheet';

/**
 * On iOS, a modal does not appear while another modal is open or closing. A closing modal still
 * renders its content. This mock does the same.
 */
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { createElement, useEffect, useState } = jest.requireActual('react');
  let isTaken = false;
  function Modal({ visible, children }: PropsWithChildren<{ visible: boolean }>) {
    const [isPresented, setIsPresented] = useState(false);
    useEffect(() => {
      if (!visible || isTaken) return;
      isTaken = true;
      setIsPresented(true);
      return () => {
        setTimeout(() => {
          isTaken = false;
          setIsPresented(false);
        }, 500);
      };
    }, [visible]);
    return isPresented ? createElement('View', { 'aria-hidden': !visible }, children) : null;
  }
  return { __esModule: true, default: Modal };
});
jest.mock('#/core/components/useTurn', () =>
  jest.requireActual('../../core/components/useTurn.ios'),
);

jest.useFakeTimers();
// Wait until the modal of the previous test has closed.
beforeEach(() => void jest.advanceTimersByTime(1000));

test.each([50, 450, 2000])(
  'on iOS, the success message appears and is announced once, if the answer comes after %i ms',
  (milliseconds) => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
    const { store, drawScreen } = openStore({ bookingReducer });
    const sheet = createRef<CancellationSheetHandle>();
    const booking = { orderNo: 'TV1', cancelReasons: ['Change of plans'] } as unknown;
    drawScreen('BookingDetails', () => (
      <CancellationSheet ref={sheet} booking={booking as BookingDetail} />
    ));

    act(() => sheet.current?.open(ModalType.CANCEL_REASON_SECTION));
    fireEvent.press(screen.getByText('Change of plans'));
    fireEvent.press(screen.getByText('Cancel booking'));
    expect(screen.queryByText('Change of plans')).toBeNull();

    act(() => jest.advanceTimersByTime(milliseconds));
    act(() => {
      store.dispatch(setSelectedBooking({ data: booking as BookingDetail, index: 0 }));
      store.dispatch(callCancelBookingSuccess({ orderNo: 'TV1' }));
    });
    act(() => jest.advanceTimersByTime(1000));
    screen.getByText('Your booking has been cancelled successfully');
    expect(announce).toHaveBeenCalledTimes(1);
  },
);
