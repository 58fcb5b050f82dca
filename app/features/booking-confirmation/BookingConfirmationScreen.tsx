import { AppSourceAndTag, Button, SafeAreaHOC } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, Strings } from '#/core/constants';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openTrips } from '#/core/navigation/openTrips';
import { ownRoute } from '#/core/navigation/ownRoute';
import { SCREENS, TABS } from '#/core/navigation/routes';
import { useAppSelector } from '#/state/store/hooks';
import { ComponentMapping } from '../sections';
import { useBookingOfTab } from './bookingOfTab';
import { PostBooking } from './components/PostBooking';
import { bannerData, getBookingData } from './selectors';

const texts = Strings.BOOKINGCONFIRMATION;

export default function BookingConfirmationScreen() {
  const booking = useAppSelector(getBookingData);
  const banners = useAppSelector(bannerData);
  const isEmpty = !booking.bookingId;
  useBookingOfTab(booking);

  useEffect(() => {
    // The browser's forward button may open this page again after the session has ended.
    if (isEmpty) ownRoute(SCREENS.BOOKING_CONFIRMATION).close();
  }, [isEmpty]);

  return (
    <SafeAreaHOC>
      {booking.status === 'CONFIRMED' && (
        <ScrollView bounces={false} style={styles.page}>
          <PostBooking booking={booking} />
          <ComponentMapping data={banners} source={AppSourceAndTag.OFFER} />
          <View style={styles.buttons}>
            <Button
              type="NO_COLOR"
              onPress={() => NavigationService.navigate(TABS.SEARCH)}
              style={styles.button}
            >
              {texts.GO_TO_HOME}
            </Button>
            <Button onPress={openTrips} style={styles.button}>
              {texts.VIEW_IN_TRIPS}
            </Button>
          </View>
        </ScrollView>
      )}
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE_F4 },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
});
