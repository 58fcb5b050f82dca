import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { RadioActive, RadioPassive } from '../../icons/status';

interface OptionRowProps extends ComponentProps<typeof FTouchableOpacity> {
  isSelected?: boolean | null;
  /** Vertical position of the radio mark. */
  markAt?: 'top' | 'middle';
  /** Content below the row. A press on it counts as a press on the row. */
  footer?: ReactNode;
}

/** One of several options, with a radio mark at the right end. */
export function OptionRow({
  isSelected,
  markAt = 'middle',
  footer,
  children,
  ...rest
}: OptionRowProps) {
  return (
    <FTouchableOpacity accessibilityRole="radio" aria-checked={Boolean(isSelected)} {...rest}>
      <View style={[styles.row, markAt === 'top' && styles.top]}>
        <View style={styles.content}>{children}</View>
        {isSelected ? <RadioActive /> : <RadioPassive />}
      </View>
      {footer}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  top: { alignItems: 'flex-start' },
  content: { flex: 1, gap: 4 },
});
