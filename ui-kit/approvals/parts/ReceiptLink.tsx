import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { Pill } from '../../corporate/Pill';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { getPluralText } from '../../utils/words';

interface ReceiptLinkProps {
  count?: number | null;
  onPress?: PressHandler;
  testID?: string;
}

/** Opens the receipts of an expense, and not the expense itself. */
export function ReceiptLink({ count, onPress, testID }: ReceiptLinkProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID={testID}
      // Without a callback a press must not reach the row either.
      onPress={(event) => onPress?.(event)}
      hitSlop={4}
      style={styles.link}
    >
      <Pill
        text={getPluralText(count, Strings.viewReceipt)}
        color={Color.DODGER_BLUE}
        fill="transparent"
        border={Color.PALE_CORNFLOWER_BLUE}
        style={styles.pill}
      />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  // The text brings a blank of its own.
  pill: { borderRadius: 12, paddingLeft: 6 },
});
