import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { Glyph } from '../Glyph';

interface HotelAdmissionInfoProps {
  hotelAdmissionInfo: string[];
}

/** Reasons to book this hotel, such as free cancellation. */
export function HotelAdmissionInfo({ hotelAdmissionInfo }: HotelAdmissionInfoProps) {
  return (
    <View testID={tID('container-admissionInfo')} style={styles.list}>
      {hotelAdmissionInfo.map((item, index) => (
        <BenefitsItem key={index} item={item} />
      ))}
    </View>
  );
}

/**
 * Memoised, because most hotels have the same benefits. When a list reuses a card for another
 * hotel, these rows need not render again.
 */
const BenefitsItem = memo(function BenefitsItem({ item }: { item: string }) {
  return (
    <View testID={tID('container-benefitsItem')} style={styles.row}>
      <Glyph name="check" size={16} color={Color.DARK_SEA_FOAM} testID="icon-check" />
      <FText weight={500} testID={tID('label-benefitsText')} style={styles.text}>
        {item}
      </FText>
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  text: { flexShrink: 1, fontSize: 12, color: Color.DARK_SEA_FOAM },
});
