/*
 * Lays out the label and value rows of the detail cards. `PhoneRow` builds on `DetailRow` and
 * makes the value pressable. It reads the greyed state from the `Greyed` around it, not from a
 * prop, so it has to be rendered inside the one that belongs to its card.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { useGreyed } from '../../corporate/greyed';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';

interface DetailRowProps {
  icon?: ReactNode;
  label: string;
  /**
   * A string is cut to one line and aligned right. Other content is rendered as it is and has to
   * bring its own width and alignment, as the number in `PhoneRow` does.
   */
  children: ReactNode;
}

/** A label with its value at the right. A press on the row does not open the card around it. */
export const DetailRow = ({ icon, label, children }: DetailRowProps) => (
  <FTouchableOpacity accessible={false} focusable={false} style={styles.row}>
    <View style={styles.label}>
      {icon}
      <CardText color={Color.GREY_PURPLE} numberOfLines={1}>
        {label}
      </CardText>
    </View>
    {typeof children === 'string' ? (
      <CardText numberOfLines={1} style={styles.value}>
        {children}
      </CardText>
    ) : (
      children
    )}
  </FTouchableOpacity>
);

interface PhoneRowProps {
  icon?: ReactNode;
  phone: string;
  onPress?: (phone: string) => void;
}

/**
 * The press hands back `phone` exactly as it is shown, and does nothing while the card is greyed
 * out.
 */
export function PhoneRow({ icon, phone, onPress }: PhoneRowProps) {
  const isGreyed = useGreyed();
  return (
    <DetailRow icon={icon} label={Strings.phoneNo}>
      <FTouchableOpacity
        accessibilityRole="button"
        disabled={isGreyed}
        onPress={() => onPress?.(phone)}
        hitSlop={{ top: 10, bottom: 8 }}
        style={styles.value}
      >
        <CardText color={Color.DODGER_BLUE} numberOfLines={1} style={styles.end}>
          {phone}
        </CardText>
      </FTouchableOpacity>
    </DetailRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1, textAlign: 'right' },
  end: { textAlign: 'right' },
});
