import { FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';

interface LinkRowProps extends PropsWithChildren {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row that opens a page or a sheet when the guest presses it. */
export function LinkRow({ onPress, style, children }: LinkRowProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.row, style]}
    >
      {children}
      <Glyph name="chevron-right" size={24} color={Color.GREY_9C} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DP._12,
    padding: DP._16,
    backgroundColor: Color.WHITE,
  },
});
