import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { DP } from '#/lib/theme/dp';

interface LinkButtonProps {
  children: string;
  color: string;
  onPress: () => void;
}

/** A button for a less important action of the form. */
export function LinkButton({ children, color, onPress }: LinkButtonProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      hitSlop={DP._16}
      onPress={onPress}
      style={styles.link}
    >
      <FText type="medium" style={[styles.text, { color }]}>
        {children}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  text: { fontSize: DP._14 },
});
