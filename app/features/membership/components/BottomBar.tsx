import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color, DP } from '#/core/constants';

interface BottomBarProps extends PropsWithChildren {
  /** Name for screen readers, if the text alone would mislead. */
  name?: string;
  onPress: () => void;
}

/** A button across the whole width of the page, for the guest's next step. */
export function BottomBar({ name, onPress, children }: BottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={[styles.bar, { marginBottom: bottom }]}
    >
      <FText weight={700} style={styles.text}>
        {children}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: DP._50, justifyContent: 'center', backgroundColor: Color.THEME_YELLOW },
  text: { textAlign: 'center', fontSize: DP._16 },
});
