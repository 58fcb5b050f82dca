import { FText } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { PdpPlacesOfInterestClicked } from '#/core/analytics/bookingEvents';
import { Color, DP } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { CONSTANTS } from '#/state/property/constants';
import { selectPropertyId } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { LinkRow } from './LinkRow';

export function PlacesOfInterestCard() {
  const propertyId = useAppSelector(selectPropertyId);

  function openMap() {
    NavigationService.navigate(SCREENS.HOTEL_MAP, {});
    PdpPlacesOfInterestClicked({
      action: 'Places of Interest Clicked',
      label: 'Place of Interest Nearby',
      PID: propertyId,
    });
  }

  return (
    <LinkRow onPress={openMap} style={styles.card}>
      <FText style={styles.text}>{CONSTANTS.PLACES_OF_INTEREST_NEARBY}</FText>
    </LinkRow>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: DP._8 },
  text: { flexShrink: 1, fontSize: DP._16, color: Color.DARK_BLUE_GREY },
});
