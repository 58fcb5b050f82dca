import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { CardText } from '../corporate/CardText';
import { Phone } from '../icons/actions';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';
import { Notch } from './parts/Notch';

interface ContactSupportProps {
  item?: { name?: string | null } | null;
  onContactSupportPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  isGreyedOut?: boolean;
}

export function ContactSupport({
  item,
  onContactSupportPress,
  style,
  isGreyedOut = false,
}: ContactSupportProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID="contactSupport"
      onPress={onContactSupportPress}
      style={[styles.row, style]}
    >
      <View style={styles.label}>
        <Notch />
        <CardText weight={500} size={14} greyedOut={isGreyedOut}>
          {item?.name || Strings.contactSupport}
        </CardText>
      </View>
      <Phone fill={isGreyedOut ? Color.BLUEY_GREY : Color.DODGER_BLUE} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingRight: 16,
    backgroundColor: Color.WHITE,
    // The row has the same round corners as the card, because it can be the last row of the card.
    borderRadius: 12,
  },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
