import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '#/core/components';
import { Color, DP, Utils } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { readPlace } from '#/core/navigation/resultsLink';
import { selectIsBusy } from '#/state/booking/selectors';
import { payWithLink } from '#/state/booking/slice';
import { type BookingDetail } from '#/state/booking/types';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { getFooterButtonText } from '../footerButton';
import { openBookedHotel } from '../openBookedHotel';
import { useLeave } from './PictureBand';

/** The button for the guest's next step, which depends on the state of the booking. */
export function FooterButton({ booking }: { booking: BookingDetail }) {
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const isBusy = useAppSelector((state) => selectIsBusy(state, booking.orderNo));
  const { label, action } = getFooterButtonText(booking);

  const steps = {
    pay() {
      const link = booking.paymentLinks?.[0]?.link;
      // Don't pay while the booking loads or is being cancelled, because the guest may soon have
      // nothing left to pay.
      if (link && !isBusy) dispatch(payWithLink(link));
    },
    leave,
    searchHotels: () => NavigationService.navigateToTab(TABS.SEARCH),
    searchNearby() {
      const { hotelLat: latitude, hotelLong: longitude, hotelName: locality } = booking;
      const { city } = readPlace(booking.hotelUrl ?? '', {});
      const { GAS, SEARCH } = ProductSearchType;
      // Search near the hotel of this booking, not near the guest.
      const _city = { type: GAS, data: { city, latitude, longitude, locality } };
      dispatch(updateSearchData({ type: SEARCH, _city, updateRecent: true, navigateToSrp: true }));
    },
    bookAgain: () => openBookedHotel(booking),
  };

  return (
    <View style={styles.bar}>
      <Button
        accessibilityLabel={label}
        aria-busy={isBusy}
        onPress={steps[action]}
        style={styles.button}
      >
        {isBusy ? (
          <LoadingSpinner />
        ) : (
          <FText weight={700} style={styles.label}>
            {label}
          </FText>
        )}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...Utils.shadowObj, padding: DP._12, backgroundColor: Color.WHITE },
  button: { minHeight: DP._44, paddingVertical: 0, borderRadius: DP._3 },
  label: { fontSize: DP._14, color: Color.DARK_BLUE_GREY },
});
