import { AppSourceAndTag, Button, SafeAreaHOC } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, Strings } from '#/core/constants';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openTrips } from '#/core/navigation/openTrips';
import { TABS } from '#/core/navigation/routes';
import { useAppSelector } from '#/state/store/hooks';
import { ComponentMapping } from '../sections';
import { useBookingOfTab } from './bookingOfTab';
import { PostBooking } from './components/PostBooking';
import { bannerData, getBookingData } from './selectors';

const texts = Strings.BOOKINGCONFIRMATION;

export default function BookingConfirmationScreen() {
  const booking = useAppSelector(getBookingData);
  const banners = useAppSelector(bannerData);
  useBookingOfTab(booking);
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
