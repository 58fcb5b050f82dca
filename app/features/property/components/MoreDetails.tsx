import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { PdpAboutHotelClicked } from '#/core/analytics/bookingEvents';
import { DP } from '#/core/constants';
import { CONSTANTS, PDPBottomSheetType } from '#/state/property/constants';
import { selectPropertyId, selectPropertyName } from '#/state/property/selectors';
import { updatePDPSheet } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { LinkRow } from './LinkRow';
import { section } from './section';

/** A row that opens the description of the hotel. */
export function MoreDetails() {
  const dispatch = useAppDispatch();
  const propertyName = useAppSelector(selectPropertyName);
  const propertyId = useAppSelector(selectPropertyId);

  function openDescription() {
    dispatch(updatePDPSheet({ type: PDPBottomSheetType.ABOUT_HOTEL, open: true }));
    PdpAboutHotelClicked({
      action: 'About Section Clicked',
      label: 'About hotel',
      PID: propertyId,
    });
  }

  return (
    <View>
      <FText role="heading" weight={700} style={[section.heading, styles.heading]}>
        More details
      </FText>
      <LinkRow onPress={openDescription}>
        <FText style={styles.text}>{CONSTANTS.ABOUT_TARVILO + (propertyName ?? '')}</FText>
      </LinkRow>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: DP._20, marginBottom: DP._12, marginLeft: DP._16 },
  text: { flexShrink: 1 },
});
