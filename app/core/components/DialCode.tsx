import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

/** The country code at the left of a phone number. A press opens the list of countries. */
export function DialCode({ code, onPress }: { code: string; onPress: () => void }) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`Country code ${code}`}
      onPress={onPress}
      style={styles.button}
    >
      <FText style={styles.code}>{code}</FText>
      <View style={styles.rule} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // Browsers draw the focus ring inside the field. The padding keeps the ring away from the text.
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: -DP._6,
    paddingLeft: DP._6,
    marginRight: -DP._2,
    paddingRight: DP._2,
    outlineOffset: -DP._2,
  },
  code: { minWidth: 38, fontSize: DP._14 },
  rule: { width: 1.5, height: DP._18, backgroundColor: Color.GREY_CC },
});

/**
 * The size of `DialCode` inside a text field. The width is `auto`, because the code gets wider if
 * the guest uses large text.
 */
DialCode.box = { width: 'auto', minWidth: DP._40, height: DP._44, overflow: 'visible' } as const;
