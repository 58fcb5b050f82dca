import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FText } from '../../text/FText';
import { tID } from '../../utils';
import { getSecondaryPersuasionObject } from './persuasions';
import { type ShownHotel } from './readHotel';

interface PersuasionLineProps {
  hotel: ShownHotel;
  toggleBrandModal?: (brandType: string) => void;
}

/**
 * A reason to book the hotel. A press on this text explains the brand or does nothing. It never
 * opens the hotel.
 */
export function PersuasionLine({ hotel, toggleBrandModal }: PersuasionLineProps) {
  const { primaryPersuasion, secondaryPersuasion, brandType } = hotel;
  const { desc, textColor } = getSecondaryPersuasionObject(primaryPersuasion, secondaryPersuasion);
  if (!desc) return null;

  const isControl = !!toggleBrandModal && primaryPersuasion?.propertyTag === 'BRAND_CATEGORY_HOME';
  return (
    <View testID={tID('container-secondaryPersuasion')} style={styles.box}>
      <FTouchableOpacity
        testID={tID('button-secondaryPersuasion')}
        onPress={isControl ? () => toggleBrandModal(brandType) : undefined}
        // This area has no button role, because the card around it is a button. A button cannot
        // contain another button.
        accessible={isControl}
        focusable={isControl}
      >
        <FText
          testID={tID('label-secondaryPersuasion')}
          style={[styles.text, { color: textColor }]}
        >
          {desc}
        </FText>
      </FTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, marginTop: 6 },
  text: { fontSize: 12, lineHeight: 14 },
});
