/*
 * Draws a small icon beside a text, and makes the text a link if a handler is given.
 */
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';

interface IconTextProps {
  icon: ComponentProps<typeof FImage>['source'];
  text: string;
  /**
   * Without a handler the text stays plain, so screen readers don't announce a link that leads
   * nowhere. The icon itself is outside the touchable.
   */
  onPress?: () => void;
}

export function IconText({ icon, text, onPress }: IconTextProps) {
  const words = <FText style={styles.text}>{text}</FText>;
  return (
    <View style={styles.row}>
      <FImage source={icon} width={DP._15} height={DP._15} resizeMode="contain" />
      {onPress ? (
        <FTouchableOpacity accessibilityRole="link" hitSlop={5} onPress={onPress}>
          {words}
        </FTouchableOpacity>
      ) : (
        words
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._6 },
  text: { fontSize: DP._12, color: Color.GREY_55 },
});
