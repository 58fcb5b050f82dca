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

/**
 * A link that opens the receipts of an expense. A press on the link does not open the expense
 * itself.
 */
export function ReceiptLink({ count, onPress, testID }: ReceiptLinkProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID={testID}
      // Always pass a handler: without one, the press would reach the row and open the expense.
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
  // Less padding at the left, because the text starts with a space.
  pill: { borderRadius: 12, paddingLeft: 6 },
});
