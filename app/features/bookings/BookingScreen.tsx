import { useIsFocused } from '@react-navigation/native';
import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { useCallback, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { MyBookingTabClicked } from '#/core/analytics/bookingEvents';
import { LoginView, TabPages } from '#/core/components';
import { Color } from '#/core/constants';
import { usePageError } from '#/core/errors/usePageError';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { selectPaymentNotice } from '#/core/payment/doubts';
import { useBookingChanges } from '#/core/useBookingChanges';
import { BookingListTab, CONSTANTS } from '#/state/booking/constants';
import { selectBookings } from '#/state/booking/selectors';
import { callFetchBookingList } from '#/state/booking/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/state/store/hooks';
import { BookingList } from './BookingList';
import { PlaceHolderAnimation } from './components/PlaceHolderAnimation';

const tabs = [
  { key: BookingListTab.CURRENT, title: CONSTANTS.UPCOMING_AND_ONGOING },
  { key: BookingListTab.PAST, title: CONSTANTS.PAST_AND_CANCELLED },
];

/** The "Trips" tab, with the guest's bookings. */
export default function BookingScreen() {
  const { openedAt } = useRouteParams<'Trips'>() ?? {};
  return useAppSelector(selectIsLoggedIn) ? <Trips key={openedAt} /> : <SignIn />;
}

function SignIn() {
  // The sign-in form opens the keyboard as soon as it renders. So don't render the form before the
  // guest opens this tab.
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(isFocused);
  if (isFocused && !isOpen) setIsOpen(true);
  if (!isOpen) return null;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <LoginView
        heading={CONSTANTS.LOGIN_HEADING}
        subHeading={CONSTANTS.LOGIN_SUB_HEADING}
        showBackButton={false}
        showToastError
      />
    </KeyboardAvoidingView>
  );
}

function Trips() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  const [tab, setTab] = useState(BookingListTab.CURRENT);
  const error = usePageError();

  const changes = useBookingChanges();

  const load = useCallback(
    () => dispatch(callFetchBookingList({ tab, refresh: true })),
    [dispatch, tab],
  );
  useEffect(() => {
    load();
  }, [load, changes]);
  useEffect(() => {
    const { firstPageFailed, isLoading } = selectBookings(getState());
    // Read `isLoading` from the store, because the effect above may have just started to load the
    // list.
    if (!isFocused || isLoading[tab]) return;
    // If the result of a payment is unclear, load the list on every visit, because the new booking
    // may appear late.
    if (firstPageFailed[tab] || selectPaymentNotice(getState())) load();
  }, [getState, isFocused, load, tab]);

  function changeTab(next: BookingListTab) {
    const title = tabs.find(({ key }) => key === next)?.title;
    const action = `${title} clicked`;
    MyBookingTabClicked({ category: 'MyBookings Screen', label: title, action });
    setTab(next);
  }

  return (
    <SafeAreaHOC disableBottom>
      <TabPages
        isDark
        tabs={tabs}
        onChange={changeTab}
        placeholder={<PlaceHolderAnimation />}
        renderPage={(key) => <BookingList tab={key} error={error} />}
      />
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
});
