import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { RadioActive, RadioPassive } from '../../icons/status';

interface OptionRowProps extends ComponentProps<typeof FTouchableOpacity> {
  isSelected?: boolean | null;
  /** Where the mark stands beside a high content. */
  markAt?: 'top' | 'middle';
  /** Below the row over its whole width, and part of the same press. */
  footer?: ReactNode;
}

/** One of several options, with its radio mark at the far end. */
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
