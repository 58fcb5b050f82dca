/*
 * Shows where a hotel lies, in up to two lines that each appear only if their text is not empty.
 */
import { StyleSheet, View } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { type HotelSearchResult } from '../types';

/**
 * Every field is optional, because the card spreads a location that can be undefined and then
 * passes no props.
 */
type LocationDetailsProps = Partial<NonNullable<HotelSearchResult['location']>>;

export function LocationDetails({ locality, distance }: LocationDetailsProps) {
  // Each line falls back to null, so an empty string never ends up as a bare child outside a text
  // element.
  return (
    <>
      {locality ? (
        <View testID={tID('container-address')} style={styles.line}>
          <FText numberOfLines={1} testID={tID('label-address')} style={styles.locality}>
            {locality}
          </FText>
        </View>
      ) : null}
      {distance ? (
        <View testID={tID('container-distance')} style={styles.line}>
          <FText numberOfLines={1} testID={tID('label-distance')} style={styles.distance}>
            {distance}
          </FText>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 2 },
  locality: { fontSize: 11, color: Color.CHARCOAL_GREY_TWO },
  distance: { fontSize: 12, color: Color.CHARCOAL_GREY_TWO },
});
