import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { MyBookingTabClicked } from '#/core/analytics/bookingEvents';
import { Color, DP } from '#/core/constants';
import { LoginView, SafeAreaWrapper } from '#/core/components';
import { Backstage } from '#/core/components/Backstage';
import { BookingListTab, CONSTANTS } from '#/state/booking/constants';
import { selectBookings } from '#/state/booking/selectors';
import { callFetchBookingList } from '#/state/booking/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/state/store/hooks';
import { BookingList } from './BookingList';
import { PlaceHolderAnimation } from './components/PlaceHolderAnimation';

const routes = [
  { key: BookingListTab.CURRENT, title: CONSTANTS.UPCOMING_AND_ONGOING },
  { key: BookingListTab.PAST, title: CONSTANTS.PAST_AND_CANCELLED },
];

/** The tab with the guest's trips. */
export default function BookingScreen() {
  return useAppSelector(selectIsLoggedIn) ? <Trips /> : <SignIn />;
}

function SignIn() {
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
  const [index, setIndex] = useState(0);
  const tab = getBookingListTabName(index);

  useEffect(() => {
    dispatch(callFetchBookingList({ tab, refresh: true, retry: true }));
  }, [dispatch, tab]);

  const catchUp = useEffectEvent(() => {
    // The effect above may have begun to load by now.
    const { firstPageFailed, isOutdated } = selectBookings(getState());
    if (!firstPageFailed[tab] && !isOutdated) return;
    dispatch(callFetchBookingList({ tab, refresh: true, retry: true }));
  });
  const isOutdated = useAppSelector((state) => selectBookings(state).isOutdated);
  useEffect(() => {
    if (isFocused) catchUp();
  }, [isFocused, isOutdated]);

  function changeTab(next: number) {
    const title = routes[next]?.title;
    const action = `${title} clicked`;
    MyBookingTabClicked({ category: 'MyBookings Screen', label: title, action });
    setIndex(next);
  }

  return (
    <SafeAreaWrapper disableBottom>
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={changeTab}
        initialLayout={{ width: DP.match_width, height: DP.match_height }}
        commonOptions={{ labelStyle: styles.label }}
        renderTabBar={(props) => (
          <TabBar {...props} style={styles.bar} indicatorStyle={styles.indicator} />
        )}
        renderLazyPlaceholder={PlaceHolderAnimation}
        renderScene={({ route }) => (
          <Backstage isCovered={route.key !== tab}>
            <BookingList tab={route.key} />
          </Backstage>
        )}
      />
    </SafeAreaWrapper>
  );
}

const getBookingListTabName = (index: number) =>
  index === 0 ? BookingListTab.CURRENT : BookingListTab.PAST;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  bar: { backgroundColor: Color.DARK_SLATE_BLUE },
  indicator: { backgroundColor: Color.WHITE },
  label: { fontFamily: 'Roboto-Bold', fontSize: DP._14 },
});
